#include "ui/account/card.h"

#include "core/screen.h"
#include "engine/branch.h"
#include "engine/input.h"
#include "net/account/cache.h"
#include "ui/kit/menu.h"
#include "ui/kit/wording.h"

namespace {

void Back() { live<User_Card>->plan.back(); }

void Update() {
    if (live<User_Card>->changes_Seen != Account_Cache::changes) User_Card::Refresh();
    else if (const auto enter = live<User_Card>->plan.enter; enter && input()[Key::enter].start) enter();
}

void Input__Touch(User_Card& card, int I) {
    const User_Card::Action action = card.actions[I];  // it may fill the page anew
    action();
}

const Screen screen = menu_screen(
    {.state = -1, .update = Update, .taps = {{&User_Card::touches, Input__Touch}}, .outside = closes, .back = Back});

}  // namespace

void User_Card::Open(Plan plan) {
    if (plan.stands && !plan.stands()) return plan.back();
    const Obj root = UI__Menu::Open(plan.state, {.title = wording(plan.title), .back = true});
    auto& card = page<User_Card>(root, {.y = -8});
    screen_lend(plan.state, screen, card.obj);
    card.plan = std::move(plan);
    card.shown = object(card.obj);
    Refresh();
}

void User_Card::Refresh() {
    User_Card& card = *live<User_Card>;
    if (card.plan.stands && !card.plan.stands()) return Back();
    prune(card.shown);
    card.touches.clear();
    card.actions.clear();
    card.plan.fill(card);
    // Not before: filling may write, and on a full disk it would do so again in every frame.
    card.changes_Seen = Account_Cache::changes;
}

void User_Card::Touch(Obj touched, Action action) {
    touches.push_back(touched);
    actions.push_back(std::move(action));
}
