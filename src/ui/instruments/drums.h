#pragma once
#include "ui/instruments/body.h"

// Drum kit, taiko and temple block: pieces that are struck, and move for a moment.
struct Instrument_Drums : Instrument_Body {
    struct Piece {
        Obj moving;       // at rest at its parent's origin
        int self, other;  // its sound, here and in the room
        void (*pose)();   // of the player
        int ring;
        enum Motion { dip, swing, bell } motion = dip;
        float amount = -1;  // of the dip in units; of the swing, its first angle
        float time = 0.1f;
        bool tuned = true;  // a melody plays on it, and meanwhile the player doesn't
        Obj lower{};        // of a bell
        float timer = -1;   // since it was struck
    };
    std::vector<Piece> pieces;
    int (*piece_at)(Vec2 Off) = nullptr;  // if one pad is several pieces: by the way from its middle; -1 for none

    void Add(Obj Pad, const Piece&);
    bool Input__Began(int Pad) override;
    void Demo__Down(Note) override;
    void _Update() override;

private:
    void Strike(Piece&, Vec2 At);
};
