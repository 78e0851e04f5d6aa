/*
 * Feeds messages straight into the protocol and looks at what the world, the guests and the
 * outgoing calls make of them. The first tests check fields and the rights of senders; those that
 * follow let Bo and the player walk, ride, build and sit by what the room is told; random and
 * damaged messages come last, at large and for the table games. The player is the host until
 * be_guest is called, and some tests use both roles to show that one end understands the other.
 * Outside Hold a message acts at once, without a frame. Reading the sent calls empties their
 * record.
 */
#include <cstring>
#include <map>

#include "character/links.h"
#include "engine/rooms.h"
#include "net/guest/guest.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/protocol/message.h"
#include "net/protocol/removals.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/hands/pick.h"
#include "player/manager.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/rides/ride.h"
#include "player/tiles/occupant.h"
#include "tests/ui/fixture.h"
#include "ui/games/pirate.h"
#include "ui/games/table_game.h"
#include "ui/kit/full_screen.h"
#include "world/edit/change.h"
#include "world/edit/items.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/physics/step.h"
#include "world/tiles/ids.h"

namespace {

using Lines = std::vector<std::string>;
constexpr int stone = _Tile::id.nature.element.land.plane.stone;

// The player is in a room with Bo. The test plays the service.
struct Messages : In_World {
    const std::string me = mag->player->name;

    // Sets the room up by hand, without a handshake: a role, a figure for Bo, and his name among
    // the clients, without which he would be a stranger.
    Messages() {
        rooms_rehearse(true);
        mag->multi->state = Network__Multiplayer::server;
        mag->guest->Add({.name = "bo", .position = {820, 800}});
        mag->multi->_name.clients = {"bo"};
        Global.multiplayer.setting.allow__Build = true;
    }
    ~Messages() override {
        protocol::Forget();
        rooms_rehearse(false);
    }

    // Goes past the service straight to Receive. The name alone decides who counts as the host.
    static void says(Peer who, int number, const auto&... fields) {
        Payload_Writer out;
        (out.Put(fields), ...);
        protocol::Receive(who, who == "host", static_cast<char>(number) + out.text);
    }
    // Empties the whole record, calls with other numbers included, so a stretch of play can be
    // asked about one number only. The number itself is cut off the payloads.
    static Lines sent(int number) {
        Lines payloads;
        for (const Room_Call& call : rooms_called())
            if (call.text.starts_with(static_cast<char>(number))) payloads.push_back(call.text.substr(1));
        return payloads;
    }
    static void be_guest() {
        mag->multi->state = Network__Multiplayer::client;
        mag->guest->Add({.name = "host"});
    }
    static int layer(int tile) { return _Tile.tiles[tile].depth; }
    // Looks in the layer to which the tile in like belongs; 0 means that nothing is there.
    static int tile_at(int x, int y, int like) { return mag->tile->Id_(x, y, layer(like)); }

    // Bo stands here, rested.
    static void bo_at(int x, int y) { mag->guest->Add({.name = "bo", .position = Spot(x, y).middle()}); }
    static void puts(int x, int y, int tile) {
        says("bo", code.client.tile.add.request, x, y, layer(tile), tile, 0, "", 1);
    }
    static void takes(int x, int y, int tile) { says("bo", code.client.tile.remove.request, x, y, layer(tile), 0, 1); }
};

template <class... Fields>
bool accepted(std::string_view payload) {
    // The handler runs only when the fields have passed, so its being called is the answer.
    bool called = false;
    Payload_Reader in{payload};
    protocol::read("bo", in, Message<Fields...>{}, [&](Peer, auto...) { called = true; });
    return called;
}

// Stands at namespace scope because it is handed to a template, which can only refer to an object
// of static storage.
constexpr std::string_view comma = ",";

}  // namespace

TEST(Payloads, FloatsHaveSevenDigitsAndACapitalE) {
    Payload_Writer out;
    // Seven digits hide the noise of a float: 0.1f isn't exactly 0.1. A whole 12 has no point,
    // 0.0001 is still plain, and a tenth of that gets an exponent of two digits.
    for (float value : {0.1f, 0.0001f, 0.00001f, 1e8f, -2.5f, 12.f, 1 / 3.f}) out.Put(value);
    EXPECT_EQ(out.text, "0.1¦0.0001¦1E-05¦1E+08¦-2.5¦12¦0.3333333");
}

TEST_F(Messages, FieldsAreCheckedBeforeAnybodyActs) {
    using namespace field;
    using Digit = field::Range<0, 9>;
    // Cell takes two fields and Digit one, from 0 to 9 inclusive. More fields than asked for are
    // let pass, fewer are not.
    EXPECT_TRUE((accepted<Cell, Digit>("99¦99¦9¦more")));
    EXPECT_TRUE((accepted<Cell, Digit>("12.5¦x¦")));  // all read as 0
    EXPECT_FALSE((accepted<Cell, Digit>("1¦1")));
    EXPECT_FALSE((accepted<Cell, Digit>("100¦1¦1")));
    EXPECT_FALSE((accepted<Cell, Digit>("1¦1¦10")));
    EXPECT_FALSE(accepted<World_Place>("1E+30¦0"));
    EXPECT_FALSE(accepted<Facing>("0"));
    // Me must be the player's own name and Sender the name of who sends, here Bo.
    EXPECT_TRUE((accepted<Me, Sender>(me + "¦bo")));
    EXPECT_FALSE((accepted<Me, Sender>(me + "¦cy")));
    EXPECT_FALSE((accepted<Me, Sender>("cy¦bo")));
    // Rest takes the separator too and counts characters, not bytes: these three have six bytes.
    EXPECT_TRUE(accepted<Rest<3>>("ä¦ö"));
    // Refused are four characters, a line break, and UTF-8 that is cut off, overlong or half of a
    // surrogate pair.
    for (const char* text : {"four", "a\nb", "\xC3", "\xC0\x80", "\xED\xA0\x80"})
        EXPECT_FALSE(accepted<Text<3>>(text)) << text;
    EXPECT_TRUE((accepted<List<Digit, 2, comma>>("1,2")));
    for (const char* list : {"1", "1,2,3", "1,20"}) EXPECT_FALSE((accepted<List<Digit, 2, comma>>(list))) << list;
}

TEST_F(Messages, OnlyMembersEditAndOnlyTheHostCommands) {
    says("stranger", code.client.tile.replace.request, 5, 60, layer(stone), stone, 1, "", 0);
    // Bo is a member, but this number is a command of the host and not a request.
    says("bo", code.server.client.tile.replace, 5, 60, layer(stone), stone, 1, "");
    EXPECT_EQ(tile_at(5, 60, stone), 0);

    says("bo", code.client.tile.replace.request, 5, 60, layer(stone), stone, 1, "", 0);
    EXPECT_EQ(tile_at(5, 60, stone), stone);
    EXPECT_EQ(sent(code.server.client.tile.replace).size(), 1u);

    be_guest();
    // As a guest the player obeys the host only, so the same clear from Bo leaves the stone.
    says("bo", code.server.client.tile.clear, 5, 60, 0);
    EXPECT_EQ(tile_at(5, 60, stone), stone);
    says("host", code.server.client.tile.clear, 5, 60, 0);
    EXPECT_EQ(tile_at(5, 60, stone), 0);
}

// A hill before the player, who walks to the right.
struct Hill : Messages {
    Guest__Main& bo = *mag->guest->Find("bo");

    Hill() {
        constexpr auto& slope = _Tile::id.nature.element.land.slope.stone.slope;
        // Row i runs from 54 + i to 62 - i with a slope at both ends: 54 to 62 at the foot, then
        // 55 to 61, and 56 to 60 on top.
        for (int i = 0; i < 3; ++i) {
            Tile__Change::Add(54 + i, 50 + i, slope.left);
            for (int x = 55 + i; x < 62 - i; ++x) Tile__Change::Add(x, 50 + i, stone);
            Tile__Change::Add(62 - i, 50 + i, slope.right);
        }
    }
    static void arrow(Uint32 type) { send({.key = {.type = type, .keysym = {SDL_SCANCODE_RIGHT, SDLK_RIGHT}}}); }
    // Ties the two by hand, since each has to name the other, and then puts them in the matching
    // states. Emptying the record keeps this out of what a test reads.
    void lead() {
        links::names(*mag->player).back = "bo";
        links::names(bo).front = me;
        mag->player->Enter(_id.hand_In_Hand.front._front.idle);
        bo.Enter(_id.hand_In_Hand.back.idle.standard);
        rooms_called();
    }
};

// What the player's game tells of him is told of Bo here, who then does the same.
TEST_F(Hill, AFriendWhoFallsBehindCatchesUp) {
    const Vec2 &his = bo.phy.position.world, &own = mag->player->phy.position.world;
    const auto walk = [&](float seconds, float apart) {
        // What went out in a frame is received right after it as if it came from Bo. A failed
        // assertion leaves only this lambda, not the test.
        for (int i = 0; i < seconds * 60; ++i) {
            frame();
            for (const Room_Call& call : rooms_called()) protocol::Receive("bo", false, call.text);
            ASSERT_LT(std::hypot(own.x - his.x, own.y - his.y), apart) << own.x;
        }
    };
    arrow(SDL_KEYDOWN);
    walk(0.4f, 20);
    // Thrown back by 12, he has half a second to close up; from then on he must keep within 4.
    bo.Position(his - Vec2{12, 0});
    walk(0.5f, 20);
    walk(1.5f, 4);
    arrow(SDL_KEYUP);
    EXPECT_GT(own.x, 65 * 16);
}

// The player leads Bo, whose own game must find ground under him wherever he is put, or he would fall and let go.
TEST_F(Hill, WhoIsLedStandsWhereHeIsPut) {
    lead();
    arrow(SDL_KEYDOWN);
    wait(2.4f);
    arrow(SDL_KEYUP);
    const Lines places = sent(code.common.position);
    EXPECT_GT(places.size(), 100u);
    for (const std::string& place : places) {
        Payload_Reader in{place};
        std::string_view who;
        // A copy of his body is set on the place that was sent and stepped once, so the Bo who is
        // in the world isn't disturbed.
        Physics_Body body = bo.phy;
        ASSERT_TRUE(in.Take(who) && field::World_Place::read(in, body.position.world));
        body.refresh = true;
        Body_Step(body).take();
        EXPECT_TRUE(body.contact.bottom) << place;
    }
    EXPECT_GT(bo.phy.position.world.x, 64 * 16);
}

// The player leads Bo. Cy has let go of Bo, whose name is still known as Cy's, and now leads Di or is led by him.
TEST_F(Hill, WhoHasChangedHandsFollowsNobodyElse) {
    constexpr auto& to = code.common.hand_In_Hand;
    for (const char* name : {"cy", "di"}) mag->guest->Add({.name = name, .position = {700, 800}});
    // whom is put in a greeting state first, then who in that of one who is led, and the join is
    // told only after that.
    const auto takes = [](const char* who, const char* whom, int greets) {
        actor(whom)->Enter(greets);
        actor(who)->Enter(_id.hand_In_Hand.back.idle.standard);
        says(who, to.join, who, whom);
    };
    for (const auto& [leader, led] : {std::pair{"di", "cy"}, {"cy", "di"}}) {
        lead();
        takes("cy", "bo", _id.hand_In_Hand.back.greet);
        EXPECT_EQ(links::followers(*mag->player), (std::vector<Actor*>{&bo, actor("cy")}));
        bo.Enter(_id.hand_In_Hand.back.idle.standard);
        takes(led, leader, _id.hand_In_Hand.greet);
        EXPECT_EQ(links::followers(*mag->player), std::vector<Actor*>{&bo});

        for (const auto& [who, moves] : {std::pair{"bo", false}, {leader, true}}) {
            // Both directions are told, so that -1 is a turn whatever he faced before. It may only
            // take effect when it comes from the one who leads him now.
            says(who, code.common.direction, led, 1);
            says(who, code.common.direction, led, -1);
            EXPECT_EQ(actor(led)->phy.direction == -1, moves) << who;
            actor(led)->Direction(1);
        }
    }
}

// They hop on the way down, and Bo, who is behind, lands first. His own game can't tell that he does.
TEST_F(Hill, WhoIsLedLandsInHisOwnGameToo) {
    lead();
    arrow(SDL_KEYDOWN);
    wait(1.8f);
    arrow(SDL_KEYUP);
    key(SDL_SCANCODE_SPACE, SDLK_SPACE);
    wait(0.2f);
    ASSERT_EQ(links::member(bo).gait, links::Gait::jump);
    for (int i = 0; i < 120 && links::member(bo).gait == links::Gait::jump; ++i) frame();
    ASSERT_EQ(links::member(*mag->player).gait, links::Gait::jump);
    // Bo has come down while the player is still in the air. The last state that was sent must be
    // the one in which Bo landed, as he can't find it out by himself.
    EXPECT_EQ(sent(code.common.state__To).back(), "bo¦" + std::to_string(bo.state));
}

// Bo, on a bicycle of his own, gets off where the player does, by what the room is told.
TEST_F(Hill, ARideThatIsLeftOnASlopeStandsOnItForFriendsToo) {
    constexpr int bicycle = first_of(_Objects::id._object.bicycle);
    Thing &own = *mag->objects->Add(bicycle, {50, 51}), &his = *mag->objects->Add(bicycle, {48, 51});
    // Goes down the slopes in cells 60 to 62, which end at 1008, in 23 places 1.9 apart, so that
    // he gets off at many different points within a cell.
    for (float x = 965.4f; x < 1008; x += 1.9f) {
        Player__Physics::Position__Set(x, 850);
        wait(1);
        Ride::_Start(bicycle, own.object_Id);
        wait(0.3f);
        bo.Ride(bicycle, his.object_Id, mag->player->objects.parent_Id);
        rooms_called();
        key(SDL_SCANCODE_DOWN, SDLK_DOWN);
        const Lines told = sent(code.common.objects.ride_Out_Idle);
        ASSERT_EQ(told.size(), 1u) << x;
        // The message begins with the player's name. Bo's is put in its place and the rest is kept
        // as it was sent.
        says("bo", code.common.objects.ride_Out_Idle, "bo" + told[0].substr(me.size()));
        wait(0.5f);
        EXPECT_NEAR(his.phy.position.world.y, own.phy.position.world.y, 2) << x;
    }
}

TEST_F(Messages, WhereBuildingIsForbiddenHandsStillWork) {
    Global.multiplayer.setting.allow__Build = false;
    bo_at(5, 50);
    puts(5, 52, stone);
    takes(5, 49, stone);
    EXPECT_EQ(tile_at(5, 52, stone), 0);
    EXPECT_NE(tile_at(5, 49, stone), 0);

    for (int item = 0; item < std::ssize(_Dressing::_commons[_Dressing::_type.handheld]); ++item) {
        const int tile = Converter__Change__Pick_Down__To::Tile(item, Constants::right);
        if (!tile) continue;
        // Standing him here anew also rests him, or so many items in a row could use up what his
        // hands may do.
        bo_at(5, 50);
        puts(5, 52, tile);
        ASSERT_EQ(tile_at(5, 52, tile), tile) << item;
        takes(5, 52, tile);
        ASSERT_EQ(tile_at(5, 52, tile), 0) << item;
    }
}

TEST_F(Messages, HandsReachAsFarAndWorkAsFastAsABodyDoes) {
    constexpr int clover = _Tile::id.nature._object.clover.four_Leaf,
                  lamp = _Tile::id.home._object.bed_Lamp.white.black;
    const auto lit = [](int x) { return mag->tile->Toggle_State(x, 50, layer(lamp)); };
    Global.multiplayer.setting.allow__Build = false;
    for (const int x : {20, 60}) Tile__Change::Add(x, 50, lamp);
    bo_at(5, 50);

    // Where he says that he is, in the order in which he says it.
    puts(8, 50, clover);
    // From cell 5, a distance of 3 is within reach and 6 is not. Once he has said that he is at 11
    // the same request is taken, though he goes back right after it.
    puts(11, 50, clover);
    EXPECT_EQ(tile_at(8, 50, clover), clover);
    EXPECT_EQ(tile_at(11, 50, clover), 0);
    says("bo", code.common.guest.position.x, 11 * 16);
    puts(11, 50, clover);
    says("bo", code.common.guest.position.x, 5 * 16);
    EXPECT_EQ(tile_at(11, 50, clover), clover);

    // He sees further than he reaches.
    for (const int x : {20, 60}) says("bo", code.client.tile.trigger_Origin.request, x, 50, Tile__Toggle::type.editor);
    EXPECT_EQ(lit(20), 1);
    EXPECT_EQ(lit(60), 0);

    // What comes at once after ten seconds is all done; what no hands could do in that time isn't.
    const auto done = [](int times) {
        rooms_called();
        for (int i = 0; i < times; ++i) i % 2 ? takes(5, 50, clover) : puts(5, 50, clover);
        const auto calls = rooms_called();
        // Only what went out to all is counted, as a refusal goes to Bo alone. An even number of
        // turns ends with a removal and leaves the cell empty for the next call.
        return std::ranges::count(calls, Room_Call::Kind::to_others, &Room_Call::kind);
    };
    bo_at(5, 50);
    EXPECT_EQ(done(100), 100);
    EXPECT_LT(done(1000), 50);
    // At ten a second, two seconds give 20. The hundred of before was what ten seconds allow, and
    // it is spent.
    wait(2);
    EXPECT_NEAR(done(1000), 20, 2);

    // A switch is worked by hand wherever it is: a wire may make one touch much work for all.
    Global.multiplayer.setting.allow__Build = true;
    bo_at(5, 50);
    for (int i = 0; i < 1000; ++i)
        says("bo", code.client.tile.trigger_Origin.request, 60, 50, Tile__Toggle::type.editor);
    // The lamp is 55 cells away and still works, but of 1000 touches only about 120 are passed on.
    EXPECT_NEAR(sent(code.server.client.tile.trigger_Origin).size(), 120, 2);
}

TEST_F(Messages, WhoIsRefusedLearnsWhatStandsThere) {
    constexpr int clover = _Tile::id.nature._object.clover.four_Leaf;
    Global.multiplayer.setting.allow__Build = false;
    Tile__Change::Add(60, 50, clover);
    bo_at(5, 50);
    rooms_called();
    takes(60, 50, clover);
    puts(61, 50, clover);
    // These are the host's words to Bo. Below, the player becomes the guest whose world already
    // shows both changes, and hearing the words has to put them right.
    const auto told = rooms_called();
    be_guest();
    Tile__Change::Remove(60, 50, layer(clover));
    Tile__Change::Add(61, 50, clover);
    for (const Room_Call& call : told) {
        EXPECT_EQ(call.nick, "bo");
        protocol::Receive("host", true, call.text);
    }
    EXPECT_EQ(tile_at(60, 50, clover), clover);
    EXPECT_EQ(tile_at(61, 50, clover), 0);
}

TEST_F(Messages, WhatHandsHaveChangedAgainIsNotUndoneByOldNews) {
    constexpr int clover = _Tile::id.nature._object.clover.four_Leaf;
    constexpr auto& told = code.server.client.tile;
    be_guest();
    // Three changes by his own hand, so three pieces of news about this cell are still to come
    // back. The remove among them must not empty the cell, which holds his latest clover. The
    // fourth piece has no change of his own behind it and takes effect.
    for (const int tile : {clover, 0, clover}) Held::Tile__Replace({5, 50}, layer(clover), tile);
    for (const int news : {told.add, told.remove, told.add}) {
        if (news == told.add) says("host", news, 5, 50, layer(clover), clover, 0, "");
        else says("host", news, 5, 50, layer(clover), 0);
        EXPECT_EQ(tile_at(5, 50, clover), clover);
    }
    says("host", told.remove, 5, 50, layer(clover), 0);
    EXPECT_EQ(tile_at(5, 50, clover), 0);

    for (const int tile : {clover, 0}) Held::Tile__Replace({5, 50}, layer(clover), tile);
    // A new room drops the two that were still awaited, so the add that follows counts at once.
    mag->multi->Created();
    mag->multi->state = Network__Multiplayer::client;
    says("host", told.add, 5, 50, layer(clover), clover, 0, "");
    EXPECT_EQ(tile_at(5, 50, clover), clover) << "what was done in another room is no news here";
}

TEST_F(Messages, ABallComesFromAMachine) {
    constexpr int ball = first_of(_Objects::id._object.gacha_Ball);
    const auto& balls = mag->objects->kinds[ball];
    Global.multiplayer.setting.allow__Build = false;
    Tile__Change::Add(7, 50, first_of(_Tile::id.shop.toy.gacha.machine));
    bo_at(5, 50);
    says("bo", code.common.objects.add.gacha_Ball, ball, 7, 50, 0);
    EXPECT_EQ(balls.size(), 1u);
    // No machine stands in cell 5, so no second ball is made, and the refusal is answered with one
    // remove.
    says("bo", code.common.objects.add.gacha_Ball, ball, 5, 50, 0);
    EXPECT_EQ(balls.size(), 1u);
    EXPECT_EQ(sent(code.server.client.objects.remove).size(), 1u);
}

TEST_F(Messages, AGuestHasOneSeatAndLeavesItFree) {
    constexpr int chair = _Tile::id.office.chair.grey.front, tent = first_of(_Tile::id.village.tent.middle);
    const auto lock = [](Peer who, int x, bool used) { says(who, code.common.tile._lock, x, 50, layer(chair), used); };
    const auto taken = [](int x) { return mag->tile->Term__Lock(x, 50, layer(chair)); };
    const auto campers = [] { return mag->tile->Lock__Number(60, 50, layer(tent)); };
    for (const int x : {40, 42, 44}) Tile__Change::Add(x, 50, chair);
    Tile__Change::Add(60, 50, tent);
    mag->guest->Add({.name = "cy"});

    // A new seat frees the one before, so only 44 stays taken, and Cy can't free what Bo holds.
    for (const int x : {40, 42, 44}) lock("bo", x, true);
    lock("cy", 44, false);
    EXPECT_FALSE(taken(40) || taken(42));
    EXPECT_TRUE(taken(44));

    // Both say 2, yet each of them counts once, which makes 2 in all and not 4. Going into the
    // tent also gives up Bo's chair.
    for (const Peer who : {"bo", "cy"}) says(who, code.common.tile.lock_Number, 60, 50, layer(tent), 2);
    EXPECT_FALSE(taken(44));
    EXPECT_EQ(campers(), 2);
    mag->guest->Remove("bo");
    EXPECT_EQ(campers(), 1);
    says("cy", code.common.tile.lock_Number, 60, 50, layer(tent), 0);
    // Cy is already out. Leaving a second time must not bring the number below 0.
    says("cy", code.common.tile._lock, 60, 50, layer(tent), 0);
    EXPECT_EQ(campers(), 0);
    EXPECT_FALSE(mag->tile->Term__Lock(60, 50, layer(tent)));
}

// A swing hangs behind what stands in its cell.
TEST_F(Messages, ASwingIsTakenWhateverIsBuiltThere) {
    constexpr int swing = first_of(_Tile::id.park.swing), clover = _Tile::id.nature._object.clover.four_Leaf;
    const auto taken = [] {
        // A frame runs before the look, since the lock also has to last while the game goes on.
        frame();
        return mag->tile->Term__Lock(40, 50, _Tile::depth.front);
    };
    Tile__Change::Add(40, 50, swing);
    says("bo", code.common.tile._lock, 40, 50, _Tile::depth.front, 1);
    EXPECT_TRUE(taken());
    Tile__Change::Add(40, 50, clover);
    EXPECT_TRUE(taken());
    Tile__Change::Remove(40, 50, layer(clover));
    EXPECT_TRUE(taken());
    mag->guest->Remove("bo");
    EXPECT_FALSE(taken());
}

TEST_F(Messages, ANewcomerSeesThatSomebodyIsInThere) {
    constexpr int tent = first_of(_Tile::id.village.tent.small), door = _Tile::id.home.door.fire;
    const auto told = [&](int x, int tile) {
        Tile__Change::Add(x, 50, tile);
        // The player himself goes in. The record is emptied after that, so what is read was sent
        // because of Cy's coming.
        Special::Take({x, 50}, {.occupies = true});
        rooms_called();
        mag->guest->Add({.name = "cy"});
        return sent(code.common.tile.toggle_State);
    };
    EXPECT_EQ(told(40, tent), Lines{"40¦50¦" + std::to_string(layer(tent)) + "¦1¦0¦0"});
    EXPECT_EQ(told(44, door), Lines{}) << "the world's files say so";
}

TEST_F(Messages, AChairThatTurnsStaysTaken) {
    constexpr auto& chair = _Tile::id.office.chair.grey;
    be_guest();
    Tile__Change::Add(5, 60, chair.right);
    says("bo", code.common.tile._lock, 5, 60, layer(chair.right), 1);
    // Turning is a replacement by another tile of the same chair. Bo still sits there, so the lock
    // must not go with the old tile.
    says("host", code.server.client.tile.replace, 5, 60, layer(chair.right), chair.front, 0, "");
    EXPECT_EQ(tile_at(5, 60, chair.front), chair.front);
    EXPECT_TRUE(mag->tile->Term__Lock(5, 60, layer(chair.front)));
}

TEST_F(Messages, ADoorMovesOnlyForWhoTouchesIt) {
    constexpr int door = _Tile::id.home.door.fire;
    Tile__Change::Add(5, 60, door);
    says("bo", code.common.tile.toggle_State, 5, 60, layer(door), 1, 1, 1);
    // The door is in state 1 already, by Bo's own word. This start must not turn it a second time
    // or make the host tell its state to the room.
    says("bo", code.client.tile.trigger_Origin.request, 5, 60, Tile__Toggle::type.action.start);
    EXPECT_EQ(mag->tile->Toggle_State(5, 60, layer(door)), 1);
    EXPECT_TRUE(sent(code.common.tile.toggle_State).empty());
}

TEST_F(Messages, ARequestThatCrossesARemovalTakesTheThingThatWasMeantOrNone) {
    constexpr int pig = first_of(_Objects::id.animal.pig);
    auto& pigs = mag->objects->kinds[pig];
    // Pigs that the world may have already would upset the indexes.
    pigs.clear();
    for (const int x : {40, 42, 44}) mag->objects->Add(pig, {x, 50}, {.save = true});
    const Thing* const last = pigs[2].get();
    Removals__Tell();
    const std::string told = sent(code.server.client.objects.remove).at(0);
    const std::string_view seen = split(told, field_Separator).back();

    // All four count as things stood at seen, with three pigs. The first 0 takes the pig at 40 and
    // the second finds it gone; 1 means the pig at 42, although that is now the first, and the
    // last request again finds nothing. Read by the present order, 1 would hit the pig at 44.
    for (int index : {0, 0, 1, 1}) says("bo", code.client.objects.remove.request, pig, index, seen);
    ASSERT_EQ(pigs.size(), 1u);
    EXPECT_EQ(pigs[0].get(), last);
}

TEST_F(Messages, OthersCanTakeAGiftAndChangeNothingElse) {
    auto& player = *mag->player;
    constexpr auto& slot = _Dressing::_type;
    player.Handheld__Change(100);
    const Outfit before = player.dressing_Id;
    const Vec2 stood = player.phy.position.world;
    says("bo", code.common.guest.dressing.change, me, slot.hat, 5);
    says("bo", code.common.guest.dressing.change, me, slot.handheld, 101);
    says("bo", code.common.position, me, 16.f, 900.f);
    // Even emptying his hand is refused as long as he isn't giving.
    says("bo", code.common.guest.dressing.change, me, slot.handheld, 0);
    EXPECT_EQ(player.dressing_Id, before);
    EXPECT_EQ(player.phy.position.world, stood);

    player.Enter(_id.give.action);
    // While he gives, the hand can be emptied by another but not filled with something else.
    says("bo", code.common.guest.dressing.change, me, slot.handheld, 101);
    EXPECT_EQ(player.dressing_Id, before);
    says("bo", code.common.guest.dressing.change, me, slot.handheld, 0);
    EXPECT_TRUE(player.Term__Handheld__Empty());
}

TEST_F(Messages, WhatIsPrivateIsNotSent) {
    auto& own = Global.account;
    own.logined = true;
    own.email = "ann@example.org";
    own.birthday = {17, 11, 1987};
    own.privacy.email.visible = Profile::friend_;
    own.gender = Profile::female;
    own.register_Time = "20240509120000";
    own.privacy.birthday = own.privacy.gender = own.privacy.register_Time = Profile::hide;
    says("bo", code.client.guest.profile.request, me);
    const std::string told = sent(code.server.client.guest.profile.main).at(0);
    EXPECT_EQ(told.find("example"), told.npos);
    // The raw text is searched. The separators around the year keep a longer number with the same
    // digits from matching.
    EXPECT_EQ(told.find("¦1987¦"), told.npos);
    EXPECT_EQ(told.find("20240509"), told.npos);
    EXPECT_EQ(Profile::Own().gender, Profile::unknown);
}

TEST_F(Messages, AJoinerCatchesUpWithWhatChangedWhileItLoaded) {
    mag->guest->Clear();
    mag->multi->state = Network__Multiplayer::client;
    protocol::Hold();
    constexpr int bed = first_of(_Tile::id.home.furniture.large.bed);
    says("host", code.server.client.tile.add, 5, 60, layer(bed), bed, 0, "");
    // The state belongs to the bed of the message before, so Release has to play them in the order
    // in which they came.
    says("bo", code.common.tile.toggle_State, 5, 60, layer(bed), 1, 0, 0);
    EXPECT_EQ(tile_at(5, 60, bed), 0);
    protocol::Release();
    EXPECT_EQ(tile_at(5, 60, bed), bed);
    EXPECT_EQ(mag->tile->Toggle_State(5, 60, layer(bed)), 1);
}

// Most of what is made up here is nearly right, so that it gets past the fields. Worth most under the sanitizers.
TEST_F(Messages, DamagedAndForgedOnesDoNoHarm) {
    // Adding 1 keeps the seed from being 0. With the same seed a failing run makes the same
    // messages again.
    Random random{testing::UnitTest::GetInstance()->random_seed() + 1u};
    const Lines odd{
        "",         "-1",    "2147483647", "-2147483648", "1E+38", "nan", "0.5", "../", "[ff]",
        "\xFF\xFE", "1,2,3", "0:1|2",      "bo",          "host",  me,    me,    "bo",  std::string(300, 'x')};
    // Upper bounds are exclusive. Cells 47 to 53 and points 760 to 859 lie around cell 50, or 800
    // in points, where Bo and the player are, so that many messages find something to act on.
    const auto any_field = [&] {
        const int dice = random.whole(0, 100);
        if (dice < 20) return odd[random.whole(0, odd.size())];
        if (dice < 60) return std::to_string(random.whole(-1, 4));
        if (dice < 75) return std::to_string(random.whole(47, 54));
        if (dice < 85) return std::to_string(random.whole(760, 860));
        return std::to_string(random.whole(0, dice < 95 ? 1100 : 12000));
    };
    Global.multiplayer.setting.allow__Explosives = true;
    for (int i = 0; i < 40'000; ++i) {
        // The first half meets the player as the host, the second as a guest.
        if (i == 20'000) be_guest();
        const int number = random.whole(0, 200);
        const char* const senders[] = {"bo", "bo", "host", "stranger"};
        const Peer from = senders[random.whole(0, 4)];
        if (from == "host" && number <= code.server.client.guest.remove) continue;  // these rightly end the visit
        Payload_Writer out;
        // One in four starts with a name that could be right, half of the time the player's own.
        if (random.whole(0, 4) == 0) out.Put(random.whole(0, 2) ? me : from);
        for (int count = random.whole(0, 20); count--;) out.Put(any_field());
        protocol::Receive(from, from == "host", static_cast<char>(number) + out.text);
        if (i % 50 == 0) frame();
    }
    EXPECT_TRUE(mag->multi->Term());
}

namespace {

struct Family {
    int first, last;
    // Not explicit, so that the table can simply give a group of codes. The numbers from first to
    // last are then taken as the board's own.
    constexpr Family(const auto& group) : first(first_of(group)), last(last_of(group)) {}
};

struct Board {
    const char* name;
    void (*open)();
    Family codes;                // the first asks for a handover, where there is one
    int deed;                    // is only sent by a board that can be played
    std::vector<Vec2> from, to;  // where a player would press, and let go
    Vec2 (*lies)() = nullptr;    // what may lie anywhere
};

using Games = UI__Gameplay__Table_Game;
constexpr Spot table{50, 50};
constexpr Vec2 reset{75, 49};
constexpr auto& games = code.common;
constexpr auto& toys = _Tile::id.shop.table_Game;

// clang-format off
const Board boards[] = {
    {"Crocodile", [] { Games::Crocodile_Dentist__Start(table); }, games.crocodile_Dentist,
     games.crocodile_Dentist.to_Close,
     {{-43, 1}, {43, 1}, {-47, -9}, {47, -9}, {-45, -20}, {45, -20}, {-37, -29}, {37, -29}, {-26, -34}, {26, -34},
      {-13, -37}, {0, -38}, {13, -37}}, {{0, 0}}},
    {"Pirate", [] { Games::Pop_Up_Pirate__Start(table, toys.pop_Up_Pirate.zombie); }, games.pop_Up_Pirate,
     games.pop_Up_Pirate.state.start,
     {{-86, 14}, {86, 14}, {-72, -25}, {72, -25}, {-20, -35}, {20, -35}},
     {{-31, -3}, {-11, -5}, {11, -5}, {31, -3}, {-37, -19}, {-19, -21}, {0, -22}, {19, -21}, {37, -19}, {-31, -36},
      {-11, -38}, {11, -38}, {31, -36}, {0, 26}, {0, 26}},
     [] { return live<UI__Gameplay__Pop_Up_Pirate>->figure.at; }},
    {"Ice", [] { Games::Penguin_Trap__Start(table); }, games.penguin_Trap,
     games.penguin_Trap.state.end,
     {{16, 2}, {-14, 2}, {46, 2}, {16, 30}, {16, -26}, {-84, -36}, reset}, {{0, 0}}},
    {"Four", [] { Games::Connect_Four__Start(table, toys.connect_Four.red); }, games.connect_Four,
     games.connect_Four.piece.fall.slot,
     {{-86, -34}, {86, -34}, reset}, {{0, 45}, {16, 45}, {0, 0}}},
    {"Ludo", [] { Games::Ludo__Start(table); }, games.ludo,
     games.ludo.dice.drop.end,
     {{-44, 45}, {44, 45}, {-50, 11}, {-85, -36}, reset}, {{-50, 0}, {-50, 0}, {-85, -10}}},
    {"Useless", [] { Games::Useless_Box__Start(table); }, games.useless_Box,
     games.useless_Box.synchronize,
     {{17, -16}, {0, 50}, {0, 50}, {0, 50}, {0, 50}, {0, 50}}, {{0, 0}}},
    {"Coins", [] { Games::Animal_Coin_Box__Start(table, toys.animal_Coin_Box.cat); }, games.animal_Coin_Box,
     games.animal_Coin_Box.synchronize,
     {{81, -33}}, {{22, -7}, {0, 0}}},
    {"Egg", [] { Games::Easter_Egg__Start(table, _Tile::id.easter.egg.origin.white); }, games.easter_Egg,
     games.easter_Egg.chickren,
     {{0, 0}, {0, -30}}, {{0, 0}}},
};
// clang-format on

struct Table_Messages : Messages, testing::WithParamInterface<Board> {
    const Board& board = GetParam();
    Random random{testing::UnitTest::GetInstance()->random_seed() + 1u};
    std::map<int, Lines> heard;  // what the board has sent, by code

    // An entry that is listed twice is drawn twice as often: five of the six points to press on
    // Useless are the same, so five presses in six go there. The list must not be empty.
    const auto& any_of(const auto& all) { return all[random.whole(0, std::size(all))]; }

    // Bo asks for the game at every turn, so that each kind of handover is heard too.
    void listen(float seconds) {
        wait(seconds);
        says("bo", board.codes.first, 50, 50);
        for (const Room_Call& call : rooms_called()) {
            // As a plain char, a code above 127 could be negative and miss the range.
            const int number = static_cast<unsigned char>(call.text[0]);
            if (board.codes.first <= number && number <= board.codes.last) heard[number].push_back(call.text.substr(1));
        }
    }
    bool play_until(const auto& done) {
        for (int moves = 0; moves < 1500 && !done(); ++moves) {
            // Where something can lie about, one press in four aims at it and the others at the
            // fixed points.
            press(board.lies && random.whole(0, 4) == 0 ? board.lies() : any_of(board.from));
            listen(0.11f);
            move(any_of(board.to));
            release();
            listen(0.05f);
        }
        return done();
    }

    // A field, or an entry of a state string, is changed, lost or doubled. One in four stays whole, to lead further.
    std::string damaged(std::string text) {
        constexpr const char* values[] = {"",   "-1",   "0",  "1",    "2",     "3",     "4",   "5",  "6",
                                          "7",  "12",   "13", "15",   "16",    "24",    "36",  "37", "60",
                                          "72", "0.99", "99", "2000", "-2000", "1E+38", "nan", "bo", "\xFF"};
        for (int count = random.whole(0, 4); count--;) {
            std::vector<std::size_t> starts{0};
            // A6 is the second byte of the broken bar, so an entry starts after the whole sign. In
            // bo¦3,5 the entries start at bytes 0, 4 and 6; if 4 is drawn, the length is 1 and
            // only the 3 is touched.
            for (std::size_t i = 0; i < text.size(); ++i)
                if (std::strchr(",;|\xA6", text[i])) starts.push_back(i + 1);
            const std::size_t start = any_of(starts);
            const std::size_t length = std::min(text.find_first_of(",;|¦", start), text.size()) - start;
            const int dice = random.whole(0, 20);
            // One change in twenty cuts the text off here, one doubles the entry, and the other
            // eighteen put a value from the list in its place.
            if (dice == 0) text.resize(start);
            else if (dice == 1) text.insert(start, text.substr(start, length + 1));
            else text.replace(start, length, any_of(values));
        }
        return text;
    }
    void play_back() {
        const int number = random.whole(board.codes.first, board.codes.last + 1);
        // The test has heard all of the board's numbers before it plays one back, so there is
        // something to choose from.
        std::string text = any_of(heard[number]);
        if (text.starts_with("bo¦")) {
            text.replace(0, 2, me);
            board.open();  // only who has just come takes a handover
        }
        protocol::Receive("bo", false, static_cast<char>(number) + damaged(text));
    }
};

}  // namespace

// Worth most under the sanitizers.
TEST_P(Table_Messages, TheirOwnDamagedNeitherCrashNorLockTheBoard) {
    board.open();
    frame();  // it is seen before it is touched
    const int state = Main.state;
    // Gathers at least one real message of each code, as the stock from which the damaged ones are
    // made.
    for (int number = board.codes.first; number <= board.codes.last; ++number)
        ASSERT_TRUE(play_until([&] { return heard.contains(number); })) << "never sent: " << number;
    for (int round = 0; round < 4; ++round) {
        for (int i = 0; i < 400; ++i) {
            play_back();
            if (random.whole(0, 2)) frame();
            if (random.whole(0, 20) == 0) tap(any_of(board.from));
        }
        // An old deed that is still in the record would pass for a new one.
        rooms_called();
        const std::size_t before = heard[board.deed].size();
        // However the damage has left the board, playing on must bring it to the point where it
        // sends its deed again, and without a change of screen.
        ASSERT_TRUE(play_until([&] { return heard[board.deed].size() > before; })) << live<Full_Screen>->Report();
        ASSERT_EQ(Main.state, state);
    }
}

// The board's name becomes part of the test's name, so it has to be unique and made of letters,
// digits or underscores.
INSTANTIATE_TEST_SUITE_P(Boards, Table_Messages, testing::ValuesIn(boards),
                         [](const auto& tested) { return tested.param.name; });
