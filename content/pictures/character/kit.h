#pragma once
#include <cstdint>
#include <string_view>

#include "engine/picture.h"

// The tools for what lives or is held: two pixels a unit, warm greys under one tint, a tinted outline.
namespace figure {

// Plain grey would turn yellow olive and skin ashen. In grids these are the digits 0 to 4.
inline constexpr std::uint32_t shine = 0xFFFFFFFF, base = 0xFFEEEAE8, shade = 0xFFD0BCC2, deep = 0xFFA0808C,
                               outline = 0xFF624254;
inline constexpr std::uint32_t tones[] = {shine, base, shade, deep, outline};

std::uint32_t times(std::uint32_t color, std::uint32_t tint);  // channel by channel, as the game tints
inline std::uint32_t line_round(std::uint32_t fixed_color) { return times(fixed_color | 0xFF000000, outline); }

enum Sides { none = 0, left = 1, right = 2, top = 4, bottom = 8 };
constexpr Sides operator|(Sides a, Sides b) { return static_cast<Sides>(static_cast<int>(a) | static_cast<int>(b)); }

constexpr bool solid(std::uint32_t pixel) { return pixel >> 24 != 0; }

// Grids: dots are air, 0 to 4 the warm greys, letters the fixed colours of letters.cpp.
Picture flat(std::string_view rows);
Picture half(std::string_view rows);  // the left half of a symmetric shape
Picture clear();                      // for a layer that is meant to be blank

// One pixel larger on each side but the open ones, where it hangs from a joint. The line round fixed colours is a dark
// tone of their own.
Picture outlined(const Picture&, Sides open = none);
Picture rimmed(const Picture&);  // the same line in the air that the picture has: it keeps its size

Picture placed(const Picture&, int width, int height, int x, int y);  // its top left corner, on an empty canvas
Picture centred(const Picture&, int width, int height);
Picture slid(const Picture&, int x, int y);            // on its own canvas
Picture clipped(const Picture&, const Picture& mask);  // only where the mask is solid
Picture cut(const Picture&, const Picture& mask);      // only where it isn't
Picture filled(const Picture&, std::uint32_t color);   // its silhouette
Picture tinted(const Picture&, std::uint32_t color);   // multiplied, as the game does
inline Picture far(const Picture& limb) { return tinted(limb, grey(219)); }

// Takes a word off the front or the end of a name, if it stands there.
bool take(std::string_view& name, std::string_view first);
bool take_end(std::string_view& name, std::string_view last);

}  // namespace figure
