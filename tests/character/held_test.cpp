/*
 * Puts things into a figure's hand and checks what the hand then shows: pictures, tints, places,
 * depths, animation and light. hold() changes the item or the state by running the setters for
 * place, look and depth in turn, and pass() lets the animation run on. The readers after them
 * gather one property from the parts that are active. Some actions take their step as an argument,
 * and tests call those directly.
 */
#include "character/figure/held/held.h"

#include <gtest/gtest.h>

#include <set>

#include "character/dressing/handheld.h"
#include "character/dressing/handheld_term.h"
#include "character/states/rules_hand.h"
#include "content/pictures/character/kit.h"
#include "core/my_behaviour.h"
#include "core/palette.h"
#include "handheld_names.h"
#include "render/sky/background_manager.h"
#include "tests/character/wardrobe.h"
#include "tests/world/grid/fixture.h"
#include "tile_names.h"

namespace {

using Hand = Character__Sprite__Handheld;
using Look = Character__Sprite__Handheld__Setup;
using P = struct _Palette;
using Tints = std::vector<Color>;
using Names = std::vector<std::string_view>;
constexpr auto& id = handheld_id;
constexpr int standing = _id.idle.standard.standard, items = count_of<Handheld_Ids>;

struct Held : testing::Test, Small_World {
    Player__Image figure = Image_Body(root());
    Outfit outfit = _Dressing::Defaults();
    Figure_Depths depths = Figure_Depths::World(Character__State._depth.standard, 3);

    Held() { use_wardrobe(); }
    ~Held() override { figure.root.destroy(); }

    // std::exchange stores the new item and gives back the old one, so Reset is set only when the
    // item really changes. Holding the same thing in another state keeps its animation going.
    void hold(int item, int S = standing, int Dir = 1) {
        const bool taken = std::exchange(outfit[_Dressing::_type.handheld], item) != item;
        Hand::_Set(figure, outfit, appearance(S).handheld);
        Look::_Set(figure, outfit, S, {.Dir = Dir, .Reset = taken});
        Character__Sprite__Handheld__Depth::_Set(figure, item, S, depths);
    }
    // Makes one update for each tick begun, so a rest shorter than a tick still counts as a full
    // one.
    void pass(float seconds) {
        for (; seconds > 0; seconds -= MyBehaviour::time_Delta) Hand::Animation__Update(figure);
    }
    Sprite part(int i) const { return figure.handheld.sprites[i]; }
    // Values come in the order of the slots, but inactive slots are left out. An index into the
    // result is therefore the slot number only as long as no slot before it is inactive; part(i)
    // takes the slot number itself.
    template <class Value>
    std::vector<Value> of_parts(auto ask) const {
        std::vector<Value> values;
        for (const Sprite& sprite : figure.handheld.sprites)
            if (sprite.obj.active()) values.push_back(ask(sprite));
        return values;
    }
    Tints tints() const {
        return of_parts<Color>([](Sprite s) { return s.color(); });
    }
    std::vector<Picture_Id> shown() const {
        return of_parts<Picture_Id>([](Sprite s) { return s.picture(); });
    }
    std::vector<int> layers() const {
        return of_parts<int>([](Sprite s) { return s.depth(); });
    }
    Names names() const {
        return of_parts<std::string_view>([](Sprite s) { return s.name().substr(std::strlen("Player_Handheld_")); });
    }

    // The first of the things that differ only in tints.
    std::vector<int> designs() {
        // The empty list is put in beforehand, so that things which show nothing are left out.
        // Items are told apart by their pictures in the standing state, and the last item stays in
        // the hand afterwards.
        std::set<std::vector<Picture_Id>> seen{{}};
        std::vector<int> firsts;
        for (int item = 0; item < items; ++item) {
            hold(item);
            if (seen.insert(shown()).second) firsts.push_back(item);
        }
        return firsts;
    }
};

TEST_F(Held, EveryPartHasAPictureInEveryStateAndStepClearOfTheEdge) {
    std::set<Picture_Id> asked;
    const auto note = [&] {
        for (const Picture_Id picture : shown()) asked.insert(picture);
    };
    for (const int item : designs())
        for (int S = 0; S < _id.number; ++S) {
            // Each state is noted twice, before and after 0.075 seconds, which is long enough for
            // a flame to change to its other picture.
            hold(item, S);
            note();
            pass(0.075f);
            note();
        }
    // These looks are given their step by the caller, so each is asked for directly. Bubbles stop
    // at step 3, hence the min, which repeats 3 in the last round.
    for (int step = 1; step <= 4; ++step) {
        for (const int broom : {id.broom.hard.brown_B, id.broom.soft.yellow.black, id.broom._color.red}) {
            Look::Broom__Sweep(figure, broom, step);
            note();
        }
        Look::Kendama(figure, id.kendama.wht.red, _id.kendama.up.idle, step);
        note();
        Character__State__Standard__Action__Handheld::Blow_Bubble_Handheld_Sprite(figure, std::min(step, 3));
        note();
    }
    Look::Trumpet(figure, id.trumpet.golden, 2);
    note();
    for (const int S : {_id.whistle.action, _id.sit.front.whistle.action}) {
        Look::Whistle(figure, id.whistle.red, S, 2);
        note();
    }
    Character__State__Standard__Action__Handheld::Sneeze_Handheld_Sprite(figure, 2);
    note();

    for (const Picture_Id name : asked) {
        const Picture& drawn = picture(name);
        // The sprite in slot 0 gives the size for all pictures, at two pixels a unit. The edge
        // check below uses the width for both directions and so takes the pictures as square.
        ASSERT_EQ(drawn.width, 2 * part(0).width()) << picture_name(name);
        EXPECT_TRUE(std::ranges::any_of(drawn.pixels, std::identity())) << picture_name(name) << " is blank";
        for (int i = 0, last = drawn.width - 1; i <= last; ++i)
            ASSERT_FALSE(drawn.get(i, 0) | drawn.get(i, last) | drawn.get(0, i) | drawn.get(last, i))
                << picture_name(name);
    }
}

TEST_F(Held, NoTwoDesignsHaveTheSamePixelsAndNoTwoThingsLookAlike) {
    std::set<std::vector<std::uint32_t>> drawings;
    for (const int item : designs()) {
        hold(item);
        Picture all(64, 64);
        int layer = 0;
        // Each layer is drawn in a darker grey, 255, 225, 195 and so on, so that the same shapes
        // stacked in another order give other pixels. Nine layers fit before the value would fall
        // below 0.
        for (const Picture_Id name : shown()) all.draw(figure::tinted(picture(name), grey(255 - 30 * layer++)), 0, 0);
        EXPECT_TRUE(drawings.insert(all.pixels).second) << handheld_names[item];
    }
    std::set<std::pair<std::vector<Picture_Id>, std::vector<float>>> looks;
    // Ids before the first flower are left out: things that show no parts would all look alike.
    // From there on, two things may share pictures only if a tint differs.
    for (int item = first_of(id.flower); item < items; ++item) {
        hold(item);
        std::vector<float> colors;
        for (const Color tint : tints()) colors.insert(colors.end(), {tint.r, tint.g, tint.b});
        EXPECT_TRUE(looks.emplace(shown(), colors).second) << handheld_names[item];
    }
}

TEST_F(Held, TheTablesGiveEachThingItsTabActionsAndPlaces) {
    const auto& tabs = _Dressing::slot_Types[_Dressing::_type.handheld];
    std::vector<int> starts;
    for (const auto& tab : tabs) starts.push_back(tab.start);
    // These are the places where the tabs begin. Adding things to a tab moves the start of those
    // behind it, and this list has to follow.
    EXPECT_EQ(starts, (std::vector{0, 29, 59, 61, 91, 378, 392}));

    constexpr auto& can = _handheld._action;
    // The actions are a set of bits, one for each action. The comparison with a single shifted bit
    // means that a gesture allows its own action and no other.
    EXPECT_TRUE(_Dressing::handhelds[id.empty.standard].actions.none());
    for (const auto& [item, action] : {std::pair(id.empty.gesture.vulcan_Salute, can.gesture.vulcan_Salute),
                                       {id.empty.together.palm, can.together.palm},
                                       {id.empty.cover.right_Eye, can.cover.right_Eye},
                                       {id.empty.fart, can.fart}})
        EXPECT_EQ(_Dressing::handhelds[item].actions, 1ull << action) << handheld_names[item];
    EXPECT_TRUE(_Dressing::Term__Handheld__Action(id.umberlla.close.red, can.slash));
    EXPECT_FALSE(_Dressing::Term__Handheld__Action(id.umberlla.open.red, can.slash));

    // A place may mirror a thing with -1 but not resize it, which would break the two pixels a
    // unit.
    for (const auto& set : _Dressing::handheld_Commons)
        for (const Handheld_Place& place : set) EXPECT_EQ(std::abs(place.scale), 1);
    for (const auto& set : _Dressing::handheld_Pluses)
        for (const Handheld_Place& place : set) EXPECT_EQ(std::abs(place.scale), 1);
}

// Buying either unlocks both.
TEST_F(Held, AThingCostsATenthOfItsTile) {
    use_own_kinds();
    const std::pair<int, std::string_view> twins[] = {
        {id.light_Saber.red, "shop.toy.light_Saber.red"},
        {id.laser_Gun.white, "shop.toy.laser_Gun.white"},
        {id.trumpet.silver, "stage.trumpet.right.silver"},
        {id.pumpkin_Lantern.off, "halloween.pumpkin_Lantern.handheld.right"},
        {id.kendama.blk.red, "japanese._object.kendama.blk.red"},
        {id.japanese_Reign_Title.heisei.brown_B._1, "japanese._object.reign_Title.heisei.brown_B._1"},
        {id.rose.red, "nature._object.rose.red"},
        {id.bottle_Bubble.pink, "shop.toy.bottle_Bubble.pink"}};
    for (const auto& [item, path] : twins) {
        // The position of a name in tile_names is also the number of the tile, so the distance
        // from the start serves as the index into the tile table.
        const auto tile = std::ranges::find(tile_names, path);
        // Stops the test for a name that is not found, whose position would lie past the end of
        // the table.
        ASSERT_NE(tile, std::end(tile_names)) << path;
        EXPECT_EQ(_Dressing::_commons[_Dressing::_type.handheld][item].price, _Tile.tiles[tile - tile_names].price)
            << path;
    }
}

TEST_F(Held, InAnActionThatIsNotItsOwnAThingIsHeldAsAtRest) {
    hold(id.torch.red);
    const float rest = figure.handheld.angle.angle();
    hold(id.cup.beer, _id.drink.standard.action);
    // Makes sure that drinking does change the angle for a thing that belongs to it. Otherwise the
    // torch would pass below without the rule being at work.
    ASSERT_NE(figure.handheld.angle.angle(), rest);
    hold(id.torch.red, _id.drink.standard.action);
    EXPECT_EQ(figure.handheld.angle.angle(), rest);
}

TEST_F(Held, ARibbonHasOtherShadesOnSomePapers) {
    hold(id.gift_Box.red.red, _id.run.standard);
    EXPECT_EQ(names()[3], "Gift_Box_Standard_Front_Front");
    // The first two tints are the paper and the last two the ribbon. On red paper a red ribbon
    // takes _4 and _3_5; on white paper, below, the same ribbon has plain red and _2_25.
    EXPECT_EQ(tints(), (Tints{P::red, P::_red._2, P::_red._4, P::_red._3_5}));
    hold(id.gift_Box.white.red, _id.dash.standard);
    EXPECT_EQ(names()[0], "Gift_Box_Side_Back_Back");
    EXPECT_EQ(tints(), (Tints{P::_grey._10, P::white, P::red, P::_red._2_25}));
    hold(id.gift_Box.grey._70.grey);
    EXPECT_EQ(tints()[2], P::_grey._40);
}

// The slots change their roles between rest and trick. At rest five parts are active and slot 2
// sits at 2.75; in a trick seven are, and the red ones start at slot 4. That slot must then be at
// 0, with no height kept from the rest position.
TEST_F(Held, TheKendamaShowsItsBottomInTricksAndElseRestsItsBall) {
    hold(id.kendama.wht.red);
    EXPECT_EQ(names().size(), 5u);
    EXPECT_EQ(part(2).obj.at().y, 2.75f);
    Look::Kendama(figure, id.kendama.wht.red, _id.kendama.down.idle, 3);
    // The step given to the trick, 3, is part of the sprite's name.
    EXPECT_EQ(names()[2], "Kendama_Top_3_Back");
    EXPECT_EQ(tints(),
              (Tints{P::_grey._30, P::white, P::_grey._30, P::white, P::_red._3_75, P::_red._3, P::_red._1_75}));
    EXPECT_EQ(part(4).obj.at().y, 0);
    // An empty hand has to switch off all seven parts that the trick had turned on.
    hold(id.empty.standard);
    EXPECT_TRUE(names().empty());
}

TEST_F(Held, TheWritingOnABoardIsNeverMirrored) {
    hold(id.japanese_Reign_Title.neiwa.purple_B._3, standing, -1);
    EXPECT_EQ(part(0).obj.scale().x, 1);
    // A figure that faces the other way is mirrored as a whole, so this part is mirrored once more
    // and the two cancel out. Part 0 gets no such second turn.
    EXPECT_EQ(part(2).obj.scale().x, -1);
    // Places in the tables may have a scale of -1. On the root of the board that would turn the
    // writing around, so the root has to stay at 1 in each state.
    for (int S = 0; S < _id.number; ++S) {
        hold(id.japanese_Reign_Title.neiwa.purple_B._3, S);
        ASSERT_EQ(figure.handheld.root.scale().x, 1) << S;
    }
}

// The run state is set after the flame has moved to its second picture, and the second picture
// must still be there, because the item did not change. Another 0.075 seconds bring back the
// first.
TEST_F(Held, AFlameFlickersOnThroughAChangeOfState) {
    hold(id.torch.yellow);
    pass(0.075f);
    hold(id.torch.yellow, _id.run.standard);
    EXPECT_EQ(names(), (Names{"Torch_Back", "Torch_Middle_2", "Torch_Front_2"}));
    EXPECT_EQ(tints()[1], P::_orange.a._3_25);
    pass(0.075f);
    EXPECT_EQ(names()[1], "Torch_Middle_1");
    hold(id.rose.red);
    // The animation also runs for things that do not flicker, and must leave their pictures alone.
    pass(0.075f);
    EXPECT_EQ(names()[1], "Rose_Middle");
}

TEST_F(Held, FlamesShineAtNightAndBladesAlways) {
    const auto& light = figure.handheld.trilinear;
    // Gives the width of the light, or 0 when its pivot is switched off, so one number says both
    // whether a thing shines and how widely.
    const auto width = [&](int item) {
        hold(item);
        return light.pivot.active() ? light.sprite.width() : 0;
    };
    mag->bg->period.id = Background__Period::_id.morning;
    EXPECT_EQ(width(id.torch.red), 0);
    // The blade has the same width by day as by night, while the torch goes from 0 to 24.
    EXPECT_EQ(width(id.light_Saber.red), 6);
    mag->bg->period.id = Background__Period::_id.night;
    // Among flowers the light depends on the color: the blue one shines and the red one does not.
    // The torch and candle before them also make sure that a light left on is switched off again.
    for (const auto& [item, size] : {std::pair(id.torch.red, 24),
                                     {id.candle.black.white, 12},
                                     {id.oil_Lamp.grey.blue, 16},
                                     {id.flower.single.blue, 16},
                                     {id.flower.single.red, 0},
                                     {id.light_Saber.red, 6}})
        EXPECT_EQ(width(item), size) << handheld_names[item];
}

TEST_F(Held, LongThingsLieOnBothSidesOfTheirOwnBearer) {
    // These are bound while the figure has its depths in the world. After the change to the menu
    // further down, the test asks depths anew.
    const auto &back = depths->handheld_Back_Backs, &front = depths->handheld_Front_Fronts;
    hold(id.broom.soft.yellow.black, _id.stair.up.idle);
    // Part i takes entry i + 1 of its list. On the way up the stairs the first two parts of the
    // broom lie in front and the other three behind; standing turns this around.
    EXPECT_EQ(layers(), (std::vector{front[1], front[2], back[3], back[4], back[5]}));
    hold(id.broom.soft.yellow.black);
    EXPECT_EQ(layers(), (std::vector{back[1], back[2], front[3], front[4], front[5]}));
    hold(id.pumpkin_Lantern.on, _id.stair.up.idle);
    EXPECT_EQ(layers(), std::vector{back[1]});
    // In the world an open umbrella takes its depths from depths.all and not from the lists of its
    // bearer, with the first part behind and the other two in front.
    hold(id.umberlla.open.red);
    EXPECT_EQ(layers(), (std::vector{depths.all->handheld_Backs[1], depths.all->handheld_Fronts[2],
                                     depths.all->handheld_Fronts[3]}));

    depths = Figure_Depths::Menu();
    hold(id.umberlla.open.red);
    // On the menu page the umbrella goes back to the bearer's own list, and the entry counts from
    // the start of the page.
    EXPECT_EQ(layers()[0], depths.start + depths->handheld_Back_Backs[1]);
}

}
