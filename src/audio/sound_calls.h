/*
 * Tables that tie names to sound ids and to the way each is played. Sound__Manager inherits all
 * three structs, so a call by name reaches a member directly. A call by id goes through call_of()
 * in sound_manager.cpp, which reads Sound_Calls and Sound_Instruments as plain arrays of
 * Sound_Call; these two may therefore hold no other kind of data member. Sound_Calls_Here is left
 * out of that lookup.
 */
#pragma once
#include "audio/sound_call.h"

// Has only static members and enum names, so it adds no data to the structs built on it. A data
// member here would upset listed(), which takes their bytes for an array of calls.
struct Sound_Words {
    using enum Sound_Call::Way;
    static constexpr auto& se = _Sound::_id.se;
    // A very short fade instead of a hard cut. At 60 frames a second it is over in the second
    // update: 0.017 s is still below 0.025 s, 0.033 s is not.
    static constexpr float at_Once = 0.025f;
};

// Sounds that may also be chosen by id: by what stands on a tile, by a body, by another player. A line is needed only
// for what is called by name, or isn't just heard once: of all others the id is enough.
struct Sound_Calls : Sound_Words {
    // The game, and the tiles
    Sound_Call Tap{se.tap}, Shop{se.shop}, Invite{se.invite}, Take_Photo{se.take_Photo}, Notification{se.notification},
        Tile__Add{se.tile_Add}, Tile__Remove{se.tile_Remove}, Tile__Break{se.tile_Break};

    // A body, and what it holds
    Sound_Call Pick{se.pick}, Sit{se.sit}, Jump{se.jump}, Heavy{se.heavy}, Brake{se.brake}, Clapping{se.clappings},
        Rock_Paper_Scissors{se.rock_Paper_Scissors}, Water__In{se.water_In}, Water__Out{se.water_Out},
        Lava__In{se.lava_In}, Eat__Bread{se._eat.bread}, Eat__Cookie{se._eat.cookie}, Kendama{se.kendama},
        Umberlla__Open{se.umberlla.open}, Umberlla__Close{se.umberlla.close},
        Umberlla__Air_Float{se.umberlla.air_Float}, Shoe__Hit{se.shoe__Hit}, Light_Saber__Hit{se.light_Saber_Hit},
        Broom__Sweep{se.broom_Sweep}, Plunger__Closestool{se.plunger.closestool};
    // Starts anew every 0.15 s, between six and seven times a second, until Stop. Another call
    // replaces the channel and begins the count again, so a call in every frame would never let
    // the sound get beyond its beginning.
    Sound_Call Fly{se.fly, beat, {.turn = 0.15f, .end = at_Once}};
    // A call at full volume changes nothing. If Stop came 0.1 s ago, the volume is down to 0.6 of
    // 1, and a call starts the loop again at full volume.
    Sound_Call Whistle{se.whistle, blow, {.end = 0.25f}};
    // Each covers two ids, `self` and `other`. A call without an id takes `self`; the sound of
    // somebody else needs the id of `other`.
    Sound_Call Piss{se.piss, rise}, Watering{se.watering, rise};
    // Takes the usual half second to rise, but is gone almost at once when stopped.
    Sound_Call Water__Inside{se.water_Inside, rise, {.end = at_Once}};
    Sound_Call Lava__Inside{se.lava_Inside, rise, {.end = at_Once}};

    // A house
    Sound_Call Door__Wood{se.door_Wood}, Button_Switch{se.button_Switch}, Switch_Electronic{se.switch_Electronic},
        Trigger{se.trigger}, Explosion{se.explosion}, Tent{se.tent}, Flush_Toilet{se.flush_Toilet, again};
    // Each call of a `more` sound adds a loop, yet one Stop fades out all loops of that id: after
    // three calls of Fan, a single Stop silences all three. Microwave starts its one loop over
    // instead.
    Sound_Call Fan{se.fan, more}, Exhaust_Fan{se.exhaust_Fan, more}, Cooker{se.cooker, more}, Washer{se.washer, more},
        Microwave{se.microwave, loop};
    Sound_Call Tv__Test_Card{se.tv_Test_Card, loop, {.end = at_Once}};
    Sound_Call Bathtub_Water{se.bathtub_Water, loop, {.end = at_Once}}, Shower{se.shower, loop, {.end = at_Once}};
    // Rises within the default 0.5 s and takes twice as long to go.
    Sound_Call Waterfall{se.waterfall, rise, {.end = 1}}, Fire__Burn{se.fire_Burn, rise, {.end = 1}};
    Sound_Call Clock__Pendulum{se.clock_Pendulum, rise, {.end = 1}}, Gear{se.gear, rise, {.end = 1}};

    // What rolls
    Sound_Call Ball{se.ball}, Tourist_Train{se.tourist_Train}, Car__Start{se.car.start};
    Sound_Call Bicycle__Wheel{se.bicycle.wheel, rise, {.end = 0.25f}};
    Sound_Call Motorcycle__Idle{se.motorcycle.idle, rise, {.end = at_Once}},
        Car__Idle{se.car.idle, rise, {.end = at_Once}};
    // These start at full volume, since `loop` doesn't read `turn`, and fade for the default 0.5 s
    // after Stop, whereas the idle sounds above rise and end at once.
    Sound_Call Motorcycle__Normal{se.motorcycle.normal, loop}, Motorcycle__Turbo{se.motorcycle.turbo, loop},
        Car__Normal{se.car.normal, loop}, Car__Turbo{se.car.turbo, loop};
    Sound_Call Car__Horn{se.car.horn, loop, {.end = at_Once}};

    // Animals
    Sound_Call Duck{se.duck}, Pig{se.pig}, Sheep{se.sheep}, Cow{se.cow}, Deer{se.deer}, Horse_Roar{se.horse.roar},
        Horse_Sound_1{se.horse.sound._1}, Alpaca__Sound__1{se.alpaca.sound._1}, Alpaca__Run{se.alpaca.run},
        River_Move{se.river_Move};

    // The last ids that others may start: only_called() refuses whatever comes after this group in
    // Sound_Ids.
    Sound_Call Crocodile_Dentist__Tooth{se.crocodile_Dentist.tooth},
        Crocodile_Dentist__Close{se.crocodile_Dentist.close}, Crocodile_Dentist__Open{se.crocodile_Dentist.open};
};

// Instruments. They are heard even while a player of one has muted all else.
struct Sound_Instruments : Sound_Words {
    // Each covers the notes of `self` and then of `other`. Channels are found by id, so the same
    // note struck again cuts itself short while different notes ring together.
    Sound_Call Agogo{se.agogo, again}, Bass{se.bass, again}, Bell{se.bell, again}, Drum_Kit{se.drum_Kit, again},
        _Drum_Kit{se._drum_Kit, again}, Guitar{se.guitar, again}, Harp{se.harp, again}, Hawaii{se.hawaii, again},
        India{se.india, again}, Koto{se.koto, again}, Music_Box{se.music_Box, again}, Organ{se.organ, again},
        Piano{se.piano, again}, Piano_Glass{se.piano_Glass, again}, Shamisen{se.shamisen, again},
        Taiko{se.taiko, again}, Temple_Block{se.temple_Block, again}, Thailand{se.thailand, again};
    // After Stop a note rings off for a whole second, twice the default.
    Sound_Call Vibraphone{se.vibraphone, again, {.end = 1}};
    // Dies away by itself within 2 s. Stop begins a new fade from the volume reached: after 1 s
    // that is 0.5, and the note is gone 0.5 s later.
    Sound_Call Accordion{se.accordion, fall, {.turn = 2}}, Flute{se.flute, fall, {.turn = 2}},
        Horn{se.horn, fall, {.turn = 2}}, Saxophone{se.saxophone, fall, {.turn = 2}};
    // The first is a loop that fades out within 1 s. The second goes on: a call while it sounds
    // sets the volume back and replaces a fade towards silence, without starting the loop over.
    Sound_Call Trumpet__Play{se.trumpet.play, fall_Loop, {.turn = 1}}, Trumpet__Loop{se.trumpet.loop, hold};
};

// Only called by name.
struct Sound_Calls_Here : Sound_Words {
    Sound_Call Save{se.save}, Coin_Drop{se.coin_Drop}, Increase{se.increase}, Film{se.film},
        Inertia_Ball{se.inertia_Ball}, Success{se.success}, Tutorial__Action{se.guide_Action};
    // A new call starts the one loop over, so these don't pile up as the `more` sounds do.
    Sound_Call Text{se.text, loop, {.end = at_Once}}, Tutorial__Move{se.guide_Move, loop, {.end = at_Once}},
        Tutorial__Shake{se.guide_Shake, loop, {.end = at_Once}};

    // Games on a table. A number is the volume at which another's sound is borrowed.
    Sound_Call Pop_Up_Pirate__Sword_Insert{se.pop_Up_Pirate.sword_Insert}, Pop_Up_Pirate__End{se.guide_Action, 5.f},
        Pop_Up_Pirate__Pop_Up{se._throw, 1.33f}, Pop_Up_Pirate__Character_Grounded{se.pop_Up_Pirate.character_Grounded};
    // A float as second argument chooses the constructor that borrows; a Way would choose the
    // other. Borrowed sounds are played `once`, so Stop does nothing to them. They also share the
    // lender's limits: several ice cubes that appear in one frame are heard as one, as with
    // tile_Add.
    Sound_Call Penguin_Trap__Penguin_Fall{se._throw, 0.333f}, Penguin_Trap__Penguin_Fly{se.guide_Move, 1.25f},
        Penguin_Trap__Ice_Cube_Appear{se.tile_Add, 0.333f}, Penguin_Trap__Ice_Cube_Hit{se.tile_Remove, 0.8f};
    Sound_Call Connect_Four__Piece__Pick{se.pick}, Connect_Four__Piece__Fall{se._throw, 0.25f},
        Connect_Four__Piece__Slot{se.footstep.children._1, 1.5f}, Connect_Four__Flash{se.save, 0.5f},
        Connect_Four__Reset{se.crocodile_Dentist.open, 1.25f};
    Sound_Call Dice{se.dice}, Ludo__Hit{se.ludo.hit};
    // Rises and falls in 0.25 s each, half the default.
    Sound_Call Useless_Box__Running{se.useless_Box.running, rise, {.turn = 0.25f, .end = 0.25f}},
        Useless_Box__Arm_Ready{se.useless_Box.arm.ready, loop, {.end = at_Once}},
        Useless_Box__Arm_Action{se.useless_Box.arm.action}, Useless_Box__Cover_Open{se.useless_Box.cover.open},
        Useless_Box__Cover_Close{se.useless_Box.cover.close}, Useless_Box__Cover_Collide{se.useless_Box.cover.collide},
        Useless_Box__Cover_Shake{se.useless_Box.cover.collide, 0.667f};
    Sound_Call Animal_Coin_Box__Coin__Place{se.animal_Coin_Box.coin.place},
        Animal_Coin_Box__Coin__Box{se.animal_Coin_Box.coin.box}, Animal_Coin_Box__Cat{se.animal_Coin_Box.cat},
        Animal_Coin_Box__Panda{se.animal_Coin_Box.panda};
    Sound_Call Easter_Egg__Hit{se.easter_Egg.hit}, Easter_Egg__Open{se.easter_Egg.open},
        Easter_Egg__Clap{se.easter_Egg.clap, again}, Easter_Egg__Chickren{se.easter_Egg.chickren, again};
};
