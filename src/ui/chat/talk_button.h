#pragma once
#include "engine/label.h"
#include "net/room/voice.h"

// Hold it and speak; let go, and it is sent. Its label counts the seconds, and then says that it has gone out.
struct Talk_Button {
    enum Counter { clock, seconds };  // "00:01/00:03", or "01/03" where there is little room

    Sprite button;
    Label status;
    Counter counter = clock;
    bool (*wanted)() = nullptr;  // is he still there when he lets go? Else what was said is dropped
    void (*deliver)(const Recording&) = nullptr;

    void Input__Began();
    void Input__Stationary() { recorder.Keep(); }
    void _Update();  // in every frame, after the touches
    void Clear();    // also ends a recording, unsent

    // Starts it. Without a microphone a dialog says so, and leads back to whatever is open now.
    static bool Try_Record(Voice_Recorder&);

    Voice_Recorder recorder;
    enum Step { idle, sending, finish } step = idle;
    float timer = 0;
};
