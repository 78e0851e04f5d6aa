// Composes the tables of texts, player names and filtered words: compose-texts REPOSITORY
#include <algorithm>
#include <array>
#include <map>
#include <string_view>
#include <vector>

#include "content/tables/melodies/tunes.h"
#include "content/tables/sheet.h"
#include "content/texts/source.h"
#include "explore_names.h"
#include "language_names.h"
#include "text/text_ids.h"
#include "text_names.h"
#include "word_names.h"

namespace {

// Counts without overlap by stepping past each hit. The mark must not be empty, or the search
// would stay where it is.
int count_in(std::string_view text, std::string_view mark) {
    int count = 0;
    for (std::size_t at = 0; (at = text.find(mark, at)) != text.npos; at += mark.size()) ++count;
    return count;
}

// What the game puts something in place of, or sets off, must survive a translation.
void check_marks(const Source& source, const Line& line, std::string_view english) {
    // Adds up the brackets that are accounted for. A translation may break its lines elsewhere
    // than English, so [n] is counted in the line itself.
    int known = count_in(line.value, "[n]");
    for (const std::string mark : {"[Number]", "[Player_Name]"}) {
        const int wanted = count_in(english, mark);
        if (count_in(line.value, mark) != wanted)
            source.fail(line.number,
                        wanted ? "needs " + mark + " as often as English has it" : "English has no " + mark);
        known += wanted;
    }
    // The two named marks agree with English by now, since fail does not return. In "[n]Hi
    // [Player_Name]" known is 2, and so must be both counts of brackets; a stray "[x]" would make
    // them 3.
    if (count_in(line.value, "[") != known || count_in(line.value, "]") != known)
        source.fail(line.number, "the only marks are [n], [Number] and [Player_Name]");
    if (count_in(line.value, "*") % 2) source.fail(line.number, "*stars* come in pairs");
    // Compares only whether there are stars, not how many: four against two in English pass, none
    // against two fail.
    if (!count_in(line.value, "*") != !count_in(english, "*"))
        source.fail(line.number, "sets words off with *stars* if English does, and only then");
}

// Ends the build with the lines that are missing, ready to be pasted and translated.
void check_whole(const std::vector<Source>& languages, const std::vector<std::string>& names) {
    // Gathers all gaps before it exits, so one run shows everything that is missing. A text given
    // as "" counts as missing too.
    std::string lacks;
    for (const std::string& name : names) {
        const std::string english(languages[language_Id.english][name]);
        std::string files;
        for (int language = 0; language < language_Id.number; ++language)
            if (languages[language][name].empty()) files += std::string(" ") + language_names[language];
        if (!files.empty()) lacks += "\n" + name + " = " + english + "\n  is missing in:" + files;
    }
    if (lacks.empty()) return;
    std::fprintf(stderr,
                 "Every language in content/texts/ needs every text.%s\n"
                 "Add each line to these files, translated. To get going, tools/untranslated adds them in English.\n",
                 lacks.c_str());
    std::exit(1);
}

void texts(const std::vector<Source>& languages) {
    // The goals' texts follow the others, and go into a table of their own. The tunes' titles are only checked here,
    // and so are the service's texts, which it reads by itself.
    constexpr int goals_End = text_Number + std::size(explore_names);
    // The order of the names fixes the rows: the first text_Number belong to the main table, those
    // up to goals_End to the goals' table, and the rest are checked without being written.
    std::vector<std::string> names(std::begin(text_names), std::end(text_names));
    for (const char* path : explore_names) names.push_back(std::string("goal.") + path);
    for (const Tune& tune : tunes) names.push_back(std::string("tune.") + tune.data_Name);
    // English decides which service texts there are. A key that only another language has is
    // refused below as unknown.
    for (const Line& line : languages[language_Id.english].lines)
        if (line.key.starts_with("service.")) names.push_back(line.key);
    const int number = static_cast<int>(names.size());
    std::map<std::string, int, std::less<>> rows;
    // If two names were the same, the later row would win, the earlier would stay empty and the
    // check of English would end the run.
    for (int row = 0; row < number; ++row) rows[names[row]] = row;

    std::vector<std::vector<std::string>> columns(language_Id.number, std::vector<std::string>(number));
    std::array<std::string, language_Id.number> own_names;
    const auto& english = columns[language_Id.english];
    for (int language = 0; language < language_Id.number; ++language) {
        const Source& source = languages[language];
        auto& column = columns[language];
        for (const Line& line : source.lines) {
            const bool name = line.key == "language";
            const auto found = rows.find(line.key);
            if (!name && found == rows.end()) source.fail(line.number, "no text has the id " + line.key);
            std::string& cell = name ? own_names[language] : column[found->second];
            if (!cell.empty()) source.fail(line.number, line.key + " is here twice");
            cell = line.value;
            // Needs the English column to be filled already, so English must have the first id.
            // English is compared with itself, which still checks its brackets and the pairing of
            // its stars.
            if (!name) check_marks(source, line, english[found->second]);
            if (language != language_Id.english) continue;
            // Bytes beyond ASCII fail whether char is signed or not: they are either negative, and
            // so below ' ', or above '~'.
            for (const char letter : cell)
                if (letter < ' ' || letter > '~') source.fail(line.number, "the bitmap font has plain ASCII only");
        }
        if (own_names[language].empty()) source.fail(0, "its first line must be: language = its own name");
        for (int row = 0; row < number; ++row)
            if (english[row].empty()) source.fail(0, "no text for " + names[row]);
    }
    check_whole(languages, names);

    Sheet sheet("Common/Database__Language", 2, 4 + language_Id.number, '\t');
    for (int row = 0; row < text_Number; ++row) {
        // The four cells before the languages are the 4 in the sheet's width, and only the second
        // is filled.
        sheet.cell("");
        sheet.cell(text_names[row]);
        sheet.cell("");
        sheet.cell("");
        for (const auto& column : columns) sheet.cell(column[row]);
        sheet.end();
    }

    Sheet goals("Explore/Database__Explore__Language", 1, 1 + language_Id.number, '\t');
    for (int row = text_Number; row < goals_End; ++row) {
        goals.cell(names[row]);
        for (const auto& column : columns) goals.cell(column[row]);
        goals.end();
    }

    // The language page lists them by their English names, so English is not first there.
    Sheet list("Setting/Database__Setting__Language", 1, 2, '\t');
    for (int place = 0; place < language_Id.number; ++place) {
        // Moves English from id 0 to the place of Dutch, and the languages up to Dutch one place
        // forward. If last were 3, places 0 to 4 would show the ids 1, 2, 3, 0, 4. With English at
        // another id, one language would be listed twice and another lost.
        const int last = language_Id.dutch;
        const int language = place < last ? place + 1 : place == last ? language_Id.english : place;
        list.row({language_names[language], own_names[language]});
    }
}

// Ties a key in a source file to the table that its entries go into.
struct List {
    std::string key, path;
};

// A list may go on in further lines with the same key.
void lists(const Source& source, const std::vector<List>& all, int headers) {
    std::map<std::string, std::vector<std::string>> found;
    for (const Line& line : source.lines) {
        if (std::ranges::find(all, line.key, &List::key) == all.end())
            source.fail(line.number, "there is no list " + line.key);
        // Entries are parted by a comma and a blank, so a comma alone stays inside one. For "a, b"
        // from goes 0, 3, 6 and stops. The <= lets an empty value or an empty last entry be seen
        // and refused.
        for (std::size_t from = 0; from <= line.value.size();) {
            const std::size_t to = std::min(line.value.find(", ", from), line.value.size());
            if (to == from) source.fail(line.number, "has an empty entry");
            found[line.key].push_back(line.value.substr(from, to - from));
            from = to + 2;
        }
    }
    // Writes only after all lines are read, so that entries from further lines with the same key
    // end up in one table.
    for (const auto& [key, path] : all) {
        if (found[key].empty()) source.fail(0, "the list " + key + " is missing");
        Sheet sheet(path, headers, 1, '\t');
        for (const std::string& entry : found[key]) sheet.row({entry});
    }
}

std::string capital(std::string name) {
    name[0] = static_cast<char>(std::toupper(name[0]));
    return name;
}

}  // namespace

int main(int, char** words) {
    const std::string folder = std::string(words[1]) + "/content/texts/";
    // Exits on a bad text, so the lists of words and names are composed only once all the texts
    // have passed.
    texts(language_sources(words[1]));
    std::vector<List> filtered, given;
    for (const char* name : word_names)
        filtered.push_back({name, "Sensitive_Word/Database__Sensitive_Word__" + capital(name)});
    // Makes eight lists: the key "english.male", for one, goes to
    // Name/Database__Name__English__Male.
    for (const char* language : {"chinese_Simplified", "chinese_Traditional", "english", "japanese"})
        for (const char* gender : {"male", "female"})
            given.push_back({std::string(language) + "." + gender,
                             "Name/Database__Name__" + capital(language) + "__" + capital(gender)});
    lists(Source(folder + "words.txt"), filtered, 1);
    lists(Source(folder + "names.txt"), given, 0);
}
