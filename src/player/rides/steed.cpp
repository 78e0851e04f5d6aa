#include "character/steed.h"

#include "audio/sound_manager.h"
#include "character/manager.h"
#include "character/mount.h"
#include "character/states/rules_air.h"
#include "character/states/rules_hand.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "net/multiplayer.h"
#include "objects/herd/grazer.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/rides/ride.h"
#include "player/tiles/occupant.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

// The player on one of the six big animals.
namespace {

using steed::Gait;
using steed::Pace;
using World = Physics__Manager;
using Kind = herd::Animal;

constexpr auto& se = _Sound::_id.se;
constexpr auto& liquid = World::_interact.liquid.type;
constexpr auto& when = World::_timeing;
constexpr Range idle_Time{2, 5}, look_Time{1, 5};
constexpr Count scrapes{1, 3};
constexpr float stamp_Speed = -50, apex_Speed = 20;

bool run_Jump = false;  // it leapt as it ran, and runs on

Pace pace() { return steed::pace_of(ply().state); }
const steed::Row& numbers() { return steed::row(pace().animal); }
float& speed_X() { return phy().speed.x; }

struct Progress {
    int up, jump, run, down;  // hints
    decltype(_Explore._id.tile.nature.animal.pig) goals;
};
const Progress& progress(Kind animal) {
    constexpr auto& hint = _Guide.id.objects.animal;
    constexpr auto& goal = _Explore._id.tile.nature.animal;
    constexpr auto of = [](const auto& H, int Run, const auto& G) {
        return Progress{H.ride__Up, H.ride__Jump, Run, H.ride__Down, G};
    };
    static constexpr Progress all[] = {
        of(hint.pig, hint.pig.run, goal.pig),          of(hint.sheep, hint.sheep.run, goal.sheep),
        of(hint.horse, hint.horse.gallop, goal.horse), of(hint.cow, hint.cow.run, goal.cow),
        of(hint.deer, hint.deer.run, goal.deer),       of(hint.alpaca, hint.alpaca.run, goal.alpaca),
    };
    return all[static_cast<int>(animal)];
}

void To(Gait gait) { State::_Set(state_of(Pace{pace().animal, gait})); }
void To__View(Gait gait, bool front) { State::_Set(state_of(Pace{pace().animal, gait, front})); }

// ---- standing

void Rest(Pace How) {
    State::Set__Speed_Zero(state_of(How));
    now().timer = 0;
    now().time = (How.gait == Gait::look ? look_Time : idle_Time).draw();
}
void Rest(Gait gait) { Rest({pace().animal, gait, pace().front}); }
void Idle() { Rest(Gait::idle); }

void Paw() {
    now().number = scrapes.draw();
    To(Gait::paw_Start);
}

// An alpaca opens its eyes wide and looks round as it likes, but it looks round only while it is seen from the side.
void Alpaca__Rest(Pace now_) {
    if (now_.front || now_.gait == Gait::hold) {
        if (now_.eyes || coin()) Rest({Kind::alpaca, now_.gait, now_.front, !now_.eyes});
        return;
    }
    const Pace next{Kind::alpaca, coin() ? Gait::idle : Gait::look, false, coin()};
    if (now_.eyes && next.eyes && next.gait == Gait::idle) return Alpaca__Rest(now_);
    Rest(next);
}

void Rest__Update() {
    if (!State::Term__State__Timer()) return;
    const Pace is = pace();
    if (is.animal == Kind::alpaca) return Alpaca__Rest(is);
    const Pace other{is.animal, is.gait == Gait::idle ? Gait::look : Gait::idle, is.front};
    if (is.gait == Gait::hold || state_of(other) < 0) return;
    if (is.animal == Kind::horse && random_int(0, is.gait == Gait::idle ? 2 : 3) == 0) Paw();
    else Rest(other);
}

void Action() {
    ply().Speed_Zero();
    To(Gait::action);
    Shared::Toogle__Start(hand._action.position.toggle.standard);
}

void Rear() {
    ply().Speed_Zero();
    To(Gait::rear_Start);
    Player__Guide::Count(_Guide.id.objects.animal.horse.roar);
}
bool rear_held() { return keys()._up.keep || keys().action.keep; }

void Climb__Down() {
    ply().Speed_Zero();
    To(Gait::climb_Down);
    Player__Guide::Count(progress(pace().animal).down);
}

void Step__Off() {
    Ride::End__Idle({.lowers = true});
    Stand::Idle__Standard();
}

void Jump__Off(int From) {
    Ride::End__Moving({.lowers = true});
    Jump::Standard(From, {.can_Speed_X_Stop = false});
}

// ---- walking and running

float top_speed(Gait gait) { return gait == Gait::run ? numbers().run : numbers().walk; }

void Move(Gait gait) {
    ply().Speed_Zero_Y();
    To__View(gait, !pace().jumps() && std::abs(speed_X()) < numbers().turn);
    if (gait != Gait::run) return;
    Player__Guide::Count(progress(pace().animal).run);
    mag->explore->Reach(progress(pace().animal).goals.run);
}

void Move__Off(Gait gait) {
    ply().Direction(hor());
    speed_X() = top_speed(gait) / 2 * hor();
    Move(gait);
}

void Speed__Toward(float Target, float Rate) {
    const float most = Rate * frame_time();
    speed_X() += std::clamp(Target - speed_X(), -most, most);
}

void Speed__Push(float Rate, float Limit) { speed_X() = std::clamp(speed_X() + Rate * frame_time(), -Limit, Limit); }

void Speed_Line() {
    if (std::abs(speed_X()) >= numbers().run)
        Player__Effect::Speed_Line__Horizontal(Effect__Type__Movement::_speed_Line.type.horizontal.horse);
}

// An animal that is reined the other way slows down, shows its front, and goes off that way.
void Turn__Update() {
    const Pace is = pace();
    const bool slow = std::abs(speed_X()) <= numbers().turn;
    if (hor() == -phy().direction) {
        Ride::Try_Change_Direction();
        if (!is.front && slow) To__View(is.gait, /*front=*/true);
    } else if (is.front && !slow && (hor() != 0 || keys().action.keep)) {
        To(is.gait);
    }
}

void Move__Update() {
    const Gait gait = pace().gait;
    const int facing = phy().direction;
    const float top = top_speed(gait);
    if (gait == Gait::walk && hor() == 0) {
        if (facing == Constants::left ? phy().contact.left : phy().contact.right) speed_X() = 0;
        Speed__Toward(0, 2 * top);
        ply().Speed_Add_X();
        if (speed_X() == 0) Idle();
        return;
    }
    ply().Speed_Add_X();
    if (hor() == -facing) Speed__Push(2 * top * hor(), top);
    else if (std::abs(speed_X()) > top) Speed__Toward(top * facing, 2 * top);
    else Speed__Push(top * facing, top);
    Turn__Update();
    if (gait == Gait::run && !pace().front) Speed_Line();
}

// ---- in the air and in the water

Gait jump_phase() {
    const float rise = phy().speed.y;
    return rise > apex_Speed ? Gait::jump_Up : rise > -apex_Speed ? Gait::jump_Middle : Gait::jump_Down;
}

void Leap(float Spd_Y) {
    run_Jump = pace().gait == Gait::run || pace().gait == Gait::swim_Fast;
    phy().speed.y = Spd_Y;
    To(jump_phase());
}

void Jump__Start() {
    const bool dry = !pace().swims() && !Physics__Liquid::Term__Contact(phy());
    if (pace().swims()) {
        const Vec2 surface = phy().position.world - Vec2{0, numbers().swim_Line};
        mag->effect->Set__Type(Effect__Manager::_id.liquid.splash_Middle, surface, liquid.water, 0);
        if (hor() != 0) speed_X() = Character__Manager::speed.x.standard / 2 * phy().direction;
        Player__Physics::Position__Set(surface);
    }
    Leap(air._jump.speed.jump);
    Player__Sound::Play__Send(pace().animal == Kind::alpaca && dry ? se.alpaca.run : se.jump);
}

// There is no splash here: every body makes its own as it falls in.
bool Try_Swim() {
    if (phy().speed.y > 0 || Physics__Liquid::Term__In(phy()) != liquid.water) return false;
    const int row = phy().tiles[when.new_][World::tile.middle.bottom.lower].list[0].y;
    Player__Physics::Position__Set__Y(MyExtension::TPS(row + 1) + numbers().swim_Line);
    ply().Speed_Zero();
    To(hor() != 0 ? Gait::swim_Fast : Gait::swim_Idle);
    return true;
}

void Jump__Update() {
    if (Try_Swim()) return;
    if (jump_phase() > pace().gait) To(jump_phase());
    ply().Speed_Add();
    if (World::Term_Movement_Border_Horizontal(phy())) speed_X() = 0;
    const float walk = numbers().walk;
    if (hor() == 0) Speed__Toward(0, walk);
    else if (hor() != phy().direction) Speed__Push(walk * hor(), walk / 2);
    else if (std::abs(speed_X()) < walk) Speed__Push(walk * hor(), walk);
    World::Gravity__Update(phy(), Character__Manager::speed.y.gravity, Character__Manager::speed.y.fall_limit);
    Speed_Line();
}

void Swim__Update() {
    const bool in_Water = phy().interact.liquid[liquid.water].contacts[when.new_].middle_Upper;
    if (!in_Water || Physics__Liquid::Term__Leave__Horizontal(phy())) Leap(0);
    else steed::Swim__Move(ply());
}

void Steed__Update() {
    const bool shown = State::Term__Shown();
    switch (pace().gait) {
        case Gait::climb_Up:
        case Gait::rear_End:
            if (shown) Idle();
            return;
        case Gait::climb_Down:
            if (shown) Step__Off();
            return;
        case Gait::idle:
        case Gait::look:
        case Gait::hold: return Rest__Update();
        case Gait::paw:
            if (now().number <= 0) To(Gait::paw_End);
            return;
        case Gait::paw_End:
            if (shown) Rest(random_int(0, 3) == 0 ? Gait::look : Gait::idle);
            return;
        case Gait::action:
            if (Shared::Try_Action__Hand__Update__End()) Idle();
            return;
        case Gait::rear_Start:
            if (shown) To(rear_held() ? Gait::rear : Gait::rear_End);
            return;
        case Gait::paw_Start:
        case Gait::rear: return;
        case Gait::walk:
        case Gait::run: return Move__Update();
        default: return pace().swims() ? Swim__Update() : Jump__Update();
    }
}

// ---- the keys

bool Keys__Any_Gait() {
    if (keys()._down.start) Climb__Down();
    else if (Ride::Term__Action()) Action();
    else if (pace().animal == Kind::horse && keys()._up.keep && keys().action.start) Rear();
    else if (Ride::Term__Input__Jump()) Jump__Start();
    else return false;
    return true;
}

bool keeps_fast() { return keys().action.keep || Keys::Term__Direction__Same__Keep(); }

bool Keys__On_Foot() {
    if (Keys__Any_Gait()) return true;
    const bool spurred = keys().action.keep;
    switch (pace().gait) {
        case Gait::hold:
            if (!spurred) Idle();
            else if (hor() != 0) Move__Off(Gait::run);
            else return false;
            return true;
        case Gait::walk:
            if (spurred) Move(Gait::run);
            return spurred;
        case Gait::run:
            if (keeps_fast()) return false;
            speed_X() *= numbers().run_End;
            Move(Gait::walk);
            return true;
        default:
            if (spurred) Rest(Gait::hold);
            else if (hor() != 0) Move__Off(Gait::walk);
            else return false;
            return true;
    }
}

bool Keys__Swimming() {
    const bool fast = pace().gait == Gait::swim_Fast ? keeps_fast() : keys().action.keep;
    const Gait stroke = hor() == 0 ? Gait::swim_Idle : fast ? Gait::swim_Fast : Gait::swim;
    if (In_Air::Term__Input__Jump()) {
        Jump__Start();
    } else if (keys()._down.start) {
        Jump__Off(Ride::from.fall);
    } else if (stroke != pace().gait) {
        const int step = State::Sprite__Step();
        To(stroke);
        ply().Step__Resume({.step = step});
    } else {
        return false;
    }
    return true;
}

bool Keys__Jumping() {
    if (Ride::Term__Jump__Out()) {
        Jump__Off(Ride::from.jump);
        return true;
    }
    const bool under = In_Air::Term__Input__Jump() && Physics__Liquid::Term__Contact__Middle__Upper(phy());
    if (!under && !Ride::Term__Jump__Liquid()) return false;
    if (hor() != 0) ply().Direction(hor());
    Jump__Start();
    return true;
}

bool Keys__Riding() {
    if (pace().swims()) return Keys__Swimming();
    if (pace().jumps()) return Keys__Jumping();
    if (pace().gait == Gait::rear && !rear_held()) {
        To(Gait::rear_End);
        return true;
    }
    if (pace().gait == Gait::action && Ride::Term__Input__Jump()) {
        Jump__Start();
        return true;
    }
    return !pace().busy() && Keys__On_Foot();
}

void Come_Down(Kind Onto) {
    ply().Speed_Zero_Y();
    run_Jump = false;
    State::_Set(state_of(Pace{Onto, Gait::jump_Middle}));
}

}  // namespace

void Animal_Ride__Start(int Kd, int Od, Ride_Start How) {
    if (!Objects__Term::Animal__Large(Kd) || !Ride::Try_Mount(Kd, Od)) return;
    const herd::Grazer& under = *mount::ridden<herd::Grazer>(ply());
    if (!How.jump) {
        State::Set__Speed_Zero(state_of(Pace{under.animal, Gait::climb_Up}));
    } else if (under.Term__State__Ground()) {
        Rest({under.animal, Gait::idle});
    } else {
        if (under.Term__State__Swim()) ply().Position_Y_Offset(steed::row(under.animal).swim_Lift);
        Come_Down(under.animal);
    }
    mag->sound->Play(se.sit);
    const Progress& made = progress(under.animal);
    Player__Guide::Count(How.jump ? made.jump : made.up);
    mag->explore->Reach(How.jump ? made.goals.ride__Jump : made.goals.ride);
}

static std::string riding() {
    return Data__Manager::Directory__New(Data__Manager::_key.id.auto_Save) + World_Folder::riding;
}

// Or in the air above it, as he jumps there. From shallow water one can walk.
static bool over_Deep_Water(Spot At) {
    const Tile__Manager& world = *mag->tile;
    for (; At.y > 0 && world.Inside(At.x, At.y) && !world.Term__Position__Solid__Platform(At.x, At.y - 1); --At.y)
        if (world.Term__Tile__Liquid(At.middle())) return true;
    return false;
}

void Swim__Keep() {
    if (!mag || !mag->player || !Data__Write::Term__Open()) return;
    const bool rides = term.special.objects.Animal(ply().state) && (pace().swims() || pace().jumps());
    const auto* const under = rides ? mount::ridden<herd::Grazer>(ply()) : nullptr;
    // It lags a frame behind him, and he is to find it there.
    const Spot at = under ? under->phy.position.tile : Spot{};
    if (under && over_Deep_Water(at)) World_Folder::Write(riding(), joined({at.x, at.y}));
    else if (Main.state != _State.init) file_remove(riding());  // while the world opens, he isn't on it yet
}

// The animal has been kept in the same cell. Earlier versions kept that as his own place.
void Swim__Go_On() {
    const Spot at = Data__Manager::Term__Player_Position(riding()).value_or(phy().position.tile);
    if (!file_remove(riding()) || !over_Deep_Water(at) || mag->multi->Term__Visitor()) return;
    for (int kind = 0; kind < _Objects::id.number; ++kind) {
        if (!Objects__Term::Animal__Large(kind)) continue;
        for (const auto& thing : mag->objects->kinds[kind]) {
            if (thing->phy.position.tile != at || !Ride::Try_Mount(kind, thing->object_Id)) continue;
            Player__Physics::Position__Set(at.place() + Character__Manager::position.start_Up_Offset);
            Player__Physics::Position__Set__Y(MyExtension::TPS(at.y + 1) - phy().collider.bottom);
            return Come_Down(mount::ridden<herd::Grazer>(ply())->animal);
        }
    }
}

void Ride::Ride_State__Jump__Fall() { Leap(0); }

void Ride::State__Jump__Grounded() {
    const bool hooves = numbers().running == steed::Row::Feet::hooves;
    if (phy().speed.y < stamp_Speed) Player__Sound::Play__Send(hooves ? se.horse.stamp : se.alpaca.stamp);
    if (speed_X() == 0) Idle();
    else Move(keys().action.keep || (run_Jump && hor() != 0) ? Gait::run : Gait::walk);
}

void Steed__Handlers(Player__Handlers& on) {
    on(term.special.objects.Animal, Steed__Update);
    on.input(term.special.objects.Animal, Keys__Riding);
    on.leave(
        under(_id.pig.action, _id.sheep.action, _id.horse.action, _id.cow.action, _id.deer.action, _id.alpaca.action),
        Shared::Toogle__End);
}
