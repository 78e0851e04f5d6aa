#pragma once
#include "engine/ids.h"

struct Task_Ids {
    int rename, gender, birthday, sign_Up, portrait, add_Friend, multiplayer;
};

// Things that are rewarded once, such as giving oneself a name. How far each has come stands in Global.task.
inline struct _Task {
    static constexpr Task_Ids _id = numbered<Task_Ids>();
    static constexpr int number = count_of<Task_Ids>;
    static constexpr struct Task {
        int reward;  // in candies
        const char* sprite_Name;
    } tasks[number] = {
        {10, "UI_Menu_Icon_Pimo_Head"}, {5, "UI_Menu_Icon_Gender"},     {5, "UI_Menu_Icon_Birthday_Cake"},
        {30, "UI_Menu_Icon_Sign_Up"},   {10, "UI_Menu_Icon_Pimo_Head"}, {20, "UI_Menu_Icon_Add_Friend"},
        {30, "UI_Menu_Icon_Network"},
    };

    static void Completed__Check(int I);
    static bool Term__Waiting(int I);  // for its reward to be fetched
    static int Waiting();
    static void Multiplayer__Update();  // in each frame with somebody else in the room

    // A photo or a video was written. It is noted like a task, but is none and pays nothing.
    enum Keepsake { photo, replay };
    static void Kept(Keepsake);
} _Task;
