#include "data/color_cell.h"

#include "core/palette.h"
#include "data/database.h"
#include "engine/text.h"

namespace {

// The level words go in quarter steps up to "6".
struct Family {
    std::string_view word;
    const void* shades;
    int first = 0;  // the first level, in quarters
    const Color* pure = nullptr;
};

using P = struct _Palette;
constexpr Family families[] = {
    {"Red", &P::_red, 0, &P::red},
    {"Orange_A", &P::_orange.a},
    {"Orange_B", &P::_orange.b},
    {"Yellow", &P::_yellow, 0, &P::yellow},
    {"Green_A", &P::_green.a},
    {"Green_B", &P::_green.b},
    {"Green_Light", &P::_green._light, 0, &P::_green.light},
    {"Greenblue", &P::_greenblue},
    {"Blue_A", &P::_blue.a},
    {"Blue_B", &P::_blue.b},
    {"Blue_Light", &P::_blue._light, 0, &P::_blue.light},
    {"Bluepurple", &P::_bluepurple},
    {"Purple_A", &P::_purple.a},
    {"Purple_B", &P::_purple.b},
    {"Purple_Light", &P::_purple._light, 0, &P::_purple.light},
    {"Pink_A", &P::_pink.a},
    {"Pink_B", &P::_pink.b},
    {"Brown_A", &P::_brown.a},
    {"Brown_B", &P::_brown.b},
    {"Brownred", &P::_brownred},
    {"Skin", &P::_skin, 4, &P::skin},
};

const Color& shade(const void* shades, int index) { return static_cast<const Color*>(shades)[index]; }

// "2_5" is 10 quarters. -1: no such word.
int quarters(std::string_view word) {
    if (word.empty() || word[0] < '0' || word[0] > '6') return -1;
    int whole = (word[0] - '0') * 4;
    word.remove_prefix(1);
    if (word.empty()) return whole;
    if (whole == 24) return -1;
    return word == "_25" ? whole + 1 : word == "_5" ? whole + 2 : word == "_75" ? whole + 3 : -1;
}

// "5" to "95" in steps of 5. The palette has one shade more, in the middle, which no table names.
int grey(std::string_view word) {
    int level = 0;
    if (!parse(word, level) || std::to_string(level) != word || level % 5 || level < 5 || level > 95) return -1;
    return level / 5 - (level > 50 ? 0 : 1);
}

}

bool Init__Database__Color::_Set(Color& Color_, std::string_view Type, std::string_view Level) {
    if (!_Database::Term_Enable(Type)) return true;
    if (Type == "White") {
        Color_ = P::white;
        return true;
    }
    if (Type == "Black") {
        Color_ = P::black;
        return true;
    }
    if (Type == "Grey") {
        if (int index = grey(Level); index >= 0) Color_ = shade(&P::_grey, index);
        return true;
    }
    for (const Family& family : families) {
        if (family.word != Type) continue;
        if (int level = quarters(Level); level >= family.first) Color_ = shade(family.shades, level - family.first);
        else if (family.pure) Color_ = *family.pure;
        return true;
    }
    Color_ = P::white;
    return false;
}
