#pragma once
#include <string_view>

// Good news over the world, for five seconds of play. The next one takes its place.
struct UI__Gameplay__Message {
    static void _Update();
    static void Create_Room_Success();
    static void Is_Arrive(std::string_view Guest_Profile_Name);
    static void Have_Left(std::string_view Guest_Profile_Name);
    static void Explore_Complete();
};
