/*
 * Searches a page of the tile catalogue for sprites whose picture does not exist. The test runs
 * once per page: it paints each tile kind as an icon, and a kind whose icon looks new is also
 * painted among random neighbours in changing states. Both ways go through look, which gathers the
 * absent names in a map, and the test reports them together at the end.
 */
#include <gtest/gtest.h>

#include <random>

#include "content/pictures/pictures.h"
#include "tests/blocks/fixture.h"
#include "tile_names.h"

// What a painter asks for, somebody has drawn: each kind of a page of the catalogue as an icon, and each of its shapes
// among its like, in every state and step.
struct Themes : testing::TestWithParam<int> {
    Shown_World world;
    std::map<std::string, std::string> missing;  // and who asked
    // Has its default seed, so a page meets the same neighbours in every run and a failure can be
    // repeated.
    std::minstd_rand random;

    std::vector<Picture_Id> look(const Tile__Prefab& shown, int kind) {
        std::vector<Picture_Id> all;
        for (const Sprite sprite : shown.sprites(_Tile::Sprite__Depth(_Tile.tiles[kind].depth))) {
            // A sprite that cannot be seen may name a picture that does not exist.
            if (sprite.alpha() == 0) continue;
            all.push_back(sprite.picture());
            // emplace keeps the first entry, so a name is reported once, with the first kind that
            // asked for it.
            if (!picture(sprite.picture())) missing.emplace(sprite.name(), tile_names[kind]);
        }
        return all;
    }

    int below(int number) { return static_cast<int>(random() % number); }

    void among_neighbours(int kind, int first, int last) {
        const auto& tile = _Tile.tiles[kind];
        const int most = tile.toggle.state.max;
        for (int time = 0; time < 24; ++time) {
            mag->tile->Init__Container();
            mag->tile->_Set(10, 7, kind);
            for (int i = below(14); i > 0; --i) {
                // Two times in three the neighbour is of the same kind, otherwise it lies at most
                // 12 ids away, held within the page.
                const int other = below(3) ? kind : std::clamp(kind + below(25) - 12, first, last);
                const int x = 10 + (below(3) - 1) * tile.size.width, y = 7 + (below(3) - 1) * tile.size.height;
                if (mag->tile->Term__Fit(x, y, other)) mag->tile->_Set(x, y, other);
            }
            mag->tile->Load__End();
            // Turn 0 tries 127, the largest value the state can hold. The others run from 0 to one
            // past the maximum: with a maximum of 2 they go 1, 2, 3, 0, 1 and so on.
            mag->tile->tiles(10, 7, tile.depth).state = static_cast<std::int8_t>(time == 0 ? 127 : time % (most + 2));
            // Counts down to 0 inclusive, so the animation advances by 1 to 9 steps.
            for (int tick = below(9); tick >= 0; --tick) Block__Animation::Advance();
            world.draw(10, 7, tile.depth);
            look(world.shown(10, 7), kind);
        }
    }
};

TEST_P(Themes, EveryNameHasItsPicture) {
    pictures();
    const auto& page = _Tile::slot_Types[GetParam()];
    const Tile__Prefab icon = Tile__Instantiate({}, Layer::ui, 0);
    std::set<std::vector<Picture_Id>> shapes;
    for (int kind = page.slot.start; kind <= page.all; ++kind) {
        if (_Tile.tiles[kind].type != _Tile::type.tile) continue;
        mag->block->Slot(kind, icon);
        // Kinds whose icons use the same pictures go among neighbours only once, which spares the
        // repeats. The icon itself is looked at in any case, because look runs before the
        // insertion is decided.
        if (shapes.insert(look(icon, kind)).second) among_neighbours(kind, page.slot.start, page.all);
    }
    for (const auto& [name, kind] : missing) ADD_FAILURE() << name << " for " << kind;
}

// GoogleTest allows only letters, digits and underscores in the name of a parameter, so the dots
// have to go.
static std::string page_name(const testing::TestParamInfo<int>& page) {
    std::string name = tile_names[_Tile::slot_Types[page.param].slot.start];
    std::ranges::replace(name, '.', '_');
    return name;
}
// Range leaves out its end, so number itself is not used as a page.
INSTANTIATE_TEST_SUITE_P(Blocks, Themes, testing::Range(_Tile::slot_Type.village, _Tile::slot_Type.number), page_name);
