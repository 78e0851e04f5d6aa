/*
 * Damages the files of a saved world at random, opens the world again and demands that it can
 * still be played and written, with nothing outside its folder touched. The whole files are read
 * into memory once, and each round starts from them in an emptied folder, so damage doesn't pile
 * up. `roll` drives the choices from a generator of its own with a fixed seed.
 */
#include <gtest/gtest.h>

#include <cstdlib>

#include "tests/world/files/fixture.h"
#include "world/edit/change.h"
#include "world/edit/toggle.h"

namespace {

Random dice{1};
// Callers use the result as an index into that many entries, so it has to stay below `sides`.
int roll(std::size_t sides) { return dice.whole(0, static_cast<int>(sides)); }

std::string damaged(std::string text, const std::string& other) {
    static constexpr std::string_view words[] = {
        "2147483647", "-2147483648", "99999999999999999999", "-1",   "", ",", ";", ";;",
        "nan",        "\xFF\xFE",    "0,0,100,100;",         "-../x"};
    for (int times = 1 + roll(3); times > 0; --times) {
        // The end itself may be chosen, which `insert`, `replace` and `substr` accept; only access
        // to a single character needs the check against the size.
        const auto at = static_cast<std::size_t>(roll(text.size() + 1));
        switch (roll(7)) {
            case 0: text.resize(at); break;
            case 1:
                // The shift binds tighter than `^`, so exactly one bit of the byte flips: with a
                // roll of 0, `4` becomes `5`.
                if (at < text.size()) text[at] = static_cast<char>(text[at] ^ 1 << roll(8));
                break;
            case 2: text.insert(at, words[roll(std::size(words))]); break;
            case 3: text.replace(at, static_cast<std::size_t>(roll(9)), words[roll(std::size(words))]); break;
            // Joins the front of one file to the tail of another. `other` may be shorter, and
            // `substr` throws for a start beyond its end.
            case 4: text = text.substr(0, at) + other.substr(std::min(at, other.size())); break;
            case 5: text += text.substr(at); break;
            default:
                if (at < text.size()) text[at] = "0123456789,;-"[roll(13)];
                break;
        }
    }
    return text;
}

}  // namespace

// PIMO_DAMAGED=10000 for a long run.
struct Damaged_Worlds : testing::Test, World_Files {};
TEST_F(Damaged_Worlds, DoNoHarm) {
    enter_new(Data__New::terrain.nature, Data__New::geology.grass.light);
    for (int i = 0; i < 40; ++i) {
        Tile__Change::Add(i, 70, _Tile::id.text.string_.common.standard.standard.black.size_1, i % 3 ? "a" : ",");
        Tile__Change::Add(2 * i, 75,
                          _Tile::toggle.saves.empty()
                              ? 1
                              : _Tile::toggle.saves[static_cast<std::size_t>(i) * 7 % _Tile::toggle.saves.size()]);
        Tile__Toggle::_State(2 * i, 75, _Tile::depth.front, 1, 0, false);
    }
    // The changes above may still be waiting in memory; they must be on the disk before the folder
    // is read.
    Data__Write::Flush();
    std::vector<std::pair<std::string, std::string>> whole;
    for (const std::string& name : folder_list(folder)) whole.emplace_back(name, *file_read(folder + name));
    // A batch left half done is part of the start: the list names one file to be replaced by its
    // `.next` and, after a minus, one to be deleted. Both texts can be damaged like the others.
    whole.emplace_back("Batch.txt", "\xEF\xBB\xBF" + whole[0].first + ";-" + whole[1].first);
    whole.emplace_back(whole[0].first + ".next", whole[0].second);
    const std::string worlds = _Path.local._creation.world, precious = ability().data + "/precious.txt";
    file_write(precious, "mine");

    const char* wanted = std::getenv("PIMO_DAMAGED");
    for (int left = wanted ? std::atoi(wanted) : 50; left > 0; --left) {
        SCOPED_TRACE(left);
        folder_remove(worlds);
        folder_make(folder);
        for (const auto& [name, text] : whole) {
            const bool hit = roll(4) == 0;
            // A quarter of the files is hit, and one in eight of those isn't written at all, so
            // about one in 32 is missing.
            if (!hit || roll(8))
                file_write(folder + name, hit ? damaged(text, whole[roll(whole.size())].second) : text, false);
        }
        enter();
        // It can be played and kept.
        const int x = roll(100);
        ASSERT_TRUE(Tile__Change::Add(x, 90, 1));
        ASSERT_TRUE(Data__Write::Flush());
        ASSERT_EQ(mag->tile->Id_(x, 90, _Tile::depth.back), 1);
        ASSERT_EQ(file_read(precious), "mine");
        // The two are `Save` and `precious.txt`: a damaged name in the batch must not create or
        // delete anything beside them.
        ASSERT_EQ(folder_list(ability().data).size(), 2u);
    }
}
