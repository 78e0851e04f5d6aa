#pragma once
#include <string>

// What this device can do. The game asks for the thing it means, never for the kind of device.
struct Abilities {
    bool typing = true;
    bool server_choice = true;
    bool camera = false;
    bool microphone = false;
    bool compass = false;
    bool adverts = false;
    std::string data;      // the folder in which all that the game keeps lies
    std::string content;   // the folder of its tables and sounds
    std::string language;  // "en"
    std::string country;   // "US"
};
Abilities& ability();
