// What grows and lives in a new world. Everything is placed from left to right, each time some suitable columns after
// the last one.
#include "core/base_constants.h"
#include "world/generation/new_world.h"

// Plants and populates ground that is already shaped, then gives the result out kind by kind. Each
// step hands a test for suitable columns to advance, directly or through groups, and asks free or
// bed for the row. Plants go into the tile layers, animals into the list living. Trees have to
// stand before grass and flowers, which look for a row clear of leaves.
static int one_of(const std::vector<int>& kinds) { return kinds[New_World::draw({0, static_cast<int>(kinds.size())})]; }

// Goes on to the column that is the gap-th to be suitable. False: there are not so many.
template <class Test>
static bool advance(int& x, int width, int gap, Test suitable) {
    // The column x itself counts, so gaps of 0 and 1 both stop at the first suitable one. A caller
    // steps past a column it has used, or finds it again.
    for (; x < width; ++x)
        if (suitable(x) && --gap <= 0) return true;
    return false;
}

// Groups: a larger gap before the first, smaller ones before the others.
template <class Test, class Place>
static void groups(int width, New_World::Span number, New_World::Span first, int (*more)(), Test suitable,
                   Place place) {
    // number has to start at 1 or more, and place returns how many columns it used, so that each
    // round moves x on.
    for (int x = 0; x < width;)
        for (int i = 0, count = New_World::draw(number); i < count; ++i) {
            if (!advance(x, width, i ? more() : New_World::draw(first), suitable)) return;
            x += place(x);
        }
}

int New_World::free(int x, bool leaves) const {
    // A column that isn't dry gives -1 at once. With leaves, rows of tree tiles are passed over
    // too, so grass lands above a crown that rests on the ground.
    for (int y = horizon; dry(x) && y <= horizon + mountain.height.max; ++y)
        if (!is(x, y, land) && !(leaves && is(x, y, tree))) return y;
    return -1;
}

int New_World::bed(int x, int top) const {
    // Lake__Origin puts its deepest water at horizon - lake.bottom + 1, so the search starts
    // there.
    for (int y = horizon - lake.bottom + 1; y <= top; ++y)
        if (is(x, y, liquid)) return y;
    return -1;
}

void New_World::Tree() {
    const auto room = [this](int x) { return dry(x); };
    groups(
        width, {1, tree_Combo + 1}, {15, 40},
        [] {
            return draw({3, 10});
        },
        room, [this](int x) { return Tree(x); });
}

// On the highest land of its column. How wide it is depends on the ground, and its crown on that.
int New_World::Tree(int x) {
    int y = horizon + mountain.height.max;
    while (y > horizon && !is(x, y - 1, land)) --y;
    const int wanted = draw({1, 4}), h = draw({3, 6});
    // The trunk widens only over level ground: the next column needs land just below row y and
    // none in it.
    int w = 1;
    while (w < wanted && is(loop(x + w), y - 1, land) && !is(loop(x + w), y, land)) ++w;
    for (int i = 0; i < w; ++i)
        for (int j = 0; j < h; ++j) put(loop(x + i), y + j, wood);
    // A trunk 2 wide gets a crown 6 wide and 5 high, from column x - 2 to x + 3. Land and wood in
    // its way stay.
    const int crown = w + 4, top = w + 3;
    for (int i = 0; i < crown; ++i)
        for (int j = 0; j < top; ++j) {
            const int column = loop(x + i - 2), row = y + h + j;
            const bool corner = (i == 0 || i == crown - 1) && (j == 0 || j == top - 1);
            if (!corner && !is(column, row, land) && !is(column, row, wood)) put(column, row, tree);
        }
    return w;
}

static int close_by() { return std::max(1, New_World::draw({0, 4})); }  // 1, 1, 2 or 3

void New_World::Grass() {
    const auto room = [this](int x) { return free(x, true) >= 0; };
    groups(width, {1, 9}, {4, 7}, close_by, room, [this](int x) {
        put(x, free(x, true), grass);
        return 1;
    });
}

void New_World::Flower() {
    const auto room = [this](int x) { return free(x, true) >= 0; };
    // free doesn't look for grass, so a flower can get a cell that has some. It replaces the grass
    // only if both kinds have the same depth.
    groups(width, {1, 6}, {5, 11}, close_by, room, [this](int x) {
        put(x, free(x, true), one_of(flowers));
        return 1;
    });
}

// Seagrass, and coral where it is deep.
void New_World::Sea() {
    const auto deep = [this](int x) { return bed(x, horizon - 5) >= 0; };
    for (int x = 0; advance(x, width, draw({1, 4}), deep); ++x) {
        const int y = bed(x, horizon - 5);
        if (y <= horizon - 7 && draw({0, 2})) {
            put(x, y, coral);
            continue;
        }
        for (int i = 0, h = draw({1, 4}); i < h && is(x, y + i, liquid); ++i) put(x, y + i, seagrass);
    }
}

static int facing() { return New_World::draw({0, 2}) ? Constants::left : Constants::right; }

void New_World::Animal__Land() {
    const auto room = [this](int x) { return free(x, false) >= 0; };
    groups(
        width, {1, 6}, {10, 31},
        [] {
            return draw({1, 7});
        },
        room,
        [this](int x) {
            living.push_back({one_of(animals), x, free(x, false), facing()});
            return 1;
        });
}

void New_World::Animal__Sea() {
    const auto water = [this](int x) { return bed(x, horizon - 1) >= 0; };
    constexpr auto& kinds = _Tile::id.nature.animal.fish;
    for (int x = 0; advance(x, width, draw({2, 6}), water); ++x) {
        const int low = bed(x, horizon - 1);
        // The climb ends at the surface or under an island. draw leaves out its max, so top + 1
        // lets the fish be in the top row too.
        int top = low;
        while (is(x, top + 1, liquid)) ++top;
        const int y = draw({low, top + 1}), size = draw({0, 3}), color = draw({0, 3});
        const auto& fish = size ? kinds.middle : kinds.small;
        living.push_back({color == 0 ? fish.red : color == 1 ? fish.yellow : fish.green_A, x, y, facing()});
    }
}

std::vector<int> New_World::kinds() const {
    std::vector<int> all{land, liquid, wood, tree, grass, seagrass, coral};
    all.insert(all.end(), flowers.begin(), flowers.end());
    return all;
}

std::vector<int> New_World::inhabitants() const {
    std::vector<int> all;
    for (const Animal& one : living) all.push_back(one.kind);
    // unique drops only equal neighbours, so sorting comes first: 7, 3, 7 becomes 3, 7.
    std::sort(all.begin(), all.end());
    all.erase(std::unique(all.begin(), all.end()), all.end());
    return all;
}

Cells New_World::cells(int kind) const {
    Cells cells(width, height);
    std::transform(layer(kind).begin(), layer(kind).end(), cells.all.begin(), [kind](int one) { return one == kind; });
    return cells;
}

std::string New_World::objects(int kind) const {
    std::string text;
    for (const Animal& one : living) {
        if (one.kind != kind) continue;
        if (!text.empty()) text += ";";
        text += joined({one.x, one.y, one.direction});
    }
    return text;
}
