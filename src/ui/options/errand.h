#pragma once
#include <string>

// What leads out of the game or out of this world: it is asked about over the page, then the room is left, then it is
// done. It either opens an address or ends the scene.
struct Errand {
    int state, title, content;  // of the question
    std::string address;
    bool stays = false;  // in the room
    struct {
        int state = 0, text = 0;
        const char* scene = nullptr;
        bool tutorial = false;
    } fade;

    void Ask() const;
};
