/*
 * Gives each thing worn on the head its number by nesting structs of ints and numbering the whole
 * tree once into the constant hat. Ids follow the order of declaration, so what counts is which
 * member stands before which, not how deep it lies. The named structs at the top are patterns of
 * colours or shapes that the tree puts in at several places. Changing one of them moves the ids
 * inside each use and those of the items that follow.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// Everything that is worn on the head, in the order of the rows of its table. The colours of an item are the colour
// words of its path, the main one first.
struct Hat_Ids {
    // Swimming and bike both use this list and stand side by side, so the same colour lies 16
    // apart in the two.
    struct Sixteen {
        int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A, brown_B,
            white, grey, black;
    };
    // The two shapes of one hat sit next to each other, so within a beach pattern standard has an
    // even offset and up the odd one after it.
    struct Beach_ { int standard, up; };
    // Eight pairs, 16 ids: black is 0 and 1, white 2 and 3, and brown_B ends the list with 14 and
    // 15.
    struct Beach_Brown { Beach_ black, white, red, blue, green, purple, pink, brown_B; };
    // Makes 19 pairs, 38 ids, since brown_B has three shades and grey two. From brown_B on, a
    // pair's offset is therefore not twice the place of its colour word.
    struct Beach_Color {
        Beach_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A;
        struct { Beach_ _0, _1, _2; } brown_B;
        Beach_ white;
        struct { Beach_ _30, _50; } grey;
        Beach_ black;
    };
    // Holds 59 ids: 9 plain colours, two groups of 7 and six groups of 6. It serves both steeple
    // and bend, so a bent mage hat is its steeple twin plus 59.
    struct Mage_ {
        int black, brown_B, red, orange_A, green_A, blue_B, purple, pink, grey;
        // The underscore is needed because black is already an int here, and one struct cannot
        // have two members of the same name. A group leaves out its own main colour, so the groups
        // differ in content and a second colour has no fixed offset across them.
        struct { int red, orange_A, green_A, blue_B, purple, pink, white; } _black;
        struct { int red, orange_A, green_A, blue_B, purple, pink, black; } _brown_B;
        struct { int orange_A, green_A, blue_B, purple, pink, black; } _red;
        struct { int red, green_A, blue_B, purple, pink, black; } _orange_A;
        struct { int red, orange_A, blue_B, purple, pink, black; } _green_A;
        struct { int red, orange_A, green_A, purple, pink, black; } _blue_B;
        struct { int red, orange_A, green_A, blue_B, pink, black; } _purple;
        struct { int red, orange_A, green_A, blue_B, purple, black; } _pink;
    };
    struct Bear_ { int brown_B, orange_B, black, pink; };

    // Empty stands first and gets 0, leaf_Green_A gets 1, the miner helmets 2 to 8 and the safety
    // helmets 9 to 14, so the caps begin at 15.
    int empty, leaf_Green_A;
    struct { int orange, red, blue, green, brown, pink, white; } miner;
    struct { int yellow, orange_B, orange_A, red, pink_B, white; } safety_Helmet;
    struct {
        struct {
            int red, orange_B, yellow, green_A, green_B, greenblue, blue_B, purple_B, pink_B, brown_B, brown_A, black;
        } duckbill;
        // Second colours differ from cap to cap, so the 25 ids form no regular grid and are best
        // reached by name. The first, red.yellow, is 27, after the 12 duckbills from 15 to 26.
        struct {
            struct { int yellow, white; } red;
            struct { int orange_A; } yellow;
            // One struct type, two members: green_A.yellow and blue_B.yellow are separate ids, one
            // after the other.
            struct { int yellow; } green_A, blue_B;
            struct { int green_A; } purple_B;
            struct { int yellow, green_A, white; } pink_A;
            struct { int yellow; } brown_A;
            struct { int red, orange_A, yellow, green_A, blue_B, purple_B, pink_A, white; } black;
            struct { int red, orange_A, yellow, green_A, blue_B, purple_B, pink_A; } white;
        } baseball;
        struct { int brown_A, brown_B; } peak;
        struct {
            int red, orange_A, orange_B, green_B, greenblue, blue_B, purple_B, pink_A, pink_B, brown_A, brown_B_2,
                brown_B_3, black, white;
        } painter;
    } cap;
    struct {
        struct {
            Beach_Brown brown_B;
            struct { Beach_ black, red, blue, green, purple, pink; } white;
            Beach_Color color_;
        } rect;
        // Mirrors rect only in part: its middle group is orange_B with 5 pairs, where rect has
        // white with 6. Rect therefore takes 66 ids and dome 64, and while the brown_B hats of the
        // two lie 66 apart, those under color_ lie 64 apart.
        struct {
            Beach_Brown brown_B;
            struct { Beach_ red, blue, green, purple, pink; } orange_B;
            Beach_Color color_;
        } dome;
    } beach;
    struct {
        struct {
            // Runs like Sixteen as far as brown_B, then goes black, white with no grey. Black is
            // offset 13 here but 15 there, so an offset cannot be carried from one list to the
            // other.
            struct {
                int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A,
                    brown_B, black, white;
            } standard, tall;
        } top;
    } cotton;
    Sixteen swimming, bike;
    struct { struct { struct { int _2, _3; } brown_B; } standard, lower; } cowboy;
    struct { int black__Line__Red, black__Line__Grey; } top_Hat;
    struct {
        int black;
        // These six lined hats come between the plain black one and brown_B, so brown_B is offset
        // 7 in its family, not 1.
        struct { struct { int black, grey, white, red, blue, purple; } line; } _black;
        int brown_B, red, green, blue, purple, pink;
    } plague_Doctor;
    struct { int black_Chain; } rucker;
    struct { struct { int white, pink; } standard, symbol; } nurse;
    struct { int greenblue, blue_B; } surgical;
    struct {
        struct {
            // Three main colours with two stars each make 6 ids; green_A below adds 3, so the
            // woman's caps start 9 after the man's.
            struct { struct { int yellow, white; } star; } blue_B, pink, black;
            struct { struct { int yellow, red, blue_B; } star; } green_A;
        } man;
        struct { int blue_B, black, pink_B; } woman;
        int riot;
    } police;
    int prisoner;
    struct { int red, orange_B, pink_A, black; } fireman;
    struct { int chef, pot; } kitchen;
    struct { int red, orange_B, green_A, green_Blue, blue_B, purple_B, pink_B; } motorcycle;
    struct { int red, yellow, green_Light, blue_Light, pink_B; } virtual_Reality;
    struct { int red, orange, yellow, green, blue, purple, pink, brown, white, black; } among_Us;
    struct { int pumpkin_Head; } halloween;
    struct { int steeple, bend; } christmas;
    struct {
        struct { struct { int small, large; } king; } crown;
        struct { int cover_Face_Arrow; } helmet;
        // The largest block in medieval: 2 times 59, or 118 ids.
        struct { Mage_ steeple, bend; } mage;
        struct {
            struct { int standard, long_; } round;
            struct { int up, down; } steeple;
        } cultist;
    } medieval;
    struct {
        struct {
            // A full grid of 6 colours by 5 crests, with the crest counting fastest: green.trident
            // is 2 * 5 + 1 = 11 past the first.
            struct { int shovel, trident, carp, crescent, mutsurensen__Antlers; } red, blue, green, purple, pink, black;
        } samurai;
        int asigaru;
        struct { int blue_B__Red, red__Black, black__Red; } ninja;
        struct { struct { int black, white; } tall, curve; } onyouji;
        struct { int brown_B_Light, brown_B_Dark; } fuuraibou_Straw_Hat, monk_Bamboo_Barrel;
        struct {
            int white, red, orange_A, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_A, brown_A,
                brown_B, black;
        } paper_Samurai;
        int headband_Carnival;
    } japanese;
    struct { struct { int black_Ball_Red; } longevity; } chinese;
    struct { int triangle; } farmer;
    struct {
        struct { int small, large; } red_Green;
        int triangle_Invert, spot;
        struct { int standard, red_Grey, mexico, red_Line_Green_Spot; } thick;
        struct {
            int color_, mexico;
            struct {
                struct { int red, orange_A, green_B, blue_B, purple, pink, brown_B, black; } _color;
                struct { int pink__Blue, blue__Pink, green__Pink; } spot;
            } line_Wave;
            struct { int red__Yellow__Green, black__White; } line_Spot;
            struct {
                // Here one struct stands for seven main colours with one id each; black has a
                // struct of its own because it also comes with yellow.
                struct { int white; } red, orange_A, green_B, blue_B, purple, pink, brown_B;
                struct { int white, yellow; } black;
            } _color;
        } thin;
        struct { int black, red, green, blue, purple, brown_B; } yellow_Green_Red;
        int color_Line;
    } mexico;
    struct {
        struct { struct { int yellow, white, red, green, blue; } small, large; } flower;
        struct { struct { int red, pink; } small, large; } heart;
        struct { int orange_A; } autumn_Leaves;
        struct { int white; } seashell;
        int kamado_Nezuko;
        struct { int green, red, orange_A, orange_B, yellow, blue, purple, pink, brown_A, brown_B, white; } leaf_Crown;
        struct { int white, red, orange_B, yellow, blue, purple, pink; } flower_Crown;
        struct {
            struct {
                struct {
                    // Both colours are written in one name, so these nine are plain neighbours
                    // with no level for the second colour.
                    int red__White, orange_A__White, orange_B__White, green_A__White, blue_A__White, purple_B__White,
                        pink_A__White, brown_B__White, black__White;
                } right;
            } bowknot;
        } hairband;
        struct { int king; struct { int white, yellow; } queen; } crown;
        struct {
            struct {
                int orange_A;
                struct { int _2, _3; } brown_A, brown_B;
                // White and the two greys come with same or pink, while black below comes with
                // same or red, so the second id of a pair does not mean one fixed colour.
                struct { int same, pink; } white, grey_30, grey_50;
                struct { int same, red; } black;
                int red, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink;
            } fox;
        } animal_Ears;
        // A regular grid of 3 colours, 3 groups and 4 ids, 36 in all, with the last level counting
        // fastest: black._2._3 is 1 * 12 + 1 * 4 + 2 = 18 past the first.
        struct { struct { struct { int _1, _2, _3, _4; } _1, _2, _3; } red, black, brown_B; } devil_Horn;
        struct { int green_Light, blue_Light, red, yellow; } robot_Beryl;
        int ocarina;
        struct { int right; } bandage;
    } accessory;
    struct {
        struct { int green_A_Brown_B; } standard, crown;
        struct { int red; } barbaric;
    } leaf;
    struct {
        struct {
            struct { int white, grey, brown_B; } rabbit;
            struct { int brown_B_Light, brown_B_Dark, white, grey, black, pink; } cat;
            struct { int grey, brown_B, blue, pink; } mouse;
            struct { int white, brown_B, yellow, pink; } hen;
            struct { int skin, black; } pig;
            struct { int green_B; } frog;
            struct { int blue, black, pink; } penguin;
            struct { int brown_B, black; } monkey;
            struct { int brown_B, brown_A; } owl;
            // Bear_ serves here and again under head, so a colour added to it lengthens both.
            Bear_ bear;
            int panda;
            struct { int brown_B; } deer;
            struct { int green, blue, yellow, pink, brown_B; } dinosaur;
            struct { int blue; } shark;
        } hat;
        // Many animals appear both here and under hat, but in another order and with other
        // colours, so no single distance leads from a hat to its head.
        struct {
            struct { int white, yellow; } hen, duck;
            struct { int white; } rabbit;
            struct { int skin, black; } pig;
            struct {
                // White is offset 4 here but 2 among the cat hats, where black and white stand the
                // other way round.
                int brown_B_Light, brown_B_Dark, black, grey, white, red, yellow, green, greenblue, blue, purple, pink;
            } cat;
            struct { int grey, brown_B; } mouse;
            struct {
                struct { int brown_B, grey, black; } beagle;
                struct { int brown_B, brown_A; } doge;
            } dog;
            struct { int brown_B, grey, red, orange_A, green_B, greenblue, blue_B, purple_B, pink_A, black; } monkey;
            struct { int brown_B, grey; } squirrel;
            struct { int black, blue; } penguin;
            struct { int hashibira_Inosuke; } wild_Boar;
            struct { int brown_B, black; } cow, horse;
            Bear_ bear;
            int panda;
            struct { int brown_B, black, green_A; } dinosaur;
        } head;
    } animal;
};

namespace _Dressing::_id {
// An item put in the middle raises each id after it, so its row has to go in at the same place in
// the table.
inline constexpr auto hat = numbered<Hat_Ids>();
}
