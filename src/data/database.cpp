#include "data/database.h"

#include "engine/text.h"

Table _Database::Read(std::string_view Path, int Head_Line, char Split) {
    return Table::read("DataBase/" + std::string(Path) + ".csv", Head_Line, Split);
}

void _Database::Enable_String_Set(bool& Enable, std::string& String, std::string_view Get) {
    if (!Term_Enable(Get)) return;
    Enable = true;
    String = Get;
}

Vec2 _Database::Vector2(std::string_view X, std::string_view Y) {
    Vec2 read;
    parse(X, read.x);  // 0, if it isn't a number
    parse(Y, read.y);
    return read;
}

void _Database::Depth_Set(int& Depth, std::string_view Get) {
    if (Get == "Back") Depth = 0;
    if (Get == "Front") Depth = 1;
}

void _Database::Price_Set(int& Price, std::string_view Get) {
    if (float tier = 0; parse(Get, tier)) Price = static_cast<int>(tier);
}
