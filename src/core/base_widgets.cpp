#include "core/base_widgets.h"

#include <charconv>
#include <cmath>
#include <cstring>

void Widgets::Sprite_Refresh(Sprite A, std::string_view Spr_Name, int Step) {
    if (Step == 0) return A.name(Spr_Name);
    char name[160];
    if (Spr_Name.size() > sizeof name - 16) return;
    std::memcpy(name, Spr_Name.data(), Spr_Name.size());
    char* end = name + Spr_Name.size();
    *end++ = '_';
    end = std::to_chars(end, name + sizeof name, Step).ptr;
    A.name(std::string_view(name, end - name));
}

// A sprite is a whole number of units wide, and at least 2. What is smaller or has a fraction comes from its object's
// scale.
void Widgets::Sprite_Size(Obj obj, Sprite A, Vec2 Size) {
    Vec2 scale{1, 1};
    auto split = [](float& size, float& scale) {
        if (size <= 1) {
            scale = size * 0.5f;
            size = 2;
        } else if (size != std::trunc(size)) {
            scale = 0.5f;
            size *= 2;
        }
    };
    split(Size.x, scale.x);
    split(Size.y, scale.y);
    obj.scale(scale);
    A.size(static_cast<int>(Size.x), static_cast<int>(Size.y));
}
