/*
 * Fills the guide counters from one table in a single call. Each counter is emptied first, then
 * takes its type, name and starting value from the cells after the names.
 */
#include "data/init_content.h"
#include "data/row.h"
#include "progress/hints/counters.h"

bool Init__Db__Guide::_Update() {
    constexpr Table_Form form{.path = "Common/Database__Guide", .headers = 1, .columns = 12, .names = 9};
    read_rows(form, _Guide.number, [](Table_Row& row) {
        auto& counter = Hint_Counters::guides[row.id] = {};
        counter.type = static_cast<Hint_Counters::Type>(row.keyword(Hint_Counters::words));
        counter.data_Name = row.text();
        counter.value.init = row.whole();
    });
    return true;
}
