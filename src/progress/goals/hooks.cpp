#include "audio/sound_manager.h"
#include "character/dressing/handheld_term.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "progress/goals/goals.h"
#include "progress/goals/rule.h"
#include "progress/hints/hint.h"
#include "progress/player_guide.h"
#include "render/view/converter_position.h"
#include "ui/dressing/wardrobe.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/note.h"
#include "world/edit/converter.h"
#include "world/grid/manager.h"

namespace {

using Goals::Act;
using Self = Explore__Manager;
constexpr auto& goal = _Explore._id;

void Completed() {
    UI__Note::Check__Saved(Goals::Reach());
    UI__Gameplay__Explore::Enable__Spring();
    UI__Gameplay__Message::Explore_Complete();
    mag->sound->Success();
}

void Did(Act act, int I) {
    if (!Goals::Term__Open()) return;
    const Goals::Rule& rule = Goals::Current_Rule();
    const Goals::Ids& wanted = rule.of.empty() ? rule.tiles : rule.of;
    if (rule.act == act && wanted.has(I) && rule.when()) Completed();
}
void Did__To_Thing(Act act, int Kd) { Did(act, Converter__Objects::Kind_Id__To__Tile_Id(Kd)); }

void Did__At(Act act, Spot Cell) {
    for (int d = 0; d < _Tile::depth.collider && Goals::Term__Open(); ++d) Did(act, mag->tile->Origin_Id(Cell, d));
}

// A whole costume may have been worn before; a single piece must be a new one.
bool Term__Dressed(const Outfit& chosen, const Outfit& worn) {
    constexpr auto& type = _Dressing::_type;
    const Goals::Rule& rule = Goals::Current_Rule();
    const auto put_On = [&](Goals::Test wanted, int T) { return wanted && chosen[T] != worn[T] && wanted(chosen[T]); };
    if (Goals::current.id == goal.dressing.color_.hair) return chosen[type._color.hair] != worn[type._color.hair];
    if (rule.hat && rule.body) return rule.hat(chosen[type.hat]) && rule.body(chosen[type.body]);
    return put_On(rule.face, type.face) || put_On(rule.hat, type.hat) || put_On(rule.body, type.body);
}

}  // namespace

const Goals::Rule& Goals::Current_Rule() {
    static constexpr Rule none{-1};
    static const auto by_Goal = [] {
        std::array<const Rule*, _Explore.number> found;
        found.fill(&none);
        for (const auto rules : {tile_Rules, thing_Rules, held_Rules, dressing_Rules})
            for (const Rule& rule : rules) found[rule.goal] = &rule;
        return found;
    }();
    return *by_Goal[current.id];
}

void Self::Reach(int Goal) {
    if (!Goals::Term__Open()) return;
    const Goals::Rule& rule = Goals::Current_Rule();
    if (Goals::current.id == Goal || (rule.also.has(Goal) && rule.when())) Completed();
}

bool Self::Term__Completed(int Goal) { return Goals::all[Goal].collected; }

void Self::Dressing() {
    const Outfit& chosen = UI__Menu__Dressing__Main::_dressing_Id.standard;
    if (Goals::Term__Open() && Term__Dressed(chosen, mag->player->dressing_Id)) Completed();
}

void Self::Give(int Type) {
    if (Type != _Dressing::_type.handheld) return;
    const int S = mag->player->state, gift = mag->player->Handheld__Id();
    if (!term.standard.Give__Action__Common(S)) return;
    const bool kneels = term.standard.ground._static.squat.Kneel_Give__Action(S);
    Did(kneels && Held_Item::Flowers(gift) ? Act::kneel_Give : Act::give, gift);
}

// His feet may be beside what he climbs: he is drawn to it by the end of the frame.
void Self::Climb() {
    const int column = Converter__Position::World__To__Tile_World(mag->player->phy.position._world.end).x;
    Did__At(Act::climb, {column, Hints::Cell_At(Hints::Place::feet).y});
}
void Self::Slide__Dash() { Did__At(Act::dash_Slide, Hints::Cell_At(Hints::Place::feet)); }
void Self::Slope__Slide() {
    for (int d = 0; d < _Tile::depth.collider && Goals::Term__Open(); ++d)
        Did(Act::slope_Slide, Player__Guide::Slope_Id(d));
}

void Self::Eat__Tile(int I) {
    Reach(goal.tile.food.common.eat);
    Did(Act::eat, I);
}

void Self::Tile__Toggle__Action(int I, int S) {
    Did(Act::toggle, I);
    if (S != 0) Did(Act::open, I);
    if (S == 1) Did(Act::turn_On, I);
}

void Self::Sit() { Reach(goal.tile.home.chair.sit); }
void Self::Sleep() { Reach(goal.tile.home.bed.sleep); }
void Self::Rabbit__Feed() { Reach(goal.tile.nature.animal.rabbit.feed); }
void Self::Turtle__Throw__Bounce() { Reach(goal.tile.nature.animal.turtle.throw__Bounce); }
void Self::Umberlla__Open() { Reach(goal.handheld.umberlla.open); }

void Self::Sit__Jump(int I) { Did(Act::hop, I); }
void Self::Closestool__Defecate(int I) { Did(Act::defecate, I); }
void Self::Radish__Pull(int I) { Did(Act::pull, I); }
void Self::Handheld_Get__Tile(int I) { Did(Act::take_Tissue, I); }
void Self::Pick__Handheld__Down__Tile__Change(int I) { Did(Act::insert, I); }
void Self::Kiss__Tile(int I) { Did(Act::kiss, I); }
void Self::Watering__Tile__Change(int I) { Did(Act::water, I); }
void Self::Explode__Tile(int I) { Did(Act::explode, I); }
void Self::Tile__Toggle__Send(int I) { Did(Act::send, I); }
void Self::Tile__Toggle__State(int I) { Did(Act::change, I); }
void Self::Flower__Smell(int I) { Did(Act::smell, I); }
void Self::Drink__Drink(int I) { Did(Act::drink, I); }
void Self::Objects__Pick__Up(int Kd) { Did__To_Thing(Act::lift, Kd); }
void Self::Objects__Throw(int Kd) { Did__To_Thing(Act::throw_, Kd); }
void Self::Objects__Throw__Up(int Kd) {
    Objects__Throw(Kd);
    Did__To_Thing(Act::throw_Up, Kd);
}
void Self::Shoe__Hit(int Kd) { Did__To_Thing(Act::shoe_Hit, Kd); }
