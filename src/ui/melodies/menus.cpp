/*
 * Leads from an instrument's buttons to the lists of melodies and back. The two starts hide the
 * instrument and reset the lists, then open a page of rows that lead on to a list; leaving hands
 * the instrument back. Playing and demos skip their page and go straight to the songbook when
 * Term__File does not hold.
 */
#include "ui/melodies/menus.h"

#include "core/state_ids.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/list_page.h"
#include "ui/kit/menu.h"
#include "ui/kit/wording.h"
#include "ui/melodies/list.h"
#include "world/files/melody.h"

namespace {

using Instrument = UI__Gameplay__Instrument;
using Lists = UI__Menu__Melody__List;
using Play = UI__Gameplay__Melody;
constexpr auto& state = _State.menu.melody;
constexpr auto& text = text_Row.melody;

// A row that leads to a list, if the player has at least so many melodies.
Row way(const char* icon, int words, Lists::Kind list, int least = 0) {
    // A dimmed row gets no tap, so it leads nowhere. With least at 0 the row is never dimmed.
    if (std::ssize(Data__Melody::files) < least) return {.icon = icon, .text = wording(words), .dim = true};
    return {.icon = icon, .text = wording(words), .tap = [list] { Lists::Open(list); }};
}

// The type is a template argument because first_page takes a plain function pointer, which a
// lambda with a capture could not become.
template <Play::Type type>
std::vector<Row> type_rows() {
    const char* icon = type == Play::demo ? "UI_Menu_Icon_Melody_Note" : "UI_Menu_Icon_Melody_Play";
    return {way(icon, text.menu.own, Lists::own), way(icon, text.menu.built_In, Lists::built_In)};
}

std::vector<Row> compose_rows() {
    constexpr auto& own = text.compose.menu.main;
    constexpr auto& shared = text_Row.menu.common.data;
    // Comes before the rows, which count the files to decide what is dimmed.
    Data__Melody::Renumber();
    return {way("UI_Menu_Icon_Write", own.compose, Lists::compose),
            way("UI_Menu_Icon_Arrange", own.arrange, Lists::arrange, 2),
            way("UI_Menu_Icon_Copy", shared.copy.content, Lists::copy, 1),
            way("UI_Menu_Icon_Trash_Can", shared.delete_.content, Lists::delete_, 1),
            way("UI_Menu_Icon_Melody_Reference", own.reference, Lists::reference)};
}

// Give_Back on closing is the counterpart of Hide in the two starts.
List_Page first_page(int state, int title, std::vector<Row> (*rows)()) {
    return List_Page({.state = state, .title = title, .rows = rows, .closed = Instrument::Give_Back});
}

const List_Page play_page = first_page(state.play.type, text.menu.title.play, type_rows<Play::play>);
const List_Page demo_page = first_page(state.play.type, text.menu.title.demo, type_rows<Play::demo>);
const List_Page compose_page = first_page(state.compose.main, text.compose.menu.main.title, compose_rows);

}  // namespace

void UI__Menu__Melody::Play__Start(Play::Type type) {
    Instrument::Hide();
    Lists::Visit(type);
    Data__Melody::Renumber();
    // Play__Return asks the same question again, so here it opens the page and does not close.
    if (Data__Melody::Term__File()) Play__Return(type);
    else Lists::Open(Lists::built_In);
}

// Without the choice page there is nothing to go back to, so the menu closes.
void UI__Menu__Melody::Play__Return(Play::Type type) {
    Data__Melody::Renumber();
    if (Data__Melody::Term__File()) (type == Play::demo ? demo_page : play_page).Open();
    else Close();
}

void UI__Menu__Melody::Compose__Start() {
    Instrument::Hide();
    Lists::Visit(Play::test);
    compose_page.Open();
}

void UI__Menu__Melody::Compose__Return() { compose_page.Return(); }

void UI__Menu__Melody::Close() {
    UI__Menu::Close();
    Instrument::Give_Back();
}
