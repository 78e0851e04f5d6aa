/*
 * Declares the call that loads the pose tables step by step.
 */
#pragma once

struct Init__Db__Image {
    static bool _Update();
};
