/*
 * Builds each painting from a short description: four frame colours, ten letters of background and
 * a subject. The recipe calls painting with a full name; painting strips the prefix and looks for
 * the entry whose word equals the rest, and framed lays down frame, background, subject and hanger
 * in that order. Each step covers part of the one before, so the order matters. Sizes follow from
 * the number of cells alone, and a new painting needs just an entry in the table.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// Paintings: a subject before bands of colour, in a moulded frame.
namespace {

struct Painting {
    // Compared whole with what follows the prefix of the name. It need not tell the subject:
    // _Van_Gogh is a lighthouse.
    std::string_view word;
    int cells;           // across; all are two high
    // Must hold four letters in this order, as framed picks them by index 0 to 3.
    const char* frame;   // its highlight, colour, shade and edge
    // Must hold ten letters, each for two rows, to fill the 20 rows inside the frame.
    const char* ground;  // bands of equal height, from the top
    // Stands before subject because designated initialisers have to follow the order of the
    // fields.
    bool half = false;   // only the left half of the subject is given
    const char* subject;
};

// clang-format off
constexpr Painting paintings[] = {
    // Tulips in a jug.
    {.word = "_Flower", .cells = 2, .frame = "lyYL", .ground = "qqqqqqqqwW", .subject = R"(
        .......y.y.y........
        .......yyyyY........
        .r.r.r.ylyyY..p.p.p.
        .rrrrR..yYY...ppppP.
        .rerrR...G....pkppP.
        ..rRR....G.....pPP..
        ...G..g..G..g..G....
        ....G.gg.G.gg.G.....
        .gg..G.g.G.g.G..gg..
        ..ggg.G.gGg.G.ggg...
        ....gg.GGGGGggg.....
        ......BBBBBBB.......
        .......#bbbB.BB.....
        ......#bbbbbB..B....
        ......#b#b#bB..B....
        ......bbbbbbBBB.....
        .......BBBBB........
        ....................)"},
    // An old sea captain.
    {.word = "_Uncle_Big", .cells = 2, .frame = "dwWD", .ground = "zzzzzjjbbB", .half = true, .subject = R"(
        .....#####
        ....######
        ....xxxxxy
        .....UUUUU
        ....UUUUUU
        ....xsffff
        ....xfxxff
        ....sffHff
        ....sfeffS
        ....xff###
        ....####xE
        ..UUx#####
        .UBBBx####
        UyyBBBx###
        UBBBBBBx##
        UBBUBBBBBx
        UBBUBBByBB
        UBBUBBBBBB)"},
    // A knight.
    {.word = "_Uncle_Hero", .cells = 2, .frame = "lyYL", .ground = "VVvvppooaa", .subject = R"(
        ..#......rrrr.......
        .#x.....rrRRRr......
        .#x....MMMM..Rr.....
        .#x...M##xxM..R.....
        .#x..M#xxxxmM.......
        .#x..MXXXXXXM.......
        .#x..MfHffHfM.......
        .#x..MffssffM.......
        .#x..MfccccfM.......
        .#x...MmmmmM.YYYYYY.
        yyyY.MM#xxmMYbbybbBY
        .cc.M#M#xxmMYbbybbBY
        .ffMxmM#xxmMYyyyyyyY
        .ffxmMMxxxmMYbbybbBY
        .YYMM.MccycM.YbybBY.
        ......MxmxmM..YyBY..
        ......MxMMmM...YY...)"},
    // A tent and a fire under the stars.
    {.word = "_Starry_Night", .cells = 2, .frame = "xmMX", .ground = "UUUUUBBBNN", .subject = R"(
        ..#.......l.......ll....
        .........lll.....ll.....
        ......#...l......ll...#.
        l................lll....
        .............#....lll...
        ....l...................
        .........#...........N..
        .#..............#....N..
        .......C............NGN.
        ......aoO...........NGN.
        .....aaooO.........NGGGN
        ....aaaoooO.........NGN.
        ...aaalloooO....o..NGGGN
        ..aaallllooOO..oyo...C..
        .aaaalyyloooOO.ylo...C..
        ...............cCc......
        ........................)"},
    // A cat in a bow tie.
    {.word = "_Mona_Lisa", .cells = 1, .frame = "lyYL", .ground = "TTTTTTTTQQ", .half = true, .subject = R"(
        .O...
        .ko..
        .kooO
        ooooo
        ogHoo
        oooo#
        #oo#p
        .o###
        ..rrR
        ..ro#
        .ooo#
        .Ooo#
        .oooo
        .OoOo
        .o#O#
        .....)"},
    // A parrot.
    {.word = "_Girl_Pearl", .cells = 1, .frame = "dwWD", .ground = "llllnnnngg", .subject = R"(
        ....rrr...
        ...rrr#r..
        ...rrrHyy.
        ...rrr#yY.
        ..rrrrr.Y.
        ..yyrrr...
        .yyyrrR...
        .ggyrrR...
        .bggrrR...
        .bbgrR....
        cBbcYcYccc
        .BBr....G.
        ..Rr...GG.
        ..Rb......
        ..Bb......
        ..B.......
        ..........)"},
    // A lighthouse.
    {.word = "_Van_Gogh", .cells = 1, .frame = "#xmM", .ground = "jjjzzzzbbB", .subject = R"(
        ....RR....
        l..RRRR..l
        lll.yy.lll
        l...yy...l
        ...XXXX...
        ....#x....
        ...rrrR...
        ...rrrR...
        ...###x...
        ...#B#x...
        ...rrrR...
        ..rrrrRR..
        ..####xx..
        ..##cc#x..
        #MmmmmmMM#
        MmmMMmMMXM
        #X##XXX##X)"},
    // A balloon over the fields.
    {.word = "_The_Scream", .cells = 1, .frame = "hcCH", .ground = "jjjjzzzzng", .half = true, .subject = R"(
        ...ry
        ..ryy
        .rr#y
        .rr#y
        .rr#y
        .Rr#y
        ..R#Y
        ...RY
        ...c.
        ...c.
        ...WW
        #..WW
        ##...
        .....
        .....
        G....
        GGG..
        .....)"},
};
// clang-format on

Marks framed(const Painting& painting) {
    // One cell gives a frame 16 wide from column 0; two cells give 32 - 2 = 30 from column 1, with
    // a blank column at either side. The frame covers rows 3 to 28 and leaves the three rows above
    // it for the hanger.
    const int left = painting.cells - 1, width = painting.cells * 16 - 2 * left, top = 3, height = 26;
    Marks made(painting.cells * 16, 32);
    // Fills the whole area with the shaded colour, then again with the lit one but a column and a
    // row smaller, so that shade is left along the right and the bottom. As the inside is filled
    // too, rings must be drawn from the outside in.
    const auto ring = [&](int inset, char lit, char shaded) {
        made.box(left + inset, top + inset, width - 2 * inset, height - 2 * inset, shaded);
        made.box(left + inset, top + inset, width - 2 * inset - 1, height - 2 * inset - 1, lit);
    };
    const char* tone = painting.frame;
    ring(0, tone[3], tone[3]);
    ring(1, tone[0], tone[2]);
    // Here the shade lies at the top and left and the plain colour opposite, the reverse of the
    // ring before, so the moulding seems to stand out between them.
    ring(2, tone[2], tone[1]);
    // Rows 0 and 1 take ground[0], and row 19, the last, takes ground[9].
    for (int y = 0; y < height - 6; ++y) made.box(left + 3, top + 3 + y, width - 6, 1, painting.ground[y / 2]);

    const Marks given(painting.subject), subject = painting.half ? given.completed() : given;
    // Puts the subject's last row on row 25, the lowest inside the frame: one of 18 rows starts at
    // 26 - 18 = 8. Inside there is room for 10 columns in one cell and 24 in two, by 20 rows; a
    // larger subject would run over the frame.
    const int middle = made.width / 2, y = top + height - 3 - subject.height;
    made.draw(subject, middle - subject.width / 2, y);
    // Three rows from row 0 end just above the frame, which starts at row 3.
    made.draw(Marks("..MM.. \n .c..c. \n c....c"), middle - 3, 0);
    return made;
}

Picture painting(std::string_view name) {
    name = after(name, "Tile_Home_Object_Painting");
    for (const Painting& one : paintings)
        if (name == one.word) return framed(one).cut();
    // A name with no entry gets an empty picture.
    return {};
}

}  // namespace

void home_paintings() { recipe("Tile_Home_Object_Painting", painting); }
