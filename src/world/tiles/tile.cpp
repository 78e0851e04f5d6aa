/*
 * Defines the catalogue's static data and the table of menu pages. Each row comes from page(),
 * which turns groups of ids into the bounds start, end and all; its shorter forms fill in what a
 * row leaves out and pass on to the longest. Term_Slot_Type_All compares an id with start and all,
 * so a page stands for one unbroken run of ids.
 */
#include "world/tiles/ids.h"

// The object hides the type of the same name, so the type by itself now takes the word struct; in
// front of :: it is found without.
struct _Tile _Tile;

std::vector<struct _Tile::Tiles> _Tile::tiles;
struct _Tile::Toggle _Tile::toggle;

namespace {

constexpr auto& id = _Tile::id;

// A page of the menu. What menus never offer stands in a group "hide" at its end.
template <class First, class Last>
constexpr struct _Tile::Slot_Types page(int icon, const First& first, const Last& last) {
    const int start = first_of(first), all = last_of(last);
    int end = all;
    // Takes the hidden tail off what menus offer. With ids 100 to 139 and a hide that begins at
    // 130, end becomes 129 while all stays 139. Only a hide directly in last is seen, one in first
    // or deeper down changes nothing.
    if constexpr (requires { last.hide; }) end = first_of(last.hide) - 1;
    return {icon, {start, end, {}}, all};
}
template <class Group>
constexpr struct _Tile::Slot_Types page(int icon, const Group& group) {
    return page(icon, group, group);
}
// Without an icon of its own a page shows the first id of its group.
template <class Group>
constexpr struct _Tile::Slot_Types page(const Group& group) {
    return page(first_of(group), group, group);
}

}  // namespace

// The rows follow the fields of Slot_Type, whose numbers index this table, so a new page goes to
// the same place in both. An icon need not be among the entries offered: that of the restaurant
// comes from its hide group.
struct _Tile::Slot_Types _Tile::slot_Types[] = {
    page(id.nature.element),
    page(id.nature._object),
    page(id.nature.animal),
    page(id.village.brick.standard.top.middle.brown_B._3, id.village),
    page(id.home.frame.brown_B._2.horizontal.plane, id.home.frame),
    page(id.home.wallpaper),
    page(id.home.door.standard.a.brown_B_Light, id.home.door),
    page(id.home.window.glass.white.plane, id.home.window),
    page(id.home.curtain.red._3.open.full, id.home.curtain),
    page(id.home.furniture.small.dine.two_Tone.table.standard.foot_3_Inside.white.black, id.home.furniture.small),
    page(id.home.furniture.large.bed.brown_B_2.pink_A.front, id.home.furniture.large),
    page(id.home._object.clock.standard.circle_Size_1.white.red, id.home._object),
    page(id.home.kitchen),
    page(id.home.toilet),
    page(id.home.entrance.umberlla.open.right.red, id.home.entrance),
    page(id.home.garden.mailbox.right.white.red, id.home.garden),
    page(id.home.other),
    page(id.park.bench.standard.a.brown_B_Light, id.park),
    page(id.street),
    page(id.vehicle),
    page(id.school.table.brown_B.a, id.school),
    page(id.restaurant.hide.menu_Outdoor.brown_B_Middle._color.left, id.restaurant),
    page(id.food.turkey, id.food),
    page(id.drink.cup.mug.white.hot_Right, id.drink),
    page(id.shop.toy),
    page(id.shop.table_Game),
    page(id.office.calculator.grey, id.office),
    page(id.workshop),
    page(id.factory),
    page(id.stage),
    page(id.beach.sand_Castle.right.middle.stick.skin.flag.red._1, id.beach),
    page(id.easter.egg.combine.pink, id.easter),
    page(id.halloween.pumpkin_Lantern.large.right, id.halloween),
    page(id.christmas.snowman.right.hat.top.black.scarf.red, id.christmas),
    page(id.japanese.frame.roof.tile.standard.black.plane, id.japanese.frame),
    page(id.japanese._object),
    page(id.candy_Land.ice_Cream.pink_B, id.candy_Land),
    page(id.fantasy.treasure_Box.silver.red, id.fantasy),
    page(id.digital),
    page(id.other),
    page(id.tourist_Train),
    page(id.special),
    page(id.block),
    page(id.color.square._16.red._3, id.color.square._16),
    page(id.color.rect.left._8_16.red._3, id.color.square._14, id.color.rect),  // with the smaller squares
    page(id.color.slope._1.bottom_Left.red._3, id.color.slope),
    page(id.color.circle._1.red._3, id.color.circle, id.color.rounded_Corner),
    page(id.transparent),
    page(id.text.symbol.red.heart, id.text.symbol),
    page(id.text.number),
    page(id.text.english),
    page(id.text.japanese),
    page(id.text.string_.common.standard.bold.black.size_3, id.text.string_.common),
    page(id.text.string_.chinese.standard.bold.black.size_3, id.text.string_.chinese),
};

// Files name a tile by its path, but peers by its number: tests/world/tiles/ids_test.cpp tells when those have moved.
