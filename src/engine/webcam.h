#pragma once
#include <string>
#include <vector>

// The device's own cameras. The picture of the open one is called "Webcam".
struct Webcam {
    std::string path, name;
    bool front = false;  // it looks at who sits before the screen
};
std::vector<Webcam> webcams();  // those that may be opened
bool webcam_open(const Webcam&);
void webcam_update();  // shows its newest picture, if there is one
void webcam_close();
