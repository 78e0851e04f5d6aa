#include "engine/picture.h"

// Beside who sits in a train: where it will go.
void player_arrow() {
    grid("Player_Arrow", R"(
        .....LL.....
        .....LlL....
        .....LllL...
        LLLLLLlylL..
        LlllllyyylL.
        LyyyyyyyyyYL
        LYYYYYyyyYL.
        LLLLLLYyYL..
        .....LYYL...
        .....LYL....
        .....LL.....)");

    // At the edge of the screen: where a guest is.
    grid("UI_Gameplay_Guest_Arrow", R"(
        HH...
        H#H..
        H##H.
        H#llH
        HlyH.
        HyH..
        HH...)");

    // The engine of the station, with its roof off and room for a driver.
    grid("Player_Train", R"(
        .................HHHHH..
        .................HxXXH..
        ..............Y...HXH...
        .............YlY..HXH...
        EE...........NNNNNNNNN..
        ErE.........NnnYnnnYnHH.
        ErEEEEEEEEEEEggYgggYgHly
        .NnnnnnnnnnnNggYgggYgHyY
        .NgggyyyygggNggYgggYgHH.
        .NGGGGGGGGGGNGGYGGGYGH..
        EEEEEEEEEEEEEEEEEEEEEEE.
        .HrrrH.HrrrH..HrH.HrHRrE
        .HrmmmmmmmmmmmmmmmmmHEEE
        ..HHH...HHH....H...H....)");
}
