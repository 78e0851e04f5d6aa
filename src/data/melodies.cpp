/*
 * Makes the list of melodies anew from one table, a row for each id, and then fills in their names
 * for the language in the settings. `Language` can also run alone: it reads the table again and
 * changes nothing but the names.
 */
#include "data/melodies.h"

#include "core/global.h"
#include "data/database.h"
#include "data/init_content.h"

namespace {

constexpr struct { int dataname, price, sheet_Music, name; } column{0, 1, 2, 3};  // a name for each language

Table table() { return _Database::Read("Melody/Database__Melody", 2, _Database::txt); }

}  // namespace

bool Init__Db__Melody::_Update() {
    Table rows = table();
    _Melody::melodys.assign(rows.rows(), {});
    for (int id = 0; auto& melody : _Melody::melodys) {
        melody.data_Name = rows.cell(id, column.dataname);
        _Database::Price_Set(melody.price, rows.cell(id, column.price));
        // The id moves on here, once the last cell of the row has been read.
        melody.sheet_Music = rows.cell(id++, column.sheet_Music);
    }
    _Melody::Language(Global.setting.language);
    return true;
}

void _Melody::Language(int Language) {
    Table rows = table();
    // The names begin at column 3, so a `Language` of 2 reads column 5.
    for (int id = 0; auto& melody : melodys) melody.name = rows.cell(id++, column.name + Language);
}
