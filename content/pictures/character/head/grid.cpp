/*
 * Cuts one named drawing out of a text sheet that holds many side by side. The constructor finds
 * the name, takes its column as the left edge and reads downwards until that column is blank. A
 * name that is not on the sheet leaves the grid empty, which callers can test, as Hairdo::attach
 * does. mirrored() gives a flipped copy and leaves the grid itself as it was.
 */
#include "content/pictures/character/head/grid.h"

#include <algorithm>

Grid::Grid(Grid_Sheet sheet, std::string_view name) {
    // The blank before and the colon after make it match whole names: a search for Dot does not
    // stop at Nose_Dot. The first match counts, so a name should stand only once on a sheet.
    const auto space = sheet.find(std::string(" ").append(name).append(":"));
    if (name.empty() || space == sheet.npos) return;
    // This is the index of the name's first letter within its line. Without a newline before it,
    // npos wraps round and the result is still right.
    const auto column = space - sheet.rfind('\n', space);
    for (auto end = sheet.find('\n', space); end != sheet.npos; end = sheet.find('\n', end + 1)) {
        auto line = sheet.substr(end + 1);
        line = line.substr(0, line.find('\n'));
        // The length is tested first, because a line may end before the column, as empty lines do.
        if (line.size() <= column || line[column] == ' ') break;
        std::string row(line.substr(column, line.find(' ', column) - column));
        // The bar is dropped and the half joined to its own reverse: #s| becomes #ss#, so the
        // width is even.
        if (row.ends_with('|')) {
            row.pop_back();
            row += std::string(row.rbegin(), row.rend());
        }
        rows.push_back(row);
    }
}

Grid Grid::mirrored() const {
    Grid turned = *this;
    for (std::string& row : turned.rows) std::ranges::reverse(row);
    return turned;
}
