#pragma once
#include <algorithm>
#include <functional>
#include <span>
#include <string>
#include <string_view>

#include "core/palette.h"
#include "engine/picture.h"
#include "engine/vec.h"

// A row of a table, read from left to right. "#" is yes and "_" is nothing.
class Table_Row {
public:
    Table_Row(int id, std::span<const std::string_view> cells) : id(id), cells(cells) {}
    const int id;

    std::string_view peek() const { return next < cells.size() ? cells[next] : "_"; }
    bool filled() const { return peek() != "_"; }  // the next cell, which stays the next
    void skip(int count = 1) { next += static_cast<std::size_t>(count); }
    Table_Row& at(int column) {  // goes on from there
        next = static_cast<std::size_t>(column);
        return *this;
    }

    std::string_view text() {  // as it stands, "_" too
        const std::string_view cell = peek();
        ++next;
        return cell;
    }
    std::string_view name();  // empty for "_"
    bool flag() {
        const std::string_view cell = text();
        if (cell != "#" && cell != "_") bad();
        return cell == "#";
    }
    float number();                                 // 0, if it isn't one
    int whole();                                    // likewise
    Vec2 vector();                                  // two cells
    Color colour(Color nothing = _Palette::white);  // two cells: family and level
    void flags(std::span<bool>);                    // a cell for each
    int keyword(const auto& words, int unknown = 0) {
        const auto found = std::ranges::find(words, text());
        if (found != std::ranges::end(words)) return static_cast<int>(found - std::ranges::begin(words));
        bad();
        return unknown;
    }
    int wrong = -1;                                  // the first column whose word means nothing
    void bad() { bad(static_cast<int>(next) - 1); }  // the cell that has just been read
    void bad(int column) { wrong = wrong < 0 ? column : wrong; }

    // A table's columns stand in one list, by which the composer writes (content/tables/sheet.h) and the game reads:
    // values by their types, words by their places in a list, and blocks of cells that may be empty.
    void operator()(auto&... values) { (read(values), ...); }
    void word(int& id, const auto& words) { id = keyword(words); }
    void picture(Picture_Id&, std::string_view prefix);
    bool filled(bool& there, int columns) { return block(there = filled(), columns); }
    bool flagged(bool& there, int columns) { return block(there = flag(), columns); }  // the flag stands before them

private:
    void read(bool& value) { value = flag(); }
    void read(int& value) { value = whole(); }
    void read(float& value) { value = number(); }
    void read(Vec2& value) { value = vector(); }
    void read(Color& value) { value = colour(value); }
    void read(std::string& value) { value = name(); }
    bool block(bool there, int columns) {
        if (!there) skip(columns);
        return there;
    }

    std::span<const std::string_view> cells;
    std::size_t next = 0;
};

struct Table_Form {
    std::string_view path;  // under DataBase/, without ending
    int headers, columns;
    int names = 0;  // cells at the start of a row, which nobody reads
};

// Hands the first `count` rows to `read`. A table that is too short or too narrow ends the game with its name.
void read_rows(const Table_Form&, int count, const std::function<void(Table_Row&)>& read);
