#include "audio/sound.h"
#include "core/base_arithmetic.h"
#include "objects/coat.h"
#include "objects/roster.h"
#include "objects/thing.h"

// Balls bounce, roll and run down slopes. Squares only fall and slide, and stop dead at whatever they meet.
namespace {

using World = Physics__Manager;
constexpr auto& ids = _Objects::id._object;
constexpr std::string_view names[] = {"standard"};

struct Ball_Row {
    Kind_Run kinds;
    float size, friction = 100, gravity = 200;
    float bounce_Min = 10;   // slower than this it does not bounce
    float rotate_Rate = 20;  // degrees for each unit
    int sound = _Sound::_id.se.ball;
};
// clang-format off
constexpr Ball_Row balls[] = {
    {.kinds = {ids.ball, ids.soccer}, .size = 10},
    {.kinds = Kind_Run(ids.basketball), .size = 13},
    {.kinds = Kind_Run(ids.gacha_Ball), .size = 7, .friction = 600, .gravity = 400, .bounce_Min = 15, .rotate_Rate = 5,
     .sound = _Sound::_id.se.gacha_Ball},
    {.kinds = Kind_Run(ids.beachball), .size = 15},
};
// clang-format on
constexpr float kept = 0.75f;  // of its speed, by a bounce
constexpr struct { float hop, accelerate, max; } slope{10, 80, 300};

struct Ball : Thing {
    const Ball_Row* row = nullptr;
    float angle = 0;
    Obj axle;

    std::span<const std::string_view> State_Names() const override { return names; }

    void Start() override {
        row = std::ranges::find_if(balls, [&](const Ball_Row& one) { return one.kinds(kind_Id); });
        Body({.size = {row->size, row->size}, .gravity = row->gravity});
    }

    void Update() override {
        Speed_Add_Timer();
        if (Physics_Step()) {
            if (phy.interact.conveyor.contact) Speed_Zero();
            if (World::Term_Border_Bounce(phy)) Bounce();
            Objects_Liquid_Across();
        }
        if (phy.contact.bottom) Roll();
        else Physics_Gravity();
        angle = Arithmetic::Loop_Angle(angle - phy.speed.x * row->rotate_Rate * frame_time() * phy.direction);
    }

    void Bounce() {
        float &x = phy.speed.x, &y = phy.speed.y;
        const bool fast_X = std::abs(x) > row->bounce_Min, fast_Y = std::abs(y) > row->bounce_Min;
        if (!fast_X && !fast_Y) return;
        if (World::Term_Contact_Slope(phy)) {
            // A slope turns the one speed into the other, upwards and away from itself.
            const float rise = std::abs(x) * kept;
            x = y * kept;
            y = rise > 0 ? rise : slope.hop;
            if ((x > 0 ? phy.border.right : phy.border.left).bounce) x = -x;
        } else {
            if (fast_X && World::Term_Border_Bounce_Horizontal(phy)) x *= -kept;
            if (fast_Y && World::Term_Border_Bounce_Vertical(phy)) y *= -kept;
        }
        if (!phy.interact.conveyor.contacts[World::_timeing.prev].down) Sound_Play(row->sound);
    }

    void Roll() {
        World::Grounded_Speed_Y_Zero(phy, row->bounce_Min);
        if (!World::Term_Contact_Slope(phy) || phy.slope.change) return Physics_Friction(row->friction);
        if (World::Term_Contact_Slope_Full(phy)) return;
        const int down = phy.slope.left.contact ? Constants::left : Constants::right;
        const float speed = phy.speed.x * down;
        if (speed < slope.max) phy.speed.x = std::min(speed + slope.accelerate * frame_time(), slope.max) * down;
    }

    void Dress() override {
        static Coat_Pictures pictures("Ball");
        axle = object(pivot, {.y = row->size / 2});
        Part(coat_sprite(object(axle, {.y = -row->size / 2}), 0)).picture(pictures(coat, 0));
    }
    void Look() override { axle.angle(Term_Carry() ? 0 : angle); }
};

struct Square : Thing {
    std::span<const std::string_view> State_Names() const override { return names; }

    void Start() override { Body({.size = {10, 10}}); }

    void Update() override {
        Speed_Add_Timer();
        if (Physics_Step()) {
            Physics__Dead_Stop();
            if (World::Term_Border_Bounce(phy)) Sound_Play(_Sound::_id.se.ball);
            Objects_Liquid_Across();
        }
        if (phy.contact.bottom) Physics_Friction(500);
        else Physics_Gravity();
    }

    void Dress() override {
        static Coat_Pictures pictures("Square");
        Part(coat_sprite(pivot, 0)).picture(pictures(coat, 0));
    }
};

}  // namespace

Species::Made New_Ball() { return std::make_unique<Ball>(); }
Species::Made New_Square() { return std::make_unique<Square>(); }
