#pragma once
#include "character/dressing/hat_ids.h"

// Which costume or animal a hat belongs to.
struct Dressing__Term__Hat {
    static constexpr auto& id = _Dressing::_id::hat;
    static constexpr auto& cap = id.animal.hat;
    static constexpr auto& head = id.animal.head;

    static constexpr bool Cowboy(int I) { return in(id.cowboy, I); }
    static constexpr bool Police(int I) { return in(id.police, I); }
    static constexpr bool Fireman(int I) { return in(id.fireman, I); }
    static constexpr bool Kitchen__Chef(int I) { return in(id.kitchen.chef, I); }
    static constexpr bool Medieval__Helmet(int I) { return in(id.medieval.helmet, I); }
    static constexpr bool Ninja(int I) { return in(id.japanese.ninja, I); }
    static constexpr bool Savaga(int I) { return I == id.leaf_Green_A || in(id.leaf, I); }
    static constexpr bool Crown__Queen(int I) { return in(id.accessory.crown.queen, I); }

    static constexpr bool Animal(int I) { return in(id.animal, I); }

    // As a cap or as a whole head.
    static constexpr bool Animal__Rabbit(int I) { return in(cap.rabbit, I) || in(head.rabbit, I); }
    static constexpr bool Animal__Cat(int I) { return in(cap.cat, I) || in(head.cat, I); }
    static constexpr bool Animal__Mouse(int I) { return in(cap.mouse, I) || in(head.mouse, I); }
    static constexpr bool Animal__Hen(int I) { return in(cap.hen, I) || in(head.hen, I); }
    static constexpr bool Animal__Pig(int I) { return in(cap.pig, I) || in(head.pig, I); }
    static constexpr bool Animal__Penguin(int I) { return in(cap.penguin, I) || in(head.penguin, I); }
    static constexpr bool Animal__Monkey(int I) { return in(cap.monkey, I) || in(head.monkey, I); }
    static constexpr bool Animal__Bear(int I) { return in(cap.bear, I) || in(head.bear, I); }
    static constexpr bool Animal__Panda(int I) { return in(cap.panda, I) || in(head.panda, I); }
    static constexpr bool Animal__Dinosaur(int I) { return in(cap.dinosaur, I) || in(head.dinosaur, I); }

    static constexpr bool Animal__Head__Duck(int I) { return in(head.duck, I); }
    static constexpr bool Animal__Head__Dog__Beagle(int I) { return in(head.dog.beagle, I); }
    static constexpr bool Animal__Head__Dog__Doge(int I) { return in(head.dog.doge, I); }
    static constexpr bool Animal__Head__Squirrel(int I) { return in(head.squirrel, I); }
    static constexpr bool Animal__Head__Cow(int I) { return in(head.cow, I); }
    static constexpr bool Animal__Head__Horse(int I) { return in(head.horse, I); }
};
