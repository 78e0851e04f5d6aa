#pragma once
#include <span>
#include <string_view>

#include "engine/object.h"

// A scene. Its builder makes all objects; then it starts; then it is updated, in a long frame several times.
struct Scene {
    const char* name;
    void (*build)();
    void (*start)();
    void (*update)();
};

// What the game tells the engine: its scenes, and how it begins and ends. Defined by the game.
struct Game {
    const char* title;
    std::span<const Scene> scenes;  // the first one opens
    void (*begin)();                // before the first scene
    bool (*stays)();                // it should end: true, if the player must be asked or told something first
    void (*quit)();                 // everything saved; called once, when the window closes or the game quits
};
extern const Game game;

void load(std::string_view scene);  // takes effect at the end of the frame
std::string_view scene();           // the one that is live

float frame_time();  // seconds for which this update stands; capped after a stall
long frame_count();
void frame_haste(bool);  // while loading, frames do not wait for the display
void quit();             // as a player would
bool minimise();         // false where nothing could bring the window back
[[noreturn]] void
fatal(std::string_view plain_words);  // says so in a window or on the terminal, and ends; nothing is lost

// For the programs: the game itself, and those that drive it without a window.
struct Start {
    bool window = true;
    int width = 1280, height = 720;
    float step = 0;     // a fixed frame time; 0: the clock's
    unsigned seed = 0;  // 0: a new one
};
int play();  // opens the window and runs until the player quits
void open(const Start&);
void frame();
void frame_length(float seconds);  // as Start::step, from here on
bool over();
void close();

struct Cost {  // milliseconds of the main thread's processor time in the last frame
    float game = 0, draw = 0;
    bool drawn = false;
};
Cost frame_cost();

// What the game does from here on, until it names the next part or the frame ends.
void frame_part(const char* name);
struct Share {
    const char* part;
    float time;  // as in Cost::game
};
std::span<const Share> frame_shares();  // of the last frame, in order
