/*
 * Draws the pictures of a game with a field of hexagonal ice cubes: cubes and cracks, the tray,
 * the penguin, its egg and shell, and a wheel with its hand. ui_penguin_trap hands the functions
 * to toy, and most of them choose a variant by a short text such as "_Blue" or "2". Shapes are
 * Forms, joined with | and cut with & and -, then painted from back to front, so the order of the
 * paint calls decides what covers what. hexagon and field share their measures, since the cubes
 * are meant to fill the opening of the platform.
 */
#include "content/pictures/ui/toy.h"

// The ice tray, seen from above and in front, its penguin and its wheel.
namespace {

using namespace form;

constexpr std::uint32_t deep = 0xFF0B2A55, night = 0xFF1B2440;
constexpr Tones snow{0xFFFFFFFF, 0xFFF0F8FF, 0xFFC4DDF2, 0xFF7FA6CC},
    glacier{0xFFB5ECFF, 0xFF45C0F5, 0xFF1E9BE0, 0xFF0F68AC};

// Flat above and below. At size 1 it is 20.4 wide and 14 high; field repeats these numbers, so
// change both together.
Form hexagon(float x, float y, float size = 1) {
    const float wide = 10.2f * size, narrow = 5.2f * size, high = 7 * size;
    return polygon({{x - wide, y},
                    {x - narrow, y - high},
                    {x + narrow, y - high},
                    {x + wide, y},
                    {x + narrow, y + high},
                    {x - narrow, y + high}});
}

// The middle of the picture is that of its top.
Picture cube(std::string_view color) {
    const Tones& ice = color == "_Blue" ? glacier : snow;
    Picture made(20, 30);
    // The top spans y 8 to 22 and its copy 15 to 29, which just fits the 30 rows. The box closes
    // the gap between them at the left and right corners.
    const Form top = hexagon(10, 15), wall = top.moved(0, 7) | box(0, 15, 20, 7);
    solid(made, wall, {ice.shade, ice.shade, mix(ice.shade, ice.edge, 0.5f), ice.edge}, {0, 1});
    fill(made, wall & box(15, 0, 5, 30), ice.edge);
    fill(made, wall.grown(-1) & box(0, 0, 5, 30), mix(ice.shade, ice.body, 0.5f));
    solid(made, top, ice, {1, 1});
    made.line(5, 15, 8, 11, ice.light);
    made.line(8, 15, 10, 12, ice.light);
    return made;
}

Picture crack(std::string_view step) {
    Picture made(20, 30);
    // A list needs at least one point: with none, at + 1 would already be past the end when it is
    // compared. A single point draws nothing.
    const auto run = [&](std::initializer_list<Vec2> points) {
        for (auto at = points.begin(); at + 1 != points.end(); ++at)
            made.line(at->x, at->y, at[1].x, at[1].y, 0xB0184C88);
    };
    run({{13, 9}, {11, 12}, {12, 14}, {9, 16}});
    // The second step keeps the first crack and adds branches that start on its points, so the
    // crack grows without jumping.
    if (step != "2") return made;
    run({{9, 16}, {6, 15}, {3, 17}});
    run({{9, 16}, {10, 19}, {8, 21}});
    run({{12, 14}, {16, 16}});
    return made;
}

// Where the cubes sit: a column of so many for every 15 units.
Form field(float x, float y) {
    // [=] copies x and y, because the Form is used after field has returned.
    return {[=](float at_x, float at_y) {
        // Neighbours differ by an odd number of cubes, which shifts them by half a cube and lets
        // the hexagons interlock without gaps. Keep that when changing the counts.
        constexpr int counts[] = {1, 4, 5, 6, 5, 6, 5, 4, 1};
        // The column whose middle is at or left of the point; only it and the next can hold the
        // point. For at_x = x + 20, floor(1.33) + 4 = 5, whose middle is 5 away, while that of
        // column 6 is 10 away. Far outside, the bounds below leave nothing to loop over.
        const int near = std::floor((at_x - x) / 15) + 4;
        for (int column = std::max(near, 0); column <= std::min(near + 1, 8); ++column) {
            const float half = 7 * counts[column], down = at_y - y + half;
            const float across = std::abs(at_x - x - 15 * (column - 4));
            // The distance from the cube's middle row narrows the half width from 10.2 there to
            // 5.2 at the flat edges, just as in hexagon.
            if (down > 0 && down < 2 * half && across < 10.2f - std::abs(std::fmod(down, 14.f) - 7) * 5 / 7)
                return true;
        }
        return false;
    }};
}

Picture platform(std::string_view part) {
    constexpr float x = 80, y = 52;
    Picture made(160, 114);
    const Form hole = field(x, y), rim = oval(x, y, 79, 50);
    if (part == "_Back") {
        fill(made, hole, ink('U'));
        // Cut with a copy 8 lower, so the upper 8 rows of the opening keep the wall's color and
        // show the thickness of the tray.
        const Form water = hole & hole.moved(0, 8);
        fill(made, water, deep);
        for (int i = 0; i < 60; ++i)
            fill(made, box(10 + i * 53 % 140, 14 + i * 29 % 80, 3 + i % 4, 1) & water, 0xFF17498A);
        return made;
    }
    const Tones plastic = tones("ubBU");
    for (const float leg : {-52, 52}) {
        solid(made, box(x + leg - 6, 80, 12, 28, 2), {ink('b'), ink('B'), ink('U'), night}, {2, 3});
        solid(made, box(x + leg - 9, 105, 18, 7, 3), plastic, {1, 2});
    }
    // The side is the rim moved down by 8. The box joins the two where they are widest, at x 1 and
    // 159.
    solid(made, (rim.moved(0, 8) | box(1, y, 158, 8)) - rim.grown(-1), {ink('B'), ink('B'), ink('U'), night}, {0, 3});
    solid(made, rim - hole, plastic, {2, 1});
    for (int i = -6; i <= 6; ++i) {  // icicles
        // at stays within 69 of x, less than the rim's 79, so the root is never of a negative
        // number. In the middle top is 52 + 50 - 1 = 101, the rim's lower edge.
        const float at = x + 11.5f * i, top = y + 50 * std::sqrt(1 - std::pow((at - x) / 79, 2.f)) - 1;
        const Form icicle = polygon(
            {{at - 3, top - 4}, {at + 3, top - 4}, {at + 2, top + 2}, {at, top + (i % 2 ? 6 : 9)}, {at - 2, top + 2}});
        fill(made, icicle - rim, snow.body);
        fill(made, (icicle - rim) & box(at, 0, 4, 114), snow.shade);
    }
    const Picture flake = drawn(R"(
        ...z...
        .z.#.z.
        ..###..
        z##.##z
        ..###..
        .z.#.z.
        ...z...)");
    for (const Vec2 at : {Vec2{-64, -17}, {64, -17}, {-64, 17}, {64, 17}, {0, -43}, {0, 43}})
        stamp(made, flake, x + at.x - 3.5f, y + at.y - 3.5f);
    return made;
}

// ---- the penguin

constexpr float middle = 19;
constexpr Tones plumage{0xFF5A6690, 0xFF363F66, 0xFF272E4E, 0xFF11152A},
    shell{0xFFFFFFFF, 0xFFFFF4D8, 0xFFE6CC9C, 0xFF8A6A3C};

Picture penguin(std::string_view pose) {
    // A final "2" is the second frame: it shuts the eyes of the calm penguin and lifts the
    // flippers of the scared one.
    const bool scared = pose.starts_with("End"), second = pose.ends_with("2");
    Picture made(38, 32);
    const Vec2 tip = !scared ? Vec2{6.5f, 24} : second ? Vec2{3, 10} : Vec2{3, 21};
    // The flippers come before the body, which covers their roots.
    solid(made, stroke({11, 18}, tip, 2.6f).paired(middle), plumage, {1, 1});
    solid(made,
          oval(middle, 12.5f, 10.5f, 9.5f) | oval(middle, 21, 11, 9) | stroke({middle, 4}, {middle + 2, 1.5f}, 1.5f),
          plumage, {1, 1});
    fill(made, oval(middle, 23.5f, 7.5f, 5.5f), ink('x'));
    fill(made, oval(middle, 22.5f, 7, 5.5f) | oval(middle - 4, 12.5f, 4.8f, 5.2f).paired(middle), ink('#'));
    solid(made, oval(middle - 5, 29.5f, 4, 2.5f).paired(middle), tones("aoOA"), {1, 0});
    fill(made, box(middle - 8, 15, 2, 1).paired(middle), ink('k'));
    if (scared) {
        const Form squeezed = stroke({middle - 6.5f, 9.5f}, {middle - 3, 11.5f}, 0.75f) |
                              stroke({middle - 6.5f, 13.5f}, {middle - 3, 11.5f}, 0.75f);
        fill(made, squeezed.paired(middle), ink('H'));
        solid(made, oval(middle, 16.5f, 3, 3), {ink('o'), ink('E'), ink('o'), ink('o')}, {0, 0});
        solid(made, disc(32, 6, 2.3f) | polygon({{30, 5}, {32, 0}, {34, 5}}), tones("#zzj"), {1, 0});
    } else {
        fill(made, (second ? box(middle - 6, 13, 4, 1) : box(middle - 6, 10, 3, 5, 1.2f)).paired(middle), ink('H'));
        if (!second) fill(made, box(middle - 5, 11, 1, 1) | box(middle + 4, 11, 1, 1), ink('#'));
        fill(made, polygon({{middle - 3, 14}, {middle + 3, 14}, {middle, 18}}), ink('O'));
        made.box(middle - 2, 14, 4, 1, ink('Y'));
    }
    solid(made, box(middle - 10, 18 + scared, 20, 4, 1.5f) | box(middle + 3, 20, 4, 7), tones("erRR"), {1, 0});
    return made;
}

Picture egg(std::string_view step) {
    Picture made(38, 32);
    const bool cracked = step == "2";
    const Form whole = cracked ? oval(middle, 21, 12.5f, 11)
                               : oval(middle, 21, 11, 11) | (oval(middle, 21, 11, 18) & box(0, 0, 38, 21));
    // This dome reaches up to y 5 and crowns the squat, cracked egg. In the whole egg the taller
    // dome, up to y 3, hides it.
    solid(made, whole | (oval(middle, 20, 11, 15) - box(0, 20, 38, 20)), shell, {2, 3});
    for (const Vec2 spot : {Vec2{15, 12}, {23, 16}, {14, 22}, {21, 25}}) fill(made, disc(spot.x, spot.y, 2), ink('j'));
    if (!cracked) return made;
    for (int i = 0; i < 5; ++i) made.line(9 + 4 * i, i % 2 ? 15 : 19, 13 + 4 * i, i % 2 ? 19 : 15, shell.edge);
    return made;
}

// Bits of shell that fly apart.
Picture pieces(std::string_view step) {
    Picture made(64, 56);
    // step must begin with a digit and must not be empty. "1" gives 11.5 and "4" gives 25, which
    // with a bit's own 4.5 still fits the 32 to each side.
    const float far = 7 + 4.5f * (step[0] - '0');
    for (int i = 0; i < 7; ++i) {
        // The ways run from -0.5 to 3.64, a fan from just below the right over the top to just
        // below the left. turn grows with far, so the bits also spin, by about 0.56 a step.
        const float way = -0.5f + i * 0.69f, turn = i + far / 8;
        const Vec2 at{32 + far * std::cos(way), 28 - far * 0.9f * std::sin(way)};
        const auto corner = [&](float angle) {
            return at + Vec2{std::cos(turn + angle), std::sin(turn + angle)} * 4.5f;
        };
        solid(made, polygon({corner(0), corner(1.6f), corner(2.9f), corner(4.4f)}), shell, {1, 0});
    }
    return made;
}

Picture shadow(std::string_view) {
    Picture made(20, 8);
    fill(made, oval(10, 4, 9, 4), deep);
    return made;
}

// ---- the wheel

// Its quarters say: a white cube, a blue one, one of each, none.
Picture wheel(std::string_view) {
    Picture made(44, 44);
    solid(made, disc(22, 22, 21.5f), tones("ubBU"), {1, 2});
    const Form face = disc(22, 22, 18);
    fill(made, face.grown(1), ink('U'));
    fill(made, face & box(0, 0, 22, 22), ink('r'));
    fill(made, face & box(22, 0, 22, 22), ink('y'));
    fill(made, face & box(0, 22, 22, 22), ink('g'));
    fill(made, face & box(22, 22, 22, 22), ink('p'));
    solid(made, hexagon(13.5f, 14, 0.58f), snow, {1, 1});
    solid(made, hexagon(30.5f, 14, 0.58f), glacier, {1, 1});
    solid(made, hexagon(11.5f, 27, 0.48f), snow, {1, 0});
    solid(made, hexagon(16.5f, 33, 0.48f), glacier, {1, 0});
    fill(made, stroke({27, 27}, {33, 33}, 1.3f) | stroke({33, 27}, {27, 33}, 1.3f), ink('#'));
    return made;
}

Picture hand(std::string_view) {
    // The shape ends at y 26, but 36 rows put the knob at (6, 18) in the middle of the picture, so
    // that turning the picture about its middle turns the hand about its knob.
    Picture made(12, 36);
    solid(made, polygon({{6, 0}, {11.5f, 9}, {8, 9}, {8, 26}, {4, 26}, {4, 9}, {0.5f, 9}}),
          {ink('#'), ink('#'), ink('x'), night}, {0, 0});
    solid(made, disc(6, 18, 4), {ink('l'), ink('Y'), ink('L'), night}, {1, 1});
    return made;
}

}  // namespace

void ui_penguin_trap() {
    toy("UI_Gameplay_Penguin_Trap_Ice_Cube", cube);
    toy("UI_Gameplay_Penguin_Trap_Crack_", crack);
    toy("UI_Gameplay_Penguin_Trap_Platform", platform);
    toy("UI_Gameplay_Penguin_Trap_Dinosaur_Main_", penguin);
    toy("UI_Gameplay_Penguin_Trap_Dinosaur_Main_Egg_", egg);
    toy("UI_Gameplay_Penguin_Trap_Dinosaur_Piece_", pieces);
    toy("UI_Gameplay_Penguin_Trap_Dinosaur_Shadow", shadow);
    toy("UI_Gameplay_Penguin_Trap_Wheel", wheel);
    toy("UI_Gameplay_Penguin_Trap_Hand", hand);
}
