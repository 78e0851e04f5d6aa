#pragma once
#include "audio/sound.h"
#include "audio/surroundings.h"

// What is heard of the world: its places by day and night, its weather, its water.
struct Ambient {
    struct Loop {
        int id;
        float volume;
        bool active = false;
        void Start(float Vol);
        void Stop();
    };
    Loop Field__Morning{_Sound::_id.noise.field_Morning, 0.09f}, Field__Night{_Sound::_id.noise.field_Night, 0.06f},
        City__Morning{_Sound::_id.noise.city_Morning, 0.2f}, City__Night{_Sound::_id.noise.city_Night, 0.25f},
        Desert{_Sound::_id.noise.desert, 1}, Rain__Small{_Sound::_id.se.rain_Small, 0.6f},
        Rain__Large{_Sound::_id.se.rain_Large, 0.3f}, Umberlla__Rain{_Sound::_id.se.umberlla.rain, 0.75f},
        River{_Sound::_id.se.river, 0.1f};

    void Init() { background = river = 1; }

    // Brings all loops in line with the world. Cheap when nothing has changed.
    void Background__Refresh(const Surroundings& Now = Surroundings::Now());
    void Background__Stop();  // all but the river
    void River__Check(const Surroundings& Now = Surroundings::Now());
    void Thunder();

private:
    float background = 1, river = 1;  // how much comes through: less under a roof, and behind a menu
};
