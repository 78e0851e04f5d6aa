/*
 * Builds small pictures from text grids and reworks them pixel by pixel. Grids enter through flat,
 * which swaps the plain greys of drawn for the warm tones, and half mirrors such a result into a
 * whole shape. placed moves a picture onto a canvas of another size; outlined uses it to make room
 * for the line that rimmed then draws. Masks, silhouettes and tints go through mapped, which reads
 * one picture and writes another, so the pictures passed in stay unchanged and calls can be
 * nested.
 */
#include "content/pictures/character/kit.h"

namespace figure {

namespace {

// A picture of the same size, each pixel from its place.
template <class Pixel>
Picture mapped(const Picture& picture, Pixel pixel) {
    // The result needs its own pixels: rimmed looks at neighbours in the source, and if it wrote
    // there, a line just drawn would count as solid and spread to the right and down.
    Picture made(picture.width, picture.height);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) made.set(x, y, pixel(x, y, picture.get(x, y)));
    return made;
}

bool warm_grey(std::uint32_t pixel) {
    // Alpha is ignored, so a half transparent tone still counts: 0x80EEEAE8 becomes 0xFFEEEAE8,
    // which is base.
    pixel |= 0xFF000000;
    return pixel == shine || pixel == base || pixel == shade || pixel == deep || pixel == outline;
}

}  // namespace

std::uint32_t times(std::uint32_t a, std::uint32_t b) {
    std::uint32_t product = 0;
    // Each byte, alpha included, is multiplied as a fraction of 255 and rounded down: 200 with 128
    // gives 25600 / 255 = 100. 255 leaves the other value as it is, and no product exceeds 255, so
    // none spills into the next byte.
    for (int shift = 0; shift < 32; shift += 8) product |= (a >> shift & 255) * (b >> shift & 255) / 255 << shift;
    return product;
}

Picture flat(std::string_view rows) {
    // Digits come back from `drawn` as plain greys, twenty apart.
    return mapped(drawn(rows), [&](int, int, std::uint32_t pixel) {
        // A 2 arrives as grey(215) and leaves as shade. Air, letters and other digits match none
        // of the five greys unless their colour is the same, and pass through.
        for (int digit = 0; digit < 5; ++digit)
            if (pixel == grey(255 - 20 * digit)) return tones[digit];
        return pixel;
    });
}

Picture half(std::string_view rows) {
    const Picture side = flat(rows);
    // The right half starts at the old width, so the last column of the grid is doubled: 012
    // becomes 012210. The whole is always even in width.
    Picture whole = placed(side, 2 * side.width, side.height, 0, 0);
    whole.draw(side.mirrored(), side.width, 0);
    return whole;
}

Picture clear() { return Picture(2, 2); }

Picture rimmed(const Picture& shape) {
    return mapped(shape, [&](int x, int y, std::uint32_t pixel) {
        if (solid(pixel)) return pixel;
        // Only the four direct neighbours count, so the line leaves outer corners open. Where
        // neighbours differ, the first solid one decides the colour, in the order above, left,
        // right, below. At the edges this asks for places such as column -1, which get has to
        // answer.
        for (const std::uint32_t beside :
             {shape.get(x, y - 1), shape.get(x - 1, y), shape.get(x + 1, y), shape.get(x, y + 1)})
            if (solid(beside)) return warm_grey(beside) ? outline : line_round(beside);
        return pixel;
    });
}

Picture outlined(const Picture& shape, Sides open) {
    // A closed side gets one spare row or column for the line, an open one none. A shape of 8 × 6
    // with its bottom open lands at 1, 1 on a canvas of 10 × 7.
    const int x = open & left ? 0 : 1, y = open & top ? 0 : 1;
    return rimmed(
        placed(shape, x + shape.width + (open & right ? 0 : 1), y + shape.height + (open & bottom ? 0 : 1), x, y));
}

Picture placed(const Picture& picture, int width, int height, int x, int y) {
    // Moving the picture by x and y is the same as cutting out a part that starts at -x, -y. What
    // falls beyond the canvas is lost.
    return picture.part(-x, -y, width, height);
}
Picture centred(const Picture& picture, int width, int height) {
    // An odd remainder goes to the right and the bottom: 6 columns on 9 start at 1 and leave 2
    // behind them.
    return placed(picture, width, height, (width - picture.width) / 2, (height - picture.height) / 2);
}
Picture slid(const Picture& picture, int x, int y) { return placed(picture, picture.width, picture.height, x, y); }

Picture clipped(const Picture& picture, const Picture& mask) {
    // The mask is read at the same x and y, so both pictures must share their top left corner.
    // With one mask, this and cut divide a picture without overlap.
    return mapped(picture, [&](int x, int y, std::uint32_t pixel) { return solid(mask.get(x, y)) ? pixel : 0; });
}
Picture cut(const Picture& picture, const Picture& mask) {
    return mapped(picture, [&](int x, int y, std::uint32_t pixel) { return solid(mask.get(x, y)) ? 0 : pixel; });
}
Picture filled(const Picture& picture, std::uint32_t color) {
    return mapped(picture, [&](int, int, std::uint32_t pixel) { return solid(pixel) ? color : 0; });
}
Picture tinted(const Picture& picture, std::uint32_t color) {
    return mapped(picture, [&](int, int, std::uint32_t pixel) { return times(pixel, color); });
}

bool take(std::string_view& name, std::string_view first) {
    // On a failure the name is untouched, so words can be tried one after another. The test also
    // keeps remove_prefix from taking more than there is, which would be undefined.
    if (!name.starts_with(first)) return false;
    name.remove_prefix(first.size());
    return true;
}

bool take_end(std::string_view& name, std::string_view last) {
    if (!name.ends_with(last)) return false;
    name.remove_suffix(last.size());
    return true;
}

}  // namespace figure
