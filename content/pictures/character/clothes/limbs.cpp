#include "content/pictures/character/clothes/clothes.h"

// Arms, legs and shoes, with their outlines drawn in: each is left open at the joint that it hangs from.
namespace figure {

namespace {

struct Piece {
    std::string_view name;
    int x, y;  // its top left corner, from the middle of the canvas
    const char* rows;
};

// clang-format off
// The middle is the elbow; they point right.
constexpr Piece arms[] = {
    {"Upper_Back", -4, -2, R"(
        .444.
        00000
        11111
        .444.)"},
    {"Upper_Front", -4, -3, R"(
        ..44
        .400
        0001
        1111
        .422
        ..44)"},
    {"Lower_Back", -1, -2, R"(
        .444
        0000
        1111
        .444)"},
    // It ends with the forearm, as in many poses it lies over the hand.
    {"Sleeve", 1, -2, R"(
        44
        00
        00
        44)"},
    {"Whole", -4, -2, R"(
        44444444
        00000000
        11111111
        44444444)"},
};

// The middle is the knee; they point down.
constexpr Piece legs[] = {
    {"Full_Upper", -2, -4, R"(
        .111.
        41114
        41114
        41114
        .111.)"},
    {"Full_Lower", -2, -1, R"(
        41114
        41114
        41114
        42224
        .444.)"},
    {"Bell_Upper", -3, -4, R"(
        .2111.
        421014
        421014
        421014
        421014)"},
    {"Bell_Lower", -4, -1, R"(
        ..2101..
        .421014.
        42110114
        42222224
        .444444.)"},
    {"Lower_Upper", -2, -4, R"(
        .111.
        41114
        41114
        41124)"},
    {"Lower_Lower", -2, -1, R"(
        4104
        4104
        4104
        4104
        .44.)"},
};

// The middle is the ankle. From the side the toe points right; from the front or the back, it is the right one.
constexpr Piece feet[] = {
    {"Shoes_Side", -2, -2, R"(
        ...44.
        411004
        422214
        .4444.)"},
    {"Shoes_Front", -2, -1, R"(
        41004.
        421114
        .4444.)"},
    {"Shoes_Back", -2, -1, R"(
        4114.
        42224
        .444.)"},
    {"Boots_Side", -3, -2, R"(
        .4324..
        4322114
        4333224
        .44444.)"},
    {"Boots_Front", -3, -1, R"(
        432114.
        4332224
        .44444.)"},
    {"Boots_Back", -3, -1, R"(
        432224
        433334
        .4444.)"},
    {"Boots_Shaft", -3, -2, R"(
        432234
        433334
        .4334.)"},
    {"Large_Side", -3, -3, R"(
        ....444..
        .4441004.
        421111104
        422222214
        .4444444.)"},
    {"Large_Front", -3, -3, R"(
        ..4444..
        .410004.
        42111114
        42222224
        .444444.)"},
    {"Large_Back", -3, -2, R"(
        .4114444
        42111114
        43333224
        .444444.)"},
    {"Fly_Side", -2, -1, R"(
        4114.
        42104
        .4224
        ..44.)"},
    {"Fly_Front", -2, -1, R"(
        4104
        4214
        .44.)"},
    {"Fly_Back", -2, -1, R"(
        4114
        4334
        .44.)"},
};
// clang-format on

Picture on_canvas(const Piece* piece, int width, int height) {
    return piece ? placed(flat(piece->rows), width, height, width / 2 + piece->x, height / 2 + piece->y) : Picture{};
}

}  // namespace

Picture arm(std::string_view name) { return on_canvas(named(arms, name), name == "Whole" ? 8 : 16, 8); }
Picture leg(std::string_view name) { return on_canvas(named(legs, name), 8, 16); }
Picture foot(std::string_view name) { return on_canvas(named(feet, name), name == "Boots_Shaft" ? 8 : 16, 12); }

}  // namespace figure
