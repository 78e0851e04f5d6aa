// The others in the room: their list, and the page of one of them.
#include "audio/sound_manager.h"
#include "character/actor.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_terms.h"
#include "net/multiplayer.h"
#include "net/room/members.h"
#include "ui/account/pages.h"
#include "ui/dressing/preview.h"
#include "ui/kit/button.h"
#include "ui/kit/list_page.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using Player_List = Network__Multiplayer__Player_List;
using Guest_Page = Network__Multiplayer__Guest__Profile;

namespace {

constexpr auto& state = room_State.common.menu;
constexpr auto& text = room_Text.common.menu.guest_Profile;

// Tells how the guest's page was reached, and so which list Return goes back to. Both lists share
// one state, so the state cannot tell them apart. Each way in sets it.
bool from_Menu = false;

void To__Guest_Profile(const std::string& name) {
    // Must be set before the page starts, which looks up the guest by it; the kick question uses
    // it too.
    Guest_Page::select = name;
    Guest_Page::_Start();
}

// The tap keeps a copy of the name and not the actor, who may have left by the time the row is
// tapped.
std::vector<Row> player_rows() {
    std::vector<Row> rows;
    for (const Actor* guest : guests())
        rows.push_back({.icon = "UI_Menu_Icon_Pimo_Head",
                        .text = shown_name(profile_of(guest->name).user_Name),
                        .tap = [name = guest->name] { To__Guest_Profile(name); },
                        .foreign = true});
    return rows;
}
constexpr int title = room_Text.common.menu.player_List.title;
const List_Page over_game{{state.player_List, title, player_rows}};
const List_Page over_menu{{state.player_List, title, player_rows, List_Page::three, UI__Menu__Network::Server__Start}};

struct Guest_View {
    Obj obj;
    Outfit_Preview figure;
    Menu_Button add_Friend, detail, kick;
};

void Kick__Confirm() {
    UI__Message::Confirm(state.kick_Confirm, wording(text.kick_Confirm.title),
                         wording(text.kick_Confirm.content, profile_of(Guest_Page::select).user_Name),
                         Constants::dynamic);
}

void Kick__Confirm__Yes() {
    Room_Members::Kick(Guest_Page::select);
    // The count still includes the one being kicked. From the game, 2 guests mean that one stays,
    // and the menu closes; with 3, two stay and the list returns.
    constexpr int with_Him = 2;  // he is on the list until the service has sent him away
    if (!from_Menu && guests().size() <= with_Him) UI__Menu::Close();
    else Player_List::Return();
}

}  // namespace

void Player_List::_Start() {
    from_Menu = false;
    over_game.Open();
}

// With nobody there a note is shown and no page opens, and from_Menu keeps its value, as it is set
// after the check.
void Player_List::From__Menu() {
    if (guests().empty())
        return UI__Note::_Start(wording(room_Text.common._common.no_Other_Player), UI__Note::_time._short);
    from_Menu = true;
    over_menu.Open();
}

// A number beyond the present guests is ignored, which covers a guest who left just before the
// tap.
void Player_List::Input__Player(int I) {
    from_Menu = false;
    if (I < std::ssize(guests())) To__Guest_Profile(guests()[I]->name);
}

// From the menu, the list returns as long as one guest is left, and the room's menu takes over
// when there is none. From the game, a list needs two to choose from; with one or none the menu
// closes.
void Player_List::Return() {
    if (from_Menu && guests().empty()) UI__Menu__Network::Room__Start(1);
    else if (from_Menu) over_menu.Return();
    else if (guests().size() < 2) UI__Menu::Close();
    else over_game.Return();
}

// For a change among the players while a page is open; true means that the page was left.
bool Player_List::Give_Way() {
    const bool about_Guest = any(state.guest_Profile, state.guest_Detail, state.kick_Confirm)(Main.state);
    // Three screens depend on the selected guest and are left when he has no actor any more, even
    // if others remain. The list is left only when it is empty, and no other screen is touched.
    const bool gone = about_Guest ? !actor(Guest_Page::select) : Main.state == state.player_List && guests().empty();
    if (gone) Return();
    return gone;
}

void Guest_Page::_Start() {
    const Actor* const guest = actor(select);
    // He may have gone between the choice and this call, so the way back is taken before anything
    // is built.
    if (!guest) return Player_List::Return();
    const auto& profile = profile_of(select);
    const Obj root = UI__Menu::Open(state.guest_Profile, {.title = wording(text.title), .back = true});
    auto& view = page<Guest_View>(root, {.y = -7.5f});
    view.figure = Outfit_Preview::Build(view.obj, {-59, 0}, {60, 74});
    view.figure.Show(guest->dressing_Id);

    const Obj strip =
        sprite(view.obj, "UI_Fill_114x17", {.x = sided(32), .y = 29, .depth = 3, .color = look::strip}).obj;
    const Label name = label(strip, "", {.y = 0.5f, .size = 8, .depth = 5, .color = look::ink, .width = 92});
    Language_Layout::Language_Set(name, shown_name(profile.user_Name), Constants::dynamic);
    Language_Layout::Label_Language_Pivot(name, -1, -51);
    // Green shows a player who is logged in to an account, grey one who is not.
    const Color status = profile.logined ? _Palette._green.a._3 : _Palette._grey._50;
    sprite(strip, "UI_Network_Status", {.x = sided(48.5f), .y = 0.5f, .depth = 5, .color = status});

    const auto button = [&](float y, std::string_view Icon, int Text) {
        return Menu_Button::Build(view.obj, {.at = {32, y}, .width = 114, .height = 18, .icon = Icon, .text = Text});
    };
    view.add_Friend = button(10, "UI_Menu_Icon_Add_Friend", text.add_Friend);
    // The button is always built, and shown dim if the guest cannot be added.
    view.add_Friend.Dim(!Network__Account__Add_Friend::Term__Guest());
    view.detail = button(-9, "UI_Menu_Icon_Sign_Up", text.detail);
    // Built for the host alone; on a guest's screen the field stays as it was made, although
    // guest_Page names it among its taps.
    if (mag->multi->Term__Status__Server()) view.kick = button(-28, "UI_Menu_Icon_Door", text.kick);
}

// The screen is a constant while the view is made anew on each opening, so the figure is looked up
// through live at every update.
const Listed_Screen guest_Page = menu_screen({
    .state = state.guest_Profile,
    .update = [] { Outfit_Preview::_Update({&live<Guest_View>->figure}); },
    .taps = {{&Guest_View::add_Friend, Network__Account__Add_Friend::Input__Guest},
             {&Guest_View::detail, Network__Multiplayer__Guest__Detail::_Start},
             {&Guest_View::kick, Kick__Confirm}},
    .outside = closes,
    .back = Player_List::Return,
});
// Taps outside close it, and "yes" leads to Kick__Confirm__Yes, which kicks whoever is selected at
// that moment.
const Listed_Screen guest_Kick_Question =
    question_screen(state.kick_Confirm, {.yes = Kick__Confirm__Yes, .outside = closes});
