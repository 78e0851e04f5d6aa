/*
 * Builds the effects under the ui camera at the start, since _Update later reaches them through
 * live<UI__Effect>.
 */
#include "ui/ui_manager.h"

#include "core/screen.h"
#include "ui/effect.h"
#include "ui/gameplay.h"
#include "ui/loading.h"

void UI__Manager::Init__First() {
    UI__Effect::Build(::camera(Layer::ui).obj);
    UI__Gameplay::Init__First();
}

void UI__Manager::_Update() {
    UI__Loading::UpDate();
    live<UI__Effect>->_Update();
}
