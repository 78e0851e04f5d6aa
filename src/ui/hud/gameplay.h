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
    float alpha = 0.9f;                                   // when it is there
    bool tutorial = false, single = false, room = false;  // also in the tutorial; only alone; only in a room
};

// The controls over the running world.
struct UI__Gameplay {
    static void Init__First();  // lays them out
    static bool Pad__Shown();
    static unsigned Pad__Keys(Obj touched);  // the keys that a piece of the pad holds down (input_manager.h)
    static bool Term__Shovel() {
        return _shovel.is_Active;
    }  // is build mode on? never, as long as there is no toolbar to build with
    inline static Sprite button_Backward_Sprite, button_Forward_Sprite;  // undo and redo
    static constexpr struct { float on, off; } button_Alpha{0.9f, 0.5f};
    inline static Label button_Zoom_Label;
    inline static Obj storage_Bg_Obj, video_Button_Root, button_Shovel_Root;
    inline static std::vector<Obj> bottom_Pivots;
    inline static struct { bool is_Active; } _shovel{};  // tiles are being built or erased
    static std::span<const HUD_Part> Opening_Parts();
    static bool Term__Playback__Build();
    static void Init__Third();
    static void Network__Prompt__Update();
    static void Network__Joining__Update();
    static bool Term__Special();  // is an instrument or the remote control open?
    static void Period__Refresh();
    static void Coord__Refresh();
    static void Enable__Period__Coord(bool Enable_);
    static void Enable__Storage(bool Enable_);
    static void Shadow__Enable(bool Enable_);
    static void Top_Left__Enable(bool Enable_);
    static void Zoom_Out__Enable(bool Enable_);
    static void Toolbar__Enable(bool Enable_);
    static void Shovel__Refresh();
    static void Roots__Enable(bool Enable_);
};
