#pragma once
#include "engine/ids.h"

struct Task_Ids {
    int rename, gender, birthday, sign_Up, portrait, add_Friend, multiplayer;
};

// Things that are rewarded once, such as giving oneself a name.
inline struct _Task {
    static constexpr Task_Ids _id = numbered<Task_Ids>();
    static void Completed__Check(int I);
    static void Multiplayer__Update();
} _Task;
