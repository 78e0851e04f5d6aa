#include "blocks/text.h"

#include "blocks/rule.h"
#include "core/manager.h"
#include "world/grid/manager.h"

// Signs are labels, not sprites. A cell's label serves one sign after the other, so all of it is set each time.
namespace {

using P = struct _Palette;

constexpr auto inks = [] {
    std::array<Color, count_of<decltype(Text_Sign::all.common.standard.bold)> / 4> all;
    auto next = all.begin();
    for (const Color color : {P::black, P::_grey._30, P::_grey._50, P::_grey._70, P::white}) *next++ = color;
    for (const Shades& hue :
         {static_cast<Shades>(P::_red), P::_orange.a, P::_orange.b, P::_yellow, P::_green.a, P::_green.b, P::_greenblue,
          P::_blue.a, P::_blue.b, P::_purple.a, P::_purple.b, P::_pink.a, P::_pink.b, P::_brown.a, P::_brown.b})
        for (const Color color : {hue._1, hue._2, hue._3, hue._4, hue._5}) *next++ = color;
    for (const Color color : {P::skin, P::_green.light, P::_blue.light, P::_purple.light}) *next++ = color;
    return all;
}();

constexpr float scales[] = {0.1f, 0.21f, 0.34f, 0.47f};
constexpr float font_Size = 36;  // the largest letters fill their cell

// Smaller letters get a wider edge, so that it still shows.
float Edge(const Text_Sign& sign) {
    constexpr float share = 0.4f;  // our letters are stout by themselves: a whole edge would close them
    const float smaller = static_cast<float>(3 - sign.size);
    if (sign.type == Text_Sign::outline) return share * (4 + 0.3f * smaller);
    return share * (sign.chinese ? 1.4f + 0.15f * smaller : 2.4f + 0.3f * smaller);
}

void String(Block__Drawing& b) {
    const Text_Sign sign = Text_Sign::of(b.t.id);
    const Label label = b.t.label;
    label.font(Font::dynamic);
    label.language(sign.chinese ? "zh-tw" : "en");
    label.size(font_Size);
    label.obj.scale(sign.scale(scales[sign.size]));
    if (sign.type == Text_Sign::outline) {
        label.color(sign.color ? P::white : P::black);
        label.outline(sign.color ? P::black : P::white, Edge(sign));
    } else {
        label.color(inks[sign.color]);
        label.outline(sign.type == Text_Sign::bold ? inks[sign.color] : Color{0, 0, 0, 0}, Edge(sign));
    }
    label.alpha(1);
    if (!b.t.icon) label.text(plain(mag->tile->_string(b.t.x, b.t.y, b.t.d)));
}

constexpr Rule table[] = {{Text_Sign::all, rules::painter(String)}};

}  // namespace

Theme Text_Signs() { return {table}; }
