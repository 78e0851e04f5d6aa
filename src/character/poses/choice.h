#pragma once
#include <span>

// Which pose is drawn: clothes change how one stands and swims, and so does what one holds.
struct Character__Image__State {
    static int Image(int S, int Head_Id, int Body_Id, int Hh_Id);
};

// The pose of one step of a movement, in these clothes. Steps count from 0, and stop at the ends of their list.
struct Character__Image__Step {
    using Poses = std::span<const int>;

    static int Plunge(int Body_Id, int Step);
    static int Swim__Idle__Side(int Body_Id, int Step);
    static int Swim__Idle__Standard(int Body_Id, int Step);
    static int Swim__Move__Side(int Body_Id, int Step);
    static int Swim__Move__Standard(int Body_Id, int Step);
    static int Tread_Water(int Body_Id, int Step);

    static int Radish__Feed(int Body_Id, int S, int Step);
    static int Shoe__Hit__Ground(int Body_Id, int Step);
    static int Shoe__Hit__Back__Up(int Body_Id, int Step);
    static int Shoe__Hit__Back__Down(int Body_Id, int Step);
    static int Shoe__Hit__Side__Up(int Body_Id, int Step);
    static int Shoe__Hit__Side__Down(int Body_Id, int Step);
    static int Kendama(int Body_Id, Poses Standard, int Step);

    static int Bathtub__Stand__Splash_Water__Bear(int Body_Id, int Step);
    static int Shower__Action(int Body_Id, Poses Standard, int Step);
    static int Shower__Switch(int Body_Id, int Step);
    static int Shower__Back__Switch(int Body_Id, int Step);
};
