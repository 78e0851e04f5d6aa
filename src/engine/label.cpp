#include "engine/label.h"

#include <glib.h>

#include "engine/drawing.h"
#include "engine/shaping.h"
#include "engine/text.h"
#include "engine/window.h"

namespace {

Color_Runs runs_of(std::string_view text) {
    Color_Runs runs;
    std::uint32_t color = Color_Runs::own;
    while (!text.empty()) {
        if (text.starts_with("\u2060")) {
            text.remove_prefix(3);
        } else if (text.starts_with("[-]")) {
            color = Color_Runs::own;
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

void lay_out_own(Words& words, const Color_Runs& runs) {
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
            piece.color = fixed                            ? fixed
                          : piece.color == Color_Runs::own ? packed(words.type.color) | 0xFF000000u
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

float scale_of(const Drawing& drawing) {
    const Matrix& world = nodes[drawing.node].world;
    return std::max(window.view.h / static_cast<float>(window.units.height) * std::hypot(world.c, world.d), 0.01f);
}

bool own_font(const Words& words, const Color_Runs& runs) {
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
    const Color_Runs runs = runs_of(words.text);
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
        const Color_Runs runs = runs_of(words.text);
        const float scale = window.view.h / static_cast<float>(window.units.height);
        if (own_font(words, runs)) lay_out_own(words, runs);
        else measure_shaped(words, runs, scale);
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
