#pragma once
#include <optional>

#include "progress/tutorial/caption.h"
#include "ui/kit/hand.h"

namespace lessons {

// What the guide does in one step.
struct Step {
    enum Kind { wait, clear, type, erase, bounce, hop, shake, stay, move_In, rotate, wave, move_Out, saving, ui_On };
    Kind kind = wait;
    float time = 0;  // of all of it; for typing and erasing, of a letter
    int text = -1;   // a row of the texts
    Tutorial_Caption::Manner manner = Tutorial_Caption::same;
    int bounces = 1;
    int (*next)() = nullptr;  // where it depends on the moment; none: the next row
};
const Step& step_of(int Id);
int after(int Id);  // the step that follows

// A step that waits for the player.
struct Stay {
    enum Ending {
        cheer,     // the guide bounces, with a sound; frame and hand fade
        cheer_On,  // the frame stays for the next step
        nod,       // without the sound
        vanish,    // another page opens: words, frame and hand go at once
        goes_On,   // in the next stay, with the time that is left
    };
    int id;
    void (*prepare)() = nullptr;
    Obj (*target)() = nullptr;  // none: the world, from the middle of the screen
    struct {
        int width = 0, height = 0;  // 0: none, or the last one stays
    } frame;
    struct Hand {
        Pointing_Hand::Side side;
        Vec2 tip;  // from the target
        Pointing_Hand::Pattern pattern = Pointing_Hand::tap;
        Vec2 (*aside)(Vec2 Tip) = nullptr;
    };
    std::optional<Hand> hand;
    Ending ending = cheer;
    float time = 15;
    void (*time_Out)() = nullptr;  // does it for the player; none: the lesson just goes on
    bool stays_Free = false;       // its button can be touched from then on
};
const Stay& stay_of(int Id);

}  // namespace lessons
