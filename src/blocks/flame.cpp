/*
 * Draws a body and, while it burns, a flame in two sprites placed after it.
 */
#include "blocks/flame.h"

#include "blocks/nature/element.h"

void Flame_On_Body(Block__Drawing& b, Name Root, Flame flame) {
    const int first = flame.bodies;
    b.Sprites__Set(first, Root + "_Standard");
    if (!flame.step) return;
    // Raised first, so that the loop reaches the new sprites.
    b.t.number += 2;
    for (auto& piece : b.from(first)) {
        piece = b.t.sprites[0];
        piece.step = flame.step;
    }
    b._Set_Sprite_Name(Root + "_Fire_Back", first);
    b._Set_Sprite_Name(Root + "_Fire_Front", first + 1);
    Block__Nature__Element::Fire__Color(b, flame.step, flame.flame, first);
}
