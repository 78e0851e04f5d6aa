/*
 * Runs the player's physics for a frame and keeps his picture in step with his body. _Update frees
 * a buried body, clears the old contacts and lets Step take the move; Step answers the general
 * body code with rules that depend on the player's state and reports contacts as he leaves and
 * arrives. The checks for the world's edge, the head and the guests follow the move. End commits
 * the position and checks the edge again. Whatever places the body directly goes through
 * Position__Set, so the picture follows.
 */
#include "player/physics/physics.h"

#include "audio/sound.h"
#include "character/manager.h"
#include "character/states/rules.h"
#include "core/base_arithmetic.h"
#include "player/effect.h"
#include "player/names.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"
#include "world/physics/step.h"

using Self = Player__Physics;
using World = Physics__Manager;
using Forces = Character__Physics;

static constexpr auto& timing = World::_timeing;

void Self::Init() {
    constexpr auto& box = Character__Manager::collider.standard;
    World::_New(phy(), box.pivot, box.size.width, box.size.height);
}

// What he touches may change his state on the way.
struct Self::Step final : Body_Step {
    // The rules ask S() anew each time, since a hook such as leaves or arrives can have changed
    // the state in between.
    Step() : Body_Step(::phy()) {}
    static int S() { return ply().state; }

    bool awake() override { return keys().is_Input; }  // something may be used
    bool belts() override { return Forces::Term__Conveyor__State__Horizontal(S()); }
    bool lifts() override { return Forces::Term__Conveyor__State__Vertical(S()); }
    bool slowed() override { return Forces::Term__Prev__Interact__Liquid(phy, S()); }
    bool slopes() override {
        return term.Standard(S())
                   ? Forces::Term__Slope__Standard(phy, S()) || Forces::Term__Slope__Standard__Player(S())
                   : Forces::Term__Slope__Special(S());
    }
    bool downhill() override { return !fly.Among_Us__Float(S()) && !fly.Broom_Fly(S()); }
    // In a special tile state he may overlap the tile he uses. For the same reason _Update doesn't
    // look whether he is buried then.
    bool solid() override { return !term.Special__Tile(S()); }
    void floor() override { Border__Bottom(); }
    // Fills the contacts of the old place, which a later grab at a wall reads as timing.prev,
    // before the slide moves on along its piece.
    void leaves() override {
        Contact__Interact__Common(timing.prev);
        Contact__Interact__Tile();
        Player__Physics__Slide::Check();
    }
    // The renewal comes last because getting off stairs and walls is judged by the contacts of the
    // new place.
    void arrives() override {
        World::Conveyor_Check(phy, timing.new_);
        Contact__Interact__Common(timing.new_);
        Player__Physics__Renew::Check();
    }
};

void Self::_Update() {
    Physics_Body& body = phy();
    if (seat.other.Armoire__Move(ply().state) || seat.other.Tourist_Train(ply().state)) return;
    if (!term.Special__Tile(ply().state) && !go.Dash_Slide(ply().state) && World::Term__Buried(body)) {
        // The view would go with him, and the stroke that covers him astray.
        if (mag->input->Term__Builds()) return;
        World::Position_Free(body);
    }
    // Has to precede the step, whose hooks only add contacts; otherwise a ladder left behind would
    // still count as touched.
    Prev__Clear();
    // If the step isn't taken, the checks that belong to a move are left out, but saving, the
    // splash and the release of guests still run.
    if (Step().take()) {
        Edge__Check();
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
    for (auto& stair : touched.stair.contact) stair = {};
    for (auto& climb : touched.climb.contact) climb = {};
    // Copied before the step writes the new value, so both can be compared during the frame.
    phy().contact.bottom_Prev = phy().contact.bottom;
}

void Self::End() {
    World::Position_End(phy());
    Edge__Check();
}

// A body that has left the world above or below stands again at its edge.
void Self::Edge__Check() {
    Physics_Body& body = phy();
    const float height = MyExtension::TPS(mag->tile->_world_Size.height), y = body.position.world.y;
    // He is out as soon as his top or bottom edge passes the border. With a height of 1600 and a
    // top of 24, y = 1580 reaches 1604, so he is put back to 1576; exactly at the border he stays.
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
    const float width = MyExtension::TPS(mag->tile->_world_Size.width);
    Vec2 at = phy().position.world - Spot(world.bottom_Left.x, world.bottom_Left.y + 1).place();
    // With a width of 1000, a player at 10 and a view that begins at 980, the difference is -970,
    // which wraps to 30, just right of the view's left edge. Without a width there is nothing to
    // wrap.
    if (width > 0) at.x = Arithmetic::Set_Loop(at.x, width);
    ply().root.at(display.bottom_Left.place() + at);
}

// Whoever is put somewhere looks around there, even at rest.
void Self::Position__Set(Vec2 Pos) {
    phy().position.world = Pos;
    phy().refresh = true;
    Display();
}
// These keep the other coordinate and all end in Position__Set, so each call also asks for a
// refresh and moves the picture.
void Self::Position__Set__X(float X) { Position__Set({X, phy().position.world.y}); }
void Self::Position__Set__Y(float Y) { Position__Set({phy().position.world.x, Y}); }
void Self::Position__Add__X(float X) { Position__Set__X(phy().position.world.x + X); }
void Self::Position__Add__Y(float Y) { Position__Set__Y(phy().position.world.y + Y); }

// A world remembers where the player last stood; but not that he was half over the edge of a bank, or he would begin in
// the water.
void Self::Auto_Save() {
    const Physics_Body& body = phy();
    const auto under = body.tiles[timing.new_][World::tile.middle.bottom.lower].list;
    const bool water = under.size() && under[0].traits & Physics__Detect::liquid;
    // The middle may hang over open water while a foot still rests on the bank. Water with
    // something solid in its cell is saved as usual, and so is a place with no cell below.
    if (body.contact.bottom && !(water && under[0].colliders == Colliders{})) mag->data->Auto_Save__Player_Position();
}

void Self::Heading__Check() {
    const Physics_Body& body = phy();
    const auto head = body.tiles[timing.new_][World::tile.top].list;
    // The upper border of the world also stops him, but there is no tile there to strike.
    if (!body.border.top.bounce || !head.size() || head[0].y >= mag->tile->_world_Size.height) return;
    static const States strong = under(go.Dash, climb.Move__Fast, fly.Fly, chain.Front__Jump, chain.Front__Fly);
    static const States dry = under(fly.Jump, fly.Broom_Fly) - _id.broom_Fly._float;
    // Strong moves shake the view even under water; a plain jump or a broom ride only while the
    // upper middle of the body is out of it.
    if (!strong(ply().state) && !(dry(ply().state) && !Physics__Liquid::Term__Contact__Middle__Upper(body))) return;
    mag->camera->Shake(Camera__Manager::_shake.common);
    mag->effect->Set__Send(Effect__Manager::_id.press_Down.hit,
                           body.position.world + Vec2{body.collider.pivot.x, body.collider.top}, 0);
    Player__Sound::Play__Send(_Sound::_id.se.heavy);
}
