#include "engine/label.h"

#include <pango/pangocairo.h>

#include "engine/drawing.h"
#include "engine/text.h"
#include "engine/window.h"

namespace {

constexpr std::uint32_t own_color = 0;  // a run without a colour of its own

// The text without its colour codes, and the colour of each of its bytes.
struct Runs {
    std::string text;
    std::vector<std::uint32_t> colors;
};

Runs runs_of(std::string_view text) {
    Runs runs;
    std::uint32_t color = own_color;
    while (!text.empty()) {
        if (text.starts_with("\u2060")) {
            text.remove_prefix(3);
        } else if (text.starts_with("[-]")) {
            color = own_color;
            text.remove_prefix(3);
        } else if (unsigned hex = 0;
                   text.size() >= 8 && text[0] == '[' && text[7] == ']' &&
                   std::from_chars(text.data() + 1, text.data() + 7, hex, 16).ptr == text.data() + 7) {
            color = 0xFF000000u | hex;
            text.remove_prefix(8);
        } else {
            runs.text += text[0];
            runs.colors.push_back(color);
            text.remove_prefix(1);
        }
    }
    return runs;
}

// ---- the game's own font: a picture for each letter, all of one height

struct Glyph {
    Placed place;
    int advance;
    bool known;
};

Glyph glyph(char letter) {
    if (letter == ' ') return {{}, 4, true};
    static std::array<Picture_Id, 128> pictures;
    Picture_Id& id = pictures[static_cast<unsigned char>(letter) & 127];
    if (!id) id = picture_id(std::string("Font_") + letter);
    const Placed place = placed(id);
    return {place, place.width + 1, place.width > 0};
}

bool in_own_font(std::string_view text) {
    return std::all_of(text.begin(), text.end(), [](char letter) {
        return letter == '\n' || (letter >= ' ' && static_cast<unsigned char>(letter) < 128 && glyph(letter).known);
    });
}

struct Line {
    std::size_t begin, end;
    int width;
};

std::vector<Line> break_lines(const std::string& text, float limit) {
    std::vector<Line> lines;
    std::size_t begin = 0, space = std::string::npos;
    int width = 0, width_at_space = 0;
    for (std::size_t i = 0; i <= text.size(); ++i) {
        if (i == text.size() || text[i] == '\n') {
            lines.push_back({begin, i, std::max(width - 1, 0)});
            begin = i + 1;
            width = 0;
            space = std::string::npos;
            continue;
        }
        if (text[i] == ' ') {
            space = i;
            width_at_space = width;
        }
        width += glyph(text[i]).advance;
        if (limit > 0 && static_cast<float>(width - 1) > limit && space != std::string::npos) {
            lines.push_back({begin, space, std::max(width_at_space - 1, 0)});
            begin = space + 1;
            width -= width_at_space + glyph(' ').advance;
            space = std::string::npos;
        }
    }
    return lines;
}

void lay_out_own(Words& words, const Runs& runs) {
    const float height = static_cast<float>(std::max<int>(glyph('A').place.height, 1)),
                pixel = words.type.size / height;
    const auto lines = break_lines(runs.text, words.type.wrap / pixel);
    int widest = 0;
    for (const Line& line : lines) widest = std::max(widest, line.width);
    words.extent = {static_cast<float>(widest) * pixel, static_cast<float>(lines.size()) * words.type.size};
    words.measured = true;
    const float shrink = words.shrink();
    const float unit = pixel * shrink;
    const Span span = span_of(words.type.pivot, words.extent.x * shrink, words.extent.y * shrink);
    words.ink = span;
    words.lacks_letters = false;

    std::vector<Piece> letters;
    float top = span.top;
    for (const Line& line : lines) {
        // Whole font pixels, so that letters of centred lines stay on the grid.
        const int spare = widest - line.width;
        float x = span.left + static_cast<float>(words.type.align == Align::left    ? 0
                                                 : words.type.align == Align::right ? spare
                                                                                    : spare / 2) *
                                  unit;
        for (std::size_t i = line.begin; i < line.end; ++i) {
            const Glyph seen = glyph(runs.text[i]);
            const Placed& at = seen.place;
            if (at.width)
                letters.push_back({x, top, x + static_cast<float>(at.width) * unit,
                                   top - static_cast<float>(at.height) * unit, at.x, at.y,
                                   static_cast<std::uint16_t>(at.x + at.width),
                                   static_cast<std::uint16_t>(at.y + at.height), at.texture, runs.colors[i]});
            x += static_cast<float>(seen.advance) * unit;
        }
        top -= height * unit;
    }
    words.pieces.clear();
    const auto stamp = [&](float x, float y, std::uint32_t fixed) {
        for (Piece piece : letters) {
            piece.left += x;
            piece.right += x;
            piece.top += y;
            piece.bottom += y;
            // The label's own alpha comes in when it is drawn, so that a fade lays nothing out again.
            piece.color = fixed                      ? fixed
                          : piece.color == own_color ? packed(words.type.color) | 0xFF000000u
                                                     : piece.color;
            words.pieces.push_back(piece);
        }
    };
    if (words.type.outline.a > 0)
        for (int x = -1; x <= 1; ++x)
            for (int y = -1; y <= 1; ++y)
                if (x || y)
                    stamp(static_cast<float>(x) * words.type.distance, static_cast<float>(y) * words.type.distance,
                          packed(words.type.outline));
    stamp(0, 0, 0);
}

// ---- all other letters

struct Layout {
    PangoLayout* layout;
    PangoAttrList* colors = pango_attr_list_new();

    Layout(const Words& words, const Runs& runs, float scale) {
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
        pango_layout_set_auto_dir(layout, FALSE);
        // For these two scripts the system would choose among whatever else is installed.
        static PangoFontDescription* font =
            pango_font_description_from_string("Noto Sans,Noto Sans Arabic,Noto Sans Hebrew Bold");
        const float part =
            words.language == "my" ? 0.73f : 0.88f;  // as large as our own font; Burmese letters are tall
        pango_font_description_set_absolute_size(font, std::max(words.type.size * scale * part, 4.f) * PANGO_SCALE);
        pango_layout_set_font_description(layout, font);
        pango_layout_set_text(layout, runs.text.data(), static_cast<int>(runs.text.size()));
        pango_layout_set_alignment(layout, words.type.align == Align::left    ? PANGO_ALIGN_LEFT
                                           : words.type.align == Align::right ? PANGO_ALIGN_RIGHT
                                                                              : PANGO_ALIGN_CENTER);
        if (words.type.wrap > 0) {
            pango_layout_set_width(layout, static_cast<int>(words.type.wrap * scale) * PANGO_SCALE);
            pango_layout_set_wrap(layout, PANGO_WRAP_WORD_CHAR);
            // A hyphen that nobody typed would become part of an address or a name.
            pango_attr_list_insert(colors, pango_attr_insert_hyphens_new(FALSE));
            PangoAttrList* uncolored = pango_attr_list_copy(colors);
            pango_layout_set_attributes(layout, uncolored);
            pango_attr_list_unref(uncolored);
        }
        // Their fonts leave so much air between lines that three would not fit a dialog.
        if (const auto& tag = words.language; tag == "ar" || tag == "ur" || tag == "ug" || tag == "my") {
            const auto pitch = static_cast<int>(words.type.size * scale * 1.3f * PANGO_SCALE);
            pango_attr_list_insert(colors, pango_attr_line_height_new_absolute(pitch));
            PangoAttrList* uncolored = pango_attr_list_copy(colors);
            pango_layout_set_attributes(layout, uncolored);
            pango_attr_list_unref(uncolored);
        }
        for (std::size_t i = 0; i < runs.colors.size();) {
            std::size_t end = i;
            while (end < runs.colors.size() && runs.colors[end] == runs.colors[i]) ++end;
            if (const auto color = runs.colors[i]; color != own_color) {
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

void lay_out_shaped(Words& words, const Runs& runs, float scale) {
    const Layout text(words, runs, scale);
    const PangoRectangle box = text.box();
    words.extent = {static_cast<float>(box.width) / scale, static_cast<float>(box.height) / scale};
    words.measured = true;
    // An outline that only thickens the letters would fill their gaps if it were widened to a whole pixel.
    const bool clots = words.type.outline == words.type.color && words.type.distance * scale < 0.85f;
    const bool outlined = words.type.outline.a > 0 && !clots;
    const float edge = outlined ? std::max(words.type.distance * scale, 1.f) : 0;
    const int margin = static_cast<int>(std::ceil(edge)), width = box.width + 2 * margin,
              height = box.height + 2 * margin;
    if (box.width <= 0 || width > 8192 || height > 8192) return;

    auto* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height);
    auto* cairo = cairo_create(surface);
    const auto stamp = [&](float x, float y) {
        cairo_move_to(cairo, static_cast<double>(x) + margin - box.x, static_cast<double>(y) + margin - box.y);
        pango_cairo_show_layout(cairo, text.layout);
    };
    if (outlined) {
        source(cairo, words.type.outline);
        for (int x = -1; x <= 1; ++x)
            for (int y = -1; y <= 1; ++y)
                if (x || y) stamp(static_cast<float>(x) * edge, static_cast<float>(y) * edge);
    }
    pango_layout_set_attributes(text.layout, text.colors);
    Color own = words.type.color;
    own.a = 1;
    source(cairo, own);
    stamp(0, 0);
    cairo_surface_flush(surface);

    // Cairo multiplies colours by their alpha; the window's pictures do not.
    Picture picture(width, height);
    const auto* pixels = reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(surface));
    const int stride = cairo_image_surface_get_stride(surface) / 4;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const std::uint32_t color = pixels[y * stride + x], alpha = color >> 24;
            if (!alpha) continue;
            const auto part = [&](int shift) { return std::min((color >> shift & 255) * 255 / alpha, 255u) << shift; };
            picture.pixels[static_cast<std::size_t>(y * width + x)] =
                alpha == 255 ? color : alpha << 24 | part(16) | part(8) | part(0);
        }
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
    words.texture = texture_make(picture);

    const float shrink = words.shrink();
    const Span span = span_of(words.type.pivot, words.extent.x * shrink, words.extent.y * shrink);
    const float more = static_cast<float>(margin) / scale * shrink;
    words.pieces = {{span.left - more, span.top + more, span.right + more, span.bottom - more, 0, 0,
                     static_cast<std::uint16_t>(width), static_cast<std::uint16_t>(height), words.texture,
                     0xFFFFFFFFu}};

    PangoRectangle ink;
    pango_layout_get_pixel_extents(text.layout, &ink, nullptr);
    const float unit = shrink / scale, left = span.left + static_cast<float>(ink.x - box.x) * unit,
                top = span.top - static_cast<float>(ink.y - box.y) * unit;
    words.ink = {left, top, left + static_cast<float>(ink.width) * unit, top - static_cast<float>(ink.height) * unit};
    words.lacks_letters = pango_layout_get_unknown_glyphs_count(text.layout) > 0;
}

float scale_of(const Drawing& drawing) {
    const Matrix& world = nodes[drawing.node].world;
    return std::max(window.view.h / static_cast<float>(window.units.height) * std::hypot(world.c, world.d), 0.01f);
}

bool own_font(const Words& words, const Runs& runs) {
    return words.type.font == Font::bitmap && in_own_font(runs.text);
}

Drawing* drawing_of(Obj obj) {
    const Node* node = node_of(obj);
    return node && node->drawing && drawings[node->drawing].words ? &drawings[node->drawing] : nullptr;
}

// What changes the shape of a text has it laid out again.
template <class Value, class New>
void change(Obj obj, Drawing* drawing, Value& old, const New& value) {
    if (old == value) return;
    old = value;
    drawing->words->drawn = drawing->words->measured = false;
    drawing_stale(nodes[obj.slot].drawing);
}

template <class Value>
void change(Obj obj, Value Type::*field, const Value& value) {
    if (Drawing* drawing = drawing_of(obj)) change(obj, drawing, drawing->words->type.*field, value);
}

}  // namespace

bool words_refresh(Drawing& drawing) {
    Words& words = *drawing.words;
    const float scale = scale_of(drawing);
    // A shaped text is drawn again when it is seen at another size, so that it is always sharp.
    if (words.drawn && (!words.texture || std::abs(words.scale / scale - 1) < 0.004f)) return !words.pieces.empty();
    texture_drop(words.texture);
    words.texture = 0;
    words.pieces.clear();
    words.drawn = true;
    words.scale = scale;
    if (words.text.empty()) return false;
    const Runs runs = runs_of(words.text);
    if (own_font(words, runs)) lay_out_own(words, runs);
    else lay_out_shaped(words, runs, scale);
    return !words.pieces.empty();
}

const std::vector<Piece>& words_pieces(const Drawing& drawing) { return drawing.words->pieces; }
std::string words_bare(std::string_view text) { return runs_of(text).text; }

Label label(Obj parent, std::string_view text, const Type& type) {
    const Obj obj = object(parent, {type.x, type.y, type.angle, type.scale, type.hidden});
    Drawing& drawing = drawings[drawing_add(obj.slot)];
    drawing.depth = type.depth;
    drawing.words = std::make_unique<Words>();
    drawing.words->text = text;
    drawing.words->type = type;
    drawing.words->type.color.a *= type.alpha;
    drawing.color.a = drawing.words->type.color.a;
    return {obj};
}

const std::string& Label::text() const {
    static const std::string none;
    const Drawing* drawing = drawing_of(obj);
    return drawing ? drawing->words->text : none;
}
void Label::text(std::string_view text) const {
    if (Drawing* drawing = drawing_of(obj)) change(obj, drawing, drawing->words->text, text);
}
const Type& Label::type() const {
    static const Type none;
    const Drawing* drawing = drawing_of(obj);
    return drawing ? drawing->words->type : none;
}
void Label::language(std::string_view tag) const {
    if (Drawing* drawing = drawing_of(obj)) change(obj, drawing, drawing->words->language, tag);
}
void Label::depth(int depth) const {
    Drawing* drawing = drawing_of(obj);
    if (!drawing || drawing->depth == depth) return;
    drawing->depth = drawing->words->type.depth = depth;
    drawing_stale(nodes[obj.slot].drawing);
}
void Label::font(Font value) const { change(obj, &Type::font, value); }
void Label::size(float value) const { change(obj, &Type::size, value); }
void Label::pivot(Pivot value) const { change(obj, &Type::pivot, value); }
void Label::align(Align value) const { change(obj, &Type::align, value); }
void Label::color(Color value) const {
    alpha(value.a);
    change(obj, &Type::color, value);
}
void Label::alpha(float value) const {
    Drawing* drawing = drawing_of(obj);
    if (!drawing || drawing->color.a == value) return;
    drawing->color.a = drawing->words->type.color.a = value;
    drawing_stale(nodes[obj.slot].drawing);
}
void Label::outline(Color color, float distance) const {
    change(obj, &Type::outline, color);
    change(obj, &Type::distance, distance);
}
void Label::width(float value) const { change(obj, &Type::width, value); }
void Label::wrap(float value) const { change(obj, &Type::wrap, value); }

Vec2 Label::extent() const {
    Drawing* drawing = drawing_of(obj);
    if (!drawing || drawing->words->text.empty()) return {};
    Words& words = *drawing->words;
    if (!words.measured) {
        const Runs runs = runs_of(words.text);
        const float scale = window.view.h / static_cast<float>(window.units.height);
        if (own_font(words, runs)) lay_out_own(words, runs);
        else {
            const PangoRectangle box = Layout(words, runs, scale).box();
            words.extent = {static_cast<float>(box.width) / scale, static_cast<float>(box.height) / scale};
            words.measured = true;
        }
    }
    return words.extent;
}

std::string plain(std::string_view foreign) {
    std::string safe;
    for (std::size_t i = 0; i < foreign.size(); ++i) {
        const auto code = static_cast<unsigned char>(foreign[i]);
        if (code < ' ' || code == 127) continue;
        // Marks that turn the direction of what follows: U+202A to U+202E and U+2066 to U+2069.
        if (code == 0xE2 && i + 2 < foreign.size()) {
            const auto second = static_cast<unsigned char>(foreign[i + 1]),
                       third = static_cast<unsigned char>(foreign[i + 2]);
            if ((second == 0x80 && third >= 0xAA && third <= 0xAE) ||
                (second == 0x81 && third >= 0xA6 && third <= 0xA9)) {
                i += 2;
                continue;
            }
        }
        safe += foreign[i];
        if (foreign[i] == '[') safe += "\u2060";  // unseen, but no colour code begins like this
    }
    // A damaged file may hold bytes that are no letters.
    char* valid = g_utf8_make_valid(safe.data(), safe.size());
    safe = valid;
    g_free(valid);
    return safe;
}
