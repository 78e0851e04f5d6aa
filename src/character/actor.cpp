#include "character/actor.h"

#include "audio/sound_manager.h"
#include "character/looks/looks.h"
#include "character/states/rules.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "core/palette.h"
#include "render/effects/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Self = Actor;

static std::vector<Actor*> present;
std::span<Actor* const> guests() { return present; }
void Guest__Arrive(Actor& Guest) { present.push_back(&Guest); }
void Guest__Leave(Actor& Guest) { std::erase(present, &Guest); }

// Over his hat, however high he sits.
static float Name__Height(const Actor& Who) {
    constexpr float standing = 7, height = 23;
    return height + std::max(0.f, std::round(Who.image.neck.root.in(Who.root).y - standing));
}

void Self::Init(int Depth_Id) {
    _sprite.depth_Id = _sprite.slot = Depth_Id;
    steady(root, root);
    image_Pivot = object(root);
    image = Image_Body(image_Pivot);
    name__Root = object(root);
    name__Pivot = object(name__Root);
    name__Label = label(name__Pivot, "", {.depth = _Sprite.depth.player_Name, .outline = _Palette::black});
    Character__Effect::Init(eff);
}

void Self::Enter(int S) {
    if (const auto leave = look_of(state).leave; leave && leave != look_of(S).leave) leave(*this);
    image_Pivot.at({});  // a shake may have left it aside
    state_Prev = std::exchange(state, S);
    Character__State__Common::Blink__Reset(_sprite.blink.step, _sprite.blink.timer);
    _sprite.slot = _sprite.depth_Id;
    _sprite.face = appearance(S).face.state;
    Dress(Change::state);
    if (term.common.Term__Set__Root__Reset(S)) Root__Reset();

    const State_Look& look = look_of(S);
    if (look.period > 0) static_cast<Clock&>(_sprite) = {.time = look.period};
    if (look.carried) Objects_Position_Depth(look.carried->point, look.carried->depth);
    if (look.sound >= 0) Sound(look.sound);
    if (look.effect >= 0) Effect__Direction(look.effect, look.point);
    if (look.enter) look.enter(*this);
    Step__Show();
    name__Root.at({0, Name__Height(*this)});
}

void Self::Look__Update() {
    const State_Look& look = look_of(state);
    int& step = _sprite.step;
    const bool running = look.period > 0 && !(look.once && step >= look.steps);
    if (running && Timers::Term_Timer_Step_Loop(step, 1, look.steps, _sprite.timer, _sprite.time, true)) {
        if (look.step) look.step(*this);
        Step__Show();
    }
    if (look.frame) look.frame(*this);
}

int Self::State__Due() const {
    const State_Look& look = look_of(state);
    return _sprite.step >= look.steps ? look.next : -1;
}

void Self::Step__Resume(Clock Before) {
    _sprite.step = std::clamp(Before.step, 1, look_of(state).steps);
    _sprite.timer = Before.timer;
    Step__Show();
}

void Self::Step__Show() {
    if (const auto show = look_of(state).show) show(*this);
}

void Self::Sound(int I) const {
    if (own) mag->sound->Play(I);
    else mag->sound->Play(I, phy.position.world);
}

void Self::Effect(int I, Vec2 Pos) const { mag->effect->_Set(I, Physics__Manager::Position_Offset(phy, Pos), 0); }

void Self::Effect__Direction(int I, Vec2 Pos) const {
    mag->effect->_Set(I, Physics__Manager::Position_Offset(phy, Pos), phy.direction);
}

void Self::Ripple(Vec2 Pos, int Slot) {
    const Vec2 at = Physics__Manager::Position_Offset(phy, Pos);
    if (const auto liquid = mag->tile->Term__Tile__Liquid(at); liquid && Term__Effect__Timer(Slot))
        mag->effect->Set__Type(Effect__Manager::_id.liquid.ripple, at, *liquid, 0);
}

void Self::Direction(int Dir) {
    const bool turned = image.root.scale().x != static_cast<float>(Dir);
    phy.direction = Dir;
    MyBehaviour::ScaleSetX(image.root, Dir);
    if (turned) Handheld__Turn();
}

void Self::Root__Position_Offset_1(Vec2 Offset) {
    phy.root.position_1 = Offset;
    image.root.at(Offset);
}
void Self::Root__Angle(float Agl) {
    phy.root.angle = Agl;
    image.angle.angle(Agl);
}
void Self::Root__Position_Offset_2(Vec2 Offset) {
    phy.root.position_2 = Offset;
    image.position_2.at(Offset);
}
