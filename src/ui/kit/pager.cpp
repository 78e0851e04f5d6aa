#include "ui/kit/pager.h"

#include "audio/sound_manager.h"
#include "core/manager.h"

void Pager::Input(int Arrow) {
    Turn(page_Step(Arrow));
    mag->sound->Tap();
}
