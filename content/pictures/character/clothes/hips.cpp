#include <cmath>

#include "content/pictures/character/clothes/clothes.h"

// What hangs from the waist. A skirt is a length, a flare and a weave; the pose swings, lifts or folds it.
namespace figure {

namespace {

constexpr int middle = 16, waist = 12;  // on a canvas of 32 × 24

enum class Form { hanging, stride, flare, sit, squat };
enum class Weave { plain, pleats, hem, folds, tiers, wrap, open, ragged, spots };

struct Skirt {
    std::string_view name;
    int length;   // in rows; the ground is 8 below the waist
    float flare;  // how much wider the hem is, on each side
    Weave weave;
};

// clang-format off
constexpr Skirt skirts[] = {
    {"Skirt",          3, 1.6f, Weave::pleats},
    {"Dress_Short",    4, 2.4f, Weave::hem},
    {"Dress_Middle",   5, 0.9f, Weave::plain},
    {"Dress_Long",     6, 2.2f, Weave::folds},
    {"Dress_Princess", 6, 4.4f, Weave::tiers},
    {"Robe_Middle",    5, 0.4f, Weave::wrap},
    {"Robe_Long",      6, 0.9f, Weave::wrap},
    {"Coat",           2, 0.9f, Weave::open},
    {"Gown_Short",     3, 1.2f, Weave::open},
    {"Gown_Middle",    5, 1.6f, Weave::open},
    {"Hide_Standard",  4, 1.0f, Weave::ragged},
    {"Hide_Speckle",   4, 1.0f, Weave::spots},
};

// What sits close. The first row lies under the torso.
struct Fitted { std::string_view name; const char *front, *side, *back; };
constexpr Fitted fitted[] = {
    {"Standard", R"(
        421111111114
        421111111114
        421111211114
        ....2442....)", R"(
        .4211111114.
        .4211111114.
        .4221111124.
        ..44....44..)", R"(
        421111111114
        422211112214
        421112211114
        ....2442....)"},
    {"Pantie", R"(
        421111111114
        400000000004
        ...211112...
        ....4224....)", R"(
        .4211111114.
        .4000000004.
        .42211..124.
        ..44........)", R"(
        421111111114
        400000000004
        ..21111112..
        ....4224....)"},
    {"Leaf", R"(
        ............
        433333333334
        ..40121104..
        ...411214...
        ....4124....
        .....44.....)", R"(
        ............
        .4333333334.
        .414....404.
        .424....414.
        ..4.....424.
        .........4..)", R"(
        ............
        433333333334
        ..40112104..
        ...412114...
        ....4214....
        .....44.....)"},
    {"Skeleton", R"(
        ............
        ..00.11.00..
        ..11122111..)", R"(
        ............
        ....0000....
        ....1221....)", R"(
        ............
        ..00011000..
        ..11.22.11..)"},
};
// clang-format on

// A place on the cloth: so many pixels round from the middle of the front, and so many down from the waist.
struct Stitch {
    int round, down, length;
    bool hem() const { return down == length - 1; }
};

std::uint32_t woven(Weave weave, Stitch at) {
    const int round = at.round + 60;  // for remainders
    const int off_middle = at.round < 0 ? -at.round - 1 : at.round;
    switch (weave) {
        case Weave::plain: return at.hem() ? shade : base;
        case Weave::pleats: return at.down >= 0 && round % 2 ? shade : base;
        case Weave::hem: return at.hem() ? (round % 2 ? shine : shade) : at.down >= 1 && round % 4 == 2 ? shade : base;
        case Weave::folds: return at.hem() || (at.down >= 2 && round % 4 == 2) ? shade : round % 4 == 3 ? shine : base;
        case Weave::tiers:
            if (at.down < 2) return base;
            return (at.down + (round % 3 == 0)) % 3 == 2 ? shade : at.down % 3 == 0 ? shine : base;
        case Weave::wrap: return at.round == -2 ? deep : at.round == -3 ? shine : at.hem() ? shade : base;
        case Weave::open:
            if (off_middle <= (at.down >= 1)) return 0;
            return at.hem() ? shade : base;
        case Weave::ragged: return at.hem() ? (round % 3 == 1 ? shade : 0) : base;
        case Weave::spots: return at.down >= 0 && at.down < at.length - 1 && (round + 3 * at.down) % 5 == 0 ? base : 0;
    }
    return 0;
}

// Where the middle of the front lies, from the middle of the canvas.
int front_of(View view) { return view == View::standard ? 1 : view == View::side ? 5 : view == View::back ? 24 : 0; }

// The cloth, and the whole shape that it would fill without its openings.
struct Cloth {
    Picture woven{32, 24}, whole{32, 24};

    void set(int x, int y, std::uint32_t pixel) {
        woven.set(middle + x, waist + y, pixel);
        whole.set(middle + x, waist + y, base);
    }
};

Cloth hanging(const Skirt& skirt, View view, Form form) {
    int length = skirt.length;
    float flare = skirt.flare, swing = 0;
    if (form == Form::stride || form == Form::flare) {
        length -= length > 4;
        flare += form == Form::flare ? 2 : 1;
        if (view == View::side || view == View::standard) swing = form == Form::flare ? -0.6f : -1.2f;
    } else if (form != Form::hanging) {
        length = std::min(length, form == Form::squat ? 3 : 4);
        flare += 1.5f;
    }

    Cloth cloth;
    const float hips = view == View::side ? 4 : 5;
    for (int y = -1; y < length; ++y) {
        const float fall = static_cast<float>(y + 1) / static_cast<float>(length);
        const float wider = flare * (skirt.weave == Weave::tiers ? std::sqrt(fall) : fall);
        const auto from = static_cast<int>(std::lround(swing * fall - hips - wider));
        const auto to = static_cast<int>(std::lround(swing * fall + hips + wider));
        const int front = front_of(view) + (view == View::side ? static_cast<int>(wider) : 0);
        for (int x = from; x < to; ++x) {
            const std::uint32_t pixel = woven(skirt.weave, {x - front, y, length});
            cloth.set(x, y, x == from && pixel && skirt.weave != Weave::spots ? shade : pixel);
        }
    }
    return cloth;
}

// Seated and seen from the side, it lies along the thighs, and what is left of it hangs from the knees.
Cloth over_knees(const Skirt& skirt, View view) {
    Cloth cloth;
    const int hips = view == View::side ? 4 : 5;
    const int reach = std::min(skirt.length + 2, 8) + (view == View::standard);
    const int drop = std::max(skirt.length - 3, 0);
    const Weave weave = skirt.weave == Weave::open || skirt.weave == Weave::wrap ? Weave::plain : skirt.weave;
    const int edge = skirt.weave == Weave::open ? std::min(reach, skirt.length) : reach;  // a coat falls aside
    for (int y = -1; y < 3 + drop; ++y)
        for (int x = y < 3 ? -hips - (y > 0) : 2; x < edge - (y < 0); ++x) {
            const bool last = y == 2 + drop || (y == 2 && x < 2);
            const std::uint32_t pixel = woven(weave, {x + 20, last ? skirt.length - 1 : std::max(y, 0), skirt.length});
            cloth.set(x, y, y < 0 && pixel == base && weave != Weave::spots ? shine : pixel);
        }
    return cloth;
}

Form take_form(std::string_view& name) {
    if (take_end(name, "_Stride")) return Form::stride;
    if (take_end(name, "_Flare")) return Form::flare;
    if (take_end(name, "_Sit")) return Form::sit;
    return take_end(name, "_Squat") ? Form::squat : Form::hanging;
}

}  // namespace

Picture hips(std::string_view name) {
    const Form form = take_form(name);
    const View view = take_view(name);
    if (const Fitted* close = named(fitted, name)) {
        const char* rows = view == View::side ? close->side : view == View::back ? close->back : close->front;
        return placed(flat(rows), 32, 24, middle - 6, waist - 1);
    }
    const Skirt* skirt = named(skirts, name);
    if (!skirt) return {};
    const bool lap = form == Form::sit && (view == View::side || view == View::standard);
    const Cloth cloth = lap ? over_knees(*skirt, view) : hanging(*skirt, view, form);
    if (skirt->weave == Weave::spots) return cloth.woven;
    if (skirt->weave != Weave::open) return rimmed(cloth.woven);

    // An outline down the opening would close it.
    Picture made = cut(rimmed(cloth.woven), cloth.whole);
    made.draw(cloth.woven, 0, 0);
    return made;
}

}  // namespace figure
