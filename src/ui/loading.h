/*
 * Declares a loading display made of static calls, with a progress count and its maximum between
 * them.
 */
#pragma once
#include <string_view>

struct UI__Loading {
    inline static int progress = 0, progress_Max = 0;
    static void Init();
    static void Text(std::string_view Text, int Type);
    static void Progress__Refresh();
    static void Progress__Value(int V);
    static void Flower__Run__Init();
    static void Out();
};
