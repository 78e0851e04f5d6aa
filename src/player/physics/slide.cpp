#include "player/physics/slide.h"

#include <numbers>

#include "player/names.h"
#include "player/physics/physics.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

// The way along one piece. It is laid out beside the piece's cell, also where that reaches over the world's seam.
using Self = Player__Physics__Slide;
using World = Physics__Manager;

namespace {

constexpr float cell = _Tile::pixel_Size, quarter = 90;

// Where a body that faces right enters each shape of arc, seen from its axis. Inside he goes round to the left.
constexpr float first_Angles[] = {
    270, 180, 0,   90,   // inside: bottom left and right, top left and right
    180, 90,  270, 360,  // outside
};

void Lay__Plane(Slide_Piece Piece, Vec2 Corner) {
    auto& plane = phy().slide.plane;
    const auto [from, to] = Piece.shape == Piece.side_Bottom ? std::pair<Vec2, Vec2>{{cell, 0}, {0, 0}}
                            : Piece.shape == Piece.side_Left ? std::pair<Vec2, Vec2>{{0, 0}, {0, cell}}
                                                             : std::pair<Vec2, Vec2>{{cell, cell}, {cell, 0}};
    plane.start = Corner + from;
    plane.end = Corner + to;
    if (phy().direction == Constants::left) std::swap(plane.start, plane.end);
    now().time = cell / phy().speed.x;
}

void Lay__Arc(Slide_Piece Piece, Vec2 Corner) {
    auto& arc = phy().slide.rotate;
    const bool outside = !Piece.inside();
    arc.tile_Id = 1;
    arc.radius = cell * Piece.size;
    arc.axis =
        Corner + Vec2{Piece.right() != outside ? arc.radius : 0, Piece.top() != outside ? cell - arc.radius : cell};
    arc.angle.start = first_Angles[Piece.shape];
    arc.angle.end = arc.angle.start + (outside ? -quarter : quarter);
    if (phy().direction == Constants::left) std::swap(arc.angle.start, arc.angle.end);
    now().time = arc.radius * std::numbers::pi_v<float> / 2 / phy().speed.x;
}

// The view keeps to the middle of the figure, however that is turned.
Vec2 View(Slide_Piece Piece) {
    constexpr auto& at = Camera__Manager::_position;
    const float side = Piece.right() ? phy().collider.right : phy().collider.left;
    if (Piece.shape == Piece.side_Bottom) return at.slide.reverse;
    if (Piece.flat()) return {side / 2, at.slide.side_Y};
    return {side / 4, Piece.top() ? -at.standard.y / 2 : at.standard.y / 2};
}

// The place after this share of the piece; on an arc the feet stay on it.
Vec2 Follow(Slide_Piece Piece, float Share) {
    const auto& way = phy().slide;
    if (Piece.flat()) return way.plane.start + (way.plane.end - way.plane.start) * Share;
    const float angle = std::lerp(way.rotate.angle.start, way.rotate.angle.end, Share);
    const float upright = Piece.inside() ? 270 : 90, radians = angle * std::numbers::pi_v<float> / 180;
    ply().Root__Angle(Arithmetic::Set_Loop(angle - upright, 360.f) * phy().direction);
    return way.rotate.axis + Vec2{std::cos(radians), std::sin(radians)} * way.rotate.radius;
}

bool carries() { return ply().state == _id.dash_Slide.carry; }

}  // namespace

void Self::Start(int Collider, int X, int Y) {
    const Slide_Piece piece = Slide_Piece::of(Collider);
    const Spot entry{mag->tile->Loop(X), Y}, inner = piece.cell(piece.end);
    auto& way = phy().slide;
    way.collider = Collider;
    way.position.tile = entry;
    way.position.origin = {entry.x - inner.x, entry.y - inner.y};
    now().timer = 0;
    if (piece.flat()) Lay__Plane(piece, way.position.origin.place());
    else Lay__Arc(piece, way.position.origin.place());
    mag->camera->Position__Start(View(piece));
}

void Self::Check() {
    if (!go.Dash_Slide(ply().state)) return;
    Physics_Body& body = phy();
    const Slide_Piece piece = Slide_Piece::of(body.slide.collider);
    Vec2& place = body.position._world.check;
    body.slide.movement = true;
    World::Clear_Check(body);
    if (Timers::Term_Timer(now().timer, now().time, false)) {
        const Vec2 corner = Follow(piece, 1);
        place = {std::round(corner.x), std::round(corner.y)};
        return slide::Next();
    }
    place = Follow(piece, now().timer / now().time);
    const Spot reached(static_cast<int>(std::floor(place.x / cell)), static_cast<int>(std::floor(place.y / cell)));
    if (piece.size == 1 || reached == body.slide.position.tile) return;
    ++body.slide.rotate.tile_Id;
    body.slide.position.tile = reached;
    if (slide::Exit__If_Barred()) slide::End__Border();
}

void Self::End__Input() { slide::Exit(); }

// However it ends, also by a blast.
void Self::Leave() {
    ply().Root__Reset();
    mag->camera->Position__Start(Camera__Manager::_position.standard);
    mag->graphic->Reset__Now();
}

void slide::End__Plane() {
    if (carries()) return Go::Dash__Carry();
    Go::Dash({.goes_On = true});
    now()._dash.fall = false;
}

void slide::End__Border() {
    if (carries()) Jump::Carry(Jump::from.level);
    else Jump::Standard(Jump::from.level);
}
