/*
 * Drives the account pages with taps, waits and frames, then reads back the texts on screen, the
 * page state and the global account. Two tests check who gets to see an e-mail address, two check
 * when an edited portrait reaches Global.account. Every test starts logged in. The portrait tests
 * read the stored portrait before they open the editor, because that earlier string is what they
 * compare with.
 */
#include "engine/describe.h"
#include "net/guest_manager.h"
#include "player/manager.h"
#include "progress/unlock.h"
#include "tests/ui/fixture.h"
#include "ui/account/detail.h"
#include "ui/account/my_account.h"
#include "ui/candy/currency.h"
#include "ui/kit/paged_grid.h"
#include "ui/rooms/menus.h"

namespace {

struct Profile_Pages : In_World {
    static constexpr auto& state = _State.network.account.my_Account.detail;
    static constexpr Vec2 buy{30, -20}, ok{-62, -39};

    Profile_Pages() { Global.account.logined = true; }

    // Runs a frame before it looks, so that a page opened just before has its texts; a part of a
    // shown text is enough for a match.
    static bool shows(std::string_view words) {
        frame();
        return std::ranges::any_of(shown_texts(),
                                   [&](const Shown_Text& one) { return one.text.find(words) != one.text.npos; });
    }
    static void tap_slot(int slot) { tap(live<Paged_Grid>->slots[slot].obj); }
};

TEST_F(Profile_Pages, OnlyARequestShowsAStrangerTheAddressThatIsForFriends) {
    using enum User_Detail::Whose;
    // friend_ tells the viewers apart: a requester sees the address, but found, blocked and guest
    // do not. hide shuts out the requester too, yet never the owner.
    const struct {
        User_Detail::Whose whose;
        int privacy;
        bool shown;
    } cases[] = {{found, Profile::public_, true},     {found, Profile::friend_, false},
                 {blocked, Profile::friend_, false},  {guest, Profile::friend_, false},
                 {requester, Profile::friend_, true}, {requester, Profile::hide, false},
                 {own, Profile::hide, true}};
    for (const auto [whose, privacy, shown] : cases) {
        User user{.uid = std::string(32, 'a'), .email = "mo@example.org"};
        user.privacy.email = privacy;
        User_Detail::Open(state.main, whose, user, {}, 2);
        EXPECT_EQ(shows(user.email), shown) << whose << " " << privacy;
        // Either the address or the word Hidden stands on the page, not both and not neither.
        EXPECT_NE(shows("Hidden"), shown) << whose << " " << privacy;
    }
}

TEST_F(Profile_Pages, NobodyPutsOnAFriendsAddress) {
    auto stranger = Guest__Manager::Snapshot::Of(*mag->player);
    stranger.name = "7";
    mag->guest->Add(stranger);
    *mag->guest->Account("7") = {
        .logined = true, .uid = std::string(32, 'a'), .email = "zoe@example.org", .date_Register = "20260509120000"};
    Network__Multiplayer__Guest__Profile::select = "7";
    Network__Account__Add_Friend::Input__Guest();
    EXPECT_TRUE(shows("Email: Hidden"));
    // The callback is empty because the returned User is what counts: its address is already
    // blank, while the register time still comes through.
    const User shown = Network__Multiplayer__Guest__Detail::Guest([](const User&) {});
    EXPECT_EQ(shown.email, "");
    EXPECT_EQ(shown.register_Time, "20260509120000") << "also to who has no account to ask the service with";
}

TEST_F(Profile_Pages, ABoughtHatIsOwnedAtOnceAndWornOnOkAlsoAfterAVisitToTheCandy) {
    Currency::Change(2);
    const std::string stored = Global.account.portrait;
    Network__Account__My_Account__Portrait_Edit::_Start();
    tap(live<Paged_Grid>->arrows[1]);
    tap_slot(6);
    // Read before the tap, since the same id is needed later for the ownership and for the hat
    // part of the portrait.
    const Ware hat{_Dressing::_type.hat, live<Paged_Grid>->Id(0)};
    tap_slot(0);
    ASSERT_EQ(Main.state, state.edit_Portrait.buy);
    wait(1);
    tap(buy);
    EXPECT_TRUE(_Unlock::Term__Owned(hat));
    EXPECT_EQ(Global.currency.candy, 0);
    // Buying makes the hat owned but leaves the stored portrait alone; the hat is found in it
    // after the tap on ok.
    EXPECT_EQ(Global.account.portrait, stored);

    tap(UI__Currency::button_Obj);
    ASSERT_NE(Main.state, state.edit_Portrait.edit);
    escape();
    EXPECT_TRUE(live<Paged_Grid>->open);
    tap(ok);
    EXPECT_EQ(Main.state, state.main);
    EXPECT_EQ(_Portrait::String_To_Id(Global.account.portrait)[_Portrait::_type.hat], hat.id);
    EXPECT_EQ(store_int("Task_Completed_Portrait"), 1);

    Network__Account__My_Account__Portrait_Edit::_Start();
    escape();
    EXPECT_EQ(Main.state, state.main) << "nothing has changed, so there is nothing to wait for";
}

TEST_F(Profile_Pages, APortraitIsKeptThoughTheServiceEndsTheSession) {
    const std::string before = Global.account.portrait;
    Network__Account__My_Account__Portrait_Edit::_Start();
    tap_slot(1);
    wait(5);  // since the last one was kept
    // With logined gone, the next frame has to leave the editor for the offline page. The tapped
    // change must be in the account by then, although ok was not tapped.
    Global.account.logined = false;
    frame();
    EXPECT_EQ(Main.state, _State.network.account.offline);
    EXPECT_NE(Global.account.portrait, before);
}

}  // namespace
