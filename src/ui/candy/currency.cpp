/*
 * Stores a change of the balance first and only then has the counter show it, so Init must have
 * built the counter by then.
 */
#include "ui/candy/currency.h"

#include <climits>

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "engine/store_batch.h"
#include "ui/candy/counter.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

bool Currency::Change(int V, const How& how) {
    if (V < 0 && !Term__Enough(-V)) return false;
    int& candy = Global.currency.candy;
    // Added in 64 bits and capped, so that a gain near the top ends at INT_MAX instead of
    // overflowing.
    const int before = candy, after = std::min<std::int64_t>(std::int64_t{before} + V, INT_MAX);
    // If either save fails, the balance in memory goes back too; a field that `with` has changed
    // is for its caller to restore.
    if (!store_batch([&] { return Global::Save(candy, after) && (!how.with || how.with()); })) {
        candy = before;
        UI__Note::_Start(wording(text_Row.trade.not_Saved));
        return false;
    }
    // Count must not get two equal numbers. What `with` stores has been kept all the same.
    if (after == before) return true;
    live<Candy_Counter>->Count(before, after);
    if (how.drop) live<Candy_Counter>->Drop(-V);
    if (!how.silent) mag->sound->Shop();
    return true;
}

void UI__Currency::Init() { button_Obj = Candy_Counter::Build().button; }
void UI__Currency::_Update() { live<Candy_Counter>->_Update(); }
void UI__Currency::Enable() { live<Candy_Counter>->Pin(true); }
void UI__Currency::Disable() { live<Candy_Counter>->Pin(false); }
