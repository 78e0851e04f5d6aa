/*
 * Builds the frame once with its optional parts hidden, and makes the arrows that pages put at
 * their sides. Each arrow made here is also entered in a list for its direction. When the wheel
 * turns, Page__Button__Turned searches that list and hands back the arrow to be touched, so the
 * wheel needs no knowledge of the page that is open.
 */
#include "ui/kit/menu_frame.h"
#include "core/palette.h"
#include "core/screen.h"
#include "engine/wheel.h"

// Paper in a wooden frame, a board with the title above it. What lies on the paper has the depths from 3 to 9.
UI__Menu__Common__Object& UI__Menu__Common__Object::Build(Obj parent) {
    constexpr Color cream = rgb(0xFFF9D5), dark = rgb(0x512300);
    auto& frame = page<UI__Menu__Common__Object>(parent);
    const Obj root = frame.obj;
    // It covers panel and board together: the panel reaches from -54 to 40, the board from 33 to
    // 54, which makes 108 around the middle. If either is moved or resized, this has to follow.
    collider(root, {206, 108});
    sprite(root, "UI_Panel_206x94", {.y = -7, .depth = 1});
    sprite(root, "UI_Board_206x21", {.y = 43.5f, .depth = 2});

    frame.title__Label = label(
        root, "",
        {.y = 44.5f, .size = 28 / 3.f, .depth = 3, .color = cream, .outline = dark, .distance = 0.6f, .width = 130});
    frame.top__Slot__Root = object(root, {.y = 44.5f, .hidden = true});

    frame.close__Root = object(root, {.y = 44.5f});
    frame.close__Collider = collider(frame.close__Root, {32, 26});
    frame.close__Sprite = sprite(frame.close__Root, "UI_Menu_Close", {.depth = 10});

    frame.menu__Page__Root = object(root, {.y = 44.5f, .hidden = true});
    sprite(frame.menu__Page__Root, "UI_Slot_20x13", {.depth = 3});
    frame.menu__Page__Label = label(frame.menu__Page__Root, "", {.depth = 4, .color = cream});

    frame.bottom__Root = object(root, {.y = -39, .hidden = true});
    const Obj button = frame.button__Bottom__Root = object(frame.bottom__Root);
    collider(button, {100, 22});
    frame.button__Bottom__2__Sprite = sprite(button, "UI_Fill_96x18", {.depth = 5});
    frame.button__Bottom__1__Sprite = sprite(button, "UI_Rim_96x18", {.depth = 6});
    frame.button__Bottom__Label = label(button, "", {.y = 0.5f, .depth = 7, .width = 84});
    // The label and both sprites were made without a colour; this gives them their first one.
    frame.Bottom__Button(true);

    frame.item__Page__Root = object(root, {.y = -40, .hidden = true});
    frame.item__Page__Label = label(frame.item__Page__Root, "", {.depth = 5, .color = dark});
    for (int i : {page_Prev, page_Next}) {
        const Obj one = frame.item__Page__Button__Double__Roots[i] = object(frame.item__Page__Root);
        collider(one, {20, 18});
        frame.item__Page__Button__Double__Objs[i] = sprite(one, "UI_Menu_Page_Double", {.depth = 5}).obj;
    }
    return frame;
}

static std::vector<Obj> page_Buttons[2];

void UI__Menu__Common__Object::Page__Buttons(Obj page, Obj (&Roots)[2], Obj (&Objs)[2]) {
    for (int i : {page_Prev, page_Next}) {
        Roots[i] = object(page);
        collider(Roots[i], {26, 60});
        Objs[i] = sprite(Roots[i], "UI_Menu_Page", {.depth = 5}).obj;
        Page__Button(i, Roots[i]);
    }
    Layout_Page_Button(Roots, Objs, _layout.page__Button);
}

void UI__Menu__Common__Object::Page__Button(int Which, Obj Button) {
    // Pages make new arrows whenever they open. Sweeping out the handles of destroyed ones here
    // keeps the lists from growing with every page.
    std::erase_if(page_Buttons[Which], [](Obj old) { return !old; });
    page_Buttons[Which].push_back(Button);
}

// Both heights are taken in the view of the UI camera, so arrows under different parents compare.
// With the pointer at 10 and arrows at 0 and 30, the distances are 10 and 20 and the first is
// chosen; on a tie the one entered earlier stays. The result is empty if the wheel rests or no
// arrow of that direction is shown, as on a last page.
Obj UI__Menu__Common__Object::Page__Button__Turned() {
    const auto& [turned, pixel] = wheel();
    if (!turned) return {};
    const float height = to_view(Layer::ui, pixel).y;
    Obj nearest;
    float least = std::numeric_limits<float>::max();
    for (const Obj button : page_Buttons[turned > 0 ? page_Prev : page_Next]) {
        const float away = std::abs(button.in(::camera(Layer::ui).obj).y - height);
        if (!button.shown() || away >= least) continue;
        nearest = button;
        least = away;
    }
    return nearest;
}
