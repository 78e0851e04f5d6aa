/*
 * Draws a bicycle in separate pieces that share one canvas, so that they fit when laid over each
 * other without any shifting. frame unpacks a number into piece, view and step, builds the coat
 * from the chosen paint and passes both to the maker of that piece. icon goes the other way,
 * packing side views into numbers and stacking what frame returns.
 */
#include "content/pictures/character/kit.h"
#include "content/pictures/objects/vehicles/garage.h"

namespace garage {

namespace {

// A row with two colours keeps the dark tyre and fittings; a third value changes the tyre, a
// fourth the fittings too.
struct Paint {
    Color frame, guards, tyre = P::_grey._85, fittings = P::_grey._85;
};
// clang-format off
constexpr Paint paints[] = {
    {P::red, P::_red._4},
    {P::_orange.b._3, P::_orange.b._3_5},
    {P::_blue.b._3, P::_blue.b._4},
    {P::_yellow._3, P::_yellow._3_5},
    {P::_green.light, P::_green.b._3},
    {P::_blue.light, P::_blue.a._3},
    {P::_purple.b._2, P::_purple.b._2_5, P::_purple.b._2_5},
    {P::_pink.a._2, P::_pink.a._2_5, P::_pink.a._1, P::_purple.b._2},
    {P::_grey._15, P::_grey._50, P::white},
    {P::_yellow._3, P::_orange.b._3, P::_orange.b._2},
    {P::_grey._80, P::_grey._90},
};
// clang-format on

Coat coat_of(const Paint& paint) {
    return {{'b', paint.frame}, {'d', paint.guards}, {'t', paint.tyre}, {'k', paint.fittings}, {'s', P::_grey._25}};
}

// The outline stays outside the tyre, so that the spokes show.
Picture wheel(const Coat& coat, Vec2 Hub, float Half_Width, int Step) {
    // The tyre is 1.3 pixels thick in both directions, also when the wheel is narrowed to a half
    // width of 3.4.
    const Vec2 outer{Half_Width, 6}, inner{Half_Width - 1.3f, 4.7f};
    const Picture disc = Sketch().oval(Hub, outer, 't').dressed(coat);
    const Picture hole = Sketch().oval(Hub, inner, '#').marks.edged(0);
    // Four spokes stand 90 degrees apart and a step turns them by 30, so the wheel looks the same
    // again after three steps.
    const Picture net = inks::dyed(Sketch().spokes(Hub, inner, 4, 10 + 30.f * Step, '#').marks, coat).edged(0);
    // The top byte is the opacity: the disc between the spokes is a faint white and the spokes are
    // stronger. The tyre comes last with its middle cut out, or it would hide both.
    return stacked({figure::filled(hole, 0x33FFFFFF), figure::filled(net, 0xC0F0F0F4), figure::cut(disc, hole)});
}

Picture wheels(const Coat& coat, View view, int Step) {
    if (view == View::side) return stacked({wheel(coat, {-9, 6}, 6, Step), wheel(coat, {9, 6}, 6, Step)});
    return stacked({wheel(coat, {-6, 6}, 3.4f, Step), wheel(coat, {8, 6}, 3.4f, Step)});
}

const char* const saddle = R"(
    kkkkkk
    .kkk..)";

Picture body(const Coat& coat, View view) {
    Sketch frame;
    // The strokes start at the rear hub, x -9 here and -6 in the other view, and meet at the crank
    // at (0, 6). Moving a wheel means moving these ends as well.
    if (view == View::side) {
        frame.line(-9, 6, 0, 6, 'D').line(-9, 6, -4, 11, 'd');
        frame.line(-3, 12, 0, 6, 'b').line(-3, 11, 6, 12, 'b').line(1, 6, 6, 11, 'b').line(0, 6, 5, 11, 'b');
        frame.line(6, 13, 8, 6, 'b').line(6, 14, 6, 16, 's');
        frame.put(drawing(saddle), -7, 13);
    } else {
        frame.line(-6, 6, 0, 6, 'D').line(-6, 6, -3, 11, 'd');
        frame.line(-3, 12, 0, 6, 'b').line(-3, 11, 5, 12, 'b').line(0, 6, 5, 11, 'b');
        frame.put(drawing(saddle), -6, 13);
    }
    return frame.dressed(coat);
}

// Handlebar and bell; from the front also the fork.
Picture cover(const Coat& coat, View view) {
    if (view == View::side) return Sketch().put(drawing("...s.\nkkkkk"), 5, 16).dressed(coat);
    Sketch front;
    front.line(6, 15, 6, 11, 'b').line(6, 11, 7, 6, 'b');
    return front.put(drawing("kk.......kk\n..sssssss.."), 1, 15).dressed(coat);
}

// The near pedal is where the rider's sole is: ahead, down, behind, up.
Picture pedals(const Coat& coat, View view, int Step) {
    constexpr struct { int x, y; } turns[] = {{2, -2}, {3, 0}, {0, -3}, {-3, 0}, {0, 2}};
    // Step must be 0 to 4. Step 2 gives (0, -3), so from the side the crank runs from (0, 6) down
    // to (0, 3) and the pedal covers x -1 to 1 there.
    const auto [x, y] = turns[Step];
    const int near = view == View::side ? 0 : -2;
    Sketch crank;
    crank.line(0, 6, near + x, 6 + y, 's').line(near + x - 1, 6 + y, near + x + 1, 6 + y, 'k');
    return crank.put(drawing("ss\nss"), -1, 5).dressed(coat);
}

Picture frame(int Coat_, int Number) {
    // The step means something else for each piece: a turn of wheels or pedals, the light of the
    // lamp, or the moment of the sound waves. Pieces that a bicycle lacks, such as fire, come out
    // as an empty picture.
    const auto [piece, view, step] = Frame::numbered(Number);
    const Coat coat = coat_of(paints[Coat_]);
    switch (piece) {
        case Piece::wheels: return wheels(coat, view, step);
        case Piece::body: return body(coat, view);
        case Piece::cover: return cover(coat, view);
        case Piece::pedals: return pedals(coat, view, step);
        case Piece::lamp:
            if (view == View::side) return Sketch().put(drawing(".hy\nhhy\n.hy"), 8, 12).dressed(lamp(step));
            return Sketch().put(drawing("hyh\nyyy\nhyh"), 6, 11).dressed(lamp(step));
        case Piece::sign: return sign(step);
        default: return {};
    }
}

Picture icon(int Coat_) {
    const auto of = [&](Piece piece, int step = 0) { return frame(Coat_, Frame{piece, View::side, step}.number()); };
    // Listed from back to front: the pedals go over the frame, and the handlebar over both.
    return stacked(
        {of(Piece::wheels), of(Piece::body), of(Piece::pedals), of(Piece::cover), of(Piece::lamp, vehicles::yellow)});
}

}  // namespace

void bicycles() { inks::species({"Bicycle", std::size(paints), frame, icon}); }

}  // namespace garage
