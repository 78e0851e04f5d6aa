#include "sheet.h"

#include <cairo.h>

#include <algorithm>

#include "engine/file.h"
#include "engine/picture.h"

// Names are written by Cairo, so that a sheet works without the game's own font.
static Picture caption(const std::string& text) {
    auto* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, static_cast<int>(text.size()) * 7 + 4, 14);
    auto* cairo = cairo_create(surface);
    cairo_set_source_rgb(cairo, 0, 0, 0);
    cairo_select_font_face(cairo, "monospace", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(cairo, 11);
    cairo_move_to(cairo, 0, 11);
    cairo_show_text(cairo, text.c_str());
    cairo_surface_flush(surface);
    Picture made(cairo_image_surface_get_width(surface), cairo_image_surface_get_height(surface));
    const auto* pixels = cairo_image_surface_get_data(surface);
    const int stride = cairo_image_surface_get_stride(surface);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            made.set(x, y, static_cast<std::uint32_t>(pixels[y * stride + x * 4 + 3]) << 24);
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    return made;
}

bool sheet(const std::string& prefix, const std::string& file) {
    constexpr int width = 1600, gap = 10, most_height = 6000;
    Picture page(width, most_height);
    page.box(0, 0, width, most_height, 0xFFB9C4CC);
    int x = gap, y = gap, tall = 0;
    bool any = false;
    for (const std::string& name : picture_names(prefix)) {
        const Picture& small = picture(picture_id(name));
        if (!small) continue;
        const int scale = std::clamp(160 / std::max(small.width, small.height), 1, 6);
        const Picture text = caption(name);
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
        tall = std::max(tall, small.height * scale + 16);
        x += needed + gap;
        any = true;
        if (y + tall > most_height) break;
    }
    return any && png_write(file, page.part(0, 0, width, std::min(y + tall + gap, most_height)));
}
