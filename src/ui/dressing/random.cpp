// An outfit by chance, and the page that says which types of dressing chance may change.
#include "engine/random.h"

#include "audio/sound_manager.h"
#include "character/dressing/numbers.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "ui/dressing/preview.h"
#include "ui/dressing/tabs.h"
#include "ui/dressing/wardrobe.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

namespace {

using Frame = UI__Menu__Common__Object;
using _Dressing::_type;
constexpr auto& state = _State.menu.dressing.random;
constexpr auto& text = text_Row.dressing.random;
Outfit& edited = UI__Menu__Dressing__Main::_dressing_Id.standard;

auto& on = Global.dressing.random;
// Pointers into the saved settings, indexed by type, so the order must be that of the numbers in
// _type. Draw reads them, and the page of switches flips them.
bool* const switches[_type.number] = {&on.face,        &on.head,           &on.hat,           &on.body,
                                      &on.foot,        &on.handheld,       &on._color.head,   &on._color.body,
                                      &on._color.hair, &on._color.eyeball, &on._color.eyelid, &on._color.nose,
                                      &on._color.mouth};

// Marks a type that chance has left alone; Offered fills it in.
constexpr int as_Worn = -1;
// Kept outside the page, so an outfit that was drawn is still on offer after a trip to the
// switches.
std::optional<Outfit> drawn;  // by chance, until it is worn: it can't be drawn again

// Of what is free for everybody.
Outfit Draw() {
    Outfit made;
    made.fill(as_Worn);
    for (int type = 0; type < _type.number; ++type) {
        if (!*switches[type]) continue;
        std::vector<int> free;
        for (int I = 0; I < _Dressing::_id::numbers[type]; ++I)
            if (_Dressing::_commons[type][I].price < 1) free.push_back(I);
        // A type that is switched on but has no free item stays as worn.
        if (!free.empty()) made[type] = free[random_int(0, free.size())];
    }
    return made;
}

Outfit Offered() {
    // Needs a drawn outfit. If chance gave only hat 3, the result is the edited outfit with hat 3,
    // and later edits show through in the other types.
    Outfit made = edited;
    for (int type = 0; type < _type.number; ++type)
        if ((*drawn)[type] != as_Worn) made[type] = (*drawn)[type];
    return made;
}

// The page with two stages: what is worn, and what chance offers. An outfit goes from
// Input__Random through the slide to Input__Apply, and both buttons rest while it slides.
struct Mixer : MyBehaviour {
    Outfit_Preview current, mixed;
    Menu_Button random, setting, apply;
    bool sliding = false;
    float timer = 0;

    static void Open();
    // With every type switched off there would be nothing to draw, so the button is dimmed and its
    // tap ignored.
    bool Term__Random() const {
        return !sliding && std::ranges::any_of(switches, [](const bool* one) { return *one; });
    }
    bool Term__Apply() const { return !sliding && drawn; }
    void Refresh();
    void Buttons__Refresh() const;
    void Input__Random();
    void Input__Apply();
    void _Update();
};

void Mixer::Open() {
    const Obj root = UI__Menu::Open(state.main, {.title = wording(text.title), .back = true});
    auto& view = page<Mixer>(root, {.y = -3});
    view.current = Outfit_Preview::Build__Small(view.obj, -68, text_Row.dressing.image.current);
    // No caption here, since Empty writes its words on the stage itself.
    view.mixed = Outfit_Preview::Build__Small(view.obj, -26, -1);
    const auto button = [&](float y, const char* icon, int words) {
        return Menu_Button::Build(view.obj, {.at = {46, y}, .width = 84, .icon = icon, .text = words});
    };
    view.random = button(18, "UI_Menu_Icon_Dice", text.button.random);
    view.apply = button(-5, "UI_Message_Yes", text.button.apply);
    view.setting = button(-28, "UI_Gameplay_Window_Setting", text.button.setting);
    // A new page has no slide running, so an outfit drawn earlier is shown at once and can be
    // applied.
    view.Refresh();
}

void Mixer::Refresh() {
    current.Show(edited);
    if (drawn) mixed.Show(Offered());
    else mixed.Empty(text.image.random);
    Buttons__Refresh();
}

void Mixer::Buttons__Refresh() const {
    random.Dim(!Term__Random());
    apply.Dim(!Term__Apply());
}

void Mixer::Input__Random() {
    if (!Term__Random()) return;
    // Before the first draw there are words on the stage. They go now, leaving it lit and empty
    // until the new figure comes in.
    if (!drawn) mixed.Empty(-1);
    // The new outfit counts from here on, though the stage shows the old one until the middle of
    // the slide.
    drawn = Draw();
    sliding = true;
    timer = 0;
    Buttons__Refresh();
    mag->sound->Tap();
}

void Mixer::Input__Apply() {
    if (!Term__Apply()) return;
    // The offer must be worked out before drawn is reset, as it is made from it. Only the
    // wardrobe's outfit changes here, not yet the player's.
    edited = Offered();
    drawn.reset();
    Refresh();
    mag->sound->Save();
}

// The old outfit steps towards the other stage, and the new one comes in from the far side.
void Mixer::_Update() {
    Outfit_Preview::_Update({&current, &mixed});
    if (!sliding) return;
    constexpr float half = 0.125f, way = 5;
    // Noted before the timer moves on, so that the middle is crossed in exactly one frame and the
    // new outfit is put on once, even if a long frame jumps past the end.
    const bool first_Half = timer < half;
    timer += frame_time();
    if (first_Half && timer >= half) mixed.Show(Offered());
    sliding = timer < 2 * half;
    // The first half runs from 0 to -5, the second from 5 to 0: at 0.0625 s the figure is at -2.5,
    // at 0.1875 s at 2.5. The end is set to exactly 0, whatever the last frame's length.
    mixed.slide.at({!sliding ? 0 : way * ((timer < half ? 0 : 2) - timer / half), 0});
    if (!sliding) Buttons__Refresh();
}

// The page with a switch for each type. Its rows are built anew after every tap, so a row's index
// is its place on the current page and not its type.
struct Switches : MyBehaviour {
    Obj arrows[2];
    std::vector<Obj> rows;
    Pager pager{.per_Page = 9, .count = _type.number};

    static void Open();
    void Refresh();
    void Input__Toggle(int Row);
    void Input__Page(int Arrow);
};

void Switches::Open() {
    const Obj root = UI__Menu::Open(state.setting, {.title = wording(text.title), .back = true});
    auto& view = page<Switches>(root, {.y = -8});
    Obj signs[2];
    Frame::Page__Buttons(view.obj, view.arrows, signs);
    Layout_Page_Button(view.arrows, signs, 84);
    view.Refresh();
}

void Switches::Refresh() {
    // The list is emptied before the new rows are added, so their indexes start again at 0.
    for (const Obj row : std::exchange(rows, {})) row.destroy();
    for (int i = 0; i < pager.per_Page && pager.Term__Filled(i); ++i) {
        const int type = pager.Index(i);
        // Three columns 48 apart and rows 23 apart: i = 0 lies at -48, 23 and i = 5 at 48, 0. The
        // column is mirrored by sided.
        const Obj row = rows.emplace_back(object(obj, {.x = sided(48 * (i % 3 - 1)), .y = 23.f * (1 - i / 3)}));
        collider(row, {46, 22});
        sprite(row, "UI_Fill_47x21", {.depth = 3, .color = look::strip});
        Dressing_Tab::Sign(object(row, {.x = sided(-13), .y = 0.5f}), type, 0, 3);
        sprite(row, *switches[type] ? "UI_Menu_Toggle_On" : "UI_Menu_Toggle_Off",
               {.x = sided(8.5f), .y = 0.5f, .scale = {sided(1), 1}, .depth = 6});
    }
    live<Frame>->Page__Check(pager.current, pager.Max(), arrows);
}

void Switches::Input__Toggle(int Row) {
    // The pager turns the row into a type: row 2 on the second page of nine is type 11.
    bool& one = *switches[pager.Index(Row)];
    // Saves the flipped value, and the note is given the outcome of the saving.
    UI__Note::Check__Saved(Global::Save(one, !one));
    Refresh();
    mag->sound->Tap();
}

void Switches::Input__Page(int Arrow) {
    pager.Input(Arrow);
    Refresh();
}

}  // namespace

void UI__Menu__Dressing::Random__Start() { Mixer::Open(); }

const Listed_Screen random_Dressing = menu_screen({
    .state = state.main,
    .update = [] { live<Mixer>->_Update(); },
    .taps = {{&Mixer::random, &Mixer::Input__Random},
             {&Mixer::apply, &Mixer::Input__Apply},
             {&Mixer::setting, Switches::Open}},
    .outside = closes,
    .back = UI__Menu__Dressing::Menu__Start,
});

// Going back opens the Mixer again, whose Refresh dims the button for chance if all types are now
// off.
const Listed_Screen random_Setting = menu_screen({
    .state = state.setting,
    .taps = {Once{&Switches::rows, &Switches::Input__Toggle}, {&Switches::arrows, &Switches::Input__Page}},
    .outside = closes,
    .back = Mixer::Open,
});
