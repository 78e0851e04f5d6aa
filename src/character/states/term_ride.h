#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

// A ride is seen from its side or comes towards the viewer (standard).
#define ANIMAL(of) \
    UP_DOWN(Climb, of.climb); \
    VIEWS(Idle, of, idle); \
    VIEWS(Hold, of, hold); \
    UP_DOWN(Jump, of.jump); \
    States Action = under(of.action), Swim = under(of.swim), Swim__Idle = under(of.swim.idle), \
           Swim__Normal = under(of.swim.normal), Swim__Fast = under(of.swim.fast), \
           Jump__Middle = under(of.jump.middle), Input = under(of) - of.climb, \
           Ground__To__Fall = Input - of.swim - of.jump
#define LIVESTOCK(of) \
    ANIMAL(of); \
    BOTH(Walk, of, walk); \
    BOTH(Run, of, run); \
    States Look = under(of.look), Static = under(Idle, Look)

struct Character__State__Term__Special__Objects__Animal__Pig { LIVESTOCK(_id.pig); };

struct Character__State__Term__Special__Objects__Animal__Sheep { LIVESTOCK(_id.sheep); };

struct Character__State__Term__Special__Objects__Animal__Horse {
    ANIMAL(_id.horse);
    BOTH(Trot, _id.horse, trot);
    BOTH(Gallop, _id.horse, gallop);
    States Leg = under(_id.horse.leg);
    States Look = under(_id.horse.look), Static = under(Idle, Look, Leg);
};

struct Character__State__Term__Special__Objects__Animal__Cow { LIVESTOCK(_id.cow); };

struct Character__State__Term__Special__Objects__Animal__Deer {
    ANIMAL(_id.deer);
    BOTH(Look, _id.deer, look);
    BOTH(Walk, _id.deer, walk);
    BOTH(Run, _id.deer, run);
    States Static = under(Idle, Look);
};

struct Character__State__Term__Special__Objects__Animal__Alpaca {
    ANIMAL(_id.alpaca);
    BOTH(Walk, _id.alpaca, walk);
    BOTH(Run, _id.alpaca, run);
    States Look = under(_id.alpaca.look), Static = under(Idle, Look);
};

#undef LIVESTOCK
#undef ANIMAL

struct Character__State__Term__Special__Objects__Animal {
    Character__State__Term__Special__Objects__Animal__Pig pig;
    Character__State__Term__Special__Objects__Animal__Sheep sheep;
    Character__State__Term__Special__Objects__Animal__Horse horse;
    Character__State__Term__Special__Objects__Animal__Cow cow;
    Character__State__Term__Special__Objects__Animal__Deer deer;
    Character__State__Term__Special__Objects__Animal__Alpaca alpaca;

    States Deer = under(_id.deer), Alpaca = under(_id.alpaca);

    // On any of them.
    States Jump = under(pig.Jump, sheep.Jump, horse.Jump, cow.Jump, deer.Jump, alpaca.Jump);
    States Swim = under(pig.Swim, sheep.Swim, horse.Swim, cow.Swim, deer.Swim, alpaca.Swim);
    States Ground__To__Fall = under(pig.Ground__To__Fall, sheep.Ground__To__Fall, horse.Ground__To__Fall,
                                    cow.Ground__To__Fall, deer.Ground__To__Fall, alpaca.Ground__To__Fall);
};

struct Character__State__Term__Special__Objects__Vehicle__Bicycle {
    VIEWS(Idle, _id.bicycle, idle);
    BOTH(Normal, _id.bicycle, normal);
    BOTH(Lean, _id.bicycle, lean);
    BOTH(Brake, _id.bicycle, brake);
    BOTH(Jump, _id.bicycle, jump);
    States Action = under(_id.bicycle.action), Side = under(_id.bicycle.side, Action),
           Standard = under(_id.bicycle.standard), Ground = under(Idle, Normal, Lean, Brake, Action);
    States Sprite__Lean = under(Lean, Brake, Jump);
};

struct Character__State__Term__Special__Objects__Vehicle__Motorcycle {
    BOTH(Idle__Ground, _id.motorcycle, idle.ground);
    BOTH(Idle__Air, _id.motorcycle, idle.air);
    BOTH(Brake, _id.motorcycle, brake);
    BOTH(Operate__Normal, _id.motorcycle, operate.normal);
    BOTH(Operate__Turbo, _id.motorcycle, operate.turbo);
    BOTH(Jump__Idle, _id.motorcycle, jump.idle);
    BOTH(Jump__Normal, _id.motorcycle, jump.normal);
    BOTH(Jump__Turbo, _id.motorcycle, jump.turbo);
    States Action = under(_id.motorcycle.action), Side = under(_id.motorcycle.side, Action);
    States Idle = under(Idle__Ground, Idle__Air), Operate = under(Operate__Normal, Operate__Turbo),
           Jump = under(Jump__Idle, Jump__Normal, Jump__Turbo);
    States Normal = under(Operate__Normal, Jump__Normal), Turbo = under(Operate__Turbo, Jump__Turbo);
};

// Only seen from the side does a car drive backward.
struct Character__State__Term__Special__Objects__Vehicle__Car {
    BOTH(Idle__Ground, _id.car, idle.ground);
    BOTH(Idle__Air, _id.car, idle.air);
    BOTH(Brake, _id.car, brake);
    BOTH(Jump__Idle, _id.car, jump.idle);
#define DRIVE(Way, Speed, way, speed) \
    States Way##__Forward__##Speed##__Side = under(_id.car.side.way.forward.speed), \
           Way##__Forward__##Speed##__Standard = under(_id.car.standard.way.speed), \
           Way##__Forward__##Speed = under(Way##__Forward__##Speed##__Side, Way##__Forward__##Speed##__Standard), \
           Way##__Backward__##Speed = under(_id.car.side.way.backward.speed), \
           Way##__##Speed = under(Way##__Forward__##Speed, Way##__Backward__##Speed), \
           Side__##Way##__##Speed = under(Way##__Forward__##Speed##__Side, Way##__Backward__##Speed)
    DRIVE(Operate, Normal, operate, normal);
    DRIVE(Operate, Turbo, operate, turbo);
    DRIVE(Jump, Normal, jump, normal);
    DRIVE(Jump, Turbo, jump, turbo);
#undef DRIVE
    States Action = under(_id.car.action), Side = under(_id.car.side, Action);
    States Idle = under(Idle__Ground, Idle__Air), Operate = under(Operate__Normal, Operate__Turbo),
           Jump = under(Jump__Idle, Jump__Normal, Jump__Turbo);
    States Normal = under(Operate__Normal, Jump__Normal), Turbo = under(Operate__Turbo, Jump__Turbo);
};

struct Character__State__Term__Special__Objects__Vehicle {
    Character__State__Term__Special__Objects__Vehicle__Bicycle bicycle;
    Character__State__Term__Special__Objects__Vehicle__Motorcycle motorcycle;
    Character__State__Term__Special__Objects__Vehicle__Car car;

    States Bicycle = under(_id.bicycle), Car = under(_id.car);
};

struct Character__State__Term__Special__Objects {
    Character__State__Term__Special__Objects__Animal animal;
    Character__State__Term__Special__Objects__Vehicle vehicle;

    States Animal = from_to(_id.pig, _id.alpaca), Vehicle = from_to(_id.bicycle, _id.car);
};
