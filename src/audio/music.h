#pragma once
#include <vector>

#include "engine/random.h"

// The music of the open world: piano and guitar, and one more instrument that changes whenever the music starts over.
struct Music {
    void Bgm__Gameplay__Start();
    void Bgm__Gameplay__Update();
    void Bgm__Gameplay__Stop();
    void Bgm__Gameplay__Fade(bool Switch);     // away, and back; it goes on meanwhile
    void Bgm__Gameplay__Fade__Voice__Start();  // silent at once
    void Bgm__Gameplay__Fade__Voice__End() { Bgm__Gameplay__Fade(true); }

private:
    struct {
        bool active = false;
        int time_Sample = 0, id = 0;  // the piano's place a frame ago; the changing part
        float volume = 0;             // that all parts have or go to
        std::vector<int> left;        // parts that have not had their turn
        Random chance{0};             // its own, so that music never changes the game
    } _bgm;
    void Fade(float Time, float Vol, bool End_Stop = false);
    void Choose();
};
