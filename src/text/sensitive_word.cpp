/*
 * Tells whether a text holds an entry of the word lists kept in the global _Sensitive_Word. Init
 * loads three pools: English into common, the lists for the player's language into self and those
 * for the server into other. Check__Self looks in the first two, Check__Other in the last, and
 * both go through Term__Check, which prepares the text once and tries each entry with matches.
 * Entries are folded on loading and the text on checking, so that capitals make no difference.
 */
#include "text/sensitive_word.h"

#include <algorithm>
#include <initializer_list>

#include "core/global.h"
#include "core/my_behaviour.h"
#include "engine/letter_case.h"
#include "engine/table.h"
#include "engine/text.h"
#include "language_names.h"
#include "text/language.h"
#include "word_names.h"

struct _Sensitive_Word _Sensitive_Word;

namespace {

constexpr Word_Ids word = numbered<Word_Ids>();

// Appends without clearing, so several lists can go into one pool; the callers empty it first.
void add(std::vector<std::string>& list, int id) {
    std::string name = word_names[id];
    name[0] -= 'a' - 'A';
    Table table = Table::read("DataBase/Sensitive_Word/Database__Sensitive_Word__" + name + ".csv", 1, '\t');
    for (int row = 0; row < table.rows(); ++row) {
        std::string entry(table.cell(row, 0));
        // Done before the blanks are trimmed, so that those next to a removed mark at either end
        // go as well.
        MyBehaviour::String_Replace(entry, "[n]", "");
        const auto first = entry.find_first_not_of(' ');
        const auto last = entry.find_last_not_of(' ');
        // A row of nothing but blanks is left out: an empty entry would be found in every text.
        if (first != entry.npos) list.push_back(case_folded(entry.substr(first, last + 1 - first)));
    }
}

// An initializer_list owns nothing. These point to arrays that live as long as the constant
// tables; don't keep one made from temporaries in a function.
struct Words {
    std::initializer_list<int> of, lists;
};  // of: languages or servers

// All other languages have one list, with their own name.
constexpr std::initializer_list<int> none{},
    east_Asia{word.chinese_Simplified, word.chinese_Traditional, word.japanese};
constexpr const auto& language = _Language::type.id;
// A language with a row here gets just the lists named, so Lithuanian has to name its own as well.
// English has a row with none because its words are already in common; without the row Set__Self
// would look for a list by its name.
constexpr Words languages[] = {
    {{language.english}, none},
    {{language.chinese_Simplified, language.chinese_Traditional, language.chinese_Traditional__Hong_Kong,
      language.japanese__Kanji, language.japanese__Hiragana},
     east_Asia},
    {{language.mongolian}, {word.chinese_Simplified, word.chinese_Traditional, word.mongolian}},
    {{language.uyghur}, {word.chinese_Simplified, word.chinese_Traditional, word.uyghur}},
    {{language.lithuanian}, {word.french, word.lithuanian, word.german}},
    {{language.portuguese__Brazil, language.portuguese__Portugal}, {word.portuguese}},
    {{language.spanish__Latin_America, language.spanish__Spain}, {word.spanish}},
};

// A server without a row, such as those of united_States, leaves the pool other empty. English is
// missing from the rows, as Init puts it into common.
constexpr const auto& at = server_Id;
// clang-format off
constexpr Words servers[] = {
    {{at.canada, at.france, at.vanuatu, at.burkina_Faso, at.burundi, at.central_African, at.congo, at.madagascar, at.mayotte,
      at.niger, at.senegal}, {word.french}},
    {{at.argentina, at.chile, at.mexico, at.basque_Country}, {word.spanish}},
    {{at.brazil, at.portugal, at.timor_Leste, at.cape_Verde}, {word.portuguese}},
    {{at.andorra, at.spain}, {word.catalan, word.spanish}},
    {{at.belgium}, {word.dutch, word.french}},
    {{at.netherlands}, {word.dutch, word.german, word.french}},
    {{at.luxembourgish}, {word.french, word.luxembourgish, word.german}},
    {{at.latvia}, {word.latvian, word.russian}},
    {{at.ukraine}, {word.ukranian, word.russian}},
    {{at.kazakhstan}, {word.russian, word.kazakh}},
    {{at.kyrgyzstan, at.russia, at.russia__East, at.uzbekistan}, {word.russian}},
    {{at.china.main, at.china.guangdong, at.hong_Kong.main, at.hong_Kong.english, at.macao, at.taiwan, at.japan}, east_Asia},
    {{at.malaysia, at.singapore.main, at.singapore.chinese},
     {word.chinese_Simplified, word.chinese_Traditional, word.malaysian}},
    {{at.mongolia}, {word.chinese_Simplified, word.chinese_Traditional, word.mongolian}},
    {{at.israel}, {word.hebrew, word.arabic, word.russian}},
    {{at.pakistan, at.saudi_Arabia, at.egypt, at.somalia}, {word.arabic}},
    {{at.algeria}, {word.arabic, word.french}},
    {{at.turkey._1, at.turkey._2}, {word.turkish}},
    {{at.bulgaria}, {word.bulgarian}}, {{at.croatia}, {word.croatian}}, {{at.czech}, {word.czech}},
    {{at.denmark}, {word.danish}}, {{at.estonia}, {word.estonian}}, {{at.finland}, {word.finnish}},
    {{at.germany}, {word.german}}, {{at.greece}, {word.greek}}, {{at.hungary}, {word.hungarian}},
    {{at.iceland}, {word.icelandic}}, {{at.india}, {word.hindi}}, {{at.indonesia}, {word.indonesian}},
    {{at.italy}, {word.italian}}, {{at.lithuania}, {word.lithuanian}}, {{at.malta}, {word.maltese}},
    {{at.myanmar}, {word.burmese}}, {{at.norway}, {word.norwegian}}, {{at.philippines}, {word.filipino}},
    {{at.poland}, {word.polish}}, {{at.romania}, {word.romanian}}, {{at.slovakia}, {word.slovak}},
    {{at.slovenia}, {word.slovenian}}, {{at.south_Korea}, {word.korean}}, {{at.sweden}, {word.swedish}},
    {{at.thailand}, {word.thai}}, {{at.vietnam}, {word.vietnamese}},
};
// clang-format on

const Words* find(const auto& table, int id) {
    // The first row that names the id wins, so a second row for the same id would have no effect.
    const auto has = [id](const Words& one) { return std::ranges::find(one.of, id) != one.of.end(); };
    const auto found = std::ranges::find_if(table, has);
    return found == std::end(table) ? nullptr : found;
}

// Null and an empty set of lists both leave the pool empty, but Set__Self goes on to search by
// name only after null.
void fill(std::vector<std::string>& list, const Words* words) {
    list.clear();
    if (!words) return;
    for (const int id : words->lists) add(list, id);
}

std::string with_Blanks(std::string text) {
    std::ranges::replace_if(
        text, [](char mark) { return mark == '_' || mark == '-' || mark == '.'; }, ' ');
    return text;
}
std::string without_Blanks(std::string text) {
    std::erase(text, ' ');
    return text;
}

// Do words of a name spell the entry, one after the other? "f u c k" does, "Nordic King" doesn't. Words of several
// letters say something themselves, as in "La mer de lave", unless they are the whole name.
bool spells(const std::string& name, const std::string& entry) {
    if (without_Blanks(name) == entry) return true;
    const auto words = split(name, " ");
    // Each word is tried as a start and the next ones are added until the entry's length is
    // reached. For "sob", "big so b" starts at "so", adds "b" and matches, as one of the words has
    // a single letter; "big so bad" grows to "sobad" and fails.
    for (auto first = words.begin(); first != words.end(); ++first) {
        std::string spelt;
        bool letter = false;
        for (auto word = first; word != words.end() && spelt.size() < entry.size(); ++word) {
            spelt += *word;
            letter |= length16(*word) == 1;
        }
        if (letter && spelt == entry) return true;
    }
    return false;
}

// An entry of letters with blanks between them finds them spaced, joined by _ - or . and, unless the joined word stands
// in many harmless ones, written together. In a chat some more words pass that are no name.
bool matches(const std::string& text, const std::string& entry, bool name) {
    constexpr std::string_view harmless[] = {"ass", "shit", "shlt", "sob", "vajj"};
    constexpr std::string_view in_Chat[] = {"cock", "cunt", "dick", "damn", "fcuk", "fuck", "fuxk", "fxck", "pussy"};
    const std::string spaced = with_Blanks(text), joined = without_Blanks(entry);
    // True if the second byte is a blank, so the entry begins with a letter of one byte.
    const bool letters = entry.find(' ') == 1;  // "Anna S Smith" holds "a s s", but not as words
    const char* const end = name ? " " : "";    // in a chat "s h i tty" counts, too
    // The blanks put around the text let an entry match at its very start or end, too.
    if (letters ? (' ' + spaced + ' ').find(' ' + entry + end) != text.npos : spaced.find(entry) != text.npos)
        return true;
    const auto among = [&joined](const auto& words) { return std::ranges::find(words, joined) != std::end(words); };
    // Concerns only entries with blanks: "a s s" must not find "class". An entry written without
    // blanks has been searched as it is above.
    if (joined != entry && (among(harmless) || (!name && among(in_Chat)))) return false;
    // Searches the text with its marks still in it, so an entry that itself holds a - or . can be
    // found here, though not in spaced.
    return text.find(joined) != text.npos || (name && spells(spaced, joined));
}

}  // namespace

void _Sensitive_Word::Set__Self(int Language) {
    auto& list = ::_Sensitive_Word._pool.self;
    const Words* words = find(languages, Language);
    fill(list, words);
    // A language without a row takes the list of exactly its own name. One whose name differs from
    // its list's, such as portuguese__Brazil, needs a row.
    if (!words)
        for (int id = 0; id < count_of<Word_Ids>; ++id)
            if (std::string_view(word_names[id]) == language_names[Language]) add(list, id);
}

void _Sensitive_Word::Set__Other(int Region) {
    // Spares reading the tables again for the same server. The initial -1 is no server's number,
    // so the first server is loaded.
    if (Region == ::_Sensitive_Word.other_Id) return;
    ::_Sensitive_Word.other_Id = Region;
    fill(::_Sensitive_Word._pool.other, find(servers, Region));
}

// The entries of List must be folded already, since only the text is folded here. An empty list
// gives false.
bool _Sensitive_Word::Term__Check(std::string_view Text, const std::vector<std::string>& List, bool Name) {
    const std::string text = case_folded(MyBehaviour::String_Language_Bare(std::string(Text)));
    return std::ranges::any_of(List, [&](const std::string& entry) { return matches(text, entry, Name); });
}

bool _Sensitive_Word::Check__Self(std::string_view Text, bool Name) {
    const auto& pool = ::_Sensitive_Word._pool;
    return Term__Check(Text, pool.common, Name) || Term__Check(Text, pool.self, Name);
}

bool _Sensitive_Word::Check__Other(std::string_view Text, bool Name) {
    return Term__Check(Text, ::_Sensitive_Word._pool.other, Name);
}

void Init__Sensitive_Word::Init() {
    // The language setting and the server's number must be in Global before this runs, as they
    // choose the other two pools.
    _Sensitive_Word._pool.common.clear();
    add(_Sensitive_Word._pool.common, word.english);
    _Sensitive_Word::Set__Self(Global.setting.language);
    _Sensitive_Word::Set__Other(Global.multiplayer.world.server_Id);
}
