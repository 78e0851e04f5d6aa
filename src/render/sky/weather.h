#pragma once
#include <vector>

#include "core/my_behaviour.h"
#include "render/sky/fading.h"

// The weather: what falls and drifts over the whole view, the drops and flakes around the player, lightning. Whoever
// decides for the world lets it change now and then.
struct Background__Weather : MyBehaviour {
    struct Ids {
        int sunshine, pollen, rain, thunderstorm, snow, leaf, sakura, glow, star, number;
    };
    static constexpr Ids _id = numbered<Ids>();

    Obj root;
    int id = 0;  // the world's file fills it before the second set-up

    void Init__First();
    void Init__Second();
    void _Update();
    void Change__Input(int I);  // as the player chooses
    void Change(int I, bool Sound);
    void _Set(int I, bool Init);  // also when the host says so
    void Elapse__Reset();         // the next change of its own takes its time again
    void Position__Refresh();     // the layers stay where they are in the world

    static bool Term__Rain(int I) { return I == _id.rain || I == _id.thunderstorm; }
    bool Term__Rain() const { return Term__Rain(id); }
    bool Term__Effect() const;  // does it reach the player?

    // For the drops and flakes themselves, which are effects.
    struct Sway {
        int step = 0;
        float speed = 0;
    };  // to the right and back to the left
    struct Fall {
        float x_Accelerate, x_Limit, y;
    };                                                           // speeds; y: downwards
    static Vec2 Update__Position(Sway&, const Fall&, Vec2 Pos);  // one frame of swaying and falling
    static constexpr Fall _snow{7.5f, 7.5f, 2.5f}, _leaf{7.5f, 10, 1.5f}, _sakura = _leaf, _glow{10, 7.5f, -10};
    struct Rain {
        float speed, angle, min, max;
    };  // min, max: seconds between two drops
    static constexpr Rain _rain{100, 15, 0.015f, 0.03f}, _thunderstorm{150, 30, 0.01f, 0.02f};
    static constexpr float glow_Time = 0.075f;  // between its two pictures
    static float Effect__Position_Y();          // from the player to just beyond the view's edge

    Fading pollen_Air;
    void Pollen__Effect__Start();  // a flower is smelled
    bool Term__Pollen__Effect__Show() const;

private:
    // What covers the whole view: a sheet of rain, or layers of flakes, leaves or sparks, one behind the other.
    struct Layer {
        Obj pivot;  // keeps to the world's cells
        Sprite sprite;
        Curve fade;
        Sway sway;
    };
    struct Sheets {
        Obj root;  // only while they are to be seen
        Fading fading;
        std::vector<Layer> layers;
        Picture_Id pictures[2]{};  // that leaves, petals and sparks show by turns
    };
    Sheets rain, drifts[4];  // of snow, leaf, sakura and glow
    float rain_Speed = 0;
    struct Clock {
        int step = 1;
        float timer = 0, time = 0;
    } effect, pollen, glow, elapse;
    struct {
        Sprite sprite;
        Clock strike;
        float timer = 0;
    } thunder;
    struct Stars {
        int type = 1, type_Max = 6, step = 1;
        float timer = 0;
    } star_Back, star_Front;

    void Elapse__Update();
    void Leave(int I);
    void Enter(int I, bool Init);
    void Thunder();
    void Thunder__Update();

    // ---- weather_sheets.cpp
    static void Fade(Sheets&, Fading::Step, const float* Alphas = nullptr);
    static bool Fade__Update(Sheets&);  // false: there is nothing to be seen
    void Rain__Enter(const Rain&, bool In);
    void Rain__Update();
    void Drift__Enter(int I);
    void Drift__Update(int I);

    // ---- weather_effects.cpp
    void Effect__Start(float Min, float Max);
    void Effect__Update(int Ed, float Min, float Max, int Positive);
    void Pollen__Update();
    void Star__Update();
    void Star(Stars&, int Depth);
};
