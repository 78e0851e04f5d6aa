#include "audio/sound_manager.h"
#include "core/base_arithmetic.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/other.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

// Hiding in an armoire, knocking, and slipping into the next one that is shut.
using Self = Player__State__Special__Tile__Other;

namespace {

constexpr auto& hint = _Guide.id.tile.home.furniture.large.armoire.hide;
constexpr auto& goal = _Explore._id.tile.home.armoire.hide;
constexpr int size = 2;  // of an armoire, in cells

bool down_Lock = false;  // down is still held from a knock or a glide: letting it go doesn't open the door
struct {
    Vec2 from, way;
    float timer = 0;
} glide;

void Climb__Update() {
    if (!State::Term__Shown()) return;
    State::_Set(_id.armoire.ready);
    Player__Physics::Position__Add__Y(Special::raised.armoire);
}

void Ready__Update() {
    if (!State::Term__Shown()) return;
    State::_Set(_id.armoire.hide);
    down_Lock = false;
    Special::Tile__State(Constants::off);
    mag->explore->Reach(goal.hide);
}

void Knock() {
    down_Lock = true;
    Player__Sound::Play__Send(_Sound::_id.se.knock_Wood);
    mag->explore->Reach(goal.knock);
}

// Way: in armoires, to the right and up.
Spot Next(Spot Way) { return {Special::Beside(Way.x * size).x, Special::Cell().y + Way.y * size}; }

bool Try_Glide(Spot Way) {
    if (!Could::Glide(Way)) return false;
    glide = {phy().position.world, Way.place() * size};
    State::_Set(_id.armoire.move);
    Special::Take(Next(Way));
    mag->sound->Play(_Sound::_id.se.jump);
    mag->explore->Reach(goal.move);
    return true;
}

// A glide takes a second.
void Glide__Update() {
    glide.timer = std::min(glide.timer + frame_time(), 1.f);
    const Vec2 at = glide.from + glide.way * glide.timer;
    const float width = mag->tile->_world_Size.width * _Tile::pixel_Size;
    Player__Physics::Position__Set(Arithmetic::Set_Loop(at.x, width), at.y);
    if (glide.timer < 1) return;
    State::_Set(_id.armoire.hide);
    down_Lock = true;
}

// Into the armoire to which the held keys point. False: he has only knocked.
bool Glide_Or_Knock() {
    if (Try_Glide({hor(), 0})) {
        Player__Guide::Count(hint.move.horizontal);
    } else if (Try_Glide({0, ver()})) {
        Player__Guide::Count(hint.move.vertical);
    } else {
        Knock();
        Player__Guide::Count(hint.action);
        return false;
    }
    return true;
}

// On his own armoire, or on one of the four around it.
bool Try_Touch(const Keys::Touched& Touch) {
    const auto armoires = [](int cells) { return static_cast<int>(std::floor(static_cast<float>(cells) / size)); };
    const Spot way{armoires(Special::Columns_To(Touch.tile_World)), -armoires(Special::Cell().y - Touch.tile_World.y)};
    if (way == Spot{}) Knock();
    return std::abs(way.x) + std::abs(way.y) == 1 && Try_Glide(way);
}

bool Keys__Hidden() {
    if ((keys().action.start && Glide_Or_Knock()) || Keys::First_Touch(Try_Touch)) return true;
    const bool steps_Out = !down_Lock && keys()._down.end;
    if (!keys()._down.keep) down_Lock = false;
    if (!steps_Out && !keys().jump.start) return false;
    Special::Tile__State(Constants::on);
    if (steps_Out) Special::To__Stand(Special::raised.armoire);
    else Special::To__Jump();
    return true;
}

// Somebody may shut the door in his face, or find him.
bool Fall__If_Moved() {
    const bool hidden = ply().state == _id.armoire.hide;
    if (Special::Term__Offers(_Tile::interact.armoire) && Special::Term__Open() != hidden) return false;
    if (ply().state == _id.armoire.climb) Stand::Down();
    else Air::Tumble();
    return true;
}

}  // namespace

bool Could::Glide(Spot Way) {
    return Way != Spot{} && Tile__Term::Interact__Armoire(mag->tile->Id_(Next(Way), _Tile::depth.front)) &&
           mag->tile->Toggle_State(Next(Way), _Tile::depth.front) == Constants::off;
}

void Self::Armoire__Climb() {
    State::_Set(_id.armoire.climb);
    Special::Idle();
}

void Armoire__Handlers(Player__Handlers& on) {
    on(_id.armoire.climb, Climb__Update);
    on(_id.armoire.ready, Ready__Update);
    on(_id.armoire.move, Glide__Update);
    on.input(_id.armoire.hide, Keys__Hidden);
    on.renew(under(_id.armoire) - _id.armoire.move, Fall__If_Moved);
}
