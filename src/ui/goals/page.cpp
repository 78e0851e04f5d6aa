/*
 * Runs the page of the current goal: it pays out a goal that is reached, or swaps one that is not
 * for a price in candy. A swap is made at once, but _Update shows it over half a second. _Start
 * and Close are a pair, as one hides the instrument and the other gives it back. Without enough
 * candy a question leads to the candy page, with _Start as the way back.
 */
#include "ui/goals/page.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "progress/goals/goals.h"
#include "ui/candy/currency.h"
#include "ui/candy/get_candy.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

using Self = UI__Menu__Explore;

static constexpr auto& state = _State.menu.explore;

void Self::_Start() {
    UI__Gameplay__Instrument::Hide();
    Goals::current.seen = true;
    page<Self>(UI__Menu::Open(state.main, {.title = wording(text_Row.explore.title), .candy = true})).Build();
}

static void Close() {
    UI__Menu::Close();
    UI__Gameplay__Instrument::Give_Back();
}

void Self::Bottom__Button__Input() {
    // The goal is collected only if the reward went through; after a failed change it stays as it
    // was.
    if (!Goals::current.reached || !Currency::Change(Goals::Reward(), {.with = Goals::Pay})) return;
    Goals::Collect();
    UI__Note::_Start(wording(text_Row.explore.completed), UI__Note::_time._short);
    Close();
}

void Self::Another__Input() {
    // change_Timer is 0 or more while a swap is being shown, so a second tap cannot pay twice.
    if (change_Timer >= 0 || Goals::current.reached) return;
    constexpr auto& lack = text_Row.trade.candy_Not_Enough;
    if (!Currency::Term__Enough(Goals::change_Price))
        return UI__Message::Candy_Not_Enough(state.candy_Not_Enough, wording(lack.title), wording(lack.content));
    if (!Currency::Change(-Goals::change_Price, {.silent = true, .drop = true})) return;
    Goals::Change();
    change_Timer = 0;
    mag->sound->Coin_Drop();
}

void Self::_Update() {
    constexpr float time = 0.5f;
    if (change_Timer < 0) return;
    // The new goal replaces the old at 0.25 s, in the one frame that crosses the middle, say from
    // 0.24 to 0.26.
    const bool was_Leaving = change_Timer < time / 2;
    change_Timer += frame_time();
    if (was_Leaving && change_Timer >= time / 2) Goal__Show();
    Change__Show(std::min(change_Timer / time, 1.f));
    if (change_Timer >= time) change_Timer = -1;
}

const Listed_Screen goal_page = menu_screen({
    .state = state.main,
    .update = [] { live<Self>->_Update(); },
    .taps = {{&Self::reward, &Self::Bottom__Button__Input},
             {&Self::another, &Self::Another__Input},
             candy_tap(Self::_Start)},
    .outside = Close,
    .back = Close,
});

const Listed_Screen goal_not_enough = [] {
    Screen made = question_screen(state.candy_Not_Enough,
                                  {.yes = [] { UI__Menu__Get_Candy::_Start(Self::_Start); }, .outside = Close});
    made.taps.push_back(candy_tap(Self::_Start));
    return made;
}();
