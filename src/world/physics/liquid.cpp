/*
 * Finds which liquids a body touches, slows it accordingly and tells when it enters or leaves one.
 * Check stores contacts by kind and timing. Contact gathers those of prev into contact.interacts,
 * which Speed__Offset needs before it scales speed.add. The questions about entering and leaving
 * compare prev with new_, so they need a Check at both timings.
 */
#include "world/grid/term.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

using Liquid = Physics__Liquid;
static constexpr int prev = Physics_Ids::_timeing.prev, new_ = Physics_Ids::_timeing.new_;
static constexpr auto& row = Physics_Ids::tile;
static constexpr auto& type = Physics_Ids::_interact.liquid.type;
static constexpr auto& flag = _Tile::interact.liquid;
using Contacts = Physics_Body::Interact::Liquid::Contacts;

// Of the cells that the body is really in: on a line it only rests against those beyond.
void Liquid::Check(Physics& Phy, int Timing) {
    const Physics_Around& around = Phy.tiles[Timing];
    const auto& remain = Phy.margin[Timing].remain;
    // Each is 1 if that edge lies on a line; the side columns then drop their lowest or highest
    // cell.
    const int first = remain.bottom == 0, beyond = remain.top == 0;
    const auto find = [&](bool Contacts::*Side, int Row, bool Is, int From = 0, int Without = 0) {
        std::uint8_t found = 0;
        // Without any liquid around, the search is skipped but the flags are still written, so old
        // contacts do not linger.
        if (Is && around.traits & Physics__Detect::liquid) {
            const auto cells = around[Row].list;
            for (int i = From; i < cells.size() - Without; ++i) found |= cells[i].traits;
        }
        // Indexed by type, so the order must match it. Found 5, water and lava, sets all, water
        // and lava but not waterfall.
        constexpr std::uint8_t masks[] = {Physics__Detect::liquid, Physics__Detect::water, Physics__Detect::waterfall,
                                          Physics__Detect::lava};
        for (int kind = type.all; kind < type.number; ++kind)
            Phy.interact.liquid[kind].contacts[Timing].*Side = found & masks[kind];
    };
    find(&Contacts::top, row.top, !beyond);
    find(&Contacts::bottom, row.bottom.lower, !first);
    find(&Contacts::left, row.left, true, first, beyond);
    find(&Contacts::right, row.right, true, first, beyond);
    find(&Contacts::middle_Upper, row.middle.bottom.upper, true);
}

void Liquid::Contact(Physics& Phy) {
    // All three flags are overwritten, including the wetness that Clear_Prev kept.
    const auto touches = [&](int kind) {
        const Contacts& at = Phy.interact.liquid[kind].contacts[prev];
        return at.top || at.bottom || at.left || at.right || at.middle_Upper;
    };
    Phy.contact.interacts[flag.water] = touches(type.water);
    Phy.contact.interacts[flag.waterfall] = touches(type.waterfall);
    Phy.contact.interacts[flag.lava] = touches(type.lava);
}

void Liquid::Speed__Offset(Physics& Phy) {
    constexpr auto& ratio = Physics_Ids::_interact.liquid.speed_Ratio;
    Vec2& add = Phy.speed.add;
    // Water or lava goes before a waterfall when a body touches both. A waterfall alone leaves x
    // as it is and has a ratio of its own for y when the body is not rising.
    if (Phy.contact.interacts[flag.water] || Phy.contact.interacts[flag.lava]) {
        add.x *= ratio.x;
        add.y *= ratio.y;
    } else if (Phy.contact.interacts[flag.waterfall]) add.y *= add.y > 0 ? ratio.y : ratio.fall.y_Down;
}

// Standing liquids are on the layer of water, falling ones there too or on that of a waterfall's sides.
static int layer(int Kind) { return _Tile.tiles[Kind].depth; }
static int id(const Liquid::Physics& Phy, int Timing, int Kind) {
    return Phy.tiles[Timing][row.middle.bottom.lower].list[0].id[layer(Kind)];
}
static constexpr auto& water = _Tile::id.nature.element.water.blue_A;

// Both layers are asked for a waterfall before lava is considered. Water is the answer when
// nothing else fits, even for a cell without liquid, so Term__In and Term__Out test the contacts
// first.
int Liquid::Type(const Physics& Phy, int Timing) {
    const int back = id(Phy, Timing, water.standard), middle = id(Phy, Timing, water.waterfall.left);
    if (Tile__Term::Interact__Waterfall(back) || Tile__Term::Interact__Waterfall(middle)) return type.waterfall;
    return Tile__Term::Interact__Lava(back) ? type.lava : type.water;
}

bool Liquid::Term__Contact(const Physics& Phy) {
    return Phy.contact.interacts[flag.water] || Phy.contact.interacts[flag.waterfall] ||
           Phy.contact.interacts[flag.lava];
}
bool Liquid::Term__Contact__Standard(const Physics& Phy) {
    // Touching a waterfall as well makes this false, even in water.
    return Term__Contact(Phy) && !Phy.contact.interacts[flag.waterfall];
}

static const Contacts& any(const Liquid::Physics& Phy, int Timing) {
    return Phy.interact.liquid[type.all].contacts[Timing];
}

bool Liquid::Term__Contact__Middle__Upper(const Physics& Phy) { return any(Phy, new_).middle_Upper; }
bool Liquid::Term__Contact__Water__Middle__Lower(const Physics& Phy, int Timing) {
    return Tile__Term::Interact__Water(id(Phy, Timing, water.standard));
}

std::optional<int> Liquid::Term__In(const Physics& Phy) {
    const Contacts& now = any(Phy, new_);
    // The feet must be newly in and the head still out. A body that is wholly under after one step
    // gives no answer.
    if (Phy.speed.add.y > 0 || any(Phy, prev).bottom || now.top || !now.bottom) return {};
    return Type(Phy, new_);
}
std::optional<int> Liquid::Term__Out(const Physics& Phy) {
    const Contacts& now = any(Phy, new_);
    // The liquid is gone from around the body by now, so its type is read from the cells of prev.
    if (Phy.speed.add.y <= 0 || !any(Phy, prev).bottom || now.top || now.bottom || now.middle_Upper) return {};
    return Type(Phy, prev);
}

// Speed is counted towards the side, which is why left and bottom pass it negated: add.x of -2 is
// 2 to the left.
static bool leaves(const Liquid::Physics& Phy, bool Contacts::*Side, float Speed) {
    return Speed > 0 && any(Phy, prev).*Side && !(any(Phy, new_).*Side);
}
bool Liquid::Term__Leave__Left(const Physics& Phy) { return leaves(Phy, &Contacts::left, -Phy.speed.add.x); }
bool Liquid::Term__Leave__Right(const Physics& Phy) { return leaves(Phy, &Contacts::right, Phy.speed.add.x); }
bool Liquid::Term__Leave__Top(const Physics& Phy) { return leaves(Phy, &Contacts::top, Phy.speed.add.y); }
bool Liquid::Term__Leave__Bottom(const Physics& Phy) { return leaves(Phy, &Contacts::bottom, -Phy.speed.add.y); }
