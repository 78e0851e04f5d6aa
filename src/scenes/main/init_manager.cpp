#include "scenes/main/init_manager.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "character/manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/clock.h"
#include "input/input_manager.h"
#include "net/multiplayer.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/effects/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "render/view/grid_manager.h"
#include "text/language.h"
#include "ui/hud/gameplay.h"
#include "ui/loading/loading.h"
#include "ui/manager.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

static constexpr auto& words = _Language.text.id.init_Gameplay;

void Init__Manager::Init() {
    step = ui_First;
    Global.calendar.day = local_time().day;
    mag->multi->Init();
    mag->camera->Init__1();
    mag->physics->Init();
    mag->player->Init__First();
    mag->objects->Init();
    mag->tile->Init();
    mag->block->Init();
    mag->input->Init__First();
    mag->ui->Init__First();
    UI__Loading::Init();
    mag->data->Init();
    mag->sound->Init();
    frame_haste(true);
}

void Init__Manager::Step__Next() {
    ++UI__Loading::progress;
    UI__Loading::Progress__Refresh();
    ++step;
}

// A stage does its work, or a part of it, and says whether it is done.
void Init__Manager::_Update() {
    UI__Loading::Flower__Run__Init();
    switch (step) {
        case ui_First: UI__Loading::Stage(words.ui_First); return Step__Next();
        case input:
            UI__Loading::Stage(words.input);
            mag->input->Init__Second();
            return Step__Next();
        case background:
            UI__Loading::Stage(words.background);
            mag->bg->Init__First();
            return Step__Next();
        case effect:
            UI__Loading::Stage(words.effect);
            mag->effect->Init();
            return Step__Next();
        case camera:
            UI__Loading::Stage(words.camera);
            mag->camera->Init__2();
            return Step__Next();
        case data_Container:
            UI__Loading::Stage(words.data_Container);
            step += mag->tile->Init__Container();
            return;
        case data_Check:
            UI__Loading::Stage(words.data_Chart);
            step = mag->data->Init__Chart__Set() ? data_Load : data_New;
            ++UI__Loading::progress;
            return UI__Loading::Progress__Refresh();
        case data_New:
            if (Data__New::Run()) Step__Next();
            return;
        case data_Load: step += Data__Load::_Update(); return;
        case grid: step += mag->grid->Init__Update(); return;
        case standard_Tile:
            UI__Loading::Stage(words.standard_Tile);
            Tile__Standard::Init();
            ++step;
            return;
        case create_Object: step += mag->tile->Init__Instantiate(); return;
        case player:
            UI__Loading::Stage(words.player);
            mag->player->Init__Second();
            ++step;
            return;
        case graphic_Refresh:
            UI__Loading::Stage(words.display);
            mag->graphic->Init();
            ++step;
            return;
        case ui_Second:
            UI__Loading::Stage(words.ui_Second);
            mag->ui->Init__Second();
            mag->bg->Init__Second();
            ++step;
            return;
        case check_Traverse_State: return Check_Traverse_State();
        case traverse: return Traverse__Update();
        case end_Ready:
            if (Term_Timer(timer, Global._gameplay.first_Time ? 2.f : 1.f, false)) {
                Global._gameplay.first_Time = false;
                step = end;
            }
            return;
        case end: return End();
        default: return;
    }
}

void Init__Manager::Check_Traverse_State() {
    timer = 0;
    count = 0;
    frame_haste(false);  // from here on, time passes instead of work
    if (Global.multiplayer.traverse.state == Global.multiplayer.traverse.__state.single) {
        step = end_Ready;
        return;
    }
    step = traverse;
    constexpr int type = _Language.text.type.network.single._multiplayer.beside.join;
    constexpr int id = _Language.text.id.network.single.menu._multiplayer._beside._join.data_Transfer;
    UI__Loading::Text(_Language.texts[type][id], setting);
    mag->multi->Traverse();
}

// A guest enters after 3 seconds and a count from 5, or as soon as the host says so.
void Init__Manager::Traverse__Update() {
    mag->multi->_Update();
    if (step != traverse || !Term_Timer(timer, count ? 1.f : 3.f, true)) return;
    if (count == 1) {
        step = end;
        return;
    }
    if (!count) UI__Loading::Stage(words.traverse_Count);
    count = count ? count - 1 : 5;
    UI__Loading::Progress__Value(count);
}

void Init__Manager::End() {
    mag->Tutorial__Start();
    mag->Startup__Start();
    UI__Loading::Out();
    UI__Gameplay::Init__Third();
    ++step;
    mag->input->is_Can_Input = true;
    Main.State__Set(_State.gameplay.active);
    mag->sound->Bgm__Gameplay__Start();
}
