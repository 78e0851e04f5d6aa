// A joiner's dialogs, over the list of rooms.
#include "core/main.h"
#include "net/room/join.h"
#include "ui/kit/dialog.h"
#include "ui/kit/message.h"
#include "ui/loading/loading.h"
#include "ui/rooms/pages.h"

using namespace rooms;

namespace {

constexpr auto& state = lobby_State.join;
constexpr auto& text = lobby_Text._world._join.select_Room;

// Progress is given no state, so it is set here first: the state is what ties the dialog to
// room_Knocking or room_Download. The bar then starts from zero.
void Wait(int S, int Text) {
    Main.State__Set(S);
    UI__Message::Progress(wording(Text), true);
    UI__Loading::Progress__New(0);
}

// Ends the attempt before the list of rooms is in charge again.
void Cancel() {
    Room_Join::Cancel();
    Select_Room::Return();
}

// What the two waits share: the cross cancels and a tap outside does nothing. They differ in going
// back.
Screen waiting_screen(int S, void (*back)()) {
    return {.state = S,
            .update = UI__Loading::Flower__Run,
            .taps = {{&UI__Message__Prefab::button__Close__Root, Cancel}},
            .outside = stays,
            .back = back};
}

}  // namespace

void Joining::Knocking() { Wait(state.invite, text.joining); }
void Joining::Data_Transfer() { Wait(state.data_Transfer, lobby_Text._beside._join.data_Transfer); }

void Joining::Join_Room_Fail() {
    UI__Message::OK(state.join_Fail, wording(text.join_Fail.title), wording(text.join_Fail.content));
}
// Shares the state of a failed join, so room_Join_Fail closes either; only the words differ.
void Joining::Write_Fail() {
    UI__Message::OK(state.join_Fail, wording(text.write_Fail.title), wording(text.write_Fail.content));
}
void Joining::Invite_Rejected() {
    UI__Message::OK(state.invite_Rejected, wording(text.invite_Rejected.title), wording(text.invite_Rejected.content));
}

const Listed_Screen room_Knocking = waiting_screen(state.invite, Cancel);
// While the world is coming in there is no function for going back, so giving up is left to the
// cross.
const Listed_Screen room_Download = waiting_screen(state.data_Transfer, nullptr);
const Listed_Screen room_Join_Fail = message_screen(state.join_Fail, Select_Room::Return, stays);
const Listed_Screen room_Rejected = message_screen(state.invite_Rejected, Select_Room::Return, stays);
