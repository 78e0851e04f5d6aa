// Composes the tables of texts, player names and filtered words: compose-texts REPOSITORY
#include <algorithm>
#include <array>
#include <map>
#include <string_view>
#include <vector>

#include "content/tables/sheet.h"
#include "explore_names.h"
#include "language_names.h"
#include "text/text_ids.h"
#include "text_names.h"
#include "word_names.h"

using namespace std;

namespace {

struct Line {
    int number;
    string key, value;
};

struct Source {
    string path;
    vector<Line> lines;

    [[noreturn]] void fail(int line, const string& why) const {
        fprintf(stderr, "%s:%d: %s\n", path.c_str(), line, why.c_str());
        exit(1);
    }

    explicit Source(string file) : path(std::move(file)) {
        ifstream in(path);
        if (!in) fail(0, "cannot be read");
        string text;
        for (int number = 1; getline(in, text); ++number) {
            if (text.empty() || text[0] == '#') continue;
            const auto equals = text.find(" = ");
            if (equals == text.npos) fail(number, "is not of the form: key = text");
            if (text.find('\t') != text.npos) fail(number, "holds a tab");
            string value = text.substr(equals + 3);
            const bool quoted = value.size() > 1 && value.front() == '"' && value.back() == '"';
            if (quoted) value = value.substr(1, value.size() - 2);
            else if (value.empty() || value.front() == ' ' || value.back() == ' ')
                fail(number, "ends in a blank without quotes");
            lines.push_back({number, text.substr(0, equals), value});
        }
    }
};

// What the game puts something in place of must survive a translation.
array<bool, 2> places(string_view text) {
    return {text.find("[Number]") != text.npos, text.find("[Player_Name]") != text.npos};
}

void texts(const string& folder) {
    // The goals' texts follow the others, and go into a table of their own.
    constexpr int number = text_Number + size(explore_names);
    vector<string> names(begin(text_names), end(text_names));
    for (const char* path : explore_names) names.push_back(string("goal.") + path);
    map<string, int, less<>> rows;
    for (int row = 0; row < number; ++row) rows[names[row]] = row;

    static array<array<string, number>, language_Id.number> columns;
    array<string, language_Id.number> own_names;
    const auto& english = columns[language_Id.english];
    for (int language = 0; language < language_Id.number; ++language) {
        const Source source(folder + language_names[language] + ".txt");
        auto& column = columns[language];
        for (const Line& line : source.lines) {
            const bool name = line.key == "language";
            const auto found = rows.find(line.key);
            if (!name && found == rows.end()) source.fail(line.number, "no text has the id " + line.key);
            string& cell = name ? own_names[language] : column[found->second];
            if (!cell.empty()) source.fail(line.number, line.key + " is here twice");
            cell = line.value;
            if (language == language_Id.english) {
                for (const char letter : cell)
                    if (letter < ' ' || letter > '~') source.fail(line.number, "the bitmap font has plain ASCII only");
            } else if (!name && places(cell) != places(english[found->second])) {
                source.fail(line.number, "[Number] and [Player_Name] must be where English has them");
            }
        }
        if (own_names[language].empty()) source.fail(0, "its first line must be: language = its own name");
        for (int row = 0; row < number; ++row) {
            if (english[row].empty()) source.fail(0, "no text for " + names[row]);
            // The curtain just says that it is loading in languages that don't name each step.
            const bool step = names[row].starts_with("init_Gameplay.");
            if (column[row].empty()) column[row] = step ? column[rows["init.loading"]] : english[row];
        }
    }

    Sheet sheet("Common/Database__Language", 2, 4 + language_Id.number, '\t');
    for (int row = 0, type = 0; row < text_Number; ++row) {
        const bool first = type < text_Types && text_First[type] == row;
        type += first;
        sheet.cell(first ? "#" : "");
        sheet.cell(text_names[row]);
        sheet.cell("");
        sheet.cell("");
        for (const auto& column : columns) sheet.cell(column[row]);
        sheet.end();
    }

    Sheet goals("Explore/Database__Explore__Language", 1, 1 + language_Id.number, '\t');
    for (int row = text_Number; row < number; ++row) {
        goals.cell(names[row]);
        for (const auto& column : columns) goals.cell(column[row]);
        goals.end();
    }

    // The language page lists them by their English names, so English is not first there.
    Sheet list("Setting/Database__Setting__Language", 1, 2, '\t');
    for (int place = 0; place < language_Id.number; ++place) {
        const int last = language_Id.dutch;
        const int language = place < last ? place + 1 : place == last ? language_Id.english : place;
        list.row({language_names[language], own_names[language]});
    }
}

struct List {
    string key, path;
};

// A list may go on in further lines with the same key.
void lists(const Source& source, const vector<List>& all, int headers) {
    map<string, vector<string>> found;
    for (const Line& line : source.lines) {
        if (ranges::find(all, line.key, &List::key) == all.end())
            source.fail(line.number, "there is no list " + line.key);
        for (size_t from = 0; from <= line.value.size();) {
            const size_t to = min(line.value.find(", ", from), line.value.size());
            if (to == from) source.fail(line.number, "has an empty entry");
            found[line.key].push_back(line.value.substr(from, to - from));
            from = to + 2;
        }
    }
    for (const auto& [key, path] : all) {
        if (found[key].empty()) source.fail(0, "the list " + key + " is missing");
        Sheet sheet(path, headers, 1, '\t');
        for (const string& entry : found[key]) sheet.row({entry});
    }
}

string capital(string name) {
    name[0] = static_cast<char>(toupper(name[0]));
    return name;
}

}  // namespace

int main(int, char** words) {
    const string folder = string(words[1]) + "/content/texts/";
    texts(folder);
    vector<List> filtered, given;
    for (const char* name : word_names)
        filtered.push_back({name, "Sensitive_Word/Database__Sensitive_Word__" + capital(name)});
    for (const char* language : {"chinese_Simplified", "chinese_Traditional", "english", "japanese"})
        for (const char* gender : {"male", "female"})
            given.push_back({string(language) + "." + gender,
                             "Name/Database__Name__" + capital(language) + "__" + capital(gender)});
    lists(Source(folder + "words.txt"), filtered, 1);
    lists(Source(folder + "names.txt"), given, 0);
}
