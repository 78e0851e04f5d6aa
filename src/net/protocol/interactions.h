#pragma once
#include "net/protocol/message.h"

// What players do to each other: the first field names the one who is meant.
namespace messages {

inline constexpr auto& swings = code.common.hand_In_Hand.shake.initiative;

inline constexpr Message<Me> shy{code.common.shy}, helpless{code.common.helpless}, stun{code.common.stun},
    splash{code.common.bathtub__Splash_Water__Hit}, clink{code.common.sit_Front_Drink_Ready_Side},
    tent_Head_To_Left{code.common.tent.middle__Head.middle__To__Left},
    tent_Head_To_Middle{code.common.tent.middle__Head.x__To__Middle};
inline constexpr Message<Me, Any> slap{code.common.slap_Bear};  // with which hand
inline constexpr Message<Me, Sender> umbrella_Share{code.common.umberlla_Together};

// Hand in hand. All must hear of the first, since each keeps the whole chain.
inline constexpr Message<Sender, User> hand_Take{code.common.hand_In_Hand.join};
inline constexpr Message<Me, Sender> hand_Let_Go{code.common.hand_In_Hand.relieve}, front_Swings{swings.front.start},
    front_Rests{swings.front.end}, back_Swings{swings.back.start}, back_Rests{swings.back.end};

}  // namespace messages
