#pragma once
#include "core/my_behaviour.h"

// Name, gender and birthday. Each change is stored and told to the room at once; the account hears of them when the
// page is left.
struct UI__Menu__Option__Profile : MyBehaviour {
    enum Part { day, month, year };
    struct Values {
        std::string name;
        int gender;
        std::array<int, 3> birthday;  // by Part; 0: not said
        friend bool operator==(const Values&, const Values&) = default;
    };
    static Values Stored();
    static int Year__Offset();  // of the years as the player's language counts them

    Values before;
    void (*back)() = nullptr;

    Obj name_Field, dice, gender_Cursor, birthday_Objs[3];
    Label name_Label, birthday_Labels[3];
    Sprite genders[3];

    void Build();
    void Refresh() const;
};
