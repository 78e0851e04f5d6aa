#include "objects/insects/frames.h"
#include "objects/insects/insect.h"
#include "objects/roster.h"

namespace insects {
namespace {

constexpr Odds<Next> one_of(auto... all) { return {{1, all}...}; }

constexpr Next any_way(Next next) {
    next.facing = Facing::random;
    return next;
}
constexpr Next back(Next next) {
    next.facing = Facing::reverse;
    return next;
}

constexpr Next idle{.view = View::same}, idle_Other{.view = View::other}, idle_Side{}, idle_Front{.view = View::front};
constexpr Next perceive{Action::perceive}, walk{Action::walk}, run{Action::run}, fly{Action::fly};
constexpr Next glance{.action = Action::turn, .turn = 0}, turn_To_Side{.action = Action::turn, .turn = 1},
    turn_To_Front{.action = Action::turn, .turn = 2};
constexpr Next up{.action = Action::climb, .way = 1}, up_Fast{.action = Action::climb_Fast, .way = 1};
constexpr Next down{.action = Action::climb, .way = -1}, down_Fast{.action = Action::climb_Fast, .way = -1};
constexpr Next hold{Action::climb_Idle}, feel{Action::climb_Perceive};

Coat_Pictures spider_Pictures("Spider"), ladybug_Pictures("Ladybug"), cockroach_Pictures("Cockroach");

constexpr Kind spider{
    .pictures = &spider_Pictures,
    .size = insect_Size::spider,
    .pace = 0.1f,
    .quick_Pace = 0.075f,
    .spins = true,
    .after_Idle = one_of(idle_Other, any_way(walk), any_way(run), glance, turn_To_Side, turn_To_Front),
    .after_Walk = one_of(idle_Side, idle_Front, back(walk), any_way(run), glance, turn_To_Side, turn_To_Front),
    .after_Run = one_of(idle_Side, idle_Front, any_way(walk), back(run), glance, turn_To_Side, turn_To_Front),
    .after_Turn = one_of(idle, walk, run),
    .at_Obstacle = one_of(idle_Side, idle_Front, back(walk), back(run), glance, turn_To_Side, turn_To_Front),
    .on_Feet = one_of(idle, any_way(walk), any_way(run)),
    .put_Down = one_of(idle_Side),
    .off_Ladder = one_of(any_way(idle_Side), any_way(idle_Front), any_way(walk), any_way(run)),
    .on_Ladder = one_of(hold, up, up_Fast, down, down_Fast),
};

constexpr Kind ladybug{
    .pictures = &ladybug_Pictures,
    .size = insect_Size::ladybug,
    .pace = 0.2f,
    .quick_Pace = 0.2f,
    .twitch = 0.4f,
    .runs = false,
    .flies = true,
    .after_Idle = one_of(idle_Other, any_way(walk), glance, turn_To_Side, turn_To_Front, any_way(fly)),
    .after_Walk = one_of(idle_Side, idle_Front, back(walk), glance, turn_To_Side, turn_To_Front, any_way(fly)),
    .after_Turn = one_of(idle, walk, fly),
    .at_Obstacle = one_of(idle_Side, idle_Front, back(walk), glance, turn_To_Side, turn_To_Front, back(fly)),
    .on_Feet = one_of(idle, any_way(walk)),
    .put_Down = one_of(idle_Side),
    .off_Ladder = one_of(any_way(idle_Side), any_way(idle_Front), any_way(walk), any_way(fly)),
    .on_Ladder = one_of(hold, feel, Next{Action::climb}, Next{Action::climb_Turn}, any_way(fly)),
};

constexpr Kind cockroach{
    .pictures = &cockroach_Pictures,
    .size = insect_Size::cockroach,
    .pace = 0.1f,
    .quick_Pace = 0.075f,
    .dodges = true,
    .has_Front = false,
    .after_Idle = one_of(back(idle), any_way(perceive), any_way(walk), any_way(run)),
    .after_Perceive = one_of(any_way(idle), back(perceive), any_way(walk), any_way(run)),
    .after_Walk = one_of(any_way(idle), any_way(perceive), back(walk), any_way(run)),
    .after_Run = one_of(any_way(idle), any_way(perceive), any_way(walk), back(run)),
    .at_Obstacle = {{2, any_way(idle)}, {1, back(walk)}, {1, back(run)}},
    .on_Feet = one_of(idle, perceive, any_way(walk), any_way(run)),
    .put_Down = one_of(idle, perceive),
    .off_Ladder = one_of(any_way(idle), any_way(perceive), any_way(walk), any_way(run)),
    .on_Ladder = one_of(hold, feel, up, up_Fast, down, down_Fast),
};

}  // namespace
}  // namespace insects

Species::Made New_Spider() { return std::make_unique<insects::Insect>(insects::spider); }
Species::Made New_Ladybug() { return std::make_unique<insects::Insect>(insects::ladybug); }
Species::Made New_Cockroach() { return std::make_unique<insects::Insect>(insects::cockroach); }
