/*
 * Starts the parts of the interface in two steps and passes each frame on to them, the loading
 * curtain first. The veils share one sheet, made at the first call, so a new veil replaces the one
 * before. A fade is a sprite whose alpha moves towards 0 or 1 from frame to frame, with a callback
 * at the end.
 */
#include "ui/manager.h"

#include "core/global.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "ui/candy/currency.h"
#include "ui/candy/free_candy.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/effect.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/note.h"
#include "ui/kit/tint.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"

void UI__Manager::Init__First() {
    UI__Effect::Build(::camera(Layer::ui).obj);
    UI__Currency::Init();
    UI__Gameplay::Init__First();
    UI__Gameplay__Free_Candy::Interval__Start();
}

void UI__Manager::Init__Second() {
    UI__Language::Setup();
    UI__Gameplay::Init__Second();
}

void UI__Manager::_Update() {
    UI__Loading::UpDate();
    Fade__Update();
    Full_Screen::Check();
    UI__Gameplay::_Update();
    UI__Currency::_Update();
    UI__Note::_Update();
    // Needs Init__First, which builds the effect page.
    live<UI__Effect>->_Update();
}

static void Veil(int Depth, Color color, float Alpha) {
    if (!live<UI__Color__Prefab>) UI__Color__Prefab::Build(::camera(Layer::ui).obj);
    live<UI__Color__Prefab>->_Set(Depth, color, Alpha);
}
void UI__Manager::Color__Menu() { Veil(color_Depth.menu, _Palette.black, 0.8f); }
void UI__Manager::Color__Message() { Veil(color_Depth.message, _Palette.black, 0.8f); }
void UI__Manager::Color__Texture() { Veil(color_Depth.texture, _Palette.black, 0.8f); }
void UI__Manager::Color__Take_Photo() { Veil(color_Depth.menu, _Palette.white, 1); }
void UI__Manager::Color__Chat() { Veil(color_Depth.menu, _Palette.white, 0.9f); }

void UI__Manager::Fade_Set(Fade_Way way, float Spd, void (*Then)()) {
    if (!fade.sprite)
        fade.sprite =
            sprite(::camera(Layer::ui).obj, "UI_White",
                   {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = 800, .color = _Palette.black});
    fade.sprite.alpha(way == to_Black ? 0 : 1);
    // The sign holds the direction: 2 brings black in half a second, -2 clears it in the same
    // time.
    fade.speed = way == to_Black ? Spd : -Spd;
    fade.then = Then;
}

void UI__Manager::Fade__Update() {
    if (fade.speed == 0) return;
    const float alpha = std::clamp(fade.sprite.alpha() + fade.speed * frame_time(), 0.f, 1.f);
    fade.sprite.alpha(alpha);
    // The comparison gives the goal, 1 when growing black and 0 when clearing; clamp returns just
    // these values at the ends, so they can be compared exactly.
    if (alpha != (fade.speed > 0)) return;
    // Before `then`, which may start another fade.
    fade.speed = 0;
    if (fade.then) fade.then();
}

void UI__Language::Setup() {
    Language_Layout::Layout__Direction__Reset();
    // These are copies, which don't follow a change of language by themselves.
    Global.game_Name = wording(text_Row.main.game_Name);
    Global.user_Name = wording(text_Row.main.user_Name);
    UI__Gameplay::Layout();
}
