#pragma once

// What a tile becomes where it stands; -1: it stays as it is. Nothing is changed, counted or told here.
struct Converter__Tile__Type {
    static int Sit__Change_Direction(int Tile_Id, int Dir);  // an office chair turns right, left or (0) to the front
    static int Watering__Change(int Tile_Id);                // the empty tile: it is gone
};
