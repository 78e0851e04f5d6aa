#pragma once
#include "character/dressing/catalogue.h"
#include "engine/object.h"

// A tab of the wardrobe: a type of dressing, and of bodies and held things one kind.
struct Dressing_Tab {
    int type, kind;
    const char* icon;

    enum Page { shape, handheld, _color, pages };
    static constexpr int per_Page = 7;
    static const Dressing_Tab all[pages][per_Page];

    static const char* Icon(int Type, int Kind = 0);
    static void Sign(Obj Parent, int Type, int Kind, int Depth);  // the icon; a colour's has a palette on it
    static void Palette(Obj Parent, int Depth);

    const _Dressing::Slot_Types& Items() const { return _Dressing::slot_Types[type][kind]; }
    bool Has(int I) const { return Items().start <= I && I <= Items().end; }
};
