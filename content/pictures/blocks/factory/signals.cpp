/*
 * Provides triggers, explosives, buttons and switches as drawings in rows, and paints bulbs and
 * wires by rule from the words in their names. Where rows hold two blocks side by side, these are
 * two states of one thing, such as a button out and pressed. Plates and caps are separate drawings
 * with separate colour tables, so a cap of one colour can lie on a plate of another. The painters
 * put marks on a cell first and give them colours or a direction last, and factory_signals hands
 * on both kinds.
 */
#include "content/pictures/blocks/pattern.h"

namespace {

using P = struct _Palette;
// Endings of a name and the colour each stands for. Three drawings share this table, the backs of
// the factory button, the button switch and the pull switch, so a row added or changed here
// reaches all of them.
constexpr Drawing::Dye plates[] = {
    {"_White", P::white},
    {"_Orange_B", P::_orange.b._2},
    {"_Brown_A_Light", P::_brown.a._1_25},
    {"_Brown_B_Light", P::_brown.b._1_25},
    {"_Black", P::_grey._75},
};
// Shared by the add and subtract buttons and the front of the pull switch. The red and green
// buttons with their own drawings take no dye: their letter marks have fixed colours, and their
// sign changes between the two states.
constexpr Drawing::Dye caps[] = {{"_Red", P::_red._2_25}, {"_Green_B", P::_green.b._2_5}, {"_Blue_B", P::_blue.b._2}};
// Used by the label of the explosive only; its digits take the dye, while the H strokes of the
// lettering keep their colour.
constexpr Drawing::Dye labels[] = {{"_White", P::white}, {"_Yellow", P::_yellow._2}};

// clang-format off
constexpr Drawing signals[] = {
    {.name = "Tile_Trigger", .rows = R"(
        ..EE............ ............NN..
        .EerE........... ...........NngN.
        .ErRE........... ...........NgGN.
        ..EExM.......... ..........MxNN..
        ....MxM......... .........MxM....
        .....MxM........ ........MxM.....
        ......XXXX...... ......XXXX......
        .....Xx#xmX..... .....Xx#xmX.....
        ....XxxXXmmX.... ....XxxXXmmX....
        ..XXXXXXXXXXXX.. ..XXXXXXXXXXXX..
        ..XyyHHyyHHyyX.. ..XyyHHyyHHyyX..
        ..XXXXXXXXXXXX.. ..XXXXXXXXXXXX..)"},
    {.name = "Tile_Tnt_Trigger", .rows = R"(
        .DDDDDDDDDD. ............
        .DddwwwwwWD. ............
        .DDDDxMDDDD. ............
        .....xM..... ............
        .....xM..... .DDDDDDDDDD.
        .....xM..... .DddwwwwwWD.
        ....XmMX.... .DDDDxMDDDD.
        EEEEEEEEEEEE EEEEEEEEEEEE
        EeeeeeeeeerE EeeeeeeeeerE
        ErrrrrlyrrRE Errrrr##rrRE
        ErrrrlyrrrRE Errrr##rrrRE
        ErrrlyyyrrRE Errr####rrRE
        ErrrrryrrrRE Errrrr#rrrRE
        ErrrryrrrrRE Errrr#rrrrRE
        EEEEEEEEEEEE EEEEEEEEEEEE)"},
    {.name = "Tile_Tnt_Explosive_Standard", .rows = R"(
        .EEXXEEEEEEXXEE.
        EeeMXeeeeeeMXedE
        ErrMXrrrrrrMXrwE
        ERRXXRRRRRRXXRWE
        .EEXXEEEEEEXXEE.
        EeeMXeeeeeeMXedE
        ErrMXrrrrrrMXrwE
        ErrMXrrrrrrMXrwE
        ErrMXrrrrrrMXrwE
        ErrMXrrrrrrMXrwE
        ERRXXRRRRRRXXRWE
        .EEXXEEEEEEXXEE.
        EeeMXeeeeeeMXedE
        ErrMXrrrrrrMXrwE
        ERRXXRRRRRRXXRWE
        .EEXXEEEEEEXXEE.)"},
    {.name = "Tile_Tnt_Explosive_Middle", .dyes = labels, .lift = 5, .rows = R"(
        .000000000000.
        0HHH1H11H1HHH2
        01H11HH1H11H12
        01H11H1HH11H12
        01H11H11H11H12
        .222222222222.)"},
    {.name = "Tile_Factory_Button_Back", .dyes = plates, .lift = 2, .half = true, .rows = R"(
        .44444 .44444
        400000 400000
        431111 431111
        411111 411111
        411111 411111
        411111 411111
        411111 411111
        411111 411111
        411111 411111
        411111 411111
        432222 432222
        .44444 .44444)"},
    // A cap sinks by a pixel, and its sign lights up.
    {.name = "Tile_Factory_Button_Front_Green_B", .lift = 4, .half = true, .rows = R"(
        ..NN ....
        .Nnn ..NN
        Nng# .NGG
        Ngg# NGGl
        Ngg# NGGl
        NGgg NGGl
        .NGG .NGG
        ..NN ..NN)"},
    {.name = "Tile_Factory_Button_Front_Red", .lift = 4, .half = true, .rows = R"(
        ..EE ....
        .Eee ..EE
        Eer# .ERl
        Er#r ERlR
        Er#r ERlR
        ERr# ERRl
        .ERR .ERR
        ..EE ..EE)"},
    {.name = "Tile_Factory_Button_Front_Add", .dyes = caps, .lift = 3, .half = true, .rows = R"(
        .444 ....
        4000 .444
        411# 4333
        41## 422l
        41## 42ll
        411# 42ll
        4111 422l
        4333 4222
        .444 .444)"},
    {.name = "Tile_Factory_Button_Front_Subtract", .dyes = caps, .lift = 3, .half = true, .rows = R"(
        .444 ....
        4000 .444
        4111 4333
        41## 4222
        41## 42ll
        4111 42ll
        4111 4222
        4333 4222
        .444 .444)"},
    {.name = "Tile_Button_Switch_Back", .dyes = plates, .lift = 2, .half = true, .rows = R"(
        .4444
        40000
        41444
        41444
        41444
        41444
        41444
        41444
        41444
        41444
        42222
        .4444)"},
    {.name = "Tile_Button_Switch_Front", .lift = 5, .rows = R"(
        ####
        0000
        0000
        1111
        3333
        3333
        3333)"},
    {.name = "Tile_Factory_Switch_Pull_Back", .dyes = plates, .lift = 1, .half = true, .rows = R"(
        .44444 .44444
        400000 400000
        413X11 413X11
        411X11 411X11
        411x11 411X11
        411x11 411X1n
        41MmM1 41MmMg
        41MMM3 41MMMg
        411X13 411x11
        411X11 411x11
        411X11 411X11
        413X11 413X11
        422222 422222
        .44444 .44444)"},
    {.name = "Tile_Factory_Switch_Pull_Front", .dyes = caps, .lift = 6, .half = true, .rows = R"(
        .4444
        40000
        42222
        .4444)"},
};

// The bulb as it stands on a floor, 8 marks wide and 10 high. The other directions are made from
// it by turning the finished picture, so it has to be drawn upright.
const char* const standing_Bulb = R"(
    ..7777..
    .700117.
    70#11117
    70166117
    71166167
    .716167.
    ..7117..
    ..MxmM..
    ..MmMM..
    .XXXXXX.)";
// clang-format on

Picture bulb(std::string_view whole) {
    const Name_Words name{whole};
    const bool yellow = name.has("_Yellow"), off = name.has("_Grey");
    Marks marks;
    // Four columns stay free on either side, as 4 + 8 + 4 = 16, and the foot ends on the lowest
    // row, as 6 + 10 = 16. After a flip or a turn the foot therefore still touches the edge of the
    // cell.
    marks.draw(Marks(standing_Bulb), 4, 6);
    // Two colours go with each kind. Yellow is asked for first, then grey, and a name with neither
    // word gets white with a pale blue.
    const Picture made = marks.cut(marks::all,
                                   yellow ? P::_yellow._0_75
                                   : off  ? P::_grey._40
                                          : P::white,
                                   yellow ? P::_orange.b._1_5
                                   : off  ? P::_grey._60
                                          : P::_blue.a._0_25);
    // Standing is what remains when neither _Top nor _Left is found, so _Bottom needs no test of
    // its own.
    return name.has("_Top") ? made.flipped() : name.has("_Left") ? made.turned() : made;
}

// Red and blue run beside each other, so that both show in one cell.
Picture wire(std::string_view whole) {
    const Name_Words name{whole};
    const Neighbours to = joined_sides(whole);
    const bool red = name.has("_Red");
    const int at = red ? 5 : 9;
    Marks made;
    for (int strand = 0; strand < 2; ++strand) {
        const char mark = (red ? "rR" : "bB")[strand];
        if (to.top) made.box(at + strand, 0, 1, at, mark);
        if (to.bottom) made.box(at + strand, at, 1, 16, mark);
        if (to.left) made.box(0, at + strand, at, 1, mark);
        if (to.right) made.box(at, at + strand, 16, 1, mark);
    }
    // Drawn last, to cover the place where the strands meet. It is 4 wide and starts one before
    // the strands, so red fills 4 to 7 and blue 8 to 11, side by side without overlap. A wire with
    // no joined side shows this piece alone.
    made.draw(Marks(red ? ".RR.\nRlyR\nRyYR\n.RR." : ".BB.\nB#xB\nBxmB\n.BB."), at - 1, at - 1);
    return made.cut();
}

}  // namespace

void factory_signals() {
    drawings(signals);
    recipe("Tile_Bulb", bulb, "Bottom Top Left White Yellow Grey");
    recipe("Tile_Wire", wire, "Red Blue Single Middle Top Bottom Left Right");
}
