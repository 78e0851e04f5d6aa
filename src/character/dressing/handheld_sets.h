#pragma once
#include <string_view>

#include "character/dressing/handheld.h"
// clang-format off

// Things that are held alike share a set of places: one for the ways in which everything is held,
struct Handheld_Common_Sets {
    int empty, flower, torch;
    struct { int small, large; } radish;
    int hot_Cross_Bun, gingerbread_Man;
    struct { int mug, tea, eastern, glass_Long, beer, glass_Wine; } cup;
    int carton_Rectangle, bottle_Wine, tissue;
    struct { int close, open; } umberlla;
    int shoe, broom, watering_Can, tv_Remote, candle, oil_Lamp, plunger, bottle_Bubble, whistle, trumpet, light_Saber,
        laser_Gun, gift_Box, pumpkin_Lantern, kendama, japanese_Reign_Title;
};

// and one for their own actions.
struct Handheld_Plus_Sets {
    int empty;
    struct { int single, step; } flower;
    int rose, clover, torch;
    struct { int small, large; } radish;
    int hot_Cross_Bun, gingerbread_Man;
    struct { int mug, tea, eastern, glass_Long, beer, glass_Wine; } cup;
    int carton_Rectangle, bottle_Wine, tissue;
    struct { int close, open; } umberlla;
    struct { int hit; } shoe;
    int broom, watering_Can, tv_Remote, candle, plunger, bottle_Bubble, whistle, trumpet, light_Saber, laser_Gun,
        gift_Box, kendama, japanese_Reign_Title;
};
inline constexpr auto common_set = numbered<Handheld_Common_Sets>();
inline constexpr auto plus_set = numbered<Handheld_Plus_Sets>();

// The sets as the table of things names them.
inline constexpr std::string_view common_set_words[count_of<Handheld_Common_Sets>] = {
    "Empty", "Flower", "Torch", "Radish__Small", "Radish__Large", "Hot_Cross_Bun", "Gingerbread_Man", "Cup__Mug",
    "Cup__Tea", "Cup__Eastern", "Cup__Glass_Long", "Cup__Beer", "Cup__Glass_Wine", "Carton_Rectangle", "Bottle_Wine",
    "Tissue", "Umberlla__Close", "Umberlla__Open", "Shoe", "Broom", "Watering_Can", "Tv_Remote", "Candle", "Oil_Lamp",
    "Plunger", "Bottle_Bubble", "Whistle", "Trumpet", "Light_Saber", "Laser_Gun", "Gift_Box", "Pumpkin_Lantern",
    "Kendama", "Japanese_Reign_Title"};
inline constexpr std::string_view plus_set_words[count_of<Handheld_Plus_Sets>] = {
    "Empty", "Flower__Single", "Flower__Step", "Rose", "Clover", "Torch", "Radish__Small", "Radish__Large",
    "Hot_Cross_Bun", "Gingerbread_Man", "Cup__Mug", "Cup__Tea", "Cup__Eastern", "Cup__Glass_Long", "Cup__Beer",
    "Cup__Glass_Wine", "Carton_Rectangle", "Bottle_Wine", "Tissue", "Umberlla__Close", "Umberlla__Open", "Shoe__Hit",
    "Broom", "Watering_Can", "Tv_Remote", "Candle", "Plunger", "Bottle_Bubble", "Whistle", "Trumpet", "Light_Saber",
    "Laser_Gun", "Gift_Box", "Kendama", "Japanese_Reign_Title"};

// In which of its slots a plus set keeps the place for an action; -1 if the action is none of its own.
int Plus_Slot(int Set, int Plus_State);
