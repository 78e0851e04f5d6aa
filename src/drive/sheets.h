#pragma once
#include "drive/driver.h"

// sheet KIND PATH FILE.png […]: contact sheets, drawn by the game's own means. Opens a world if none is open.
void sheet(const Words&);

void tiles_sheet(const Words&);
void things_sheet(const Words&);
void herd_sheet(const Words&);

// Does this dotted path lie under that one? "." is above all.
constexpr bool under_path(std::string_view path, std::string_view above) {
    return above == "." || (path.starts_with(above) && (path.size() == above.size() || path[above.size()] == '.'));
}
// What is left of it for a caption.
constexpr std::string_view path_below(std::string_view path, std::string_view above) {
    return above != "." && path.size() > above.size() ? path.substr(above.size() + 1) : path;
}
