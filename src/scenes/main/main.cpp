#include "core/main.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_terms.h"
#include "data/init_content.h"
#include "engine/frame.h"
#include "input/input_manager.h"
#include "net/account_manager.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "player/rides/ride.h"
#include "progress/task.h"
#include "progress/tutorial.h"
#include "render/effects/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "scenes/main/init_manager.h"
#include "scenes/main/startup_manager.h"
#include "ui/account/pages.h"
#include "ui/candy/ads.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/message.h"
#include "ui/manager.h"
#include "ui/options/quit_game.h"
#include "ui/rooms/chat.h"
#include "world/edit/explode.h"
#include "world/edit/toggle.h"
#include "world/files/write.h"

struct Main Main;

namespace {

constexpr auto view = any(_State.gameplay.active, _State.gameplay.tile_Edit, _State.gameplay.toggle,
                          _State.gameplay.playback_Fade, _State.gameplay.hide);
constexpr auto moving = view - any(_State.gameplay.tile_Edit);
constexpr auto sky =
    any(_State.gameplay.active, _State.gameplay.toggle, _State.gameplay.hide, _State.gameplay.playback);

void Update__Blocks() {
    frame_part("blocks");
    Block__Animation::_Update();
    Block__State::_Update();
    Block__Effect::_Update();
}

void Update__Gameplay__Common() {
    frame_part("HUD, camera and sound");
    if (mag->_startup) mag->_startup->_Update();
    if (!Term__State__World__Data__Progress(Main.state)) Block__Cant_Add::_Update();
    if (view(Main.state)) UI__Gameplay__Message::_Update();
    screens_update(Pass::gameplay);
    mag->ui->_Update();
    mag->camera->_Update();
    mag->sound->Bgm__Gameplay__Update();
    _Sound::_Update();
    if (Main.state == _State.gameplay.active) UI__Gameplay::Network__Prompt__Update();
}

// With a menu open the world stands still.
void Update__Gameplay__Single() {
    frame_part("cells that come into view");
    if (view(Main.state)) mag->graphic->Refresh__Update();
    if (view(Main.state) || Main.state == _State.gameplay.playback) {
        if (!mag->camera->zoom.active) {
            frame_part("effects");
            mag->effect->_Update();
            if (Main.state != _State.gameplay.tile_Edit && !UI__Gameplay::Term__Playback__Build()) Update__Blocks();
        }
        frame_part("darkness");
        mag->camera->view_Mask._Update();
    }
    if (moving(Main.state)) {
        frame_part("things");
        mag->objects->_Update();
        frame_part("guests");
        mag->guest->_Update();
    }
    frame_part("player");
    const bool active = Main.state == _State.gameplay.active;
    if (active) mag->input->World__Goes_On();
    if (active && !mag->camera->Term__Zoom__Max() && !mag->camera->Term__Zoom__In()) {
        mag->player->_Update();
        Tile__Toggle::_Update();
    } else if ((active || Main.state == _State.gameplay.hide) && mag->player->Term__Idle()) {
        mag->player->_Update();
    } else {
        Vehicle__Hush();
    }
    frame_part("sky");
    if (sky(Main.state)) mag->bg->Background__Update();
}

// In a room a menu does not stop the world.
void Update__Gameplay__Multiplayer() {
    frame_part("cells that come into view");
    mag->graphic->Refresh__Update();
    if (!mag->camera->zoom.active) {
        frame_part("effects");
        mag->effect->_Update();
        Update__Blocks();
    }
    frame_part("darkness");
    mag->camera->view_Mask._Update();
    frame_part("things");
    mag->objects->_Update();
    frame_part("guests");
    mag->guest->_Update();
    frame_part("player");
    if (Main.state == _State.gameplay.active) mag->input->World__Goes_On();
    mag->player->_Update();
    Tile__Toggle::_Update();
    frame_part("room");
    Network__Multiplayer__Passage::_Update();
    frame_part("sky");
    mag->bg->Background__Update();
    frame_part("chat");
    UI__Chat::_Update();
    UI__Voice::_Update();
    Network__Multiplayer__Chat::Input__Voice__Update();
}

void Update__Gameplay() {
    Update__Gameplay__Common();
    if (mag->multi->Term__Status__Single()) Update__Gameplay__Single();
    else Update__Gameplay__Multiplayer();
    if (Main.state != _State.gameplay.active) return;
    UI__Gameplay__Toolbar::Update__End();
}

void Update__Menu__Common() {
    frame_part("menus");
    if (Main.state == _State.gameplay.active) return;
    screens_update(Pass::a);
    screens_update(Pass::b);
    screens_update(Pass::c);
    screens_update(Pass::d);
}

void Update__Menu__Network() {
    frame_part("account");
    if (Main.state != _State.option.tutorial.fade && Main.state != _State.option.quit.fade) mag->account->_Update();
    Network__Account__Main::_Update();
    if (Main.state != _State.gameplay.active) screens_update(Pass::network);
    if (mag->multi->Term__Status__Client() && Main.state == _State.gameplay.active)
        UI__Gameplay::Network__Joining__Update();
    mag->multi->Idle__Update();
}

void Update__Other() {
    frame_part("hints, goals and files");
    UI__Gameplay__Free_Candy::_Update();
    mag->ads->_Update();
    UI__Gameplay__Explore::_Update();
    if (mag->multi->Term() && mag->guest->Term__Guest(0)) _Task::Multiplayer__Update();
    Tile__Explode::_Update();
    Data__Write::_Update();
    if (mag->Term__Tutorial()) mag->_tutorial->_Update();
    UI__Message::Enter__Check(screen_touch);
    UI__Gameplay__Quit_Game::_Update();
}

}  // namespace

void Main::_Update() {
    if (!mag) return;  // the start-up has not run yet
    if (::Main.state == _State.init) return mag->init->_Update();
    mag->player->Prev__Record();
    frame_part("room and keys");
    mag->multi->_Update();
    if (mag->multi->Term()) mag->multi->Update__State();
    mag->input->_Update();
    Update__Gameplay();
    Update__Menu__Common();
    Update__Menu__Network();
    Update__Other();
    UI__Gameplay::Arrange();
    mag->input->Update__End();
}
