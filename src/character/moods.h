#pragma once

// What others do to a character in state S: the state that it leads to, or -1 if it takes no notice.
int To_Shy(int S);                // kissed, given a flower, farted at
int To_Helpless(int S);           // watered, or caught with the plunger
int To_Splashed(int S);           // in the bathtub
int To_Slapped(int S, int Hand);  // by the first hand or the second
