/*
 * Turns a text into a picture of hard-edged white pixels, cut to the ink of its letters. Pango
 * lays the text out, Cairo fills its outlines into a coverage mask, and a threshold decides which
 * pixels are set.
 */
#include <pango/pangocairo.h>

#include "content/pictures/ui/ui.h"

Picture lettering(std::string_view text, const char* language, int size) {
    PangoContext* context = pango_font_map_create_context(pango_cairo_font_map_get_default());
    pango_context_set_language(context, pango_language_from_string(language));
    PangoLayout* layout = pango_layout_new(context);
    PangoFontDescription* font = pango_font_description_from_string("Noto Sans Bold");
    pango_font_description_set_absolute_size(font, size * PANGO_SCALE);
    pango_layout_set_font_description(layout, font);
    pango_layout_set_text(layout, text.data(), text.size());
    PangoRectangle area;
    pango_layout_get_pixel_extents(layout, &area, nullptr);

    Picture made(area.width, area.height);
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, area.width, area.height);
    cairo_t* cairo = cairo_create(surface);
    // The ink need not begin at the layout's origin, so the origin is shifted until the ink's
    // corner lies at 0, 0.
    cairo_move_to(cairo, -area.x, -area.y);
    pango_cairo_layout_path(cairo, layout);
    cairo_fill(cairo);
    cairo_surface_flush(surface);
    const auto* pixels = cairo_image_surface_get_data(surface);
    // Rows of the mask are padded to four bytes: a width of 13 has a stride of 16.
    const int stride = cairo_image_surface_get_stride(surface);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            if (pixels[y * stride + x] > 110) made.set(x, y, 0xFFFFFFFF);
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    pango_font_description_free(font);
    g_object_unref(layout);
    g_object_unref(context);
    return made;
}
