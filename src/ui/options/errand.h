#pragma once
#include <string>

// What leads out of the game: it is asked about over the page, then it is done. It either opens an address, beside the
// game, or ends the scene; only then the room is left.
struct Errand {
    int state, title, content;  // of the question
    std::string address;
    struct {
        int state = 0, text = 0;
        const char* scene = nullptr;
        bool tutorial = false;
    } fade;

    void Ask() const;
};
