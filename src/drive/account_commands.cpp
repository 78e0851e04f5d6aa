// Short ways to an account, its friends and its messages, below the pages and their cooldowns. They wait in real time.
// WHO is a name or an e-mail.
#include "drive/account_commands.h"

#include "core/global.h"
#include "drive/room_commands.h"
#include "drive/world_commands.h"
#include "engine/store.h"
#include "net/account/chores.h"
#include "net/account/news.h"
#include "net/account/pending.h"

namespace {

using Cache = Account_Cache;

// Turns a call that answers later into one that returns its outcome: the callback fills the
// optional, and the game plays on until it holds a value. The optional is shared with the
// callback, so an answer that comes after this function has been left still has somewhere to go.
Outcome outcome_of(const std::function<void(_Cloudnest::Done)>& call) {
    in_world();
    const auto outcome = std::make_shared<std::optional<Outcome>>();
    call([outcome](Outcome got) { *outcome = got; });
    play_until("the service's answer", [&] { return outcome->has_value(); });
    return **outcome;
}

// A frame passes before the first count, so that a chore which begins only in that frame is waited
// for too.
void settle() {
    one_frame();
    play_until("the account's chores", [] { return Account_Chores::Count() == 0; });
}

// For calls the script relies on: any outcome but success throws and ends the script. After a
// success it waits for the pending writes and then for the chores, so the next command starts from
// a settled account.
void must(const std::function<void(_Cloudnest::Done)>& call) {
    if (const Outcome outcome = outcome_of(call); outcome != Outcome::success)
        throw Failure{"that ended with outcome " + std::to_string(static_cast<int>(outcome)) + " (net/cloudnest.h)"};
    play_until("the pending writes", [] { return Account_Pending::Count() == 0; });
    settle();
}

// Looks through the cached users, not the service. A file's name less its last four characters is
// the key for User__Get, and a file that yields no user is passed over. The match is exact, on
// custom_Name or email but not on user_Name, and the first in folder order wins.
std::string uid_of(const std::string& who) {
    in_world();
    for (const std::string& file : folder_list(Cache::Path_("/User")))
        if (const auto user = Cache::User__Get(file.substr(0, file.size() - 4)))
            if (user->custom_Name == who || user->email == who) return user->uid;
    throw Failure{"the account knows nobody called " + who};
}

void sign_up(const Words& words) {
    must([&](auto done) { _Cloudnest::Auth__Sign_Up(words[1], words[2], done); });
}
void login(const Words& words) {
    must([&](auto done) { _Cloudnest::Auth__Login(words[1], words[2], done); });
}
// Auth__Logout takes no callback, so there is no outcome to wait for or to judge.
void logout(const Words&) {
    in_world();
    _Cloudnest::Auth__Logout();
}

// These calls report nothing back, so settle has to wait for the chores instead.
void poll(const Words&) {
    in_world();
    Account_Pending::Send();
    Account_News::Check__Verify();
    Account_News::Check__Message();
    settle();
}

void request(const Words& words) {
    must([&](_Cloudnest::Done done) {
        // The inner function copies words and done, because it may run after the outer one has
        // returned. A failed search hands its outcome to done, without which the wait in must
        // would have no answer.
        _Cloudnest::Database__Add_Friend__Search(words[1], [=](Outcome outcome, const User& user) {
            if (outcome != Outcome::success) return done(outcome);
            _Cloudnest::Database__Add_Friend__Submit(user.uid, joined(words, 2), done);
        });
    });
}

void accept(const Words& words) {
    // Each round of the wait is a whole poll, repeated until the cache holds at least one request.
    play_until("a request", [&] {
        poll(words);
        return !Cache::Requests().empty();
    });
    // Takes the requests one after another, each fully settled before the next; the first that
    // fails throws and leaves the rest unanswered.
    for (const Request& one : Cache::Requests())
        must([&](auto done) { _Cloudnest::Database__Verify__Add(one.user.uid, done); });
}

// It may fail: the chat then says so.
void send_message(const Words& words) {
    // The outcome is dropped, so a refused message does not end the script, though an unknown WHO
    // still does through uid_of. Pending writes and chores are not waited for.
    outcome_of([&](auto done) { _Cloudnest::Database__Message__Send(uid_of(words[1]), joined(words, 2), done); });
}

// Asks for a retry of each message in the chat without looking at its state, then waits until
// on_Their_Way is empty.
void retry(const Words& words) {
    const std::string uid = uid_of(words[1]);
    for (const Chat_Record& said : Cache::Messages(uid)) _Cloudnest::Database__Message__Retry(uid, said.connect_Id);
    play_until("the end of the retries", [] { return Cache::on_Their_Way.empty(); });
}

// ---- made up, for pictures

User somebody(int number) {
    // The number settles everything but the time of an even one's last visit. Number 9 is names[9
    // % 8] with its digits, "Bo9", born 2009-10-10, and its uid is 31 times "u" and then "9",
    // which makes 32 characters. Numbers below 8 keep the bare name.
    constexpr const char* names[] = {"Ann", "Bo", "Cleo", "Dario", "Esmeralda Wintergold", "Finn", "Gül", "ひなた"};
    const std::string digits = std::to_string(number), name = names[number % std::size(names)];
    User user{.uid = std::string(32 - digits.size(), 'u') + digits,
              .email = "player" + digits + "@example.org",
              .register_Time = "20240509070503",
              .last_Online = number % 2 ? "20250101120000" : Time__Now(),
              .user_Name = number < std::ssize(names) ? name : name + digits,
              .gender = number % 3,
              .birthday = {2000 + number % 20, 1 + number % 12, 1 + number % 28},
              .intro = "I build castles, and sometimes they stand."};
    // The remainders bound the values: head below 12, hat below 40, background below 80. Number 9
    // gets head 9, hat 63 % 40 = 23 and background 142 % 80 = 62.
    user.portrait[_Portrait::_type.head] = number % 12;
    user.portrait[_Portrait::_type.hat] = number * 7 % 40;
    user.portrait[_Portrait::_type._color.background] = (7 + number * 15) % 80;
    Cache::User__Add(user);
    return user;
}

// Every third line is the player's own, the first half is old, and those of the last three that
// are not own are marked as prompts. With 6 lines, 2 and 5 are own, 0 to 2 are old, 3 and 4 are
// prompts, and 5 has failed. A count of zero or less gives an empty chat.
void made_up_chat(const std::string& uid, int lines) {
    constexpr const char* texts[] = {"Hello!", "Come and see my new world, it has a slide from the roof into the lake.",
                                     "When?", "Right now", "I will bring my horse"};
    std::vector<Chat_Record> said;
    for (int i = 0; i < lines; ++i) {
        const bool own = i % 3 == 2;
        const std::string time = i < lines / 2 ? "20250101120000" : Time__Now();
        said.push_back({.sender = own ? Chat_Record::self : Chat_Record::other,
                        .time = time,
                        .content = texts[i % std::size(texts)],
                        .prompt = !own && i >= lines - 3,
                        .state = i == 5 ? Chat_Record::fail : Chat_Record::sent,
                        .connect_Id = i == 5 ? "123456789" : "0",
                        .id = own ? "" : time + std::to_string(i)});
    }
    Cache::Message__Add(uid, said);
}

// Signed in without a service, with the password "secret". The second friend is muted.
void pretend(const Words& words) {
    in_world();
    auto& own = Global.account;
    own.logined = true;
    own.user_Id = std::string(32, 'm');
    store_set("Account__Server", "nowhere");
    own.email = "me@example.org";
    own.password = "secret";
    own.register_Time = "20240509070503";
    own.introduce = "Hello!";
    const std::string now = Time__Now();
    // Runs on through all three loops, so nobody is in two lists: with 2 friends, 1 request and 1
    // blocked, the friends are 0 and 1, the request is from 2 and the blocked one is 3.
    int number = 0;
    for (int i = 0; i < whole_of(words[1]); ++i) {
        const std::string uid = somebody(number++).uid;
        Cache::Friend__Add(uid, now, i == 1);
        // Each friend's chat is one line shorter than the one before, and empty once LINES is used
        // up.
        made_up_chat(uid, whole_of(words[4]) - i);
    }
    for (int i = 0; i < whole_of(words[2]); ++i)
        Cache::Verify__Add(somebody(number++).uid, now, "Shall we be friends?");
    for (int i = 0; i < whole_of(words[3]); ++i) Cache::Blacklist__Add(somebody(number++).uid, now);
    // Raised after the lists are filled, so a reader that goes by this counter finds them complete
    // in the frame that follows.
    ++Cache::changes;
    one_frame();
}

}  // namespace

// The words of a form stand in the order its function reads them: for account-pretend, FRIENDS is
// words[1] and LINES is words[4].
std::vector<Command> account_commands() {
    return {{"account-sign-up EMAIL PASSWORD", sign_up},
            {"account-login EMAIL PASSWORD", login},
            {"account-logout", logout},
            {"account-poll", poll},
            {"account-request EMAIL", request},
            {"account-accept", accept},
            {"account-send WHO TEXT", send_message},
            {"account-retry WHO", retry},
            {"account-pretend FRIENDS REQUESTS BLOCKED LINES", pretend}};
}

// "out", or "in a@b.c friends 1 requests 0 unread 2 blocked 0 pending 0". With WHO, that chat: "self:fail Hello | …".
std::string account_report(const Words& words) {
    in_world();
    if (!Global.account.logined) return "out";
    // The words include "print" and "account", so two of them mean that no WHO was given.
    if (words.size() == 2)
        return "in " + Global.account.email + " friends " + std::to_string(Cache::Friends().size()) + " requests " +
               std::to_string(Cache::Requests().size()) + " unread " + std::to_string(Cache::Message__Prompts()) +
               " blocked " + std::to_string(Cache::Blacklist().size()) + " pending " +
               std::to_string(Account_Pending::Count());
    // Indexed by the values of sender and state, so the order here must follow theirs. Each state
    // brings the space before the text: sender 0 with state 2 and "Hello!" reads "self:fail
    // Hello!".
    constexpr const char *senders[] = {"self", "other", "system"}, *states[] = {":ready ", " ", ":fail "};
    std::string line;
    for (const Chat_Record& said : Cache::Messages(uid_of(words[2])))
        line.append(line.empty() ? "" : " | ").append(senders[said.sender]).append(states[said.state]) += said.content;
    return line.empty() ? "nothing" : line;
}
