#pragma once
#include <array>
#include <string>
#include <string_view>

#include "engine/ids.h"
#include "world/grid/spot.h"

// What a message is made of. A kind of field says once how it is written, read and checked, so the code that acts on a
// message never sees a bad value. Any struct with a `Value`, a `write` and a `read` is one.

inline constexpr std::string_view field_Separator = "¦";

struct Payload_Writer {
    std::string_view separator = field_Separator;
    std::string text;
    bool empty = true;

    void Put(std::string_view Field);
    void Put(int);
    void Put(float);  // to seven digits
};

// False: there is no further field. What is no number reads as 0.
struct Payload_Reader {
    std::string_view rest;
    std::string_view separator = field_Separator;
    bool ended = false;

    bool Take(std::string_view& Field);
    bool Take(int&);
    bool Take(float&);
    bool Take__Rest(std::string_view&);  // unsplit
};

bool Term__Text(std::string_view, int Limit);  // UTF-8 on one line, and no longer. Show it through `plain`

namespace field {

template <class Number, int Least, int Most>
struct Bounded {
    using Value = Number;
    static constexpr Number most = Most;
    static void write(Payload_Writer& out, Number value) { out.Put(value); }
    static bool read(Payload_Reader& in, Number& value) { return in.Take(value) && Least <= value && value <= Most; }
};
template <int Least, int Most>
using Range = Bounded<int, Least, Most>;  // a fraction is cut off when it is sent
template <int Least, int Most>
using Real = Bounded<float, Least, Most>;
template <class Tree>
using Id = Range<0, count_of<Tree> - 1>;

using Any = Range<-0x7fffffff, 0x7fffffff>;  // a number that is only compared
using Tile_Layer = Range<0, 5>;
using Speed = Real<-5000, 5000>;
using Whole_Speed = Range<-5000, 5000>;
using Angle = Range<-720, 720>;

struct Flag {
    using Value = bool;
    static void write(Payload_Writer& out, bool value) { out.Put(value ? "1" : "0"); }
    static bool read(Payload_Reader&, bool&);
};

struct Facing : Range<-1, 1> {
    static bool read(Payload_Reader& in, int& value) { return in.Take(value) && (value == 1 || value == -1); }
};

// Inside the world.
struct Cell {
    using Value = Spot;
    static void write(Payload_Writer&, Spot);
    static bool read(Payload_Reader&, Spot&);
};

// In units: in the world, or as far outside as a flight or a fall may lead.
struct World_Place {
    using Value = Vec2;
    static void write(Payload_Writer&, Vec2);
    static bool read(Payload_Reader&, Vec2&);
    static bool Term__X(float), Term__Y(float);
};
struct Whole_Place : World_Place {
    static void write(Payload_Writer&, Vec2);
};

// Received texts point into the message: copy what is kept.
template <int Limit>
struct Text {
    using Value = std::string_view;
    static void write(Payload_Writer& out, std::string_view value) { out.Put(value); }
    static bool read(Payload_Reader& in, std::string_view& value) { return in.Take(value) && Term__Text(value, Limit); }
};
template <int Limit>
struct Rest : Text<Limit> {
    static bool read(Payload_Reader& in, std::string_view& value) {
        return in.Take__Rest(value) && Term__Text(value, Limit);
    }
};
// All the rest, whatever it holds: a file, a recording.
template <std::size_t Most>
struct Bytes : Text<0> {
    static bool read(Payload_Reader& in, std::string_view& value) {
        return in.Take__Rest(value) && value.size() <= Most;
    }
};

// So many in one field, with a separator of their own.
template <class Field, int Count, const std::string_view& Separator>
struct List {
    using Value = std::array<typename Field::Value, Count>;
    static void write(Payload_Writer& out, const Value& values) {
        Payload_Writer inner{Separator};
        for (const auto& value : values) Field::write(inner, value);
        out.Put(inner.text);
    }
    static bool read(Payload_Reader& in, Value& values) {
        Payload_Reader inner{.separator = Separator};
        if (!in.Take(inner.rest)) return false;
        for (auto& value : values)
            if (!Field::read(inner, value)) return false;
        return inner.ended;
    }
};

// Network names. The last two are checked, and not handed to the receiver.
using User = Text<32>;  // anybody's, or none
struct Me : User {      // whom it is for: everybody else drops it
    static bool read(Payload_Reader&, std::string_view&);
};
struct Sender : User {};  // filled in when it is sent, and it must be the true one

}  // namespace field
