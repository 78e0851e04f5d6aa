/*
 * Draws a car from the side and ahead as pieces on the shared canvas of Sketch. frame unpacks a
 * number into piece, view and step, and the paint gives both the coat for the letters and the
 * flame. The seats are one piece and the outer shell another, so that something can be drawn
 * between them. icon does not use frame but has a smaller drawing of its own, with the same wheel
 * maker.
 */
#include "content/pictures/objects/vehicles/garage.h"

// An open roadster: every hat fits. Its door reaches up to the driver's waist.
namespace garage {

namespace {

// Three shades of one colour for the bodywork, and the flame that frame passes to fire. The rows
// are chosen by coat number, so their order is the order of the coats.
struct Paint {
    Color dark, body, light;
    Flame flame;
};
constexpr Paint paints[] = {
    {P::_red._4, P::_red._3, P::_red._2, red_Flame},
    {P::_blue.b._4, P::_blue.b._3, P::_blue.b._2, blue_Flame},
    {P::_green.b._4, P::_green.b._3, P::_green.b._2, green_Flame},
    {P::_pink.a._3, P::_pink.a._2, P::_pink.a._1, pink_Flame},
};

// Only d, b and l change with the paint. The other letters are tyres, metal, seats and lights,
// which look alike on every car.
Coat coat_of(const Paint& paint) {
    return {{'d', paint.dark},   {'b', paint.body},   {'l', paint.light},     {'i', P::_grey._95}, {'k', P::_grey._80},
            {'s', P::_grey._15}, {'m', P::_grey._45}, {'o', P::_orange.b._3}, {'y', P::_yellow._3}};
}

// The shell is 54 columns wide and is put at x -27, so it is centred on the canvas. It is 25 rows
// high from y 5 up, and a row added at the bottom would push everything else up.
const char* const shell = R"(
    ......................................ss..............
    ......................................s-s.............
    ......................................s--s............
    ......................................s-#-s...........
    ......................................s--#-s..........
    ......................................s-----s.........
    ......................................s-#---s.........
    ......................................s--#---s........
    ......................................s------s........
    ........llllllll....................##s------s........
    .....llllbbbbbbbll..................##lllllllll.......
    ....llbbbbbbbbbbbllllllllllllllllllllllbbbbbbllllll...
    ...lbb##bbbbbbbbbbdbbbbbbbbbbbbbbbbbdbbbbb###bbbbbll..
    ..lbb#bbbbbbbbbbbbdbsssbbbbbbbbbbbbbdbbbbbbbbbbbbbbbl.
    .oobbbbbbbbbbbbbbbdbbbbbbbbbbbbbbbbbdbbbbbbbbbbbbbbbb.
    .oobbbbbllllllbbbbdbbbbbbbbbbbbbbbbbdbbbllllllbbbbbbb.
    .oobbbllbbbbbbllbbdbbbbbbbbbbbbbbbbbdbllbbbbbbllbbbbb.
    .bbbblbbbbbbbbbblbdbbbbbbbbbbbbbbbbbdlbbbbbbbbbblbbbb.
    .bbblbbbbbbbbbbbblbdbbbbbbbbbbbbbbbdlbbbbbbbbbbbblbbb.
    .bbbbbbbbbbbbbbbbbbbdbbbbbbbbbbbbbdbbbbbbbbbbbbbbbbbb.
    .bbbbbbbbbbbbbbbbbbbbdddddddddddddbbbbbbbbbbbbbbbbbbb.
    ssssbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbssss
    ssssddddddddddddddddddddddddddddddddddddddddddddddssss
    SSSSddddddddddddddddddddddddddddddddddddddddddddddSSSS
    ..mmddddddddddddddddddddddddddddddddddddddddddddddd...)";
// The folded hood, the seat's back and the steering wheel.
const char* const cabin = R"(
    .........kkk....................
    ........kkkkk...................
    ........kkkkk...................
    .........iii.............kk.....
    ........kkkkk............kk.....
    ..iiiii.kkkkk.............kk....
    .ikkkkkikkkkk.............kkii..
    iiiiiiiikkkkkddddddddddddddkkiii
    iiiiiiiikkkkkiiiiiiiiiiiiiiiiiii
    iiiiiiiikkkkkiiiiiiiiiiiiiiiiiii)";

// This view is 48 columns wide and is put at x -24, again centred. Its parts are placed by numbers
// of their own in wheels, lamps and frame, which must move along with any change to the drawing.
const char* const shell_Ahead = R"(
    ..................ssssssssssssssssssssss........
    .................s----#-#---------------s.......
    .................s---#-#----------------s.......
    ....llll......##s---#-#------------------s##....
    ..llbbbbl.....##s------------------------s##....
    .lbbbbbbblllllllllllllllllllllllllllllllllll....
    .b#bbbbbdbbbbbbdbbllbbbbbbbbbbbbbbbbbbbbbblll...
    lbbbbbbbdbssbbbdbbbbbbbbbbbbb####bbbbbbbbbbbbl..
    obbbbbbbdbbbbbbdbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbl.
    obbllllbdbbbbbbdllllbbbbbbbbbbbbbbbbbbbbbbbbbbb.
    bblbbbbldbbbbbblbbbblbbbbbbbbbbbbbbbbbbbbbbbbbb.
    bbbbbbbbdbbbbbbbbbbbbbbbbbbbbibbbbbbbbibbbbbbbb.
    bbbbbbbbbdbbbbbbbbbbbbbbbbbbbiiiiiiiiiibbbbbbbb.
    bbbbbbbbbbddddbbbbbbbbbbbbbbbbimimmimibbbbbbbbb.
    bbbbbbbbbbbbbbbbbbbbbbbbbbbbbbbiiiiiibbbbbbbbbb.
    sdddddddddddddddddddddssssssssM######Mssssssssss
    SdddddddddddddddddddddssssssssM#m#mm#Mssssssssss
    .dddddddddddddddddddddSSSSSSSSM######MSSSSSSSSS.
    ..dddddddddddddddddddddddddddddddddddddddddddd..)";
const char* const cabin_Ahead = R"(
    ......kkkk........................
    .....kkkkkk.......................
    .....kkkkkk.......................
    ......iiii..........kkkkkk........
    .....kkkkkk........kk....kk.......
    .iiiikkkkkk........k......k.......
    ikkkikkkkkkddddddddkkkkkkkkddddddd
    iiiiikkkkkkiiiiiiiiiiiiiiiiiiiiiii
    iiiiikkkkkkiiiiiiiiiiiiiiiiiiiiiii)";

// Steps 0 to 3 turn the two spokes to 20, 65, 110 and 155 degrees. A fourth would give 200, the
// same line as 20, so that number is free to mean a wheel without spokes.
constexpr int at_Rest = 4;

Picture wheel(const Coat& coat, Vec2 Hub, Vec2 Radius, int Step) {
    const Vec2 cap = Radius * 0.58f;
    Sketch made;
    // The order matters, as later marks replace earlier ones: the cap lies on the tyre, the spokes
    // on the cap, and the small hub covers the place where the spokes meet.
    made.oval(Hub, Radius, 'k').oval(Hub, cap, 's');
    if (Step != at_Rest) made.spokes(Hub, cap, 2, 45.f * Step + 20, 'M');
    return made.oval(Hub, {1, 1}, 'm').dressed(coat);
}

Picture wheels(const Coat& coat, View view, int Step) {
    // The hubs are 6 above the ground and the wheels have a radius of 6, so they just touch the
    // ground line.
    if (view == View::side) return stacked({wheel(coat, {-16, 6}, {6, 6}, Step), wheel(coat, {16, 6}, {6, 6}, Step)});
    // Of the far one only the tread shows, under the bumper.
    const Picture tread =
        drawing(Step % 2 ? "KKKKKKK\nkkKKKkk\nkkkkkkk\n.kKKKk." : "KKKKKKK\nkkkkkkk\nkkKKKkk\n.kkkkk.");
    // The narrower oval is the wheel on the far side of the tail. Its hub height and radius
    // upwards match the near one, so both stand on the same line.
    return stacked({Sketch().put(tread, 14, 0).dressed(coat), wheel(coat, {-19, 6}, {3.6f, 6}, Step),
                    wheel(coat, {-7, 6}, {4, 6}, Step)});
}

Picture lamps(View view, int Light) {
    // The lamp takes its coat from the light and not from the paint, so it is a piece of its own
    // and can change without redrawing the car.
    if (view == View::side) return Sketch().put(drawing(".hy.\nhhyy\nhy#y\nhhyy\n.hy."), 23, 12).dressed(lamp(Light));
    const Picture round = drawing(".hhh.\nh#yyh\nhyyyh\nhyyyh\n.hhh.");
    // One drawing is used twice, 20 pixels apart, so both headlights always show the same light.
    return Sketch().put(round, -3, 12).put(round, 17, 12).dressed(lamp(Light));
}

Picture frame(int Coat_, int Number) {
    const auto [piece, view, step] = Frame::numbered(Number);
    const Coat coat = coat_of(paints[Coat_]);
    const bool side = view == View::side;
    switch (piece) {
        // The flame ends one pixel left of the x given here: from the side its last column is -27,
        // at the tail.
        case Piece::fire: return fire(paints[Coat_].flame, step, side ? -26 : -24, 5);
        // The seats start at y 17 while the shell reaches higher than that, so the two overlap.
        // With the shell on top, the lowest rows of the seats are hidden and no gap shows at the
        // door.
        case Piece::body: return Sketch().put(drawing(side ? cabin : cabin_Ahead), side ? -21 : -18, 17).dressed(coat);
        case Piece::cover:
            if (side) return Sketch().put(drawing(shell), -27, 5).dressed(coat);
            return Sketch().put(drawing(shell_Ahead), -24, 5).dressed(coat);
        case Piece::wheels: return wheels(coat, view, step);
        case Piece::lamp: return lamps(view, step);
        case Piece::sign: return sign(step);
        default: return {};
    }
}

// A toy of it, to fit its square.
Picture icon(int Coat_) {
    // The lights are letters o and y within the drawing, coloured by the coat, so no lamp piece is
    // laid over it.
    const Coat coat = coat_of(paints[Coat_]);
    const Picture toy = drawing(R"(
        ...................ss.........
        .......kk..........s-s........
        .......kkk.........s#-s.......
        .......kkk......k..s-#-s......
        ...iii.kkk.......k.s---s......
        ..lllllkkk........klllllll....
        .lbbbbblllllllllllllbbbbblll..
        .b#bbbbbbbdbssbbbbbdbb##bbbyy.
        oobbbbbbbbdbbbbbbbbdbbbbbbbyy.
        oobbbbbbbbdbbbbbbbbdbbbbbbbyy.
        .bbbbbbbbbbdbbbbbbdbbbbbbbbbb.
        .bbbbbbbbbbbddddddbbbbbbbbbbb.
        sssddddddddddddddddddddddddsss
        SSSddddddddddddddddddddddddSSS)");
    // The wheels come after the toy because its drawing has no openings for them. They have a
    // radius of 4 with hubs at y 4, and stand still.
    return stacked({Sketch().put(toy, -15, 3).dressed(coat), wheel(coat, {-8, 4}, {4, 4}, at_Rest),
                    wheel(coat, {8, 4}, {4, 4}, at_Rest)});
}

}  // namespace

// The count comes from the table, so a new row in paints is a new car without any change here.
void cars() { inks::species({"Car", std::size(paints), frame, icon}); }

}  // namespace garage
