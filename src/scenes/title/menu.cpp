#include "audio/sound.h"
#include "core/global.h"
#include "core/palette.h"
#include "scenes/title/parts.h"
#include "scenes/title/title.h"
#include "ui/kit/dialog.h"
#include "ui/kit/list_view.h"
#include "ui/kit/tint.h"
#include "ui/options/pages.h"

static constexpr auto& to = Title::__state;
static UI__Menu__Common__Object& menu_Frame() { return *live<UI__Menu__Common__Object>; }

// Black over what waits: over the title behind a page, and over the page behind a dialog.
static void Color__Menu() { live<UI__Color__Prefab>->_Set(0, _Palette.black, 0.8f); }
static void Color__Message() { live<UI__Color__Prefab>->_Set(90, _Palette.black, 0.8f); }

void Title__Menu::Message__Disable(int S, bool Menu) {
    Title::state = S;
    live<UI__Message__Prefab>->obj.active(false);
    if (Menu) return live<UI__Color__Prefab>->sprite.depth(0);
    live<UI__Color__Prefab>->obj.active(false);
}

void Title__Menu::Enable(int S, std::string_view Title_) {
    Message__Disable(S, true);
    obj.active(true);
    repair__Text.obj.active(S == to.menu.repair.main);
    live<Title__Common>->Button__Enable(false);
    live<Title__Main>->text__Root.active(false);
    Color__Menu();
    Title__Sound::Fade(_Sound::covered_Offset, false);
    menu_Frame().Clear(Title_, menu_Frame()._close.type.close);
    Title__Sound::Tap();
}

void Title__Menu::Close() {
    obj.active(false);
    Message__Disable(to.main, false);
    live<Title__Common>->Button__Enable(true);
    live<Title__Main>->text__Root.active(true);
    Title__Sound::Tap();
    Title__Sound::Fade(1, false);
}

// ---- repair: a new world in place of one that does not open

void Title__Menu::Repair() {
    Enable(to.menu.repair.main, _repair.title.title);
    menu_Frame().Bottom__Side(_repair.bottom_Button);
    menu_Frame().Bottom__Button(true);
    Label_Language_Pivot(repair__Text, -1, -75);
    Label_Language_Alignment(repair__Text, -1);
    Language_Set(repair__Text, _repair.content);
}

void Title__Menu::Repair__Confirm() {
    Title::state = to.menu.repair.confirm;
    live<UI__Message__Prefab>->_Start(UI__Message__Prefab::_type.common);
    live<UI__Message__Prefab>->Confirm({_repair.confirm_Title, _repair.confirm_Content});
    Color__Message();
    Title__Sound::Tap();
}

void Title__Menu::Repair__Confirm__Yes() {
    Global.world.is_Repair = true;
    obj.active(false);
    Message__Disable(to.main, false);
    live<Title__Main>->State__Start();
}

void Title__Menu::Repair__Confirm__No() {
    Message__Disable(to.menu.repair.main, true);
    Title__Sound::Tap();
}

// ---- language

void Title__Menu::Language() {
    Enable(to.menu.language, language._text.title);
    language.Instantiate(obj);
    language.Setup();
    _change = {};
}

void Title__Menu::Language__Page(int Dir) {
    language.Input__Page(Dir);
    Title__Sound::Tap();
}

void Title__Menu::Language__Button(int I) {
    if (language.Try_Input__Button(I)) {
        const int before = Global.layout.direction;
        Title__Language::Setup();
        language.Input__Button_();
        _change.language = true;
        _change.direction |= before != Global.layout.direction;
    }
    Title__Sound::Tap();
}

void Title__Menu::Language__Close() {
    language.End();
    Close();
    if (!_change.language) return;
    live<Title__Main>->Logo__Refresh();
    live<Title__Main>->Text__Refresh();
    live<Title__Common>->Button__Text__Refresh();
    live<Title__Common>->Button__Layout();  // their names have other lengths now
    if (_change.direction) live<Title__Main>->Cloud__Direction();
}

// ---- sound: the page of the options

void Title__Menu::Sound() {
    Enable(to.menu.sound, wording(options::sound.plan.title));
    List_View::Open(options::sound, obj, 1, Title__Sound::Tap);
}

void Title__Menu::Sound__Close() {
    live<List_View>.obj.destroy();
    Close();
}
