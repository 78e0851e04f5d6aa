/*
 * Supplies pictures for shoes, racks, umbrellas and carpets from a table of text drawings, which
 * home_entrance() hands to drawings(). Pairs of shoes have no rows of their own: a recipe takes
 * the wanted name, looks up the single shoe of the same kind and sets it beside its mirror image.
 * Single and pair are thus tied by name alone, and a change to the rows of a shoe shows in its
 * pair too.
 */
#include "content/pictures/blocks/drawing.h"

// Shoes stand on their heels against the wall, so that one sees what they are.
namespace {

using P = struct _Palette;
// The frame's rows use no digit above 4, and one colour a dye is enough for them.
constexpr Drawing::Dye frames[] = {{"_Black", P::_grey._80},
                                   {"_Grey", P::_grey._35},
                                   {"_Brown_B_Light", P::_brown.b._1},
                                   {"_Brown_B_Dark", P::_brown.b._3_25}};
// Bucket rows mix digits from 0 to 3 with digits from 5 to 8, and these dyes carry two colours
// where those of the frame carry one.
constexpr Drawing::Dye buckets[] = {{"_Grey_Black", P::_grey._35, P::_grey._85},
                                    {"_Black_Yellow", P::_grey._80, P::_yellow._2_5}};

// clang-format off
#define FLIP_FLOP THREE_LAYERS(marks::B, marks::A, marks::C)
// The same three groups of marks as for the flip-flop but in another order, so one macro cannot
// stand in for the other.
#define UMBRELLA THREE_LAYERS(marks::C, marks::B, marks::A)
// The ':' marks are the strap, which forks from a point near the toes to both edges of the sole.
constexpr const char* flip_flop = R"(
    .777...
    700077.
    70:0007
    70::007
    7:00:07
    :0000:7
    :00000:
    .700007
    ..70007
    ..70007
    .700007
    .700007
    ..7777.)";
// Bands of '%' and '=' cross the sole here; the drawing is split into four layers, not three.
constexpr const char* sandal = R"(
    .777...
    700077.
    7000007
    %=====%
    7000007
    7000007
    %=====%
    .%000=%
    ..70007
    ..70007
    .%====%
    .700007
    ..7777.)";
// Seven columns by thirteen rows, like the other two shoes, which lets pair_of_shoes() use the
// same offsets for all three.
constexpr const char* slipper = R"(
    ..%%%..
    .%''=%.
    %'===:%
    %=000=%
    %==0==%
    %=====%
    %%%%%%%
    .733337
    ..70007
    ..70007
    .700007
    .700007
    ..7777.)";

// Both halves of the rack have shelves at rows 5, 10 and 14, counted from 0. This drawing is two
// rows shorter, so with the bottoms level its shoes end at rows 4, 9 and 13, right above the
// shelves. Whoever moves a shelf must move the shoes as well.
constexpr const char* shoes = R"(
    ..rr.....bb.....
    ..rrrr...bbbb...
    ..EEEEE..#####..
    ................
    ................
    ...c.....yy.....
    ...ccc...yyy....
    ...CCCCC.YYYYY..
    ................
    ................
    ..##......p.....
    ..#g##...Ppppp..
    ................
    ................)";

// The closed and the combined umbrella have equal rows under two names, so a change to one belongs
// in the other.
constexpr Drawing entrance[] = {
    {.name = "Tile_Shoe_Flip_Flop_1", .layers = FLIP_FLOP, .rows = flip_flop},
    {.name = "Tile_Shoe_Sandal_1", .layers = FOUR_LAYERS, .rows = sandal},
    {.name = "Tile_Shoe_Slipper_1", .layers = FOUR_LAYERS, .rows = slipper},

    {.name = "Tile_Shoe_Rack_Frame_Top", .join = Drawing::Join::row, .ends = 2, .half = true, .rows = R"(
        33333333
        30000000
        31444444
        31333333
        31333333
        30000000
        31444444
        31333333
        31333333
        31333333
        30000000
        31444444
        31333333
        31333333
        30000000
        44444444)"},
    {.name = "Tile_Shoe_Rack_Frame_Bottom", .join = Drawing::Join::row, .ends = 2, .half = true, .rows = R"(
        31444444
        31333333
        31333333
        31333333
        31333333
        30000000
        31444444
        31333333
        31333333
        31333333
        30000000
        31444444
        31333333
        31333333
        30000000
        44444444)"},
    {.name = "Tile_Shoe_Rack_Shoes", .layers = {{"_Top", marks::all}, {"_Bottom", marks::all}},
     .join = Drawing::Join::row, .ends = 1, .rows = shoes},

    {.name = "Tile_Umberlla_Close", .layers = UMBRELLA, .rows = R"(
        ....::..
        ...:..:.
        ...:..:.
        ...:....
        7..:..7.
        7705077.
        7005017.
        .70517..
        .70517..
        .70517..
        ..888...
        ..707...
        ..717...
        ...7....
        ...:....
        ...:....)"},
    {.name = "Tile_Umberlla_Combine", .layers = UMBRELLA, .rows = R"(
        ....::..
        ...:..:.
        ...:..:.
        ...:....
        7..:..7.
        7705077.
        7005017.
        .70517..
        .70517..
        .70517..
        ..888...
        ..707...
        ..717...
        ...7....
        ...:....
        ...:....)"},
    {.name = "Tile_Umberlla_Open_Right", .layers = UMBRELLA, .rows = R"(
        .......:........
        .....777777.....
        ...7705005077...
        ..700550055007..
        .70055000055007.
        .70555000055507.
        7005550000555017
        7116661111666117
        7.77.77::77.77.7
        .......:........
        .......:........
        .......:........
        .......:..:.....
        .......:..:.....
        ........::......)"},
    // A rack bears an umbrella as its emblem, so that an empty one says what it is for.
    {.name = "Tile_Umberlla_Rack_Frame", .dyes = frames, .rows = R"(
        3333333333333
        3000000000013
        .1###bbB###2.
        .1##bjbbB##2.
        .1#bbbbbBB#2.
        .1####X####2.
        .1##X#X####2.
        .1xxxXxxxxx2.
        4444444444444)"},
    {.name = "Tile_Umberlla_Rack_Bucket", .dyes = buckets, .rows = R"(
        8888888888888
        8555555566668
        .30115551123.
        .30155555123.
        .30555555523.
        .30111511123.
        .30151511123.
        .30115111123.
        .75555666667.)"},

    {.name = "Tile_Carpet_Full", .rows = R"(
        2222222222222222
        0000000000000000
        1111111111111111
        2222222222222222
        3.3.3.3.3.3.3.3.)"},
    {.name = "Tile_Carpet_Stripe_1", .lift = 1, .rows = R"(
        0000000000000000
        1212121212121212
        ................)"},
    {.name = "Tile_Carpet_Stripe_2", .rows = R"(
        ..2222....2222..
        ..0000....0000..
        ..0110....0110..
        ..2222....2222..
        ..3.3.....3.3...)"},
    {.name = "Tile_Carpet_Stripe_4", .layers = TWO_LAYERS, .rows = R"(
        7227722772277227
        5005500550055005
        6116611661166116
        7227722772277227
        8.3.8.3.8.3.8.3.)"},
    {.name = "Tile_Carpet_Color", .join = Drawing::Join::row, .ends = 2, .lift = 1, .rows = R"(
        ...0...0...0....
        ..0.0.0.0.0.0...
        .....1...1...1..)"},
    {.name = "Tile_Carpet_Side", .layers = THREE_LAYERS(marks::B, marks::A, marks::C), .join = Drawing::Join::row,
     .ends = 2, .rows = R"(
        '';;;;;;;;;;;;''
        .:555055505550:.
        ':550505050505:'
        .:606660666066:.
        ';888888888888;')"},
};
// clang-format on

// The right shoe, and its mirror image beside it.
Picture pair_of_shoes(std::string_view name) {
    std::string single(name);
    // Turns Tile_Shoe_Sandal_2 into Tile_Shoe_Sandal_1. The name must contain a '2', and the first
    // one is replaced, so no earlier part of a name may hold that digit.
    single[single.find('2')] = '1';
    const Picture& right = picture(picture_id(single));
    // Without the single shoe there is nothing to pair, and the result stays empty.
    if (!right) return {};
    Picture made(16, 16);
    // The mirrored shoe moves five units to the left and the original four to the right, so that
    // both fit in one width of 16.
    made.draw(right.mirrored(), -5, 0);
    made.draw(right, 4, 0);
    return made;
}

}  // namespace

void home_entrance() {
    drawings(entrance);
    // Each name here needs a drawing in `entrance` that differs only in its last digit.
    for (const char* name : {"Tile_Shoe_Flip_Flop_2", "Tile_Shoe_Sandal_2", "Tile_Shoe_Slipper_2"})
        recipe(name, pair_of_shoes);
}
