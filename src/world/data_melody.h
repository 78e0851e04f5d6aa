#pragma once
#include <string>
#include <string_view>
#include <vector>

// The player's own melodies, one file each, numbered from 1 in their order.
struct Data__Melody {
    static constexpr struct { int max, price; } _file{100, 5};             // price: in candy, of one more
    struct Files { std::string name; };
    inline static std::vector<Files> files;

    static bool Term__File();                      // looks what there is and closes gaps; true: there is a melody
    static std::string File__Path(int I);
    static void File__Add();                       // one more, at the end
    static bool File__Save(int I, std::string_view String);

    // Each in steps, as the pages show them.
    static void File__Arrange__1(int I, int Dir);  // changes places with the one above or below
    static void File__Arrange__2(int I, int Dir);
    static void File__Arrange__3(int I, int Dir);
    static void File__Arrange__4(int I, int Dir);
    static void File__Copy__1(int I);
    static void File__Copy__2(int I);
    static void File__Delete__1(int I);
    static void File__Delete__2(int I);
};
