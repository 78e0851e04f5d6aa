/*
 * Draws the found hint as one or two key sprites, with a plus for two that go together, and fades
 * them against the player's name: Alpha__Set gives the marks one alpha and the name the rest of 1.
 * Init must run first, since it builds the sprites under the player's root. From then on _Update
 * searches every few frames and moves the alpha one step, while Show, Reset and Filmed change the
 * same display state from outside.
 */
#include "audio/surroundings.h"
#include "core/global.h"
#include "core/sprite_depth.h"
#include "player/part.h"
#include "progress/hints/hint.h"

// The marks over the player's head. They take turns with his name.

using namespace Hints;

namespace {

constexpr int frames_Between = 5;  // two searches
constexpr float alpha_Speed = 3;   // a second
constexpr float above_Name = 2, over_Shelter = 11, apart = 7;

struct {
    Obj root;
    Sprite keys[2], plus;
    Found found;
    float alpha = 0;
    int frames = 0;
    bool hidden = false;
} display;

void Key__Set(Sprite Key, Mark Which, float X) {
    using enum Mark;
    Key.obj.active(Which != none);
    Key.name(Which == action ? "Gameplay_Guide_Acrion"
             : Which == jump ? "Gameplay_Guide_Jump"
                             : "Gameplay_Guide_Direction_Up");
    // The direction keys share one sprite that points up and is turned; action and jump stay at 0.
    Key.obj.angle(Which == left ? 90 : Which == down ? 180 : Which == right ? 270 : 0);
    Key.obj.at({X, 0});
}

// Left and right together are one or the other, not both.
void Lay_Out(Marks Keys) {
    // A single key sits at 0, two at -7 and 7.
    const bool two = Keys.second != Mark::none;
    Key__Set(display.keys[0], Keys.first, two ? -apart : 0);
    Key__Set(display.keys[1], Keys.second, apart);
    display.plus.obj.active(two && Keys != Marks{Mark::left, Mark::right});
}

void Alpha__Set(float Alpha) {
    display.alpha = Alpha;
    for (const Sprite part : {display.keys[0], display.keys[1], display.plus}) part.alpha(Alpha);
    ply().name__Label.alpha(1 - Alpha);
}

// Where his name would be, or over the umbrella or the shower that he stands under.
float Height() {
    const bool sheltered = Surroundings::Umbrella() || in(_id.shower, ply().state);
    return ply().name__Root.at().y + above_Name + (sheltered ? over_Shelter : 0);
}

// Without a new hint the last marks stay while they fade.
void Check__Update() {
    if (++display.frames < frames_Between) return;
    display.frames = 0;
    const Found found = Search();
    if (found.marks) display.root.at({0, Height()});
    // Compares with the marks of the last search, so display.found may be replaced only after
    // this.
    if (found.marks && found.marks != display.found.marks) Lay_Out(found.marks);
    display.found = found;
}

}  // namespace

void Player__Guide::Init() {
    display = {.root = object(ply().root)};
    const Look unseen{.depth = _Sprite.depth.guide, .alpha = 0};
    for (Sprite& key : display.keys) key = sprite(display.root, "Gameplay_Guide_Direction_Up", unseen);
    display.plus = sprite(display.root, "Gameplay_Guide_And", unseen);
}

void Player__Guide::_Update() {
    if (display.hidden || mag->Term__Tutorial() || !Global.setting.guide.is_Guide) return;
    Check__Update();
    const float step = alpha_Speed * frame_time();
    // A full fade takes a third of a second: at 0.02 s a frame the step is 0.06. The clamp ends it
    // exactly at 0 or 1, so the comparison below then stops further writes.
    const float alpha = std::clamp(display.alpha + (display.found.marks ? step : -step), 0.f, 1.f);
    if (alpha != display.alpha) Alpha__Set(alpha);
}

void Player__Guide::Show(bool Enable_) {
    // `hidden` is the opposite of Enable_, so unequal values mean that the wanted state is already
    // set.
    if (!display.root || display.hidden != Enable_) return;
    display.hidden = !Enable_;
    display.root.active(Enable_);
    // _Update does nothing while hidden, so the name must get its full alpha here.
    ply().name__Label.alpha(Enable_ ? 1 - display.alpha : 1);
}

void Player__Guide::Reset() {
    display.found = {};
    if (display.root) Alpha__Set(0);
}

Found Hints::Shown() { return display.hidden ? Found{} : display.found; }
void Hints::Filmed(bool Enable_) { display.root.active(Enable_ && !display.hidden); }
