// Pulling a carrot or a daikon: the action key holds on, each press of up is a tug.
#include "character/states/rules_ground.h"
#include "net/protocol/tiles.h"
#include "player/hands/pick.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& farm = _Tile::id.village;
constexpr auto& pulling = _id.squat.pull.radish;
enum Size { small, large };
// The values index states().action, so their order must match the order of the states in it.
enum Phase { grip, slack, tug, out };
// Written into the tile as its step and sent to the others as the same number.
enum Shown { planted, half_Out };

// One plant at a time. Try_Pull__Radish fills it in whole, which also sets count back to 0, and
// the other functions here work on it.
struct {
    int id = 0, x = 0, y = 0, d = 0;  // the tile
    int type = small, count = 0;      // count: of tugs
} plant;
const auto& states() { return plant.type == large ? pulling.large : pulling.small; }
bool Term__Still_There() { return mag->tile->Id_(plant.x, plant.y, plant.d) == plant.id; }

void Show(Shown Step) {
    // If something else now stands in the cell, its step must not be touched. An unchanged step is
    // neither redrawn nor sent again.
    if (!Term__Still_There() || mag->tile->State_Step(plant.x, plant.y, plant.d) == Step) return;
    mag->tile->State__Edit(plant.x, plant.y, plant.d).step = Step;
    mag->graphic->Change__Now(plant.x, plant.y);
    send(messages::tile_Step, Spot(plant.x, plant.y), plant.d, Step);
}

void Enter(Phase Phase_) {
    State::_Set(states().action[Phase_]);
    Show(Phase_ == tug ? half_Out : planted);
}

// Letting go loses the tugs made so far; a large plant must then be pulled from the start.
void Let_Go() {
    plant.count = 0;
    State::_Set(states().ready);
    Show(planted);
}

void Tug() {
    Player__Guide::Count(_Guide.id.tile.village.radish.pull.action);
    // A small plant comes out at the first tug. For a large one, were the needed count 3, tugs 1
    // and 2 would return here and the third, 3 < 3 being false, would go on to pull it out.
    if (plant.type == large && ++plant.count < still._squat._pull._radish.count) return Enter(tug);
    Held::Tile__Replace(Spot(plant.x, plant.y), plant.d, _Tile::empty);
    mag->explore->Radish__Pull(plant.id);
    const auto& crop = in(farm.daikon, plant.id) ? handheld_id.daikon : handheld_id.carrot;
    ply().Handheld__Change(plant.type == large ? crop.large : crop.small);
    Enter(out);
}

bool Keys__Ready() {
    if (keys().action.keep) {
        Enter(grip);
    } else if (On_Spot::Term__Look_Up__Start()) {
        Stand::Idle__Standard();
    } else if (hor()) {
        ply().Direction(hor());
        Go::Run__Standard();
    } else {
        return Rules::Try_Jump__Standard();
    }
    return true;
}

// Somebody else may have taken the plant, or built something in its place.
bool Keys__Pulling() {
    const int S = ply().state;
    // In the tug phase a press of up is not counted. Up has to be let go first, which leads to
    // slack, and the next press is the next tug.
    const bool tugging = S == states().action[tug];
    if (!Term__Still_There()) Squat::Idle();
    else if (S == states().ready) return Keys__Ready();
    else if (!keys().action.keep) Let_Go();
    else if (!tugging && keys()._up.start) Tug();
    else if (tugging && !keys()._up.keep) Enter(slack);
    else return false;
    return true;
}

bool Keys__Pulled_Out() {
    if (keys().action.keep) return false;
    State::_Set(pulling.end);
    return true;
}

}  // namespace

bool Squat::Try_Pull__Radish() {
    const Spot at = phy().position.tile;
    // Searches from the front layer down to 0 and takes the first tile that can be pulled.
    for (int d = _Tile::depth.front; d >= 0; --d) {
        const int I = mag->tile->Id_(at, d);
        if (!Tile__Term::Has(I, _Tile::interact.pull_Radish)) continue;
        const bool is_Large = in(farm.carrot.large, I) || in(farm.daikon.large, I);
        // Has to be set before Enter, which reads the size through states() and the cell through
        // Show.
        plant = {.id = I, .x = at.x, .y = at.y, .d = d, .type = is_Large ? large : small};
        // Puts him at the middle of the tile: for x = 4 that is 4.5 tiles, in pixels.
        Player__Physics::Position__Set__X((at.x + 0.5f) * _Tile::pixel_Size);
        Enter(grip);
        Player__Guide::Count(_Guide.id.tile.village.radish.pull.ready);
        return true;
    }
    return false;
}

void Radish__Handlers(Player__Handlers& on) {
    const States& at_Plant = stand.squat.Pull__Radish__Tile;
    on(at_Plant, [] {
        if (!Term__Still_There()) Squat::Idle();
    });
    on.input(at_Plant, Keys__Pulling);
    // However he leaves, a plant that is half out sinks back. If it has been pulled out, its id is
    // gone from the cell and Show does nothing.
    on.leave(at_Plant, [] { Show(planted); });
    on.input(stand.squat.Pull__Radish__Action__4, Keys__Pulled_Out);
    on.input(pulling.end, On_Ground::Keys__Common__Standard);
}
