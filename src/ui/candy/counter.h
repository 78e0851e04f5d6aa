#pragma once
#include "core/my_behaviour.h"
#include "core/screen.h"

// The tag in the upper corner that shows the balance. A gain bursts over the screen, flies into it and is counted up.
struct Candy_Counter : MyBehaviour {
    static constexpr int depth = 580;  // over the dialogs, under the curtain
    Obj button;

    static Candy_Counter& Build();
    void Pin(bool Pinned);
    bool Term__Pinned() const { return pinned; }
    void Count(int From, int To);
    void Drop(int Spent);
    void _Update();

private:
    Sprite icon, pop, plus;  // pop: a second candy on the first, which swells or falls
    Label value, spent;
    int number = -1;  // in `value`

    bool pinned = false;
    float slide = 0;   // 0 beyond the edge, 1 in its place
    float linger = 0;  // seconds until it leaves by itself
    struct {
        bool active = false;
        int from = 0, to = 0;
        float timer = 0, pop_Timer = 0;
    } count;
    struct Flying {
        Obj obj;
        Vec2 spread;
    };
    std::vector<Flying> burst;
    float burst_Timer = 0;
    enum { still, swelling, falling } popping = still;
    float pop_Timer = 0;

    void Layout();
    void Show(int Number);
    void Slide(float Share);
    void Burst(int Gain);
    void Burst__Clear();
    void Burst__Update();
    void Count__Update();
    void Pop__Update();
};
