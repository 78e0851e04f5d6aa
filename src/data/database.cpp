#include "data/database.h"

#include "engine/text.h"

Table _Database::Read(std::string_view Path, int Head_Line, char Split) {
    return Table::read("DataBase/" + std::string(Path) + ".csv", Head_Line, Split);
}

void _Database::Price_Set(int& Price, std::string_view Get) {
    if (float tier = 0; parse(Get, tier)) Price = static_cast<int>(tier);
}
