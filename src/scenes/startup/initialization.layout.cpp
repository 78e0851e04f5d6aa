#include "scenes/startup/initialization.h"
#include "core/global.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "text/language.h"

static constexpr Color light = rgb(0xFFF9D5), dark = rgb(0x5B3A29);

void Initialization::Build() {
    _Screen::Init();
    const Obj ui = object(root());
    layer(ui, Layer::ui);
    auto& scene = page<Initialization>(ui);
    auto& parts = scene.parts;
    parts.cover = sprite(ui, "Startup_Cover", {.width = 330, .height = 160, .depth = 0});
    scene.Cover();

    parts.anchor_Side = object(ui);
    parts.anchor_Bottom = object(parts.anchor_Side);
    parts.loading_Root = object(parts.anchor_Bottom, {.hidden = true});
    // The text in front of its two shadows.
    for (int i = 2; i >= 0; --i)
        parts.texts.push_back(label(parts.loading_Root, "",
                                    {.x = i ? 0.5f : 0,
                                     .y = i ? -0.5f * i : 0,
                                     .size = 6,
                                     .depth = 12 - i,
                                     .pivot = Pivot::right,
                                     .color = i ? dark : light}));
    parts.dot_Root = object(parts.loading_Root);
    for (int i = 0; i < 3; ++i) {
        const Sprite dot = sprite(parts.dot_Root, "UI_White",
                                  {.y = -1, .width = 1, .height = 1, .depth = 12, .color = light, .hidden = true});
        sprite(dot.obj, "UI_White", {.x = 0.5f, .y = -0.5f, .width = 1, .height = 1, .depth = 11, .color = dark});
        parts.dots.push_back(dot);
    }
}

// 0.8 of its size at the standard height, whole at the largest. Very wide and very high windows get it larger.
void Initialization::Cover() {
    const float scale =
        std::max({1 - 0.2f * _Screen._height.ratio, (_Screen.width + 2) / 330.f, _Screen.height / 160.f});
    parts.cover.obj.scale({scale, scale});
}

void Initialization::Loading__Setup() {
    parts.loading_Root.active(true);
    _loading.live = true;
    PosSetY(parts.anchor_Bottom, -_Screen.height / 2.f);

    // Whole numbers: 1 on wide screens, 0 on those that are clearly higher.
    const float narrow = (_Screen._height.max - _Screen.height) / (_Screen._height.max - _Screen._height.standard);
    const float edge = _Screen.width / 2.f, x = -21 + 5 * narrow;
    const bool mirrored = Term_Language_Align_Right();
    PosSetX(parts.anchor_Side, mirrored ? -edge : edge);
    parts.loading_Root.at({mirrored ? -x : x, 15 - 5 * narrow});
    ScaleSet(parts.loading_Root, 1 - 0.1f * narrow);

    Loading__Text(text_Row.init.loading, 0);
    for (const Label label : parts.texts) {
        Language_Active(label, setting);
        Language_Font_(label, Global.setting.language);
        if (mirrored) label.pivot(Pivot::left);
    }
    const float toward = mirrored ? -3.f : 3.f;
    PosSetX(parts.dot_Root, toward);
    for (int i = 0; const Sprite dot : parts.dots) PosSetX(dot.obj, toward * i++);
}
