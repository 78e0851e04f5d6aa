#pragma once
#include "engine/object.h"

struct Network__Manager {
    Obj obj;
};
