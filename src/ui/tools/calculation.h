#pragma once
#include <string>

// What a desk calculator holds: a first number, which also takes the result, an operator and a second number.
struct Calculation {
    static constexpr int places = 11;
    enum Key {
        double_Zero = 10,
        dot,
        plus,
        minus,
        multiply,
        divide,
        equal,
        clear,
        all_Clear,
        key_Number
    };  // after 0 to 9
    static constexpr int no_Function = 0;

    int function = no_Function;  // or its key
    bool Input(int Key);         // true: it has worked out something, and not from zeros alone

    // Places count from the right. A point stands right of its place, an apostrophe left of it.
    struct Display {
        std::string digits;  // with the minus
        int decimals = 0, wholes = 1;
        bool point = false;
        bool Term__Dot(int Place) const { return point && Place == decimals; }
        bool Term__Apostrophe(int Place) const;
        std::string Text() const;  // "-1'234.5"
    };
    Display Shown() const;

private:
    double amount = 0, offset = 0;
    bool second = false;  // is being typed
    bool is_First = true, is_Dot = false;
    int float_Zero = 0;  // zeros behind the point that are not yet part of the value

    void Digit(int Key, double& V);
    bool Work_Out();
    void Clear();
};
