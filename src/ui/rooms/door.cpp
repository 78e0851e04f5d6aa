// The host answers the door.
#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/room/admit.h"
#include "ui/kit/dialog.h"
#include "ui/kit/list_page.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/loading/loading.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using Invite = Network__Multiplayer__World__Server__Invite;

namespace {

constexpr auto& state = room_State.server.invite_Verify;
constexpr auto& text = room_Text.server.menu._invite_Verify;
constexpr int beside_No = UI__Message__Prefab::_common.button._id.no;

// Set whenever the question opens and read by its answers. It is a copy of the name, so an answer
// still reaches the right player if the list of requests has changed meanwhile.
std::string asking;  // the network name of whom the dialog is about
bool is_Ban = false;

void Confirm(const Network__Multiplayer::_Player& who) {
    asking = who.network;
    UI__Message::Confirm(state.confirm, wording(text.confirm.title), wording(text.confirm.content, who.user_Name),
                         Constants::dynamic);
    // The box belongs to the "no" button, and the same beside_No and is_Ban are used again in
    // door_Question to toggle it. All of these must agree, or the tick and the answer would part.
    live<UI__Message__Prefab>->Check_Box(beside_No, is_Ban, false);
    live<UI__Message__Prefab>->Check_Box__Text(beside_No, wording(text.confirm.check_Box));
}

// Each tap holds its own copy of the player, because a reference into invites could be stale by
// the time the row is tapped.
std::vector<Row> request_rows() {
    std::vector<Row> rows;
    for (const auto& who : mag->multi->_name.invites)
        rows.push_back({.icon = "UI_Menu_Icon_Pimo_Head",
                        .text = shown_name(who.user_Name),
                        .tap = [who] { Confirm(who); },
                        .foreign = true});
    return rows;
}
const List_Page requests{{state.list, text.title, request_rows, List_Page::three, UI__Menu__Network::Server__Start}};

// Goes to the list only if two or more are waiting, as Open does. With one left the host lands in
// his menu, and is not led straight into the next question.
void Return() {
    if (mag->multi->Invites() > 1) requests.Open();
    else UI__Menu__Network::Server__Start();
}

// Opens no page itself, unlike the refusal, which goes back through Return.
void Confirm__Input__Yes() {
    Invite::Admit(asking);
    mag->sound->Tap();
}

// The tick turns the refusal into a ban. The answer is given before Return, which counts those who
// wait at that moment and chooses the page by it.
void Confirm__Input__No() {
    if (is_Ban) Invite::Ban(asking);
    else Invite::Refuse(asking);
    Return();
}

void Transfer__Close() {
    Invite::Break_Off();
    UI__Menu__Network::Server__Start();
}

}  // namespace

// No request gives a short note, one goes straight to its question, and more open the list.
void Door::Open() {
    const auto& invites = mag->multi->_name.invites;
    if (invites.empty()) UI__Note::_Start(wording(room_Text.common._common.no_Guest_Come), UI__Note::_time._short);
    else if (invites.size() == 1) Confirm(invites[0]);
    else requests.Open();
}

// Acts only while the list itself is on the screen and nobody waits any more; an open question is
// left alone. True tells the caller that the page has changed.
bool Door::Give_Way() {
    if (Main.state != state.list || mag->multi->Invites()) return false;
    UI__Menu__Network::Server__Start();
    return true;
}

// Progress is given no state, unlike OK and Confirm, so it is set here first; door_Transfer
// listens to that state. The bar then starts from zero.
void Door::Progress(std::string_view User_Name) {
    Main.State__Set(state.world_Data_Transfer);
    UI__Message::Progress(wording(text.confirm.progress, User_Name), true, Constants::dynamic);
    UI__Loading::Progress__New(0);
}

// Changes the words and starts the bar again without touching the state, so the dialog of
// Progress, with its cross, stays in charge.
void Door::Coming(std::string_view User_Name) {
    UI__Loading::Progress__New(0);
    UI__Loading::Text(wording(text.confirm.coming, User_Name), Constants::dynamic);
}

void Door::Data_Transfer_Cancel() {
    UI__Message::OK(state.world_Data_Transfer_Cancel, wording(text.data_Transfer_Cancel.title),
                    wording(text.data_Transfer_Cancel.content));
}

void Door::Full() { UI__Message::OK(state.full, wording(text.full.title), wording(text.full.content)); }

// Borrows the joiner's words and shares its state with the cancelled transfer, so door_Cancelled
// closes both.
void Door::Write_Fail() {
    constexpr auto& message = lobby_Text._world._join.select_Room.write_Fail;
    UI__Message::OK(state.world_Data_Transfer_Cancel, wording(message.title), wording(message.content));
}

// The cross is no answer: who asked goes on waiting.
const Listed_Screen door_Question{{
    .state = state.confirm,
    .taps = {Once{&UI__Message__Button__Prefab::no__Check_Box__Root,
                  [] { UI__Message::Check_Box__Toggle(beside_No, is_Ban); }},
             {&UI__Message__Button__Prefab::yes__Root, Confirm__Input__Yes},
             {&UI__Message__Button__Prefab::no__Root, Confirm__Input__No},
             {&UI__Message__Prefab::button__Close__Root, Return}},
    .outside = stays,
    .back = Return,
}};
// Only the cross sends off a friend who is on his way.
const Listed_Screen door_Transfer{{
    .state = state.world_Data_Transfer,
    .update = UI__Loading::Flower__Run,
    .taps = {{&UI__Message__Prefab::button__Close__Root, Transfer__Close}},
    .outside = stays,
    .back = [] {},
}};
// Like the full room below, it closes through Return, so the host gets back to the list if several
// still wait and to his menu otherwise.
const Listed_Screen door_Cancelled = message_screen(state.world_Data_Transfer_Cancel, Return, stays);
const Listed_Screen door_Full = message_screen(state.full, Return, stays);
