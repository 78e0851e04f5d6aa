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

bool Near(Peer From, Vec2 Pos, Reach = hand);  // of where he said last that he is

// His hands do it, if they have had the time for it beside all that they have done before.
bool Try_Work(Peer From, float Seconds);
bool Try_Reach(Peer From, Spot At, Reach = hand);  // if that is near
bool Try_Lift(Peer From);                          // a thing, which may stand elsewhere in his game

// As host: what is refused he has already done in his own game. He is told how it is here, unless he never stops.
bool Try_Correct(Peer From);

}  // namespace handiwork
