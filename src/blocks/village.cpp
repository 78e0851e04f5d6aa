/*
 * Tells of the village's fires and of the ground of straw, brick and web fence, in rules alone
 * with no painters. Campfires, torches and the hidden left torches share one row for movement,
 * sound and when they shine; further rows add size, place and colour of the light.
 */
#include "blocks/rule.h"

// Bricks, fences, fires of the village.
namespace {

using namespace rules;
constexpr auto& village = id.village;
constexpr auto& camp = village.campfire;
constexpr auto& torch = village.torch;
constexpr auto& left = village.hide.torch;
constexpr auto camps = from(camp.yellow, camp.purple);

// The light of one fire is spread over rows. A small red campfire has its `when` from the first,
// size 24 at {8, -12} from the second, and red from the row of its colour.
constexpr Rule table[] = {
    {{camps, from(torch.yellow, torch.purple), from(left.yellow, left.purple)},
     {.moves = {move(step.step_2.time_0_075)}, .sound = sound(noise.fire_Burn), .light = {.when = Item::dark}}},
    {every(camps, camp.yellow, camp.yellow.small), {.light = {.size = 24, .at = {8, -12}}}},
    {every(camps, camp.yellow, camp.yellow.middle), {.light = {.size = 32, .at = {8, -9}}}},
    {every(camps, camp.yellow, camp.yellow.large), {.light = {.size = 48, .at = {8, -8.5f}}}},
    {every(torch, torch.wood, torch.wood.front), {.light = {.size = 24, .at = {8, -6.5f}}}},
    {every(torch, torch.wood, torch.wood.right), {.light = {.size = 24, .at = {5, -6.5f}}}},
    {left, {.light = {.size = 24, .at = {11, -6.5f}}}},
    {{camp.yellow, torch.yellow, left.yellow}, {.light = {.color = Glow::yellow}}},
    {{camp.red, torch.red, left.red}, {.light = {.color = Glow::red}}},
    {{camp.green, torch.green, left.green}, {.light = {.color = Glow::green}}},
    {{camp.blue, torch.blue, left.blue}, {.light = {.color = Glow::blue}}},
    {{camp.purple, torch.purple, left.purple}, {.light = {.color = Glow::purple}}},

    {village.straw_Block, {.ground = Ground::leaf}},
    {village.brick.standard, {.ground = Ground::stone}},
    {village.fence.web.grey, {.ground = Ground::iron}},
};

}

Theme Village() { return {table}; }
