#include "drive/driver.h"
#include "engine/text.h"

Words words_of(std::string_view text) {
    Words words;
    for (auto line : split(text, "\n"))
        for (auto word : split(line, " "))
            if (!word.empty()) words.emplace_back(word);
    return words;
}

std::string joined(const Words& words, std::size_t first) {
    std::string text;
    for (std::size_t i = first; i < words.size(); ++i) text += (i > first ? " " : "") + words[i];
    return text;
}

float number_of(const std::string& word) {
    float value = 0;
    if (!parse(word, value)) throw Failure{"not a number: " + word};
    return value;
}
int whole_of(std::string word) {
    std::erase(word, ',');  // "4,241", as the game shows it
    int value = 0;
    if (!parse(word, value)) throw Failure{"not a whole number: " + word};
    return value;
}
