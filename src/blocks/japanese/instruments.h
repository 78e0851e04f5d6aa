/*
 * Tells from a tile's id what the parts of an instrument look like. Both types do it the same way:
 * the place of the id in its group indexes a constant table. The id must therefore belong to the
 * groups named in the type.
 */
#pragma once
#include "blocks/kinds.h"
#include "core/palette.h"
#include "world/tiles/ids.h"

// The parts of a taiko and of a temple block, for their tiles and for the screens where they are played.
struct Taiko {
    enum class Side { red, brown_B, black, soul } side;
    enum class Surface { orange, white, soul, red } surface;

    static constexpr auto& id = _Tile::id.japanese._object.taiko;
    static constexpr Taiko Of(int I) {
        // One row for each id, in the order of the ids. The check below notices a missing row but
        // not two that changed places.
        constexpr Taiko all[] = {
            {Side::red, Surface::orange},  {Side::red, Surface::white}, {Side::brown_B, Surface::white},
            {Side::black, Surface::white}, {Side::red, Surface::soul},  {Side::brown_B, Surface::soul},
            {Side::black, Surface::soul},  {Side::soul, Surface::red},
        };
        static_assert(std::size(all) == count_of<decltype(id)>);
        return all[place_in(id, I)];
    }
};

struct Temple_Block {
    Color base, block, bell;

    static constexpr auto& right = _Tile::id.japanese._object.temple_Block;
    static constexpr auto& left = _Tile::id.japanese._object.hide.temple_Block;
    static constexpr Temple_Block Of(int I) {
        using P = struct _Palette;
        // Shared by the first rows: the red base by four of them, the brass bell by five.
        constexpr Color red = P::_red._3_25, brass = P::_orange.b._2_25;
        constexpr Temple_Block all[] = {
            {red, P::_brown.b._0_25, brass},
            {red, P::_brown.b._2, brass},
            {red, P::_brown.b._4, brass},
            {red, P::_grey._75, brass},
            {P::_grey._80, P::_red._2_5, brass},
            {P::_red._2, P::_orange.b._2, P::_yellow._2},
            {P::_pink.a._2_25, P::_pink.a._0_75, P::_pink.a._1_5},
        };
        // Counted on the right group alone. The left one must keep the same length and order,
        // since both index this table.
        static_assert(std::size(all) == count_of<decltype(right)>);
        return all[place_in(right, left, I)];
    }
};
