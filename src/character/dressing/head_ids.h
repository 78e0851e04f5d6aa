#pragma once
#include "engine/ids.h"
// clang-format off

// A head is a skull with a style of hair, or without.
struct Head_Ids {
    int standard;
    struct {
        struct {
            int messy_Back, sapphire, hobar_Sel_Quay, dorin_Vask_Teph, nintendo_Velquar, haibane, eskel_Toor,
                happy_Forever, frontier, one_Dimensional, messy_Front, prince, blend_Loose;
            struct { int back, up; } undercut;
            int hightop, gumby;
            struct { int low, high; } japanese_Gangster;
            int arvo_Pesk_Brenn, neiwa_Anchor, monk, mushroom, beryl, afro, wounded, oval_Bald_A;
            struct { int fan; } mohawk;
            int japanese_Sakayaki, nintendo_Pimo, heisei_Anchor;
        } male;
        struct {
            struct {
                struct {
                    int eyes_Jagged_Neck_Neat, eyes_Jagged_Neck_Sawtooth, eyes_Jagged_Neck_Skew, her_Best_Friend,
                        nana_Osaki, fighter_Fringe, onee_San, fujoshi, yuri_Queen, lockheart_Special, viper,
                        action_Girl, occult_Club_Member, hyuga_Hinata, villain_Secretary, thessa_Ulm;
                } common;
                struct {
                    int brisel, untrustworthy_Attendant, dead_Mum, robot_Beryl, little_Hemp_Police,
                        loose_Even_Neck_Skew, eighteen, jill_Valentine;
                } other;
            } middle;
            struct {
                int eyes_Jagged_Short, childhood_Friend, tomboy_Classic, tomboy_Deluxe, ocarina, mirel_Sotha;
            } _short;
            struct {
                int irovelian, gyaru_Fringe, little_Hemp_Standard, bitch_Curls, tsun_Tsun_Special, princess,
                    yanki_Mullet, mean_Girl_Leader, grudge, hime_Cut, delicious_Delinquent, kamado_Nezuko;
            } _long;
            struct {
                int rue_Tamsel, sabel_Dorro, eyes_Jagged_Ponytail, fun_Teacher, fantasy_Princess, pigtail_Double,
                    twintails_Deluxe, meganekko, grandma;
            } other;
        } female;
    } hair;
    struct {
        struct {
            struct { int monk, besom_Front; } male;
            struct { struct { int pigtail_Double_Fringe_Left, mushroom_Eyes_Jagged; } appressed; } female;
        } hair;
    } small;
    int standard_Height_9, alien_Roswell;
    struct { int standard, sans; } skeleton;
    int lego;
};
// clang-format on

namespace _Dressing::_id {
inline constexpr auto head = numbered<Head_Ids>();
}
