/*
 * Stacks one sprite for each colour and one more that takes none, in the same place and size, so
 * that a picture can be recoloured in layers. tinted() makes the sprites first, as the methods
 * work on the list it fills.
 */
#include "ui/kit/tinted.h"

Tinted tinted(Obj parent, std::string_view name, std::span<const Color> coats, const Look& look) {
    Tinted made{object(parent, {look.x, look.y, look.angle, look.scale, look.hidden})};
    const Look layer{.width = look.width, .height = look.height, .depth = look.depth, .pivot = look.pivot};
    // One more than there are colours: two give three sprites, whose names end in _Coat_0, _Coat_1
    // and nothing.
    for (std::size_t i = 0; i <= coats.size(); ++i) made.sprites.push_back(sprite(made.obj, "", layer));
    made.name(name);
    made.colors(coats);
    made.alpha(look.alpha);
    return made;
}

void Tinted::name(std::string_view whole) const {
    for (std::size_t i = 0; i + 1 < sprites.size(); ++i)
        sprites[i].name(std::string(whole) + "_Coat_" + std::to_string(i));
    sprites.back().name(whole);
}

void Tinted::colors(std::span<const Color> coats) const {
    for (std::size_t i = 0; i < coats.size() && i + 1 < sprites.size(); ++i) sprites[i].color(coats[i]);
}

void Tinted::alpha(float value) const {
    for (const Sprite one : sprites) one.alpha(value);
}

void Tinted::depth(int value) const {
    for (const Sprite one : sprites) one.depth(value);
}
