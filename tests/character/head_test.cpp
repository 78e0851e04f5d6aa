/*
 * Dresses a figure's head for a state and reads back from the node tree which sprites are drawn,
 * with their pictures, places and tints. Tests built on the Heads fixture set items in outfit,
 * call dress() and then ask shown(), shows() or portrait(), while a few others read the item
 * tables directly. The same figure is often dressed several times in a row, so parts left over
 * from an earlier look show up as failures.
 */
#include "character/dressing/head.h"

#include <gtest/gtest.h>

#include "character/dressing/face.h"
#include "character/dressing/face_ids.h"
#include "character/dressing/hat.h"
#include "character/dressing/hat_ids.h"
#include "character/dressing/head_ids.h"
#include "character/dressing/numbers.h"
#include "character/figure/composer.h"
#include "character/poses/layering.h"
#include "content/pictures/character/skull.h"
#include "content/pictures/pictures.h"
#include "data/init_content.h"
#include "engine/tree.h"

namespace {

namespace item = _Dressing::_id;
using _Dressing::_type;

constexpr int standing = _id.idle.standard.standard, profile = _id.give.ready, from_Behind = _id.shower.back.idle;

struct Heads : testing::Test {
    Outfit outfit = _Dressing::Defaults();
    Player__Image figure = Image_Body(root());
    // Refers into figure and so has to be declared after it.
    Player__Image__Head& head = figure.head;

    // Runs once, before the first test of the suite. The item tables load in steps, so the update
    // is repeated until it reports that it is done, and only then are the character images set up.
    static void SetUpTestSuite() {
        pictures();
        while (!Init__Db__Dressing::_Update()) {}
        Character__Image::Init();
    }
    ~Heads() override { figure.root.destroy(); }

    // Blink_Step 1 leaves the eyes as the state has them; 2 closes them if they are open. Pose and
    // state are passed separately, the pose being looked up from the state.
    void dress(int S, int Blink_Step = 1) {
        Character__Sprite::Set__Head(head, outfit, S, appearance(S).image_State, Blink_Step, Figure_Depths::Menu());
    }
    // Collects sprites in the order of the tree, parents before children, and drops the branch
    // under an inactive node. The fixed order lets two portraits be compared as plain lists.
    static void gather(std::uint32_t slot, std::vector<Sprite>& found) {
        if (!nodes[slot].active) return;
        if (const Sprite sprite{handle_of(slot)}; nodes[slot].drawing && sprite.picture()) found.push_back(sprite);
        for (std::uint32_t child = nodes[slot].child; child; child = nodes[child].next) gather(child, found);
    }
    std::vector<Sprite> shown() const {
        std::vector<Sprite> found;
        gather(head.head_Root.slot, found);
        return found;
    }
    bool shows(std::string_view name) const {
        return std::ranges::any_of(shown(), [&](Sprite sprite) { return sprite.name() == name; });
    }
    const std::string& name(int type) const { return _Dressing::_commons[type][outfit[type]].data_Name; }

    // One state for each way in which a head or a face can look.
    static std::vector<int> looks() {
        // Nine numbers make up a look. try_emplace keeps the first state that has them, so later
        // states with the same nine add nothing, and trying each item in each look takes far fewer
        // dressings than trying it in each state.
        std::map<std::array<int, 9>, int> first;
        for (int S = 0; S < _id.number; ++S) {
            const Appearance& look = appearance(S);
            const Face_State& face = look.face.state;
            first.try_emplace({look.head.state, look.hair.state, look.mouth.state, face.eyes, face.mouth, face.beard,
                               face.head_Parts, face.face_Plus.lower, face.face_Plus.upper},
                              S);
        }
        std::vector<int> states;
        for (const auto& [look, S] : first) states.push_back(S);
        return states;
    }

    // Every picture that shows is there, has two pixels a unit, and keeps off the edge of the head's canvas.
    void check_pictures(std::set<Picture_Id>& checked) const {
        for (const Sprite sprite : shown()) {
            // The set is shared between calls, so a picture is checked once, against the size of
            // the sprite that first shows it.
            if (!checked.insert(sprite.picture()).second) continue;
            const Picture& drawn = picture(sprite.picture());
            EXPECT_TRUE(drawn) << sprite.name();
            // A picture whose pixels are all zero needs no further check. One without pixels
            // leaves here too, since 0 equals 0, after its failure has been noted above.
            if (std::ranges::count(drawn.pixels, 0u) == std::ssize(drawn.pixels)) continue;
            // A sprite 16 units wide at scale 1 needs a picture 32 pixels wide; a scale of 2 would
            // ask for 64.
            EXPECT_EQ(drawn.width, 2 * sprite.width() * sprite.obj.scale().x) << sprite.name();
            EXPECT_EQ(drawn.height, 2 * sprite.height() * sprite.obj.scale().y) << sprite.name();
            // Smaller pictures, which do not use the full canvas, may fill their own edges.
            if (drawn.width != skull::canvas) continue;
            std::uint32_t rim = 0;
            for (int along = 0; along < skull::canvas; ++along)
                for (const int edge : {0, skull::canvas - 1}) rim |= drawn.get(along, edge) | drawn.get(edge, along);
            EXPECT_EQ(rim, 0u) << sprite.name();
        }
    }

    // The pixels that show, with their places and tints.
    std::vector<std::uint32_t> portrait() const {
        // Two heads have equal portraits when the same pictures come in the same order with the
        // same places, taken from the root of the head, and the same tints. Depth and alpha are
        // not part of it.
        std::vector<std::uint32_t> all;
        for (const Sprite sprite : shown()) {
            const Vec2 at = sprite.obj.in(head.head_Root);
            // The floats are stored by their bits, to share one list with the pixels. They must
            // therefore agree exactly, and 0 and -0 count as different.
            for (const float value : {at.x, at.y, sprite.color().r, sprite.color().g, sprite.color().b})
                all.push_back(std::bit_cast<std::uint32_t>(value));
            std::ranges::copy(picture(sprite.picture()).pixels, std::back_inserter(all));
        }
        return all;
    }
};

TEST_F(Heads, EveryFaceAndHeadHasItsPicturesInEveryLook) {
    const std::vector<int> states = looks();
    std::set<Picture_Id> checked;
    // Heads are gone through twice, bare and under a helmet, because hair under a hat has pictures
    // of its own.
    for (const auto& [type, hat] : {std::pair{_type.face, item::hat.empty},
                                    {_type.head, item::hat.empty},
                                    {_type.head, item::hat.miner.orange}}) {
        outfit = _Dressing::Defaults();
        outfit[_type.hat] = hat;
        // The entry in the outfit is itself the counter, so each turn of the loop wears the next
        // item.
        for (outfit[type] = 0; outfit[type] < item::numbers[type]; ++outfit[type]) {
            for (const int S : states) {
                dress(S);
                check_pictures(checked);
            }
            // The closed eyes are checked in one state only, as the loop above leaves the blink
            // step at 1.
            dress(standing, 2);
            check_pictures(checked);
        }
    }
}

TEST_F(Heads, NoTwoFacesAndNoTwoHeadsLookAlike) {
    for (const int type : {_type.face, _type.head}) {
        outfit = _Dressing::Defaults();
        // The default outfit wears a hat that covers the hair, which would hide differences
        // between heads.
        outfit[_type.hat] = item::hat.empty;
        std::map<std::vector<std::uint32_t>, std::string> seen;
        for (outfit[type] = 0; outfit[type] < item::numbers[type]; ++outfit[type]) {
            dress(standing);
            // For a look seen before, try_emplace inserts nothing and twin points to the earlier
            // item, whose name the message gives.
            const auto [twin, fresh] = seen.try_emplace(portrait(), name(type));
            EXPECT_TRUE(fresh) << name(type) << " looks like " << twin->second;
        }
    }
}

TEST_F(Heads, OnlyOpenEyesBlinkAndAProfileHasOne) {
    dress(standing, 2);
    EXPECT_TRUE(shows("Player_Eyes_Blink"));
    // Shy eyes have their own picture and must keep it although the step asks for a blink.
    dress(_id.idle.standard.shy, 2);
    EXPECT_TRUE(shows("Player_Eyes_Shy"));
    EXPECT_FALSE(shows("Player_Eyes_Blink"));

    dress(profile);
    // In profile the left eye is switched off, and the next dressing in front view has to switch
    // it on again.
    EXPECT_TRUE(head.eyes[side::right].eyeball.shown());
    EXPECT_FALSE(head.eyes[side::left].eyeball.shown());
    dress(standing);
    EXPECT_TRUE(head.eyes[side::left].eyeball.shown());
}

TEST_F(Heads, AKissHidesTheMouth) {
    outfit[_type.face] = item::face.mouth.eyes_3__Mouth_Dot;
    dress(profile);
    // Shows that this face has a mouth to begin with, and in a view from the side, so that its
    // absence in the kiss is the work of the kiss.
    EXPECT_TRUE(head.mouth.shown());
    dress(_id.kiss.action);
    EXPECT_FALSE(head.mouth.shown());
}

TEST_F(Heads, AHatPressesTheHairAndLeavesNothingBehind) {
    outfit[_type.head] = item::head.hair.male.afro;
    // The hat of the default outfit is still on here, so the covered hair is expected first.
    dress(standing);
    EXPECT_TRUE(shows("Player_Hair_Afro_Covered_Upper_Front_Back_Standard"));

    outfit[_type.hat] = item::hat.empty;
    dress(standing);
    EXPECT_TRUE(shows("Player_Hair_Afro_Upper_Front_Back_Standard"));
    // The hat was shown by the dressing before, so its sprites have to be switched off and not
    // just left unset.
    for (const Sprite sprite : shown()) EXPECT_FALSE(sprite.name().starts_with("Player_Hat")) << sprite.name();
}

TEST_F(Heads, AMaskStaysInsideAnAnimalsHead) {
    outfit[_type.face] = first_of(item::face.head_Parts.plague_Doctor);
    dress(profile);
    // The mask shows under the default hat; with the panda head on, only sprites of the hat may
    // remain.
    EXPECT_TRUE(head.head_Parts_Lower[0].obj.active());
    outfit[_type.hat] = item::hat.animal.head.panda;
    dress(profile);
    for (const Sprite sprite : shown()) EXPECT_TRUE(sprite.name().starts_with("Player_Hat")) << sprite.name();
}

// A head can be turned in two ways: by a state, through Set__Head, or by a direct call for one
// direction. Both must give the same portrait, whatever view the head had before.
TEST_F(Heads, AFacingShowsTheHeadAsAStateThatFacesSoDoes) {
    using Set = Character__Sprite__Head__Set;
    constexpr auto is = Character__State._head;
    constexpr int open = _Dressing::_face.eyes.state.standard;
    const auto depths = Figure_Depths::Menu();
    // Finds the first state that has the wanted direction but is otherwise plain: open eyes, no
    // shift of the upper head and the back hair enabled. The search has no upper end, so such a
    // state must exist for each direction listed below.
    const auto facing = [](int Head_State) {
        int S = 0;
        while (appearance(S).head.state != Head_State || appearance(S).face.state.eyes != open ||
               appearance(S).head.upper_Position_Y_Offset != 0 || !appearance(S).hair.back.enable)
            ++S;
        return S;
    };
    // Each call pairs a head state with the function that should look like it. They all turn the
    // figure to -1, and those that show eyes from the side or front are also told to have them
    // open.
    const std::pair<int, std::function<void(int)>> turns[] = {
        {is.standard, [&](int S) { Set::Standard(figure, outfit, S, depths, -1); }},
        {is.side, [&](int S) { Set::Side(figure, outfit, S, depths, 1, -1, open); }},
        {is.front, [&](int S) { Set::Front(figure, outfit, S, depths, -1, open); }},
        {is.front_Down, [&](int S) { Set::Front__Down(figure, outfit, S, depths, -1, open); }},
        {is.back, [&](int S) { Set::Back(figure, outfit, S, depths, -1); }},
        {is.back_Up, [&](int S) { Set::Back__Up(figure, outfit, S, depths, -1); }}};
    outfit[_type.head] = item::head.hair.female._long.hime_Cut;
    outfit[_type.face] = item::face.mouth.eyes_3__Mouth_Dot;
    for (const auto& [state, turn] : turns)
        for (const int from : {standing, profile, from_Behind}) {
            // The expected portrait is taken with the root already mirrored, as the turn should
            // leave it. The root is then set back to 1, so that the turn has to do the mirroring
            // itself.
            figure.root.scale({-1, 1});
            dress(facing(state));
            const auto expected = portrait();
            figure.root.scale({1, 1});
            dress(from);
            // The turn is given the standing state although the head was last dressed for another,
            // so whatever the earlier view switched off or on has to be put right by the turn
            // alone.
            turn(standing);
            EXPECT_EQ(figure.root.scale().x, -1);
            EXPECT_TRUE(portrait() == expected) << state << " after " << from;
        }
}

// Faces and head parts are numbered separately, and the face table links one to the other. Items
// from several groups are sampled, since an entry that slipped would give a face the part of its
// neighbour.
TEST_F(Heads, FacesHaveThePartsThatTheirTableNames) {
    constexpr auto& faces = item::face.head_Parts;
    constexpr auto& parts = item::_face.head_Parts;
    constexpr std::pair<int, int> masks[] = {
        {faces.mask.eyes_3.cotton.slim.red, parts.mask.cotton.slim.red},
        {faces.plague_Doctor.pink, parts.plague_Doctor.pink},
        {faces.plague_Doctor.brown_B._4.red, parts.plague_Doctor.brown_B._4.red},
        {faces.kamado_Nezuko, parts.bamboo_Tube_Kamado_Nezuko},
    };
    for (const auto& [face, part] : masks) EXPECT_EQ(_Dressing::faces[face].head_Parts.id, part);
    EXPECT_EQ(_Dressing::faces[item::face.beard.eyes_Dot__Brow_Slant_3_2_Sp3__Beard_n_Dent_5_3_1_2].beard.id,
              item::_face.beard.n_Dent__5_3);
}

TEST(Faces, ThirteenWearGlasses) {
    int wearing = 0;
    // Each face that the term accepts adds one, so adding or removing glasses in the face table
    // changes this number.
    for (int face = 0; face < item::numbers[_type.face]; ++face) wearing += Dressing__Term__Face::Glasses(face);
    EXPECT_EQ(wearing, 13);
}

}  // namespace
