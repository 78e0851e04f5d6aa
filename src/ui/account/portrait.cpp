#include "ui/account/portrait.h"

#include "character/figure/composer.h"
#include "core/palette.h"
#include "engine/branch.h"
#include "ui/kit/side.h"

Outfit outfit_of(const _Portrait::Ids& ids) {
    Outfit worn = _Dressing::Defaults();
    for (int type = 0; type < _Portrait::_type._color.background; ++type)
        worn[_Portrait::Type__To__Dressing(type)] = ids[type];
    return worn;
}

Portrait_View& Portrait_View::Build(Obj Parent, Place place, int Depth) {
    auto& view = make<Portrait_View>(Parent, place);
    // It has the figure's two pixels in a unit.
    view.background = sprite(view.obj, "UI_Menu_Account_Portrait_Bg", {.width = size, .height = size, .depth = Depth});
    sprite(view.obj, "UI_Menu_Account_Portrait_Rim", {.width = size, .height = size, .depth = Depth});
    view.sitter = object(view.obj, {.scale = {sided(1), 1}});
    return view;
}

// A tall head sinks into the frame. What still has no room steps back, by sixths, at which pixels stay whole.
void Portrait_View::Portrait__Refresh(const _Portrait::Ids& ids) {
    constexpr float room = size - 1;
    background.color(_Portrait::_color_Backgrounds[ids[_Portrait::_type._color.background]].color);
    prune(sitter);
    const Obj zoom = object(sitter);
    Player__Image__Head head = Image_Head(zoom);
    Character__Sprite::Menu__Head__Refresh(head, outfit_of(ids));
    head.hat_Trilinear.root.active(false);
    restack(zoom, background.depth());

    const Extent extent = painted(zoom);
    const float scale = std::min(std::floor(6 * room / std::max({extent.size().x, extent.size().y, 1.f})) / 6, 1.f);
    // The face stays in the middle as long as nothing juts out.
    const float x = std::max(-room / 2 - extent.low.x * scale, std::min(0.f, room / 2 - extent.high.x * scale));
    zoom.scale({scale, scale});
    zoom.at({x, std::floor(-2 * extent.middle().y * scale) / 2});
}

void Portrait_View::Unknown() {
    background.color(_Palette._grey._30);
    prune(sitter);
    sprite(sitter, "UI_Menu_Account_Portrait_Unknown", {.scale = {sided(0.5f), 0.5f}, .depth = background.depth() + 1});
}

Obj mute_mark(Obj Parent, Vec2 At, int Portrait_Depth) {
    const int depth = Portrait_Depth + Portrait_View::depths;
    return sprite(Parent, "UI_Menu_Account_Reject", {.x = sided(At.x), .y = At.y, .depth = depth}).obj;
}
