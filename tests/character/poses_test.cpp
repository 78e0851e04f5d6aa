#include <gtest/gtest.h>

#include <set>

#include "character/dressing/body.h"
#include "character/dressing/handheld_ids.h"
#include "character/dressing/head.h"
#include "character/figure/appearance.h"
#include "character/poses/choice.h"
#include "character/poses/image.h"
#include "character/poses/layering.h"
#include "character_state_names.h"
#include "content/pictures/pictures.h"
#include "data/init_content.h"
#include "pose_names.h"

namespace {

enum { standard, droop, closed, pocket, slim, kimono, kinds };
constexpr int plain_head = 0, slim_head = 1;
constexpr int umbrella = first_of(handheld_id.umberlla.open), lamp = first_of(handheld_id.oil_Lamp),
              box = first_of(handheld_id.gift_Box);

// A body for each way of standing, and a head of each type.
struct Poses : testing::Test {
    decltype(_Dressing::bodys) bodys = std::exchange(_Dressing::bodys, decltype(bodys)(kinds));
    decltype(_Dressing::heads) heads = std::exchange(_Dressing::heads, decltype(heads)(2));

    static void SetUpTestSuite() {
        while (!Init__Db__Image::_Update()) {}
    }
    Poses() {
        for (int i = 0; i < kinds; ++i) _Dressing::bodys[i].body.idle = i;
        _Dressing::heads[slim_head].sprite.head.type = head_Kinds.type.slim;
    }
    ~Poses() override {
        _Dressing::bodys = bodys;
        _Dressing::heads = heads;
    }
};

using Ranks = std::array<int, 6>;
Ranks ranks(const Character__Image::_Image_Depth_Arm& arm) { return std::bit_cast<Ranks>(arm); }
const auto& layers(int Img) { return Character__Image::_images[Img].depth; }
auto all_ranks(int Img) { return std::bit_cast<std::array<int, 22>>(layers(Img)); }

}  // namespace

TEST_F(Poses, AreLayeredAsTheirRowsSay) {
    const std::array standing{2, 1, 25, 24, 27, 26, 31, 28, 11, 9, 10, 8, 15, 12, 5, 4, 3, 2, 8, 9, 4, 5};
    for (int Img :
         {pose.idle.standard.standard, pose.gun_Shoot.end, pose.smell_Flower.standard, pose.car.standard.normal})
        EXPECT_EQ(all_ranks(Img), standing) << pose_names[Img];

    EXPECT_EQ(ranks(layers(pose.jump.standard).arm.left), (Ranks{14, 12, 13, 11, 15, 8}));
    EXPECT_EQ(ranks(layers(pose.shoe.hit.back.up.ready.standard).arm.left), (Ranks{14, 8, 13, 12, 15, 9}));
    EXPECT_EQ(ranks(layers(pose.walk.back.standard[0]).arm.left), (Ranks{12, 10, 11, 9, 15, 12}));
    EXPECT_EQ(ranks(layers(pose.idle.standard.pocket).arm.right), (Ranks{27, 8, 10, 9, 29, 28}));
    EXPECT_EQ(ranks(layers(pose.down).arm.right), (Ranks{25, 24, 27, 26, 31, 32}));
    EXPECT_EQ(ranks(layers(pose.squat.kneel_Give.action[1]).arm.right), (Ranks{30, 27, 29, 28, 31, 24}));
    EXPECT_EQ(layers(pose.swim.move.side.standard[2]).arm.right.hand, 32);
    EXPECT_EQ(layers(pose.swim.move.side.pocket[2]).arm.right.hand, 35);
    EXPECT_EQ(all_ranks(pose.kneel.rock_Paper_Scissors.paper), all_ranks(pose.kneel.drink.standard.ready));
    EXPECT_EQ(all_ranks(pose.sit.front.clapping[2]), all_ranks(pose.sit.front.standard.idle.standard));
    EXPECT_NE(all_ranks(pose.sit.front.clapping[3]), all_ranks(pose.sit.front.standard.idle.standard));
    EXPECT_EQ(all_ranks(pose.sit.side.blow_Bubble.action), all_ranks(pose.sit.side.blow_Bubble.ready));
    EXPECT_EQ(layers(pose.idle.standard.kimono).leg.right.upper, 5);  // closed legs leave the thighs alone
    EXPECT_EQ(layers(pose.idle.standard.kimono).leg.right.lower, 2);
    EXPECT_EQ(layers(pose.crawl.back[1]).head, Character__Image::_head.depth.back);

    for (int Img = 0; Img < pose.number; ++Img) {
        EXPECT_EQ(Character__Image::_images[Img].enable, Img != pose.hide);
        for (int side : {0, 1}) EXPECT_LE(layers(Img).arm[side].hand % 8, 5) << pose_names[Img];
    }
}

TEST_F(Poses, FollowClothesAndWhatIsHeld) {
    struct Case {
        int S, body, held, expected, head = plain_head;
    };
    // clang-format off
    const Case cases[] = {
        {_id.idle.standard.helpless, standard, lamp, pose.idle.umberlla.droop.standard},
        {_id.idle.standard.shy, kimono, box, pose.idle.gift_Box.close},
        {_id.run.standard, standard, lamp, pose.run.lamp[0]},
        {_id.dash_Slide.standard, standard, 0, pose.dash.standard[0]},
        {_id.stair.down.idle, standard, umbrella, pose.walk.front.standard[0]},
        {_id.fly.standard, pocket, box, pose.fly.gift_Box},
        {_id.fly.standard, pocket, umbrella, pose.fly.umberlla.pocket},
        {_id.swim.move.side, kimono, 0, pose.swim.move.side.kimono[0]},
        {_id.squat.pull.radish.end, closed, 0, pose.squat.pull.radish.end.droop},
        {_id.gesture.ok.left, droop, 0, pose.gesture.ok.standard.left},
        {_id.gesture.ok.left, closed, 0, pose.gesture.ok.droop.close.left},
        {_id.gesture.ok.left, slim, 0, pose.gesture.ok.close.left},
        {_id.fart.action, kimono, 0, pose.fart.standard.action},
        {_id.eat__Handheld.hot_Cross_Bun.ready, kimono, 0, pose.eat__Handheld.hot_Cross_Bun.close.action},
        {_id.hand_In_Hand.middle.shake.passive, slim, 0, pose.hand_In_Hand.back.idle.slim},
        {_id.hand_In_Hand.middle.idle.up, kimono, 0, pose.hand_In_Hand.middle.idle.standard},
        {_id.cover.ears.standard, standard, 0, pose.cover.ears.standard.standard.slim, slim_head},
        {_id.cover.ears.right, slim, 0, pose.cover.ears.close.right, slim_head},
        {_id.umberlla.together.down.standard, slim, umbrella, pose.umberlla.together.down.droop.close},
        {_id.shoe.hit.side.down.end, slim, 0, pose.shoe.hit.side.down.action.slim[1]},
        {_id.kendama.down.to.up, closed, 0, pose.kendama.change.close[2]},
        {_id.bathtub.stand.switch_, slim, 0, pose.bathtub.stand.switch_.droop},
        {_id.shower.standard.switch_.off, standard, 0, pose.shower.switch_.standard[1]},
        {_id.shower.back.slap.bear._2._2, pocket, 0, pose.shower.back.slap.bear.pocket._2._2},
        {_id.coffin.vertical.open, kimono, 0, pose.coffin.vertical.slim},
        {_id.coffin.vertical.close, kimono, 0, pose.hide},
        {_id.idle.standard.standard, 1 << 20, -5, pose.idle.standard.standard, -1},
    };
    // clang-format on
    for (const Case& c : cases)
        EXPECT_STREQ(pose_names[Character__Image__State::Image(c.S, c.head, c.body, c.held)], pose_names[c.expected])
            << character_state_names[c.S];

    using Step = Character__Image__Step;
    constexpr auto& shower = pose.shower;
    constexpr auto& splashed = pose.bathtub.stand.splash_Water.bear;
    EXPECT_EQ(Step::Image(splashed.standard, closed, 1), splashed.droop[1]);
    EXPECT_EQ(Step::Image(shower.back.switch_.standard, slim, 1), shower.back.switch_.droop.close[1]);
    EXPECT_EQ(Step::Image(shower.switch_.standard, slim, 1), shower.switch_.standard[1]);
}

// Clothes choose among the drawings of one pose, and never lead into another family.
TEST_F(Poses, StayInTheirFamily) {
    const auto family = [](std::string_view path) { return path.substr(0, path.find('.')); };
    for (int S = 0; S < _id.number; ++S)
        for (int body = 0; body < kinds; ++body)
            for (int held : {0, umbrella, lamp, box}) {
                const int Img = Character__Image__State::Image(S, slim_head, body, held);
                ASSERT_TRUE(0 <= Img && Img < pose.number);
                ASSERT_EQ(family(pose_names[Img]), family(pose_names[appearance(S).image_State]))
                    << character_state_names[S];
            }
}

TEST_F(Poses, NameOnlyPicturesThatExist) {
    pictures();
    std::set<Picture_Id> seen;
    const auto check = [&](const _Image::__Sprite& piece) {
        if (!piece.enable || !seen.insert(piece.picture).second) return;
        const Picture& drawn = picture(piece.picture);
        EXPECT_EQ((Vec2{drawn.width / 2.f, drawn.height / 2.f}), piece.size) << picture_name(piece.picture);
    };
    for (const auto& record : _Image.neck_Sprites.records) check(record.sprite);
    for (const auto& record : _Image.body_Upper_Sprites.records) check(record.upper);
    for (const auto& record : _Image.body_Lower_Sprites.records) check(record.sprite);
    for (const auto& record : _Image.body_Back_Sprites.records) check(record.sprite);
    for (int side : {0, 1}) {
        for (const auto& record : _Image.arm_Sprites.records) {
            const auto& arm = record[side];
            for (const auto& piece : {arm.uppers[0], arm.uppers[1], arm.lowers[0], arm.lowers[1], arm.sleeve})
                check(piece);
        }
        for (const auto& record : _Image.hand_Sprites.records) std::ranges::for_each(record[side].hand.sprites, check);
        for (const auto& record : _Image.leg_Sprites.records)
            std::ranges::for_each(std::array{record[side].upper, record[side].lower}, check);
        for (const auto& record : _Image.foot_Sprites.records)
            std::ranges::for_each(std::array{record[side].upper, record[side].lower}, check);
        for (const auto& record : _Image.plus_Sprites.records) check(record.hand[side].sprite);
    }
    EXPECT_GT(seen.size(), 400u);
}

// The game turns these arms to angles of its own.
TEST_F(Poses, KeepSwungArmsStraight) {
    for (int Img :
         {pose.greet.standard.kimono, pose.slash.down.ready, pose.kneel.slash.action, pose.tv_Remote.slim[0]}) {
        const auto& arm = _Image.arm_Pivots(Img).left;
        EXPECT_EQ(arm.lower.pivot.angle, 0) << pose_names[Img];
        EXPECT_GT(arm.hand.pivot.position.x, 0) << pose_names[Img];
    }
    EXPECT_EQ(_Image.arm_Sprites(pose.hand_In_Hand.middle.run[3]).right.lowers[0].size.x, 4);
}
