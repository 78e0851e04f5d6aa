#pragma once
#include <algorithm>

#include "content/pictures/character/kit.h"
#include "content/pictures/character/skull.h"

// All that is drawn below the head. Each recipe gets the name without its prefix, and keeps to the canvas that the
// tables of poses give it.
namespace figure {

using skull::View;

// Takes the view off the end of a name.
inline View take_view(std::string_view& name) {
    if (take_end(name, "_Front")) return View::front;
    if (take_end(name, "_Side")) return View::side;
    if (take_end(name, "_Back")) return View::back;
    take_end(name, "_Standard");
    return View::standard;
}

template <class Entry, std::size_t N>
const Entry* named(const Entry (&entries)[N], std::string_view name) {
    const Entry* found = std::ranges::find(entries, name, &Entry::name);
    return found == std::end(entries) ? nullptr : found;
}

Picture neck(std::string_view kind);
Picture torso(std::string_view name);
Picture hips(std::string_view name);
Picture back_piece(std::string_view name);
Picture arm(std::string_view name);
Picture hand(std::string_view name);
Picture leg(std::string_view name);
Picture foot(std::string_view name);

}  // namespace figure
