#pragma once
#include <initializer_list>

#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// Reads a name word by word, from where its recipe's prefix ends.
struct Reader {
    std::string_view rest;
    bool failed = false;

    Reader(std::string_view name, std::string_view prefix) : rest(after(name, prefix)) {}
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
    const Drawing::Dye& dye(std::span<const Drawing::Dye> dyes) {
        for (const Drawing::Dye& one : dyes)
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
    Picture done(const Marks& made, const Drawing::Dye& dye) const { return done(made.cut(dye)); }

private:
    static Piece piece(int bits) { return {(bits & 1) != 0, (bits & 2) != 0}; }
};
