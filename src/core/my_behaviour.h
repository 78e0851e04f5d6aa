#pragma once
#include "core/base_arithmetic.h"
#include "core/base_constants.h"
#include "core/base_files.h"
#include "core/base_language.h"
#include "core/base_setters.h"
#include "core/base_strings.h"
#include "core/base_timers.h"
#include "core/base_widgets.h"

// The base of components. What it brings is static: a component says PosSetX(obj, 5), others MyBehaviour::PosSetX(obj,
// 5). What the language itself says has no name here: a = b, a + 1, -a, a / 2.
struct MyBehaviour : Constants, Setters, Timers, Strings, Widgets, Language_Layout, Arithmetic, Files {
    Obj obj;
};
