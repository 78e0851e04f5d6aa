#include "character/figure/sway.h"

#include "character/dressing/body.h"
#include "character/dressing/handheld_term.h"
#include "character/states/rules_ground.h"

static constexpr auto& sway = still._idle.animation;

Arm_Sway::Arms Arm_Sway::free_arms(const Outfit& Dressing_Id) {
    const int held = _Dressing::Id__Handheld(Dressing_Id);
    if (Held_Item::Pumpkin_Lantern(held)) return right;
    return Held_Item::Gift_Box(held) ? none : both;
}

void Arm_Sway::as_worn(const Player__Image& Image, const Outfit& Dressing_Id, Arms Free) {
    *this = {};
    constexpr auto& kind = _Dressing::_body.idle;
    const int idle = _Dressing::bodys[_Dressing::Id__Body(Dressing_Id)].body.idle;
    if (still.Term__Idle__Droop(idle) || idle == kind.kimono) return;

    const bool slim = idle == kind.slim;
    const float reach = slim ? sway.offset.angle.slim : sway.offset.angle.standard;
    for (int i = 0; i < Free; ++i) {
        const Obj root = slim ? Image.arms[i].lower.root : Image.arms[i].upper.root;
        joints[i] = {root, root.angle(), i == side::right ? -reach : reach};
    }
}

void Arm_Sway::by_degrees(const Player__Image& Image, float Right, float Left, Way How) {
    *this = {};
    way = How;
    for (const int i : {side::right, side::left}) {
        const Obj root = Image.arms[i].upper.root;
        joints[i] = {root, root.angle(), i == side::right ? Right : Left};
    }
}

void Arm_Sway::update() {
    Timers::Term_Timer(timer, sway.time, true);
    show(timer);
}

void Arm_Sway::show(float Timer) const {
    static const Curve ways[] = {{{0, 0}, {sway.time / 2, 1}, {sway.time, 0}},
                                 {{0, 0}, {sway.time / 4, 1}, {sway.time * 3 / 4, -1}, {sway.time, 0}}};
    const float share = ways[way].at(Timer);
    for (const Joint& joint : joints) joint.root.angle(joint.rest + joint.reach * share);
}
