#include <algorithm>

#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"
#include "content/pictures/ui/ui.h"

// Letters, figures and a heart to hang on walls, white as the game gives them their colours.
namespace {

// Hiragana; a katakana letter stands 96 places further on.
constexpr std::string_view kana =
    " a あ i い u う e え o お ka か ki き ku く ke け ko こ sa さ si し su す se せ so そ ta た chi ち tsu つ te て "
    "to と"
    " na な ni に nu ぬ ne ね no の ha は hi ひ hu ふ he へ ho ほ ma ま mi み mu む me め mo も ya や yu ゆ yo よ"
    " ra ら ri り ru る re れ ro ろ wa わ n ん ga が gi ぎ gu ぐ ge げ go ご za ざ zi じ zu ず ze ぜ zo ぞ"
    " da だ di ぢ du づ de で do ど ba ば bi び bu ぶ be べ bo ぼ pa ぱ pi ぴ pu ぷ pe ぺ po ぽ lya ゃ lyu ゅ lyo ょ ";
constexpr std::string_view chinese[] = {"一", "二", "三", "四", "五", "六", "七", "八", "九", "十"};
constexpr std::string_view roman[] = {"I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"};

Picture centered(const Picture& small) {
    Picture made(16, 16);
    made.draw(small, (16 - small.width) / 2, (16 - small.height) / 2);
    return made;
}

// In the game's own letters.
Picture spelled(std::string_view text) {
    Picture made(16, 14);
    int width = 0;
    for (const char letter : text) {
        const Picture& one = picture(picture_id(std::string("Font_") + letter));
        made.draw(one, width, 0);
        width += one.width + 1;
    }
    return centered(made.part(0, 0, width - 1, 14));
}

// In a font's.
Picture written(std::string_view text) { return centered(lettering(text, "ja", 15)); }

// A plain letter with a mark of its own: a font's strokes or ring would run into it.
Picture voiced(std::string_view plain, bool ring) {
    const Picture letter = lettering(plain, "ja", 14);
    Picture made(16, 16);
    made.draw(letter, (14 - letter.width) / 2, std::min((19 - letter.height) / 2, 16 - letter.height));
    made.box(ring ? 11 : 10, 0, 6, ring ? 5 : 4, 0);
    made.draw(marked(5, 4,
                     ring ? R"(
        .##..
        #..#.
        #..#.
        .##..)"
                          : R"(
        #..#.
        ##.##
        .#..#)",
                     [](char) { return white; }),
              11, 0);
    return made;
}

Picture sign(std::string_view whole) {
    const Name_Words name{whole};
    const auto number = static_cast<std::size_t>(name.step());
    std::string word(whole.substr(whole.rfind('_') + 1));
    const auto family = whole.substr(0, whole.size() - word.size());
    const auto one_of = [&](char first, char last) { return word.size() == 1 && first <= word[0] && word[0] <= last; };
    if (whole == "Tile_Text_Symbol_Heart")
        return marked(16, 16, R"(
            ................
            ................
            ..####....####..
            .######..######.
            .##############.
            .##############.
            .##############.
            .##############.
            ..############..
            ..############..
            ...##########...
            ....########....
            .....######.....
            ......####......
            .......##.......
            ................)",
                      [](char) { return white; });
    const bool counted = word == std::to_string(number) && number - 1 < std::size(roman);
    if (family == "Tile_Text_Number_Chinese_" && counted) return written(chinese[number - 1]);
    if (family == "Tile_Text_Number_Roman_" && counted) return spelled(roman[number - 1]);
    if (family == "Tile_Text_Number_Arabic_" && one_of('0', '9')) return spelled(word);
    if (family == "Tile_Text_English_Capital_" && one_of('A', 'Z')) return spelled(word);
    if (word.empty()) return {};
    word[0] = static_cast<char>(word[0] | ' ');
    if (family == "Tile_Text_English_Small_" && one_of('a', 'z')) return spelled(word);
    if (family != "Tile_Text_Japanese_Hiragana_" && family != "Tile_Text_Japanese_Katakana_") return {};
    const auto at = kana.find(" " + word + " ");
    if (at == kana.npos) return {};
    std::string letter(kana.substr(at + word.size() + 2, 3));
    // In Unicode the voiced letter follows the plain one, and the one with a ring that.
    const int marks = word[0] == 'p' ? 2 : std::string_view("gzdb").find(word[0]) != std::string_view::npos;
    letter[2] = static_cast<char>(letter[2] - marks);
    if (name.has("_Katakana")) {
        const int code = (letter[1] & 63) << 6 | (letter[2] & 63);
        letter[1] = static_cast<char>(128 | (code + 96) >> 6);
        letter[2] = static_cast<char>(128 | ((code + 96) & 63));
    }
    return marks ? voiced(letter, marks == 2) : written(letter);
}

}  // namespace

void text_signs() { recipe("Tile_Text", sign); }
