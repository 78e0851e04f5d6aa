/*
 * Writes one table row for each hint: its dotted path cut into words, then its kind, a data name
 * and a count. The words are padded to nine, so that with the three other values a row fills the
 * twelve columns the sheet is opened with. The loop number serves both as the index into
 * guide_names and as the id that is compared with those in _Guide.
 */
#include <vector>

#include "content/tables/sheet.h"
#include "guide_names.h"
#include "progress/guide_ids.h"

namespace {

constexpr auto& id = _Guide.id;

// Three, so that rock, paper and scissors each have their turn; four where left and right alternate.
int times(int hint) {
    constexpr auto& tent = id.tile.village.tent;
    for (const int side : {tent.small.hide_Side, tent.small.head.side, tent.middle.hide_Side, tent.middle.head.side})
        if (hint == side) return 4;
    return 3;
}

std::vector<std::string> words_of(std::string_view path) {
    std::vector<std::string> words(1);
    for (const char letter : path)
        if (letter == '.') words.emplace_back();
        else words.back() += letter;
    return words;
}

}  // namespace

int main() {
    constexpr int name_Cells = 9;
    Sheet sheet("Common/Database__Guide", 1, name_Cells + 3);
    for (int hint = 0; hint < _Guide.number; ++hint) {
        std::vector<std::string> words = words_of(guide_names[hint]);
        // A path needs at least one dot, or there is no second word to take. "a.b.c" becomes the
        // words a, b and c, and the data name "b__c".
        std::string data_Name = words[1];  // the first is the type
        for (std::size_t i = 2; i < words.size(); ++i) data_Name += "__" + words[i];
        // This must wait until data_Name is built, or the padding would end up in the name. It
        // also cuts a path at nine words, which keeps the row at its width.
        words.resize(name_Cells, "_");
        for (const std::string& word : words) sheet.cell(word);
        sheet.cell(in(id.tile, hint) ? "Tile" : in(id.objects, hint) ? "Object" : "Handheld");
        sheet.cell(data_Name);
        sheet.cell(std::to_string(times(hint)));
        sheet.end();
    }
}
