#include "ui/hud/gameplay.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/sound.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "progress/player_guide.h"
#include "progress/tutorial.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "render/view/grid_manager.h"
#include "ui/building/playback.h"
#include "ui/building/tile_edit.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/hud/update_notice.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/menus.h"
#include "world/edit/record.h"

using Storage = UI__Gameplay__Storage;
using Toolbar = UI__Gameplay__Toolbar;

static constexpr auto& refusal = text_Row.network.multiplayer.common._common;

void UI__Gameplay::Init__First() {
    _shovel.is_Active = true;
    shadow_Target = 0;
    Build();
    Zoom_Out__Enable(false);
    Shovel__Refresh();
    live<HUD>->Layout();
}

void UI__Gameplay::Init__Second() {
    Toolbar::Select__First();
    mag->grid->root.active(false);
    Enable(true);
    Storage::Refresh();
    Network__Refresh();
}

void UI__Gameplay::Init__Third() {
    if (mag->Term__Tutorial()) return;
    if (Global.setting.toolbar.save_Status) Shovel__Set(Global.toolbar.status);
    if (Term__Shovel()) Toolbar::Refresh();
}

void UI__Gameplay::Layout() {
    live<HUD>->Layout();
    Top_Middle__Check__Active();
    Read_Outs__Enable(true);
    Toolbar::Refresh();
}

void UI__Gameplay::_Update() {
    Toolbar::_Update();
    Read_Outs__Update();
    UI__Gameplay__Video::Update_();
    UI__Gameplay__Update::_Update();
    const float step = 2 * frame_time();
    shadow.alpha(std::clamp(shadow_Target, shadow.alpha() - step, shadow.alpha() + step));
    if (UI__Gameplay__Tool::Term__Tv_Remote()) UI__Gameplay__Tv_Remote::_Update();
    UI__Gameplay__Instrument::_Update();
}

std::span<const HUD_Part> UI__Gameplay::Opening_Parts() { return live<HUD>->parts; }

bool UI__Gameplay::Pad__Shown() { return mag->ui->gameplay_Control.shown(); }

unsigned UI__Gameplay::Pad__Keys(Obj touched) {
    if (live<HUD>)
        for (const auto& [obj, keys] : live<HUD>->pad)
            if (obj == touched) return keys;
    return 0;
}

// ---- what is shown

void UI__Gameplay::Enable(bool Enable_) {
    if (!Enable_) UI__Gameplay__Window::Disable();
    main_Root.active(Enable_);
    second_Root.active(Enable_);
}

static void Seen(int S, bool Enable_) {
    Main.State__Set(S);
    UI__Gameplay::Enable(Enable_);
    UI__Gameplay::Roots__Enable(Enable_);
    UI__Gameplay::Shadow__Hide(Enable_);
    Player__Guide::Show(Enable_);
    if (Enable_) UI__Gameplay::Network__Refresh();
    mag->sound->Tap();
}
void UI__Gameplay::Hide() { Seen(_State.gameplay.hide, false); }
void UI__Gameplay::Show() { Seen(_State.gameplay.active, true); }

void UI__Gameplay::Check__Active() {
    if (mag->Term__Tutorial()) return;
    UI__Gameplay__Free_Candy::_Start();
    UI__Gameplay__Explore::Enable__Spring();
    Top_Middle__Check__Active();
    Read_Outs__Enable(true);
    Network__Refresh();
    UI__Voice::Clear();
}

void UI__Gameplay::Top_Left__Enable(bool Enable_) {
    top_Left_Root.active(Enable_ && !Storage::Term__Shown());
    if (!top_Left_Root.active()) return;
    const bool single = mag->multi->Term__Status__Single();
    build_Record_Root.active(single);
    multiplayer__Root.active(!single);
    if (single) return Tile__Record::Refresh();
    Player__Refresh();
    button_Voice_Sprite.obj.active(mag->multi->Term__Type__World());
}

bool UI__Gameplay::Term__Top_Middle() {
    return !Storage::enable && !Tutorial::Term__Teaching() && !mag->camera->Term__Zoom__Max() && !Term__Special();
}

void UI__Gameplay::Enable__Storage(bool Enable_) {
    Storage::button_Sprite.obj.active(Enable_);
    Storage::root.active(Enable_ && Storage::enable);
    storage_Bg_Obj.active(Storage::enable);
}

void UI__Gameplay::Zoom_Out__Enable(bool Enable_) {
    button_Hide.active(Enable_);
    for (const Sprite button : {button_Zoom_Playback_Sprite, button_Zoom_Edit_Mode_Sprite}) {
        button.obj.active(Enable_);
        if (Enable_) UI__Manager::Button__Alpha(button, Storage::Term_Button_Enable());
    }
}

void UI__Gameplay::Roots__Enable(bool Enable_) {
    if (special_Root) special_Root.active(Enable_ && !mag->camera->Term__Zoom__Max());
}

// ---- build mode

void UI__Gameplay::Shovel__Set(bool Enable_) {
    _shovel.is_Active = Enable_;
    Toolbar::Enable(Enable_);
    if (Enable_) Toolbar::Refresh__Handheld();
    Shovel__Refresh();
    mag->graphic->Refresh__Now();
}

void UI__Gameplay::Shovel(bool Enable_) {
    Shovel__Set(Enable_);
    Toolbar__Status__Save(Enable_);
    mag->sound->Tap();
}

void UI__Gameplay::Shovel__Refresh() { button_Shovel_Root.active(!Term__Shovel()); }

void UI__Gameplay::Toolbar__Enable(bool Enable_) {
    if (Term__Shovel()) button_Toolbar_Root.active(Enable_);
}

void UI__Gameplay::Toolbar__Status__Save(bool Status) { Global::Save(Global.toolbar.status, Status); }

// ---- instruments and the remote control

bool UI__Gameplay::Term__Special() {
    return UI__Gameplay__Tool::Term__Tv_Remote() || UI__Gameplay__Instrument::Term__Open();
}

void UI__Gameplay::Shadow__Enable(bool Enable_) {
    if (!Enable_) shadow_Target = 0;
    else if (Term__Special()) shadow_Target = 0.5f;
}

void UI__Gameplay::Shadow__Hide(bool Enable_) {
    if (!Enable_ || !mag->camera->Term__Zoom__Max()) Shadow__Enable(Enable_);
}

void UI__Gameplay::Shadow__Disable() {
    shadow_Target = 0;
    shadow.alpha(0);
}

void UI__Gameplay::Instrument__Sound__Check(bool Is_Sound) {
    if (Is_Sound) mag->sound->Background__Refresh();
    else mag->sound->Background__Stop();
    Block__Sound::_Set();
}

// ---- what buttons lead to

static bool Term__Alone() {
    if (mag->multi->Term()) UI__Note::_Start(wording(refusal.single_Mode_Only), UI__Note::_time._short);
    return Storage::Term_Button_Enable();
}

void UI__Gameplay::Playback__Start() {
    if (Term__Alone()) UI__Gameplay__Playback::_Start();
}

void UI__Gameplay::Tile_Edit__Start() {
    if (Term__Alone()) UI__Gameplay__Tile_Edit::_Start();
}

void UI__Gameplay::Player__Input() {
    if (!mag->guest->Term__Guest(0)) UI__Note::_Start(wording(refusal.no_Other_Player), UI__Note::_time._short);
    else if (!mag->guest->Term__Guest(1)) Network__Multiplayer__Player_List::Input__Player(0);
    else Network__Multiplayer__Player_List::_Start();
}

void UI__Gameplay::Player__Refresh() { UI__Manager::Button__Alpha(button__Player__Sprite, mag->guest->Term__Guest(0)); }
