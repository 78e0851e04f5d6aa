#include "scenes/title/sound_page.h"

#include "core/global.h"

static float& volume(int type) {
    auto& volumes = Global.setting.sound.volume;
    return type == UI__Menu__Sound::_id.music   ? volumes.music
           : type == UI__Menu__Sound::_id.sound ? volumes.sound
                                                : volumes.noise;
}

void UI__Menu__Sound::Setup() {
    auto& menu = *live<UI__Menu__Common__Object>;
    menu.Button__Close__Layout();
    menu.Page__Disable();
    drag = {};
    Refresh();
}

void UI__Menu__Sound::Refresh() {
    const Menu_Entry rows[] = {{"UI_Menu_Icon_Music", _text.music},
                               {"UI_Menu_Icon_Sound", _text.sound},
                               {"UI_Menu_Icon_Background", _text.noise}};
    c.c->Entries(rows);
    for (const int type : {_id.music, _id.sound, _id.noise}) c.Refresh(type, volume(type));
}

void UI__Menu__Sound::Input__Began(int T, float X) {
    drag.bar = T;
    Input__Stationary(X);
}

void UI__Menu__Sound::Input__Stationary(float X) { drag.Move(c.c->bars[drag.bar], X); }

bool UI__Menu__Sound::_Update() {
    const int type = drag.Let_Go();
    if (type < 0) return false;
    Global::Save(volume(type), drag.value);
    c.Refresh(type, volume(type));
    return type == _id.sound;
}
