/*
 * Gives the order in which the cells of a head row are read, for whatever kind of row is passed
 * in. The overload for a whole head calls those for its pivots and hairs, and each call takes the
 * next cells, so moving one shifts what is read after it.
 */
#pragma once
#include "character/dressing/head.h"
#include "data/dressing/loader.h"

inline constexpr Sold_Table sold_heads{_Dressing::_type.head, {"Dressing/Database__Dressing__Head", 5, 48, 1}};

void columns(auto& row, Head_Pivot& at) {
    row(at.upper.y, at.hair.y, at.hat.y);
    row(at.face.x.standard, at.face.x.side, at.face.x.front);
    row(at.eyes.x.standard_Interval, at.eyes.x.side, at.eyes.y);
    row(at.nose.y, at.lower.y);
}

void columns(auto& row, Dressing_Head::Hairs& hair) {
    row(hair.sprite_Name);
    /* The cell "_" gives an empty name, which also turns this hair off. */
    hair.enable = !hair.sprite_Name.empty();
}

void columns(auto& row, Dressing_Head::Hair_Set& set) {
    for (auto* hair : {&set.upper, &set.lower, &set.back}) columns(row, *hair);
    row.flags(set.names);
}

void columns(auto& row, Dressing_Head& head) {
    static constexpr std::string_view types[] = {"Standard", "Slim"};
    auto& [skull, mouth, hair] = head.sprite;
    columns(row, head.pivot);
    row(skull.sprite_Name);
    row.word(skull.type, types);
    row.flags(skull.skips);
    row.flags(skull.names);
    row(mouth.sprite_Name);

    columns(row, hair.standard);
    /* Twelve cells follow this flag, six of them the inner flag and its five numbers. They are
       skipped together when it is off, so `hair.back` starts at the same column either way. */
    if (row.flagged(hair.cover.change, 12)) {
        auto& at = hair.cover.pivot;
        if (row.flagged(at.change, 5)) row(at.upper.y, at.hair.y, at.hat.y, at.eyes.y, at.nose.y);
        columns(row, hair.cover);
    }
    columns(row, hair.back);
    row.flags(hair.back.names);
}
