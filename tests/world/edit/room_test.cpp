/*
 * Puts the player into a rehearsed room as host or guest and checks what his empty hand, his
 * eraser and a held key do there. be() sets the role directly, without a real join, and stroke()
 * swipes over the same small scene each time and reports what is left of it, which makes results
 * comparable between roles. asked() shows whether the game sent a request instead of changing the
 * world itself. The toolbar and the multiplayer settings are global, so the tests set those they
 * depend on before each stroke.
 */
#include "engine/describe.h"
#include "engine/rooms.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/protocol/message.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "tests/ui/fixture.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/menu.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

using Bar = UI__Gameplay__Toolbar;
constexpr int stone = _Tile::id.nature.element.land.plane.stone;

// What the player's hands do in a room, where nobody can undo it.
struct In_Room : In_World {
    enum Role { alone, host, guest };

    In_Room() { rooms_rehearse(true); }
    ~In_Room() override {
        protocol::Forget();
        rooms_rehearse(false);
    }

    static void be(Role role) {
        constexpr decltype(Network__Multiplayer::state) states[] = {
            Network__Multiplayer::single, Network__Multiplayer::server, Network__Multiplayer::client};
        if (!mag->guest->Find("bo")) mag->guest->Add({.name = "bo", .position = {700, 800}});
        // Role serves as the index, so its order and that of states have to agree. The guest bo is
        // added once and found again on later calls.
        mag->multi->state = states[role];
    }
    static std::size_t asked(int number) {
        // A call counts if its text begins with the number as one byte, whatever follows it.
        return std::ranges::count_if(rooms_called(),
                                     [=](const Room_Call& call) { return call.text.starts_with(char(number)); });
    }

    // Two blocks and a ball beside the player, and a finger that goes over them. What is left of them is told.
    static std::string stroke() {
        // Blocks and ball are put back if an earlier stroke took them, so each stroke meets the
        // same scene.
        for (const int x : {52, 53}) Tile__Change::Add(x, 50, stone);
        if (mag->objects->kinds[ball].empty()) mag->objects->Add(ball, {54, 50});
        wait(0.1f);
        press({32, 2});
        wait(0.5f);
        move({64, 2});
        wait(0.1f);
        release();
        // Two blocks, then the ball: "##o" means that nothing was cleared, "..." that everything
        // was.
        std::string left;
        for (const int x : {52, 53}) left += mag->tile->Id_(x, 50, _Tile.tiles[stone].depth) ? '#' : '.';
        return left + (mag->objects->kinds[ball].empty() ? "." : "o");
    }
    static constexpr int ball = first_of(_Objects::id._object.ball);
};

TEST_F(In_Room, AnEmptyHandClearsNothingAndIsNotRefused) {
    // No slot chosen and a chosen slot with nothing in it both count as an empty hand; the line
    // below empties the slots to make 2 such a slot.
    constexpr int none = Toolbar_Slot{}.id._null, empty_Slot = 2;
    Bar::slots = {};
    for (const int chosen : {none, empty_Slot}) {
        for (const Role role : {host, guest})
            for (const bool allowed : {true, false}) {
                be(role);
                mag->multi->building = Global.multiplayer.setting.allow__Build = allowed;
                Bar::slot.id.select = chosen;
                const auto texts = shown_texts().size();
                rooms_called();
                EXPECT_EQ(stroke(), "##o") << role << allowed;
                EXPECT_EQ(asked(code.client.tile.clear.request) + asked(code.server.client.tile.clear), 0u);
                // A refusal would add a text to the screen; whether building is allowed or not,
                // none may come.
                EXPECT_EQ(shown_texts().size(), texts) << role << allowed;
            }
        be(alone);
        // Alone, the same empty hand does clear both blocks and the ball.
        EXPECT_EQ(stroke(), "...");
    }
}

TEST_F(In_Room, AGuestsGameMayStillAskToClearACell) {
    be(host);
    mag->multi->_name.clients = {"bo"};
    Payload_Writer cell;
    for (const int field : {52, 50, 1}) cell.Put(field);
    for (const bool allowed : {false, true}) {
        Global.multiplayer.setting.allow__Build = allowed;
        Tile__Change::Add(52, 50, stone);
        // Comes in as a message from bo, number first and cell after it. The host's allow__Build
        // decides: the stone stays in the first round and goes in the second.
        protocol::Receive("bo", false, char(code.client.tile.clear.request) + cell.text);
        EXPECT_EQ(mag->tile->Origin_Id(52, 50, _Tile.tiles[stone].depth), allowed ? 0 : stone);
    }
}

TEST_F(In_Room, WhoWantsToClearTakesTheEraser) {
    be(host);
    Bar::slot.id.select = Bar::slot.id.eraser;
    EXPECT_EQ(stroke(), "..o");

    be(guest);
    rooms_called();
    EXPECT_EQ(stroke(), "##o");  // until the host answers
    // One request for each of the two blocks; the guest's own world does not change yet.
    EXPECT_EQ(asked(code.client.tile.remove.request), 2u);
    mag->multi->building = false;
    const auto texts = shown_texts().size();
    stroke();
    EXPECT_GT(shown_texts().size(), texts);
}

// He runs on, and what he builds with stays in his hand; the eraser is there again when the room is over.
TEST_F(In_Room, WhoRunsLetsGoOfTheEraserOnly) {
    const auto run = [] {
        // With the timer at 0, 100 updates without a touch in between are enough to let go of the
        // eraser.
        Bar::_slot_Disable.timer = 0;
        for (int i = 0; i < 100; ++i) Bar::Slot__Disable__Update();
    };
    Bar::Set(1, {stone, ""});
    be(host);
    run();
    EXPECT_EQ(Bar::slot.id.select, 1);

    for (const bool leaves : {true, false}) {
        Bar::slot.id.select = Bar::slot.id.eraser;
        be(host);
        // Ten rounds of 60 are 600 updates, far more than the 100 in run(), but the Input after
        // each 60 makes the wait start afresh, so the eraser stays.
        for (int i = 0; i < 10; ++i) {
            for (int j = 0; j < 60; ++j) Bar::Slot__Disable__Update();
            Tile__Change::Input(Spot(50, 60).middle());
        }
        EXPECT_EQ(Bar::slot.id.select, Bar::slot.id.eraser) << "he clears as he goes";
        run();
        EXPECT_EQ(Bar::slot.id.select, Bar::slot.id._null);
        // Leaving and being cut off are different ways out of the room, and both have to give the
        // eraser back.
        if (leaves) mag->multi->Leave(UI__Menu::Close);
        else mag->multi->Cut_Off(Network__Multiplayer::Ending::idle);
        wait(1.2f);
        EXPECT_FALSE(mag->multi->Term());
        EXPECT_EQ(Bar::slot.id.select, Bar::slot.id.eraser) << leaves;
    }
}

// A room goes on behind a page, and so does what its player does.
TEST_F(In_Room, AKeyIsHeldWhileAPageCloses) {
    const auto right = [](Uint32 type) { send({.key = {.type = type, .keysym = {SDL_SCANCODE_RIGHT, SDLK_RIGHT}}}); };
    for (const Role role : {host, guest}) {
        be(role);
        // The key goes down once and comes up only after the page has closed, so a run at the end
        // means that the press outlasted the page.
        right(SDL_KEYDOWN);
        wait(0.3f);
        tap(UI__Gameplay::button_Menu_Obj);
        wait(0.3f);
        ASSERT_NE(Main.state, _State.gameplay.active);
        escape();
        ASSERT_EQ(Main.state, _State.gameplay.active);
        wait(0.1f);
        EXPECT_EQ(mag->player->state, _id.run.standard) << role;
        // Let go and given time, so that the next role does not start with the key still down.
        right(SDL_KEYUP);
        wait(0.5f);
    }
}

}  // namespace
