/*
 * Runs an offer from the question to the payment. Ask makes a Deal, which owns the offer, fixes
 * the prices and lends three screens: question, lack of candy, and progress. Pay checks the whole
 * price, then buys a slot or lets Write unlock the wares, in portions if there is a progress
 * state. Every way out goes through Deal__End, which takes the offer out before the Deal is
 * destroyed, so callbacks can safely start another one.
 */
#include "ui/candy/buy.h"

#include <numeric>

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "input/input_manager.h"
#include "ui/candy/buy_view.h"
#include "ui/candy/counter.h"
#include "ui/candy/currency.h"
#include "ui/candy/get_candy.h"
#include "ui/kit/dialog.h"
#include "ui/kit/effect.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

namespace {

using Dialog = UI__Message__Prefab;
// 250 wares take three frames: 100, 100 and 50.
constexpr int wares_Per_Frame = 100;

// The offer that stands. The dialogs' screens are lent for as long as it does.
struct Deal {
    Obj obj;
    Offer offer;
    std::vector<int> prices;  // of its wares when it was made: buying one may bring others, which still count
    int done = 0;             // wares that are written and paid for
    bool counter = false;     // the page shows it, too

    // From is included, To is not.
    int Price(int From, int To) const { return std::reduce(prices.begin() + From, prices.begin() + To); }
    // For a slot its own price counts, and the wares are left out.
    int Price() const { return offer.slots ? offer.slot_Price : Price(0, prices.size()); }
};

Deal& deal() { return *live<Deal>; }

// What the caller does next may make another offer.
Offer Deal__End() {
    Offer offer = std::move(deal().offer);
    // Puts the counter back to how the page had it before Ask.
    live<Candy_Counter>->Pin(deal().counter);
    deal().obj.destroy();
    return offer;
}

void Return() { UI__Menu::Message__Disable(Deal__End().page); }

void Refuse() { Deal__End().refused(); }

template <Touch_Beside Offer::*act>
void Outside() {
    // Without such a callback the touch does nothing and the offer stands.
    if (deal().offer.*act) (Deal__End().*act)();
}

void Finish(bool Any_Bought) {
    const Offer offer = Deal__End();
    UI__Message::Disable(offer.page, true);
    if (Any_Bought && offer.bought) offer.bought();
}

// The next wares are written, and only what is safe on disk is paid for.
void Write() {
    Deal& now = deal();
    const int all = now.offer.wares.size(), from = now.done;
    // Without a progress state all wares are written in one go.
    const int wanted = now.offer.progress < 0 ? all : std::min(wares_Per_Frame, all - from);
    const int written = _Unlock::Unlock(std::span(now.offer.wares).subspan(from, wanted));
    now.done += written;
    // Pays for this portion alone: with prices 5, 5 and 10 and only two written, 10 are taken.
    // Portions after the first are paid silently.
    const bool paid = Currency::Change(-now.Price(from, now.done), {.silent = from > 0});
    if (written < wanted) UI__Note::_Start(wording(text_Row.trade.not_Saved));
    // Ends on a failed write, a failed payment or the last ware. Otherwise the percentage is
    // shown, 40 after 100 of 250, and the progress screen calls Write again in the next frame.
    if (written < wanted || !paid || now.done == all) return Finish(now.done > 0);
    UI__Message::Info_Content(
        now.offer.progress,
        wording(text_Row.menu._unlock.processing) + "\n\n" + std::to_string(100 * now.done / all) + "%", false);
}

void Pay() {
    mag->input->is_Inputed = true;
    const Offer& offer = deal().offer;
    constexpr auto& lack = text_Row.trade.candy_Not_Enough;
    // The full price is checked before the first ware is written, not portion by portion.
    if (!Currency::Term__Enough(deal().Price()))
        UI__Message::Candy_Not_Enough(offer.not_Enough, wording(lack.title), wording(lack.content));
    else if (offer.slots) Finish(Currency::Change(-offer.slot_Price, *offer.slots, *offer.slots + 1));
    else Write();
}

void Ask__Again() {
    // The offer passes into a new Deal, which asks for the prices again.
    Buy::Ask(Deal__End());
    mag->sound->Tap();
}

void Get_Candy() {
    // The deal ends before the candy page opens; the offer waits in the callback, which reopens
    // the page and asks anew.
    UI__Menu__Get_Candy::_Start([offer = Deal__End()] {
        offer.reopen();
        Buy::Ask(offer);
    });
}

const Screen question{
    .update = [] { live<Buy_View>->Animation_Update(); },
    .taps = {{&UI__Currency::button_Obj, Get_Candy},
             {&Buy_View::button, Pay},
             {&Buy_View::no, Refuse},
             {&Dialog::button__Close__Root, Return}},
    .outside = Outside<&Offer::outside>,
    .back = Return,
};

const Screen not_Enough = [] {
    Screen made =
        question_screen(0, {.yes = Get_Candy, .back = Ask__Again, .outside = Outside<&Offer::outside_Not_Enough>});
    made.taps.emplace_back(&UI__Currency::button_Obj, Get_Candy);
    return made;
}();

const Screen progress{.update = Write, .outside = stays};

}  // namespace

void Buy::Ask(Offer offer) {
    Main.State__Set(offer.question);
    UI__Message::_Start(Dialog::_type.unlock);
    // Read before the currency display is enabled, and given back by Deal__End.
    const bool counter = live<Candy_Counter>->Term__Pinned();
    UI__Currency::Enable();
    live<Dialog>->Button__Close(true);

    // An offer that still stands is dropped without its callbacks, so that there is only one Deal.
    live<Deal>.obj.destroy();
    auto& made = page<Deal>(live<Dialog>->roots[Dialog::_type.unlock]);
    made.offer = std::move(offer);
    made.counter = counter;
    std::ranges::transform(made.offer.wares, std::back_inserter(made.prices), _Unlock::Price);
    live<Dialog>->yes = Buy_View::Build(made.obj, made.offer, made.Price()).button;
    // All three screens are tied to the Deal's object, and so end with it.
    screen_lend(made.offer.question, question, made.obj);
    screen_lend(made.offer.not_Enough, not_Enough, made.obj);
    screen_lend(made.offer.progress, progress, made.obj);
}

void Buy::Sparkle(Obj Slot) {
    live<UI__Effect>->_Set(UI__Effect::_id.unlock_Slot, Slot.in(live<UI__Effect>.obj));
    mag->sound->Tile__Add();
}
