#pragma once
#include "engine/sprite.h"
#include "net/portrait.h"

// A head before its colour, as every page of the accounts shows one. It mirrors itself with the language.
struct Portrait_View {
    static constexpr int size = 19;    // with its rim
    static constexpr int depths = 60;  // what lies over it begins so much further in front

    Obj obj;

    static Portrait_View& Build(Obj Parent, Place, int Depth);  // it uses the depths from there on
    void Portrait__Refresh(const _Portrait::Ids&);
    void Unknown();  // of somebody who has no account

private:
    Sprite background;
    Obj sitter;
};

Obj mute_mark(Obj Parent, Vec2 At, int Portrait_Depth);
Outfit outfit_of(const _Portrait::Ids&);  // below the head, what everybody starts with
