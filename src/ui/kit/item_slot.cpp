/*
 * Draws tiles as small pictures and builds the catalogue slots that hold them. Tile_Icon::Show
 * clears its view, lets mag->block->Slot fill it, then corrects it: signs get their letter, other
 * tiles of one cell go through Fit, and the style's alpha comes last. A slot builds its cursor,
 * corner signs and price tag once, all hidden, and its Show only switches them.
 */
#include "ui/kit/item_slot.h"

#include <algorithm>
#include <cmath>

#include "blocks/drawing/manager.h"
#include "blocks/text.h"
#include "core/base_language.h"
#include "core/manager.h"
#include "engine/branch.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"

namespace {

void Sign(int I, const Tile__Prefab& view, const Tile_Icon::Style& style) {
    const Label text = view.string_Label;
    constexpr float scales[] = {0.26f, 0.33f, 0.4f, 0.47f};  // the small ones could not be read at their true size
    constexpr Vec2 offsets[] = {{0, -1}, {0, -1}, {0, 1}, {1, 0}, {-1, 0}};  // of the common font, by its turn
    const Text_Sign sign = Text_Sign::of(I);
    text.obj.scale(sign.scale(scales[sign.size]));
    // The turn moves the text by one unit at most; a Chinese sign stays at the base place.
    text.obj.at(Vec2{8, -8} + (sign.chinese ? Vec2{} : offsets[sign.turn]));
    text.text(style.letter.empty() ? sign.sample() : plain(style.letter));
    text.alpha(style.alpha);
}

// A thing that stands free in its cell is enlarged, the smaller the more: a mug is no speck, and yet smaller than a
// barrel.
// In sixths, at which a unit is whole pixels.
void Fit(Obj view) {
    constexpr float cell = _Tile::pixel_Size, room = 12;
    const Extent seen = painted(view);
    // A picture that reaches a side of the cell, or ends more than half a unit above its bottom,
    // does not stand free and keeps the scale and place of its slot.
    if (seen.low.x <= 0 || seen.high.x >= cell || seen.low.y > 0.5f - cell) return;
    const float size = std::max(seen.size().x, seen.size().y);
    // Before rounding, the longer side comes out as 12 times the cube root of its share of the
    // cell. A thing an eighth of the cell in size is drawn 6 large, and one that nearly fills the
    // cell almost 12. Rounding then takes the scale to the nearest sixth.
    const float scale = std::round(6 * room / size * std::cbrt(size / cell)) / 6;
    view.scale({scale, scale});
    // Brings the middle of the painted part to the parent's origin. This and the scale replace
    // what Show had set from the tile's slot.
    view.at(seen.middle() * -scale);
}

}  // namespace

Tile_Icon Tile_Icon::Build(Obj parent, int Depth_Start) {
    const auto& depth = _Sprite.depth.menu.tile;
    const Obj root = object(parent);
    return {root, Tile__Instantiate(root, Layer::ui, Depth_Start, depth.tiles, depth.tile_String)};
}

void Tile_Icon::Show(int I, const Style& style) const {
    const auto& kind = _Tile.tiles[I];
    view.obj.at(kind.slot.position);
    view.obj.scale({kind.slot.scale, kind.slot.scale});
    // The view is reused for one tile after another, so the parts of the last one are switched off
    // before Slot fills it.
    for (const Sprite one : view.all) one.obj.active(false);
    view.string_Label.obj.active(false);
    mag->block->Slot(I, view);
    // Signs are asked for first, so one that takes a single cell is not enlarged by Fit.
    if (kind.type == _Tile::type._string) Sign(I, view, style);
    else if (kind.size.width == 1 && kind.size.height == 1) Fit(view.obj);
    // The style's alpha is multiplied in, so a part that is translucent by itself stays fainter
    // than the rest: 0.5 at a style of 0.5 gives 0.25.
    for (const Sprite one : view.all)
        if (one.obj.active()) one.alpha(one.alpha() * style.alpha);
}

UI__Item_Slot UI__Item_Slot::Build(Obj parent, Vec2 At) {
    const auto& depth = _Sprite.depth.menu;
    UI__Item_Slot slot;
    slot.obj = object(parent, {.x = At.x, .y = At.y});
    collider(slot.obj, {interval, 22});
    sprite(slot.obj, "UI_Menu_Slot", {.depth = depth.tile.start});
    slot.content = object(slot.obj);
    slot.cursor = sprite(slot.obj, "UI_Cursor_18x18", {.depth = depth.dressing.cursor, .hidden = true}).obj;
    // The signs made here share one x and differ in height. The mark and the lock are only half a
    // unit apart, so they would cover each other if Show lit both.
    const auto corner = [&](const char* name, float y) {
        return sprite(slot.obj, name, {.x = sided(5.5f), .y = y, .depth = depth.slot.expand, .hidden = true}).obj;
    };
    slot.mark = corner("UI_Menu_Slot_Mark", 6.5f);
    slot.lock = corner("UI_Menu_Slot_Lock", 7);
    slot.arrow = corner("UI_Menu_Slot_Expand", -5.5f);
    slot.arrow.scale({sided(1), 1});
    slot.tag =
        sprite(slot.obj, "UI_Menu_Slot_Price", {.y = -10.5f, .depth = depth.dressing.price.bg, .hidden = true}).obj;
    slot.price =
        label(slot.tag, "", {.y = -0.3f, .size = look::small, .depth = depth.dressing.price.text, .width = 13});
    return slot;
}

void UI__Item_Slot::Show(const Signs& signs) const {
    mark.active(signs.mark);
    arrow.active(signs.group);
    lock.active(signs.price > 0 && !signs.mark);
    // The price label hangs below the tag and hides with it, so an old number can stay in it while
    // there is no price.
    tag.active(signs.price > 0);
    if (signs.price > 0) price.text(std::to_string(signs.price));
    cursor.active(signs.cursor);
}

void UI__Item_Slot::Tile(int I, const Tile_Icon::Style& style) {
    // The icon is built at the first call and reused after that, so a slot that never holds a tile
    // has no view for one.
    if (!tile.obj) tile = Tile_Icon::Build(content);
    tile.Show(I, style);
}
