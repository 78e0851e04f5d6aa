#include "content/pictures/ui/ui.h"

// The marks over the player's head: small copies of the pad's buttons, in their colours. The direction is square, so
// that it is never taken for the jump.
void ui_hints() {
    grid("Gameplay_Guide_Direction_Up", R"(
        .CCCCCCC.
        CfffffffC
        CfffffffC
        CfffCfffC
        CffCCCffC
        CfCCCCCfC
        CfffffffC
        CfffffffC
        .CCCCCCC.)");
    grid("Gameplay_Guide_Jump", R"(
        ..NNNNN..
        .Ngg#ggN.
        Ngg###ggN
        Ng#####gN
        N#######N
        NGG###GGN
        NGG###GGN
        .NGGGGGN.
        ..NNNNN..)");
    grid("Gameplay_Guide_Acrion", R"(
        ..AAAAA..
        .AO#O#OA.
        AOO#O#O#A
        A#O#O#O#A
        A#O#####A
        AO######A
        AOO####OA
        .AOOOOOA.
        ..AAAAA..)");
    grid("Gameplay_Guide_And", R"(
        .CCC.
        CC#CC
        C###C
        CC#CC
        .CCC.)");
}
