#include <ranges>

#include "player/could.h"
#include "player/part.h"
#include "progress/hints/counters.h"
#include "progress/hints/hint.h"

// Which hint is shown, and which one a deed counts. Both read the same rows.

namespace Hints {

namespace {

using Counters = Hint_Counters;
constexpr const std::span<const Hint>* lists[] = {&of_Others, &of_Held, &of_Things, &of_Tiles};

const Hint& Row_Of(int Id) {
    static const auto rows = [] {
        std::array<const Hint*, _Guide.number> by_Id;
        for (const auto* list : lists)
            for (const Hint& hint : *list)
                if (hint.id >= 0) by_Id[hint.id] = &hint;
        return by_Id;
    }();
    return *rows[Id];
}

// ---- showing

// The up key enters a tile or else raises an umbrella, and only then it climbs, opens or reaches up.
bool Term__Up__Taken(const Hint& hint, Place At) {
    const bool enters = Could::Enter(Id_At(Place::feet)), raises = !enters && Could::Raise_Umbrella();
    if (At == Place::overhead) return enters || raises;
    if (hint.marks.first != Mark::up || !on_Ground(ply().state)) return false;
    return At == Place::feet ? raises : enters && in(_Guide.id.handheld, hint.id);
}

// The action key opens a door before it uses what is held, and makes a gesture before it pushes any other tile ahead.
bool Term__Action__Taken(const Hint& hint, Place At) {
    if (At == Place::hand || At == Place::in_Reach) return ply().Term__Handheld__Empty() && !Could::Push();
    const bool uses = in(_Guide.id.handheld, hint.id) && hint.deed != Deed::put_Down && hint.marks.first != Mark::up;
    return uses && on_Ground(ply().state) && !Could::Use_Held();
}

// What is cheap to ask comes first.
Marks Offered(const Hint& hint) {
    if (hint.held.count && !hint.held(ply().Handheld__Id())) return {};
    const Place at = hint.place == Place::in_Reach && !Term__There(hint, Place::hand) ? Place::overhead : hint.place;
    if (at != Place::nowhere && !Term__There(hint, at)) return {};
    if ((hint.id >= 0 && Counters::Learnt(hint.id)) || !in_Turn(hint) || (hint.holds && !hint.holds(hint))) return {};
    if (Term__Up__Taken(hint, at) || Term__Action__Taken(hint, at)) return {};
    if (hint.choose) return hint.choose(hint);
    return at == Place::overhead ? Marks{Mark::up, Mark::action} : hint.marks;
}

Mark Faced(Mark mark) {
    return mark == Mark::ahead ? toward(phy().direction) : mark == Mark::behind ? toward(-phy().direction) : mark;
}

// ---- counting

// Was it done with what the hint is about? Where the game doesn't say with what, only the player's seat can tell.
bool Term__Meant(const Hint& hint, std::optional<int> I) {
    if (I) return hint.of.count ? hint.of(*I) : hint.held(*I);
    return hint.place != Place::seat || Term__There(hint, Place::seat);
}

bool Try_Count(const Hint& hint, std::optional<int> I) {
    if (!Term__Meant(hint, I) || (hint.earned && !hint.earned(hint)) || Counters::Learnt(hint.id)) return false;
    Counters::Set(hint.id, Counters::Remaining(hint.id) - 1);
    return true;
}

}  // namespace

bool Term__There(const Hint& hint, Place At) {
    if (hint.layer != any_Layer) return hint.of(Id_At(At, hint.layer));
    const auto there = [&](int layer) { return hint.of(Id_At(At, layer)); };
    return std::ranges::any_of(std::views::iota(0, _Tile::depth.collider), there);
}

bool in_Turn(const Hint& hint) {
    return std::ranges::all_of(hint.waits, [](int id) { return id < 0 || Counters::Learnt(id); });
}

Found Search() {
    const int S = ply().state;
    for (const auto* list : lists)
        for (const Hint& hint : *list) {
            if (!hint.states(S)) continue;
            if (const Marks marks = Offered(hint)) return {hint.id, {Faced(marks.first), Faced(marks.second)}};
        }
    return {};
}

}  // namespace Hints

void Player__Guide::Count(int Guide, std::optional<int> I) { Hints::Try_Count(Hints::Row_Of(Guide), I); }

// Asks in the order of the ids, not in that of showing: a window counts before the lamp in front of it.
void Player__Guide::Count(Deed Done, std::optional<int> I) {
    for (int id = 0; id < _Guide.number; ++id)
        if (const auto& hint = Hints::Row_Of(id); hint.deed == Done && Hints::Try_Count(hint, I)) return;
}
