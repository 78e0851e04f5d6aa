/*
 * Draws a light switch, indoor air conditioners, an outdoor unit, a standing fan and an exhaust
 * fan. Whatever turns is computed: disc walks over the grid and asks a callback for each pixel's
 * mark, and blades uses it to paint three sectors at a given angle. The picture functions read
 * colour, direction and frame from the end of the name, then stack boxes, discs and blades, later
 * ones covering earlier ones. The rest comes from a table of fixed grids, where the frames of an
 * animation stand side by side with a space between.
 */
#include <cmath>

#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// The switch, and all that moves air.
namespace {

using P = struct _Palette;
constexpr float pi = 3.14159265f;

// An upright disc, narrower when it is seen from the side. `mark` has a pixel's distance from the hub and its angle.
void disc(Marks& made, Vec2 hub, float radius, float narrow, auto mark) {
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) {
            // Measured from the pixel's centre, hence the half. Dividing by `narrow` squeezes the
            // disc sideways only: with 0.62 a radius of 6.1 reaches about 3.8 pixels to each side
            // but still 6.1 up and down.
            const float across = (x + 0.5f - hub.x) / narrow, down = y + 0.5f - hub.y, far = std::hypot(across, down);
            if (far > radius) continue;
            // A '.' leaves the pixel as it was instead of erasing it, which lets a callback keep
            // holes and gaps open over what is already drawn.
            if (const char its = mark(far, std::atan2(down, across)); its != '.') made.set(x, y, its);
        }
}

// Three blades; `turned` is a share of the way from one to the next.
void blades(Marks& made, Vec2 hub, float radius, float narrow, float turned, const char* shades) {
    disc(made, hub, radius, narrow, [=](float, float angle) {
        // The angle, from -pi to pi, becomes -1.5 to 1.5 blade spacings. Adding 3 keeps the value
        // positive, since fmod would otherwise return negative fractions; `turned` must therefore
        // stay at or below 1.5. Of each spacing the first 42 percent gets the first shade, the
        // next 18 the second, and the rest stays open.
        const float within = std::fmod(angle * 3 / (2 * pi) + 3 - turned, 1.f);
        return within < 0.42f ? shades[0] : within < 0.6f ? shades[1] : '.';
    });
}

// The head of a standing fan, turned 0 to 2 steps to the right.
constexpr float narrows[] = {1, 0.84f, 0.62f};
// Body and blades both take their centre and narrowing from the same turn, which is what keeps the
// blades inside the ring.
constexpr Vec2 hub(int turn) { return {8.f + turn, 6}; }

Marks fan_body(int turn, bool flower) {
    Marks made;
    made.box(7, 11, 2, 3, '6');
    made.box(8, 11, 1, 3, '7');
    made.draw(Marks(".81111118. \n 81r1#1#168"), 3, 14);
    // Seen from the front the motor is hidden; once the head turns right it shows on the left. It
    // goes in before the ring, which may then cover it.
    if (turn) made.draw(Marks(".888 \n 8116 \n 8667 \n .888"), turn == 1 ? 0 : 2, 4);
    // From the centre outwards: a hub, an opening left for the blades, and a rim. Rows count
    // downwards, so a negative angle is the upper half and gets the lighter treatment of the two.
    // The flower's cosine runs through eight periods around the circle, which makes eight petals
    // with darker gaps.
    disc(made, hub(turn), 6.1f, narrows[turn], [&](float far, float angle) {
        if (far < 1.6f) return flower ? 'y' : '0';
        if (far < 4.9f) return '.';
        if (flower) return std::cos(angle * 8) > -0.3f ? 'p' : 'k';
        return angle < 0 ? '6' : '8';
    });
    return made;
}

Picture fan(std::string_view name) {
    // clang-format off
    constexpr Drawing::Dye bodies[] = {
        {"_Grey", P::white, P::_grey._15}, {"_Black", P::_grey._65, P::_grey._85},
        {"_Orange_B", P::_orange.b._0_5, P::_orange.b._2}, {"_Green_A", P::_green.a._0_5, P::_green.a._2},
        {"_Blue_A", P::_blue.a._0_5, P::_blue.a._1_5}, {"_Purple_B", P::_purple.b._0_25, P::_purple.b._1_25},
        {"_Pink_B", P::_pink.b._0_25, P::_pink.b._1_25}, {"_Flower", P::_green.a._1_5, P::_green.b._2_5},
    };
    // clang-format on
    name = after(name, "Tile_Fan_Stand_Dynamic_Small");
    // A frame digit with its underscore and something before them need at least three characters;
    // without this check the suffix could not be cut off.
    if (name.size() < 3) return {};
    const int frame = name.back() - '1';
    name.remove_suffix(2);
    // Takes the digits 1 to 5. Anything else, such as a 0 or a letter, falls outside and gives an
    // empty picture.
    if (frame < 0 || frame > 4) return {};
    if (name == "_Blade_1" || name == "_Blade_2" || name == "_Blade_3") {
        const int turn = name.back() - '1';
        Marks made;
        disc(made, hub(turn), 5, narrows[turn], [](float, float) { return '~'; });
        // Each frame moves on by a third of a blade spacing, so digits 1 to 3 make a full cycle
        // and 4 looks like 1 again. The highest, 4 / 3, is still within what blades allows.
        blades(made, hub(turn), 4.7f, narrows[turn], frame / 3.f, "01");
        return made.cut();
    }
    const auto* body = dye_called(bodies, name);
    if (!body) return {};
    // Digit 1 faces forward, 2 and 3 turn right by one and two steps, and 4 and 5 are the same two
    // steps flipped to the left: frame 4 gives turn 2, mirrored.
    const Marks made = fan_body(frame < 3 ? frame : frame - 2, name == "_Flower");
    return (frame < 3 ? made : made.mirrored()).cut(*body);
}

// The game turns the whole picture, so its casing has no lit side.
Picture exhaust_fan(std::string_view) {
    Marks made;
    made.box(1, 1, 14, 14, 'M');
    made.box(2, 2, 12, 12, '#');
    for (const int x : {2, 13})
        for (const int y : {2, 13}) made.set(x, y, 'm');
    // Anything below 5 is the dark opening and the rest its rim. The blades, at 4.9, stay just
    // inside, and the hub is put on last to cover the point where they meet.
    disc(made, {8, 8}, 5.9f, 1, [](float far, float) { return far < 5 ? 'X' : 'm'; });
    blades(made, {8, 8}, 4.9f, 1, 0.2f, "zj");
    made.box(7, 7, 2, 2, '#');
    return made.cut();
}

Picture outside_unit(std::string_view name) {
    name = after(name, "Tile_Air_Condition_Outside_White");
    // The still unit is the same picture as the first frame. A two-character ending such as "_3"
    // gives 2; every other ending gives -1 and is refused below.
    const int frame = name == "_Static" ? 0 : name.size() == 2 ? name[1] - '1' : -1;
    if (frame < 0 || frame > 3) return {};
    Marks made;
    made.box(0, 3, 16, 12, 'M');
    made.box(1, 4, 14, 10, 'x');
    made.box(1, 4, 14, 1, '#');
    for (const int y : {8, 10, 12}) made.box(12, y, 2, 1, 'M');
    made.box(12, 6, 2, 1, 'b');
    for (const int x : {2, 12}) made.box(x, 15, 2, 1, 'X');
    disc(made, {6, 9}, 4.6f, 1, [](float, float) { return 'X'; });
    // A quarter of a spacing per frame, so after four frames the next blade stands where the last
    // one was and the loop has no jump. The radius is smaller than that of the dark disc, which
    // leaves a rim around the blades.
    blades(made, {6, 9}, 3.9f, 1, frame / 4.f, "mM");
    made.box(5, 8, 2, 2, '#');
    return made.cut();
}

// clang-format off
constexpr Drawing appliances[] = {
    {.name = "Tile_Home_Button_Switch_Back", .lift = 3, .rows = R"(
        .mmmmmm.
        m######m
        m######m
        m######m
        m######m
        m######m
        m######m
        m######m
        mxxxxxxm
        .MMMMMM.)"},
    {.name = "Tile_Home_Button_Switch_Front", .lift = 5, .rows = R"(
        MMMM
        MrrM
        MRRM
        MxxM
        M##M
        MMMM)"},
    {.name = "Tile_Air_Condition_Single_White", .lift = 1, .hangs = true, .rows = R"(
        MMMMMMMMMMMMMMMM MMMMMMMMMMMMMMMM
        M##############M M##############M
        M#mmmmmm##J#J#xM M#mmmmmm##J#J#xM
        M#xxxxxx###J##xM M#xxxxxx###J##xM
        M#mmmmmm#JJjJJxM M#mmmmmm#JJjJJxM
        M#xxxxxx###J##xM M#xxxxxx###J##xM
        M#mmmmmm##J#J#xM M#mmmmmm##J#J#xM
        MxxxxxxxxxxxxxxM MxxxxxxxxxxxxxxM
        MxMMMMMMMMMMxrxM MxXXXXXXXXXXxgxM
        MmmmmmmmmmmmmmmM MmXmmmmmmmmXmmmM
        MMMMMMMMMMMMMMMM MMMMMMMMMMMMMMMM
        ................ ...j..j..j......
        ................ ..j..j..j.......
        ................ ...z..z..z......)"},
    {.name = "Tile_Air_Condition_Split_White", .lift = 1, .hangs = true, .rows = R"(
        .MMMMMMMMMMMMMMMMMMMMMMMMMM. .MMMMMMMMMMMMMMMMMMMMMMMMMM.
        M##m#m#m#m#m#m#m#m#m#m#m###M M##m#m#m#m#m#m#m#m#m#m#m###M
        M##########################M M##########################M
        M##########################M M##########################M
        M#bb###################mm##M M#bb###################gg##M
        MxxxxxxxxxxxxxxxxxxxxxxxxxxM MxxxxxxxxxxxxxxxxxxxxxxxxxxM
        MxmmmmmmmmmmmmmmmmmmmmmmmmxM MxXXXXXXXXXXXXXXXXXXXXXXXXxM
        MxxxxxxxxxxxxxxxxxxxxxxxxxxM MxXmmmmmmmmmmmmmmmmmmmmmmXxM
        .MMMMMMMMMMMMMMMMMMMMMMMMMM. .MMMMMMMMMMMMMMMMMMMMMMMMMM.
        ............................ ............................
        ............................ .....j.....j....j.....j.....
        ............................ ....j.....j......j.....j....
        ............................ ....j.....j......j.....j....
        ............................ .....z.....z....z.....z.....)"},
};
// clang-format on

}  // namespace

void home_appliances() {
    drawings(appliances);
    recipe("Tile_Fan_Stand_Dynamic_Small", fan);
    recipe("Tile_Air_Condition_Outside_White", outside_unit);
    recipe("Tile_Home_Toilet_Fan_Exhaust_White", exhaust_fan, "");
}
