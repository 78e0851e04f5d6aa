#include "data/init_content.h"
#include "data/row.h"
#include "progress/hints/counters.h"

bool Init__Db__Guide::_Update() {
    read_rows({"Common/Database__Guide", 1, 12, 9}, _Guide.number, [](Table_Row& row) {
        auto& counter = Hint_Counters::guides[row.id] = {};
        counter.type = static_cast<Hint_Counters::Type>(row.keyword(Hint_Counters::words));
        counter.data_Name = row.text();
        counter.value.init = row.whole();
    });
    return true;
}
