// Many tiles have a mirrored twin that no menu offers. Which of the two is placed follows from how the player faces.
#include <map>

#include "core/base_strings.h"
#include "core/manager.h"
#include "player/manager.h"
#include "world/edit/converter.h"
#include "world/tiles/ids.h"

namespace {

// Two paths; a star stands for the same steps in both.
struct Pair {
    std::string_view offered, twin;
};

// clang-format off
constexpr Pair facing_right[] = {
    {"nature._object.vine.*.left", "nature._object.hide.vine.*.right"},
    {"home.curtain.*.close.left", "home.curtain.hide.*.close.right"},
    {"drink.carton.rectangle.*.left", "drink.hide.carton.rectangle.*.right"},
    {"workshop.ladder.rope.left", "workshop.hide.ladder.rope.right"},
    {"workshop.rope.left", "workshop.hide.rope.right"},
    {"workshop._pole.chain.left.*", "workshop.hide._pole.chain.right.*"},
    {"workshop._pole.pole.left.*", "workshop.hide._pole.pole.right.*"},
    {"stage.piano.*.right", "stage.hide.piano.*.left"},  // its keys turn towards the player
    {"japanese.frame.jinja.*.left", "japanese.frame.hide.jinja.*.right"},
};

constexpr Pair facing_left[] = {
    {"nature._object.starfish.right.*", "nature._object.hide.starfish.left.*"},
    {"nature._object.seashell.right.*", "nature._object.hide.seashell.left.*"},
    {"village.*.right", "village.hide.*.left"},
    {"home.furniture.small.dine.*.right", "home.furniture.small.hide.dine.*.left"},
    {"home.furniture.large.bed.*.right", "home.furniture.large.hide.bed.*.left"},
    {"home._object.roll_Paper.right", "home._object.hide.roll_Paper.left"},
    {"home.kitchen.broom.right.*", "home.kitchen.hide.broom.left.*"},
    {"home.toilet.*.right", "home.toilet.hide.*.left"},
    {"home.entrance.hide.shoe.*.right", "home.entrance.hide.shoe.*.left"},  // a single one, from the dropper
    {"home.entrance.umberlla.close.right.*", "home.entrance.hide.umberlla.close.left.*"},
    {"home.entrance.umberlla.open.right.*", "home.entrance.hide.umberlla.open.left.*"},
    {"home.garden.mailbox.right.*", "home.garden.hide.mailbox.left.*"},
    {"home.garden.watering_Can.right.*", "home.garden.hide.watering_Can.left.*"},
    {"street.railing.right", "street.hide.railing.left"},
    {"street.japanese.tobidashikun.*_Right", "street.hide.japanese.tobidashikun.*_Left"},
    {"school.chair.*.right", "school.hide.chair.*.left"},
    {"restaurant.*.right", "restaurant.hide.*.left"},
    {"food.*", "food.hide.*"},
    {"drink.cup.*.right", "drink.hide.cup.*.left"},
    {"drink.cup.*.hot_Right", "drink.hide.cup.*.hot_Left"},
    {"shop.toy.rocking_Horse.right.*", "shop.toy.hide.rocking_Horse.left.*"},
    {"shop.toy.whistle.right.*", "shop.toy.hide.whistle.left.*"},
    {"office.chair.*.right", "office.hide.chair.*.left"},
    {"workshop.ladder.standard.side.right.*", "workshop.hide.ladder.standard.side.left.*"},
    {"factory.bulb.*.right", "factory.hide.bulb.*.left"},
    {"stage.trumpet.right.*", "stage.hide.trumpet.left.*"},
    {"beach.sand_Castle.right.*", "beach.hide.sand_Castle.left.*"},
    {"beach.sand_Toy.bucket_Shovel.right.*", "beach.hide.sand_Toy.bucket_Shovel.left.*"},
    {"beach.sand_Toy.shovel.right.*", "beach.hide.sand_Toy.shovel.left.*"},
    {"beach.chair.*.right", "beach.hide.chair.*.left"},
    {"easter.basket.right", "easter.hide.basket.left"},
    {"halloween.pumpkin_Lantern.*.right", "halloween.hide.pumpkin_Lantern.left.*"},
    {"halloween.skull.right", "halloween.hide.skull.left"},
    {"halloween.spider_Web.right", "halloween.hide.spider_Web.left"},
    {"halloween.coffin.horizontal.right.*", "halloween.hide.coffin.horizontal.left.*"},
    {"christmas.snowman.right.*", "christmas.hide.snowman.left.*"},
    {"christmas.sock.right.*", "christmas.hide.sock.left.*"},
    {"christmas.gift_Box.right.*", "christmas.hide.gift_Box.left.*"},
    {"christmas.hang.ball._2.right.*", "christmas.hide._hang.ball._2.left.*"},
    {"christmas.hang.candy._2.right.*", "christmas.hide._hang.candy._2.left.*"},
    {"christmas.hang.stick._1.right.*", "christmas.hide._hang.stick._1.left.*"},
    {"christmas.hang.stick._2.right.*", "christmas.hide._hang.stick._2.left.*"},
    {"christmas.hang.snow._2.right.*", "christmas.hide._hang.snow._2.left.*"},
    {"christmas.hang.star._2.right.*", "christmas.hide._hang.star._2.left.*"},
    {"christmas.hang.heart._2.right.*", "christmas.hide._hang.heart._2.left.*"},
    {"christmas.hang.pine_Cone._2.right.*", "christmas.hide._hang.pine_Cone._2.left.*"},
    {"japanese.frame.castle_Golden_Carp.right", "japanese.frame.hide.castle_Golden_Carp.left"},
    {"japanese._object.temple_Block.*.right", "japanese._object.hide.temple_Block.*.left"},
    {"japanese._object.flag_Carp.*.right", "japanese._object.hide.flag_Carp.*.left"},
    {"other.barber_Roller.right", "other.hide.barber_Roller.left"},
};
// clang-format on

// By id; 0: it stays as it is.
struct Turns {
    std::uint16_t right, left, offered;
};
std::vector<Turns> turns;

// A path as the catalogue spells it, parted at its star.
struct Pattern {
    std::string head, tail;

    explicit Pattern(std::string_view path) : head(path) {
        Strings::String_Replace(head, ".", "__");
        const auto star = head.find('*');
        if (star == head.npos) return;
        tail = head.substr(star + 1);
        head.resize(star);
    }
};

using Names = std::map<std::string_view, std::uint16_t>;

void Join(const Names& names, const Pair& pair, std::uint16_t Turns::*facing) {
    const Pattern offered(pair.offered), twin(pair.twin);
    for (auto one = names.lower_bound(twin.head); one != names.end() && one->first.starts_with(twin.head); ++one) {
        std::string_view steps = one->first.substr(twin.head.size());
        if (!steps.ends_with(twin.tail)) continue;
        steps.remove_suffix(twin.tail.size());
        const auto partner = names.find(offered.head + std::string(steps) + offered.tail);
        if (partner == names.end()) continue;
        turns[partner->second].*facing = one->second;
        turns[one->second].offered = partner->second;
    }
}

int Turned(int I, std::uint16_t Turns::*way) {
    return 0 <= I && I < std::ssize(turns) && turns[I].*way ? turns[I].*way : I;
}

}  // namespace

void Converter__Tile__Direction::Init() {
    if (!turns.empty() || _Tile.tiles.empty()) return;
    turns.resize(_Tile::id.number);
    Names names;
    for (const auto& type : _Tile::slot_Types)
        if (type.all > type.slot.end)
            for (int id = type.slot.start; id <= type.all; ++id) names[_Tile.tiles[id].data_Name] = id;
    for (const Pair& pair : facing_right) Join(names, pair, &Turns::right);
    for (const Pair& pair : facing_left) Join(names, pair, &Turns::left);
}

int Converter__Tile__Direction::Change(int I) {
    const int facing = mag->player->phy.direction;
    if (facing == Constants::right) return Turned(I, &Turns::right);
    return facing == Constants::left ? Turned(I, &Turns::left) : I;
}

int Converter__Tile__Direction::Dropper(int I) { return Turned(I, &Turns::offered); }
