#pragma once
#include <string_view>
#include <vector>

#include "engine/picture.h"

// How a drawing and a coat become a picture of an animal or a vehicle: two pixels a unit, the figure's outline.
//
// In a drawing a small letter is an ink, to which the coat gives a colour, and its capital is that ink in shade. Dots
// are air. These marks are the same in every coat:   # white   @ the dark of an eye   + blush   - a half-clear shine
// and = is a crease (a mouth, a nostril): a deep tone of the ink above it. A coat may name @, for eyes of a colour.
namespace inks {

struct Ink {
    char mark;
    Color color;
};
using Coat = std::vector<Ink>;  // a letter that it doesn't name, or names with `none`, is air
inline constexpr Color none{0, 0, 0, 0};

// A drawing is a picture of marks: it can be mirrored, turned and drawn over another before it has colours.
Picture drawing(std::string_view rows);
Picture symmetric(std::string_view left_half);
constexpr std::uint32_t mark(char letter) { return 0xFF000000u | static_cast<unsigned char>(letter); }

Picture dyed(const Picture& drawing, const Coat&);     // the colours, with light on upper edges and shade on lower ones
Picture dressed(const Picture& drawing, const Coat&);  // and the outline: one pixel larger on each side

// Tells the workshop of a species. The game asks for `frame` through Coat_Pictures (objects/coat.h), and the catalogue
// for `icon`, which is centred in 32 by 32 pixels (see `Icon` in blocks/icons.cpp).
struct Species {
    const char* name;
    int coats;
    Picture (*frame)(int coat, int frame);
    Picture (*icon)(int coat);
};
void species(const Species&, Where = Where::current());

Picture trimmed(const Picture&);  // without the air around it
Picture doubled(const Picture&);  // for the icon of something tiny

}  // namespace inks
