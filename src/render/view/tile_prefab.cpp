#include "render/view/tile_prefab.h"

#include "core/sprite_depth.h"

Tile__Prefab Tile__Instantiate(Obj Parent, Layer Layer, int Depth_String) {
    Tile__Prefab made{.obj = object(Parent)};
    layer(made.obj, Layer);
    for (Sprite& one : made.all) one = sprite(made.obj, {}, {.alpha = 0});
    made.string_Label = label(made.obj, {}, {.depth = Depth_String, .hidden = true});
    made.color_Sprite = sprite(made.obj, "UI_White", {.depth = _Sprite.depth.toggle_Mode.tile_Color, .hidden = true});
    return made;
}
