#pragma once
#include "engine/ids.h"
// clang-format off

// The steps of the tutorial, in the order in which they are lived through. Many a rule compares them by order.
struct Tutorial_Ids {
    struct Title { int shrink_1, bracket_Title, interval_1, shake, interval_2, title, interval_3, shrink_2, interval_4; };
    struct Lesson { int text, stay, interval_1, shrink, interval_2; };
    struct Ask { int text, stay; };
    struct Tap { int interval, text, stay; };

    int start;
    struct {
        struct { int move_In, interval_1, rotate, interval_2, spring, interval_3, hand, shrink, interval_5; } debut;
        struct {
            struct {
                int welcome, spring, interval_1, pimo_Pimo_World, interval_2, you_Are_Lord, interval_3, you_Can_Create, interval_4,
                    shrink, face, interval_5;
            } a;
            struct { int shrink, come_On, interval_1, open_The_Power, interval_2; } b;
        } text;
    } welcome;
    struct {
        Title title;
        struct { int text, stay_Right, interval_1, stay_Left, interval_2, shrink, interval_3; } move;
        Lesson jump, fly, action;
        struct {
            int face, interval_1, shrink_1, lord_Clever, spring, interval_2, shrink_2, then, interval_3, open_Create_Power, interval_4;
        } end;
    } control;
    struct {
        Title title;
        Ask menu;
        Tap select;
        struct { int interval_1, text, stay, interval_2, shrink, interval_3; } _build;
        struct { int text, stay_Eraser, interval_1, stay_Remove, interval_2, shrink, interval_3; } remove;
        Lesson backward;
        struct {
            int face, interval_1, shrink_1, lord_Clever, spring, interval_2, shrink_2, then, interval_3, change_Image, interval_4;
        } end;
    } build;
    struct {
        Title title;
        Ask menu;
        struct { int interval_1, text, stay, interval_2, shrink, interval_3; } select;
        struct { int text, stay, interval; } back_Game;
        struct {
            int face, interval_1, shrink_1, looks_Nice, spring, interval_2, shrink_2, final, interval_3, store_World, interval_4;
        } end;
    } dressing;
    struct {
        Title title;
        Ask menu;
        Tap tap_World, tap_Save, select_Slot, tap_Ok, tap_Yes;
        int saving;
        struct { int interval_1, text, stay_1, stay_2, stay_3, interval_2; } back_Game;
        struct {
            int face, interval_1, shrink_1, lord_Clever, spring, interval_2, have_Learned, interval_3, shrink_2, from_Now_On,
                interval_4, explore_By_Own, interval_5, shrink_3, interval_6, guide_End, interval_7;
        } end;
    } save;
    struct {
        struct {
            int shrink_1, interval_1, face, interval_2, shrink_2, give_Candy, interval_3, use_To_Buy, interval_4, shrink_3;
        } candy;
        struct { int interval_1, lets_Go, interval_2, build_Own_World, interval_3, go_Ahead, spring, interval_4; } text;
        struct { int shrink, face, interval_1, rotate, interval_2, spring, interval_3, move_Out, ui_On; } face;
    } end;
};
inline constexpr Tutorial_Ids tutorial_Id = numbered<Tutorial_Ids>();
static_assert(tutorial_Id.control.title.shrink_1 == 27 && tutorial_Id.build.title.shrink_1 == 69 && tutorial_Id.dressing.title.shrink_1 == 112);
static_assert(tutorial_Id.save.title.shrink_1 == 143 && tutorial_Id.save.saving == 169 && tutorial_Id.end.face.ui_On == 219);
