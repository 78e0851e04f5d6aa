/*
 * Cuts a text into lines of fixed-width cells and has Cairo draw them straight into the pixels of
 * a new picture.
 */
#include "tools/caption.h"

#include <cairo.h>

#include <algorithm>

// Written by Cairo, so that a sheet works without the game's own font.
Picture caption_picture(std::string_view text, int width) {
    constexpr int letter = 6, line = 12;
    const int letters = std::max(static_cast<int>(text.size()), 1);
    if (!width) width = letters * letter;
    // Rounds up: 20 letters at width 60 give 10 across and (20 + 9) / 10 = 2 lines. At least 1
    // across keeps a width below 6 from dividing by zero.
    const int across = std::max(width / letter, 1), lines = (letters + across - 1) / across;
    Picture made(width, lines * line + 2);
    // The surface borrows the pixels, so it must be destroyed before the picture is handed back.
    auto* surface = cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(made.pixels.data()),
                                                        CAIRO_FORMAT_ARGB32, made.width, made.height, made.width * 4);
    auto* cairo = cairo_create(surface);
    cairo_select_font_face(cairo, "monospace", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_NORMAL);
    cairo_set_font_size(cairo, 10);
    for (int i = 0; i < lines; ++i) {
        cairo_move_to(cairo, 0, 10 + i * line);
        cairo_show_text(cairo, std::string(text.substr(i * across, across)).c_str());
    }
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    return made;
}
