#pragma once
#include "character/states/term.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "input/input_manager.h"
#include "player/manager.h"
#include "player/options.h"

// There is one player, and this is how his rules speak of him.
inline Player__Manager& ply() { return *mag->player; }
inline Physics_Body& phy() { return mag->player->phy; }
inline Player__State_Records& now() { return mag->player->__state; }
inline const Input__Manager& keys() { return *mag->input; }
inline int hor() { return keys().direction.hor; }                                // what is held: 1 right, -1 left
inline int ver() { return keys().direction.ver; }                                // 1 up, -1 down
inline bool offers(int Action) { return ply().Term__Handheld__Action(Action); }  // what he holds; one of `hands`

// They are static, and share these ids.
struct Player__Part : MyBehaviour {
    using From = Player__State_Records::From;
    static constexpr auto& from = Player__State_Records::_Jump::from;
    static constexpr auto& hands = _Dressing::_handheld._action;
};
