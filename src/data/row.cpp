#include "data/row.h"

#include <algorithm>
#include <string>

#include "data/color_cell.h"
#include "data/database.h"
#include "engine/frame.h"
#include "engine/text.h"

std::string_view Table_Row::text() {
    const std::string_view cell = peek();
    ++at;
    return cell;
}

std::string_view Table_Row::name() {
    const std::string_view cell = text();
    return cell == "_" ? std::string_view() : cell;
}

float Table_Row::number() {
    const std::string_view cell = text();
    float value = 0;
    return cell != "_" && cell != "0" && parse(cell, value) ? value : 0;  // most cells are one of these two
}

int Table_Row::whole() {
    int value = 0;
    return parse(text(), value) ? value : 0;
}

Vec2 Table_Row::vector() {
    const float x = number();
    return {x, number()};
}

Color Table_Row::colour(Color nothing) {
    const std::string_view family = text();
    Init__Database__Color::_Set(nothing, family, text());
    return nothing;
}

void Table_Row::flags(std::span<bool> all) {
    for (bool& one : all) one = flag();
}

void Table_Row::numbers(std::initializer_list<float*> all) {
    for (float* one : all) *one = number();
}

int Table_Row::keyword(std::span<const std::string_view> words, int unknown) {
    const auto found = std::ranges::find(words, text());
    return found == words.end() ? unknown : static_cast<int>(found - words.begin());
}

void read_rows(const Table_Form& form, int count, const std::function<void(Table_Row&)>& read) {
    Table table = _Database::Read(form.path, form.headers);
    for (int id = 0; id < count; ++id) {
        const auto& cells = table.row(id);
        if (std::ssize(cells) < form.columns)
            fatal("A part of the game is damaged: " + std::string(form.path) + ", row " + std::to_string(id) +
                  "\nPlease build the game again. Your worlds are safe.");
        Table_Row row(id, cells);
        read(row);
    }
}
