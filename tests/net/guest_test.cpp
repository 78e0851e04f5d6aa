/*
 * Checks the figures that stand for other players in the player's own world: how they take on a
 * state, move, ride, come into view, hold things and leave. Guests are put in by a snapshot, the
 * game is stepped by whole frames or by the guest manager alone, and the result is compared with
 * the player, from whom places are measured. A mount has to be in the world before a guest can
 * ride it, as he names it by kind and id. What he holds is shared with the world, so his going is
 * checked there too.
 */
#include "net/guest/guest.h"

#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "tests/ui/fixture.h"
#include "world/edit/change.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& animal = _Objects::id.animal;
constexpr auto& vehicle = _Objects::id._object;

struct Guests : In_World {
    static Vec2 beside(float X) { return phy().position.world + Vec2{X, 0}; }
    static Guest__Main& add(Guest__Manager::Snapshot Seen) {
        mag->guest->Add(Seen);
        return *mag->guest->Find(Seen.name);
    }
    static Thing& thing(int Kd) {
        const Spot own = phy().position.tile;
        return *mag->objects->Add(Kd, {own.x + 3, own.y + 1});
    }

    // The kind that is ridden in this state, or -1.
    static int ride_of(int S) {
        int kind = -1;
        // A row compares S with one family of states. The first kind of that family serves for all
        // of it, and -1 stays when no row matches.
        const auto row = [&](const auto& states, const auto& kinds) {
            if (in(states, S)) kind = first_of(kinds);
        };
        row(_id.pig, animal.pig);
        row(_id.sheep, animal.sheep);
        row(_id.horse, animal.horse);
        row(_id.cow, animal.cow);
        row(_id.deer, animal.deer);
        row(_id.alpaca, animal.alpaca);
        row(_id.bicycle, vehicle.bicycle);
        row(_id.motorcycle, vehicle.motorcycle);
        row(_id.car, vehicle.car);
        return kind;
    }
};

TEST_F(Guests, one_goes_through_every_state_and_leaves_the_player_alone) {
    const auto player = [] {
        return std::tuple(ply().state, phy().position.world, phy().direction, ply().dressing_Id);
    };
    const auto before = player();
    Guest__Main& guest = add({.name = "Mo", .position = beside(60)});
    for (int S = 0; S < _id.number; ++S) {
        // A new mount is added only when the state needs another kind than the one he has, so
        // neighbouring states of one ride share it.
        if (const int kind = ride_of(S); kind >= 0 && kind != guest.objects.kind_Id)
            guest.Ride(kind, thing(kind).object_Id, S);
        guest.Position(beside(60) + Vec2{0, 10});
        guest.phy.speed = {90, -40};
        guest.To(S);
        ASSERT_EQ(guest.state, S);
        // Steps the guests and not the whole game, so that a change in the player is their doing.
        // He may drift, but has to stay within 70 of the mark, and he starts 10 above it.
        for (int i = 0; i < 15; ++i) mag->guest->_Update();
        const Vec2 way = guest.phy.position.world - beside(60);
        ASSERT_LT(std::hypot(way.x, way.y), 70) << S;
        ASSERT_EQ(player(), before) << S;
    }
    EXPECT_FALSE(guest.Term__Rides());
}

TEST_F(Guests, one_runs_by_himself_and_his_figure_never_leaps) {
    Guest__Main& guest = add({.name = "Mo", .position = beside(-60), .state = _id.run.standard});
    wait(0.5f);
    // From -60 to about -10 in half a second: the running state alone carries him at some 100 a
    // second, as no position is sent.
    EXPECT_NEAR(guest.phy.position.world.x, beside(-10).x, 2);

    guest.To(_id.idle.standard.standard);
    guest.Position(beside(10));
    // His place jumps by some 20, from -10 to 10, but the drawn figure makes that up by at most 3
    // a frame; 12 frames would allow 36.
    for (int i = 0; i < 12; ++i) {
        const float before = guest.root.at().x;
        frame();
        EXPECT_NEAR(guest.root.at().x, before, 3);
    }
    EXPECT_NEAR(guest.root.at().x, ply().root.at().x + 10, 0.01f);
}

TEST_F(Guests, one_comes_into_view_on_any_ride) {
    for (const int S : {_id.run.standard, _id.dash.standard, _id.fly.standard, _id.horse.standard.gallop,
                        _id.bicycle.standard.normal}) {
        Guest__Main& guest = add({.name = "Mo", .position = beside(-300)});
        if (const int kind = ride_of(S); kind >= 0) guest.Ride(kind, thing(kind).object_Id, 1);
        guest.To(S);
        guest.phy.speed = {300, 0};
        int frames = 0;
        while (!guest.root.active() && ++frames < 300) frame();
        EXPECT_TRUE(guest.root.active()) << S;
        mag->guest->Clear();
    }
}

TEST_F(Guests, no_name_is_there_twice_and_no_depth) {
    ply().name = "me";
    for (const char* name : {"a", "b", "me", "a", "c", "d", "e", "f", "g", "h", "i", "j"})
        mag->guest->Add({.name = name, .position = beside(20)});
    mag->guest->Remove("c");
    mag->guest->Add({.name = "k", .position = beside(20)});
    // Sorted by depth, so two guests at one depth would lose a name here. Nine fit: the second a,
    // me and j are refused, then c leaves and k gets the depth that was freed, which puts it
    // third.
    std::map<int, std::string> slots;
    for (const Actor* guest : guests()) slots[guest->_sprite.depth_Id] = guest->name;
    std::string names;
    for (const auto& [slot, name] : slots) names += name;
    EXPECT_EQ(names, "abkdefghi");
}

TEST_F(Guests, the_arrow_points_the_short_way_and_not_at_who_hides) {
    Guest__Main& guest = add({.name = "Mo", .position = beside(70 * 16)});
    frame();
    EXPECT_FALSE(guest.root.active());
    ASSERT_TRUE(guest.cursor.root.shown());
    // The world is 100 cells wide and closes on itself, so 70 to the right is 30 to the left.
    EXPECT_LT(guest.cursor.root.at().x, -100);
    guest.To(_id.armoire.hide);
    frame();
    EXPECT_FALSE(guest.cursor.root.shown());
}

TEST_F(Guests, who_leaves_gives_back_what_he_held_and_nothing_else) {
    Thing &horse = thing(first_of(animal.horse)), &ball = thing(first_of(vehicle.ball));
    add({"Rider", beside(40), 1, _id.horse.side.idle, horse.kind_Id, horse.object_Id, 7});
    add({"Bearer", beside(-40), 1, _id.idle.carry.standard, ball.kind_Id, ball.object_Id, 7});
    add({.name = "Sitter", .position = beside(0), .state = _id.sit.side.idle.standard});
    ASSERT_FALSE(horse.Term__Free() || ball.Term__Free());

    constexpr int front = _Tile::depth.front;
    const Spot seat = phy().position.tile, other = actor("Rider")->phy.position.tile;
    // Both cells are locked, but only the first is noted as the Sitter's. Clear must open that one
    // and leave the other, although the Rider is there.
    for (const Spot cell : {seat, other}) mag->tile->Lock(cell, front, true);
    mag->guest->Tile__Lock("Sitter", seat, true);
    mag->guest->Clear();
    EXPECT_TRUE(horse.Term__Free() && ball.Term__Free());
    EXPECT_FALSE(mag->tile->Term__Lock(seat, front));
    EXPECT_TRUE(mag->tile->Term__Lock(other, front));
    wait(0.5f);
    EXPECT_TRUE(horse.root.shown() && ball.root.shown());
}

TEST_F(Guests, who_holds_an_umbrella_on_a_lift_is_joined_there) {
    constexpr auto& lift = _Tile::id.factory.conveyor.a;
    for (const int way : {lift.up, lift.down}) {
        for (int x = 48; x < 54; ++x)
            for (int y = 51; y < 70; ++y) {
                Tile__Change::Remove(x, y, _Tile.tiles[way].depth);
                Tile__Change::Add(x, y, way);
                Tile__Toggle::_State(x, y, _Tile.tiles[way].depth, 1);
            }
        Player__Physics::Position__Set(49 * 16, 60 * 16);
        wait(0.2f);
        const Vec2 before = phy().position.world;
        ASSERT_GT(std::abs(before.y - 60 * 16), 5);
        ply().Direction(1);
        Guest__Main& guest = add({.name = "Mo", .position = beside(18), .direction = -1});
        guest.Enter(_id.umberlla.open.shelter);
        Daily::Umberlla__Together__Interact();
        // The guest is 18 away and the player is moved 6 towards him, which leaves 12. No frame
        // runs in between, so the height has to be exactly the same.
        EXPECT_EQ(phy().position.world, before + Vec2(6, 0));
    }
}

TEST_F(Guests, a_ride_ends_with_its_animal) {
    Thing& horse = thing(first_of(animal.horse));
    Guest__Main& guest = add({"Mo", beside(40), 1, _id.horse.side.trot, horse.kind_Id, horse.object_Id, 0});
    mag->objects->Remove(horse.kind_Id, horse.object_Id);
    frame();
    // Without the horse his body has the size of one on foot again, and a state that needs a horse
    // is refused, so trot stays.
    EXPECT_EQ(guest.phy.collider.size, phy().collider.size);
    guest.To(_id.horse.side.gallop);
    EXPECT_EQ(guest.state, _id.horse.side.trot);
}

}  // namespace
