#include "data/tile_loader.h"

#include <algorithm>
#include <cstring>
#include <map>
#include <memory>
#include <string>

#include "core/palette.h"
#include "data/database.h"
#include "data/expand.h"
#include "engine/frame.h"
#include "engine/text.h"

namespace {

constexpr auto& column = Init__Db__Tile::_column;
constexpr auto& act = _Tile::interact;
using Words = std::pair<std::string_view, int>;

constexpr Words types[] = {
    {"Tile", _Tile::type.tile}, {"Objects", _Tile::type.objects}, {"String", _Tile::type._string}};
constexpr Words depths[] = {
    {"Back", _Tile::depth.back}, {"Middle", _Tile::depth.middle},  {"Front", _Tile::depth.front},
    {"Text", _Tile::depth.text}, {"Wire_1", _Tile::depth.wire._1}, {"Wire_2", _Tile::depth.wire._2},
};
constexpr auto send = numbered<struct _Tile::Send_Type>();
constexpr Words signals[] = {
    {"_", send._null}, {"Switch", send._switch}, {"On", send.on},
    {"Off", send.off}, {"Add", send.add},        {"Subtract", send.subtract},
};
constexpr Words quantities[] = {
    {"_", _Tile::debris.empty},
    {"S", _Tile::debris.small},
    {"M", _Tile::debris.middle},
    {"L", _Tile::debris.large},
};

// What one can do with a tile: the flags that its word sets, and the words after it that choose among further flags.
struct Deed {
    std::string_view word;
    int flag;  // -1: none of its own
    std::vector<Words> choices;
};
Deed facing(std::string_view word, const struct _Tile::Interact::Right__Left__Front_& sides) {
    return {word, -1, {{"Right", sides.right}, {"Left", sides.left}, {"Front", sides.front}}};
}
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
    if (text.size() > left) {
        left = std::max<std::size_t>(text.size(), 1 << 18);
        next = pages.emplace_back(new char[left]).get();
    }
    std::memcpy(next, text.data(), text.size());
    const std::string_view kept(next, text.size());
    next += text.size();
    left -= text.size();
    return kept;
}

class Row {
public:
    Row(const std::vector<std::string_view>& cells, struct _Tile::Tiles& tile) : cells(cells), tile(tile) {}
    int read();

private:
    std::string_view text(int at) const { return cells[at]; }
    int bad(int at) {
        wrong = wrong < 0 ? at : wrong;
        return 0;
    }
    bool flag(int at) { return text(at) == "#" || (text(at) != "_" && bad(at)); }
    template <class Number>
    Number number(int at) {
        Number value{};
        if (!parse(text(at), value)) return static_cast<Number>(bad(at));
        return value;
    }
    template <std::size_t N>
    int word(const Words (&words)[N], int at, int missing) {
        for (auto& [name, value] : words)
            if (name == text(at)) return value;
        bad(at);
        return missing;
    }
    void interact();
    void shape();
    void debris();

    const std::vector<std::string_view>& cells;
    struct _Tile::Tiles& tile;
    int wrong = -1;
};

void Row::interact() {
    const int at = column.interact._1;
    const std::string_view type_1 = text(at), type_2 = text(at + 1), type_3 = text(at + 2);
    if (type_1 == "_") return;
    const auto deed =
        std::find_if(deeds().begin(), deeds().end(), [&](const Deed& deed) { return deed.word == type_1; });
    if (deed == deeds().end()) return void(bad(at));
    auto& flags = tile.interacts;
    if (deed->flag >= 0) flags.set(deed->flag);
    const bool all = type_2 == "All" && (type_1 == "Sit" || type_1 == "Defecate");
    bool chosen = all || type_2 == "_";
    for (auto& [name, value] : deed->choices)
        if (all || name == type_2) {
            flags.set(value);
            chosen = true;
        }
    if (type_1 == "Conveyor") flags.set(type_3 == "A" ? act.conveyor.a : act.conveyor.b);
    if (type_1 == "Sit" && type_3 == "Change_Direction") flags.set(act.sit.change_Direction);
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
    if (!chosen) bad(at + 1);
}

void Row::shape() {
    const auto& type = column.collider.other.type;
    const auto& way = _Tile::collider;
    const bool through = flag(column.collider.other.through), smooth = flag(column.collider.other.smooth);
    const auto set = [&](int at, bool on) { tile.colliders.set(at, on); };
    if (text(type._1) == "Slope") {
        tile.collider.slope = true;
        const bool left = text(type._2) == "L";
        if (!left && text(type._2) != "R") return void(bad(type._2));
        const auto& slope = left ? way.slope.left : way.slope.right;
        set(slope.enable, true);
        set(slope.through, through);
        set(slope.smooth, smooth);
    } else if (text(type._1) == "Slide") {
        tile.collider.slide = true;
        int at = way.slide._1.inside.bottom.left.enable;  // eight pieces of two flags for each size
        const std::string_view words[][2] = {{"1", "2"}, {"Inside", "Outside"}, {"Bottom", "Top"}, {"L", "R"}};
        for (int i = 0, step = 16; i < 4; ++i, step /= 2) {
            const std::string_view cell = text(type._2 + i);
            if (cell != words[i][0] && cell != words[i][1]) return void(bad(type._2 + i));
            if (cell == words[i][1]) at += step;
        }
        set(at, true);
        set(at + 1, through);
    } else if (text(type._1) != "_") bad(type._1);
}

void Row::debris() {
    static std::map<std::string, std::vector<Color>, std::less<>> known;
    const int first = column.debris._color._1.type;
    std::string key;
    for (int i = first; i < first + 6; ++i) key.append(text(i)) += ',';
    auto found = known.find(key);
    if (found == known.end()) {
        std::vector<Color> colors;
        Color color = _Palette::white;
        for (int i = first; i < first + 6; i += 2) {
            if (Init__Database__Color::_Set(color, text(i), text(i + 1))) colors.push_back(color);
            else bad(i);
        }
        found = known.emplace(key, std::move(colors)).first;
    }
    tile.debris.colors = found->second;
}

int Row::read() {
    const auto& c = column;
    tile.data_Name = keep(text(c.data_Name));
    if (text(c.price) != "_") tile.price = static_cast<int>(number<float>(c.price));
    tile.sprite_Name = keep(text(c.sprite_Name));
    tile.slot.position = {number<float>(c.slot.position.x), number<float>(c.slot.position.y)};
    tile.slot.scale = number<float>(c.slot.scale);
    if (text(c.slot.text) != "_") tile.slot.text = keep(text(c.slot.text));
    tile.type = word(types, c.type, _Tile::type.tile);
    tile.depth = word(depths, c.depth, _Tile::depth.back);
    interact();
    for (int i = 0; i < _Tile::Collider::border_; ++i) tile.colliders.set(i, flag(c.collider.borders[i]));
    shape();

    auto& toggle = tile.toggle;
    toggle.state.init = number<int>(c.toggle.state.init);
    toggle.state.max = number<int>(c.toggle.state.max);
    toggle.save = flag(c.toggle.save);
    toggle.editor = flag(c.toggle.editor);
    toggle.action = {flag(c.toggle.action.start), flag(c.toggle.action.end)};
    toggle.hit.slash = flag(c.toggle.hit.slash);
    toggle.send_Type = word(signals, c.toggle.send_Type, send._null);
    const auto& get = c.toggle.receive;
    toggle.receive = {flag(get._switch), flag(get.on), flag(get.off), flag(get.add), flag(get.subtract)};

    tile.size.width = number<int>(c.size.width);
    tile.size.height = number<int>(c.size.height);
    tile.sprite.position = {number<float>(c.position.x), number<float>(c.position.y)};
    tile.sprite.size.width = number<int>(c.sprite.width);
    tile.sprite.size.height = number<int>(c.sprite.height);
    tile.sprite.scale = {number<float>(c.scale.x), number<float>(c.scale.y)};
    tile.sprite.angle = number<int>(c.angle);
    if (!Init__Database__Color::_Set(tile.sprite.color, text(c.color.type), text(c.color.level))) bad(c.color.type);
    if (text(c.light_Level) != "_") tile.light_Level = number<int>(c.light_Level);
    tile._break.is_Break = flag(c._break.is_Break);
    for (int i = 0; i < _Tile::_break.number; ++i) tile._break.types.set(i, flag(c._break.type.press.up + i));
    tile.debris.quantity = word(quantities, c.debris.quantity, _Tile::debris.empty);
    debris();
    return wrong;
}

// ---- Tables

Table table;
int step, line;
int slot_Type = -1;  // the page of the menu being filled
Expand_Rows<decltype(_Tile::Tiles::expand)> groups;

void open_table() {
    table = _Database::Read(Init__Db__Tile::tables[step], Init__Db__Tile::headline);
    line = 0;
}

// Puts the id on its page of the menu, unless the entry before it stands for it.
void list(const std::vector<std::string_view>& cells, int id) {
    if (_Database::Term_True(cells[column.slot_Type])) {
        groups.end();
        ++slot_Type;
    }
    if (slot_Type < 0 || slot_Type >= _Tile::slot_Type.number) return;
    auto& page = _Tile::slot_Types[slot_Type];
    auto& tile = _Tile::tiles[id];
    tile.slot.hide = page.slot.end < id && id <= page.all;
    const auto& mark = column.expand;
    if (id < page.slot.start || id > page.slot.end) groups.end();
    else if (groups.add(id, tile.expand, cells[mark.enable], cells[mark.contain], cells[mark.icon]))
        page.slot.id.push_back(id);
}

}  // namespace

int read_tile(const std::vector<std::string_view>& cells, struct _Tile::Tiles& tile) { return Row(cells, tile).read(); }

int Init__Db__Tile::progress;

void Init__Db__Tile::Init() {
    _Tile::tiles.assign(_Tile::id.number, {});
    _Tile::toggle.saves.clear();
    for (auto& page : _Tile::slot_Types) page.slot.id.clear();
    progress = step = 0;
    slot_Type = -1;
    groups.end();
    open_table();
}

bool Init__Db__Tile::Progress(int rows) {
    while (rows-- > 0) {
        if (progress == _Tile::id.number) break;
        const auto& cells = table.row(line);
        if (std::ssize(cells) != column.number)
            fatal("A part of the game is damaged: " + std::string(tables[step]) + ", row " + std::to_string(line) +
                  "\nPlease build the game again. Your worlds are safe.");
        list(cells, progress);
        auto& tile = _Tile::tiles[progress];
        read_tile(cells, tile);
        if (tile.toggle.save) _Tile::toggle.saves.push_back(progress);
        ++progress;
        if (++line < table.rows()) continue;
        if (++step == std::ssize(tables)) break;
        open_table();
        return false;
    }
    if (step < std::ssize(tables) && progress < _Tile::id.number) return false;
    if (progress < _Tile::id.number)
        fatal("A part of the game is too short: its table of tiles.\n"
              "Please build the game again. Your worlds are safe.");
    table = {};
    return true;
}
