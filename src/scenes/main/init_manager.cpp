#include "scenes/main/init_manager.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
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
#include "world/files/load.h"
#include "world/files/manager.h"
#include "world/files/new.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

static constexpr auto& words = text_Row.init_Gameplay;

void Init__Manager::Init() {
    step = ui_First;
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

namespace {

struct Stage {
    int text;             // of text_Row; -1: its work says what it does
    bool (*work)();       // a part of it in each frame; true: all is done
    bool counts = false;  // the loading bar moves with it
};

template <auto work>
bool once() {
    work();
    return true;
}

// In the order of Init__Steps.
constexpr Stage stages[] = {
    {words.ui_First, once<[] {}>, true},
    {words.background, once<[] { mag->bg->Init__First(); }>, true},
    {words.effect, once<[] { mag->effect->Init(); }>, true},
    {words.camera, once<[] { mag->camera->Init__2(); }>, true},
    {words.data_Container, once<[] { mag->tile->Init__Container(); }>},
    {words.data_Chart, once<[] { Init__Steps::step += mag->data->Init__Chart__Set(); }>, true},  // no new world then
    {-1, Data__New::Run, true},
    {-1, Data__Load::_Update},
    {-1, [] { return mag->grid->Init__Update(); }},
    {words.standard_Tile, once<Tile__Standard::Init>},
    {-1, once<[] { mag->tile->Init__Instantiate(); }>},
    {words.player, once<[] { mag->player->Init__Second(); }>},
    {words.display, once<[] { mag->graphic->Init(); }>},
    {words.ui_Second, once<[] {
         mag->ui->Init__Second();
         mag->bg->Init__Second();
     }>},
};
static_assert(std::size(stages) == Init__Steps::check_Traverse_State);

void Run(const Stage& stage) {
    if (stage.text >= 0) UI__Loading::Stage(stage.text);
    if (!stage.work()) return;
    ++Init__Steps::step;
    if (!stage.counts) return;
    ++UI__Loading::progress;
    UI__Loading::Progress__Refresh();
}

}  // namespace

void Init__Manager::_Update() {
    UI__Loading::Flower__Run__Init();
    if (step < check_Traverse_State) return Run(stages[step]);
    switch (step) {
        case check_Traverse_State: return Check_Traverse_State();
        case traverse: return Traverse__Update();
        case end_Ready:
            if (!Term_Timer(timer, Global._gameplay.first_Time ? 2.f : 1.f, false)) return;
            Global._gameplay.first_Time = false;
            step = end;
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
    UI__Loading::Stage(text_Row.network.single.menu._multiplayer._beside._join.data_Transfer);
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
