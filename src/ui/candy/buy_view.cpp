/*
 * Lays out a sale, with the thing in a slot on one side and a panel with text and price button on
 * the other, and keeps the thing moving. Build runs once from the Offer and its price and leaves
 * handles to the item and the buttons in the view; nothing here listens for taps. After that,
 * Animation_Update moves only the item, by the view's own timer, and has to be called each frame.
 */
#include "ui/candy/buy_view.h"

#include "core/palette.h"
#include "core/screen.h"
#include "core/sprite_depth.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

namespace {

constexpr auto& depth = _Sprite.depth.message;

// The column holds the place and the shine, the item inside it only the thing. Animation_Update
// sets the item's y and angle outright, so an offset given to the item itself would be lost. If an
// offer has both, draw goes before icon.
Obj Item__Build(Obj parent, const Offer& offer) {
    const Obj column = object(parent, {.x = sided(-42), .y = 1});
    sprite(column, "UI_Message_Buy_Shine", {.depth = depth.unlock.item.bg});
    const Obj item = object(column, {.scale = {2, 2}});
    sprite(item, "UI_Menu_Slot", {.depth = depth.unlock.item.slot.bg});
    if (offer.draw) offer.draw(object(item), depth.unlock.item.slot.icon);
    else sprite(item, offer.icon, {.depth = depth.unlock.item.slot.icon});
    return item;
}

// The width becomes part of the picture names, so a new width needs its own pair: 50 asks for
// UI_Fill_50x20 and UI_Rim_50x20.
Obj Plate__Build(Obj parent, float x, int width) {
    const auto& depths = depth.unlock.panel.button;
    const Obj button = object(parent, {.x = sided(x), .y = -20});
    const std::string size = std::to_string(width) + "x20";
    collider(button, {width + 4.f, 26});
    sprite(button, "UI_Fill_" + size, {.depth = depths.bg._2, .color = _Palette._brown.b._4});
    sprite(button, "UI_Rim_" + size, {.depth = depths.bg._1, .color = _Palette._brown.b._1});
    return button;
}

void Price__Build(Obj button, int price) {
    // Made before the candy, whose place depends on their measured width: for 21, half is 10.5,
    // rounded to 11, and the candy stands at -12.5.
    const Label figures = label(
        button, Buy_View::Value_Separate(price),
        {.x = sided(9), .y = 0.5f, .size = look::large, .depth = depth.text.bitmap, .color = _Palette._orange.b._1});
    // Candy and figures stand in the middle together.
    sprite(
        button, "UI_Candy",
        {.x = sided(-1.5f - std::round(figures.extent().x / 2)), .y = 0.5f, .depth = depth.unlock.panel.button.icon});
}

Obj No__Build(Obj parent) {
    const Obj button = Plate__Build(parent, -28, 34);
    const Label caption =
        label(button, "", {.y = 0.5f, .depth = depth.text.bitmap, .color = _Palette._orange.b._1, .width = 28});
    Buy_View::Language_Set(caption, wording(text_Row.message.no));
    return button;
}

}  // namespace

Buy_View& Buy_View::Build(Obj Parent, const Offer& offer, int Price) {
    auto& view = page<Buy_View>(Parent);
    view.item = Item__Build(view.obj, offer);
    const Obj panel = object(view.obj, {.x = sided(33)});
    // Beside a No, the colliders, each 4 wider than its plate, reach from -9 to 45 here and from
    // -47 to -9 there: they meet but do not overlap.
    view.button = offer.refused ? Plate__Build(panel, 18, 50) : Plate__Build(panel, 0, 66);
    Price__Build(view.button, Price);
    if (offer.refused) view.no = No__Build(panel);

    const Label caption = label(panel, "",
                                {.y = offer.counted ? 15.f : 9.f,
                                 .size = look::large,
                                 .depth = depth.text.bitmap,
                                 .color = look::ink,
                                 .width = 86});
    Language_Set(caption, offer.text.empty() ? wording(text_Row.trade.buy_It) : offer.text);
    if (!offer.counted) return view;
    std::string number = wording(text_Row.trade.message.buy_Items);
    String_Replace(number, "[Number]", Value_Separate(offer.wares.size()));
    Language_Set(label(panel, "", {.y = 1, .depth = depth.text.bitmap, .color = look::ink, .width = 86}), number);
    return view;
}

// A hop as it opens; then, again and again, two hops and a shake with long rests between them.
void Buy_View::Animation_Update() {
    // In seconds: the double hop starts at 3.2, the shake at 9.4, and the round ends at 9.8.
    constexpr float hop = 0.2f, shake = 0.4f, rest = 3, hops_At = hop + rest, shake_At = hops_At + hop + 2 * rest;
    static const Curve height{{0, 0},
                              {hop / 2, 3},
                              {hop, 0},
                              {hops_At, 0},
                              {hops_At + hop / 2, 3},
                              {hops_At + hop, 0},
                              {hops_At + 1.5f * hop, 3},
                              {hops_At + 2 * hop, 0}};
    static const Curve angle{{0, 0}, {shake / 6, 5}, {shake / 2, -5}, {shake * 5 / 6, 5}, {shake, 0}};
    timer += frame_time();
    // Goes back by 9.6 s, to just after the opening hop, which is therefore seen only once. Height
    // and angle are 0 at both ends, so nothing jumps.
    if (timer >= shake_At + shake) timer -= shake_At + shake - hop;
    PosSetY(item, height.at(timer));
    // The time is negative until the shake begins, so the curve has to hold its first value, 0,
    // before its start.
    item.angle(angle.at(timer - shake_At));
}
