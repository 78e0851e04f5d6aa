#include "core/main.h"
#include "core/screen.h"
#include "core/state_ids.h"

// Every screen of the main scene. Each stands in its own file.
extern const Screen gameplay_active, gameplay_hide, gameplay_toggle, quit_game, picture_view, disconnected;
extern const Screen camera_Confirm, camera_Check, camera_Deny, world_Save, world_Load, world_Snapshot;
extern const Screen get_candy, free_candy;
extern const Screen tile_menu, tile_edit, build_playback, take_photo, photo_menu;
extern const Screen wardrobe, fitting_Question, dressing_Menu, outfit_Menu, random_Dressing, random_Setting;
extern const Screen portrait_Edit;
extern const Screen new_World, new_World_Question, new_World_Size, new_World_Terrain, new_World_Geology;
extern const Screen profile_page, task_page, language_page, hints_question, hints_reset, download_page, letter_page,
    contact_page, about_page, updated_message, new_version_question;
extern const Screen tutorial_Skip, goal_page, goal_not_enough;
extern const Screen calculator_tool, calendar_tool, clock_tool, compass_tool, eye_chart;
extern const Screen crocodile_dentist, pop_up_pirate, penguin_trap, connect_four, ludo, useless_box, coin_box,
    easter_egg;
extern const Screen rooms_Help, room_Create, room_Creating, room_Create_Fail, room_Name_Page, room_Type_Page,
    room_Join_Page, room_List, room_Knocking, room_Download, room_Join_Fail, room_Rejected;
extern const Screen door_Question, door_Transfer, door_Cancelled, room_Information, room_Leave_Question, room_Leaving,
    room_Copy_Question, guest_Page, guest_Kick_Question;
extern const Screen account_Chat, room_Chat, voice_Confirm, voice_Check, voice_Deny;

// clang-format off
static constexpr const Screen* list[] = {
    &gameplay_active, &gameplay_hide, &gameplay_toggle, &quit_game, &picture_view, &disconnected,
    &camera_Confirm, &camera_Check, &camera_Deny, &world_Save, &world_Load, &world_Snapshot,
    &get_candy, &free_candy,
    &tile_menu, &tile_edit, &build_playback, &take_photo, &photo_menu,
    &wardrobe, &fitting_Question, &dressing_Menu, &outfit_Menu, &random_Dressing, &random_Setting,
    &portrait_Edit,
    &new_World, &new_World_Question, &new_World_Size, &new_World_Terrain, &new_World_Geology,
    &profile_page, &task_page, &language_page, &hints_question, &hints_reset, &download_page, &letter_page,
    &contact_page, &about_page, &updated_message, &new_version_question,
    &tutorial_Skip, &goal_page, &goal_not_enough,
    &calculator_tool, &calendar_tool, &clock_tool, &compass_tool, &eye_chart,
    &crocodile_dentist, &pop_up_pirate, &penguin_trap, &connect_four, &ludo, &useless_box, &coin_box, &easter_egg,
    &rooms_Help, &room_Create, &room_Creating, &room_Create_Fail, &room_Name_Page, &room_Type_Page, &room_Join_Page,
    &room_List, &room_Knocking, &room_Download, &room_Join_Fail, &room_Rejected,
    &door_Question, &door_Transfer, &door_Cancelled, &room_Information, &room_Leave_Question, &room_Leaving,
    &room_Copy_Question, &guest_Page, &guest_Kick_Question,
    &account_Chat, &room_Chat, &voice_Confirm, &voice_Check, &voice_Deny,
};
// clang-format on
const std::span<const Screen* const> screens = list;

namespace {
struct Lent {
    int state;
    const Screen* screen;
    Obj page;
};
std::vector<Lent> lent;
}  // namespace

void screen_lend(int state, const Screen& screen, Obj page) {
    std::erase_if(lent, [](const Lent& one) { return !one.page; });
    lent.push_back({state, &screen, page});
}

const Screen* screen_of(int state) {
    static const auto by_state = [] {
        std::array<const Screen*, count_of<State_Ids>> found{};
        for (const Screen* screen : screens) found[screen->state] = screen;
        return found;
    }();
    for (const Lent& one : lent)
        if (one.state == state && one.page) return one.screen;
    return state >= 0 && state < std::ssize(by_state) ? by_state[state] : nullptr;
}

void screens_update(Pass pass) {
    const Screen* screen = screen_of(Main.state);
    if (screen && screen->pass == pass && screen->update) screen->update();
}

bool screen_touch(Obj button) {
    const Screen* screen = screen_of(Main.state);
    return screen && std::ranges::any_of(screen->taps, [button](const Tap& row) { return row(button); });
}
