/*
 * Reads eight lists of given names, a male and a female one for each of four languages, from
 * tables into the global _Name, taking one name per row from the first column.
 */
#include "text/names.h"

#include "engine/table.h"

struct _Name _Name;

void Init__Db__Other::Name() {
    const struct {
        const char* language;
        _Name::Names& names;
    } lists[] = {{"Chinese_Simplified", _Name.chinese_Simplified},
                 {"Chinese_Traditional", _Name.chinese_Traditional},
                 {"English", _Name.english},
                 {"Japanese", _Name.japanese}};
    for (const auto& [language, names] : lists) {
        for (const int gender : {_Name.gender.male, _Name.gender.female}) {
            const char* which = gender == _Name.gender.male ? "__Male.csv" : "__Female.csv";
            Table table = Table::read(std::string("DataBase/Name/Database__Name__") + language + which, 0, '\t');
            auto& list = names[gender];
            // Emptied first, so that a second run replaces the names instead of doubling them.
            list.clear();
            for (int row = 0; row < table.rows(); ++row) list.emplace_back(table.cell(row, 0));
        }
    }
}
