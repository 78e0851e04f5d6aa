/*
 * Picks how characters on the ground look and sound: the pose after a blow, the images of runs and
 * dashes by what is held, and the footsteps. For a footstep, the silence test comes first, then
 * the soles choose a table of sounds, the ground under the feet chooses an entry in it, and the
 * step number picks one of two neighbouring sounds. Hooves share the ground lookup but bring
 * tables of their own. Steps and timers belong to the callers and are passed in.
 */
#include "character/states/rules_ground.h"

#include "audio/sound_manager.h"
#include "blocks/items.h"
#include "character/dressing/body.h"
#include "character/figure/held/parts.h"
#include "character/figure/image.h"
#include "character/poses/ids.h"
#include "character/states/hooves.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

using Static = Character__State__Standard__Ground__Static;
using Dynamic = Character__State__Standard__Ground__Dynamic;

bool Static::Term__Idle__Droop(int Idle) {
    constexpr auto& droop = _Dressing::_body.idle.droop;
    return Idle == droop.standard || Idle == droop.close;
}

// One blow after the other throws the head to and fro.
int Static::To_Stun(int S) {
    constexpr auto& stun = _id.stun;
    // The second stunned pose counts as a start again, so blows alternate: idle.standard leads to
    // standard._1, then _2, then _1. Whoever carries something has a pair of his own and stays
    // within it.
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
        // Each layer lies one depth above the one before, so the order of the pieces decides what
        // covers what, and a hand uses up as many depths from its base as it has pieces.
        for (const Rig_Piece& layer : hand.pieces) layer.sprite.depth(depth++);
        hand.plus.piece.sprite.depth(depths.plus_Front);
    }
}

void Static::Pull__Radish__Effect(const Physics_Body& Phy) {
    const Vec2 at = still._squat._pull._radish.effect.position;
    for (const int side : {1, -1})
        mag->effect->_Set(Effect__Manager::_id.pull_Radish__Sweat, Physics__Manager::Position_Offset_(Phy, at, side),
                          side);
}

std::span<const int> Dynamic::Run__Images(int S, int Handheld_Id) {
    constexpr auto& run = pose.run;
    // The state is asked before the held item: someone in the carry state gets the carry images
    // even if Handheld_Id is an open umbrella.
    if (S == _id.run.carry) return run.carry;
    if (S == _id.run.throw_Charge) return run.throw_Charge;
    if (in(_id.run.blow_Bubble, S)) return run.blow_Bubble;
    if (Held_Item::Umberlla__Open(Handheld_Id)) return run.umberlla;
    if (Held_Item::Pumpkin_Lantern(Handheld_Id) || Held_Item::Oil_Lamp(Handheld_Id)) return run.lamp;
    return Held_Item::Gift_Box(Handheld_Id) ? std::span(run.gift_Box) : std::span(run.standard);
}

std::span<const int> Dynamic::Dash__Images(int S, int Step, int Handheld_Id) {
    constexpr auto& dash = pose.dash;
    constexpr auto& step = hand._action.step;
    if (S == _id.dash.carry || S == _id.dash_Slide.carry) return dash.carry;
    if (S == _id.dash.gun_Shoot.end || (S == _id.dash.gun_Shoot.action && Step == step.end)) return dash.gun_Shoot.end;
    // Between the start and the end of the shot the span is empty, so the pose set at the start
    // stays on. The end step was already answered above.
    if (S == _id.dash.gun_Shoot.action)
        return Step == step.start ? std::span(dash.gun_Shoot.action) : std::span<const int>();
    return Held_Item::Gift_Box(Handheld_Id) ? std::span(dash.gift_Box) : std::span(dash.standard);
}

void Dynamic::Run__Handheld(Player__Image& Image, const Outfit& Dressing_Id, int Step) {
    constexpr auto& run = _handheld.__state.common.run;
    // The item swings out to _5 and back, step 6 using _4 again and step 7 _3; step 8 has a place
    // of its own. Steps count from 1, and the list must match the eight steps of _run.
    constexpr int places[] = {run._1, run._2, run._3, run._4, run._5, run._4, run._3, run._8};
    if (Step < 1 || Step > std::ssize(places)) return;
    Character__Sprite__Handheld::Transform(Image, Dressing_Id, _handheld.__state.type.common, places[Step - 1]);
}

bool Dynamic::Term__Dash__Effect__Ground(const Physics_Body& Phy) {
    // Milder than silent(): plain contact with a liquid doesn't stop the effect, contact at the
    // middle's upper part does.
    return Phy.contact.bottom && !Physics__Liquid::Term__Contact__Middle__Upper(Phy) &&
           Term__Dash__Effect__Direction(Phy);
}

namespace {

constexpr auto& feet = _Sound::_id.se.footstep;
constexpr int untold = -1;

// What each ground sounds like under one kind of soles. Untold: they don't feel it, and what lies behind it is heard.
struct Steps {
    // These defaults suit ordinary soles, so a table names just what differs. `other` has no
    // default and has to be named in every table: left out, it would silently become 0 instead of
    // a footstep.
    int grass = feet.grass._1, leaf = feet.leaf._1, stone = untold, beach = feet.beach._1, snow = feet.snow._1,
        plank = untold, iron = feet.iron._1, pave = untold, other;

    int on(Ground ground) const {
        switch (ground) {
            case Ground::grass: return grass;
            case Ground::leaf: return leaf;
            case Ground::stone: return stone;
            case Ground::beach: return beach;
            case Ground::snow: return snow;
            case Ground::plank: return plank;
            case Ground::iron: return iron;
            case Ground::pave: return pave;
            default: return untold;
        }
    }
};
constexpr Steps children{.stone = feet.stone._1, .plank = feet.plank._1, .other = feet.children._1};
// Stone, plank and pave stay untold, so on them the geta are heard themselves, unless something
// behind has a sound.
constexpr Steps geta{.other = feet.geta._1};
constexpr Steps leather{
    .stone = feet.stone._1, .plank = feet.plank._1, .pave = feet.leather.pave._1, .other = feet.leather.linoleum._1};
constexpr Steps underground{.plank = feet.plank._1, .other = feet.leather.underground._1};
constexpr Steps hooves{.stone = feet.stone._1, .plank = feet.plank._1, .other = feet.grass._1};

// Searches the depths from 0 upwards for the first ground that these soles can tell. Geta on a
// plank with grass behind it sound like grass; with nothing behind it the search runs out and
// `other` is played.
int floor_Sound(const Physics_Body& Phy, const Steps& steps, bool slides = false) {
    const auto cells = Phy.tiles[Physics_Ids::_timeing.prev][Physics_Ids::tile.middle.bottom.lower].list;
    // A slide reads the map at its own tile and doesn't use the cells, so they may be empty then.
    // For the rest this return must come before cells[0].
    if (!slides && !cells.size()) return steps.other;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const int id = slides ? mag->tile->Origin_Id(Phy.slide.position.tile, d) : cells[0].id[d];
        // Ids of 0 or less name no item and must not reach Item_Of.
        if (id <= 0) continue;
        if (const int sound = steps.on(Item_Of(id).ground); sound != untold) return sound;
    }
    return steps.other;
}

int step_Sound(const Physics_Body& Phy, const Outfit& worn, int S) {
    using Wears = Dressing__Manager;
    const bool below = mag->tile->Under__Horizon(Phy.position.tile.y + 1);
    // The order matters: geta win over leather clothes, and being below the horizon changes the
    // sound for leather alone.
    const Steps& steps = Wears::Term__Foot__Footstep__Sound__Geta(worn)       ? geta
                         : !Wears::Term__Body__Footstep__Sound__Leather(worn) ? children
                         : below                                              ? underground
                                                                              : leather;
    return floor_Sound(Phy, steps, term.standard.ground.dynamic.Dash_Slide(S));
}

// Liquids silence the feet whatever the flag says; the flag merely adds the demand for ground
// contact.
bool silent(const Physics_Body& Phy, bool Check_Contact_Bottom) {
    return (Check_Contact_Bottom && !Phy.contact.bottom) || Physics__Liquid::Term__Contact(Phy) ||
           Physics__Liquid::Term__Contact__Middle__Upper(Phy);
}

}  // namespace

void Dynamic::Run__Sound__Footstep(const Physics_Body& Phy, const Outfit& Dressing_Id, int S, int& Step, float& Timer,
                                   float Time_, bool Check_Contact_Bottom) {
    // The silence test stands first so that Step and Timer halt in the air or in liquid and go on
    // from there afterwards.
    if (!silent(Phy, Check_Contact_Bottom) && Timers::Term_Timer_Step_Loop(Step, 1, 2, Timer, Time_, true))
        Run__Sound__Footstep__Play(Phy, Dressing_Id, S, Step, Check_Contact_Bottom);
}

void Dynamic::Run__Sound__Footstep__Play(const Physics_Body& Phy, const Outfit& Dressing_Id, int S, int Step,
                                         bool Check_Contact_Bottom) {
    // Asked again because this function can also be called directly. Step 1 plays the table's
    // sound and step 2 the id after it, so the two sounds of a ground need consecutive ids.
    if (!silent(Phy, Check_Contact_Bottom))
        mag->sound->Play(step_Sound(Phy, Dressing_Id, S) + Step - 1, Phy.position.world);
}

void Hoof__Sound__Footstep(const Physics_Body& Phy, int Step) {
    // Ground contact isn't required: without cells under the feet the hooves' `other` is heard,
    // which is the grass sound.
    if (!silent(Phy, /*Check_Contact_Bottom=*/false))
        mag->sound->Play(floor_Sound(Phy, hooves) + Step - 1, Phy.position.world);
}

void Horse__Sound__Leg(const Physics_Body& Phy, int Step) {
    constexpr auto& leg = _Sound::_id.se.horse.leg;
    // Planks borrow the sound of stone. Pave is left untold, so what lies behind it is heard, or
    // else leaf.
    constexpr Steps scraped{.grass = leg.grass._1,
                            .leaf = leg.leaf._1,
                            .stone = leg.stone._1,
                            .beach = leg.beach._1,
                            .snow = leg.snow._1,
                            .plank = leg.stone._1,
                            .iron = leg.iron._1,
                            .other = leg.leaf._1};
    // The lowest bit lets any step number serve: 3 plays the second sound, 4 the first. There is
    // no silence test here, so the caller decides when the leg is heard.
    mag->sound->Play(floor_Sound(Phy, scraped) + (Step & 1), Phy.position.world);
}
