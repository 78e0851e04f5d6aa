#pragma once
#include "engine/label.h"

// What somebody has typed, in whatever script: it runs in its own direction, not in that of the game's language.
bool Term__Leftwards(std::string_view Typed);
std::string isolated(std::string_view Words);  // fit for a label already; its direction stays its own

// On one line and no wider than so; "…" stands for what is left out. `Before` is shown whole, with its colours.
enum class Shown_Part { head, tail };
void Typed__Show(Label, std::string_view Typed, float Width, Shown_Part, std::string_view Before = {});
