#include "character/dressing/manager.h"

#include "character/dressing/body_term.h"
#include "character/dressing/foot_ids.h"
#include "character/dressing/hat_term.h"

using namespace _Dressing;
using Body = Dressing__Term__Body;

bool Dressing__Manager::Term__Hat__Light(int I) { return in(_id::hat.miner, I) || Dressing__Term__Hat::Fireman(I); }

bool Dressing__Manager::Term__Light__Small(const Outfit& worn) { return Held_Item::Light_Small(Id__Handheld(worn)); }

bool Dressing__Manager::Term__Body__Back__Cape(int I) {
    return in(Body::common.worker.cape_Overalls, I) || in(Body::common.hong_Kong_Protester.cape, I) ||
           in(Body::common.medieval.cape__Shirt_Long_Cover__Belt__Buckle__Trousers, I);
}

bool Dressing__Manager::Term__Foot__Footstep__Sound__Geta(const Outfit& worn) {
    return in(_id::foot.geta, Id__Foot(worn));
}

bool Dressing__Manager::Term__Body__Footstep__Sound__Leather(const Outfit& worn) {
    const int I = Id__Body(worn);
    const auto& common = Body::common;
    if (I == common.police.woman.pink_B__Pink_B__Pink_B__Grey__Pink_B) return false;
    return in(common.researcher, I) || Body::Police__Man(I) || Body::Police__Woman(I) || Body::Fireman(I) ||
           in(common.medieval.cape__Shirt_Long_Cover__Belt__Buckle__Trousers, I) || Body::Medieval__Soldier(I) ||
           in(Body::male.business, I) || in(Body::female.casual.jacket.shirt, I) ||
           in(Body::female.business.jacket.standard, I) || Body::Student(I);
}

bool Dressing__Term::Among_Us(const Outfit& worn) {
    return in(_id::hat.among_Us, Id__Hat(worn)) && Body::Among_Us(Id__Body(worn));
}
