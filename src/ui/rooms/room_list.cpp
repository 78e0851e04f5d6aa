/*
 * Leads from the join panel to the list of rooms, with paging, a keyword search and the way into a
 * room. The link reports through Link::lobby; _Update watches that and copies the rooms over only
 * at chosen moments, by Room__Reset. Room__Reset filters the copy, sets up the pager and redraws,
 * so rooms, keyword and pager agree again before the next tap. The link is opened on entering the
 * list and closed by Back.
 */
#include "ui/rooms/room_list.h"

#include "audio/sound_manager.h"
#include "core/base_timers.h"
#include "core/global.h"
#include "core/manager.h"
#include "engine/letter_case.h"
#include "net/room/join.h"
#include "net/room/link.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/text_entry.h"
#include "ui/rooms/lines.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using Link = Network__Multiplayer__Roomlink;

namespace {

constexpr auto& state = lobby_State.join;
constexpr auto& text = lobby_Text._world._join.select_Room;
constexpr float time_Refresh = 15, time_Retry = 5;

void Back() {
    Link::Disconnect();
    Join::_Start();
}

}  // namespace

void Join::_Start() {
    auto& panel = Room_Panel::Open(state.main, lobby_Text.join.title, lobby_Text.join.bottom_Button);
    panel.Server(0, [] { Region::Type__Start(Region::join); });
}

void Select_Room::_Start() {
    auto& list = page<Room_List>(UI__Menu::Open(state.select_Room, {.title = wording(text.title), .back = true}));
    Link::Connect();
    list.Build();
    list.Refresh();
}

// Takes over what the lobby holds by now and begins at the first page again; the keyword stays in
// force.
void Select_Room::Return() {
    UI__Menu::Message__Disable(state.select_Room);
    live<Room_List>->Room__Reset("");
}

void Room_List::_Update() {
    // A failure is looked at first, so a listing that arrives meanwhile stays flagged until the
    // failure is gone.
    if (Link::lobby.failure) {
        if (std::exchange(phase, failed) != failed) Refresh();
        const bool may_Return = Link::lobby.failure == Room_Failure::unreachable;
        if (may_Return && Timers::Term_Timer(timer, time_Retry, true)) Link::Connect();
    } else if (std::exchange(Link::lobby.listed, false) && (phase != listing || rooms.empty())) {
        // Reached by the first listing, or by a new one while no room is shown. With rooms on
        // show, a new listing waits for the timer below.
        phase = listing;
        timer = 0;
        Room__Reset("");
    } else if (phase == listing && Timers::Term_Timer(timer, time_Refresh, true)) {
        Room__Reset(Refresh__First_Room_Name());
    }
}

void Room_List::Room__Reset(std::string First_Room_Name) {
    rooms = Link::lobby.rooms;
    const std::string sought = case_folded(keyword);
    // An empty keyword is found in every title, so nothing is erased then.
    std::erase_if(rooms, [&](const Room_Listing& room) { return case_folded(room.title).find(sought) == sought.npos; });
    // The keyword bar takes the place of one line: four rooms fit without a keyword, three with
    // one.
    pager.per_Page = keyword.empty() ? lines : lines - 1;
    pager.count = rooms.size();
    const auto first = std::ranges::find(rooms, First_Room_Name, &Room_Listing::title);
    // An empty name means the first page. If a named room is gone, the page number is left as it
    // was until Turn(0).
    if (First_Room_Name.empty()) pager.current = 1;
    else if (first != rooms.end()) pager.Turn__To(first - rooms.begin());
    pager.Turn(0);
    Refresh();
}

std::string Room_List::Refresh__First_Room_Name() const {
    return pager.Term__Filled(0) ? rooms[pager.Index(0)].title : "";
}

void Room_List::Input__Page(int Arrow) {
    pager.Input(Arrow);
    Refresh();
}

void Room_List::Input__Search() {
    mag->sound->Tap();
    const auto done = [this](const std::string& Typed) {
        if (Typed.empty()) return Input__Keyword__Close();
        if (std::exchange(keyword, Typed) != Typed) Room__Reset("");
    };
    Text_Entry::Open(state.search_Keyboard,
                     {.title = wording(text.search), .text = keyword, .limit = name_Length, .done = done});
}

void Room_List::Input__Keyword__Close() {
    keyword.clear();
    // The name is read from the old rooms and pager before Room__Reset replaces them, so the list
    // opens up around the same room.
    Room__Reset(Refresh__First_Room_Name());
}

void Room_List::Input__Join(int Slot) {
    // A copy, because the keyboard's callback may run after rooms has been replaced.
    const Room_Listing room = rooms[pager.Index(Slot)];
    mag->sound->Tap();
    if (room.type == Global.multiplayer.world.create.room._type._public) return Room_Join::Join_Room(room, "");
    timer = 0;
    const auto done = [room](const std::string& Typed) {
        if (!Typed.empty()) Room_Join::Join_Room(room, Typed);
    };
    Text_Entry::Open(state.password_Keyboard, {.title = wording(lobby_Text._world._create._type.ask),
                                               .limit = password_Length,
                                               .kind = Text_Entry::digits,
                                               .done = done});
}

const Listed_Screen room_Join_Page = menu_screen({
    .state = state.main,
    .taps = {{&Room_Panel::changes, &Room_Panel::Input__Change},
             {&UI__Menu__Common__Object::button__Bottom__Root, Select_Room::_Start}},
    .outside = stays,
    .back = UI__Menu__Network::Single__Multiplayer__Start,
});

const Listed_Screen room_List = menu_screen({
    .state = state.select_Room,
    .update = [] { live<Room_List>->_Update(); },
    .taps = {{&Room_List::joins, &Room_List::Input__Join},
             {&Room_List::search, &Room_List::Input__Search},
             {&Room_List::keyword_Close, &Room_List::Input__Keyword__Close},
             {&Room_List::arrows, &Room_List::Input__Page}},
    .outside = stays,
    .back = Back,
});
