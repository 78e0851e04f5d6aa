// Own messages on their way. Each has an outcome of its own, and keeps its id when it is tried again.
#include <random>

#include "core/base_timers.h"
#include "core/global.h"
#include "net/account/news.h"
#include "net/account/session.h"
#include "text/language.h"

namespace {

using Cache = Account_Cache;
constexpr float patience = 10;

struct Attempt {
    std::string uid, connect_Id;
    _Cloudnest::Done done;  // a retry has none
    int session = Account_Session::number;
    float timer = 0;
};
std::vector<std::shared_ptr<Attempt>> attempts;

// Nine digits. They count up, so that the messages of one second arrive in their order.
std::string Connect_Id() {
    static unsigned next = 100'000'000 + std::random_device()() % 800'000'000;
    return std::to_string(next++);
}

void Finish(const std::shared_ptr<Attempt>& attempt, Outcome outcome) {
    if (outcome == Outcome::success) Cache::Message__State(attempt->uid, attempt->connect_Id, Chat_Record::sent);
    if (!std::erase(attempts, attempt)) return;
    Cache::on_Their_Way.erase(attempt->connect_Id);
    if (outcome != Outcome::success) Cache::Message__State(attempt->uid, attempt->connect_Id, Chat_Record::fail);
    if (attempt->done) attempt->done(outcome);
}

void Send(const Chat_Record& said, Attempt begun) {
    const auto attempt = attempts.emplace_back(std::make_shared<Attempt>(std::move(begun)));
    Cache::on_Their_Way.insert(said.connect_Id);
    const std::string& me = Global.account.user_Id;
    const std::string path = Path__User(attempt->uid, "message/" + said.time + said.connect_Id + "-" + me);
    const auto post = Account_Post::Set(path, {{"uid", me}, {"content", said.content}});
    Account_Session::Call(post, [attempt](const Account_Reply& reply) {
        constexpr auto& text = text_Row.network.account.message.chat;
        const bool first = attempt->done != nullptr;
        if (first && reply.status == 404) Account_News::Notice(attempt->uid, text.no_User);
        if (first && reply.status == 409) {
            // The notice says it, and there is nothing to try again.
            Cache::Message__State(attempt->uid, attempt->connect_Id, Chat_Record::sent);
            Account_News::Notice(attempt->uid, text.not_Friend);
        }
        Finish(attempt, reply.Means({{404, Outcome::no_User}}));
    });
}

}  // namespace

bool _Cloudnest::Database__Message__Send(const std::string& Uid, const std::string& Content, Done done) {
    const Chat_Record said{.time = Time__Now(),
                           .content = Text__Clean(Content, User::message_Limit),
                           .state = Chat_Record::ready,
                           .connect_Id = Connect_Id()};
    if (said.content.empty() || !Cache::Message__Add(Uid, {said})) {
        done(Outcome::fail);
        return false;
    }
    Send(said, {Uid, said.connect_Id, std::move(done)});
    return true;
}

void _Cloudnest::Database__Message__Retry(const std::string& Uid, const std::string& Connect_Id) {
    for (const Chat_Record& said : Cache::Messages(Uid)) {
        if (said.connect_Id != Connect_Id || said.state != Chat_Record::fail) continue;
        ++Cache::changes;
        return Send(said, {Uid, Connect_Id});
    }
}

void Account_Outbox::_Update() {
    for (const auto& attempt : std::vector(attempts))
        if (Timers::Term_Timer(attempt->timer, patience, /*Loop_=*/false) ||
            attempt->session != Account_Session::number)
            Finish(attempt, Outcome::no_Answer);
}
