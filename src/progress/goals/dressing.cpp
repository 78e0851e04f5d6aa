// The goals about what is worn.
#include "character/dressing/body_term.h"
#include "character/dressing/face_ids.h"
#include "character/dressing/hat_term.h"
#include "progress/goals/rule.h"

namespace Goals {
namespace {

using Body = Dressing__Term__Body;
using Hat = Dressing__Term__Hat;
// Ids 208 to 237. The rows below keep their order, from glasses, 208, to princess, 236.
constexpr auto& goal = _Explore._id.dressing;

// Ties each goal to a test of what is worn. A group goal names two, one for the hat and one for
// the body; the rows above those name one. Test and goal often differ in name: kimono uses
// Body::Japanese, and soldier uses Medieval__Helmet with Medieval__Soldier, so look a row up by
// its goal. Designated initializers must follow the order in which Rule declares its fields.
constexpr Rule rules[] = {
    {.goal = goal.face.glasses, .face = Dressing__Term__Face::Glasses},

    {.goal = goal.hat.animal, .hat = Hat::Animal},
    {.goal = goal.hat.hen, .hat = Hat::Animal__Hen},
    {.goal = goal.hat.duck, .hat = Hat::Animal__Head__Duck},
    {.goal = goal.hat.rabbit, .hat = Hat::Animal__Rabbit},
    {.goal = goal.hat.pig, .hat = Hat::Animal__Pig},
    {.goal = goal.hat.cat, .hat = Hat::Animal__Cat},
    {.goal = goal.hat.mouse, .hat = Hat::Animal__Mouse},
    {.goal = goal.hat.dog, .hat = Hat::Animal__Head__Dog__Beagle},
    {.goal = goal.hat.doge, .hat = Hat::Animal__Head__Dog__Doge},
    {.goal = goal.hat.monkey, .hat = Hat::Animal__Monkey},
    {.goal = goal.hat.squirrel, .hat = Hat::Animal__Head__Squirrel},
    {.goal = goal.hat.penguin, .hat = Hat::Animal__Penguin},
    {.goal = goal.hat.cow, .hat = Hat::Animal__Head__Cow},
    {.goal = goal.hat.horse, .hat = Hat::Animal__Head__Horse},
    {.goal = goal.hat.bear, .hat = Hat::Animal__Bear},
    {.goal = goal.hat.panda, .hat = Hat::Animal__Panda},
    {.goal = goal.hat.dinosaur, .hat = Hat::Animal__Dinosaur},

    {.goal = goal.body.student, .body = Body::Student},
    {.goal = goal.body.swimsuit, .body = Body::Swimsuit},
    {.goal = goal.body.kimono, .body = Body::Japanese},

    {.goal = goal.group.cowboy, .hat = Hat::Cowboy, .body = Body::Cowboy},
    {.goal = goal.group.police, .hat = Hat::Police, .body = Body::Police},
    {.goal = goal.group.fire_Fighter, .hat = Hat::Fireman, .body = Body::Fireman},
    {.goal = goal.group.chef, .hat = Hat::Kitchen__Chef, .body = Body::Chef},
    {.goal = goal.group.soldier, .hat = Hat::Medieval__Helmet, .body = Body::Medieval__Soldier},
    {.goal = goal.group.ninja, .hat = Hat::Ninja, .body = Body::Ninja},
    {.goal = goal.group.savaga, .hat = Hat::Savaga, .body = Body::Savaga},
    {.goal = goal.group.princess, .hat = Hat::Crown__Queen, .body = Body::Princess},
};

}  // namespace

// The span only points at rules, which has static storage and so lasts as long as the program.
// Both are constant, so the view is ready before any start-up code that runs.
const std::span<const Rule> dressing_Rules = rules;

}  // namespace Goals
