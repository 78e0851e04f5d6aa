#include "blocks/drawing/name.h"

#include <bit>
#include <string>

namespace {

// "_Single", "_Middle", or "_Space" with the sides that nothing continues.
std::string spaces(const Around& to) {
    if (!to.top && !to.bottom && !to.left && !to.right) return "_Single";
    std::string text = to.top && to.bottom && to.left && to.right ? "_Middle" : "_Space";
    if (!to.top) text += "_Top";
    if (!to.bottom) text += "_Bottom";
    if (!to.left) text += "_Left";
    if (!to.right) text += "_Right";
    return text;
}

// A corner counts only between two sides that are there. Those that count and are missing make a number: all sets of
// corners are counted through, small ones first.
int missing_corners(const Around& to) {
    const bool counts[] = {to.top && to.left, to.top && to.right, to.bottom && to.left, to.bottom && to.right};
    const bool there[] = {to.top_Left, to.top_Right, to.bottom_Left, to.bottom_Right};
    unsigned all = 0, missing = 0;  // bit 3 is the first corner, so that sets of a size fall in order
    for (unsigned i = 0; i < 4; ++i) {
        all |= static_cast<unsigned>(counts[i]) << (3 - i);
        missing |= static_cast<unsigned>(counts[i] && !there[i]) << (3 - i);
    }
    if (!all) return 0;
    int number = 1;
    for (unsigned set = 0; set < 16; ++set) {
        const int size = std::popcount(set), its = std::popcount(missing);
        number += !(set & ~all) && (size < its || (size == its && set > missing));
    }
    return number;
}

Around mirrored(Around to) {
    std::swap(to.left, to.right);
    std::swap(to.top_Left, to.top_Right);
    std::swap(to.bottom_Left, to.bottom_Right);
    return to;
}

bool looks_left(const Around& to) {
    if (to.left != to.right) return to.left;
    if (!to.left) return false;
    if (to.top && to.top_Left != to.top_Right) return to.top_Left;
    return to.bottom && to.bottom_Left != to.bottom_Right && to.bottom_Left;
}

Around around(int bits) {
    const auto bit = [&](int i) { return (bits >> i & 1) != 0; };
    return {bit(0), bit(1), bit(2), bit(3), bit(4), bit(5), bit(6), bit(7)};
}
std::size_t bits(const Around& to) {
    return static_cast<std::size_t>(to.top | to.bottom << 1 | to.left << 2 | to.right << 3 | to.top_Left << 4 |
                                    to.top_Right << 5 | to.bottom_Left << 6 | to.bottom_Right << 7);
}

// All answers, made once, for every pattern.
struct Patterns {
    std::string omni[16], corners[256], ninebox[256];
    bool flip[256];
    Patterns() {
        for (int i = 0; i < 16; ++i) omni[i] = spaces(around(i));
        for (int i = 0; i < 256; ++i) {
            const int missing = missing_corners(around(i));
            if (missing) corners[i] = "_" + std::to_string(missing);
            ninebox[i] = omni[i & 15] + corners[i];
            flip[i] = looks_left(around(i));
        }
    }
};
const Patterns& patterns() {
    static const Patterns made;
    return made;
}

}

const char* Omni(const Around& to) { return patterns().omni[bits(to) & 15].c_str(); }
const char* Corners(const Around& to) { return patterns().corners[bits(to)].c_str(); }

Nine Ninebox(const Around& to, Symmetry symmetry) {
    const std::size_t pattern = bits(to);
    if (symmetry == Symmetry::none || !patterns().flip[pattern]) return {patterns().ninebox[pattern].c_str(), false};
    return {patterns().ninebox[bits(mirrored(to))].c_str(), true};
}
