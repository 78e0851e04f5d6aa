/*
 * Sets enlarged pictures with their captions in rows on one page and writes the used part of it as
 * a PNG. The next picture goes at x and y, and tall keeps the highest entry of the row, which
 * decides how far down the next row starts.
 */
#include "sheet.h"

#include <algorithm>

#include "engine/file.h"
#include "engine/picture.h"
#include "tools/caption.h"

bool sheet(const std::string& prefix, const std::string& file) {
    constexpr int width = 1600, gap = 10, most_height = 6000;
    Picture page(width, most_height);
    page.box(0, 0, width, most_height, 0xFFB9C4CC);
    int x = gap, y = gap, tall = 0;
    bool any = false;
    for (const std::string& name : picture_names(prefix)) {
        const Picture& small = picture(picture_id(name));
        if (!small) continue;
        // The longer side grows to at most 160: 32 gives 5, 10 is held at 6, and 200 gives 0,
        // raised to 1.
        const int scale = std::clamp(160 / std::max(small.width, small.height), 1, 6);
        const Picture text = caption_picture(name);
        const int needed = std::max(small.width * scale, text.width);
        if (x + needed > width && x > gap) {
            x = gap;
            y += tall + gap;
            tall = 0;
        }
        for (int j = 0; j < small.height * scale; ++j)
            for (int i = 0; i < small.width * scale; ++i)
                if (const auto color = small.get(i / scale, j / scale); color >> 24)
                    page.set(x + i, y + j, mix(page.get(x + i, y + j), color, static_cast<float>(color >> 24) / 255));
        page.draw(text, x, y + small.height * scale + 2);
        // 16 is the gap of 2 plus the 14 of a one-line caption.
        tall = std::max(tall, small.height * scale + 16);
        x += needed + gap;
        any = true;
        if (y + tall > most_height) break;
    }
    return any && png_write(file, page.part(0, 0, width, std::min(y + tall + gap, most_height)));
}
