#include "net/account_manager.h"

#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/base_timers.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_terms.h"
#include "net/account/chores.h"
#include "net/account/news.h"
#include "net/account/pending.h"
#include "net/account/session.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/list_page.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

using Account = Network__Account__Manager;

// In seconds, by Security.
constexpr float cooldown_Times[] = {60, 10, 60, 5, 5, 5, 5, 10, 10, 3, 10, 10};
static_assert(std::size(cooldown_Times) == Account::change__Password + 1);
std::array<float, std::size(cooldown_Times)> cooldowns{};  // what is left of each

void Last_Online() {
    Account_Chores::Soon(Account_Post::Set(Path__Own("profile/last_online"), {{"time", Time__Now()}}));
}

// Each is done as soon as the player is signed in, and then every so many seconds.
struct Round {
    void (*run)();
    float time, time_In_Chat = time;
    float timer = 0;
};
Round rounds[] = {
    {Account_Pending::Send, 10},
    {Account_News::Friends__Refresh, 30},
    {Account_News::Check__Verify, 30},
    {Account_News::Check__Message, 30, 5},
    {Last_Online, 300},
    {Account_Session::Settle, 30},
};
int session_Begun = -1;

void Rounds__Update() {
    const bool fresh = std::exchange(session_Begun, Account_Session::number) != Account_Session::number;
    for (Round& round : rounds) {
        const float time = Account::Chat__With().empty() ? round.time : round.time_In_Chat;
        if (!Timers::Term_Timer(round.timer, time, /*Loop_=*/false) && !fresh) continue;
        round.timer = 0;
        round.run();
    }
    Account_Chores::_Update();
}

// The lists go back to what the service holds.
void Refused() {
    UI__Note::_Start(wording(text_Row.network.account.message.chat.send_Fail));
    Account_News::refreshed = -1;
    Account_News::Friends__Refresh();
}

struct Badges {
    bool logined = false;
    int messages = 0, requests = 0;
    bool operator==(const Badges&) const = default;
};
Badges shown;

// Always counted from the files.
Badges Counted() {
    static Badges counted;
    static int changes = -1;
    if (!Global.account.logined) return {};
    if (std::exchange(changes, Account_Cache::changes) != Account_Cache::changes)
        counted = {true, Account_Cache::Message__Prompts(), Account_Cache::Verify__Prompts()};
    return counted;
}

void Badges__Update() {
    if (shown == Counted()) return;
    shown = Counted();
    UI__Gameplay::Network__Refresh();
    constexpr auto& network = _State.network;
    constexpr auto lists = any(network.single.menu, network.account.main, network.multiplayer.server.menu,
                               network.multiplayer.client.menu);
    if (lists(Main.state)) List_Page::Refresh();
}

}  // namespace

void Account::_Update() {
    for (float& left : cooldowns) left = std::max(0.f, left - frame_time());
    Account_Outbox::_Update();
    if (Global.account.logined) Rounds__Update();
    if (std::exchange(Account_Pending::refused, false)) Refused();
    Badges__Update();
    if (std::exchange(Account_News::rings, false)) mag->sound->Notification();
}

int Account::Prompts() { return Counted().messages + Counted().requests; }
int Account::Requests() { return Counted().requests; }

bool Account::Term__Security(Security Id) { return cooldowns[Id] > 0; }
void Account::Security__Common(Security Id) { cooldowns[Id] = cooldown_Times[Id]; }

void Account::Name__Check(std::string& Name) {
    Name = Strings::String_Title(Language_Layout::String_Language_Bare(Name), _name.length_Limit);
    if (Name.empty()) Name = _name.standard;
}
