/*
 * Makes the 16 × 16 signs. sign reads the kind from the picture's name and sends the text to
 * spelled, which joins the game's letter pictures, or to written, which renders it with a font. A
 * heart is a fixed grid, and a kana is first looked up by its sound. Numbers and sounds that are
 * not in the tables give an empty picture.
 */
#include <pango/pangocairo.h>

#include "content/pictures/nature.h"

// Letters, figures and a heart to hang on walls, white as the game gives them their colours.
namespace {

// Hiragana; a katakana letter stands 96 places further on.
constexpr std::string_view kana =
    " a あ i い u う e え o お ka か ki き ku く ke け ko こ sa さ si し su す se せ so そ ta た chi ち tsu つ te て to と"
    " na な ni に nu ぬ ne ね no の ha は hi ひ hu ふ he へ ho ほ ma ま mi み mu む me め mo も ya や yu ゆ yo よ"
    " ra ら ri り ru る re れ ro ろ wa わ n ん ga が gi ぎ gu ぐ ge げ go ご za ざ zi じ zu ず ze ぜ zo ぞ"
    " da だ di ぢ du づ de で do ど ba ば bi び bu ぶ be べ bo ぼ pa ぱ pi ぴ pu ぷ pe ぺ po ぽ lya ゃ lyu ゅ lyo ょ ";
constexpr std::string_view chinese[] = {"一", "二", "三", "四", "五", "六", "七", "八", "九", "十"};
constexpr std::string_view roman[] = {"I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"};

Picture centered(const Picture& small) {
    Picture made(16, 16);
    made.draw(small, (16 - small.width) / 2, (16 - small.height) / 2);
    return made;
}

// In the game's own letters.
Picture spelled(std::string_view text) {
    Picture made(16, 14);
    int width = 0;
    for (const char letter : text) {
        const Picture& one = picture(picture_id(std::string("Font_") + letter));
        made.draw(one, width, 0);
        width += one.width + 1;
    }
    // The gap after the last letter is left out, or the text would sit off the middle.
    return centered(made.part(0, 0, width - 1, 14));
}

// In a font's.
Picture written(std::string_view text) {
    PangoContext* context = pango_font_map_create_context(pango_cairo_font_map_get_default());
    // Many Chinese characters have regional shapes, and the language decides which the font gives.
    pango_context_set_language(context, pango_language_from_string("ja"));
    PangoLayout* layout = pango_layout_new(context);
    PangoFontDescription* font = pango_font_description_from_string("Noto Sans Bold");
    pango_font_description_set_absolute_size(font, 15 * PANGO_SCALE);
    pango_layout_set_font_description(layout, font);
    pango_layout_set_text(layout, text.data(), static_cast<int>(text.size()));
    PangoRectangle area;
    pango_layout_get_pixel_extents(layout, &area, nullptr);
    cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_A8, 16, 16);
    cairo_t* cairo = cairo_create(surface);
    // Taking off area.x and area.y centres the ink itself and not the layout's box, which has room
    // around it.
    cairo_move_to(cairo, (16 - area.width) / 2 - area.x, (16 - area.height) / 2 - area.y);
    pango_cairo_show_layout(cairo, layout);
    cairo_surface_flush(surface);
    Picture made(16, 16);
    const auto* pixels = cairo_image_surface_get_data(surface);
    const int stride = cairo_image_surface_get_stride(surface);
    // The limit lies below half coverage, so thin strokes survive at this small size.
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x)
            if (pixels[y * stride + x] > 95) made.set(x, y, white);
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    pango_font_description_free(font);
    g_object_unref(layout);
    g_object_unref(context);
    return made;
}

Picture sign(std::string_view whole) {
    const Name name{whole};
    // Unsigned on purpose: a step of 0 makes number - 1 wrap to a huge value, so the size checks
    // below turn it away as well.
    const auto number = static_cast<std::size_t>(name.step());
    std::string word(whole.substr(whole.rfind('_') + 1));
    if (name.has("_Heart"))
        return marked(16, 16, R"(
            ................
            ................
            ..####....####..
            .######..######.
            .##############.
            .##############.
            .##############.
            .##############.
            ..############..
            ..############..
            ...##########...
            ....########....
            .....######.....
            ......####......
            .......##.......
            ................)", [](char) { return white; });
    if (name.has("_Chinese")) return number - 1 < std::size(chinese) ? written(chinese[number - 1]) : Picture();
    if (name.has("_Roman")) return number - 1 < std::size(roman) ? spelled(roman[number - 1]) : Picture();
    // Has to come before the first letter is made small below, since capitals are spelled as they
    // stand.
    if (name.has("_Capital") || name.has("_Arabic")) return spelled(word);
    word[0] = static_cast<char>(word[0] | ' ');
    if (name.has("_Small")) return spelled(word);
    // The blanks on both sides make the sound match whole, so that a does not find ka.
    const auto at = kana.find(" " + word + " ");
    if (at == kana.npos) return {};
    // Skips the blank, the sound and the second blank. Each kana takes 3 bytes in UTF-8.
    std::string letter(kana.substr(at + word.size() + 2, 3));
    if (name.has("_Katakana")) {
        // Joins the low 12 bits of the code from the last two bytes, adds 96 and splits them
        // again. か is E3 81 8B, so the code is 64 + 11 = 75; 171 then gives 82 AB, and E3 82 AB is
        // カ. The first byte stays the same for the whole table.
        const int code = (letter[1] & 63) << 6 | (letter[2] & 63);
        letter[1] = static_cast<char>(128 | (code + 96) >> 6), letter[2] = static_cast<char>(128 | ((code + 96) & 63));
    }
    return written(letter);
}

}  // namespace

void signs() { recipe("Tile_Text", sign); }
