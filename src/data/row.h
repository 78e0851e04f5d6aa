#pragma once
#include <functional>
#include <span>
#include <string_view>

#include "core/palette.h"
#include "engine/vec.h"

// A row of a table, read from left to right. "#" is yes and "_" is nothing. A block of cells that a flag switches off
// must still be read or skipped.
class Table_Row {
public:
    struct Word {
        std::string_view word;
        int value;
    };

    Table_Row(int id, std::span<const std::string_view> cells) : id(id), cells(cells) {}
    const int id;

    std::string_view peek() const { return at < cells.size() ? cells[at] : "_"; }
    bool filled() const { return peek() != "_"; }  // the next cell, which stays the next
    void skip(int count = 1) { at += static_cast<std::size_t>(count); }

    std::string_view text();  // as it stands, "_" too
    std::string_view name();  // empty for "_"
    bool flag() { return text() == "#"; }
    float number();                                                   // 0, if it isn't one
    int whole();                                                      // likewise
    Vec2 vector();                                                    // two cells
    Color colour(Color nothing = _Palette::white);                    // two cells: family and level
    void flags(std::span<bool>);                                      // a cell for each
    void numbers(std::initializer_list<float*>);                      // likewise
    int keyword(std::span<const std::string_view>, int unknown = 0);  // its place in the list

private:
    std::span<const std::string_view> cells;
    std::size_t at = 0;
};

struct Table_Form {
    std::string_view path;  // under DataBase/, without ending
    int headers, columns;
};

// Hands the first `count` rows to `read`. A table that is too short or too narrow ends the game with its name.
void read_rows(const Table_Form&, int count, const std::function<void(Table_Row&)>& read);
