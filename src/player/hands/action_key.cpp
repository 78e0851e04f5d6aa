// What the action key means, by what the player holds and what is before him. The first that fits is done.
#include "character/states/rules_hand.h"
#include "player/could.h"
#include "player/hands/posture.h"
#include "player/items/items.h"
#include "progress/explore_manager.h"
#include "world/edit/door.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

namespace {

using World = Physics__Manager;
constexpr auto& hands = Player__Part::hands;
constexpr auto& guide = _Guide.id.handheld;
constexpr Vec2 front = hand._action.position.toggle.standard;
constexpr Place_ standing = Posture::stand;

// Who holds this kind of thing does that.
template <int Action, auto Do, int Guide = -1>
constexpr Key_Use With{holding<Action>, [] {
                           // An action that can be called without an argument is called so; one
                           // that asks for a posture gets the standing one.
                           if constexpr (requires { Do(); }) Do();
                           else Do(standing);
                           Hint(Guide);
                       }};

bool Term__Switch() { return By_Hand::Term__Tile__Toggle__Action__Start(front); }

// ---- with empty hands

bool Take() {
    if (!Held_Item::Handheld_Get__Guest(ply().Handheld__Id()) || !Shared::Try_Handheld_Get__Guest(front)) return false;
    // The key is spent on taking, so the hand goes out without pushing or switching what is ahead.
    Act::Action__Standard({.interact = false});
    return true;
}
// Join__Interact looks for the greeter again by the same search, so Term__Join can stay a bare
// test.
bool Join() {
    if (!Chain::Term__Join()) return false;
    Chain::Join__Interact();
    Hint(guide.empty.join.hand_In_Hand);
    return true;
}
bool Share_Umbrella() {
    if (!With_Item::Try_Umberlla__Together__Join(Item_Use::join, phy().direction)) return false;
    Daily::Umberlla__Together__Interact();
    Daily::Umberlla__Together__Standard();
    Hint(guide.empty.join.umberlla__Together);
    return true;
}

// ---- with anything

bool Give() {
    if (!With_Item::Term__Handheld__Give(Item_Use::gift)) return false;
    Player__State__Standard__Action__Handheld::Give__Ready();
    Hint(Held_Item::Flower__Give(ply().Handheld__Id()) ? guide.flower.give.action : guide.gift_Box.give.action);
    return true;
}
// Before a bin the tissue is thrown away, and a switch is switched.
bool Try_Clear() { return !Shared::Try_Handheld_Drop__Tile(front, {.is_Action = false}) && !Term__Switch(); }
void Sneeze() { Breath::Sneeze(standing); }
bool Shelter() {
    if (!With_Item::Term__Handheld__Umberlla__Shelter(Item_Use::shelter)) return false;
    Daily::Umberlla__Shelter();
    Hint(guide.umberlla.open.shelter);
    return true;
}
void Slash() { Weapon::Slash(standing); }
void Shoot() { Weapon::Shoot(standing); }
bool Term__Food() { return Meal::Term__Food(standing); }
// Could::Push compares with this very function to tell eating from the other uses, so the table
// must go on naming it.
void Eat() {
    Meal::Eat(standing);
    Hint(_Guide.id.tile.food.eat);
}
void Drink() {
    if (Meal::Term__Clink(standing)) Meal::Clink__Ready(standing);
    else Meal::Drink__Ready(standing);
}
// Tries a guest first, then a tile, and starts nothing before it returns false, so the table can
// go on to Blow_Kiss. A switch ahead ends it at once, even with a guest within reach.
bool Kiss_() {
    const Vec2 reach = postures[standing].kiss.reach, at = World::Position_Offset(phy(), reach);
    if (Term__Switch()) return false;
    if (Kiss::Term__Guest(at)) {
        Kiss::Start(standing);
        return true;
    }
    if (!Kiss::Term__Tile(at)) return false;
    const int id = On_Ground::Front_Id(reach);
    Begin(standing, _id.kiss.ready);
    Player__Guide::Count(Deed::kiss, id);
    mag->explore->Kiss__Tile(id);
    return true;
}
// The two tests lead to different postures; if neither holds, false leaves the key to the entries
// below.
bool Blow_Kiss() {
    if (Kiss::Term__Air__Side()) Kiss::Air(standing);
    else if (Kiss::Term__Air__Front()) Kiss::Air(Posture::stand_Front);
    else return false;
    Hint(guide.empty.air_Kiss.action);
    return true;
}
void Slap_() { Slap::Exert__Ready(standing); }
void Clap() { Gesture::Clap(standing); }
bool Pose() { return Gesture::Try_Pose(standing); }

// These are tried before the door is looked at, so an offered hand is taken even in front of one.
constexpr Key_Use bare_Handed[] = {Take, Join, Share_Umbrella, Pick::Try_Objects__Up};
// The order decides when several fit. An entry of one function tests and acts by itself, and its
// false passes the key on; the others have their tests first and the action last. Tissue and gun
// ask Try_Clear as well: before a bin or a switch they are passed over, and the key goes on down
// the table.
constexpr Key_Use after_Doors[] = {
    Give,
    With<hands.smell_Flower, Breath::Smell>,
    With<hands.torch, Item_Use::Torch>,
    With<hands.radish, Item_Use::Radish__Feed__Start, guide.radish.feed.action>,
    With<hands.eat.hot_Cross_Bun, Item_Use::Eat__Start>,
    {holding<hands.tissue>, Try_Clear, Sneeze},
    Shelter,
    With<hands.shoe.slipper, Item_Use::Shoe__Hit>,
    With<hands.broom, Daily::Broom_Sweep__Action, guide.broom.action>,
    With<hands.watering, Item_Use::Watering>,
    With<hands.tv_Remote, Item_Use::Tv_Remote__Start>,
    With<hands.lamp, Item_Use::Lamp>,
    With<hands.plunger, Item_Use::Plunger>,
    With<hands.blow_Bubble, Breath::Bubbles__Ready>,
    With<hands.whistle, Breath::Whistle>,
    With<hands.trumpet, Tool::Trumpet__Start>,
    With<hands.slash, Slash>,
    {holding<hands.gun_Shoot>, Try_Clear, Shoot},
    With<hands.kendama, Item_Use::Kendama, guide.kendama.action>,
    With<hands.japanese_Reign_Title, Gesture::Board>,
    {Term__Food, Eat},
    With<hands.drink, Drink>,
    Gesture::Try_Greet,
    With<hands.hand_In_Hand, Chain::Greet>,
    Kiss_,
    Blow_Kiss,
    With<hands.slap, Slap_>,
    With<hands.clapping, Clap>,
    With<hands.rock_Paper_Scissors, Gesture::Rock_Paper_Scissors>,
    Pose,
    With<hands.fart, Gesture::Fart>,
};

}  // namespace

// Follows the table: a door keeps the key from all of after_Doors, a switch only from tissue and
// gun, which ask Try_Clear.
bool Could::Use_Held() {
    return !By_Hand::Term__Tile__Door(front) && !((offers(hands.tissue) || offers(hands.gun_Shoot)) && Term__Switch());
}
bool Could::Push() {
    const int held = ply().Handheld__Id();
    if (Held_Item::Standard(held) || Held_Item::Kiss(held) || By_Hand::Term__Tile__Door(front)) return true;
    // Runs the tests but not the actions. Entries without a does are skipped, since calling them
    // would already act.
    const auto fits = [](const Key_Use& use) { return use.does && use.called() && (!use.fits || use.fits()); };
    // If a broom's entry is the first to fit, the answer is no; if it is the one for food, yes. If
    // none fits, it is yes unless the hand is empty.
    const auto first = std::ranges::find_if(after_Doors, fits);
    // What begins by itself are gestures of the empty hand.
    return first == std::end(after_Doors) ? !Held_Item::Empty(held) : first->does == Eat;
}

// Who has just been slapped reaches for nothing.
bool By_Hand::Try_To__Action__Ground() {
    if (!keys().action.start) return false;
    // If nothing fits here, the empty hand still goes through the second table. At a door that one
    // is skipped, and the plain reach below gets the key.
    if (ply().Term__Handheld__Empty() && use_First(bare_Handed)) return true;
    if (!Term__Tile__Door(front) && use_First(after_Doors)) return true;
    if (act.Slap__Bear(ply().state)) return false;
    Act::Action__Standard();
    return true;
}

bool By_Hand::Try_To__Action__Air() {
    if (!keys().action.start) return false;
    const bool empty = ply().Term__Handheld__Empty();
    // The door is asked before the held things, so with a broom at a door he reaches out and
    // doesn't take off on it.
    if (empty && Chain::Term__Join()) Chain::Join__Interact();
    else if (empty && Term__Pick__Objects__Up()) Pick::Objects__Up({.keep_Speed_X = true});
    else if (Term__Tile__Door(front)) Jump::Action();
    else if (offers(hands.broom)) Player__State__Standard__Air__Broom_Fly::_Start();
    else if (offers(hands.umberlla.open)) Air::Umberlla__Float();
    else if (offers(hands.slash)) Weapon::Slash(here().place());
    else if (offers(hands.gun_Shoot)) Weapon::Shoot(here().place());
    else Jump::Action();
    // Each branch above acts, so a fresh press is used up in any case.
    return true;
}

bool By_Hand::Term__Action__Up() { return On_Spot::Term__Look_Up_() && keys().action.start; }

bool By_Hand::Term__Tile__Door(Vec2 Pos) {
    const Spot cell = World::Position_Offset_Tile(phy(), Pos);
    // One door at any depth below the collider limit is enough.
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (Tile_Door::Term(mag->tile->Origin_Id(cell, d))) return true;
    return false;
}

bool By_Hand::Term__Tile__Toggle__Action__Start(Vec2 Pos) {
    const Spot at = World::Position_Offset_Tile(phy(), Pos);
    // Above or below the grid the loop doesn't start and the answer is false, so no tile is looked
    // up for a row that isn't there.
    for (int d = 0; d < _Tile::depth.collider && mag->tile->Inside__Y(at.y); ++d)
        if (_Tile.tiles[mag->tile->Origin_Id(at, d)].toggle.action.start) return true;
    return false;
}
