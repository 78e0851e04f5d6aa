/*
 * Holds the routines as tables of constant steps and finds the one for the current id. A step is
 * one beat or a repeated round, and the cues written in a beat are given when it ends, so a wait
 * often carries the sound of the movement after it. Useless_Works::_Update plays them. Each opens
 * with a wait of one second and closes with shut, the only beat that gives end.
 */
#include "ui/games/useless_works.h"

namespace {

using namespace cue;
using namespace beats;

constexpr float raised = Useless_Works::arm_Raised, touch = Useless_Works::arm_Touch;
// Heights over the lift of 39 in useless_box.layout.cpp: at on_Arm the lid has risen 21, at low
// 13.
constexpr float on_Arm = 21 / 39.f, low = 13 / 39.f, ajar = 0.1f;  // the lid

constexpr Cues wake = cover_Open | bulb_On | running, light = bulb_On | glow_On, lunge = arm_Ready | arm_Action;
constexpr Cues flip = bulb_Off | glow_Fade | switch_Off, slam = collide | running_Stop;

constexpr Beat lit(float from, float to, float time, Cues then = 0) { return {Beat::lit_Lid, from, to, time, then}; }
constexpr Beat strike(float from, float time, Cues then = 0) { return arm(from, 1, time, flip | arm_Stop | then); }
constexpr Beat withdraw(float time) { return arm(1, 0, time, arm_Stop); }
// Must be the last step, since end makes Obey reset the works. A lid resting at on_Arm closes in
// about 0.054 s when time is 0.1, as Move keeps the pace of the whole way.
constexpr Beat shut(float time) { return lid(1, 0, time, collide | end); }
// own has to be the first beat of its step, because _Update looks only there before it calls
// Flicker.
constexpr Beat start = wait(1, wake), flicker{Beat::own};

// clang-format off
constexpr Step plain[] = {
    start, lit(0, 1, 0.5f), wait(0.1f, arm_Ready), arm(0, touch, 1, arm_Stop), wait(0.25f, arm_Action),
    arm(touch, 1, 0.1f, flip), wait(0.25f, arm_Ready), withdraw(1), wait(0.25f, cover_Close), shut(0.5f)};

// The first closing uses slam and not shut, since end would cut the routine off before the arm has
// come out.
constexpr Step peek_First[] = {
    start, lit(0, on_Arm, 0.1f), wait(3, cover_Close), lit(on_Arm, 0, 0.1f, bulb_Off | glow_Off | slam),
    wait(1, cover_Open), lit(0, 1, 0.1f, lunge), strike(0, 0.25f), wait(0.25f, arm_Ready), withdraw(0.25f),
    wait(0.1f, cover_Close), shut(0.1f)};

constexpr Step peek_Last[] = {
    start, lit(0, 1, 0.1f), wait(0.25f, lunge), strike(0, 0.25f), wait(0.25f, arm_Ready), withdraw(0.25f),
    wait(0.25f, cover_Close), lid(1, 0, 1.5f, running_Stop),
    wait(2, cover_Open | running), lid(0, on_Arm, 0.1f), wait(2.5f, cover_Close), shut(0.1f)};

// Five rounds give bulb_Off five times but light only four, as the counted beat stands first and
// ends the last round; the wait behind them lights the bulb again.
constexpr Step rattling[] = {
    wait(1),
    {15, {lid(0, ajar, 0.075f), counted(lid(ajar, 0, 0.075f, collide))}, wake},
    lit(0, 1, 0.1f),
    {5, {counted(wait(0.05f, bulb_Off)), wait(0.05f, light)}},
    wait(0.25f, light), wait(0.1f, arm_Ready), arm(0, raised, 1.5f, arm_Stop | arm_Action), strike(raised, 0.25f),
    wait(0.25f, arm_Ready), arm(1, raised, 0.25f, arm_Stop), wait(0.25f, cover_Close), lid(1, on_Arm, 0.25f, collide),
    arm(raised, 0, 0.25f, arm_Stop), wait(0.25f, cover_Close), shut(1)};

// The last round stops at the counted beat, with the lid open. So cover_Close comes before each of
// the four bites, once from the wait in front and three times from the rounds.
constexpr Step chewing[] = {
    start, lit(0, 1, 0.25f), wait(0.1f, lunge), strike(0, 0.5f), wait(1, cover_Close),
    {4, {lid(1, low, 0.1f, rattle | cover_Open), counted(lid(low, 1, 0.1f)), wait(0.1f, cover_Close)}},
    wait(1, arm_Ready), withdraw(0.5f), wait(0.25f, cover_Close), shut(0.1f)};

constexpr Step six_Jabs[] = {
    start, lit(0, 1, 0.1f, lunge), strike(0, 0.2f), wait(1, arm_Ready),
    {6, {arm(1, raised, 0.1f, arm_Stop), counted(arm(raised, 1, 0.1f), arm_Ready)}},
    wait(1, arm_Ready), withdraw(0.25f), wait(0.5f, cover_Close), lid(1, 0, 0.1f, slam),
    wait(1.5f, running | cover_Open), lid(0, 1, 0.1f), wait(2.5f, cover_Close), shut(0.1f)};

constexpr Step creeping[] = {
    start, lit(0, 1, 0.1f), wait(1, lunge), arm(0, touch, 8, arm_Stop), wait(0.25f, arm_Action),
    arm(touch, 1, 0.1f, flip), wait(0.2f, arm_Ready), withdraw(0.2f), wait(0.2f, cover_Close), shut(0.1f)};

constexpr Step flapping[] = {
    start, lit(0, 1, 0.1f), wait(0.1f, cover_Close),
    {14, {lit(1, 0, 0.1f, collide), counted(lit(0, 1, 0.1f), cover_Close)}},
    {5, {wait(0.05f, bulb_Off), counted(wait(0.05f, light))}},
    wait(0.2f, bulb_Off), wait(0.2f, light), wait(1, lunge), strike(0, 0.5f), wait(0.5f, arm_Ready), withdraw(0.5f),
    wait(0.5f, cover_Close), shut(0.1f)};

constexpr Step standing_Guard[] = {
    start, lit(0, 1, 0.1f, lunge), strike(0, 0.25f, cover_Close), lid(1, on_Arm, 0.1f), wait(2, cover_Open),
    lid(on_Arm, 1, 0.1f), wait(0.1f, lunge),
    {3, {arm(1, raised, 0.1f, arm_Stop), wait(0.1f), counted(arm(raised, 1, 0.1f), lunge)}},
    lid(1, on_Arm, 0.1f), wait(3, cover_Open), lid(on_Arm, 1, 0.1f), wait(0.2f, arm_Ready), withdraw(0.25f),
    wait(0.2f, cover_Close), lid(1, 0, 0.1f, slam),
    wait(1.5f, cover_Open), lid(0, 1, 0.1f, lunge), arm(0, 1, 0.25f, arm_Stop | cover_Close),
    lid(1, on_Arm, 0.1f), wait(3, cover_Open), lid(on_Arm, 1, 0.1f), wait(0.2f, arm_Ready), withdraw(0.25f),
    wait(0.2f, cover_Close), shut(0.1f)};

// The arm waits at touch while the lamp flickers. Flicker ends with the bulb on, so the flip that
// follows still has something to put out.
constexpr Step haunted[] = {
    start, lit(0, 1, 3), wait(0.5f, lunge), arm(0, touch, 6, arm_Stop), wait(1, bulb_Off | glow_Fade), flicker,
    wait(2, arm_Action), arm(touch, 1, 0.1f, flip), wait(0.2f, arm_Ready), withdraw(0.25f), wait(0.2f, cover_Close),
    shut(0.1f)};

// In the second repeat the counted beat stands first, so the third round ends with the arm at
// raised, just where strike starts.
constexpr Step feinting[] = {
    start, lit(0, 1, 0.1f), wait(1, arm_Ready), arm(0, raised, 3, arm_Action), arm(raised, touch, 0.1f),
    {2, {arm(touch, raised, 2.5f, arm_Action), counted(arm(raised, touch, 0.1f))}, arm_Stop},
    wait(1, arm_Ready),
    {3, {counted(arm(touch, raised, 0.1f, arm_Action)), arm(raised, touch, 0.1f, arm_Stop), wait(0.5f, arm_Ready)}},
    strike(raised, 0.1f), wait(0.5f, arm_Ready), withdraw(0.25f), wait(0.5f, cover_Close), shut(0.1f)};

constexpr Step tapping[] = {
    start, lit(0, 1, 0.1f, lunge), strike(0, 0.25f), wait(1, arm_Ready),
    {4, {arm(1, touch, 0.1f, arm_Action), counted(arm(touch, 1, 0.1f))}, arm_Stop},
    wait(1, arm_Ready), withdraw(0.25f), wait(1, cover_Close), shut(0.1f)};

// The longest round: its four beats fill the array in Step.
constexpr Step three_Jabs[] = {
    start, lit(0, 1, 0.1f), wait(0.25f, lunge), strike(0, 0.25f), wait(2, arm_Ready),
    {3, {arm(1, raised, 0.1f, arm_Stop), wait(0.1f, lunge), counted(arm(raised, 1, 0.1f, arm_Stop)),
         wait(0.1f, arm_Ready)}},
    wait(2, arm_Ready), withdraw(0.25f), wait(0.5f, cover_Close), lid(1, 0, 0.1f, slam),
    wait(1.5f, running | cover_Open), lid(0, on_Arm, 0.1f), wait(3, cover_Close), shut(0.1f)};

// The place in this list is the id that peers send, so the order must be the same for all of them.
// plain must stay first, as Routine_Pool begins with 0.
constexpr Routine::Script routines[Useless_Works::routine_Number] = {
    plain, peek_First, peek_Last, rattling, chewing, six_Jabs, creeping, flapping, standing_Guard, haunted, feinting,
    tapping, three_Jabs};
// clang-format on

}  // namespace

Routine::Script Useless_Works::Steps() const { return routines[id]; }
