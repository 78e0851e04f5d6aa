#pragma once
#include <string>

#include "core/state_ids.h"
#include "engine/rooms.h"
#include "ui/kit/wording.h"

// The pages of rooms, as they lead to each other and as the network calls them.
namespace rooms {

inline constexpr auto& lobby_State = _State.network.single._multiplayer.world;
inline constexpr auto& lobby_Text = text_Row.network.single.menu._multiplayer;
inline constexpr auto& room_State = _State.network.multiplayer;
inline constexpr auto& room_Text = text_Row.network.multiplayer;

inline constexpr int name_Length = 30, password_Length = 6;
inline std::string shown_title(std::string_view Room_Name) { return plain(cut16(Room_Name, name_Length)); }

struct Create {  // create.cpp
    static void _Start();
    static void Input();  // the wide button
    static void Connect__Room__Create();
    static void Connect__Success();
    static void Create__Fail(Room_Failure);
};

struct Configure {  // configure.cpp
    static void Room_Name();
    static void Room_Name__Set(std::string_view Typed);
    static void Type();
    static void Password__Ask(void (*Then)() = [] {});
    static void Password__Set(std::string_view Typed);  // none: the room is open to all
};

struct Setting {  // configure.cpp
    static void From__Create();
    static void From__Room();
};

struct Region {  // region.cpp
    enum From { create, join };
    static void Type__Start(From);
};

struct Join {  // room_list.cpp
    static void _Start();
};

struct Select_Room {  // room_list.cpp
    static void _Start();
    static void Return();  // from a dialog over it
};

// What a joiner sees between the list and the other world (joining.cpp).
struct Joining {
    static void Knocking();
    static void Data_Transfer();
    static void Join_Room_Fail();
    static void Invite_Rejected();
    static void Write_Fail();
};

// What the host sees of it (door.cpp).
struct Door {
    static void Open();      // a note, the one who asks, or the list of several
    static bool Give_Way();  // to the menu, from a list that is empty now
    static void Progress(std::string_view User_Name);
    static void Coming(std::string_view User_Name);
    static void Data_Transfer_Cancel();
    static void Full();
    static void Write_Fail();
};

}  // namespace rooms
