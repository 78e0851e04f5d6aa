/*
 * Builds the three instruments with keys and gives each its own reaction to a strike. The piano
 * shows which keys are down, while the bars of the vibraphone and the glasses share a short
 * tremble that runs in steps on a timer. The builders fill in what Instrument_Keyboard leaves
 * open, such as the pose, the pads and, where there are any, the marks. Colours follow the tile
 * that is played, except for the piano.
 */
#include "ui/instruments/keyboard.h"
#include "blocks/kinds.h"
#include "core/palette.h"
#include "engine/camera.h"
#include "engine/frame.h"
#include "player/tiles/instrument.h"
#include "ui/instruments/piano_keys.h"
#include "ui/kit/look.h"
#include "world/tiles/ids.h"

namespace {

using P = struct _Palette;
using Player = Player__State__Special__Tile__Instrument;

// The index in this list ties together bars, glasses, parts and marks, so all of them must keep
// its order.
constexpr int whites[] = {Note::c, Note::d, Note::e, Note::f, Note::g, Note::a, Note::b, Note::c_High};

// clang-format off
// A bar from light to dark, and its mark.
constexpr struct { Color shades[3], mark; } bars[] = {
    {{P::_red._1_75,      P::red,             P::_red._4},         P::_red._0_5},
    {{P::_orange.b._1_5,  P::_orange.b._3,    P::_orange.a._3_25}, P::_orange.b._0_5},
    {{P::_yellow._0_5,    P::_yellow._3,      P::_orange.b._3},    P::_orange.b._3},
    {{P::_green.a._1_75,  P::_green.a._3,     P::_green.a._4_5},   P::_green.a._0},
    {{P::_blue.a._1_25,   P::_blue.a._2,      P::_blue.a._4},      P::_blue.a._0_5},
    {{P::_blue.b._1_75,   P::_blue.b._3,      P::_blue.b._4},      P::_blue.b._0_75},
    {{P::_purple.b._1_25, P::_purple.b._2_25, P::_purple.b._3},    P::_purple.b._0_25},
    {{P::_pink.a._1,      P::_pink.a._2,      P::_pink.a._3},      P::_pink.a._0_25},
};
// By the tile: two for the rails, four for the ends.
constexpr Color frames[][6] = {
    {P::_brown.b._3, P::_brown.b._5, P::skin,        P::_brown.b._1,   P::_brown.b._2,   P::_brown.b._3},
    {P::_brown.b._1, P::_brown.b._3, P::white,       P::_grey._15,     P::_grey._30,     P::_grey._60},
    {P::_grey._90,   P::_grey._95,   P::_grey._80,   P::_grey._85,     P::_grey._90,     P::_grey._95},
    {P::_brown.b._3, P::_brown.b._5, P::_green.a._2, P::_green.a._2_5, P::_green.a._3,   P::_green.a._4},
    {P::_brown.b._3, P::_brown.b._5, P::_blue.a._1,  P::_blue.a._1_5,  P::_blue.a._2,    P::_blue.a._3_25},
    {P::_brown.b._3, P::_brown.b._5, P::_pink.a._1,  P::_pink.a._1_25, P::_pink.a._1_75, P::_pink.a._2_25},
};
// The flash is the tint of the effect after a strike, the shades those of the glass from light to
// dark. Water is one set for all eight, juices has one for each.
constexpr struct Glass { Color flash, shades[4]; }
    water = {P::_blue.a._0, {P::_blue.a._0_5, P::_blue.a._1, P::_blue.a._1_75, P::_blue.a._3}},
    juices[] = {
    {P::_red._1,         {P::_red._2,      P::_red._3,      P::_red._4,         P::_red._5}},
    {P::_orange.b._1,    {P::_orange.b._2, P::_orange.b._3, P::_orange.b._4,    P::_orange.b._5}},
    {P::_yellow._0,      {P::_yellow._1,   P::_yellow._3,   P::_yellow._4,      P::_yellow._5}},
    {P::_green.a._1,     {P::_green.a._2,  P::_green.a._3,  P::_green.a._4,     P::_green.a._5}},
    {P::_blue.a._0_25,   {P::_blue.a._1,   P::_blue.a._2,   P::_blue.a._3_75,   P::_blue.a._4_75}},
    {P::_blue.b._1,      {P::_blue.b._2,   P::_blue.b._3,   P::_blue.b._4,      P::_blue.b._5}},
    {P::_purple.b._0_25, {P::_purple.b._1, P::_purple.b._2, P::_purple.b._2_75, P::_purple.b._3_75}},
    {P::_pink.a._0_25,   {P::_pink.a._1,   P::_pink.a._2,   P::_pink.a._2_75,   P::_pink.a._3_75}},
};
constexpr Color table_Wood[] = {P::skin, P::_brown.b._1}, table_White[] = {P::white, P::_grey._30};
// clang-format on

struct Piano : Instrument_Keyboard {
    static constexpr float mark_Y = -13;
    Piano_Keys board;

    void Show(unsigned Down) override {
        board.Show(Down);
        // A mark sinks with its key, from -13 to -16. This counts on all eight marks having been
        // added in the order of whites.
        for (int i = 0; i < 8; ++i) marks[i].obj.at({0, mark_Y - 3 * (Down >> whites[i] & 1)});
    }
};

// Eight things that go on trembling for a few steps after a strike.
struct Trembling : Instrument_Keyboard {
    // With 8 steps the vibraphone trembles for 0.4, and with 7 the glass for 0.35.
    static constexpr float step_Time = 0.05f;
    int steps = 0;
    void (*show)(Obj, int Step) = nullptr;  // -1: it is at rest
    struct {
        Obj obj;
        float timer = -1;
    } parts[8];

    // Only white keys get here in these two: they add no others, and Demo__Down turns away a key
    // without a pad. A new strike starts the tremble over.
    void Strike(int Key) override {
        auto& part = parts[Note::White_Index(Key)];
        part.timer = 0;
        show(part.obj, 0);
    }
    void _Update() override {
        for (auto& [one, timer] : parts) {
            if (timer < 0) continue;
            timer += frame_time();
            if (timer >= steps * step_Time) timer = -1;
            // A timer of 0.12 gives step 2. Once the time is up the timer is already -1, so the
            // last call shows the part at rest.
            show(one, timer < 0 ? -1 : static_cast<int>(timer / step_Time));
        }
    }
};

// Starts at -0.25 and changes sides with each step; at rest it is back at 0.
void Wobble(Obj bar, int step) { bar.at({0, step < 0 ? 0 : step % 2 ? 0.25f : -0.25f}); }

void Flash(Obj flash, int step) {
    flash.active(step >= 0);
    // Four pictures in turn: seven steps show 1, 2, 3, 4, 1, 2, 3.
    if (step >= 0) Sprite{flash}.name("UI_Gameplay_Piano_Glass_Glass_Color_Effect_" + std::to_string(step % 4 + 1));
}

}  // namespace

Instrument_Body& Piano__Build(Obj Parent) {
    auto& piano = make<Piano>(Parent);
    constexpr int depth = Instrument_Body::depth;
    piano.pose = Player::Piano__Sprite;
    sprite(piano.obj, "UI_Gameplay_Piano_Case", {.depth = depth, .pivot = Pivot::bottom});
    // Has to come first: the pads and the marks below hang on the keys it makes.
    piano.board.Build(object(piano.obj, {.y = 25}), {.width = 16, .height = 46, .depth = depth + 1});
    // Sharps included, so here a pad's index is the key's number.
    for (int key = 0; key < Note::keys; ++key) piano.Key__Add(key, piano.board.keys[key]);
    // The marks start empty; Mark__Refresh hands them on to be filled. As children of the keys
    // they move along with them.
    for (const int key : whites)
        piano.marks.push_back(
            label(piano.board.keys[key], "", {.y = Piano::mark_Y, .depth = depth + 2, .color = P::_brown.b._3}));
    return piano;
}

Instrument_Body& Vibraphone__Build(Obj Parent) {
    auto& made = make<Trembling>(Parent, {.y = 28});
    constexpr int depth = Instrument_Body::depth;
    constexpr auto& tiles = _Tile::id.stage.vibraphone;
    const int tile = Player__State__Special::Tile_Id();
    made.pose = Player::Vibraphone__Hit;
    made.rings = true;
    made.steps = 8;
    made.show = Wobble;
    // A tile that isn't a vibraphone's gets the first frame.
    tinted_drawing(made.obj, "UI_Gameplay_Vibraphone_Frame", {.depth = depth},
                   frames[in(tiles, tile) ? place_in(tiles, tile) : 0]);
    for (int i = 0; i < 8; ++i) {
        // The pad with the collider keeps still, and only the bar drawn on it wobbles. The
        // collider is as wide as the step from lane to lane, 13.
        const Obj pad = object(made.obj, {.x = Note::Lane(whites[i]) * 13});
        collider(pad, {13, 54});
        made.Key__Add(whites[i], pad);
        const Obj bar = made.parts[i].obj = tinted_drawing(pad, "UI_Gameplay_Vibraphone_Bar_" + std::to_string(i + 1),
                                                           {.depth = depth + 1}, bars[i].shades);
        const auto& [shades, mark] = bars[i];
        // On the yellow bar the mark has the darkest shade itself, and an outline in that shade
        // wouldn't set it off, so it becomes white.
        const Color outline = mark == shades[2] ? P::white : shades[2];
        made.marks.push_back(label(bar, "", {.depth = depth + 2, .color = mark, .outline = outline, .width = 10}));
    }
    return made;
}

Instrument_Body& Piano_Glass__Build(Obj Parent) {
    auto& made = make<Trembling>(Parent);
    constexpr int depth = Instrument_Body::depth;
    // Water stands on the wooden table; every other tile gets juices on the white one.
    const bool plain = Player__State__Special::Tile_Id() == _Tile::id.stage.piano_Glass.water;
    made.pose = Player::Piano_Glass__Hit;
    made.rings = true;
    made.steps = 7;
    made.show = Flash;
    tinted_drawing(made.obj, "UI_Gameplay_Piano_Glass_Table", {.depth = depth, .pivot = Pivot::bottom},
                   plain ? table_Wood : table_White);
    for (int i = 0; i < 8; ++i) {
        const Glass& colors = plain ? water : juices[i];
        // Here the glass is its own pad, as nothing but the flash on it changes. No marks are
        // added, so that list stays empty.
        const Obj glass = tinted_drawing(made.obj, "UI_Gameplay_Piano_Glass_Glass_" + std::to_string(i + 1),
                                         {.x = Note::Lane(whites[i]) * 16, .y = 32, .depth = depth + 1}, colors.shades);
        collider(glass, {16, 50}, {0, -2});
        made.Key__Add(whites[i], glass);
        // Hidden and without a picture until the first strike, when Flash sets both.
        made.parts[i].obj = sprite(glass, "", {.y = 8, .depth = depth + 2, .color = colors.flash, .hidden = true}).obj;
    }
    return made;
}
