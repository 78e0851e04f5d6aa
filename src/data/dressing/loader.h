#pragma once
#include <array>
#include <vector>

#include "character/dressing/numbers.h"
#include "data/row.h"

// A table of things that are sold. What all have stands before their own columns.
struct Sold_Table {
    int type;
    Table_Form form;
    bool tabs = false;  // has a mark for the first item of each tab
};
struct Sold_Mark {
    bool tab = false, opens = false, inside = false, icon = false;
    int price = 0;
    std::string data_Name;
};
void columns(auto& row, Sold_Mark& mark, bool tabs) {
    if (tabs) row(mark.tab);
    row(mark.opens, mark.inside, mark.icon, mark.price, mark.data_Name);
}

// Fills `_commons` and `slot_Types` of the type. `read` gets each row after its mark.
void read_sold(const Sold_Table&, const std::function<void(Table_Row&)>& read);

// Both make their records anew, so the tables may be loaded again. The columns of each type stand beside this header.
template <class Record>
void load_sold(const Sold_Table& table, std::vector<Record>& records) {
    records.assign(_Dressing::_id::numbers[table.type], Record{});
    read_sold(table, [&](Table_Row& row) { columns(row, records[row.id]); });
}
template <class Record>
void load_parts(const Table_Form& form, int count, std::vector<Record>& records) {
    records.assign(count, Record{});
    read_rows(form, count, [&](Table_Row& row) { columns(row, records[row.id]); });
}

// Two cells that name a head colour: the back and the front of the head in an icon.
void Head__Color(Table_Row&, std::array<Color, 2>&);

// The tables, in the order of their reading.
void load_head_colors();
void load_face_parts();
void load_faces();
void load_heads();
void load_hats();
void load_bodies();
void load_foots();
void load_handheld_places();
void load_handhelds();
void load_other_colors();
