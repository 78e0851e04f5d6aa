#pragma once
#include <algorithm>
#include <cmath>
#include <string>

#include "core/base_constants.h"
#include "engine/random.h"
#include "engine/vec.h"

// Ranges, chances, angles and pages. Real numbers become whole ones by dropping their fraction.
struct Arithmetic {
    static constexpr bool Inside_Equal(auto V, auto A, auto B) { return A <= V && V <= B; }
    static constexpr bool Inside_Equal_Zero(auto V, auto A) { return 0 <= V && V <= A; }
    static constexpr bool Outside(auto V, auto A, auto B) { return V < A || V > B; }
    static constexpr bool Inside_Range(auto Check, auto V, auto Offset) {
        return V - Offset <= Check && Check <= V + Offset;
    }
    static constexpr bool Position_Inside_Range(Vec2 Check, Vec2 Range, float X_1, float X_2, float Y_1, float Y_2) {
        return Inside_Equal(Check.x, Range.x - X_1, Range.x + X_2) &&
               Inside_Equal(Check.y, Range.y - Y_1, Range.y + Y_2);
    }
    static constexpr bool Position_Inside_Range(Vec2 Check, Vec2 Range, Vec2 Offset) {
        return Position_Inside_Range(Check, Range, Offset.x, Offset.x, Offset.y, Offset.y);
    }
    static constexpr bool Position_Inside_Range(Vec2 Check, Vec2 Range, float Offset) {
        return Position_Inside_Range(Check, Range, {Offset, Offset});
    }
    // Boxes by centre and half size. Only a corner of one inside the other counts: a cross doesn't touch.
    static bool Rect_Contact_Rect(Vec2 Pos_1, Vec2 Radius_1, Vec2 Pos_2, Vec2 Radius_2);

    // Draws: a whole Max is excluded, a real one included.
    static int Random__Range(int Min, int Max) { return random_int(Min, Max); }
    static int Random__Range(int Max) { return random_int(0, Max); }
    static float Random__Range(float Min, float Max) { return random_float(Min, Max); }
    static float Random_Range_Offset(float Std, float Offset) { return random_float(Std - Offset, Std + Offset); }
    static bool Term__Random(int Rate) { return random_int(0, Rate) == 0; }
    static int Random__Alternative__Int() { return random_int(0, 2); }
    static bool Random__Alternative__Bool() { return random_int(0, 2) == 0; }

    static void Limit_Smaller(auto& V, auto Limit_) {
        if (V < Limit_) V = Limit_;
    }
    static void Limit_Bigger(auto& V, auto Limit_) {
        if (V > Limit_) V = Limit_;
    }
    static void Limit(auto& V, auto Min, auto Max) {
        Limit_Bigger(V, Max);
        Limit_Smaller(V, Min);
    }

    // Into 0 (included) to Limit_ (excluded), as often as needed.
    template <class Number>
    static Number Set_Loop(Number V, Same<Number> Limit_) {
        return looped(V, Limit_);
    }
    static float Loop_Angle(float V) { return Set_Loop(V, 360.0f); }

    static float Middle(float A, float B) { return (A + B) * 0.5f; }
    static float Distance(Vec2 V_1, Vec2 V_2) { return std::hypot(V_1.x - V_2.x, V_1.y - V_2.y); }
    static Vec2 VectorInt(Vec2 A) { return {std::trunc(A.x), std::trunc(A.y)}; }
    static float AngleMoveAngle(float Angle) { return (Angle + 270) * 0.017453292f; }
    static Vec2 AngleMove(float Length, float Angle) { return {-std::sin(Angle) * Length, std::cos(Angle) * Length}; }

    static constexpr auto TPS(auto A) { return A * 16; }  // tiles to units

    static constexpr int Page__Max(int Item_Num, int Btn_Num) { return Btn_Num ? (Item_Num - 1) / Btn_Num + 1 : 1; }
    static constexpr int Slot__To__Id(int Page, int Slots_Length, int Offset) {
        return Offset + Slots_Length * (Page - 1);
    }

    // 0 stands for what is not given; so does what cannot be.
    static void Date_Check(int& Year, int& Month, int& Day);
    static std::string Value_Separate(int Value);  // 1,234,567, as the language has it

private:
    static int looped(int V, int Limit_) { return Limit_ > 0 ? (V % Limit_ + Limit_) % Limit_ : V; }
    static float looped(float V, float Limit_);
};
using MyExtension = Arithmetic;
