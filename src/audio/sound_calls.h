#pragma once
#include "audio/sound_call.h"

struct Sound_Words {
    using enum Sound_Call::Way;
    static constexpr auto& se = _Sound::_id.se;
    static constexpr float quick = 0.025f;
};

// Sounds that may also be chosen by id: by what stands on a tile, by a body, by another player.
struct Sound_Calls : Sound_Words {
    Sound_Call Tap{se.tap}, Shop{se.shop}, Invite{se.invite}, Take_Photo{se.take_Photo}, Notification{se.notification};
    Sound_Call Tile__Add{se.tile_Add}, Tile__Remove{se.tile_Remove}, Tile__Break{se.tile_Break};

    Sound_Call Footstep__Grass{se.footstep.grass}, Footstep__Leaf{se.footstep.leaf}, Footstep__Stone{se.footstep.stone},
        Footstep__Beach{se.footstep.beach}, Footstep__Sand{se.footstep.sand}, Footstep__Snow{se.footstep.snow},
        Footstep__Plank{se.footstep.plank}, Footstep__Iron{se.footstep.iron}, Footstep__Children{se.footstep.children},
        Footstep__Leather__Linoleum{se.footstep.leather.linoleum}, Footstep__Leather__Pave{se.footstep.leather.pave},
        Footstep__Leather__Underground{se.footstep.leather.underground}, Footstep__Slipper{se.footstep.slipper},
        Footstep__Geta{se.footstep.geta};
    Sound_Call Pick{se.pick}, Fart{se.fart}, Brake{se.brake}, Climb{se.climb}, Jump{se.jump},
        Fly{se.fly, beat, quick, 0.15f}, Heavy{se.heavy}, Clapping{se.clappings}, Eat{se.eat}, Kiss{se.kiss},
        Slap__Brandish{se.slap.brandish}, Slap__Hit{se.slap.hit}, Rock_Paper_Scissors{se.rock_Paper_Scissors},
        Throw{se._throw}, Sit{se.sit}, Defecate{se.defecate}, Piss{se.piss, rise}, Splash_Water{se.splash_Water},
        Tourist_Train{se.tourist_Train}, Water__In{se.water_In}, Water__Out{se.water_Out},
        Water__Inside{se.water_Inside, rise, quick}, Water__Ripple_1{se.water_Ripple_1},
        Water__Ripple_2{se.water_Ripple_2}, Lava__In{se.lava_In}, Lava__Inside{se.lava_Inside, rise, quick};

    Sound_Call Eat__Bread{se._eat.bread}, Eat__Cookie{se._eat.cookie}, Drink{se.drink}, Clink{se.clink},
        Sneeze{se.sneeze}, Umberlla__Open{se.umberlla.open}, Umberlla__Close{se.umberlla.close},
        Umberlla__Air_Float{se.umberlla.air_Float}, Umberlla__Swing{se.umberlla.swing}, Umberlla__Hit{se.umberlla.hit},
        Umberlla__Paper__Open{se.umberlla.paper.open}, Umberlla__Paper__Close{se.umberlla.paper.close},
        Shoe__Hit{se.shoe__Hit}, Broom__Sweep{se.broom_Sweep}, Watering{se.watering, rise},
        Plunger__Closestool{se.plunger.closestool}, Whistle{se.whistle, blow, 0.25f},
        Light_Saber__Swing{se.light_Saber_Swing}, Light_Saber__Hit{se.light_Saber_Hit}, Laser{se.laser},
        Inhale{se.inhale}, Bubble{se.bubble}, Bubble__Pop{se.bubble_Pop}, Kendama{se.kendama};

    Sound_Call Waterfall{se.waterfall, rise, 1}, Fire__Ignite{se.fire_Ignite}, Fire__Burn{se.fire_Burn, rise, 1},
        Tent{se.tent}, Door__Bell{se.door_Bell}, Door__Wood{se.door_Wood}, Door__Glass{se.door_Glass},
        Door__Iron{se.door_Iron}, Window{se.window}, Knock__Wood{se.knock_Wood},
        Clock__Pendulum{se.clock_Pendulum, rise, 1}, Tv__Test_Card{se.tv_Test_Card, loop, quick},
        Tissue__Get{se.tissue_Get}, Tissue__Brush{se.tissue_Brush}, Button_Switch{se.button_Switch},
        Switch_Electronic{se.switch_Electronic}, Fan{se.fan, more}, Cooker{se.cooker, more},
        Cooker__Switch{se.cooker_Switch}, Microwave{se.microwave, loop}, Microwave__Ding{se.microwave_Ding},
        Flush_Toilet{se.flush_Toilet, again}, Exhaust_Fan{se.exhaust_Fan, more}, Water_Hose_Close{se.water_Hose_Close},
        Bathtub_Water{se.bathtub_Water, loop, quick}, Shower{se.shower, loop, quick}, Washer{se.washer, more},
        Swing{se.swing}, Gacha{se.gacha}, Trigger{se.trigger}, Explosion{se.explosion}, Gear{se.gear, rise, 1},
        Flappy_Disk{se.flappy_Disk}, Treasure_Box{se.treasure_Box};

    Sound_Call Ball{se.ball}, Gacha_Ball{se.gacha_Ball}, Bicycle__Pedal__Start{se.bicycle.pedal.start},
        Bicycle__Pedal__End{se.bicycle.pedal.end}, Bicycle__Wheel{se.bicycle.wheel, rise, 0.25f},
        Bicycle__Brake{se.bicycle.brake}, Bicycle__Bell{se.bicycle.bell}, Motorcycle__Start{se.motorcycle.start},
        Motorcycle__End{se.motorcycle.end}, Motorcycle__Idle{se.motorcycle.idle, rise, quick},
        Motorcycle__Normal{se.motorcycle.normal, loop}, Motorcycle__Turbo{se.motorcycle.turbo, loop},
        Car__Start{se.car.start}, Car__End{se.car.end}, Car__Idle{se.car.idle, rise, quick},
        Car__Normal{se.car.normal, loop}, Car__Turbo{se.car.turbo, loop}, Car__Horn{se.car.horn, loop, quick};
    Sound_Call Hen{se.hen}, Chickren{se.chickren}, Duck{se.duck}, Rabbit__Eat{se.rabbit.eat}, Bird{se.bird},
        Pig{se.pig}, Sheep{se.sheep}, Horse_Roar{se.horse.roar}, Horse_Stamp{se.horse.stamp}, Horse_Trot{se.horse.trot},
        Horse_Gallop{se.horse.gallop}, Horse_Sound_1{se.horse.sound._1}, Horse_Sound_2{se.horse.sound._2},
        Horse_Sound_3{se.horse.sound._3}, Horse__Leg__Grass{se.horse.leg.grass}, Horse__Leg__Leaf{se.horse.leg.leaf},
        Horse__Leg__Stone{se.horse.leg.stone}, Horse__Leg__Beach{se.horse.leg.beach},
        Horse__Leg__Sand{se.horse.leg.sand}, Horse__Leg__Snow{se.horse.leg.snow}, Horse__Leg__Iron{se.horse.leg.iron},
        Cow{se.cow}, Deer{se.deer}, Alpaca__Sound__1{se.alpaca.sound._1}, Alpaca__Sound__2{se.alpaca.sound._2},
        Alpaca__Sound__3{se.alpaca.sound._3}, Alpaca__Run{se.alpaca.run}, Alpaca__Stamp{se.alpaca.stamp},
        River_Move{se.river_Move}, Shell_Impact{se.shell_Impact}, Bat__Fly{se.bat.fly};

    Sound_Call Crocodile_Dentist__Tooth{se.crocodile_Dentist.tooth},
        Crocodile_Dentist__Close{se.crocodile_Dentist.close}, Crocodile_Dentist__Open{se.crocodile_Dentist.open};
};

// Instruments. They are heard even while a player of one has muted all else.
struct Sound_Instruments : Sound_Words {
    Sound_Call Accordion{se.accordion, fall, 0.5f, 2}, Agogo{se.agogo, again}, Bass{se.bass, again},
        Bell{se.bell, again}, Drum_Kit{se.drum_Kit, again}, Flute{se.flute, fall, 0.5f, 2}, Guitar{se.guitar, again},
        Harp{se.harp, again}, Hawaii{se.hawaii, again}, Horn{se.horn, fall, 0.5f, 2}, India{se.india, again},
        Koto{se.koto, again}, Music_Box{se.music_Box, again}, Organ{se.organ, again}, Piano{se.piano, again},
        Piano_Glass{se.piano_Glass, again}, Saxophone{se.saxophone, fall, 0.5f, 2}, Shamisen{se.shamisen, again},
        Taiko{se.taiko, again}, Temple_Block{se.temple_Block, again}, Thailand{se.thailand, again},
        Trumpet__Play{se.trumpet.play, fall_Loop, 0.5f, 1}, Trumpet__Loop{se.trumpet.loop, hold},
        Vibraphone{se.vibraphone, again, 1};
    Sound_Call Taiko__Dong{se._taiko.dong}, Taiko__Ka{se._taiko.ka}, Temple_Bell{se.temple_Bell},
        _Temple_Block{se.temple_Block_};
};

// Only called by name. A number is the volume at which another's sound is borrowed.
struct Sound_Calls_Here : Sound_Words {
    Sound_Call Save{se.save}, Coin_Drop{se.coin_Drop}, Increase{se.increase}, Film{se.film},
        Inertia_Ball{se.inertia_Ball};
    Sound_Call Text{se.text, loop, quick}, Success{se.success}, Tutorial__Move{se.guide_Move, loop, quick},
        Tutorial__Action{se.guide_Action}, Tutorial__Shake{se.guide_Shake, loop, quick};
    Sound_Call Dice{se.dice}, Pop_Up_Pirate__Sword_Insert{se.pop_Up_Pirate.sword_Insert},
        Pop_Up_Pirate__End{se.guide_Action, 5.f}, Pop_Up_Pirate__Pop_Up{se._throw, 1.33f},
        Pop_Up_Pirate__Character_Grounded{se.pop_Up_Pirate.character_Grounded},
        Penguin_Trap__Penguin_Fall{se._throw, 0.333f}, Penguin_Trap__Penguin_Fly{se.guide_Move, 1.25f},
        Penguin_Trap__Ice_Cube_Appear{se.tile_Add, 0.333f}, Penguin_Trap__Ice_Cube_Hit{se.tile_Remove, 0.8f},
        Connect_Four__Piece__Pick{se.pick}, Connect_Four__Piece__Fall{se._throw, 0.25f},
        Connect_Four__Piece__Slot{se.footstep.children._1, 1.5f}, Connect_Four__Flash{se.save, 0.5f},
        Connect_Four__Reset{se.crocodile_Dentist.open, 1.25f}, Ludo__Hit{se.ludo.hit};
    Sound_Call Useless_Box__Running{se.useless_Box.running, rise, 0.25f, 0.25f},
        Useless_Box__Arm_Ready{se.useless_Box.arm.ready, loop, quick},
        Useless_Box__Arm_Action{se.useless_Box.arm.action}, Useless_Box__Cover_Open{se.useless_Box.cover.open},
        Useless_Box__Cover_Close{se.useless_Box.cover.close}, Useless_Box__Cover_Collide{se.useless_Box.cover.collide},
        Useless_Box__Cover_Shake{se.useless_Box.cover.collide, 0.667f};
    Sound_Call Animal_Coin_Box__Coin__Place{se.animal_Coin_Box.coin.place},
        Animal_Coin_Box__Coin__Box{se.animal_Coin_Box.coin.box}, Animal_Coin_Box__Cat{se.animal_Coin_Box.cat},
        Animal_Coin_Box__Panda{se.animal_Coin_Box.panda}, Easter_Egg__Hit{se.easter_Egg.hit},
        Easter_Egg__Open{se.easter_Egg.open}, Easter_Egg__Clap{se.easter_Egg.clap, again},
        Easter_Egg__Chickren{se.easter_Egg.chickren, again};
};
