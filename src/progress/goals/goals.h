#pragma once
#include <array>
#include <string>
#include <vector>

#include "progress/explore_ids.h"

// Small things to do in the world, of which the player is given one at a time: the first ten in their order, then one
// out of a group. What was collected is kept, and a goal that waits for it; any other is chosen anew at every start.
namespace Goals {

inline constexpr int per_Day = 10, change_Price = 1;

struct Picture {
    enum Kind { tile, worn, sign } kind;
    enum Sign { night, rain, world, beside, tree };
    int id, type = 0;  // the type of dressing, of what is worn or held
};

struct Goal {
    struct {
        int first = 0, again = 0;
    } reward;  // in candies
    std::vector<Picture> pictures;
    bool collected = false;  // ever
};
inline std::array<Goal, _Explore.number> all;
inline std::vector<std::vector<int>> groups;  // each from easy to hard

inline struct Current {
    int id = -1;           // none before start-up
    bool reached = false;  // its reward waits
    bool seen = false;     // on its page
} current;

int Today();               // how many were collected since midnight
std::string Text(int Id);  // in the player's language
int Reward();
inline bool Term__Day_Over() { return Today() >= per_Day; }
inline bool Term__First_Ten() { return !all[last_of(_Explore._id.startup)].collected; }
bool Term__Open();  // goals are switched on, no tutorial runs, and the current one is not reached yet
inline bool Term__Open(int Id) { return current.id == Id && Term__Open(); }
inline bool Term__Asked(int Id) { return Term__Open(Id) && current.seen; }  // a hand may point the way
bool Term__Hand_Full();  // the thing that is asked for is within reach, but what he holds takes the action key

void Choose();
void Change();   // for one that was paid for: never the same again
bool Reach();    // the current one. False: it could not be kept for the next start
bool Pay();      // in one batch with the candy, so that no reward is paid twice
void Collect();  // notes it and chooses the next; who calls it has paid the reward

}  // namespace Goals
