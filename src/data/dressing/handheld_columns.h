#pragma once
#include "character/dressing/handheld_sets.h"
#include "data/dressing/loader.h"

inline constexpr Sold_Table sold_things{.type = _Dressing::_type.handheld,
                                        .form = {"Dressing/Handheld/Database__Dressing__Handheld", 4, 79, 4},
                                        .tabs = true};

void columns(auto& row, Handhelds& item) {
    static constexpr std::string_view depths[] = {"Back", "Front"}, fonts[] = {"Bitmap", "Dynamic"};
    auto& [icon, sprite, actions, pivot, state] = item;
    row(icon.sprite_Name, icon.size, icon.angle, icon.scale);
    bool captioned = !icon.text.string_.empty(), shines = sprite.trilinear.position != Vec2{};
    if (row.filled(captioned, 2)) {
        row(icon.text.string_);
        row.word(icon.text.font_Type, fonts);
    }
    row(sprite.sprite_Name, sprite.size, sprite.depth_Custom);
    if (row.filled(shines, 3)) {
        row(sprite.trilinear.position);
        row.word(sprite.trilinear.depth, depths);
    }
    for (std::size_t action = 0; action < actions.size(); ++action) {
        bool can = actions[action];
        row(can);
        actions[action] = can;
    }
    row(pivot.position);
    row.word(state.common, common_set_words);
    row.word(state.plus, plus_set_words);
}

// Where the things of a set lie in the hand: a place for each way in which everything is held,
inline constexpr Table_Form common_places_form{"Dressing/Handheld/Database__Dressing__Handheld__State__Common", 5, 150,
                                               2};

void columns(auto& row, Handheld_Place& place) { row(place.position, place.angle, place.scale); }
void columns(auto& row, Common_Places& places) {
    for (Handheld_Place& place : places) columns(row, place);
}

// and one for each action of their own, after a cell that nobody reads.
inline constexpr Table_Form plus_places_form{"Dressing/Handheld/Database__Dressing__Handheld__State__Plus", 3, 57, 2};

void columns(auto& row, Plus_Places& places) {
    for (Handheld_Place& place : places) {
        row.skip();
        columns(row, place);
    }
}
