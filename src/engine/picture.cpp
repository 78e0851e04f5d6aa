#include "engine/picture.h"

#include <map>

#include "engine/passing_picture.h"

// ---- drawing

static std::uint32_t over(std::uint32_t below, std::uint32_t above) {
    const std::uint32_t alpha = above >> 24;
    if (alpha == 255 || below >> 24 == 0) return above;
    if (alpha == 0) return below;
    return mix(below, above, static_cast<float>(alpha) / 255) | std::max(below & 0xFF000000u, above & 0xFF000000u);
}

std::uint32_t mix(std::uint32_t a, std::uint32_t b, float share) {
    std::uint32_t mixed = a & 0xFF000000u;
    for (int shift = 0; shift < 24; shift += 8) {
        const float from = static_cast<float>(a >> shift & 255), to = static_cast<float>(b >> shift & 255);
        mixed |= static_cast<std::uint32_t>(from + (to - from) * share + 0.5f) << shift;
    }
    return mixed;
}

void Picture::box(int x, int y, int w, int h, std::uint32_t color) {
    for (int j = y; j < y + h; ++j)
        for (int i = x; i < x + w; ++i) set(i, j, color);
}

void Picture::ellipse(float x, float y, float radius_x, float radius_y, std::uint32_t color) {
    for (int j = 0; j < height; ++j)
        for (int i = 0; i < width; ++i) {
            const float dx = (static_cast<float>(i) + 0.5f - x) / radius_x,
                        dy = (static_cast<float>(j) + 0.5f - y) / radius_y;
            if (dx * dx + dy * dy <= 1) set(i, j, color);
        }
}

void Picture::line(int x1, int y1, int x2, int y2, std::uint32_t color) {
    const int steps = std::max({std::abs(x2 - x1), std::abs(y2 - y1), 1});
    for (int i = 0; i <= steps; ++i) {
        const float share = static_cast<float>(i) / static_cast<float>(steps);
        set(static_cast<int>(std::lround(static_cast<float>(x1) + static_cast<float>(x2 - x1) * share)),
            static_cast<int>(std::lround(static_cast<float>(y1) + static_cast<float>(y2 - y1) * share)), color);
    }
}

void Picture::draw(const Picture& other, int x, int y) {
    for (int j = 0; j < other.height; ++j)
        for (int i = 0; i < other.width; ++i) set(x + i, y + j, over(get(x + i, y + j), other.get(i, j)));
}

Picture Picture::part(int x, int y, int w, int h) const {
    Picture made(w, h);
    for (int j = 0; j < h; ++j)
        for (int i = 0; i < w; ++i) made.set(i, j, get(x + i, y + j));
    return made;
}

Picture Picture::mirrored() const {
    Picture made(width, height);
    for (int j = 0; j < height; ++j)
        for (int i = 0; i < width; ++i) made.set(width - 1 - i, j, get(i, j));
    return made;
}

Picture Picture::flipped() const {
    Picture made(width, height);
    for (int j = 0; j < height; ++j)
        for (int i = 0; i < width; ++i) made.set(i, height - 1 - j, get(i, j));
    return made;
}

Picture Picture::turned() const {
    Picture made(height, width);
    for (int j = 0; j < height; ++j)
        for (int i = 0; i < width; ++i) made.set(height - 1 - j, i, get(i, j));
    return made;
}

Picture Picture::edged(std::uint32_t color) const {
    Picture made(width + 2, height + 2);
    for (int j = -1; j <= height; ++j)
        for (int i = -1; i <= width; ++i)
            if ((get(i - 1, j) | get(i + 1, j) | get(i, j - 1) | get(i, j + 1)) >> 24) made.set(i + 1, j + 1, color);
    made.draw(*this, 1, 1);
    return made;
}

// ---- text to picture

std::uint32_t grid_letters[128];

Picture drawn(std::string_view rows) {
    // The rows' common indent is the source's, not the picture's.
    std::vector<std::string_view> lines;
    while (!rows.empty()) {
        const auto end = rows.find('\n');
        const auto line = rows.substr(0, end);
        rows.remove_prefix(end == rows.npos ? rows.size() : end + 1);
        if (const auto first = line.find_first_not_of(' '); first != line.npos)
            lines.push_back(line.substr(first, line.find_last_not_of(' ') - first + 1));
    }
    std::size_t width = 0;
    for (auto line : lines) width = std::max(width, line.size());
    Picture made(static_cast<int>(width), static_cast<int>(lines.size()));
    for (std::size_t y = 0; y < lines.size(); ++y)
        for (std::size_t x = 0; x < lines[y].size(); ++x) {
            const char mark = lines[y][x];
            if (mark == '.') continue;
            const auto code = static_cast<unsigned char>(mark);
            made.set(static_cast<int>(x), static_cast<int>(y),
                     mark >= '0' && mark <= '9' ? grey(255 - 20 * (mark - '0')) : grid_letters[code & 127]);
        }
    return made;
}

// ---- names

namespace {

struct Text_Hash : std::hash<std::string_view> {
    using is_transparent = void;
};

struct Workshop {
    std::unordered_map<std::string, const char*, Text_Hash, std::equal_to<>> grids;
    std::map<std::string, Recipe, std::less<>> recipes;
    std::map<std::string, Where, std::less<>> sources;
    std::unordered_map<std::string, Picture_Id, Text_Hash, std::equal_to<>> ids{{"", 0}};
    std::vector<const std::string*> names{&ids.begin()->first};
    std::vector<std::unique_ptr<Picture>> made{1};
};

Workshop& workshop() {
    static auto& one = *new Workshop;
    return one;
}

// What the longest prefix of a name stands for; null: none does.
template <class Value>
const Value* longest_prefix(const std::map<std::string, Value, std::less<>>& values, std::string_view name) {
    for (; !name.empty(); name.remove_suffix(1))
        if (const auto found = values.find(name); found != values.end()) return &found->second;
    return nullptr;
}

Picture make_picture(std::string_view name) {
    auto& shop = workshop();
    if (const auto found = shop.grids.find(name); found != shop.grids.end()) return drawn(found->second);
    const Recipe* make = longest_prefix(shop.recipes, name);
    return make ? (*make)(name) : Picture();
}

}  // namespace

void grid(const char* name, const char* rows, Where source) {
    workshop().grids[name] = rows;
    drawn_at(name, source);
}
void recipe(const char* prefix, Recipe make, Where source) {
    workshop().recipes[prefix] = make;
    drawn_at(prefix, source);
}

void drawn_at(std::string_view prefix, Where source) {
    workshop().sources.insert_or_assign(std::string(prefix), source);
}

std::string picture_source(std::string_view name) {
    const Where* source = longest_prefix(workshop().sources, name);
    if (!source) return "";
    const std::string_view file = source->file_name();
    return std::string(file.substr(file.rfind("content/"))) + ':' + std::to_string(source->line());
}

Picture_Id picture_id(std::string_view name) {
    auto& shop = workshop();
    if (const auto found = shop.ids.find(name); found != shop.ids.end()) return found->second;
    const auto id = static_cast<Picture_Id>(shop.names.size());
    shop.names.push_back(&shop.ids.emplace(name, id).first->first);
    shop.made.emplace_back();
    return id;
}

std::string_view picture_name(Picture_Id id) { return *workshop().names[static_cast<std::size_t>(id)]; }

const Picture& picture(Picture_Id id) {
    auto& shop = workshop();
    auto index = static_cast<std::size_t>(id);
    if (!shop.made[index]) {
        auto made = std::make_unique<Picture>(make_picture(*shop.names[index]));
        shop.made[index] = std::move(made);  // a recipe may have asked for other pictures meanwhile
    }
    return *shop.made[index];
}

void picture_store(Picture_Id id, Picture fresh) {
    workshop().made[static_cast<std::size_t>(id)] = std::make_unique<Picture>(std::move(fresh));
}

void pictures_forget(bool (*kept)(Picture_Id)) {
    auto& made = workshop().made;
    for (Picture_Id id = 0; id < std::ssize(made); ++id)
        if (!kept(id)) made[static_cast<std::size_t>(id)].reset();
}

std::vector<std::string> picture_names(std::string_view prefix) {
    auto& shop = workshop();
    std::vector<std::string> found;
    for (const auto& [name, rows] : shop.grids)
        if (name.starts_with(prefix)) found.push_back(name);
    for (const auto* name : shop.names)
        if (name->starts_with(prefix) && !shop.grids.contains(*name)) found.push_back(*name);
    std::sort(found.begin(), found.end());
    return found;
}
