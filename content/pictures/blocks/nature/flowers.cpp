#include <algorithm>

#include "content/pictures/blocks/nature/nature.h"

// Small things that grow or lie on the ground, in their own colours.
namespace {

constexpr const char* daisy = R"(
    .1.2.
    11222
    .2y2.
    22233
    .2.3.)";

constexpr const char* rose_bloom = R"(
    .112.
    12312
    21323
    22333
    .334.)";

constexpr const char* bud = R"(
    .2.
    123
    g2G)";

constexpr const char* sprout = R"(
    gn.ng
    .gnG.
    ..2..)";

// A stem with two leaves, bent by the wind, carries a head.
Picture flower(std::string_view whole) {
    const Name_Words name{whole};
    const Tones tone = tones(whole);
    const int lean = name.step() == 2 ? -1 : name.step() == 3 ? 1 : 0;
    const std::uint32_t stem = grid_letters['G'], leaf = grid_letters['g'];
    Picture made(16, 16);
    const auto head = [&](const char* rows, int width, int x, int y) {  // around a point
        const Picture drawing = standing(rows, tone);
        int top = 0;
        while (top < 15 && std::all_of(drawing.pixels.begin() + top * 16, drawing.pixels.begin() + (top + 1) * 16,
                                       [](auto pixel) { return !pixel; }))
            ++top;
        made.draw(drawing.part(0, top, width, 16 - top), x - width / 2, y - (16 - top) / 2);
    };
    const bool combined = name.has("_Combine");
    if (name.has("_Step_1")) {  // a shoot; in a vessel it stretches, to be seen over the rim
        const int y = combined ? 11 : 12;
        made.box(7, y + 1, 1, 15 - y, stem);
        head(sprout, 5, 7 + lean, y);
        return made;
    }
    if (name.has("_Step_2")) {
        made.line(7, 15, 7 + lean, 12, stem);
        made.set(8, 14, leaf);
        made.set(9, 13, leaf);
        made.set(6, 13, leaf);
        made.set(5, 12, leaf);
        head(bud, 3, 7 + lean, 10);
        return made;
    }
    if (name.has("_Double")) {
        made.line(5, 15, 5 + lean, 9, stem);
        made.line(9, 15, 10 + lean, 11, stem);
        made.set(6, 14, leaf);
        made.set(7, 13, leaf);
        made.set(11, 14, leaf);
        made.set(3, 13, leaf);
        made.set(4, 14, leaf);
        made.set(12, 13, leaf);
        head(daisy, 5, 5 + lean, 7);
        head(daisy, 5, 11 + lean, 10);
        return made;
    }
    made.line(7, 15, 7 + lean, 12, stem);
    made.set(8, 15, leaf);
    made.set(9, 14, leaf);
    made.set(6, 14, leaf);
    made.set(5, 13, leaf);
    head(name.has("_Rose") ? rose_bloom : daisy, 5, 7 + lean, name.has("_Rose") && !combined ? 9 : 10);
    return made;
}

Picture clover(std::string_view whole) {
    const Name_Words name{whole};
    const Tones green = tones("_Green_B");
    const int lean = name.step() == 2;
    Picture made(16, 16);
    made.line(8, 15, 8 + lean, 11, green.edge);
    made.draw(name.has("_Four") ? standing(R"(
        .22...33.
        2233.3334
        2333.3334
        .334.334.
        ...444...
        .334.344.
        2333.3344
        3333.3344
        .33.4.44.)",
                                           green, 4 + lean, 3)
                                : standing(R"(
        ...22.33...
        ..2233334..
        ..2333334..
        ...33334...
        22..334.33.
        2333.4.3334
        .3334443344
        2334.4.3344)",
                                           green, 3 + lean, 4),
              0, 0);
    // In a vessel its stem stands where a flower's does, and its lowest leaves would hang beside it.
    if (name.has("_Combine")) return made.part(1, 0, 16, 16);
    made.set(6, 15, green.color);
    made.set(5, 14, green.color);
    made.set(10, 15, green.shade);
    made.set(11, 14, green.color);
    return made;
}

Picture mushroom(std::string_view whole) {
    const Name_Words name{whole};
    Tones tone = tones(whole);
    const Tones stalk{ink(_Palette::white), ink(_Palette::_brown.a._0), ink(_Palette::_brown.a._0_75),
                      ink(_Palette::_brown.a._1_5)};
    const bool light = name.has("_Light"), fleck = name.has("_Fleck");
    Picture made(16, 16);
    const auto grow = [&](int x, int size) {
        const int width = size ? 10 : 7, cap = size ? 5 : 4, foot = size ? 4 : 3;
        const int top = 16 - foot - cap;
        made.box(x - 1, 16 - foot, size ? 3 : 2, foot, stalk.color);
        made.box(x - 1, 16 - foot, 1, foot, stalk.light);
        made.box(x - 1, 16 - foot, size ? 3 : 2, 1, stalk.edge);
        for (int j = 0; j < cap; ++j) {
            const int inset = j == 0 ? 2 + size : j == 1 ? 1 : 0;
            for (int i = inset; i < width - inset; ++i) {
                const int from_left = i - inset;
                made.set(x - width / 2 + i, top + j,
                         j == cap - 1                                  ? (light ? tone.shade : tone.edge)
                         : j < 2 && from_left < 3 && j + from_left > 0 ? tone.light
                         : i > width - 3                               ? tone.shade
                                                                       : tone.color);
            }
        }
        if (fleck) {
            const std::uint32_t dot = name.has("_White") ? grid_letters['o'] : white;
            made.set(x - width / 2 + 2, top + 2, dot);
            made.set(x + 1, top + 1, dot);
            if (size) {
                made.set(x + 2, top + 1, dot);
                made.set(x + 3, top + 3, dot);
                made.set(x - 1, top + 3, dot);
                made.set(x - width / 2 + 2, top + 1, dot);
            }
        }
    };
    if (name.ends("_Small")) grow(8, 0);
    else if (name.ends("_Double")) {
        grow(12, 0);
        grow(6, 1);
    } else grow(8, 1);
    return made;
}

// clang-format off
Picture droppings(std::string_view whole) {
    if (Name_Words{whole}.has("_Combine")) return standing(R"(
        ..1..2..
        .12..23.
        .2222334
        11222233
        22222334
        .333344.)", tones(whole), 4);
    return standing(R"(
        ....2...
        ...12...
        ..1223..
        ..33334.
        .112233.
        .2222234
        .3333344
        11222233
        22222334
        .333344.)", tones(whole), 4);
}

// An orchid tree's blossom, seen from the side and from the front.
Picture bauhinia(std::string_view whole) {
    if (Name_Words{whole}.step() == 2) return standing(R"(
        ..11.22.
        .112.223
        .1122223
        ..13y32.
        112yly33
        1122.223
        .12..23.)", tones("_Purple"), 4);
    return standing(R"(
        ..112...
        .11222..
        .122332.
        1123y332
        .22ly33.
        ..g.33..)", tones("_Purple"), 4);
}

Picture fruit(std::string_view whole) {
    return standing(R"(
        ....dgg.
        ...d.gG.
        .122d22.
        11222223
        12222223
        22222233
        22222333
        .223333.)", tones(whole), 4);
}
// clang-format on

}  // namespace

void nature_flowers() {
    for (const char* name : {"Tile_Flower", "Tile_Rose", "Tile_Combine_Flower", "Tile_Combine_Rose"})
        recipe(name, flower, "Single Double Step @ #");
    for (const char* name : {"Tile_Clover", "Tile_Combine_Clover"}) recipe(name, clover, "Three Four Leaf #");
    recipe("Tile_Mushroom", mushroom, "Normal Light Fleck Small Middle Double @");
    recipe("Tile_Feces", droppings, "Combine Flower Flowers Single Step Rose Clover Three Four Leaf @ #");
    recipe("Tile_Bauhinia", bauhinia, "#");
    recipe("Tile_Fruit", fruit, "@");
}
