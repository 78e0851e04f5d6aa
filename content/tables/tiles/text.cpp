#include "content/tables/tiles/rule.h"

const std::vector<Rule> text_rules{
    {.of = "text", .atlas = "Front_Text_Common", .tint = true, .group = by_color},
    {.of = "text.symbol", .group = by_shape},
    {.of = "text.english.*.capital", .atlas = "Front_Text_English_Capital"},
    {.of = "text.english.*.small", .atlas = "Front_Text_English_Small"},
    {.of = "text.japanese.*.hiragana", .atlas = "Front_Text_Japanese_Hiragana"},
    {.of = "text.japanese.*.katakana", .atlas = "Front_Text_Japanese_Katakana"},

    {.of = "text.string_", .atlas = "Empty", .depth = "Text", .group = 5},
    {.of = "text.string_.*.black.size_3", .icon = true},
    {.of = "text.string_.*.reversal|rotate", .group = 6},
    {.of = "text.string_.*.rotate.left", .angle = 90},
    {.of = "text.string_.*.rotate.right", .angle = -90},
};
