#include "content/pictures/blocks/drawing.h"

// Traffic lights and street lights, and the poles that they are stacked on.
namespace {

// clang-format off
constexpr Drawing lights[] = {
    {.name = "Tile_Traffic_Lights", .rows = R"(
        ..HHHHHH.. ..HHHHHH.. ..HHHHHH.. ..HHHHHH..
        .HMMMMMMH. .HMMMMMMH. .HMMMMMMH. .HMMMMMMH.
        HHXXEEXXHH HHXXEEXXHH HHXXEEXXHH HHXRrrRXHH
        .HXEhEEXH. .HXEhEEXH. .HXEhEEXH. .HXr#erXH.
        .HXEEEEXH. .HXEEEEXH. .HXEEEEXH. .HXreerXH.
        .HXXEEXXH. .HXXEEXXH. .HXXEEXXH. .HXRrrRXH.
        HHXXDDXXHH HHXXDDXXHH HHXYyyYXHH HHXXDDXXHH
        .HXDWDDXH. .HXDWDDXH. .HXy#lyXH. .HXDWDDXH.
        .HXDDDDXH. .HXDDDDXH. .HXyllyXH. .HXDDDDXH.
        .HXXDDXXH. .HXXDDXXH. .HXYyyYXH. .HXXDDXXH.
        HHXXNNXXHH HHXGggGXHH HHXXNNXXHH HHXXNNXXHH
        .HXNGNNXH. .HXg#ngXH. .HXNGNNXH. .HXNGNNXH.
        .HXNNNNXH. .HXgnngXH. .HXNNNNXH. .HXNNNNXH.
        .HXXNNXXH. .HXGggGXH. .HXXNNXXH. .HXXNNXXH.
        .HXXXXXXH. .HXXXXXXH. .HXXXXXXH. .HXXXXXXH.
        ..HHHHHH.. ..HHHHHH.. ..HHHHHH.. ..HHHHHH..)"},
    {.name = "Tile_Traffic_Pole_Top", .rows = R"(
        ..XxmmMX..
        ..XXXXXX..
        ...XxmX...
        ...XxmX...
        ...XxmX...
        ..LLLLLL..
        ..LllllL..
        ..LyXXyL..
        ..LyyyyL..
        ..LyreyL..
        ..LYRRYL..
        ..LLLLLL..
        ...XMMX...
        ...XxmX...
        ...XxmX...
        ...XxmX...)"},
    {.name = "Tile_Traffic_Pole_Bottom", .rows = R"(
        .XXXX.
        XxxmMX
        .XMMX.
        .XxmX.
        .XxmX.
        .XxmX.
        .XxmX.
        .XyyX.
        .XyXX.
        .XXXX.
        .XXyX.
        .XyyX.
        .XyXX.
        .XXXX.
        .XxmX.
        .XxmX.)"},
    // The glass is the third tint, the bulb's holder and the panes' corners the fourth.
    {.name = "Tile_Street_Light_Light",
     .layers = {{"_Back_Back", marks::B}, {"_Back_Front", marks::A}, {"_Front_Back", marks::C},
                {"_Front_Front", marks::D}},
     .rows = R"(
        .....8008.....
        ...88011688...
        .880011111688.
        88888888888888
        .8^'8''''8'^8.
        .8^'8''''8'^8.
        ..8'8'^^'8'8..
        ..8^8'^^'8^8..
        ...88^==^88...
        ...88888888...
        ....801168....
        .88..8888..88.
        8..8.8168.8..8
        .8.88801888.8.
        .....8018.....
        .....8168.....)"},
    {.name = "Tile_Street_Light_Pole", .layers = {{"_Back_Top", marks::B}, {"_Front_Top", marks::A}}, .rows = R"(
        .888888.
        80011668
        .887788.
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..
        ..8068..)"},
    {.name = "Tile_Street_Light_Pole", .layers = {{"_Back_Bottom", marks::B}, {"_Front_Bottom", marks::A}}, .rows = R"(
        ...888888...
        ..80011668..
        ...887788...
        ....8068....
        ....8068....
        ...801168...
        ..80011668..
        ...877778...
        ...801168...
        ...806168...
        ...806168...
        ...806168...
        ..80111668..
        .8000111668.
        .8111116678.
        888888888888)"},
};
// clang-format on

}  // namespace

void street_lights() { drawings(lights); }
