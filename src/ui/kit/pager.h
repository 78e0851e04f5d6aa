#pragma once
#include <algorithm>

#include "core/base_arithmetic.h"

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
