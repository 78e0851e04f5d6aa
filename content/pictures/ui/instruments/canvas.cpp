/*
 * Reads a number out of a name, and cuts, outlines or stacks pictures pixel by pixel, with a
 * tint's layer kept in the pixel's top byte.
 */
#include "content/pictures/ui/instruments/canvas.h"

#include <charconv>

int number_after(std::string_view name, std::string_view word) {
    int found = 0;
    if (const auto at = name.find(word); at != name.npos)
        std::from_chars(name.data() + at + word.size(), name.data() + name.size(), found);
    return found;
}

Picture layer_of(const Picture& drawing, std::string_view name) {
    constexpr unsigned layers = 8;
    const unsigned wanted = number_after(name, "_Layer_");
    Picture made = drawing;
    for (std::uint32_t& pixel : made.pixels) {
        // A top byte of 1 to 8 is a layer; any other, such as the 255 of an opaque colour, counts
        // as 0. For "_Layer_2" the pixels with 2 there become opaque and the rest air.
        const unsigned own = pixel >> 24 <= layers ? pixel >> 24 : 0;
        pixel = own != wanted ? air : own ? pixel | 0xFF000000 : pixel;
    }
    return made;
}

Picture rimmed(Picture made, std::uint32_t color) {
    const Picture was = made;
    for (int y = 0; y < was.height; ++y)
        for (int x = 0; x < was.width; ++x)
            if (was.get(x, y) && !(was.get(x - 1, y) && was.get(x + 1, y) && was.get(x, y - 1) && was.get(x, y + 1)))
                made.set(x, y, color);
    return made;
}

void lay(Picture& on, const Picture& over, int left, int top) {
    for (int y = 0; y < over.height; ++y)
        for (int x = 0; x < over.width; ++x)
            if (over.get(x, y)) on.set(left + x, top + y, over.get(x, y));
}
