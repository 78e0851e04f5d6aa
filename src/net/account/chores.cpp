#include "net/account/chores.h"

#include <chrono>
#include <deque>

#include "net/account/session.h"

namespace {

using Steady = std::chrono::steady_clock;  // the service's limit knows nothing of frames

// So many calls may go out at once, and so many a second after that. The last few are kept for the urgent ones.
constexpr float burst = 40, per_Second = 1.5f, reserve = 10;
constexpr float breather = 10;  // seconds, when it was too much all the same
float allowance = burst;
Steady::time_point counted = Steady::now();

struct Chore {
    Account_Post post;
    std::vector<Account_Post::Then> thens;
};
struct Chores {
    int session = -1;
    std::deque<Chore> soon, later;
    bool busy = false;
};

Chores& chores() {
    static Chores all;
    if (all.session != Account_Session::number) all = {Account_Session::number};
    return all;
}

void Note(std::deque<Chore>& line, const Account_Post& post, Account_Post::Then then) {
    auto chore = std::ranges::find(line, post, &Chore::post);
    if (chore == line.end()) chore = line.insert(chore, {post});
    if (then) chore->thens.push_back(std::move(then));
    Account_Chores::_Update();
}

void Finish(const Chore& chore, const Account_Reply& reply) {
    Chores& all = chores();
    all.busy = false;
    if (reply.status == 429) {
        allowance = -per_Second * breather;
        return all.soon.push_front(chore);
    }
    std::vector<Chore> ended{chore};
    if (reply.status == 0) {
        for (auto* line : {&all.soon, &all.later}) {
            ended.insert(ended.end(), line->begin(), line->end());
            line->clear();
        }
    }
    for (const Chore& one : ended)
        for (const auto& then : one.thens) then(reply);
    Account_Chores::_Update();
}

}  // namespace

void Account_Chores::Soon(Account_Post post, Account_Post::Then then) { Note(chores().soon, post, then); }
void Account_Chores::Later(Account_Post post, Account_Post::Then then) { Note(chores().later, post, then); }
int Account_Chores::Count() { return chores().soon.size() + chores().later.size() + chores().busy; }

void Account_Chores::_Update() {
    Chores& all = chores();
    auto& line = all.soon.empty() ? all.later : all.soon;
    if (all.busy || line.empty()) return;
    const auto now = Steady::now();
    const std::chrono::duration<float> passed = now - std::exchange(counted, now);
    allowance = std::min(burst, allowance + passed.count() * per_Second);
    if (allowance < (all.soon.empty() ? reserve : 1)) return;
    --allowance;
    all.busy = true;
    const Chore chore = std::move(line.front());
    line.pop_front();
    Account_Session::Call(chore.post, [chore](const Account_Reply& reply) { Finish(chore, reply); });
}
