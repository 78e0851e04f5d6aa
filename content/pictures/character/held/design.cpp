/*
 * Turns a name such as Player_Handheld_Candle_Front_1 into one layer of a thing drawn in letters.
 * drawn_thing finds the design whose stem opens the name and whose layers list the rest, sketch
 * sets its signs on the canvas and adds the outline, and layer keeps the signs of that ending and
 * colours them. Pixels hold signs, not colours, until that last step, so the outline can tell what
 * it borders. held_pictures registers this along with brooms, the open umbrella and two lights.
 */
#include "content/pictures/character/held/design.h"

#include "content/pictures/character/kit.h"

namespace held_thing {

namespace {

constexpr std::string_view prefix = "Player_Handheld_";
constexpr std::uint32_t edge = 0x100;  // added to a fixed colour's sign: the line around it

bool tinted(std::uint32_t sign) { return (sign >= '0' && sign <= '9') || sign == '*' || sign == '+' || sign == '='; }

// 4, 9 and = give themselves, which is how with_outline knows a line.
std::uint32_t line_of(std::uint32_t sign) {
    if (!tinted(sign)) return sign + edge;
    return sign >= '0' && sign <= '4' ? '4' : sign >= '5' && sign <= '9' ? '9' : '=';
}

std::uint32_t color_of(std::uint32_t sign) {
    using namespace figure;
    // Both pairs share five tones: 7 is drawn like 2, and only the layer keeps them apart.
    if (sign >= '0' && sign <= '9') return tones[(sign - '0') % 5];
    if (tinted(sign)) return sign == '*' ? shine : sign == '+' ? base : outline;
    return sign < edge ? grid_letters[sign] : line_round(grid_letters[sign - edge]);
}

std::optional<std::string_view> signs_of(std::string_view layers, std::string_view ending) {
    while (!layers.empty()) {
        std::string_view entry = layers.substr(0, layers.find(' '));
        // Done before the entry is shortened below. The last entry has no space after it, hence
        // the limit.
        layers.remove_prefix(std::min(layers.size(), entry.size() + 1));
        // The colon must follow at once, so _Back does not match _Back_Front.
        if (figure::take(entry, ending) && figure::take(entry, ":")) return entry;
    }
    return {};
}

std::array<std::span<const Design>, 4> families() { return {nature(), food(), daily(), toys()}; }

Picture drawn_thing(std::string_view name) {
    name.remove_prefix(prefix.size());
    for (const auto& family : families())
        for (const Design& design : family)
            if (name.starts_with(design.stem))
                if (const auto signs = signs_of(design.layers, name.substr(design.stem.size())))
                    return layer(sketch(design), *signs);
    return {};
}

Picture circle_light(std::string_view) { return picture(picture_id("Tile_Effect_Light_Circle")); }

// A haze along the blade.
Picture blade_light(std::string_view) {
    Picture made(24, 64);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) {
            // Zero in rows 12 to 51, so the haze is a bar with round ends. Its alpha falls from
            // about 220 at the middle to 0 at the border.
            const float along = std::max(0.f, std::abs(y - 31.5f) - 20);
            const float strength = std::max(0.f, 1 - std::hypot(x - 11.5f, along) / 11.5f);
            made.set(x, y, static_cast<std::uint32_t>(230 * strength) << 24 | 0xFFFFFF);
        }
    return made;
}

}

Sketch sketch(const Design& design) {
    Sketch made(canvas, canvas);
    int x = 0, y = 0;
    for (const char sign : design.rows) {
        if (sign == '\n') {
            // Only a line that held signs counts as a row, so an empty row must be written in
            // dots.
            y += x > 0;
            x = 0;
        } else if (sign != ' ') {
            if (sign != '.')
                made.set(canvas / 2 - design.x + x, canvas / 2 - design.y + y, static_cast<std::uint32_t>(sign));
            ++x;
        }
    }
    if (design.mirrored) made = made.mirrored();
    return design.bare ? made : with_outline(made);
}

Sketch with_outline(const Sketch& shape) {
    // Neighbours are read from the untouched shape, so the outline stays one pixel thick.
    Sketch made = shape;
    for (int y = 0; y < canvas; ++y)
        for (int x = 0; x < canvas; ++x)
            for (const std::uint32_t beside :
                 {shape.get(x, y - 1), shape.get(x - 1, y), shape.get(x + 1, y), shape.get(x, y + 1)})
                // What is drawn as a line needs none.
                if (!made.get(x, y) && beside && beside != line_of(beside) && beside != 'X')
                    made.set(x, y, line_of(beside));
    return made;
}

Picture layer(const Sketch& whole, std::string_view signs) {
    Picture made(canvas, canvas);
    for (std::size_t i = 0; i < made.pixels.size(); ++i) {
        const std::uint32_t sign = whole.pixels[i];
        // Fixed colours and the lines around them all answer to @.
        if (sign && signs.find(tinted(sign) ? static_cast<char>(sign) : '@') != signs.npos)
            made.pixels[i] = color_of(sign);
    }
    return made;
}

Picture layer_named(const Sketch& whole, std::string_view layers, std::string_view ending) {
    const auto signs = signs_of(layers, ending);
    return signs ? layer(whole, *signs) : Picture{};
}

}

void held_pictures() {
    using namespace held_thing;
    recipe("Player_Handheld_", drawn_thing);
    for (const auto& family : families())
        for (const Design& design : family) drawn_at("Player_Handheld_" + std::string(design.stem), design.source);
    recipe("Player_Handheld_Broom_", broom);
    recipe("Player_Handheld_Umberlla_Open_", open_umbrella);
    recipe("Player_Handheld_Light_Circle", circle_light);
    recipe("Player_Handheld_Light_Saber_Light", blade_light);
}
