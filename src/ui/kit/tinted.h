#pragma once
#include <span>
#include <vector>

#include "engine/sprite.h"

// A picture of content/pictures/ui/toy.h, with a colour for each of its coats. What has none keeps its own.
struct Tinted {
    Obj obj;
    std::vector<Sprite> sprites;  // the coats, then the rest

    void name(std::string_view) const;
    void colors(std::span<const Color>) const;
    void alpha(float) const;
    void depth(int) const;
};

Tinted tinted(Obj parent, std::string_view name, std::span<const Color> coats, const Look& = {});
