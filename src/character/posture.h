#pragma once
#include <optional>

#include "character/states/states.h"
#include "engine/vec.h"

// One slaps, kisses, drinks and shoots alike wherever one is. A posture says in which states that is done here, and at
// which points, seen from the body; what it doesn't name is not done here.
struct Posture {
    enum Place {
        stand,
        stand_Up,     // the blade comes from below
        stand_Front,  // a kiss is blown to the viewer
        squat,
        jump,
        fly,
        ladder,
        wall,
        wall_Back,  // away from the wall, without turning
        seat_Side,
        seat_Front,
        kneel,
        bed,
        tub,
        tub_Stand,
        tub_Stoop,  // down to who sits
        shower,
        number
    };

    struct Phases {
        int ready = -1, action = -1, end = -1, combo = -1;

        constexpr Phases() = default;
        constexpr Phases(int Ready, int Action, int End = -1, int Combo = -1)
            : ready(Ready), action(Action), end(End), combo(Combo) {}
        template <class Group>
        requires requires(Group group) { +group.action; }
        constexpr Phases(const Group& Of) : action(Of.action) {
            if constexpr (requires { Of.ready; }) ready = Of.ready;
            if constexpr (requires { Of.end; }) end = Of.end;
            if constexpr (requires { Of.combo; }) combo = Of.combo;
        }
        constexpr int first() const { return ready >= 0 ? ready : action; }
    };
    struct Pointed : Phases {
        Vec2 point;  // of its effect
    };
    struct Slap : Phases {  // of the first hand
        static constexpr int second_Hand = count_of<Character__State__Id::Ready_Action_End_>;
        Vec2 point{13, 10}, sparks[2]{{13.5f, 11.5f}, {11.5f, 10.5f}};
    };
    struct Kiss : Phases {
        Vec2 heart{11.5f, 9.5f}, reach{12, 8};
    };
    struct Drink : Phases {
        int aside = ready;  // where the glass is after a clink
    };
    struct Clink : Phases {
        Vec2 point, standing, sitting, kneeling;  // where the glasses meet, and where the other is
    };
    struct Sneeze : Phases {
        Vec2 point;
        int up = -1, down = -1, middle = -1, left = -1, right = -1;  // wiping the nose
    };
    struct Slash : Phases {
        float time = 0.05f, angle = 135;  // of the swing, and of the arm as it begins
        int forward = -1;                 // the same with a step
    };
    struct Eat : Phases {
        Vec2 food, crumbs, lean;  // lean: over the table
    };
    struct Signs {
        Character__State__Id::Rock_Paper_Scissors_ id;
        Vec2 point;
    };
    struct Board {
        enum Height { up, down, squat };
        int positive[3], opposite[3]{-1, -1, -1};  // by height
    };

    States states;
    int side = 1;  // -1: all is done behind the back

    Slap slap;
    Kiss kiss;
    Pointed air_Kiss, clap;
    std::optional<Signs> rock_Paper_Scissors;
    Eat eat;
    Drink drink;
    Clink clink;
    int smell = -1;
    Sneeze sneeze;
    Pointed bubbles, whistle;
    Slash slash;
    Phases gun;
    std::optional<Board> board;

    Place place() const;
    bool is(auto... Places) const { return ((place() == Places) || ...); }
};

extern const Posture postures[Posture::number];
const Posture& posture_of(int S);  // of a state in which one of these things is done
inline constexpr States boards = under(_id.japanese_Reign_Title, _id.sit.side.japanese_Reign_Title,
                                       _id.sit.front.japanese_Reign_Title, _id.kneel.japanese_Reign_Title);

// One phase of an activity in all postures that have it: all(&Posture::kiss, phase.action). Without a phase, all four.
inline constexpr struct {
    int Posture::Phases::*ready = &Posture::Phases::ready, Posture::Phases::*action = &Posture::Phases::action,
        Posture::Phases::*end = &Posture::Phases::end, Posture::Phases::*combo = &Posture::Phases::combo;
} phase;

template <class Activity>
States all(Activity Posture::*What, int Posture::Phases::*Phase) {
    States found;
    for (const Posture& posture : postures) {
        const int S = posture.*What.*Phase;
        if (S < 0) continue;
        found.add(S);
        if constexpr (requires { Activity::second_Hand; }) found.add(S + Activity::second_Hand);
    }
    return found;
}
template <class Activity>
States all(Activity Posture::*What) {
    return all(What, phase.ready) | all(What, phase.action) | all(What, phase.end) | all(What, phase.combo);
}
