#include "render/effects/manager.h"

#include "core/manager.h"
#include "net/protocol/effects.h"
#include "player/manager.h"
#include "render/effects/effect.h"
#include "render/view/camera_manager.h"

using Self = Effect__Manager;

// Their pictures are made while the curtain is closed, not in the frame of the first blast.
void Self::Init() {
    for (int Ed = 0; Ed < _id.number; ++Ed)
        for (int T = 0; T < Effect_Kinds::types; ++T)
            for (const Picture_Id frame : Effect_Kinds::Of(Ed, T).pictures) picture(frame);
}

void Self::_Update() {
    Debris__Tile__Update();
    Umberlla__Effect__Update(*mag->player);
    for (Actor* guest : guests()) Umberlla__Effect__Update(*guest);
    effect_pool().Update();
}

int Self::Set__Slot(int Ed, Vec2 Pos, int Dir) { return effect_pool().Start({Ed, Pos, Dir}); }
void Self::_Set(int Ed, Vec2 Pos, int Dir) { Set__Slot(Ed, Pos, Dir); }
void Self::Set__Type(int Ed, Vec2 Pos, int T, int Dir) { effect_pool().Start({Ed, Pos, Dir, T}); }
void Self::Set__Color(int Ed, Vec2 Pos, Color Color_) { Set__Type__Color(Ed, Pos, 0, Color_, 0); }

void Self::Set__Type__Color(int Ed, Vec2 Pos, int T, Color Color_, int Dir) {
    effect_pool().Start({.effect_Id = Ed, .position = Pos, .direction = Dir, .type = T, .color = Color_});
}
void Self::Set__Type__Double(int Ed, Vec2 Pos, int Type_1, int Type_2) {
    effect_pool().Start({.effect_Id = Ed, .position = Pos, .type = Type_1, .type_Second = Type_2});
}
void Self::Set__Parent(int Ed, Vec2 Pos, std::string_view Parent, int Dir) {
    effect_pool().Start({.effect_Id = Ed, .position = Pos, .direction = Dir, .parent = std::string(Parent)});
}
void Self::Set__Move__Color(int Ed, Vec2 Pos, float Move_Agl, float Move_Spd, Color Color_) {
    const Vec2 speed = Arithmetic::AngleMove(Move_Spd, Arithmetic::AngleMoveAngle(Move_Agl));
    effect_pool().Start({.effect_Id = Ed, .position = Pos, .color = Color_, .speed = speed});
}

void Self::End__Check(int L) {
    auto& effects = effect_pool().effects;
    if (L < 0 || L >= std::ssize(effects)) return;
    if (effects[L].effect_Id == _id.watering) effects[L].fading = true;
    else effects[L].active = false;
}

// ---- in a room

void Self::Set__Send(int Ed, Vec2 Pos, int Dir) {
    _Set(Ed, Pos, Dir);
    send(messages::effect, Ed, Pos, Dir, 0);
}

static bool Term__Travels(int Ed, int T) {
    constexpr auto& id = Self::_id;
    constexpr auto& liquid = Physics_Ids::_interact.liquid.type;
    switch (Ed) {
        case id.hand_In_Hand__Join:
        case id.fart.standard:
        case id.fart.charge:
        case id.clink:
        case id.slap:
        case id.press_Down.hit: return T == 0;
        case id.bath_Water_Splash: return T == Effect__Type__Action::_bath_Water_Splash.type.down;
        case id.liquid.splash_Middle: return T == liquid.water || T == liquid.waterfall || T == liquid.lava;
        case id.explode: return in(Effect__Type__Tile::_explode.type, T);
        default: return false;
    }
}

static bool Term__Seen(Vec2 Pos) {
    return std::isfinite(Pos.x) && std::isfinite(Pos.y) &&
           Camera__Display::Term(Pos, Constants::display_Offset_Standard);
}

void Self::Receive(int Ed, Vec2 Pos, int Dir, int T) {
    if (Term__Travels(Ed, T) && Arithmetic::Inside_Range(Dir, 0, 1) && Term__Seen(Pos)) Set__Type(Ed, Pos, T, Dir);
}

void Self::Receive(int Ed, Vec2 Pos, Color Color_, int Number) {
    if (Ed != _id.hit.spark || !Term__Seen(Pos)) return;
    for (float* part : {&Color_.r, &Color_.g, &Color_.b}) *part = *part >= 0 ? std::min(*part, 1.f) : 0;
    for (int i = 0; i < std::min(Number, Effect__Type__Handheld::_hit_Spark.number); ++i) Set__Color(Ed, Pos, Color_);
}
