/*
 * Puts a doll together from small stamps and cuts it in the colours of its uniform. nutcracker()
 * takes the name apart by trying each doll, uniform and frame, and hands the match to figure(),
 * which turns the frame into a few shifts of a pixel or two. Stamps cover one another in the order
 * they are drawn, so that order is part of the design. The stand is a separate drawing with its
 * own three layers.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// A nutcracker is a body, a head, a hat and perhaps something in his hands. Tint A is his coat, B his trousers.
// Wound up, he turns to one side and the other; at the far end he lifts a foot and drops his jaw.
namespace {

using namespace marks;
using P = struct _Palette;

// clang-format off
constexpr const char* body = R"(
    .LyyL0000LyyL.
    .3Y30y00y13Y3.
    .30300yy01313.
    .3030y00y1313.
    .303XXyyXX313.
    .m#3011112m#m.
    ..m33333333m..)";
// Both legs use this one stamp, in rows 23 to 27. Four rows stay empty below, as many as the stand
// has.
constexpr const char* leg = R"(
    8568
    8568
    XMXX
    XMXX
    XXXX)";
constexpr const char* head = R"(
    M#fffffs#M
    M#fffffs#M
    M#fffffs#M
    M#fffffsxM
    MxfffffsxM
    .MssssssM.)";
// Two faces side by side, parted by a space. The second has one more row, where the jaw is open,
// and serves for the far ends of the turn.
constexpr const char* face = R"(
    .X..X. .X..X.
    .B..B. .B..B.
    p.SS.p p.SS.p
    XXXXXX XXXXXX
    .E##E. .E##E.
    .x##x. .EHHE.
    .m##m. .E##E.
    ..mm.. .x##x.
    ...... ..mm..)";

// Hats are ten wide like the head. figure() places them by their height, so that the last row
// meets the head: this one of nine rows starts at row 1, the helmet of five at row 5.
constexpr const char* bearskin = R"(
    ..XXXXXX..
    .XMMXXXXX.
    XMMXXXXXXX
    XMXXXXXXXX
    XMXXlyXXXX
    XXXXyYXXXX
    XXXXXXXXXX
    XXXXXXXXXX
    YyyyyyyyYL)";
constexpr const char* crown = R"(
    ....ly....
    y..3yY3..y
    yL30yY13LY
    ly0lyyY1yY
    lylyyyyyyY
    LyryjjyryL
    LYYYYYYYYL)";
constexpr const char* shako = R"(
    ....##....
    ....#x....
    .333#x333.
    .300yY113.
    .300YL123.
    .3y0001y3.
    .30yyyY23.
    XXMMXXXXXX)";
constexpr const char* helmet = R"(
    ...AAAA...
    ..AaMMoA..
    .AaMl#MoA.
    .AaoMMoOA.
    AOOOOOOOOA)";

// As wide as the canvas; they begin so far below his chin.
constexpr struct Doll { std::string_view word; const char* hat; const char* holds = nullptr; int down = 0; } dolls[] = {
    {"_Big_Black_Hat", bearskin},
    {"_King_Standard", crown, R"(
        .ly.............
        .yY.............
        .rR.............
        .y..............
        .Y..............
        .y..............
        .Y..............
        .y..............
        .Y..............
        .##.............
        .Y..............
        .L..............)", -4},
    {"_King_Sword", crown, R"(
        ..............x.
        .............#m.
        .............#m.
        .............#m.
        .............#m.
        .............#m.
        .............#m.
        .............#m.
        .............#m.
        ............yyYY
        .............##.
        .............YL.)", -5},
    {"_Soldier_Standard", shako},
    {"_Soldier_Drum", shako, R"(
        ..D..........D..
        ...DD......DD...
        ...CCCCCCCCCC...
        ...C########C...
        ...CyyyyyyyYC...
        ...Cr#rr#rr#C...
        ...C#rr#rr#RC...
        ...CYYYYYYYLC...
        ....CCCCCCCC....)", 1},
    {"_Soldier_Trumpet", shako, R"(
        ...............L
        .............LLy
        ........Llllllyy
        .........LY#LLYY
        ..........YY...L)", -3},
    {"_Soldier_Saxphone", shako, R"(
        .......XL.......
        .......lyL......
        ......LlY.......
        ......LlY.LLLL..
        ......L#Y.LlyY..
        ......LlY.LyY...
        ......L#YLlyL...
        ......LlyyyYL...
        .......LYYYL....)", -1},
    {"_Miner", helmet, R"(
        ...........XXX..
        ..........XxxmX.
        ..........XXXDmX
        .............DXX
        .............D.X
        .............D..
        .............D..
        .............D..
        .............##.
        .............D..
        .............D..)", -3},
};

constexpr Color red = P::_red._2_75, blue = P::_blue.b._2_5, green = P::_green.b._3;
constexpr Drawing::Dye uniforms[] = {
    {"_Red", red, P::white}, {"_Blu", blue, P::white}, {"_Grn", green, P::white}, {"_Red_Blu", red, blue},
    {"_Red_Grn", red, green}, {"_Blu_Red", blue, red}, {"_Grn_Red", green, red},
    {"_Org", P::_orange.a._2_25, P::_brown.b._3},
};

// The stripes on its side show how it turns.
constexpr Drawing stand[] = {
    {.name = "Tile_Nutcracker_Doll_Stand", .layers = {{"_3", C}, {"_2", B}, {"_1", A}}, .height = 32, .rows = R"(
        .!000000000000!. .!000000000000!. .!000000000000!.
        .!550055005500!. .!055005500550!. .!500550055005!.
        .!661166116611!. .!166116611661!. .!611661166116!.
        !::::::::::::::! !::::::::::::::! !::::::::::::::!)"},
};
// clang-format on

Marks figure(const Doll& doll, int frame) {
    // Frames count from 1, and the caller offers just 1 to 5, so the table is never left. The doll
    // faces ahead, then goes to one side in two steps and to the other in two.
    constexpr int turns[] = {0, 1, 2, -1, -2}, chin = 16;
    const int turn = turns[frame - 1], side = (turn > 0) - (turn < 0);
    const bool far = std::abs(turn) == 2;
    Marks made(16, 32);
    // At a far end one leg rises by a pixel into the last row of the body. The body is drawn after
    // the legs and hides the overlap.
    made.draw(Marks(leg), 4, 23 - (turn == -2));
    made.draw(Marks(leg), 8, 23 - (turn == 2));
    made.draw(Marks(body), 1, chin);
    // The face slides by one or two pixels, but the head and hat follow by one and only at the far
    // ends, which makes the head seem to turn before it leans.
    const int nod = far ? side : 0;
    made.draw(Marks(head), 3 + nod, chin - 6);
    // The face comes after the head and the body because its beard hangs down over both, to row 18
    // with the jaw open.
    made.draw(Marks(face, far), 5 + turn, chin - 6);
    const Marks hat(doll.hat);
    made.draw(hat, 3 + nod, chin - 6 - hat.height);
    // Last, so that it lies in front of everything; it rises by a pixel along with the lifted
    // foot.
    if (doll.holds) made.draw(Marks(doll.holds), 0, chin + doll.down - far);
    return made;
}

Picture nutcracker(std::string_view name) {
    name = after(name, "Tile_Nutcracker_Doll");
    // The rest of the name must match in full, as in "_Miner_Org_2", so "_Red" is not taken for
    // "_Red_Blu" and the order of the tables doesn't matter. The test of the beginning also guards
    // substr, which throws when the doll's word is longer than the name.
    for (const Doll& doll : dolls)
        for (const auto& uniform : uniforms)
            for (int frame = 1; frame <= 5 && name.starts_with(doll.word); ++frame)
                if (name.substr(doll.word.size()) == uniform.word + ('_' + std::to_string(frame)))
                    return figure(doll, frame).cut(uniform);
    // The stand's name begins like a doll's and ends up here too, as do frames outside 1 to 5.
    return {};
}

}  // namespace

void christmas_nutcracker() {
    recipe("Tile_Nutcracker_Doll", nutcracker);
    drawings(stand);
}
