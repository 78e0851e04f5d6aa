/*
 * Joins the tile groups from the other headers into one tree, Tile_Ids, and fills it with numbers
 * at compile time. A tile is then written as a path such as _Tile::id.home.door, whose last member
 * is its number. Renaming a member changes its path, and moving one changes its place in the tree.
 */
#pragma once
#include "world/tiles/ids_color.h"
#include "world/tiles/ids_festival.h"
#include "world/tiles/ids_fittings.h"
#include "world/tiles/ids_furniture.h"
#include "world/tiles/ids_home.h"
#include "world/tiles/ids_japanese.h"
#include "world/tiles/ids_nature.h"
#include "world/tiles/ids_other.h"
#include "world/tiles/ids_place.h"
#include "world/tiles/ids_work.h"
#include "world/tiles/tile.h"
// clang-format off

// The kinds of tile. Files name them by their paths; other players' games rely on their numbers (see tile.cpp).
struct Home_Tiles {
    Frame_Tiles frame;
    Wallpaper_Tiles wallpaper;
    Door_Tiles door;
    Window_Tiles window;
    Curtain_Tiles curtain;
    struct { Small_Furniture_Tiles small; Large_Furniture_Tiles large; } furniture;
    Home_Object_Tiles _object;
    Kitchen_Tiles kitchen;
    Toilet_Tiles toilet;
    Entrance_Tiles entrance;
    Garden_Tiles garden;
    Home_Other_Tiles other;
};

struct Tile_Ids {
    // Stands first, and the assertion at the end ties its number to _Tile::empty.
    int empty;
    Nature_Tiles nature;
    Village_Tiles village;
    Home_Tiles home;
    Park_Tiles park;
    Street_Tiles street;
    Vehicle_Tiles vehicle;
    School_Tiles school;
    Restaurant_Tiles restaurant;
    Food_Tiles food;
    Drink_Tiles drink;
    Shop_Tiles shop;
    Office_Tiles office;
    Workshop_Tiles workshop;
    Factory_Tiles factory;
    Stage_Tiles stage;
    Beach_Tiles beach;
    Easter_Tiles easter;
    Halloween_Tiles halloween;
    Christmas_Tiles christmas;
    Japanese_Tiles japanese;
    Candy_Land_Tiles candy_Land;
    Fantasy_Tiles fantasy;
    Digital_Tiles digital;
    Other_Tiles other;
    Tourist_Train_Tiles tourist_Train;
    Special_Tiles special;
    Block_Tiles block;
    Color_Tiles color;
    Transparent_Tiles transparent;
    Text_Tiles text;
    int number;
};
// Needs Tile_Ids to be complete, so it comes after the struct; inline lets many source files
// include this one definition.
inline constexpr Tile_Ids _Tile::id = numbered<Tile_Ids>();
// Stops the build if the numbering ever gives empty another value.
static_assert(_Tile::id.empty == _Tile::empty);
