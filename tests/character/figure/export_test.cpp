/*
 * Poses a figure from the image tables, exports it as text and compares that text with the table
 * rows it came from. row_of reads the expected fields from the content files, and section_of cuts
 * the matching section out of the export. Both give lists of strings that are compared field by
 * field.
 */
#include <gtest/gtest.h>

#include "character/figure/composer.h"
#include "character/poses/ids.h"
#include "drive/figure_commands.h"
#include "engine/ability.h"
#include "engine/file.h"
#include "engine/text.h"
#include "tests/character/wardrobe.h"

namespace {

using Fields = std::vector<std::string>;

// Skips six header lines and the first ten columns: for Img 0 the row is the line at index 6 and
// its first field that of column 10. The row must have at least ten columns.
Fields row_of(const std::string& table, int Img) {
    constexpr int headers = 6, name_columns = 10;
    const std::string path = ability().content + "DataBase/Image/Database__Image__" + table + ".csv";
    const std::string text = file_read(path).value();
    const auto row = split(split(text, "\n").at(headers + Img), ",");
    return {row.begin() + name_columns, row.end()};
}

// A section is its name, a line end and one line of fields parted by tabs; the 2 steps over the
// line end. The name has to occur in the text, as the result of find is used directly.
Fields section_of(const std::string& text, const std::string& name) {
    const auto from = text.find(name + "\r\n") + name.size() + 2;
    const auto fields = split(std::string_view(text).substr(from, text.find('\r', from) - from), "\t");
    return {fields.begin(), fields.end()};
}

// What is exported can be pasted back.
TEST(Pose_Export, gives_the_rows_that_posed_the_figure) {
    use_wardrobe();
    const Obj stage = object({});
    Player__Image figure = Image_Body(stage);
    for (const int Img : {pose.run.standard[2], pose.gesture.victory.standard.left, pose.drink.standard.action.slim}) {
        Character__Sprite::Set__Body(figure, Img, _Dressing::Defaults(), Figure_Depths::Menu());
        const std::string text = pose_export(figure);
        for (const std::string table :
             {"Arm_Pivot", "Body_Pivot", "Foot_Pivot", "Head_Sprite", "Leg_Pivot", "Hand_Sprite__Standard"}) {
            // Hand_Sprite__Standard is exported as Hand_Sprite, so the name is cut at the double
            // underscore; a name without one stays whole.
            const Fields row = row_of(table, Img), exported = section_of(text, table.substr(0, table.find("__")));
            ASSERT_EQ(exported.size(), row.size()) << table;
            for (std::size_t i = 0; i < row.size(); ++i) {
                if (row[i].empty()) continue;  // of a hidden piece
                float a = 0, b = 0;
                // Fields that both read as numbers may differ slightly, as their spelling can;
                // otherwise the text must match exactly.
                if (parse(exported[i], a) && parse(row[i], b)) EXPECT_NEAR(a, b, 0.001f) << table << ' ' << i;
                else EXPECT_EQ(exported[i], row[i]) << table << ' ' << i;
            }
        }
        EXPECT_TRUE(text.starts_with("Arm_Pivot\r\n"));
        EXPECT_NE(text.find("\r\n\r\n\r\nPlus_Sprite\r\n"), text.npos);
        EXPECT_TRUE(text.ends_with("\tBack\t_\t_"));
    }
    stage.destroy();
}

}  // namespace
