/*
 * Serves single frames cut from strips that are drawn side by side. `strips` files the text and
 * the index of a frame under its full name in the shared map `frames`. The `Effect_` recipe looks
 * a name up there, and `strip_frame` draws the strip anew and cuts the frame out.
 */
#include <map>

#include "content/pictures/render/effects/strip.h"

void effect_clouds();
void effect_water();
void effect_marks();
void effect_weather();

namespace {

struct Frame {
    const char* rows;
    int index;
};
std::map<std::string, Frame, std::less<>> frames;

int frame_width(std::string_view rows) {
    rows.remove_prefix(rows.find_first_not_of(" \n"));
    return std::min(rows.find_first_of(" \n"), rows.size());
}

}  // namespace

Picture strip_frame(std::string_view rows, int index) {
    const Picture all = drawn(rows);
    const int width = frame_width(rows);
    return all.part(index * (width + 1), 0, width, all.height);
}

void strips(std::span<const Effect_Strip> all) {
    for (const Effect_Strip& strip : all) {
        // Each frame but the last has a blank column behind it: two frames of 5 make 11 columns,
        // and (11 + 1) / (5 + 1) = 2.
        const int count = (drawn(strip.rows).width + 1) / (frame_width(strip.rows) + 1);
        for (int i = 0; i < count; ++i) {
            const int number = count > 1 ? strip.first + i : 0;
            frames[strip.name + (number ? "_" + std::to_string(number) : "")] = {strip.rows, i};
        }
    }
}

void effect_pictures() {
    recipe("Effect_", [](std::string_view name) {
        const auto found = frames.find(name);
        return found == frames.end() ? Picture{} : strip_frame(found->second.rows, found->second.index);
    });
    grid("Plane", "##\n##");
    grid("A", ".--.\n-##-\n-##-\n.--.");
    effect_clouds();
    effect_water();
    effect_marks();
    effect_weather();
}
