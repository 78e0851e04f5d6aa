/*
 * Plays short effects from a list of reusable entries. _Set takes the first idle entry or adds
 * one, and _Update drives each active one by its kind until it is over. Since an entry still
 * carries the looks of its last effect, _Set writes scale, alpha, step and timer anew.
 */
#include "ui/kit/effect.h"

#include "core/screen.h"
#include "core/sprite_depth.h"

// How long a ring stays, how fast it grows, and how fast it fades then.
static constexpr struct {
    // Indexed by the values of _ring, from drum_Kit at 0 to temple_Block at 3. The first row waits
    // 0.1, then fades from 1 at a rate of 4, which takes another 0.25. Growing at 3 all the while,
    // it ends at a scale of about 1.05.
    float time, scale_Speed, alpha_Speed;
} rings[] = {{0.1f, 3, 4}, {0.1f, 8, 8}, {0.1f, 4, 4}, {0.2f, 2, 4}};

UI__Effect& UI__Effect::Build(Obj parent) { return page<UI__Effect>(parent); }

void UI__Effect::_Set(int Ed, Vec2 Pos, int T) {
    auto free = std::ranges::find(effects, false, &Effect::active);
    // Inserting can move the vector's storage, so the iterator is taken anew from what insert
    // returns.
    if (free == effects.end())
        free = effects.insert(free, {sprite(obj, "", {.depth = _Sprite.depth.effect_Front.front})});
    *free = {free->sprite, true, Ed, T, Ed == _id.unlock_Slot, 0};
    const Sprite shown = free->sprite;
    shown.obj.active(true);
    shown.obj.at(Pos);
    ScaleSet(shown.obj, Ed == _id.ring ? 0.f : 1.f);
    Sprite_Refresh(shown,
                   Ed == _id.input  ? "Effect_Input"
                   : Ed == _id.ring ? "Effect_Ring"
                                    : "Effect_Tile",
                   free->step);
    shown.alpha(1);
}

void UI__Effect::_Update() {
    for (Effect& effect : effects) {
        if (!effect.active) continue;
        const Obj one = effect.sprite.obj;
        if (effect.effect_Id == _id.input) {
            // The scale is its own clock: from 1 at a rate of 5 it is used up after 0.2.
            ScaleSet(one, one.scale().x - 5 * time_Delta);
            effect.active = one.scale().x > 0;
        } else if (effect.effect_Id == _id.unlock_Slot) {
            // The tile's pictures run from step 1, set in _Set, to step 4; a step beyond that ends
            // the effect. Between two steps nothing changes, so the rest is skipped.
            if (!Term_Timer_Step(effect.step, effect.timer, time_Interval_Action, true)) continue;
            effect.active = effect.step <= 4;
            if (effect.active) Sprite_Refresh(effect.sprite, "Effect_Tile", effect.step);
        } else {
            const auto& ring = rings[effect.type];
            ScaleSet(one, one.scale().x + ring.scale_Speed * time_Delta);
            // A ring keeps its full alpha during step 0 and fades from the next step on, but it
            // grows in both.
            if (effect.step == 0) Term_Timer_Step(effect.step, effect.timer, ring.time, false);
            else effect.sprite.alpha(effect.sprite.alpha() - ring.alpha_Speed * time_Delta);
            effect.active = effect.sprite.alpha() > 0;
        }
        one.active(effect.active);
    }
    // Only the last entry can go, so an idle one further ahead waits for those behind it. The
    // first entry is kept for reuse.
    if (effects.size() > 1 && !effects.back().active) {
        effects.back().sprite.obj.destroy();
        effects.pop_back();
    }
}
