/*
 * Injects room lists of different lengths into the room page and counts the lines, to see when a
 * new list is taken over.
 */
#include "engine/rooms.h"
#include "tests/ui/fixture.h"
#include "ui/rooms/pages.h"
#include "ui/rooms/room_list.h"

namespace {

struct Rooms : In_World {
    Rooms() { rooms_rehearse(true); }
    ~Rooms() override { rooms_rehearse(false); }

    static std::size_t shown_of(int open) {
        rooms_inject({.kind = Room_Event::Kind::list, .rooms = std::vector<Room_Listing>(open, {.title = "Meadow"})});
        frame();
        return live<Room_List>->joins.size();
    }
};

TEST_F(Rooms, AnEmptyListShowsTheNextRoomAtOnceAndAFullOneKeepsItsLinesForAWhile) {
    rooms::Select_Room::_Start();
    EXPECT_EQ(shown_of(0), 0u);
    wait(14);
    EXPECT_EQ(shown_of(1), 1u);
    // The second room is held back, also after wait(14); with 2 more, 16 in all, it may appear.
    EXPECT_EQ(shown_of(2), 1u);
    wait(14);
    EXPECT_EQ(shown_of(2), 1u);
    wait(2);
    EXPECT_EQ(shown_of(2), 2u);
}

}  // namespace
