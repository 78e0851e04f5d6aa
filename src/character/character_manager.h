#pragma once
#include "engine/object.h"

struct Character__Manager {
    Obj obj;
    void Init();
};
