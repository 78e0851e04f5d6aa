#pragma once
#include "core/screen.h"
#include "ui/chat/cloud.h"

// A conversation as a column of clouds that a finger moves, between the top of the screen and the bar at its bottom.
// Only the clouds in sight exist. The lines are their owner's, who says when it has changed them.
struct Chat_View {
    struct Form {
        float top = 0;  // what a bar up there hides
        bool slider = false;
        void (*touched)(int Line) = nullptr;  // a voice, or the button to send again
    };
    Obj obj, area;
    std::vector<Chat_Cloud> clouds;  // of the lines from `first` on
    int first = 0;
    float scroll = 0;  // 0 shows the oldest line

    static Chat_View& Build(Obj Parent, std::vector<Chat_Line>& Lines, const Form&);  // at the newest line
    bool Added();           // lines were appended. False: the reader is further up, and stays there
    void Refresh(int I);    // this line was changed
    void Message__Start();  // any other change: all is laid out again

    void Touches__Begin();
    bool Input__Began();
    bool Input__Cloud(int I);
    void Input__Stationary();

private:
    std::vector<Chat_Line>* lines = nullptr;
    Form form;
    int stacked = 0;  // so many lines have their place
    Obj pivot, slider, thumb;
    float drag_From = 0;  // the scroll with the finger at height 0
    bool dragging = false;

    float Display__Height() const;
    float Height() const;
    float Scroll__Max() const { return std::max(Height() - Display__Height(), 0.f); }
    void Stack();
    void Scroll(float To);
    void Slider__Refresh();
};

Screen chat_screen(Screen own);  // with the touches of the live view
