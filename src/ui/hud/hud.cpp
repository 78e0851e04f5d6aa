#include "ui/hud/hud.h"

#include "input/input_manager.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/manager.h"

Obj HUD::Sided(Obj one, float X, bool Points) {
    sides.push_back({one, X, Points});
    return one;
}

Sprite HUD::Button(Obj Parent, std::string_view Name, const Button_& how) {
    const Sprite made = sprite(Parent, Name, {.y = how.y, .depth = how.depth, .alpha = UI__Manager::button_Alpha.on});
    Sided(made.obj, how.x, how.points);
    const Collider box = collider(made.obj, how.size);
    if (how.fades != never)
        parts.push_back(
            {.sprites = {made}, .colliders = {box}, .single = how.fades == single, .room = how.fades == room});
    return made;
}

Label HUD::Read_Out(Obj Parent, float Y) {
    return label(Parent, "",
                 {.y = Y, .size = look::small, .depth = depth.label, .outline = look::edge, .distance = 0.4f});
}

void HUD::Pad__Up__Enable(bool Enable_) const {
    cross.name(Enable_ ? "UI_Gameplay_Arrow_Key" : "UI_Gameplay_Arrow_Key_Piano");
    for (const auto& [piece, keys] : pad)
        if (keys & pad_Up) piece.active(Enable_);
}

void HUD::Layout() const {
    for (const auto& [one, x, points] : sides) {
        PosSetX(one, sided(x));
        if (points) ScaleSetX(one, sided(1));
    }
}
