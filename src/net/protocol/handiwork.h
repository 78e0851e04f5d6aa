#pragma once
#include "net/protocol/message.h"

// Where building is forbidden, hands are hands: a guest may still take, put down, turn, water, pull and switch, as far
// as a body reaches and as fast as it works.
namespace handiwork {

bool Term__Build();  // it is not forbidden, and nothing else is asked

// Could hands have done this?
bool Takes(Spot At, int D);
bool Puts_Down(Spot At, int D, int I);
bool Changes(Spot At, int D, int I);
bool Draws(Spot At);     // a ball, from a machine
bool Explodes(Spot At);  // what stands there, when it is hit

struct Reach {
    int cells;
    float seconds;  // that a touch takes at least
};
inline constexpr Reach hand{4, 0.1f};  // a watering can reaches furthest
// Lamps are switched from as far as the widest window shows them, and a remote control switches a wall of televisions.
inline constexpr Reach sight{32, 0.01f};

// Could he have done it, from where he said last that he is, and with all that he has done before?
bool Near(Peer From, Vec2 Pos, Reach = hand);
bool Works(Peer From, float Seconds);
bool Reaches(Peer From, Spot At, Reach = hand);  // both
bool Lifts(Peer From);                           // a thing, which may stand elsewhere in his game

// As host: what is refused he has already done in his own game. Is he told how it is here? Not if he never stops.
bool Corrects(Peer From);

}  // namespace handiwork
