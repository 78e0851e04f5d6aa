#pragma once
#include "world/physics/body.h"

// How a body goes through the tiles in a frame, after its owner's states have added to speed.add (0 before). `take` is
// the whole order. On its way it asks the questions below: the answers given here are those of a lifeless thing, and
// objects/body.cpp, player/physics/physics.cpp and net/guest/physics.cpp say what is different about theirs.
struct Body_Step {
    explicit Body_Step(Physics_Body& Phy) : phy(Phy) {}
    bool take();  // false: it is at rest, and its contacts are as they were

protected:
    Physics_Body& phy;

    virtual bool awake() { return false; }    // it looks around even at rest
    virtual bool belts() { return true; }     // take it along
    virtual bool lifts() { return true; }     // take it up and down
    virtual bool slowed() { return true; }    // by a liquid
    virtual bool slopes() { return true; }    // it keeps to them,
    virtual bool downhill() { return true; }  // also where they fall
    virtual bool solid() { return true; }     // walls, ceilings and floors stop it
    virtual void floor();                     // finds the one that it stands on
    virtual void leaves() {}                  // it knows what it touched, and how far it would go
    virtual void arrives() {}                 // it knows what it will touch, and may still end elsewhere
};
