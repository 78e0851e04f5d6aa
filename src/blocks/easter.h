#pragma once
#include "blocks/kinds.h"
#include "core/name.h"
#include "core/palette.h"
#include "world/tiles/ids.h"

// An Easter egg's pattern and colours, for its tile and wherever else its shell is shown.
struct Easter_Egg {
    using P = struct _Palette;
    static constexpr auto& ids = _Tile::id.easter.egg;

    static constexpr Word pattern(int id) {
        if (in(ids.combine, id)) return "_Combine";
        if (in(ids.speckle, id)) return "_Speckle";
        if (in(ids.flower, id)) return "_Flower";
        return in(ids.wave, id) ? Word("_Wave") : Word("_Origin");
    }

    // clang-format off
    // The shell and its pattern, in the order of the ids.
    static constexpr Color colors[][2] = {
        {P::_grey._20, P::white},  // origin
        {P::_skin._4, P::skin},
        {P::white, P::_red._1_25},  // combine
        {P::white, P::_orange.b._1_75},
        {P::white, P::_green.a._2},
        {P::white, P::_green.b._1_75},
        {P::white, P::_blue.a._1},
        {P::white, P::_blue.b._1},
        {P::white, P::_purple.b._0_5},
        {P::white, P::_pink.a._0_5},
        {P::white, P::_red._1},  // speckle.white
        {P::white, P::_orange.b._1_5},
        {P::white, P::_yellow._3_25},
        {P::white, P::_green._light._1_5},
        {P::white, P::_green.b._1_5},
        {P::white, P::_blue._light._1_5},
        {P::white, P::_blue.a._0_75},
        {P::white, P::_blue.b._0_75},
        {P::white, P::_purple.b._0_75},
        {P::white, P::_pink.a._0_75},
        {P::white, P::_brown.b._0_5},
        {P::_red._2, P::white},  // speckle._color
        {P::_orange.b._2, P::white},
        {P::_green.a._2, P::white},
        {P::_green.b._2_25, P::white},
        {P::_blue.a._1, P::white},
        {P::_blue.b._1_5, P::white},
        {P::_purple.b._0_5, P::white},
        {P::_pink.a._0_25, P::white},
        {P::_red._2, P::white},  // flower
        {P::_orange.b._2, P::white},
        {P::_green.a._2, P::white},
        {P::_green.b._2_25, P::white},
        {P::_blue.a._1, P::white},
        {P::_blue.b._1_5, P::white},
        {P::_purple.b._0_5, P::white},
        {P::_pink.a._0_25, P::white},
        {P::red, P::_orange.a._2_5},  // wave
        {P::_orange.a._3, P::_orange.b._3},
        {P::_orange.b._2_75, P::_yellow._3_5},
        {P::_green.b._3, P::_green.a._2_75},
        {P::_blue.b._2_25, P::_blue.a._2},
        {P::_purple.a._2_25, P::_purple.b._1_5},
        {P::_pink.b._2, P::_pink.a._0_75},
        {P::_red._3_25, P::_red._2_25},  // _color
        {P::_orange.a._3_25, P::_orange.a._2_5},
        {P::_orange.b._3_5, P::_orange.b._2_75},
        {P::_yellow._3_5, P::_yellow._3},
        {P::_green.a._3_5, P::_green.a._2_75},
        {P::_green.b._3_5, P::_green.b._2_75},
        {P::_blue.a._2_5, P::_blue.a._1_5},
        {P::_blue.b._2_75, P::_blue.b._2},
        {P::_purple.b._2, P::_purple.b._1_25},
        {P::_pink.a._1_75, P::_pink.a._1},
        {P::_brown.b._3_5, P::_brown.b._2_5},
        {P::_orange.b._2_25, P::_yellow._3},
    };
    // clang-format on
};
