#include "scenes/title/parts.h"
#include "scenes/title/title.h"
#include "ui/kit/dialog.h"
#include "ui/kit/list_view.h"
#include "ui/kit/message.h"
#include "ui/kit/ripple.h"

static Title__Menu& menu() { return *live<Title__Menu>; }
static bool ready() { return live<Title__Main>->state == Title__Main::stay && live<Title__Common>->_button.active; }

static void open_page(Title__Common&, int I) {
    constexpr void (Title__Menu::*pages[])() = {&Title__Menu::Repair, &Title__Menu::Language, &Title__Menu::Sound};
    (menu().*pages[I])();
}

// Beside all buttons: the world waits.
static void space() {
    if (live<Title__Main>->state != Title__Main::stay) return;
    if (live<Title__Common>->_hide.active) live<Title__Common>->Hide();
    else live<Title__Main>->State__Start();
}

static void put_away() {
    if (live<Title__Main>->state == Title__Main::stay && !minimise()) quit();
}

static const std::array<Screen, count_of<Title::State_Ids_>> screens_of_title{{
    {.state = Title::__state.main,
     .taps = {{&Title__Common::button__Roots, open_page, ready},
              {&Title__Common::hide__Root, &Title__Common::Hide, ready}},
     .outside = space,
     .back = put_away},
    {.state = Title::__state.menu.repair.main,
     .taps = {{&UI__Menu__Common__Object::close__Root, [](auto&) { menu().Close(); }},
              {&UI__Menu__Common__Object::button__Bottom__Root, [](auto&) { menu().Repair__Confirm(); }}},
     .outside = [] { menu().Close(); },
     .back = [] { menu().Close(); }},
    {.state = Title::__state.menu.repair.confirm,
     .taps = {{&UI__Message__Button__Prefab::yes__Root, [](auto&) { menu().Repair__Confirm__Yes(); }},
              {&UI__Message__Button__Prefab::no__Root, [](auto&) { menu().Repair__Confirm__No(); }},
              {&UI__Message__Prefab::button__Close__Root, [](auto&) { menu().Repair__Confirm__No(); }}},
     .outside = [] { menu().Close(); },
     .back = [] { menu().Repair__Confirm__No(); }},
    {.state = Title::__state.menu.language,
     .taps = {{&UI__Menu__Common__Object::close__Root, [](auto&) { menu().Language__Close(); }},
              {&UI__Menu__Option__Setting__Language__Object::page__Button__Roots,
               [](auto&, int I) { menu().Language__Page(I ? 1 : -1); }},
              {&UI__Menu__Option__Setting__Language__Object::button__Roots,
               [](auto&, int I) { menu().Language__Button(I); }}},
     .outside = [] { menu().Language__Close(); },
     .back = [] { menu().Language__Close(); }},
    {.state = Title::__state.menu.sound,
     .taps = {{&UI__Menu__Common__Object::close__Root, [](auto&) { menu().Sound__Close(); }},
              {&List_View::lines, [](List_View& page, int I) { page.Input__Line(I, Title__Input::finger); }},
              {&List_View::arrows, &List_View::Input__Page}},
     .outside = [] { menu().Sound__Close(); },
     .back = [] { menu().Sound__Close(); }},
}};

const Screen& Title::Screen__Now() { return screens_of_title[Title::state]; }

static bool touch(Obj touched) { return First_Tap(Title::Screen__Now().taps, touched); }

void Title__Input::_Update() {
    const Input& seen = input();
    if (active && seen[Key::back].end) {
        Title::Screen__Now().back();
    } else if (active) {
        if (Title::state == Title::__state.main && (seen[Key::jump].start || seen[Key::action].start)) space();
        UI__Message::Enter__Check(touch);
        for (finger = 0; finger < std::ssize(seen.touches); ++finger) {
            const auto& [phase, pixel] = seen.touches[finger];
            if (phase == Touch::began) Began(pixel);
            if (phase == Touch::held) second_Click.Held(to_view(Layer::ui, pixel));
        }
        if (const Obj arrow = UI__Menu__Common__Object::Page__Button__Turned()) touch(arrow);
    }
    live<UI__Input__Effect__Prefab>->_Update();
    second_Click._Update(Title::state);
}

void Title__Input::Began(Vec2 pixel) {
    const Vec2 position = to_view(Layer::ui, pixel);
    live<UI__Input__Effect__Prefab>->_Start(position);
    if (second_Click.Began(Title::state, position)) return;
    const auto found = hits(Layer::ui, pixel);
    if (found.empty()) return Title::Screen__Now().outside();
    for (const Obj touched : found)
        if (touch(touched)) return;
}
