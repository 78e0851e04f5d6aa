/*
 * Checks the account form and the wait for an answer at the points where input or replies come at
 * a bad time. The form hands the typed text to next, which stores it in entered, while
 * Account_Wait::Begin returns the function through which the answer is given.
 */
#include "engine/input.h"
#include "tests/ui/fixture.h"
#include "text/text_ids.h"
#include "ui/account/form.h"
#include "ui/account/wait.h"
#include "ui/kit/menu.h"

namespace {

constexpr auto& state = _State.network.account.login;
constexpr auto& text = text_Row.network.account.login;

struct Forms : In_World {
    std::string entered;
    void open_form() {
        Account_Form::Open({.state = state.password,
                            .title = text.title,
                            .button = text.title,
                            .rows = {Account_Form::Password()},
                            .next = [this](const std::string& typed) { entered = typed; },
                            .back = UI__Menu::Close});
    }
};

TEST_F(Forms, TypingOutlastsALostWindowButNotItsPage) {
    open_form();
    type("marz");
    lose_Window();
    // The space is dropped, so both parts join to "marzipan". Losing the window must not end the
    // typing, and a return key that merely repeats must not submit it.
    type("i pan");
    send({.key = {.type = SDL_KEYDOWN, .repeat = 1, .keysym = {SDL_SCANCODE_RETURN, SDLK_RETURN}}});
    EXPECT_EQ(entered, "");
    enter();
    EXPECT_EQ(entered, "marzipan");

    type("secret");
    UI__Menu::Close();  // not by one of the page's own ways
    // The form gets one frame to notice that its page is gone; the secret must then be out of the
    // typing buffer too.
    frame();
    EXPECT_EQ(typing().state, Typing::off);
    EXPECT_EQ(typing().text, "");
}

TEST_F(Forms, ALateAnswerIsNotTakenForThatOfTheNextWait) {
    open_form();
    std::vector<Outcome> told;
    const Account_Wait::Plan plan{.state = state._login.connect,
                                  .progress = text.logging_In,
                                  .failed = state._login.fail,
                                  .done = [&](Outcome outcome) {
                                      told.push_back(outcome);
                                      return true;
                                  }};
    const auto first = Account_Wait::Begin(plan);
    // Long enough for the first wait to give up and report no_Answer. Its late success must then
    // neither end the second wait nor reach done.
    wait(10.1f);
    const auto second = Account_Wait::Begin(plan);
    first(Outcome::success);
    EXPECT_EQ(Main.state, plan.state);
    second(Outcome::wrong);
    EXPECT_EQ(told, (std::vector{Outcome::no_Answer, Outcome::wrong}));
}

}  // namespace
