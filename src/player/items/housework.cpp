// The shoe against insects, the broom, the watering can and the plunger.
#include "audio/sound.h"
#include "character/looks/items.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/hands/pick.h"
#include "player/hands/posture.h"
#include "player/items/items.h"
#include "player/others.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "world/edit/in_place.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

namespace {

using World = Physics__Manager;
constexpr auto& hands = Player__Part::hands;
constexpr auto& hint = _Guide.id.handheld;
constexpr auto& goal = _Explore._id.handheld;
constexpr auto& se = _Sound::_id.se;

// Pos is an offset from this player, not a place in the world. An empty Radius tests a single
// point.
void Disgust(Vec2 Pos, Vec2 Radius) {
    for (Actor* guest : guests())
        if (Others::Term__Touches(*guest, World::Position_Offset(phy(), Pos), Radius)) Others::Helpless(*guest);
}

// ---- the shoe

bool released = false;  // the shoe only comes down when the key has been let go

Thing* Insect(const Shoe_Strike& Strike, int Dir) {
    // Only x is mirrored by Dir: a zone of {12, 4} lies at 12 to the right for 1 and at 12 to the
    // left for -1, in both cases 4 from the feet in y.
    const Vec2 feet = phy().position.world, at = feet + Vec2{Strike.zone.x * Dir, Strike.zone.y};
    if (in(_id.shoe.hit.ground, Strike.id.ready)) return mag->objects->Term__Hit__Shoe__Ground(at);
    if (in(_id.shoe.hit.back, Strike.id.ready)) return mag->objects->Term__Hit__Shoe__Back(at, Strike.range);
    return mag->objects->Term__Hit__Shoe__Side(feet.x, at, Strike.range.y, Dir);
}

// To hit an insect on the wall beside him, the player steps up to it.
bool Try_Reach(const Shoe_Strike& Strike, int Dir) {
    const Thing* const insect = Insect(Strike, Dir);
    // He is put 9 short of the insect on the side he comes from: with the insect at x 100, he
    // stands at 91 for Dir 1 and at 109 for Dir -1. For the ground and the back he stays where he
    // is.
    if (insect && in(_id.shoe.hit.side, Strike.id.ready))
        Player__Physics::Position__Set__X(Nearest(insect->Position(), phy().position.world).x - 9 * Dir);
    return insect;
}

void Shoe__Raise(int S) {
    State::Set__Speed_Zero(S);
    // Both are cleared with each new raise. A key held since the last strike would otherwise bring
    // the shoe down at once.
    released = now().combo = false;
}

// Against the first insect in reach, or else as S has it. The keys say where he looks first.
void Shoe__Raise__At_Insect(int S) {
    using enum Shoe_Strike::Where;
    using Order = std::array<Shoe_Strike::Where, 5>;
    // Without an orientation key the ground comes first, with up the back wall, and otherwise the
    // side. The remaining places follow, so the keys set a preference and don't rule a place out.
    const bool anywhere = Keys::Term__Orientation__Null(), above = keys()._up.keep;
    const Order order = anywhere ? Order{ground, side_Up, side_Down, back_Up, back_Down}
                        : above  ? Order{back_Up, back_Down, side_Up, side_Down, ground}
                                 : Order{side_Up, side_Down, ground, back_Up, back_Down};
    for (const auto where : order)
        for (const int side : {phy().direction, -phy().direction}) {
            // With a sideways key, only the side it points to is allowed. Try_Reach has to come
            // last, because it may move the player.
            if (!(anywhere || above || side == hor()) || !Try_Reach(Shoe_Strike::all[where], side)) continue;
            ply().Direction(side);
            return Shoe__Raise(Shoe_Strike::all[where].id.ready);
        }
    Shoe__Raise(S);
}

bool Keys__Shoe() {
    const auto& id = Shoe_Strike::of(ply().state).id;
    const bool pressed = keys().action.start;
    // Stays true once the key has been seen up, even if it is pressed again before the shoe is
    // ready.
    released |= !keys().action.keep;
    // A press counts towards the next strike only during the blow itself, not while the shoe is
    // being raised.
    now().combo |= pressed && ply().state == id.action;
    if (ply().state != id.end) return false;
    if (!pressed) return Item_Use::Try_Leave(Keys::Term__Direction__Start());
    Shoe__Raise__At_Insect(id.ready);
    return true;
}

void Shoe__Update() {
    const int S = ply().state;
    const Shoe_Strike& strike = Shoe_Strike::of(S);
    if (S == strike.id.end) return Rest__When_Let_Go();
    if (S != strike.id.action) {
        // A first strike waits until the picture has been shown and the key let go. A combo waits
        // for the picture alone, so it follows without a release.
        if (!State::Term__Shown() || (S == strike.id.ready && !released)) return;
        State::_Set(strike.id.action);
        // The insect is looked for again at the moment of the blow, as it may have gone since the
        // shoe was raised.
        if (Thing* const insect = Insect(strike, phy().direction)) mag->objects->Hit__Shoe(*insect);
    } else if (State::Term__Shown()) {
        if (!now().combo) State::_Set(strike.id.end);
        else Shoe__Raise__At_Insect(strike.id.combo);
    }
}

// ---- the broom

constexpr auto& sweep = _id.broom_Sweep;
bool swept = false;

void Sweep__Update() {
    // The step can stay at or past step_Swept for several updates; the exchange lets only the
    // first of them hit.
    if (State::Sprite__Step() >= step_Swept && !std::exchange(swept, true))
        mag->objects->Hit__Broom_Sweep(phy().position.world);
    if (!State::Term__Shown()) return;
    if (hor()) ply().Direction(hor());
    // A second press wins over letting go. With the key held and no second press, he stays in this
    // state until it is released.
    if (now().combo) {
        State::_Set(sweep.combo);
        Hint(hint.broom.action);
    } else if (!keys().action.keep) {
        State::_Set(sweep.idle);
    }
}

// ---- the watering can

constexpr Vec2 near{27, 5}, stream{8, 0};

// The layer of one flower stands for everything that can be watered, fires included.
int Layer_Watered() { return _Tile.tiles[_Tile::id.nature._object.flower.single.yellow].depth; }
// An empty cell gives -1, which the callers take as nothing to water. A target equal to empty is
// still a valid change.
int Watered(int Tile_Id) { return Tile_Id > _Tile::empty ? Converter__Tile__Type::Watering__Change(Tile_Id) : -1; }
bool Term__Fire(int I) {
    constexpr auto& id = _Tile::id;
    return in(id.nature.element.fire, I) || in(id.village.campfire, I) || in(id.village.torch, I) ||
           in(id.village.hide.torch, I);
}

// True: a fire has gone out.
bool Water(Spot Cell) {
    constexpr auto& id = _Tile::id;
    const int depth = Layer_Watered(), tile = mag->tile->Id_(Cell, depth), target = Watered(tile);
    if (target < id.empty) return false;
    const bool fire = Term__Fire(tile);
    Held::Tile__Replace(Cell, depth, target);
    Hint(fire ? hint.watering_Can.fire : hint.watering_Can.flower);
    // A campfire counts as put out only when it has turned to wood; another campfire tile as the
    // target doesn't.
    mag->explore->Watering__Tile__Change(target);
    return fire && !in(id.nature.element.fire, target) &&
           (!in(id.village.campfire, target) || target == id.village.campfire.wood);
}

void Watering__Update() {
    if (!State::Term__State__Timer()) return;
    const Spot first = World::Position_Offset_Tile(phy(), near),
               second = World::Position_Offset_Tile(phy(), near + stream);
    bool put_Out = Water(first);
    // The two points are only 8 apart and may share a cell, which would then be changed twice. The
    // |= keeps the first result, so one sound serves for both.
    if (second != first) put_Out |= Water(second);
    if (put_Out) Player__Sound::Play__Send(se.fire_Ignite);
    Disgust(near, stream);
}

// ---- the plunger

constexpr auto& plunger = _id.plunger;

// The plunger doesn't reach a bowl from the middle of its cell, where the player would stand in it.
bool Term__Bowl(float X, Bowl Seen) {
    const int column = Plunger__Cell(ply(), X).x;
    // Refused is the one case where -2 lies in the same column as X while 12 is already in
    // another.
    const bool at_Its_Edge = Plunger__Cell(ply(), -2).x != column || Plunger__Cell(ply(), 12).x == column;
    return at_Its_Edge && Term__Closestool(ply(), X, Seen);
}
bool Term__Closestool_() { return Term__Bowl(2, Bowl::front) || Term__Bowl(0, Bowl::side); }

// One movement of the plunger: out is the state while its key is held, back the one that follows
// when the key is let go.
struct Thrust {
    int out, back, hint;
    int hor = 0, ver = 0;  // hor: 1 is ahead

    // The sideways key depends on the facing: with hor -1, a player facing left (-1) gets the key
    // for 1, the right.
    const auto& key() const { return hor ? Keys::key(hor * phy().direction) : ver > 0 ? keys()._up : keys()._down; }
};
constexpr Thrust thrusts[] = {
    {.out = plunger.up._2, .back = plunger.up._1, .hint = hint.plunger.up, .ver = 1},
    {.out = plunger.down._2, .back = plunger.down._1, .hint = hint.plunger.down, .ver = -1},
    {.out = plunger.front._2, .back = plunger.front._1, .hint = hint.plunger.front, .hor = 1},
    {.out = plunger.back, .back = plunger.hold, .hint = hint.plunger.back, .hor = -1},
};

bool Keys__Plunger() {
    // While a thrust is out only its own key matters, so another direction has to wait until he
    // has drawn back.
    if (const auto out = std::ranges::find(thrusts, ply().state, &Thrust::out); out != std::end(thrusts)) {
        if (!out->key().keep) State::_Set(out->back);
        return !out->key().keep;
    }
    if (Rest__If_Released(hands.plunger)) return true;
    // If several keys are pressed at once, the first in the table wins, so up goes before down.
    const auto asked = std::ranges::find_if(thrusts, [](const Thrust& thrust) { return thrust.key().start; });
    if (asked == std::end(thrusts)) return false;
    State::_Set(asked->out);
    Hint(asked->hint);
    if (asked->out == plunger.front._2) Disgust({14, 5.5f}, {});
    return true;
}

bool Keys__In_Bowl() {
    const bool ready = ply().state == plunger.closestool.ready;
    // The bowl is looked for again on each call, so he stands up if it is no longer there.
    if (!Term__Closestool_()) {
        Stand::Idle__Standard();
    } else if (On_Spot::Term__Look_Up__Start()) {
        Stand::Look_Up();
    } else if (Keys::Term__Direction__Start()) {
        Go::Run__Standard();
    } else if (ready && !keys().action.keep && !keys()._down.keep) {
        State::_Set(plunger.closestool.action);
        mag->explore->Reach(goal.plunger.closestool);
    } else if (!ready && (keys().action.start || keys()._down.start)) {
        State::_Set(plunger.closestool.ready);
        Hint(hint.plunger.closestool.action);
    } else {
        return Rules::Try_Jump__Standard();
    }
    return true;
}

}  // namespace

void Item_Use::Shoe__Hit() { Shoe__Raise__At_Insect(_id.shoe.hit.ground.ready); }

void Daily::Broom_Sweep__Action() {
    State::Set__Speed_Zero(sweep.action);
    swept = now().combo = false;
    mag->explore->Reach(goal.broom.sweep);
}

void Item_Use::Watering() {
    State::Set__Speed_Zero(_id.watering);
    now().timer = 0;
    now().time = 2;
    Disgust(near, stream);
    Player__Sound::Play__Send(se.watering.self, se.watering.other);
}

// Asks about the same two points and the same layer as the watering itself, so both agree on what
// can be watered. One fitting cell is enough.
bool Could::Water(Thirsty What) {
    return std::ranges::any_of(std::array{near, near + stream}, [What](Vec2 at) {
        const int tile = mag->tile->Id_(World::Position_Offset_Tile(phy(), at), Layer_Watered());
        return Watered(tile) >= _Tile::empty && Term__Fire(tile) == (What == fire);
    });
}

// The feet must be at a whole multiple of the tile size in height; part of the way up a cell the
// bowl doesn't count.
bool Could::Plunge() { return std::fmod(phy().position.world.y, _Tile::pixel_Size) == 0 && Term__Closestool_(); }

void Item_Use::Plunger() {
    const bool bowl = Could::Plunge();
    State::Set__Speed_Zero(bowl ? plunger.closestool.ready : plunger.hold);
    Hint(bowl ? hint.plunger.closestool.ready : hint.plunger.hold);
}

void Housework__Handlers(Player__Handlers& on) {
    on.input(_id.shoe.raise, [] { return Rest__If_Released(hands.shoe.slipper); });
    on.input(_id.shoe.hit, [] { return Rest__If_Lost(hands.shoe.slipper) || Keys__Shoe(); });
    on(_id.shoe.hit, Shoe__Update);

    on.input(sweep, [] { return Rest__If_Lost(hands.broom); });
    // The press is only noted for Sweep__Update, and false leaves the sweep running.
    on.input(sweep.action, [] {
        now().combo |= keys().action.start;
        return false;
    });
    on.input(sweep.idle,
             [] { return Item_Use::Try_Leave(Keys::Term__Direction__Keep()) || By_Hand::Try_To__Action__Ground(); });
    on(sweep.action, Sweep__Update);
    on(sweep.combo, [] {
        if (State::Term__Shown()) Daily::Broom_Sweep__Action();
    });

    on.input(_id.watering, [] { return Rest__If_Released(hands.watering); });
    on(_id.watering, Watering__Update);
    // Tied to leaving the state, so the sound started in Watering also stops when he is
    // interrupted.
    on.leave(_id.watering, Player__Sound::Stop_Watering);

    on.input(plunger, [] { return Rest__If_Lost(hands.plunger) || Item_Use::Try_Jump(); });
    // The states at the bowl are taken out of the family here, since the same keys mean something
    // else there.
    on.input(under(plunger) - plunger.closestool, Keys__Plunger);
    on.input(plunger.closestool, Keys__In_Bowl);
}
