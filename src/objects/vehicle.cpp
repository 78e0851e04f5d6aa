#include "objects/vehicle.h"

#include "audio/sound.h"
#include "character/actor.h"
#include "character/driving.h"
#include "core/manager.h"
#include "core/palette.h"
#include "net/protocol/objects.h"
#include "objects/coat.h"
#include "objects/roster.h"
#include "render/sky/background_manager.h"

using namespace vehicles;

struct Vehicle::Row {
    struct Layer {
        Piece piece;
        Actor::Depth side = Actor::Depth::back, standard = Actor::Depth::back;  // against a rider, by view
    };
    struct Places {  // in one view, from its feet
        Vec2 sign, lamp;
        std::optional<Vec2> second_Lamp;
    };
    Coat_Pictures& pictures;
    Vec2 size, carried;
    std::span<const Layer> layers;  // from back to front
    bool engine = true;
    int wheel_Steps, sign_Steps;
    bool wheels_Rest = false;  // in a picture of their own
    int beam_Width;
    Places side, standard;
};

namespace {

using enum Actor::Depth;
using Row = Vehicle::Row;
constexpr auto& ids = _Objects::id._object;
constexpr std::string_view names[] = {"standard"};

constexpr float friction = 500, beat = 0.05f;
constexpr struct { float slow, fast; } spokes{0.1f, 0.025f};  // seconds a step, at rest and at top speed
constexpr struct {
    float alpha, fade;
    int side, standard;
} beam{0.7f, 1.4f, 32, 16};

Coat_Pictures bicycles("Bicycle"), motorcycles("Motorcycle"), cars("Car");

// clang-format off
constexpr Row::Layer bicycle_Layers[] = {
    {Piece::wheels}, {Piece::body}, {Piece::pedals}, {Piece::cover, back, middle}, {Piece::lamp, back, middle}};
constexpr Row::Layer motorcycle_Layers[] = {
    {Piece::wheels}, {Piece::fire}, {Piece::body}, {Piece::cover, back, front}, {Piece::lamp, back, front}};
constexpr Row::Layer car_Layers[] = {
    {Piece::fire}, {Piece::body}, {Piece::cover, front, front}, {Piece::wheels, front, front},
    {Piece::lamp, front, front}};

constexpr Row bicycle{
    .pictures = bicycles, .size = {16, 10}, .carried = {-1, -2}, .layers = bicycle_Layers, .engine = false,
    .wheel_Steps = 3, .sign_Steps = 3, .beam_Width = 8,
    .side = {.sign = {9.5f, 9}, .lamp = {6, 7}}, .standard = {.sign = {9.5f, 9}, .lamp = {4, 6.5f}}};
constexpr Row motorcycle{
    .pictures = motorcycles, .size = {20, 12}, .carried = {-2, -1}, .layers = motorcycle_Layers,
    .wheel_Steps = 2, .sign_Steps = 4, .beam_Width = 8,
    .side = {.sign = {13, 9}, .lamp = {10, 7.5f}}, .standard = {.sign = {11, 9}, .lamp = {4.5f, 7}}};
constexpr Row car{
    .pictures = cars, .size = {20, 24}, .carried = {-2.5f, -2}, .layers = car_Layers,
    .wheel_Steps = 4, .sign_Steps = 4, .wheels_Rest = true, .beam_Width = 12,
    .side = {.sign = {17.5f, 9}, .lamp = {13, 7.5f}},
    .standard = {.sign = {16, 9}, .lamp = {-0.5f, 7.5f}, .second_Lamp = Vec2{10, 7.5f}}};
// clang-format on

}  // namespace

std::span<const std::string_view> Vehicle::State_Names() const { return names; }

void Vehicle::Start() {
    Body({.size = row.size});
    wheels.Start(row.wheel_Steps, beat);
    flames.Start(2, beat);
    if (kind_Id == ids.motorcycle.yellow || kind_Id == ids.motorcycle.black) light = white;
}

void Vehicle::Enter(int) {
    gear = {};
    if (row.engine) Horn__End();
}

void Vehicle::Update() {
    Animate(phy.speed.x);
    Speed_Add_Timer();
    if (Physics_Step()) {
        if (phy.interact.conveyor.contact) Speed_Zero();
        if (Physics__Manager::Term_Border_Bounce_Horizontal(phy)) phy.speed.x = -phy.speed.x;
        Try_Speed_Y__Heading();
        Speed_Y_Grounding();
        if (Physics__Manager::Term_Border_Bounce(phy)) Sound_Play(_Sound::_id.se.ball);
        Objects_Liquid_Across();
    }
    if (phy.contact.bottom) Physics_Friction(friction);
    else Physics_Gravity();
}

void Vehicle::Update__Held() {
    const Actor* rider = Term_Carry() ? nullptr : Holder();
    Animate(rider ? rider->phy.speed.x : 0);
}

void Vehicle::Animate(float Spd_X) {
    if (!row.engine) wheels.period = std::lerp(spokes.slow, spokes.fast, driving::Pace(Spd_X));
    if (row.engine ? gear.rolls : Spd_X != 0) wheels.Run();
    if (gear.fire) flames.Run();
    if (sounding && sign.Run() && sign.step == 0 && !row.engine) Horn__End();
    dusk = std::clamp(dusk + (mag->bg->period.Term__Night() ? beam.fade : -beam.fade) * frame_time(), 0.f, 1.f);
}

void Vehicle::Horn() {
    sounding = true;
    sign.Start(row.sign_Steps, beat);
}

// ---- its light

void Vehicle::Light__Toggle() {
    Light__Set(light == white ? off : light + 1);
    send(row.engine ? messages::motorcycle_Light : messages::bicycle_Light, kind_Id, "", object_Id, light);
}

void Vehicle::Light__Set(int Step) {
    light = Step;
    if (light == off) dusk = 0;
    Sound_Play(_Sound::_id.se.button_Switch);
}

// ---- its picture

void Vehicle::Dress() {
    static const Picture_Id cone = picture_id("Objects_Beam");
    for (std::size_t i = 0; i < row.layers.size(); ++i) pieces[i] = coat_sprite(pivot, 0);
    for (Sprite& one : beams) {
        one = sprite(pivot, "", {.pivot = Pivot::left});
        one.picture(cone);
    }
    sign_Sprite = coat_sprite(pivot, 0);
}

int Vehicle::Step_Of(Piece Of) const {
    switch (Of) {
        case Piece::fire: return flames.step;
        case Piece::wheels: return !row.engine || gear.rolls ? wheels.step : row.wheels_Rest ? row.wheel_Steps : 0;
        case Piece::pedals: return gear.pedal;
        case Piece::lamp: return light;
        default: return 0;
    }
}

void Vehicle::Look() {
    const bool side = gear.view == View::side;
    const Actor* rider = hold == Hold::ridden ? Holder() : nullptr;
    const auto depth = [&](Actor::Depth Ds, std::size_t I) {
        if (!rider) return depths[I];
        const auto& his = _Sprite.depth.player.standard.images[rider->_sprite.depth_Id];
        return (Ds == back ? his.objects_Backs : Ds == middle ? his.objects_Middle_Fronts : his.objects_Fronts)[I];
    };

    pivot.at(Term_Carry() ? row.carried : Vec2{});
    std::size_t i = 0;
    for (const Row::Layer& layer : row.layers) {
        const Sprite piece = pieces[i];
        piece.picture(row.pictures(coat, Frame{layer.piece, gear.view, Step_Of(layer.piece)}.number()));
        piece.depth(depth(side ? layer.side : layer.standard, i++));
        piece.obj.at({0, (layer.piece == Piece::wheels ? 0 : gear.shake) - 0.5f});
        if (layer.piece == Piece::fire) piece.obj.active(gear.fire);
    }
    Look__Beams(depth(front, i));

    sign_Sprite.obj.active(sounding);
    if (!sounding) return;
    sign_Sprite.picture(row.pictures(0, Frame{Piece::sign, View::side, sign.step}.number()));
    sign_Sprite.obj.at((side ? row.side : row.standard).sign);
    sign_Sprite.depth(depth(front, i + 1));
}

void Vehicle::Look__Beams(int Depth) {
    const bool side = gear.view == View::side;
    const Row::Places& places = side ? row.side : row.standard;
    const std::optional<Vec2> lamps[] = {places.lamp, places.second_Lamp};
    Color color = light == yellow ? _Palette::_yellow._1 : _Palette::white;
    color.a = beam.alpha * dusk;
    for (std::size_t i = 0; i < beams.size(); ++i) {
        const bool shines = lamps[i] && light != off && dusk > 0;
        beams[i].obj.active(shines);
        if (!shines) continue;
        beams[i].obj.at(*lamps[i] + Vec2{0, gear.shake});
        beams[i].size(side ? beam.side : beam.standard, row.beam_Width);
        beams[i].color(color);
        beams[i].depth(Depth);
    }
}

// Parked, and then under way in both views, with all that it can show.
bool Vehicle::Pose(int I) {
    constexpr int steps = 4;
    Enter(0);
    if (I == 0) return true;
    const int step = (I - 1) % steps;
    gear = {.view = I > steps ? View::standard : View::side, .rolls = true, .fire = row.engine, .pedal = step + 1};
    Horn();
    wheels.step = step % wheels.count;
    flames.step = step % flames.count;
    sign.step = step % sign.count;
    light = step % (white + 1);
    return I <= 2 * steps;
}

Species::Made New_Bicycle() { return std::make_unique<Vehicle>(bicycle); }
Species::Made New_Motorcycle() { return std::make_unique<Vehicle>(motorcycle); }
Species::Made New_Car() { return std::make_unique<Vehicle>(car); }
