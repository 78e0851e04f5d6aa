#pragma once
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <initializer_list>
#include <string>
#include <string_view>

// A resource table while it is composed. A wrong cell ends the build with the file, the row and the column.
class Sheet {
public:
    Sheet(std::string path, int headers, int columns, char separator = ',')
        : path("DataBase/" + path + ".csv"), columns(columns), separator(separator) {
        for (int i = 0; i < headers; ++i) text += "header\n";
    }
    ~Sheet() {
        if (rows == 0) fail("has no rows");
        if (!text.ends_with("\n\n")) text.pop_back();  // line ends stand between rows, not after the last
        std::filesystem::create_directories(std::filesystem::path(path).parent_path());
        std::ofstream file(path, std::ios::binary);
        if (!file.write(text.data(), static_cast<std::streamsize>(text.size())).flush()) fail("cannot be written");
    }
    Sheet(const Sheet&) = delete;

    void cell(std::string_view value) {
        if (column == columns) fail("has too many cells");
        if (value.find_first_of(std::string{separator, '\n', '\r'}) != value.npos)
            fail("holds a separator: " + std::string(value));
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

    [[noreturn]] void fail(const std::string& why) const {
        std::fprintf(stderr, "%s, row %d, column %d: %s\n", path.c_str(), rows, column, why.c_str());
        std::exit(1);
    }

private:
    std::string path, text;
    int columns, rows = 0, column = 0;
    char separator;
};
