/*
 * Turns grids of characters into pictures, and finds the drawing that a name asks for. drawings()
 * files each drawing under its name, with cut() as its recipe. cut() splits a name into that of a
 * drawing and the words behind it, and read() turns the words into a Wish. The grid then passes
 * through on_canvas() and, for a piece that goes on, joined(), before Marks::cut() colours it.
 */
#include "content/pictures/blocks/drawing.h"

#include <map>

#include "content/pictures/pictures.h"
#include "engine/text.h"

namespace {

// The place in the list is the tint's bit in a layer's marks; the place in the string is the
// shade's index in ramp.
constexpr std::string_view tints[] = {"01234", "56789", "':;!|", "^=+%@"};
// Shadows lean to violet, so that yellow does not turn olive.
constexpr std::uint32_t ramp[] = {0xFFFFFF, 0xEEEAEA, 0xD6CCD2, 0xAC9CAA, 0x786678};

std::uint32_t dyed(std::uint32_t shade, Color dye) {
    // A share has to lie between 0 and 1: a product above 255 would spill into the channel above.
    // 172 at a share of 0.25 gives 43.
    const auto part = [&](int shift, float share) {
        return static_cast<std::uint32_t>(static_cast<float>(shade >> shift & 255) * share + 0.5f) << shift;
    };
    return 0xFF000000u | part(16, dye.r) | part(8, dye.g) | part(0, dye.b);
}

// What a name asks of a drawing.
struct Wish {
    const Drawing::Layer* layer = nullptr;
    const Drawing::Dye* dye = nullptr;
    int piece = -1;  // bit 0: it goes on to the left or above; bit 1: to the right or below
    int frame = 0;
};

// The second index is Wish::piece. Piece 1 goes on to the left, so it is the right end of a row; 3
// goes on both ways.
constexpr std::string_view pieces[][4] = {
    {}, {"_Single", "_Right", "_Left", "_Middle"}, {"_Single", "_Bottom", "_Top", "_Middle"}};

bool complete(const Drawing& drawing, const Wish& wish) {
    if (drawing.layers[0].word && !wish.layer) return false;
    // A dye must be there exactly when the layer takes one, so a dye too many spoils a reading
    // just as a missing one does. A frame's number may be left out.
    const bool takes_Dye = !drawing.dyes.empty() && (!wish.layer || wish.layer->marks & drawing.dyed);
    return takes_Dye == (wish.dye != nullptr) && (drawing.join == Drawing::Join::none || wish.piece >= 0);
}

// Words come in any order, and "_Middle" may be a layer or a piece: so each reading is tried.
std::optional<Wish> read(const Drawing& drawing, std::string_view words, const Wish& wish = {}) {
    // Running out of words is not the end: a layer whose word is "" may still be wanted, and the
    // search below finds it.
    if (words.empty() && complete(drawing, wish)) return wish;
    std::optional<Wish> found;
    const auto take = [&](std::string_view word, const Wish& more) {
        if (!found && words.starts_with(word)) found = read(drawing, words.substr(word.size()), more);
    };
    // Each attempt fills a field that was still unset. So the recursion ends even where a word is
    // "" and uses up no letters.
    for (const auto& layer : drawing.layers)
        if (layer.word && !wish.layer) take(layer.word, {&layer, wish.dye, wish.piece, wish.frame});
    for (const auto& dye : drawing.dyes)
        if (!wish.dye) take(dye.word, {wish.layer, &dye, wish.piece, wish.frame});
    for (int piece = 0; piece < 4 && wish.piece < 0 && drawing.join != Drawing::Join::none; ++piece)
        take(pieces[static_cast<int>(drawing.join)][piece], {wish.layer, wish.dye, piece, wish.frame});
    const std::string_view word = words.substr(0, words.find('_', 1));
    if (int frame = 0; !wish.frame && word.starts_with('_') && parse(word.substr(1), frame) && frame > 0)
        take(word, {wish.layer, wish.dye, wish.piece, frame});
    return found;
}

Marks on_canvas(const Drawing& drawing, Marks grid) {
    if (drawing.half) grid = grid.completed();
    // Rounds up to whole cells: 16 stays 16, and 17 becomes 32.
    const auto side = [](int given, int needed) { return given ? given : (needed + 15) / 16 * 16; };
    Marks canvas(side(drawing.width, grid.width), side(drawing.height, grid.height + drawing.lift));
    canvas.draw(grid, (canvas.width - grid.width) / 2,
                drawing.hangs ? drawing.lift : canvas.height - grid.height - drawing.lift);
    return canvas;
}

Marks joined(const Drawing& drawing, const Marks& single, int piece) {
    const bool row = drawing.join == Drawing::Join::row;
    // The canvas has to be longer than both ends together, or the remainder below would divide by
    // zero.
    const int length = row ? single.width : single.height, between = length - 2 * drawing.ends;
    const auto from = [&](int at) {
        const bool dropped = (at < drawing.ends && piece & 1) || (at >= length - drawing.ends && piece & 2);
        // A dropped pixel is read from the middle part, as if that repeated. With a length of 16
        // and ends of 3, between is 10: pixel 0 reads 3 + 157 % 10 = 10, and pixel 15 reads 3 +
        // 172 % 10 = 5. Adding length * between keeps the dividend from going negative.
        return dropped ? drawing.ends + (at - drawing.ends + length * between) % between : at;
    };
    Marks made = single;
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) made.set(x, y, row ? single.get(from(x), y) : single.get(x, from(y)));
    return made;
}

std::multimap<std::string_view, const Drawing*>& all() {
    static std::multimap<std::string_view, const Drawing*> by_name;
    return by_name;
}

Picture cut(std::string_view name) {
    // The longest name is tried first, so "Tile_Snowman_Hat_Top_Line" finds its own drawing before
    // "Tile_Snowman_Hat_Top". Where the words cannot be read or the frame does not exist, the
    // search goes on with the next drawing or a shorter name.
    for (std::size_t length = name.size(); length > 0; --length)
        for (auto [at, end] = all().equal_range(name.substr(0, length)); at != end; ++at) {
            const Drawing& drawing = *at->second;
            const auto wish = read(drawing, name.substr(length));
            if (!wish) continue;
            // No number and "_1" both mean the first frame.
            const Marks grid(drawing.rows, std::max(wish->frame - 1, 0));
            if (!grid.width) continue;
            Marks made = on_canvas(drawing, grid);
            if (wish->piece > 0) made = joined(drawing, made, wish->piece);
            const unsigned layer = wish->layer ? wish->layer->marks : marks::all;
            return wish->dye ? made.cut(layer, wish->dye->a, wish->dye->b) : made.cut(layer);
        }
    return {};
}

}  // namespace

const Drawing::Dye* dye_called(std::span<const Drawing::Dye> dyes, std::string_view word) {
    const auto found = std::ranges::find_if(dyes, [&](const auto& dye) { return word == dye.word; });
    return found == dyes.end() ? nullptr : &*found;
}

// The table keeps addresses and views of the names, so the drawings must live as long as recipes
// may be called.
void drawings(std::span<const Drawing> lasting, Where source) {
    for (const Drawing& drawing : lasting) {
        all().emplace(drawing.name, &drawing);
        recipe(drawing.name, cut, source);
    }
}

std::vector<std::string> drawing_names() {
    std::vector<std::string> names;
    for (const auto& [name, drawing] : all()) {
        for (const auto& layer : drawing->layers) {
            if (&layer != drawing->layers && !layer.word) continue;
            // This has to agree with complete(), or the names listed here would find no drawing.
            // Only the first dye is listed, and no frame numbers.
            const bool takes_Dye = !drawing->dyes.empty() && (!layer.word || layer.marks & drawing->dyed);
            const int ends = drawing->join == Drawing::Join::none ? 1 : 4;
            for (const std::string_view piece : std::span(pieces[static_cast<int>(drawing->join)], ends))
                names.push_back(std::string(name) + (layer.word ? layer.word : "") +
                                (takes_Dye ? drawing->dyes[0].word : "") + std::string(piece));
        }
    }
    return names;
}

Marks::Marks(std::string_view rows, int frame) {
    std::vector<std::string_view> lines;
    for (const std::string_view row : split(rows, "\n")) {
        // Spaces part the frames and empty parts are skipped, so indentation does not count and an
        // empty pixel has to be written as '.'.
        int at = 0;
        for (const std::string_view part : split(row, " "))
            if (!part.empty() && at++ == frame) lines.push_back(part);
    }
    const auto ragged = [&](std::string_view line) { return line.size() != lines[0].size(); };
    // The test for no lines must come first, as ragged() looks at lines[0].
    if (lines.empty() || std::ranges::any_of(lines, ragged)) return;
    width = static_cast<int>(lines[0].size());
    height = static_cast<int>(lines.size());
    for (const std::string_view line : lines) cells.append(line);
}

void Marks::box(int x, int y, int w, int h, char mark) {
    for (int j = y; j < y + h; ++j)
        for (int i = x; i < x + w; ++i) set(i, j, mark);
}

void Marks::draw(const Marks& other, int x, int y) {
    for (int j = 0; j < other.height; ++j)
        for (int i = 0; i < other.width; ++i)
            if (other.get(i, j) != '.') set(x + i, y + j, other.get(i, j));
}

Marks Marks::mirrored() const {
    Marks made = *this;
    for (int y = 0; y < height; ++y) std::reverse(made.cells.begin() + y * width, made.cells.begin() + (y + 1) * width);
    return made;
}

Marks Marks::completed() const {
    Marks whole(width * 2, height);
    whole.draw(*this, 0, 0);
    whole.draw(mirrored(), width, 0);
    return whole;
}

Picture Marks::cut(unsigned layer, Color a, Color b) const {
    std::uint32_t colors[128] = {};
    if (layer & marks::fixed) std::copy_n(grid_letters, 128, colors);
    const Color dyes[] = {a, b, {}, {}};
    // This comes after the letters, so a tint's characters keep no letter's colour: where the
    // layer lacks the tint they become 0, which is transparent. Tints C and D take the default
    // colour, whatever a and b are.
    for (int tint = 0; tint < 4; ++tint)
        for (int shade = 0; shade < 5; ++shade)
            colors[static_cast<int>(tints[tint][shade])] = layer >> tint & 1 ? dyed(ramp[shade], dyes[tint]) : 0;
    Picture made(width, height);
    for (std::size_t i = 0; i < cells.size(); ++i) made.pixels[i] = colors[cells[i] & 127];
    return made;
}
