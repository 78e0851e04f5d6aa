#include "blocks/christmas/lights.h"
#include "core/manager.h"
#include "world/grid/manager.h"

// The garland: it lies on a fireplace's mantel, turns its corners and hangs down both sides; elsewhere it runs level.
namespace {

using namespace rules;
constexpr auto& garland = id.christmas.fireplace_Decoration;
constexpr auto& surrounds = id.home.furniture.large.fireplace.surround;
constexpr auto greens = from(garland.grnA, garland.grnB4);

// clang-format off
constexpr struct { int last; Word word; } grasses[] = {
    {last_of(garland.grnA), "_GrnA_3"}, {last_of(garland.grnB3), "_GrnB_3"}, {last_of(garland.grnB4), "_GrnB_4"},
    {last_of(garland.red), "_Red"},     {last_of(garland.orgA), "_OrgA"},    {last_of(garland.orgB), "_OrgB"},
    {last_of(garland.yew), "_Yew"},     {last_of(garland.bluA), "_BluA"},    {last_of(garland.bluB), "_BluB"},
    {last_of(garland.ppl), "_Ppl"},     {last_of(garland.pnk), "_Pnk"},      {last_of(garland.wht), "_Wht"},
    {last_of(garland.blk), "_Blk"},
};

// On the three greens: red, yellow, blue, purple, pink and white.
constexpr Color dots[][3] = {
    {P::_red._3, P::_red._3, P::_red._3},
    {P::_yellow._3, P::_yellow._3, P::_yellow._3},
    {P::_blue.a._1, P::_blue.a._1, P::_blue.a._2},
    {P::_purple.b._2, P::_purple.b._2, P::_purple.b._2},
    {P::_pink.a._2, P::_pink.a._2, P::_pink.a._2},
    {P::white, P::white, P::white},
};
constexpr const char* flowers_On_Green[][3] = {
    {"_Red_2_Red_3", "_Red_2_Red_3", "_Red_3_Red_3"},
    {"_Yew_3_OrgB_3_Yew_3", "_Yew_3_OrgB_3_Yew_3", "_Yew_3_OrgB_3_Yew_3"},
    {"_BluA_1_BluA_1", "_BluA_1_BluA_1", "_BluB_2_BluB_2"},
    {"_Ppl_1_Ppl", "_Ppl_1_Ppl", "_Ppl_2_Ppl"},
    {"_Pnk_1_Pnk_2_Pnk_1", "_Pnk_1_Pnk_2_Pnk_2", "_Pnk_2_Pnk_3_Pnk_2"},
    {"_Wht_Yew_Wht", "_Wht_Yew_Wht", "_Wht_Yew_Wht"},
};
// On the other colours, a line for each.
constexpr const char* flowers[] = {
    nullptr, "_OrgA_OrgA", "_GrnA_GrnA",
    nullptr, "_OrgB_OrgB",
    nullptr, "_Red_2_Red_2",
    "_Yew_3_Yew_3", "_OrgB_OrgB", "_GrnA_GrnA", "_Wht_Yew_Wht",
    "_BluA_1_BluA_1", "_Yew_1_OrgB_2_Yew_1", "_Wht_Gry_15_Wht",
    "_BluB_2_BluB_2", "_BluA_2_BluA_2", "_Yew_1_OrgB_2_Yew_1", "_GrnA_GrnA", "_Wht_Gry_15_Wht",
    nullptr, "_Ppl_1_Ppl", "_Pnk_1_Pnk_2_Pnk_2",
    "_Pnk_1_Pnk_2", "_Wht_Gry_15_Wht",
    "_Wht_Gry_15",
    nullptr, "_Red_3_Red_3", "_GrnB_GrnB", "_BluB_3_BluB_3", "_Ppl_2_Ppl", "_Pnk_2_Pnk_3_Pnk_2", "_Wht_Gry_15_Wht",
};
static_assert(std::ssize(flowers) == last_of(garland) - greens.last);
constexpr Color yellow_Bulb[] = {P::_yellow._4, P::_yellow._1}, green_Bulb[] = {P::_green.a._4, P::_green.light};

// What each of the greens comes with: dots or flowers of a colour, and perhaps lights, whose bulbs are unlit or lit.
enum Hue { red, yellow, blue, purple, pink, white };
enum Shape { bare, dot, flower };
constexpr struct { Hue hue; Shape shape; const Color* bulb = nullptr; } on_Green[] = {
    {red, bare},
    {red, dot}, {red, flower},
    {red, dot, yellow_Bulb}, {red, dot, green_Bulb}, {red, flower, yellow_Bulb}, {red, flower, green_Bulb},
    {yellow, dot}, {yellow, flower},
    {yellow, dot, yellow_Bulb}, {yellow, dot, green_Bulb}, {yellow, flower, yellow_Bulb}, {yellow, flower, green_Bulb},
    {blue, dot}, {blue, flower}, {purple, dot}, {purple, flower}, {pink, dot}, {pink, flower}, {white, dot},
    {white, flower},
};
static_assert(std::size(on_Green) == count_of<decltype(garland.grnA)>);
// clang-format on

int grass_of(int kind) {
    if (!in(garland, kind)) return -1;
    int grass = 0;
    while (kind > grasses[grass].last) ++grass;
    return grass;
}

// What is laid on the garland.
struct Trim {
    const Color* dot = nullptr;
    const char* flower = nullptr;
    const Color* bulb = nullptr;
};

Trim trim_of(int kind) {
    if (kind > greens.last) return {.flower = flowers[kind - greens.last - 1]};
    const auto [green, place] = digits<std::size(on_Green)>(place_in(garland, kind));
    const auto& [hue, shape, bulb] = on_Green[place];
    return {.dot = shape == dot ? &dots[hue][green] : nullptr,
            .flower = shape == flower ? flowers_On_Green[hue][green] : nullptr,
            .bulb = bulb};
}

// The cells around a piece, in steps to the right and up. A side is -1 or 1.
struct Layout {
    Block__Drawing& b;

    bool same(int x, int y) const { return grass_of(b.Cell(x, y)) == grass_of(b.t.id); }
    bool empty(int x, int y) const { return b.Cell(x, y) == id.empty; }
    bool surround(int x, int y) const {
        return in(surrounds, mag->tile->Origin_Id(mag->tile->Loop(b.t.x + x), b.t.y + y, b.t.d));
    }
    auto origin(int x, int y) const { return mag->tile->Origin(mag->tile->Loop(b.t.x + x), b.t.y + y, b.t.d); }

    // Not into a piece that hangs beside the next fireplace.
    bool runs_on(int side) const { return same(side, 0) && (surround(side, -1) || !surround(2 * side, 0)); }
    bool turns_down(int side) const {
        return empty(side, 0) && same(side, -1) && !surround(2 * side, -1) && !surround(side, -2);
    }

    void Level(bool left, bool right) const {
        b._Strings_Add("_Hor");
        b._Strings_Add(Direction_Horizontal(left, right));
    }

    void On_Mantel() const {
        const bool left_End = origin(0, -1).x == b.t.x;
        Level(left_End ? runs_on(-1) : same(-1, 0), left_End ? same(1, 0) : runs_on(1));
        if (turns_down(left_End ? -1 : 1)) b._Strings_Add(left_End ? Word("_Joint_Left") : Word("_Joint_Right"));
    }

    // Does the same garland hang on this side of a fireplace also so far above this piece?
    bool hangs(int wall, int above) const { return same(0, above) && surround(wall, above) && !surround(-wall, above); }
    bool reaches_floor() const {
        return b.t.y == 0 ||
               (!same(0, -1) && Tile__Manager::Term__Collider__Border__Top(mag->tile->colliders(b.t.x, b.t.y - 1)));
    }

    //     ,~~~~,    the end of what lies on the mantel turns down, in the empty cell beside it
    //     T####T    Top:    joined to that (Joint), or to a B of the fireplace that stands on this one (Chain)
    //     B####B    Bottom: joined to the floor, or to a T of the fireplace below (Joint)
    //
    // The last word says whether T and B are joined to each other: Top and Bottom, or else Single.
    void Hanging(int wall) const {
        const bool above = hangs(wall, 1), below = hangs(wall, -1);
        const bool upper = b.t.y > 0 && origin(wall, 0).y == b.t.y;
        b._Strings_Add(wall > 0 ? Word("_Ver_Left") : Word("_Ver_Right"));
        if (upper) {
            const bool from_Mantel = empty(0, 1) && same(wall, 1), below_Lies = surround(0, -2);
            b._Strings_Add("_Top");
            if (from_Mantel) b._Strings_Add("_Joint");
            if (above) b._Strings_Add("_Chain");
            b._Strings_Add(below && !below_Lies ? Word("_Top") : Word("_Single"));
        } else {
            b._Strings_Add("_Bottom");
            if (below || reaches_floor()) b._Strings_Add("_Joint");
            b._Strings_Add(above ? Word("_Bottom") : Word("_Single"));
        }
    }

    void Add() const {
        if (b.t.icon) return Level(false, false);
        if (surround(0, -1)) return On_Mantel();
        const bool left = surround(-1, 0), right = surround(1, 0);
        if (left == right) return Level(runs_on(-1), runs_on(1));
        Hanging(right ? 1 : -1);
    }
};

void Garland(Block__Drawing& b) {
    const Trim trim = trim_of(b.t.id);
    const Name root = "Tile_Christmas_Fireplace_Decoration";
    b.Sprite__Setup(trim.bulb ? 3 : trim.dot || trim.flower ? 2 : 1, root + "_Grass" + grasses[grass_of(b.t.id)].word);
    if (trim.flower) b._Set_Sprite_Name((root + "_Flower").join(trim.flower), 1);
    if (trim.dot) {
        b._Set_Sprite_Name(root + "_Dot", 1);
        b._Sprite_Color(*trim.dot, 1);
    }
    if (trim.bulb) {
        const auto look = Fairy_Lights::now(b);
        b._Set_Sprite_Name(root + "_Light", 2);
        b._Sprite_Color(trim.bulb[look == Fairy_Lights::on || look == Fairy_Lights::first], 2);
    }
    Layout{b}.Add();
    for (int i = 0; i < b.t.number; ++i) {
        b._Sprite_Size(28, 28, i);  // a corner is turned in the empty cell beside it
        if (b.t.icon) b.Move({0, 5}, i);
    }
}

constexpr auto& green = garland.grnA;
constexpr Rule table[] = {
    {garland, painter(Garland)},
    {{every(greens, green, green.red._dot), every(greens, green, green.red._flower),
      every(greens, green, green.yew._dot), every(greens, green, green.yew._flower)},
     Fairy_Lights::blinks},
};

}  // namespace

Theme Christmas_Garland() { return {table}; }
