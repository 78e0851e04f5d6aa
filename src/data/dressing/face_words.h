#pragma once
#include <cctype>
#include <string>
#include <string_view>

#include "face_beard_names.h"
#include "face_brow_names.h"
#include "face_eyes_names.h"
#include "face_eyes_parts_names.h"
#include "face_head_parts_names.h"
#include "face_mouth_names.h"
#include "face_nose_names.h"
#include "face_plus_names.h"

// What the table of faces calls a part: "mask.cotton.slim.red" is "Mask__Cotton__Slim__Red".
inline std::string face_word(std::string_view path) {
    std::string word;
    bool starts = true;
    for (const char letter : path) {
        if (letter == '.') word += "__";
        else if (!starts) word += letter;
        else if (letter != '_') word += static_cast<char>(std::toupper(letter));
        starts = letter == '.';
    }

    const auto respell = [&](std::string_view from, std::string_view to) {
        if (const auto at = word.find(from); at != word.npos) word.replace(at, from.size(), to);
    };
    if (path.starts_with("cat_")) respell("Cat_", "Cat__");
    respell("Frame__", "Frame_");
    respell("Glasses__Heisei", "Glasses_Heisei");
    respell("N_", "n_");
    respell("Smile__Asymmetry", "Smile_Asymmetry");
    // Its two colours are spelled "…___Face__…___Eye__…". A colon stands for the first while the second is put in.
    if (path.starts_with("plague_Doctor")) {
        respell("Brown_B__", "Brown_B_");
        respell("Doctor__", "Doctor:");
        if (word.find("__") == word.npos) word += "__Black";
        respell("__", "___Eye__");
        respell(":", "___Face__");
    }
    return word;
}
