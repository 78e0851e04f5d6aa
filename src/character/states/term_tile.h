#pragma once
#include "character/states/states.h"
#include "character/states/term_shapes.h"
// clang-format off

struct Character__State__Term__Special__Tile__Sit__Side {
    SEATED(_id.sit.side);
    SNEEZE__SIDE(_id.sit.side.sneeze);
    READY_ACTION(Eat, _id.sit.side.eat);
    UP_DOWN(Japanese_Reign_Title, _id.sit.side.japanese_Reign_Title);
    States All = under(_id.sit.side), Jump = under(_id.sit.side.jump), To__Idle__Shy = under(Idle, Slap__Bear),
           Blow_Bubble__Action_And_End = under(Blow_Bubble__Action, Blow_Bubble__End);
};

struct Character__State__Term__Special__Tile__Sit__Front {
    SEATED(_id.sit.front);
    SNEEZE(_id.sit.front.sneeze);
    ACTION_END_COMBO(Kiss, _id.sit.front.kiss);
    JAPANESE_REIGN_TITLE(_id.sit.front.japanese_Reign_Title);
    States All = under(_id.sit.front), Jump = under(_id.sit.front.jump), To__Idle__Shy = under(Idle, Slap__Bear),
           Blow_Bubble__Action_And_End = under(Blow_Bubble__Action, Blow_Bubble__End),
           Drink__Ready__Front = under(_id.sit.front.drink.standard.ready.front),
           Drink__Ready__Side = under(_id.sit.front.drink.standard.ready.side);
};

struct Character__State__Term__Special__Tile__Sit {
    Character__State__Term__Special__Tile__Sit__Side side;
    Character__State__Term__Special__Tile__Sit__Front front;

    States Idle = under(side.Idle, front.Idle), Jump = under(side.Jump, front.Jump),
           Blow_Bubble__Action = under(side.Blow_Bubble__Action, front.Blow_Bubble__Action),
           Whistle = under(side.Whistle, front.Whistle);
};

struct Character__State__Term__Special__Tile__Kneel {
    SEATED(_id.kneel);
    SNEEZE__SIDE(_id.kneel.sneeze);
    READY_ACTION(Eat, _id.kneel.eat);
    States Together = under(_id.kneel.together);
    TOGETHER(Together__Fist, _id.kneel.together.fist);
    TOGETHER(Together__Palm, _id.kneel.together.palm);
    JAPANESE_REIGN_TITLE(_id.kneel.japanese_Reign_Title);
    States Kneel = under(_id.kneel), Sleep = under(_id.kneel.sleep), Idle__Common = under(Idle, Sleep),
           To__Idle__Shy = under(Idle__Common, Slap__Bear);
    States Kowtow = under(_id.kowtow), Kowtow__Idle = under(_id.kowtow.idle), Kowtow__Action = under(_id.kowtow.action);
};

struct Character__State__Term__Special__Tile__Recline {
    IDLE(Side__Idle, _id.recline.side.idle);
    IDLE(Front__Idle, _id.recline.front.idle);
    States Static = under(_id.recline), Side = under(_id.recline.side), Side__Static = under(_id.recline.side),
           Front = under(_id.recline.front), Front__Static = under(_id.recline.front),
           Side__Sleep = under(_id.recline.side.sleep), Front__Sleep = under(_id.recline.front.sleep),
           Sleep = under(Side__Sleep, Front__Sleep), Idle = under(Side__Idle, Front__Idle),
           Idle__Standard = under(Side__Idle__Standard, Front__Idle__Standard);
};

struct Character__State__Term__Special__Tile__Sleep__Side {
    IDLE(Idle, _id.sleep.side.idle);
    States Action = under(_id.sleep.side.action);
};

// Asleep facing the viewer, the body itself lies on its back (Front) or on its side (Side).
struct Character__State__Term__Special__Tile__Sleep__Front {
    IDLE(Front__Idle, _id.sleep.front._front.idle);
    IDLE(Side__Idle, _id.sleep.front.side.idle);
    States Front = under(_id.sleep.front._front), Front__Focus = under(_id.sleep.front._front.focus),
           Side = under(_id.sleep.front.side), Side__Focus = under(_id.sleep.front.side.focus),
           Focus = under(Front__Focus, Side__Focus), Idle = under(Front__Idle, Side__Idle),
           Roll = under(_id.sleep.front.roll);
    UP_DOWN(Side__Action, _id.sleep.front.side.action);
    ACTION_END_COMBO(Kiss, _id.sleep.front.kiss);
    SLAP(Slap, _id.sleep.front.slap);
    States To__Front__Idle__Shy = under(Front__Idle, Slap__Bear), To__Slap__Bear__1 = under(Idle, Slap__Bear);
};

struct Character__State__Term__Special__Tile__Sleep {
    Character__State__Term__Special__Tile__Sleep__Side side;
    Character__State__Term__Special__Tile__Sleep__Front front;

    States Side = under(_id.sleep.side), Front = under(_id.sleep.front);
};

struct Character__State__Term__Special__Tile__Bath__Bathtub {
    static constexpr const auto& at = _id.bathtub;

#define SPLASH_WATER(Name, of) \
    ACTION_END(Name##__Bear, of.bear); \
    States Name##__Standard = under(of.standard), Name##__Side = under(of.side)
    States Climb = under(at.climb), Climb__In = under(at.climb.in_), Climb__Out = under(at.climb.out_);
    States Lock = under(at) - at.climb, To__Stand = under(at.to.stand), To__Down = under(at.to.down);

    States Down = under(at.down, at.to), Down__Sleep = under(at.down.sleep), Down__Switch = under(at.down.switch_),
           Down__Roll = under(at.down.roll);
    IDLE(Down__Idle, at.down.idle);
    IDLE(Down__Lie, at.down.lie);
    SPLASH_WATER(Down__Splash_Water, at.down.splash_Water);
    ACTION_END_COMBO(Down__Kiss, at.down.kiss);
    SLAP(Down__Slap, at.down.slap);

    States Stand = under(at.stand), Stand__Switch = under(at.stand.switch_), Stand__Look_Up = under(at.stand.look_Up),
           Stand__Action__Up = under(at.stand.action_Up), Stand__Kiss = under(at.stand.kiss),
           Stand__Kiss__Ready = under(at.stand.kiss.ready);
    IDLE(Stand__Idle, at.stand.idle);
    SPLASH_WATER(Stand__Splash_Water, at.stand.splash_Water);
    ACTION_END_COMBO(Stand__Kiss__Action__Stand, at.stand.kiss.action.stand);
    ACTION_END_COMBO(Stand__Kiss__Action__Down, at.stand.kiss.action.down);
    States Stand__Kiss__Action__Action = under(Stand__Kiss__Action__Stand__Action, Stand__Kiss__Action__Down__Action),
           Stand__Kiss__Action__End = under(Stand__Kiss__Action__Stand__End, Stand__Kiss__Action__Down__End);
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

    States Standard = under(at.standard), Standard__Action = under(at.standard.action),
           Standard__Switch__On = under(at.standard.switch_.on), Standard__Switch__Off = under(at.standard.switch_.off);
    IDLE(Standard__Idle, at.standard.idle);
    SLAP__BEAR(Standard__Slap__Bear, at.standard.slap.bear);
    States Back = under(at.back), Back__Idle = under(at.back.idle), Back__Action = under(at.back.action),
           Back__Switch__On = under(at.back.switch_.on), Back__Switch__Off = under(at.back.switch_.off);
    SLAP__BEAR(Back__Slap__Bear, at.back.slap.bear);
    READY_ACTION_END_COMBO(Kiss, at.kiss);
    SLAP__EXERT(Slap__Exert, at.slap.exert);
    States Slap__Bear = under(Standard__Slap__Bear, Back__Slap__Bear), Slap = under(Slap__Exert, Slap__Bear),
           Action = under(Standard__Action, Back__Action), Switch = under(at.standard.switch_, at.back.switch_);
    States To__Standard__Idle__Shy = under(Standard__Idle, Standard__Slap__Bear),
           To__Standard__Slap__Bear__1 = under(Standard__Idle, Standard__Slap__Bear, Kiss),
           To__Back__Slap__Bear__1 = under(Back__Idle, Back__Slap__Bear);
};

struct Character__State__Term__Special__Tile__Bath {
    Character__State__Term__Special__Tile__Bath__Bathtub bathtub;
    Character__State__Term__Special__Tile__Bath__Shower shower;

    States Bathtub = under(_id.bathtub), Shower = under(_id.shower);
};

struct Character__State__Term__Special__Tile__Instrument {
#define PIANO(Name, of) \
    States Name = under(of), Name##__Idle = under(of.idle), Name##__1 = under(of._1), Name##__2 = under(of._2), \
           Name##__Hand_Down = under(of.idle, of._1)
    PIANO(Piano__Front, _id.piano.front);
    PIANO(Piano__Side, _id.piano.side);
#undef PIANO
    States Piano = under(_id.piano), Piano__Hand_Up = under(Piano__Front__2, Piano__Side__2);

#define MALLETS(Name, of) \
    States Name = under(of), Name##__Idle = under(of.idle), Name##__Hit = under(of) - of.idle, \
           Name##__Hit__Right = under(of.right), Name##__Hit__Left = under(of.left)
    MALLETS(Vibraphone, _id.vibraphone);
    MALLETS(Piano_Glass, _id.piano_Glass);
#undef MALLETS
    States Drum_Kit = under(_id.drum_Kit), Drum_Kit__Idle = under(_id.drum_Kit.idle),
           Drum_Kit__Hit = under(_id.drum_Kit) - _id.drum_Kit.idle,
           Drum_Kit__Hit__Hi_Hats = under(_id.drum_Kit.hi_Hats), Drum_Kit__Hit__Crash = under(_id.drum_Kit.crash),
           Drum_Kit__Hit__Snare = under(_id.drum_Kit.snare), Drum_Kit__Hit__Floor = under(_id.drum_Kit.floor),
           Drum_Kit__Hit__Ride = under(_id.drum_Kit.ride);
    States Temple_Block = under(_id.temple_Block), Temple_Block__Idle = under(_id.temple_Block.idle);
    TWO(Temple_Block__Hit, _id.temple_Block.hit);
    States Taiko = under(_id.taiko), Taiko__Idle = under(_id.taiko.idle),
           Taiko__Hit = under(_id.taiko) - _id.taiko.idle;
    TWO(Taiko__Hit__Dong, _id.taiko.dong);
    TWO(Taiko__Hit__Ka, _id.taiko.ka);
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
    States Defecate = under(_id.defecate), Defecate__Idle = under(Defecate__Side__Idle, Defecate__Front__Idle),
           Defecate__Action = under(Defecate__Side__Action, Defecate__Front__Action);
    States Swing = under(_id.swing), Rocking_Horse = under(_id.rocking_Horse);
    States Armoire = under(_id.armoire), Armoire__Climb = under(_id.armoire.climb),
           Armoire__Ready = under(_id.armoire.ready), Armoire__Hide = under(_id.armoire.hide),
           Armoire__Move = under(_id.armoire.move), Armoire__Visible = under(Armoire__Climb, Armoire__Ready),
           Armoire__Invisible = under(Armoire__Hide, Armoire__Move);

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
#define LOOK(Name, of) \
    IDLE(Name##__Middle, of.middle); \
    IDLE(Name##__Left, of.left); \
    IDLE(Name##__Right, of.right); \
    States Name = under(of), Name##__Side = under(of.left, of.right)
    LOOK(Tent__Middle__Head__Middle__Idle, _id.tent.middle.head.middle.idle);
    LOOK(Tent__Middle__Head__Left__Idle, _id.tent.middle.head.left.idle);
    LOOK(Tent__Middle__Head__Right__Idle, _id.tent.middle.head.right.idle);
#undef LOOK
    States Tent__Middle__Head__Middle__Kiss = under(_id.tent.middle.head.middle.kiss),
           Tent__Middle__Head__Middle__Kiss__Right = under(_id.tent.middle.head.middle.kiss.right),
           Tent__Middle__Head__Middle__Kiss__Left = under(_id.tent.middle.head.middle.kiss.left);
    ACTION_END_COMBO(Tent__Middle__Head__Left__Kiss, _id.tent.middle.head.left.kiss);
    ACTION_END_COMBO(Tent__Middle__Head__Right__Kiss, _id.tent.middle.head.right.kiss);
#define SIDE(Name, what) \
    States Tent__Middle__Head__##Name = under(_id.tent.middle.head.left.what, _id.tent.middle.head.right.what)
    SIDE(Kiss__Side, kiss);
    SIDE(Kiss__Side__Action, kiss.action);
    SIDE(Kiss__Side__End, kiss.end);
    SIDE(Side__Idle__Middle__Standard, idle.middle.standard);
    SIDE(Side__Idle__Middle__Shy, idle.middle.shy);
    SIDE(Side__Idle__Middle__Helpless, idle.middle.helpless);
    SIDE(Side__Idle__Left__Standard, idle.left.standard);
    SIDE(Side__Idle__Left__Shy, idle.left.shy);
    SIDE(Side__Idle__Left__Helpless, idle.left.helpless);
    SIDE(Side__Idle__Right__Standard, idle.right.standard);
    SIDE(Side__Idle__Right__Shy, idle.right.shy);
    SIDE(Side__Idle__Right__Helpless, idle.right.helpless);
#undef SIDE
#define X(Name, what) \
    States Tent__Middle__Head__##Name = under(_id.tent.middle.head.middle.idle what, \
                                              _id.tent.middle.head.left.idle what, \
                                              _id.tent.middle.head.right.idle what)
    X(Idle, );
    X(X__Idle__Middle, .middle);
    X(X__Idle__Left, .left);
    X(X__Idle__Right, .right);
#undef X
    States Tent__Middle__Head__Side = under(Tent__Middle__Head__Left, Tent__Middle__Head__Right),
           Tent__Middle__Head__X__Idle__Side = under(Tent__Middle__Head__X__Idle__Left,
                                                     Tent__Middle__Head__X__Idle__Right),
           Tent__Middle__Head__Kiss = under(Tent__Middle__Head__Middle__Kiss, Tent__Middle__Head__Kiss__Side);
    // Whoever looks helpless is not kissed.
    States Tent__Middle__Head__Side__Idle =
               under(Tent__Middle__Head__Side__Idle__Middle__Standard, Tent__Middle__Head__Side__Idle__Middle__Shy,
                     Tent__Middle__Head__Side__Idle__Left__Standard, Tent__Middle__Head__Side__Idle__Left__Shy,
                     Tent__Middle__Head__Side__Idle__Right__Standard, Tent__Middle__Head__Side__Idle__Right__Shy);

#undef PLACE

#define COFFIN(Name, of) \
    States Name = under(of), Name##__Ready = under(of.ready), Name##__Close = under(of.close), \
           Name##__Open = under(of.open), Name##__Image = under(of.ready, of.open)
    COFFIN(Coffin__Vertical, _id.coffin.vertical);
    COFFIN(Coffin__Horizontal, _id.coffin.horizontal);
#undef COFFIN
    UP_DOWN(Coffin__Horizontal__Climb, _id.coffin.horizontal.climb);
    States Coffin = under(_id.coffin), Coffin__Open = under(Coffin__Vertical__Open, Coffin__Horizontal__Open),
           Coffin__Close = under(Coffin__Vertical__Close, Coffin__Horizontal__Close),
           Coffin__Horizontal__Visible = under(Coffin__Horizontal__Climb, Coffin__Horizontal__Image);
    States Tourist_Train = under(_id.tourist_Train), Tourist_Train__Standard = under(_id.tourist_Train.standard),
           Tourist_Train__Action = under(_id.tourist_Train.action);
};

struct Character__State__Term__Special__Tile {
    Character__State__Term__Special__Tile__Sit sit;
    Character__State__Term__Special__Tile__Kneel kneel;
    Character__State__Term__Special__Tile__Recline recline;
    Character__State__Term__Special__Tile__Sleep sleep;
    Character__State__Term__Special__Tile__Bath bath;
    Character__State__Term__Special__Tile__Other other;
    Character__State__Term__Special__Tile__Instrument instrument;

    States Sit = under(_id.sit), Recline = under(_id.recline), Sleep = under(_id.sleep);
};
