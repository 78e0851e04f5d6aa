/*
 * Keeps the effects that are running and carries each from start to end. Starting one takes the
 * first free slot, or adds one, and fills it from the kind registered for its id and type; after
 * that each update moves it, steps its frames, fades it and shows its sprite. The kinds come from
 * one table that the families of effects fill on first use. A finished effect leaves its slot and
 * sprite to the next one, so a slot number means a certain effect only while that effect is
 * active.
 */
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "render/effects/effect.h"
#include "render/view/camera_manager.h"
#include "world/grid/manager.h"

const Effect_Kind& Effect_Kinds::Of(int Ed, int T) {
    static const auto all = [] {
        auto made = std::make_unique<Effect_Kinds>();
        for (const auto family : {Tile__Effects, Movement__Effects, Action__Effects, Instrument__Effects,
                                  Handheld__Effects, Background__Effects})
            family(*made);
        return made;
    }();
    // A type outside the table, such as -1, gets the kind of type 0. Ed isn't checked and must be
    // a valid id.
    return all->kinds[Ed][0 <= T && T < types ? T : 0];
}

void Effect_Kinds::operator()(int Ed, const Effect_Kind& Kind) {
    (*this)(Ed, 0, Kind);
    // Overwrites what single types had before, so the entry for all types must be made first and
    // the exceptions after it.
    std::fill(kinds[Ed] + 1, kinds[Ed] + types, kinds[Ed][0]);
}

void Effect_Kinds::operator()(int Ed, int T, const Effect_Kind& Kind) {
    // The table keeps a copy, so a caller may change its kind afterwards and register it again
    // under another id.
    Effect_Kind& kind = kinds[Ed][T] = Kind;
    // A kind without numbered frames gets frame 0, whose picture has the bare name; frame 3 adds
    // "_3".
    kind.first = std::min(kind.first, kind.frames);
    for (int frame = kind.first; frame <= kind.frames; ++frame)
        kind.pictures.at(frame) = picture_id(frame ? kind.picture + "_" + std::to_string(frame) : kind.picture);
}

void Effect::Become(const Effect_Kind& Kind) {
    kind = &Kind;
    frame = Kind.first;
    depth = Kind.depth;
    fading = false;
    frame_Timer = timer = 0;
    time = Kind.time.Any();
    alpha = alpha_Full = Kind.alpha.Any();
    // The alpha lost per second, so that fading takes `fade` seconds. 0 means no fading: Live then
    // ends the effect as soon as its time is over.
    alpha_Speed = Kind.fade > 0 ? alpha / Kind.fade : 0;
    const float size = Kind.scale.Any();
    scale = {Kind.mirrored && direction < 0 ? -size : size, size};
    // Added, not assigned, so a speed that the effect was started with is kept.
    speed += {Kind.speed_X.Any() * (Kind.directed ? direction : 1), Kind.speed_Y.Any()};
    // Last, so that a kind's own start can replace anything set above.
    if (Kind.start) Kind.start(*this);
}

void Any_Angle(Effect& E) { E.angle = random_float(0, 360); }

void Drift(Effect& E) {
    E.position += E.speed * frame_time();
    E.angle += E.rotate * frame_time();
}

namespace {

// True when the last frame has had its time.
bool Step(Effect& E) {
    const Effect_Kind& kind = *E.kind;
    // Without a period the frame stays as it is and this is never true, so such an effect needs a
    // `time` or must end itself.
    if (kind.period <= 0 || !Timers::Term_Timer(E.frame_Timer, kind.period, true)) return false;
    if (E.frame < kind.frames) ++E.frame;
    else if (kind.loop) E.frame = kind.first;
    else return true;
    return false;
}

void Live(Effect& E) {
    E.timer += frame_time();
    E.kind->update(E);
    // Wrapped only after the update, which can therefore compare old and new places without a jump
    // at the world's seam.
    E.position.x = Arithmetic::Set_Loop(E.position.x, Arithmetic::TPS<float>(mag->tile->_world_Size.width));
    // Called outside the choice below, so the frames go on while the effect fades.
    const bool through = Step(E);
    if (E.fading) E.alpha -= E.alpha_Speed * frame_time();
    else E.fading = E.time > 0 ? E.timer >= E.time : through;
    if (E.fading && (E.alpha <= 0 || E.alpha_Speed <= 0)) E.active = false;
}

void Show(const Effect& E) {
    const Obj obj = E.sprite.obj;
    const auto at = E.active ? Camera__Display::At(E.position, E.kind->offset) : std::nullopt;
    obj.active(at.has_value());
    if (!at) return;
    const Effect_Kind& kind = *E.kind;
    obj.at(*at + Vec2{kind.pivot.x * E.direction, kind.pivot.y});
    obj.angle(E.angle);
    obj.scale(E.scale);
    E.sprite.picture(kind.pictures[E.frame]);
    E.sprite.size(kind.size, kind.size);
    E.sprite.depth(E.depth);
    E.sprite.color({E.color.r, E.color.g, E.color.b, E.alpha});
}

}  // namespace

int Effect_Pool::Start(Effect Made) {
    const int slot = std::ranges::find(effects, false, &Effect::active) - effects.begin();
    if (slot == std::ssize(effects)) effects.push_back({.sprite = sprite(obj, "", {.hidden = true})});
    Effect& effect = effects[slot];
    // The slot's sprite is handed over before the assignment, which would otherwise lose it.
    Made.sprite = effect.sprite;
    effect = std::move(Made);
    // Hidden until the next Show has given it a place and a picture.
    effect.sprite.obj.active(false);
    effect.Become(Effect_Kinds::Of(effect.effect_Id, effect.type));
    return slot;
}

void Effect_Pool::Update() {
    for (std::size_t i = 0; i < effects.size(); ++i) {  // it may grow meanwhile
        Effect& effect = effects[i];
        if (effect.active) Live(effect);
        Show(effect);
    }
    // After a burst it shrinks again, by one in each frame.
    constexpr std::size_t kept = 20;
    // Only the last slot can go, as removing one from the middle would shift the numbers of those
    // behind it.
    if (effects.size() <= kept || effects.back().active) return;
    effects.back().sprite.obj.destroy();
    effects.pop_back();
}

Effect_Pool& effect_pool() {
    Effect__Manager& manager = *mag->effect;
    if (!manager.pool) manager.pool = make<Effect_Pool>(manager.obj);
    return *manager.pool;
}
