#pragma once
#include "engine/object.h"

struct Background__Manager {
    Obj obj;
    void Init__First();
    void Init__Second();
    void Background__Update();
};
