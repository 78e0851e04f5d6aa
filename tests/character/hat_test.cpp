/*
 * Holds the hat table against the drawings it names, and tries out the lamp on a helmet. The Hats
 * fixture loads both and can flatten the layers of a hat into one picture, so that tests compare
 * pixels; hats that differ only in color are drawn once, through designs(). Hat_Lamp puts a hat on
 * a head in a small world, steps its light through time and reads how strongly it shines.
 */
#include "character/dressing/hat.h"

#include <gtest/gtest.h>

#include "character/dressing/hat_term.h"
#include "character/figure/hat_light.h"
#include "content/pictures/character/kit.h"
#include "content/pictures/character/skull.h"
#include "content/pictures/pictures.h"
#include "data/dressing/loader.h"
#include "render/sky/background_manager.h"
#include "tests/world/grid/fixture.h"

namespace {

using _Dressing::hats;
constexpr auto& id = _Dressing::_id::hat;
constexpr const char* views[] = {"_Standard", "_Standard_Up", "_Side", "_Front", "_Back"};

struct Hats : testing::Test {
    Hats() {
        pictures();
        load_hats();
    }

    static const std::string& name(int hat) { return _Dressing::_commons[_Dressing::_type.hat][hat].data_Name; }
    static const Picture& drawn(const std::string& stem, const char* view) {
        return picture(picture_id("Player_Hat_" + stem + view));
    }
    // Draws the enabled layers in table order on an empty canvas. The trim gets another grey than
    // the rest, so that its outline remains in the pixels and two designs that differ only there
    // are told apart.
    static Picture flattened(int hat, const char* view) {
        Picture all(skull::canvas, skull::canvas);
        for (const auto& layer : hats[hat].hat) {
            const std::uint32_t tint = layer.sprite_Name.ends_with("_Trim") ? grey(128) : grey(255);
            if (layer.enable) all.draw(figure::tinted(drawn(layer.sprite_Name, view), tint), 0, 0);
        }
        return all;
    }
    // The first hat of each design.
    static std::vector<int> designs() {
        // The empty name is put in beforehand, which leaves out hats whose first layer has no
        // sprite. The rest are told apart by the sprite of that first layer.
        std::set<std::string> seen{""};
        std::vector<int> firsts;
        for (int hat = 0; hat < std::ssize(hats); ++hat)
            if (seen.insert(hats[hat].hat[0].sprite_Name).second) firsts.push_back(hat);
        return firsts;
    }
};

TEST_F(Hats, EveryLayerHasAPictureInEveryViewClearOfTheEdge) {
    for (int hat : designs())
        for (const char* view : views) {
            SCOPED_TRACE(name(hat) + view);
            for (const auto& layer : hats[hat].hat) {
                if (!layer.enable) continue;
                EXPECT_EQ(drawn(layer.sprite_Name, view).width, skull::canvas);
                // Each layer needs a second picture with Lower_ in front of its own name: a layer
                // X seen from the side asks for Player_Hat_X_Side and Player_Hat_Lower_X_Side.
                EXPECT_TRUE(drawn("Lower_" + layer.sprite_Name, view));
            }
            const Picture all = flattened(hat, view);
            constexpr int last = skull::canvas - 1;
            std::uint32_t edge = 0;
            // All four borders are joined by or, so a single pixel that is not zero on any of them
            // makes the result differ from zero.
            for (int i = 0; i <= last; ++i) edge |= all.get(i, 0) | all.get(i, last) | all.get(0, i) | all.get(last, i);
            EXPECT_EQ(edge, 0u);
        }
}

TEST_F(Hats, TheTableHasATrimWhereThePictureHasOne) {
    for (int hat = 1; hat < std::ssize(hats); ++hat) {
        std::string_view design = hats[hat].hat[1].sprite_Name;
        // Takes the ending off design itself, so that a layer X_Main leads to the picture
        // Player_Hat_X_Trim_Side below.
        ASSERT_TRUE(figure::take_end(design, "_Main"));
        // Only the side view decides: one solid pixel there means that the hat has a trim, and the
        // table must then enable layer 2.
        const bool trimmed = std::ranges::any_of(drawn(std::string(design) + "_Trim", "_Side").pixels, figure::solid);
        EXPECT_EQ(hats[hat].hat[2].enable, trimmed) << name(hat);
    }
}

TEST_F(Hats, NoTwoDesignsAndNoTwoItemsLookAlike) {
    std::map<std::vector<std::uint32_t>, int> shapes;
    // emplace keeps the hat that first had these pixels and returns it. For new pixels that is
    // this hat and the names agree; for a twin the failure prints both names.
    for (int hat : designs())
        EXPECT_EQ(name(shapes.emplace(flattened(hat, "_Standard").pixels, hat).first->second), name(hat));

    std::map<std::pair<std::string, std::array<float, 6>>, int> items;
    for (int hat = 0; hat < std::ssize(hats); ++hat) {
        const Color main = hats[hat].hat[1].color, trim = hats[hat].hat[2].color;
        // Items may share a sprite as long as one of the six color values of main and trim
        // differs, so this covers all hats and not just one of each design.
        const std::pair look{hats[hat].hat[1].sprite_Name, std::array{main.r, main.g, main.b, trim.r, trim.g, trim.b}};
        EXPECT_EQ(name(items.emplace(look, hat).first->second), name(hat));
    }
}

TEST_F(Hats, WhatCutsTheHairCoversTheCutAndTheTopOfTheSkull) {
    for (int hat : designs()) {
        // Only hats that keep the common hair and also change it for its covered form have a cut
        // to hide.
        if (!hats[hat].hair.common || !hats[hat].hair.cover.change) continue;
        for (const char* view : views) {
            const Picture all = flattened(hat, view);
            int bare = 0;
            for (int y = skull::top; y < skull::brim; ++y)
                for (int x = skull::left - 1; x <= skull::right + 1; ++x) {
                    // From hair_under_hat down to the brim the full width must be covered, with
                    // one pixel to spare on either side of the skull. Above that only the pixels
                    // within the skull's outline count, and the front outline serves for all five
                    // views.
                    const bool under = y >= skull::hair_under_hat || skull::inside(x, y, skull::View::front);
                    bare += under && !figure::solid(all.get(x, y));
                }
            EXPECT_EQ(bare, 0) << name(hat) << view;
        }
    }
}

TEST_F(Hats, RowsSayWhatAHatDoesToTheHead) {
    const auto& none = hats[id.empty];
    EXPECT_TRUE(none.hair.common && none.hair.back && !none.hair.cover.change && !none.hat[1].enable);
    const auto& helmet = hats[id.miner.orange];
    EXPECT_TRUE(helmet.hair.common && helmet.hair.cover.change && !helmet.face.disable.eyes);
    EXPECT_EQ(helmet.hat[0].depth, _Dressing::_hat.depth.back);
    EXPECT_EQ(helmet.hat[1].depth, _Dressing::_hat.depth.front);
    const auto& ninja = hats[id.japanese.ninja.red__Black];
    EXPECT_TRUE(!ninja.hair.common && ninja.face.disable.mouth && !ninja.face.disable.eyes && !ninja.face.disable.head);
    const auto& panda = hats[id.animal.head.panda].face.disable;
    EXPECT_TRUE(panda.head && panda.brow && panda.face_Plus);
}

TEST(Hat_Terms, EndWhereTheirGroupsEnd) {
    using Term = Dressing__Term__Hat;
    EXPECT_TRUE(Term::Animal(669) && Term::Animal(760) && !Term::Animal(668));
    EXPECT_TRUE(Term::Police(id.police.riot) && !Term::Police(id.prisoner));
    // A group need not be one run of ids: Savaga holds for 1 and 668 but not for 2, and the pandas
    // for 700 and 757 but not for 701. A test of first and last id would not do for them.
    EXPECT_TRUE(Term::Savaga(1) && Term::Savaga(668) && !Term::Savaga(2));
    EXPECT_TRUE(Term::Animal__Panda(700) && Term::Animal__Panda(757) && !Term::Animal__Panda(701));
    EXPECT_FALSE(Term::Crown__Queen(id.accessory.crown.king));
}

struct Hat_Lamp : testing::Test, Small_World {
    Player__Image__Head head = Image_Head(manager.obj);
    Outfit outfit = _Dressing::Defaults();
    Hat_Light light;
    // This is 464, one step of 16 short of the world horizon of 30 set below. The lamp is lit at a
    // y under this value and goes out at the value itself.
    static constexpr float horizon = 29 * 16;

    Hat_Lamp() {
        mag->tile->_world_Size.horizon = 30;
        // Two steps on in a cycle of four cannot be night again, so only the depth under the
        // ground can light the lamp until a test sets the night.
        mag->bg->period.id = (mag->bg->period._id.night + 2) % 4;
        wear(id.miner.orange);
    }
    void wear(int hat) {
        outfit[_Dressing::_type.hat] = hat;
        light.Trilinear__Set(head, outfit, Figure_Depths::World(0, 1), 0);
    }
    // Runs the whole number of ticks nearest to the given time and returns the alpha then reached.
    // The light keeps its state between calls, so the calls of a test add up to one timeline.
    float after(float seconds, float y) {
        for (long i = std::lround(seconds / MyBehaviour::time_Delta); i > 0; --i)
            light.Trilinear__Update(head, outfit, {0, y});
        return head.hat_Trilinear.sprite.alpha();
    }
};

TEST_F(Hat_Lamp, FadesInUnderTheGroundAndPulses) {
    // A quarter of a second in, the light is still rising, at about 0.319. The following calls end
    // at 2, 4.5 and 7 seconds: full at 0.85, dimmed to 0.7 of that, which is 0.595, and full
    // again.
    EXPECT_NEAR(after(0.25f, horizon - 1), 0.5f * 0.85f * 0.75f, 0.03f);
    EXPECT_FLOAT_EQ(after(1.75f, horizon - 1), 0.85f);
    EXPECT_FLOAT_EQ(after(2.5f, horizon - 1), 0.595f);
    EXPECT_FLOAT_EQ(after(2.5f, horizon - 1), 0.85f);
    // At the horizon itself the lamp must have gone out completely within 0.6 seconds.
    EXPECT_EQ(after(0.6f, horizon), 0);
}

TEST_F(Hat_Lamp, ShinesAtNightUntilTheHelmetComesOff) {
    mag->bg->period.id = mag->bg->period._id.night;
    EXPECT_GT(after(1, horizon + 100), 0.5f);
    // The hat is changed while the lamp still shines, so the light has to fade by itself although
    // the new helmet has none.
    wear(id.safety_Helmet.yellow);
    EXPECT_EQ(after(1, horizon + 100), 0);
}

}  // namespace
