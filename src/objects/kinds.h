#pragma once
#include "engine/ids.h"
#include "world/tiles/ids_animals.h"

// Every colour of every ball, vehicle and animal is a kind. Their numbers travel between players.
struct Kind_Ids {
    struct {
        Object_ ball;
        int soccer, basketball;
        Gacha_Ball_ gacha_Ball;
        int beachball;
        Object_ square;
        Bicycle_ bicycle;
        Motorcycle_ motorcycle;
        Car_ car;
    } _object;
    Animals_ animal;
    struct {
        struct {
            int red, yellow, green, blue, purple, pink, white;
        } laser;
    } other;
    int number;
};

// A run of kinds: `Objects__Term::Vehicle(Kd)`. That of one species is simply `in(_Objects::id.animal.pig, Kd)`.
struct Kind_Run {
    int start = 0, end = -1;  // both included

    constexpr Kind_Run() = default;
    constexpr Kind_Run(const auto& from, const auto& to) : start(first_of(from)), end(last_of(to)) {}
    constexpr explicit Kind_Run(const auto& group) : Kind_Run(group, group) {}
    constexpr bool operator()(int Kd) const { return start <= Kd && Kd <= end; }
    constexpr int size() const { return end - start + 1; }
};

// What can be done with each kind, as content/tables/objects/ has it.
struct _Objects {
    static constexpr Kind_Ids id = numbered<Kind_Ids>();

    // clang-format off
    struct Objects {
        bool data, eraser;  // it is saved with the world; it can be erased and blown up
        // `interact`: the action meets it. `destory`: and removes it.
        struct {
            bool pick;
            struct { bool stand, squat; } _pick;
            struct { bool up, jump; } ride;
            struct { bool interact, destory; } press_Down;
            struct { bool interact, destory, bounce; } slash;
            struct { bool interact, destory, counteract; } shoot;
            struct { bool destory; } shoe_Hit;
            struct { bool interact, destory; } broom_Sweep;
        } state;
        struct { bool action; } interact;
    };
    // clang-format on
    static Objects objects[id.number];
};

// The groups that span several species.
struct Objects__Term {
    static constexpr auto& thing = _Objects::id._object;
    static constexpr auto& animal = _Objects::id.animal;

    static constexpr Kind_Run All{thing, _Objects::id.other}, Ball{thing.ball, thing.beachball},
        Vehicle{thing.bicycle, thing.car}, Animal{animal}, Animal__Large{animal.pig, animal.alpaca},
        Animal__Other{animal.bat, animal.cockroach}, Insect{animal.ladybug, animal.cockroach},
        Laser{_Objects::id.other.laser};
    static constexpr bool Animal__Small(int Kd) { return Animal(Kd) && !Animal__Large(Kd) && !Animal__Other(Kd); }
};
