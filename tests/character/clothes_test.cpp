/*
 * Checks the character's clothes, both as tables and as worn by a figure. The table tests turn
 * each body into a list of numbers with look and compare the lists, so that two entries which
 * cannot be told apart are found. The figure tests put outfits on one image through dress and read
 * the colours, depths and visibility of its pieces. The last test asks the outfit terms about
 * single body ids and needs no figure.
 */
#include <gtest/gtest.h>

#include <map>
#include <set>

#include "body_names.h"
#include "character/dressing/body.h"
#include "character/dressing/body_term.h"
#include "character/dressing/color_ids.h"
#include "character/dressing/foot.h"
#include "character/dressing/foot_ids.h"
#include "character/figure/composer.h"
#include "character/poses/image.h"
#include "character/poses/kinds.h"
#include "content/pictures/character/kit.h"
#include "foot_names.h"
#include "tests/character/wardrobe.h"

using _Dressing::_type;
using _Dressing::Part_Color;

namespace {

constexpr auto& body = _Dressing::_id::body;
constexpr auto& foot = _Dressing::_id::foot;

// Starts from the default outfit and changes a single slot, so the rest of the figure is the same
// in every test.
Outfit wearing(int type, int id) {
    Outfit worn = _Dressing::Defaults();
    worn[type] = id;
    return worn;
}

// Packs the colour as alpha, red, green and blue, with fractions cut off: 1, 0.5 and 0 become 255,
// 127 and 0, or 0xFFFF7F00. A part without a colour gets one fixed value, whatever its unused
// fields hold.
std::uint32_t own_color(const Part_Color& part) {
    const auto level = [](float value) { return static_cast<std::uint32_t>(value * 255); };
    return part.enable ? 0xFF000000 | level(part.value.r) << 16 | level(part.value.g) << 8 | level(part.value.b)
                       : 0xFFFEDCBA;
}
// Gives coloured parts the same grey, which makes colour variants of a design equal, but still
// tells a coloured part from an uncoloured one.
std::uint32_t one_tint(const Part_Color& part) { return grey(part.enable ? 128 : 255); }

// What is seen of a body from the front: the pixels of its trunk, then what its limbs wear and how it stands.
std::vector<std::uint32_t> look(int id, std::uint32_t (*tint)(const Part_Color&)) {
    const auto& clothes = _Dressing::bodys[id];
    Picture all(48, 32);
    // The name is put together before enable is tested, so even a layer that is switched off needs
    // a sprite number within its list of kinds.
    const auto put = [&](const _Dressing::_Bodys& layer, const char* part, const auto& kinds, int x, int y) {
        const std::string name = std::string("Player_Body_").append(part).append(kinds[layer.sprite]) + "_Front";
        if (layer.enable) all.draw(figure::tinted(picture(picture_id(name)), tint(layer.color_)), x, y);
    };
    // The order matters, since later layers cover earlier ones: first the back, then the lower
    // parts, then the upper ones. The offsets place the smaller pictures on the common canvas.
    put(clothes.body.back, "Back_", body_kinds::backs, 0, 0);
    for (const auto& layer : clothes.body.lowers) put(layer, "Lower_", body_kinds::lowers, 8, 7);
    for (const auto& layer : clothes.body.uppers) put(layer, "Upper_", body_kinds::uppers, 12, 8);

    // The limbs are not painted but added as nine numbers behind the pixels. A piece that is
    // switched off adds 0 instead of being left out, so the same position means the same thing for
    // every body.
    const auto& arm = clothes.arm.right;
    for (const auto& piece : {arm.uppers[0], arm.uppers[1], arm.lowers[0], arm.sleeve})
        all.pixels.push_back(piece.enable ? tint(piece.color_) : 0);
    for (const auto& part : {clothes.leg.right.upper.color_, clothes.leg.right.lower.color_})
        all.pixels.push_back(tint(part));
    for (const int kind : {clothes.hand.right.sprite, clothes.leg.sprite, clothes.body.idle})
        all.pixels.push_back(kind);
    return all.pixels;
}

struct Clothes : testing::Test {
    Clothes() { use_wardrobe(); }
    ~Clothes() override { stage.destroy(); }

    // The stage is declared before the image because the image is built on it, and members are
    // initialised in the order of their declaration.
    Obj stage = object(root());
    Player__Image image = Image_Body(stage);

    void dress(const Outfit& worn) {
        // The pose and the depths are fixed, so differences between two calls come from the outfit
        // alone.
        Character__Sprite::Set__Body(image, pose.idle.standard.standard, worn, Figure_Depths::Menu());
    }
};

}  // namespace

TEST_F(Clothes, NoTwoDesignsLookAlikeInOneTint) {
    std::set<std::vector<std::uint32_t>> designs;
    for (int id = 0; id < count_of<Body_Ids>; ++id) designs.insert(look(id, one_tint));
    // The set folds colour variants together, so 114 is the number of different designs. It has to
    // be changed when a design is added or removed, and it drops when two of them become alike.
    EXPECT_EQ(designs.size(), 114u);
}

TEST_F(Clothes, NoTwoBodiesAndNoTwoShoesLookAlike) {
    std::map<std::vector<std::uint32_t>, int> seen;
    for (int id = 0; id < count_of<Body_Ids>; ++id) {
        // emplace does not overwrite, so on a clash first points to the earlier body, which the
        // message names as the double.
        const auto [first, fresh] = seen.emplace(look(id, own_color), id);
        EXPECT_TRUE(fresh) << body_names[id] << " is " << body_names[first->second];
    }
    for (int id = 0; id < count_of<Foot_Ids>; ++id) {
        if (in(foot.geta, id)) continue;  // clogs have no pictures of their own
        const auto& shoe = _Dressing::foots[id];
        // Shoes share the map with the bodies, but their keys have only two numbers and so cannot
        // equal the much longer key of a body.
        const auto [first, fresh] = seen.emplace(
            std::vector{static_cast<std::uint32_t>(shoe.sprite), own_color({shoe.color_.enable, shoe.color_.standard})},
            id);
        EXPECT_TRUE(fresh) << foot_names[id] << " is " << foot_names[first->second];
    }
}

TEST_F(Clothes, AreNotCutOffByTheirCanvas) {
    const auto check = [](const _Image::__Sprite& piece) {
        if (!piece.enable) return;
        Picture edge = picture(piece.picture);
        // Clears the inside of a copy and leaves a border one pixel wide, which is what the test
        // is about.
        edge.box(1, 1, edge.width - 2, edge.height - 2, 0);
        // Compares the green channel only. A border pixel may be as dark as the outline or darker,
        // and cleared pixels pass with 0. A brighter one means that cloth runs on past the edge of
        // the picture.
        const auto line_or_air = [](std::uint32_t pixel) { return (pixel >> 8 & 255) <= (figure::outline >> 8 & 255); };
        EXPECT_TRUE(std::ranges::all_of(edge.pixels, line_or_air)) << picture_name(piece.picture);
    };
    for (const auto& record : _Image.body_Upper_Sprites.records) check(record.upper);
    for (const auto& record : _Image.body_Lower_Sprites.records) check(record.sprite);
    for (const auto& record : _Image.body_Back_Sprites.records) check(record.sprite);
    // For hands and feet the left records are the ones looked at.
    for (const auto& record : _Image.hand_Sprites.records) std::ranges::for_each(record.left.hand.sprites, check);
    for (const auto& record : _Image.foot_Sprites.records) check(record.left.lower);
}

TEST_F(Clothes, LeaveNothingOfTheLastOutfitAndShowSkinWhereTheyEnd) {
    // This outfit uses the back piece and the fourth upper piece. The next one has neither, so
    // both must be hidden again when the same image is dressed a second time.
    dress(wearing(_type.body, body.common.medieval.mage.male.cape.red.black));
    EXPECT_TRUE(image.body.back.piece.shown());
    EXPECT_TRUE(image.body.upper.pieces[3].shown());

    Outfit worn = wearing(_type.body, body.male.casual.common.shirt._short.trousers.purple.red);
    worn[_type._color.body] = _Dressing::_id::_color.body.skin._3;
    worn[_type.foot] = foot.barefoot;
    dress(worn);
    EXPECT_FALSE(image.body.back.piece.shown());
    EXPECT_FALSE(image.body.upper.pieces[3].shown());
    EXPECT_FALSE(image.body.lower.pieces[1].shown());
    // The first piece is the arm, which takes the skin colour because the shirt is short. The
    // second is the sleeve in the colour of the shirt, and it needs the greater depth of the two.
    const auto& [arm, sleeve] = image.arms[side::right].upper.pieces;
    EXPECT_EQ(arm.sprite.color(), _Palette::_skin._3);
    EXPECT_EQ(sleeve.sprite.color(), _Palette::_purple.b._2_5);
    EXPECT_GT(sleeve.sprite.depth(), arm.sprite.depth());
    EXPECT_EQ(image.legs[side::left].foot.lower.piece.sprite.color(), _Palette::_skin._3);
}

TEST_F(Clothes, DarkenBareSkinByOneLevelAndShoesShineInFlight) {
    dress(wearing(_type.body, body.common.nude.slim));
    EXPECT_EQ(image.body.upper.pieces[0].sprite.color(), _Palette::white);
    EXPECT_EQ(image.body.upper.pieces[1].sprite.color(), _Palette::_grey._30);

    // Pairs of a colour and its next darker level. The last level of a scale has nothing below it
    // and stays as it is, as _red._5 does.
    const std::pair<Color, Color> steps[] = {{_Palette::_red._4, _Palette::_red._5},
                                             {_Palette::_pink.b._0, _Palette::_pink.b._1},
                                             {_Palette::_blue.light, _Palette::_blue._light._4},
                                             {_Palette::_red._5, _Palette::_red._5},
                                             {_Palette::_purple.a._2, _Palette::_purple.a._2}};
    for (const auto& [from, to] : steps) EXPECT_EQ(Character__Sprite::Set__Body__Upper__Color__Dark(from), to);

    // The sprite is fetched once and shows the new colour after the second call. Only the body was
    // changed above, so the shoes are the default ones in both calls.
    const Sprite shoe = image.legs[side::right].foot.lower.piece.sprite;
    EXPECT_EQ(shoe.color(), _Palette::_orange.a._3);
    Character__Sprite::Set__Foot__Sprite(image, pose.idle.standard.standard, _Dressing::Defaults(),
                                         Figure_Depths::Menu(), _Dressing::_foot._color.type.motion);
    EXPECT_EQ(shoe.color(), _Palette::_orange.a._2_5);
}

TEST(Body_Terms, LeaveOutWhatTheirGroupsWouldTakeIn) {
    const auto leather = [](int id) {
        return Dressing__Manager::Term__Body__Footstep__Sound__Leather(wearing(_type.body, id));
    };
    // The terms cover groups of ids with gaps in them. The accepted ids are tested next to refused
    // ones, such as 218 and 219, or 712 between 711 and 713, to catch a group that reaches one too
    // far. These are plain body ids, so renumbering the bodies calls for new numbers here.
    EXPECT_TRUE(leather(40) && leather(217) && leather(218) && leather(768) && leather(865));
    EXPECT_FALSE(leather(41) || leather(42) || leather(219) || leather(769) || leather(866));
    EXPECT_TRUE(Dressing__Term__Body::Japanese__Male(711) && Dressing__Term__Body::Japanese__Male(713));
    EXPECT_FALSE(Dressing__Term__Body::Japanese__Male(712));
    EXPECT_TRUE(Dressing__Manager::Term__Body__Back__Cape(5) && Dressing__Manager::Term__Body__Back__Cape(174));
    EXPECT_FALSE(Dressing__Manager::Term__Body__Back__Cape(6) || Dressing__Manager::Term__Body__Back__Cape(175));
}
