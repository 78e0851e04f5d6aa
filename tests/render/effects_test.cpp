/*
 * Runs effects in a whole world and checks how long they last, where they appear and what they
 * meet, often across the seam where x = 1600 joins 0. Tests start effects through mag->effect or
 * by changing tiles, let time pass with wait and then look into the shared pool with running and
 * count. As count sees every active effect of a group, a test that repeats a case first waits
 * until the effects of the last one are gone.
 */
#include "player/manager.h"
#include "player/physics/physics.h"
#include "render/effects/effect.h"
#include "render/sky/background_manager.h"
#include "render/view/graphic_manager.h"
#include "tests/ui/fixture.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& id = Effect__Manager::_id;
constexpr auto& element = _Tile::id.nature.element;
constexpr auto& liquid = Physics_Ids::_interact.liquid.type;

// The world is 1,600 units round, and its ground lies at 800.
struct Effects : In_World {
    static std::vector<Effect*> running(const auto& group) {
        std::vector<Effect*> found;
        for (Effect& effect : effect_pool().effects)
            if (effect.active && in(group, effect.effect_Id)) found.push_back(&effect);
        return found;
    }
    static int count(const auto& group) { return running(group).size(); }
    // Brings the view along at once. The 0.1 seconds at the end belong to the times that a test
    // adds up.
    static void stand(float x) {
        Player__Physics::Position__Set({x, 800});
        mag->graphic->Reset__Now();
        wait(0.1f);
    }
    // The layers below collider are emptied before the new kind is set, and a kind of 0 leaves the
    // cell empty.
    static void fill(int x, int y, int kind) {
        for (int d = 0; d < _Tile::depth.collider; ++d)
            if (mag->tile->Term__Exist(x, y, d)) mag->tile->Clear(x, y, d);
        if (kind) mag->tile->_Set(x, y, kind);
        mag->tile->Refresh(x, y, kind);
    }
    static Effect& piece(Vec2 at, Vec2 speed) {
        Effect& made = effect_pool().effects[mag->effect->Set__Slot(id.debris, at, 0)];
        made.speed = speed;
        return made;
    }
};

TEST_F(Effects, AllHaveTheirPicturesAndEndAndThePoolShrinks) {
    // Sunshine, because count(id) takes in the effects of the weather too.
    mag->bg->weather.Change__Input(Background__Weather::_id.sunshine);
    for (int Ed = 0; Ed < id.number; ++Ed)
        for (int T = 0; T < Effect_Kinds::types; ++T) {
            const Effect_Kind& kind = Effect_Kinds::Of(Ed, T);
            // frames is itself the index of the last picture, so the loop includes it.
            for (int step = kind.first; step <= kind.frames; ++step)
                EXPECT_TRUE(picture(kind.pictures[step])) << picture_name(kind.pictures[step]);
            // Watering runs until it is ended. It is started on its own below and has to be the
            // one effect left after 12 seconds.
            if (Ed != id.watering) mag->effect->Set__Type(Ed, {820, 830}, T, 1);
        }
    const int stream = mag->effect->Set__Slot(id.watering, {820, 830}, 1);
    wait(12);
    EXPECT_EQ(count(id), 1);
    mag->effect->End__Check(stream);
    wait(0.1f);
    EXPECT_EQ(count(id), 1);
    wait(6);
    EXPECT_EQ(count(id), 0);
    EXPECT_EQ(effect_pool().effects.size(), 20u);
}

TEST_F(Effects, APuffLiesOnEachCellOfATileAcrossTheSeam) {
    const int large =
        std::ranges::find_if(_Tile.tiles, [](auto& kind) { return kind.size.width == 2 && kind.size.height == 2; }) -
        _Tile.tiles.begin();
    // Gives the places back only when the puffs are gone, so the next change starts from none.
    const auto puffs = [] {
        std::set<std::pair<float, float>> places;
        for (const Effect* puff : running(id.tile)) places.emplace(puff->position.x, puff->position.y);
        wait(0.15f);
        EXPECT_EQ(count(id.tile), 4);
        wait(0.1f);
        EXPECT_EQ(count(id.tile), 0);
        return places;
    };
    const std::set<std::pair<float, float>> cells{{1592, 824}, {1592, 808}, {8, 824}, {8, 808}};
    stand(50);
    // The tile hangs from its upper left cell {99, 51}, so it covers columns 99 and 0 and rows 51
    // and 50.
    Tile__Change::Change__Item(large, "", {1592, 824}, {99, 51}, false);
    EXPECT_EQ(puffs(), cells);
    // Erasing at the opposite cell takes the whole tile, with the same four puffs.
    Tile__Change::Change__Eraser({8, 808}, {0, 50}, false);
    EXPECT_EQ(puffs(), cells);
}

TEST_F(Effects, DebrisBouncesRestsFallsOnAndIsSweptUp) {
    // The grass in column 0 is a wall at x = 1600 for a piece coming from 1590, which has to stay
    // left of it and come to rest on the ground.
    fill(0, 50, element.land.plane.grass.light);
    Effect& one = piece({1590, 810}, {60, 0});
    wait(1);
    EXPECT_LT(one.position.x, 1600);
    EXPECT_GT(one.position.x, 1580);
    EXPECT_NEAR(one.position.y, 800, 1);
    // Row 49 reaches from 784 to 800; without it the piece falls on to 784.
    fill(99, 49, 0);
    wait(1);
    EXPECT_NEAR(one.position.y, 784, 1);
    mag->effect->Interact__Broom_Sweep({1, 784});
    wait(1.1f);
    EXPECT_EQ(count(id.debris), 0);
}

TEST_F(Effects, DebrisSplashesWithTheLiquidThatItLeavesOrEnters) {
    for (const auto& [kind, type] :
         {std::pair(element.water.blue_A.standard, liquid.water), std::pair(element.lava, liquid.lava)}) {
        // The liquid fills the heights from 784 to 800. The piece starts in it at 795, is out
        // within 0.1 seconds and back in by 0.65, with one splash each time.
        fill(53, 49, kind);
        piece({856, 795}, {0, 60});
        for (const float until : {0.1f, 0.55f}) {
            wait(until);
            ASSERT_EQ(count(id.liquid.splash_Small), 1);
            EXPECT_EQ(running(id.liquid.splash_Small)[0]->type, type);
        }
        wait(1);
    }
}

TEST_F(Effects, WeatherAndSpeedLinesCrossTheSeam) {
    mag->bg->weather.Change__Input(Background__Weather::_id.snow);
    stand(1595);
    const Effect& flake = effect_pool().effects[mag->effect->Set__Slot(id.background.snow, {1590, 850}, 0)];
    constexpr int slide = Effect__Type__Movement::_speed_Line.type.horizontal.slide;
    mag->effect->Set__Type(id.speed_Line.horizontal, {}, slide, Constants::left);
    stand(5);
    EXPECT_EQ(count(id.speed_Line), 1);
    wait(1.2f);
    EXPECT_EQ(count(id.speed_Line), 0);
    // The flake began 1.3 seconds ago, so a timer above 1 shows that crossing the seam did not
    // start it anew.
    EXPECT_TRUE(flake.active && flake.timer > 1);

    // The player at x = 5 stands in cell {0, 50}, and with wallpaper there the snow has to go.
    mag->tile->_Set(0, 50, first_of(_Tile::id.home.wallpaper));
    stand(5);
    wait(0.5f);
    EXPECT_EQ(count(id.background.snow), 0);
}

TEST_F(Effects, TapSlashAndShotPopBubblesAndHeartsButABroomDoesNot) {
    // The targets lie at 1597 and are reached over the seam: the tap at 2 is 5 units away, and the
    // shot goes 30 units from 1585 to 15.
    const std::function<void()> hits[] = {[] {
                                              EXPECT_TRUE(mag->effect->Try_Interact__Point({2, 850}, true));
                                          },
                                          [] {
                                              mag->effect->Interact__Rect({12, 850}, {10, 4});
                                          },
                                          [] {
                                              mag->effect->Interact__Across({15, 850}, {1, 0}, {1585, 850}, {15, 850});
                                          }};
    for (const auto& hit : hits) {
        for (const int Ed :
             {id.bubble.size_1.pink, id.bubble.size_3.blue, id.air_Kiss.heart.side, id.air_Kiss.heart.front})
            mag->effect->_Set(Ed, {1597, 850}, 1);
        mag->effect->Interact__Broom_Sweep({1597, 850});
        EXPECT_FALSE(mag->effect->Try_Interact__Point({1597, 860}, true));
        EXPECT_EQ(count(id.air_Kiss.heart), 2);
        hit();
        EXPECT_FALSE(mag->effect->Try_Interact__Point({1597, 850}, true));  // they are popping already
        wait(0.15f);
        EXPECT_EQ(count(id.bubble) + count(id.air_Kiss.heart.side), 0);
        EXPECT_EQ(count(id.air_Kiss._break), 2);
        // At this moment the front heart is still counted beside its _break, while the side one is
        // gone.
        EXPECT_EQ(count(id.air_Kiss.heart.front), 1);
        wait(1);
    }
}

TEST_F(Effects, ASweepNeedsAnEndInsideOnItsOtherAxis) {
    // The second size reaches to either side. A height of 12 is 7 from the level line and within
    // 8.5, while 14 is 9 away; x = 30 is 10 beyond the end at 20. Exactly 2 beside the falling
    // line still meets it, 3 does not.
    const Sweep level{{1, 0}, {0, 5}, {20, 5}}, falling{{0, -1}, {10, 40}, {10, 0}};
    EXPECT_TRUE(level.Term__Across({10, 12}, {8.5f, 8.5f}));
    EXPECT_FALSE(level.Term__Across({10, 14}, {8.5f, 8.5f}));
    EXPECT_FALSE(level.Term__Across({30, 5}, {8.5f, 8.5f}));
    EXPECT_TRUE(falling.Term__Across({12, 20}, {2, 2}));
    EXPECT_FALSE(falling.Term__Across({13, 20}, {2, 2}));
}

TEST_F(Effects, AKissPassesWhoBlewItAndMakesAnotherShy) {
    // The name says who blew the kiss, and the player of that name is left alone.
    mag->effect->Set__Parent(id.air_Kiss.heart.side, {790, 808}, mag->player->name, 1);
    wait(1.5f);
    EXPECT_EQ(count(id.air_Kiss.heart.side), 1);
    EXPECT_EQ(mag->player->state, _id.idle.standard.standard);
    mag->effect->Set__Parent(id.air_Kiss.heart.side, {808, 808}, "Mia", 1);
    frame();
    // The heart that remains is the first one; the second has become the hit.
    EXPECT_EQ(count(id.air_Kiss.heart.side), 1);
    EXPECT_EQ(count(id.air_Kiss.hit), 1);
    EXPECT_EQ(mag->player->state, _id.idle.standard.shy);
}

TEST_F(Effects, APeerStartsOnlyWhatTravels) {
    const Vec2 near{820, 830};
    auto& effects = *mag->effect;
    for (const int Ed : {-1, id.watering, id.debris, id.number}) effects.Receive(Ed, near, 1, 0);
    effects.Receive(id.explode, near, 0, 2);
    effects.Receive(id.slap, near, 5, 0);
    effects.Receive(id.slap, {200, 830}, 1, 0);
    effects.Receive(id.slap, {NAN, 830}, 1, 0);
    effects.Receive(id.watering, near, Color{}, 1);
    // None of the calls above may start anything: ids out of range or not accepted this way, a
    // wrong type or direction, a place far off or not a number. Only the background's effects are
    // left.
    EXPECT_EQ(count(id), count(id.background));
    effects.Receive(id.liquid.splash_Middle, near, 0, liquid.lava);
    // A million is cut down to 10 sparks.
    effects.Receive(id.hit.spark, near, Color{}, 1000000);
    EXPECT_EQ(count(id.liquid.splash_Middle), 1);
    EXPECT_EQ(count(id.hit.spark), 10);
}

}  // namespace
