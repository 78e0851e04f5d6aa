/*
 * Draws a board with its bases, cells and tokens, and a die shown in several poses. The board
 * pieces are flat shapes laid over one another. For the die, cube turns a pose into three Faces;
 * die_body paints them as solid sides, and die_face paints the pips of one number on one side.
 * Both ask the same cube and use the same picture size, so a face laid over a body of the same
 * pose fits it.
 */
#include <cmath>
#include <numbers>

#include "content/pictures/ui/toy.h"

// Ludo and its die. Coats run from light to dark.
namespace {

using namespace form;

// Four coats of its lines, then three of the frame.
Picture board(std::string_view) {
    constexpr float middle = 60;
    Picture made(120, 120);
    solid(made, box(0, 0, 120, 120, 5), {coat(4), coat(5), coat(6), coat(6, 150)}, {1, 1});
    fill(made, box(3, 3, 114, 114, 3), coat(6));
    fill(made, box(4, 4, 112, 112, 2), coat(0));
    fill(made, box(5, 5, 110, 110, 2), 0xFFFFF9E4);

    const auto cross = [](float half, float length) {
        return box(middle - half, middle - length, 2 * half, 2 * length, 3) |
               box(middle - length, middle - half, 2 * length, 2 * half, 3);
    };
    // Both crosses reach 56 from the middle but differ by one in half width, so the edge shows
    // along the arms and not across their ends.
    fill(made, cross(17, 56), coat(1));
    fill(made, cross(16, 56), 0xFFFFD98A);
    const Form track = box(49, 9, 22, 102) | box(9, 49, 102, 22);
    // The two bars are joined before the smaller pair is taken away. What remains is a line two
    // pixels wide round the whole cross, with nothing running through its centre.
    fill(made, track - (box(51, 11, 18, 98) | box(11, 51, 98, 18)), coat(2));
    fill(made, disc(middle, middle, 6.5f), coat(3));

    const Picture star = drawn(R"(
        ....LL....
        ...LlyL...
        LLLLlyLLLL
        LlllyyyyYL
        .LyyyyyYL.
        ..LyyyYL..
        .LyyYYyYL.
        .LyYLLYYL.
        .LLL..LLL.)");
    stamp(made, star, 55, 55);
    return made;
}

// Three coats of the rim, then those of its tokens.
Picture base(std::string_view) {
    Picture made(36, 36);
    solid(made, box(0, 0, 36, 36, 7), {coat(0), coat(0), coat(1), coat(2)}, {1, 2});
    fill(made, box(2, 2, 32, 31, 6), coat(4));
    fill(made, box(2, 2, 32, 31, 6) - box(2.5f, 3, 33, 32, 6), coat(3));
    fill(made, box(4, 4, 28, 27, 5), coat(1));
    fill(made, box(4, 5, 28, 26, 5), 0xFFFFFAEE);
    for (const float x : {11, 25})
        for (const float y : {13.5f, 27.5f}) fill(made, oval(x, y, 6, 3.2f), coat(3));
    return made;
}

Picture cell(std::string_view) {
    Picture made(10, 10);
    solid(made, disc(5, 5, 5), {coat(1), coat(0), coat(0), coat(1, 170)}, {1, 0});
    return made;
}

// It stands on the middle of its picture.
Picture token(std::string_view) {
    // The drawing fills 13 of the 18 rows; the empty rows below it bring the foot close to the
    // middle of the picture.
    const Picture shades = drawn(R"(
        ...3333...
        ..301113..
        .30#11123.
        .31111123.
        ..311223..
        ...3223...
        ..301123..
        ..301123..
        .30111223.
        3011111223
        3111112223
        .32222223.
        ..333333..)");
    const Picture key = drawn("0123");
    const std::uint32_t coats[] = {coat(0), coat(1), coat(2), coat(2, 105)};
    Picture made(10, 18);
    stamp(made, shades, 0, 0);
    // The digits serve as placeholders: key holds the colour that each one was drawn in, and that
    // colour is swapped for a coat. The swaps run one after another over the same pixels, so a
    // coat must not equal the colour of a later digit, or it is swapped again.
    for (int i = 0; i < 4; ++i) std::ranges::replace(made.pixels, key.get(i, 0), coats[i]);
    made.set(3, 2, ink('#'));
    return made;
}

Picture mat(std::string_view) {
    Picture made(42, 26);
    solid(made, oval(21, 12, 21, 12) | oval(21, 14, 21, 12), tones("dwWD"), {1, 3});
    fill(made, oval(21, 11.5f, 18, 9), ink('N'));
    fill(made, oval(21, 12.5f, 17, 8), ink('G'));
    return made;
}

Picture shadow(std::string_view) {
    Picture made(28, 14);
    fill(made, oval(14, 7, 14, 7), ink('~'));
    return made;
}

// ---- the die

constexpr int die_Size = 36;

// A face on the picture: its middle, and the ways from there to two of its edges.
struct Face {
    // u and v reach from the middle to the edges, so on the face both coordinates run from -1 to 1
    // and the corners are the four sums of plus or minus u and v.
    Vec2 middle, u, v;

    Vec2 at(float across, float along) const { return middle + u * across + v * along; }
    Form whole() const { return polygon({at(-1, -1), at(1, -1), at(1, 1), at(-1, 1)}); }
    Form pip(Vec2 place, float radius) const {
        // The face is copied into the Form, so the Form stays valid after the Face is gone.
        return {[*this, place, radius](float x, float y) {
            const Vec2 off = Vec2{x, y} - at(place.x, place.y);
            const float area = u.x * v.y - u.y * v.x;
            // Tests for a circle in the face's own coordinates, which shows as a slanted ellipse
            // on the picture. The two cross products are the coordinates along u and v times area;
            // scaling the radius by area instead saves the division.
            return std::hypot(off.x * v.y - off.y * v.x, u.x * off.y - u.y * off.x) <= radius * std::abs(area);
        }};
    }
};
struct Cube {
    Face top, left, right;
};

// Poses 4 and 5 show the result, so they are seen from higher up.
Cube cube(char pose) {
    // One entry for each pose from '1' to '7', in degrees; other characters would read outside the
    // table. turn spins the die about its upright axis, and a greater slope shows more of the top
    // and less of the sides.
    constexpr struct {
        float turn, slope;
    } poses[] = {{45, 48}, {35, 38}, {55, 38}, {38, 54}, {52, 54}, {28, 28}, {62, 62}};
    constexpr float half = 10, degree = std::numbers::pi_v<float> / 180;
    const float turn = poses[pose - '1'].turn * degree, slope = poses[pose - '1'].slope * degree;
    const Vec2 middle{die_Size / 2, die_Size / 2}, up{0, -half * std::cos(slope)};
    // The half edges of the cube, flattened onto the picture. In pose 1, with 45 and 48 degrees,
    // left is about (-7.1, 5.3) and up about (0, -6.7), so the top's middle lies near (18, 11.3).
    const Vec2 left = Vec2{-std::sin(turn), std::cos(turn) * std::sin(slope)} * half;
    const Vec2 right = Vec2{std::cos(turn), std::sin(turn) * std::sin(slope)} * half;
    return {{middle + up, left, right}, {middle + left, right, up}, {middle + right, left, up}};
}

// "_3"
Picture die_body(std::string_view pose) {
    const auto [top, left, right] = cube(pose[1]);
    // The disc trims the farthest corners, so the die looks rounded.
    const Form whole = (top.whole() | left.whole() | right.whole()).grown(1) & disc(die_Size / 2, die_Size / 2, 16.4f);
    Picture made(die_Size, die_Size);
    // Each side is cut to the shape less one pixel, so none can paint over the dark outline.
    const auto side = [&](const Form& part, std::uint32_t color) { fill(made, part & whole.grown(-1), color); };
    fill(made, whole, ink('X'));
    side(whole, 0xFFE9E6EE);
    // Shrinking the side by a pixel leaves the lighter colour beneath as an edge. The right side
    // gets a darker edge of its own, and the top comes last to cover whatever reaches into it.
    side(left.whole().grown(-1), 0xFFDAD6E2);
    side(right.whole().grown(1) - left.whole() - top.whole(), 0xFFC4BFD2);
    side(right.whole().grown(-1), 0xFFB3ADC4);
    side(top.whole(), ink('#'));
    return made;
}

// "_3_6_1_Top": the pose, the number, which way it lies if that matters, and the face.
Picture die_face(std::string_view name) {
    const Cube seen = cube(name[1]);
    const Face face = name.ends_with("Top") ? seen.top : name.ends_with("Left") ? seen.left : seen.right;
    const int number = name[3] - '0';
    // Without a turn in the name, the sixth character is the first letter of the face, which is
    // not '2' either, so the pips stay unturned.
    const bool turned = name[5] == '2';
    constexpr float off = 0.52f;
    Picture made(die_Size, die_Size);
    const auto pair = [&](Vec2 place) {
        // A quarter turn on the face. It shows for 2, 3 and 6; the other numbers look the same
        // both ways.
        if (turned) place = {-place.y, place.x};
        fill(made, face.pip(place, 0.21f) | face.pip(place * -1, 0.21f), 0xFF262038);
    };
    // One has a single larger pip. For 3 and 5 the pair at the centre falls on one spot and counts
    // as one. The rest adds up in pairs: 5 is the centre and both diagonals, 6 both diagonals and
    // the pair halfway along the sides.
    if (number == 1) fill(made, face.pip({}, 0.4f), ink('r'));
    else if (number % 2) pair({});
    if (number >= 2) pair({off, off});
    if (number >= 4) pair({off, -off});
    if (number == 6) pair({off, 0});
    return made;
}

}  // namespace

void ui_ludo() {
    toy("UI_Gameplay_Ludo_Board", board);
    toy("UI_Gameplay_Ludo_Base", base);
    toy("UI_Gameplay_Ludo_Cell", cell);
    toy("UI_Gameplay_Ludo_Token", token);
    toy("UI_Gameplay_Ludo_Mat", mat);
    toy("UI_Gameplay_Ludo_Shadow", shadow);
    toy("UI_Gameplay_Dice_Standard", die_body);
    toy("UI_Gameplay_Dice_Number", die_face);
    grid("UI_Gameplay_Ludo_Arrow", R"(
        ...#..
        ...##.
        ######
        ######
        ...##.
        ...#..)");
}
