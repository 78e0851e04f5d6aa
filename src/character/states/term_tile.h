#pragma once
#include "character/states/states.h"

struct Character__State__Term__Special__Tile__Sit__Side {
    States Idle = under(_id.sit.side.idle);
    States To__Idle__Shy = under(Idle, _id.sit.side.slap.bear);
    States To__Slap__Bear__1 = To__Idle__Shy;
};

struct Character__State__Term__Special__Tile__Sit__Front {
    States Whistle = under(_id.sit.front.whistle);
    States Kiss = under(_id.sit.front.kiss);
    States To__Idle__Shy = under(_id.sit.front.idle, _id.sit.front.slap.bear);
    States To__Slap__Bear__1 = To__Idle__Shy;
};

struct Character__State__Term__Special__Tile__Sit {
    Character__State__Term__Special__Tile__Sit__Side side;
    Character__State__Term__Special__Tile__Sit__Front front;
};

struct Character__State__Term__Special__Tile__Kneel {
    States Idle__Standard = under(_id.kneel.idle.standard);
    States To__Slap__Bear__1 = under(_id.kneel.idle, _id.kneel.slap.bear);
    States Together__Fist__Action = under(_id.kneel.together.fist) - _id.kneel.together.fist.ready;
    States Together__Palm__Action = under(_id.kneel.together.palm) - _id.kneel.together.palm.ready;
    States Kneel = under(_id.kneel);
    States Idle__Common = under(_id.kneel.idle, _id.kneel.sleep);
    States To__Idle__Shy = under(Idle__Common, _id.kneel.slap.bear);
};

// Asleep facing the viewer, the body itself lies on its back (Front) or on its side (Side).
struct Character__State__Term__Special__Tile__Sleep__Front {
    States Focus = under(_id.sleep.front._front.focus, _id.sleep.front.side.focus);
    States Idle = under(_id.sleep.front._front.idle, _id.sleep.front.side.idle);
    States Slap__Exert = under(_id.sleep.front.slap.exert);
    States Slap__Exert__End = under(_id.sleep.front.slap.exert._1.end, _id.sleep.front.slap.exert._2.end);
    States To__Front__Idle__Shy = under(_id.sleep.front._front.idle, _id.sleep.front.slap.bear);
    States To__Slap__Bear__1 = under(Idle, _id.sleep.front.slap.bear);
};

struct Character__State__Term__Special__Tile__Sleep {
    Character__State__Term__Special__Tile__Sleep__Front front;
};

struct Character__State__Term__Special__Tile__Bath__Bathtub {
    static constexpr const auto& at = _id.bathtub;

    States Down = under(at.down, at.to);
    States Down__Lie = under(at.down.lie);
    States Down__Sleep = under(at.down.sleep);
    States Down__Kiss = under(at.down.kiss);
    States Down__Slap__Exert = under(at.down.slap.exert);
    States Stand = under(at.stand);
    States Stand__Kiss = under(at.stand.kiss);
    States Stand__Slap__Exert__Ready = under(at.stand.slap.exert._1.ready, at.stand.slap.exert._2.ready);
    States Stand__Slap__Exert__End = under(at.stand.slap.exert._1.end, at.stand.slap.exert._2.end);
    States Lock = under(at) - at.climb;
    States Slap__Bear = under(at.down.slap.bear, at.stand.slap.bear);
    States Splash_Water__Action = under(at.down.splash_Water.standard, at.down.splash_Water.side,
                                        at.stand.splash_Water.standard, at.stand.splash_Water.side);
    States To__Down__Idle__Shy = under(at.down.idle, at.down.splash_Water.bear, at.down.slap.bear);
    States To__Down__Lie__Shy = under(at.down.lie.standard, at.down.sleep);
    States To__Stand__Idle__Shy =
        under(at.stand.idle, at.stand.splash_Water.bear, at.stand.look_Up, at.stand.slap.bear);
    States To__Down__Slap__Bear__1 =
        under(at.down.idle, at.down.lie, at.down.sleep, at.down.splash_Water.bear, at.down.kiss, at.down.slap.bear);
    States To__Stand__Slap__Bear__1 = under(To__Stand__Idle__Shy, at.stand.kiss);
};

struct Character__State__Term__Special__Tile__Bath__Shower {
    static constexpr const auto& at = _id.shower;

    States Standard = under(at.standard);
    States Slap__Exert__Ready = under(at.slap.exert._1.ready, at.slap.exert._2.ready);
    States Slap__Exert__End = under(at.slap.exert._1.end, at.slap.exert._2.end);
    States Slap__Bear = under(at.standard.slap.bear, at.back.slap.bear);
    States Action = under(at.standard.action, at.back.action);
    States Switch = under(at.standard.switch_, at.back.switch_);
    States To__Standard__Idle__Shy = under(at.standard.idle, at.standard.slap.bear);
    States To__Standard__Slap__Bear__1 = under(at.standard.idle, at.standard.slap.bear, at.kiss);
    States To__Back__Slap__Bear__1 = under(at.back.idle, at.back.slap.bear);
};

struct Character__State__Term__Special__Tile__Bath {
    Character__State__Term__Special__Tile__Bath__Bathtub bathtub;
    Character__State__Term__Special__Tile__Bath__Shower shower;
};

struct Character__State__Term__Special__Tile__Instrument {
    States Piano__Side__Hand_Down = under(_id.piano.side.idle, _id.piano.side._1);
};

struct Character__State__Term__Special__Tile__Other {
    States Armoire = under(_id.armoire);
    States Armoire__Move = under(_id.armoire.move);
    States Armoire__Invisible = under(_id.armoire.hide, Armoire__Move);
    States Tent__Middle__Head__Left = under(_id.tent.middle.head.left);
    States Tent = under(_id.tent);
    States Tent__In = under(_id.tent.small.in_, _id.tent.middle.in_);
    States Tent__Hide = under(_id.tent.small.hide, _id.tent.middle.hide);
    States Tent__Head = under(_id.tent.small.head, _id.tent.middle.head);
    States Tent__View_Mask__Invisible = under(Tent__Hide, Tent__Head);
    // Out of the middle tent looks a head, at one of three places (the first name) and one of three ways (the second).
    // X is any place, Side the left or the right one.
    States Tent__Middle__Head__Kiss__Side = under(_id.tent.middle.head.left.kiss, _id.tent.middle.head.right.kiss);
    States Tent__Middle__Head__Idle =
        under(_id.tent.middle.head.middle.idle, _id.tent.middle.head.left.idle, _id.tent.middle.head.right.idle);
    States Tent__Middle__Head__X__Idle__Left =
        under(_id.tent.middle.head.middle.idle.left, _id.tent.middle.head.left.idle.left,
              _id.tent.middle.head.right.idle.left);
    States Tent__Middle__Head__X__Idle__Right =
        under(_id.tent.middle.head.middle.idle.right, _id.tent.middle.head.left.idle.right,
              _id.tent.middle.head.right.idle.right);
    // Whoever looks helpless is not kissed.
    States Tent__Middle__Head__Side__Idle =
        under(_id.tent.middle.head.left.idle, _id.tent.middle.head.right.idle) -
        under(_id.tent.middle.head.left.idle.middle.helpless, _id.tent.middle.head.left.idle.left.helpless,
              _id.tent.middle.head.left.idle.right.helpless, _id.tent.middle.head.right.idle.middle.helpless,
              _id.tent.middle.head.right.idle.left.helpless, _id.tent.middle.head.right.idle.right.helpless);

    States Coffin__Open = under(_id.coffin.vertical.open, _id.coffin.horizontal.open);
    States Coffin__Close = under(_id.coffin.vertical.close, _id.coffin.horizontal.close);
    States Tourist_Train = under(_id.tourist_Train);
};

struct Character__State__Term__Special__Tile {
    Character__State__Term__Special__Tile__Sit sit;
    Character__State__Term__Special__Tile__Kneel kneel;
    Character__State__Term__Special__Tile__Sleep sleep;
    Character__State__Term__Special__Tile__Bath bath;
    Character__State__Term__Special__Tile__Other other;
    Character__State__Term__Special__Tile__Instrument instrument;
};
