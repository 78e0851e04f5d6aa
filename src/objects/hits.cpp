/*
 * Finds the objects that an attack meets and applies what the table of kinds says: bounce,
 * counteract, remove or just report. The searches go through walk, which visits present things
 * kind by kind, and each is the form of it that never stops early. Slaps, slashes and sweeps act
 * on everything in reach, while a shot acts on the first match. Shoes work in two steps: a
 * Term__Hit__Shoe__ query returns an insect without changing it, and Hit__Shoe then acts on the
 * one it is given.
 */
#include "character/states/rules_air.h"
#include "core/manager.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/shot.h"
#include "player/state.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "world/physics/across.h"

// Slaps, stomps, slashes, shoes, brooms and shots. Which kinds they meet, and which they destroy, is in the table.
using Self = Objects__Manager;
using Seat = Thing::Seat;

static constexpr Kind_Run spiders(_Objects::id.animal.spider), cockroaches(_Objects::id.animal.cockroach);
// Shared by the press down and the broom, so a change to that spring's radius alters both.
static constexpr Vec2 sweep_Radius = air._press_Down.spring.interact.radius;
static constexpr Vec2 shoe_Radius{6, 2.5f};

static const auto& rules(const Thing& thing) { return _Objects::objects[thing.kind_Id].state; }
static void spark(Vec2 Pos, Color Color_) { Effect__Type__Handheld::Hit_Spark_(Pos, Color_); }
static void remove(const Thing& thing) {
    // A thing that is not free stays, without a word to the caller. A slash on it still counts as
    // a hit.
    if (thing.Term__Free()) mag->objects->Remove_Mode(thing.kind_Id, thing.object_Id);
}

// The first thing with which `meet` says that it is done. The last of a kind comes first, so `meet` may remove it.
static Thing* walk(Kind_Run Of, auto meet) {
    for (int kind = Of.start; kind <= Of.end; ++kind) {
        const Self::List& list = mag->objects->kinds[kind];
        // Counts down, so with three things the order is 2, 1, 0, and removing the one in hand
        // shifts only those already visited. `meet` must not remove one that is still to come,
        // since the size is read just once.
        for (int i = static_cast<int>(list.size()); i--;) {
            Thing& thing = *list[i];
            if (thing.Term__Present() && meet(thing)) return &thing;
        }
    }
    return nullptr;
}
static void each(Kind_Run Of, auto meet) {
    walk(Of, [&](Thing& thing) {
        meet(thing);
        return false;
    });
}

static bool stands_in(const Thing& thing, Vec2 Pos, Vec2 Radius) {
    // Only the given radius counts here; unlike touches, this does not ask for the thing's own
    // Radius().
    return Arithmetic::Position_Inside_Range(thing.Way(Pos), {}, Radius);
}
static bool touches(const Thing& thing, Vec2 Pos, Vec2 Radius) {
    return Arithmetic::Rect_Contact_Rect(Nearest(Pos, thing.Middle()), Radius, thing.Middle(), thing.Radius());
}

// Cuts the spiders' threads that are crossed, with one spark for all.
static void cut_threads(Vec2 Pos, Color Color_, auto crossed) {
    bool cut = false;
    each(spiders, [&](Thing& spider) {
        // A spider that is not free is treated as having no thread, so it is passed over.
        const auto thread = spider.Term__Free() ? spider.Hangs() : std::nullopt;
        if (!thread || !crossed(Nearest(spider.Position(), Pos).x, *thread)) return;
        spider.Thread__Cut();
        cut = true;
    });
    if (cut) spark(Pos, Color_);
}
static bool along(Thing::Thread thread, float Y) { return Arithmetic::Inside_Equal(Y, thread.bottom, thread.top); }

// ---- hands, blades, feet and brooms

static bool try_bounce(Thing& thing, Vec2 Pos) {
    // The laser test must come before the cast below, because only then is the thing taken to be a
    // Shot.
    if (!rules(thing).slash.bounce || !Objects__Term::Laser(thing.kind_Id)) return false;
    auto& shot = static_cast<Shot&>(thing);
    if (!shot.Term__State__Bounce()) return false;
    spark(Pos, shot.Effect_Hit_Color());
    shot.State__Bounce__Send();
    return true;
}

bool Self::Hit_Slap(Vec2 Pos, Vec2 Radius) {
    bool hit = false;
    each(Objects__Term::Laser, [&](Thing& shot) {
        // Touching is not enough: a laser that can't bounce now leaves the result false. One that
        // does gets two sparks, at the hand from try_bounce and at its own middle here.
        if (!touches(shot, Pos, Radius) || !try_bounce(shot, Pos)) return;
        spark(shot.Middle(), static_cast<Shot&>(shot).Effect_Hit_Color());
        hit = true;
    });
    return hit;
}

bool Self::Hit_Slash(Vec2 Pos, Vec2 Radius, Color Eff_Color) {
    bool hit = false;
    each(Objects__Term::All, [&](Thing& thing) {
        if (!rules(thing).slash.interact || !touches(thing, Pos, Radius)) return;
        // Set before the outcome is known, so a touched thing counts whether it bounces, is
        // removed or stays.
        hit = true;
        // Leaves early so that a shot sent back is not also removed by the rule below.
        if (try_bounce(thing, Pos)) return;
        spark(thing.Middle(), Eff_Color);
        if (rules(thing).slash.destory) remove(thing);
    });
    // The blade's width decides sideways, but only its middle height is compared with the thread.
    // Cut threads do not change the returned value.
    cut_threads(Pos, Eff_Color,
                [&](float X, Thing::Thread thread) { return std::abs(X - Pos.x) <= Radius.x && along(thread, Pos.y); });
    return hit;
}

static void sweep(Vec2 Pos, auto rule) {
    each(Objects__Term::All, [&](Thing& thing) {
        // The rule yields two flags, and both must be set; a kind that is met but not removed is
        // left as it is.
        const auto [meets, removes] = rule(rules(thing));
        if (meets && removes && stands_in(thing, Pos, sweep_Radius)) remove(thing);
    });
}
void Self::Hit__Press_Down(Vec2 Pos) {
    sweep(Pos, [](const auto& all) { return all.press_Down; });
}
void Self::Hit__Broom_Sweep(Vec2 Pos) {
    sweep(Pos, [](const auto& all) { return all.broom_Sweep; });
}

// ---- shoes

static Thing* under_shoe(auto within) {
    return walk(Objects__Term::All, [&](const Thing& insect) {
        return rules(insect).shoe_Hit.destory && insect.Term__Free() && within(insect);
    });
}

Thing* Self::Term__Hit__Shoe__Ground(Vec2 Pos) const {
    return under_shoe([&](const Thing& insect) {
        return stands_in(insect, Pos, shoe_Radius) && (insect.Where() == Seat::floor || insect.Where() == Seat::water);
    });
}

Thing* Self::Term__Hit__Shoe__Back(Vec2 Pos, Vec2 Range) const {
    return under_shoe([&](const Thing& insect) {
        const Seat seat = insect.Where();
        // Range is the full size of the box, so {4, 2} reaches 2 sideways and 1 up and down. Any
        // seat but the two side walls will do.
        return stands_in(insect, Pos, Range * 0.5f) && seat != Seat::left_Wall && seat != Seat::right_Wall;
    });
}

Thing* Self::Term__Hit__Shoe__Side(float X, Vec2 Pos, float Range, int Dir) const {
    // The box spans from X to Pos.x, whichever is larger: 10 and 16 give a middle of 13 and a
    // radius of 3.
    const Vec2 middle{(X + Pos.x) / 2, Pos.y}, radius{std::abs(X - Pos.x) / 2, Range / 2};
    const Seat wall = Dir == Constants::right ? Seat::right_Wall : Seat::left_Wall;
    return under_shoe([&](const Thing& insect) { return stands_in(insect, middle, radius) && insect.Where() == wall; });
}

void Self::Hit__Shoe(Thing& Insect) {
    // An insect that escapes is neither removed nor reported to `explore`, but the guide counts
    // the hit either way.
    if (!Insect.Try_Escape()) {
        remove(Insect);
        mag->explore->Shoe__Hit(Insect.kind_Id);
    }
    Player__Guide::Count(Deed::shoe_Hit, Insect.kind_Id);
}

static bool underfoot(Kind_Run Of) {
    return walk(Of, [](const Thing& insect) {
        // Twice as wide as the shoe itself, 12 by 2.5 around the player, and on the floor only:
        // insects on water do not count.
        return insect.Term__Free() && insect.Where() == Seat::floor &&
               stands_in(insect, phy().position.world, shoe_Radius * Vec2{2, 1});
    });
}
bool Self::Term__Hit__Shoe__Guide__Spider() const { return underfoot(spiders); }
bool Self::Term__Hit__Shoe__Guide__Cockroach() const { return underfoot(cockroaches); }

// ---- shots

std::optional<Vec2> Self::Hit_Shoot(const Thing& Shot_, const Sweep& Path) {
    const Vec2 Pos = Shot_.Position();
    cut_threads(Pos, static_cast<const Shot&>(Shot_).Effect_Hit_Color(), [&](float X, Thing::Thread thread) {
        // Both ends are taken nearest to Pos, as X is, so the three can be compared.
        const float from = Nearest(Path.prev, Pos).x, to = Nearest(Path.next, Pos).x;
        // The product is zero or negative when X lies between the ends: from 2 to 6, X = 5 gives
        // -3 and is crossed, X = 7 gives 5 and is not. Height is checked at the two ends of the
        // step.
        return (X - from) * (X - to) <= 0 && (along(thread, Path.prev.y) || along(thread, Path.next.y));
    });
    std::optional<Vec2> met;
    walk(Objects__Term::All, [&](Thing& thing) {
        // The shot is itself among the things walked, so it has to be left out.
        if (&thing == &Shot_ || !rules(thing).shoot.interact || !Path.Term__Across(thing.phy)) return false;
        // Taken before the thing may be removed below.
        met = thing.Middle();
        // The cast requires that the table sets `counteract` only for kinds that are Shots.
        if (rules(thing).shoot.counteract) static_cast<Shot&>(thing).State__Counteract();
        // The shot has met something even if that survives, so the walk ends and the position is
        // returned.
        if (!rules(thing).shoot.destory) return true;
        // All devices see the hit, and one acts: the holder's, or else the shooter's.
        if (thing.Holder() == mag->player) Player__State::Objects__Destory();
        else if (Shot_.Term_Parent_Self()) remove(thing);
        return true;
    });
    return met;
}

void Self::Bounce(int Kd, std::string_view Prev_Parent, int Prev_Id, std::string_view New_Parent, int New_Id, Vec2 Pos,
                  int A, int Spd) {
    // The shot is known by its kind and its previous parent's name and id, and the first match
    // gets the new parent and course. Without a match nothing happens. This test also guards the
    // cast to Shot.
    if (!Objects__Term::Laser(Kd)) return;
    walk(Kind_Run(Kd), [&](Thing& shot) {
        if (shot._parent.name != Prev_Parent || shot._parent.id != Prev_Id) return false;
        static_cast<Shot&>(shot).Launch(New_Parent, New_Id, Pos, A, Spd);
        return true;
    });
}
