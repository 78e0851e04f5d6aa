#include "blocks/items.h"

#include <vector>

#include "blocks/rule.h"

namespace {

// The first rule that speaks of something counts.
Item add(Item item, const Item& rule) {
    if (!item.draw) item.draw = rule.draw;
    if (!item.paint) item.paint = rule.paint;
    if (!item.icon) item.icon = rule.icon;
    if (item.moves[0].type < 0 && item.rain < 0) {
        item.moves[0] = rule.moves[0];
        item.moves[1] = rule.moves[1];
        item.rain = rule.rain;
    }
    if (item.sound.kind < 0) item.sound = rule.sound;
    if (!item.light.when) item.light.when = rule.light.when;
    if (!item.light.size) item.light.size = rule.light.size;
    if (item.light.at == Vec2{}) item.light.at = rule.light.at;
    if (!item.light.color.a) item.light.color = rule.light.color;
    item.light.astronomical |= rule.light.astronomical;
    item.light.back |= rule.light.back;
    if (item.ground == Ground::none) item.ground = rule.ground;
    return item;
}

// Each id has the number of a record; few differ.
struct Items {
    std::vector<Item> records{{}};
    std::uint16_t numbers[_Tile::id.number] = {};

    Items() {
        for (const Theme& theme : themes()) {
            for (const Rule& rule : theme.rules) apply(rule);
            for (const Paint& paint : theme.paints)
                apply({paint.of, {.draw = Painted, .icon = Painted, .paint = &paint}});
        }
    }

    void apply(const Rule& rule) {
        // By record: its copy with this rule added, which all ids of that record then share. An id whose record is
        // newer than the rule has been through already.
        std::vector<std::uint16_t> became(records.size());
        for (auto& range : rule.of.ranges)
            for (int start = range.first; start <= range.last; start += range.step)
                for (int id = start; id < start + (range.step == 1 ? 1 : range.width); ++id) {
                    std::uint16_t& number = numbers[id];
                    if (number >= became.size()) continue;
                    if (!became[number]) {
                        became[number] = static_cast<std::uint16_t>(records.size());
                        records.push_back(add(records[number], rule.is));
                    }
                    number = became[number];
                }
    }
};

}

const Item& Item_Of(int id) {
    static const Items items;
    return items.records[0 <= id && id < _Tile::id.number ? items.numbers[id] : 0];
}
