/*
 * Lays out the page of the current goal and draws the change from one goal to the next. Build
 * makes the lasting parts and then has Goal__Show fill in what depends on the goal: the pictures,
 * the text and the size of the reward. Change__Show only moves, turns and fades what is already
 * there, so whoever runs the animation must call Goal__Show himself in its middle. Once the day is
 * over only the texts are made, and the other members stay empty.
 */
#include "ui/goals/page.h"
#include "core/base_language.h"
#include "core/palette.h"
#include "engine/camera.h"
#include "engine/curve.h"
#include "progress/goals/goals.h"
#include "ui/dressing/icon.h"
#include "ui/kit/item_slot.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

using Self = UI__Menu__Explore;
using Words = Language_Layout;

static constexpr float row_Y = 17, text_Y = -14, text_Height = 26, bottom_Y = -40;
static constexpr auto& words = text_Row.explore;

void Self::Build() {
    const bool over = Goals::Term__Day_Over();
    // The system's letters bear shrinking, so their lines may be a little too long before they are broken.
    const float wrap = Words::current() == language_Id.english ? 184 : 230;
    // It is made without words: the end of the day sets them a few lines below, otherwise
    // Goal__Show does.
    text = label(obj, "", {.y = over ? -5 : text_Y + 1, .depth = 5, .color = look::ink, .width = 184, .wrap = wrap});
    label(obj, Words::Layout__Page__Text(Goals::Today(), Goals::per_Day),
          {.x = sided(78), .y = bottom_Y - 3.5f, .depth = 5, .color = look::ink});
    Words::Language_Set(
        label(obj, "",
              {.x = sided(78), .y = bottom_Y + 5, .size = look::small, .depth = 5, .color = look::ink, .width = 40}),
        wording(words.today));
    // From here on a goal is needed. Leaving now keeps reward, another, pictures, mark and value
    // empty, which users of the page have to expect.
    if (over) return Words::Language_Set(text, wording(words.today_End));

    const bool reached = Goals::current.reached;
    const Color light = reached ? _Palette._green.a._2 : _Palette._orange.b._2;
    sprite(obj, "UI_Rays", {.y = row_Y, .scale = {0.6f, 1 / 6.f}, .depth = 2, .color = light});
    sprite(obj, "UI_Fill_192x30", {.y = text_Y, .depth = 3, .color = look::strip});
    mark = sprite(obj, reached ? "UI_Explore_Mark_Tick" : "UI_Explore_Mark_Note",
                  {.x = sided(70), .y = row_Y, .depth = 5});
    // A goal that is reached can only be rewarded, not exchanged, so then the button is missing,
    // and its fill and sign with it.
    if (!reached && !Goals::Term__First_Ten()) Another__Build();
    // This makes the label that Goal__Show writes the reward into, so it has to come first.
    Reward__Build();
    Goal__Show();
}

void Self::Reward__Build() {
    const bool on = Goals::current.reached;
    const auto& brown = _Palette._brown.b;
    const auto& green = _Palette._green.a;
    reward = object(obj, {.y = bottom_Y});
    // The button can be touched before the goal is reached too; only its colors and caption
    // differ, so the handler of the touch must ask for the goal's state itself.
    collider(reward, {100, 22});
    sprite(reward, "UI_Fill_96x18", {.depth = 5, .color = on ? green._4 : brown._2});
    sprite(reward, "UI_Rim_96x18", {.depth = 6, .color = on ? green._3 : brown._1});
    const Color edge = on ? green._5 : brown._3;
    const Label caption =
        label(reward, "",
              {.x = sided(-15), .y = 0.5f, .depth = 8, .color = on ? _Palette._yellow._3 : brown._4, .width = 52});
    Words::Language_Set(caption, wording(on ? words.get_Reward : words.reward));
    sprite(reward, "UI_Candy", {.x = sided(21), .y = 0.5f, .depth = 7, .alpha = on ? 1 : 0.7f});
    value = label(reward, "", {.x = sided(36), .y = 0.5f, .depth = 7, .color = _Palette._yellow._1, .outline = edge});
}

void Self::Another__Build() {
    another = object(obj, {.x = sided(-72), .y = row_Y});
    collider(another, {46, 26});
    another_Fill = sprite(another, "UI_Fill_44x22", {.depth = 3, .color = _Palette._brown.b._4});
    sprite(another, "UI_Rim_44x22", {.depth = 4, .color = _Palette._brown.b._1});
    const Label caption =
        label(another, "", {.y = 5.5f, .size = look::small, .depth = 6, .color = look::cream, .width = 36});
    Words::Language_Set(caption, wording(words.another));
    another_Sign =
        sprite(another, "UI_Explore_Button_Another", {.x = sided(-12), .y = -2.5f, .scale = {sided(1), 1}, .depth = 5});
    sprite(another, "UI_Candy", {.x = sided(3), .y = -2.5f, .depth = 5});
    label(another, std::to_string(Goals::change_Price), {.x = sided(14), .y = -3, .depth = 5, .color = look::cream});
}

// A picture is a tile, a piece of clothing or else one of the signs. For a sign the id is the
// index into the list, so it must be from 0 to 4, and a new sign needs its entry at the matching
// place.
static void Picture__Build(Obj row, float X, const Goals::Picture& shown) {
    constexpr const char* signs[] = {"UI_Menu_Icon_Moon", "UI_Menu_Icon_Rain", "UI_Menu_Icon_Network",
                                     "UI_Menu_Icon_Face_To_Face", "UI_Menu_Icon_Tree"};
    UI__Item_Slot slot = UI__Item_Slot::Build(row, {X, 0});
    if (shown.kind == shown.tile) slot.Tile(shown.id);
    else if (shown.kind == shown.worn) Dressing_Icon::Show(slot.content, shown.type, shown.id);
    else sprite(slot.content, signs[shown.id], {.depth = Dressing_Icon::Style{}.depth});
}

// It can run again on the same page: the old pictures are destroyed and made anew, while the text
// and the value are only rewritten.
void Self::Goal__Show() {
    pictures.destroy();
    const auto& shown = Goals::all[Goals::current.id].pictures;
    const float scale = shown.size() < 4 ? 5 / 3.f : 4 / 3.f;  // as large as fits between the button and the mark
    pictures = object(obj, {.y = row_Y, .scale = {scale, scale}});
    // The row is centered on its middle: three pictures stand at -1, 0 and 1 intervals, four at
    // -1.5, -0.5, 0.5 and 1.5.
    for (int i = 0; i < std::ssize(shown); ++i)
        Picture__Build(pictures, sided(UI__Item_Slot::interval * (i - (shown.size() - 1) / 2.f)), shown[i]);
    Words::Language_Set(text, Goals::Text(Goals::current.id));
    // A text 39 high shrinks to 26 / 39, two thirds of its size; one 20 high stays at 1 and is not
    // enlarged. It must be measured after its words are set.
    const float fit = std::min(text_Height / text.extent().y, 1.f);
    text.obj.scale({fit, fit});
    value.text(std::to_string(Goals::Reward()));
}

// The pictures slide to -20 in the first half, go on from 20 and come to rest at 0: a Share of
// 0.25 gives -10, one of 0.75 gives 10. The mark and the labels are invisible at 0.5, so their
// change is not seen. It needs a page that has the button for another goal.
void Self::Change__Show(float Share) {
    static const Curve fade{{0, 1}, {0.5f, 0}, {1, 1}};
    const float alpha = fade.at(Share), slid = 40 * (Share < 0.5f ? -Share : 1 - Share);
    pictures.at({sided(slid), row_Y});
    mark.alpha(alpha);
    text.alpha(alpha);
    value.alpha(alpha);
    // One whole turn, so the sign ends as it began and nothing jumps at the end.
    another_Sign.obj.angle(sided(-360 * Share));
    // Only a call with a Share of 1 gives the button back the color it was built with, so the
    // animation must end on exactly that.
    another_Fill.color(Share < 1 ? _Palette._brown.b._2 : _Palette._brown.b._4);
}
