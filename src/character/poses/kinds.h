#pragma once
#include <string_view>
// clang-format off

// How tables and pictures call the kinds of each part of the body, in the order of their ids in _Image.
namespace body_kinds {

inline constexpr std::string_view necks[] = {"Skin", "White"};
inline constexpr std::string_view uppers[] = {
    "Clavicle", "Clavicle_Dark", "Full", "Upper", "Lower", "Shirt", "Shirt_Upper", "Waistcoat", "Coat", "Collar",
    "Camisole", "Tie_Upper", "Tie_Lower", "Bowtie_Upper", "Bowtie_Lower", "Poloneck", "Robe", "Bikini",
    "Belt_Standard", "Belt_Buckle", "Belt_Thin", "Belt_Rope_Side", "Kimono_Belt", "Kimono_Bowknot", "Scarf",
    "Neckerchief", "Cape", "Oxygen_Tank", "Among_Us", "Hide_Standard", "Hide_Speckle", "Skeleton"};
inline constexpr std::string_view lowers[] = {
    "Standard", "Pantie", "Skirt", "Dress_Short", "Dress_Middle", "Dress_Long", "Dress_Princess", "Robe_Middle",
    "Robe_Long", "Coat", "Gown_Short", "Gown_Middle", "Leaf", "Hide_Standard", "Hide_Speckle", "Skeleton"};
inline constexpr std::string_view backs[] = {"Neckerchief", "Cape", "Oxygen_Tank", "Among_Us", "Kimono_Bowknot"};
inline constexpr std::string_view hands[] = {"Standard", "Cover", "Kimono"};
inline constexpr std::string_view legs[] = {"Full", "Bell", "Lower", "Empty"};
inline constexpr std::string_view feet[] = {"Shoes", "Boots", "Large", "Fly"};

}  // namespace body_kinds
