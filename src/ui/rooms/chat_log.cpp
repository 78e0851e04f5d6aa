#include "ui/rooms/chat_log.h"

#include <deque>

#include "audio/sound_manager.h"
#include "character/actor.h"
#include "character/states/term.h"
#include "core/global.h"
#include "core/manager.h"
#include "engine/clock.h"
#include "input/second_click.h"
#include "net/guest/guest.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/protocol/message.h"
#include "player/manager.h"
#include "text/date.h"
#include "ui/chat/bar.h"
#include "ui/chat/view.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/rooms/chat.h"

using Chat = Network__Multiplayer__Chat;

namespace {

constexpr Message<field::Rest<Chat_Bar::character_Limit>> chat_Text{code.common.chat.message.text};
constexpr Message<field::Sender, field::Voice> chat_Voice{code.voice.all};

constexpr auto& text = text_Row.network.multiplayer.common.chat;
constexpr std::size_t voices_Kept = 5;
constexpr int none = -1;

struct Kept_Voice {
    int id;  // of its message
    Recording said;
};
std::deque<Kept_Voice> voices;
int playing = none;

// The view on the screen may be that of a talk with a friend.
Chat_View* view() { return Chat::Term__Open() ? &*live<Chat_View> : nullptr; }

// Without a sender it is the player's own.
void Add(const Profile* From, std::string_view Content, Chat_Line::Voice voice = Chat_Line::Voice::none) {
    const Local_Time now = local_time();
    Chat_Line line{.content = std::string(Content),
                   .date = _Localization::Datetime__Time_Hour_Minute(now.hour, now.minute),
                   .user_Name = From ? From->user_Name : wording(text.me),
                   .voice = voice};
    if (From) {
        line.sender = Chat_Line::other;
        line.gender = From->gender;
        line.is_Logined = From->logined;
    }
    Chat_Log::messages.push_back(std::move(line));
    if (view()) view()->Added();
    else if (From) UI__Chat::Add(From->user_Name, From->gender, Content);
}

void Voice__Set(int I, Chat_Line::Voice voice) {
    Chat_Log::messages[I].voice = voice;
    if (view()) view()->Refresh(I);
}

void Message__Voice__Obsolete(int I) {
    if (playing == I) playing = none;
    Chat_Line& line = Chat_Log::messages[I];
    line.content = wording(text.voice_Message_Obsolete);
    if (!view()) line.height = 0;  // to be measured again
    Voice__Set(I, Chat_Line::Voice::obsolete);
}

void Voice__Add(const Profile* From, const Recording& said) {
    Add(From, Chat_Log::Voice__Text(said.seconds), Chat_Line::Voice::idle);
    voices.push_back({static_cast<int>(Chat_Log::messages.size()) - 1, said});
    if (voices.size() <= voices_Kept) return;
    Message__Voice__Obsolete(voices.front().id);
    voices.pop_front();
}

// Whose words these are. They stay until the room ends, so nobody may say more than people do: 120 lines at once, as
// after a pause of his network, and then two a second.
const Profile* Speaker(Peer User) {
    Guest__Main* const guest = mag->guest->Find(User);
    return guest && guest->words.Spend(0.5f, /*At_Once=*/60) ? &guest->account : nullptr;
}

void Message__Receive__Text(Peer User, std::string_view Text) {
    const Profile* const from = Speaker(User);
    if (!from || Text.empty()) return;
    if (mag->multi->Term__Type__World() && UI__Note::Term__Sensitive_Word__Self(Text, {})) return;
    Add(from, Text);
}

}  // namespace

void Chat__Messages() {
    on(chat_Text, Message__Receive__Text);
    on(chat_Voice, Chat::Message__Receive__Voice);
}

void Chat::Clear() {
    Close();
    Chat_Log::Message__Voice__Stop();
    Chat_Log::messages.clear();
    Chat_Log::unsent = {};
    voices.clear();
    UI__Chat::Clear();
    UI__Voice::Clear();
}

void Chat_Log::Text__Send(std::string_view Text) {
    Add(nullptr, Text);
    send(chat_Text, Text);
}

// ---- voices

std::string Chat_Log::Voice__Text(int Seconds) {
    return wording(text.voice_Message) + "  " + Recording::Time__Text(Seconds);
}

void Chat::Message__Add__Voice(const Recording& said) { Voice__Add(nullptr, said); }

void Chat::Voice__Send(const Recording& said) {
    Message__Add__Voice(said);
    send(chat_Voice, said);
}

void Chat::Message__Receive__Voice(std::string_view User, const Recording& said) {
    const Profile* const from = Speaker(User);
    if (!from) return;
    Voice__Add(from, said);
    if (!Global.setting.multiplayer.voice_Auto_Play || term.standard.action.hand.Cover__Ears(mag->player->state))
        return;
    Chat_Log::Message__Voice__Stop();
    Voice_Player::Play(said);
}

void Chat_Log::Message__Voice__Input__Began(int I) {
    const bool again = playing == I;
    Message__Voice__Stop();
    Second_Click::Switched();
    mag->sound->Tap();
    const auto kept = std::ranges::find(voices, I, &Kept_Voice::id);
    if (again || kept == voices.end()) return;
    playing = I;
    Voice__Set(I, Chat_Line::Voice::playing);
    Voice_Player::Play(kept->said);
}

void Chat_Log::Message__Voice__Input__Update() {
    if (playing != none && !Voice_Player::Term()) Message__Voice__Stop();
}

void Chat_Log::Message__Voice__Stop() {
    if (playing != none) Voice__Set(std::exchange(playing, none), Chat_Line::Voice::idle);
    Voice_Player::Stop();
}
