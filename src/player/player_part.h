/*
 * Gives the player's rules short names for the state records, speeds and state groups they share.
 * The functions go through mag at each call, so they follow whichever player mag points at, and
 * mag->player must be set before they are used.
 */
#pragma once
#include "character/character_manager.h"
#include "character/term.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "input/input_manager.h"
#include "player/player_manager.h"

// The rules of the player are static: there is one player, and this is how they speak of him.
struct Player__Part : MyBehaviour {
    using From = Player__State_Records::From;
    // These are references, so a rule reads the shared rows themselves.
    static constexpr auto& from = Player__State_Records::_Jump::from;
    static constexpr auto& speed = Character__Manager::speed;
    static constexpr auto& hands = _Dressing::_handheld._action;
    static constexpr auto& moving = Character__State__Standard__Ground__Dynamic;
    static constexpr auto& still = Character__State__Standard__Ground__Static;
    static constexpr auto& air = Character__State__Standard__Air;
    static constexpr auto& hand = Character__State__Standard__Action__Hand;

    static Player__Manager& ply() { return *mag->player; }
    static Physics_Body& phy() { return mag->player->phy; }
    static Player__State_Records& now() { return mag->player->__state; }
    static const Input__Manager& keys() { return *mag->input; }
};
