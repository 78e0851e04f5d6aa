// A compass from close by. It says the direction that is touched; its needle needs a sensor.
#include "engine/compass.h"

#include "audio/spoken.h"
#include "core/base_language.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/look.h"
#include "ui/kit/tinted.h"
#include "ui/kit/wording.h"
#include "ui/tools/dial.h"
#include "world/tiles/ids.h"

namespace {

using P = struct _Palette;
constexpr auto& tiles = _Tile::id.school.compass;
// needle_Speed is in degrees a second, as _Update multiplies it by the time of the frame.
constexpr float needle_Speed = 360, middle_Y = -5;

// In the order of the tiles.
struct Style {
    // Build hands all eight to the picture of the body and takes body[7] once more for the numbers
    // round the rim, so they match the marks.
    Color body[8];  // four of the ring on top, from dark to light; the rim's dark and light; the face and its marks
    struct {
        Color north, others;
    } words;
    Color south[2], pin[3];  // from dark to light
};
// clang-format off
constexpr Style styles[count_of<decltype(tiles)>] = {
    {{P::_grey._45, P::_grey._30, P::_grey._10, P::white,  // white
      P::_grey._45, P::white, P::_blue.a._2, P::white},
     {P::_red._2_5, P::white}, {P::_grey._30, P::white},
     {P::_grey._50, P::_grey._30, P::white}},
    {{P::_grey._65, P::_grey._60, P::_grey._40, P::_grey._15,  // grey
      P::_grey._65, P::_grey._15, P::white, P::_grey._95},
     {P::red, P::_grey._95}, {P::_blue.a._3_5, P::_blue.a._2},
     {P::_grey._50, P::_grey._30, P::white}},
    {{P::_grey._95, P::_grey._90, P::_grey._90, P::_grey._80,  // black
      P::_grey._95, P::_grey._75, P::_grey._95, P::white},
     {P::_green.light, P::_green.light}, {P::_grey._30, P::white},
     {P::_grey._50, P::_grey._30, P::white}},
    {{P::_brown.b._4_25, P::_brown.b._3, P::_brown.b._2_25, P::_orange.b._2_25,  // brown_B
      P::_brown.b._3_75, P::_brown.b._1, look::cream, P::_brown.b._2_75},
     {P::red, look::ink}, {P::_grey._95, P::_grey._85},
     {P::_orange.b._3_5, P::_orange.b._2_25, P::_yellow._3}},
    {{P::_orange.b._4, P::_orange.b._3_5, P::_orange.b._2_25, P::_yellow._3,  // yellow
      P::_orange.b._4, P::_yellow._2_5, P::_yellow._1, P::_grey._95},
     {P::red, P::_grey._95}, {P::_orange.b._2_5, P::_yellow._3},
     {P::_orange.b._3_5, P::_orange.b._2_25, P::_yellow._3}},
    {{P::_red._4_25, P::_red._3_5, P::_red._2_75, P::_red._2,  // red
      P::_red._4_25, P::_red._2, P::_red._0_5, P::_grey._95},
     {P::_grey._95, P::_grey._95}, {P::_orange.b._2_5, P::_yellow._3},
     {P::_orange.b._3_5, P::_orange.b._2_25, P::_yellow._3}},
    {{P::_blue.a._4_5, P::_blue.a._3_75, P::_blue.a._2_75, P::_blue.a._1,  // blue_A
      P::_blue.a._4_5, P::_blue.a._1, P::white, P::_blue.a._1_5},
     {P::red, P::_blue.a._2_5}, {P::_blue.a._3_5, P::_blue.a._2},
     {P::_grey._50, P::_grey._30, P::white}},
    {{P::_pink.a._2_5, P::_pink.a._2_25, P::_pink.a._2, P::_pink.a._0_75,  // pink
      P::_pink.a._2_5, P::_pink.a._0_75, P::white, P::_pink.a._1_5},
     {P::_pink.a._2_75, P::_pink.a._2}, {P::_pink.a._2_25, P::_pink.a._1},
     {P::_grey._50, P::_grey._30, P::white}},
};
// clang-format on

struct Pocket_Compass : Full_Screen {
    // From north clockwise, 45 degrees apart. One index picks the place, the wording and the
    // spoken word, so 2 has to be east in all three.
    std::array<Obj, 8> directions;
    Obj needle;
    // The angle shown at the moment, in degrees. It follows the heading of the sensor, but no
    // faster than needle_Speed.
    float angle = 0;

    void Build(const Style&);
    void _Update() override;
    // Compass__Start switches the sensor on; without this it would stay on after the page is gone.
    void Closing() override { compass_sensor.on = false; }
    std::string Report() const override { return std::to_string(angle); }
};

void Pocket_Compass::Build(const Style& style) {
    const Color marks = style.body[7];
    tinted(obj, "UI_Gameplay_Compass_Body", style.body, {.depth = 10});
    const Obj face = object(obj, {.y = middle_Y});
    for (int degrees = 0; degrees < 360; degrees += 30) {
        const auto [x, y] = on_dial(degrees, 41.5f);
        // Turned by minus its own place, a number keeps its top towards the rim: 90 lies on the
        // right and is turned a quarter clockwise.
        label(face, std::to_string(degrees),
              {.x = x, .y = y, .angle = -1.f * degrees, .size = look::small, .depth = 11, .color = marks});
    }
    // The letters lie along the rim, and none stands on its head.
    for (int i = 0; i < std::ssize(directions); ++i) {
        // Even indexes are north, east, south and west, which are written larger. The lower three,
        // 3 to 5, get another half turn: south would lie at -180 and comes to 0, upright.
        const bool main = i % 2 == 0, low = i > 2 && i < 6;
        const auto [x, y] = on_dial(45 * i, 33);
        directions[i] = object(face, {.x = x, .y = y, .angle = (low ? 180.f : 0) - 45 * i});
        collider(directions[i], {24, 24});
        const Color color = i == 0 ? style.words.north : style.words.others;
        const Type type{
            .size = main ? look::large : look::small, .depth = 11, .color = color, .width = main ? 25.f : 22};
        Language_Layout::Language_Set(label(directions[i], "", type), wording(text_Row.compass.north + i));
    }
    // The north half is red in every style; a style chooses the south half alone.
    const Color halves[] = {P::_red._3_5, P::red, style.south[0], style.south[1]};
    needle = tinted(face, "UI_Gameplay_Compass_Needle", halves, {.depth = 12}).obj;
    tinted(face, "UI_Gameplay_Compass_Pin", style.pin, {.depth = 13});
}

void Pocket_Compass::_Update() {
    if (!compass_sensor.on) return;
    // In a sixtieth of a second the needle may turn 6 degrees. From 350 towards 10 the shorter way
    // is 20 onwards, so it goes to 356 and over the top, not back through 180. With less than a
    // step left it takes the heading itself and cannot overshoot.
    angle = turned_towards(angle, compass_sensor.heading, needle_Speed * frame_time());
    needle.angle(-angle);
}

}  // namespace

void UI__Gameplay__Tool::Compass__Start(int I) {
    // An id outside these tiles gets the first style; without the check its offset would read
    // outside the table.
    Full_Screen::Open<Pocket_Compass>(_State.gameplay.compass).Build(styles[in(tiles, I) ? I - first_of(tiles) : 0]);
    mag->explore->Reach(_Explore._id.tile.school.compass.open);
    // Stays false on a device without a compass; _Update then returns at once and the needle keeps
    // its place.
    compass_sensor.on = ability().compass;
}

const Listed_Screen compass_tool =
    full_screen({.state = _State.gameplay.compass,
                 .taps = {{&Pocket_Compass::directions, [](int I) { Tool_Sounds::Speak(spoken.direction[I]); }}},
                 .outside = stays});
