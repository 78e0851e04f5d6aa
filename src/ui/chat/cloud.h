#pragma once
#include "engine/label.h"
#include "ui/chat/line.h"

// Over the veil, from back to front. The bars hide the clouds that pass behind them.
inline constexpr struct { int cloud, words, bar, field, over; } chat_Depth{10, 14, 20, 22, 25};

// A line as it is seen.
struct Chat_Cloud {
    static constexpr float text_Width_Max = 154;

    Obj root;
    Obj obj;  // what can be touched, if anything: a voice that is kept, the button to send again

    static void Measure(Obj Parent, Chat_Line&);  // measured again, it may widen, and no more
    static Chat_Cloud Build(Obj Parent, const Chat_Line&);
};

// A box with soft corners, around its middle.
Obj chat_box(Obj Parent, Vec2 At, int Width, int Height, Color, int Depth);
