/*
 * Builds a box's lid and arm from sprites, and turns cues into sounds. Build creates the sprites
 * once; Show then places them from the given heights and keeps no state, so it can be called in
 * each frame. Rigid parts are moved, while straight stretches are scaled to the length that they
 * must cover.
 */
#include "ui/games/box_parts.h"

#include "audio/sound_manager.h"
#include "core/manager.h"

static constexpr float hinge = 27, shoulder = -4;
static constexpr float piece = 2;  // the length of what is stretched

Box_Lid Box_Lid::Build(Obj Parent, const std::string& Name, std::span<const Color> Coats, float Thickness) {
    constexpr Look face{.depth = box_Depth.lid, .pivot = Pivot::bottom};
    sprite(Parent, Name + "_Inside", {.depth = box_Depth.inside, .pivot = Pivot::bottom});
    const Look below{.y = hinge, .depth = box_Depth.inside + 1, .pivot = Pivot::bottom};
    return {.front = tinted(Parent, Name + "_Lid_Front", Coats, face),
            .top = sprite(Parent, Name + "_Lid_Top", face),
            .underside = sprite(Parent, Name + "_Lid_Under", below).obj,
            .thickness = Thickness};
}

void Box_Lid::Show(float Height, float Top_Scale) const {
    front.obj.at({0, Height});
    top.obj.at({0, Height + thickness});
    top.obj.scale({1, Top_Scale});
    // The underside has no length until Height passes 26; at 34 it covers 8, a scale of 4.
    underside.scale({1, std::max(Height + 1 - hinge, 0.f) / piece});
}

Box_Arm Box_Arm::Build(Obj Parent, const std::string& Name, float X) {
    const Obj root = object(Parent, {.x = X});
    return {sprite(root, Name + "_Middle", {.y = shoulder, .depth = box_Depth.arm_Inside - 1, .pivot = Pivot::bottom}),
            sprite(root, Name + "_Top", {.pivot = Pivot::bottom}),
            sprite(root, Name + "_Middle", {.pivot = Pivot::top}), sprite(root, Name + "_Bottom")};
}

void Box_Arm::Show(float Elbow_Y, float Hand_Y, int Depth) const {
    // The upper arm grows upwards from the shoulder, the forearm down from the elbow. With the
    // elbow at 13 the scale is 17 / 2 = 8.5. The upper arm takes no Depth, so it stays inside when
    // the rest comes out.
    upper.obj.scale({1, std::max(Elbow_Y - shoulder, 0.f) / piece});
    elbow.obj.at({0, Elbow_Y});
    fore.obj.at({0, Elbow_Y});
    fore.obj.scale({1, std::max(Elbow_Y - Hand_Y, 0.f) / piece});
    hand.obj.at({0, Hand_Y});
    elbow.depth(Depth);
    fore.depth(Depth);
    hand.depth(Depth + 1);
}

void box_sounds(Cues cues) {
    using Calls = Sound__Manager;
    static constexpr std::pair<Cues, Sound_Call Calls::*> starts[] = {
        {cue::running, &Calls::Useless_Box__Running},         {cue::arm_Ready, &Calls::Useless_Box__Arm_Ready},
        {cue::arm_Action, &Calls::Useless_Box__Arm_Action},   {cue::cover_Open, &Calls::Useless_Box__Cover_Open},
        {cue::cover_Close, &Calls::Useless_Box__Cover_Close}, {cue::collide, &Calls::Useless_Box__Cover_Collide},
        {cue::rattle, &Calls::Useless_Box__Cover_Shake},      {cue::switch_Off, &Calls::Button_Switch},
        {cue::swallowed, &Calls::Animal_Coin_Box__Coin__Box}};
    const Calls& sounds = *mag->sound;
    for (const auto& [one, call] : starts)
        if (cues & one) (sounds.*call)();
    // Stops come after the starts, so a sound that gets both in one call ends stopped.
    if (cues & cue::running_Stop) sounds.Useless_Box__Running.Stop();
    if (cues & cue::arm_Stop) sounds.Useless_Box__Arm_Ready.Stop();
}
