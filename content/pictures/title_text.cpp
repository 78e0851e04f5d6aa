/*
 * Renders the title's line of text with Pango and turns its coverage into a picture of white
 * letters in a dark rim. text finds the words by the end of the picture's name, measures their
 * ink, and draws them on a canvas as large as the picture, so both share the same coordinates.
 */
#include <pango/pangocairo.h>

#include "content/pictures/ui.h"

// "Tap to start" in every language. Two pixels a unit: the sprite stands on an object of half the size.
namespace {

struct Words { std::string_view language, text; };
constexpr Words all_words[] = {
#include "title_words.h"
};

// The file of a language is named like its picture, but for capitals and doubled lines. Japanese has one picture.
bool same(std::string_view language, std::string_view name) {
    // Stops at the end of the name and ignores what is left of the language, so a short name takes
    // the first row that begins with it.
    for (; !name.empty(); name.remove_prefix(1), language.remove_prefix(1)) {
        if (language.starts_with("__")) language.remove_prefix(1);
        if (language.empty() || (language[0] | ' ') != (name[0] | ' ')) return false;
    }
    return true;
}

const char* tag(std::string_view language) {
    // The first start that fits is returned, so longer entries stand before shorter ones that
    // begin alike.
    static constexpr std::pair<std::string_view, const char*> tags[] = {
        {"chinese_Simplified", "zh-cn"}, {"chinese_Traditional__Hong_Kong", "zh-hk"}, {"chinese_Traditional", "zh-tw"},
        {"japanese", "ja"}, {"korean", "ko"}};
    for (const auto& [start, found] : tags) if (language.starts_with(start)) return found;
    return "en";
}

Picture text(std::string_view name) {
    const auto words = std::find_if(std::begin(all_words), std::end(all_words),
                                    [&](const Words& one) { return same(one.language, name.substr(11)); });
    // With nothing after the 11 characters of the prefix, same accepts any row, hence the test of
    // the size.
    if (words == std::end(all_words) || name.size() == 11) return {};

    PangoContext* context = pango_font_map_create_context(pango_cairo_font_map_get_default());
    pango_context_set_language(context, pango_language_from_string(tag(words->language)));
    PangoLayout* layout = pango_layout_new(context);
    PangoFontDescription* font = pango_font_description_from_string("Noto Sans Bold");
    pango_font_description_set_absolute_size(font, 20 * PANGO_SCALE);
    pango_layout_set_font_description(layout, font);
    pango_layout_set_text(layout, words->text.data(), static_cast<int>(words->text.size()));
    PangoRectangle area;
    pango_layout_get_pixel_extents(layout, &area, nullptr);

    constexpr int rim = 3;
    Picture made(area.width + 2 * rim, area.height + 2 * rim + 1);
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, made.width, made.height);
    cairo_t* cairo = cairo_create(surface);
    // Puts the top left corner of the ink at (3, 3), wherever the font places it in the layout.
    cairo_move_to(cairo, rim - area.x, rim - area.y);
    pango_cairo_layout_path(cairo, layout);
    cairo_fill(cairo);
    cairo_surface_flush(surface);
    const auto* pixels = cairo_image_surface_get_data(surface);
    const int stride = cairo_image_surface_get_stride(surface);
    // The test of the bounds comes first because near asks for places up to 2 pixels outside, and
    // 3 above, where there is no byte to read.
    const auto inked = [&](int x, int y) { return made.inside(x, y) && pixels[y * stride + x] > 110; };
    const auto near = [&](int x, int y) {
        for (int j = -2; j <= 2; ++j)
            for (int i = -2; i <= 2; ++i)
                if (i * i + j * j <= 5 && inked(x + i, y + j)) return true;
        return false;
    };
    // Letters go before the rim, which is their outline widened by about 2 pixels, together with a
    // copy one row lower.
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            if (inked(x, y)) made.set(x, y, 0xFFFFFFFF);
            else if (near(x, y) || near(x, y - 1)) made.set(x, y, ink('U'));
    // The pixels belong to the surface, so it may go only after the loops have read them.
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    pango_font_description_free(font);
    g_object_unref(layout);
    g_object_unref(context);
    return made;
}

}  // namespace

void title_text() { recipe("Title_Text_", text); }
