/*
 * Rebuilds a held thing in the image's fixed set of sprite slots. The constructor starts the count
 * again, each added part takes the next slot, and the destructor hides what was not used, so a
 * builder that adds nothing leaves an empty hand. A flame is two such parts whose pictures are
 * prepared for both steps.
 */
#include "character/figure/held/parts.h"

#include "character/dressing/colors/flame.h"
#include "character/dressing/handheld.h"

Held_Parts::Held_Parts(Player__Image& Image, int I, std::string_view Stem, std::string_view View)
    : held(Image.handheld), size(16 * _Dressing::handhelds[I].sprite.size) {
    name.reserve(80);
    name.append("Player_Handheld_").append(Stem).append(View);
    stem = name.size();
    held.item = I;
    held.used = 0;
    // The step and timer stay, so a rebuilt flame does not jump.
    held.flame.part = -1;
}

Held_Parts::~Held_Parts() {
    for (int part = held.used; part < held.parts; ++part) held.sprites[part].obj.active(false);
}

Picture_Id Held_Parts::picture(std::string_view Ending, int Step) {
    // Cuts off the last ending: the stem stays and "_Back" with step 2 gives "_Back_2".
    name.resize(stem);
    name += Ending;
    if (Step != 0) name.append("_").append(std::to_string(Step));
    return picture_id(name);
}

Obj Held_Parts::add(std::string_view Ending, Color Tint, int Step) {
    const Sprite part = held.sprites[held.used++];
    part.picture(picture(Ending, Step));
    part.color(Tint);
    part.size(size, size);
    part.obj.active(true);
    // Slots are reused, so shifts and scales of the former thing must go.
    part.obj.at({});
    part.obj.angle(0);
    part.obj.scale({1, 1});
    return part.obj;
}

void Held_Parts::layers(std::span<const Color> Tints, std::string_view Before) {
    // Chosen by the number of tints, which must be 2, 3 or 4.
    static constexpr std::string_view endings[][4] = {{"_Back", "_Front"},
                                                      {"_Back", "_Middle", "_Front"},
                                                      {"_Back_Back", "_Back_Front", "_Front_Back", "_Front_Front"}};
    for (std::size_t i = 0; i < Tints.size(); ++i)
        add(std::string(Before).append(endings[Tints.size() - 2][i]), Tints[i]);
}

void Held_Parts::flame(std::string_view Back, std::string_view Front) {
    held.flame.part = held.used;
    for (const int step : {1, 2}) held.flame.pictures[step - 1] = {picture(Back, step), picture(Front, step)};
    add(Back, {}, 1);
    add(Front, {}, 1);
    Show_Flame(held);
}

void Show_Flame(Player__Image__Handheld& Held) {
    const auto tints = colors::flame_at(Held_Item::Fire(Held.item), Held.flame.step);
    for (const int layer : {0, 1}) {
        const Sprite part = Held.sprites[Held.flame.part + layer];
        part.picture(Held.flame.pictures[Held.flame.step - 1][layer]);
        part.color(tints[layer]);
    }
}
