/*
 * Makes the title's line of text for a language. text looks up the words by the end of the
 * picture's name, has them lettered with the language tag that suits them, and lays the letters
 * over a dark rim.
 */
#include "content/pictures/ui/ui.h"

// "Click to start" in every language. Two pixels a unit: the sprite stands on an object of half the size.
namespace {

struct Words {
    std::string_view language, text;
};
constexpr Words all_words[] = {
#include "title_words.h"
};

// The file of a language is named like its picture, but for capitals and doubled lines. Japanese has one picture.
bool same(std::string_view language, std::string_view name) {
    // The name only has to be a beginning of the language, so of several rows that fit, the first
    // in title_words.h wins. Setting bit 32 evens out capitals, and one line of a double one is
    // skipped: Traditional__Hong matches Traditional_Hong.
    for (; !name.empty(); name.remove_prefix(1), language.remove_prefix(1)) {
        if (language.starts_with("__")) language.remove_prefix(1);
        if (language.empty() || (language[0] | ' ') != (name[0] | ' ')) return false;
    }
    return true;
}

const char* tag(std::string_view language) {
    // The Hong Kong entry must stand before the shorter chinese_Traditional, which would match it
    // too.
    static constexpr std::pair<std::string_view, const char*> tags[] = {{"chinese_Simplified", "zh-cn"},
                                                                        {"chinese_Traditional__Hong_Kong", "zh-hk"},
                                                                        {"chinese_Traditional", "zh-tw"},
                                                                        {"japanese", "ja"},
                                                                        {"korean", "ko"}};
    for (const auto& [start, found] : tags)
        if (language.starts_with(start)) return found;
    return "en";
}

Picture text(std::string_view name) {
    const auto words = std::find_if(std::begin(all_words), std::end(all_words),
                                    [&](const Words& one) { return same(one.language, name.substr(11)); });
    // An empty rest would match the first row, so the bare prefix is turned away here.
    if (words == std::end(all_words) || name.size() == 11) return {};

    const Picture letters = lettering(words->text, tag(words->language), 20);
    constexpr int rim = 3;
    // The extra row at the bottom takes the rim's second copy, drawn one pixel lower.
    Picture made(letters.width + 2 * rim, letters.height + 2 * rim + 1);
    const auto near = [&](int x, int y) {
        for (int j = -2; j <= 2; ++j)
            for (int i = -2; i <= 2; ++i)
                if (i * i + j * j <= 5 && letters.get(x + i - rim, y + j - rim)) return true;
        return false;
    };
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            if (near(x, y) || near(x, y - 1)) made.set(x, y, ink('U'));
    made.draw(letters, rim, rim);
    return made;
}

}  // namespace

void title_text() { recipe("Title_Text_", text); }
