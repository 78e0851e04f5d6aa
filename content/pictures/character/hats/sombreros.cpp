/*
 * Assembles sombreros from a shared build, which gives the outline of cone and brim, and two tiles
 * that colour them. One helper places the parts, so a hat is just a name, a build, its patterns
 * and sometimes bobbles. Tiles one column wide make plain rings, wider ones make motifs that
 * repeat round the hat, and dots leave the tint as it is.
 */
#include "content/pictures/character/hats/hat.h"

// Sombreros: four builds, each under patterns that run round the cone and round the brim.
// clang-format off
namespace hats {
namespace {

struct Build {
    Shape cone, brim;
};

// The parameters cone and brim are patterns; the shapes are in build. rim is the row just above
// the brim: a brim of 4 rows gives 14, so the cone's foot is 16, two rows behind the brim, and its
// pattern ends at 13. The brim must follow the cone to hide that foot. A brim pattern should have
// as many rows as its brim: 4 for small and thin, 5 for large, 6 for thick.
void sombrero(const std::string& name, const Build& build, Shape cone, Shape brim, const Design& more = {}) {
    const int rim = 18 - static_cast<int>(build.brim.size());
    hat("Sombrero_" + name, Design{
        crown(rim + 2, build.cone),
        stripe(rim - 1, std::move(cone)),
        crown(18, build.brim),
        stripe(18, std::move(brim)),
        curl()} + more);
}

// The star is a placeholder that dyed replaces, while c stays. As a crown they hang alike in each
// view, on rows 20 to 22, at most 17 from the middle and so inside a brim of 22.
Design bobbles(char mark) {
    return {crown(22, dyed(half(R"(
        .c..c............
        **.**............
        **.**............)"), '*', mark)).flat()};
}

}  // namespace

void sombreros() {
    const Build small{lathe('1', {2, 3, 4, 5, 5, 6, 6, 7, 7}), lathe('1', {17, 17, 16, 13})};
    const Build large{lathe('1', {2, 4, 5, 5, 6, 6, 7, 7, 8, 8, 8, 9, 9}), lathe('1', {22, 22, 21, 19, 15})};
    const Build thick{lathe('1', {3, 5, 6, 7, 7, 8, 8, 8, 9, 9, 9}), lathe('1', {19, 20, 20, 20, 19, 16})};
    const Build thin{lathe('1', {2, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9}), lathe('1', {22, 22, 20, 16})};

    sombrero("Small", small, whole(R"(
        G
        r
        r)"), whole(R"(
        rrGG
        rrGG
        ....
        ....)"));
    sombrero("Large", large, whole(R"(
        r
        r
        .
        G
        G)"), whole(R"(
        r
        r
        .
        G
        .)"), bobbles('r'));
    sombrero("Triangles", large, whole(R"(
        rrrrr.
        .rrr..
        ..r...
        GGGGGG)"), whole(R"(
        RRRRRR
        rrrrr.
        .rrr..
        ..r..G
        ......)"));
    // The last gap in the brim's tile is as wide as the others, so the spots stay evenly spaced
    // where tiles meet.
    sombrero("Spots", large, whole(R"(
        rr....
        rr....
        ...bb.
        ...bb.)"), whole(R"(
        ............
        rr..GG..bb..
        rr..GG..bb..
        ............
        ............)"));

    sombrero("Thick", thick, whole(R"(
        2...
        ..2.
        cccc
        cccc)"), whole(R"(
        2222
        .2..
        ...2
        .2..
        ...2
        ....)"));
    sombrero("Thick_Red_Grey", thick, whole(R"(
        M
        r
        r
        M)"), whole(R"(
        rr
        rr
        Mx
        xM
        rr
        ..)"));
    sombrero("Thick_Flag", thick, whole(R"(
        G
        G
        #
        r
        r)"), whole(R"(
        G
        G
        #
        #
        r
        r)"));
    sombrero("Thick_Green_Spots", thick, whole(R"(
        rrrr
        ....
        .GG.
        .GG.
        rrrr)"), whole(R"(
        rrrrr
        .....
        .GG..
        .GG..
        .....
        rrrrr)"));

    sombrero("Thin_Colors", thin, whole(R"(
        p
        y
        t
        o
        b)"), whole(R"(
        pppyyytttooobbb
        pppyyytttooobbb
        pppyyytttooobbb
        ...............)"));
    sombrero("Thin_Flag", thin, whole(R"(
        GG##rr
        GG##rr
        GG##rr)"), whole(R"(
        GGG###rrr
        GGG###rrr
        .........
        .........)"), bobbles('G'));
    // The wave closes on itself: the pixel in the sixth column of the second row leads up to the
    // first two of the next tile. A change of the tile's width would break the line.
    sombrero("Wave", thin, whole(R"(
        66....
        ..6..6
        ...66.
        ......
        666666)"), whole(R"(
        66....
        ..6..6
        ...66.
        ......)"));
    sombrero("Wave_Spots", thin, whole(R"(
        .66...
        .66...
        ......
        y..y..
        .yy.yy)"), whole(R"(
        yy..6.
        ..y..y
        6..yy.
        ......)"), bobbles('6'));
    sombrero("Lines_Spots", thin, whole(R"(
        6666
        ....
        .66.
        ....
        GGGG)"), whole(R"(
        GGGG
        .66.
        .66.
        GGGG)"));
    sombrero("Lines_Studs", thin, whole(R"(
        666
        ...
        .6.
        ...
        666)"), whole(R"(
        666
        ...
        .6.
        ...)"), bobbles('6'));
    // The dots of one row stand half a tile from those of the next dotted row, which staggers them
    // evenly.
    sombrero("Dots", thin, whole(R"(
        .6..
        ....
        ...6
        ....
        .6..)"), whole(R"(
        ....
        6...
        ..6.
        ....)"));

    sombrero("Three_Colors", large, whole(R"(
        y
        y
        G
        G
        r)"), whole(R"(
        yyyy
        y.y.
        GGGG
        .r.r
        rrrr)"));
    // The brim takes the cone's colours in reverse, so r meets r at the joint; with one row fewer
    // it leaves out v.
    sombrero("Color_Lines", large, whole(R"(
        v
        b
        G
        y
        o
        r)"), whole(R"(
        r
        o
        y
        G
        b)"), bobbles('y'));
}

}  // namespace hats
