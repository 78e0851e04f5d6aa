#pragma once
#include "net/protocol/fields.h"

namespace field {

// A struct as a row of fields. Its shape has the `Value`, and names each member with its kind once, for both ways:
//
//     static bool fields(auto& die, auto each) { return each(Range<1, 7>{}, die.pose) && each(Speed{}, die.speed); }
template <class Shape>
struct Record {
    using Value = typename Shape::Value;
    static void write(Payload_Writer& out, const Value& value) {
        Shape::fields(value, [&](auto kind, const auto& member) {
            kind.write(out, member);
            return true;
        });
    }
    static bool read(Payload_Reader& in, Value& value) {
        return Shape::fields(value, [&](auto kind, auto& member) { return kind.read(in, member); });
    }
};

// The same in one field, with a separator of its own.
template <class Shape, const std::string_view& Separator>
struct Packed_Record {
    using Value = typename Shape::Value;
    using One = List<Record<Shape>, 1, Separator>;
    static void write(Payload_Writer& out, const Value& value) { One::write(out, {value}); }
    static bool read(Payload_Reader& in, Value& value) {
        typename One::Value one{};
        if (!One::read(in, one)) return false;
        value = one[0];
        return true;
    }
};

using Part_Of_Way = Real<0, 1>;
using Short_Time = Real<0, 60>;

}  // namespace field
