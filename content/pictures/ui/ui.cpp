/*
 * Cuts one grid out of a strip of several, and paints a shaded ball from stacked ellipses.
 */
#include "content/pictures/ui/ui.h"

Picture drawn_part(std::string_view strip, std::size_t place) {
    std::string own;
    while (!strip.empty()) {
        const auto end = std::min(strip.find('\n'), strip.size());
        std::string_view row = strip.substr(0, end);
        strip.remove_prefix(std::min(end + 1, strip.size()));
        row.remove_prefix(std::min(row.find_first_not_of(' '), row.size()));
        // Drops one word with its blank for each place, so grids must be parted by exactly one
        // blank. A row with too few words ends up empty.
        for (std::size_t i = 0; i < place && !row.empty(); ++i)
            row.remove_prefix(std::min(row.find(' '), row.size() - 1) + 1);
        own.append(row.substr(0, row.find(' '))) += '\n';
    }
    return drawn(own);
}

Picture ball(int size, std::string_view tones) {
    Picture made(size, size);
    const float middle = size / 2.f;
    made.ellipse(middle, middle, middle, middle, ink(tones[3]));
    made.ellipse(middle, middle, middle - 1, middle - 1, ink(tones[2]));
    // Each ellipse leaves a crescent of the one before; the last shows the lightest tone as a thin
    // arc on top. The radii need a size above 6.
    made.ellipse(middle, middle - 1, middle - 1, middle - 2, ink(tones[1]));
    made.ellipse(middle - 0.5f, middle - 1.5f, middle - 2.5f, middle - 3, ink(tones[0]));
    made.ellipse(middle - 0.5f, middle - 0.5f, middle - 2.5f, middle - 3, ink(tones[1]));
    return made;
}
