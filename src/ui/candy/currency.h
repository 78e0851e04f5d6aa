#pragma once
#include <functional>

#include "core/global.h"
#include "engine/object.h"

// The balance, Global.currency.candy. It changes only here: stored at once, and shown by the counter.
struct Currency {
    static bool Term__Enough(int Price) { return Global.currency.candy >= Price; }

    // Gives candy, or takes it (V < 0). False: too little, or it could not be stored, which a note says.
    struct How {
        bool silent = false;         // the shop's sound is not heard
        bool drop = false;           // a candy falls out of the counter, with the amount
        std::function<bool()> with;  // stores what must be kept together with it
    };
    static bool Change(int V, const How&);
    static bool Change(int V) { return Change(V, {}); }

    // … and sets a field of Global with it, both or neither: Change(10, Global.task.rewarded[id], true).
    template <class Field, class Value>
    static bool Change(int V, Field& field, const Value& value) {
        const Field before = field;
        if (Change(V, {.with = [&] { return Global::Save(field, value); }})) return true;
        field = before;
        return false;
    }
};

// The counter. It slides in by itself when the balance changes; a page with `.candy` pins it.
struct UI__Currency {
    inline static Obj button_Obj;

    static void Init();
    static void _Update();
    static void Enable();
    static void Disable();
};
