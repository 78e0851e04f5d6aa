// A box with a broad muzzle. Inks: b body, d patches, e the patch on the head, z muzzle, n nose, i inside of the ear,
// o horns, u udder, t forelock and tuft, h hooves.
#include "content/pictures/objects/herd/beast.h"
// clang-format off

namespace herd {

// Draws the cattle and paints them coat by coat. The pictures are spelled in letters, and cow()
// pairs one shared drawing with a list that gives those letters their colours, so a new coat takes
// a table row and no new picture. Two tables share one run of coat numbers, dairy first and beef
// after it, and in both the lowest bit of the number tells the bull from the cow.
static Beast drawn_cow() {
    // Heights count upwards from the ground. Hip and shoulder are offsets from the point at height
    // back, so 27 - 13 = 14 is how high the legs are hung, and the gaits take that as the length
    // of a leg. Fields must keep the order in which Beast declares them.
    return {
        .animal = Animal::cow,
        .trunk = piece(R"(
            ...bbdddddd.............bbbbbb.....
            .bbbddddddddbbbbb**bbbbddddddbbbb..
            bbbbdddddddddbbbbbbbbbbdddddddbbbb.
            bbbbdddddddddbbbbbbbbbbdddddddbbbb.
            bbbbbddddddddbbbbbbbbbbbdddddbbbbbb
            bbbbbdddddddbbbbbbbbbbbbbdddbbbbbbb
            bbbbbbddddbbbbbbbdddbbbbbbbbbbbbbbb
            bbbbbbbddbbbbbbbddddddbbbbbbbbbbbbb
            dbbbbbbbbbbbbbbddddddddbbbbbbbbbbbb
            ddbbbbbbbbbbbbbddddddddbbbbbbbbbbbb
            dddbbbbbbbbbbbbdddddddddbbbbbbddbbb
            ddddbbbbbbBbbbbbddddddddbbbbbddddbb
            ddddbbbbbbBbbbbbbddddddbbBbbbddddb.
            .ddbbbbbbbBbbbbbbbbddbbbbBbbbbddbb.
            .bbbbbbbbBBbbbbbbbbbbbbbbBbbbbbbb..
            ..bbbbbbbBBBBBBBBBBBBBBBBBBbbbbbb..
            ...bbbbbBBBBBBBBBBBBBBBBBBBbbbbb...
            .........uuuuuuuuBBBBBBBBB.........
            .........uuuuuuuu..................
            ..........uuuuuu...................
            ..........u.uu.u...................)"),
        .head = piece(R"(
            .......o......O.......
            ......oo..tt..OO......
            ......ootttttOOO......
            .......ottttttO.......
            .eee..eeetttttbb......
            eeeeeeeeeebtbtbbb.....
            eiiiieeeebbbbbbbb.....
            .eiiieeeebbbbbbbbb....
            ..eeeeeebbbbbbbbbb....
            ....beebbbbb**bbbzzzz.
            ....bbbbbbbbbbbbzznnnn
            ....bbbbbbbbbbbzznn=nn
            ....bbb+++bbbbzzznn=nn
            .....bbbbbbbbbzzzznnnn
            .....bbbbbbbbbz=zzzzzz
            ......bbbbbbbbzz====zz
            ........bbbbbbbzzzzzz.)"),
        .front = face(R"(
            .....o......
            ....oo.....t
            ....ooo..ttt
            .....oobtttt
            .....eeeettt
            .eee.eeebbtb
            eiiieeebbbbb
            eiiieebbbbbb
            .eeebbbbbbbb
            ....bbb**bbb
            ....bbbbbbbb
            ....++bbbzzz
            ....bbzzzzzz
            ....zzznnnnn
            ....zzznn=nn
            ....zzzznnnn
            .....zzzz=zz
            ......zzzz==
            ........zzzz)"),
        .back = 27, .hip = {-13, -13}, .shoulder = {11, -13}, .withers = {11, -6}, .dock = {-17, -1},
        .legs = {.thigh = 6, .shin = 4, .fore = "bbbh", .hind = "bbbh", .stride = 4, .lift = 2.5f},
        .neck = {.root = 11, .top = 10, .nape = {-4, -3}},
        .tail = {.length = 18, .root = 1.9f, .middle = 4.5f, .tip = 2, .thickest = 0.8f, .tuft = 8, .inks = "bt"},
        .eye = {26, 29}, .eye_Turned = {18, 29}, .eye_Grazing = {28, 10}, .grazing = 38, .flight = 0.5f,
        .doe_Eyed = true, .icon = {.eye = {3, 20}},
    };
}

Dress cow(int coat) {
    // Built on the first call and kept, so later coats don't assemble the pictures again.
    static const Beast beast = drawn_cow();
    constexpr auto &a = P::_brown.a, &b = P::_brown.b, &pink = P::_pink.a;
    constexpr auto& grey = P::_grey;
    constexpr Color white = P::white;
    // Each row is a bull and a cow.
    static constexpr struct { Color patches, muzzle = pink._1, horns = a._1; bool on_Head = true; } dairy[] = {
        {grey._85}, {b._3_25}, {b._2}, {b._1}, {P::_purple.b._2_25}, {.patches = pink._1, .on_Head = false},
        {white, grey._15, b._0},
    };
    // No patches here: one body colour goes to b, d and e alike, and the patches vanish into the
    // hide.
    static constexpr struct { Color body, tuft, hoof, muzzle, horns; } beef[] = {
        {b._2_75, grey._85, grey._90, b._1_25, a._1_25}, {b._1_75, b._3_25, b._4_25, b._0_5, a._1},
        {a._2_75, a._3_75, a._5, a._1_75, a._1}, {grey._80, grey._85, grey._95, grey._65, a._3},
        {white, grey._85, grey._90, grey._30, a._1},
    };
    const auto horns = [&](Color color) { return coat % 2 ? inks::none : color; };
    // Seven dairy rows take coats 0 to 13. std::ssize is signed, like coat, so the comparison
    // stays signed.
    if (coat / 2 < std::ssize(dairy)) {
        const auto& row = dairy[coat / 2];
        // With on_Head false the patch on the head turns white like the body, as for coats 10 and
        // 11.
        return {beast,
                {{'b', white}, {'d', row.patches}, {'e', row.on_Head ? row.patches : white}, {'z', row.muzzle},
                 {'n', row.muzzle}, {'i', pink._1}, {'o', horns(row.horns)}, {'u', pink._1}, {'t', white},
                 {'h', grey._60}}};
    }
    // Counts on after the dairy rows: coat 15 gives 15 / 2 = 7, then 7 - 7 = 0, the first beef
    // row, as a hornless cow. The five rows end at coat 23, which coat must not exceed.
    const auto& row = beef[coat / 2 - std::ssize(dairy)];
    // Nose and ear are mixed from the muzzle, which saves them columns in the table.
    return {beast,
            {{'b', row.body}, {'d', row.body}, {'e', row.body}, {'z', row.muzzle}, {'n', blend(row.muzzle, grey._85, 0.55f)}, {'i', blend(row.muzzle, pink._1, 0.5f)},
             {'o', horns(row.horns)}, {'t', row.tuft}, {'h', row.hoof}},
            dark(row.body)};
}

}  // namespace herd
