/*
 * Plays one of five scripts in which the coin is fetched. Start draws the script, _Update advances
 * it and turns its cues into the state of coin and arm, and the end cue resets all but the id.
 * Each script grabs before it pulls, swallows before it shuts the lid, and finishes with thanks.
 */
#include "ui/games/coin_works.h"

namespace {

using namespace cue;
using namespace beats;

constexpr float pry = 0.6f;                      // the lid
constexpr float halfway = 0.5f, hover = 0.725f;  // the paw

constexpr Beat call = wait(0.5f, voice), start = wait(1, running | arm_Ready);
constexpr Beat shut = lid(1, 0, 0.25f, all_Stop), thanks = wait(0.25f, all_Stop | voice | end);
constexpr Beat pull(float time, Cues then = 0) { return arm(0, 1, time, pulled | then); }
constexpr Beat swallow(float time) { return {Beat::clock, 0, 1, time, swallowed}; }

// clang-format off
constexpr Step plain[] = {
    call, start, lid(0, 1, 0.5f, arm_Stop), wait(1, arm_Ready), arm(0, 1, 2, grab), pull(0.5f, arm_Stop),
    swallow(0.25f), wait(0.25f, arm_Ready), shut, thanks};

// Beats of the lid must join: it rises to 0.6, waits, and goes on from there.
constexpr Step peeking[] = {
    start, lid(0, pry, 1, arm_Stop), call, wait(2, arm_Ready), lid(pry, 1, 0.25f), arm(0, 1, 0.5f, grab), pull(0.25f),
    swallow(0.25f), shut, thanks};

constexpr Step sneaking[] = {
    call, start, lid(0, 1, 2, arm_Stop), wait(1, arm_Ready), arm(0, hover, 2, arm_Stop), wait(2, arm_Ready),
    arm(hover, 1, 0.125f, grab), pull(0.125f), swallow(0.125f), shut, thanks};

constexpr Step caught_Out[] = {
    start, lid(0, 1, 0.25f), arm(0, hover, 0.25f, arm_Stop), wait(0.125f, voice), wait(2, arm_Ready),
    arm(hover, 1, 0.125f, grab), pull(0.125f), swallow(0.125f), shut, thanks};

// Here the grab belongs to the wait after the last reach, so the paw rests on the coin first.
constexpr Step dithering[] = {
    call, start, lid(0, 1, 0.5f), wait(0.125f), arm(0, hover, 1), arm(hover, halfway, 0.75f),
    arm(halfway, hover, 0.25f), arm(hover, halfway, 0.75f), arm(halfway, 1, 0.25f, arm_Stop), wait(2, grab | arm_Ready),
    pull(0.125f, arm_Stop), swallow(0.25f), wait(0.25f, arm_Ready), shut, thanks};
// clang-format on

constexpr Routine::Script routines[Coin_Works::routine_Number] = {plain, peeking, sneaking, caught_Out, dithering};

}  // namespace

// The id must be in range already, as it indexes the table.
bool Coin_Works::Term__Valid() const { return Term__Within(routines[id]); }

void Coin_Works::Start(Routine_Pool& pool) {
    *this = {{.id = pool.Draw()}};
    active = coin.there = true;
}

Cues Coin_Works::_Update(float Seconds) {
    if (!active) return 0;
    const Cues cues = Advance(routines[id], Seconds);
    // This comes before the grab is handled: arm still stands at 1 from the reach then, and the
    // coin would jump to the end of the pull.
    if (pulling) coin.pulled = arm;
    if (cues & grab) {
        pulling = true;
        arm = 0;
    }
    if (cues & pulled) coin.sliding = true;
    if (cues & swallowed) coin.there = false;
    // Last, as it clears active and the coin; the caller still gets the end from cues.
    if (cues & end) *this = {{.id = id}};
    return cues;
}
