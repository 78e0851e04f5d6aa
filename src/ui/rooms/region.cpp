// Where rooms are opened and looked for: first a part of the world, then a country in it.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "net/servers.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/rooms/pages.h"

using namespace rooms;

namespace {

constexpr auto& text = lobby_Text._world._region;
// Must keep the order of _Network::regions: one index picks the name here and the range of servers
// there.
constexpr int region_Names[] = {text.north_America, text.south_America, text.europe,
                                text.asia,          text.middle_East,   text.africa};
// Refers to the stored setting itself, so creating and joining share one choice, and
// Room_Panel::Server shows it at once when the panel is next built.
int& chosen = Global.multiplayer.world.server_Id;

// Remembers for whom the region is chosen. It picks the states, and the page to which the first
// step goes back.
Region::From from = Region::create;
const auto& states() { return from == Region::create ? lobby_State.create.region : lobby_State.join.region; }
// Both ends belong to the region, which is why Select__Start adds 1 for the count.
bool holds_chosen(_Network::Region region) { return region.start <= chosen && chosen <= region.end; }

struct Regions {
    Obj obj;
    std::vector<Menu_Button> buttons;
};

// The pager counts countries from 0 within the region, and first is the server id at which the
// region starts; their sum is the id of a line.
struct Countries {
    Obj obj, lines, arrows[2];
    std::vector<Obj> buttons;
    int first = 0;
    Pager pager{.per_Page = 4};

    void Select__Refresh();
    void Select__Input__Region(int Slot);
    void Select__Input__Page(int Arrow);
};

// Draws the page anew, after a choice as well as after turning. The old lines hang on one object
// and go with it, so the buttons that pointed into them are cleared too. The arrows hang on the
// view and stay.
void Countries::Select__Refresh() {
    lines.destroy();
    lines = object(obj);
    buttons.clear();
    for (int slot = 0; slot < pager.per_Page && pager.Term__Filled(slot); ++slot) {
        const int id = first + pager.Index(slot);
        // Four slots, 19 apart, lie at 29, 10, -9 and -28.
        const Obj line = buttons.emplace_back(object(lines, {.y = 29.f - 19 * slot}));
        collider(line, {138, 19});
        sprite(line, "UI_Fill_138x18", {.depth = 3, .color = look::strip});
        sprite(line, _Network::servers[id].sprite_Name,
               {.x = sided(-55), .y = 0.5f, .scale = {2 / 3.f, 2 / 3.f}, .depth = 5});
        Language_Layout::Label_Language_Pivot(menu_words(line, _Network::servers[id].text, {0, 0.5f}, 90), -1, -41);
        sprite(line, id == chosen ? "UI_Menu_Choice_On" : "UI_Menu_Choice_Off",
               {.x = sided(58.5f), .y = 0.5f, .depth = 5});
    }
    live<UI__Menu__Common__Object>->Page__Check(pager.current, pager.Max(), arrows);
}

// Finds the id by the same sum as Select__Refresh, so the tap hits the country that was drawn
// there. Saving is skipped if it is chosen already; the redraw moves the mark.
void Countries::Select__Input__Region(int Slot) {
    const int id = first + pager.Index(Slot);
    if (id != chosen) UI__Note::Check__Saved(Global::Save(chosen, id));
    Select__Refresh();
    mag->sound->Tap();
}

void Countries::Select__Input__Page(int Arrow) {
    pager.Input(Arrow);
    Select__Refresh();
}

// Has no state of its own, as that depends on from and is known only at run time; Select__Start
// lends it to the right one. Going back passes from on unchanged.
const Screen countries_screen = menu_screen({
    .state = -1,
    .taps = {{&Countries::buttons, &Countries::Select__Input__Region},
             {&Countries::arrows, &Countries::Select__Input__Page}},
    .outside = stays,
    .back = [] { Region::Type__Start(from); },
});

// Type is the index of the tapped region button, and so of the region itself.
void Select__Start(int Type) {
    const Obj root = UI__Menu::Open(states().select, {.title = wording(region_Names[Type]), .back = true});
    auto& view = page<Countries>(root, {.y = -8});
    screen_lend(states().select, countries_screen, view.obj);
    const auto region = _Network::regions[Type];
    view.first = region.start;
    view.pager.count = region.end - region.start + 1;
    // Opens at the page with the chosen country. In a region from 10 to 16 there are 7 countries,
    // and a chosen 15 is number 5 among them. In other regions the pager stays at its beginning.
    if (holds_chosen(region)) view.pager.Turn__To(chosen - region.start);
    Obj signs[2];
    // The arrows must exist before the first refresh, which hands them to Page__Check.
    UI__Menu__Common__Object::Page__Buttons(view.obj, view.arrows, signs);
    view.Select__Refresh();
}

void Type__Back() {
    if (from == Region::create) Create::_Start();
    else Join::_Start();
}

const Screen regions_screen =
    menu_screen({.state = -1, .taps = {{&Regions::buttons, Select__Start}}, .outside = stays, .back = Type__Back});

}  // namespace

// The origin is stored first, because states() reads it for the page that is opened next.
void Region::Type__Start(From From_) {
    from = From_;
    auto& view = page<Regions>(UI__Menu::Open(states().type, {.title = wording(text.title), .back = true}), {.y = -7});
    screen_lend(states().type, regions_screen, view.obj);
    for (int i = 0; i < std::ssize(region_Names); ++i) {
        // Two columns, filled row by row: index 3 gives 44 and 24 - 24 = 0, index 4 gives -44 and
        // 24 - 48 = -24.
        const Vec2 at{i % 2 ? 44.f : -44.f, 24.f - 24 * (i / 2)};
        view.buttons.push_back(Menu_Button::Build(view.obj, {.at = at, .width = 82, .text = region_Names[i]}));
        // Frames the region that contains the chosen server, so the player sees where he is before
        // he picks.
        if (holds_chosen(_Network::regions[i])) sprite(view.buttons[i].obj, "UI_Cursor_86x24", {.depth = 8});
    }
}
