#include "ui/manager.h"

#include "core/screen.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/effect.h"
#include "ui/loading/loading.h"

void UI__Manager::Init__First() {
    UI__Effect::Build(::camera(Layer::ui).obj);
    UI__Gameplay::Init__First();
}

void UI__Manager::_Update() {
    UI__Loading::UpDate();
    live<UI__Effect>->_Update();
}
