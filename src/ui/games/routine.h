#pragma once
#include <array>
#include <initializer_list>
#include <span>
#include <vector>

// What the two boxes do by themselves: routines of numbered steps, each of which waits or moves the lid or the arm, and
// then gives its cues. Numbers of routines, steps and beats travel in messages.

using Cues = unsigned;
namespace cue {
// clang-format off
enum : Cues {
    // Sounds. The first two are loops.
    running = 1 << 0, arm_Ready = 1 << 1, running_Stop = 1 << 2, arm_Stop = 1 << 3, arm_Action = 1 << 4,
    cover_Open = 1 << 5, cover_Close = 1 << 6, collide = 1 << 7, rattle = 1 << 8, voice = 1 << 9,
    // The useless box.
    bulb_On = 1 << 10, bulb_Off = 1 << 11, glow_On = 1 << 12, glow_Follow = 1 << 13, glow_Fade = 1 << 14,
    glow_Off = 1 << 15, switch_Off = 1 << 16,
    // The coin box.
    grab = 1 << 17, pulled = 1 << 18, swallowed = 1 << 19,

    end = 1 << 20,
    all_Stop = running_Stop | arm_Stop,
};
// clang-format on
}  // namespace cue

struct Routine {
    struct Beat {
        // The glow follows a lit lid. `clock` takes the timer from 0 to 1. `own` is left to the box.
        enum What { wait, lid, lit_Lid, arm, clock, own } what = wait;
        float from = 0, to = 0, time = 0;
        Cues then = 0;
        bool counts = false;  // in a repeat: a round is counted here, and the last round ends here
        Cues again = 0;       // given here unless it was the last
    };
    struct Step {
        std::array<Beat, 4> beats{};
        int length = 1, rounds = 0;
        Cues then = 0;

        constexpr Step(Beat only) : beats{only} {}
        constexpr Step(int Rounds, std::initializer_list<Beat> round, Cues Then = 0)
            : length(0), rounds(Rounds), then(Then) {
            for (const Beat& beat : round) beats[length++] = beat;
        }
    };
    using Script = std::span<const Step>;

    int id = 0, step = 0;
    float timer = 0;
    float lid = 0, arm = 0;  // 0: shut, inside. 1: open, all the way out
    struct {
        int number = 0, step = 0;
        float timer = 0;
    } count;

    Cues Advance(Script, float Seconds);  // a frame, in which at most one beat ends
    void Next__Step();
    bool Term__Within(Script) const;
    // Two have set it going at once: all players see the same.
    bool Goes_Before(const Routine& Other) const { return step == 0 && Other.step == 0 && id < Other.id; }

    // Moves a value at the pace of the whole way, wherever it starts. True: it has arrived.
    static bool Move(float& Value, float From, float To, float Share);
};

// The words in which routines are written.
namespace beats {
using Beat = Routine::Beat;
using Step = Routine::Step;

constexpr Beat wait(float time, Cues then = 0) { return {Beat::wait, 0, 0, time, then}; }
constexpr Beat lid(float from, float to, float time, Cues then = 0) { return {Beat::lid, from, to, time, then}; }
constexpr Beat arm(float from, float to, float time, Cues then = 0) { return {Beat::arm, from, to, time, then}; }
constexpr Beat counted(Beat beat, Cues again = 0) {
    beat.counts = true;
    beat.again = again;
    return beat;
}
}  // namespace beats

// Gives the plain routine first, and then all of them in a new order, over and over.
struct Routine_Pool {
    int number;
    std::vector<int> left{0};

    int Draw();
    void Refill();
};
