#include "content/pictures/blocks/nature/nature.h"

// Things without a picture of their own. They are still wrapped up, with a ribbon in its colour.
namespace {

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
    for (const char* name : {"Tile_Park", "Tile_Beach", "Tile_Candy_Land", "Tile_Fantasy"}) recipe(name, parcel);
}
