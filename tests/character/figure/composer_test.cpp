/*
 * Dresses one figure in many outfits and states and walks the node tree under its stage to see
 * what would be drawn. One test collects the picture ids of the visible parts and expects each id
 * to lead to a picture. The other dresses the figure for the world and then for the menu, and
 * checks the depths after each.
 */
#include "character/figure/composer.h"

#include <gtest/gtest.h>

#include <set>

#include "character/dressing/numbers.h"
#include "engine/tree.h"
#include "tests/character/wardrobe.h"

namespace {

struct Composer : testing::Test {
    // Declared before figure, which is built on it while the members are initialised in order.
    const Obj stage = object({});
    Player__Image figure = Image_Body(stage);
    std::set<Picture_Id> asked;

    Composer() { use_wardrobe(); }
    ~Composer() { stage.destroy(); }

    // Goes depth first. An inactive node ends its whole branch, and child index 0 ends a list. The
    // visitor is copied at each level, so it has to keep its results through references.
    void each_visible(std::uint32_t slot, auto visit) {
        if (!nodes[slot].active) return;
        if (nodes[slot].drawing) visit(Sprite{handle_of(slot)});
        for (std::uint32_t child = nodes[slot].child; child; child = nodes[child].next) each_visible(child, visit);
    }
    void dress(const Outfit& outfit, int S) {
        Character__Sprite::_Set(figure, outfit, S, Figure_Depths::World(appearance(S).depth, 1), {});
        each_visible(stage.slot, [&](Sprite part) { asked.insert(part.picture()); });
    }
    // An id of zero is a part without a picture and is passed over. An id that is set but leads to
    // no picture adds its name, so the failed comparison with an empty string prints the full
    // list.
    std::string undrawn() const {
        std::string names;
        for (const Picture_Id id : asked)
            if (id && !picture(id)) names.append(picture_name(id)).append("\n");
        return names;
    }
};

// Each way to turn the head and to pull a face, and each shape of skirt and cape.
constexpr int views[] = {
    _id.idle.standard.shy,   _id.look_Up.standard.standard, _id.squat.idle.helpless, _id.slide,
    _id.dash.standard,       _id.stair.down.idle,           _id.stair.up.idle,       _id.shower.back.idle,
    _id.recline.front.sleep, _id.trumpet.blow._1,           _id.kiss.ready,          _id.eat__Tile.ready,
    _id.slap.bear._1._1,     _id.press_Down.ready,          _id.sneeze.action.ready, _id.sit.side.idle.standard,
};

TEST_F(Composer, every_visible_part_of_every_item_in_every_view_has_a_picture) {
    for (int type = 0; type <= _Dressing::_type.handheld; ++type) {
        Outfit outfit = _Dressing::Defaults();
        // id refers into the outfit, so the loop itself changes the item worn while the other
        // types keep their defaults.
        for (int& id = outfit[type] = 0; id < _Dressing::_id::numbers[type]; ++id)
            for (const int S : views) dress(outfit, S);
    }
    for (int S = 0; S < _id.number; ++S) dress(_Dressing::Defaults(), S);
    // Without this, a walk that found no parts would leave nothing undrawn and pass.
    EXPECT_GT(asked.size(), 2000u);
    EXPECT_EQ(undrawn(), "");
}

// No part may keep a depth that it had in the world, or never get one.
TEST_F(Composer, all_of_a_figure_lies_within_its_own_depths) {
    Outfit outfit = _Dressing::Defaults();
    for (int i = 0; i < 200; ++i) {
        // Multiplying by 37 gives a mixed but repeatable outfit: for a type with 100 items, rounds
        // 0 to 3 wear items 0, 37, 74 and 11.
        for (int type = 0; type <= _Dressing::_type.handheld; ++type)
            outfit[type] = i * 37 % _Dressing::_id::numbers[type];
        dress(outfit, views[i % std::size(views)]);
        each_visible(stage.slot, [&](Sprite part) { EXPECT_TRUE(!part.picture() || part.depth() > 0) << part.name(); });

        const Figure_Depths page = Figure_Depths::Menu();
        // The same figure goes straight from world depths to menu depths, so a part that the
        // refresh forgets still has its old depth and falls outside the range below.
        Character__Sprite::Menu__Refresh(figure, outfit);
        each_visible(stage.slot, [&](Sprite part) {
            if (!part.picture() || part.alpha() == 0) return;
            EXPECT_GT(part.depth(), page.start) << part.name();
            EXPECT_LE(part.depth(), page.start + page->arm_Objects.back()) << part.name();
        });
    }
}

}  // namespace
