// expect WHAT… = TEXT, has TEXT or lacks TEXT: judges the answer of `print WHAT…`, word by word.
#include "drive/own_commands.h"
#include "engine/text.h"

namespace {

using Run = std::span<const std::string>;

// "*" is any word, and "200±2" any number from 198 to 202.
bool fits(const std::string& word, const std::string& wanted) {
    if (word == wanted || wanted == "*") return true;
    const auto parts = split(wanted, "±");
    float value, middle, leeway = 0;
    if (parts.size() > 2 || (parts.size() == 2 && !parse(parts[1], leeway))) return false;
    // Long rows of digits are ids and dates, which a float would round.
    if (parts.size() == 1 && word.size() > 7 && word.find('.') == word.npos) return false;
    return parse(word, value) && parse(parts[0], middle) && std::abs(value - middle) <= leeway;
}

// Among other words, a part of a dotted name will do: "swim" for "standard.swim.idle".
bool fits_part(const std::string& word, const std::string& wanted) {
    float number;
    return fits(word, wanted) || (!parse(word, number) && ("." + word + ".").find("." + wanted + ".") != word.npos);
}

// The answer may repeat the question's words; TEXT need not.
bool same(Run said, Run question, Run wanted) {
    while (said.size() > wanted.size() && !question.empty() && said[0] == question[0]) {
        said = said.subspan(1);
        question = question.subspan(1);
    }
    return std::ranges::equal(said, wanted, fits);
}

}  // namespace

void expect(const Words& words) {
    const auto sign = std::find_if(words.begin() + 2, words.end() - 1,
                                   [](auto& word) { return word == "=" || word == "has" || word == "lacks"; });
    if (sign == words.end() - 1) throw Failure{"it reads: expect WHAT =|has|lacks TEXT"};
    const std::string lines = answer({words.begin(), sign});
    const Words said = words_of(lines);
    const Run wanted(sign + 1, words.end());
    const bool found = !std::ranges::search(said, wanted, fits_part).empty();
    const bool met = *sign == "=" ? same(said, Run(words.begin() + 1, sign), wanted) : found == (*sign == "has");
    if (!met) throw Failure{"the answer is:\n" + lines};
}
