/*
 * Turns the cells of a row into values and hands the rows of a table to a reader. Each method
 * moves the row on by the cells it takes, so the order of calls must match the order of columns. A
 * word that doesn't fit marks its column through `bad` and reading goes on, while a row with too
 * few cells ends the game.
 */
#include "data/row.h"

#include "data/color_cell.h"
#include "data/database.h"
#include "engine/frame.h"
#include "engine/text.h"

std::string_view Table_Row::name() {
    const std::string_view cell = text();
    return cell == "_" ? std::string_view() : cell;
}

float Table_Row::number() {
    const std::string_view cell = text();
    float value = 0;
    if (cell == "_" || cell == "0") return 0;  // most cells are one of these two
    if (!parse(cell, value)) bad();
    return value;
}

int Table_Row::whole() {
    const std::string_view cell = text();
    int value = 0;
    if (cell != "_" && !parse(cell, value)) bad();
    return value;
}

Vec2 Table_Row::vector() {
    const float x = number();
    return {x, number()};
}

Color Table_Row::colour(Color nothing) {
    const std::string_view family = text();
    // The level is only peeked at, so that `bad` marks the column of the family. The skip then
    // passes over it.
    if (!Init__Database__Color::_Set(nothing, family, peek())) bad();
    skip();
    return nothing;
}

void Table_Row::flags(std::span<bool> all) {
    for (bool& one : all) one = flag();
}

void Table_Row::picture(Picture_Id& picture, std::string_view prefix) {
    const std::string_view rest = name();
    // Without this test "_" would look up a picture named by the prefix alone.
    picture = rest.empty() ? 0 : picture_id(std::string(prefix).append(rest));
}

void read_rows(const Table_Form& form, int count, const std::function<void(Table_Row&)>& read) {
    Table table = _Database::Read(form.path, form.headers);
    for (int id = 0; id < count; ++id) {
        const auto& cells = table.row(id);
        // `columns` counts the skipped names too. Wider rows are let through.
        if (std::ssize(cells) < form.columns)
            fatal("A part of the game is damaged: " + std::string(form.path) + ", row " + std::to_string(id) +
                  "\nPlease build the game again. Your worlds are safe.");
        Table_Row row(id, cells);
        row.skip(form.names);
        read(row);
    }
}
