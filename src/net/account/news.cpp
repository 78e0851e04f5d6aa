#include "net/account/news.h"

#include <random>

#include "core/global.h"
#include "net/account/chores.h"
#include "net/account/pending.h"
#include "net/account/session.h"
#include "net/account_manager.h"
#include "progress/task.h"
#include "text/sensitive_word.h"
#include "ui/kit/wording.h"

namespace {

using Cache = Account_Cache;
using Chores = Account_Chores;
using Post = Account_Post;
using Reply = Account_Reply;

void List(const std::string& path, std::function<void(Documents)> then) {
    Chores::Soon(Post::List(path), [then](const Reply& reply) {
        if (reply.ok()) then(reply.documents);
    });
}

// An own collection whose documents are named after players.
void List__Players(const char* collection, std::function<void(Documents)> then) {
    List(Path__Own(collection), [then](Documents listed) {
        std::erase_if(listed, [](const auto& one) { return !Term__User_Id(one.first); });
        then(std::move(listed));
    });
}

void Profile__Fetch(const std::string& uid) {
    if (!Term__User_Id(uid) || Cache::User__Get(uid)) return;
    Chores::Later(Post::List(Path__User(uid, "profile")), [uid](const Reply& reply) {
        if (!reply.ok()) Account_News::refreshed = -1;
        else if (!reply.documents.empty()) Cache::User__Add(User::Of_Documents(uid, reply.documents));
    });
}

// ---- the blocked

void Blacklist__Check(Documents listed) {
    Account_Pending::Overlay(Path__Own("blacklist"), listed);
    for (const std::string& uid : Cache::Blacklist__Ids())
        if (!listed.contains(uid)) Cache::Blacklist__Remove(uid);
    for (const auto& [uid, fields] : listed) {
        if (!Cache::Term__Blacklisted(uid)) Cache::Blacklist__Add(uid, fields("add_time"));
        Profile__Fetch(uid);
    }
}

// Both lists anew. The service passes on nothing from whom the player has shut out: who comes all the same was let in
// on another computer.
void Lists__Read(std::function<void()> then) {
    List__Players("blacklist", [=](Documents blocked) {
        Blacklist__Check(std::move(blocked));
        List__Players("friend", [=](Documents friends) {
            Account_News::refreshed = Account_Session::number;
            Account_News::Friend__Check(std::move(friends));
            then();
        });
    });
}

// ---- requests

void Request__Receive(const std::string& uid, const Fields& request) {
    const auto done = [uid] { Chores::Soon(Post::Delete(Path__Own("verify_request/" + uid))); };
    const auto unwanted = [=] {
        return Cache::Term__Verify(uid, request("time"), request("content")) || Cache::Term__Blacklisted(uid) ||
               Account_Pending::Term__Waiting(Path__User(uid, "verify_receive/" + Global.account.user_Id));
    };
    if (unwanted()) return done();
    List(Path__User(uid, "profile"), [=](const Documents& profile) {
        if (profile.empty() || unwanted()) return done();
        if (!Cache::User__Add(User::Of_Documents(uid, profile))) return;
        if (!Cache::Verify__Add(uid, request("time"), request("content"))) return;
        Account_News::rings = true;
        done();
    });
}

// ---- answers

// Whether he is a friend the list says, not the answer: that may be old.
void Answers__Receive(const Documents& answers) {
    for (const auto& [uid, answer] : answers) {
        const bool passed = answer("type") == "pass" && Cache::Term__User__Is__Friend(uid);
        const std::optional<int> added = passed ? Account_News::Friend__Add__New(uid, Time__Clean(answer("time"))) : 0;
        if (!added) continue;
        Account_News::rings |= *added > 0;
        Chores::Soon(Post::Delete(Path__Own("verify_receive/" + uid)));
    }
}

// ---- messages

// The id is the time, more digits, "-" and the sender.
std::optional<Chat_Record> Message__Resolve(std::string_view id, const Fields& message) {
    const std::string sender = message("uid");
    if (!Term__User_Id(sender) || !id.ends_with("-" + sender)) return {};
    id.remove_suffix(sender.size() + 1);
    if (id.size() < 14 || id.size() > 34 || !Term__Digits(id)) return {};
    return Chat_Record{.sender = Chat_Record::other,
                       .time = std::string(id.substr(0, 14)),
                       .content = Text__Clean(message("content"), User::message_Limit),
                       .prompt = sender != Network__Account__Manager::Chat__With(),
                       .id = std::string(id)};
}

bool Term__Shut_Out(const std::string& uid) { return Cache::Term__Blacklisted(uid) || Cache::Term__Rejected(uid); }

// The service may not have heard yet of a mute, a block or a removal. That clears the chat, too; one that is still
// there is with somebody whose account is gone, and gets his last words.
bool Term__Heard(const std::string& uid) {
    if (Term__Shut_Out(uid)) return false;
    return Cache::Term__User__Is__Friend(uid) || !Cache::Messages(uid).empty();
}

}  // namespace

void Account_News::Friend__Check(Documents listed) {
    Account_Pending::Overlay(Path__Own("friend"), listed);
    for (const std::string& uid : Cache::Friend__Ids())
        if (!listed.contains(uid)) Cache::Friend__Remove(uid);
    for (const auto& [uid, fields] : listed) {
        const bool reject = fields("reject") == "1";
        if (Cache::Term__User__Is__Friend(uid)) Cache::Friend__Reject(uid, reject);
        else if (!Cache::Friend__Add(uid, fields("add_time"), reject)) continue;
        Profile__Fetch(uid);
    }
}

void Account_News::Friends__Refresh() {
    if (refreshed == Account_Session::number) return;
    Lists__Read([] {});
}

std::optional<int> Account_News::Friend__Add__New(const std::string& Uid, const std::string& Answered) {
    const Chat_Record notice{.sender = Chat_Record::system,
                             .time = Time__Now(),
                             .content = wording(text_Row.network.account.message.chat.we_Are_Friend),
                             .prompt = true,
                             .id = Answered.empty() ? "0" : Answered};
    const std::optional<int> added = Cache::Message__Add(Uid, {notice});
    if (added.value_or(0) == 0) return added;
    Cache::Verify__Remove(Uid);
    _Task::Completed__Check(_Task._id.add_Friend);
    // A friend is shown more of it.
    List(Path__User(Uid, "profile"), [Uid](const Documents& profile) {
        if (!profile.empty()) Cache::User__Add(User::Of_Documents(Uid, profile));
    });
    return added;
}

void Account_News::Notice(const std::string& Uid, int Text_Row) {
    Cache::Message__Add(Uid, {{.sender = Chat_Record::system, .time = Time__Now(), .content = wording(Text_Row)}});
}

void Account_News::Check__Verify() {
    List__Players("verify_request", [](const Documents& requests) {
        const auto receive = [=] {
            constexpr int at_Once = 10;  // each takes two calls, and the look for messages waits behind them
            // Not the first: a few who ask again and again would keep all others waiting.
            std::vector<Documents::value_type> some;
            std::ranges::sample(requests, std::back_inserter(some), at_Once, std::random_device());
            for (const auto& [uid, request] : some) Request__Receive(uid, request);
        };
        const auto blocked = [](const auto& one) { return Cache::Term__Blacklisted(one.first); };
        if (std::ranges::any_of(requests, blocked)) Lists__Read(receive);
        else receive();
    });
    List__Players("verify_receive", [](const Documents& answers) {
        if (!answers.empty()) Lists__Read([=] { Answers__Receive(answers); });
    });
}

void Account_News::Message__Receive(const Documents& messages) {
    struct Batch {
        std::vector<std::string> ids;
        std::vector<Chat_Record> said;
    };
    std::map<std::string, Batch> batches;  // by sender
    for (const auto& [id, message] : messages) {
        const std::optional<Chat_Record> said = Message__Resolve(id, message);
        if (!said) continue;
        Batch& batch = batches[message("uid")];
        batch.ids.push_back(id);
        if (!said->content.empty() && !_Sensitive_Word::Check__Self(said->content, /*Name=*/false))
            batch.said.push_back(*said);
    }
    for (const auto& [uid, batch] : batches) {
        const std::optional<int> added = Term__Heard(uid) ? Cache::Message__Add(uid, batch.said) : 0;
        if (!added) continue;
        rings |= *added > 0 && Network__Account__Manager::Chat__With().empty();
        for (const std::string& id : batch.ids) Chores::Later(Post::Delete(Path__Own("message/" + id)));
    }
}

void Account_News::Check__Message() {
    List(Path__Own("message"), [](const Documents& messages) {
        const auto known = [](const auto& one) {
            const std::string uid = one.second("uid");
            return Cache::Term__User__Is__Friend(uid) && !Term__Shut_Out(uid);
        };
        if (std::ranges::all_of(messages, known)) return Message__Receive(messages);
        // A new friend's first words may be here before the news of his answer.
        List__Players("verify_receive", [=](const Documents& answers) {
            Lists__Read([=] {
                Answers__Receive(answers);
                Message__Receive(messages);
            });
        });
    });
}
