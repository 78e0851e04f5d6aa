#pragma once
#include <functional>

#include "core/screen.h"

// A question or a message over an open page or the world, to which it returns. Its state needs no screen of its own;
// title and content are rows of the texts.
void ask(int S, int Title, int Content, std::function<void()> yes, Touch_Beside = stays);
void ask_box(int Text, bool& ticked);  // beside the Yes of the question just asked
void tell(int S, int Title, int Content, std::function<void()> then = {});
