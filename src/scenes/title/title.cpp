#include "scenes/title/title.h"

#include "audio/sound.h"
#include "core/global.h"
#include "core/screen_fit.h"
#include "scenes/title/parts.h"
#include "text/language.h"
#include "ui/kit/dialog.h"
#include "ui/kit/list_view.h"
#include "ui/kit/note.h"
#include "ui/kit/ripple.h"
#include "ui/kit/tint.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"

void Title::Build() {
    Global::Inited__Check();
    _Screen::Init();
    state = __state.main;
    Title__Input::active = false;

    const Obj ui = camera(Layer::ui).obj;
    page<Title__Common>(ui);
    page<Title__Main>(ui);
    page<Title__Menu>(ui, {.hidden = true});
    UI__Color__Prefab::Build(ui);
    UI__Message__Prefab::Build(ui);
    UI__Input__Effect__Prefab::Build(ui);
    live<Title__Menu>->Build();
    Title__Language::Setup();
    live<Title__Common>->Build();
    live<Title__Main>->Build();
    UI__Loading::Build();
    live<UI__Loading>->obj.active(false);
}

void Title::Start() { frame_haste(false); }

void Title::Update() {
    Title__Input::_Update();
    _Sound::_Update();
    if (state == __state.main) {
        live<Title__Common>->_Update();
        UI__Loading::UpDate();
        live<Title__Main>->_Update();
    } else if (state == __state.menu.sound) {
        live<List_View>->_Update();
    }
    UI__Note::_Update();
    Title__Sound::_Update();
}

std::string Title::State__Name() {
    static constexpr const char* names[] = {"title.main", "title.repair.main", "title.repair.confirm", "title.language",
                                            "title.sound"};
    if (!live<Title__Main> || live<Title__Main>->state < Title__Main::stay) return "startup.title";
    return live<Title__Main>->state == Title__Main::start ? "title.start" : names[state];
}

// ---- what it says

void Title__Language::Setup() {
    MyBehaviour::Layout__Direction__Reset();
    constexpr auto& row = text_Row;
    live<Title__Common>->_text = {wording(row.title.repair), wording(row.title.language), wording(row.title.sound)};
    live<UI__Message__Prefab>->_text = {wording(row.message.yes), wording(row.message.no), wording(row.message.ok)};

    auto& menu = *live<Title__Menu>;
    menu._repair = {{wording(row.repair.title)},
                    wording(row.repair.content),
                    wording(row.repair.bottom_Button),
                    wording(row.repair.confirm.title),
                    wording(row.repair.confirm.content)};
    menu.language._text.title = wording(row.menu._setting._language.title);
}

// ---- what it plays

static constexpr int theme = _Sound::_id.bgm.theme;

void Title__Sound::_Start() { _Sound::Play(theme, 1, true); }
void Title__Sound::Tap() { _Sound::Play(_Sound::_id.se.tap, 0.5f); }

void Title__Sound::Fade(float Vol, bool End_Stop) {
    if (Global.setting.sound.volume.music > 0) _Sound::Fade(theme, 0.5f, Vol, End_Stop);
}

void Title__Sound::_Update() {
    static int time_Sample = 0;
    if (_Sound::Started_Over(theme, time_Sample)) live<Title__Main>->Background__Change();
}
