// The world as a player makes it, and what is in it.
#include "drive/world_commands.h"

#include "character_state_names.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "drive/sheets.h"
#include "engine/engine.h"
#include "player/manager.h"
#include "player/physics/physics.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "tile_names.h"
#include "world/edit/change.h"
#include "world/edit/door.h"
#include "world/edit/toggle.h"
#include "world/files/new.h"
#include "world/files/write.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

// The place of a name in a list; a whole number stands for itself.
int among(std::span<const std::string_view> names, const std::string& word) {
    int number;
    if (parse(word, number) && 0 <= number && number < static_cast<int>(names.size())) return number;
    std::string list;
    for (std::size_t i = 0; i < names.size(); ++i) {
        if (names[i] == word) return static_cast<int>(i);
        list.append(" ").append(names[i]);
    }
    throw Failure{"not one of:" + list};
}

constexpr std::string_view terrains[] = {"plane", "nature"};
constexpr std::string_view geologies[] = {"grass.light", "grass.dark", "stone", "desert", "snow", "volcano"};
constexpr std::string_view sceneries[] = {"mountain", "forest", "city", "desert", "forest_Dead", "planet"};
constexpr std::string_view periods[] = {"morning", "twilight", "night"};
constexpr std::string_view weathers[] = {"sunshine", "pollen", "rain", "thunderstorm", "snow",
                                         "leaf",     "sakura", "glow", "star"};

Spot cell(int x, int y) {
    if (!mag->tile->Inside__Y(y))
        throw Failure{"the world ends at row " + std::to_string(mag->tile->_world_Size.height - 1)};
    return {mag->tile->Loop(x), y};
}
Spot cell(const Words& words, std::size_t first) {
    in_world();
    if (words.size() < first + 2) throw Failure{"which cell?"};
    return cell(whole_of(words[first]), whole_of(words[first + 1]));
}

int tile_named(const std::string& name) {
    const int id = static_cast<int>(std::ranges::find(tile_names, name) - std::begin(tile_names));
    if (id <= 0 || id >= _Tile::id.number) throw Failure{"no such tile"};
    return id;
}

void at(const Words& words) {
    const Spot to = cell(words, 1);
    Player__Physics::Position__Set(to.middle().x, to.place().y);
    mag->graphic->Reset__Now();
    one_frame();
}

void place(const Words& words) {
    const Spot to = cell(words, 1);
    Tile__Change::Change__Item(tile_named(words[3]), words.size() > 4 ? words[4] : "", to.middle(), to, false);
    one_frame();
}
void fill(const Words& words) {
    const Spot corner = cell(words, 1);
    const int width = whole_of(words[3]), height = whole_of(words[4]), id = tile_named(words[5]);
    for (int i = 0; i < width * height; ++i) {
        const Spot to = cell(corner.x + i % width, corner.y - i / width);
        Tile__Change::Change__Item(id, "", to.middle(), to, false);
    }
    one_frame();
}
void erase(const Words& words) {
    const Spot to = cell(words, 1);
    Tile__Change::Change__Eraser(to.middle(), to, false);
    one_frame();
}

// Sets the state of what has states at this cell, as a wire would.
void toggle(const Words& words) {
    const Spot at = cell(words, 1);
    const int state = whole_of(words[3]);
    bool done = false;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const auto tile = mag->tile->Origin(at.x, at.y, d);
        const int highest = _Tile.tiles[tile.id].toggle.state.max;
        if (tile.id <= _Tile::empty || highest == 0 || state < 0 || state > highest) continue;
        const int direction =
            Tile_Door::Term(tile.id) ? Tile_Door::Direction(state) : mag->tile->Toggle_Direction(tile.x, tile.y, d);
        Tile__Toggle::_State(tile.x, tile.y, d, state, direction, true);
        done = true;
    }
    if (!done) throw Failure{"nothing here has such a state"};
    one_frame();
}

void zoom(const Words& words) {
    in_world();
    const int step = whole_of(words[1]) - 1;
    if (step < 0 || step > mag->camera->zoom.step_Max) throw Failure{"from 1 to 4"};
    while (mag->camera->zoom.step != step) {
        mag->camera->Zoom__Input();
        do one_frame();
        while (mag->camera->zoom.active);
    }
}

const Command commands[] = {
    {"new WIDTH HEIGHT TERRAIN GEOLOGY", new_world},
    {"sheet KIND PATH FILE.png", sheet},
    {"at X Y", at},
    {"place X Y NAME", place},             // and the letter of a sign
    {"fill X Y WIDTH HEIGHT NAME", fill},  // from its top left cell
    {"erase X Y", erase},
    {"toggle X Y STATE", toggle},
    {"background NAME",
     [](const Words& words) {
         in_world();
         mag->bg->background.Change(among(sceneries, words[1]));
         one_frame();
     }},
    {"period NAME",
     [](const Words& words) {
         in_world();
         mag->bg->period.Change(among(periods, words[1]));
         one_frame();
     }},
    {"weather NAME",
     [](const Words& words) {
         in_world();
         mag->bg->weather.Change__Input(among(weathers, words[1]));
         one_frame();
     }},
    {"zoom N", zoom},
};

// ---- what can be asked

std::string tile_report(const Words& words) {
    const Spot of = cell(words, 2);
    std::string lines;
    for (int d = 0; d < _Tile::depth.number; ++d) {
        const int id = mag->tile->Origin_Id(of.x, of.y, d);
        if (!id) continue;
        if (!lines.empty()) lines += "\ntile ";
        lines +=
            std::to_string(d) + " " + tile_names[id] + " " + std::to_string(mag->tile->Toggle_State(of.x, of.y, d));
        const std::string& letter = mag->tile->_string(of.x, of.y, d);
        if (!letter.empty()) lines += " " + letter;
        if (mag->tile->Term__Lock(of.x, of.y, d)) lines += " locked";
    }
    return lines.empty() ? "empty" : lines;
}

// The hash covers all that is saved of a cell.
// With `tiles` after it, doors and switches may stand as they like.
std::string world_report(const Words& words) {
    in_world();
    const bool states = words.back() != "tiles";
    const auto& tile = *mag->tile;
    const auto& size = tile._world_Size;
    int filled = 0;
    std::uint64_t hash = 14695981039346656037u;
    const auto add = [&hash](auto value) { hash = (hash ^ static_cast<std::uint64_t>(value)) * 1099511628211u; };
    for (int x = 0; x < size.width; ++x)
        for (int y = 0; y < size.height; ++y)
            for (int d = 0; d < _Tile::depth.number; ++d) {
                const int id = tile.Origin_Id(x, y, d);
                filled += id != 0;
                add(id);
                if (!id) continue;
                if (states && _Tile.tiles[static_cast<std::size_t>(id)].toggle.save) {
                    add(tile.Toggle_State(x, y, d) + 1);
                    add(tile.Toggle_Direction(x, y, d) + 1);
                }
                for (const char letter : tile._string(x, y, d)) add(letter);
            }
    char text[80];
    std::snprintf(text, sizeof text, "%d %d %d %016llx", size.width, size.height, filled,
                  static_cast<unsigned long long>(hash));
    return text;
}

std::string player_report(const Words&) {
    in_world();
    const auto& player = *mag->player;
    char text[160];
    std::snprintf(text, sizeof text, "%.2f %.2f %.2f %.2f %s %s", static_cast<double>(player.phy.position.world.x),
                  static_cast<double>(player.phy.position.world.y), static_cast<double>(player.phy.speed.x),
                  static_cast<double>(player.phy.speed.y), character_state_names[player.state],
                  player.phy.direction > 0 ? "right" : "left");
    return text;
}

std::string kind_report(const Words& words) {
    started();
    while (!Global.is_Inited) one_frame();
    const int id = words.size() > 2 ? whole_of(words[2]) : -1;
    if (id < 0 || id >= _Tile::id.number) throw Failure{"print tile-kind ID"};
    const auto& kind = _Tile.tiles[static_cast<std::size_t>(id)];
    char text[200];
    std::snprintf(text, sizeof text, " depth %d size %d %d price %d light %d states %d %d picture ", kind.depth,
                  kind.size.width, kind.size.height, kind.price, kind.light_Level, kind.toggle.state.init,
                  kind.toggle.state.max);
    return tile_names[id] + std::string(text).append(kind.sprite_Name);
}

std::string sky_report(const Words&) {
    in_world();
    const auto& sky = *mag->bg;
    return std::string(sceneries[sky.background.id])
        .append(" ")
        .append(periods[sky.period.id])
        .append(" ")
        .append(weathers[sky.weather.id]);
}

const Report reports[] = {
    {"sky", sky_report},       {"tile", tile_report},
    {"world", world_report},   {"saved", [](const Words&) { return std::to_string(Data__Write::Waiting()); }},
    {"player", player_report}, {"tile-kind", kind_report},
};

}  // namespace

void in_world() {
    started();
    if (scene() != Global._application_Level.main || !mag || Main.state == _State.init)
        throw Failure{"no world is open"};
}

void new_world(const Words& words) {
    started();
    using Size = Tile__Manager::_World_Size;
    const int width = whole_of(words[1]), height = whole_of(words[2]);
    if (width < Size::min || width > Size::max.width || height < Size::min || height > Size::max.height)
        throw Failure{"from 100 100 to 600 300"};
    while (!Global.is_Inited) one_frame();
    Global.world.terrain = among(terrains, words[3]);
    Global.world.geology = among(geologies, words[4]);
    Global.world.size = {true, width, height};
    Data__New::is_Wanted = true;
    Global::Application_Load_Level(Global._application_Level.main);
    do one_frame();
    while (!mag || Main.state != _State.gameplay.active);
}

std::vector<Command> world_commands() { return {std::begin(commands), std::end(commands)}; }
std::vector<Report> world_reports() { return {std::begin(reports), std::end(reports)}; }
