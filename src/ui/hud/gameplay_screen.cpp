// What touches and the back key do while the world runs.
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "progress/tutorial.h"
#include "render/effects/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "ui/building/photo.h"
#include "ui/dressing/wardrobe.h"
#include "ui/goals/page.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/window_view.h"
#include "ui/instruments/instruments.h"
#include "ui/melodies/play.h"
#include "ui/options/options.h"
#include "ui/options/quit_game.h"
#include "ui/rooms/chat.h"
#include "ui/tools/remote.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"

namespace {

using Gameplay = UI__Gameplay;
using Instrument = UI__Gameplay__Instrument;
using Storage = UI__Gameplay__Storage;
using Toolbar = UI__Gameplay__Toolbar;
using Window = UI__Gameplay__Window;

bool building() { return Gameplay::Term__Shovel() && Gameplay::Term__Build(); }

void Outside() {
    if (Window::Term__Active()) {
        mag->input->_touch.touch_UI = true;
        return Window::Input_Disable();
    }
    // A touch that just misses a button of the open panel builds nothing behind it.
    if (Storage::Term__Shown() &&
        mag->input->Tap__Finger().ui.y > Gameplay::storage_Bg_Obj.in(camera(Layer::ui).obj).y) {
        mag->input->_touch.touch_UI = true;
        return;
    }
    if (!building() || mag->camera->Term__Zoom__In()) return;
    mag->input->_touch.fingers[mag->input->tap].builds = true;
    const Vec2 at = mag->input->Tap__World();
    const auto& id = Toolbar::slot.id;
    // Who pops a soap bubble wants no block there. Eraser, dropper and the widest view are for nothing but building.
    const bool popped = mag->effect->Try_Click(at) && id.select != id.eraser && !mag->camera->Term__Zoom__Max();
    if (id.select == id.dropper) Toolbar::Input_Dropper(at);
    else if (popped) Tile__Paint::Wait(at);
    else Tile__Change::Input(at);
}

void Held() {
    if (Toolbar::Term__Input(mag->input->tap)) Toolbar::Input__Stationary();
    else if (building()) Tile__Paint::_Update(mag->input->Tap__World(), mag->input->Tap__Finger().way);
}

// The key with which he puts away what he holds, or gets up.
void Leave() {
    const bool held = UI__Gameplay__Tool::Term__Tv_Remote() || Instrument::Open_Kind() == Instrument::trumpet;
    (held ? mag->input->action : mag->input->_down).start = true;
}

void Back() {
    if (UI__Gameplay__Melody::Term__Play()) UI__Gameplay__Melody::Input__Back();
    else if (Window::Term__Active()) Window::Input_Disable();
    else if (Storage::Term__Shown()) Storage::_Switch();
    else if (Gameplay::Term__Special()) Leave();
    else UI__Gameplay__Quit_Game::Confirm();
}

// Undo and redo repeat, but only the one that was touched.
template <Tile__Record::_Control::types type>
bool Repeat() {
    if (mag->edits->record._control.type != type) return false;
    mag->input->is_Build_Record = true;
    Tile__Record::Continue_Run();
    return true;
}

template <Window::Tab tab>
void Tab() {
    Window::Input(tab);
}

}  // namespace

const Listed_Screen gameplay_active{{
    .state = _State.gameplay.active,
    .pass = Pass::gameplay,
    .taps =
        {
            {&Gameplay::button_Backward_Sprite, Tile__Record::Backward},
            {&Gameplay::button_Forward_Sprite, Tile__Record::Forward},
            {&Gameplay::button__Player__Sprite, Gameplay::Player__Input},
            {&Gameplay::button_Chat_Sprite, Network__Multiplayer__Chat::_Start},
            {&Gameplay::button_Voice_Sprite, UI__Voice::Input_Began},
            {&Gameplay::button_Zoom_Root, [] { mag->camera->Zoom__Input(); }},
            {&Gameplay::button_Menu_Obj, UI__Menu__Option::_Start, Try_Pass_Tutorial<tutorial_Id.save.menu.stay>},
            {&Gameplay::button_Shovel_Root, [] { Gameplay::Shovel(true); }},
            {&Gameplay::button_Network_Sprite, Gameplay::Network__Input},
            {&Gameplay::button_Hide, Gameplay::Hide},
            {&Tutorial::skip_Button, &Tutorial::Input__Skip__Confirm},
            {&UI__Gameplay__Explore::button__Root, UI__Menu__Explore::_Start},
            {&UI__Gameplay__Free_Candy::button_Obj, UI__Gameplay__Free_Candy::Input_Confirm},
            {&Gameplay::button_Zoom_Playback_Sprite, Gameplay::Playback__Start},
            {&Gameplay::button_Zoom_Edit_Mode_Sprite, Gameplay::Tile_Edit__Start},

            Once{&Storage::button_Sprite, Storage::_Switch},
            Once{&Storage::button_Toggle_Obj, Storage::Toggle},
            {&Storage::button_Hide_Sprite, Gameplay::Hide},
            Once{&Storage::button_Weather_Sprite, Tab<Window::weather>},
            Once{&Storage::button_Period_Sprite, Tab<Window::period>},
            Once{&Storage::button_Background_Sprite, Tab<Window::background>},
            Once{&Storage::button__Camera__Sprite, Tab<Window::camera>},
            {&Storage::button_Toggle_Mode_Sprite, UI__Gameplay__Toggle_Mode::_Start},
            {&Storage::button_Edit_Mode_Sprite, Gameplay::Tile_Edit__Start},
            {&Storage::button_Playback_Sprite, Gameplay::Playback__Start},
            {&Storage::button_Take_Photo_Sprite, UI__Gameplay__Photo::Take_Photo},
            Once{&Storage::button_Video_Record_Sprite, Storage::Video_Record},
            Once{&Gameplay::video_Button_Root, UI__Gameplay__Video::Record__Input},

            {&Toolbar::slot_Objs, Toolbar::Input__Slot},
            {&Toolbar::button_Dressing_Obj, UI__Menu__Dressing__Main::Dressing,
             Try_Pass_Tutorial<tutorial_Id.dressing.menu.stay>},
            {&Toolbar::button__Handheld__Root, UI__Menu__Dressing__Main::Handheld, no_tutorial},
            {&Toolbar::button_Dropper_Obj, Toolbar::Dropper, no_tutorial},
            {&Toolbar::button_Eraser_Obj, Toolbar::Eraser, Try_Pass_Tutorial<tutorial_Id.build.remove.stay_Eraser>},
            {&Toolbar::button__Hide__Root, [] { Gameplay::Shovel(false); },
             [] { return Tutorial::Term__Reached(tutorial_Id.dressing.back_Game.stay); }},

            {&UI__Gameplay__Melody::buttons, UI__Gameplay__Melody::Input__Button},
            Once{&Instrument::buttons, Instrument::Input__Button},
            {&Instrument::arrows, Instrument::Input__Arrow},
            {&Instrument::pads, Instrument::Input__Pad},

            {&Remote_Control::buttons, &Remote_Control::Button__Input},

            {&Window_View::close, Window::Input_Disable},
            {&Window_View::setting, &Window_View::Input__Setting},
            {&Window_View::arrows, &Window_View::Input__Page},
            {&Window_View::choices, &Window_View::Input__Choice},
            Once{&Window_View::toggle, [] { mag->bg->camera.Input__Toggle(); }},
            {&Window_View::directions, [](int I) { mag->bg->camera.Input__Choice(I); }},
        },
    .outside = Outside,
    .back = Back,
    .holds = {{&Instrument::arrows, Instrument::Input__Arrow__Stationary},
              {&Instrument::pads, Instrument::Input__Pad__Stationary},
              {&Gameplay::button_Backward_Sprite, Repeat<Tile__Record::_Control::types::backward>},
              {&Gameplay::button_Forward_Sprite, Repeat<Tile__Record::_Control::types::forward>},
              {&Gameplay::button_Voice_Sprite, UI__Voice::Input_Stationary}},
    .held = Held,
    .lifted = Toolbar::Input__End,
    .before_Touches = Instrument::Input__Start,
    .after_Touches = Instrument::Input__End,
}};

const Listed_Screen gameplay_hide{{
    .state = _State.gameplay.hide,
    .pass = Pass::gameplay,
    .outside = Gameplay::Show,
    .back =
        [] {
            if (no_tutorial()) Gameplay::Show();
        },
}};
