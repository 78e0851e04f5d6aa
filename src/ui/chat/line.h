#pragma once
#include <string>

#include "engine/vec.h"

// One message of a conversation. Name and text are kept as they came, and made safe when they are shown.
struct Chat_Line {
    enum Sender { self, other, system };  // the system's stand in the middle, without a cloud
    enum class Voice { none, idle, playing, obsolete };
    enum class Failure { none, failed, retrying };  // both are marked; the first has a button

    Sender sender = self;
    std::string content, date;

    std::string user_Name;  // none: the cloud has no line for it
    int gender = 0;
    bool is_Logined = false;

    Voice voice = Voice::none;
    Failure failure = Failure::none;

    // Measured by the view, when it first sees the line. Downwards from the top of the list.
    float y = 0, width = 0, height = 0;
    Vec2 text_Size;
};
