/*
 * Finds the first row in a list of Hand_Use that fits an Ask and carries it out. Try_Use goes down
 * the rows, and for the one it picks it works a tapped switch, turns him, does the deed and counts
 * the hint, in that order. If no row fits, it returns false and does none of this.
 */
#include "player/hands/use.h"

#include "character/states/rules_hand.h"
#include "player/hands/posture.h"
#include "world/physics/manager.h"

static constexpr Vec2 front = hand._action.position.toggle.standard;

void Doing::operator()(Place_ At, Asked_By How) const {
    if (plain) plain();
    else if (placed) placed(At);
    else counted(At, How);
}

static bool tapped(Hand_Use::Tap Where, const Ask& ask) {
    const Keys::Touched& tap = *ask.tap;
    const auto on = [&](Vec2 Place) {
        return tap.tile_World == Physics__Manager::Position_Offset_Tile(phy(), Place, ask.face);
    };
    // A row that names no place for a tap falls to the default and so answers to the key alone.
    switch (Where) {
        case Hand_Use::on_Him: return Keys::Term__Touch__Player(tap.world);
        case Hand_Use::anywhere: return true;
        case Hand_Use::aside: return Keys::Term__Touch__Side(tap);
        case Hand_Use::in_Reach: return Keys::Term__Slash__Near(tap.world, ask.face);
        case Hand_Use::on_Food: return on(postures[ask.at].eat.food);
        case Hand_Use::on_Switch:
            return on(front) && !On_Ground::Term__Touch__Tool(tap) &&
                   By_Hand::Term__Tile__Toggle__Action__Start(ask.to(front));
        default: return false;
    }
}

bool Hand_Use::fits(const Ask& ask) const {
    if (with >= 0 && !offers(with)) return false;
    // A tap ignores `key` and the key ignores `tap`, but `there` holds for both. A null `key` or
    // `there` counts as fulfilled.
    return (ask.tap ? tapped(tap, ask) : !key || key()) && (!there || there(ask));
}

bool Try_Use(std::span<const Hand_Use> Uses, const Ask& ask) {
    const auto use = std::ranges::find_if(Uses, [&](const Hand_Use& one) { return one.fits(ask); });
    if (use == Uses.end()) return false;
    const Asked_By how{.touch = ask.tap != nullptr};
    if (how.touch && use->tap == Hand_Use::on_Switch) Shared::Toogle__Start(ask.to(front));
    if (how.touch && use->tap != Hand_Use::on_Him) ask.Turn();
    use->does(ask.at, how);
    Hint(use->hint, how);
    return true;
}
