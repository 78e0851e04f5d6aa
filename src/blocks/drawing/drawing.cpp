/*
 * Supplies what painters use to look around and to set up, name and mirror the sprites of a tile.
 * Questions to the grid go through here, so that an icon, which has no place in the world, gets
 * fixed answers. Sprite__Setup comes first in a painter, because it overwrites every piece it sets
 * up.
 */
#include "blocks/drawing/drawing.h"

#include <vector>

#include "blocks/drawing/animation.h"
#include "core/manager.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

int Block__Drawing::Cell(int Right, int Up, int D) const {
    // Only x wraps around the world; y is passed on as it is.
    return t.icon ? -1 : mag->tile->Id_(mag->tile->Loop(t.x + Right), t.y + Up, D);
}

int Block__Drawing::Toggle_State(int Icon) const { return t.icon ? Icon : mag->tile->Toggle_State(t.x, t.y, t.d); }
int Block__Drawing::Toggle_Direction() const { return t.icon ? 0 : mag->tile->Toggle_Direction(t.x, t.y, t.d); }
int Block__Drawing::State_Step() const { return t.icon ? 0 : mag->tile->State_Step(t.x, t.y, t.d); }
int Block__Drawing::Step(int Animation_Type) const { return t.icon ? 1 : Block__Animation::Step(Animation_Type); }

void Block__Drawing::Sprite__Setup(int Number, Name Spr_Name) {
    // The catalogue counts places and sizes in pixels of a tile, so pixel_Size turns them into
    // units.
    const auto& look = tile().sprite;
    const Piece piece{Spr_Name,
                      0,
                      look.position * _Tile::pixel_Size,
                      look.scale,
                      static_cast<float>(look.angle),
                      look.size.width * _Tile::pixel_Size,
                      look.size.height * _Tile::pixel_Size,
                      look.color};
    // Has to be set before the loop, as from(0) ends at t.number. Number must not exceed
    // sprites_Max; nothing checks it here.
    t.number = Number;
    for (Piece& each : from(0)) each = piece;
}

// With any other number of sprites the names stay as they are.
void Block__Drawing::Sprites__Set__Depth() {
    if (t.number == 2) {
        _String_Add("_Back", 0);
        _String_Add("_Front", 1);
    }
    if (t.number == 3) {
        _String_Add("_Back", 0);
        _String_Add("_Middle", 1);
        _String_Add("_Front", 2);
    }
    if (t.number == 4) {
        _String_Add("_Back_Back", 0);
        _String_Add("_Back_Front", 1);
        _String_Add("_Front_Back", 2);
        _String_Add("_Front_Front", 3);
    }
}

void Block__Drawing::Set__Standard() {
    // Looks a name up once for each kind and keeps the picture's id, so later tiles skip the
    // search.
    static std::vector<Picture_Id> pictures(_Tile::id.number);  // by kind, once each was needed
    Picture_Id& picture = pictures[t.id];
    if (!picture) picture = picture_id(tile().sprite_Name);
    Sprite__Setup(1, Name(picture));
}

// Goes over the sprites in use, so it must follow Sprite__Setup and the check of the neighbours.
// All sprites get the same piece and the same mirroring.
void Block__Drawing::Nineboxs(Symmetry symmetry) {
    const Nine nine = Ninebox(t, symmetry);
    for (int i = 0; i < t.number; ++i) {
        t.sprites[i].name = t.sprites[i].name.join(nine.text);
        if (nine.mirrored) Mirror(i);
    }
}
