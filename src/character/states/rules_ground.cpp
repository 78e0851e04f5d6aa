#include "character/states/rules_ground.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/common.h"
#include "character/dressing/body.h"
#include "character/figure/image.h"
#include "character/poses/ids.h"
#include "character/states/hooves.h"
#include "character/states/rules_hand.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Static = struct Character__State__Standard__Ground__Static;
using Dynamic = struct Character__State__Standard__Ground__Dynamic;

bool Static::Term__Idle__Droop(int Idle) {
    constexpr auto& droop = _Dressing::_body.idle.droop;
    return Idle == droop.standard || Idle == droop.close;
}

// One blow after the other throws the head to and fro.
int Static::To_Stun(int S) {
    constexpr auto& stun = _id.stun;
    static const States first = under(_id.idle.standard, _id.squat.idle, stun.standard._2, _id.slap.bear),
                        carry = under(_id.idle.carry, stun.carry._2);
    return first(S)                ? stun.standard._1
           : S == stun.standard._1 ? stun.standard._2
           : carry(S)              ? stun.carry._1
           : S == stun.carry._1    ? stun.carry._2
                                   : -1;
}

void Static::Pull__Radish__Hand__Depth(Player__Image& Image, int Depth_Id) {
    const auto& depths = _Sprite.depth.player.standard.images[Depth_Id];
    for (const int i : {side::right, side::left}) {
        const auto& hand = Image.arms[i].hand;
        int depth = i == side::right ? depths.arm_Front_Backs[0] : depths.arm_Back_Backs[0];
        for (const Rig_Piece& layer : hand.pieces) layer.sprite.depth(depth++);
        hand.plus.piece.sprite.depth(depths.plus_Front);
    }
}

void Static::Pull__Radish__Effect(const Physics_Body& Phy) {
    const Vec2 at = ::Character__State__Standard__Ground__Static._squat._pull._radish.effect.position;
    for (const int side : {1, -1})
        mag->effect->_Set(Effect__Manager::_id.pull_Radish__Sweat,
                          Physics__Manager::Position_Offset_(Phy, at, side, 1, 1), side);
}

std::span<const int> Dynamic::Run__Images(int S, int Handheld_Id) {
    constexpr auto& run = pose.run;
    if (S == _id.run.carry) return run.carry;
    if (S == _id.run.throw_Charge) return run.throw_Charge;
    if (in(_id.run.blow_Bubble, S)) return run.blow_Bubble;
    if (Held_Item::Umberlla__Open(Handheld_Id)) return run.umberlla;
    if (Held_Item::Pumpkin_Lantern(Handheld_Id) || Held_Item::Oil_Lamp(Handheld_Id)) return run.lamp;
    return Held_Item::Gift_Box(Handheld_Id) ? std::span(run.gift_Box) : std::span(run.standard);
}

std::span<const int> Dynamic::Dash__Images(int S, int Step, int Handheld_Id) {
    constexpr auto& dash = pose.dash;
    constexpr auto& step = ::Character__State__Standard__Action__Hand._action.step;
    if (S == _id.dash.carry || S == _id.dash_Slide.carry) return dash.carry;
    if (S == _id.dash.gun_Shoot.end || (S == _id.dash.gun_Shoot.action && Step == step.end)) return dash.gun_Shoot.end;
    if (S == _id.dash.gun_Shoot.action)
        return Step == step.start ? std::span(dash.gun_Shoot.action) : std::span<const int>();
    return Held_Item::Gift_Box(Handheld_Id) ? std::span(dash.gift_Box) : std::span(dash.standard);
}

bool Dynamic::Term__Dash__Effect__Ground(const Physics_Body& Phy) {
    return Phy.contact.bottom && !Physics__Liquid::Term__Contact__Middle__Upper(Phy) &&
           Term__Dash__Effect__Direction(Phy);
}

namespace {

constexpr auto& feet = _Sound::_id.se.footstep;
using Floors = Block__Term;
enum Soles : unsigned { children = 1, geta = 2, leather = 4, underground = 8, hooves = 16, all = 31 };
struct Floor {
    bool (*is)(int);
    int sound;
    unsigned soles;
};

// Whose steps tell what they walk on.
constexpr Floor floors[] = {
    {Floors::Term__Footstep__Sound__Grass, feet.grass._1, all},
    {Floors::Term__Footstep__Sound__Leaf, feet.leaf._1, all},
    {Floors::Term__Footstep__Sound__Stone, feet.stone._1, children | leather | hooves},
    {Floors::Term__Footstep__Sound__Beach, feet.beach._1, all},
    {Floors::Term__Footstep__Sound__Sand, feet.sand._1, all},
    {Floors::Term__Footstep__Sound__Snow, feet.snow._1, all},
    {Floors::Term__Footstep__Sound__Plank, feet.plank._1, children | leather | underground | hooves},
    {Floors::Term__Footstep__Sound__Iron, feet.iron._1, all},
    {Floors::Term__Footstep__Sound__Pave, feet.leather.pave._1, leather},
};

int floor_Sound(const Physics_Body& Phy, int S, Soles soles, int otherwise) {
    const bool slides = term.standard.ground.dynamic.Dash_Slide(S);
    const auto cells = Phy.tiles[Physics_Ids::_timeing.prev][Physics_Ids::tile.middle.bottom.lower].list;
    if (!slides && !cells.size()) return otherwise;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const int id = slides ? mag->tile->Origin_Id(Phy.slide.position.tile, d) : cells[0].id[d];
        if (id > 0)
            for (const Floor& floor : floors)
                if (floor.soles & soles && floor.is(id)) return floor.sound;
    }
    return otherwise;
}

int step_Sound(const Physics_Body& Phy, const Outfit& worn, int S) {
    using Wears = Dressing__Manager;
    if (Wears::Term__Foot__Footstep__Sound__Geta(worn)) return floor_Sound(Phy, S, geta, feet.geta._1);
    if (!Wears::Term__Body__Footstep__Sound__Leather(worn)) return floor_Sound(Phy, S, children, feet.children._1);
    if (mag->tile->Under__Horizon(Phy.position.tile.y + 1))
        return floor_Sound(Phy, S, underground, feet.leather.underground._1);
    return floor_Sound(Phy, S, leather, feet.leather.linoleum._1);
}

bool silent(const Physics_Body& Phy, bool Check_Contact_Bottom) {
    return (Check_Contact_Bottom && !Phy.contact.bottom) || Physics__Liquid::Term__Contact(Phy) ||
           Physics__Liquid::Term__Contact__Middle__Upper(Phy);
}

}  // namespace

void Dynamic::Run__Sound__Footstep(const Physics_Body& Phy, const Outfit& Dressing_Id, int S, int& Step, float& Timer,
                                   float Time_, bool Check_Contact_Bottom) {
    if (!silent(Phy, Check_Contact_Bottom) && Timers::Term_Timer_Step_Loop(Step, 1, 2, Timer, Time_, true))
        Run__Sound__Footstep__Play(Phy, Dressing_Id, S, Step, Check_Contact_Bottom);
}

void Dynamic::Run__Sound__Footstep__Play(const Physics_Body& Phy, const Outfit& Dressing_Id, int S, int Step,
                                         bool Check_Contact_Bottom) {
    if (!silent(Phy, Check_Contact_Bottom))
        mag->sound->Play(step_Sound(Phy, Dressing_Id, S) + Step - 1, Phy.position.world);
}

void Hoof__Sound__Footstep(const Physics_Body& Phy, int Step) {
    if (silent(Phy, /*Check_Contact_Bottom=*/false)) return;
    mag->sound->Play(floor_Sound(Phy, _id.horse.side.trot, hooves, feet.grass._1) + Step - 1, Phy.position.world);
}

void Horse__Sound__Leg(const Physics_Body& Phy, int Step) {
    constexpr auto& leg = _Sound::_id.se.horse.leg;
    constexpr std::pair<int, int> scraped[] = {
        {feet.grass._1, leg.grass._1}, {feet.leaf._1, leg.leaf._1}, {feet.stone._1, leg.stone._1},
        {feet.beach._1, leg.beach._1}, {feet.sand._1, leg.sand._1}, {feet.snow._1, leg.snow._1},
        {feet.plank._1, leg.stone._1}, {feet.iron._1, leg.iron._1},
    };
    const int ground = floor_Sound(Phy, _id.horse.leg.loop, hooves, feet.leaf._1);
    for (const auto& [step, scrape] : scraped)
        if (step == ground) mag->sound->Play(scrape + (Step & 1), Phy.position.world);
}
