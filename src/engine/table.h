#pragma once
#include <string>
#include <string_view>
#include <vector>

// A separated-value text table. The cells are views into its text, which stays where it is when the table moves.
class Table {
public:
    Table() = default;
    Table(std::string_view text, int headers, char separator);
    static Table read(const std::string& path, int headers,
                      char separator);  // a missing or empty one ends the game with its name

    int rows() const { return static_cast<int>(lines.size()); }
    const std::vector<std::string_view>& row(int index);  // valid until the next row is asked for
    std::string_view cell(int row, int column);           // empty outside the table

private:
    std::vector<char> text;
    std::vector<std::string_view> lines, cells;
    int current = -1;
    char separator = ',';
};
