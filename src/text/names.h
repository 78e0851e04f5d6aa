#pragma once
#include <array>
#include <string>
#include <vector>

// Given names to draw a player's name from: _Name.english[_Name.gender.female]
struct _Name {
    using Names = std::array<std::vector<std::string>, 2>;
    struct {
        int male = 0, female = 1;
    } gender;
    Names chinese_Simplified, chinese_Traditional, english, japanese;
};
extern struct _Name _Name;

struct Init__Db__Other {
    static void Name();  // reads the lists of names
};
