#include "core/palette.h"
#include "core/screen_fit.h"
#include "scenes/title/parts.h"
#include "ui/kit/look.h"

// The sky lies in the layer of the world, whose camera moves; all else in the layer of the UI.

static constexpr Color white{}, night = rgb(0x003A6F);

void Title__Common::Build() {
    ::camera(Layer::world).size = 0.5f;
    fade__Sprite =
        sprite(obj, "UI_White",
               {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = 800, .color = _Palette.black});

    const Obj top = object(obj, {.y = _Screen::Height_Get() / 2.f - 13});
    anchor__Right = object(top);
    anchor__Left = object(top);
    constexpr const char* icons[] = {"Title_Button_Repair", "Title_Button_Language", "Title_Button_Sound"};
    for (std::size_t i = 0; i < button__Roots.size(); ++i) {
        button__Roots[i] = object(anchor__Right);
        button__Sprites[i] = sprite(button__Roots[i], icons[i], {.depth = -10, .alpha = 0});
        button__Labels[i] =
            label(button__Roots[i], "",
                  {.depth = -10, .color = white, .alpha = 0, .outline = night, .distance = 0.5f, .width = 33});
    }
    hide__Root = object(anchor__Left);
    hide__Sprite = sprite(hide__Root, "Title_Button_Hide", {.depth = -10, .alpha = 0});
    Button__Text__Refresh();
    Button__Layout();
}

void Title__Main::Build() {
    const float narrow = _Screen._height.ratio;  // 1 on wide windows, 0 on high ones
    logo__Root = object(obj, {.y = 34 - 6 * narrow});
    logo__Pivot = object(logo__Root, {.hidden = true});
    const float size = 0.6f - 0.02f * narrow;
    logo__Sprite = sprite(logo__Pivot, "", {.scale = {size, size}, .width = 200, .height = 100, .depth = -20});
    Logo__Refresh();

    text__Root = object(obj, {.y = -60 + 12 * narrow, .hidden = true});
    text__Sprite = sprite(text__Root, "", {.scale = {0.5f, 0.5f}, .depth = -20, .alpha = 0});
    Text__Refresh();

    // Windows that are wider or higher than any picture get all of it larger.
    const Obj sky = object(::root());
    const float large = std::max({1.f, (_Screen.width + 2) / 272.f, (_Screen.height + 2) / 160.f});
    const Obj layers = object(sky, {.scale = {large, large}});
    backgrounds = {sprite(sky, "UI_White", {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = 0}),
                   sprite(layers, "Title_Shader", {.depth = 1}),
                   sprite(layers, "Title_Shadow", {.depth = 2, .alpha = 0.7f})};

    cloud__Root = object(sky, {.y = -30 + 8 * narrow});
    cloud__Loop__Root = object(cloud__Root, {.scale = {1 - 0.1f * narrow, 1 - 0.1f * narrow}});
    cloud__Loop__Pivot = object(cloud__Loop__Root, {.x = -10});
    for (const float x : {-447.f, 0.f}) sprite(cloud__Loop__Pivot, "Title_Cloud", {.x = x, .depth = 3, .alpha = 0.9f});
    Cloud__Direction();

    star__Root = object(sky, {.y = -56 + 4 * narrow});  // behind the lower clouds
    Star__Init();
    cloud__Bottom = object(sky, {.y = -48 + 4 * narrow});
    const auto bottom = [&](const char* name) {
        return sprite(cloud__Bottom, name, {.y = 12, .scale = {large, large}, .depth = 5, .pivot = Pivot::top});
    };
    backgrounds[3] = bottom("Title_Cloud_Shape");
    bottom("Title_Cloud_Bottom");
    Background__Init();
}

void Title__Menu::Build() {
    UI__Menu__Common__Object::Build(obj);
    repair__Text = label(obj, "", {.y = 6, .size = 8, .depth = 5, .color = look::ink, .width = 150, .hidden = true});
}
