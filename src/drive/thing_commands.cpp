// Balls, animals, vehicles and shots. A kind is named by its species and, behind a colon, its coat: `pig`, `ball:12`.
#include "core/manager.h"
#include "drive/sheet_page.h"
#include "drive/sheets.h"
#include "drive/world_commands.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "objects/objects_manager.h"
#include "objects/roster.h"
#include "objects/thing.h"
#include "player/manager.h"

namespace {

// One coat, or all of the species.
Kind_Run kinds_named(const std::string& word) {
    const std::size_t colon = word.find(':');
    std::string known;
    for (const Species& species : all_species()) {
        known.append(" ").append(species.name);
        if (species.name != word.substr(0, colon)) continue;
        if (colon == word.npos) return species.kinds;
        const int kind = species.kinds.start + whole_of(word.substr(colon + 1));
        if (!species.kinds(kind)) throw Failure{"its coats go from 0 to " + std::to_string(species.kinds.size() - 1)};
        return Kind_Run(kind);
    }
    throw Failure{"not one of:" + known};
}

std::vector<Thing*> things_named(const std::string& word) {
    in_world();
    const Kind_Run kinds = word == "." ? Objects__Term::All : kinds_named(word);
    std::vector<Thing*> found;
    for (int kind = kinds.start; kind <= kinds.end; ++kind)
        for (const auto& thing : mag->objects->kinds[kind]) found.push_back(thing.get());
    return found;
}

std::string name_of(int Kd) {
    const Species& species = species_of(Kd);
    return std::string(species.name) + ':' + std::to_string(Kd - species.kinds.start);
}

std::string state_of(const Thing& thing) {
    if (!thing.Term__Free()) return thing.Term_Carry() ? "carried" : "ridden";
    const auto names = thing.State_Names();
    return thing.state < std::ssize(names) ? std::string(names[thing.state]) : std::to_string(thing.state);
}

void add(const Words& words) {
    in_world();
    const int facing = words.size() > 4 && words[4] == "left" ? Constants::left : Constants::right;
    const Spot cell(whole_of(words[2]), whole_of(words[3]));
    const int kind = kinds_named(words[1]).start;
    if (Objects__Term::Laser(kind)) throw Failure{"shots are fired with `laser`"};
    if (mag->multi->Term__Status__Host())
        mag->objects->Add(kind, cell, {.facing = facing, .save = true, .effect = true});
    Network__Multiplayer__Passage::Objects_Add(kind, cell, facing);
    one_frame();
}

void fire(const Words& words) {
    in_world();
    static int fired = 0;
    const Vec2 at{number_of(words[1]), number_of(words[2])};
    const std::string shooter = words.size() > 4 ? words[4] : mag->player->name;
    mag->objects->Add__Bullet(Objects__Term::Laser.start, at, whole_of(words[3]), 250, shooter, fired++);
}

void set_state(const Words& words) {
    for (Thing* const thing : things_named(words[1])) {
        const auto names = thing->State_Names();
        const auto found = std::ranges::find(names, words[2]);
        if (found == names.end()) {
            std::string known;
            for (const std::string_view name : names) known.append(" ").append(name);
            throw Failure{"not one of:" + known};
        }
        if (thing->Term__Free()) thing->Enter(static_cast<int>(found - names.begin()));
    }
}

void push(const Words& words) {
    for (Thing* const thing : things_named(words[1])) thing->phy.speed = {number_of(words[2]), number_of(words[3])};
}

void clear(const Words& words) {
    for (const Thing* const thing : things_named(words[1])) mag->objects->Remove_Mode(thing->kind_Id, thing->object_Id);
}

}  // namespace

std::vector<Command> thing_commands() {
    return {
        {"thing KIND X Y", add},                // in this cell; and `left`
        {"thing-state KIND STATE", set_state},  // of all such
        {"thing-speed KIND X Y", push},
        {"thing-gone KIND", clear},  // `.`: all things
        {"laser X Y ANGLE", fire},   // in units; and who fired it, if not the player
    };
}

// print things [KIND]: kind, place, speed, state, facing.
std::string things_report(const Words& words) {
    std::string lines;
    for (const Thing* const thing : things_named(words.size() > 2 ? words[2] : ".")) {
        char numbers[80];
        std::snprintf(numbers, sizeof numbers, " %.2f %.2f %.2f %.2f ", double{thing->Position().x},
                      double{thing->Position().y}, double{thing->phy.speed.x}, double{thing->phy.speed.y});
        if (!lines.empty()) lines += "\nthings ";
        lines += name_of(thing->kind_Id) + numbers + state_of(*thing) + (thing->phy.direction > 0 ? " right" : " left");
    }
    return lines.empty() ? "none" : lines;
}

// How many there are of each kind: "horse:0 2 hen:1 1".
std::string census_report(const Words&) {
    in_world();
    Words counts;
    for (int kind = 0; kind < _Objects::id.number; ++kind)
        if (const auto& list = mag->objects->kinds[kind]; !list.empty())
            counts.push_back(name_of(kind) + " " + std::to_string(list.size()));
    return counts.empty() ? "none" : joined(counts, 0);
}

// sheet things KIND FILE.png [all] [PIXELS_A_UNIT]: every pose of the first coat and the first pose of every other, or
// all of all.
void things_sheet(const Words& words) {
    const bool all = words.size() > 4 && words[4] == "all";
    const Kind_Run kinds = words[2] == "." ? Objects__Term::All : kinds_named(words[2]);
    Sheet_Page page(words[3], words.size() > 4u + all ? whole_of(words.back()) : 6);
    for (int kind = kinds.start; kind <= kinds.end; ++kind) {
        constexpr Spot away{0, 50};
        mag->objects->Add__Bullet(kind, away.place(), 0, 0, "", 0);
        mag->objects->Add(kind, away, {.facing = Constants::right});
        Thing& thing = *mag->objects->kinds[kind].back();
        const bool every = all || kind == kinds.start || thing.coat == 0;
        const Vec2 size = thing.body.size + Vec2{16, 16};
        for (int pose = 0; thing.Term__Present() && (every || !pose) && thing.Pose(pose); ++pose) {
            thing.phy.direction = Constants::right;
            thing.Show();
            thing.root.parent(page.stage, true);
            page.add(name_of(kind) + ' ' + state_of(thing), size, {0, size.y / 2 - 3});
        }
        thing.spent = true;  // it goes without a puff
        mag->objects->Remove(kind, thing.object_Id);
    }
    page.finish();
}
