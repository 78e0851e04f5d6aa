#pragma once
#include <algorithm>
#include <array>
#include <span>

#include "character/states/states.h"
#include "progress/player_guide.h"
#include "world/grid/spot.h"
#include "world/tiles/tile.h"

namespace Hints {

// A key. `ahead` and `behind` become left or right when they are shown.
enum class Mark : std::uint8_t { none, up, down, left, right, ahead, behind, action, jump };

// One key, or two: the first is held, then the second is pressed.
struct Marks {
    Mark first = Mark::none, second = Mark::none;
    constexpr Marks() = default;
    constexpr Marks(Mark First, Mark Second = Mark::none) : first(First), second(Second) {}
    constexpr explicit operator bool() const { return first != Mark::none; }
    friend constexpr bool operator==(Marks, Marks) = default;
};
constexpr Mark toward(int Dir) { return Dir > 0 ? Mark::right : Mark::left; }

// Some families of tiles, of things or of what is held; perhaps only those of them that pass a test.
struct Ids {
    struct Run {
        int first = 0, last = -1;
    };
    std::array<Run, 4> runs{};
    int count = 0;
    bool (*test)(int Id) = nullptr;

    constexpr Ids() = default;
    template <class... Group>
    requires(std::is_trivially_default_constructible_v<Group>&&...) constexpr Ids(const Group&... Groups)
        : runs{Run{first_of(Groups), last_of(Groups)}...}, count(sizeof...(Group)) {}
    static constexpr Ids from_To(const auto& First, const auto& Last) { return Ids().and_From_To(First, Last); }
    constexpr Ids and_From_To(const auto& First, const auto& Last) const {
        Ids more = *this;
        more.runs[more.count++] = {first_of(First), last_of(Last)};
        return more;
    }
    constexpr Ids where(bool (*Test)(int Id)) const {
        Ids fewer = *this;
        fewer.test = Test;
        return fewer;
    }
    constexpr bool operator()(int Id) const {
        for (int i = 0; i < count; ++i)
            if (runs[i].first <= Id && Id <= runs[i].last) return !test || test(Id);
        return false;
    }
};

// Where a hint looks for its tile.
enum class Place : std::uint8_t {
    nowhere,
    feet,
    ground,    // under them
    ledge,     // under any part of them, if it is climbed from the side
    slope,     // on which the player could slide
    hand,      // ahead
    overhead,  // what the raised hand reaches
    in_Reach,  // the hand's, else overhead: then up is shown with it
    lips,
    seat,      // what he sits, lies or bathes in
    switched,  // what the hand has just pushed
};
inline constexpr int any_Layer = -1;
int Id_At(Place, int Layer = _Tile::depth.front);  // of the tile that covers it; -1 outside the world
Spot Cell_At(Place);

// All there is to know of a hint: when it is shown, and what counts it. What it leaves out is not asked.
struct Hint {
    using Test = bool (*)(const Hint&);

    int id = -1;  // none: it has no counter, and is shown each time
    Marks marks;
    States states;
    Ids held;
    Place place = Place::nowhere;
    int layer = _Tile::depth.front;
    Ids of;                                  // the tiles at that place, or the things that it is about
    Deed deed = Deed::named;                 // what counts it
    std::array<int, 2> waits{-1, -1};        // until these are learnt
    Test holds = nullptr;                    // what else must be so
    Marks (*choose)(const Hint&) = nullptr;  // where the keys depend on the moment; none: it is not shown
    Test earned = nullptr;                   // what else must be so for the deed to count

    constexpr Hint on(int Layer) const { return with(&Hint::layer, Layer); }
    constexpr Hint in(const States& Where) const { return with(&Hint::states, Where); }
    constexpr Hint holding(const Ids& Held) const { return with(&Hint::held, Held); }
    constexpr Hint by(Deed Done, Test Earned = nullptr) const { return with(&Hint::deed, Done).counted_If(Earned); }
    constexpr Hint after(int First, int Second = -1) const { return with(&Hint::waits, std::array{First, Second}); }
    constexpr Hint when(Test Holds) const { return with(&Hint::holds, Holds); }
    constexpr Hint choosing(Marks (*Choose)(const Hint&)) const { return with(&Hint::choose, Choose); }
    constexpr Hint counted_If(Test Earned) const { return with(&Hint::earned, Earned); }

private:
    template <class Field>
    constexpr Hint with(Field Hint::*Which, const Field& Value) const {
        Hint changed = *this;
        changed.*Which = Value;
        return changed;
    }
};

// ---- what the rows share

inline constexpr States at_Rest = under(_id.idle.standard, _id.look_Up.standard),
                        on_Ground = under(at_Rest, _id.squat.idle, _id.run.standard);

constexpr Hint in_State(int Id, Marks Shown, const auto&... Where) {
    return {.id = Id, .marks = Shown, .states = under(Where...)};
}

// The key towards the side where the test holds, the right one first, and action.
template <bool (*Test)(int Dir)>
Marks to_Side(const Hint&) {
    for (const int side : {1, -1})
        if (Test(side)) return {toward(side), Mark::action};
    return {};
}
template <bool (*Test)(int Dir)>
constexpr Hint either_Side(int Id, const auto&... Where) {
    return in_State(Id, {}, Where...).choosing(to_Side<Test>);
}

bool in_Turn(const Hint&);             // all that it waits for is learnt
bool Term__There(const Hint&, Place);  // one of its tiles covers that cell, in its layer

// Rows and lists of rows, one after the other.
template <class... Part>
constexpr auto listed(const Part&... Parts) {
    std::array<Hint, (sizeof(Part) + ...) / sizeof(Hint)> all;
    auto next = all.begin();
    const auto add = [&next]<class One>(const One& part) {
        if constexpr (std::is_same_v<One, Hint>) *next++ = part;
        else next = std::ranges::copy(part, next).out;
    };
    (add(Parts), ...);
    return all;
}

// Does each id of the group have one row, and are there no others?
template <class Group>
constexpr bool complete(std::span<const Hint> Rows, const Group& Of) {
    std::array<int, _Guide.number> rows{};
    for (const Hint& row : Rows) ++rows[row.id];
    const auto one = [](int count) { return count == 1; };
    return Rows.size() == count_of<Group> && std::all_of(&rows[first_of(Of)], &rows[last_of(Of)] + 1, one);
}

// The first row that fits is shown: what others do comes before what the player holds, then things, then tiles.
extern const std::span<const Hint> of_Others, of_Held, of_Things, of_Tiles;

struct Found {
    int id = -1;
    Marks marks;
};
Found Search();
Found Shown();              // over the player's head, now
void Filmed(bool Enable_);  // a camera that takes a picture now sees them

}  // namespace Hints
