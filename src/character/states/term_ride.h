/*
 * Answers questions about riding animals and driving vehicles with sets of state ids. Most
 * activities have one id per view, and the sets join the views so that callers need not care which
 * one is shown. Structs for single rides come first, then one for animals and one for vehicles
 * that hold them, then both together. The wider sets read the smaller ones, so the members must
 * stay above them.
 */
#pragma once
#include "character/states/states.h"

// A ride is seen from its side or comes towards the viewer (standard).
struct Character__State__Term__Special__Objects__Animal__Pig {
    // One id without a view, unlike walking and running.
    States Swim = under(_id.pig.swim);
    States Walk = under(_id.pig.side.walk, _id.pig.standard.walk);
    States Run = under(_id.pig.side.run, _id.pig.standard.run);
};

struct Character__State__Term__Special__Objects__Animal__Sheep {
    States Swim = under(_id.sheep.swim);
    States Walk = under(_id.sheep.side.walk, _id.sheep.standard.walk);
    States Run = under(_id.sheep.side.run, _id.sheep.standard.run);
};

// Has trot and gallop where the other animals here have walk and run.
struct Character__State__Term__Special__Objects__Animal__Horse {
    // Only the horse has a jump set of its own; the set for all animals reads it and takes the
    // other jumps straight from the ids.
    States Jump = under(_id.horse.jump);
    States Swim = under(_id.horse.swim);
    States Trot = under(_id.horse.side.trot, _id.horse.standard.trot);
    States Gallop = under(_id.horse.side.gallop, _id.horse.standard.gallop);
};

struct Character__State__Term__Special__Objects__Animal__Cow {
    States Swim = under(_id.cow.swim);
    // The whole cow group apart from climbing, so swimming and jumping count too.
    States Input = under(_id.cow) - _id.cow.climb;
    States Walk = under(_id.cow.side.walk, _id.cow.standard.walk);
    States Run = under(_id.cow.side.run, _id.cow.standard.run);
};

struct Character__State__Term__Special__Objects__Animal__Alpaca {
    States Swim = under(_id.alpaca.swim);
    States Walk = under(_id.alpaca.side.walk, _id.alpaca.standard.walk);
    States Run = under(_id.alpaca.side.run, _id.alpaca.standard.run);
};

struct Character__State__Term__Special__Objects__Animal {
    Character__State__Term__Special__Objects__Animal__Pig pig;
    Character__State__Term__Special__Objects__Animal__Sheep sheep;
    Character__State__Term__Special__Objects__Animal__Horse horse;
    Character__State__Term__Special__Objects__Animal__Cow cow;
    Character__State__Term__Special__Objects__Animal__Alpaca alpaca;

    // On any of them.
    States Jump = under(_id.pig.jump, _id.sheep.jump, horse.Jump, _id.cow.jump, _id.deer.jump, _id.alpaca.jump);
    // The deer has no struct here, so its id is named directly. A new animal must be added to this
    // list and to Jump by hand.
    States Swim = under(pig.Swim, sheep.Swim, horse.Swim, cow.Swim, _id.deer.swim, alpaca.Swim);
    // Starts from the whole range of animal ids and takes away swimming, jumping and climbing:
    // horse.side.trot stays, horse.jump goes. An id placed between pig and alpaca joins by itself,
    // so a new animal's swim, jump and climb need taking out as well.
    States Ground__To__Fall =
        from_to(_id.pig, _id.alpaca) - Swim - Jump -
        under(_id.pig.climb, _id.sheep.climb, _id.horse.climb, _id.cow.climb, _id.deer.climb, _id.alpaca.climb);
};

struct Character__State__Term__Special__Objects__Vehicle__Bicycle {
    States Idle = under(_id.bicycle.side.idle, _id.bicycle.standard.idle);
    States Normal = under(_id.bicycle.side.normal, _id.bicycle.standard.normal);
    States Lean = under(_id.bicycle.side.lean, _id.bicycle.standard.lean);
    States Brake = under(_id.bicycle.side.brake, _id.bicycle.standard.brake);
    States Jump = under(_id.bicycle.side.jump, _id.bicycle.standard.jump);
    // Has no view in its id; Side below counts it as seen from the side.
    States Action = under(_id.bicycle.action);
    States Side = under(_id.bicycle.side, Action);
    States Standard = under(_id.bicycle.standard);
    // Every bicycle set above that is not a jump or a view, so Jump and Ground never overlap.
    States Ground = under(Idle, Normal, Lean, Brake, Action);
    // Wider than Lean: braking and jumping count as well. Ask Lean when the movement matters.
    States Sprite__Lean = under(Lean, Brake, Jump);
};

struct Character__State__Term__Special__Objects__Vehicle__Motorcycle {
    States Idle__Ground = under(_id.motorcycle.side.idle.ground, _id.motorcycle.standard.idle.ground);
    States Brake = under(_id.motorcycle.side.brake, _id.motorcycle.standard.brake);
    States Jump__Idle = under(_id.motorcycle.side.jump.idle, _id.motorcycle.standard.jump.idle);
    // Normal and turbo driving on the ground. Idling and braking are not part of it.
    States Operate = under(_id.motorcycle.side.operate.normal, _id.motorcycle.standard.operate.normal,
                           _id.motorcycle.side.operate.turbo, _id.motorcycle.standard.operate.turbo);
    // All jumps, with the idle and turbo ones included.
    States Jump = under(Jump__Idle, _id.motorcycle.side.jump.normal, _id.motorcycle.standard.jump.normal,
                        _id.motorcycle.side.jump.turbo, _id.motorcycle.standard.jump.turbo);
    // Cuts across Operate and Jump: motorcycle.side.jump.turbo answers yes to both Jump and Turbo.
    States Turbo = under(_id.motorcycle.side.operate.turbo, _id.motorcycle.standard.operate.turbo,
                         _id.motorcycle.side.jump.turbo, _id.motorcycle.standard.jump.turbo);
};

// Only seen from the side does a car drive backward.
struct Character__State__Term__Special__Objects__Vehicle__Car {
    States Idle__Ground = under(_id.car.side.idle.ground, _id.car.standard.idle.ground);
    States Brake = under(_id.car.side.brake, _id.car.standard.brake);
    States Jump__Idle = under(_id.car.side.jump.idle, _id.car.standard.jump.idle);
    // Three ids and not four, because only the side view splits into forward and backward.
    States Operate__Turbo =
        under(_id.car.side.operate.forward.turbo, _id.car.standard.operate.turbo, _id.car.side.operate.backward.turbo);
    States Jump__Turbo =
        under(_id.car.side.jump.forward.turbo, _id.car.standard.jump.turbo, _id.car.side.jump.backward.turbo);
    // Holds turbo through Operate__Turbo, so test Turbo first if the two speeds are handled
    // differently.
    States Operate = under(_id.car.side.operate.forward.normal, _id.car.standard.operate.normal,
                           _id.car.side.operate.backward.normal, Operate__Turbo);
    // Joins jumps from idle, normal and turbo driving, again with backward for the side view
    // alone.
    States Jump = under(Jump__Idle, _id.car.side.jump.forward.normal, _id.car.standard.jump.normal,
                        _id.car.side.jump.backward.normal, Jump__Turbo);
    States Turbo = under(Operate__Turbo, Jump__Turbo);
};

struct Character__State__Term__Special__Objects__Vehicle {
    Character__State__Term__Special__Objects__Vehicle__Bicycle bicycle;
    Character__State__Term__Special__Objects__Vehicle__Motorcycle motorcycle;
    Character__State__Term__Special__Objects__Vehicle__Car car;

    States Bicycle = under(_id.bicycle);
    // The whole car group as a set. The member car, with a small letter, is the struct with the
    // finer questions.
    States Car = under(_id.car);
};

struct Character__State__Term__Special__Objects {
    Character__State__Term__Special__Objects__Animal animal;
    Character__State__Term__Special__Objects__Vehicle vehicle;

    // Both ranges include their end groups and follow the order of the ids, so moving pig, alpaca,
    // bicycle or car in that order changes what they hold.
    States Animal = from_to(_id.pig, _id.alpaca);
    States Vehicle = from_to(_id.bicycle, _id.car);
};
