#pragma once
#include <initializer_list>

#include "content/pictures/blocks/drawing.h"

// What the Japanese pictures share.
namespace japanese {

using P = struct _Palette;
using Dye = Drawing::Dye;

inline constexpr Dye vermilion{"_Red", P::_red._1_75, P::_red._2_5}, stone{"_Grey", P::_grey._20, P::_grey._45},
    timber{"_Brown_B", P::_brown.b._1, P::_brown.b._2_75}, lacquer{"_Black", P::_grey._65, P::_grey._80};

// Reads a name word by word, from where its recipe's prefix ends.
struct Reader {
    std::string_view rest;
    bool failed = false;

    Reader(std::string_view name, std::string_view prefix) : rest(name.substr(prefix.size())) {}
    bool take(std::string_view word) {
        if (!rest.starts_with(word)) return false;
        rest.remove_prefix(word.size());
        return true;
    }
    int pick(std::initializer_list<std::string_view> words) {
        int place = 0;
        for (const std::string_view word : words) {
            if (take(word)) return place;
            ++place;
        }
        failed = true;
        return 0;
    }
    const Dye& dye(std::span<const Dye> dyes) {
        for (const Dye& one : dyes)
            if (take(one.word)) return one;
        failed = true;
        return dyes[0];
    }

    // Whether it goes on to the left or above, and to the right or below.
    struct Piece {
        bool before, after;
    };
    Piece row() { return piece(pick({"_Single", "_Right", "_Left", "_Middle"})); }
    Piece column() { return piece(pick({"_Single", "_Bottom", "_Top", "_Middle"})); }

    // The picture, if every word was known.
    Picture done(const Picture& made) const { return failed || !rest.empty() ? Picture() : made; }
    Picture done(const Marks& made, const Dye& dye) const { return done(made.cut(marks::all, dye.a, dye.b)); }

private:
    static Piece piece(int bits) { return {(bits & 1) != 0, (bits & 2) != 0}; }
};

Marks painted(int width, int height, auto mark_at) {
    Marks made(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) made.set(x, y, mark_at(x, y));
    return made;
}

// A mark out of a row of them; air beyond its ends.
constexpr char among(std::string_view marks, int at) { return at >= 0 && at < std::ssize(marks) ? marks[at] : '.'; }

// Signs need twice the pixels of what they are written on.
Picture doubled(const Picture&);
void write(Picture& on, std::string_view sign, int size, int x, int y, char letter);  // around a point

}  // namespace japanese
