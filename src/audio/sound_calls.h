#pragma once
#include "audio/sound_call.h"

struct Sound_Words {
    using enum Sound_Call::Way;
    static constexpr auto& se = _Sound::_id.se;
    static constexpr float quick = 0.025f;
};

// Sounds that may also be chosen by id: by what stands on a tile, by a body, by another player.
struct Sound_Calls : Sound_Words {
    Sound_Call Tap{se.tap, 0.2f}, Shop{se.shop, 0.6f}, Invite{se.invite}, Take_Photo{se.take_Photo},
        Notification{se.notification};
    Sound_Call Tile__Add{se.tile_Add, 0.6f}, Tile__Remove{se.tile_Remove}, Tile__Break{se.tile_Break, 0.6f};

    Sound_Call Footstep__Grass{se.footstep.grass, 0.2f}, Footstep__Leaf{se.footstep.leaf, 0.2f},
        Footstep__Stone{se.footstep.stone, 0.3f}, Footstep__Beach{se.footstep.beach, 0.2f},
        Footstep__Sand{se.footstep.sand}, Footstep__Snow{se.footstep.snow, 0.4f},
        Footstep__Plank{se.footstep.plank, 0.5f}, Footstep__Iron{se.footstep.iron, 0.4f},
        Footstep__Children{se.footstep.children, 0.2f}, Footstep__Leather__Linoleum{se.footstep.leather.linoleum, 0.9f},
        Footstep__Leather__Pave{se.footstep.leather.pave, 0.3f},
        Footstep__Leather__Underground{se.footstep.leather.underground, 0.4f}, Footstep__Slipper{se.footstep.slipper},
        Footstep__Geta{se.footstep.geta, 0.4f};
    Sound_Call Pick{se.pick}, Fart{se.fart}, Brake{se.brake, 0.15f}, Climb{se.climb, 0.2f}, Jump{se.jump, 0.1f},
        Fly{se.fly, 0.2f, beat, quick, 0.15f}, Heavy{se.heavy}, Clapping{se.clappings}, Eat{se.eat}, Kiss{se.kiss},
        Slap__Brandish{se.slap.brandish, 0.05f}, Slap__Hit{se.slap.hit, 0.5f},
        Rock_Paper_Scissors{se.rock_Paper_Scissors}, Throw{se._throw, 0.6f}, Sit{se.sit}, Defecate{se.defecate},
        Piss{se.piss, 1, rise}, Splash_Water{se.splash_Water, 0.5f}, Tourist_Train{se.tourist_Train, 0.4f},
        Water__In{se.water_In}, Water__Out{se.water_Out}, Water__Inside{se.water_Inside, 0.8f, rise, quick},
        Water__Ripple_1{se.water_Ripple_1, 0.6f}, Water__Ripple_2{se.water_Ripple_2, 0.6f}, Lava__In{se.lava_In, 0.2f},
        Lava__Inside{se.lava_Inside, 1, rise, quick};

    Sound_Call Eat__Bread{se._eat.bread, 0.2f}, Eat__Cookie{se._eat.cookie, 0.1f}, Drink{se.drink}, Clink{se.clink},
        Sneeze{se.sneeze, 0.5f}, Umberlla__Open{se.umberlla.open, 0.5f}, Umberlla__Close{se.umberlla.close, 0.7f},
        Umberlla__Air_Float{se.umberlla.air_Float}, Umberlla__Swing{se.umberlla.swing, 0.3f},
        Umberlla__Hit{se.umberlla.hit, 0.5f}, Umberlla__Paper__Open{se.umberlla.paper.open},
        Umberlla__Paper__Close{se.umberlla.paper.close}, Shoe__Hit{se.shoe__Hit}, Broom__Sweep{se.broom_Sweep, 0.7f},
        Watering{se.watering, 1, rise}, Plunger__Closestool{se.plunger.closestool}, Whistle{se.whistle, 1, blow, 0.25f},
        Light_Saber__Swing{se.light_Saber_Swing, 0.7f}, Light_Saber__Hit{se.light_Saber_Hit, 0.2f}, Laser{se.laser},
        Inhale{se.inhale}, Bubble{se.bubble}, Bubble__Pop{se.bubble_Pop}, Kendama{se.kendama, 0.5f};

    Sound_Call Waterfall{se.waterfall, 0.1f, rise, 1}, Fire__Ignite{se.fire_Ignite},
        Fire__Burn{se.fire_Burn, 0.4f, rise, 1}, Tent{se.tent, 0.8f}, Door__Bell{se.door_Bell},
        Door__Wood{se.door_Wood}, Door__Glass{se.door_Glass, 0.4f}, Door__Iron{se.door_Iron}, Window{se.window, 0.6f},
        Knock__Wood{se.knock_Wood}, Clock__Pendulum{se.clock_Pendulum, 0.1f, rise, 1},
        Tv__Test_Card{se.tv_Test_Card, 0.3f, loop, quick}, Tissue__Get{se.tissue_Get}, Tissue__Brush{se.tissue_Brush},
        Button_Switch{se.button_Switch}, Switch_Electronic{se.switch_Electronic}, Fan{se.fan, 0.6f, more},
        Cooker{se.cooker, 0.3f, more}, Cooker__Switch{se.cooker_Switch}, Microwave{se.microwave, 1, loop},
        Microwave__Ding{se.microwave_Ding}, Flush_Toilet{se.flush_Toilet, 1, again},
        Exhaust_Fan{se.exhaust_Fan, 0.3f, more}, Water_Hose_Close{se.water_Hose_Close, 0.4f},
        Bathtub_Water{se.bathtub_Water, 0.3f, loop, quick}, Shower{se.shower, 0.3f, loop, quick},
        Washer{se.washer, 0.5f, more}, Swing{se.swing, 0.2f}, Gacha{se.gacha}, Trigger{se.trigger},
        Explosion{se.explosion, 0.5f}, Gear{se.gear, 0.1f, rise, 1}, Flappy_Disk{se.flappy_Disk},
        Treasure_Box{se.treasure_Box};

    Sound_Call Ball{se.ball, 0.8f}, Gacha_Ball{se.gacha_Ball, 0.4f}, Bicycle__Pedal__Start{se.bicycle.pedal.start},
        Bicycle__Pedal__End{se.bicycle.pedal.end, 0.7f}, Bicycle__Wheel{se.bicycle.wheel, 0.1f, rise, 0.25f},
        Bicycle__Brake{se.bicycle.brake, 0.2f}, Bicycle__Bell{se.bicycle.bell},
        Motorcycle__Start{se.motorcycle.start, 0.6f}, Motorcycle__End{se.motorcycle.end, 0.5f},
        Motorcycle__Idle{se.motorcycle.idle, 0.5f, rise, quick}, Motorcycle__Normal{se.motorcycle.normal, 0.3f, loop},
        Motorcycle__Turbo{se.motorcycle.turbo, 0.4f, loop}, Car__Start{se.car.start, 0.7f}, Car__End{se.car.end, 0.8f},
        Car__Idle{se.car.idle, 1, rise, quick}, Car__Normal{se.car.normal, 0.7f, loop},
        Car__Turbo{se.car.turbo, 1, loop}, Car__Horn{se.car.horn, 0.8f, loop, quick};
    Sound_Call Hen{se.hen, 0.2f}, Chickren{se.chickren, 0.1f}, Duck{se.duck, 0.6f}, Rabbit__Eat{se.rabbit.eat, 0.75f},
        Bird{se.bird, 0.2f}, Pig{se.pig}, Sheep{se.sheep, 0.5f}, Horse_Roar{se.horse.roar},
        Horse_Stamp{se.horse.stamp, 0.4f}, Horse_Trot{se.horse.trot, 0.8f}, Horse_Gallop{se.horse.gallop, 0.5f},
        Horse_Sound_1{se.horse.sound._1, 0.3f}, Horse_Sound_2{se.horse.sound._2, 0.3f},
        Horse_Sound_3{se.horse.sound._3, 0.5f}, Horse__Leg__Grass{se.horse.leg.grass, 0.3f},
        Horse__Leg__Leaf{se.horse.leg.leaf, 0.3f}, Horse__Leg__Stone{se.horse.leg.stone, 0.4f},
        Horse__Leg__Beach{se.horse.leg.beach, 0.3f}, Horse__Leg__Sand{se.horse.leg.sand},
        Horse__Leg__Snow{se.horse.leg.snow, 0.6f}, Horse__Leg__Iron{se.horse.leg.iron, 0.6f}, Cow{se.cow},
        Deer{se.deer, 0.2f}, Alpaca__Sound__1{se.alpaca.sound._1, 0.8f}, Alpaca__Sound__2{se.alpaca.sound._2},
        Alpaca__Sound__3{se.alpaca.sound._3, 0.5f}, Alpaca__Run{se.alpaca.run}, Alpaca__Stamp{se.alpaca.stamp, 0.4f},
        River_Move{se.river_Move, 0.3f}, Shell_Impact{se.shell_Impact, 0.4f}, Bat__Fly{se.bat.fly, 0.3f};

    Sound_Call Crocodile_Dentist__Tooth{se.crocodile_Dentist.tooth},
        Crocodile_Dentist__Close{se.crocodile_Dentist.close, 0.5f},
        Crocodile_Dentist__Open{se.crocodile_Dentist.open, 0.4f};
};

// Instruments. They are heard even while a player of one has muted all else.
struct Sound_Instruments : Sound_Words {
    Sound_Call Accordion{se.accordion, 0.3f, fall, 0.5f, 2}, Agogo{se.agogo, 0.2f, again}, Bass{se.bass, 0.8f, again},
        Bell{se.bell, 0.4f, again}, Drum_Kit{se.drum_Kit, 1, again}, Flute{se.flute, 0.7f, fall, 0.5f, 2},
        Guitar{se.guitar, 1, again}, Harp{se.harp, 1, again}, Hawaii{se.hawaii, 0.8f, again},
        Horn{se.horn, 0.7f, fall, 0.5f, 2}, India{se.india, 0.5f, again}, Koto{se.koto, 0.3f, again},
        Music_Box{se.music_Box, 0.5f, again}, Organ{se.organ, 0.4f, again}, Piano{se.piano, 0.6f, again},
        Piano_Glass{se.piano_Glass, 1, again}, Saxophone{se.saxophone, 0.4f, fall, 0.5f, 2},
        Shamisen{se.shamisen, 0.5f, again}, Taiko{se.taiko, 0.8f, again}, Temple_Block{se.temple_Block, 0.5f, again},
        Thailand{se.thailand, 0.3f, again}, Trumpet__Play{se.trumpet.play, 0.8f, fall_Loop, 0.5f, 1},
        Trumpet__Loop{se.trumpet.loop, 0.8f, hold}, Vibraphone{se.vibraphone, 0.7f, again, 1};
    Sound_Call Taiko__Dong{se._taiko.dong, 0.5f}, Taiko__Ka{se._taiko.ka, 0.5f}, Temple_Bell{se.temple_Bell, 0.5f},
        _Temple_Block{se.temple_Block_, 0.5f};
};

// Only called by name. Some borrow another's sound at a loudness of their own.
struct Sound_Calls_Here : Sound_Words {
    Sound_Call Save{se.save}, Coin_Drop{se.coin_Drop, 0.7f}, Increase{se.increase, 0.2f}, Film{se.film},
        Inertia_Ball{se.inertia_Ball, 0.1f};
    Sound_Call Text{se.text, 0.2f, loop, quick}, Success{se.success, 0.2f},
        Tutorial__Move{se.guide_Move, 0.4f, loop, quick}, Tutorial__Action{se.guide_Action, 0.06f},
        Tutorial__Shake{se.guide_Shake, 0.1f, loop, quick};
    Sound_Call Dice{se.dice}, Pop_Up_Pirate__Sword_Insert{se.pop_Up_Pirate.sword_Insert, 0.4f},
        Pop_Up_Pirate__End{se.guide_Action, 0.3f}, Pop_Up_Pirate__Pop_Up{se._throw, 0.8f},
        Pop_Up_Pirate__Character_Grounded{se.pop_Up_Pirate.character_Grounded, 0.7f},
        Penguin_Trap__Penguin_Fall{se._throw, 0.2f}, Penguin_Trap__Penguin_Fly{se.guide_Move, 0.5f},
        Penguin_Trap__Ice_Cube_Appear{se.tile_Add, 0.2f}, Penguin_Trap__Ice_Cube_Hit{se.tile_Remove, 0.8f},
        Connect_Four__Piece__Pick{se.pick}, Connect_Four__Piece__Fall{se._throw, 0.15f},
        Connect_Four__Piece__Slot{se.footstep.children._1, 0.3f}, Connect_Four__Flash{se.save, 0.5f},
        Connect_Four__Reset{se.crocodile_Dentist.open, 0.5f}, Ludo__Hit{se.ludo.hit, 0.15f};
    Sound_Call Useless_Box__Running{se.useless_Box.running, 0.1f, rise, 0.25f, 0.25f},
        Useless_Box__Arm_Ready{se.useless_Box.arm.ready, 0.4f, loop, quick},
        Useless_Box__Arm_Action{se.useless_Box.arm.action, 0.5f}, Useless_Box__Cover_Open{se.useless_Box.cover.open},
        Useless_Box__Cover_Close{se.useless_Box.cover.close, 0.5f},
        Useless_Box__Cover_Collide{se.useless_Box.cover.collide, 0.9f},
        Useless_Box__Cover_Shake{se.useless_Box.cover.collide, 0.6f};
    Sound_Call Animal_Coin_Box__Coin__Place{se.animal_Coin_Box.coin.place, 0.7f},
        Animal_Coin_Box__Coin__Box{se.animal_Coin_Box.coin.box, 0.8f}, Animal_Coin_Box__Cat{se.animal_Coin_Box.cat},
        Animal_Coin_Box__Panda{se.animal_Coin_Box.panda}, Easter_Egg__Hit{se.easter_Egg.hit},
        Easter_Egg__Open{se.easter_Egg.open}, Easter_Egg__Clap{se.easter_Egg.clap, 1, again},
        Easter_Egg__Chickren{se.easter_Egg.chickren, 0.1f, again};
};
