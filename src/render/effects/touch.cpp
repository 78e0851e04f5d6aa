// What a click, a hand, a slash, a shot and a broom do to effects.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "progress/explore_manager.h"
#include "render/effects/effect.h"
#include "world/physics/across.h"

using Self = Effect__Manager;

namespace {

struct Popped {
    bool bubble = false, heart = false;
};

// Reaches(center, radius) is the shape; Pos is where it is heard, once for all bubbles and once for all hearts.
Popped Pop(Vec2 Pos, auto Reaches, bool Hearts = true) {
    constexpr auto& kiss = Self::_id.air_Kiss;
    auto& effects = effect_pool().effects;
    Popped popped;
    // By index and with the size read anew, since breaking a heart starts effects and may lengthen
    // the list.
    for (std::size_t i = 0; i < effects.size(); ++i) {
        Effect& effect = effects[i];
        if (!effect.active) continue;
        const auto reached = [&](float side) {
            // Measured from the copy of the effect nearest to Pos, so touching works across the
            // world's seam. `side` is the full width, and a heart's 16 becomes a radius of 8.
            return Reaches(Nearest(effect.position, Pos), Vec2{side, side} * 0.5f);
        };
        if (Term__Bubble__Whole(effect) && reached(16 + Bubble__Size(effect))) {
            Bubble__Pop(effect);
            popped.bubble = true;
        } else if (Hearts && effect.effect_Id == kiss.heart.side && reached(16)) {
            for (const int side : {Constants::left, Constants::right})
                mag->effect->_Set(kiss._break, effect.position, side);
            // Only after both halves have started: freed earlier, this slot could be taken by the
            // first half, which would then be switched off here.
            effect.active = false;
            popped.heart = true;
        }
    }
    for (const bool heard : {popped.bubble, popped.heart})
        if (heard) mag->sound->Play(_Sound::_id.se.bubble_Pop, Pos);
    return popped;
}

Popped Pop__Point(Vec2 Pos, bool Is_Player, bool Hearts) {
    const auto reaches = [=](Vec2 center, Vec2 radius) {
        return Arithmetic::Position_Inside_Range(Pos, center, radius);
    };
    const Popped popped = Pop(Pos, reaches, Hearts);
    // Counts for the player's discoveries only with a bubble, not with a heart.
    if (popped.bubble && Is_Player) mag->explore->Reach(_Explore._id.handheld.bottle_Bubble.hit);
    return popped;
}

}  // namespace

bool Self::Try_Interact__Point(Vec2 Pos_World, bool Is_Player) {
    const Popped popped = Pop__Point(Pos_World, Is_Player, /*Hearts=*/true);
    // True tells the caller that the touch has hit something.
    return popped.bubble || popped.heart;
}

bool Self::Try_Click(Vec2 Pos_World) { return Pop__Point(Pos_World, /*Is_Player=*/true, /*Hearts=*/false).bubble; }

void Self::Interact__Rect(Vec2 Pos, Vec2 Radius) {
    Pop(Pos, [&](Vec2 center, Vec2 radius) { return Arithmetic::Rect_Contact_Rect(Pos, Radius, center, radius); });
}

void Self::Interact__Across(Vec2 Pos, Vec2 Spd, Vec2 Pos_Prev, Vec2 Pos_Next) {
    // The path must lie near Pos on the same side of the seam, because the effects are brought
    // next to Pos and not next to the path.
    Pop(Pos, [&](Vec2 center, Vec2 radius) { return Sweep{Spd, Pos_Prev, Pos_Next}.Term__Across(center, radius); });
}

void Self::Interact__Broom_Sweep(Vec2 Pos) {
    // Half sizes: the broom sweeps a box 23 wide and 5 high.
    constexpr Vec2 reach{11.5f, 2.5f};
    // Pieces aren't removed at once; they are set to fade, and Live ends them when their alpha is
    // used up.
    for (Effect& piece : effect_pool().effects)
        if (piece.active && piece.effect_Id == _id.debris &&
            Arithmetic::Rect_Contact_Rect(Pos, reach, Nearest(piece.position, Pos), Debris__Radius(piece)))
            piece.fading = true;
}
