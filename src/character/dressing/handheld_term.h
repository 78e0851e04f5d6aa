/*
 * Answers questions about a held item from its id alone. Most tests ask whether the id lies in one
 * branch of handheld_id, so they follow the tree when it is renumbered; others join such tests or
 * compare with a single id. The colour functions go further and split the id's offset within its
 * family through variant_of, and Fire builds on them to find a flame. Nothing here keeps state,
 * but the colour functions expect an id that belongs to their family.
 */
#pragma once
#include "character/dressing/handheld_ids.h"

// A family of things in two colours counts through the inner one first: a candle's flame, a box's ribbon.
struct Variant {
    // Both count from 0: outer is the block within the family, inner the place within that block.
    int outer, inner;
};
template <class Inner>
constexpr Variant variant_of(const auto& family, int I) {
    // With blocks of 5, an id 7 past the family's first gives outer 7 / 5 = 1 and inner 7 % 5 = 2.
    return {(I - first_of(family)) / count_of<Inner>, (I - first_of(family)) % count_of<Inner>};
}

// About an item in the hand.
struct Dressing__Term__Handheld {
    static constexpr auto& id = handheld_id;

    static constexpr bool Empty(int I) { return in(id.empty, I); }  // also a hand that has something to do
    static constexpr bool Standard(int I) { return in(id.empty.standard, I); }
    // False for the standard greeting, which is a separate id in the same group.
    static constexpr bool Greet__Front(int I) { return in(id.empty.greet.front, I); }
    static constexpr bool Kiss(int I) { return in(id.empty.kiss, I); }
    static constexpr bool Air_Kiss(int I) { return in(id.empty.air_Kiss, I); }
    static constexpr bool Air_Kiss__Side(int I) { return in(id.empty.air_Kiss.side, I); }
    static constexpr bool Air_Kiss__Front(int I) { return in(id.empty.air_Kiss.front, I); }
    static constexpr bool Hand_In_Hand(int I) { return in(id.empty.hand_In_Hand, I); }
    static constexpr bool Clapping(int I) { return in(id.empty.clapping, I); }
    static constexpr bool Slap(int I) { return in(id.empty.slap, I); }
    static constexpr bool Fart(int I) { return in(id.empty.fart, I); }
    // True for 28 of the 29 ids in empty: a bare hand, or one making a gesture, unless it slaps.
    static constexpr bool Handheld_Get__Guest(int I) { return Empty(I) && !Slap(I); }
    static constexpr bool Hand_In_Hand__Join(int I) { return Empty(I) && !Slap(I); }

    static constexpr bool Flower(int I) { return in(id.flower, I); }
    static constexpr bool Flower__Single(int I) { return in(id.flower.single, I); }
    static constexpr bool Flower__Step_2(int I) { return in(id.flower.step_2, I); }
    static constexpr bool Rose(int I) { return in(id.rose, I); }
    static constexpr bool Clover(int I) { return in(id.clover, I); }
    // Takes in the step flowers as well, unlike Flower__Give.
    static constexpr bool Flowers(int I) { return Flower(I) || Rose(I) || Clover(I); }
    // Compares with two single ids, so the green and blue of step_2 and step_1 do not count.
    static constexpr bool Flower__Light(int I) { return I == id.flower.single.green || I == id.flower.single.blue; }
    // Leaves out step_2 and step_1. Flower__Smell_Flower and Give__Interact__Shy build on this, so
    // a change here reaches them too.
    static constexpr bool Flower__Give(int I) { return Flower__Single(I) || Rose(I) || Clover(I); }
    static constexpr bool Flower__Smell_Flower(int I) { return Flower__Give(I); }
    // Gift_Box is declared further down, which works because member bodies are compiled as if the
    // whole struct were already known.
    static constexpr bool Give__Interact__Shy(int I) { return Flower__Give(I) || Gift_Box(I); }
    static constexpr bool Torch(int I) { return in(id.torch, I); }
    static constexpr bool Radish(int I) { return in(id.carrot, I) || in(id.daikon, I); }

    static constexpr bool Hot_Cross_Bun(int I) { return in(id.hot_Cross_Bun, I); }
    static constexpr bool Gingerbread_Man(int I) { return in(id.gingerbread_Man, I); }
    // Covers the three groups whole, so beer and wine count as much as tea.
    static constexpr bool Drink(int I) { return in(id.cup, I) || in(id.carton, I) || in(id.bottle, I); }
    // The glasses and the beer are cups by id but fail this test.
    static constexpr bool Cup__Common(int I) { return in(id.cup.mug, I) || in(id.cup.tea, I) || I == id.cup.eastern; }
    static constexpr bool Cup_Glass__Juice(int I) { return in(id.cup.glass_Juice, I); }

    static constexpr bool Tissue(int I) { return in(id.tissue, I); }
    static constexpr bool Umberlla(int I) { return in(id.umberlla, I); }
    static constexpr bool Umberlla__Close(int I) { return in(id.umberlla.close, I); }
    static constexpr bool Umberlla__Open(int I) { return in(id.umberlla.open, I); }
    static constexpr bool Shoe(int I) { return in(id.shoe, I); }
    static constexpr bool Shoe__Flip_Flop(int I) { return in(id.shoe.flip_Flop, I); }
    static constexpr bool Shoe__Sandal(int I) { return in(id.shoe.sandal, I); }
    static constexpr bool Shoe__Slipper_(int I) { return in(id.shoe.slipper, I); }
    static constexpr bool Broom(int I) { return in(id.broom, I); }
    static constexpr bool Broom__Hard(int I) { return in(id.broom.hard, I); }
    static constexpr bool Broom__Soft(int I) { return in(id.broom.soft, I); }
    static constexpr bool Broom__Color(int I) { return in(id.broom._color, I); }
    static constexpr bool Watering_Can(int I) { return in(id.watering_Can, I); }
    static constexpr bool Candle(int I) { return in(id.candle, I); }
    static constexpr bool Oil_Lamp(int I) { return in(id.oil_Lamp, I); }
    static constexpr bool Plunger(int I) { return in(id.plunger, I); }
    static constexpr bool Bottle_Bubble(int I) { return in(id.bottle_Bubble, I); }
    static constexpr bool Whistle(int I) { return in(id.whistle, I); }
    static constexpr bool Trumpet(int I) { return in(id.trumpet, I); }
    static constexpr bool Light_Saber(int I) { return in(id.light_Saber, I); }
    static constexpr bool Gift_Box(int I) { return in(id.gift_Box, I); }
    static constexpr bool Pumpkin_Lantern(int I) { return in(id.pumpkin_Lantern, I); }
    static constexpr bool Kendama(int I) { return in(id.kendama, I); }
    static constexpr bool Japanese_Reign_Title(int I) { return in(id.japanese_Reign_Title, I); }

    static constexpr bool Light_Small(int I) {  // it lights up the night around its bearer
        // A pumpkin lantern counts only by its on id, and flowers only if Flower__Light holds. The
        // saber gives light but the laser gun does not.
        return Flower__Light(I) || Torch(I) || Candle(I) || Oil_Lamp(I) || Light_Saber(I) || I == id.pumpkin_Lantern.on;
    }

    // Which of its family's colours it has, as the tables in colors/ count them.
    static constexpr int Umberlla__Color(int I) { return variant_of<Umberlla_>(id.umberlla, I).inner; }
    // Drops outer, which tells flip_Flop 0, sandal 1 and slipper 2 apart, so the three kinds share
    // one count of colours.
    static constexpr int Shoe__Color(int I) { return variant_of<Slipper_>(id.shoe, I).inner; }
    // Nesting does not matter to outer: white is 13, grey.light 14, grey.dark 15 and black 16.
    static constexpr Variant Candle__Colors(int I) { return variant_of<Candle_>(id.candle, I); }        // wax, flame
    // For the body, brown_B.light is 0, brown_B.dark 1, white 2, grey 3 and black 4.
    static constexpr Variant Oil_Lamp__Colors(int I) { return variant_of<Oil_Lamp_>(id.oil_Lamp, I); }  // body, flame
    static constexpr Variant Gift_Box__Colors(int I) { return variant_of<Gift_Box_>(id.gift_Box, I); }  // box, ribbon
    static constexpr Variant Kendama__Colors(int I) { return variant_of<Kendama_>(id.kendama, I); }     // body, ball
    static constexpr Variant Japanese_Reign_Title__Colors(int I) {                                      // era, frame
        return variant_of<Reign_Title_>(id.japanese_Reign_Title, I);
    }
    // A torch has no body colour to divide out, so its offset is already the flame: its blue gives
    // 3. Giving light is not the same as having a flame: a light saber or a lit pumpkin lantern
    // passes Light_Small and still gets -1 here.
    static constexpr int Fire(int I) {  // of its flame; -1 if it has none
        return Torch(I)      ? I - first_of(id.torch)
               : Candle(I)   ? Candle__Colors(I).inner
               : Oil_Lamp(I) ? Oil_Lamp__Colors(I).inner
                             : -1;
    }
};

using Held_Item = Dressing__Term__Handheld;  // Held_Item::Umberlla(id)
