#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// What the files of a world hold, a kind each: records joined by ";", their fields by ",". Rows count up from the
// bottom.

// The fields of a record.
std::string joined(std::initializer_list<int> numbers);

struct Area {  // cells in which tiles of the kind stand, each with its origin
    int x, y, w, h;
};

// The cells of one kind in the whole world.
struct Cells {
    int width, height;
    std::vector<bool> all;
    Cells(int width, int height) : width(width), height(height), all(width * height) {}
    bool inside(int x, int y) const { return 0 <= x && x < width && 0 <= y && y < height; }
    std::size_t at(int x, int y) const { return y * width + x; }
    void set(int x, int y, bool there) {
        if (inside(x, y)) all[at(x, y)] = there;
    }
};
// Runs within a row, and blocks of whole rows.
std::string areas_text(const Cells&);
// Nothing, if any of it is nonsense.
std::optional<std::vector<Area>> read_areas(std::string_view text, int width, int height);

struct Place_Record {  // of a sign, an object or a switched tile
    int x, y;
    int a = 0, b = 0;    // an object's direction; a tile's state and direction
    std::string letter;  // a sign's
};
enum class Form { area, sign, object, state };
std::optional<std::vector<Place_Record>> read_places(std::string_view text, Form);  // anything but areas
std::string sound_records(std::string_view text, Form, int width, int height);      // what can be read of a damaged one

// A sign's letter in a file. Those that part records and fields have names.
std::string letter_text(std::string_view letter);  // empty, if it isn't a single one
std::string letter_of(std::string_view text);

// Changes to a file, in their order. An object's x is its number, and its text the whole record; that of others follows
// their place.
struct Area_Change {
    bool add;
    int x, y;
    std::string text;
};
std::string changed(std::string_view text, Form, const std::vector<Area_Change>&, int width, int height);
