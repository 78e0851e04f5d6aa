#pragma once
#include <string>
#include <string_view>
#include <vector>

// The player's own melodies, one file each, numbered from 1 in their order. Each operation is whole or has not begun,
// and answers whether it worked.
struct Data__Melody {
    struct Limits {
        int max, price;
    };  // price: in candy, of one more
    static constexpr Limits _file{100, 5};
    inline static std::vector<std::string> files;  // as their folder last had them

    static void Renumber();  // looks what there is, and closes gaps
    static bool Term__File() { return !files.empty(); }
    static std::string File__Path(int I);  // of a new one, if I is their number
    static bool File__Save(int I, std::string_view String);
    static bool File__Arrange(int I, int Dir);  // changes places with the one above or below
    static bool File__Copy(int I);              // the copy follows it
    static bool File__Delete(int I);
};
