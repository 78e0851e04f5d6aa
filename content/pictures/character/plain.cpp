/*
 * Puts together a simple figure from two text grids, a body for the pose and a head, on one canvas
 * of fixed size. player hands plain to recipe under a prefix; plain strips that prefix and a
 * closing _Blink from the name and finds the pose in bodies. The body is drawn first, standing on
 * the bottom row, and the head over it at a height from the table. Blinking and looking up change
 * only which head is drawn, so a pose needs a single body grid.
 */
#include "engine/picture.h"

// Someone to play, until there is a figure with clothes: a head and a body of 8 × 16, seen as it faces right.
//     Player_Plain_<body>[_Blink]
namespace {

constexpr const char* standing = R"(
    ..oooo..
    .aooooO.
    .sooooS.
    .OooooO.
    ..cccC..
    ..cc.C..
    ..HH.HH.)";

// Nine rows against the seven of standing: the two extra ones hold only the hands, which end up
// beside the head.
constexpr const char* arms_up = R"(
    s..........s
    oo........oO
    .ao.oooo.oO.
    ..aooooooO..
    ....ooooO...
    ...OooooO...
    ...ccccC....
    ...cC..CC...
    ..HH...HH...)";

struct Body {
    std::string_view name;
    // A body of 7 rows meets the head at 0, and each row less needs one more: Slide has 4 rows and
    // 3, Squat 3 rows and 4. Rest breaks this on purpose of the pose, sinking the head one row
    // into the body.
    int head;
    const char* rows;
};  // head: so many rows lower
constexpr Body bodies[] = {
    {"Stand", 0, standing},
    {"Rest", 1, standing},
    {"Up", -1, standing},
    {"Run_1", 0, R"(
        ..oooo..
        .aoooos.
        .soooO..
        .OoooOO.
        .cccccC.
        HC....cH
        H.......)"},
    {"Run_2", -1, R"(
        ..oooo..
        ..aoooO.
        ..oosoO.
        ..ooooO.
        ..cccC..
        ..CccC..
        ...HHH..)"},
    {"Run_3", 0, R"(
        ..oooo..
        .sooooO.
        ..oooos.
        .OoooOO.
        .CccccC.
        HC...ccH
        H.......)"},
    {"Jump", 0, R"(
        ..oooo..
        .aooooO.
        s.ooooOs
        .OooooO.
        .cccccC.
        .cC..CHH
        .HH.....)"},
    {"Fall", 0, arms_up},
    {"Squat", 4, R"(
        .soooos.
        .cccccC.
        .HHH.HHH)"},
    {"Slide", 3, R"(
        .aoooo..
        .soooooS
        .ccccccH
        .CCCCCCH)"},
    {"Act", 0, R"(
        ....oooo....
        ...aooooosss
        ...soooo....
        ...OooooO...
        ....cccC....
        ....cc.C....
        ....HH.HH...)"},
    {"Act_Up", -1, R"(
        ..........s.
        ..........s.
        ..........o.
        ..........o.
        .........oo.
        ....ooooo...
        ...aoooo....
        ...soooo....
        ...OooooO...
        ....cccC....
        ....cc.C....
        ....HH.HH...)"},
    {"Fly_1", 0, arms_up},
    {"Fly_2", 0, R"(
        ....oooo....
        ..aooooooO..
        .ao.oooo.oO.
        s...ooooO..s
        ...OooooO...
        ....cccC....
        ....cccC....
        ....H..H....)"},
    {"Swim_1", 0, R"(
        ..oooo..
        .aoooosS
        ..ooooO.
        ..ooooO.
        ..cccC..
        .cC..CC.
        HH....H.)"},
    {"Swim_2", 0, R"(
        ..ooooss
        .aooooO.
        ..ooooO.
        ..ooooO.
        ..cccC..
        ..ccCC..
        ..HHH...)"},
};

constexpr const char* head = R"(
    ..hhhh..
    .hcccch.
    hcccccCC
    cccsssSC
    ccsfffss
    CcffHffH
    CcsfHffH
    .Cspfffp
    ..SsssS.)";
// Differs from head only in the two rows of the eyes, so nothing else moves in a blink.
constexpr const char* asleep = R"(
    ..hhhh..
    .hcccch.
    hcccccCC
    cccsssSC
    ccsfffss
    Ccffffff
    CcsHHfHH
    .Cspfffp
    ..SsssS.)";

// The same 8 × 9 as the other heads, with the eyes two rows higher.
constexpr const char* upwards = R"(
    ..hhhh..
    .hcccch.
    hccccCss
    cccsHffH
    ccsfHffH
    Ccspfffp
    CcssffSs
    .CsSSSs.
    ..SsssS.)";

Picture plain(std::string_view name) {
    constexpr std::string_view prefix = "Player_Plain_", blink = "_Blink";
    // Nothing is checked here: the name has to begin with the prefix, which must stay the same as
    // the one in player.
    name.remove_prefix(prefix.size());
    // The ending goes before the search and before the test for Up, so Act_Up_Blink finds the body
    // Act_Up.
    const bool closed = name.ends_with(blink);
    if (closed) name.remove_suffix(blink.size());
    for (const Body& body : bodies) {
        if (name != body.name) continue;
        Picture made(12, 17);  // with room for an arm on both sides
        const Picture figure = drawn(body.rows);
        // Centred and set on the bottom row: a body of 8 columns starts at column 2, one of 12 at
        // 0, and 7 rows start at row 10.
        made.draw(figure, (made.width - figure.width) / 2, made.height - figure.height);
        // A raised head fills rows 0 to 8 while the trunk starts at row 10; without this, row 9
        // would be a gap between them.
        if (body.head < 0) made.box(5, 9, 3, 1, grid_letters['S']);  // the neck
        // Closed eyes win over looking up, so a blink in Up or Act_Up shows the level head.
        made.draw(drawn(closed ? asleep : name.ends_with("Up") ? upwards : head), 2, 1 + body.head);
        return made;
    }
    // A pose that isn't in the table gives an empty picture.
    return {};
}

}  // namespace

void player() {
    recipe("Player_Plain_", plain);
    grid("Player_Arrow", R"(
        ..yy....
        ..yly...
        yyylly..
        yllllly.
        ylllllLY
        YYYllLY.
        ..YLLY..
        ..YYY...)");
}
