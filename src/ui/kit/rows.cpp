/*
 * Builds rows of icon and text once and then refills them, hiding those that are not needed.
 * Roots, icons and labels grow together in Row, so one index means the same row in all three.
 */
#include "ui/kit/rows.h"

void UI__Menu__Rows::Row(Place_ place) {
    const Obj row = object(obj, {.x = sided(place.x), .y = place.y});
    roots.push_back(row);
    // The width is part of the sprite's name, as in UI_Fill_120x19 for 120; 0 leaves the strip
    // out.
    if (place.row) sprite(row, "UI_Fill_" + std::to_string(place.row) + "x19", {.depth = 3, .color = row_Color});
    icon__Sprites.push_back(sprite(row, "", {.x = sided(place.icon), .depth = 5}));
    const Label text = label(row, "", {.depth = 5, .color = ink, .width = place.text_Width});
    Label_Language_Pivot(text, -1, place.text);
    text__Labels.push_back(text);
}

void UI__Menu__Rows::Rows(Place_ place, int number, float interval) {
    // Starts half the total height above the given y: 4 rows at interval 20 stand at +30, +10, -10
    // and -30.
    place.y += interval * (number - 1) / 2.f;
    for (int i = 0; i < number; ++i, place.y -= interval) Row(place);
}

void UI__Menu__Rows::Set__(int I, std::string_view Spr_Name, std::string_view Text) {
    icon__Sprites[I].name(Spr_Name);
    Language_Set(text__Labels[I], Text);
}

void UI__Menu__Rows::Column(int V) {
    for (int i = 0; const Obj row : roots) row.active(i++ < V);
}

// Entries beyond the last row are dropped, since Set__ does not check its index. Rows left over
// are hidden but keep their old content.
void UI__Menu__Rows::Entries(std::span<const Menu_Entry> entries) {
    Column(entries.size());
    for (int i = 0; const Menu_Entry& entry : entries.first(std::min(entries.size(), roots.size())))
        Set__(i++, entry.sprite_Name, entry.text);
}
