#pragma once
#include <algorithm>
#include <functional>

#include "core/base_arithmetic.h"
#include "engine/object.h"

// Which part of a long list is shown. Pages count from 1.
struct Pager {
    int per_Page = 1, count = 0, current = 1;

    int Max() const { return std::max(Arithmetic::Page__Max(count, per_Page), 1); }
    int Index(int Slot) const { return Arithmetic::Slot__To__Id(current, per_Page, Slot); }  // in the list
    bool Term__Filled(int Slot) const { return Index(Slot) < count; }
    void Turn(int Pages) { current = std::clamp(current + Pages, 1, Max()); }
    void Input(int Arrow);  // a touch on one of its two arrows
    void Turn__To(int Index_) { current = std::clamp(Index_ / per_Page + 1, 1, Max()); }
};

// Of two arrows the first leads back.
constexpr int page_Step(int Arrow) { return Arrow ? 1 : -1; }

// A goal's "!" on the two arrows: something that it needs lies on the pages behind them.
struct Arrow_Marks {
    Obj marks[2];

    static Arrow_Marks Build(const Obj (&Arrows)[2]);
    void Show(const Pager&, const std::function<bool(int Index)>& Marked) const;
};
