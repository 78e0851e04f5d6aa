/*
 * Tells, for a body id, whether it belongs to a costume, by testing it against one branch of the
 * id tree. The predicates keep no state and can be used in constant expressions. Costumes can
 * overlap: whatever passes Police__Man also passes Police, as the one branch lies inside the
 * other.
 */
#pragma once
#include "character/dressing/body_ids.h"

// To which costume a body belongs.
struct Dressing__Term__Body {
    static constexpr auto& common = _Dressing::_id::body.common;
    static constexpr auto& male = _Dressing::_id::body.male;
    static constexpr auto& female = _Dressing::_id::body.female;

    static constexpr bool Among_Us(int I) { return in(common.among_Us, I); }
    static constexpr bool Cowboy(int I) { return in(common.western, I); }
    static constexpr bool Police(int I) { return in(common.police, I); }
    static constexpr bool Police__Man(int I) { return in(common.police.man, I); }
    static constexpr bool Police__Woman(int I) { return in(common.police.woman, I); }
    static constexpr bool Fireman(int I) { return in(common.fireman, I); }
    static constexpr bool Chef(int I) { return in(common.chef, I); }
    static constexpr bool Medieval__Soldier(int I) {
        return in(common.medieval.jacket_Cover_Shirt_Belt_Buckle_Trousers, I);
    }
    static constexpr bool Ninja(int I) { return in(common.japanese.ninja, I); }
    static constexpr bool Savaga(int I) { return in(common.primeval, I); }
    static constexpr bool Princess(int I) { return in(female.evening_Dress, I); }
    static constexpr bool Student(int I) { return in(female.school, I); }
    // True for either sex, as the swimwear ids are split over the male and female trees.
    static constexpr bool Swimsuit(int I) { return Swimsuit__Male(I) || Swimsuit__Female(I); }
    static constexpr bool Swimsuit__Male(int I) { return in(male.swim, I); }
    static constexpr bool Swimsuit__Female(int I) { return in(female.swim, I); }
    static constexpr bool Japanese(int I) { return Japanese__Male(I) || Japanese__Female(I); }
    // One robe, black__Brown_A, lies in this branch without counting as the costume. Japanese asks
    // through here, so it leaves that robe out too.
    static constexpr bool Japanese__Male(int I) {
        return in(male.japanese, I) && I != male.japanese.robe_Cover_Belt_Dress_Middle.black__Brown_A;
    }
    static constexpr bool Japanese__Female(int I) { return in(female.japanese, I); }
};
