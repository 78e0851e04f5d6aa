// Fleece from the knees to the topknot. Inks: w fleece, f face and feet, i inside of the ear, n nose, h toes.
#include "content/pictures/objects/herd/beast.h"
// clang-format off

namespace herd {

// The designated fields must stay in the order in which Beast declares them. Those left out keep
// their defaults, and the drawing depends on that: without a lap nothing is laid before a rider,
// without crest and throat the neck is fleece alone, and with a tail length of 0 the tail is just
// its stub.
static Beast drawn_alpaca() {
    // The pin of the trunk covers columns 13 and 14 of 28, so the saddle is in the middle. The hip
    // lies 10 below a back of 23, which leaves 13 pixels of leg, two bones of 6.5 each.
    return {
        .animal = Animal::alpaca,
        .trunk = piece(R"(
            .....wwww..wwww..wwww.......
            ...wwwwwwwwww**wwwwwwwwww...
            ..wwwwwwwwwwwwwwwwwwwwwwww..
            .wwwwwwwwwwwwwwwwwwwwwwwwww.
            .wwwwwWwwWwwwwwwwwwwwwwwwwww
            ..wwwwwWWwwwwwwWwwWwwwwwwwww
            .wwwwwwwwwwwwwwwWWwwwwwwwwww
            wwwwwwwwwwwwwwwwwwwwwwwwwww.
            wwwwwwwwwwWwwWwwwwwwwwwwwwww
            wwwWwwWwwwwWWwwwwwwWwwWwwwww
            .wwwWWwwwwwwwwwwwwwwWWwwwwww
            .wwwwwwwwwwwwwwwwwwwwwwwwww.
            ..wwwwwwwWWwwwWWwwwWwwwwww..
            ...wwwwwWWWWWWWWWWWWwwwww...
            ..........WWW..WWW..........)"),
        .head = piece(R"(
            ...w....W.......
            ..ww...WW.......
            ..wiw..WW.......
            ..wiw.wWWww.....
            ..wiwwwwwwwww...
            .wwwwwwwwwwwww..
            wwwwwwwwwwwwww..
            wwwwwwWwwWWwW...
            .wwwwWfWWffWf...
            wwwwwffffffff...
            wwwwwfff**fffff.
            wwwwwfffffffffnn
            .wwwwfffffffffff
            wwwww++fffffffff
            wwwww++ffff=ffff
            .wwwwwffffff==f.
            ...wwwwwfffff...)"),
        .front = face(R"(
            ..w......
            .ww......
            .wiw.....
            .wiw..www
            .wiwwwwww
            .wwwwwwww
            wwwwwwwww
            wwwwWwwWw
            .wwWfWWfW
            wwfffffff
            wwff**fff
            wwfffffff
            .wffffffn
            ww++ff=ff
            wwwffff==
            .wwwfffff
            ...wwwwww)"),
        .back = 23, .hip = {-9, -10}, .shoulder = {9, -10}, .withers = {11, -5}, .dock = {-13, -3},
        .legs = {.thigh = 7, .shin = 3, .fore = "wffh", .hind = "wffh", .stride = 4, .lift = 3, .fore_Lag = 0.05f},
        .neck = {.root = 11, .top = 10.5f, .nape = {-3, -3}, .ink = 'w', .woolly = true, .seamless = true},
        .tail = {.stub = piece(R"(
            ..ww..
            .wwww.
            wwww**
            wwwwww
            .www..)")},
        .eye = {20, 40}, .eye_Turned = {20, 39}, .eye_Grazing = {29, 8}, .grazing = 25, .flight = 2.5f,
        .icon = {.eye = {6, 20}, .back = 11, .length = 18, .facing = false},
    };
}

// The coat picks its row directly, so it must be from 0 to 11. A new coat is a new row here.
Dress alpaca(int coat) {
    // Static because the returned Dress refers to the beast and does not own it; it also means
    // that the grids are read once for all coats.
    static const Beast beast = drawn_alpaca();
    constexpr auto &b = P::_brown.b, &orange = P::_orange.a;
    constexpr auto& grey = P::_grey;
    constexpr Color white = P::white, black = grey._80, pink = P::_pink.a._1;
    // From the third row on the fleeces come in pairs, first with a face of a related tone, then
    // with a white or black one.
    static constexpr struct { Color fleece, face, ear; } rows[] = {
        {white, rgb(0xFFF0E2), pink}, {grey._30, white, pink}, {b._0_5, rgb(0xF6DEB4), pink}, {b._0_5, white, pink},
        {b._1, b._0, orange._2}, {b._1, white, orange._2}, {b._2, b._1, orange._3}, {b._2, black, orange._3},
        {b._3, b._2, orange._3}, {b._3, black, orange._3}, {grey._80, grey._60, P::_brown.a._3},
        {grey._80, white, P::_brown.a._3},
    };
    const auto& row = rows[coat];
    // Nose and toes are mixed from the face colour, so they follow it in each coat: the nose is
    // 0.7 of the way to brown, the toes 0.45. A dark face gets larger eyes.
    return {beast,
            {{'w', row.fleece}, {'f', row.face}, {'i', row.ear}, {'n', blend(row.face, P::_brown.a._5, 0.7f)},
             {'h', blend(row.face, P::_brown.a._5, 0.45f)}},
            dark(row.face)};
}

}  // namespace herd
