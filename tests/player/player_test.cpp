#include "character/states/rules_air.h"
#include "player/moves/air.h"
#include "player/moves/swim.h"
#include "player/physics/physics.h"
#include "tests/player/played.h"
#include "ui/hud/gameplay.h"

namespace {

const std::vector<std::string_view> plain{"####################"};

TEST_F(Played, RunsAtOnceAndStopsDead) {
    draw(plain, 2, 1);
    const float start = x();
    press(keys->_right);
    EXPECT_NEAR(x(), start + 100.f / 60, 1e-3f);
    step(59);
    EXPECT_NEAR(x(), start + 100, 0.01f);
    release(keys->_right);
    EXPECT_NEAR(x(), start + 100, 0.01f);
    EXPECT_EQ(player.state, _id.idle.standard.standard);
}

TEST_F(Played, DownDropsHimFromALift) {
    const int lift = kinds['^'] = _Tile::id.factory.conveyor.a.up;
    kind(lift).depth = _Tile::depth.back;
    kind(lift).toggle.state.init = kind(lift).toggle.state.max = 1;
    Physics__Manager::Init();
    draw({" ^ ", " ^ ", " ^ ", " ^ ", " ^ ", " ^ ", " ^ ", "###"}, 1, 1);
    wait(1);
    ASSERT_GT(y(), 32);
    press(keys->_down);
    const float dropped = y();
    wait(0.25f);
    EXPECT_LT(y(), dropped - 4);
}

TEST_F(Played, TwoTapsOfOneDirectionDash) {
    draw(plain, 8, 1);
    struct Case {
        float pause;
        bool same;
        int state;
    };
    for (const auto& [pause, same, state] :
         {Case{0.1f, true, _id.dash.standard}, {0.16f, true, _id.run.standard}, {0.1f, false, _id.run.standard}}) {
        put(8, 1);
        press(keys->_right, 6);
        release(keys->_right);
        wait(pause - frame_time());
        Key& second = same ? keys->_right : keys->_left;
        press(second);
        EXPECT_EQ(player.state, state) << pause << same;
        release(second, 80);
    }
}

TEST_F(Played, BrakesOutOfADash) {
    draw(plain, 1, 1);
    Player__Input::move_Combo.run = {0.1f, 1};
    press(keys->_right);
    ASSERT_EQ(player.state, _id.dash.standard);
    const float start = x();
    step(30);
    EXPECT_NEAR(x(), start + 100, 0.1f);
    release(keys->_right, 39);
    EXPECT_EQ(player.state, _id.brake.standard);
    EXPECT_NEAR(x(), start + 167, 2);
    step(20);
    EXPECT_EQ(player.state, _id.idle.standard.standard);
}

TEST_F(Played, JumpsAsHighAsTheKeyIsHeld) {
    draw(plain, 2, 1);
    float top = 0;
    press(keys->jump);
    EXPECT_GT(y(), 16);  // in the frame of the press
    for (int i = 0; i < 60; ++i) {
        step();
        top = std::max(top, y());
    }
    EXPECT_NEAR(top - 16, air._jump.speed.jump * air._jump.speed.jump / 500, 1.5f);
    release(keys->jump, 30);
    EXPECT_EQ(y(), 16);

    press(keys->jump, 5);
    keys->jump.keep = false;
    Player__Input::_Update();
    EXPECT_EQ(rise(), 30);
}

// At once into what is held: nobody stands still on landing who wants to run on.
TEST_F(Played, LandsInWhatIsHeld) {
    draw(plain, 5, 1);
    const std::pair<Key*, int> cases[] = {{&keys->_right, _id.run.standard},
                                          {&keys->_up, _id.look_Up.standard.standard},
                                          {&keys->_down, _id.squat.idle.standard},
                                          {&keys->jump, _id.idle.standard.standard}};
    for (const auto& [key, state] : cases) {
        put(5, 1);
        press(keys->jump);
        key->keep = true;
        while (player.state == _id.jump.standard) step();
        EXPECT_EQ(player.state, state);
        EXPECT_EQ(y(), 16);
        keys->jump.keep = key->keep = false;
        step(2);
    }
}

TEST_F(Played, ComesDownWhereTheCeilingIs) {
    draw({"####################", "                    ", "                    ", "####################"}, 5, 1);
    press(keys->jump, 7);
    EXPECT_EQ(y(), 32);
    step();
    EXPECT_LT(y(), 32);
}

TEST_F(Played, SlidesWhileDownIsHeld) {
    draw({"      /#############", "     /##############", "    /###############", "####################"}, 6, 4);
    step(60);
    press(keys->_down, 10);
    EXPECT_EQ(player.state, _id.slide);
    const float start = x(), before = player.phy.speed.x;
    step(10);
    EXPECT_LT(player.phy.speed.x, before);
    EXPECT_LT(x(), start);
    EXPECT_TRUE(player.phy.contact.bottom);
    release(keys->_down);
    EXPECT_EQ(player.state, _id.idle.standard.standard);
}

TEST_F(Played, FliesWhileTheSecondPressIsHeld) {
    draw(plain, 2, 1);
    press(keys->jump);
    release(keys->jump);
    press(keys->jump);
    const float start = y();
    wait(0.5f);
    EXPECT_NEAR(y(), start + 75, 0.1f);
    release(keys->jump);
    EXPECT_EQ(player.state, _id.jump.standard);
    EXPECT_LT(rise(), 30.1f);
}

// A dash goes level over a hole of one cell, and falls into one of two.
TEST_F(Played, DashesOverAGap) {
    for (const bool wide : {false, true}) {
        mag->tile->Init__Container();
        draw({wide ? "#####  #############" : "##### ##############", "####################"}, 1, 2);
        Player__Input::move_Combo.run = {0.1f, 1};
        press(keys->_right, 30);
        EXPECT_EQ(y() < 32, wide);
        release(keys->_right, 120);
    }
}

TEST_F(Played, GoesAroundTheWorld) {
    draw(plain, 18, 1);
    const float start = x(), width = 20 * 16;
    press(keys->_right);
    Vec2 before = player.root.at();
    for (int i = 1; i < 192; ++i) {
        step();
        const float moved = player.root.at().x - before.x;
        EXPECT_TRUE(std::abs(moved) < 2 || std::abs(moved + width) < 2) << i;
        before = player.root.at();
        ASSERT_GE(x(), 0);
        ASSERT_LT(x(), width);
    }
    EXPECT_NEAR(x(), start, 0.1f);
}

TEST_F(Played, DropsThroughAPlatform) {
    struct Case {
        float pause;
        char under;
        bool falls;
    };
    for (const auto& [pause, under, falls] : {Case{0.3f, '-', true}, {0.5f, '-', false}, {0.3f, '#', false}}) {
        mag->tile->Init__Container();
        const std::string floor(20, under);
        draw({floor, std::string_view("                    "), std::string_view("                    "), plain[0]}, 5,
             4);
        press(keys->_down);
        release(keys->_down);
        wait(pause - 2 * frame_time());
        press(keys->_down);
        release(keys->_down, 60);
        EXPECT_EQ(y() < 64, falls) << pause << under;
    }
}

// He bumps his head: neither is he put on the ceiling, nor does he go on through the stairs. A hole lets him up.
TEST_F(Played, JumpsAtTheTopOfStairs) {
    make('w', {_Tile::collider.slope.left.enable, _Tile::collider.slope.left.through}).collider.slope = true;
    for (const bool hole : {true, false}) {
        draw({hole ? "####### w###########" : "####################", "       w            ", "      w             ",
              "     w              ", "####################"},
             2, 1);
        press(keys->_right, 80);
        EXPECT_EQ(y(), 48);
        press(keys->jump, 20);
        release(keys->jump, 40);
        EXPECT_EQ(x() == 7 * 16 - 4, !hole);
        EXPECT_EQ(y(), hole ? 80 : 48);
    }
}

// Also against the block over them, and in a dash.
TEST_F(Played, JumpsBeforeStairsWithoutHeadroom) {
    make('w', {_Tile::collider.slope.left.enable, _Tile::collider.slope.left.through}).collider.slope = true;
    draw({"                    ", "                    ", "          #         ", "          w         ",
          "         w          ", "####################"},
         5, 1);
    press(keys->_right, 3);
    release(keys->_right, 3);
    press(keys->_right, 60);
    EXPECT_EQ(player.state, _id.dash.standard);
    EXPECT_EQ(y(), 32);
    press(keys->jump, 12);
    EXPECT_GT(y(), 40);
}

// A jump onto a solid slope that ends under a ceiling, out of whichever step, ends on the slope.
TEST_F(Played, DoesNotSinkIntoAHill) {
    make('/', {_Tile::collider.slope.left.enable}).collider.slope = true;
    draw({"####################", "        /###########", "       /############", "      /#############",
          "####################"},
         2, 1);
    for (int pause = 1; pause < 60; ++pause) {
        put(2, 1);
        press(keys->_right, pause);
        press(keys->jump, 10);
        release(keys->jump, 50);
        release(keys->_right, 30);
        EXPECT_GE(y(), std::min(x() + 4 - 5 * 16, 48.f)) << pause;
    }
}

// The ground goes: the player tumbles and lies where he lands. If it comes back at once, he still stands.
TEST_F(Played, LosesItsFooting) {
    draw({"####################", "                    ", "####################"}, 5, 3);
    dig(5, 2);
    step();
    EXPECT_EQ(player.state, _id.tumble);
    step(60);
    EXPECT_EQ(player.state, _id.down);
    EXPECT_EQ(y(), 16);
    press(keys->_left);
    EXPECT_EQ(player.state, _id.run.standard);
}

TEST_F(Played, StaysInTheWorld) {
    draw(plain, 5, 1);
    dig(5, 0);
    Player__Physics::Position__Set__Y(12 * 16 - 16);
    Player__State__Standard__Air::Fly();
    keys->jump.keep = true;
    step(30);
    EXPECT_EQ(y(), 12 * 16 - 16);
    keys->jump.keep = false;
    step(200);
    EXPECT_EQ(y(), 0);
}

TEST_F(Played, DivesAndSwims) {
    draw({"~~~~~~~~~~~~~~~~~~~~", "~~~~~~~~~~~~~~~~~~~~", "~~~~~~~~~~~~~~~~~~~~", "~~~~~~~~~~~~~~~~~~~~",
          "####################"},
         5, 3);
    Player__State__Standard__Swim::Plunge();
    player.phy.speed.y = -300;
    step();
    EXPECT_GE(rise(), -75);
    wait(0.65f);
    EXPECT_EQ(player.state, _id.swim.idle.side);
    press(keys->_up, 90);
    EXPECT_EQ(player.state, _id.tread_Water);
    EXPECT_NEAR(y(), 5 * 16 - 6, 3);
    release(keys->_up);
    press(keys->jump);
    EXPECT_EQ(player.state, _id.jump.standard);
}

// The world is round for explosions, too: away from it is the shorter way.
TEST_F(Played, IsThrownAcrossTheSeam) {
    draw(plain, 0, 1);
    Player__State__Standard__Air::Tumble__Explode({19, 1}, 1);
    EXPECT_EQ(player.state, _id.tumble);
    EXPECT_GT(player.phy.speed.x, 0);
    EXPECT_GT(rise(), 100);
    put(10, 1);
    Player__State__Standard__Air::Tumble__Explode({19, 1}, 1);
    EXPECT_EQ(player.state, _id.idle.standard.standard);
}

// A tap on a switch behind the player: he turns and reaches for it, and lets go of it again.
TEST_F(Played, ReachesForWhatIsTapped) {
    auto& lever = make('!', {});
    lever.toggle.state.max = 1;
    lever.toggle.editor = lever.toggle.action.start = true;
    draw({"    !               ", "####################"}, 5, 1);
    auto& touch = keys->_touch;
    touch.fingers[0].position = {-13, 6};
    touch.fingers[0].start = true;
    touch.number = 1;
    UI__Gameplay::_shovel.is_Active = false;  // in build mode it would build
    step();
    touch = {};
    step();
    UI__Gameplay::_shovel.is_Active = true;
    EXPECT_TRUE(player.__state._action.position.is_Same);
    EXPECT_EQ(player.phy.direction, -1);
    EXPECT_EQ(player.state, _id.action.standard);
    EXPECT_EQ(mag->tile->Toggle_State(4, 1, _Tile::depth.front), 1);
    step(20);
    EXPECT_EQ(player.state, _id.idle.standard.standard);
}

// Three blows in a row knock down; any move in between gets away.
TEST_F(Played, IsStunned) {
    draw(plain, 5, 1);
    for (const int pose : {_id.stun.standard._1, _id.stun.standard._2, _id.stun.standard._1}) {
        Player__State__Standard__Ground__Static::Stun();
        EXPECT_EQ(player.state, pose);
        step(10);
    }
    wait(1);
    EXPECT_EQ(player.state, _id.down);
}

}  // namespace
