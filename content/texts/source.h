/*
 * Reads files of keys and texts into memory, one Source per file, and keeps each line's number so
 * that later checks can still point at it. A line that can't be read ends the program through
 * fail, so a finished Source holds its whole file.
 */
#pragma once
#include <algorithm>
#include <cstdio>
#include <fstream>
#include <string>
#include <vector>

#include "language_names.h"

struct Line {
    int number;
    std::string key, value;
};

// A file of lines `key = text`.
struct Source {
    std::string path;
    std::vector<Line> lines;

    [[noreturn]] void fail(int line, const std::string& why) const {
        std::fprintf(stderr, "%s:%d: %s\n", path.c_str(), line, why.c_str());
        std::exit(1);
    }

    explicit Source(std::string file) : path(std::move(file)) {
        std::ifstream in(path);
        if (!in) fail(0, "cannot be read");
        std::string text;
        for (int number = 1; std::getline(in, text); ++number) {
            if (text.empty() || text[0] == '#') continue;
            // Splits at the first " = " only: "a = b = c" has the key "a" and the text "b = c".
            const auto equals = text.find(" = ");
            if (equals == text.npos) fail(number, "is not of the form: key = text");
            if (text.find('\t') != text.npos) fail(number, "holds a tab");
            std::string value = text.substr(equals + 3);
            // Quotes allow an empty text or blanks at its ends, and are taken off here. A lone
            // quote mark is kept as text.
            const bool quoted = value.size() > 1 && value.front() == '"' && value.back() == '"';
            if (quoted) value = value.substr(1, value.size() - 2);
            else if (value.empty() || value.front() == ' ' || value.back() == ' ')
                fail(number, "ends in a blank without quotes");
            lines.push_back({number, text.substr(0, equals), value});
        }
    }

    // Gives the first line with this key. A missing key and an empty text look alike, and the view
    // lasts only as long as the lines do.
    std::string_view operator[](std::string_view key) const {
        const auto found = std::ranges::find(lines, key, &Line::key);
        return found == lines.end() ? std::string_view() : found->value;
    }
};

// By the languages' ids.
inline std::vector<Source> language_sources(const std::string& repository) {
    std::vector<Source> all;
    for (const char* name : language_names)
        if (std::string_view(name) != "number") all.emplace_back(repository + "/content/texts/" + name + ".txt");
    return all;
}
