/*
 * Draws the room list. Build makes what outlasts a redraw, the arrows and the search button, while
 * Refresh throws away all that hangs under shown and makes it anew from phase, pager, rooms and
 * the lobby. The result is either a set of room lines or one message in their place. Nothing here
 * changes the rooms or the pager, so both must be settled before Refresh is called.
 */
#include "ui/rooms/room_list.h"
#include "core/palette.h"
#include "core/screen.h"
#include "net/room/link.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using Link = Network__Multiplayer__Roomlink;

static constexpr float top = 21, pitch = 19;

// With Pivot_Dir 0 the label stays where it is made and At.x is not used.
static void figures(Obj parent, const std::string& Text, Vec2 At, int Pivot_Dir) {
    const Label made = label(parent, Text, {.y = At.y, .size = look::small, .depth = 6, .color = look::ink});
    if (Pivot_Dir) Language_Layout::Label_Language_Pivot(made, Pivot_Dir, At.x);
}

static Label foreign_words(Obj parent, std::string_view Text, float X, float Width) {
    const Label words = label(parent, "", {.y = 0.5f, .depth = 6, .color = look::ink, .width = Width});
    Language_Layout::Language_Set(words, shown_title(Text), Constants::dynamic);
    Language_Layout::Label_Language_Pivot(words, -1, X);
    return words;
}

void Room_List::Build() {
    Obj signs[2];
    UI__Menu__Common__Object::Page__Buttons(object(obj, {.y = -17}), arrows, signs);
    search = sprite(obj, "UI_Network_Search", {.x = sided(82), .y = top + 1, .scale = {sided(1), 1}, .depth = 5}).obj;
    collider(search, {22, 18});
}

void Room_List::Refresh() {
    shown.destroy();
    shown = object(obj);
    // The old lines went with shown, so their handles must go too. Line fills joins again in slot
    // order, and Input__Join relies on that order.
    joins.clear();
    const bool listed = phase == listing;
    // Asks for the lobby's rooms and not the filtered ones, so that the search stays within reach
    // when the keyword matches no room.
    search.active(listed && !Link::lobby.rooms.empty());
    live<UI__Menu__Common__Object>->Page__Check(listed ? pager.current : 1, listed ? pager.Max() : 1, arrows);
    if (listed) {
        const Obj online = sprite(shown, "UI_Network_Player", {.x = sided(-82), .y = top + 4, .depth = 5}).obj;
        figures(online, std::to_string(Link::lobby.online), {0, -8}, 0);
        if (!keyword.empty()) Keyword__Bar(top);
        // With a keyword per_Page is 3, so the first room moves one line down, to 21 - 19 = 2, and
        // leaves 21 to the bar. Without one it is 4 and the lines stand at 21, 2, -17 and -36.
        for (int slot = 0; slot < pager.per_Page && pager.Term__Filled(slot); ++slot)
            Line(rooms[pager.Index(slot)], top - pitch * (slot + lines - pager.per_Page));
    }
    // Without a line there is something to explain: an empty result, a search under way or a
    // failure.
    if (!joins.empty()) return;
    constexpr auto& text = lobby_Text._world._join.select_Room;
    constexpr auto& failures = lobby_Text.create.message;
    const int message = listed                                             ? text.no_Room
                        : phase == searching                               ? text.searching
                        : Link::lobby.failure == Room_Failure::untrusted   ? failures.untrusted
                        : Link::lobby.failure == Room_Failure::expired     ? failures.expired
                        : Link::lobby.failure == Room_Failure::unreachable ? failures.no_Answer
                                                                           : text.connect_Fail;
    menu_words(shown, wording(message), {0, -8}, 170);
}

void Room_List::Keyword__Bar(float Y) {
    const Obj bar = object(shown, {.y = Y});
    sprite(bar, "UI_Fill_138x16", {.depth = 3});
    sprite(bar, "UI_Rim_138x16", {.depth = 4, .color = _Palette._brown.b._3});
    foreign_words(bar, keyword, -63, 112);
    keyword_Close = sprite(bar, "UI_Message_No", {.x = sided(59.5f), .y = 0.5f, .depth = 5}).obj;
    collider(keyword_Close, {20, 18});
}

void Room_List::Line(const Room_Listing& room, float Y) {
    const Obj line = joins.emplace_back(object(shown, {.y = Y}));
    // As high as the pitch, so neighbouring lines meet without a gap.
    collider(line, {138, pitch});
    sprite(line, "UI_Fill_138x18", {.depth = 3, .color = look::strip});
    // The same test as in Input__Join, so the lock marks the rooms that ask for a password.
    const bool locked = room.type != Global.multiplayer.world.create.room._type._public;
    foreign_words(line, room.title, -65, 80);
    const std::string players = std::to_string(room.players);
    figures(line, players, {45, 4}, 1);
    // Makes way for the figures by 4 a digit: 41 - 4 = 37 for 8 players, 41 - 8 = 33 for 12.
    sprite(line, "UI_Network_Player",
           {.x = sided(41 - 4.f * players.size()), .y = 4.5f, .scale = {2 / 3.f, 2 / 3.f}, .depth = 5});
    const std::string size =
        Strings::String_Combine_Layout_Direction(std::to_string(room.width), "*", std::to_string(room.height));
    figures(line, size, {45, -3}, 1);
    sprite(line, "UI_Network_Join", {.x = sided(57.5f), .scale = {sided(1), 1}, .depth = 5});
    if (locked) sprite(line, "UI_Network_Lock", {.x = sided(65.5f), .y = 4, .depth = 6});
}
