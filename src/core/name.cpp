#include "core/name.h"

#include <cstdint>
#include <string>
#include <vector>

namespace {

// Where a word leads from a name: an open table, doubled before it is half full. Small numbers stand for steps, all
// others are texts.
struct Joins {
    struct Join {
        std::uintptr_t word = 0;
        Picture_Id from = 0, to = 0;
    };
    std::vector<Join> table{std::vector<Join>(1 << 12)};
    std::size_t used = 0;

    Join& at(Picture_Id from, std::uintptr_t word) {
        std::size_t place = (word ^ static_cast<std::size_t>(from) * 0x9E3779B97F4A7C15u) * 0xD6E8FEB86659FD93u >> 32;
        while (true) {
            Join& join = table[place++ & (table.size() - 1)];
            if (!join.word || (join.word == word && join.from == from)) return join;
        }
    }
    Picture_Id add(Picture_Id from, std::uintptr_t word, std::string_view text) {
        const Join made{word, from, picture_id(std::string(picture_name(from)).append(text))};
        if (++used * 2 > table.size()) {
            const std::vector<Join> old = std::exchange(table, std::vector<Join>(table.size() * 2));
            for (const Join& join : old)
                if (join.word) at(join.from, join.word) = join;
        }
        at(from, word) = made;
        return made.to;
    }
} joins;

}

Name Name::join(const char* lasting) const {
    const auto word = reinterpret_cast<std::uintptr_t>(lasting);
    const Joins::Join& join = joins.at(id, word);
    return Name(join.word ? join.to : joins.add(id, word, lasting));
}

Name Name::operator+(int step) const {
    if (step <= 0) return *this;
    const auto word = static_cast<std::uintptr_t>(step);
    const Joins::Join& join = joins.at(id, word);
    return Name(join.word ? join.to : joins.add(id, word, "_" + std::to_string(step)));
}

Name Name::with(std::string_view stem) const { return join(picture_name(picture_id(stem)).data()); }
