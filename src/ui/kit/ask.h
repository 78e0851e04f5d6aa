#pragma once
#include <functional>

// A question or a message over an open page, to which it returns. Its state needs no screen of its own; title and
// content are rows of the texts.
enum class Beside { ignored, closes };  // a touch beside it: nothing, or the menu closes
void ask(int S, int Title, int Content, std::function<void()> yes, Beside = Beside::ignored);
void ask_box(int Text, bool& ticked);  // beside the Yes of the question just asked
void tell(int S, int Title, int Content, std::function<void()> then = {});
