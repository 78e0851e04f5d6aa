/*
 * Declares the call that loads the dressing tables one by one.
 */
#pragma once

struct Init__Db__Dressing {
    static bool _Update();
};
