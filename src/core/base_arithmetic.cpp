#include "core/base_arithmetic.h"

#include <array>
#include <utility>

#include "core/global.h"
#include "text/language.h"

namespace {

// Whether one of the corners of box 1 at this x lies in box 2.
bool corner(float x, Vec2 Pos_1, Vec2 Radius_1, Vec2 Pos_2, Vec2 Radius_2) {
    return Arithmetic::Inside_Range(x, Pos_2.x, Radius_2.x) &&
           (Arithmetic::Inside_Range(Pos_1.y + Radius_1.y, Pos_2.y, Radius_2.y) ||
            Arithmetic::Inside_Range(Pos_1.y - Radius_1.y, Pos_2.y, Radius_2.y));
}

}

bool Arithmetic::Rect_Contact_Rect(Vec2 Pos_1, Vec2 Radius_1, Vec2 Pos_2, Vec2 Radius_2) {
    return corner(Pos_1.x + Radius_1.x, Pos_1, Radius_1, Pos_2, Radius_2) ||
           corner(Pos_1.x - Radius_1.x, Pos_1, Radius_1, Pos_2, Radius_2) ||
           corner(Pos_2.x + Radius_2.x, Pos_2, Radius_2, Pos_1, Radius_1) ||
           corner(Pos_2.x - Radius_2.x, Pos_2, Radius_2, Pos_1, Radius_1);
}

float Arithmetic::looped(float V, float Limit_) {
    if (Limit_ <= 0 || (V >= 0 && V < Limit_)) return V;
    V = std::fmod(V, Limit_);
    if (V < 0) V += Limit_;
    return V < Limit_ ? V : 0;  // a tiny negative one rounds up to the limit
}

void Arithmetic::Date_Check(int& Year, int& Month, int& Day) {
    if (!Inside_Equal(Year, 0, 9999)) Year = 0;
    if (!Inside_Equal(Month, 0, 12)) Month = 0;
    bool leap = Year % 400 == 0 || (Year % 4 == 0 && Year % 100 != 0);
    const std::array<int, 13> days{31, 31, leap ? 29 : 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
    if (!Inside_Equal(Day, 0, days[Month])) Day = 0;
}

std::string Arithmetic::Value_Separate(int Value) {
    std::string text = std::to_string(Value);
    const int sign = Value < 0, length = static_cast<int>(text.size());
    const auto digits = _Language::Digits(Global.setting.language);
    if (length - sign < digits.least) return text;
    for (int at = length - 3; at > sign; at -= digits.next) text.insert(at, 1, digits.mark);
    return text;
}
