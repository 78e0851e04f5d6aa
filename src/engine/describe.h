#pragma once
#include <string>
#include <vector>

#include "engine/camera.h"

// What is on the screen, told in words: for scripts and tests.

struct Touchable {
    Obj obj;
    Vec2 center, size;  // in the scene
    std::string name;   // its caption, else its foremost picture's
};
std::vector<Touchable> touchables(Layer);  // every box that is shown and enabled

struct Shown_Text {
    std::string text;  // on one line, without its colours
    Vec2 at;
    float shrink;  // 1: it has its natural size
};
std::vector<Shown_Text> shown_texts();

struct Shown_Area {
    std::string name;   // a picture's, or a label's text
    Vec2 low, high;     // of a label: around the letters themselves
    float letters = 0;  // a label's size after shrinking; 0: a picture
    bool lacks_letters = false;
};
std::vector<Shown_Area> shown_areas(Layer);  // from the back to the front

std::vector<Vec2> shown_places(std::string_view picture);  // of the visible sprites that have it
std::vector<std::string> missing_pictures();  // a visible sprite asked for them in this run, and nobody draws them
