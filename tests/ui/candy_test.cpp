/*
 * Checks that candy, the goods paid with it and the settings database stay in step, even when a
 * write fails. Purchases go the player's way, from Buy::Ask through a tap on the view's button,
 * and the tests then compare the values in memory with those read back by store_int. Failures are
 * provoked from outside, by a locked database or by a folder where a file should go.
 */
#include <sqlite3.h>

#include <climits>

#include "core/path.h"
#include "tests/ui/fixture.h"
#include "ui/candy/buy_view.h"
#include "ui/candy/currency.h"
#include "ui/kit/menu.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& state = _State.option.unlock.tile;
int& candy = Global.currency.candy;

struct Candy : In_World {
    int bought = 0;

    void buy(Offer offer) {
        UI__Menu::Open(state.menu, {.candy = true});
        offer.page = state.menu;
        offer.question = state._all.confirm;
        offer.not_Enough = state._all.candy_Not_Enough;
        offer.progress = state._all.progress;
        // Counts completed purchases, so a failed one can be told from one that merely left the
        // numbers alone.
        offer.bought = [this] { ++bought; };
        Buy::Ask(offer);
        tap(live<Buy_View>->button);
        wait(0.2f);
    }
};

// Somebody else writes to the settings, so that the game cannot.
struct Store_Busy {
    sqlite3* other = nullptr;
    Store_Busy() {
        sqlite3_open((ability().data + "/settings.db").c_str(), &other);
        // IMMEDIATE takes SQLite's write lock at once instead of at the first write; the game's
        // own connection can then not write until this one is closed, which rolls the transaction
        // back.
        sqlite3_exec(other, "BEGIN IMMEDIATE", nullptr, nullptr, nullptr);
    }
    ~Store_Busy() { sqlite3_close(other); }
};

}  // namespace

TEST_F(Candy, NeverRunsBelowZeroOrOver) {
    ASSERT_TRUE(Currency::Change(30));
    EXPECT_FALSE(Currency::Change(-31));
    EXPECT_TRUE(Currency::Change(-30));
    EXPECT_EQ(store_int("Candy"), 0);
    // The sum would pass INT_MAX by 3, so it stops at the limit and the change still counts as
    // done.
    ASSERT_TRUE(Currency::Change(INT_MAX - 7) && Currency::Change(10));
    EXPECT_EQ(store_int("Candy"), INT_MAX);
}

TEST_F(Candy, IsStoredWithWhatItWasFor) {
    // When the accompanying write reports false, the candy is not stored either.
    EXPECT_FALSE(Currency::Change(10, {.with = [] { return false; }}));
    EXPECT_EQ(store_int("Candy"), 0);
    ASSERT_TRUE(Currency::Change(1));

    int& slots = Global._data.slot_Number;
    {
        const Store_Busy busy;
        buy({.slots = &slots, .slot_Price = 1});
    }
    EXPECT_EQ(std::tuple(candy, slots, bought), std::tuple(1, 10, 0));
    buy({.slots = &slots, .slot_Price = 1});
    EXPECT_EQ(std::tuple(candy, slots, bought), std::tuple(0, 11, 1));
    EXPECT_EQ(store_int("Data_Slot_Number"), 11);
    buy({.slots = &slots, .slot_Price = 1});
    EXPECT_EQ(Main.state, state._all.candy_Not_Enough);
}

TEST_F(Candy, PaysOnlyForWhatWasWritten) {
    std::vector<Ware> flags;
    for (int id = first_of(_Tile::id.fantasy.flag); flags.size() < 250; ++id)
        if (_Unlock::Price({Ware::tile, id}) == 1) flags.push_back({Ware::tile, id});
    ASSERT_TRUE(Currency::Change(250));
    const std::string name(_Tile.tiles[flags[130].id].data_Name);
    // A folder under the file name of flag 130 makes that write fail. Flags 0 to 129 are owned by
    // then and paid at 1 each, which leaves 250 - 130 = 120.
    ASSERT_TRUE(folder_make(_Path.local._unlock.tile + "/" + name + ".txt"));
    buy({.wares = flags});
    EXPECT_EQ(Main.state, state.menu);
    EXPECT_EQ(std::ranges::count_if(flags, _Unlock::Term__Owned), 130);
    EXPECT_EQ(store_int("Candy"), 120);
}
