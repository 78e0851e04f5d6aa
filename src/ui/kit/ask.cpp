/*
 * Lays a question or a message over whatever is open and runs the caller's function after a Yes.
 * One Over_Page at a time holds the answer's function, the outside touch and the tick, and the two
 * shared screens find it through live. ask has to come before ask_box, which adds to the page ask
 * has made.
 */
#include "ui/kit/ask.h"

#include "ui/kit/dialog.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"

namespace {

struct Over_Page {
    Obj obj;
    std::function<void()> then;
    bool* ticked = nullptr;
    Touch_Beside outside = stays;
};

void No() {
    UI__Message::Back();
    live<Over_Page>.obj.destroy();
}

void Yes() {
    // Taken out first, because No destroys the page that owns it. It runs last, so it can open a
    // question of its own.
    const auto then = std::move(live<Over_Page>->then);
    No();
    if (then) then();
}

void Input__Outside() {
    // Copied before the page goes. Without a function, a touch outside does nothing.
    const Touch_Beside outside = live<Over_Page>->outside;
    if (!outside) return;
    live<Over_Page>.obj.destroy();
    outside();
}

constexpr int beside_Yes = UI__Message__Prefab::_common.button._id.yes;

void Tick() { UI__Message::Check_Box__Toggle(beside_Yes, *live<Over_Page>->ticked); }

const Screen question = question_screen(-1, {.yes = Yes, .back = No, .outside = Input__Outside, .check_Box = Tick});
const Screen message = message_screen(-1, Yes, stays);

void Lay_Over(int S, const Screen& screen, std::function<void()> Then) {
    // An earlier question is dropped without running its function.
    live<Over_Page>.obj.destroy();
    auto& over = page<Over_Page>(camera(Layer::ui).obj);
    over.then = std::move(Then);
    screen_lend(S, screen, over.obj);
}

}  // namespace

void ask(int S, int Title, int Content, std::function<void()> yes, Touch_Beside outside) {
    Lay_Over(S, question, std::move(yes));
    live<Over_Page>->outside = outside;
    UI__Message::Confirm(S, wording(Title), wording(Content));
}

void ask_box(int Text, bool& ticked) {
    // Only the address is kept and each tick writes through it, so the caller's bool must outlive
    // the question.
    live<Over_Page>->ticked = &ticked;
    live<UI__Message__Prefab>->Check_Box(beside_Yes, ticked, ticked);
    live<UI__Message__Prefab>->Check_Box__Text(beside_Yes, wording(Text));
}

void tell(int S, int Title, int Content, std::function<void()> then) {
    Lay_Over(S, message, std::move(then));
    UI__Message::OK(S, wording(Title), wording(Content));
}
