/*
 * Enlarges finished pictures to twice their size and centres signs on a point of them.
 */
#include "content/pictures/blocks/japanese/japanese.h"

#include "content/pictures/ui/ui.h"

Picture japanese::doubled(const Picture& small) {
    Picture made(small.width * 2, small.height * 2);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) made.set(x, y, small.get(x / 2, y / 2));
    return made;
}

void japanese::write(Picture& on, std::string_view sign, int size, int x, int y, char letter) {
    Picture written = lettering(sign, "ja", size);
    // Pixels that lettering() left at zero stay clear, so the ground shows between the strokes.
    for (std::uint32_t& pixel : written.pixels)
        if (pixel) pixel = ink(letter);
    on.draw(written, x - written.width / 2, y - written.height / 2);
}
