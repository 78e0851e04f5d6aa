/*
 * Composes pictures of one thing in or on another. Dish sets up the whole tile, while Plant fills
 * in one sprite and so needs a caller that has already set up its sprites.
 */
#include "blocks/combine.h"

#include "blocks/nature/object.h"

void Block__Combine::Dish(Block__Drawing& b, Name Food, Word Size, const Color (&Plate)[2]) {
    b.Sprite__Setup(3, Name("Tile_Plate_One_Tone") + Size);
    b._String_Add("_Back", 0);
    b._String_Add("_Front", 1);
    // Replaces the plate's name, which Sprite__Setup gave to all three sprites.
    b._Set_Sprite_Name(Food, 2);
    b._Sprite_Color({Plate[0], Plate[1], _Palette::white});
    b.t.sprites[2].at.y = plate_Y;
}

// Number counts from 0 within Flowers_; it is not a tile id.
void Block__Combine::Plant(Block__Drawing& b, int Number, int S) {
    constexpr Flowers_ group = numbered<Flowers_>();
    constexpr Word growth[] = {"_Single", "_Step_2", "_Step_1"};
    constexpr Word colors[] = {"_Yellow", "_White", "_Red", "_Green", "_Blue"};
    constexpr Word roses[] = {"_Red", "_Pink", "_Yellow", "_White"};
    if (in(group.rose, Number)) {
        b._Set_Sprite_Name("Tile_Combine_Rose", S);
        b._String_Add(roses[Number - first_of(group.rose)], S);
    } else if (in(group.clover, Number)) {
        b._Set_Sprite_Name("Tile_Combine_Clover", S);
        b._String_Add(Number == group.clover.three_Leaf ? Word("_Three_Leaf") : Word("_Four_Leaf"), S);
        b._Sprite_Refresh(Block__Nature__Object::Clover__Step(b), S);
    } else {
        b._Set_Sprite_Name("Tile_Combine_Flower", S);
        // With five colours, Number 7 is growth 1 and colour 2: "_Step_2" and "_Red". This needs
        // the flowers to come first in Flowers_.
        b._String_Add(growth[Number / count_of<Flower_>], S);
        b._String_Add(colors[Number % count_of<Flower_>], S);
        if (in(group.single, Number)) b._Sprite_Refresh(Block__Nature__Object::Flower__Step(b), S);
    }
}
