/*
 * Draws the buttons and slots of the world menu from strips, and paints a small landscape for each
 * kind of ground. `preview` picks the country and the tones of the land from words in the name,
 * then works column by column from the far hills through the lake to the soil, and plants trees
 * last. `geology` cuts its strip out of that same landscape.
 */
#include <cmath>

#include "content/pictures/blocks/nature/nature.h"
#include "content/pictures/ui/ui.h"

// The world menu: its buttons, the numbered slots that outfits have too, and a glimpse of each world that can be made.
namespace {

// clang-format off
constexpr Sign_Strip buttons[] = {
    {"UI_Menu_Icon_World UI_Menu_Icon_Data_Down UI_Menu_Icon_Data_Up UI_Menu_Icon_Trash_Can", R"(
        ...NNN..... ....NNN.... .....Z..... ....XXX....
        ..NnggN..LL ....NnN.... ....ZzZ.... XXXXxxxXXXX
        .NnggggN.Ly ..NNNgNNN.. ...ZzjjZ... X#xxxxxxxmX
        .NgggGGN... ..NngggGN.. ..ZzjjjJZ.. XXXXXXXXXXX
        ..NNDNN.... ...NggGN... ..ZZZjZZZ.. .XxxxxxxmX.
        .NNNDNNNNN. DD..NGN..DD DD..ZjZ..DD .XxMxMxMmX.
        NnnnnnnnngN DwD..N..DwD DwD.ZZZ.DwD .XxMxMxMmX.
        NgWggWgWggN DwDDDDDDDwD DwDDDDDDDwD .XxMxMxMmX.
        .DwwwwwwWD. DdddddddddD DdddddddddD .XxMxMxMmX.
        ..DwwWwWD.. DwwwwwwwwWD DwwwwwwwwWD .XmmmmmmmX.
        ...DDDDD... DDDDDDDDDDD DDDDDDDDDDD ..XXXXXXX..)"},
};

// Drawers.
constexpr Sign_Strip slots[] = {
    {"UI_Menu_Data_Slot_On UI_Menu_Data_Slot_Off UI_Menu_Data_Slot_Add", R"(
        .HHHHHHHHHHH. .wwwwwwwwwww. .NNNNNNNNNNN.
        HwwwwwwwwwwWH wsssssssssssw NnnnnnnnnnngN
        HwDDDDDDDDDWH wsfffffffffsw NngggggggggGN
        HwDDDDDDDDDWH wsfffffffffsw NngggggggggGN
        HwDDDDDDDDDWH wsfffffffffsw Nnggg###gggGN
        HwDDDDDDDDDWH wsfffffffffsw Nnggg###gggGN
        HwDDDDDDDDDWH wsfffffffffsw Nng#######gGN
        HwDDDDDDDDDWH wsfffffffffsw Nng#######gGN
        HwDDDDDDDDDWH wsfffffffffsw Nng#######gGN
        HwDDDDDDDDDWH wsfffffffffsw NngGG###GGgGN
        HwWWWWWWWWWWH wsssssssssssw Nnggg###gggGN
        HwWWlyyyYWWWH wssswwwwwsssw NngggGGGgggGN
        HwWWDDDDDWWWH wsssssssssssw NngggggggggGN
        HWWWWWWWWWWWH wsssssssssssw NGGGGGGGGGGGN
        .HHHHHHHHHHH. .wwwwwwwwwww. .NNNNNNNNNNN.)"},
};

// What a ground brings with it: the tones of its leaves, of its lake, and of its far hills.
constexpr struct Country {
    // Leaves run from the lightest tone to the darkest. The lake has its surface first, then
    // shallow and deep water.
    std::string_view word, leaves, lake;
    std::uint32_t far;
} countries[] = {
    {"_Grass_Light", "kpPK", "zjJ", 0xFF8ADBB8}, {"_Grass_Dark", "ngGN", "zjJ", 0xFF58B898},
    {"_Stone",       "kpPK", "zjJ", 0xFF88B8B0}, {"_Desert",     "ngGN", "qtT", 0xFFE8D8A0},
    {"_Snow",        "##zj", "zjJ", 0xFFC8ECFA}, {"_Volcano",    "erRE", "yoO", 0xFF9A4420},
};
// clang-format on

constexpr int size = 96, horizon = 64;  // pixels, two in a unit

// A cosine bump: full height at the middle, half of it at half the reach, 0 from the reach on.
// hump(28, 12, 32, 20) is 10.
int hump(int x, int middle, int reach, int height) {
    const float off = std::min(std::abs(x - middle) / static_cast<float>(reach), 1.f);
    return std::lround(height * (1 + std::cos(off * 3.1416f)) / 2);
}

// The foot is the row of the ground, and the tree is twice the radius high. The trunk comes first,
// so that the crown hides its upper end.
void tree(Picture& on, int x, int foot, int radius, std::string_view leaves) {
    const int top = foot - 2 * radius;
    on.box(x - 2, top, 4, foot - top + 1, ink('D'));
    on.box(x - 1, top, 2, foot - top + 1, ink('W'));
    for (int tone = 3; tone >= 0; --tone) {
        // From dark to light each layer is smaller, and the two lightest also move up, which
        // leaves the dark tones showing below. For radius 12 the lightest ellipses are 3.6 by 3.
        const float inset = tone == 0 ? radius * 0.45f : 3 - tone, lift = tone < 2 ? 2 - tone : 0;
        for (const auto& [dx, dy] : {std::pair(-0.55f, 0.1f), {0.55f, 0.1f}, {0.f, -0.5f}})
            on.ellipse(x + dx * radius, top + dy * radius - lift, radius * 0.75f - inset, radius * 0.7f - inset,
                       ink(leaves[tone]));
    }
}

void cloud(Picture& on, float x, float y) {
    on.ellipse(x, y, 11, 3, 0xD0FFFFFF);
    on.ellipse(x - 2, y - 2, 5, 4, 0xD0FFFFFF);
    on.ellipse(x + 4, y - 1, 4, 3, 0xD0FFFFFF);
}

// The sky is left clear: the game lays its own behind it.
Picture preview(std::string_view name) {
    // The word may stand anywhere in the name, so this works for both prefixes that are
    // registered. Without a known ground the picture is empty.
    const auto country =
        std::ranges::find_if(countries, [&](const Country& one) { return name.find(one.word) != name.npos; });
    if (country == std::end(countries)) return {};
    const auto [turf, soil] = land_tones(name);
    const bool flat = name.ends_with("_Plane");
    const auto ground = [&](int x) {
        // Rows count downwards, so subtracting a hump raises the land and adding one digs. At x =
        // 12 the ground is at 44, at x = 76 at 80, which is the bottom of the lake.
        return flat ? horizon : horizon - hump(x, 12, 32, 20) + hump(x, 76, 20, 16) - hump(x, 100, 12, 8);
    };

    Picture made(size, size);
    cloud(made, 26, 14);
    cloud(made, 72, 24);
    for (int x = 0; x < size; ++x) {
        const int far = horizon - 4 - std::max(hump(x, 22, 44, 22), hump(x, 74, 34, flat ? 16 : 28));
        // The far hills reach down to the bottom of the picture; water and soil must be painted
        // after them.
        made.box(x, far, 1, size - far, country->far);
        // Water starts one row below the horizon, wherever the ground is lower: at x = 76 it fills
        // rows 65 to 79. On a plane the loop does not run.
        for (int y = horizon + 1; y < ground(x); ++y)
            made.set(x, y, ink(country->lake[y == horizon + 1 ? 0 : y < horizon + 8 ? 1 : 2]));
        // Ground under more than a little water gets no turf, and its first row is the dark soil.
        const bool drowned = ground(x) > horizon + 2;
        // The turf is 4 to 7 pixels deep, changing every two columns, so that its lower border is
        // ragged: x = 14 takes the last digit and gets 7.
        const int fringe = drowned ? 0 : 4 + "01210013"[x / 2 % 8] - '0';
        for (int y = ground(x); y < size; ++y) {
            // Mixed from the position alone, so a picture comes out the same each time. Dividing x
            // by 3 and y by 2 makes specks of 3 by 2 pixels.
            const int deep = y - ground(x), grain = (x / 3 * 7 + y / 2 * 13 + x / 3 * (y / 2)) % 23;
            // The top row of the turf is the lightest and its last row the darkest.
            if (deep < fringe) made.set(x, y, turf[deep == 0 ? 1 : deep < fringe - 1 ? 2 : 3]);
            else made.set(x, y, soil[deep == fringe || grain == 0 ? 3 : grain == 5 ? 1 : 2]);
        }
    }
    if (flat) return made;
    // The trees stand on the finished ground; a plane has returned before and has none.
    tree(made, 46, ground(46), 12, country->leaves);
    tree(made, 13, ground(13), 8, country->leaves);
    return made;
}

// A strip around the large tree.
Picture geology(std::string_view name) { return preview(name).part(22, 0, 48, size); }

}  // namespace

void ui_worlds() {
    // One prefix can serve several signs: "UI_Menu_Icon_Data_" covers both arrows, since the strip
    // is searched by the full name.
    for (const char* name : {"UI_Menu_Icon_World", "UI_Menu_Icon_Data_", "UI_Menu_Icon_Trash_Can"})
        recipe(name, [](std::string_view name) { return sign_in(buttons, name); });
    recipe("UI_Menu_Data_Slot_", [](std::string_view name) { return sign_in(slots, name); });
    recipe("UI_Menu_World_New_Preview", preview);
    recipe("UI_Menu_World_New_Geology", geology);
    recipe("UI_Menu_Data_Zoom", [](std::string_view) {
        Picture made = ball(15, "#fsD");
        // Takes the upper left 10 by 10 pixels of the zoom sign and sets them on a ball of 15.
        made.draw(ui_sign("UI_Gameplay_Zoom").part(0, 0, 10, 10), 3, 3);
        return made;
    });
}
