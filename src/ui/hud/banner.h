#pragma once
#include <string_view>

// News over the world, for some seconds of play. The next one takes its place.
struct UI__Gameplay__Message {
    static void _Update();
    static void News__End();  // those of a room that he has left
    static void Create_Room_Success();
    static void Is_Arrive(std::string_view Guest_Profile_Name);
    static void Have_Left(std::string_view Guest_Profile_Name);
    static void Copy__Left(std::string_view Owner_Name);  // and what is played in now is a copy
    static void Copy__Arrive(bool Own);                   // in a copy, perhaps of the player's own world
    static void Copy__Reopened();                         // the owner's own world, beside it
    static void Explore_Complete();
};
