/*
 * Shapes a label with Pango and paints it with Cairo into a texture. Measuring and drawing build
 * the same Layout, so both find the same size for the same input. Pango works in pixels here;
 * `scale` converts from the label's units and back. Drawing stamps the outline first, then the
 * coloured letters, and turns the result into a Picture. The font context and the font description
 * are made once and shared, while language and size are set anew for each Layout.
 */
#include "engine/shaping.h"

#include <pango/pangocairo.h>

namespace {

// Owns the Pango layout and the list of attributes, and releases both, which is why it cannot be
// copied. The layout starts with attributes that lack the colours; `colors` holds the same ones
// and the colours, for lay_out_shaped() to set before the last stamp.
struct Layout {
    PangoLayout* layout;
    PangoAttrList* colors = pango_attr_list_new();

    Layout(const Words& words, const Color_Runs& runs, float scale) {
        static PangoContext* context = [] {
            auto* made = pango_font_map_create_context(pango_cairo_font_map_new());
            pango_context_set_base_dir(made, PANGO_DIRECTION_LTR);
            auto* options = cairo_font_options_create();
            cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_SLIGHT);
            cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
            pango_cairo_context_set_font_options(made, options);
            cairo_font_options_destroy(options);
            return made;
        }();
        pango_context_set_language(context,
                                   pango_language_from_string(words.language.empty() ? "en" : words.language.c_str()));
        layout = pango_layout_new(context);
        // With automatic direction, a paragraph that begins with Arabic or Hebrew would swap the
        // meaning of left and right alignment.
        pango_layout_set_auto_dir(layout, FALSE);
        // For these two scripts the system would choose among whatever else is installed.
        static PangoFontDescription* font =
            pango_font_description_from_string("Noto Sans,Noto Sans Arabic,Noto Sans Hebrew Bold");
        const float part =
            words.language == "my" ? 0.73f : 0.88f;  // as large as our own font; Burmese letters are tall
        // Pango counts in fractions of a pixel, PANGO_SCALE to each. Size 20 at scale 2 becomes 20
        // * 2 * 0.88 = 35.2 pixels, or 29.2 for Burmese; nothing goes below 4.
        pango_font_description_set_absolute_size(font, std::max(words.type.size * scale * part, 4.f) * PANGO_SCALE);
        pango_layout_set_font_description(layout, font);
        pango_layout_set_text(layout, runs.text.data(), static_cast<int>(runs.text.size()));
        pango_layout_set_alignment(layout, words.type.align == Align::left    ? PANGO_ALIGN_LEFT
                                           : words.type.align == Align::right ? PANGO_ALIGN_RIGHT
                                                                              : PANGO_ALIGN_CENTER);
        if (words.type.wrap > 0) {
            // Cut to whole pixels. Without a width, lines end only where the text has a line
            // break.
            pango_layout_set_width(layout, static_cast<int>(words.type.wrap * scale) * PANGO_SCALE);
            pango_layout_set_wrap(layout, PANGO_WRAP_WORD_CHAR);
            // A hyphen that nobody typed would become part of an address or a name.
            pango_attr_list_insert(colors, pango_attr_insert_hyphens_new(FALSE));
        }
        // Their fonts leave so much air between lines that three would not fit a dialog.
        if (const auto& tag = words.language; tag == "ar" || tag == "ur" || tag == "ug" || tag == "my") {
            const auto pitch = static_cast<int>(words.type.size * scale * 1.3f * PANGO_SCALE);
            pango_attr_list_insert(colors, pango_attr_line_height_new_absolute(pitch));
        }
        // The outline is drawn before the colours are set.
        PangoAttrList* uncolored = pango_attr_list_copy(colors);
        // The layout takes a reference of its own, so ours can go at once. It gets a copy because
        // the colours are still to be inserted into `colors`.
        pango_layout_set_attributes(layout, uncolored);
        pango_attr_list_unref(uncolored);
        // Neighbouring bytes of one colour become one attribute. If bytes 3 to 7 are red, it runs
        // from 3 to 8, the end not included. Bytes with the label's own colour get none and take
        // Cairo's source colour.
        for (std::size_t i = 0; i < runs.colors.size();) {
            std::size_t end = i;
            while (end < runs.colors.size() && runs.colors[end] == runs.colors[i]) ++end;
            if (const auto color = runs.colors[i]; color != Color_Runs::own) {
                // From 8 bits to 16: 255 * 257 is 65,535, so full stays full.
                const auto part = [&](int shift) { return static_cast<guint16>((color >> shift & 255) * 257); };
                auto* attribute = pango_attr_foreground_new(part(16), part(8), part(0));
                attribute->start_index = static_cast<guint>(i);
                attribute->end_index = static_cast<guint>(end);
                pango_attr_list_insert(colors, attribute);
            }
            i = end;
        }
    }
    ~Layout() {
        pango_attr_list_unref(colors);
        g_object_unref(layout);
    }
    Layout(const Layout&) = delete;

    // Relative to the layout's origin, so left and top may be negative; lay_out_shaped() shifts by
    // them when it draws.
    PangoRectangle box() const {
        PangoRectangle ink, logical;
        pango_layout_get_pixel_extents(layout, &ink, &logical);
        // Marks above and below a line may leave its own box.
        const int top = std::min(ink.y, logical.y), bottom = std::max(ink.y + ink.height, logical.y + logical.height);
        const int left = std::min(ink.x, logical.x), right = std::max(ink.x + ink.width, logical.x + logical.width);
        return {left, top, right - left, bottom - top};
    }
};

void source(cairo_t* cairo, Color color) { cairo_set_source_rgba(cairo, color.r, color.g, color.b, color.a); }

// From pixels back to units: 300 pixels at scale 2 are 150 units.
void measure(Words& words, PangoRectangle box, float scale) {
    words.extent = {static_cast<float>(box.width) / scale, static_cast<float>(box.height) / scale};
    words.measured = true;
}

}  // namespace

void measure_shaped(Words& words, const Color_Runs& runs, float scale) {
    measure(words, Layout(words, runs, scale).box(), scale);
}

void lay_out_shaped(Words& words, const Color_Runs& runs, float scale) {
    const Layout text(words, runs, scale);
    const PangoRectangle box = text.box();
    // Before the early return below, so that the extent is known even when nothing is drawn.
    measure(words, box, scale);
    // An outline that only thickens the letters would fill their gaps if it were widened to a whole pixel.
    const bool clots = words.type.outline == words.type.color && words.type.distance * scale < 0.85f;
    const bool outlined = words.type.outline.a > 0 && !clots;
    // A distance of 0.9 at scale 2 is 1.8 and becomes 2 pixels. At least 1 for an outline, as the
    // loops below step by the margin and would never end with 0.
    const int margin = outlined ? std::max(static_cast<int>(std::lround(words.type.distance * scale)), 1) : 0;
    const int width = box.width + 2 * margin, height = box.height + 2 * margin;
    // The texture, the pieces and the ink stay as they were.
    if (box.width <= 0 || width > 8192 || height > 8192) return;

    auto* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height);
    auto* cairo = cairo_create(surface);
    // Puts the corner of the box at the margin: with box.x = -2 and a margin of 3, the origin goes
    // to 5.
    const auto stamp = [&] {
        cairo_move_to(cairo, margin - box.x, margin - box.y);
        pango_cairo_show_layout(cairo, text.layout);
    };
    if (outlined) {
        // By its shape alone: emoji bring their own colours.
        cairo_push_group_with_content(cairo, CAIRO_CONTENT_ALPHA);
        stamp();
        auto* shape = cairo_pop_group(cairo);
        source(cairo, words.type.outline);
        // Nine copies, at -margin, 0 and margin each way. The pattern's matrix leads from the
        // surface to the shape and so moves it the opposite way, which makes no difference to a
        // symmetrical set.
        for (int x = -margin; x <= margin; x += margin)
            for (int y = -margin; y <= margin; y += margin) {
                cairo_matrix_t moved;
                cairo_matrix_init_translate(&moved, x, y);
                cairo_pattern_set_matrix(shape, &moved);
                cairo_mask(cairo, shape);
            }
        cairo_pattern_destroy(shape);
    }
    pango_layout_set_attributes(text.layout, text.colors);
    Color own = words.type.color;
    own.a = 1;
    source(cairo, own);
    stamp();
    // Cairo must finish its drawing before the pixels are read directly.
    cairo_surface_flush(surface);

    // Cairo multiplies colours by their alpha; the window's pictures do not.
    Picture picture(width, height);
    const auto* pixels = reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(surface));
    // Cairo gives the row length in bytes, and it may be more than the width needs.
    const int stride = cairo_image_surface_get_stride(surface) / 4;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const std::uint32_t color = pixels[y * stride + x], alpha = color >> 24;
            // Nothing to undo here, and the division below needs an alpha above 0.
            if (!alpha) continue;
            // Takes the alpha out again: a stored 64 at alpha 128 becomes 64 * 255 / 128 = 127.
            // The limit keeps a rounded value from running into the next part.
            const auto part = [&](int shift) { return std::min((color >> shift & 255) * 255 / alpha, 255u) << shift; };
            picture.pixels[static_cast<std::size_t>(y * width + x)] =
                alpha == 255 ? color : alpha << 24 | part(16) | part(8) | part(0);
        }
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    words.texture = texture_make(picture);

    const float shrink = words.shrink();
    // The pivot applies to the text without its margin, which is added around it afterwards; so an
    // outline does not move the letters.
    const Span span = span_of(words.type.pivot, words.extent.x * shrink, words.extent.y * shrink);
    const float more = static_cast<float>(margin) / scale * shrink;
    words.pieces = {{span.left - more, span.top + more, span.right + more, span.bottom - more, 0, 0,
                     static_cast<std::uint16_t>(width), static_cast<std::uint16_t>(height), words.texture,
                     0xFFFFFFFFu}};

    PangoRectangle ink;
    pango_layout_get_pixel_extents(text.layout, &ink, nullptr);
    // Pango's y grows downwards and the label's upwards, hence the minus for the top. Subtracting
    // the box's corner makes the ink relative to the span.
    const float unit = shrink / scale, left = span.left + static_cast<float>(ink.x - box.x) * unit,
                top = span.top - static_cast<float>(ink.y - box.y) * unit;
    words.ink = {left, top, left + static_cast<float>(ink.width) * unit, top - static_cast<float>(ink.height) * unit};
    // Counts the characters for which no font had a glyph.
    words.lacks_letters = pango_layout_get_unknown_glyphs_count(text.layout) > 0;
}
