#pragma once
#include <span>
#include <vector>

#include "blocks/drawing/animation.h"
#include "blocks/drawing/sound.h"
#include "blocks/items.h"
#include "blocks/paint.h"
#include "core/palette.h"
#include "world/tiles/ids.h"

// A rule says something of some kinds. Where several speak of the same thing, the first one counts: who draws a tile
// may stand in one rule, its light in another.
struct Rule {
    Kinds of;
    Item is;
};
using Rules = std::span<const Rule>;

// What a file says of its tiles. Each has its line in themes.cpp. A rule's own painter counts before a row of `paints`.
struct Theme {
    Rules rules;
    std::span<const Paint> paints;
};
std::vector<Theme> themes();

// Words for the rules.
namespace rules {
using P = struct _Palette;
inline constexpr auto& id = _Tile::id;
inline constexpr auto& step = Block__Animation::_id;
inline constexpr auto& noise = Block__Sound::_id;
constexpr Item painter(Painter draw) { return {.draw = draw, .icon = draw}; }
constexpr Item::Motion move(int type, int from = 0, int to = 127) {
    return {static_cast<std::int8_t>(type), static_cast<std::int8_t>(from), static_cast<std::int8_t>(to)};
}
constexpr Item::Noise sound(int kind, int from = 0, int to = 127) {
    return {static_cast<std::int8_t>(kind), static_cast<std::int8_t>(from), static_cast<std::int8_t>(to)};
}
constexpr Item::Noise dry(int kind) {
    Item::Noise made = sound(kind);
    made.dry = true;
    return made;
}
constexpr std::int8_t sway_Rain = static_cast<std::int8_t>(step.step_2.time_0_075);
constexpr Item sways{.moves = {move(step.flower)}, .rain = sway_Rain};  // flowers, wherever they grow
constexpr Item::Light glow(Item::Light light, Color color) {
    light.color = color;
    return light;
}
struct Glow {
    static constexpr Color red = _Palette::_red._2_25, orange_A = _Palette::_orange.a._2,
                           yellow = _Palette::_yellow._1_5, green = _Palette::_green.light,
                           blue_B = _Palette::_blue.b._2, blue = _Palette::_blue.light,
                           purple = _Palette::_purple._light._1, pink = _Palette::_pink.a._1, white = _Palette::white;
};
}
