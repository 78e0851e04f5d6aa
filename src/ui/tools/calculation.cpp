/*
 * Does the sums of a desk calculator key by key. Input decides whether a key belongs to the first
 * or the second number and passes it to Digit, Work_Out or Clear; Shown turns the current number
 * into digits. The values are doubles, and Decimal finds their decimal digits wherever these are
 * counted or shown.
 */
#include "ui/tools/calculation.h"

#include <charconv>

namespace {

// The minus takes up one of the eleven places, so a negative number has one digit less.
constexpr double largest = 99'999'999'999, smallest = -9'999'999'999;

// A number without its sign, rounded to fifteen digits, so that 0.1 + 0.2 is 0.3.
struct Decimal {
    std::string whole, fraction;

    explicit Decimal(double V) {
        char text[32];
        const char* end = std::to_chars(text, std::end(text), std::abs(V), std::chars_format::scientific, 14).ptr;
        int power = 0;
        std::from_chars(text + 18, end, power);  // "d.ddddddddddddddde+pp"
        std::string digits = text[0] + std::string(text + 2, 14);
        // For 0.05 the digits begin with 5 and the power is -2. Two zeros go in front and the
        // power becomes 0, which leaves 0 as whole and 05 as fraction.
        if (text[17] == '-') digits.insert(0, std::exchange(power, 0), '0');
        whole = digits.substr(0, power + 1);
        fraction = digits.substr(whole.size());
        fraction.erase(fraction.find_last_not_of('0') + 1);
    }
    bool Term__Room() const { return whole.size() + fraction.size() < Calculation::places; }
};

}  // namespace

void Calculation::Digit(int Key, double& V) {
    const Decimal now(V);
    if (!now.Term__Room()) return;
    const int digit = Key % double_Zero;
    if (now.fraction.empty() && !is_Dot) {
        V = V * 10 + digit;
        if (Key == double_Zero && Decimal(V).Term__Room()) V *= 10;
    } else if (digit == 0) {
        // A zero at the end would not change V, so it is only counted until another digit follows.
        float_Zero += Key == double_Zero ? 2 : 1;
    } else {
        double part = digit;
        // Divides once more than there are digits and zeros behind the point: after 1.5 and a
        // zero, a 2 is divided three times and gives 1.502.
        for (int k = now.fraction.size() + std::exchange(float_Zero, 0); k >= 0; --k) part /= 10;
        V += part;
    }
}

void Calculation::Clear() {
    second = is_Dot = false;
    offset = float_Zero = 0;
    function = no_Function;
}

bool Calculation::Work_Out() {
    // In the order of the keys from plus to divide. Testing amount avoids 0 / 0, which is not a
    // number; 5 / 0 is infinite and gets clamped to largest.
    const double results[] = {amount + offset, amount - offset, amount * offset, amount ? amount / offset : 0};
    amount = std::clamp(results[function - plus], smallest, largest);
    is_First = false;
    const bool counts = amount != 0 || offset != 0;
    Clear();
    return counts;
}

bool Calculation::Input(int Key) {
    const bool types = Key <= dot, begins = types && !second;
    if (begins && function != no_Function) {
        second = true;
        is_Dot = false;
        float_Zero = 0;
    } else if (begins && !is_First) {
        *this = {};  // a result makes way for the next number
    }
    double& shown = second ? offset : amount;
    if (Key <= double_Zero) {
        Digit(Key, shown);
    } else if (Key == dot) {
        is_Dot |= Decimal(shown).fraction.empty();
    } else if (Key <= divide) {
        const bool counts = second && Work_Out();
        // Set after Work_Out, which clears the function: 2 + 3 + shows 5 and is ready to add to
        // it.
        function = Key;
        return counts;
    } else if (Key == equal && second) {
        return Work_Out();
    } else if (Key == all_Clear) {
        *this = {};
    } else {
        // Reached by the clear key, and by equals without a second number. The first number is
        // kept.
        Clear();
    }
    return false;
}

Calculation::Display Calculation::Shown() const {
    const double V = second ? offset : amount;
    const auto [whole, fraction] = Decimal(V);
    const std::string sign = V < 0 ? "-" : "";
    Display made{(sign + whole + fraction + std::string(float_Zero, '0')).substr(0, places)};
    made.wholes = whole.size();
    made.decimals = made.digits.size() - sign.size() - whole.size();
    made.point = made.decimals > 0 || is_Dot;
    return made;
}

bool Calculation::Display::Term__Apostrophe(int Place) const {
    // In 1234.5 the 2 has place 3 and is the third digit before the point, so the mark goes left
    // of it. Staying below wholes keeps a mark from the very front, as in 123.
    const int counted = Place + 1 - decimals;
    return counted > 0 && counted < wholes && counted % 3 == 0;
}

std::string Calculation::Display::Text() const {
    std::string text;
    for (int place = digits.size(); const char digit : digits) {
        if (Term__Apostrophe(--place)) text += '\'';
        text += digit;
        if (Term__Dot(place)) text += '.';
    }
    return text;
}
