/*
 * Puts a dressed figure on a small stage, or a few words in its place. Build makes the nested
 * objects, Show dresses and fits the figure, and Empty hides it. _Update, called by the page every
 * frame, moves the figures of all its stages by one shared beat. Show has to run before a figure
 * can blink properly, because the blink reads the outfit that Show stored.
 */
#include "ui/dressing/preview.h"

#include "character/dressing/face.h"
#include "character/figure/composer.h"
#include "character/figure/held/held.h"
#include "character/states/rules.h"
#include "character/states/rules_ground.h"
#include "core/base_language.h"
#include "core/palette.h"
#include "engine/branch.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

static constexpr Color lit{0, 0.7176471f, 0.93333334f, 1};

// One beat for all stages, so two figures side by side blink and sway as one, and a new page goes
// on from where the last one stopped.
static struct {
    int blink_Step = 1;
    float blink_Timer = 0, sway_Timer = 0;
} beat;

Outfit_Preview Outfit_Preview::Build(Obj Page, Vec2 At, Vec2 Size) {
    Outfit_Preview made;
    made.obj = object(Page, {.x = sided(At.x), .y = At.y});
    const std::string stage = look::sized("UI_Dressing_Stage", Size.x, Size.y);
    made.wall = sprite(made.obj, stage + "_Wall", {.depth = 3});
    sprite(made.obj, stage, {.depth = 4});
    made.words = menu_words(made.obj, "", {0, 4}, Size.x - 9);
    // What the figure may fill: a stage of 60 by 68 leaves 56 by 59.
    made.room = {Size.x - 4, Size.y - 9};
    // Three nested objects keep three jobs apart: the outer one holds the floor, 7 above the lower
    // edge, and the mirroring; slide is free for a page to move; zoom takes the scale and the
    // shift from Show.
    made.slide = object(object(made.obj, {.y = 7 - Size.y / 2, .scale = {sided(1), 1}}));
    made.zoom = object(made.slide);
    made.figure = Image_Body(made.zoom);
    return made;
}

Outfit_Preview Outfit_Preview::Build__Small(Obj Page, float X, int Caption) {
    // A negative caption means a stage without one.
    if (Caption >= 0) menu_words(Page, wording(Caption), {X, 24}, 38);
    return Build(Page, {X, -6}, {40, 48});
}

void Outfit_Preview::Show(const Outfit& Dressing_Id) {
    worn = Dressing_Id;
    slide.active(true);
    words.obj.active(false);
    wall.color(lit);
    Character__Sprite::Menu__Refresh(figure, worn);
    sway.as_worn(figure, worn, Arm_Sway::free_arms(worn));

    // Most are of one size. Who is tall or holds something large steps back, by thirds, at which pixels stay whole.
    constexpr float usual_Height = 21;
    const Extent extent = painted(zoom);
    // Height is measured from the floor up. At least 21 is assumed, so a short figure isn't drawn
    // larger than a usual one. With a room of 56 by 59 and a width of 20, the smaller limit is
    // 2.8, which becomes 8/3.
    const float fits = std::min(room.x / extent.size().x, room.y / std::max(extent.high.y, usual_Height));
    const float scale = std::floor(3 * fits) / 3;
    zoom.scale({scale, scale});
    // Shifts the figure only if an edge sticks out. At 8/3, with edges at -6 and 14, the right one
    // lies at 37.3 against 28, so it moves 9.3 to the left. The outer max keeps the left edge
    // inside as well.
    zoom.at({std::max(-room.x / 2 - extent.low.x * scale, std::min(0.f, room.x / 2 - extent.high.x * scale)), 0});
}

// Hides the figure but keeps it, so that a later Show can bring it back.
void Outfit_Preview::Empty(int Text) {
    slide.active(false);
    wall.color(Text < 0 ? lit : _Palette._brown.a._1);
    words.obj.active(Text >= 0);
    if (Text < 0) return;
    words.wrap(room.x - 5);
    Language_Layout::Language_Set(words, wording(Text));
}

void Outfit_Preview::_Update(std::initializer_list<Outfit_Preview*> All) {
    // The beat moves on once per call, before the loop; inside it, every stage would make the
    // blink faster.
    const bool blinks = Character__State__Common::Term__Blink__Update(beat.blink_Step, beat.blink_Timer);
    Timers::Term_Timer(beat.sway_Timer, still._idle.animation.time, true);
    for (Outfit_Preview* one : All) {
        if (!one->slide.active()) continue;
        if (blinks)
            Character__Sprite__Face::Blink(one->figure.head, one->worn, _Dressing::_face.direction.standard,
                                           _Dressing::_face.eyes.state.standard, beat.blink_Step);
        one->sway.show(beat.sway_Timer);
        Character__Sprite__Handheld::Animation__Update(one->figure);
    }
}
