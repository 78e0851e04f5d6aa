#pragma once
#include "audio/sound.h"
#include "audio/surroundings.h"

// What is heard of the world: its places by day and night, its weather, its water.
struct Ambient {
    struct Loop {
        int id;
        bool active = false;
        void Start(float Vol);
        void Stop();
    };
    Loop Field__Morning{_Sound::_id.noise.field_Morning}, Field__Night{_Sound::_id.noise.field_Night},
        City__Morning{_Sound::_id.noise.city_Morning}, City__Night{_Sound::_id.noise.city_Night},
        Desert{_Sound::_id.noise.desert}, Rain__Small{_Sound::_id.se.rain_Small},
        Rain__Large{_Sound::_id.se.rain_Large}, Umberlla__Rain{_Sound::_id.se.umberlla.rain},
        River{_Sound::_id.se.river};

    void Init() { background = river = 1; }

    // Brings all loops in line with the world. Cheap when nothing has changed.
    void Background__Refresh(const Surroundings& Now = Surroundings::Now());
    void Background__Stop();  // all but the river
    void River__Check(const Surroundings& Now = Surroundings::Now());
    void Thunder();

private:
    float background = 1, river = 1;  // how much comes through: less under a roof, and behind a menu
};
