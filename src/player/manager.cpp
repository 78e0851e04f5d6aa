#include "player/manager.h"

#include "core/global.h"
#include "net/account_manager.h"
#include "net/passage.h"
#include "objects/objects_manager.h"
#include "player/effect.h"
#include "player/input/input.h"
#include "player/moves/air.h"
#include "player/sprite.h"
#include "player/state.h"
#include "progress/player_guide.h"
#include "ui/hud/gameplay_parts.h"
#include "world/files/manager.h"
#include "world/physics/manager.h"

using Self = Player__Manager;

void Self::Init__First() {
    phy.own = true;
    Player__Physics::Init();
    Player__State::Init();
    Player__Sprite::Init();
    Player__Effect::Init();
}

void Self::Init__Second() {
    Name_Refresh();
    is_Tile_Change = phy.refresh = true;
    Direction_Random();
    Speed_Zero();
    Physics__Manager::State__Start__Position__Offset(phy, 2);
    Player__Physics::Position__Set(phy.position.world);
    Player__State__Standard__Air__Jump::Standard(__state._jump.from.other, true, false);
    arrow_Pivot.active(false);
    Prev__Record();
}

void Self::Init__Client__Start() {
    Direction(Constants::right);
    __state._jump.is_Client_Start = true;
    Player__State__Standard__Air__Jump::Standard(__state._jump.from.client_Start, true, false);
}

void Self::_Update() {
    Player__Input::_Update();
    Speed_Add_Zero();
    Player__State::_Update();
    Player__Physics::_Update();
    Player__Sprite::_Update();
    Player__Effect::_Update();
    Player__Guide::_Update();
}

void Self::Prev__Record() {
    prev.state = state;
    prev.direction = phy.direction;
    prev.position.world = phy.position.world;
    prev.speed = {phy.speed.x, phy.speed.y};
    prev.root = {phy.root.position_1, phy.root.angle};
}

bool Self::Term__Idle() { return term.standard.ground._static.Idle(state); }

void Self::Name_Refresh() {
    name__Root.active(Global.setting.ui.is_Name);
    if (Global.setting.ui.is_Name) name__Label.text(plain(Global.account.user_Name));
}

void Self::Direction(int Dir) {
    phy.direction = Dir;
    MyBehaviour::ScaleSetX(image.root, Dir);
}

void Self::Position_Y_Offset(float Y) { Player__Physics::Position__Add__Y(Y); }
void Self::Root__Position_Offset_1(Vec2 Offset) {
    phy.root.position_1 = Offset;
    image.root.at(Offset);
}
void Self::Root__Angle(float Agl) {
    phy.root.angle = Agl;
    image.angle.angle(Agl);
}
void Self::Root__Position_Offset_2(Vec2 Offset) {
    phy.root.position_2 = Offset;
    image.position_2.at(Offset);
}

void Self::Handheld__Change(int I) {
    dressing_Id[_Dressing::_type.handheld] = I;
    mag->data->Save__Dressing(Data__Manager::_key.id.auto_Save);
    Player__Sprite::Handheld__Set(true);
    UI__Gameplay__Toolbar::Refresh__Handheld();
    Network__Multiplayer__Passage::Dressing__Change__Self(_Dressing::_type.handheld, I);
}

bool Self::Term_Objects(int Kd, int Od) { return mag->objects->Term__Kind_Object_Id(Kd, Od); }
bool Self::Term_Objects(int Kd, std::string_view Parent_Name, int Parent_Id) {
    return mag->objects->Term__Kind__Parent(Kd, Parent_Name, Parent_Id);
}

bool Self::Objects_Bind(int Kd, int Od, int Parent_Id) {
    Objects__Main* c = Term_Objects(Kd, Od) ? mag->objects->Main(Kd, Od) : nullptr;
    if (!c) return false;
    objects = {Kd, Od, Parent_Id, Network_Name(), c, objects.temp};
    c->_parent = {Objects__Manager::_parent.type.player, objects.parent_Name, Parent_Id};
    return true;
}

// What was bound may be gone by now.
static Obj bound(const Self::Objects& O) {
    return O.c && Self::Term_Objects(O.kind_Id, O.parent_Name, O.parent_Id) ? O.c->root : Obj{};
}

void Self::Objects__Parent() {
    const Obj it = bound(objects);
    it.parent(image.angle);
    it.scale({1, 1});
    it.angle(0);
}
void Self::Objects__Position(Vec2 Pos) { bound(objects).at(Pos); }
void Self::Objects_Unbind() {
    const Obj it = bound(objects);
    it.parent(mag->objects->root);
    it.scale({1, 1});
    it.angle(0);
}

std::string Self::Network_Name() { return Network__Multiplayer__Roomlink::Network_Name(); }
