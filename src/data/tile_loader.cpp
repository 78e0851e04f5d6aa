/*
 * Loads the tiles from several tables, some rows in each call, and fills the pages of the menu on
 * the way. `Init` clears what an earlier load left and opens the first table; `Progress` is then
 * called until it is true. A row first goes through `list`, which places the tile in the menu, and
 * then through `read_tile`, which fills its record. Tile ids run on from table to table, while
 * lines are counted anew in each, so both are kept between calls.
 */
#include "data/tile_loader.h"

#include <algorithm>
#include <cstring>
#include <map>
#include <memory>
#include <string>

#include "core/palette.h"
#include "data/database.h"
#include "engine/frame.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& column = Init__Db__Tile::_column;
constexpr auto& act = _Tile::interact;

// The words of each list, in the order of its ids.
constexpr std::string_view types[] = {"Tile", "Objects", "String"};
constexpr std::string_view depths[] = {"Back", "Middle", "Front", "Text", "Wire_1", "Wire_2"};
constexpr std::string_view signals[] = {"_", "Switch", "On", "Off", "Add", "Subtract"};
constexpr std::string_view quantities[] = {"_", "S", "M", "L"};

// What one can do with a tile: the flags that its word sets, and the words after it that choose among further flags.
struct Deed {
    std::string_view word;
    int flag;  // -1: none of its own
    std::vector<std::pair<std::string_view, int>> choices;
};
// For deeds that set nothing by their own word, just by the side in the second cell.
Deed facing(std::string_view word, const struct _Tile::Interact::Right__Left__Front_& sides) {
    return {word, -1, {{"Right", sides.right}, {"Left", sides.left}, {"Front", sides.front}}};
}
// Built at the first call and then shared. "Climb" has no choices here because its flag depends on
// two words together, which `read_interacts` matches itself.
const std::vector<Deed>& deeds() {
    static const std::vector<Deed> all{
        {"Liquid", -1, {{"Water", act.liquid.water}, {"Waterfall", act.liquid.waterfall}, {"Lava", act.liquid.lava}}},
        {"Conveyor",
         -1,
         {{"Left", act.conveyor.left},
          {"Right", act.conveyor.right},
          {"Up", act.conveyor.up},
          {"Down", act.conveyor.down}}},
        {"Explode", act.explode, {}},
        {"Pick", act.pick.squat, {{"Up", act.pick.up}, {"Change", act.pick.change}, {"Unchange", act.pick.unchange}}},
        {"Pull_Radish", act.pull_Radish, {}},
        {"Stair", act.stair, {}},
        {"Climb", -1, {}},
        {"Food", act.food, {}},
        {"Kiss", act.kiss, {}},
        {"Gacha", act.gacha, {}},
        {"Sit", -1, {{"Right", act.sit.right}, {"Left", act.sit.left}, {"Front", act.sit.front}}},
        facing("Recline", act.recline),
        {"Kneel", act.kneel, {}},
        facing("Sleep", act.sleep),
        facing("Defecate", act.defecate),
        {"Bathtub", act.bathtub.enable, {{"Left", act.bathtub.hose.left}, {"Right", act.bathtub.hose.right}}},
        facing("Shower", act.shower),
        {"Swing", act.swing, {}},
        {"Armoire", act.armoire, {}},
        {"Tent", act.tent, {}},
        {"Rocking_Horse", act.rocking_Horse, {}},
        facing("Coffin", act.coffin),
        facing("Piano", act.piano),
        {"Vibraphone", act.vibraphone, {}},
        {"Piano_Glass", act.piano_Glass, {}},
        {"Drum_Kit", act.drum_Kit, {}},
        {"Temple_Block", -1, {{"Right", act.temple_Block.right}, {"Left", act.temple_Block.left}}},
        {"Taiko", act.taiko, {}},
        {"Tourist_Train", act.tourist_Train, {}},
        {"Clock", act.clock, {}},
        {"Calendar", act.calendar, {}},
        {"Compass", act.compass, {}},
        {"Calculator", act.calculator, {}},
        {"Eye_Test_Paper", act.eye_Test_Paper, {}},
        {"Crocodile_Dentist", act.crocodile_Dentist, {}},
        {"Pop_Up_Pirate", act.pop_Up_Pirate, {}},
        {"Penguin_Trap", act.penguin_Trap, {}},
        {"Connect_Four", act.connect_Four, {}},
        {"Ludo", act.ludo, {}},
        {"Useless_Box", act.useless_Box, {}},
        {"Animal_Coin_Box", act.animal_Coin_Box, {}},
        {"Easter_Egg", act.easter_Egg, {}},
        {"Menu_Dressing", act.menu.dressing, {}},
        {"Message", act.network.message, {}},
        {"Multiplayer", act.network.multiplayer, {}},
    };
    return all;
}

// Texts of the catalogue. They live as long as the game.
std::string_view keep(std::string_view text) {
    static std::vector<std::unique_ptr<char[]>> pages;
    static std::size_t left = 0;
    static char* next = nullptr;
    // A text that doesn't fit starts a new page, and the rest of the old one stays unused. Pages
    // are never moved or freed, so views handed out earlier stay valid even when the list of pages
    // grows.
    if (text.size() > left) {
        // A page has 262144 bytes, or more if a single text needs it.
        left = std::max<std::size_t>(text.size(), 1 << 18);
        next = pages.emplace_back(new char[left]).get();
    }
    // No closing zero is added: the next text follows directly, so a kept text must be used with
    // its length.
    std::memcpy(next, text.data(), text.size());
    const std::string_view kept(next, text.size());
    next += text.size();
    left -= text.size();
    return kept;
}

// The colours of debris, by the cells that name them. They live as long as the game, and tiles share them.
std::map<std::string, std::vector<Color>, std::less<>> debris_colors;

// Takes three cells: the deed, its choice, and a further word that a few deeds need. Flags are
// only ever added here, so the tile must come in fresh. An empty first cell sets none, and an
// unknown deed marks its column and ends the reading.
void read_interacts(Table_Row& row, struct _Tile::Tiles& tile) {
    row.at(column.interact._1);
    const std::string_view type_1 = row.text(), type_2 = row.text(), type_3 = row.text();
    if (type_1 == "_") return;
    const auto deed = std::ranges::find(deeds(), type_1, &Deed::word);
    if (deed == deeds().end()) return row.bad(column.interact._1);
    auto& flags = tile.interacts;
    if (deed->flag >= 0) flags.set(deed->flag);
    // "All" sets every side of these two deeds. With another deed it matches no choice and marks
    // the second column.
    const bool all = type_2 == "All" && (type_1 == "Sit" || type_1 == "Defecate");
    // Tells whether the second word was understood. An empty one counts as understood, since many
    // deeds have no choice.
    bool chosen = all || type_2 == "_";
    for (auto& [name, value] : deed->choices)
        if (all || name == type_2) {
            flags.set(value);
            chosen = true;
        }
    // Any third word but "A" gives b, an empty cell too.
    if (type_1 == "Conveyor") flags.set(type_3 == "A" ? act.conveyor.a : act.conveyor.b);
    if (type_1 == "Sit" && type_3 == "Change_Direction") flags.set(act.sit.change_Direction);
    // Both words must match the same line: "Front" with "Vertical" sets a flag, while "Side" with
    // "Free" sets none and marks the second column.
    if (type_1 == "Climb") {
        // clang-format off
        const struct { std::string_view where, how; int flag; } ways[] = {
            {"Front", "Free", act.climb.front.free}, {"Front", "Vertical", act.climb.front.vertical},
            {"Side", "Left", act.climb.side.left}, {"Side", "Right", act.climb.side.right},
        };
        // clang-format on
        for (auto& way : ways)
            if (way.where == type_2 && way.how == type_3) {
                flags.set(way.flag);
                chosen = true;
            }
    }
    if (!chosen) row.bad(column.interact._2);
}

// Sets the collider flags of a slope or a slide. The cells after the shape mean different things
// for each: a slope has its side in the next one, a slide has size, bend, half and side in the
// next four.
void read_shape(Table_Row& row, struct _Tile::Tiles& tile) {
    constexpr std::string_view shapes[] = {"_", "Slope", "Slide"}, sides[] = {"L", "R"}, sizes[] = {"1", "2"},
                               bends[] = {"Inside", "Outside"}, halves[] = {"Bottom", "Top"};
    const auto& other = column.collider.other;
    const auto& way = _Tile::collider;
    const bool through = row.at(other.through).flag(), smooth = row.at(other.smooth).flag();
    const int shape = row.at(other.type._1).keyword(shapes);
    tile.collider.slope = shape == 1;
    tile.collider.slide = shape == 2;
    if (tile.collider.slope) {
        const int side = row.keyword(sides, -1);
        // An unknown side leaves the tile a slope without any of the slope's collider flags.
        if (side < 0) return;
        const auto& slope = side == 0 ? way.slope.left : way.slope.right;
        tile.colliders.set(slope.enable);
        tile.colliders.set(slope.through, through);
        tile.colliders.set(slope.smooth, smooth);
    }
    if (tile.collider.slide) {
        // The four cells are read in this order, and all of them before the test below, so one
        // wrong word doesn't shift the others. "2", "Outside", "Top", "R" leads to
        // `way.slide._2.outside.top.right`.
        const int size = row.keyword(sizes, -1), bend = row.keyword(bends, -1), half = row.keyword(halves, -1),
                  side = row.keyword(sides, -1);
        if (std::min({size, bend, half, side}) < 0) return;
        const auto& slides = size == 0 ? way.slide._1 : way.slide._2;
        const auto& arc = bend == 0 ? slides.inside : slides.outside;
        const auto& pair = half == 0 ? arc.bottom : arc.top;
        const auto& slide = side == 0 ? pair.left : pair.right;
        tile.colliders.set(slide.enable);
        tile.colliders.set(slide.through, through);
    }
}

// Reads the quantity and three colours of two cells each. Tiles whose six cells agree get the same
// list, which is made when those cells are first met.
void read_debris(Table_Row& row, struct _Tile::Tiles& tile) {
    tile.debris.quantity = row.at(column.debris.quantity).keyword(quantities);
    std::array<std::string_view, 6> cells;
    std::string key;
    // Stores the cell and adds it to the key in one go. The comma keeps "ab", "c" apart from "a",
    // "bc".
    for (auto& cell : cells) key.append(cell = row.text()) += ',';
    auto found = debris_colors.find(key);
    if (found == debris_colors.end()) {
        std::vector<Color> colors;
        Color color = _Palette::white;
        for (int i = 0; i < 6; i += 2) {
            // A pair that names no colour is left out, so the list may have fewer than three. With
            // i = 2 the cells 2 and 3 are tried, and the column marked is two after that of the
            // first colour.
            if (Init__Database__Color::_Set(color, cells[i], cells[i + 1])) colors.push_back(color);
            else row.bad(column.debris._color._1.type + i);
        }
        found = debris_colors.emplace(key, std::move(colors)).first;
    }
    // Entries added later don't move this one, because the nodes of a `std::map` stay in place.
    tile.debris.colors = found->second;
}

// ---- Tables

Table table;
// `step` is the table being read and `line` the next row in it.
int step, line;
int slot_Type = -1;  // the page of the menu being filled
// Kept between calls, because `Progress` may stop between the head of a group and its members.
Expand_Rows groups;

void open_table() {
    table = _Database::Read(Init__Db__Tile::tables[step], Init__Db__Tile::headline);
    line = 0;
}

// Puts the id on its page of the menu, unless the entry before it stands for it.
void list(Table_Row& row) {
    const int id = row.id;
    if (row.at(column.slot_Type).flag()) {
        // A group can't reach over into the next page.
        groups.end();
        ++slot_Type;
    }
    // Rows before the first marked page, or after the last one there is room for, stand in no
    // menu.
    if (slot_Type < 0 || slot_Type >= _Tile::slot_Type.number) return;
    auto& page = _Tile::slot_Types[slot_Type];
    auto& tile = _Tile::tiles[id];
    // Ids past the last slot that still belong to the page are hidden. If `slot.end` is 120 and
    // `all` is 150, that holds for the tiles 121 to 150.
    tile.slot.hide = page.slot.end < id && id <= page.all;
    const bool opens = row.at(column.expand.enable).flag(), inside = row.at(column.expand.contain).flag(),
               icon = row.at(column.expand.icon).flag();
    // A tile outside the slots of its page isn't listed, and it also closes the open group, so
    // that no later tile joins a head across the gap.
    if (id < page.slot.start || id > page.slot.end) groups.end();
    else if (groups.add(id, tile.expand, opens, inside, icon)) page.slot.id.push_back(id);
}

}  // namespace

// Each value is found by its column, so these lines may change places. Just the readers that take
// several cells, such as vectors and colours, need their cells side by side in the table.
void read_tile(Table_Row& row, struct _Tile::Tiles& tile) {
    const auto& c = column;
    tile.price = row.at(c.price).whole();
    tile.data_Name = keep(row.at(c.data_Name).text());
    tile.sprite_Name = keep(row.at(c.sprite_Name).text());
    tile.slot.position = row.at(c.slot.position.x).vector();
    tile.slot.scale = row.at(c.slot.scale).number();
    // `name` makes "_" an empty text here, while the two names above keep it as it stands.
    tile.slot.text = keep(row.at(c.slot.text).name());
    tile.type = row.at(c.type).keyword(types);
    tile.depth = row.at(c.depth).keyword(depths);
    read_interacts(row, tile);
    // The borders are the first flags of the set: flag i comes from the column in `borders[i]`.
    for (int i = 0; i < _Tile::Collider::border_; ++i) tile.colliders.set(i, row.at(c.collider.borders[i]).flag());
    read_shape(row, tile);

    auto& toggle = tile.toggle;
    toggle.state.init = row.at(c.toggle.state.init).whole();
    toggle.state.max = row.at(c.toggle.state.max).whole();
    toggle.save = row.at(c.toggle.save).flag();
    toggle.editor = row.at(c.toggle.editor).flag();
    toggle.action.start = row.at(c.toggle.action.start).flag();
    toggle.action.end = row.at(c.toggle.action.end).flag();
    toggle.hit.slash = row.at(c.toggle.hit.slash).flag();
    toggle.send_Type = row.at(c.toggle.send_Type).keyword(signals);
    toggle.receive._switch = row.at(c.toggle.receive._switch).flag();
    toggle.receive.on = row.at(c.toggle.receive.on).flag();
    toggle.receive.off = row.at(c.toggle.receive.off).flag();
    toggle.receive.add = row.at(c.toggle.receive.add).flag();
    toggle.receive.subtract = row.at(c.toggle.receive.subtract).flag();

    tile.size.width = row.at(c.size.width).whole();
    tile.size.height = row.at(c.size.height).whole();
    tile.sprite.position = row.at(c.position.x).vector();
    tile.sprite.size.width = row.at(c.sprite.width).whole();
    tile.sprite.size.height = row.at(c.sprite.height).whole();
    tile.sprite.scale = row.at(c.scale.x).vector();
    tile.sprite.angle = row.at(c.angle).whole();
    tile.sprite.color = row.at(c.color.type).colour(tile.sprite.color);
    tile.light_Level = row.at(c.light_Level).whole();
    tile._break.is_Break = row.at(c._break.is_Break).flag();
    // These columns stand side by side from `press.up` on, in the order of the flags.
    for (int i = 0; i < _Tile::_break.number; ++i) tile._break.types.set(i, row.at(c._break.type.press.up + i).flag());
    read_debris(row, tile);
}

// The id of the next tile to read, counted through all tables.
int Init__Db__Tile::progress;

void Init__Db__Tile::Init() {
    // Given its full size at once, because `groups` points into a tile from one row to the next
    // and the records must not move.
    _Tile::tiles.assign(_Tile::id.number, {});
    _Tile::toggle.saves.clear();
    for (auto& page : _Tile::slot_Types) page.slot.id.clear();
    // `open_table` below picks its table by `step`, so this has to come before it.
    progress = step = 0;
    slot_Type = -1;
    // Forgets a head that a load stopped halfway may have left, as it points into the old tiles.
    groups.end();
    open_table();
}

// Reads up to `rows` rows and is true once every tile has been read. Opening the next table ends
// the call early, whatever is left of `rows`.
bool Init__Db__Tile::Progress(int rows) {
    while (rows-- > 0) {
        // Rows beyond the last tile are left unread.
        if (progress == _Tile::id.number) break;
        const auto& cells = table.row(line);
        // The width must match exactly, as the columns are found by their numbers.
        if (std::ssize(cells) != column.number)
            fatal("A part of the game is damaged: " + std::string(tables[step]) + ", row " + std::to_string(line) +
                  "\nPlease build the game again. Your worlds are safe.");
        Table_Row row(progress, cells);
        list(row);
        auto& tile = _Tile::tiles[progress];
        read_tile(row, tile);
        if (tile.toggle.save) _Tile::toggle.saves.push_back(progress);
        ++progress;
        if (++line < table.rows()) continue;
        // Leaves before `open_table` could reach past the last table. `step` then equals their
        // count, which the tests below use.
        if (++step == std::ssize(tables)) break;
        open_table();
        return false;
    }
    if (step < std::ssize(tables) && progress < _Tile::id.number) return false;
    // All tables are read, yet tiles are still missing.
    if (progress < _Tile::id.number)
        fatal("A part of the game is too short: its table of tiles.\n"
              "Please build the game again. Your worlds are safe.");
    // Lets go of the last table. The names and texts of the tiles were copied by `keep` and don't
    // need it.
    table = {};
    return true;
}
