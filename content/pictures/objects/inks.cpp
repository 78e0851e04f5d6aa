/*
 * Turns text into pictures of marks, marks into colours, and names into finished pictures.
 * `drawing` reads the rows, `dyed` looks each mark up in a coat's colours and adds light and
 * shade, and `dressed` puts the outline round the result. Species are kept in one list that
 * `species` fills. `named` and `species_names` read that list, so a species has to be registered
 * before either can find it.
 */
#include "content/pictures/objects/inks.h"

#include <charconv>

#include "content/pictures/character/kit.h"
#include "content/pictures/pictures.h"
#include "engine/text.h"

namespace inks {

namespace {

using figure::solid;
constexpr std::uint32_t shade = 0xFFDAC8CC, deep = 0xFF906878;
constexpr int icon_size = 32;

// The entries are copies, but `name` in them is a bare pointer, so its text has to outlive the
// list, as a literal does.
std::vector<Species> all;

// Channels run from 0 to 1 and are rounded: 0.5 gives 128. Zero alpha gives plain 0 whatever the
// other channels hold, and `dyed` takes 0 for air.
std::uint32_t packed(Color color) {
    const auto part = [](float value) { return static_cast<std::uint32_t>(value * 255 + 0.5f); };
    return color.a > 0 ? part(color.a) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b) : 0;
}

// `from_chars` leaves `value` alone when it fails, so an empty, wordy or overflowing number comes
// back as -1. Text after the digits is ignored.
int number(std::string_view word) {
    int value = -1;
    std::from_chars(word.data(), word.data() + word.size(), value);
    return value;
}

// Objects_Pig_COAT_FRAME, or Objects_Slot_Pig_COAT with the coat counted from 1.
Picture named(std::string_view name) {
    figure::take(name, "Objects_");
    const bool icon = figure::take(name, "Slot_");
    for (const Species& one : all) {
        // A fresh copy for each species, since a `take` that succeeds shortens it even if a later
        // test fails.
        std::string_view rest = name;
        if (!figure::take(rest, one.name) || !figure::take(rest, "_")) continue;
        const auto words = split(rest, "_");
        if (words.size() != (icon ? 1u : 2u)) continue;
        // `icon` counts as 1 here: `Slot_Pig_1` is coat 0, and `Slot_Pig_0` becomes -1 and is
        // passed over.
        const int coat = number(words[0]) - icon;
        if (coat < 0 || coat >= one.coats) continue;
        if (icon) return figure::centred(trimmed(one.icon(coat)), icon_size, icon_size);
        if (const int frame = number(words[1]); frame >= 0) return one.frame(coat, frame);
    }
    return {};
}

}  // namespace

Picture drawing(std::string_view rows) {
    std::vector<std::string_view> lines;
    std::size_t width = 0;
    for (std::string_view line : split(rows, "\n")) {
        // Indentation goes, so air at the left must be written as dots. The `min` covers a blank
        // line, where the search gives `npos`.
        line.remove_prefix(std::min(line.find_first_not_of(' '), line.size()));
        if (!line.empty()) lines.push_back(line);
        width = std::max(width, line.size());
    }
    Picture made(static_cast<int>(width), static_cast<int>(lines.size()));
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < std::ssize(lines[y]); ++x)
            if (lines[y][x] != '.' && lines[y][x] != ' ') made.set(x, y, mark(lines[y][x]));
    return made;
}

Picture symmetric(std::string_view left_half) {
    const Picture side = drawing(left_half);
    Picture whole = side.part(0, 0, 2 * side.width, side.height);
    whole.draw(side.mirrored(), side.width, 0);
    return whole;
}

Picture dyed(const Picture& drawing, const Coat& coat) {
    std::array<std::uint32_t, 128> colors{};
    colors['#'] = 0xFFFFFFFF;
    colors['@'] = 0xFF24141E;
    colors['+'] = 0xFFFF9CA8;
    colors['-'] = 0x90FFFFFF;
    // Only a stand-by that keeps a crease from counting as air; `crease` gives the real colour.
    colors['='] = colors['@'];
    for (const Ink& ink : coat) {
        colors[ink.mark] = packed(ink.color);
        // For `@` the sum would be 64 - 97 + 65 = 32, the space, which has to stay air.
        if (ink.mark != '@') colors[ink.mark - 'a' + 'A'] = figure::times(packed(ink.color), shade);
    }
    const auto air = [&](int x, int y) { return !colors[drawing.get(x, y) & 127]; };
    const auto crease = [&](int x, int y) {
        while (drawing.get(x, y) == mark('=')) --y;
        return air(x, y) ? colors['@'] : figure::times(colors[drawing.get(x, y) & 127], deep);
    };
    Picture made(drawing.width, drawing.height);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) {
            const std::uint32_t letter = drawing.get(x, y) & 127;
            std::uint32_t color = colors[letter];
            if (!color) continue;
            if (letter >= 'a' && letter <= 'z') {
                // A pixel with air both above and below gets the light, not the shade.
                if (air(x, y - 1)) color = mix(color, 0xFFFFF8E8, 0.22f);
                else if (air(x, y + 1)) color = figure::times(color, shade);
            }
            if (letter == '=') color = crease(x, y);
            made.set(x, y, color);
        }
    return made;
}

Picture dressed(const Picture& drawing, const Coat& coat) { return figure::outlined(dyed(drawing, coat)); }

void species(const Species& one, Where source) {
    all.push_back(one);
    recipe((std::string("Objects_") + one.name).c_str(), named, source);
    recipe((std::string("Objects_Slot_") + one.name).c_str(), named, source);
}

Picture trimmed(const Picture& picture) {
    int left = picture.width, right = -1, top = picture.height, bottom = -1;
    for (int y = 0; y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x) {
            if (!solid(picture.get(x, y))) continue;
            left = std::min(left, x);
            right = std::max(right, x);
            top = std::min(top, y);
            // Rows are scanned downwards, so the last hit is the lowest.
            bottom = y;
        }
    return right < 0 ? Picture() : picture.part(left, top, right - left + 1, bottom - top + 1);
}

Picture doubled(const Picture& picture) {
    Picture made(2 * picture.width, 2 * picture.height);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) made.set(x, y, picture.get(x / 2, y / 2));
    return made;
}

}  // namespace inks

std::vector<std::string> species_names() {
    std::vector<std::string> names;
    for (const auto& one : inks::all)
        for (int coat = 0; coat < one.coats; ++coat)
            names.push_back(std::string("Objects_") + one.name + '_' + std::to_string(coat) + "_0");
    return names;
}
