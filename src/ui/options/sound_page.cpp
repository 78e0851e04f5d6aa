#include "ui/options/sound_page.h"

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
    _input = {};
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
    _input.active = true;
    _input.type = T;
    Input__Stationary(X);
}

void UI__Menu__Sound::Input__Stationary(float X) {
    _input.keep = true;
    _input.step = Slider_Bar::Step(X);
    c.Refresh(_input.type, _input.step);
}

bool UI__Menu__Sound::Term__Update__End__Sound() const {
    return _input.active && !_input.keep && _input.type == _id.sound;
}

void UI__Menu__Sound::_Update() {
    if (!_input.active || std::exchange(_input.keep, false)) return;
    _input.active = false;
    Global::Save(volume(_input.type), _input.step);
    c.Refresh(_input.type, volume(_input.type));
}
