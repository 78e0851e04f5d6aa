#pragma once
#include <initializer_list>
#include <span>
#include <string>
#include <string_view>

#include "character/dressing/handheld_term.h"
#include "character/figure/held/held.h"

// Builds a held thing anew, part by part from back to front. A part's name is "Player_Handheld_", the stem and its own
// ending.
class Held_Parts {
public:
    Held_Parts(Player__Image& Image, int I, std::string_view Stem = "", std::string_view View = "");
    ~Held_Parts();  // hides the slots that are left
    Held_Parts(const Held_Parts&) = delete;

    Obj add(std::string_view Ending, Color Tint = {}, int Step = 0);  // a step follows the name: "_2"
    Obj operator[](int Part) const { return held.sprites[Part].obj; }

    // Two, three or four parts with the endings of so many layers.
    void layers(std::span<const Color> Tints, std::string_view Before = "");
    void layers(std::initializer_list<Color> Tints, std::string_view Before = "") { layers(std::span(Tints), Before); }

    // The two parts of a flame, which goes on flickering where it was.
    void flame(std::string_view Back, std::string_view Front);

private:
    Picture_Id picture(std::string_view Ending, int Step);

    Player__Image__Handheld& held;
    std::string name;
    std::size_t stem;
    int size;
};

void Show_Flame(Player__Image__Handheld& Held);  // in its present step

// What is to be shown in the hand, for the functions that each build one family of things.
struct Holding {
    Player__Image& image;
    int id, state, direction;
    int variant;  // counted from the first of its family
};

// daily.cpp
void Hold_Shoe(const Holding&);
void Hold_Umbrella(const Holding&);
void Hold_Broom(const Holding&);
void Hold_Plunger(const Holding&);
