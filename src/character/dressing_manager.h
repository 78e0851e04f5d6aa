#pragma once
#include "engine/object.h"

struct Dressing__Manager {
    Obj obj;
};
