#pragma once
#include "objects/thing.h"

// A laser shot. Its parent is who fired it, or last sent it back. Every device flies its own copy; only the owner's
// changes the world.
struct Shot : Thing {
    void Start() override;
    void Launch(std::string_view Parent, int Bullet_Id, Vec2 Pos, int Agl, int Spd);
    void Update() override;
    void Dress() override;
    void Look() override;
    std::span<const std::string_view> State_Names() const override;
    void Enter(int S) override;

    Color Effect_Hit_Color() const;
    bool Term__State__Bounce() const;  // it is another's, and comes towards the player's face
    void State__Bounce__Send();        // the player sends it back
    void State__Counteract();          // another one met it

private:
    int angle = 0, speed = 0;
    Sprite beam;

    bool Fly();                       // false: a tile has stopped it
    std::optional<Vec2> Hit() const;  // the middle of what it has met
};
