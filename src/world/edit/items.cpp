// Which tiles can be held, and which take a thing on or in them. One row serves both ways, so that taking a thing off
// cannot disagree with putting it on.
#include "world/edit/items.h"

#include <cassert>
#include <map>
#include <vector>

#include "character/dressing/handheld_ids.h"
#include "core/my_behaviour.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& held = handheld_id;

// The ids of some groups, in reading order.
struct Ids : std::vector<int> {
    template <class... Group>
    Ids(const Group&... groups) {
        (add(first_of(groups), last_of(groups)), ...);
    }
    void add(int First, int Last) {
        for (int I = First; I <= Last; ++I) push_back(I);
    }
    // This part of the first member of a family, and of all its like.
    template <class Member>
    static Ids each(const auto& Family, const auto& Part) {
        Ids found;
        for (int step = 0; first_of(Part) + step <= last_of(Family); step += count_of<Member>)
            found.add(first_of(Part) + step, last_of(Part) + step);
        return found;
    }
    // For an id of the first of several groups of one shape: the same in a later one.
    Ids operator+(int Offset) const {
        Ids moved = *this;
        for (int& I : moved) I += Offset;
        return moved;
    }
};

struct Faced {  // by where the player looks
    int right = 0, left = 0;
    int of(int Dir) const { return Dir == Constants::left ? left : right; }
};

// Lists that stand in one row are equally long, and pair off.
struct Table {
    struct Parts {
        std::uint16_t item = 0, rest = 0;
    };
    std::vector<Parts> parts = std::vector<Parts>(id.number);  // by tile
    std::array<Faced, count_of<Handheld_Ids>> lying;           // by item
    std::map<std::pair<int, int>, Faced> combined;             // by base and item

    // These tiles give an item, but no item becomes them.
    void gives(const Ids& Items, const Ids& Tiles, int Rest = id.empty) {
        assert(Items.size() == 1 || Items.size() == Tiles.size());
        for (std::size_t i = 0; i < Tiles.size(); ++i) {
            parts[Tiles[i]].item = Items[i % Items.size()];
            parts[Tiles[i]].rest = Rest;
        }
    }
    void lies(const Ids& Items, const Ids& Right, const Ids& Left) {
        gives(Items, Right);
        gives(Items, Left);
        for (std::size_t i = 0; i < Items.size(); ++i) lying[Items[i]] = {Right[i], Left[i]};
    }
    void lies(const Ids& Items, const Ids& Tiles) { lies(Items, Tiles, Tiles); }

    // Any of the bases takes the item; the first is what stays.
    void takes(const Ids& Bases, const Ids& Items, const Ids& Right, const Ids& Left) {
        gives(Items, Right, Bases.front());
        gives(Items, Left, Bases.front());
        for (const int base : Bases)
            for (std::size_t i = 0; i < Items.size(); ++i) combined[{base, Items[i]}] = {Right[i], Left[i]};
    }
    void takes(const Ids& Bases, const Ids& Items, const Ids& Tiles) { takes(Bases, Items, Tiles, Tiles); }
    // A base of each colour, and for each a run of tiles with all the items.
    void each_takes(const Ids& Bases, const Ids& Items, const Ids& Tiles) {
        assert(Tiles.size() == Bases.size() * Items.size());
        auto tile = Tiles.begin();
        for (const int base : Bases)
            for (const int item : Items) takes(base, item, *tile++);
    }
};

void Plants(Table& table) {
    constexpr auto& wild = id.nature._object;
    constexpr auto& garden = id.home.garden;
    constexpr auto& cup = id.drink.cup;
    constexpr auto& filled = id.drink.hide.cup;
    const Ids plants(held.flower, held.rose, held.clover);
    table.lies(plants, {wild.flower.single, wild.flower.step_2, wild.flower.step_1, wild.rose, wild.clover});
    table.gives(held.flower.single, wild.flower._double);

    // The first of each family of combined tiles stands in the catalogue, apart from the others.
    table.each_takes({wild.feces.brown_B, wild.feces.pink_B, wild.feces.green_A}, plants,
                     {wild.feces._brown_B, wild.hide.feces});
    Ids pots;
    pots.add(garden.potting.orange_A, garden.potting.black);
    table.each_takes(pots, plants, {garden.potting._orange_A, garden.hide.potting});

    table.takes(cup.mug, plants, filled.mug.white._right);
    table.takes({filled.mug.white.left, filled.mug.white.hot_Left}, plants, filled.mug.white._left);
    table.takes(cup.tea, plants, filled.tea.white._right);
    table.takes({filled.tea.white.left, filled.tea.white.hot_Left}, plants, filled.tea.white._left);
    table.takes(cup.eastern, plants, filled.eastern);
    table.takes(cup.beer, plants, filled.beer._right);
    table.takes(filled.beer.left, plants, filled.beer._left);
    table.each_takes({cup.glass_Long, cup.glass_Wine, cup.glass_Juice, id.drink.bottle}, plants,
                     {filled.glass_Long, filled.glass_Wine, filled.glass_Juice, id.drink.hide.bottle});
}

// The sides in these names are the tile's own, and not the same on the floor and on a table.
void Drinks(Table& table) {
    constexpr auto& cup = id.drink.cup;
    constexpr auto& turned = id.drink.hide.cup;
    const Ids with_Handle(held.cup.mug, held.cup.tea, held.cup.beer),
        all_Round(held.cup.eastern, held.cup.glass_Long, held.cup.glass_Wine, held.cup.glass_Juice, held.bottle);
    table.lies(with_Handle, {turned.mug.white.left, turned.tea.white.left, turned.beer.left},
               {cup.mug.white.right, cup.tea.white.right, cup.beer.right});
    table.lies(all_Round, {cup.eastern.standard, cup.glass_Long, cup.glass_Wine, cup.glass_Juice, id.drink.bottle});
    table.lies(held.carton, id.drink.carton, id.drink.hide.carton);
    table.gives(held.cup.mug, {cup.mug.white.hot_Right, turned.mug.white.hot_Left});
    table.gives(held.cup.tea, {cup.tea.white.hot_Right, turned.tea.white.hot_Left});
    table.gives(held.cup.eastern, cup.eastern.hot);

    constexpr auto& small = id.home.furniture.small;
    static constexpr auto on = numbered<Teapoy_Combine_>();
    const auto& [milk, lemon_Tea] = on.carton.rectangle;
    const Ids teapoys(small.dine.one_Tone.teapoy, small.dine.two_Tone.teapoy),
        laid(small.hide.dine.one_Tone.teapoy, small.hide.dine.two_Tone.teapoy);
    // A laid teapoy has a group of ids of its own: `its` finds there what stands so far from the start of `on`.
    for (std::size_t i = 0; i < teapoys.size(); ++i) {
        const int teapoy = teapoys[i], first = laid[i * count_of<Teapoy_Combine_>];
        const auto its = [first](const auto&... groups) { return Ids(groups...) + first; };
        table.takes(teapoy, with_Handle, its(on.cup.mug.white.right, on.cup.tea.white.right, on.cup.beer.right),
                    its(on.cup.mug.white.left, on.cup.tea.white.left, on.cup.beer.left));
        table.takes(teapoy, all_Round,
                    its(on.cup.eastern.standard, on.cup.glass_Long, on.cup.glass_Wine, on.cup.glass_Juice, on.bottle));
        table.takes(teapoy, held.carton, its(milk.left, lemon_Tea.left), its(milk.right, lemon_Tea.right));
        table.gives(held.cup.mug, its(on.cup.mug.white.hot), teapoy);
        table.gives(held.cup.tea, its(on.cup.tea.white.hot), teapoy);
        table.gives(held.cup.eastern, its(on.cup.eastern.hot), teapoy);
    }
}

void Food(Table& table) {
    constexpr auto& farm = id.village;
    table.lies({held.carrot, held.daikon},
               {farm.carrot.small.place, farm.carrot.large.place, farm.daikon.small.place, farm.daikon.large.place},
               {farm.hide.carrot, farm.hide.daikon});

    constexpr auto& bun = id.easter.hot_Cross_Bun;
    constexpr auto& more_Bun = id.easter.hide.hot_Cross_Bun;
    table.lies(held.hot_Cross_Bun, more_Bun.single);
    table.each_takes(id.food.plate, held.hot_Cross_Bun, {bun._single, more_Bun._single});
    table.gives(held.hot_Cross_Bun, {bun._plural, more_Bun.plural, more_Bun._plural});

    constexpr auto& man = id.christmas.gingerbread_Man;
    constexpr auto& more_Man = id.christmas.hide.gingerbread_Man;
    constexpr auto& served = more_Man._single.plate;
    table.lies(held.gingerbread_Man, man.single);
    table.each_takes(id.food.plate, held.gingerbread_Man, {served.white, served.brown_B, served.black});
    table.gives(held.gingerbread_Man, {man._plural, more_Man.plural, more_Man._plural});
}

void Entrance(Table& table) {
    constexpr auto& hall = id.home.entrance;
    const Ids shoes(held.shoe), pairs(hall.shoe),
        rights = Ids::each<Left_Right_>(hall.hide.shoe, hall.hide.shoe.flip_Flop.red.right),
        lefts = Ids::each<Left_Right_>(hall.hide.shoe, hall.hide.shoe.flip_Flop.red.left);
    table.lies(shoes, rights, lefts);
    for (std::size_t i = 0; i < shoes.size(); ++i) table.takes({rights[i], lefts[i]}, shoes[i], pairs[i]);

    constexpr auto& frame = hall.umberlla.rack.frame;
    table.lies(held.umberlla, {hall.umberlla.close, hall.umberlla.open},
               {hall.hide.umberlla.close, hall.hide.umberlla.open});
    table.each_takes({frame.black, frame.grey, frame.brown_B_Light, frame.brown_B_Dark, hall.umberlla.rack.bucket},
                     held.umberlla.close, {frame._black, hall.hide.umberlla.rack});
}

void Lights(Table& table) {
    constexpr auto& torch = id.village.torch;
    constexpr auto& mirrored = id.village.hide.torch;
    table.lies(held.torch, Ids::each<Front_Right_>(torch, torch.yellow.front));
    table.gives(held.torch, Ids::each<Front_Right_>(torch, torch.yellow.right));
    table.gives(held.torch, Ids::each<Left_>(mirrored, mirrored.yellow));

    constexpr auto& candle = id.japanese._object.candle;
    constexpr auto& lamp = id.workshop.oil_Lamp;
    table.lies(held.candle, Ids::each<Candle__>(candle, candle.red.sss));
    table.lies(held.oil_Lamp, Ids::each<Oil_Lamp__>(lamp, lamp.brown_B.light.ss));
    for (const int lantern : {held.pumpkin_Lantern.on, held.pumpkin_Lantern.off})
        table.lies(lantern, id.halloween.pumpkin_Lantern.handheld, id.halloween.hide.pumpkin_Lantern.left.handheld);
}

void Tools_And_Toys(Table& table) {
    constexpr auto& home = id.home;
    constexpr auto& toy = id.shop.toy;
    table.lies(held.broom, home.kitchen.broom, home.kitchen.hide.broom);
    table.lies(held.watering_Can, home.garden.watering_Can, home.garden.hide.watering_Can);
    table.lies(held.plunger, home.toilet.plunger);
    table.lies(held.tv_Remote, home._object.tv_Remote);
    table.gives(held.tv_Remote, home._object.hide.television);
    table.lies(held.whistle, toy.whistle, toy.hide.whistle);
    table.lies({held.bottle_Bubble, held.light_Saber, held.laser_Gun},
               {toy.bottle_Bubble, toy.light_Saber, toy.laser_Gun});
    table.lies({held.kendama, held.japanese_Reign_Title},
               {id.japanese._object.kendama, id.japanese._object.reign_Title});

    constexpr auto& stand = id.stage.trumpet.stand;
    table.lies(held.trumpet, id.stage.trumpet.right, id.stage.hide.trumpet.left);
    table.each_takes({stand.column, stand.ball_Yellow, stand.rocket}, held.trumpet,
                     {stand._column, id.stage.hide.trumpet.stand});
}

// Under a tree all gifts count as this one.
constexpr int any_Gift = held.gift_Box.white.red;

void Gifts(Table& table) {
    constexpr auto& feast = id.christmas;
    constexpr auto& tree = feast.christmas_Tree;
    table.lies(held.gift_Box, feast.gift_Box.right.handheld, feast.hide.gift_Box.left.handheld);

    int with_Gifts = first_of(feast.hide.christmas_Tree);
    for (int fewer : Ids(tree.s.green_A, tree.s.green_B, tree.s.ice, tree.m.green_A, tree.m.green_B, tree.m.ice))
        for (int gifts = 0; gifts < count_of<Tree_Gift_>; ++gifts) {
            table.takes(fewer, any_Gift, with_Gifts);
            fewer = with_Gifts++;
        }
}

const Table& table() {
    static const Table made = [] {
        Table table;
        for (const auto rows : {Plants, Drinks, Food, Entrance, Lights, Tools_And_Toys, Gifts}) rows(table);
        return table;
    }();
    return made;
}

Table::Parts parts_of(int T) { return 0 <= T && T < id.number ? table().parts[T] : Table::Parts{}; }

// A kind of television by the remotes it has: 1 for the left one, 2 for the right.
constexpr auto& bare = id.home._object.television;
constexpr auto& with = id.home._object.hide.television;
constexpr int televisions[][4] = {
    {bare.standard, with.standard.tv_Remote.left, with.standard.tv_Remote.right, with.standard.tv_Remote.left__Right},
    {bare.hang, with.hang.tv_Remote.left, with.hang.tv_Remote.right, with.hang.tv_Remote.left__Right},
};
enum class Remote { comes, goes };

int Television(int T, int Column, Remote What) {
    if (Column != 0 && Column != 1) return id.empty;
    const int place = 1 << Column;
    for (const auto& forms : televisions)
        for (int remotes = 0; remotes < 4; ++remotes)
            if (forms[remotes] == T && static_cast<bool>(remotes & place) == (What == Remote::goes))
                return forms[remotes ^ place];
    return id.empty;
}

}  // namespace

int Converter__Change__Pick_Up__To::Handheld(int T, int Toggle) {
    if (in(id.christmas.hide.christmas_Tree, T))
        return MyBehaviour::Random__Range(held.gift_Box.white.red, held.gift_Box.pink.black + 1);
    const int item = parts_of(T).item;
    if (!in(held.pumpkin_Lantern, item)) return item;
    return Toggle == Constants::on ? held.pumpkin_Lantern.on : held.pumpkin_Lantern.off;
}

int Converter__Change__Pick_Up__Change::Tile(int T, int Column) {
    return in(with, T) ? Television(T, Column, Remote::goes) : parts_of(T).rest;
}

bool becomes_by_hand(int T, int Changed) {
    if (parts_of(T).rest == Changed) return true;
    for (const int column : {0, 1})
        for (const Remote what : {Remote::comes, Remote::goes})
            if (Television(T, column, what) == Changed) return true;
    const auto& all = table().combined;
    for (auto one = all.lower_bound({T, 0}); one != all.end() && one->first.first == T; ++one)
        if (one->second.right == Changed || one->second.left == Changed) return true;
    return false;
}

int Converter__Change__Pick_Down__To::Tile(int H, int Dir) { return in(held, H) ? table().lying[H].of(Dir) : id.empty; }

int Converter__Change__Pick_Down__Change::Tile(int T, int H, int Dir, int Column) {
    if (H == held.tv_Remote) return Television(T, Column, Remote::comes);
    const auto found = table().combined.find({T, in(held.gift_Box, H) ? any_Gift : H});
    return found == table().combined.end() ? id.empty : found->second.of(Dir);
}
