#pragma once
#include "engine/object.h"

struct Converter {
    Obj obj;
};
