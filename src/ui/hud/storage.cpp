#include "ui/hud/storage.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen.h"
#include "net/multiplayer.h"
#include "render/view/camera_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/kit/look.h"
#include "ui/manager.h"

using Self = UI__Gameplay__Storage;

void Self::Build(Obj Top_Right) {
    auto& hud = *live<HUD>;
    enable = false;
    page = 0;
    button_Sprite = hud.Button(Top_Right, "UI_Gameplay_Storage",
                               {.x = -36, .size = {20, 21}, .points = true, .fades = HUD::always});
    root = object(Top_Right, {.hidden = true});
    button_Toggle_Obj = hud.Group(root, -57);
    collider(button_Toggle_Obj, {21, 21});
    const Sprite arrow = sprite(button_Toggle_Obj, "UI_Gameplay_Storage_Page",
                                {.depth = HUD::depth.button, .alpha = UI__Manager::button_Alpha.on});
    hud.Sided(arrow.obj, 0, true);
    page_Label = label(button_Toggle_Obj, "", {.depth = HUD::depth.label, .color = look::ink});
    hud.Sided(page_Label.obj, -2.5f);
    for (Obj& one : page_Objs) one = object(root);
    const auto button = [&](int Page, int Slot, const char* name) {
        return hud.Button(page_Objs[Page], name, {.x = -78.f - 21 * Slot, .size = {21, 21}});
    };
    button_Edit_Mode_Sprite = button(0, 0, "UI_Gameplay_Edit_Mode");
    button_Toggle_Mode_Sprite = button(0, 1, "UI_Gameplay_Toggle_Mode");
    button_Background_Sprite = button(0, 2, "UI_Gameplay_Background");
    button_Period_Sprite = button(0, 3, "UI_Gameplay_Period");
    button_Weather_Sprite = button(0, 4, "UI_Gameplay_Weather");
    button_Hide_Sprite = button(0, 5, "UI_Gameplay_Hide");
    button_Playback_Sprite = button(1, 0, "UI_Gameplay_Playback");
    button__Camera__Sprite = button(1, 1, "UI_Gameplay_Camera");
    button_Take_Photo_Sprite = button(1, 2, "UI_Gameplay_Photo");
    button_Video_Record_Sprite = button(1, 3, "");
}

bool Self::Term__Shown() { return enable && !mag->camera->Term__Zoom__Max(); }
bool Self::Term_Button_Enable() { return mag->multi->Term__Status__Single() && !UI__Gameplay::Term__Special(); }
bool Self::Term__Button__Enable__Host() { return mag->multi->Term__Status__Host() && !UI__Gameplay::Term__Special(); }

void Self::Arrange(bool Toggling) {
    for (const Obj one : {button_Toggle_Obj, button_Edit_Mode_Sprite.obj, button_Background_Sprite.obj,
                          button_Period_Sprite.obj, button_Weather_Sprite.obj, button_Hide_Sprite.obj})
        one.active(!Toggling);
    for (const Sprite button : {button_Weather_Sprite, button_Period_Sprite, button_Background_Sprite})
        UI__Manager::Button__Alpha(button, Term__Button__Enable__Host());
    for (const Sprite button : {button_Edit_Mode_Sprite, button_Playback_Sprite})
        UI__Manager::Button__Alpha(button, Term_Button_Enable());
    for (const Sprite button : {button_Toggle_Mode_Sprite, button__Camera__Sprite})
        UI__Manager::Button__Alpha(button, !UI__Gameplay::Term__Special());
}

void Self::Refresh() {
    button_Sprite.name(enable ? "UI_Gameplay_Storage_Close" : "UI_Gameplay_Storage");
    page_Label.text(std::to_string(page + 1));
    button_Video_Record_Sprite.name(UI__Gameplay__Video::Term__Mode() ? "UI_Gameplay_Video_Record_On"
                                                                      : "UI_Gameplay_Video_Record_Off");
    for (int i = 0; const Obj one : page_Objs) one.active(i++ == page);
}

void Self::Enable(bool Enable_) {
    enable = Enable_;
    Refresh();
}

void Self::_Switch() {
    UI__Gameplay__Window::Disable();
    Enable(!enable);
    mag->sound->Tap();
}

void Self::Toggle() {
    UI__Gameplay__Window::Disable();
    page = (page + 1) % std::ssize(page_Objs);
    Refresh();
    mag->sound->Tap();
}

void Self::Video_Record() {
    UI__Gameplay__Window::Disable();
    if (UI__Gameplay__Video::Term__Mode()) UI__Gameplay__Video::Button__Off();
    else UI__Gameplay__Video::Button__On();
    mag->sound->Tap();
}
