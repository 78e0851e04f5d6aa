#pragma once
#include <array>

#include "core/my_behaviour.h"
#include "render/sky/fading.h"

// The scenery far behind the world: a wide picture that follows the player slowly. Some change with the weather, the
// city with the hour.
struct Background__Bg : MyBehaviour {
    struct Ids {
        int mountain, forest, city, desert, forest_Dead, planet, number;
    };
    static constexpr Ids _id = numbered<Ids>();
    Obj root;
    int id = 0;  // the world's file fills it before the second set-up

    void Init__First();
    void Init__Second();
    void _Update();
    void Position__Refresh__X();
    void Position__Refresh__Y();

    void Change(int I);              // as the player chooses
    void _Set(int I, bool Is_Init);  // also when the host says so
    void Period__Change(int Prev, int Now);
    void Weather__Change(int Prev, int Now);

private:
    // Three pictures side by side, twice: a new look comes in on the back layer while the old one goes on the front.
    struct Layer {
        Obj obj;
        std::array<Sprite, 3> sprites;
        Curve fade;
    };
    struct Scenery {
        Obj root;
        Fading fading;
        Layer back, front;  // where there is but one look, front is missing
    };
    Scenery sceneries[_id.number];

    void Instantiate(int Id);
    void In(int Id);
    void Out(int Id);
    void Settle(int Id);
    void Variant__Change(int Id);
    void Variant__Set(int Id, const Layer&) const;
    void Fade__Update(int Id);
};
