#include "data/database.h"

#include "engine/text.h"

Table _Database::Read(std::string_view Path, int Head_Line, char Split) {
    return Table::read("DataBase/" + std::string(Path) + ".csv", Head_Line, Split);
}

Vec2 _Database::Vector2(std::string_view X, std::string_view Y) {
    Vec2 read;
    parse(X, read.x);  // 0, if it isn't a number
    parse(Y, read.y);
    return read;
}

void _Database::Price_Set(int& Price, std::string_view Get) {
    if (float tier = 0; parse(Get, tier)) Price = static_cast<int>(tier);
}
