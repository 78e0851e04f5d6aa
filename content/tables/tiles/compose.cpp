// Composes the tile tables: a row for each id, from the rules of its family.
#include <algorithm>
#include <array>
#include <cctype>
#include <deque>
#include <map>
#include <optional>
#include <set>
#include <sstream>
#include <utility>

#include "content/tables/sheet.h"
#include "content/tables/tiles/rule.h"
#include "content/tables/tiles/shades.h"
#include "data/tile_loader.h"
#include "engine/frame.h"
#include "tile_names.h"
#include "world/tiles/ids.h"

const Game game{.title = "Tiles"};  // the engine reads tables, and asks for a game

// Cells are addressed through these column numbers, so a row follows the table's own layout and
// not a second list kept here.
constexpr auto& column = Init__Db__Tile::_column;
constexpr auto& id = _Tile::id;
constexpr int ids = _Tile::id.number;

// ---- Rules

struct Pattern {
    Steps steps;
    // Points into one of the rule tables; tiles() also uses the address to tell which rules have
    // matched.
    const Rule* rule;
};

// True if the step equals the word or one of its parts between bars. In plural|_plural the parts
// start at 0 and 7, and the loop ends when the next start, 15, passes the length of 14.
static bool fits(std::string_view step, std::string_view word) {
    if (word.find('|') == word.npos) return step == word;
    for (std::size_t at = 0, end; at <= word.size(); at = end + 1) {
        end = std::min(word.find('|', at), word.size());
        if (word.substr(at, end - at) == step) return true;
    }
    return false;
}
// True once the words run out, so a pattern also fits longer paths: beach.umbrella.pole covers
// what lies beneath it. A path that ends before the words do does not fit.
static bool fits(const Steps& path, std::size_t at, const Steps& words, std::size_t word) {
    for (; word < words.size(); ++word, ++at) {
        if (words[word] == "*") {
            // A star may stand for no step at all: the rest is tried from this step, then from
            // each later one, so color.*.red._3 would fit color.red._3 too. A star at the end of a
            // pattern still asks for one step.
            for (; at < path.size(); ++at)
                if (fits(path, at, words, word + 1)) return true;
            return false;
        }
        if (at == path.size() || !fits(path[at], words[word])) return false;
    }
    return true;
}

// Puts the tables into one list, in the order in which tiles() applies them; a new table takes
// effect only once it is named here. This is called from main and not by a static initialiser,
// since the tables are vectors built in other source files in no fixed order.
static std::vector<Pattern> patterns() {
    std::vector<Pattern> all;
    for (auto* rules : {&nature_rules,     &village_rules, &home_rules,          &food_rules,      &park_rules,
                        &beach_rules,      &school_rules,  &shop_rules,          &office_rules,    &workshop_rules,
                        &factory_rules,    &easter_rules,  &halloween_rules,     &christmas_rules, &japanese_rules,
                        &candy_land_rules, &fantasy_rules, &block_rules,         &text_rules,      &street_rules,
                        &stage_rules,      &digital_rules, &tourist_train_rules, &oddments_rules})
        for (const Rule& rule : *rules) all.push_back({steps(rule.of), &rule});
    return all;
}

// What the rules say of one tile.
struct Known : Rule {
    // In a Rule a scale of 0 means unsaid, but compose divides by it, so a tile starts at 1.
    Known() { scale = 1; }
    // Lays one more rule over what is known. A field left at its unsaid value keeps the earlier
    // answer. A price of 0 replaces a 1, because unsaid is -1 there, while an angle of 0 or a tint
    // of false cannot undo an earlier rule.
    void add(const Rule& rule) {
        if (rule.depth) depth = rule.depth;
        if (rule.size.width) size = rule.size;
        // A use of "_" is an answer too: it replaces an earlier one and leaves the cell blank.
        if (rule.use) use = rule.use;
        // The body none clears an earlier body, where as_before would keep it.
        if (rule.body != as_before) body = rule.body;
        if (rule.states >= 0) states = rule.states;
        if (rule.worked != as_switch) worked = rule.worked;
        if (rule.sends) sends = rule.sends;
        if (rule.hit) hit = rule.hit;
        if (rule.light >= 0) light = rule.light;
        if (rule.price >= 0) price = rule.price;
        if (rule.breaks) breaks = rule.breaks;
        if (rule.debris) debris = rule.debris;
        if (rule.tint) tint = true;
        if (rule.angle) angle = rule.angle;
        // Replaced as a pair: {0, 1} after {1, 0} leaves nothing mirrored sideways.
        if (rule.flip.width || rule.flip.height) flip = rule.flip;
        if (rule.scale > 0) scale = rule.scale;
        if (rule.group != as_named) group = rule.group;
        if (rule.icon) icon = true;
    }
};

// ---- Paths

static std::string join(const Steps& path, std::size_t count, char between) {
    std::string text;
    for (std::size_t i = 0; i < count; ++i) {
        if (i) text += between;
        text += path[i];
    }
    return text;
}

// Serves twice: group_of leaves out a step that is a key here, and compose swaps such a step in a
// hidden tile to find the visible twin.
static const std::map<std::string_view, std::string_view> opposite{
    {"left", "right"}, {"right", "left"}, {"hot_Left", "hot_Right"}};

// Gives the word for "@" in a use. It reads from the end, so the last facing in the path wins;
// without one the answer is a blank cell.
static std::string_view side(const Steps& path) {
    for (auto step = path.rbegin(); step != path.rend(); ++step) {
        if (*step == "left" || *step == "hot_Left" || *step == "_left") return "Left";
        if (*step == "right" || *step == "hot_Right" || *step == "_right") return "Right";
        if (*step == "front") return "Front";
    }
    return "_";
}

// The name of the picture: the steps as words. Tinted pictures do not name their colour.
static std::string sprite(const Steps& path, bool tint) {
    std::string name = "Tile";
    for (std::size_t i = 0; i < path.size(); ++i) {
        if (tint)
            if (const std::size_t length = shade_length(path, i)) {
                // The loop adds one more, which lands on the step after the shade.
                i += length - 1;
                continue;
            }
        // Outer underscores go, so that one alone joins two steps, and inner ones start a new
        // capital: easter.hot_Cross_Bun._single becomes Tile_Easter_Hot_Cross_Bun_Single.
        std::string_view step = path[i];
        while (!step.empty() && step.front() == '_') step.remove_prefix(1);
        while (!step.empty() && step.back() == '_') step.remove_suffix(1);
        name += '_';
        bool first = true;
        for (const char letter : step) {
            name += first ? static_cast<char>(std::toupper(letter)) : letter;
            first = letter == '_';
        }
    }
    return name;
}

// ---- One tile

struct Tile {
    std::string path;
    Steps steps;  // a hidden one without "hide"
    bool hidden = false;
    Known known;
    std::string group;  // the tiles of one menu entry share it
};

// Makes a key that is equal for tiles of one menu entry; compose compares it between neighbours.
// It reads known.group, so the rules must have been applied before.
static std::string group_of(const Tile& tile) {
    const auto& path = tile.steps;
    if (tile.known.group == alone) return tile.path;
    // With a group of 3, whatever begins with halloween.tombstone.cross shares that key. The
    // minimum keeps a shorter path from being read past its end.
    if (tile.known.group > 0) return join(path, std::min(path.size(), static_cast<std::size_t>(tile.known.group)), '.');
    std::string key;
    bool colored = false;
    for (std::size_t i = 0; i < path.size(); ++i) {
        const std::size_t length = shade_length(path, i);
        // Here the key stops after the first shade that is not at the very start, so what follows
        // the colour no longer matters and differently shaped pieces meet in one entry.
        if (tile.known.group == by_color) {
            for (std::size_t j = i; j < i + std::max<std::size_t>(length, 1); ++j) key += std::string(path[j]) + '.';
            if (length && i > 0) return key;
        } else if (!length && !opposite.count(path[i]) && path[i] != "front") key += std::string(path[i]) + '.';
        colored |= length > 0;
        if (length) i += length - 1;
    }
    // For as_named the shortened key counts only if a shade was left out or the path ends in a
    // facing: a.b.left and a.b.right both give "a.b.", while a.b keeps its own path and stands
    // alone.
    return colored || tile.known.group == by_shape || opposite.count(path.back()) ? key : tile.path;
}

// Builds the tiles so that index and id agree, and stops the program if a rule matched nothing.
static std::vector<Tile> tiles() {
    std::vector<Tile> all(ids);
    const auto rules = patterns();
    std::set<const Rule*> used;
    // Follows the menu pages as the ids rise, which needs slot_Types sorted by start; -1 means
    // that no page has begun.
    int page = -1;
    for (int i = 0; i < ids; ++i) {
        Tile& tile = all[i];
        tile.path = tile_names[i];
        tile.steps = steps(tile.path);
        while (page + 1 < _Tile::slot_Type.number && i >= _Tile::slot_Types[page + 1].slot.start) ++page;
        // Ids between the end of a page and the start of the next are the hidden twins.
        tile.hidden = page >= 0 && i > _Tile::slot_Types[page].slot.end;
        // Without this step the path reads like the visible tile's, so the same rules fit. A
        // hidden tile must have a step "hide", as erasing at the end of a vector is undefined.
        if (tile.hidden) tile.steps.erase(find(tile.steps.begin(), tile.steps.end(), "hide"));
        // Every fitting rule is added, not just the first, so that later ones refine earlier ones.
        for (const Pattern& rule : rules)
            if (fits(tile.steps, 0, rule.steps, 0)) {
                tile.known.add(*rule.rule);
                used.insert(rule.rule);
            }
        tile.group = group_of(tile);
    }
    // A rule that fits no tile is most likely misspelt. They are all printed before the exit, so
    // one run shows the whole list.
    for (const Pattern& rule : rules)
        if (!used.count(rule.rule)) std::fprintf(stderr, "tiles: no tile is called %s\n", rule.rule->of);
    if (used.size() < rules.size()) std::exit(1);
    return all;
}

// ---- Its cells

using Cells = std::vector<std::string>;
static std::string& at(Cells& cells, int column) { return cells[column]; }

// Fills the collider columns for a body; the body none leaves them blank. The last step that names
// a side decides the facing, and without one it is right.
static void faces(Cells& cells, Body body, const Steps& path) {
    const auto& other = column.collider.other;
    std::string_view facing = "Right";
    for (const std::string_view step : path)
        if (step == "left" || step == "slope_Left") facing = "Left";
        else if (step == "right" || step == "slope_Right") facing = "Right";
    enum Face { top = 0, bottom = 3, left = 6, right = 9 };
    // A face owns three neighbouring columns: present, through and chains. Face holds the offset
    // of the first, so the chain mark of the left face is at borders[6 + 2].
    const auto face = [&](Face first, bool through, bool chains) {
        at(cells, column.collider.borders[first]) = "#";
        if (through) at(cells, column.collider.borders[first + 1]) = "#";
        if (chains) at(cells, column.collider.borders[first + 2]) = "#";
    };
    if (body == solid)
        for (const Face first : {top, bottom, left, right}) face(first, false, true);
    if (body == platform) face(top, true, true);
    // The slant itself is told by the type below, so only the floor and the upright side become
    // faces: a tile that faces left has its upright on the right.
    if (body == slope || body == stair) {
        face(bottom, false, false);
        face(facing == "Left" ? right : left, false, false);
    }
    // A ramp reaches this part without straight faces, so its slope and the through mark are all
    // it has.
    if (body == slope || body == stair || body == ramp) {
        at(cells, other.type._1) = "Slope";
        at(cells, other.type._2) = facing == "Left" ? "L" : "R";
        if (body == ramp) at(cells, other.through) = "#";
        if (body == slope) at(cells, other.smooth) = "#";
    }
    if (body == slide || body == loop) {
        // The last four steps hold the shape: _2, inside, bottom, left give 2, Inside, Bottom, L.
        // A path of fewer than four would wrap this unsigned subtraction.
        const std::size_t first = path.size() - 4;
        at(cells, other.type._1) = "Slide";
        if (body == loop) at(cells, other.through) = "#";
        at(cells, other.type._2) = path[first].substr(1);
        at(cells, other.type._3) = path[first + 1] == "inside" ? "Inside" : "Outside";
        at(cells, other.type._4) = path[first + 2] == "bottom" ? "Bottom" : "Top";
        at(cells, other.type._5) = path[first + 3] == "left" ? "L" : "R";
    }
}

// Writes the state columns for any tile, then marks who may change the state. A tile that works
// by_itself gets no more than its limits.
static void switches(Cells& cells, const Known& known) {
    const auto& toggle = column.toggle;
    at(cells, toggle.state.init) = "0";
    at(cells, toggle.state.max) = std::to_string(std::max(known.states, 0));
    if (known.worked == as_bell)
        for (int i : {toggle.editor, toggle.action.start}) at(cells, i) = "#";
    if (known.worked == by_screen)
        for (int i : {toggle.save, toggle.editor}) at(cells, i) = "#";
    // What follows is for switches with a state beyond 0; bells and screens have had their marks
    // above.
    if (known.states <= 0 || known.worked != as_switch) return;
    for (int i : {toggle.save, toggle.editor, toggle.action.start}) at(cells, i) = "#";
    const std::string hit = known.hit ? known.hit : "";
    if (hit == "End") at(cells, toggle.action.end) = "#";
    if (hit == "Slash") at(cells, toggle.hit.slash) = "#";
    // A tile either sends a signal or listens: without one to send, the whole run of receive
    // columns is marked, which needs them to lie side by side.
    if (known.sends) at(cells, toggle.send_Type) = known.sends;
    else
        for (int i = toggle.receive._switch; i <= toggle.receive.subtract; ++i) at(cells, i) = "#";
}

static void debris(Cells& cells, const Tile& tile, Size size) {
    const auto& debris = column.debris;
    // One cell gives S, two or three give M, and four or more, such as {2, 2}, give L.
    at(cells, debris.quantity) = size.width * size.height > 3 ? "L" : size.width * size.height > 1 ? "M" : "S";
    std::vector<Shade> shades = shades_of(tile.steps);
    // Colours in the path win over those of the rule, and grey stands in when neither names one.
    if (shades.empty()) {
        std::istringstream words(tile.known.debris ? tile.known.debris : "Grey 50");
        for (std::string word; words >> word;) {
            // A number is the level of the family just before it, so the text must begin with a
            // family. "Red 3 White" gives Red at 3 and White without a level.
            if (std::isdigit(word[0])) shades.back().level = word;
            else shades.push_back({word, "_"});
        }
    }
    // Three colours are always written, going round the list: Orange_B and Brown_B give Orange_B,
    // Brown_B, Orange_B. Type and level columns alternate, hence the step of two.
    for (int i = 0; i < 3; ++i) {
        const Shade& shade = shades[static_cast<std::size_t>(i) % shades.size()];
        at(cells, debris._color._1.type + i * 2) = shade.family;
        at(cells, debris._color._1.level + i * 2) = shade.level;
    }
}

static std::string number_text(double value) {
    char text[32];
    // Four significant digits are enough for a cell, and the test turns a negative zero into 0,
    // which would otherwise print its sign.
    std::snprintf(text, sizeof text, "%.4g", value == 0 ? 0 : value);
    return text;
}

// Builds the row of one tile from blanks, so the helpers write only what there is to say. It needs
// the finished list, because the menu columns depend on the groups of the neighbours.
static Cells compose(int i, const std::vector<Tile>& all, const std::set<std::string_view>& visible) {
    const Tile& tile = all[i];
    const Known& known = tile.known;
    Cells cells(column.number, "_");
    at(cells, column.name[0]) = tile.path;
    for (const auto& page : _Tile::slot_Types)
        if (page.slot.start == i) at(cells, column.slot_Type) = "#";

    // Only the ids just before and after are asked, so the tiles of a group must be numbered in
    // one run. Hidden tiles join no entry.
    const auto same = [&](int other) {
        return !tile.hidden && other >= 0 && other < ids && !all[other].hidden && all[other].group == tile.group;
    };
    // In a run of three the first tile gets enable and the other two contain; a tile without such
    // a neighbour gets neither.
    if (same(i - 1)) at(cells, column.expand.contain) = "#";
    else if (same(i + 1)) at(cells, column.expand.enable) = "#";
    if (same(i - 1) && known.icon) at(cells, column.expand.icon) = "#";

    if (known.price > 0 && !tile.hidden) at(cells, column.price) = std::to_string(known.price);
    std::string name = tile.path;
    for (std::size_t dot; (dot = name.find('.')) != name.npos;) name.replace(dot, 1, "__");
    at(cells, column.data_Name) = name;

    // A hidden twin shows the same picture, mirrored.
    Steps picture = tile.steps;
    bool mirrored = false;
    if (tile.hidden)
        for (auto& step : picture)
            if (const auto other = opposite.find(step); other != opposite.end()) {
                // One step is turned round at a time and kept if that names a visible tile;
                // otherwise it is put back before the next is tried. If none fits, the picture
                // keeps the tile's own name.
                const std::string_view was = std::exchange(step, other->second);
                if (visible.count(join(picture, picture.size(), '.'))) {
                    mirrored = true;
                    break;
                }
                step = was;
            }
    at(cells, column.sprite_Name) = sprite(picture, known.tint);

    // From this id on everything counts as text, so other tiles must be numbered below it.
    const bool sign = i >= id.text.string_.common.standard.standard.black.size_1;
    const std::string depth = known.depth ? known.depth : "Front";
    // "Objects" is a type and not a depth, so such a tile is placed at Front.
    at(cells, column.type) = sign ? "String" : depth == "Objects" ? "Objects" : "Tile";
    at(cells, column.depth) = depth == "Objects" ? "Front" : depth;

    if (known.use) {
        std::istringstream words(known.use);
        // Words take the interact columns in turn: "Sit @ Change_Direction" on a tile facing left
        // gives Sit, Left, Change_Direction.
        int next = column.interact._1;
        for (std::string word; words >> word; ++next) {
            if (word == "@") word = side(tile.steps);
            if (word == "#") word = tile.steps[2] == "a" ? "A" : "B";  // the two speeds of a belt
            at(cells, next) = word;
        }
    }
    faces(cells, known.body, tile.steps);
    switches(cells, known);

    const Size size = known.size.width ? known.size : Size{1, 1};
    // Brings the longer side, at 16 to a cell, to 12. One cell gives a scale of 0.75 and a
    // position of -6, 6; a size of {2, 1} gives 0.375 and -6, 3.
    const double scale = 12.0 / (16 * std::max(size.width, size.height) * known.scale);
    at(cells, column.slot.position.x) = number_text(-8 * size.width * scale);
    at(cells, column.slot.position.y) = number_text(8 * size.height * scale);
    at(cells, column.slot.scale) = number_text(scale);
    at(cells, column.size.width) = at(cells, column.sprite.width) = std::to_string(size.width);
    at(cells, column.size.height) = at(cells, column.sprite.height) = std::to_string(size.height);
    // The middle of the tile, with y counted downwards as negative: {2, 1} gives 1, -0.5.
    at(cells, column.position.x) = number_text(size.width / 2.0);
    at(cells, column.position.y) = number_text(-size.height / 2.0);
    // Two mirrorings cancel out: a mirrored twin whose rule also flips it keeps a positive scale.
    at(cells, column.scale.x) = number_text(mirrored != (known.flip.width == 1) ? -known.scale : known.scale);
    at(cells, column.scale.y) = number_text(known.flip.height == 1 ? -known.scale : known.scale);
    at(cells, column.angle) = std::to_string(known.angle);
    // The last shade in the path colours a tinted picture. An untinted one gets White even if its
    // path names a colour.
    const auto shades = known.tint ? shades_of(tile.steps) : std::vector<Shade>{};
    at(cells, column.color.type) = shades.empty() ? "White" : shades.back().family;
    at(cells, column.color.level) = shades.empty() ? "_" : shades.back().level;

    if (known.light > 0) at(cells, column.light_Level) = std::to_string(known.light);
    if (known.breaks) {
        at(cells, column._break.is_Break) = "#";
        std::istringstream words(known.breaks);
        // Any word other than Up, Down or Slash is taken for Shoot.
        for (std::string word; words >> word;)
            at(cells, word == "Up"      ? column._break.type.press.up
                      : word == "Down"  ? column._break.type.press.down
                      : word == "Slash" ? column._break.type.hit.slash
                                        : column._break.type.hit.shoot) = "#";
    }
    debris(cells, tile, size);
    return cells;
}

// ---- Tables

// The first id of each table.
// clang-format off
static const int starts[] = {
    id.empty, first_of(id.home.frame), first_of(id.home.wallpaper), first_of(id.home.furniture.small),
    first_of(id.home.furniture.large), first_of(id.home._object), first_of(id.home.kitchen), first_of(id.park),
    first_of(id.easter), first_of(id.japanese), first_of(id.block), first_of(id.color), first_of(id.color.slope),
    first_of(id.color.circle), first_of(id.transparent), first_of(id.text), first_of(id.text.string_.common),
    first_of(id.text.string_.chinese), ids,
};
// clang-format on
static_assert(std::size(starts) == std::size(Init__Db__Tile::tables) + 1);

// The game reads each row once while it is composed: a word that it would not know ends the build.
static int wrong(const Cells& cells) {
    struct _Tile::Tiles tile;
    // These are views into the cells, which must stay as they are while the row is read.
    const std::vector<std::string_view> texts(cells.begin(), cells.end());
    Table_Row row(0, texts);
    read_tile(row, tile);
    if (row.wrong >= 0) return row.wrong;
    // These values can be read, yet a tile cannot do with them. The result is the column to blame,
    // and -1, which matches no cell in main, means that none is.
    if (tile.size.width < 1 || tile.size.height < 1) return column.size.width;
    if (tile.sprite.scale.x == 0 || tile.sprite.scale.y == 0 || tile.slot.scale == 0) return column.scale.x;
    if (tile.sprite.color.a == 0) return column.color.type;
    if (tile.debris.colors.empty()) return column.debris._color._1.type;
    return -1;
}

int main() {
    static_assert(std::size(tile_names) == ids + 1);
    const auto all = tiles();
    // Holds views into the paths of all, so that list must not change from here on.
    std::set<std::string_view> visible;
    for (const Tile& tile : all)
        if (!tile.hidden) visible.insert(tile.path);
    std::set<std::string> names;
    for (std::size_t table = 0; table < std::size(Init__Db__Tile::tables); ++table) {
        Sheet sheet(Init__Db__Tile::tables[table], Init__Db__Tile::headline, column.number);
        // A table ends where the next one starts, so starts must rise in the order of the tables;
        // its last entry, ids, closes the last table.
        for (int i = starts[table]; i < starts[table + 1]; ++i) {
            const Cells cells = compose(i, all, visible);
            std::string name = cells[column.data_Name];
            std::transform(name.begin(), name.end(), name.begin(),
                           [](char letter) { return static_cast<char>(std::tolower(letter)); });
            // Names are compared in lower case, so two that differ only in capitals collide, even
            // across tables. A repeated name is blamed on its own column and the row is not read.
            const int bad = names.insert(name).second ? wrong(cells) : column.data_Name;
            for (int cell = 0; cell < column.number; ++cell) {
                if (cell == bad) sheet.fail("\"" + cells[cell] + "\" will not do for " + tile_names[i]);
                sheet.cell(cells[cell]);
            }
            sheet.end();
        }
    }
}
