#include "net/guest/guest.h"

#include "audio/sound_manager.h"
#include "character/links.h"
#include "character/looks/swing.h"
#include "character/manager.h"
#include "character/posture.h"
#include "core/global.h"
#include "net/guest/physics.h"
#include "objects/kinds.h"
#include "player/part.h"
#include "player/tiles/tent.h"
#include "render/view/camera_manager.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"

using Self = Guest__Main;
using namespace asked;

namespace {

constexpr int margin = 1;  // cells beside the screen in which he is still shown

// A little longer than from one report to the next, so that a late one makes no halt.
constexpr float catch_Up = 0.125f;
constexpr float leap = 96;  // further than this he has not walked
constexpr float round_Trip = 0.5f;

constexpr int front = _Tile::depth.front;

void Vacate(Spot At, int S) {
    static constexpr States shown = under(_id.tent.small, _id.sleep, _id.kneel, _id.kowtow);  // by the tile's state
    if (in(_id.tent.middle, S)) Tent::Middle__Vacate(At, S);
    if (shown(S)) Tile__Toggle::_State(At.x, At.y, front, Constants::off, 0, false);
}

// What he has started by a message of its own.
void Silence(int S) {
    constexpr auto& se = _Sound::_id.se;
    if (S == _id.watering) mag->sound->Stop(se.watering.other);
    if (S == _id.defecate.side.piss || S == _id.defecate.front.piss) mag->sound->Stop(se.piss.other);
    if (all(&Posture::whistle, phase.action)(S)) mag->sound->Stop(se.whistle.other);
    if (!in(_id.trumpet, S)) return;
    for (int id = first_of(se.trumpet.loop.other); id <= last_of(se.trumpet.loop.other); ++id) mag->sound->Stop(id);
}

}  // namespace

void Self::Init(const Guest__Manager::Snapshot& Seen, int Depth_Id) {
    constexpr auto& box = Character__Manager::collider.standard;
    name = Seen.name;
    Physics__Manager::_New(phy, box.pivot, box.size.width, box.size.height);
    _Dressing::String_To_Id(dressing_Id, Seen.dressing);
    root = object(obj);
    Actor::Init(Depth_Id);
    cursor.Init(Depth_Id);
    Direction(Seen.direction);
    Position(told = Seen.position);
    lag = {};
    Enter(_id.idle.standard.standard);
    Dressing__Refresh();

    if (term.Special__Objects(Seen.state)) Ride(Seen.kind_Id, Seen.object_Id, Seen.parent_Id);
    else Pick_Up(Seen.kind_Id, Seen.object_Id, Seen.parent_Id);
    Guest__Physics::_Update(*this);
    To(Seen.state);
    Name_Refresh();
    Refresh();
}

void Self::_Update() {
    pulled = std::max(pulled - frame_time(), 0.f);
    hands._Update();
    corrections._Update();
    words._Update();
    lag = lag_Time > frame_time() ? lag * (1 - frame_time() / lag_Time) : Vec2{};
    lag_Time -= frame_time();
    if (mounted && !objects.c) Ride__End(phy.position.world, phy.direction);
    // Also where nobody sees him, or he would come into view late.
    Speed_Add_Zero();
    State__Update();
    Guest__Physics::_Update(*this);
    if (Camera__Display::Term(phy.position.world + lag, margin)) {
        Sprite__Update();
        Character__Effect::Liquid__Update(eff, phy, state, false);
    }
    Refresh();
}

// Hand in hand with the player he neither lags nor trembles.
static bool Term__With_Player(const Actor& Who) { return chain.Chain(Who.state) && chain.Chain(ply().state); }

void Self::Position(Vec2 Pos) {
    Pos.x = Arithmetic::Set_Loop(Pos.x, static_cast<float>(Arithmetic::TPS(mag->tile->_world_Size.width)));
    if (Pos == phy.position.world) return;
    lag += Nearest(phy.position.world, Pos) - Pos;
    lag_Time = catch_Up;
    if (Term__With_Player(*this) || go.Dash_Slide(state) || !root.active() || std::hypot(lag.x, lag.y) > leap) lag = {};
    phy.position.world = Pos;
    phy.position.tile = Physics__Manager::Position_Offset_Tile(phy, {});
    phy.refresh = true;
}

void Self::Pull(Vec2 Pos) {
    Position(Pos);
    pulled = round_Trip;
}

void Self::Refresh() {
    const auto seen = Camera__Display::At(phy.position.world + lag, margin);
    const bool hides = term.Invisible(state);
    root.active(seen.has_value());
    if (seen) root.at(*seen);
    steady(root, Term__With_Player(*this) ? ply().root : root);
    name__Root.active(Global.setting.multiplayer.guest_Name && !hides);
    if (seen || hides) cursor.Hide();
    else cursor.Point(links::way(ply(), *this));
}

void Self::Name_Refresh() { name__Label.text(plain(account.user_Name)); }

void Self::Release() {
    if (const auto left = cell) {
        mag->guest->Tile__Lock(name, *left, false);
        Vacate(*left, state);
    }
    if (state == _id.swing || state == _id.rocking_Horse) Swinging::Stop(*this);
    Let_Go();
    Silence(state);
    Enter(_id.idle.standard.standard);  // his look stops what it has left running
}

bool Term__Led(const Actor& Guest) { return chain.Front(ply().state) && links::leads(ply(), Guest); }
