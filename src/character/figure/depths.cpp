#include "character/figure/depths.h"

#include "character/figure/composer.h"

Figure_Depths Figure_Depths::World(int Depth_Kind, int Slot) {
    const auto& player = _Sprite.depth.player;
    const auto* all = &player.standard;
    if (Depth_Kind == Character__State._depth.front.back) all = &player.front.back;
    if (Depth_Kind == Character__State._depth.front.front) all = &player.front.front;
    return {.all = all, .own = &all->images[Slot], .slot = Slot};
}

Figure_Depths Figure_Depths::Menu(int Start) {
    return {
        .all = &_Sprite.depth.player.standard, .own = &_Sprite.depth.menu.player_Images, .start = Start, .menu = true};
}
