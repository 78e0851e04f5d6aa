#include "data/dressing/loader.h"

#include "data/init_content.h"

namespace {

// One in each frame. Icons copy head colours, faces name their parts, and held items their sets of poses.
constexpr void (*tables[])() = {load_head_colors, load_face_parts,  load_faces, load_heads,
                                load_hats,        load_bodies,      load_foots, load_handheld_places,
                                load_handhelds,   load_other_colors};

std::size_t next = 0;

}  // namespace

bool Init__Db__Dressing::_Update() {
    tables[next]();
    next = (next + 1) % std::size(tables);
    return next == 0;
}

int Init__Db__Dressing::Percent() { return static_cast<int>(100 * next / std::size(tables)); }

void read_sold(const Sold_Table& table, const std::function<void(Table_Row&)>& read) {
    const int count = _Dressing::_id::numbers[table.type];
    auto& items = _Dressing::_commons[table.type];
    auto& tabs = _Dressing::slot_Types[table.type];
    items.assign(count, {});
    tabs.clear();
    Expand_Rows groups;
    read_rows(table.form, count, [&](Table_Row& row) {
        _Dressing::_Common& item = items[row.id];
        Sold_Mark mark;
        columns(row, mark, table.tabs);
        if (mark.tab || tabs.empty()) {
            groups.end();
            tabs.push_back({.start = row.id});
        }
        _Dressing::Slot_Types& tab = tabs.back();
        tab.end = row.id;
        ++tab.number;
        if (groups.add(row.id, item.expand, mark.opens, mark.inside, mark.icon)) tab.id.push_back(row.id);

        item.price = mark.price;
        item.data_Name = mark.data_Name;
        // What has a price stays locked until its mark has been read.
        item.unlock = {.unlocked = item.price == 0};
        read(row);
    });
    _Dressing::Index_Names(table.type);
}
