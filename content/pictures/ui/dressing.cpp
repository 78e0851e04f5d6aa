/*
 * Supplies the icons of a wardrobe, its samples of feet and colours, and the stage for a figure.
 * The drawing functions receive the full picture name, strip the known prefix and suffix, and use
 * the rest to find rows of letters or a board. Feet and some colour samples come in two layers,
 * which share one canvas size so that they can be laid on each other at the same spot. The stage
 * is likewise split, into a wall and a frame with a floor.
 */
#include "content/pictures/character/kit.h"
#include "content/pictures/ui/ui.h"

// The wardrobe: its tabs and buttons, the stage of its figure, and the icons that are no pieces of the figure.
namespace {

// clang-format off
constexpr Sign_Strip tabs[] = {
    {"Face Head Hat Body", R"(
        ..DDDDDDD.. ..HHHHHHH.. ...IIIII... ..NNN.NNN..
        .DsssssssD. .HhhhcccCH. ..IivvvVI.. .NngNNNggN.
        DsssssssssD HhhccccccCH ..IivvvVI.. NnggggggggN
        DssHsssHssD HhcccccccCH ..IivvvVI.. NgggggggGGN
        DssHsssHssD HccHcccHcCH ..IvvvvVI.. .NNngggGNN.
        DppsssssppD HcHsHcHsHCH ..IyyyyYI.. ..NnlllGN..
        DssHsssHssD HcHssHssHCH IIIYYYYYIII ..NggggGN..
        DsssHHHsssD HcHsssssHCH IivvvvvvvVI ..NggggGN..
        DSsssssssSD HCHsssssHCH .IVVVVVVVI. ..NgggGGN..
        .DSSSSSSSD. .HHSSSSSHH. ..IIIIIII.. ..NGGGGGN..
        ..DDDDDDD.. ...DDDDD... ........... ..NNNNNNN..)"},
    {"Male Female Foot Hand", R"(
        ..UUU.UUU.. ...KK.KK... ........... ....D.D....
        .Ubb#U#bbU. ..KkpKppK.. .EEEEEE.... ..DDsDsD...
        Uubb#r#bbBU ..KkpppPK.. .E####E.... .DsDsDsDD..
        Uubb#r#bbBU ...KppPK... .EerrRE.... .DsDsDsDsD.
        UuUbbrbbUBU ...K###K... .Eerr#E.... .DsDsDsDsD.
        UbUbbRbbUBU ..KkpppPK.. .EerrREEE.. DDsssssssD.
        UsUbbbbBUsU .KkppppPPK. .Eerrr#rrE. DsDssssssD.
        .UUbbybBUU. .KkpppppPK. .ErrrrrrrRE DssssssSSD.
        ..UbbbbBU.. KkpppppppPK .ERRRRRRRRE .DsssssSD..
        ..UBBUBBU.. K#p#p#p#p#K .X########X ..DSSSSSD..
        ..UUU.UUU.. .KKKKKKKKK. ..XXXXXXXX. ...DDDDD...)"},
    {"Nature Food Drink Daily", R"(
        ...KK.KK... ........... .......RR.. .....Z.....
        ..KkkKkpK.. ...DDDDD... ......R.... ...ZZZZZ...
        ..KkpypPK.. .DDoo#ooDD. .ZZZZZRZZZ. .ZZzj#jjZZ.
        ...KyYyK... Daooo#oooOD .Z####R##Z. Zzzj###jjJZ
        ..KkpypPK.. Daooo#oooOD .ZaoooRoOZ. Zzjj###jjJZ
        ..KpPKPPK.. D#########D .Z#oooooOZ. ZZZZZZZZZZZ
        .N.KKNKK.N. Doooo#oooOD ..Z#oooOZ.. .....D.....
        NgN..N..NgN DOooo#ooOOD ..ZaoooOZ.. .....D.....
        NggN.N.NgGN DddOOOOOddD ..ZoooOOZ.. .....D.....
        .NGGNNNGGN. .DddddddwD. ..Z#####Z.. ..D..D.....
        ..NNNNNNN.. ..DDDDDDD.. ...ZZZZZ... ...DD......)"},
    {"Hit Other Color_Head Color_Body", R"(
        ........QQQ ..LL...LL.. ..DDDDDDD.. ....DDD....
        .......Q#qQ .LyyL.LyyL. .DffsssssD. ..DDsssDD..
        ......Q#qtQ ..LyyLyyL.. DffsssssssD .DfssssssD.
        .....Q#qtQ. EEEEEyEEEEE DfssssssssD DfsDsssDssD
        .LL.Q#qtQ.. EerrryrrrRE DsssssssssD DsDDsssDDsD
        .LyQ#qtQ... EEEEEYEEEEE DsssssssssD .D.DsssD.D.
        ..LyqtQ.... .EerryrrRE. DssssssssSD ...DsssD...
        ..DLyQ..... .ErrryrrRE. DssssssssSD ..DssSssD..
        .DwDLyL.... .ErrryrrRE. DSssssssSSD ..DsSDsSD..
        DwD..LL.... .ERRRYRRRE. .DSSSSSSSD. ..DSSDSSD..
        DD......... .EEEEEEEEE. ..DDDDDDD.. ..DDD.DDD..)"},
    {"Color_Hair Color_Eyeball Color_Eyelid", R"(
        ..AAAAAAA.. ........... .V..V.V..V.
        .AlllyyyYA. ...HHHHH... ..VVVVVVV..
        AllyyyyyyYA .HH#ZZZ#HH. .VvvvvvvvV.
        AlyyyyyyyYA H##ZjjjZ##H VvvVVVVVvvV
        AyyAyyyAyYA H#Zj#HjjZ#H VVV##H##VVV
        AyAsAyAsAYA H#ZjHHHjZ#H H###HHH###H
        AyAssAssAYA H#ZjjHjJZ#H H###HHH###H
        AyAsssssAYA H##ZJJJZ##H .H###H###H.
        AYAsssssAYA .HH#ZZZ#HH. ..HH###HH..
        .AASSSSSAA. ...HHHHH... ....HHH....
        ...DDDDD... ........... ...........)"},
    {"Color_Nose Color_Mouth", R"(
        ....DD..... ...........
        ...DfsD.... ...........
        ...DfsD.... ..EEE.EEE..
        ...DfssD... .EerrErrRE.
        ..DfsssD... EerrrrrrrRE
        ..DfssssD.. EEE#####EEE
        .DfssppssD. ErrEEEEErRE
        DfsspkppssD .ErreerrRE.
        DsDsppppDSD ..ERRRRRE..
        .DDDSSSDDD. ...EEEEE...
        ....DDD.... ...........)"},
};

// The names are parted by spaces and stand in the order of the columns, so a new name needs a new
// piece in each of the rows. They are bare names, and the prefix must be gone before the lookup.
constexpr Sign_Strip buttons[] = {
    {"Fitting_Room Folder Dice", R"(
        DDDDDDDDDDD ........... .XXXXXXXXX.
        DyyyyyyyyYD .AAAA...... X#########X
        EerREDEerRE AYYYYAAAAA. X#HH###HH#X
        EerREzEerRE AY#######YA X#HH###HH#X
        EerEzz#ErRE AAAAAAAAAAA X####r####X
        EeREz#zErRE AllllllllyA X###rrr###X
        EyEz#zzzEyE AlyyyyyyyYA X####r####X
        EeREzzzErRE AlyyyyyyyYA X#HH###HH#X
        EerEzzjErRE AyyyyyyyyYA X#HH###HH#X
        EerEjjjErRE AYYYYYYYYYA XxxxxxxxxxX
        EEEEDDDEEEE .AAAAAAAAA. .XXXXXXXXX.)"},
};

// The figure's greys: each is outlined, and tinted by the game. What has letters keeps its colour, in a second layer.
constexpr struct {
    // The name is what stands between the prefix and the layer's suffix. In the rows, digits are
    // the greys, while letters and '#' are the fixed colours. Pieces may differ in size, since the
    // canvas is derived from the rows.
    std::string_view name, rows;
} feet[] = {
    {"Barefoot", R"(
        ..01111...........
        ..01111...........
        ..01111...........
        ..01111...........
        ..011111..........
        .01111111.........
        .011111111000.....
        0111111111111000..
        01111111111131310.
        111111221111313131
        .2222....22222222.)"},
    {"Shoes", R"(
        .000.....00.........
        01113333011.........
        0111111111#0........
        0111111111110.......
        01112221111#1000....
        011211121111111100..
        1112111211111111110.
        11112221111111111111
        22222222222222222222
        ####################
        xxxxxx..xxxxxxxxxxx.)"},
    {"Boots", R"(
        ##########........
        #########x........
        2222222222........
        .01111112.........
        .01111112.........
        .01111112.........
        .01111112.........
        .01111112.........
        .01111112.........
        .011111111........
        .01111111110000...
        01111111111111100.
        011111111111111111
        111111111111111111
        222222222222222222
        WWWWW..WWWWWWWWWWW)"},
    {"Geta", R"(
        .........00110......
        .......001111110....
        .....0011....2111...
        ....0111......2111..
        ...1112.........11..
        dddddddddddddddddddd
        wwwwwwwwwwwwwwwwwwww
        WWWWWWWWWWWWWWWWWWWW
        ...wwW........wwW...
        ...wwW........wwW...
        ...wwW........wwW...
        ...WWW........WWW...)"},
    {"Large_Barefoot", R"(
        ..011111..................
        ..011111..................
        ..011111..................
        ..011111..................
        ..0111111.................
        .011111111.........0000...
        .0111111111000000.011110..
        01111111111111111011111110
        01111111111111111111131131
        11111111111111111111311311
        11111112211111111111311311
        .22222....222222222222222.)"},
    {"Large", R"(
        .000....00................
        0111333011................
        011111111#0......000000...
        01111111111....0011##1110.
        0111111111#10001111#111111
        01111111111111111111111111
        01111111111111111111111111
        11111111111111111111111111
        11111111111111111111111112
        22222222222222222222222222
        ##########################
        xxxxxx...xxxxxxxxxxxxxxxx.)"},
};

// Halves of what is shown of a colour, on a head of 20 by 18, and how far down each begins.
constexpr struct {
    std::string_view name;
    // Counted from the top row of the skull: 5 puts the eyeball on row 6 + 5 = 11 of the canvas.
    int y;
    // This is the left half, whose last column meets its mirror image. Dots at the end thus become
    // a gap: the eyeball's two leave 4 pixels between the eyes, and the pupil ends in two as well,
    // to stay in line with it.
    std::string_view rows;
} features[] = {
    {"Eyeball", 5, R"(
        .111...
        1#011..
        10011..
        11111..
        11111..
        11111..
        21112..
        .222...)"},
    {"Eyelid", 4, R"(
        ..1111..
        .111111.
        11111111
        11111111
        11....11
        11....11
        21....12
        .211112.
        ..2222..)"},
    {"Pupil", 8, R"(
        ####..
        #11#..
        #11#..)"},
    {"Nose", 5, R"(
        ...11
        ..100
        ..100
        .1111
        11111
        11111
        12311
        .2222)"},
    {"Mouth", 7, R"(
        ...111.
        .110011
        1111111
        3333333
        .111111
        ..21100
        ...2222)"},
};

// A left half too: 12 columns make 24, which is two more on each side than the head.
constexpr std::string_view hair = R"(
    ......111111
    ....11111111
    ...111000111
    ..1100011111
    .11001111111
    .11111111111
    111111111111
    111111111111
    11111211111.
    11112.2111..
    1112...22...
    1112........
    1112........
    1112........
    1112........
    1112........
    .112........
    ..22........)";

// A left half of 10 columns, for a trunk of 20. It has one outlined layer and no lit one.
constexpr std::string_view trunk = R"(
    ........11
    ....000011
    ..00111111
    .011111111
    0111211111
    111.211111
    111.211111
    22..211111
    ....211111
    ....211111
    ....211111
    ....211112
    ....21111.
    ....21111.
    ....21111.
    ...222222.)";
// clang-format on

Picture foot(std::string_view name) {
    figure::take(name, "UI_Dressing_Slot_Foot_");
    // The suffix chooses the layer, and what is left is the piece:
    // "UI_Dressing_Slot_Foot_Large_Barefoot_1" gives "Large_Barefoot" with fixed false. Without
    // "_2" it is the first layer, whether "_1" is there or not, so the result of the next call is
    // not needed.
    const bool fixed = figure::take_end(name, "_2");
    figure::take_end(name, "_1");
    for (const auto& one : feet) {
        // Whole names are compared, so "Large" does not catch "Large_Barefoot".
        if (one.name != name) continue;
        std::string rows(one.rows);
        // The greys are blanked, so just the letters and '#' remain. Dots take up the same room,
        // so the layer keeps its size even where nothing is left, as with "Barefoot".
        if (fixed)
            std::ranges::replace_if(
                rows, [](char mark) { return mark >= '0' && mark <= '4'; }, '.');
        const Picture shape = figure::flat(rows);
        // The second layer gets an empty margin of one pixel on each side where the first has its
        // outline, so both have the same size and their pixels coincide.
        return fixed ? figure::placed(shape, shape.width + 2, shape.height + 2, 1, 1) : figure::outlined(shape);
    }
    return {};
}

Picture skull() {
    Picture made(20, 18);
    // Circles of radius 6 in the four corners reach exactly to the edges, as 14 + 6 = 20 and 12 +
    // 6 = 18. The two boxes then fill the cross between them, which makes a rectangle with round
    // corners.
    for (const float x : {6.f, 14.f})
        for (const float y : {6.f, 12.f}) made.ellipse(x, y, 6, 6, figure::shine);
    made.box(6, 0, 8, 18, figure::shine);
    made.box(0, 6, 20, 6, figure::shine);
    return made;
}

// All lie on one canvas. Of two layers the front one is the lit part.
Picture swatch(std::string_view name) {
    using namespace figure;
    take(name, "UI_Dressing_Slot_Color_");
    // The six rows above the head leave room for the hair, which begins up to three rows higher.
    // The width of 28 holds the hair with its outline, 24 + 2 = 26.
    constexpr int canvas = 28, top = 6;
    const auto at = [](const Picture& part, int y) {
        // Half of the spare width goes to the left. The shapes have even widths, since halves are
        // mirrored, so nothing is lost in the division and the layers stay centred on each other.
        return placed(part, canvas, canvas, (canvas - part.width) / 2, y);
    };
    // What remains is the overlap of the shape with a copy of itself moved one pixel right and one
    // up. The rim at the left and below is thus left to the back layer, which shows there as
    // shade.
    const auto lit = [](const Picture& shape) { return clipped(shape, slid(shape, 1, -1)); };
    // The outline adds a row above the shape, so the back layer starts one row higher than the
    // front one: 5 against 6 for the head, and 3 against 4 for the hair. Changing one of a pair
    // without the other would shift the light on the shape.
    if (name == "Head_Back") return at(outlined(skull()), top - 1);
    if (name == "Head_Front") return lit(at(skull(), top));
    if (name == "Hair_Back") return at(outlined(half(hair)), top - 3);
    if (name == "Hair_Front") return lit(at(half(hair), top - 2));
    if (name == "Body") return at(outlined(half(trunk)), top);
    // Features get neither outline nor lit layer, so their rows go straight to their place below
    // the skull's top.
    for (const auto& one : features)
        if (one.name == name) return at(half(one.rows), top + one.y);
    return {};
}

// "UI_Dressing_Stage_48x60": its wall, which the game tints, or its frame and floor.
Picture stage(std::string_view name) {
    // The ending has to go first, because the size is read from the last underscore on:
    // "UI_Dressing_Stage_48x60_Wall" leads to "UI_Board_48x60". Left in place, "_Wall" itself
    // would be taken for the size.
    const bool wall = figure::take_end(name, "_Wall");
    const Picture board = picture(picture_id("UI_Board" + std::string(name.substr(name.rfind('_')))));
    // The floor begins 11 rows above the bottom, so at row 49 for a height of 60.
    const int width = board.width, height = board.height, floor = height - 11;
    if (!board) return {};
    Picture made = wall ? Picture(width, height) : board;
    if (wall) {
        // The wall runs on below the floor line, where the floor of the other picture can cover
        // it.
        made.box(3, 3, width - 6, height - 6, grey(226));
        // Two ellipses, the smaller and brighter one on top, make a glow that grows with the
        // board. At 48 by 60 the outer one has its centre at (24, 31) and radii of 20 and 25.2.
        made.ellipse(width / 2.f, floor - height * 0.3f, width / 2.f - 4, height * 0.42f, grey(240));
        made.ellipse(width / 2.f, floor - height * 0.28f, width / 2.f - 9, height * 0.32f, grey(255));
        made.box(3, 3, width - 6, 2, grey(196));
        return made;
    }
    // The box of value 0 clears the board's middle, so that the wall can show through, and leaves
    // a line of one pixel around it. Both boxes end on the row above the floor, so the line is
    // open below.
    made.box(2, 2, width - 4, floor - 2, ink('D'));
    made.box(3, 3, width - 6, floor - 3, 0);
    made.box(2, floor, width - 4, 7, ink('D'));
    // The fill starts on the same row as the dark box but is one row shorter and narrower on both
    // sides, which leaves an outline at the sides and below. The top row gets a line of its own
    // next.
    made.box(3, floor, width - 6, 6, ink('d'));
    made.box(3, floor, width - 6, 1, ink('W'));
    made.ellipse(width / 2.f, floor + 3.5f, width * 0.3f, 2, ink('w'));
    return made;
}

}  // namespace

void ui_dressing() {
    recipe("UI_Menu_Icon_Dressing_", [](std::string_view name) {
        figure::take(name, "UI_Menu_Icon_Dressing_");
        return sign_in(tabs, name);
    });
    // These are registered one by one, since the bare prefix "UI_Menu_Icon_" would also fit icons
    // that are not in this strip, such as "UI_Menu_Icon_Candy".
    for (const char* name : {"UI_Menu_Icon_Fitting_Room", "UI_Menu_Icon_Folder", "UI_Menu_Icon_Dice"})
        recipe(name, [](std::string_view name) {
            figure::take(name, "UI_Menu_Icon_");
            return sign_in(buttons, name);
        });
    recipe("UI_Dressing_Slot_Foot_", foot);
    recipe("UI_Dressing_Slot_Color_", swatch);
    recipe("UI_Dressing_Stage_", stage);
    grid("UI_Menu_Color_Badge", R"(
        .DDDD.
        DrryyD
        DrryyD
        DjjggD
        DjjggD
        .DDDD.)");
}
