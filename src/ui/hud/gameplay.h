#pragma once
#include <span>
#include <string_view>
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

// The controls over the running world, and which of them are shown when. Their objects are made anew with each main
// scene (gameplay.layout.cpp); what a touch on them does stands in gameplay_screen.cpp.
struct UI__Gameplay {
    inline static Obj root, main_Root, second_Root, third__Root;  // all; the usual; the widest view's; a table game's
    inline static Obj top_Left_Root, build_Record_Root, multiplayer__Root;
    inline static Sprite button_Backward_Sprite, button_Forward_Sprite;  // undo and redo
    inline static Sprite button__Player__Sprite, button_Chat_Sprite, button_Voice_Sprite;
    inline static Sprite third__Button__Voice__All__Sprite, third__Button__Voice__Here__Sprite;
    inline static Obj button_Zoom_Root, button_Menu_Obj, button_Toolbar_Root, button_Shovel_Root;
    inline static Label button_Zoom_Label;
    inline static Sprite button_Network_Sprite;
    inline static Obj control_Pivot, button_Jump, button_Action;
    inline static Obj storage_Bg_Obj, video_Button_Root;
    inline static std::vector<Obj> bottom_Pivots;
    inline static Obj button_Hide;
    inline static Sprite button_Zoom_Playback_Sprite, button_Zoom_Edit_Mode_Sprite;
    inline static Obj special_Root;  // the instrument or remote control that is open puts its own here

    static void Init__First();   // lays them out
    static void Init__Second();  // the world is there
    static void Init__Third();   // the curtain opens
    static void Layout();        // for the language's direction
    static void _Update();
    static std::span<const HUD_Part> Opening_Parts();

    static bool Pad__Shown();
    static unsigned Pad__Keys(Obj touched);  // the keys that a piece of the pad holds down (input_manager.h)

    // Shows what belongs to the state of the game, and nothing else. It runs at the end of each frame, so whoever
    // changes that state has nothing to show or hide, and nothing to bring back.
    static void Arrange();
    static void Hide();           // the player wants to see the world alone,
    static void Show();           // until the next touch
    static void Check__Active();  // a menu has closed

    // Build mode: the toolbar is out, and a touch on the world builds or erases.
    inline static struct { bool is_Active; } _shovel{true};
    static bool Term__Shovel() { return _shovel.is_Active; }
    static void Shovel(bool Enable_);  // as the player chooses
    static void Toolbar__Status__Save(bool Status);
    static bool Term__Build();  // what the player does leaves him free to build; in the widest view everybody is

    static bool Term__Special();    // an instrument or the remote control is open, over a strip of shadow
    static void Shadow__Disable();  // at once
    static void Instrument__Sound__Check(bool Is_Sound);

    static void Playback__Start();
    static bool Term__Playback__Build();  // ui/building/playback.cpp
    static void Tile_Edit__Start();
    static void Player__Input();  // the others in the room
    static void Player__Refresh(float Share = 1);

    // read_outs.cpp
    inline static struct { int hour, minute; } _clock{};  // also of the clocks in the world
    static void Read_Outs__Build(Obj Top, Obj Bottom_Left);
    static void Read_Outs__Update();
    static void Read_Outs__Arrange(bool Middle, bool Corner);  // as far as the settings show them
    static void Coord__Refresh();

    // network_button.cpp
    static void Network__Build(Obj Bottom_Right);
    static void Network__Input();
    static void Network__Refresh();
    static void Network__Prompt__Update();
    static void Network__Joining__Enable(std::string_view Id_Name);
    static void Network__Joining__Disable();
    static void Network__Joining__Update();

private:
    inline static Sprite shadow;
    static void Build();
    static void Shovel__Set(bool Enable_);
    static bool Special__Shown();
};
