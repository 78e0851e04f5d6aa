/*
 * Draws the logo for one language. logo finds the form, and a Logo draws its pieces one by one on
 * a canvas that holds only coverage. After each piece, keep writes a hue number into map for the
 * covered pixels and wipes the canvas, so a later piece wins where two overlap. Only when the map
 * is complete does picture turn it into colours, since edge, shading, rim and shadow all come from
 * comparing a pixel with its neighbours.
 */
#include <pango/pangocairo.h>

#include "content/pictures/ui/ui.h"

// The name of the game in fourteen forms: fat soft letters, each in its own colour, that share a rim.
// Two pixels a unit on a wide screen: the logo's sprite is 200 × 100 units, at the title's own scale.
namespace {

constexpr int width = 232, height = 116;
constexpr double pi = std::numbers::pi;

// Letters parted by blanks, from left to right. Capitals are drawn with the pen, all else comes from a font.
struct Form {
    std::string_view name, word;
    const char* language = "en";
};
constexpr Form forms[] = {
    {"English", "P I M O"},      {"Norwegian", "P I M O"},  {"Greek", "G I M O"},        {"Russian", "G N M O"},
    {"Arabic", "بيمو", "ar"},    {"Uyghur", "پىمو", "ug"},  {"Hebrew", "ו מ י פ", "he"}, {"Bengali", "পি মো", "bn"},
    {"Hindi", "पि मो", "hi"},    {"Burmese", "ပီ မို", "my"},  {"Thai", "พิ โม", "th"},      {"Chinese", "皮 莫", "zh-cn"},
    {"Japanese", "ピ モ", "ja"}, {"Korean", "피 모", "ko"},
};

// Strokes around the middle of a letter, 30 high. G is the Greek and Russian P, N the Russian I.
double pen(cairo_t* cairo, char letter) {
    const auto strokes = [&](std::initializer_list<std::array<double, 2>> points) {
        for (const auto& [x, y] : points) cairo_line_to(cairo, x, y);
    };
    // The result is the distance between the outermost stroke middles, to which callers add the
    // stroke's 13 themselves. Starting a new path also drops the one left behind when penned calls
    // this only to measure.
    cairo_new_path(cairo);
    cairo_set_line_width(cairo, 13);
    switch (letter) {
        case 'P':
            strokes({{-9, 15}, {-9, -15}, {0, -15}});
            cairo_arc(cairo, 0, -5.5, 9.5, -pi / 2, pi / 2);
            cairo_line_to(cairo, -9, 4);
            return 19;
        case 'I': strokes({{0, 15}, {0, -15}}); return 0;
        case 'M': strokes({{-12, 15}, {-12, -15}, {0, 1}, {12, -15}, {12, 15}}); return 24;
        case 'G': strokes({{-10, 15}, {-10, -15}, {10, -15}, {10, 15}}); return 20;
        case 'N': strokes({{-11, -15}, {-11, 15}, {11, -15}, {11, 15}}); return 22;
        case 'O':
            // The ring is 2 × 16 + 11 = 43 wide. A result of 30 fits the sum used for the other
            // letters, 30 + 13 = 43, though this stroke is thinner.
            cairo_set_line_width(cairo, 11);
            cairo_arc(cairo, 0, 0, 16, 0, 2 * pi);
            return 30;
        default:  // a star
            cairo_set_line_width(cairo, 4);
            for (int i = 0; i < 10; ++i) {
                const double angle = pi * i / 5 - pi / 2, reach = i % 2 ? 4 : 8.5;
                cairo_line_to(cairo, reach * std::cos(angle), reach * std::sin(angle));
            }
            cairo_close_path(cairo);
            // This paints at once and keeps the path for the stroke in piece, so a star, unlike a
            // letter, cannot be measured without leaving ink.
            cairo_fill_preserve(cairo);
            return 17;
    }
}

class Logo {
public:
    explicit Logo(const Form& form)
        : surface(cairo_image_surface_create(CAIRO_FORMAT_A8, width, height)), cairo(cairo_create(surface)) {
        // -1 stands for no letter, the hues are 0 to 3.
        map.fill(-1);
        cairo_set_line_join(cairo, CAIRO_LINE_JOIN_ROUND);
        cairo_set_line_cap(cairo, CAIRO_LINE_CAP_ROUND);
        // After the last blank find gives npos, which min turns into the size, so the last word is
        // taken whole and from steps past the end.
        for (std::size_t from = 0; from < form.word.size();) {
            const auto end = std::min(form.word.find(' ', from), form.word.size());
            word.push_back(form.word.substr(from, end - from));
            from = end + 1;
        }
        // In UTF-8 the bytes of a letter beyond ASCII never fall between A and Z, so the first
        // byte is enough to choose.
        const bool by_pen = word[0][0] >= 'A' && word[0][0] <= 'Z', wide = !by_pen && word.size() == 2;
        if (by_pen) penned();
        else written(form);
        piece('*', wide ? 214 : 198, wide ? 15 : 24, 0.2, 1);
        piece('*', wide ? 18 : 30, wide ? 100 : 94, -0.2, 1);
    }
    ~Logo() {
        cairo_destroy(cairo);
        cairo_surface_destroy(surface);
    }

    Picture picture() const {
        constexpr std::string_view hues[] = {"kpPK", "lyYL", "ngGN", "zjJZ"};
        Picture made(width, height);
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                const int own = at(x, y);
                const auto other = [&](int i, int j) { return at(x + i, y + j) != own; };
                // Outside the letters the first match wins: white up to a reach of 3, a rim up to
                // 5, then the same outline moved 3 down as a shadow.
                if (own >= 0) {
                    // The edge goes before the shade, and the shade before the light from the
                    // upper left. A touching letter of another hue counts as other too, so the two
                    // are parted by an edge.
                    const std::size_t tone = other(0, 1) || other(0, -1) || other(1, 0) || other(-1, 0) ? 3
                                             : other(0, 3) || other(2, 2)                               ? 2
                                             : other(-1, -3) || other(-2, -2)                           ? 0
                                                                                                        : 1;
                    made.set(x, y, ink(hues[own][tone]));
                } else if (near(x, y, 3)) made.set(x, y, 0xFFFFFFFF);
                else if (near(x, y, 5)) made.set(x, y, ink('U'));
                else if (near(x, y - 3, 5)) made.set(x, y, ink('~'));
            }
        // Faces stand in the order in which the rings were drawn, so the upper one is awake and
        // the lower one laughs. Forms from a font add none.
        for (std::size_t i = 0; i < faces.size(); ++i) face(made, faces[i][0], faces[i][1], i > 0);
        return made;
    }

private:
    // Must stay declared before cairo: members are initialised in this order, and the context is
    // created on the surface.
    cairo_surface_t* surface;
    cairo_t* cairo;
    std::vector<std::string_view> word;
    std::vector<std::array<int, 2>> faces;
    std::array<std::int8_t, width * height> map;  // the hue of each pixel

    // Places off the canvas read as -1, so the neighbour tests need no bounds of their own.
    int at(int x, int y) const { return x < 0 || y < 0 || x >= width || y >= height ? -1 : map[y * width + x]; }
    // The + 1 rounds the disc: with a reach of 3 the offset (1, 3) gives 10 and still counts,
    // while a limit of 9 would leave a lone pixel sticking out on each side.
    bool near(int x, int y, int reach) const {
        for (int j = -reach; j <= reach; ++j)
            for (int i = -reach; i <= reach; ++i)
                if (i * i + j * j <= reach * reach + 1 && at(x + i, y + j) >= 0) return true;
        return false;
    }

    // Takes what was drawn into the map, in one of the four hues, and clears the canvas.
    void keep(std::size_t hue) {
        // Cairo may hold drawing back until the flush. Rows lie stride bytes apart, which can be
        // more than width. A pixel counts from half coverage up, which gives the map hard edges.
        cairo_surface_flush(surface);
        const auto* pixels = cairo_image_surface_get_data(surface);
        const int stride = cairo_image_surface_get_stride(surface);
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                if (pixels[y * stride + x] > 127) map[y * width + x] = hue % 4;
        // The operator stays in force until it is changed, so OVER has to return before the next
        // piece.
        cairo_set_operator(cairo, CAIRO_OPERATOR_CLEAR);
        cairo_paint(cairo);
        cairo_set_operator(cairo, CAIRO_OPERATOR_OVER);
    }

    void piece(char letter, double x, double y, double tilt, std::size_t hue) {
        cairo_save(cairo);
        cairo_translate(cairo, x, y);
        cairo_rotate(cairo, tilt);
        pen(cairo, letter);
        cairo_stroke(cairo);
        cairo_restore(cairo);
        keep(hue);
        if (letter == 'O') faces.push_back({static_cast<int>(x), static_cast<int>(y)});
    }

    static constexpr double tilts[] = {-0.10, 0.06, -0.04, 0.08}, lifts[] = {1, -2, 1, -1};

    void penned() {
        // Each letter takes its measure, 13 of stroke and 3 of gap, and -3 takes back the last
        // gap. P I M O gives 19 + 0 + 24 + 30 + 4 × 16 - 3 = 134, so the lines start at 49 - 17 =
        // 32 and 49 + 17 = 66.
        double whole = -3;
        for (auto letter : word) whole += pen(cairo, letter[0]) + 16;
        for (std::size_t line = 0; line < 2; ++line) {
            double x = (width - whole) / 2 + (line ? 17 : -17);
            for (std::size_t i = 0; i < word.size(); ++i) {
                const double half = pen(cairo, word[i][0]) / 2 + 6.5;
                // The lower line is one hue further, so no letter has the same colour twice: O
                // gets 3 above and 4 % 4 = 0 below.
                piece(word[i][0], x + half, (line ? 83 : 31) + lifts[i], tilts[i], i + line);
                x += 2 * half + 3;
            }
        }
    }

    void written(const Form& form) {
        PangoLayout* layout = pango_cairo_create_layout(cairo);
        pango_context_set_language(pango_layout_get_context(layout), pango_language_from_string(form.language));
        PangoFontDescription* font = pango_font_description_from_string("Noto Sans Bold");
        pango_font_description_set_absolute_size(font, 100 * PANGO_SCALE);
        pango_layout_set_font_description(layout, font);
        pango_font_description_free(font);

        // Two syllables stand twice in one line, and are larger for it.
        const bool one_line = word.size() == 2;
        if (one_line) word.insert(word.end(), word.begin(), word.end());
        std::vector<PangoRectangle> inks(word.size());
        int top = 1000, bottom = 0, whole = 0;
        for (std::size_t i = 0; i < word.size(); ++i) {
            // The length is needed because the view may end at a blank inside the literal, not at
            // a zero byte.
            pango_layout_set_text(layout, word[i].data(), static_cast<int>(word[i].size()));
            pango_layout_get_pixel_extents(layout, &inks[i], nullptr);
            top = std::min(top, inks[i].y);
            bottom = std::max(bottom, inks[i].y + inks[i].height);
            whole += inks[i].width;
        }
        constexpr double fat = 2, gap = 6;
        const double bounce = one_line ? 6 : 1;
        const double gaps = gap * static_cast<double>(word.size() - 1), tall = one_line ? 76 : 43;
        // The tighter of height and width decides. The four Hebrew letters have 3 gaps of 6, which
        // leaves 150 - 18 = 132 for the ink of a line.
        const double scale = std::min(tall / (bottom - top), ((one_line ? 214 : 150) - gaps) / whole);
        for (std::size_t line = 0; line < (one_line ? 1 : 2); ++line) {
            double x = (width - whole * scale - gaps) / 2 + (one_line ? 0 : line ? 17 : -17);
            for (std::size_t i = 0; i < word.size(); ++i) {
                const double half = inks[i].width * scale / 2;
                cairo_save(cairo);
                cairo_translate(cairo, x + half, (one_line ? 58 : line ? 83 : 31) + (i % 2 ? bounce : -bounce));
                cairo_rotate(cairo, tilts[i % 4] / 2);
                cairo_scale(cairo, scale, scale);
                // Sideways each letter is centred on its own ink, but upright on the ink of all,
                // so the letters keep their heights against each other.
                cairo_translate(cairo, -inks[i].x - inks[i].width / 2.0, -(top + bottom) / 2.0);
                pango_layout_set_text(layout, word[i].data(), static_cast<int>(word[i].size()));
                cairo_new_path(cairo);
                pango_cairo_layout_path(cairo, layout);
                cairo_fill_preserve(cairo);
                // The stroke is scaled along with the letter, so the division keeps it 2 pixels
                // wide at every size.
                cairo_set_line_width(cairo, fat / scale);
                cairo_stroke(cairo);
                cairo_restore(cairo);
                keep(i + 3 * line);
                x += 2 * half + gap;
            }
        }
        g_object_unref(layout);
    }

    // The ring of an O is a friend who looks out.
    static void face(Picture& on, int x, int y, bool laughing) {
        // The ring's inner edge lies at 16 - 11 / 2 = 10.5, so a radius of 9.5 leaves about a
        // pixel of white around the face.
        on.ellipse(x, y, 9.5f, 9.5f, ink('f'));
        static const Picture awake = drawn(R"(
            ...CC.....CC...
            ...CC.....CC...
            ...CC.....CC...
            ...CC.....CC...
            .pp.........pp.
            .pp..C...C..pp.
            ......CCC......)"),
                             happy = drawn(R"(
            ...CC.....CC...
            ..C..C...C..C..
            ..C..C...C..C..
            ...............
            .pp..CCCCC..pp.
            .pp..CeeeC..pp.
            ......CCC......)");
        on.draw(laughing ? happy : awake, x - 7, y - 4);
    }
};

// The 11 characters of Game_Logo__ are cut off, and the rest must equal a form's name exactly, or
// the picture stays empty.
Picture logo(std::string_view name) {
    for (const Form& form : forms)
        if (name.substr(11) == form.name) return Logo(form).picture();
    return {};
}

}  // namespace

void title_letters() { recipe("Game_Logo__", logo); }
