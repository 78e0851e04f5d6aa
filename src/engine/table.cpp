/*
 * Cuts a text into lines once, in the constructor, and a line into cells when row() is asked for
 * it. Lines and cells are views into the table's own copy of the text. Only the latest row's cells
 * are kept.
 */
#include "engine/table.h"

#include "engine/ability.h"
#include "engine/file.h"
#include "engine/frame.h"

Table::Table(std::string_view source, int headers, char separator)
    : text(source.begin(), source.end()), separator(separator) {
    // Over the member, not `source`, which may go away. A vector hands over its buffer when moved;
    // a short std::string would not.
    std::string_view rest(text.data(), text.size());
    while (!rest.empty()) {
        const auto end = rest.find('\n');
        std::string_view line = rest.substr(0, end);
        // A line break at the end adds no row: "a\nb\n" gives two. Empty lines in between do
        // count.
        rest.remove_prefix(end == rest.npos ? rest.size() : end + 1);
        if (!line.empty() && line.back() == '\r') line.remove_suffix(1);
        if (headers-- <= 0) lines.push_back(line);
    }
}

Table Table::read(const std::string& path, int headers, char separator) {
    const std::string full = ability().content + path;
    const auto text = file_read(full);
    if (!text) fatal("A part of the game is missing: " + full + "\nPlease build the game again. Your worlds are safe.");
    Table table(*text, headers, separator);
    // A file with nothing but its headers ends here as well.
    if (table.lines.empty())
        fatal("A part of the game is empty: " + full + "\nPlease build the game again. Your worlds are safe.");
    return table;
}

const std::vector<std::string_view>& Table::row(int index) {
    // Reading several cells of one row splits it once. A call for another index refills the same
    // vector.
    if (index == current) return cells;
    current = index;
    cells.clear();
    if (index < 0 || index >= rows()) return cells;
    std::string_view rest = lines[static_cast<std::size_t>(index)];
    for (;;) {
        const auto end = rest.find(separator);
        // "a,,b" gives three cells, the middle one empty, and an empty line gives one. Quotes have
        // no meaning.
        cells.push_back(rest.substr(0, end));
        if (end == rest.npos) return cells;
        rest.remove_prefix(end + 1);
    }
}

std::string_view Table::cell(int index, int column) {
    const auto& found = row(index);
    return column >= 0 && column < static_cast<int>(found.size()) ? found[static_cast<std::size_t>(column)]
                                                                  : std::string_view();
}
