#include "core/manager.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "net/account_manager.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "progress/tutorial.h"
#include "render/effects/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "render/view/grid_manager.h"
#include "scenes/main/init_manager.h"
#include "scenes/main/startup_manager.h"
#include "ui/candy/ads.h"
#include "ui/manager.h"
#include "world/edit/edits.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

Manager* mag;

Manager::~Manager() {
    if (mag == this) mag = nullptr;
}

// One of each, below the manager.
template <class... Part>
static void make_parts(Part*&... parts) {
    ((parts = &make<Part>(mag->obj)), ...);
}

void Main::Build() {
    Global::Inited__Check();
    if (!Global.is_Inited) return;
    mag = &make<Manager>(root());
    mag->prefab = object(mag->obj);
    make_parts(mag->init, mag->data, mag->ui, mag->camera, mag->bg, mag->effect, mag->player, mag->physics,
               mag->objects, mag->tile, mag->edits, mag->block, mag->graphic, mag->grid, mag->input, mag->sound,
               mag->account, mag->multi, mag->guest, mag->explore, mag->ads);
}

void Main::Start() {
    if (!mag) return;
    ::Main.state = _State.init;
    mag->init->Init();
}

// The tutorial teaches those who play alone, once, and whoever asks for it again.
bool Manager::Term__Tutorial__Start() const {
    return multi->Term__Status__Single() && (!Global.tutorial.is_Finished || Global.tutorial.is_Review);
}

void Manager::Tutorial__Start() {
    if (!Term__Tutorial__Start()) return;
    if (!_tutorial) _tutorial = page<Tutorial>(prefab);
    _tutorial->_Start();
}

void Manager::Tutorial__End() { _tutorial.obj.destroy(); }

void Manager::Startup__Start() {
    if (!_startup) _startup = page<Startup__Manager>(prefab);
    _startup->_Start();
}

void Manager::Startup__End() { _startup.obj.destroy(); }
