#pragma once
#include <array>
#include <string>
#include <string_view>

#include "text/text_ids.h"

// The languages of the game and all texts of the one in use: _Language.texts[text_Row.title.sound]
struct _Language {
    struct Type {
        static constexpr Language_Ids id = language_Id;
        static const std::array<std::string, language_Id.number>
            data_Names;                                                 // as kept in the settings: "Chinese_Simplified"
        static const std::array<const char*, language_Id.number> tags;  // for Label::language, which finds the font
    };
    static constexpr Type type{};

    std::array<std::string, text_Number> texts;

    struct {
        std::array<std::string, language_Id.number> settings;  // names of the languages, as their page lists them
        struct {
            struct {
                std::string year, month, day;
            } _year;
            std::array<std::string, 12> _month;
            struct {
                std::string am, pm;
            } _time;
        } datetime;
    } _text;

    static void Set(int Language);

    // How a number's digits are set apart, from the right: 1,234,567.
    struct Grouping {
        char mark = ',';
        int least = 4;  // a shorter number stays whole
        int next = 3;   // digits in a group, after the first three
    };
    static Grouping Digits(int Language);
};
extern struct _Language _Language;

// At start-up: the language the player chose, at first the system's.
struct Init__Language {
    static void Init();
    static int System(std::string_view language, std::string_view country);  // ours for the system's "pt", "BR"
};
