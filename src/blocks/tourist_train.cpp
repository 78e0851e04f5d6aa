#include "blocks/tourist_train.h"

#include "blocks/rule.h"

// The line of the little train.
namespace {

using namespace rules;
constexpr auto& line = id.tourist_Train;

// clang-format off
constexpr Word shapes[] = {
    "_Single", "_Middle", "_Top", "_Bottom", "_Left", "_Right", "_Top_Bottom", "_Top_Left", "_Top_Right",
    "_Bottom_Left", "_Bottom_Right", "_Left_Right", "_Top_Bottom_Left", "_Top_Bottom_Right", "_Top_Left_Right",
    "_Bottom_Left_Right",
};
// clang-format on
static_assert(std::size(shapes) == count_of<Track_Shapes>);

void Track(Block__Drawing& b) {
    const int shape = b.State(count_of<Track_Shapes> - 1, track_Shape.left_Right);
    b.Sprite__Setup(1, Name("Tile_Tourist_Train_Track") + shapes[shape]);
}

// The engine waits at a station. While somebody sits in it, it is drawn with them, and the station looks like a stop.
void Halt(Block__Drawing& b) {
    const bool waits = b.t.id == line.station && b.State(1) == 0;
    b.Check__Horizontal([](int other) { return in(line, other); });
    b.Sprite__Setup(1, waits ? Word("Tile_Tourist_Train_Station") : Word("Tile_Tourist_Train_Stop"));
    b.Directions_Horizontal();
}

constexpr Rule table[] = {
    {line.track, painter(Track)},
    {{line.station, line.stop}, painter(Halt)},
};

}  // namespace

Theme Tourist_Train() { return {table}; }
