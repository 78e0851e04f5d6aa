/*
 * Builds the truck from three sprites and runs its four steps, 0.2 s a round, for as long as the
 * owner calls _Update on the copy it keeps.
 */
#include "ui/candy/truck.h"

#include "core/my_behaviour.h"

Candy_Truck Candy_Truck::Build(Obj Parent, Vec2 At, int Depth) {
    Candy_Truck truck;
    truck.obj = object(Parent, {.x = At.x, .y = At.y});
    truck.body = object(truck.obj);
    truck.fire = sprite(truck.body, "", {.x = -33, .y = 10.5f, .depth = Depth, .pivot = Pivot::right});
    sprite(truck.body, "UI_Menu_Get_Candys_Image_Large", {.y = 3, .depth = Depth + 1, .pivot = Pivot::bottom});
    // On the truck and not on its body, so the wheels stay on the road while the body shakes.
    truck.wheels = sprite(truck.obj, "", {.depth = Depth + 2, .pivot = Pivot::bottom});
    // Gives the wheels and the fire, made without a picture, their first one.
    truck.Refresh();
    return truck;
}

void Candy_Truck::_Update() {
    if (Timers::Term_Timer_Step_Loop(step, 1, 4, timer, 0.05f, true)) Refresh();
}

void Candy_Truck::Refresh() const {
    MyBehaviour::Sprite_Refresh(wheels, "UI_Menu_Get_Candys_Image_Large_Bottom", step);
    // The fire changes half as often as the wheels: steps 1 to 4 give pictures 1, 1, 2, 2.
    MyBehaviour::Sprite_Refresh(fire, "UI_Menu_Get_Candys_Image_Large_Fire", (step + 1) / 2);
    body.at({0, step == 4 ? 0.25f : 0.5f});
}
