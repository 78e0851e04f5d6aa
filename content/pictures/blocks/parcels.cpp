#include "content/pictures/blocks/nature/nature.h"

// Things without a picture of their own. What one builds with is plain masonry in its colour; all else is still wrapped
// up, with a ribbon in its colour.
namespace {

Picture masonry(std::string_view whole) {
    const Name name{whole};
    const Tones tone = tones(whole);
    const bool stair = name.has("_Stair"), slope = stair || name.has("_Slope"), flat = name.has("_Wallpaper");
    const int step = stair ? 4 : 1;
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x) {
            const int across = name.has("_Right") ? 15 - x : x, up = name.has("_Top") ? y : 15 - y;
            const int height = (across / step + 1) * step;
            if (slope && up >= height) continue;
            const bool joint = !flat && (y % 8 == 7 || (x + y / 8 * 8) % 16 == 15);
            const bool shine = !flat && (slope ? up + 1 == height : y % 8 == 0);
            made.set(x, y, joint ? tone.shade : shine ? tone.light : tone.color);
        }
    return made;
}

// clang-format off
Picture parcel(std::string_view whole) {
    return standing(R"(
        ....33....33....
        ...3113..3113...
        ....31133113....
        ..ddddd22ddddd..
        ..wwwww11wwwww..
        ..wwwww11wwwww..
        ..wwwww11wwwww..
        ..111111111111..
        ..222222222222..
        ..wwwww11wwwww..
        ..wwwww11wwwww..
        ..wwwww11wwwww..
        ..WWWWW22WWWWW..)", tones(whole));
}
// clang-format on

}  // namespace

void parcels() {
    for (const char* name :
         {"Tile_Home",    "Tile_Park",    "Tile_Street",    "Tile_School",        "Tile_Restaurant", "Tile_Food",
          "Tile_Drink",   "Tile_Shop",    "Tile_Office",    "Tile_Workshop",      "Tile_Factory",    "Tile_Stage",
          "Tile_Beach",   "Tile_Easter",  "Tile_Halloween", "Tile_Christmas",     "Tile_Japanese",   "Tile_Candy_Land",
          "Tile_Fantasy", "Tile_Digital", "Tile_Other",     "Tile_Tourist_Train", "Tile_Special",    "Tile_Village"})
        recipe(name, parcel);
    for (const char* name :
         {"Tile_Home_Frame", "Tile_Home_Wallpaper", "Tile_Home_Window", "Tile_Home_Curtain", "Tile_Home_Other_Platform",
          "Tile_Japanese_Frame", "Tile_Village_Brick", "Tile_Village_Straw_Block"})
        recipe(name, masonry);
}
