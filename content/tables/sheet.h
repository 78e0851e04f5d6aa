/*
 * Builds one table of separated values in memory and writes it to disk when the object is
 * destroyed. Values are turned into text and appended cell by cell, and closing a row checks its
 * width and resets the column count that the cell writer relies on. A row must therefore be ended
 * before the next one starts. Failures print the position and exit the process at once, so a table
 * with a wrong row does not reach the disk.
 */
#pragma once
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <initializer_list>
#include <span>
#include <string>
#include <string_view>

#include "data/row.h"
#include "engine/text.h"

// A resource table while it is composed. A wrong cell ends the build with the file, the row and the column.
class Sheet {
public:
    Sheet(std::string path, int headers, int columns, char separator = ',')
        : path("DataBase/" + path + ".csv"), columns(columns), separator(separator) {
        for (int i = 0; i < headers; ++i) text += "header\n";
    }
    explicit Sheet(const Table_Form& form) : Sheet(std::string(form.path), form.headers, form.columns) {
        names = form.names;
    }
    ~Sheet() {
        if (rows == 0) fail("has no rows");
        // If the last row is a single empty cell, the text ends in two line ends. Dropping one
        // would make that row vanish, so both stay.
        if (!text.ends_with("\n\n")) text.pop_back();  // line ends stand between rows, not after the last
        std::filesystem::create_directories(std::filesystem::path(path).parent_path());
        std::ofstream file(path, std::ios::binary);
        if (!file.write(text.data(), static_cast<std::streamsize>(text.size())).flush()) fail("cannot be written");
    }
    Sheet(const Sheet&) = delete;

    void cell(std::string_view value) {
        if (column == columns) fail("has too many cells");
        // Cells are written without quoting, so a separator or line end inside a value would break
        // the row apart.
        if (value.find_first_of(std::string{separator, '\n', '\r'}) != value.npos)
            fail("holds a separator: " + std::string(value));
        // The count rises after the test, so the first cell gets no separator before it.
        if (column++) text += separator;
        text += value;
    }
    void end() {
        if (column != columns) fail("has " + std::to_string(column) + " cells in place of " + std::to_string(columns));
        text += '\n';
        column = 0;
        ++rows;
    }
    template <class Cells>
    void row(const Cells& cells) {
        for (const auto& value : cells) cell(value);
        end();
    }
    void row(std::initializer_list<std::string_view> cells) { row<std::initializer_list<std::string_view>>(cells); }
    int size() const { return rows; }

    // What `Table_Row` reads by a list of columns, written by the same list.
    void begin(std::string_view name) {  // the cells that nobody reads
        cell(name);
        // With names at its default of 0 the count is -1, and skip then writes nothing.
        skip(names - 1);
    }
    void operator()(const auto&... values) { (write(values), ...); }
    void word(int id, const auto& words) {
        if (id < 0 || id >= std::ssize(words)) fail("has no word for " + std::to_string(id));
        cell(words[id]);
    }
    void picture(Picture_Id picture, std::string_view) {  // the prefix is put before it when it is read
        write(std::string(picture_name(picture)));
    }
    void flags(std::span<const bool> all) {
        for (const bool one : all) write(one);
    }
    void skip(int count = 1) {
        while (count-- > 0) cell("_");
    }
    // Returns its condition so that the caller writes the columns itself when there is something,
    // and otherwise finds them already filled with placeholders.
    bool filled(bool there, int columns) {
        if (!there) skip(columns);
        return there;
    }
    bool flagged(bool there, int columns) {
        write(there);
        return filled(there, columns);
    }

    [[noreturn]] void fail(const std::string& why) const {
        std::fprintf(stderr, "%s, row %d, column %d: %s\n", path.c_str(), rows, column, why.c_str());
        std::exit(1);
    }

private:
    void write(bool yes) { cell(yes ? "#" : "_"); }
    // Zero is written like an absent value, so the two can't be told apart in the file.
    void write(int count) { cell(count ? std::to_string(count) : "_"); }
    void write(float value) { cell(number(value)); }
    void write(Vec2 value) { (*this)(value.x, value.y); }
    void write(const std::string& value) { cell(value.empty() ? "_" : value); }
    void write(const Color&);  // dressing/kit.cpp

    std::string path, text;
    int columns, names = 0, rows = 0, column = 0;
    char separator;
};
