/*
 * Draws doors by name: their faces, their edges when closed, a dark archway and small fittings. A
 * request for a door goes to edge if the name has the word _Close and to face otherwise. face
 * finds the design in a table, has it painted as Marks, mostly with the chained calls of Leaf, and
 * cuts out the layer that the name ends in. The archway is computed pixel by pixel, and the
 * fittings are plain grids. Names that match nothing give an empty Picture.
 */
#include "content/pictures/blocks/pattern.h"

// The face of a door has its hinges on the left. Tint A is the leaf, tint C the handle.
namespace {

using P = struct _Palette;

// A blank door leaf with methods that paint on it and return it, so that calls can be chained;
// later calls cover earlier ones. It adds no fields to Marks, so nothing is lost when a Leaf is
// returned as plain Marks.
struct Leaf : Marks {
    // Each box covers part of the one before, so the order matters. What remains is an outline of
    // 4, a line of 0 along the top and left, a body of 1 and a line of 2 at the bottom, in row 30
    // of a leaf 32 high.
    explicit Leaf(int height = 32) : Marks(16, height) {
        box(0, 0, 16, height, '4');
        box(1, 1, 14, height - 2, '0');
        box(2, 2, 13, height - 3, '1');
        box(1, height - 2, 14, 1, '2');
    }
    Leaf& fill(int x, int y, int w, int h, char mark) {
        box(x, y, w, h, mark);
        return *this;
    }
    // The three fills leave 3 along the top and left, 0 along the right and bottom, and 2 inside.
    // That is the reverse of the leaf's own light edge, so the panel looks sunken.
    Leaf& panel(int x, int y, int w, int h) {
        return fill(x, y, w, h, '0').fill(x, y, w - 1, h - 1, '3').fill(x + 1, y + 1, w - 2, h - 2, '2');
    }
    // x, y, w and h are the glass alone; the frame lies one pixel outside them, so the caller has
    // to leave room for it.
    Leaf& pane(int x, int y, int w, int h) {
        fill(x - 1, y - 1, w + 2, h + 2, '3').fill(x, y, w, h, 'z').fill(x, y + h - 1, w, 1, 'j');
        // A glint running down to the left from the top row. h - 1 keeps it off the bottom row,
        // which is j: a pane 3 wide and 4 high gets 3 pixels, the last in its third row.
        for (int i = 0, n = std::min({w, h - 1, 4}); i < n; ++i) set(x + n - 1 - i, y + i, '#');
        return *this;
    }
    // Draws the seams between boards: every = 4 puts them at columns 4, 8 and 12. every must be
    // above 0, or the loop never ends.
    Leaf& boards(int every) {
        for (int x = every; x < 14; x += every) box(x, 1, 1, height - 2, '3');
        return *this;
    }
    Leaf& with(int x, int y, std::string_view rows) {
        draw(Marks(rows), x, y);
        return *this;
    }
    // The knob, lever and bar sit near the right edge, away from the hinges, and use marks of tint
    // C, so that face can cut them out as the _Handle layer.
    Leaf& knob() { return with(12, 18, "':\n;!"); }
    Leaf& lever() { return with(10, 17, "...;\n''':\n!!!;\n...!"); }
    Leaf& bar() { return with(12, 15, "'!\n'!\n:!\n:!\n:!\n;!"); }
    // For a door of one layer, where the handle has no colour of its own.
    Leaf& dark_Knob() { return with(12, 18, "34\n44"); }
};

// The rows drawn over the pane put body marks on its upper corners, which turns the square frame
// into an arch. The middle bar comes after them, as the pane would otherwise cover it.
Marks arched() {
    Leaf made;
    made.pane(4, 4, 8, 7).with(3, 3, "1113333111\n113....311\n13......31").fill(7, 4, 2, 7, '2');
    return made.panel(3, 14, 4, 14).panel(8, 14, 4, 14).bar();
}

Marks lattice() {
    Leaf made;
    // The steps of 5 down and 4 across are one more than the glass, so neighbouring panes share a
    // frame line, such as column 6 and row 8.
    for (const int y : {4, 9, 14, 19}) made.pane(3, y, 3, 4).pane(7, y, 3, 4);
    return made.panel(2, 25, 10, 4).bar();
}

Marks barn() {
    Leaf made;
    made.boards(4);
    // The brace slants from column 11 at row 8 to column 2 at row 23. It just fills the space
    // between the crossbars, which take rows 5 to 7 and 24 to 26.
    for (int y = 8; y < 24; ++y) made.with(11 - (y - 8) * 10 / 16, y, "3013");
    for (const int y : {5, 24}) made.fill(1, y, 14, 1, '0').fill(1, y + 1, 14, 1, '1').fill(1, y + 2, 14, 1, '4');
    return made.with(0, 5, "'''''.\n::|:::").with(0, 24, "'''''.\n::|:::").with(11, 16, ".'.\n'.:\n:.;\n.;.");
}

// A red diamond with a golden sign for luck, and a verse at each side.
Marks blessed() {
    Leaf made;
    made.panel(3, 22, 10, 7).with(1, 3, R"(
        ......rr......
        .....rrrr.....
        ....rrrrrr....
        ...ryryyyyr...
        ..ryyyrrrrrr..
        .rrryryyyyrrr.
        rrryyryrryrrrr
        RrryyryyyyrrrR
        .RrryryryyrrR.
        ..RryryyyyrR..
        ...RrrrrrrR...
        ....RrrrrR....
        .....RrrR.....
        ......RR......
        ......yy......
        ......YY......)");
    return made.with(12, 18, "xm\nmM");
}

Marks fire_exit() {
    Leaf made;
    made.with(3, 3, R"(
        GGGGGGGGGG
        GGGGG##GGG
        GG####GGGG
        G#GG####GG
        GGG##GGGGG
        GG#GG#GGGG
        G#GGG##GGG
        GGGGGGGGGG)");
    made.with(2, 17, "XeeeeeeeeeeX\nXrrrrrrrrrrX\nX3333333333X");
    // Slanting stripes two pixels wide. At row 27, columns 1 and 2 give 14 and are X, columns 3
    // and 4 give 15 and are y; each row down shifts the pattern one column to the left.
    for (int x = 1; x < 15; ++x)
        for (int y = 27; y < 30; ++y) made.set(x, y, (x + y) / 2 % 2 ? 'y' : 'X');
    return made;
}

Marks glazed() {
    Leaf made;
    made.fill(2, 2, 12, 27, '-');
    // Two parallel glints, from column 8, row 4 to column 3, row 9 and from column 10, row 6 to
    // column 5, row 11.
    for (int i = 0; i < 6; ++i) made.with(8 - i, 4 + i, "#").with(10 - i, 6 + i, "#");
    return made.with(11, 13, "xM\nxM\n#M\n#M\nxM\nxM\nxM\nmM").with(4, 23, "..#\n.#.\n#..");
}

Marks office() {
    Leaf made;
    made.pane(4, 4, 8, 7).with(5, 13, "yyyyyy\nYLYLLY").with(10, 17, "...M\nMMMM\n...M");
    for (const int y : {23, 25, 27}) made.fill(4, y, 8, 1, '3');
    return made;
}

// Iron bars with golden tips, higher towards the latch.
Marks gate(int height) {
    Marks made(16, height);
    for (int x = 3; x < 14; x += 3) {
        // Integer division gives the bars at 3, 6, 9 and 12 the tops 3, 2, 1 and 0 in a tall gate.
        // In a small one they all start at 0.
        const int top = height > 16 ? 4 - x / 3 : 0;
        made.box(x, top, 1, height - 1 - top, 'X');
        made.draw(Marks(".y.\nYyY"), x - 1, top);
    }
    for (const int y : {height / 4 + 1, height * 5 / 8, height - 4}) {
        // The three crossbars of a small gate would be at 5, 10 and 12, each two rows deep.
        // Without the one at 10 the lower two don't run together.
        if (height == 16 && y == 10) continue;
        made.box(0, y, 16, 1, 'M');
        made.box(0, y + 1, 16, 1, 'X');
    }
    for (const int x : {0, 15}) made.box(x, height / 8, 1, height, 'X');
    made.box(1, height / 8, 1, height, 'M');
    // The lock comes last because it lies over the bar at column 12 and, in a tall gate, over the
    // crossbar at row 20.
    made.draw(Marks("yyY\nyLY\nYYY"), 12, height * 5 / 8 - 2);
    return made;
}

// One door design. The name is the part after Tile_Door_, without the layer word.
struct Face {
    std::string_view name;
    // A plain function pointer, so the lambdas in the table capture nothing. Those that build a
    // Leaf state Marks as their result, since they would otherwise return a Leaf and not fit this
    // type.
    Marks (*draw)();
    Color own = {};  // of a door that the game does not tint
};
// clang-format off
constexpr Face faces[] = {
    {"Standard_A", []() -> Marks { return Leaf().panel(3, 3, 10, 13).panel(3, 22, 10, 7).dark_Knob(); }},
    {"Standard_B", []() -> Marks {
        Leaf made;
        for (const int y : {3, 12, 22}) made.panel(3, y, 4, 7).panel(8, y, 4, 7);
        return made.dark_Knob();
    }},
    {"Standard_C", []() -> Marks { return Leaf().fill(4, 1, 1, 30, '3').fill(6, 1, 1, 30, '3').bar(); }},
    {"Standard_D", []() -> Marks {
        return Leaf().panel(3, 3, 4, 14).panel(9, 3, 4, 14).panel(3, 21, 4, 8).panel(9, 21, 4, 8).knob();
    }},
    {"Standard_E", []() -> Marks {
        return Leaf().panel(3, 3, 10, 13).panel(3, 22, 10, 7).with(5, 6, "..yy..\n.yYYy.\n..LL..\n.y..y.\n.y..Y.\n..YY..")
            .with(12, 18, "ly\nYL").with(4, 18, "yyyyy\nYLLLY");
    }, P::_brown.b._3},
    {"Standard_F", []() -> Marks {
        Leaf made;
        // Each diamond is 7 rows high and the step is 8, which leaves one free row between them.
        for (const int y : {4, 12, 20}) made.with(3, y, "...03...\n..0113..\n.012213.\n01222213\n.312213.\n..3113..\n...33...");
        return made.with(12, 15, "yL\nlL\nyL\nyL\nyL\nYL");
    }, P::_brown.b._3},
    {"Glass_Window_A", []() -> Marks {
        // The two fills have to follow the pane: they divide its glass into four, each part 3 wide
        // and 4 high.
        return Leaf().pane(4, 4, 8, 9).fill(7, 4, 2, 9, '1').fill(4, 8, 8, 1, '1').panel(3, 22, 10, 7).lever();
    }},
    {"Glass_Window_B", []() -> Marks { return Leaf().pane(4, 4, 3, 23).bar(); }},
    {"Glass_Window_C", arched},
    {"Glass_Window_D", []() -> Marks {
        return Leaf().pane(6, 4, 4, 4).pane(6, 11, 4, 4).pane(6, 18, 4, 4).panel(3, 25, 10, 4).knob();
    }},
    {"Glass_Window_E", lattice},
    {"Wood", barn},
    {"Chinese_Bless", blessed, P::_brown.b._2},
    {"Color", []() -> Marks { return Leaf().panel(3, 3, 10, 6).panel(3, 10, 10, 6).panel(3, 22, 10, 7).knob(); }},
    {"Color_Glass_Window", []() -> Marks {
        return Leaf().with(4, 4, "..3333..\n.3z#zz3.\n3z#zzzz3\n3#zzzzz3\n3zzzzzz3\n3zzzzzj3\n.3jjjj3.\n..0000..")
            .panel(3, 22, 10, 7).lever();
    }},
    {"Office", office},
    {"Fire", fire_exit, P::_grey._15},
    {"Glass", glazed},
    {"Gate", [] { return gate(32); }},
    {"Small_Gate", [] { return gate(16); }},
    {"Small_Standard", []() -> Marks {
        return Leaf(16).boards(4).fill(1, 3, 14, 1, '3').fill(1, 12, 14, 1, '3').with(12, 7, "34\n44");
    }},
};
// clang-format on

Picture face(std::string_view name) {
    // The empty word stands for a name without a layer and takes the whole door. _Board and
    // _Border give the same marks, as both mean the leaf.
    constexpr Drawing::Layer layers[] = {
        {"", marks::all}, {"_Board", marks::A}, {"_Border", marks::A}, {"_Handle", marks::C}, {"_Glass", marks::fixed}};
    name = after(name, "Tile_Door_");
    for (const Face& door : faces)
        for (const auto& layer : layers)
            if (name.starts_with(door.name) && name.substr(door.name.size()) == layer.word)
                return door.draw().cut(layer.marks, door.own);
    return {};
}

// Seen edge-on: a top, rows that repeat, and a foot.
Picture edge(std::string_view name) {
    // The height is the full canvas height. The rows piece must have at least one row, since its
    // height is the step of the loop below.
    static constexpr struct {
        std::string_view name;
        int height;
        std::string_view top, rows, foot;
    } edges[] = {
        {"Tile_Door_Close_Door_Standard", 32, "444444\n400024", ".4024.\n.4124.", "444444"},
        {"Tile_Door_Close_Door_Light_Glass", 32, "4444\n4014", "3--3", "4124\n4444"},
        {"Tile_Door_Small_Standard_Close", 16, "4444\n4004", "4014\n4124", "4444"},
        {"Tile_Door_Gate_Close", 32, ".yy.\nylyY\n.YY.\nXMMX", ".MX.\n.MX.\n.MX.\n.MX.\n.MX.\n.MX.\nXMMX",
         "XMMX\nXXXX"},
        {"Tile_Door_Small_Gate_Close", 16, ".yy.\nylyY\n.YY.\nXMMX", ".MX.\n.MX.\n.MX.\n.MX.\nXMMX", "XMMX\nXXXX"},
    };
    for (const auto& door : edges) {
        if (door.name != name) continue;
        const Marks top(door.top), rows(door.rows), foot(door.foot);
        const int x = 8 - top.width / 2;
        Marks made(16, door.height);
        // The repeats run down to the bottom, so the foot has to be drawn after them. In the tall
        // gate the 7 rows land at 4, 11, 18 and 25, ending at row 31, and the foot then covers
        // rows 30 and 31.
        for (int y = top.height; y < door.height; y += rows.height) made.draw(rows, x, y);
        made.draw(top, x, 0);
        made.draw(foot, x, door.height - foot.height);
        return made.cut();
    }
    return {};
}

// The edge designs all have _Close in their names and the face designs don't, so this one word is
// enough to choose.
Picture door(std::string_view name) { return Name_Words{name}.has("_Close") ? edge(name) : face(name); }

// A dark way under an arch of stones, which fill the corners since it stands in place of a wall.
Picture dome(std::string_view name) {
    if (!name.ends_with("_Size_1_2") && !name.ends_with("_Size_2_2")) return {};
    // The arch is a half circle as wide as the picture, so its curve takes the top 8 rows at width
    // 16 and the top 16 at width 32.
    const int width = name.ends_with("_1_2") ? 16 : 32;
    const float radius = width / 2.f;
    return pattern(width, 32,
                   [&](int x, int y) {
                       // up stops at 0 below the curve, so there the distance is purely sideways
                       // and the arch goes on as two straight sides.
                       const float across = x + 0.5f - radius, up = std::max(radius - y - 0.5f, 0.f);
                       // depth counts inward from the outer edge of the arch. width / 16 is a
                       // whole number, so the stones are 2.5 or 3.5 deep.
                       const float depth = radius - std::hypot(across, up), rim = width / 16 + 1.5f;
                       if (depth < 0) return 'M';
                       // Inside the stones, a band 1.5 deep and the two bottom rows are X and the
                       // rest is 4.
                       if (depth > rim) return depth < rim + 1.5f || y > 29 ? 'X' : '4';
                       // In the curve the joints lie at equal angles, 3 stones at width 16 and 5
                       // at width 32. The odd number puts a stone, not a joint, at the very top.
                       // Multiplying by the radius turns the angle into pixels, so a joint is
                       // about 1.2 wide at the outer edge. In the straight sides a joint comes
                       // every 6 rows, at 19, 25 and 31.
                       const bool joint =
                           up > 0
                               ? std::abs(std::remainder(std::atan2(up, across), 3.1416f / (width / 8 + 1))) * radius <
                                     0.6f
                               : y % 6 == 1;
                       return joint ? 'M' : depth < 1.2f ? 'x' : 'm';
                   })
        .cut(marks::all, {0.25f, 0.27f, 0.33f});
}

// clang-format off
constexpr Drawing fittings[] = {
    {.name = "Tile_Door_Close_Handle_Standard_2", .height = 32, .lift = 11, .half = true, .rows = R"(
        30...
        012..
        33...)"},
    {.name = "Tile_Door_Close_Handle_Standard_4", .height = 32, .lift = 11, .half = true, .rows = R"(
        002..
        13...
        13...
        13...
        222..)"},
    {.name = "Tile_Door_Close_Handle_Light_4", .height = 32, .lift = 11, .half = true, .rows = R"(
        xmM..
        #M...
        xM...
        xM...
        xM...
        xM...
        mmM..)"},
    {.name = "Tile_Door_Bell", .layers = {{"_Back", marks::A}, {"_Front", marks::fixed}}, .lift = 2, .rows = R"(
        .33333333.
        3000LL0013
        300LlyL113
        30LlyyYL13
        30LlyyYL13
        3LyyyyYYL3
        30LLLLLL13
        3011LL1113
        3011111113
        301ReeR113
        301RrrR123
        3122RR2223
        .44444444.)"},
};
// clang-format on

}  // namespace

// The fittings also begin with Tile_Door_, but neither edge nor face has a design for them, so
// door gives an empty Picture for their names and their grids come from the table. A new design
// must not take one of those names.
void home_door() {
    recipe("Tile_Door_", door);
    recipe("Tile_Home_Door_Dark_Dome", dome, "Size #");
    drawings(fittings);
}
