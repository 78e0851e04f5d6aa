#pragma once
#include "data/row.h"
#include "objects/kinds.h"

inline constexpr Table_Form kinds_form{"Common/Database__Objects", 3, 27, 8};

void columns(auto& row, _Objects::Objects& kind) {
    auto& to = kind.state;
    row(kind.data, kind.eraser);
    row(to.pick, to._pick.stand, to._pick.squat);
    row(to.ride.up, to.ride.jump);
    row(to.press_Down.interact, to.press_Down.destory);
    row(to.slash.interact, to.slash.destory, to.slash.bounce);
    row(to.shoot.interact, to.shoot.destory, to.shoot.counteract);
    row(to.shoe_Hit.destory);
    row(to.broom_Sweep.interact, to.broom_Sweep.destory);
    row(kind.interact.action);
}
