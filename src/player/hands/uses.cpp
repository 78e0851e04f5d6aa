// What he does with what he holds, or with the gesture of an empty hand, by the action key and by a tap: a list for who
// stands, one for who squats and one for who is in the air. use.h says what their columns mean.
#include "character/states/rules_hand.h"
#include "player/could.h"
#include "player/hands/pick.h"
#include "player/hands/posture.h"
#include "player/hands/use.h"
#include "player/items/items.h"
#include "world/edit/door.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

namespace {

using World = Physics__Manager;
constexpr auto& hands = Player__Part::hands;
constexpr auto& guide = _Guide.id.handheld;
constexpr auto& reach = hand._action.position.toggle;
using enum Hand_Use::Tap;

// ---- what must be there

bool taker(const Ask& ask) {
    // The place where the taker is looked for differs between standing and kneeling, and ask.face
    // puts it ahead of him or behind.
    const Vec2 at = ask.at == Posture::squat ? Item_Use::gift_Kneel : Item_Use::gift;
    return With_Item::Term__Handheld__Give__Guest(World::Position_Offset(phy(), at, ask.face));
}
bool umbrella(const Ask& ask) {
    // The product is the side in the world: facing 1 with a tap behind him, -1, gives -1.
    return With_Item::Term__Umberlla__Together__Join(ask.to(Item_Use::join), ask.face * phy().direction);
}
bool companion(const Ask& ask) { return With_Item::Term__Handheld__Umberlla__Shelter(ask.to(Item_Use::shelter)); }
bool food(const Ask& ask) { return Meal::Term__Food(ask.at, ask.face); }
bool glass(const Ask& ask) { return Meal::Term__Clink(ask.at); }
bool lips(const Ask& ask) {
    const Vec2 at = World::Position_Offset(phy(), postures[ask.at].kiss.reach, ask.face);
    return Could::Kiss(at) || Kiss::Term__Tile(at);
}

// ---- what else the key asks

bool never() { return false; }
bool switch_Ahead() { return By_Hand::Term__Tile__Toggle__Action__Start(reach.standard); }
// With a bin for the tissue or a switch ahead, the rows for sneezing, shooting and kissing do not
// fit the key. If no later row fits either, By_Hand::Try_To__Action__Ground ends in Reach.
bool free_Ahead() { return !Could::Bin_Tissue() && !switch_Ahead(); }
bool poses() { return Gesture::Term__Pose(Posture::stand); }

// ---- what is done

void Reach() { Act::Action__Standard(); }
// Try_Use has already worked the switch by now, so the gesture must not interact a second time.
void Show_Hand() { Act::Action__Standard({.interact = false}); }
void Share_Umbrella() {
    Daily::Umberlla__Together__Interact();
    Daily::Umberlla__Together__Standard();
}
void Give(Place_ At, Asked_By How) {
    // Read before the giving starts, while the item is still the one in his hand. A gift box has
    // one hint for both postures, a flower has one for each.
    const bool kneels = At == Posture::squat, flower = Held_Item::Flower__Give(ply().Handheld__Id());
    if (kneels) Squat::Kneel_Give__Ready();
    else Player__State__Standard__Action__Handheld::Give__Ready();
    if (!flower) Hint(guide.gift_Box.give.action, How);
    else Hint(kneels ? guide.flower.give.squat : guide.flower.give.action, How);
}
// A doll has a hint of its own.
void Kiss_(Place_ At, Asked_By How) {
    const Vec2 reached = postures[At].kiss.reach;
    // Measured straight ahead without ask.face, because after a tap Try_Use has already turned
    // him.
    const bool guest = Could::Kiss(World::Position_Offset(phy(), reached));
    Kiss::Try_Choose(At);
    // Without a guest in reach, Start is passed by_Touch whatever How was, and the deed is counted
    // below for what is in front of him, if the key asked.
    Kiss::Start(At, guest ? How : by_Touch);
    if (!guest && !How.touch) Player__Guide::Count(Deed::kiss, On_Ground::Front_Id(reached));
}
void Blow_Forward() { Kiss::Air(Posture::stand_Front); }

// ---- the rows

// clang-format off
constexpr Hand_Use bare_Handed[] = {
    {.key = Could::Take_Gift, .does = Reach},
    {.key = Chain::Term__Join, .does = Chain::Join__Interact, .hint = guide.empty.join.hand_In_Hand},
    {.there = umbrella, .tap = anywhere, .does = Share_Umbrella, .hint = guide.empty.join.umberlla__Together},
};

// The order decides, since several rows may fit at once. The glass row stands before the plain
// drink, which would otherwise take every press with a drink in hand. The rows for a tapped switch
// stand before the shot and the kiss, whose taps reach further. Giving comes first, so a taker
// nearby wins over what the thing does by itself.
constexpr Hand_Use standing[] = {
    {.with = hands.give.stand, .there = taker, .tap = anywhere, .does = Give},
    {.with = hands.smell_Flower, .does = Breath::Smell},
    {.with = hands.torch, .does = Item_Use::Torch},
    {.with = hands.radish, .does = Item_Use::Radish__Feed__Start, .hint = guide.radish.feed.action},
    {.with = hands.eat.hot_Cross_Bun, .does = Item_Use::Eat__Start},
    {.with = hands.tissue, .key = free_Ahead, .tap = on_Him, .does = Breath::Sneeze},
    {.with = hands.umberlla.open, .there = companion, .tap = anywhere, .does = Daily::Umberlla__Shelter,
     .hint = guide.umberlla.open.shelter},
    {.with = hands.shoe.slipper, .does = Item_Use::Shoe__Hit},
    {.with = hands.broom, .tap = on_Him, .does = Daily::Broom_Sweep__Action, .hint = guide.broom.action},
    {.with = hands.watering, .does = Item_Use::Watering},
    {.with = hands.tv_Remote, .does = Item_Use::Tv_Remote__Start},
    {.with = hands.lamp, .does = Item_Use::Lamp},
    {.with = hands.plunger, .does = Item_Use::Plunger},
    {.with = hands.blow_Bubble, .does = Breath::Bubbles__Ready},
    {.with = hands.whistle, .does = Breath::Whistle},
    {.with = hands.trumpet, .tap = on_Him, .does = Tool::Trumpet__Start},
    {.with = hands.slash, .tap = in_Reach, .does = Weapon::Slash},
    {.with = hands.gun_Shoot, .key = never, .tap = on_Switch, .does = Show_Hand},  // instead of a shot
    {.with = hands.gun_Shoot, .key = free_Ahead, .tap = aside, .does = Weapon::Shoot},
    {.with = hands.kendama, .does = Item_Use::Kendama, .hint = guide.kendama.action},
    {.with = hands.japanese_Reign_Title, .does = Gesture::Board},

    {.there = food, .tap = on_Food, .does = Meal::Eat, .hint = _Guide.id.tile.food.eat},
    {.with = hands.drink, .there = glass, .does = Meal::Clink__Ready},
    {.with = hands.drink, .does = Meal::Drink__Ready},

    {.with = hands.greet, .does = Gesture::Greet},
    {.with = hands.hand_In_Hand, .does = Chain::Greet},
    {.with = hands.kiss, .key = never, .tap = on_Switch, .does = Show_Hand},  // instead of a kiss
    {.there = lips, .key = free_Ahead, .tap = anywhere, .does = Kiss_},
    {.key = Kiss::Term__Air__Side, .does = Kiss::Air, .hint = guide.empty.air_Kiss.action},
    {.key = Kiss::Term__Air__Front, .does = Blow_Forward, .hint = guide.empty.air_Kiss.action},
    {.with = hands.slap, .does = Raise_Hand},
    {.with = hands.clapping, .tap = on_Him, .does = Gesture::Clap},
    {.with = hands.rock_Paper_Scissors, .does = Gesture::Rock_Paper_Scissors},
    {.key = poses, .does = Gesture::Pose},
    {.with = hands.fart, .does = Gesture::Fart},
};

// Giving, sneezing and the last row answer to a tap as well; the slap and rock_Paper_Scissors need
// the key. What fits nothing here is left to Action_Key or Try_Touch, which go on to put down,
// exchange or interact.
constexpr Hand_Use squatting[] = {
    {.with = hands.give.squat, .there = taker, .tap = anywhere, .does = Give},
    {.with = hands.tissue, .tap = on_Him, .does = Breath::Sneeze},
    {.with = hands.slap, .does = Raise_Hand},
    {.with = hands.rock_Paper_Scissors, .does = Gesture::Rock_Paper_Scissors},
    {.with = hands.fart, .tap = on_Him, .does = Gesture::Fart},
};

constexpr Hand_Use bare_In_The_Air[] = {{.key = Chain::Term__Join, .does = Chain::Join__Interact}};
// The umbrella has no place for a tap, so floating takes the key. When no row fits the key,
// Jump::Action follows.
constexpr Hand_Use in_The_Air[] = {
    {.with = hands.broom, .tap = on_Him, .does = Player__State__Standard__Air__Broom_Fly::_Start},
    {.with = hands.umberlla.open, .does = Air::Umberlla__Float},
    {.with = hands.slash, .tap = in_Reach, .does = Weapon::Slash},
    {.with = hands.gun_Shoot, .tap = aside, .does = Weapon::Shoot},
};
// clang-format on

}  // namespace

// ---- standing

bool By_Hand::Try_To__Action__Ground() {
    if (!keys().action.start) return false;
    const Ask ahead(Posture::stand);
    // An empty hand first tries to take a gift, join somebody or pick something up; gestures come
    // after that.
    if (ply().Term__Handheld__Empty() && (Try_Use(bare_Handed, ahead) || Pick::Try_Objects__Up())) return true;
    // A door ahead skips the rows, so the key reaches for the door whatever he holds.
    if (!Term__Tile__Door(reach.standard) && Try_Use(standing, ahead)) return true;
    if (act.Slap__Bear(ply().state)) return false;  // who has just been slapped reaches for nothing
    Reach();
    return true;
}

bool On_Ground::Try_Touch__Action__Standard(const Touched& Touch) {
    const Ask ask(Posture::stand, Touch);
    const Vec2 front = ask.to(reach.standard);
    if (ply().Term__Handheld__Empty() &&
        (Try_Use(bare_Handed, ask) || Pick::Try_Objects__Up(by_Touch) || Try_Touch__Pick__Handheld__Up(Touch.world)))
        return true;
    const bool door = Term__Door(Touch, front);
    if (!door && Try_Use(standing, ask)) return true;
    // Without a door, the thing in hand is exchanged with what is in front, or else that is
    // interacted with. If neither works, false is returned and he has not been turned.
    if (!door && !Shared::Try_Handheld__Exchange(front)) {
        if (Term__Touch__Tool(Touch) || !Shared::Try_Interact(front)) return false;
    }
    // Comes after the tests, because front is reckoned from the way he faced when the tap came.
    ask.Turn();
    // Without a door the exchange or interaction is already done, so the gesture itself interacts
    // only for a door.
    Act::Action__Standard({.interact = door});
    return true;
}

// ---- squatting

void Squatting::Action_Key() {
    // Pulling a plant comes last, so whatever lies there to be picked up goes first.
    if (ply().Term__Handheld__Empty() &&
        (Held::Try_Handheld__Up() || Pick::Try_Objects__Up() || Squat::Try_Pull__Radish()))
        return;
    if (!By_Hand::Term__Tile__Door(reach.squat) && Try_Use(squatting, Ask(Posture::squat))) return;
    // With no row to use he puts down what he holds, and if that fails makes the plain gesture.
    if (!Held::Try_Handheld__Down()) Squat::Action();
}

bool Squatting::Try_Touch(const Keys::Touched& Touch) {
    const Ask ask(Posture::squat, Touch);
    const Vec2 front = ask.to(reach.squat);
    const bool door = On_Ground::Term__Door(Touch, front);
    // Unlike the tap while standing, a door here also keeps him from picking things up.
    if (!door && ply().Term__Handheld__Empty() &&
        (On_Ground::Try_Touch__Pick__Handheld__Up(Touch.world) || Pick::Try_Objects__Up(by_Touch)))
        return true;
    if (!door && Try_Use(squatting, ask)) return true;
    if (!door && !Shared::Try_Handheld__Exchange(front)) {
        if (Keys::Try_Touch__UI_Gameplay__Look(On_Ground::Term__Touch__Player_Position(), Touch.tile_World))
            return true;
        if (!Shared::Try_Interact(front)) return false;
    }
    ask.Turn();
    Squat::Action({.interact = door});
    return true;
}

// ---- in the air

bool By_Hand::Try_To__Action__Air() {
    if (!keys().action.start) return false;
    // Takes the real place, as he may be jumping or flying; the standing list can name its posture
    // outright.
    const Ask ahead(here().place());
    if (ply().Term__Handheld__Empty() &&
        (Try_Use(bare_In_The_Air, ahead) || Pick::Try_Objects__Up({}, {.keep_Speed_X = true})))
        return true;
    // Jump::Action serves both a door ahead and a press that no row takes, so a press in the air
    // is used up here in any case.
    if (Term__Tile__Door(reach.standard) || !Try_Use(in_The_Air, ahead)) Jump::Action();
    return true;
}

bool In_Air::Try_Touch(const Keys::Touched& Touch) {
    const Ask ask(here().place(), Touch);
    const Vec2 front = ask.to(reach.standard);
    if (ply().Term__Handheld__Empty() && Pick::Try_Objects__Up(by_Touch, {.keep_Speed_X = true})) return true;
    const bool door = On_Ground::Term__Door(Touch, front);
    if (!door && Try_Use(in_The_Air, ask)) return true;
    // No exchange is tried in the air: without a door, something in front must take the
    // interaction, or the tap is refused.
    if (!door && !Shared::Try_Interact(front)) return false;
    ask.Turn();
    Jump::Action({.interact = door});
    return true;
}

// ---- asked by hints

bool Could::Use_Held() {
    // False as well for a tissue or a gun with a switch ahead, where free_Ahead makes the key skip
    // the sneeze or the shot.
    return !By_Hand::Term__Tile__Door(reach.standard) &&
           !((offers(hands.tissue) || offers(hands.gun_Shoot)) && switch_Ahead());
}

bool Could::Push() {
    const int held = ply().Handheld__Id();
    const bool empty = Held_Item::Empty(held);
    const Ask ahead(Posture::stand);
    if (Held_Item::Standard(held) || Held_Item::Kiss(held) || By_Hand::Term__Tile__Door(reach.standard)) return true;
    if ((empty || offers(hands.drink)) && food(ahead)) return true;  // it is eaten first
    // What begins by itself are gestures of the empty hand.
    return !empty && std::ranges::none_of(standing, [&](const Hand_Use& use) { return !use.there && use.fits(ahead); });
}

// ---- what is ahead

bool By_Hand::Term__Tile__Door(Vec2 Pos) {
    const Spot cell = World::Position_Offset_Tile(phy(), Pos);
    // One door in any of the layers below _Tile::depth.collider is enough.
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (Tile_Door::Term(mag->tile->Origin_Id(cell, d))) return true;
    return false;
}

bool By_Hand::Term__Tile__Toggle__Action__Start(Vec2 Pos) {
    const Spot at = World::Position_Offset_Tile(phy(), Pos);
    // The row y does not change in the loop, so outside the map the loop does not run at all: no
    // tile is looked up and the answer is false.
    for (int d = 0; d < _Tile::depth.collider && mag->tile->Inside__Y(at.y); ++d)
        if (_Tile.tiles[mag->tile->Origin_Id(at, d)].toggle.action.start) return true;
    return false;
}
