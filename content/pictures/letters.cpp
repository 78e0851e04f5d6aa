#include "core/palette.h"
#include "engine/picture.h"

// The fixed colours of grids, and of recipes: grid_letters['r']. Digits are greys, from 0 white to 9 dark.
// A hue has two letters, found in its name, and four tones. The first letter is the colour itself and, in upper case,
// its shade; the second is its highlight and, in upper case, its edge. From light to dark, red is e r R E.
//
//     light to dark            light to dark               light to dark
//     e r R E  rEd             q t T Q  TurQuoise          d w W D  WooD
//     a o O A  orAnge          z j J Z  Jay, aZure sky     f s S F  Skin, Face
//     l y Y L  YeLlow          u b B U  BlUe               h c C H  CHocolate, near black
//     n g G N  GreeN, leaves   i v V I  VIolet             x m M X  Metal, stone, cool grey
//                              k p P K  PinK
//
//     # white      - white seen through (a shine)      ~ dark seen through (a shadow)
namespace {

constexpr std::uint32_t packed(Color color) {
    const auto part = [](float value) { return static_cast<std::uint32_t>(value * 255 + 0.5f); };
    return 0xFF000000u | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}

struct Hue {
    char own, second;
    Color highlight, color, shade, edge;
};

}  // namespace

void letter_colors() {
    using P = struct _Palette;
    static constexpr Hue hues[] = {
        {'r', 'e', P::_red._1, P::_red._2_25, P::_red._3_5, P::_red._4_75},
        {'o', 'a', P::_orange.b._1, P::_orange.a._2, P::_orange.a._3, P::_orange.a._4_25},
        {'y', 'l', P::_yellow._0_5, P::_yellow._2, P::_orange.b._2_25, P::_orange.b._3_5},
        {'g', 'n', P::_green.a._1_25, P::_green.b._2, P::_green.b._3_25, P::_green.b._4_5},
        {'t', 'q', P::_greenblue._0_75, P::_greenblue._2, P::_greenblue._3_25, P::_greenblue._4_5},
        {'j', 'z', P::_blue.a._0_5, P::_blue.a._1_5, P::_blue.a._3, P::_blue.a._4},
        {'b', 'u', P::_blue.b._0_75, P::_blue.b._2, P::_blue.b._3, P::_blue.b._4_75},
        {'v', 'i', P::_purple.a._0_25, P::_purple.a._1_5, P::_purple.a._2_5, P::_purple.a._4},
        {'p', 'k', P::_pink.a._0_25, P::_pink.a._1_5, P::_pink.a._2_5, P::_pink.a._4},
        {'w', 'd', P::_brown.b._0_25, P::_brown.b._1_5, P::_brown.b._2_75, P::_brown.b._4_5},
        {'s', 'f', P::_skin._1_5, P::_skin._3, P::_skin._4, P::_brownred._2},
        {'c', 'h', P::_brownred._2, P::_brownred._4, P::_brown.b._5_25, P::_brown.a._5_25},
        {'m', 'x', P::_grey._10, P::_grey._35, P::_grey._60, P::_grey._80},
    };
    for (const Hue& hue : hues) {
        const auto shade = [](char letter, Color color) {
            grid_letters[static_cast<unsigned char>(letter)] = packed(color);
        };
        shade(hue.own, hue.color);
        shade(static_cast<char>(hue.own - 'a' + 'A'), hue.shade);
        shade(hue.second, hue.highlight);
        shade(static_cast<char>(hue.second - 'a' + 'A'), hue.edge);
    }
    grid_letters['#'] = 0xFFFFFFFF;
    grid_letters['-'] = 0x80FFFFFF;
    grid_letters['~'] = 0x50201830;
}
