#pragma once
#include <array>

#include "objects/thing.h"
#include "objects/vehicle_frames.h"

// A bicycle, a motorcycle or a car. Parked, it is a block with a lamp; a rider sets its `gear` and then calls `Show`.
struct Vehicle : Thing {
    struct Row;
    struct Gear {
        vehicles::View view = vehicles::View::side;
        bool rolls = false, fire = false;  // of those with an engine
        float shake = 0;                   // how far the body is above its wheels
        int pedal = 0;                     // the rider's step, from 1
    } gear;

    explicit Vehicle(const Row& row) : row(row) {}

    void Horn();  // a horn's sign stays until it is ended; a bell's goes by itself
    void Horn__End() { sounding = false; }

    std::span<const std::string_view> State_Names() const override;
    void Start() override;
    void Enter(int) override;
    void State__Carry() override { Enter(0); }
    void Update() override;
    void Update__Held() override;
    void Dress() override;
    void Look() override;
    bool Pose(int I) override;

    void Light__Toggle() override;
    void Light__Set(int Step) override;
    bool Term__Light() const override { return light != vehicles::off; }

private:
    const Row& row;
    Frames wheels, flames, sign;
    bool sounding = false;
    int light = vehicles::yellow;
    float dusk = 0;  // 0 to 1: how much of its beams is seen

    std::array<Sprite, 6> pieces;
    std::array<Sprite, 2> beams;
    Sprite sign_Sprite;

    void Animate(float Spd_X);
    int Step_Of(vehicles::Piece) const;
    void Look__Beams(int Depth);
};
