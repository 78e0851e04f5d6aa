#pragma once
#include "player/tiles/other.h"

// What both kinds of tent share.
namespace Tent {

using Sides = decltype(_id.tent.small.hide);

void Crawl_In(int S);  // he faces right until he is out again
void Rustle();         // for all to hear

// Of three states, the one that the direction keys ask for: a side for as long as its key is held, and from one side to
// the other through the middle.
int Leaning(int S, const Sides& Places);

// ---- tent_for_two.cpp
void Middle__Handlers(Player__Handlers& on);
void Middle__Vacate(Spot At, int S);  // a guest who was in this state there has left the room

}  // namespace Tent
