#include "player/manager.h"

#include "character/manager.h"
#include "core/global.h"
#include "net/protocol/profiles.h"
#include "net/room/link.h"
#include "player/effect.h"
#include "player/input/input.h"
#include "player/moves/air.h"
#include "player/physics/physics.h"
#include "player/rides/ride.h"
#include "player/state.h"
#include "progress/player_guide.h"
#include "ui/hud/toolbar.h"
#include "world/files/manager.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"

using Self = Player__Manager;

void Self::Init__First() {
    own = phy.own = true;
    Player__Physics::Init();
    Player__State::Init();
    Init(1);
    const int depth = Depths()->body_Upper_Fronts[0][0];
    arrow_Pivot = object(root, {.hidden = true});
    arrow_Sprite = sprite(arrow_Pivot, Character__Manager::sprite_Names.arrow, {.y = 12, .depth = depth});
    Player__Guide::Init();
}

void Self::Init__Second() {
    Name_Refresh();
    phy.refresh = true;
    Dressing__Refresh();
    Direction_Random();
    Speed_Zero();
    Physics__Manager::State__Start__Position__Offset(phy, 2);
    Player__Physics::Position__Set(phy.position.world);
    Player__State__Standard__Air__Jump::Standard(__state._jump.from.other);
    Swim__Go_On();
    arrow_Pivot.active(false);
    Prev__Record();
}

void Self::Init__Client__Start() {
    Direction(Constants::right);
    __state._jump.is_Client_Start = true;
    Player__State__Standard__Air__Jump::Standard(__state._jump.from.client_Start);
}

void Self::_Update() {
    Player__Input::_Update();
    Speed_Add_Zero();
    Player__State::_Update();
    Player__Physics::_Update();
    Sprite__Update();
    Player__Effect::_Update();
    Player__Guide::_Update();
}

void Self::Prev__Record() {
    prev.state = state;
    prev.direction = phy.direction;
    prev.speed = {phy.speed.x, phy.speed.y};
}

bool Self::Term__Idle() { return term.standard.ground._static.Idle(state); }

void Self::Name_Refresh() {
    name = Network__Multiplayer__Roomlink::Network_Name();
    name__Root.active(Global.setting.ui.is_Name);
    if (Global.setting.ui.is_Name) name__Label.text(plain(Global.account.user_Name));
}

void Self::Position_Y_Offset(float Y) { Player__Physics::Position__Add__Y(Y); }

void Self::Handheld__Change(int I) {
    if (Term__Handheld__Empty()) handheld_Hand_Id = Handheld__Id();
    handheld_Tile_Id = _Tile::empty;
    dressing_Id[_Dressing::_type.handheld] = I;
    mag->data->Save__Dressing(Data__Manager::_key.id.auto_Save);
    Dressing__Refresh();
    UI__Gameplay__Toolbar::Refresh__Handheld();
    send(messages::dressing, name, _Dressing::_type.handheld, I);
}

Actor* actor(std::string_view Name) {
    if (Name.empty()) return nullptr;  // no partner
    if (Name == mag->player->name) return mag->player;
    const auto others = guests();
    const auto found = std::ranges::find(others, Name, &Actor::name);
    return found == others.end() ? nullptr : *found;
}

bool somebody_Near(Vec2 Pos, float Apart) {
    const auto near = [&](const Actor* who) {
        const Vec2 way = Nearest(who->phy.position.world, Pos) - Pos;
        return std::abs(way.x) < Apart && std::abs(way.y) < Apart;
    };
    return near(mag->player) || std::ranges::any_of(guests(), near);
}
