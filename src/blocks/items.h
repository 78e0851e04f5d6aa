#pragma once
#include <cstdint>

#include "engine/vec.h"

// What is known of a tile's looks: who draws it, how it moves, shines and sounds. The families tell it in rules
// (rule.h); here it is by id.
using Painter = void (*)(struct Block__Drawing&);

enum class Ground : std::uint8_t { none, grass, leaf, stone, beach, snow, plank, iron, linoleum, pave };

struct Item {
    // An animation (Block__Animation::_id) that runs while the tile's toggle state lies in a range.
    struct Motion {
        std::int8_t type = -1, from = 0, to = 127;
    };
    // A loop (Block__Sound::_id), likewise. Dry: only while the player isn't under water or in lava.
    struct Noise {
        std::int8_t kind = -1, from = 0, to = 127;
        bool dry = false;
    };
    // `dark` is the night and all that lies below the ground.
    enum When : std::uint8_t {
        never,
        always,
        dark,
        dark_On,
        dark_Lit,
        on,
        dark_Or_Wet
    };  // on: toggle state 1; lit: 1 or more
    struct Light {
        When when = never;
        std::uint8_t size = 0;      // across, in units
        bool astronomical = false;  // the sun and the moons: a steady glow behind all others
        bool back = false;
        Vec2 at;  // from the cell's upper left corner
        Color color{0, 0, 0, 0};
    };

    Painter draw = nullptr;               // none: one sprite, as the catalogue has it
    Painter icon = nullptr;               // the same in menus
    const struct Paint* paint = nullptr;  // the row that `Painted` reads
    Motion moves[2];
    std::int8_t rain = -1;  // instead, while rain falls on it
    Noise sound;
    Light light;
    Ground ground = Ground::none;  // what steps on it sound like
};

const Item& Item_Of(int id);  // any id, also one that makes no sense
