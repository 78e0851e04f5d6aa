/*
 * Checks that an actor other than the player can be posed, animated and dressed by itself. The
 * fixture sets up the player in an idle state and a second actor, and wait then advances only that
 * second one. Whatever changes in the player must therefore have leaked from the guest. The tests
 * enter a state, let time pass in frames and compare angles, pictures or the summary made by seen.
 */
#include <gtest/gtest.h>

#include "character/dressing/body.h"
#include "character/poses/ids.h"
#include "engine/frame.h"
#include "player/manager.h"
#include "tests/character/wardrobe.h"
#include "tests/world/grid/fixture.h"
#include "world/physics/manager.h"

namespace {

// The player stands by, and somebody else is told what to do.
struct Guest : Small_World, testing::Test {
    Player__Manager& player = *mag->player;
    Actor guest;

    Guest() {
        // The wardrobe and the physics are prepared before either actor is initialised.
        use_wardrobe();
        Physics__Manager::Init();
        player.root = object(player.obj);
        player.Init__First();
        player.Enter(_id.idle.standard.standard);
        guest.root = object(manager.obj);
        guest.Init(2);
    }

    void wait(float seconds) {
        // Time is turned into a whole number of frames, rounded to the nearest. Only the look and
        // the sprites advance, so the guest's speed stays as a test has set it.
        for (long frames = std::lround(seconds / frame_time()); frames > 0; --frames) {
            guest.Look__Update();
            guest.Sprite__Update();
        }
    }
    // Picks the first body with the given way of standing and stores its index in the outfit.
    // Nothing is repainted until Dressing__Refresh is called.
    void wear_body(int idle) {
        const auto body = std::ranges::find(_Dressing::bodys, idle, [](const auto& item) { return item.body.idle; });
        ASSERT_NE(body, _Dressing::bodys.end());
        guest.dressing_Id[_Dressing::_type.body] = static_cast<int>(body - _Dressing::bodys.begin());
    }
};

// Enough of an actor to tell whether it was touched.
auto seen(const Actor& actor) {
    const auto& arm = actor.image.arms[side::right];
    const auto& body = actor.phy;
    // The tuple holds copies, so a summary taken earlier does not follow the actor's later
    // changes.
    return std::tuple(actor.state, actor.image_State, actor._sprite.step, actor._sprite.timer,
                      actor._sprite.blink.timer, actor.__state._run.step, actor._effects[0].time, body.speed.x,
                      body.speed.y, body.direction, actor.image.root.at(), actor.image.angle.angle(),
                      actor.image.pivot.active(), arm.upper.root.angle(), arm.hand.pieces[1].sprite.depth(),
                      actor.image.head.head_Lower[0].picture());
}

TEST_F(Guest, shows_every_state_and_leaves_the_player_alone) {
    const auto before = seen(player);
    // The guest gets a speed of its own, so that a state which writes motion to the wrong actor
    // shows up in the player's summary.
    guest.phy.speed.x = 60;
    guest.phy.speed.y = -40;
    for (int S = 0; S < _id.number; ++S) {
        guest.Enter(S);
        // The figure must be visible exactly when the state's appearance is not the hidden pose.
        ASSERT_EQ(guest.image.pivot.active(), appearance(S).image_State != pose.hide) << S;
        wait(0.25f);
        ASSERT_EQ(seen(player), before) << S;
    }
}

TEST_F(Guest, nobody_is_found_without_a_name) {
    EXPECT_EQ(actor(guest.__state._kiss.id_Name), nullptr);
    player.name = "Momo";
    EXPECT_EQ(actor("Momo"), &player);
    EXPECT_EQ(actor("Mimi"), nullptr);
}

TEST_F(Guest, blinks_after_six_seconds_in_one_state) {
    guest.Enter(_id.idle.standard.standard);
    const auto eye = [&] {
        const auto& eyeball = guest.image.head.eyes[side::right].eyeball;
        return std::tuple(eyeball.shown(), eyeball.sprite.picture(), eyeball.sprite.obj.scale());
    };
    const auto open = eye();
    wait(5.9f);
    // Entering the same state again starts the count anew. The blink is thus expected 6.03 seconds
    // after this line, although 11.93 have passed since the first Enter, and it is over 0.1
    // seconds later.
    guest.Enter(_id.idle.standard.standard);
    wait(5.9f);
    EXPECT_EQ(eye(), open);
    wait(0.13f);
    EXPECT_NE(eye(), open);
    wait(0.1f);
    EXPECT_EQ(eye(), open);
}

TEST_F(Guest, sways_its_arms_as_its_clothes_allow) {
    constexpr auto& idle = _Dressing::_body.idle;
    const struct {
        int kind;
        float upper, lower;
    } cases[] = {
        {idle.standard, 5, 0}, {idle.pocket, 5, 0}, {idle.slim, 0, 10}, {idle.droop.close, 0, 0}, {idle.kimono, 0, 0}};
    const auto& arm = guest.image.arms[side::left];
    guest.Enter(_id.idle.standard.standard);
    for (const auto& [kind, upper, lower] : cases) {
        wear_body(kind);
        guest.Dressing__Refresh();
        // Measured after the change of clothes, so that only the movement of the next second
        // counts. The standard body lifts the upper arm by 5 and the slim one bends the lower arm
        // by 10, while a kimono keeps both still.
        const float shoulder = arm.upper.root.angle(), elbow = arm.lower.root.angle();
        wait(1);
        EXPECT_NEAR(arm.upper.root.angle() - shoulder, upper, 0.1f) << kind;
        EXPECT_NEAR(arm.lower.root.angle() - elbow, lower, 0.1f) << kind;
    }
}

TEST_F(Guest, keeps_its_stride_in_a_new_outfit) {
    guest.Enter(_id.run.standard);
    const Obj thigh = guest.image.legs[side::right].upper.root;
    const float first = thigh.angle();
    wait(0.22f);
    const float fifth = thigh.angle();
    // If the thigh were still at its first angle, a run restarted by the new outfit could not be
    // told from one that goes on.
    ASSERT_NE(fifth, first);
    guest.dressing_Id[_Dressing::_type.hat] = 0;
    guest.Dressing__Refresh();
    EXPECT_EQ(thigh.angle(), fifth);
}

}  // namespace
