/*
 * Runs the menu pages for the open instrument's settings and writes the chosen marks onto its
 * keys. The piano starts at a main page that leads to the voices and the marks, while other kinds
 * go straight to the marks. Each choice is saved to Global, and the pages read it back from there
 * instead of keeping a copy. The instrument is hidden on the way in and given back when the menu
 * closes.
 */
#include "ui/instruments/settings.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "ui/instruments/kinds.h"
#include "ui/kit/list_page.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

namespace {

using Instrument = UI__Gameplay__Instrument;

constexpr auto& text = text_Row.instrument.setting;
constexpr auto& state = _State.menu.instrument.setting;
constexpr const char* mark_Icon = "UI_Menu_Icon_Musical_Do";

// The index of a row is what gets saved as the mark's type, so reordering the rows changes what
// players have chosen. The scale shrinks the longer syllables.
constexpr struct {
    const char* caption;
    const char* marks[8];
    float scale = 1;
} styles[] = {{"C,D,E", {"C", "D", "E", "F", "G", "A", "B", "C"}},
              {"1,2,3", {"1", "2", "3", "4", "5", "6", "7", "8"}},
              {"Do,Re,Mi", {"Do", "Re", "Mi", "Fa", "So", "La", "Ti", "Do"}, 0.85f}};

bool at_Piano() { return Instrument::Open_Kind() == Instrument::piano; }
// Gives a reference to the stored setting itself, so that Save can write through it. Any kind but
// the piano shares the vibraphone's.
auto& mark() { return at_Piano() ? Global._instrument.piano.mark : Global._instrument.vibraphone.mark; }

// Declared ahead because the voice page returns to it, while its own rows lead to the voice page.
extern const List_Page main_Page;

std::vector<Row> voice_rows() {
    std::vector<Row> rows;
    for (const Piano_Voice& voice : Piano_Voice::All()) {
        const std::string name(voice.name);
        // Comparing addresses works because All and Chosen both refer to the same table.
        const bool chosen = &voice == &Piano_Voice::Chosen();
        rows.push_back({.icon = "UI_Menu_Icon_" + name, .text = wording(voice.text), .chosen = chosen});
        // The chosen voice gets no tap, so it can't be saved a second time.
        if (!chosen)
            rows.back().tap = [name] {
                UI__Note::Check__Saved(Global::Save(Global._instrument.piano.instrument, name));
            };
    }
    return rows;
}

const List_Page voice_Page{{.state = state.instrument,
                            .title = text._instrument.title,
                            .rows = voice_rows,
                            .parent = [] { main_Page.Open(); },
                            .closed = Instrument::Give_Back}};

// Opens at the group of three that holds the chosen voice, counted from one: Guitar has index 4,
// and 4 / 3 + 1 = 2.
void To__Instrument() { voice_Page.Open((&Piano_Voice::Chosen() - Piano_Voice::All().data()) / 3 + 1); }

// A switch, and under it the three styles side by side.
struct Mark_Page : MyBehaviour {
    Obj toggle;
    Sprite toggle_Sprite;
    struct Choice {
        Obj obj;
        Sprite dot;
        Label caption;
    } choices[std::size(styles)];

    static Obj Strip(Obj Parent, Vec2 At, int Width) {
        const Obj made = sprite(Parent, look::sized("UI_Fill", Width, 20),
                                {.x = sided(At.x), .y = At.y, .depth = 3, .color = look::strip})
                             .obj;
        // The collider is 22 high against the picture's 20, so touches just above or below the
        // strip still count.
        collider(made, Vec2(Width, 22));
        return made;
    }

    void Build() {
        toggle = Strip(obj, {0, 14}, 162);
        sprite(toggle, mark_Icon, {.x = sided(-69), .y = 0.5f, .depth = 5});
        const Label words = label(toggle, "", {.y = 0.5f, .depth = 5, .color = look::ink, .width = 108});
        Language_Set(words, wording(text.mark.display_Mark));
        Label_Language_Pivot(words, -1, -58);
        toggle_Sprite = sprite(toggle, "", {.x = sided(66), .y = 0.5f, .scale = {sided(1), 1}, .depth = 5});
        for (int i = 0; i < std::ssize(styles); ++i) {
            // The strips sit at -54, 0 and 54, and three widths of 54 add up to the 162 of the
            // switch above them.
            const Obj one = Strip(obj, {54.f * (i - 1), -12}, 54);
            choices[i] = {one, sprite(one, "", {.x = sided(-18.5f), .y = 0.5f, .depth = 5}),
                          label(one, styles[i].caption, {.x = sided(6.5f), .y = 0.5f, .depth = 5, .width = 35})};
        }
        // The switch and the dots were made without a picture, and get one only here, once all the
        // parts exist.
        Refresh();
    }

    // With the marks turned off the styles are only dimmed. They can still be tapped, and the
    // choice is saved for when the marks are turned on again.
    void Refresh() const {
        const auto [enable, type] = mark();
        toggle_Sprite.name(enable ? "UI_Menu_Toggle_On" : "UI_Menu_Toggle_Off");
        for (int i = 0; i < std::ssize(styles); ++i) {
            choices[i].dot.name(i == type ? "UI_Menu_Choice_On" : "UI_Menu_Choice_Off");
            choices[i].dot.alpha(enable ? 1 : 0.5f);
            choices[i].caption.color(enable ? _Palette._brown.b._4 : _Palette._brown.b._2);
        }
    }

    // The save has already run when this is entered, since it is the argument, so Refresh reads
    // the new values.
    void Changed(bool Saved) const {
        UI__Note::Check__Saved(Saved);
        Refresh();
        mag->sound->Tap();
    }
    void Input__Toggle() { Changed(Global::Save(mark().enable, !mark().enable)); }
    void Input__Choice(int I) {
        // Tapping the current style does nothing: no save, no note and no sound.
        if (I != mark().type) Changed(Global::Save(mark().type, I));
    }
};

void Close() {
    UI__Menu::Close();
    Instrument::Give_Back();
}

const Screen mark_Screen = menu_screen({
    .state = state.mark,
    .taps = {Once{&Mark_Page::toggle, &Mark_Page::Input__Toggle}, {&Mark_Page::choices, &Mark_Page::Input__Choice}},
    .outside = Close,
    .back =
        [] {
            // Only the piano came here through the main page. For other kinds this is the first
            // page, so going back leaves the menu.
            if (at_Piano()) main_Page.Open();
            else Close();
        },
});

void To__Mark() {
    const Obj root = UI__Menu::Open(state.mark, {.title = wording(text.mark.title), .back = at_Piano()});
    // The page's object has to exist before the screen can be lent to it.
    auto& made = page<Mark_Page>(root, {.y = -8});
    screen_lend(state.mark, mark_Screen, made.obj);
    made.Build();
}

std::vector<Row> main_rows() {
    return {{.icon = "UI_Menu_Icon_Piano", .text = wording(text.main.instrument), .tap = To__Instrument},
            {.icon = mark_Icon, .text = wording(text.main.mark), .tap = To__Mark}};
}

const List_Page main_Page{
    {.state = state.main, .title = text.main.title, .rows = main_rows, .closed = Instrument::Give_Back}};

}  // namespace

void UI__Menu__Instrument__Setting::_Start() {
    Instrument::Hide();
    if (at_Piano()) main_Page.Open();
    else To__Mark();
}

void UI__Menu__Instrument__Setting::Display_Mark(std::span<const Label> Labels) {
    const auto [enable, type] = mark();
    // A stored type outside the table hides the labels and is never used as an index.
    const bool known = type >= 0 && type < std::ssize(styles);
    for (int i = 0; const Label one : Labels) {
        one.obj.active(enable && known);
        if (!known) continue;
        // There are eight marks to a style, so the span must hold no more than eight labels,
        // ordered from C to C. The text is set even while the marks are turned off.
        one.text(styles[type].marks[i++]);
        one.obj.scale({styles[type].scale, styles[type].scale});
    }
}
