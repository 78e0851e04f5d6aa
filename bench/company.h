#pragma once
#include "bench/game_run.h"
#include "net/guest/guest.h"

// Guests around the player. They run, dash, jump and wave, and each is told another state four times a second.
struct Company {
    int frames = 0;
    float away;  // all of them, to the right

    explicit Company(int guests, float Away = 0) : away(Away) {
        for (int i = 0; i < guests; ++i)
            mag->guest->Add({.name = std::to_string(i),
                             .position = place(i),
                             .dressing = _Dressing::Id_To_String(mag->player->dressing_Id)});
    }
    Vec2 place(int I) const { return mag->player->phy.position.world + Vec2{12.f * I - 70 + away, 8}; }
    void tell() {
        constexpr int states[] = {_id.run.standard, _id.dash.standard, _id.jump.standard, _id.greet.front.fast};
        if (Guest__Main* const guest = mag->guest->Find(std::to_string(frames % 15))) {
            guest->Position(place(frames % 15));
            guest->To(states[frames / 15 % std::size(states)]);
        }
        ++frames;
    }
};
