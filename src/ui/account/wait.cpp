/*
 * Holds the screen while the server is asked something, and turns its answer into a message or the
 * caller's next step. Begin takes over the state and returns the function that the request calls
 * with its outcome. Whichever comes first, the answer or the end of the time, closes the wait and
 * runs the plan's `done`; if that returns false, a failure is told.
 */
#include "ui/account/wait.h"

#include "core/main.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "ui/kit/ask.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"

namespace {

constexpr float time_Out = 10;
constexpr auto& connect_Text = text_Row.network.common.connect;

struct Waiting : MyBehaviour {
    Account_Wait::Plan plan;
    int state_Before = 0;
    float timer = 0;

    void End();
    void Finish(Outcome, int Title, int Content);
    void Answered(Outcome);
    void _Update();
};

void Waiting::End() {
    obj.destroy();
    UI__Message::Disable(state_Before, /*Menu=*/true);
}

// The plan is moved out first, because End destroys the object that holds it. The old state is
// back before `done` runs, so `done` may open a page of its own. A negative title keeps a failure
// silent.
void Waiting::Finish(Outcome outcome, int Title, int Content) {
    const Account_Wait::Plan ended = std::move(plan);
    End();
    if (!ended.done(outcome) && Title >= 0) tell(ended.failed, Title, Content);
}

// A reason known to Why replaces the plan's content. So too_Often keeps the plan's title but gets
// its own words, while `wrong` gets both from the plan.
void Waiting::Answered(Outcome outcome) {
    const bool distrusted = outcome == Outcome::untrusted || outcome == Outcome::expired;
    const int title = outcome == Outcome::no_Answer ? connect_Text.timeout.title
                      : distrusted                  ? connect_Text.fail.title
                                                    : plan.fail.title;
    const int why = Account_Wait::Why(outcome);
    Finish(outcome, title, why >= 0 ? why : plan.fail.content);
}

void Waiting::_Update() {
    if (plan.progress >= 0) UI__Loading::Flower__Run();
    if (plan.update) plan.update();
    // Stays last, as Finish destroys this object.
    if (Term_Timer(timer, time_Out, /*Loop_=*/false))
        Finish(Outcome::no_Answer, connect_Text.timeout.title, connect_Text.timeout.content);
}

// Taken by value: the function may lie in the plan that End destroys. `done` is not called.
void Give_Up(const std::function<void()> Then) {
    live<Waiting>->End();
    Then();
}

const Screen waiting{.state = -1, .update = [] { live<Waiting>->_Update(); }, .outside = stays};
// Used when the plan has a way back; without one the player has to wait for the answer or the end
// of the time.
const Screen waiting_Openly = menu_screen({
    .state = -1,
    .update = waiting.update,
    .outside = [] { Give_Up(UI__Menu::Close); },
    .back = [] { Give_Up(live<Waiting>->plan.back); },
});

}  // namespace

_Cloudnest::Done Account_Wait::Begin(Plan plan) {
    live<Waiting>.obj.destroy();
    auto& wait = page<Waiting>(camera(Layer::ui).obj);
    // Read before the state changes, since End restores it.
    wait.state_Before = Main.state;
    Main.State__Set(plan.state);
    screen_lend(plan.state, plan.back ? waiting_Openly : waiting, wait.obj);
    if (plan.progress >= 0) {
        UI__Message::Progress(wording(plan.progress), /*Close=*/false);
        UI__Loading::Progress__New(0);
    }
    // Moved last, because the lines above still read the plan.
    wait.plan = std::move(plan);
    // Something else may have taken the screen meanwhile, such as the end of a room.
    return [own = live<Waiting>](Outcome outcome) {
        // The handle belongs to this wait, so a late answer is not given to a newer one. If
        // another screen has taken over, the wait goes without End, which would set the old state
        // over it, and `done` is not called.
        if (own && Main.state == own->plan.state) own->Answered(outcome);
        else own.obj.destroy();
    };
}

bool Account_Wait::Term__Waiting() { return live<Waiting> && Main.state == live<Waiting>->plan.state; }

// -1 means there is no special reason, and the caller's own text applies.
int Account_Wait::Why(Outcome outcome) {
    constexpr auto& server = text_Row.network.single.menu._multiplayer.create.message;
    switch (outcome) {
        case Outcome::no_Answer: return server.no_Answer;
        case Outcome::untrusted: return server.untrusted;
        case Outcome::expired: return server.expired;
        case Outcome::too_Often: return text_Row.network.account.common.too_Often;
        case Outcome::no_User: return text_Row.network.account.message.chat.no_User;
        default: return -1;
    }
}

// True means the player was told and the caller must stop. This only checks; callers record the
// action themselves.
bool Account_Wait::Try_Refuse(Network__Account__Manager::Security id, int Note) {
    if (!mag->account->Term__Security(id)) return false;
    UI__Note::_Start(wording(Note), UI__Note::_time._short);
    return true;
}
