/*
 * Makes the objects of the controls and puts them into the static members of UI__Gameplay. They
 * all hang on one HUD page under the interface's camera, mostly in groups at the edges of the
 * screen, so that a button's position is an offset from its edge. What fades in when the view
 * opens is gathered in hud.parts, and the pieces of the pad with their keys in hud.pad. Hidden or
 * shown here is only the beginning; Arrange decides afterwards.
 */
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "input/input_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/manager.h"

// The pad stays as it is in every language: left is left.
static void Pad__Build(HUD& hud) {
    constexpr float alpha = UI__Manager::button_Alpha.off, arm = 13;
    const float side = _Screen._anchor.width_Half;
    // A little lower on higher screens, where the thumbs are.
    const float y = -8 - 0.5f * (_Screen._anchor.height - _Screen._height.standard);
    const Obj pad = mag->ui->gameplay_Control = object(UI__Gameplay::main_Root, {.y = y});

    const Obj arrows = UI__Gameplay::control_Pivot = object(pad, {.x = 23.5f - side, .y = -11.5f});
    HUD_Part cross{.sprites = {sprite(arrows, "UI_Gameplay_Arrow_Key", {.depth = HUD::depth.back, .alpha = alpha})},
                   .alpha = alpha,
                   .tutorial = true};
    // Eight pieces lie around the middle, and those in the corners hold two keys: right = -1 and
    // up = 1 gives pad_Left and pad_Up, at -13 and 13.
    for (int up = -1; up <= 1; ++up)
        for (int right = -1; right <= 1; ++right) {
            if (!right && !up) continue;
            const unsigned keys = (right < 0 ? pad_Left
                                   : right   ? pad_Right
                                             : 0u) |
                                  (up < 0 ? pad_Down
                                   : up   ? pad_Up
                                          : 0u);
            // A piece at the side is 17 wide and shifted by 2, so it reaches from 6.5 inside its
            // center to 10.5 outside. The inner edge still meets the middle piece and only the
            // outer one grows. Upwards it is the same with 14 and 0.5.
            const Obj piece = object(arrows, {.x = arm * right, .y = arm * up});
            // A thumb that slips outwards still holds it.
            cross.colliders.push_back(
                collider(piece, {right ? arm + 4 : arm, up ? arm + 1 : arm}, {2.f * right, 0.5f * up}));
            hud.pad.push_back({piece, keys});
        }
    cross.colliders.push_back(collider(arrows, {arm, arm}));  // or a thumb in its middle would dig
    hud.cross = cross.sprites[0];
    // Added only now, because the list takes a copy: a collider put into cross later would be
    // missing from it.
    hud.parts.push_back(cross);

    // The place is counted from the right edge of the screen, so its x has to be negative. Each
    // button becomes a part of its own, with a collider that is registered for the keys.
    const auto round = [&](const char* name, Vec2 at, unsigned keys) {
        const Sprite button =
            sprite(pad, name, {.x = side + at.x, .y = at.y, .depth = HUD::depth.back, .alpha = alpha});
        hud.pad.push_back({button.obj, keys});
        hud.parts.push_back(
            {.sprites = {button}, .colliders = {collider(button.obj, {24, 24})}, .alpha = alpha, .tutorial = true});
        return button.obj;
    };
    UI__Gameplay::button_Jump = round("UI_Gameplay_Jump", {-15.5f, -12.5f}, pad_Jump);
    UI__Gameplay::button_Action = round("UI_Gameplay_Action", {-39.5f, -19.5f}, pad_Action);
}

void UI__Gameplay::Build() {
    auto& hud = page<HUD>(::camera(Layer::ui).obj);
    const float side = _Screen._anchor.width_Half, top = _Screen._anchor.height_Half - HUD::row_Top,
                bottom = HUD::row_Bottom - _Screen._anchor.height_Half;
    root = hud.obj;
    main_Root = object(root);
    // This root and the next start hidden, or their buttons would lie over the usual ones until
    // something arranges them.
    second_Root = object(root, {.hidden = true});
    third__Root = object(root, {.hidden = true});
    // The member outlives the scene, so it is emptied here and does not go on naming the last
    // scene's object.
    special_Root = {};
    // It stands on the lower edge and reaches one unit past each side. A height ratio of 1 makes
    // it 48 high, one of 0.5 makes it 56. It starts invisible, and _Update fades it in.
    shadow = sprite(root, "UI_Gameplay_Shadow",
                    {.y = -_Screen.height / 2.f,
                     .width = _Screen.width + 2,
                     .height = static_cast<int>(64 - 16 * _Screen._height.ratio),
                     .depth = 1,
                     .pivot = Pivot::bottom,
                     .alpha = 0});
    // The pad hangs on main_Root, so that must exist by now.
    Pad__Build(hud);

    top_Left_Root = hud.Group(main_Root, 22 - side, top);
    // Undo and redo share their places, -9 and 9, with two buttons of the room below, so just one
    // of the two roots may be on. This one starts shown and the other hidden, which Arrange reads
    // as being alone.
    build_Record_Root = object(top_Left_Root);
    button_Backward_Sprite =
        hud.Button(build_Record_Root, "UI_Gameplay_Backward", {.x = -9, .points = true, .fades = HUD::single});
    button_Forward_Sprite =
        hud.Button(build_Record_Root, "UI_Gameplay_Forward", {.x = 9, .points = true, .fades = HUD::single});
    multiplayer__Root = object(top_Left_Root, {.hidden = true});
    button__Player__Sprite = hud.Button(multiplayer__Root, "UI_Gameplay_Player", {.x = -9, .fades = HUD::room});
    button_Chat_Sprite = hud.Button(multiplayer__Root, "UI_Gameplay_Chat", {.x = 9, .fades = HUD::room});
    constexpr const char* voice = "UI_Gameplay_Voice_Standard";
    button_Voice_Sprite = hud.Button(multiplayer__Root, voice, {.x = 27, .fades = HUD::room});
    const Obj voices = hud.Group(third__Root, 25 - side, top);
    third__Button__Voice__All__Sprite = hud.Button(voices, voice, {.x = -12});
    third__Button__Voice__Here__Sprite = hud.Button(voices, voice, {.x = 12});

    const Obj top_Right = hud.Group(main_Root, side, top);
    // It grows upwards from its lower edge and covers what the screen has beyond the anchored
    // area: with a screen 200 high and an area of 180 it becomes 22 + 10 = 32 high.
    storage_Bg_Obj = sprite(main_Root, "UI_Gameplay_Strip",
                            {.y = top - 10.5f,
                             .width = _Screen.width + 2,
                             .height = 22 + (_Screen.height - static_cast<int>(_Screen._anchor.height)) / 2,
                             .depth = HUD::depth.back,
                             .pivot = Pivot::bottom})
                         .obj;
    button_Zoom_Root =
        hud.Button(top_Right, "UI_Gameplay_Zoom", {.x = -15, .size = {22, 21}, .fades = HUD::always}).obj;
    button_Zoom_Label = HUD::Read_Out(button_Zoom_Root, -5.5f);
    hud.Sided(button_Zoom_Label.obj, 5.25f);
    // The last part is still the one that the zoom button has just added, so the label must join
    // it before another button is made. Then both fade in together.
    hud.parts.back().labels = {button_Zoom_Label};
    UI__Gameplay__Storage::Build(top_Right);

    const Obj wide = hud.Group(second_Root, side, top);
    button_Zoom_Edit_Mode_Sprite = hud.Button(wide, "UI_Gameplay_Edit_Mode", {.x = -36, .size = {21, 21}});
    button_Zoom_Playback_Sprite = hud.Button(wide, "UI_Gameplay_Playback", {.x = -57, .size = {21, 21}});
    button_Hide = hud.Button(wide, "UI_Gameplay_Hide", {.x = -78, .size = {21, 21}}).obj;

    const Obj bottom_Left = hud.Group(main_Root, -side, bottom), bottom_Right = hud.Group(main_Root, side, bottom);
    // Arrange turns these two off while an instrument or the remote control is open, and with them
    // whatever is built into the groups.
    bottom_Pivots = {bottom_Left, bottom_Right};
    button_Menu_Obj =
        hud.Button(bottom_Left, "UI_Gameplay_Menu", {.x = 13, .size = {22, 20}, .fades = HUD::always}).obj;
    button_Shovel_Root =
        hud.Button(bottom_Right, "UI_Gameplay_Shovel", {.x = -36, .size = {20, 19}, .fades = HUD::always}).obj;
    // It hangs on main_Root and not on a lower corner, so hiding the corners does not hide the
    // toolbar; Arrange has a condition of its own for it.
    button_Toolbar_Root = object(main_Root, {.y = bottom});
    UI__Gameplay__Toolbar::Build(button_Toolbar_Root);
    // Takes the corner group made above, as the read-outs do in the next line, so both have to
    // follow it.
    Network__Build(bottom_Right);
    Read_Outs__Build(object(main_Root, {.y = top}), bottom_Left);
    UI__Gameplay__Window::Init();
    UI__Gameplay__Video::Init();
    UI__Gameplay__Explore::Init();
}
