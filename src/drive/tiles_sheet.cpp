// sheet tiles PATH FILE.png [all] [blind]: the tiles under a path as their painters draw them alone; of those that
// differ only in tints, the first. all: every one. blind: numbers for captions, and the names in FILE.png.txt.
#include "blocks/drawing/manager.h"
#include "blocks/text.h"
#include "core/manager.h"
#include "drive/sheet_page.h"
#include "drive/sheets.h"
#include "tile_names.h"

namespace {

// The pictures of an icon, whatever their tints.
std::vector<Picture_Id> look_of(const Tile__Prefab& shown) {
    std::vector<Picture_Id> look;
    for (const Sprite sprite : shown.all)
        if (sprite.alpha() > 0) look.push_back(sprite.picture());
    return look;
}

}  // namespace

void tiles_sheet(const Words& words) {
    const auto asked = [&](const char* word) { return std::find(words.begin() + 4, words.end(), word) != words.end(); };
    const bool all = asked("all");
    Sheet_Page page(words[3], 5);
    if (asked("blind")) page.blind();
    std::vector<std::vector<Picture_Id>> seen;
    for (int id = 1; id < _Tile::id.number; ++id) {
        const std::string_view path = tile_names[id];
        if (!under_path(path, words[2])) continue;
        const auto& tile = _Tile.tiles[id];
        const Tile__Prefab shown = Tile__Instantiate(page.stage, Layer::world, 0, _Sprite.depth.tiles, 1000);
        mag->block->Slot(id, shown);
        if (in(Text_Sign::all, id)) shown.string_Label.text(Text_Sign::of(id).sample());
        const auto look = look_of(shown);
        if (all || std::ranges::find(seen, look) == seen.end()) {
            seen.push_back(look);
            const Vec2 size{16.f * tile.size.width, 16.f * tile.size.height};
            page.add(path_below(path, words[2]), size + Vec2{6, 4}, {size.x / 2, -size.y / 2});
        }
        shown.obj.destroy();
    }
    page.finish();
}
