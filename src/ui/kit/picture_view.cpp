/*
 * Lays a picture over the current page and takes over the input state until it is closed. The view
 * object carries what Close needs to undo this: the state that was active before and the kind of
 * picture, which decides whether the candy counter returns.
 */
#include "ui/kit/picture_view.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "ui/candy/currency.h"
#include "ui/kit/side.h"
#include "ui/manager.h"

namespace {

struct View {
    Obj obj, close;
    UI__Texture::Kind kind;
    int state_Before;
};

}  // namespace

// Tries the full height first and falls back to the full width, so small pictures grow as well.
// 100x50 in 300x100 becomes 200x100; 400x100 in 200x100 would be 400 wide, so it becomes 200x50.
Vec2 UI__Texture::Fit(Vec2 size, Vec2 limit) {
    const float wide = std::trunc(size.x / (size.y / limit.y));
    if (wide <= limit.x) return {wide, limit.y};
    return {limit.x, std::trunc(size.y / (size.x / limit.x))};
}

void UI__Texture::_Start(Picture_Id Id, Kind kind) {
    const Picture& shown = picture(Id);
    // A second view would record the picture's own state as the one to go back to, and closing
    // would never leave it.
    if (!shown || live<View>) return;
    auto& view = page<View>(camera(Layer::ui).obj);
    view.kind = kind;
    view.state_Before = std::exchange(Main.state, _State.menu.texture);
    UI__Manager::Color__Texture();
    UI__Currency::Disable();

    const Vec2 size =
        Fit({1.f * shown.width, 1.f * shown.height}, {_Screen.width / 2 * 2 - 31.f, _Screen.height / 2 * 2 - 19.f});
    // The border is the sum of both sides: a photo gets 4 units of white all around, a snapshot 2
    // of brown. The frame lies one depth below the picture, the close button one above.
    const int width = size.x, height = size.y, border = kind == photo ? 8 : 4;
    constexpr int depth = UI__Manager::color_Depth.texture;
    sprite(view.obj, "UI_White",
           {.width = width + border,
            .height = height + border,
            .depth = depth + 1,
            .color = kind == photo ? _Palette.white : _Palette._brown.a._4});
    sprite(view.obj, picture_name(Id), {.width = width, .height = height, .depth = depth + 2});
    view.close =
        sprite(view.obj, "UI_Menu_Close", {.x = sided(size.x / 2 + 1.5f), .y = size.y / 2 - 2.5f, .depth = depth + 3})
            .obj;
    collider(view.close, {28, 26});
    mag->sound->Tap();
}

void UI__Texture::Close() {
    if (!live<View>) return;
    const View& view = *live<View>;
    view.obj.destroy();
    UI__Manager::Color__Menu();
    // A photo leaves the counter off, as _Start set it.
    if (view.kind == snapshot) UI__Currency::Enable();
    Main.State__Set(view.state_Before);
    mag->sound->Tap();
}

const Listed_Screen picture_view{{
    .state = _State.menu.texture,
    .taps = {{&View::close, UI__Texture::Close}},
    .outside = stays,
    .back = UI__Texture::Close,
}};
