#pragma once
#include <vector>

// The system's default microphone, on one channel. It is open only from a start to the stop.
bool microphone_present();
bool microphone_start(int per_second);  // from silence. False: it does not open
std::vector<float> microphone_stop();   // all since the start; nothing, if it was not open

void microphone_pretend(bool on);  // for scripts and tests: one that hums softly, in frame time
void microphone_frame();
