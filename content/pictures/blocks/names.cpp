#include "content/pictures/blocks/names.h"

#include <array>

bool Name_Words::has(std::string_view words) const {
    for (auto at = name.find(words); at != name.npos; at = name.find(words, at + 1))
        if (at + words.size() == name.size() || name[at + words.size()] == '_') return true;
    return false;
}

int Name_Words::step() const {
    int step = 0, unit = 1;
    for (auto at = name.size(); at > 0 && name[at - 1] >= '0' && name[at - 1] <= '9'; --at, unit *= 10)
        step += (name[at - 1] - '0') * unit;
    return step;
}

static std::string_view word_before_step(std::string_view name) {
    while (!name.empty() && name.back() >= '0' && name.back() <= '9') name.remove_suffix(1);
    if (name.ends_with('_')) name.remove_suffix(1);
    return name;
}

// A name that says nothing of its ends is that of an icon: a piece alone.
Ends vertical(std::string_view name) {
    name = word_before_step(name);
    const bool top = name.ends_with("_Top"), bottom = name.ends_with("_Bottom"), middle = name.ends_with("_Middle");
    return {!bottom && !middle, !top && !middle};
}

Sides horizontal(std::string_view name) {
    name = word_before_step(name);
    const bool left = name.ends_with("_Left"), right = name.ends_with("_Right"), middle = name.ends_with("_Middle");
    return {!right && !middle, !left && !middle};
}

Neighbours ninebox(std::string_view name) {
    const Name_Words words{name};
    if (!words.has("_Space") && !words.has("_Middle")) return {};
    const bool space = words.has("_Space");
    const auto free = [&](std::string_view word) { return space && words.has(word); };
    Neighbours made{!free("_Top"), !free("_Bottom"), !free("_Left"), !free("_Right"), true, true, true, true};

    // The number counts the sets of missing corners: none, then one corner, two, three, all; only corners between two
    // sides take part.
    std::array<bool*, 4> corners{};
    int count = 0;
    if (made.top && made.left) corners[count++] = &made.top_left;
    if (made.top && made.right) corners[count++] = &made.top_right;
    if (made.bottom && made.left) corners[count++] = &made.bottom_left;
    if (made.bottom && made.right) corners[count++] = &made.bottom_right;
    int left = words.step() - 1;
    for (int missing = 0; missing <= count && left >= 0; ++missing) {
        std::array<int, 4> picked{};  // places of the missing corners, in reading order
        for (int i = 0; i < missing; ++i) picked[i] = i;
        for (bool more = true; more;) {
            if (left-- == 0) {
                for (int i = 0; i < missing; ++i) *corners[picked[i]] = false;
                return made;
            }
            int i = missing - 1;
            while (i >= 0 && picked[i] == count - missing + i) --i;
            if ((more = i >= 0)) {
                ++picked[i];
                for (int j = i + 1; j < missing; ++j) picked[j] = picked[j - 1] + 1;
            }
        }
    }
    return made;
}

Neighbours joined_sides(std::string_view name) {
    const Name_Words words{name};
    const auto joins = [&](std::string_view side) { return words.has("_Middle") || words.has(side); };
    return {joins("_Top"), joins("_Bottom"), joins("_Left"), joins("_Right")};
}
