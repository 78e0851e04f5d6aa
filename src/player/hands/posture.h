#pragma once
#include "player/hands/activities.h"
#include "player/names.h"
#include "progress/player_guide.h"

// What the activities share.

inline const Posture& here() { return posture_of(ply().state); }
inline const Posture_Rules& rules() { return Posture_Rules::Of(here().place()); }
inline int aim() { return phy().direction * here().side; }  // the side to which he acts

void Begin(Place_, int S);  // he stops for it, unless he is in the air
void Rest();
void Rest__When_Over();
void Rest__When_Let_Go();  // over, and the key is up
// To act to that side he turns, but on a wall he only reaches back.
Place_ Toward(int Dir);
bool Term__Can_Turn();

// Rules: true if they have led back to the rest.
bool Rest__If_Lost(int Action);      // he no longer holds what it takes
bool Rest__If_Released(int Action);  // that, or the key is up

// A posture's hints; -1 where it has none.
struct Posture_Hints {
    int kiss = -1, slap = -1, clap = -1, rock_Paper_Scissors = -1, fart = -1, smell = -1, drink = -1, clink = -1,
        clink_Combo = -1, sneeze = -1, bubbles = -1, whistle = -1, slash = -1, shoot = -1, board = -1;
    Guide_Ids::Put board_Put{-1, -1, -1, -1};
};
const Posture_Hints& hints();  // of where he is now
inline void Hint(int Guide, Asked_By How = {}) {
    if (Guide >= 0 && !How.touch) Player__Guide::Count(Guide);
}
