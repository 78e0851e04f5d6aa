#include "character/dressing/colors/trumpet.h"
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/words.h"
#include "engine/text.h"

// A trumpet's axis lies 3.5 units above the floor: turned on its bell, it then stands in the middle of its cell.
namespace {

// clang-format off
// Its mouthpiece, its tubes and its bell, which have colours of their own.
constexpr const char* parts = R"(
    .............. ...8.8.8...... ............88
    .............. ...0.0.0...... ..........8808
    33............ ..8787878..... .........80008
    11............ ..0000000..... .........00058
    33............ ..8585858..... .........85558
    .............. ..8000008..... ..........8858
    .............. ...88888...... ............88)";

constexpr const char* stands = R"(
    ....XX.... ....LL.... ....EE....
    ...XmMX... ....lY.... ...EerE...
    ...XmMX... ...LlYL... ...ErRE...
    ...XmMX... ...LLLL... ..M#xxmM..
    ..XxmMMX.. ..LllyyL.. ..M#JJmM..
    ..XxmMMX.. .Ll#lyyYL. ..M#zJmM..
    ..XxmMMX.. .LlXyyXYL. ..M#xxmM..
    .XXXXXXXX. .LyyyyyYL. .EM#xxmME.
    XxmmmmMMMX .LYyXXyYL. ErM#xxmMRE
    XXXXXXXXXX ..LLLLLL.. EE.MooM.EE)";
// clang-format on

// "Tile_Trumpet_3": in the third of the held one's colours.
Picture loose(std::string_view name) {
    int number = 0;
    if (!parse(name.substr(name.rfind('_') + 1), number) || number < 1 || number > std::ssize(colors::trumpet))
        return {};
    const auto& [mouthpiece, tube_Back, tube, bell_Back, bell] = colors::trumpet[number - 1];
    Picture made(16, 16);
    made.draw(Marks(parts, 0).cut(marks::all, mouthpiece), 0, 9);
    made.draw(Marks(parts, 1).cut(marks::all, tube, tube_Back), 0, 9);
    made.draw(Marks(parts, 2).cut(marks::all, bell, bell_Back), 0, 9);
    return made;
}

// Under a trumpet only its foot shows.
Picture stand(std::string_view name) {
    constexpr std::string_view kinds[] = {"_Column", "_Ball_Yellow", "_Rocket"};
    const bool covered = name.ends_with("_Joint");
    if (covered) name.remove_suffix(6);
    for (int kind = 0; kind < 3; ++kind) {
        if (!name.ends_with(kinds[kind])) continue;
        Marks made;
        made.draw(Marks(stands, kind), 3, 6);
        if (covered) made.box(0, 0, 16, 14, '.');
        return made.cut();
    }
    return {};
}

}  // namespace

void stage_trumpets() {
    recipe("Tile_Trumpet", loose, "#");
    for (const char* name : {"Tile_Trumpet_Stand", "Tile_Stage_Trumpet_Stand"})
        recipe(name, stand, "Column Ball Yellow Rocket Joint");
}
