#include "player/physics/physics.h"

#include "audio/sound.h"
#include "character/manager.h"
#include "character/states/rules.h"
#include "core/base_arithmetic.h"
#include "player/effect.h"
#include "player/names.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Self = Player__Physics;
using World = Physics__Manager;
using Forces = Character__Physics;

static constexpr auto& timeing = World::_timeing;

void Self::Init() {
    constexpr auto& box = Character__Manager::collider.standard;
    World::_New(phy(), box.pivot, box.size.width, box.size.height);
}

void Self::_Update() {
    Physics_Body& body = phy();
    if (seat.other.Armoire__Move(ply().state) || seat.other.Tourist_Train(ply().state)) return;
    if (!term.Special__Tile(ply().state) && !go.Dash_Slide(ply().state) && World::Term__Buried(body)) {
        // The view would go with him, and the stroke that covers him astray.
        if (mag->input->Term__Builds()) return;
        World::Position_Free(body);
    }
    Prev__Clear();
    Physics__Detect::_Set(body, timeing.prev, body.position._world.prev);
    Prev__Conveyor();
    // At rest nothing is looked for. Pressing a key is enough to look: something may be used.
    if (keys().is_Input || body.speed.add != Vec2{} || body.interact.conveyor.is_End || body.refresh) {
        Forces::Prev__Interact__Liquid(body, ply().state);
        Contact__Interact__Common(timeing.prev);
        Contact__Interact__Tile();
        World::Speed_Limit(body);
        Player__Physics__Slide::Check();
        Slope();
        if (!body.slide.movement && !body.slope.movement) {
            World::Clear_Check(body);
            World::Position_Check(body);
            Physics__Detect::_Set(body, timeing.check, body.position._world.check);
            if (!term.Special__Tile(ply().state)) {
                World::Border_Left(body);
                World::Border_Right(body);
                World::Border_Top(body);
                Border__Bottom();
            }
        }
        if (body.slope.smooth_Row >= 0) Player__Guide::Player__Slope(std::exchange(body.slope.smooth_Row, -1), 0);
        World::Position_New(body);
        Physics__Detect::_Set(body, timeing.new_, body.position._world.new_);
        World::Conveyor_Check(body, timeing.new_);
        Physics__Liquid::Check(body, timeing.new_);
        Contact__Interact__Common(timeing.new_);
        Player__Physics__Renew::Check();
        End();
        World::Covered__Check(body);
        Heading__Check();
        Guest__Movement();
    }
    Auto_Save();
    Forces::Liquid__Splash__Across(body);
    Guest__Check__Relieve();
}

void Self::Prev__Clear() {
    auto& touched = ply()._physics;
    ply().prev.position.physics = phy().position.world;
    touched.is_Auto_Save = false;
    for (auto& stair : touched.stair.contact) stair = {};
    for (auto& climb : touched.climb.contact) climb = {};
    phy().contact.bottom_Prev = phy().contact.bottom;
    World::Clear_Prev(phy());
}

void Self::Prev__Conveyor() {
    if (Forces::Term__Conveyor__State__Horizontal(ply().state)) World::Conveyor_Prev_Horizontal(phy());
    if (Forces::Term__Conveyor__State__Vertical(ply().state)) World::Conveyor_Prev_Vertical(phy());
    World::Conveyor_Prev_Speed_Add(phy());
}

void Self::Slope() {
    const int S = ply().state;
    if (!(term.Standard(S) ? Forces::Term__Slope__Standard(phy(), S) || Forces::Term__Slope__Standard__Player(S)
                           : Forces::Term__Slope__Special(S)))
        return;
    World::Slope(phy(), !fly.Among_Us__Float(S) && !fly.Broom_Fly(S));
}

// A body that has left the world above or below stands again at its edge.
void Self::End() {
    Physics_Body& body = phy();
    World::Position_End(body);
    const float height = MyExtension::TPS(mag->tile->_world_Size.height), y = body.position.world.y;
    const bool above = y + body.collider.top > height, below = y + body.collider.bottom < 0;
    if (above || below) {
        State::_Reset();
        body.position.world.y = above ? height - body.collider.top : -body.collider.bottom;
    }
    Display();
}

// The picture stands in the display's frame, where x doesn't wrap: the way around the world is the same place.
void Self::Display() {
    const auto& [display, world] = mag->graphic->tiles;
    const auto edge = [](int cell) -> float { return MyExtension::TPS(cell); };
    const Vec2 at = phy().position.world - Vec2{edge(world.bottom_Left.x), edge(world.bottom_Left.y + 1)};
    const float width = edge(mag->tile->_world_Size.width);
    ply().root.at({edge(display.bottom_Left.x) + (width > 0 ? Arithmetic::Set_Loop(at.x, width) : at.x),
                   edge(display.bottom_Left.y) + at.y});
}

// Whoever is put somewhere looks around there, even at rest.
void Self::Position__Set(Vec2 Pos) {
    phy().position.world = Pos;
    phy().refresh = true;
    Display();
}
void Self::Position__Set__X(float X) { Position__Set({X, phy().position.world.y}); }
void Self::Position__Set__Y(float Y) { Position__Set({phy().position.world.x, Y}); }
void Self::Position__Add__X(float X) { Position__Set__X(phy().position.world.x + X); }
void Self::Position__Add__Y(float Y) { Position__Set__Y(phy().position.world.y + Y); }

// A world remembers where the player last stood.
void Self::Auto_Save() {
    const auto& body = phy();
    const auto cell = [](float at) { return static_cast<int>(at / _Tile::pixel_Size); };
    const bool moved = mag->tile->Loop(cell(body.position.world.x)) != static_cast<int>(body.position.tile.x) ||
                       cell(body.position.world.y) != static_cast<int>(body.position.tile.y);
    ply()._physics.is_Auto_Save = body.contact.bottom && (!body.contact.bottom_Prev || moved);
    if (ply()._physics.is_Auto_Save) mag->data->Auto_Save__Player_Position();
}

void Self::Heading__Check() {
    const Physics_Body& body = phy();
    const auto head = body.tiles[timeing.new_][World::tile.top].list;
    if (!body.border.top.bounce || !head.size() || head[0].y >= mag->tile->_world_Size.height) return;
    static const States strong = under(go.Dash, climb.Move__Fast, fly.Fly, chain.Front__Jump, chain.Front__Fly);
    static const States dry = under(fly.Jump, fly.Broom_Fly) - _id.broom_Fly._float;
    if (!strong(ply().state) && !(dry(ply().state) && !Physics__Liquid::Term__Contact__Middle__Upper(body))) return;
    mag->camera->Shake(Camera__Manager::_shake.common);
    mag->effect->Set__Send(Effect__Manager::_id.press_Down.hit,
                           body.position.world + Vec2{body.collider.pivot.x, body.collider.top}, 0);
    Player__Sound::Play__Send(_Sound::_id.se.heavy);
}
