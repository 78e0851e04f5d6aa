// Reads the tables of the body into _Image: a part of the body in each frame.
#include <span>
#include <unordered_map>

#include "character/poses/image.h"
#include "character/poses/kinds.h"
#include "character/poses/layering.h"
#include "data/init_content.h"
#include "data/row.h"
#include "engine/ability.h"
#include "engine/file.h"
#include "engine/frame.h"

namespace {

using Image = struct _Image;
using Words = std::span<const std::string_view>;

// `headers` counts lines at the top of a file and `name_columns` cells at the start of a row. The
// readers below never get these ten cells, but the widths in `steps` count them.
constexpr int headers = 6, name_columns = 10;
constexpr std::string_view two_depths[] = {"Back", "Front"};
constexpr std::string_view lower_depths[] = {"Back", "Middle_Back", "Middle_Front", "Front"};
constexpr std::string_view back_depths[] = {"Back", "Middle_Back", "Middle_Front", "Front_Back", "Front_Front"};

// Takes nine cells: a flag, then a name, three vectors and a number. A piece that is off still
// passes over the other eight, so that the next reader starts at its own column.
Image::__Sprite piece(Table_Row& row, std::string_view part) {
    if (!row.flag()) {
        row.skip(8);
        return {};
    }
    const std::string name = "Player_" + std::string(part) + "_" + std::string(row.text());
    return {true, picture_id(name), row.vector(), row.vector(), row.vector(), row.number()};
}
Image::Pivot_ placed(Table_Row& row) { return {.position = row.vector()}; }
Image::Pivot_ turned(Table_Row& row) { return {.angle = row.number()}; }
Image::Pivot_ placed_and_turned(Table_Row& row) { return {row.vector(), row.number()}; }

// Braces read their cells from left to right.
template <auto side>
auto both(Table_Row& row) {
    // `decltype` asks for the type alone and reads no cell, so the row moves on by two sides, not
    // three.
    return Right_Left<decltype(side(row))>{side(row), side(row)};
}

Image::Head_Sprites head(Table_Row& row) { return {{row.number()}, {row.vector(), row.number()}, row.vector()}; }
Image::Neck_Sprites neck(Table_Row& row) { return {turned(row), row.vector(), piece(row, "Neck")}; }
Image::Joint_ joint(Table_Row& row) { return {placed(row)}; }
Image::Body_Pivots body(Table_Row& row) {
    // A segment takes five cells: position 2, angle 1, vector 2. Three of them make 15, and the
    // six joints after them take 12.
    const auto segment = [&] { return Image::_Body_Pivot_Body{placed_and_turned(row), row.vector()}; };
    return {{segment(), segment(), segment()}, joint(row), joint(row), both<joint>(row), both<joint>(row)};
}
Image::Body_Upper_Sprites body_upper(Table_Row& row) {
    return {piece(row, "Body_Upper"), piece(row, "Body_Middle"), row.keyword(two_depths)};
}
Image::Body_Lower_Sprites body_lower(Table_Row& row) { return {piece(row, "Body_Lower"), row.keyword(lower_depths)}; }
Image::Body_Back_Sprites body_back(Table_Row& row) { return {piece(row, "Body_Back"), row.keyword(back_depths)}; }

Image::_Arm_Pivot arm_pivot(Table_Row& row) {
    return {{turned(row), row.vector()}, {placed_and_turned(row)}, joint(row), joint(row)};
}
Image::_Arm_Sprite arm(Table_Row& row) {
    // Five pieces of nine cells make 45 for one arm. Both arms take 90, and the ten names bring
    // the row to 100.
    return {{piece(row, "Arm"), piece(row, "Arm")}, {piece(row, "Arm"), piece(row, "Arm")}, piece(row, "Arm")};
}
Image::_Hand_Sprite hand(Table_Row& row) {
    const auto layer = [&] { return piece(row, "Hand"); };
    return {{turned(row), row.vector(), row.number(), {layer(), layer(), layer()}}, joint(row), joint(row)};
}

Image::_Leg_Pivot leg_pivot(Table_Row& row) {
    return {{turned(row), row.vector()}, {placed_and_turned(row), row.vector()}, {placed_and_turned(row)}};
}
Image::Leg_Pivots leg_pivots(Table_Row& row) {
    // The pivot stands before the legs in the table but after them in the record, so it has to be
    // read before the braces.
    const auto pivot = placed(row);
    return {both<leg_pivot>(row), pivot};
}
Image::_Leg_Sprite leg(Table_Row& row) { return {piece(row, "Leg"), piece(row, "Leg")}; }
Image::_Foot_Pivot foot_pivot(Table_Row& row) { return {{turned(row)}, {turned(row)}}; }
Image::_Foot_Sprite foot(Table_Row& row) { return {piece(row, "Foot"), piece(row, "Foot")}; }

Image::_Plus_Sprite hand_plus(Table_Row& row) {
    return {turned(row), piece(row, "Plus"), row.keyword(two_depths), row.colour()};
}
Image::Plus_Sprites plus(Table_Row& row) {
    // The 0 fills the place where `hand_plus` reads a depth word. This part has no such cell, and
    // reading one would shift the colour.
    return {{placed_and_turned(row), piece(row, "Plus"), 0, row.colour()}, both<hand_plus>(row)};
}

// Cuts off the text before `end` and steps over `end` itself: "a,b" gives "a" and leaves "b".
// Without an `end` the whole text is taken, and the minimum keeps the step from passing the end of
// the text.
std::string_view take(std::string_view& text, char end) {
    const auto taken = text.substr(0, text.find(end));
    text.remove_prefix(std::min(taken.size() + 1, text.size()));
    return taken;
}

// Returns what follows the tenth comma, or an empty text if the line has fewer than ten.
std::string_view after_names(std::string_view line) {
    std::size_t at = 0;
    for (int commas = 0; commas < name_columns && at < line.size(); ++at) commas += line[at] == ',';
    return line.substr(at);
}

// `row` counts from 0 below the headings. The value `pose.number` means that lines are left over
// after the last pose.
[[noreturn]] void damaged(const std::string& path, int row) {
    fatal("A part of the game is missing or damaged: " + path + ", row " + std::to_string(row) +
          "\nPlease build the game again. Your worlds are safe.");
}

// Nine rows in ten say what another has said: only a new one is split and read.
template <class Record>
void read_table(Pose_Table<Record>& table, const std::string& name, int columns, Record (*read)(Table_Row&)) {
    const std::string path = ability().content + "DataBase/Image/Database__Image__" + name + ".csv";
    // A file that can't be read counts as empty. Its first row then has 10 + 1 + 0 = 11 cells,
    // fewer than any table here, and ends in `damaged`. The views below all point into `text`, so
    // it must outlive them.
    const std::string text = file_read(path).value_or("");
    std::string_view rest = text, before;
    for (int line = 0; line < headers; ++line) take(rest, '\n');

    std::unordered_map<std::string_view, std::uint16_t> known;
    std::vector<std::string_view> cells;
    for (int id = 0; id < pose.number; ++id) {
        std::string_view line = after_names(take(rest, '\n'));
        // A repeat of the row before needs no search. Row 0 is left out because `before` is still
        // empty, and `cells.back()` would belong to the file of another kind or not exist.
        if (id > 0 && line == before) {
            table.cells.push_back(table.cells.back());
            continue;
        }
        before = line;
        // The number stored for a new line is the place its record will get from the `push_back`
        // below. It counts on through the files of all kinds and must fit into 16 bits.
        const auto [found, is_new] = known.try_emplace(line, static_cast<std::uint16_t>(table.records.size()));
        table.cells.push_back(found->second);
        if (!is_new) continue;
        // The names are already cut off, so n commas mean n + 1 cells besides those ten. A head
        // row of 16 columns needs five commas here.
        if (name_columns + 1 + std::ranges::count(line, ',') != columns) damaged(path, id);
        cells.resize(static_cast<std::size_t>(columns - name_columns));
        for (auto& cell : cells) cell = take(line, ',');
        Table_Row row(id, cells);
        table.records.push_back(read(row));
    }
    if (!rest.empty()) damaged(path, pose.number);
}

// Empties the table, then appends one file for each kind, or a single file if there are none. A
// file adds `pose.number` cells, so those of kind k begin at k * `pose.number`.
template <class Record>
void load(Pose_Table<Record>& table, const std::string& part, int columns, Record (*read)(Table_Row&),
          Words kinds = {}) {
    table = {};
    if (kinds.empty()) read_table(table, part, columns, read);
    for (const auto kind : kinds) read_table(table, part + "__" + std::string(kind), columns, read);
}

// The number in a step is the width of a whole row and must change along with its reader. For the
// neck, ten names, an angle, a vector of two cells and a piece of nine make 22.
constexpr void (*steps[])() = {
    Character__Image::Init,
    [] { load(_Image.head_Sprites, "Head_Sprite", 16, head); },
    [] { load(_Image.neck_Sprites, "Neck_Sprite", 22, neck, body_kinds::necks); },
    [] { load(_Image.body_Pivots, "Body_Pivot", 37, body); },
    [] { load(_Image.body_Upper_Sprites, "Body_Upper_Sprite", 29, body_upper, body_kinds::uppers); },
    [] { load(_Image.body_Lower_Sprites, "Body_Lower_Sprite", 20, body_lower, body_kinds::lowers); },
    [] { load(_Image.body_Back_Sprites, "Body_Back_Sprite", 20, body_back, body_kinds::backs); },
    [] { load(_Image.arm_Pivots, "Arm_Pivot", 30, both<arm_pivot>); },
    [] { load(_Image.arm_Sprites, "Arm_Sprite", 100, both<arm>); },
    [] { load(_Image.hand_Sprites, "Hand_Sprite", 80, both<hand>, body_kinds::hands); },
    [] { load(_Image.leg_Pivots, "Leg_Pivot", 34, leg_pivots); },
    [] { load(_Image.leg_Sprites, "Leg_Sprite", 46, both<leg>, body_kinds::legs); },
    [] { load(_Image.foot_Pivots, "Foot_Pivot", 14, both<foot_pivot>); },
    [] { load(_Image.foot_Sprites, "Foot_Sprite", 46, both<foot>, body_kinds::feet); },
    [] { load(_Image.plus_Sprites, "Plus_Sprite", 50, plus); },
};

int step = 0;

}  // namespace

bool Init__Db__Image::_Update() {
    // After the last step `step` stays at the count, so that `Percent` gives 100. A further call
    // wraps it to 0 and starts the loading again.
    step %= std::ssize(steps);
    steps[step]();
    return ++step == std::ssize(steps);
}
int Init__Db__Image::Percent() { return step * 100 / static_cast<int>(std::size(steps)); }
