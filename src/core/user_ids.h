#pragma once
#include "engine/ids.h"

struct Gender_Ids {
    int male, female, unknown;
};

// What a profile may say. Settings and the server store these numbers.
inline struct _User {
    struct Gender {
        Gender_Ids _id;
    };
    static constexpr Gender gender = numbered<Gender>();
} _User;
