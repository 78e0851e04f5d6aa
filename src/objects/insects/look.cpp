#include <cmath>
#include <numbers>

#include "objects/insects/frames.h"
#include "objects/insects/insect.h"

namespace insects {

using enum Action;
namespace first = insect_Frame;

static constexpr float cell_Size = _Tile::pixel_Size;
static constexpr float lean = 20;    // in degrees, over an edge that only its tail still touches
static constexpr float draught = 3;  // afloat, its legs are in the water
static constexpr float shortest_Thread = 2;

void Insect::Dress() {
    if (kind.spins) thread = Part(sprite(root, "Objects_Thread", {.pivot = Pivot::bottom}));
    figure = object(pivot);
    const Obj canvas = object(figure);
    canvas.at({0, kind.size / 2 - first::canvas / 4.f});
    picture = Part(coat_sprite(canvas, 0));
}

void Insect::Look() {
    const Stance stance = Stance_Now();
    figure.at({stance.feet.x * phy.direction, stance.feet.y});
    figure.angle(stance.angle);
    picture.picture((*kind.pictures)(coat, Frame()));
    if (!kind.spins) return;
    const bool hangs = action() == Action::hang && Hang__Length() >= shortest_Thread;
    thread.enabled(hangs);
    if (!hangs) return;
    thread.obj.at({0, kind.size / 2});
    thread.obj.scale({0.5f, Hang__Length() + kind.size / 2});
}

bool Insect::Pose(int I) {
    if (I >= 2 * std::ssize(State_Names())) return false;
    Enter(I / 2);
    frames.step = I % 2;
    view = I % 2 ? View::front : View::side;
    return true;
}

int Insect::Frame() const {
    const bool front = view == View::front;
    const int step = frames.step, rest = front ? first::front : first::side;
    const int on_Back = front ? first::back_Front : first::back_Side;
    switch (action()) {
        case idle: return rest;
        case perceive: return step ? first::side : first::twitch;
        case web: return step ? first::twitch : first::side;
        case turn: return first::turn + step;
        case lie: return on_Back;
        case struggle: return on_Back + step;
        case revise: return front ? first::revise_Front : first::revise_Side;
        case Action::fall: return fall.on_Back ? on_Back : rest;
        case climb_Idle: return first::climb_Idle;
        case climb_Perceive: return step ? first::climb_Idle : first::climb_Twitch;
        case Action::hang: return hang.step == Hanging::underwater ? first::climb + step : first::climb_Idle;
        case climb:
        case climb_Fast:
        case climb_Turn:
        case underwater: return first::climb + step;
        case fly: return first::fly + step;
        default: return first::walk + step;
    }
}

// Its box may rest on a slope by one corner. Its feet are on the slope, or on the floor beside that.
Insect::Stance Insect::Stance_On_Slope(Vec2 Feet) const {
    constexpr auto& slope = Collider_Terms::_collider.slope;
    const Vec2 below = Feet - Vec2{0, kind.size / 2 - hair};
    const Colliders cell = colliders_at(below);
    const float bottom = std::floor(below.y / cell_Size) * cell_Size;
    const float along = below.x - std::floor(below.x / cell_Size) * cell_Size;
    if (cell[slope.left.enable]) return {{0, bottom + along - Feet.y}, 45.f * phy.direction};
    if (cell[slope.right.enable]) return {{0, bottom + cell_Size - along - Feet.y}, -45.f * phy.direction};
    return {{0, Surface{}.bears(cell) ? bottom + cell_Size - Feet.y : 0}};
}

// Its box may stand over an edge. Its feet are where the tiles are.
Insect::Stance Insect::Stance_On(Surface On, Vec2 Pos) const {
    const float half = kind.size / 2;
    Stance stance{Vec2{0, half} - On.normal() * half, On.angle(phy.direction)};
    const Vec2 feet = Pos + stance.feet;
    if (On.bears(colliders_at(feet - On.normal() * hair))) return stance;

    if (On.id == Surface::floor && Physics__Manager::Term_Contact_Slope(phy)) return Stance_On_Slope(feet);
    const Vec2 ahead = On.ahead(phy.direction);
    const float over = std::remainder(distance_along(feet, ahead), cell_Size);
    const Vec2 edge = feet - ahead * (over + std::copysign(hair, over)) - On.normal() * hair;
    if (std::abs(over) > half + hair || !On.bears(colliders_at(edge))) return stance;
    return {stance.feet - ahead * over, stance.angle - lean * over / half};
}

Insect::Stance Insect::Stance_Now() const {
    if (Term_Carry()) return {};
    if (action() == swim) return {{0, -draught}};
    if (action() == Action::corner) {
        const float done = timer / corner_Time;
        const Vec2 feet = corner.first.feet + (corner.last.feet - corner.first.feet) * done;
        return {feet + Vec2{0, corner.drop * done}, std::lerp(corner.first.angle, corner.last.angle, done)};
    }
    if (Term__Clings()) return Stance_On(surface, Position());

    // Off a surface it turns about the middle of its box.
    const bool head_Down = action() == Action::hang || (Term__Climbs() && kind.flies && heading < 0);
    float angle = head_Down ? 180 : 0;
    if (action() == climb_Turn) angle += half_Turn * timer / time;
    if (action() == Action::fall) angle += fall.angle;
    const float turned = angle * std::numbers::pi_v<float> / 180, half = kind.size / 2;
    return {{half * std::sin(turned) * phy.direction, half - half * std::cos(turned)}, angle};
}

}  // namespace insects
