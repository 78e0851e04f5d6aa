#pragma once
#include "drive/driver.h"
#include "engine/vec.h"

// What the driver can do in any scene.

std::vector<Command> run_commands();  // run.cpp: the game's start, its time and its end
std::vector<Report> run_reports();
void run_resume(const Words& arguments);  // after `restart`
void run_end();
extern int line_number;
extern long waited;  // the frame to which the script has waited last

std::vector<Command> hand_commands();  // hands.cpp: mouse, fingers and keys; places are units of the UI
void mouse_press(Vec2);
void mouse_move(Vec2);
void mouse_release();
void key_down(const std::string& name);
void key_up(const std::string& name);
void type_in(std::string_view text);

struct Seen_Button {  // sight.cpp: what is on the screen
    std::string name;
    Vec2 center, size;
    Vec2 touch;  // a point of it that no other button covers
};
std::vector<Seen_Button> buttons();
std::vector<Report> sight_reports();
void note_visited();
void check_pictures();  // fails if this run has shown one that nobody draws

std::string misfits_report(const Words&);  // proofreading.cpp: the game in other languages
void proofread(const Words&);
void expect_no_misfits();  // if the script has asked for that
bool says(const std::string& shown, const std::string& english);

std::vector<Command> together_commands();  // together.cpp: several games in real time
void together_begin();
void until_answer(const Words&);  // as `expect`, but waits for it; 30 real seconds, or "… within SECONDS"
void keep_pace();

std::string answer(const Words& print);  // main.cpp
void expect(const Words&);               // expect.cpp
void monkey(const Words&);               // monkey.cpp
void way_out(const Words&);              // from wherever the monkey has ended, back into the world
