#pragma once
#include "engine/object.h"

struct Explore__Manager {
    Obj obj;
};
