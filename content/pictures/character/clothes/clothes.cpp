/*
 * Registers one recipe for each part of the body below the head, which strips the prefix, notes a
 * _Far ending and passes the rest to the part's own function.
 */
#include "content/pictures/character/clothes/clothes.h"

namespace {

template <Picture (*draw)(std::string_view), const char* prefix>
Picture piece(std::string_view name) {
    figure::take(name, prefix);
    return figure::take_end(name, "_Far") ? figure::far(draw(name)) : draw(name);
}

template <Picture (*draw)(std::string_view), const char* prefix>
void family(Where source = Where::current()) {
    recipe(prefix, piece<draw, prefix>, source);
}

// These are named arrays because a string literal can't be a template argument; piece needs the
// prefix at compile time to be a plain function.
constexpr char necks[] = "Player_Neck_", uppers[] = "Player_Body_Upper_", lowers[] = "Player_Body_Lower_",
               backs[] = "Player_Body_Back_", arms[] = "Player_Arm_", hands[] = "Player_Hand_", legs[] = "Player_Leg_",
               feet[] = "Player_Foot_";

}  // namespace

void clothes() {
    family<figure::neck, necks>();
    family<figure::torso, uppers>();
    family<figure::hips, lowers>();
    family<figure::back_piece, backs>();
    family<figure::arm, arms>();
    family<figure::hand, hands>();
    family<figure::leg, legs>();
    family<figure::foot, feet>();
}
