#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

struct Character__State__Term__Special__Tile__Sit__Side {
    SEATED(_id.sit.side);
    States Eat__Ready = under(_id.sit.side.eat.ready), Eat__Action = under(_id.sit.side.eat.action);
    States Japanese_Reign_Title = under(_id.sit.side.japanese_Reign_Title);
    States Jump = under(_id.sit.side.jump), To__Idle__Shy = under(Idle, Slap__Bear);
};

struct Character__State__Term__Special__Tile__Sit__Front {
    SEATED(_id.sit.front);
    States Kiss = under(_id.sit.front.kiss);
    States Japanese_Reign_Title = under(_id.sit.front.japanese_Reign_Title);
    States Jump = under(_id.sit.front.jump), To__Idle__Shy = under(Idle, Slap__Bear),
           Drink__Ready__Front = under(_id.sit.front.drink.standard.ready.front);
};

struct Character__State__Term__Special__Tile__Sit {
    Character__State__Term__Special__Tile__Sit__Side side;
    Character__State__Term__Special__Tile__Sit__Front front;

    States Idle = under(side.Idle, front.Idle);
};

struct Character__State__Term__Special__Tile__Kneel {
    SEATED(_id.kneel);
    States Eat__Ready = under(_id.kneel.eat.ready), Eat__Action = under(_id.kneel.eat.action);
    States Together__Fist__Action = under(_id.kneel.together.fist) - _id.kneel.together.fist.ready;
    States Together__Palm__Action = under(_id.kneel.together.palm) - _id.kneel.together.palm.ready;
    States Japanese_Reign_Title = under(_id.kneel.japanese_Reign_Title);
    States Kneel = under(_id.kneel), Sleep = under(_id.kneel.sleep), Idle__Common = under(Idle, Sleep),
           To__Idle__Shy = under(Idle__Common, Slap__Bear);
    States Kowtow = under(_id.kowtow);
};

struct Character__State__Term__Special__Tile__Recline {
    States Side__Idle = under(_id.recline.side.idle);
    States Front__Idle = under(_id.recline.front.idle);
    States Side = under(_id.recline.side), Side__Static = under(_id.recline.side),
           Front__Static = under(_id.recline.front), Idle = under(Side__Idle, Front__Idle);
};

struct Character__State__Term__Special__Tile__Sleep__Side {
    States Idle = under(_id.sleep.side.idle);
};

// Asleep facing the viewer, the body itself lies on its back (Front) or on its side (Side).
struct Character__State__Term__Special__Tile__Sleep__Front {
    States Front__Idle = under(_id.sleep.front._front.idle);
    States Side__Idle = under(_id.sleep.front.side.idle);
    States Front__Focus = under(_id.sleep.front._front.focus), Side = under(_id.sleep.front.side),
           Side__Focus = under(_id.sleep.front.side.focus), Focus = under(Front__Focus, Side__Focus),
           Idle = under(Front__Idle, Side__Idle);
    SLAP(Slap, _id.sleep.front.slap);
    States To__Front__Idle__Shy = under(Front__Idle, Slap__Bear), To__Slap__Bear__1 = under(Idle, Slap__Bear);
};

struct Character__State__Term__Special__Tile__Sleep {
    Character__State__Term__Special__Tile__Sleep__Side side;
    Character__State__Term__Special__Tile__Sleep__Front front;

    States Side = under(_id.sleep.side);
};

struct Character__State__Term__Special__Tile__Bath__Bathtub {
    static constexpr const auto& at = _id.bathtub;

#define SPLASH_WATER(Name, of) \
    ACTION_END(Name##__Bear, of.bear); \
    States Name##__Standard = under(of.standard), Name##__Side = under(of.side)
    States Climb = under(at.climb);
    States Lock = under(at) - at.climb;

    States Down = under(at.down, at.to), Down__Sleep = under(at.down.sleep), Down__Switch = under(at.down.switch_);
    States Down__Idle = under(at.down.idle);
    States Down__Lie = under(at.down.lie), Down__Lie__Standard = under(at.down.lie.standard);
    SPLASH_WATER(Down__Splash_Water, at.down.splash_Water);
    States Down__Kiss = under(at.down.kiss);
    States Down__Slap__Exert = under(at.down.slap.exert), Down__Slap__Bear = under(at.down.slap.bear);

    States Stand = under(at.stand), Stand__Switch = under(at.stand.switch_), Stand__Look_Up = under(at.stand.look_Up),
           Stand__Kiss = under(at.stand.kiss);
    States Stand__Idle = under(at.stand.idle), Stand__Idle__Standard = under(at.stand.idle.standard);
    SPLASH_WATER(Stand__Splash_Water, at.stand.splash_Water);
    SLAP(Stand__Slap, at.stand.slap);
#undef SPLASH_WATER

    States Splash_Water__Action = under(Down__Splash_Water__Standard, Down__Splash_Water__Side,
                                        Stand__Splash_Water__Standard, Stand__Splash_Water__Side);
    States Slap__Bear = under(Down__Slap__Bear, Stand__Slap__Bear);
    States To__Down__Idle__Shy = under(Down__Idle, Down__Splash_Water__Bear, Down__Slap__Bear),
           To__Down__Lie__Shy = under(Down__Lie__Standard, Down__Sleep),
           To__Stand__Idle__Shy = under(Stand__Idle, Stand__Splash_Water__Bear, Stand__Look_Up, Stand__Slap__Bear);
    States To__Down__Slap__Bear__1 = under(Down__Idle, Down__Lie, Down__Sleep, Down__Splash_Water__Bear, Down__Kiss,
                                           Down__Slap__Bear),
           To__Stand__Slap__Bear__1 = under(To__Stand__Idle__Shy, Stand__Kiss);
};

struct Character__State__Term__Special__Tile__Bath__Shower {
    static constexpr const auto& at = _id.shower;

    States Standard = under(at.standard), Standard__Action = under(at.standard.action);
    States Standard__Idle = under(at.standard.idle);
    States Standard__Slap__Bear = under(at.standard.slap.bear);
    States Back = under(at.back), Back__Idle = under(at.back.idle), Back__Action = under(at.back.action);
    States Back__Slap__Bear = under(at.back.slap.bear);
    States Kiss = under(at.kiss);
    States Slap__Exert__Ready = under(at.slap.exert._1.ready, at.slap.exert._2.ready),
           Slap__Exert__End = under(at.slap.exert._1.end, at.slap.exert._2.end);
    States Slap__Bear = under(Standard__Slap__Bear, Back__Slap__Bear), Action = under(Standard__Action, Back__Action),
           Switch = under(at.standard.switch_, at.back.switch_);
    States To__Standard__Idle__Shy = under(Standard__Idle, Standard__Slap__Bear),
           To__Standard__Slap__Bear__1 = under(Standard__Idle, Standard__Slap__Bear, Kiss),
           To__Back__Slap__Bear__1 = under(Back__Idle, Back__Slap__Bear);
};

struct Character__State__Term__Special__Tile__Bath {
    Character__State__Term__Special__Tile__Bath__Bathtub bathtub;
    Character__State__Term__Special__Tile__Bath__Shower shower;
};

struct Character__State__Term__Special__Tile__Instrument {
    States Piano__Front = under(_id.piano.front);
    States Piano__Side__Hand_Down = under(_id.piano.side.idle, _id.piano.side._1);
};

struct Character__State__Term__Special__Tile__Other {
#define DEFECATE(Name, of) \
    IDLE(Name##__Idle, of.idle); \
    States Name = under(of), Name##__Piss = under(of.piss), Name##__Action = under(of.action), \
           Name##__End = under(of.end), Name##__Tissue = under(of.tissue), Name##__Tissue__Get = under(of.tissue.get), \
           Name##__Tissue__Brush = under(of.tissue.brush), Name##__Tissue__Up = under(of.tissue.up), \
           Name##__Tissue__Down = under(of.tissue.down), Name##__Tissue__Drop = under(of.tissue.drop), \
           Name##__Tissue__Brush__Control = under(of.tissue.up, of.tissue.down)
    DEFECATE(Defecate__Side, _id.defecate.side);
    DEFECATE(Defecate__Front, _id.defecate.front);
#undef DEFECATE
    States Swing = under(_id.swing);
    States Armoire = under(_id.armoire), Armoire__Hide = under(_id.armoire.hide),
           Armoire__Move = under(_id.armoire.move), Armoire__Invisible = under(Armoire__Hide, Armoire__Move);

#define PLACE(Name, of) \
    States Name = under(of), Name##__Middle = under(of.middle), Name##__Left = under(of.left), \
           Name##__Right = under(of.right)
#define TENT(Name, of) \
    PLACE(Name##__Hide, of.hide); \
    PLACE(Name##__Head, of.head); \
    States Name = under(of), Name##__In = under(of.in_), Name##__Out = under(of.out_), \
           Name##__In__Out = under(of.in_, of.out_)
    TENT(Tent__Small, _id.tent.small);
    TENT(Tent__Middle, _id.tent.middle);
#undef TENT
    States Tent = under(_id.tent), Tent__In = under(Tent__Small__In, Tent__Middle__In),
           Tent__Hide = under(Tent__Small__Hide, Tent__Middle__Hide),
           Tent__Head = under(Tent__Small__Head, Tent__Middle__Head),
           Tent__View_Mask__Invisible = under(Tent__Hide, Tent__Head);

    // Out of the middle tent looks a head, at one of three places (the first name) and one of three ways (the second).
    // X is any place, Side the left or the right one.
#define SIDE(Name, what) \
    States Tent__Middle__Head__##Name = under(_id.tent.middle.head.left.what, _id.tent.middle.head.right.what)
    SIDE(Kiss__Side, kiss);
    SIDE(Side__Idle__Middle__Standard, idle.middle.standard);
    SIDE(Side__Idle__Middle__Shy, idle.middle.shy);
    SIDE(Side__Idle__Left__Standard, idle.left.standard);
    SIDE(Side__Idle__Left__Shy, idle.left.shy);
    SIDE(Side__Idle__Right__Standard, idle.right.standard);
    SIDE(Side__Idle__Right__Shy, idle.right.shy);
#undef SIDE
#define X(Name, what) \
    States Tent__Middle__Head__##Name = under(_id.tent.middle.head.middle.idle what, \
                                              _id.tent.middle.head.left.idle what, \
                                              _id.tent.middle.head.right.idle what)
    X(Idle, );
    X(X__Idle__Left, .left);
    X(X__Idle__Right, .right);
#undef X
    // Whoever looks helpless is not kissed.
    States Tent__Middle__Head__Side__Idle =
               under(Tent__Middle__Head__Side__Idle__Middle__Standard, Tent__Middle__Head__Side__Idle__Middle__Shy,
                     Tent__Middle__Head__Side__Idle__Left__Standard, Tent__Middle__Head__Side__Idle__Left__Shy,
                     Tent__Middle__Head__Side__Idle__Right__Standard, Tent__Middle__Head__Side__Idle__Right__Shy);

#undef PLACE

    States Coffin__Vertical__Close = under(_id.coffin.vertical.close),
           Coffin__Vertical__Open = under(_id.coffin.vertical.open);
    States Coffin__Horizontal__Close = under(_id.coffin.horizontal.close),
           Coffin__Horizontal__Open = under(_id.coffin.horizontal.open);
    States Coffin__Open = under(Coffin__Vertical__Open, Coffin__Horizontal__Open),
           Coffin__Close = under(Coffin__Vertical__Close, Coffin__Horizontal__Close);
    States Tourist_Train = under(_id.tourist_Train), Tourist_Train__Standard = under(_id.tourist_Train.standard);
};

struct Character__State__Term__Special__Tile {
    Character__State__Term__Special__Tile__Sit sit;
    Character__State__Term__Special__Tile__Kneel kneel;
    Character__State__Term__Special__Tile__Recline recline;
    Character__State__Term__Special__Tile__Sleep sleep;
    Character__State__Term__Special__Tile__Bath bath;
    Character__State__Term__Special__Tile__Other other;
    Character__State__Term__Special__Tile__Instrument instrument;
};
