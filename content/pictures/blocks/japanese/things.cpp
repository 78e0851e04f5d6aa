/*
 * Draws cushions, toys, a drum and things with writing. Small objects are fixed rows of marks. The
 * reign title borrows the pictures of the board a player holds, and the scroll is doubled before
 * its sign is written. The drum is built from slices of one ellipse, so that barrel, skin and rim
 * agree in place and size. japanese_things() registers the table and the three recipes.
 */
#include <cmath>

#include "content/pictures/blocks/japanese/japanese.h"

// Cushions, toys, drums, and what is written on boards and scrolls.
namespace japanese {
namespace {

// clang-format off
constexpr Drawing things[] = {
    // A cushion's top is its back layer. Under somebody its sides bulge.
    {.name = "Tile_Cushion_Kneel_Single", .layers = {{"_Back", marks::A}, {"_Front", marks::B}}, .rows = R"(
        ....33333333.... ................
        6.330001200133.6 ................
        .61111121111126. 6.666........666
        .75555555555667. 6555555555556667
        6.888888888888.6 .88888888888888.)"},
    {.name = "Tile_Cushion_Kneel_Stack_Up", .layers = {{"_Back", marks::A}, {"_Front", marks::B}}, .rows = R"(
        ..333333333333..
        .30000012000113.
        3000111211111123
        .75555555555667.
        6..9999999999..6
        .30000000011113.
        3000111111111123
        .75555555555667.
        6..9999999999..6
        .30000000011113.
        3000111111111123
        .75555555555667.
        6..9999999999..6
        .30000000011113.
        3000111111111123
        6888888888888886)"},
    // The wooden fish on its cushion, and the beater, which has the colour of the bell.
    {.name = "Tile_Temple_Block", .layers = THREE_LAYERS(marks::B, marks::A, marks::C), .rows = R"(
        .............||.
        ....44444...|':|
        ..440001144.|:;|
        .40001131134.||.
        4004411313134.|.
        4004411131244.|.
        4011111112324.|.
        4444444112224.|.
        .441114422234.|.
        .42222222334..|.
        ..444444444...|.
        .85555555668.|;|
        8555555566678||.
        .88888888888....)"},
    {.name = "Tile_Kendama", .layers = {{"_Main", marks::D | marks::fixed}, {"_Ball_Back", marks::B},
                                        {"_Ball_Middle", marks::C}, {"_Ball_Front", marks::A}}, .rows = R"(
        ...6666...
        ..600::6..
        .600::::6.
        .6:::::;6.
        ..6::;;6..
        ...6666...
        %%..%%..%%
        %^%%^+%%+%
        %^^^^===+%
        %=%%^+%%+%
        %%.%^+%.%%
        ...%^+%.#.
        ...%^+%.#.
        ...%^+%#..
        ..%^^=+%..
        ..%%%%%%..)"},
};

// hang_word() doubles this to 32 by 64 pixels. The field of '#' must stay clear around its middle,
// where the sign goes.
constexpr const char* scroll = R"(
    .......RR.......
    .....RR..RR.....
    ...RR......RR...
    .DDDDDDDDDDDDDD.
    .85555555555558.
    .85665566556658.
    .85555555555558.
    .85yYyYyYyYyY58.
    .8dddddddddddd8.
    .8d##########d8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8############8.
    .8#r##########8.
    .8d##########d8.
    .8dddddddddddd8.
    .85yYyYyYyYyY58.
    .85555555555558.
    .85665566556658.
    .85555555555558.
    CcDwwwwwwwwwwDcC
    CCDDDDDDDDDDDDCC
    ................)";
// clang-format on

// The board that can be held, standing on the floor.
Picture reign_title(std::string_view name) {
    Reader words(name, "Tile_Japanese_Reign_Title");
    const auto held = [](std::string_view part) {
        // Fetches another finished picture by its name, so a change to the held board shows up
        // here too.
        return picture(picture_id("Player_Handheld_Japanese_Reign_Title" + std::string(part)));
    };
    // The front of the standing board is the middle layer of the held one.
    Picture made = held(words.pick({"_Back", "_Front"}) ? "_Middle" : "_Back");
    // Keeps the era's words before pick() reads them, because they are also the end of the name of
    // the held picture. A board without an era is left blank.
    if (const std::string_view era = words.rest; !era.empty()) {
        words.pick({"_Neiwa", "_Heisei", "_Silyouwa"});
        Picture signs = held("_Front" + std::string(era));
        // Gives the signs one plain ink, whatever colours they have in the hand. Clear pixels stay
        // clear.
        for (std::uint32_t& pixel : signs.pixels)
            if (pixel) pixel = grid_letters['H'];
        made.draw(signs, 0, 0);
    }
    // Cuts out one cell. The window reaches 18 pixels above the middle and 14 below, which sets
    // the board two pixels lower than a centred cut would.
    return words.done(made.part(made.width / 2 - 16, made.height / 2 - 18, 32, 32));
}

Picture hang_word(std::string_view name) {
    Reader words(name, "Tile_Japanese_Object_Hang_Word");
    constexpr std::string_view signs[] = {"心", "技", "体", "忍"};
    constexpr Color silks[] = {P::_red._4, P::_blue.b._3_5, P::_green.b._4_5, P::_purple.a._3};
    // The index serves both lists above, so signs, silks and words must keep the same order.
    const int word = words.pick({"_Heart", "_Skill", "_Body", "_Patience"});
    // The same silk goes in for both tints, so the cloth has a single colour.
    Picture made = doubled(Marks(scroll).cut(marks::all, silks[word], silks[word]));
    write(made, signs[word], 22, 16, 32, 'H');
    return words.done(made);
}

// The drum lies on its stand, with one head turned to the left and to us. How far a point is from the middle of the
// slice at `center`; 1 is its rim.
float slice(int x, int y, float center, float swell = 0) {
    // An ellipse with half axes 10.5 and 11, around y 12.5. Adding 0.5 measures from the middle of
    // a pixel, and `swell` widens both axes alike.
    return std::hypot((x + 0.5f - center) / (10.5f + swell), (y + 0.5f - 12.5f) / (11 + swell));
}
// The slice that carries the skin. Skin and rim both measure from it, so they move together.
constexpr float head = 13;

char barrel(int x, int y) {
    const auto inside = [](int at_x, int at_y) {
        // The barrel is the union of nine slices. The swell is 1.4 at the middle slice, 17, and
        // falls to about 0.07 at 13 and 21, which makes the belly.
        for (int center = 13; center <= 21; ++center)
            if (slice(at_x, at_y, center, 1.4f - (center - 17) * (center - 17) / 12.f) <= 1) return true;
        return false;
    };
    if (!inside(x, y)) return '.';
    // A point on the body with air to its right, above or below is outline. The left is not
    // tested, as the drum's head lies on that side.
    if (!inside(x + 1, y) || !inside(x, y - 1) || !inside(x, y + 1)) return '8';
    const float near = slice(x, y, head + 2), far = slice(x, y, 19.5f);
    // Nails on each third row, close to the rim of a slice near either end. The test for x keeps
    // the far row on the right, where that end shows.
    if (y % 3 == 0 && ((near > 0.94f && near < 1.06f) || (x > 22 && far > 0.94f && far < 1.06f))) return 'y';
    return y < 4 ? '5' : y < 7 ? '1' : y < 15 ? '5' : y < 20 ? '6' : '7';
}

char stand(int x, int y) {
    const int side = std::min(x, 31 - x);
    if (y > 28) return side < 3 ? '.' : side == 3 ? 'D' : "wWD"[y - 29];  // the drummer stands on it
    // Where the leg begins, counted from the side: 4 at y 21, 8 at y 25, and back to 7 at y 28. So
    // the legs lean together and then spread a little.
    const int leg = side - (y < 25 ? y - 17 : 8 - (y - 25) / 2);
    if (y >= 21 && leg >= 0 && leg < 4) return "DwWD"[leg];
    // The crossbar, in rows 25 to 27 and inside the legs. In other rows among() gives air.
    return leg > 0 ? among("DwD", y - 25) : '.';
}

Picture taiko(std::string_view name) {
    Reader words(name, "Tile_Taiko");
    constexpr Dye woods[] = {vermilion, timber, lacquer, {"_Soul", lacquer.a, lacquer.b}};
    constexpr Dye skins[] = {
        {"_Orange_B", P::_orange.b._0_75}, {"_White", P::_brown.a._0}, {"_Soul", P::_brown.a._0}, {"", P::_red._2_25}};
    if (words.take("_Stand")) return words.done(pattern(32, 32, stand).cut());
    if (words.take("_Frame")) {
        // The frame comes in the first two woods only, so a new wood for it must go before
        // lacquer.
        const Dye& wood = words.dye(std::span(woods).first(2));
        const auto rim = [](int x, int y) {
            const float far = slice(x, y, head);
            // A ring from 0.82 to 1.02 of the slice, dark outside and lit at the upper left. It
            // overlaps the skin, which reaches 0.9, so no gap opens between them.
            return far > 1.02f || far < 0.82f ? '.' : far > 0.93f ? '8' : x + y < 22 ? '1' : '6';
        };
        return words.done(pattern(32, 32, rim), wood);
    }
    // Looks at "_Soul" without taking it, and before dye() runs, since dye() needs the same word
    // to find the colours.
    const bool front = words.pick({"_Drum_Back", "_Drum_Front"}), soul = words.rest == "_Soul";
    const Dye& dye = front ? words.dye(skins) : words.dye(woods);
    const auto skin = [](int x, int y) {
        if (slice(x, y, head) > 0.9f) return '.';
        // Measures one pixel further down and right, so the shade falls on the lower right edge
        // only.
        return slice(x + 1, y + 1, head) > 0.85f ? '2' : slice(x, y, head) < 0.3f ? '1' : '0';
    };
    Picture made = doubled((front ? pattern(32, 32, skin) : pattern(32, 32, barrel)).cut(dye));
    // The middle of the skin, (13, 12.5), is (26, 25) after doubling. The sign on the barrel is
    // smaller and sits to the right, clear of the head.
    if (soul && front) write(made, "魂", 24, 26, 25, 'H');
    if (soul && !front) write(made, "魂", 13, 54, 24, 'l');
    return words.done(made);
}

}  // namespace
}  // namespace japanese

void japanese_things() {
    drawings(japanese::things);
    recipe("Tile_Japanese_Reign_Title", japanese::reign_title);
    recipe("Tile_Japanese_Object_Hang_Word", japanese::hang_word);
    recipe("Tile_Taiko", japanese::taiko);
}
