#include "ui/ui_manager.h"

#include "ui/gameplay.h"
#include "ui/loading.h"

void UI__Manager::Init__First() { UI__Gameplay::Init__First(); }
void UI__Manager::_Update() { UI__Loading::UpDate(); }
