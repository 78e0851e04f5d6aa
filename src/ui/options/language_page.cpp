/*
 * Runs the paged list of languages and switches the game to the one chosen. The rows are built
 * once in Instantiate, and Refresh fills them anew for the current page. Places in the list differ
 * from the ids in Global.setting, so each crossing goes through the two conversion functions.
 * After Try_Input__Button returns true, the owner renews its title text and calls Input__Button_.
 */
#include "ui/options/language_page.h"

#include "core/global.h"
#include "core/screen.h"
#include "data/melodies.h"
#include "net/servers.h"
#include "text/language.h"
#include "text/sensitive_word.h"
#include "ui/kit/look.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"

static constexpr int english = 12;  // in the list

void UI__Menu__Language::Instantiate(Obj Parent) {
    c = page<UI__Menu__Option__Setting__Language__Object>(Parent, {.y = -8});
    UI__Menu__Common__Object::Page__Buttons(c.obj, c->page__Button__Roots, c->page__Button__Objs);
    // The rows stand at heights 30, 10, -10 and -30, so their colliders, 20 high, touch without
    // overlapping.
    for (int i = 0; i < button_Number; ++i) {
        const Obj row = object(c.obj, {.y = 30 - 20.f * i});
        collider(row, {134, 20});
        sprite(row, "UI_Board_130x18", {.depth = 3});
        c->text__Labels.push_back(label(row, "", {.y = 0.5f, .size = 8, .depth = 5, .color = look::edge, .width = 96}));
        c->button__Roots.push_back(row);
    }
    c->cursor__Root = object(c.obj);
    sprite(c->cursor__Root, "UI_Menu_Cursor", {.depth = 6});
}

// English has id 0 but place 12, which shifts the places before it by one: 0 becomes 1 and 11
// becomes 12, while 13 stays 13.
int UI__Menu__Language::Language__Setting__To__Global(int I) { return I == english ? 0 : I < english ? I + 1 : I; }
// The inverse: id 12 gives place 11, and 13 stays 13. Id 0 and anything out of range give English,
// so the result is always a valid place.
int UI__Menu__Language::Language__Global__To__Setting() {
    const int language = Global.setting.language;
    return language <= 0 || language >= number ? english : language <= english ? language - 1 : language;
}

void UI__Menu__Language::Setup() {
    Layout();
    // Pages count from 1: English at place 12 is on page 12 / 4 + 1 = 4.
    _page.current = Language__Global__To__Setting() / button_Number + 1;
    Refresh();
}

void UI__Menu__Language::Layout() {
    auto& menu = *live<UI__Menu__Common__Object>;
    menu.Button__Close__Layout();
    menu.Page__Layout();
    Language_Layout::Layout_Page_Button(c->page__Button__Roots, c->page__Button__Objs, menu._layout.page__Button);
    Setters::PosSetX(c->cursor__Root, sided(-54));
}

// Each language is written in its own letters.
void UI__Menu__Language::Refresh() {
    live<UI__Menu__Common__Object>->Page__Check(_page.current, _page.max, c->page__Button__Roots);
    // Hidden first, since the language in use may be on another page; the loop shows it again if
    // its row comes up.
    c->cursor__Root.active(false);
    for (int slot = 0; slot < button_Number; ++slot) {
        const int id = slot + (_page.current - 1) * button_Number;
        // The 52 languages fill 13 pages exactly; a number not divisible by four would leave rows
        // to hide on the last page.
        c->button__Roots[slot].active(id < number);
        if (id >= number) continue;
        const Label name = c->text__Labels[slot];
        Language_Layout::Language_Active(name, id == english ? Constants::bitmap : Constants::dynamic);
        Language_Layout::Language_Font_(name, Language__Setting__To__Global(id));
        name.text(_Language._text.settings[id]);
        if (id != Language__Global__To__Setting()) continue;
        c->cursor__Root.active(true);
        Setters::PosSetY(c->cursor__Root, c->button__Roots[slot].at().y);
    }
}

void UI__Menu__Language::Input__Page(int Dir) {
    _page.current += Dir;
    Refresh();
}

bool UI__Menu__Language::Try_Input__Button(int I) {
    const int language = Language__Setting__To__Global(I + (_page.current - 1) * button_Number);
    if (language == Global.setting.language) return false;
    // The result is kept until the new language is set, and only then reported. The switch goes
    // ahead even if saving failed.
    const bool stored = Global::Save(Global.setting.language, language);
    _Language::Set(language);
    UI__Note::Check__Saved(stored);
    _Network::Server__Language(language);
    _Sensitive_Word::Set__Self(language);
    _Melody::Language(language);
    return true;
}

void UI__Menu__Language::Input__Button_() {
    live<UI__Menu__Common__Object>->Title(_text.title);
    Layout();
    Refresh();
}
