/*
 * Paints a candy truck and the layers of a landscape. The truck, its wheels and its fire are
 * separate pictures, and the wheels and the fire choose their frame by the last digit of the name.
 * The layers keep their shapes inside their width or in step with it, so that copies join side by
 * side. view() calls the layer functions directly and stacks them from back to front into one
 * still. The order of drawing matters throughout, since later shapes hide the ends of earlier
 * ones.
 */
#include <numbers>

#include "content/pictures/ui/ui.h"

// The candy truck, and the land of sweets that it drives through. The strips of that land repeat sideways.
namespace {

constexpr float round_Angle = 2 * std::numbers::pi_v<float>;
constexpr int truck_Width = 70, axles[] = {17, 54};

std::uint32_t pale(char letter, float share = 0.5f) { return mix(ink(letter), ink('#'), share); }

// Outlined, and without its corners.
void slab(Picture& on, int x, int y, int width, int height, std::uint32_t color, char edge = 'K') {
    // Two crossed boxes in the edge colour leave out the corner pixels, and the fill sits one
    // pixel inside. Width and height must be at least 3 for any fill to show.
    on.box(x + 1, y, width - 2, height, ink(edge));
    on.box(x, y + 1, width, height - 2, ink(edge));
    on.box(x + 1, y + 1, width - 2, height - 2, color);
}

// A sweet disc with white arms, which wind outwards or not. It is turned by a share of one arm.
struct Arms {
    int number;
    // wind is the phase in radians gained with each pixel outwards. turn counts whole periods, so
    // 1 looks the same as 0.
    float wind = 0, turn = 0;
};
Picture disc(int size, char color, char edge, Arms arms) {
    Picture made(size, size);
    const float half = size / 2.f;
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float right = x + 0.5f - half, down = y + 0.5f - half, far = std::hypot(right, down);
            // White is where the sine is positive, so there are as many coloured gaps as arms.
            // With one arm and a wind of 0.9 the phase gains a full circle about every 7 pixels of
            // radius, which makes the swirl of the lollipops.
            const bool white =
                std::sin(arms.number * std::atan2(down, right) + arms.wind * far - arms.turn * round_Angle) > 0;
            if (far < half) made.set(x, y, ink(far > half - 1 ? edge : white ? '#' : color));
        }
    return made;
}

void stall(Picture& on) {
    slab(on, 9, 19, 31, 14, ink('C'));
    for (int jar = 0; const char* tones : {"lyL", "ngN", "zjZ", "erE"}) {
        // Jars are 6 wide at a step of 7, so they begin at 11, 18, 25 and 32. They end on row 31,
        // right above the counter.
        const int x = 11 + 7 * jar++;
        on.box(x, 26, 6, 6, ink(tones[1]));
        on.box(x + 1, 25, 4, 1, ink('x'));
        on.box(x + 1, 27, 1, 2, ink('#'));
        on.set(x + 3, 28, ink(tones[0]));
        on.set(x + 4, 30, ink(tones[0]));
        on.set(x + 2, 30, ink(tones[2]));
    }
    slab(on, 7, 32, 35, 3, ink('d'), 'D');
    for (int stripe = 0; stripe < 7; ++stripe) {
        const int x = 7 + 5 * stripe;
        on.box(x, 17, 5, 6, ink('E'));
        on.box(x + 1, 23, 3, 1, ink('E'));
        // The first and last stripes are a pixel narrower on their outer side, so the 'E' box
        // beneath shows there as the awning's outline: stripe 6 fills columns 37 to 40 and leaves
        // 41.
        on.box(x + (stripe == 0), 18, 5 - (stripe % 6 == 0), 4, ink(stripe % 2 ? '#' : 'r'));
        on.box(x + 1, 22, 3, 1, ink(stripe % 2 ? 'x' : 'R'));
    }
}

Picture truck(std::string_view) {
    static const Picture sign = drawn(R"(
        LLL......LLLLLLLL......LLL
        LllL...LLlll##yyyLL...LlyL
        LlylL.Llll##yyy##yyL.LlyyL
        LlyylLLll##yyy##yyYLLlyyYL
        LyYYyLll##yyy##yyy#YLyYYYL
        LlyyyLl##yyy##yyy##YLyyyYL
        LyYYYL##yyy##yyy##YYLYYYYL
        LlyyYLLyyy##yyy##YYLLyyyYL
        LyyYL.Lyy##yyy##YYYL.LyYYL
        LYYL...LLxYYYxxYYLL...LYYL
        LLL......LLLLLLLL......LLL
        ..........XM..XM..........
        ..........XM..XM..........)");
    static const Picture cab = drawn(R"(
        QQQQQQQQQQQQQ..........
        qqqqqqqqqqqqqQ.........
        ttQQQQQQQQQQttQ........
        tQzzzHHHHzz#zQtQ.......
        tQzzHccccHzz#zQQ.......
        tQzHccfffsHzz#zQQ......
        tQzHcffHfHzzzzzQQ......
        tQzzHfffffzzzzzzQ......
        tQzzzHspfszzXzzzQQ.....
        tQzzzrrrrfffXzzzQqQQQ..
        ttQQQQQQQQQQQQQQtqqqqQ.
        ttttttttttttttTttttttqQ
        ttTxxtttttttttTtttttLlL
        ttTtttttttttttTtttttL#L
        ##T###########T#####LlL
        ttTtttttttttttTttttttTQ
        ttTtttttttttttTttttttTQ
        TTTTTTTTTTTTTTTTTTTTTTQ)");
    Picture made(truck_Width, 45);
    made.draw(sign, 12, 1);
    made.draw(cab, 46, 22);
    // The body covers the cab's left column, and the chassis later covers the cab's bottom row,
    // which hides both joints. The sign ends on row 13, so its posts stand on the body's top at
    // row 14.
    slab(made, 3, 14, 44, 27, ink('p'));
    made.box(4, 15, 42, 1, ink('k'));
    made.box(4, 36, 42, 1, ink('#'));
    made.box(4, 38, 42, 2, ink('P'));
    stall(made);
    slab(made, 2, 39, 68, 4, ink('m'), 'X');
    made.box(3, 40, 66, 1, ink('x'));
    slab(made, 0, 34, 5, 7, ink('m'), 'X');
    return made;
}

// Peppermints.
Picture wheels(std::string_view name) {
    // Two arms look the same after half a turn, and each digit moves them by an eighth of a
    // circle, so digits 1 to 4 make a full cycle. The extra 0.01 moves the sine off zero for
    // pixels right on the axes, where rounding would otherwise choose the colour.
    Picture hub = disc(9, 'r', 'x', {.number = 2, .turn = (name.back() - '1') / 4.f + 0.01f});
    hub.box(3, 3, 3, 3, ink('#'));
    hub.set(4, 4, ink('M'));
    Picture made(truck_Width, 14);
    made.ellipse(truck_Width / 2, 12.5f, 34, 1.5f, ink('~'));
    for (const int x : axles) {
        made.ellipse(x + 0.5f, 6.5f, 6.5f, 6.5f, ink('H'));
        // The hub is 9 wide, so this puts its centre on that of the tyre, at x + 0.5 and 6.5.
        made.draw(hub, x - 4, 2);
    }
    return made;
}

Picture fire(std::string_view name) {
    return drawn_part(R"(
        .......rrr.. .....r......
        ...rrrroooor ........rrr.
        .rroooyyyyyo .....rrroooo
        rooyyyll###y ..r.rooyl##y
        .rroooyyyyyo .....rrroooo
        ...rrrroooor ........rrr.
        .......rrr.. ......r.....)",
                      name.back() - '1');
}

Picture sky(std::string_view) {
    Picture made(1, 12);
    // The share runs from 0 to exactly 1 over the twelve rows, so the 11 has to follow the height.
    for (int y = 0; y < made.height; ++y) made.set(0, y, mix(pale('j', 0.25f), pale('k', 0.6f), y / 11.f));
    return made;
}

Picture clouds(std::string_view) {
    Picture made(150, 34);
    for (const auto& [x, y, size] : {std::array{26, 24, 7}, {78, 11, 5}, {122, 21, 6}})
        for (const int lift : {0, 2}) {
            // The tinted copy comes first; the white one goes two pixels higher and leaves the
            // tint as an underside.
            const std::uint32_t color = lift ? ink('#') : pale('k', 0.3f);
            made.ellipse(x, y + 3 - lift, 2.6f * size, 0.6f * size, color);
            made.ellipse(x - 0.6f * size, y - lift, size, size * 0.9f, color);
            made.ellipse(x + 0.8f * size, y + 1 - lift, size * 0.8f, size * 0.7f, color);
        }
    return made;
}

// Puddings, with icing that runs down.
Picture mountains(std::string_view) {
    Picture made(180, 50);
    // The first two stand behind the last two. With their reach they stay within columns 1 to 179,
    // so no pudding is cut where copies meet.
    constexpr struct {
        int x, reach, height;
        char color;
    } all[] = {{70, 30, 34, 'v'}, {150, 29, 30, 't'}, {32, 31, 46, 'p'}, {112, 33, 42, 'o'}};
    for (const auto& one : all)
        for (int x = -one.reach; x <= one.reach; ++x) {
            const float out = static_cast<float>(x) / one.reach;
            // out runs from -1 to 1, so the base of the power does not fall below 0. The outline
            // meets the bottom at both ends and is highest in the middle: the third pudding, 46
            // high, starts at row 4.
            const int top = made.height - one.height * std::pow(1 - out * out, 0.75f);
            const int icing = made.height - 0.68f * one.height + 2.5f * std::sin(0.6f * x);
            made.box(one.x + x, top, 1, made.height, pale(one.color, out > 0.45f ? 0.42f : 0.55f));
            // Near the ends the outline drops below the wavy lower line of the icing, and max
            // turns the negative height into none. In the middle of the third pudding icing is 18
            // and top 4, so 14 rows are iced.
            made.box(one.x + x, top, 1, std::max(icing - top, 0), pale(one.color, out > 0.45f ? 0.85f : 0.95f));
        }
    return made;
}

Picture meadow(std::string_view) {
    static const Picture cane = drawn(R"(
        ..EEEE..
        .E#rr#E.
        E#rEE#rE
        ErE..ErE
        E#E..E#E
        .E...ErE
        .....ErE
        .....E#E
        .....E#E
        .....ErE
        .....ErE
        .....E#E
        .....E#E
        .....ErE
        .....ErE
        .....E#E)");
    Picture made(160, 48);
    constexpr struct {
        int x, y, size;
        char color, edge;
    } lollipops[] = {{10, 4, 17, 'r', 'E'}, {56, 16, 13, 'j', 'Z'}, {92, 0, 19, 'v', 'I'}, {136, 13, 15, 'o', 'A'}};
    for (const auto& one : lollipops) {
        slab(made, one.x + one.size / 2 - 1, one.y + 4, 3, 44, ink('#'), 'm');
        made.draw(disc(one.size, one.color, one.edge, {.number = 1, .wind = 0.9f}), one.x, one.y);
    }
    made.draw(cane, 36, 25);
    made.draw(cane.mirrored(), 120, 25);
    for (int x = 0; x < made.width; ++x) {
        // A wave of 80 fits twice into the width of 160, so the ground's height matches at the
        // seam. The ground comes after sticks and canes in order to cover their feet.
        const int top = 38 + std::lround(2 * std::sin(round_Angle * x / 80));
        made.box(x, top, 1, made.height, pale('g', 0.3f));
        made.set(x, top, ink('n'));
        // Rows 42 to 45 lie below the lowest ground line, which is 40, so no flower floats in the
        // air.
        if (x % 7 == 3) made.set(x, 42 + x % 4, ink("#py"[x % 3]));
    }
    return made;
}

// A bar of chocolate between biscuit kerbs.
Picture road(std::string_view) {
    Picture made(32, 33);
    made.box(0, 0, 32, 33, ink('c'));
    made.box(0, 0, 32, 2, ink('d'));
    made.box(0, 2, 32, 1, ink('C'));
    made.box(4, 11, 14, 1, ink('f'));
    made.box(0, 23, 32, 10, ink('w'));
    made.box(0, 23, 32, 2, ink('d'));
    // A step of 8 divides the width of 32, so the notches keep their spacing from copy to copy.
    for (int x = 0; x < 32; x += 8) {
        made.box(x, 0, 1, 2, ink('W'));
        made.set(x + 2, 27, ink('W'));
        made.set(x + 6, 30, ink('W'));
    }
    return made;
}

// A still of the film, in a frame.
Picture view(std::string_view) {
    Picture still(118, 70);
    const Picture shades = sky({});
    // The twelve shades are stretched over 54 rows: row 53 gives 636 / 54 = 11, the last shade.
    for (int y = 0; y < 54; ++y) still.box(0, y, still.width, 1, shades.get(0, y * shades.height / 54));
    still.draw(clouds({}), -12, -4);
    still.draw(mountains({}), -8, 4);
    still.draw(meadow({}), -6, 5);
    // Copies at 0, 32, 64 and 96 cover the width of 118. They start at row 52 and so hide the
    // lower ends of the layers behind.
    for (int x = 0; x < still.width; x += 32) still.draw(road({}), x, 52);
    return still.edged(ink('W'));
}

}  // namespace

void ui_candy_truck() {
    recipe("UI_Menu_Get_Candys_Image_Large", truck);
    recipe("UI_Menu_Get_Candys_Image_Large_Bottom_", wheels);
    recipe("UI_Menu_Get_Candys_Image_Large_Fire_", fire);
    recipe("UI_Menu_Get_Candys_View", view);
    recipe("UI_Film_Sky", sky);
    recipe("UI_Film_Clouds", clouds);
    recipe("UI_Film_Mountains", mountains);
    recipe("UI_Film_Meadow", meadow);
    recipe("UI_Film_Road", road);
    grid("UI_Film_Soil", "w");
}
