#include "world/files/area.h"

#include <array>
#include <map>

#include "core/base_strings.h"

static constexpr std::string_view field = ",", record = ";";

std::string joined(std::initializer_list<int> numbers) {
    std::string text;
    for (const int number : numbers) {
        if (!text.empty()) text += field;
        text += std::to_string(number);
    }
    return text;
}

std::string areas_text(const Cells& cells) {
    std::string text;
    const auto add = [&](int x, int y, int w, int h) {
        if (!text.empty()) text += record;
        text += joined({x, y, w, h});
    };
    int block = 0;  // the whole rows since here are one block
    const auto close = [&](int y) {
        if (block < y) add(0, block, cells.width, y - block);
    };
    for (int y = 0; y < cells.height; ++y) {
        const auto row = cells.all.begin() + static_cast<std::ptrdiff_t>(cells.at(0, y)), end = row + cells.width;
        if (std::find(row, end, false) == end) continue;
        close(y);
        block = y + 1;
        for (auto from = std::find(row, end, true); from != end;) {
            const auto to = std::find(from, end, false);
            add(static_cast<int>(from - row), y, static_cast<int>(to - from), 1);
            from = std::find(to, end, true);
        }
    }
    close(cells.height);
    return text;
}

// The first fields of a record as numbers.
template <std::size_t count>
static bool numbers(const std::vector<std::string_view>& fields, std::array<int, count>& values) {
    if (fields.size() < count) return false;
    for (std::size_t i = 0; i < count; ++i)
        if (!parse(fields[i], values[i])) return false;
    return true;
}

static std::optional<Area> read_area(std::string_view text, int width, int height) {
    std::array<int, 4> v;
    if (!numbers(split(text, field), v)) return {};
    const auto [x, y, w, h] = v;
    if (x < 0 || y < 0 || w < 1 || h < 1 || w > width || h > height || x > width - w || y > height - h) return {};
    return Area{x, y, w, h};
}

// They never lie on each other, so it must fit into what the earlier ones have left free.
static std::optional<Area> next_area(std::string_view text, int width, int height, int& free) {
    const auto area = read_area(text, width, height);
    if (!area || area->w * area->h > free) return {};
    free -= area->w * area->h;
    return area;
}

std::optional<std::vector<Area>> read_areas(std::string_view text, int width, int height) {
    std::vector<Area> areas;
    int free = width * height;
    for (const auto one : split(text, record)) {
        const auto area = next_area(one, width, height, free);
        if (!area) return {};
        areas.push_back(*area);
    }
    return areas;
}

std::optional<std::vector<Place_Record>> read_places(std::string_view text, Form form) {
    std::vector<Place_Record> places;
    for (const auto one : split(text, record)) {
        const auto fields = split(one, field);
        std::array<int, 2> place;
        std::array<int, 3> object;
        std::array<int, 4> state;
        if (form == Form::sign && numbers(fields, place) && fields.size() > 2 && !letter_of(fields[2]).empty())
            places.push_back({place[0], place[1], 0, 0, letter_of(fields[2])});
        else if (form == Form::object && numbers(fields, object))
            places.push_back({object[0], object[1], object[2], 0, {}});
        else if (form == Form::state && numbers(fields, state))
            places.push_back({state[0], state[1], state[2], state[3], {}});
        else return {};
    }
    return places;
}

std::string sound_records(std::string_view text, Form form, int width, int height) {
    std::vector<std::string> sound;
    int free = width * height;
    for (const auto one : split(text, record))
        if (form == Form::area ? next_area(one, width, height, free).has_value() : read_places(one, form).has_value())
            sound.emplace_back(one);
    return Strings::String_Merge(sound, record);
}

// Some are two units long.
static bool one_letter(std::string_view text) { return length16(text) == (cut16(text, 1).empty() ? 2 : 1); }

static constexpr std::string_view named[][2] = {{",", "%2C"}, {";", "%3B"}};

std::string letter_text(std::string_view letter) {
    for (const auto& [plain, name] : named)
        if (letter == plain) return std::string(name);
    return one_letter(letter) ? std::string(letter) : "";
}
std::string letter_of(std::string_view text) {
    for (const auto& [plain, name] : named)
        if (text == name) return std::string(plain);
    return one_letter(text) ? std::string(text) : "";
}

static std::string changed_areas(std::string_view text, const std::vector<Area_Change>& changes, int width,
                                 int height) {
    Cells cells(width, height);
    for (const auto one : split(text, record)) {
        const auto area = read_area(one, width, height).value_or(Area{});
        for (int y = area.y; y < area.y + area.h; ++y)
            for (int x = area.x; x < area.x + area.w; ++x) cells.set(x, y, true);
    }
    for (const Area_Change& change : changes) cells.set(change.x, change.y, change.add);
    return areas_text(cells);
}

static std::string changed_objects(std::string_view text, const std::vector<Area_Change>& changes) {
    std::vector<std::string> objects;
    for (const auto one : split(text, record))
        if (!one.empty()) objects.emplace_back(one);
    for (const Area_Change& change : changes) {
        const auto id = static_cast<std::size_t>(change.x);
        if (change.add && id == objects.size()) objects.emplace_back();
        if (id >= objects.size()) continue;
        if (change.add) objects[id] = change.text;
        else objects.erase(objects.begin() + change.x);
    }
    return Strings::String_Merge(objects, record);
}

// By row, then by column.
static std::string changed_places(std::string_view text, const std::vector<Area_Change>& changes) {
    std::map<std::pair<int, int>, std::string> places;
    for (const auto one : split(text, record)) {
        const auto fields = split(one, field);
        std::array<int, 2> place;
        if (fields.size() > 2 && numbers(fields, place))
            places[{place[1], place[0]}] = one.substr(fields[0].size() + fields[1].size() + 2 * field.size());
    }
    for (const Area_Change& change : changes) {
        if (change.add) places[{change.y, change.x}] = change.text;
        else places.erase({change.y, change.x});
    }
    std::vector<std::string> records;
    for (const auto& [place, rest] : places)
        records.push_back(joined({place.second, place.first}).append(field).append(rest));
    return Strings::String_Merge(records, record);
}

std::string changed(std::string_view text, Form form, const std::vector<Area_Change>& changes, int width, int height) {
    if (form == Form::area) return changed_areas(text, changes, width, height);
    return form == Form::object ? changed_objects(text, changes) : changed_places(text, changes);
}
