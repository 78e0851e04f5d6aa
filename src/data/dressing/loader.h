#pragma once
#include <array>
#include <vector>

#include "character/dressing/catalogue.h"
#include "data/row.h"

// A table of things that are sold. Each row starts with the same head: names that nobody reads, [a mark that starts
// the next tab,] three marks for groups, price, data name.
struct Sold_Table {
    int type;
    Table_Form form;
    int names;          // columns before the marks
    bool tabs = false;  // has the column for tabs
};

// Fills `_commons` and `slot_Types` of the type. `read` gets each row after its head.
void read_sold(const Sold_Table&, const std::function<void(Table_Row&)>& read);

// Both make their records anew, so the tables may be loaded again.
template <class Record, class Read>
void load_sold(const Sold_Table& table, std::vector<Record>& records, Read read) {
    records.assign(_Dressing::_id::numbers[table.type], Record{});
    read_sold(table, [&](Table_Row& row) { read(row, records[row.id]); });
}
template <class Record, class Read>
void load_parts(const Table_Form& form, int count, std::vector<Record>& records, Read read) {
    records.assign(count, Record{});
    read_rows(form, count, [&](Table_Row& row) { read(row, records[row.id]); });
}

// Two cells that name a head colour: the back and the front of the head in an icon.
std::array<Color, 2> Head__Color(Table_Row&);

void read_pivot(Table_Row&, struct Head_Pivot&);  // eleven cells, of a head or of a hat

// The tables, in the order of their reading.
void load_head_colors();
void load_face_parts();
void load_faces();
void load_heads();
void load_hats();
void load_bodys();
void load_foots();
void load_handheld_places();
void load_handhelds();
void load_other_colors();
