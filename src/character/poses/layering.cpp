/*
 * Works out, for each pose, in which order the sprites of arms, legs, feet, head and hat are
 * drawn. Rows of text name poses by pattern and give ranks, which read_cell turns into numbers and
 * write stores in _images. Init lays down a standing order for all poses, and the later rows
 * change only what they name, so the order of rows matters. Arm_Depth, Leg_Depth and Foot_Depth
 * then turn a stored rank into a depth from the table they are given.
 */
#include "character/poses/layering.h"

#include <unordered_map>

#include "character/poses/layering_rows.h"
#include "character/poses/paths.h"
#include "engine/frame.h"
#include "pose_names.h"

using Self = Character__Image;
using Depths = _Sprite::Player_Images;

namespace {

using Words = std::span<const std::string_view>;
using Layers = decltype(Self::_Images::depth);

// In the order of their ranks.
constexpr std::string_view arm_sets[] = {"tiles",       "back.backs",   "back.fronts", "middles",
                                         "front.backs", "front.fronts", "objects"};
// The place of a name here must match the place of its row in Leg_Depth, and likewise for arms and
// feet, as a rank keeps only the number. Feet list fronts before backs, arms the reverse.
constexpr std::string_view leg_sets[] = {"tiles", "backs", "middles", "fronts"};
constexpr std::string_view foot_sets[] = {"tile.fronts",   "tile.backs",   "back.fronts",  "back.backs",
                                          "middle.fronts", "middle.backs", "front.fronts", "front.backs"};

// Covers every pose, so that a later row may leave cells empty and keep these ranks.
constexpr Layering_Row standing{
    "*", "middles 103254 s", "back.backs 312054 s", {"middles 10", "middle.fronts 01", "backs 10", "back.fronts 01"}};

// The rank of each sprite of a limb; -1 where the cell says nothing.
template <int Sprites>
std::array<int, Sprites> read_cell(std::string_view cell, Words sets, int set_size) {
    // For six arm sprites and sets of eight, "middles 103254" starts at 3 * 8 = 24 and gives 25,
    // 24, 27, 26, 29, 28. A set name changes only the base, so a cell can switch sets midway and
    // go on with the next sprite.
    std::array<int, Sprites> ranks;
    ranks.fill(-1);
    int sprite = 0, first = 0;
    while (!cell.empty()) {
        const auto word = cell.substr(0, cell.find(' '));
        // The last word has no space after it, and min keeps the cut within the cell.
        cell.remove_prefix(std::min(word.size() + 1, cell.size()));
        if (const auto set = std::ranges::find(sets, word); set != sets.end()) {
            first = static_cast<int>(set - sets.begin()) * set_size;
        } else if (word == "hand" || word == "lower") {
            sprite = Sprites - 1;
        } else if (word == "sleeve") {
            sprite = Sprites - 2;
        } else if (word == "s") {
            // The hand, last in the array, fills number.hands places from its rank on, so ranks
            // above it move up to make room. This sees only ranks already read, so "s" belongs
            // after the digits.
            for (int& rank : ranks) rank += rank > ranks.back() ? _Sprite::number.hands - 1 : 0;
        } else {
            for (const char digit : word) {
                // A misspelt set name also ends up here and fails on its first letter.
                if (sprite == Sprites || digit < '0' || digit >= '0' + set_size)
                    fatal("A wrong cell of layering: " + std::string(word));
                ranks[sprite++] = first + digit - '0';
            }
        }
    }
    return ranks;
}

template <class Limb>
void overwrite(Limb& limb, const std::array<int, count_of<Limb>>& named) {
    // bit_cast compiles only if Limb is exactly as large as its ints, and their order in memory is
    // the order of the digits.
    auto ranks = std::bit_cast<std::array<int, count_of<Limb>>>(limb);
    for (std::size_t i = 0; i < ranks.size(); ++i)
        if (named[i] >= 0) ranks[i] = named[i];
    limb = std::bit_cast<Limb>(ranks);
}

template <class Limb>
void write(const std::vector<int>& poses, Right_Left<Limb> Layers::*limbs, Words sets, int set_size,
           std::string_view right_cell, std::string_view left_cell) {
    if (right_cell.empty() && left_cell.empty()) return;
    const auto right = read_cell<count_of<Limb>>(right_cell, sets, set_size);
    const auto left = read_cell<count_of<Limb>>(left_cell, sets, set_size);
    for (const int id : poses) {
        auto& pair = Self::_images[id].depth.*limbs;
        overwrite(pair.right, right);
        overwrite(pair.left, left);
    }
}

// Poses that begin with one word stand together, and most patterns begin with one.
std::vector<int> poses_of(std::string_view patterns) {
    // Maps a first word to its range of ids, end excluded; the empty word stands for all poses.
    // Built once, on the first call.
    static const auto families = [] {
        std::unordered_map<std::string_view, std::pair<int, int>> ranges{{"", {0, pose.number}}};
        for (int id = 0; id < pose.number; ++id) {
            const std::string_view path = pose_names[id];
            ranges.try_emplace(path.substr(0, path.find('.')), id, id).first->second.second = id + 1;
        }
        return ranges;
    }();
    std::vector<int> poses;
    for (const std::string_view pattern : pose_patterns(patterns)) {
        // A pattern that starts with a star gives the empty word and searches everything. A star
        // inside the first word finds no family, and so leads to fatal below.
        const auto family = families.find(pattern.substr(0, pattern.find_first_of(".*")));
        const auto [first, end] = family == families.end() ? std::pair{0, 0} : family->second;
        const auto before = poses.size();
        for (int id = first; id < end; ++id)
            if (pose_matches(pattern, pose_names[id])) poses.push_back(id);
        if (poses.size() == before) fatal("No pose is called " + std::string(pattern));
    }
    return poses;
}

void apply(const Layering_Row& row) {
    const auto poses = poses_of(row.of);
    write(poses, &Layers::arm, arm_sets, _Sprite::number.arms, row.right, row.left);
    write(poses, &Layers::leg, leg_sets, _Sprite::number.legs, row.legs.right_leg, row.legs.left_leg);
    write(poses, &Layers::foot, foot_sets, _Sprite::number.foots, row.legs.right_foot, row.legs.left_foot);
    const std::string_view head = row.head;
    if (head.empty()) return;
    for (const int id : poses) {
        auto& depth = Self::_images[id].depth;
        // Any word but "back" puts the hat in the middle and leaves the head as earlier rows set
        // it.
        depth.hat = head == "back" ? Self::_hat.depth.back : Self::_hat.depth.middle;
        if (head == "back") depth.head = Self::_head.depth.back;
    }
}

}  // namespace

void Self::Init() {
    // Starts afresh, with head and hat in front, before any row is applied.
    _images.fill({.enable = true, .depth = {.hat = _hat.depth.front, .head = _head.depth.front}});
    apply(standing);
    for (const auto rows : {layering_moving(), layering_acts(), layering_seated()})
        for (const Layering_Row& row : rows) apply(row);
    _images[pose.hide].enable = false;
}

int Self::Arm_Depth(const Depths& depths, int Rank) {
    // Undoes the sum of read_cell: rank 28 is row 3, arm_Middles, at index 4. Ranks must lie
    // within 0 to 55, and the 8 must equal number.arms.
    static constexpr std::array rows{&Depths::arm_Tiles,   &Depths::arm_Back_Backs,  &Depths::arm_Back_Fronts,
                                     &Depths::arm_Middles, &Depths::arm_Front_Backs, &Depths::arm_Front_Fronts,
                                     &Depths::arm_Objects};
    return (depths.*rows[Rank / 8])[Rank % 8];
}
int Self::Leg_Depth(const Depths& depths, int Rank) {
    static constexpr std::array rows{&Depths::leg_Tiles, &Depths::leg_Backs, &Depths::leg_Middles, &Depths::leg_Fronts};
    return (depths.*rows[Rank / 2])[Rank % 2];
}
int Self::Foot_Depth(const Depths& depths, int Rank) {
    static constexpr std::array rows{
        &Depths::foot_Tile_Fronts,   &Depths::foot_Tile_Backs,   &Depths::foot_Back_Fronts,  &Depths::foot_Back_Backs,
        &Depths::foot_Middle_Fronts, &Depths::foot_Middle_Backs, &Depths::foot_Front_Fronts, &Depths::foot_Front_Backs};
    return (depths.*rows[Rank / 2])[Rank % 2];
}
