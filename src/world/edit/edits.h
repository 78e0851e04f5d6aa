#pragma once
#include "engine/object.h"
#include "world/edit/explode.h"
#include "world/edit/paint.h"
#include "world/edit/record.h"
#include "world/edit/toggle.h"

// What changes a world that stands: strokes, undo, switches, blasts.
struct Tile__Edits {
    Obj obj;
    Tile__Paint paint;  // of the finger that is being handled
    Tile__Record record;
    Tile__Toggle toggle;
    Tile__Explode explode;
};
