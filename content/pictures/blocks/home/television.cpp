/*
 * Builds the pictures whose names start with Tile_Television, choosing each by the rest of the
 * name. Front screens are made as grids of 22 by 11 and pass through one placing step, while the
 * backs and the remote layer share the cut at the end. A name that fits no case gives an empty
 * picture. The remote's grid is used twice, in that layer and as a loose object.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// The screen is 22 by 11, at the same place in both sets.
namespace {

// The screen covers columns 5 to 26 and rows 1 to 11, between the two X strips of casing(); a new
// offset here needs new boxes there.
Picture on_screen(const Marks& shown) {
    Marks made(32, 16);
    made.draw(shown, 5, 1);
    return made.cut();
}

Marks casing() {
    Marks made(32, 16);
    made.box(4, 0, 24, 14, 'H');
    made.box(5, 0, 22, 1, 'X');
    made.box(5, 12, 22, 1, 'X');
    made.set(25, 12, 'r');
    made.box(15, 12, 2, 1, 'm');
    return made;
}

// clang-format off
constexpr const char* reader = R"(
    ..cccc.. ..cccc..
    .cccccc. .cccccc.
    .cffffc. .cffffc.
    .fHffHf. .fHffHf.
    .ffffff. .ffffff.
    ..fSSf.. ..fEEf..
    .BB##BB. .BB##BB.
    BBBrrBBB BBBrrBBB
    BBBrrBBB BBBrrBBB)";

// The weather, football, the markets, a voyage, a launch.
constexpr const char* stories[] = {R"(
    jjyjjjjjjjjj jyjyjjjjjjjj
    jyyyjjj##jjj jjyyjjjj##jj
    yylyyj####jj yylyyjj####j
    jyyyj######j jyyyjj######
    jjyjjjBjBjjj yjjjyjjjBjBj
    jjjjjjjBjBjj jjjjjjjBjBjj
    gggggggggggg gggggggggggg)", R"(
    zzzzzzzz#### zzzzzzzz####
    zzfzzzzz#m#m zzfzzzzz#m#m
    zrrrzzzz##m# zrrrzzzzH#m#
    ggrggggg#m#m ggrggggg#H#m
    gg#gg#Hg#ggg gg###ggg#ggg
    g#g#gH#ggggg g#gggggggggg
    GGGGGGGGGGGG GGGGGGGGGGGG)", R"(
    ############ #########rr#
    #########r## ########r#r#
    ####r###r### ####r##r####
    ###r#r#r#gg# ###r#rr##gg#
    #rr###rbb#g# #rr###bb#gg#
    ####yy#bb#g# ###yy#bb#gg#
    MMMMMMMMMMMM MMMMMMMMMMMM)", R"(
    aaaa#aaaaaaa aaaaa#aaaaaa
    aaaa##aaalla aaaaa##aalla
    aaaa###aalla aaaaa###alla
    ooooCooooooo oooooCoooooo
    bbRRRRRRbbbb bbbRRRRRRbbb
    bzbRRRRbbzbb bbzbRRRRbbzb
    BBBBBBBBBBBB BBBBBBBBBBBB)", R"(
    UUUUUrrUUUlU UlUUUrrUUUUU
    UlUUU##UUUUU UUUUU##UUUUU
    UUUUUj#UUUUU UUUUUj#UUUlU
    UUUUU##UUlUU UUUUU##UUUUU
    UUUUr##rUUUU UUlUr##rUUUU
    UUlUUyyUUUUU UUUUUooUUlUU
    UUUUUooUUUUU UUUUUyyUUUUU)"};

// At 2 pixels a unit, for the sake of its keys.
constexpr const char* remote = R"(
    ..HeeH..
    .HHHHHH.
    HMXXXXXH
    HrrXXggH
    HrrXXXXH
    HXXXXXXH
    HXX##XXH
    HX#jj#XH
    HX#jj#XH
    HXX##XXH
    HXXXXXXH
    HxXxXxXH
    HXXXXXXH
    HxXxXxXH
    HXXXXXXH
    HxXxXxXH
    HXXXXXXH
    HrgybXXH
    HXXXXXXH
    .HHHHHH.)";
// clang-format on

Marks news(int story, int frame) {
    // The reader takes columns 0 to 7 and the story columns 9 to 20, both above the strip that
    // starts at row 9.
    Marks made(22, 11);
    made.box(0, 0, 22, 9, 'u');
    made.draw(Marks(reader, frame), 0, 0);
    made.draw(Marks(stories[story], frame), 9, 1);
    made.box(0, 9, 22, 2, '#');
    made.box(0, 9, 4, 2, 'r');
    // Each fifth place stays a gap, and the second frame moves the gaps two to the left: 10, 15
    // and 20 become 8, 13 and 18.
    for (int x = 5; x < 22; ++x)
        if ((x + frame * 2) % 5) made.set(x, 10, 'M');
    return made;
}

Marks test_card() {
    Marks made(22, 11);
    for (int x = 0; x < 22; ++x) {
        // Integer division spreads the seven marks: column 3 gives 21 / 22 = 0, column 4 gives 28
        // / 22 = 1 and column 21 gives 6, the last index.
        made.box(x, 0, 1, 8, "#ytgprB"[x * 7 / 22]);
        made.box(x, 8, 1, 3, "HXMmx#"[x * 6 / 22]);
    }
    return made;
}

Marks dark_screen() {
    Marks made(22, 11);
    made.box(0, 0, 22, 11, '3');
    for (int y = 0; y < 11; ++y) {
        made.box(12 - y, y, 3, 1, '0');
        made.set(17 - y, y, '0');
    }
    return made;
}

Picture television(std::string_view name) {
    name = after(name, "Tile_Television");
    if (name == "_Front_Close") return on_screen(dark_screen());
    if (name == "_Front_Test_Card") return on_screen(test_card());
    // The length makes indexes 12 and 14 valid, and the digits are checked before news() uses them
    // to index. _Front_News_3_2 gives story 2, frame 1.
    if (name.starts_with("_Front_News_") && name.size() == 15) {
        const int story = name[12] - '1', frame = name[14] - '1';
        return story >= 0 && story < 5 && (frame == 0 || frame == 1) ? on_screen(news(story, frame)) : Picture{};
    }
    Marks made(32, 16);
    if (name == "_Back_Standard") {
        made = casing();
        made.box(14, 14, 4, 1, 'X');
        made.box(10, 15, 12, 1, 'H');
    } else if (name == "_Back_Hang") {
        made = casing();
        // These two strips are what shows of the casing's shape when it is moved one right and one
        // down.
        made.box(5, 14, 24, 1, '~');
        made.box(28, 1, 1, 13, '~');
    } else if (name == "_Middle_Remote_Left" || name == "_Middle_Remote_Left_Right") {
        made = Marks(64, 32);
        // Twenty rows from row 12 end exactly at the bottom of the canvas.
        made.draw(Marks(remote), 0, 12);
        if (name.ends_with("Right")) made.draw(Marks(remote), 56, 12);
    } else return {};
    return made.cut();
}

constexpr Drawing loose[] = {{.name = "Tile_Home_Object_Tv_Remote", .width = 32, .height = 32, .rows = remote}};

}  // namespace

void home_television() {
    recipe("Tile_Television", television);
    drawings(loose);
}
