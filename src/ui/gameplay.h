#pragma once
#include <span>
#include <vector>

#include "engine/camera.h"
#include "engine/label.h"

// A part of the controls that fades in when the view opens.
struct HUD_Part {
    std::vector<Sprite> sprites;
    std::vector<Label> labels;
    std::vector<Collider> colliders;
    float alpha = 0.9f;                                // when it is there
    bool tutorial = false, single = false, room = false;   // also in the tutorial; only alone; only in a room
};

struct UI__Gameplay {
    static std::span<const HUD_Part> Opening_Parts();
    static bool Term__Playback__Build();
    static void Init__Third();
    static void Network__Prompt__Update();
    static void Network__Joining__Update();
};
