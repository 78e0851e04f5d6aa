#pragma once
#include "core/state_ids.h"
#include "engine/id_set.h"

// Questions about what the main scene shows: if (Term__State__Gameplay(Main.state)) ...
using Showing = Id_Set<count_of<State_Ids>>;

template <class... Groups>
constexpr Showing any(const Groups&... groups) {
    Showing all;
    (all.add(groups), ...);
    return all;
}

inline constexpr Showing Term__State__Gameplay = any(_State.gameplay);

inline constexpr Showing Term__State__UI__Gameplay__Table_Game = any(
    _State.gameplay.crocodile_Dentist, _State.gameplay.pop_Up_Pirate, _State.gameplay.penguin_Trap,
    _State.gameplay.connect_Four, _State.gameplay.ludo, _State.gameplay.useless_Box, _State.gameplay.animal_Coin_Box);
inline constexpr Showing Term__State__UI__Gameplay__Other = any(_State.gameplay.easter_Egg);
inline constexpr Showing Term__State__UI__Gameplay__Voice =
    Term__State__UI__Gameplay__Table_Game | Term__State__UI__Gameplay__Other;

inline constexpr Showing Term__State__World__Progress__Copy =
    any(_State.option.world.save.progress, _State.option.world.load.progress);
inline constexpr Showing Term__State__World__Data__Progress =
    Term__State__World__Progress__Copy | any(_State.option.world.delete_.progress);
