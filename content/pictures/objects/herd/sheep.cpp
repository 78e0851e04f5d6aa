// A cloud on sticks. Inks: w wool, b face and legs, i inside of the ear, n nose, h hooves.
#include "content/pictures/objects/herd/beast.h"
// clang-format off

namespace herd {

// Nothing here depends on the coat: the pieces hold only marks, with `W` and `B` for wool and face
// in shade, so one `Beast` can serve every row of colours in `sheep`.
static Beast drawn_sheep() {
    // Designated initialisers must follow the order in which `Beast` declares its fields, so a new
    // entry goes where that order puts it.
    return {
        .animal = Animal::sheep,
        .trunk = piece(R"(
            .......www...wwww...www.......
            ......wwwww.wwwwww.wwwww......
            ...ww.wwwwwwwww**wwwwwww.ww...
            ..wwwwwwwwwwwwwwwwwwwwwwwwww..
            ..wwwwwwwwwWwwWwwwwwwwwwwwww..
            ...wwwwwwwwwWWwwwwwwwwwwwww...
            .wwwwWwwWwwwwwwwwwWwwWwwwwwww.
            wwwwwwWWwwwwwwwwwwwWWwwwwwwwww
            wwwwwwwwwwwwwwwwwwwwwwwwwwwwww
            wwwwwwwwwwwwWwwWwwwwwwwwwwwwww
            .wwwwwwwwwwwwWWwwwwwwwwwwwwww.
            ..wwwwWwwWwwwwwwwwwWwwWwwwww..
            .wwwwwwWWwwwwwwwwwwwWWwwwwwww.
            .wwwwwwwwwwwwwwwwwwwwwwwwwwww.
            ..WwwWWwwwwWWwwwwWWwwwwWWwwW..
            ...WW.WWwwWWWWwwWWWWwwWW.WW...
            .......WWWW..WWWW..WWWW.......)"),
        .head = piece(R"(
            .....ww..www....
            ...wwwwwwwwww...
            ..wwwwwwwwwwww..
            ..wwwwwwwwwwww..
            ...wwWwwWWwwW...
            ..bbbbWWbbWWbb..
            bbbbbbbbbbbbbb..
            biiibBbbb**bbbb.
            biibBbbbbbbbbbbn
            .bb.bbbbbbbbbbnn
            ....bb++bbbbbbbb
            ....bb++bbb=bbbb
            .....bbbbbbb==b.
            .......bbbbbbb..)"),
        .front = face(R"(
            .......ww.ww
            .....wwwwwww
            ....wwwwwwww
            ....wwwwwwww
            .....wwWwwWw
            ..bbbbWbWWbW
            bbbbBbbbbbbb
            biiiBbb**bbb
            .bbb.bbbbbbb
            .....bbbbbbb
            .....++bbbbn
            .....++bb=bb
            ......bbbb==
            .......bbbbb)"),
        .lap = piece(R"(
            .....**.........
            ................
            ....ww...www....
            ..wwwwwwwwwwww..
            .wwwwwwwwwwwwww.
            .wwwwwwwwwwwwww.
            ...WW..WWW..WW..)"),
        .back = 19, .hip = {-9, -10}, .shoulder = {6, -10}, .dock = {-16, -5},
        .legs = {.thigh = 3, .shin = 3, .fore = "bbbh", .hind = "bbbh", .stride = 3, .lift = 2.5f},
        .tail = {.stub = piece(R"(
            .ww..
            www**
            wwwww
            .www.)")},
        .eye = {17, 17}, .eye_Turned = {11, 15}, .eye_Grazing = {18, 8}, .grazing = 35, .flight = 1.5f,
        .icon = {.eye = {6, 17}, .back = 18, .length = 20, .belly = 2, .facing = false},
    };
}

// `coat` indexes the twelve rows directly, so it has to lie between 0 and 11.
Dress sheep(int coat) {
    // Built on the first call and kept until the program ends, so the text is parsed once, however
    // many coats are asked for.
    static const Beast beast = drawn_sheep();
    constexpr auto &b = P::_brown.b, &pink = P::_pink.a;
    constexpr Color white = P::white, pale = rgb(0xFFF0E2), black = P::_grey._75;
    // The position of a row is its coat number: coat 3 is `b._0` wool with a black face. A row put
    // in the middle would renumber those after it.
    static constexpr struct { Color wool, face; } rows[] = {
        {white, pale}, {white, black}, {b._0, white}, {b._0, black}, {b._1, white}, {b._1, black}, {b._2, white},
        {b._2, black}, {P::_grey._85, black}, {pink._1, white}, {pink._1, black}, {pink._1, pink._0},
    };
    const auto& row = rows[coat];
    // The rows use the same constant `black`, so this exact comparison holds. Another dark face
    // colour would not count as sooty, and would get the light ear and the brown hooves.
    const bool sooty = row.face == black;
    return {beast,
            {{'w', row.wool}, {'b', row.face}, {'i', sooty ? P::_pink.b._1 : pink._0_75}, {'n', P::_pink.b._1_25},
             {'h', sooty ? P::_grey._90 : P::_brown.a._3}},
            sooty};
}

}  // namespace herd
