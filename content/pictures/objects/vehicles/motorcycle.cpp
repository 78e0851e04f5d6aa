/*
 * Draws a motorcycle in pieces on the shared canvas, from the side and ahead. frame unpacks a
 * number into piece, view and step and sends it to the maker of that piece, with a coat made from
 * the paint. The body is itself a stack of fork, trunk and exhaust pipe, while the fairing is a
 * separate cover. icon uses a shorter drawing and colours its lamp through the coat.
 */
#include "content/pictures/objects/vehicles/garage.h"

namespace garage {

namespace {

// Seat and glass come last because they have defaults, so most rows can leave them out. The last
// row sets both, and icon looks at the seat to tell such a paint from the others.
struct Paint {
    Color dark, body;
    Flame flame;
    Color seat = P::_grey._95, glass = P::_grey._15;
};
// clang-format off
constexpr Paint paints[] = {
    {P::_red._4, P::red, red_Flame},
    {P::_orange.a._4, P::_orange.a._3, {P::_orange.a._3, {P::_yellow._3, P::_yellow._1}}},
    {P::_orange.b._3, P::_yellow._3, red_Flame},
    {P::_green.b._4, P::_green.b._3, green_Flame},
    {P::_blue.b._4, P::_blue.b._2_75, blue_Flame},
    {P::_purple.b._3, P::_purple.b._2, {P::_purple.b._3, {P::_purple._light._2, P::_purple._light._1}}},
    {P::_pink.a._3, P::_pink.a._2, pink_Flame},
    {P::_grey._40, P::white, blue_Flame},
    {P::_grey._95, P::_grey._85, {P::_red._4, {P::_red._2_5, P::_red._1_5}}, P::_grey._70, P::_grey._50},
};
// clang-format on

Coat coat_of(const Paint& paint) {
    // Only b, d, k and g follow the paint; tyre, metal, engine and tail light are the same on each
    // motorcycle.
    return {{'b', paint.body},   {'d', paint.dark},   {'k', paint.seat},   {'g', paint.glass},    {'t', P::_grey._80},
            {'m', P::_grey._50}, {'s', P::_grey._15}, {'e', P::_grey._85}, {'o', P::_orange.b._3}};
}

// Tail, seat, tank and engine. The exhaust pipe is drawn over them.
const char* const trunk = R"(
    obbb.............................
    obbbbbk..........bbbbb...........
    .dbbbbkk........b##bbbbb.........
    ..ddbbbkkkkkkkkkbbbbbbbbb........
    ....ddbbkkkkkkkbbbbbbbbbb........
    ......ddbbbbbbbbddddddddd........
    ........dddddddeeeeeeeeee........
    ...........eeeemmmmmmmeee........
    ...........eeeeMMMMMMMeee........
    ............eeemmmmmmmee.........
    .............eeMMMMMMMee.........
    ..............eeeeeeeee..........)";
// Its left column is where the flame begins, so the place of the pipe in body and the x of the
// fire in frame belong together.
const char* const pipe = R"(
    Essss..........
    Esssssss.......
    .SSSSssssss....
    .....SSSSSSssss)";
const char* const fairing = R"(
    ....gg.........
    ....g#gg.......
    ....gg#gg......
    .....gggggg....
    ee...bggggbb...
    .eeebbbbbbbbb..
    ....bb##bbbbbb.
    ...bbbbbbbbbbb.
    ...bbbbbbbbbbb.
    ..bbbbbbbbbbbb.
    ..bb###bbdddd..
    .bbbbbbdd......
    .bbbbdd........
    .bbbd..........
    bbbd...........
    bbd............
    ddd............
    dd.............)";

const char* const trunk_Ahead = R"(
    obb...............
    obbbk.......bbbb..
    .dbbkk.....b#bbbb.
    ..dbbkkkkkkbbbbbb.
    ...dbbkkkkbbbbbbb.
    ....ddbbbbddddddd.
    ......dddeeeeeeee.
    .......eemmmmmeee.
    .......eeMMMMMeee.
    ........emmmmmee..
    ........eeeeeeee..)";
const char* const pipe_Ahead = R"(
    Esss....
    Esssss..
    .SSSSsss)";
// The two columns of m at the bottom are the legs of the fork. Put at x 0 they stand at x 5 and
// 12, on both sides of the front wheel, so body draws no fork in this view.
const char* const fairing_Ahead = R"(
    ee....----....ee
    ee...-#----...ee
    .e...------...e.
    ..eebbbbbbbbee..
    ...bb#bbbbbbb...
    ..dbbbbbbbbbbb..
    ..dbbbbbbbbbbb..
    ..dbbbbbbbbbbb..
    ..ddbbbbbbbbbb..
    ..ddbbddddddb...
    ...ddm......m...
    ....dm......m...
    .....m......m...
    .....m......m...)";

Picture wheel(const Coat& coat, Vec2 Hub, Vec2 Radius, int Step) {
    // Two pixels are taken off each radius, not a share of it, so a wheel narrowed to 4 by 6 keeps
    // a rim of 2 by 4 and a tyre as thick as from the side.
    const Vec2 rim = Radius - Vec2{2, 2};
    Sketch made;
    // The four spokes are 90 degrees apart and a step is 45, so the wheel changes between two
    // pictures, one for even and one for odd steps.
    made.oval(Hub, Radius, 't').oval(Hub, rim, 'm').spokes(Hub, rim, 4, 45.f * Step + 5, 's');
    return made.oval(Hub, {1, 1}, 'e').dressed(coat);
}

Picture wheels(const Coat& coat, View view, int Step) {
    if (view == View::side) return stacked({wheel(coat, {-13, 6}, {6, 6}, Step), wheel(coat, {14, 6}, {6, 6}, Step)});
    Sketch front;
    front.oval({9.5f, 6}, {3.6f, 6}, 't');
    // The grooves lie two pixels apart and move up with the step: step 0 marks y 2, 4, 6 and 8,
    // step 1 marks 3, 5, 7 and 9.
    for (int y = 2 + Step; y < 10; y += 2) front.line(9, y, 11, y, 'E');
    return stacked({wheel(coat, {-7, 6}, {4, 6}, Step), front.oval({7.5f, 6}, {1, 3}, 'm').dressed(coat)});
}

Picture body(const Coat& coat, View view) {
    if (view == View::standard)
        return stacked({Sketch().put(drawing(trunk_Ahead), -11, 5).dressed(coat),
                        Sketch().put(drawing(pipe_Ahead), -12, 5).dressed(coat)});
    // The fork goes first, so that the trunk covers its upper end, and the pipe last, over the
    // engine. The fork's feet at x 13 and 14 reach the front hub at x 14, so they must move with
    // that wheel.
    return stacked({Sketch().line(10, 13, 13, 6, 's').line(11, 13, 14, 6, 'm').dressed(coat),
                    Sketch().put(drawing(trunk), -17, 4).dressed(coat),
                    Sketch().put(drawing(pipe), -18, 4).dressed(coat)});
}

Picture frame(int Coat_, int Number) {
    // For the wheels the step is a turn, for the fire one of two flames, for the lamp its light
    // and for the sign the moment of the waves. Body and cover do not use it.
    const auto [piece, view, step] = Frame::numbered(Number);
    const Coat coat = coat_of(paints[Coat_]);
    const bool side = view == View::side;
    switch (piece) {
        case Piece::wheels: return wheels(coat, view, step);
        // The x is the left column of the pipe, -18 or -12, so the flame's last column touches its
        // mouth from outside.
        case Piece::fire: return fire(paints[Coat_].flame, step, side ? -18 : -12, 7);
        case Piece::body: return body(coat, view);
        case Piece::cover:
            if (side) return Sketch().put(drawing(fairing), 6, 4).dressed(coat);
            return Sketch().put(drawing(fairing_Ahead), 0, 6).dressed(coat);
        case Piece::lamp:
            if (side) return Sketch().put(drawing(".hy\nhyy\nhyy"), 17, 13).dressed(lamp(step));
            return Sketch().put(drawing("hyyh\nyyyy\nhyyh"), 7, 12).dressed(lamp(step));
        case Piece::sign: return sign(step);
        default: return {};
    }
}

// A shorter one, to fit its square.
Picture icon(int Coat_) {
    Coat coat = coat_of(paints[Coat_]);
    // The lamp is part of the shell here, so its ink is added to a copy of the coat. Paints with
    // the default seat get a yellow lamp, and one with a seat of its own gets a red one.
    coat.push_back({'y', paints[Coat_].seat == P::_grey._95 ? P::_yellow._3 : P::red});
    const Picture shell = drawing(R"(
        ...................gg.........
        ...................g#g........
        ....................ggg.......
        ................ee..bggb......
        .obb.............eebbbbbb.....
        .obbbk.......bbbb..b##bbby....
        ..dbbkk.....b##bbbbbbbbbyy....
        ...dbbkkkkkkbbbbbbbbbbbbyy....
        ....ddbkkkkbbbbbbbbbbdddd.....
        ......dddddddddddbbbds........
        .........eemmmmmebbd.s........
        ..Esss...eeMMMMMebd...s.......
        ..ESssssseemmmmmedd...s.......
        .....SSSSsssseeeed............)");
    // The wheels are behind the shell, so that fork and pipe pass in front of them. Their hubs are
    // at y 5 with a radius of 5, which keeps them on the ground line.
    return stacked(
        {wheel(coat, {-10, 5}, {5, 5}, 0), wheel(coat, {10, 5}, {5, 5}, 0), Sketch().put(shell, -13, 4).dressed(coat)});
}

}  // namespace

// frame and icon use the coat number as a row of paints unchecked, so the count given here must be
// the length of that table.
void motorcycles() { inks::species({"Motorcycle", std::size(paints), frame, icon}); }

}  // namespace garage
