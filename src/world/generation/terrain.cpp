// The ground of a new world.
#include "world/generation/new_world.h"

#include "world/files/new.h"
#include "world/grid/manager.h"

// Builds the ground of a world from its size and geology by random draws. The constructor picks
// the tiles and turns the size into ranges for lakes and mountains. Make then runs the steps in a
// fixed order, as each reads the tiles that earlier ones left. Short runs of water spread upwards
// into lakes; mountains, islands and hills are layers of land that narrow shrinks. The row just
// below the horizon tells these where they may build.
static int share(float ratio, int whole, int min, int max) {
    return std::clamp(static_cast<int>(ratio * whole), min, max);
}

New_World::New_World(int width, int height, int geology)
    : width(width), height(height), horizon(Tile__Manager::_World_Size::Horizon(height)),
      fish(geology != Data__New::geology.volcano) {
    constexpr auto& element = _Tile::id.nature.element;
    constexpr auto& ground = element.land.plane;
    constexpr auto& single = element.wood.a.single.platform;
    constexpr auto& flower = _Tile::id.nature._object.flower;
    constexpr auto& animal = _Tile::id.nature.animal;
    constexpr int water = element.water.blue_A.standard;
    static constexpr struct {
        int land, liquid, wood, tree, grass;
    } kinds[] = {
        // by geology
        {ground.grass.light, water, single.brown_B, element.tree.pink_B, element.grass.green_A},
        {ground.grass.dark, water, single.brown_B, element.tree.green_B, element.grass.green_B},
        {ground.stone, water, single.brown_A, element.tree.pink_B, element.grass.green_A},
        {ground.desert, element.water.greenblue.standard, element.wood.b.brown_A, element.tree.green_A,
         element.grass.green_A},
        {ground.snow, water, single.brown_A, element.tree.white, element.grass.white},
        {ground.volcano, element.lava, single.grey, element.tree.red, element.grass.red},
    };
    // geology is the index, so the rows above have to keep the order of its numbers, and a new
    // geology needs its row at the same place.
    const auto& kind = kinds[geology];
    land = kind.land;
    liquid = kind.liquid;
    wood = kind.wood;
    tree = kind.tree;
    grass = kind.grass;
    if (fish) {
        flowers = {flower.single.yellow, flower.single.red, flower._double.yellow};
        animals = {animal.sparrow.brown};
    } else {
        flowers = {flower.single.red, flower._double.red};
        animals = {animal.sparrow.red, animal.crab.red};
    }
    for (auto& layer : layers) layer.resize(width * height);

    // The height caps what the width asks for. At 1000 by 200, 0.05 of the width is 50, cut to 20,
    // and height / 4 is 50: bottom is 20, top 10 and margin 30.
    lake.bottom = std::min(share(0.05f, width, 10, 20), height / 4);
    lake.top = lake.bottom / 2;
    lake.margin = lake.bottom * 3 / 2;
    lake.interval = {share(0.125f, width, 50, 100), share(0.25f, width, 75, 400)};
    lake.range = share(0.0125f, width, 5, width);
    lake.fill_Offset = std::clamp(lake.range / 2, 3, 5);
    lake.combo = share(0.01f, width, 2, 5);
    mountain.height = {std::min(share(0.01f, width, 3, 10), height / 5),
                       std::min(share(0.025f, width, 5, 40), height / 4)};
    tree_Combo = share(0.01f, width, 4, 8);
}

void New_World::Make() {
    Land__Standard();
    Lake__Origin();
    Lake__Fill();
    Mountain__Generate();
    Island();
    // Hill and Tree look for dry ground, and the start is water while they run. Start_Point__Fill
    // puts land there before Grass, so that plants and animals can have it too.
    Start_Point__Origin();
    Hill();
    Tree();
    Start_Point__Fill();
    Grass();
    Flower();
    if (fish) Sea();
    Animal__Land();
    if (fish) Animal__Sea();
}

void New_World::Land__Standard() {
    for (int y = 0; y < horizon - lake.bottom; ++y) put(0, y, width, land);
}

// Short runs of water deep in the ground, in clusters. Each will become a lake.
void New_World::Lake__Origin() {
    const int end = width - lake.margin;
    int x = lake.margin;
    const auto seed = [&] {  // false: it reached the end
        const int y = horizon - draw({lake.top, lake.bottom}), count = draw({1, lake.range});
        put(x, y, std::min(count, end - x), liquid);
        x += count;
        return x <= end;
    };
    // Only the first cluster may begin right at the margin; each later one keeps at least
    // lake.interval.min from the last.
    for (int least = 0;; least = lake.interval.min) {
        x += draw({least, lake.interval.max});
        if (x >= end || !seed()) return;
        for (int more = draw({0, lake.combo}); more > 0; --more) {
            x += draw({5, 20});
            if (x >= end || !seed()) return;
        }
    }
}

// Row by row upwards: water lies on water and spreads a little to both sides; all else is land.
void New_World::Lake__Fill() {
    for (int y = horizon - lake.bottom; y < horizon; ++y) {
        bool inside = false;
        for (int x = 0; x < width; ++x) {
            if (is(x, y, liquid)) continue;
            // inside is what lay below the cell handled before, so where below differs from it,
            // there is a shore.
            const bool below = is(x, y - 1, liquid);
            if (below == inside) {
                put(x, y, below ? liquid : land);
                continue;
            }
            // Water below in columns 10 to 14, with draws of 2 and 1, gives water in 8 to 15. The
            // left shore writes back over cells already done; the right one writes ahead, and x
            // skips those.
            const int more = draw({0, lake.fill_Offset});
            if (below) put(x - more, y, more + 1, liquid);
            else if (more) {
                put(x, y, more, liquid);
                x += more - 1;
            } else put(x, y, land);
            inside = below;
        }
    }
}

// The next layer of a heap is a little narrower on both sides. False: nothing is left of it.
static bool narrow(int& x, int& w, int offset) {
    // Each side loses 0 to offset - 1 columns: a width of 8 with draws of 1 and 2 leaves 5, one
    // column further right.
    const int left = New_World::draw({0, offset}), right = New_World::draw({0, offset});
    x += left;
    w -= left + right;
    return w > 0;
}

void New_World::Heap(int x, int y, int w, int layers, int up) {
    put(x, y, w, land);
    for (int i = 1; i < layers && narrow(x, w, 3); ++i) put(x, y + i * up, w, land);
}

void New_World::Mountain__Generate() {
    int ground = 0;
    for (int x = 0; x < width; ++x) ground += dry(x);
    mountain.interval = {share(0.05f, ground, 5, 100), share(0.25f, ground, 20, 400)};
    mountain.range = {share(0.025f, ground, 5, 10), share(0.1f, ground, 10, 100)};
    for (int x = 0, gap = draw(mountain.interval); x < width; ++x) {
        if (!dry(x) || --gap > 0) continue;
        // The loop adds the 1 taken off here. x is dry, so the mountain is at least one column
        // wide.
        x += Mountain(x) - 1;
        gap = draw(mountain.interval);
    }
}

int New_World::Mountain(int x) {
    const int layers = draw(mountain.height), solid = layers * 3 / 4, wanted = draw(mountain.range);
    int w = 0;
    while (w < wanted && dry(x + w)) put(x + w++, horizon, land);
    // narrow shrinks w from here on, so base keeps the width on the ground for the caller.
    const int base = w, offset = std::clamp(w / 5, 3, 5);
    for (int i = 1; i < layers && narrow(x, w, offset); ++i) {
        const int y = horizon + i;
        if (i < solid) {
            put(x, y, w, land);
            continue;
        }
        // The crest is ragged: a run of land on land, a run of nothing, and so on.
        for (int at = 0, fill = true; at < w; fill = !fill) {
            const int end = std::min(at + draw({0, w}) + 1, w);
            while (fill && at < end && is(x + at, y - 1, land)) put(x + at++, y, land);
            // A run of land that meets a hole below steps over that one column; otherwise the run
            // is done. Either way at grows, so the loop ends.
            at = fill && at < end ? at + 1 : end;
        }
    }
    return base;
}

// Goes on behind these columns. True: they are all so.
template <class Test>
static bool pass(int& x, int count, Test test) {
    // x moves on even if a test fails, so the caller goes on behind these columns. Those past the
    // edge of the world fail, as is gives false there.
    const int from = x;
    x += count;
    for (int i = from; i < x; ++i)
        if (!test(i)) return false;
    return true;
}

void New_World::Island() {
    const auto water = [this](int x) { return wet(x); };
    for (int x = 0; x < width;) {
        if (!wet(x)) {
            ++x;
            continue;
        }
        if (!pass(x, draw({5, 15}), water)) continue;
        // The 5 to 14 columns of water just passed keep the island away from the shore or island
        // to its left.
        const int w = draw({3, 15}), from = x;
        if (pass(x, w, water)) Heap(from, horizon - 1, w, draw({2, 10}), -1);
    }
}

void New_World::Start_Point__Origin() {
    start_Width = draw({10, 12});
    start = width / 2 - start_Width / 2;
    put(start, horizon - 1, start_Width, liquid);
}

// Beyond the first water they are smaller and closer.
void New_World::Hill() {
    const auto free = [this](int x) { return flat(x); };
    bool shore = false;
    for (int x = 0; x < width;) {
        if (!flat(x)) {
            // x moves on whether the column is wet or just not flat. The water at the start point
            // counts as a shore too.
            shore |= wet(x++);
            continue;
        }
        if (!pass(x, shore ? draw({0, 7}) : draw({5, 15}), free)) continue;
        const int w = shore ? draw({3, 5}) : draw({3, 10}), from = x;
        if (pass(x, w, free)) Heap(from, horizon, w, draw({1, 3}), 1);
    }
}

void New_World::Start_Point__Fill() {
    int x = start, w = start_Width;
    put(x, horizon - 1, w, land);
    const int layers = draw({3, 10});
    // w -= 2 comes on top of what narrow takes, on the right side: 10 wide with draws of 1 and 0
    // becomes 9, then 7. In a lake these layers are the underside of an island.
    for (int i = 1; i < layers && narrow(x, w, 3); ++i) put(x, horizon - 1 - i, w -= 2, land);
}
