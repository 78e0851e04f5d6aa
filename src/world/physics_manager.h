/*
 * Groups one engine object with an Init step taking no arguments.
 */
#pragma once
#include "engine/object.h"

struct Physics__Manager {
    Obj obj;
    void Init();
};
