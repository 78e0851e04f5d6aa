#pragma once
#include <optional>

#include "engine/label.h"
#include "ui/melodies/melody.h"
#include "ui/melodies/play.h"

// A melody while it is played: play.cpp runs its clock and judges, play.layout.cpp shows it.
struct Melody_View {
    static constexpr float late = 0.5f;  // seconds after its time in which a key can still be hit
    static constexpr float countdown_Time = 3.5f, fade_Time = 0.25f;
    Obj obj;

    UI__Gameplay__Melody::Type type{};
    std::function<void()> back;
    enum State { ready, play, end } state = ready;
    float timer = 0;  // since the countdown or the end screen began
    bool paused = false, overlay = true;

    struct Entry : Melody::Timed {
        bool counts = false;  // the instrument has a key for it
        bool hit = false;
        enum { standby, down, up } press = standby;  // of a demo
    };
    std::vector<Entry> sheet;
    std::size_t first = 0;  // all before it are over
    double clock = 0, length = 0;
    float fall = 0;  // seconds down the whole lane
    float rate = 0;  // seconds for a unit of it
    struct {
        int combo = 0, top = 0, total = 0, played = 0;
    } counter;
    enum Rank { perfect, excellent, enjoy };
    std::optional<Rank> rank;

    struct Lane {
        Obj light;
        std::array<Sprite, 2> effect;
        const Entry* hit = nullptr;      // while its effect is shown,
        float timer = 0;                 // and for how long
        const Entry* pressed = nullptr;  // last, by a demo
    };
    std::array<Lane, Note::keys> lanes;
    struct {
        float timer = 1;
        bool top = false;
    } pop;

    // Those that have begun to fall, and are not over yet.
    std::span<Entry> Live();

    void Build();
    void Show();
    void Counters__Refresh() const;
    void Rank__Refresh();
    static float Lane_Length();

private:
    struct Bar {  // with soft corners
        std::array<Sprite, 2> pieces;
        static Bar Build(Obj Parent, int Depth, Color = {});
        void Place(float X, float Width, float Bottom, float Top) const;
    };
    struct Falling {
        Obj obj;
        Bar bar;
        Sprite arrow;
    };
    struct Counter {
        Label value, pop;
    };
    std::vector<Falling> pool;
    std::array<Counter, 3> counters;  // combo, best and total; in a test the notes played
    Obj shown, middle, marker, end_Buttons;
    Sprite number, progress;
    Label time_Label, rank_Label;
    long long second = -1;  // that the label says

    void Lanes__Build();
    void Timeline__Build();
    void Counters__Build();
    void Keys__Show();
    void Countdown__Show() const;
    void End__Show() const;
};
