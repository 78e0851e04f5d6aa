/*
 * Edits a small world by touches, strokes and direct changes, and checks tiles, states and
 * colliders afterwards, along with undo and redo. The fixture gives the few kinds in use the
 * depths, sizes and toggles that the tests count on, so a changed property there can shift results
 * in several tests. Tile__Change::Add lays out scenes, while touches, explosions and
 * Tile__Record::Set make the steps that Backward and Forward walk through. Timers and explosions
 * move on when a test calls their _Update itself.
 */
#include <gtest/gtest.h>

#include "tests/world/grid/fixture.h"
#include "ui/hud/gameplay_parts.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"

namespace {

constexpr auto& id = _Tile::id;
using record = Tile__Record::_states;
constexpr int front = _Tile::depth.front;

struct Edits : Small_World, testing::Test {
    Tile__Manager& tile = *mag->tile;
    const int small = id.block.cube.size_1.white, wide = id.block.cube.size_1.black, lamp = id.school.fan_Ceiling,
              trigger = id.factory.trigger;

    Edits() {
        // These share one depth, so a cell holds one of them at a time. The two wires get depths
        // of their own below and can lie in the same cell as a front tile.
        for (int one : {small, wide, lamp, trigger, id.factory.tnt.explosive.white}) kind(one).depth = front;
        kind(wide).size.width = 2;
        kind(id.factory.wire.red).depth = _Tile::depth.wire._1;
        kind(id.factory.wire.blue).depth = _Tile::depth.wire._2;
        kind(id.factory.tnt.explosive.white).interacts.set(_Tile::interact.explode);
        // The trigger becomes the sender and the lamp the receiver; a state.max of 1 leaves each
        // the states 0 and 1.
        auto& send = kind(trigger).toggle;
        send.editor = true;
        send.state.max = 1;
        send.send_Type = 1;
        auto& receive = kind(lamp).toggle;
        receive.editor = receive.receive._switch = true;
        receive.state.max = 1;
    }
    // As the player does it, with this tile in the hand.
    void touch(int x, int y, int tile) {
        // Change is not told which tile to place; it takes it from the selected toolbar slot, so
        // the slot has to be filled first.
        UI__Gameplay__Toolbar::slots[0].tile_id = tile;
        UI__Gameplay__Toolbar::slot.id.select = 0;
        const Spot pos(x, y);
        Tile__Change::Change(pos.place(), pos, false);
    }
    // Answers for covered cells as well: a wide tile at 3, 5 is also found at 4, 5. tiles() goes
    // by Id_ instead, which counts that tile once.
    int at(int x, int y, int d = front) { return tile.Origin_Id(x, y, d); }
    int tiles() {
        int count = 0;
        for (int x = 0; x < 20; ++x)
            for (int y = 0; y < 12; ++y)
                for (int d = 0; d < _Tile::depth.number; ++d) count += tile.Id_(x, y, d) > 0;
        return count;
    }
};

}

TEST_F(Edits, TouchesPlaceReplaceAndTakeBack) {
    touch(3, 5, small);
    touch(5, 5, small);
    touch(3, 5, wide);  // replaces
    EXPECT_EQ(at(4, 5), wide);
    touch(5, 5, wide);
    touch(4, 5, small);  // a cell of the first one is enough
    EXPECT_EQ(at(3, 5), 0);
    EXPECT_EQ(at(4, 5), small);
    touch(3, 5, wide);  // no room beside it
    EXPECT_EQ(at(3, 5), 0);
    touch(4, 5, small);  // the same again takes it away
    EXPECT_EQ(at(4, 5), 0);
    // Undoes the removal at 4, the small tile there, and the wide ones at 5 and 3. The touch that
    // found no room made no step, otherwise four would not reach back to the first two touches.
    for (int i = 0; i < 4; ++i) Tile__Record::Backward();
    EXPECT_EQ(at(3, 5), small);
    EXPECT_EQ(at(5, 5), small);
    EXPECT_EQ(at(4, 5), 0);
    // Nine is more than the four steps there are to redo; the surplus has to do nothing. One tile
    // remains, the wide one at 5, 5, which also covers 6, 5.
    for (int i = 0; i < 9; ++i) Tile__Record::Forward();
    EXPECT_EQ(tiles(), 1);
    EXPECT_EQ(at(6, 5), wide);
}

// It does to each new cell what the touch did, where that suits the cell.
TEST_F(Edits, AFingerThatStaysDownGoesOn) {
    // Presses on the first column, then gives every column three updates, so a finger that rests
    // on a cell must not undo its own work there. Returns cells 0 to 8 of the row: s for small, l
    // for lamp, a dot for empty and ? for anything else.
    const auto stroke = [&](int hand, std::vector<int> columns) {
        auto& slot = UI__Gameplay__Toolbar::slot.id;
        // A hand below 0 is itself the selection, as for the eraser and the empty hand; any other
        // is a tile and goes into slot 0.
        slot.select = hand < 0 ? hand : 0;
        if (hand >= 0) UI__Gameplay__Toolbar::slots[0].tile_id = hand;
        const auto world = [](int x) { return Vec2{x * 16 + 8.f, 5 * 16 + 8.f}; };
        Tile__Change::Input(world(columns[0]));
        for (const int x : columns)
            for (int frame = 0; frame < 3; ++frame) Tile__Paint::_Update(world(x));
        std::string row;
        for (int x = 0; x < 9; ++x) row += at(x, 5) == small ? 's' : at(x, 5) == lamp ? 'l' : at(x, 5) ? '?' : '.';
        return row;
    };
    for (int x : {3, 4, 7}) Tile__Change::Add(x, 5, lamp);
    // The stroke starts on an empty cell, so it fills 1, 2 and 5 and passes over the lamps at 3
    // and 4.
    EXPECT_EQ(stroke(small, {1, 2, 3, 4, 5}), ".sslls.l.");
    EXPECT_EQ(stroke(small, {3, 4, 5, 6, 7}), ".sssssss.");  // the first was a lamp: lamps go, too
    EXPECT_EQ(stroke(lamp, {8}), ".sssssssl");
    EXPECT_EQ(stroke(small, {0, 8}), "ssssssssl");        // a new stroke knows nothing of the lamps
    EXPECT_EQ(stroke(small, {5, 6, 7, 8}), "sssss...l");  // the same again takes away, but only its kind
    // Having started on the lamp at 8, the eraser spares the small tile at 4. The empty hand
    // starts on a small tile and clears 0 to 2.
    EXPECT_EQ(stroke(UI__Gameplay__Toolbar::slot.id.eraser, {8, 7, 4}), "sssss....");
    EXPECT_EQ(stroke(UI__Gameplay__Toolbar::slot.id._null, {0, 1, 2, 9}), "...ss....");
}

TEST_F(Edits, HistoryForgetsTheOldestAndWhatWasUndone) {
    for (int i = 0; i < 503; ++i) Tile__Record::Set(record::add, {Spot(i % 20, 0), small});
    // The record keeps 500 steps. Of 503 the first three are dropped, so the oldest left is i = 3,
    // at x = 3.
    EXPECT_EQ(mag->edits->record.step, 500);
    EXPECT_EQ(mag->edits->record._commands[0][0].add.position.x, 3);
    Tile__Record::Backward();
    Tile__Record::Backward();
    touch(7, 7, small);
    // Two steps back leave 498, and the touch becomes number 499. It also discards the two undone
    // steps, so the next Forward finds nothing.
    EXPECT_EQ(mag->edits->record.step, 499);
    Tile__Record::Forward();
    EXPECT_EQ(mag->edits->record.step, 499);
}

// A spider's web is undone like an edit, but waits for nobody who has just undone something.
TEST_F(Edits, AnimalsLeaveRedoAlone) {
    const auto spin = [&](int x) {
        // Set writes the step, marked as not the player's own by By_Itself; Add then puts the lamp
        // into the world.
        Tile__Record::By_Itself([&] { Tile__Record::Set(record::add, {{x, 5}, lamp}); });
        Tile__Change::Add(x, 5, lamp);
    };
    touch(3, 5, small);
    touch(4, 5, small);
    Tile__Record::Backward();
    spin(6);
    Tile__Record::Forward();
    EXPECT_EQ(at(4, 5), small);
    spin(7);
    // The lamp at 7 was spun with nothing left to redo and has a step. The one at 6 was spun while
    // a redo was open and has none, so three steps back take 7, 4 and 3, and the lamp at 6 stays.
    Tile__Record::Backward();
    EXPECT_EQ(at(7, 5), 0);
    Tile__Record::Backward();
    Tile__Record::Backward();
    EXPECT_EQ(tiles(), 1);
    EXPECT_EQ(at(6, 5), lamp);
}

// As it stood when it went, also after it was switched between undo and redo.
TEST_F(Edits, UndoAndRedoBringBackWhatWasSwitchedOn) {
    kind(lamp).toggle.save = kind(id.factory.tnt.trigger).toggle.save = true;
    kind(id.factory.tnt.trigger).depth = front;
    // -1 stands for an empty cell, which would otherwise look like a tile in state 0.
    const auto state = [&](int x) { return at(x, 5) ? tile.Toggle_State(x, 5, front) : -1; };
    const auto light = [&](int x, int on) { Tile__Toggle::_State(x, 5, front, on); };
    touch(3, 5, lamp);
    light(3, 1);
    touch(3, 5, wide);  // replaces
    Tile__Record::Backward();
    EXPECT_EQ(state(3), 1);
    Tile__Record::Backward();
    EXPECT_EQ(state(3), -1);
    Tile__Record::Forward();
    EXPECT_EQ(state(3), 1);

    touch(3, 5, lamp);  // takes it away
    Tile__Record::Backward();
    // Switched off between undo and redo: the last Backward has to bring back this 0, not the 1
    // the lamp had when the touch took it away.
    light(3, 0);
    Tile__Record::Forward();
    Tile__Record::Backward();
    EXPECT_EQ(state(3), 0);

    // A button that was pressed has sprung back.
    light(3, 1);
    touch(4, 5, id.factory.tnt.trigger);
    light(4, 1);
    touch(5, 5, id.factory.tnt.explosive.white);
    Tile__Explode::Add({5, 5});
    Tile__Explode::_Update();
    // The blast takes the lamp, the button and the explosive in a single step, so one Backward is
    // enough to bring them back.
    EXPECT_EQ(tiles(), 0);
    Tile__Record::Backward();
    EXPECT_EQ(state(3), 1);
    EXPECT_EQ(state(4), 0);
}

TEST_F(Edits, WiresCarrySignals) {
    Tile__Change::Add(2, 2, trigger);
    // The red wire joins the trigger at 2 to the lamp at 7 and ends there; the lamp at 9 has no
    // wire and must stay at 0.
    for (int x = 2; x < 8; ++x) Tile__Change::Add(x, 2, id.factory.wire.red);
    Tile__Change::Add(2, 3, id.factory.wire.blue);
    Tile__Change::Add(7, 2, lamp);
    Tile__Change::Add(9, 2, lamp);
    const auto press = [&] { Tile__Toggle::Trigger_Origin({2, 2}, Tile__Toggle::type.editor, false); };
    press();
    EXPECT_EQ(tile.Toggle_State(7, 2, front), 1);
    EXPECT_EQ(tile.Toggle_State(9, 2, front), 0);
    press();
    EXPECT_EQ(tile.Toggle_State(7, 2, front), 0);
    EXPECT_EQ(tile.Toggle_State(2, 2, front), 0);
}

TEST_F(Edits, ButtonsSpringBackUnlessTheyAreGone) {
    const int button = id.factory.button.standard.white.on;
    kind(button).depth = front;
    kind(button).toggle.editor = true;
    kind(button).toggle.state.max = 1;
    for (int x : {1, 3}) {
        Tile__Change::Add(x, 1, button);
        Tile__Toggle::Trigger_Origin({x, 1}, Tile__Toggle::type.editor, false);
        EXPECT_EQ(tile.Toggle_State(x, 1, front), 1);
    }
    // A lamp takes the place of the button while the button's timer still runs. When it ends, the
    // lamp has to keep its state of 1.
    Tile__Change::Add(3, 1, lamp);
    Tile__Toggle::_State(3, 1, front, 1, 0, false);
    // Shortens the running timers so that a single _Update ends them.
    for (auto& timer : mag->edits->toggle._timer) timer.timer = 1;
    Tile__Toggle::_Update();
    EXPECT_EQ(tile.Toggle_State(1, 1, front), 0);
    EXPECT_EQ(tile.Toggle_State(3, 1, front), 1);
}

TEST_F(Edits, ExplosivesClearWhatIsNear) {
    const int tnt = id.factory.tnt.explosive.white;
    for (int x = 0; x < 20; ++x)
        for (int y = 0; y < 12; ++y) {
            // Each cell gets two tiles at different depths, so a cleared cell lowers the count by
            // 2.
            Tile__Change::Add(x, y, id.factory.wire.red);
            Tile__Change::Add(x, y, small);
        }
    Tile__Change::Add(1, 6, tnt);
    const int all = tiles();
    Tile__Explode::Add({1, 6});
    Tile__Explode::_Update();
    EXPECT_EQ(all - tiles(), 37 * 2);
    // The world is 20 wide: three cells to the left of 1 is -2, which is 18 and within reach,
    // while 17 is four away.
    EXPECT_EQ(at(18, 6), 0);  // around the world
    EXPECT_EQ(at(17, 6), small);
    Tile__Record::Backward();
    EXPECT_EQ(tiles(), all);
    Tile__Change::Add(2, 7, tnt);
    Tile__Change::Add(3, 5, tnt);
    Tile__Explode::Add({1, 6});
    Tile__Explode::_Update();
    // With two more explosives near the first, one blast clears 101 cells instead of 37, again at
    // both depths.
    EXPECT_EQ(all - tiles(), 101 * 2);
    // Neither a range of 5 nor a place at 60, beyond the 12 rows, may enter the list.
    Tile__Explode::Receive__Range({1, 6}, 5);
    Tile__Explode::Receive__Range({1, 60}, 1);
    EXPECT_TRUE(mag->edits->explode.ranges.empty());
}

TEST_F(Edits, DoorsAndPilesFollowWhatHappens) {
    const int door = id.home.door.fire, pole = id.street.traffic_Pole;
    kind(door).depth = kind(pole).depth = front;
    kind(door).size.height = 2;
    kind(door).toggle.editor = true;
    kind(door).toggle.state.max = 1;
    constexpr auto& flag = Tile__Manager::_collider;
    Tile__Change::Add(4, 4, door);
    EXPECT_EQ(tile.colliders(4, 3), flag.solid);
    // The door is 2 high and covers 4, 3 besides its own cell 4, 4. A trigger on the covered cell
    // works the whole door: open, it leaves a platform at 4, 4 and nothing at 4, 3.
    Tile__Toggle::Trigger_Origin({4, 3}, Tile__Toggle::type.editor, false);
    EXPECT_EQ(tile.colliders(4, 4), flag.platform);
    EXPECT_EQ(tile.colliders(4, 3), flag.empty);
    EXPECT_EQ(tile.Toggle_Direction(4, 4, front), 1);
    Tile__Change::Add(8, 1, pole);
    EXPECT_EQ(tile.colliders(8, 1), flag.platform);
    // The collider of a pole depends on its neighbour: 8, 1 stops being a platform once a pole
    // stands at 8, 2 and is one again when that goes, so adding and removing both have to refresh
    // the cell beside.
    Tile__Change::Add(8, 2, pole);
    EXPECT_EQ(tile.colliders(8, 1), flag.empty);
    Tile__Change::Remove(8, 2, front);
    EXPECT_EQ(tile.colliders(8, 1), flag.platform);
}
