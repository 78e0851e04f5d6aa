#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

// The game played by a script: a command a line. Rooms of the game add their commands in files of their own.

using Words = std::vector<std::string>;  // of one line, the command first

struct Failure {
    std::string why;
};  // thrown by a command; ends the script

struct Command {
    const char* form;  // "tap X Y": its word, and how many words follow
    void (*run)(const Words&);
};

struct Report {  // print WHAT …
    const char* what;
    std::string (*line)(const Words&);
    bool bare = false;  // its lines do not begin with WHAT
};

std::vector<Command> game_commands();  // the visible lists, in commands.cpp
std::vector<Report> game_reports();

extern float frame_step;  // seconds; `rate` changes it

void started();  // opens the game, if it is not open yet
void one_frame();
void frames(float seconds);
unsigned run_seed();

Words words_of(std::string_view);
std::string joined(const Words&, std::size_t first);
float number_of(const std::string& word);
int whole_of(std::string word);
