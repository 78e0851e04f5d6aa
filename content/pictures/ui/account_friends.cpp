/*
 * Holds the signs for finding and keeping friends. The larger ones are taken from their strip as
 * they are, while round buttons are put together by round_button, which looks up size, tones and
 * sign in rounds and lays the sign on a ball. The signs for the buttons share the strips with the
 * others but have short names that serve only for this lookup.
 */
#include "content/pictures/ui/ui.h"

// The signs of the pages on which friends are found and kept.
namespace {

// clang-format off
constexpr Sign_Strip strips[] = {
    {"UI_Menu_Icon_Mute UI_Menu_Icon_Original_Name UI_Menu_Icon_Unblock UI_Menu_Icon_Send", R"(
        .DDDDDDDDD. ...ZZ...... .....DDDDD. ........DDD
        D000000000D ..ZzZ...... ....DxxmmMD ......DD00D
        D00rr0rr00D .ZzjZZZZ... ....DxDDDMD ....DD00m0D
        D000rrr000D ZzjjjjjjZ.. ....DxD.DMD ..DD000m0D.
        D000rrr000D .ZJjZZZjjZ. DDDDDDDDDDD DD0000m00D.
        D00rr0rr00D ..ZJZ..ZjJZ DllyyyyYD.. D0000m00D..
        DxxxxxxxxxD ...ZZ..ZjJZ DlyyDyyYD.. .DDDm000D..
        .DDxxDDDDD. .......ZjJZ DyyyDyyYD.. ...DM00D...
        ..DxD...... ..ZZZZZjJZ. DyyyDyyYD.. ...DMDxD...
        ..DD....... ..ZjjjJJZ.. DYYYYYYYD.. ...DD.D....
        ........... ..ZZZZZZ... DDDDDDDDD.. ...........)"},
    {"Glass Cross Bin", R"(
        ..###.... ......... ...###...
        .#...#... ......... #########
        #.....#.. ..#...#.. .........
        #.....#.. ...#.#... .#######.
        #.....#.. ....#.... .##.#.##.
        .#...##.. ...#.#... .##.#.##.
        ..######. ..#...#.. .##.#.##.
        ......### ......... .##.#.##.
        .......## ......... ..#####..)"},
};
// clang-format on

struct Round {
    std::string_view name, sign, tones;
    int size;
};

// Sizes are odd like the signs' 9 pixels, so the margins come out even on both sides: 4 for 17, 3
// for 15 and 1 for 11.
constexpr Round rounds[] = {
    {"UI_Network_Button_Search_On", "Glass", "gGGN", 17},
    {"UI_Network_Button_Search_Off", "Glass", "mmMM", 17},
    {"UI_Menu_Account_Friend_List_Close_1", "Cross", "wWWD", 11},
    {"UI_Menu_Account_Friend_List_Close_2", "Bin", "erRE", 15},
};

Picture round_button(std::string_view name) {
    const auto one = std::ranges::find(rounds, name, &Round::name);
    // A name must match in full, so one that merely begins like a button gives an empty picture.
    if (one == std::end(rounds)) return {};
    Picture made = ball(one->size, one->tones);
    made.draw(sign_in(strips, one->sign), (one->size - 9) / 2, (one->size - 9) / 2);
    return made;
}

}  // namespace

void ui_account_friends() {
    for (const char* name :
         {"UI_Menu_Icon_Mute", "UI_Menu_Icon_Original_Name", "UI_Menu_Icon_Unblock", "UI_Menu_Icon_Send"})
        recipe(name, [](std::string_view name) { return sign_in(strips, name); });
    // Both beginnings can share one painter, as it finds the button by its whole name.
    recipe("UI_Network_Button_Search_", round_button);
    recipe("UI_Menu_Account_Friend_List_Close_", round_button);
    grid("UI_Menu_Account_Reject", R"(
        .DDDDDDD.
        D#######D
        D#RR#RR#D
        D##RRR##D
        D##RRR##D
        D#RR#RR#D
        D#######D
        .DD#DDDD.
        ..DD.....)");
}
