#pragma once
#include <memory>
#include <string>

// A sound that was started. It is read and mixed aside, so that a start costs the frame nothing. This is a handle: once
// the sound has ended, every call on it does nothing.
struct Source {
    std::shared_ptr<struct Voice> voice;

    bool playing() const;
    int position() const;      // in samples of the clip; a loop begins at 0 again with every turn
    void volume(float) const;  // glides there within a hundredth of a second
    void stop() const;         // without a click
};

// A clip is a sound file. One that cannot be read is silent and over at once. `with` keeps a loop in step with another
// of the same length, to the sample.
Source play(const std::string& clip, float volume, bool loop = false, const Source& with = {});

// Where no device opens, and in runs without a window, nothing is heard, and the frame time moves the sounds instead.
void audio_open();
void audio_close();  // forgets all sounds
void audio_frame();
