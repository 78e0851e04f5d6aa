/*
 * Supplies windows in two ways: a table of finished grids, and a function that draws panes of 16
 * by 32 with a frame on the sides the name asks for. The Toggle entries of the table hold two
 * frames side by side, parted by a space. The first shows the window shut, and the second leaves
 * the opened part as '.', where nothing is painted. Both frames of an entry must keep the same
 * width and number of rows.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// Windows fill their cells, since they take the wallpaper's place. The sky shows through the glass.
namespace {

// clang-format off
constexpr Drawing windows[] = {
    {.name = "Tile_Home_Window_Window_Four_Square", .rows = R"(
        WWWWWWWWWWWWWWWW
        WddddddddddddddW
        WdWWWWWdwWWWWWwW
        WdW--#-dw---#-wW
        WdW-#--dw--#--wW
        WdW#---dw-----wW
        WdW----dw-----wW
        WdddddddddddddwW
        WdwwwwwdwwwwwwwW
        WdW---#dw-----wW
        WdW--#-dw---#-wW
        WdW----dw--#--wW
        WdW----dw-----wW
        dddddddddddddddd
        wwwwwwwwwwwwwwww
        DDDDDDDDDDDDDDDD)"},
    {.name = "Tile_Home_Window_Window_Four_Rectangle", .rows = R"(
        MMMMMMMMMMMMMMMM
        M##############M
        M#mmmmm#xmmmmmxM
        M#m--#-#x---#-xM
        M#m-#--#x--#--xM
        M#############xM
        M#mmmmm#xmmmmmxM
        M#m---##x-----xM
        M#m--#-#x----#xM
        M#m-#--#x---#-xM
        M#m#---#x--#--xM
        M#m----#x-----xM
        M#m----#x-----xM
        ################
        mmmmmmmmmmmmmmmm
        MMMMMMMMMMMMMMMM)"},
    {.name = "Tile_Window_Toggle_Vertical_Handle", .rows = R"(
        MMMMMMMMMMMMMMMM MMMMMMMMMMMMMMMM
        M##############M M##############M
        M#mmmmmmmmmmmmxM M#mmmmmmmmmmmmxM
        M#m---#-#-----xM M#mzzz#z#zzzzzxM
        M#m--#-#------xM M#mzz#z#zzzzzzxM
        M#m-#---------xM M#mz#zzzzzz#zzxM
        M#m-----------xM M#mzzzzzzz#zzzxM
        M#############xM M#####yyyy####xM
        M#mmmmmmmmmmmmxM M#MMMMYYYYMMMMxM
        M#m-------#---xM M#~...........xM
        M#m------#----xM M#~...........xM
        M#m-----------xM M#~...........xM
        M#xxxxyyyyxxxxxM M#~...........xM
        ######YYYY###### ################
        mmmmmmmmmmmmmmmm mmmmmmmmmmmmmmmm
        MMMMMMMMMMMMMMMM MMMMMMMMMMMMMMMM)"},
    {.name = "Tile_Window_Toggle_Vertical_Side", .rows = R"(
        DDDDDDDDDDDDDDDD DDDDDDDDDDDDDDDD
        DwwwwwwwwwwwwwwD DwwwwwwwwwwwwwwD
        DwWddddddddddWWD DwWddddddddddWWD
        DwWd--#-#---wWWD DwWdzz#z#zzzwWWD
        DwWd-#-#----wWWD DwWdz#z#zzzzwWWD
        DwWd#-------wWWD DwWd#zzzzz#zwWWD
        DwWd--------wWWD DwydzzzzzzzzwyWD
        DwWddddddddddWWD DwYddddddddddYWD
        DwWwwwwwwwwwwWWD DwWDDDDDDDDDDWWD
        DwWd------#-wWWD DwW~.........WWD
        Dwyd-----#--wyWD DwW~.........WWD
        DwYd--------wYWD DwW~.........WWD
        DwWwwwwwwwwwwWWD DwW~.........WWD
        dddddddddddddddd dddddddddddddddd
        wwwwwwwwwwwwwwww wwwwwwwwwwwwwwww
        DDDDDDDDDDDDDDDD DDDDDDDDDDDDDDDD)"},
    {.name = "Tile_Window_Toggle_Horizontal", .rows = R"(
        XXXXXXXXXXXXXXXX XXXXXXXXXXXXXXXX
        XxxxxxxxxxxxxxxX XxxxxxxxxxxxxxxX
        XxMMMMMxmMMMMMmX XxMMMMMxmMMMMMmX
        XxM--#-xm---#-mX XxMzz#zxm~....mX
        XxM-#--xm--#--mX XxMz#zzxm~....mX
        XxM#-#-xm-#---mX XxM#z#zxm~....mX
        XxM-#--xm-----mX XxMz#zzXm~....mX
        XxM----xm----XmX XxMzzzzXm~....mX
        XxM----xm----XmX XxMzzzzXm~....mX
        XxM----xm----XmX XxMzzzzxm~....mX
        XxM---#xm-----mX XxMzzz#xm~....mX
        XxM--#-xm--#--mX XxMzz#zxm~....mX
        XxM----xm-#---mX XxMzzzzxm~....mX
        XxxxxxxxxxxxxxxX XxxxxxxxxxxxxxxX
        XmmmmmmmmmmmmmmX XmmmmmmmmmmmmmmX
        XXXXXXXXXXXXXXXX XXXXXXXXXXXXXXXX)"},
    {.name = "Tile_Window_Toggle_Horizontal_Ninebox", .rows = R"(
        DDDDDDDDDDDDDDDD DDDDDDDDDDDDDDDD
        DddddddddddddddD DddddddddddddddD
        Dw#--w-#--w#--wD DwzwzwzdW~....wD
        Dw---w#---w---wD Dw#wzw#dW~....wD
        Dw---w----w---wD DwzwzwzdW~....wD
        DwddddddddddddwD DwddddddW~....wD
        Dw-#-w--#-w---wD DwzwzwzdW~....wD
        Dw#--w-#--w--ywD Dwzw#wzyW~....wD
        Dw---w----w--YwD DwzwzwzYW~....wD
        DwddddddddddddwD DwddddddW~....wD
        Dw---w---#w-#-wD DwzwzwzdW~....wD
        Dw---w--#-w#--wD Dw#wzwzdW~....wD
        Dw---w----w---wD DwzwzwzdW~....wD
        dddddddddddddddd dddddddddddddddd
        wwwwwwwwwwwwwwww wwwwwwwwwwwwwwww
        DDDDDDDDDDDDDDDD DDDDDDDDDDDDDDDD)"},
    {.name = "Tile_Window_Toggle_Pack_Size_1_2", .half = true, .rows = R"(
        WWWWWWWW WWWWWWWW
        Wddddddd Wddddddd
        WdwwwwWW WdwwwwWW
        WdwwW--- WdwwW---
        WdwW-#-d WdwW-#-d
        WdW-d--d WdW-d--d
        WdW--d-d WdW--d-d
        WdW---dd WdW---dd
        Wddddddd Wddddddd
        WwwwwwwW Wwwwwwww
        Wdddddww Wdd~~~~~
        Wd---#dW Wzdd....
        Wd--#-dW Wzzd....
        Wd-#--dW W#zd....
        Wd----dW Wzzd....
        WdddddwW Wddd....
        Wd----dW Wzzd....
        Wd--#-dW Wz#d....
        Wd-#--dW Wzzd....
        Wd----yW Wzzy....
        Wd----YW WzzY....
        WdddddwW Wddd....
        Wd----dW Wzzd....
        Wd---#dW W#zd....
        Wd--#-dW Wzzd....
        Wd----dW Wzzd....
        Wd----dW Wzdw....
        WdddddwW Wdw.....
        WwwwwwwW Ww......
        dddddddd dddddddd
        wwwwwwww wwwwwwww
        DDDDDDDD DDDDDDDD)"},
};
// clang-format on

Picture tall(std::string_view name) {
    const std::string_view words = after(name, "Tile_Window_Size_1_2");
    // A true flag means that the window goes on past that edge, so the frame is left out there.
    // _Joint sets both, _Joint_Right and _Joint_Bottom one each.
    const bool right = words == "_Joint" || words == "_Joint_Right",
               below = words == "_Joint" || words == "_Joint_Bottom";
    // _Single has to be named, because it leaves both flags false just as an unknown ending does.
    // Without this test any such ending would be drawn as a single window.
    if (!right && !below && words != "_Single") return {};
    Marks made(16, 32);
    // Glass goes over the whole canvas first and the frame is painted on top. On a joined side the
    // glass therefore runs right up to the seam.
    made.box(0, 0, 16, 32, '-');
    // The glints fall one column to the left with each row. This one runs from (10, 4) to (4, 10),
    // the next from (10, 7) to (7, 10) and the last from (12, 22) to (10, 24), all clear of the
    // frame.
    for (int i = 0; i < 7; ++i) made.set(10 - i, 4 + i, '#');
    for (int i = 0; i < 4; ++i) made.set(10 - i, 7 + i, '#');
    for (int i = 0; i < 3; ++i) made.set(12 - i, 22 + i, '#');
    // Left and top edges are drawn for all the variants, right and bottom ones only where the
    // window ends. Panes that join thus have one bar between them, which belongs to the pane on
    // the right or below.
    made.box(1, 0, 1, 32, 'x');
    made.box(0, 1, 16, 1, 'x');
    // Runs on to row 31 so that it meets the seam when the window continues below; otherwise the
    // outer frame covers its last mark. Being later than the x strips, it also takes the corner at
    // (14, 1).
    if (!right) made.box(14, 1, 1, 31, 'm');
    if (!below) made.box(1, 30, 15, 1, 'm');
    // The outer frame must come after the inner strips, since these start at row 0 and column 0
    // and would otherwise cut through it.
    made.box(0, 0, 1, 32, 'M');
    made.box(0, 0, 16, 1, 'M');
    if (!right) made.box(15, 0, 1, 32, 'M');
    if (!below) made.box(0, 31, 16, 1, 'M');
    return made.cut();
}

}  // namespace

void home_window() {
    drawings(windows);
    // The toggle window whose name ends in Size_1_2 comes from the table, as its name does not
    // begin with this prefix.
    recipe("Tile_Window_Size_1_2", tall);
}
