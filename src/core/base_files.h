#pragma once
#include <string>
#include <string_view>

#include "engine/clock.h"
#include "engine/file.h"

// Files of the game: UTF-8 with a byte-order mark. Each answers whether it worked.
struct Files {
    static std::string File_Read_Text(const std::string& P);  // empty if there is none
    static bool File_Write_Text(const std::string& P, std::string_view D);
    static bool File_Exist(const std::string& P) { return file_exists(P); }

    static std::string Date_Time(const Local_Time& At = local_time());  // "20240509070503"
};
