#include "net/protocol/fields.h"

#include <charconv>

#include "core/manager.h"
#include "engine/letters.h"
#include "net/room/link.h"
#include "world/grid/manager.h"

void Payload_Writer::Put(std::string_view Field) {
    if (!std::exchange(empty, false)) text += separator;
    text += Field;
}

void Payload_Writer::Put(int Value) { Put(std::to_string(Value)); }

void Payload_Writer::Put(float Value) {
    char digits[24];
    char* const end = std::to_chars(digits, std::end(digits), Value, std::chars_format::general, 7).ptr;
    std::replace(digits, end, 'e', 'E');
    Put(std::string_view(digits, end));
}

bool Payload_Reader::Take(std::string_view& Field) {
    if (ended) return false;
    const std::size_t end = rest.find(separator);
    Field = rest.substr(0, end);
    ended = end == rest.npos;
    if (!ended) rest.remove_prefix(end + separator.size());
    return true;
}

static bool Take__Number(Payload_Reader& in, auto& value) {
    std::string_view text;
    if (!in.Take(text)) return false;
    if (!parse(text, value)) value = 0;
    return true;
}
bool Payload_Reader::Take(int& Value) { return Take__Number(*this, Value); }
bool Payload_Reader::Take(float& Value) { return Take__Number(*this, Value); }

bool Payload_Reader::Take__Rest(std::string_view& Rest) {
    Rest = rest;
    return !std::exchange(ended, true);
}

bool Term__Text(std::string_view Text, int Limit) {
    const auto control = [](unsigned char letter) { return letter < ' '; };
    return well_formed(Text) && std::ranges::none_of(Text, control) && length16(Text) <= Limit;
}

namespace field {

bool Flag::read(Payload_Reader& in, bool& value) {
    std::string_view text;
    if (!in.Take(text)) return false;
    value = text == "1";
    return true;
}

void Cell::write(Payload_Writer& out, Spot at) {
    out.Put(mag->tile->Loop(at.x));
    out.Put(at.y);
}
bool Cell::read(Payload_Reader& in, Spot& at) {
    return in.Take(at.x) && in.Take(at.y) && mag->tile->Inside__X(at.x) && mag->tile->Inside__Y(at.y);
}

// A chain that crosses the seam lies unwrapped for a moment; the sky has no ceiling.
static constexpr float beside = 32 * _Tile::pixel_Size, beyond = 1e6;

bool World_Place::Term__X(float X) {
    return -beside <= X && X <= mag->tile->_world_Size.width * _Tile::pixel_Size + beside;
}
bool World_Place::Term__Y(float Y) { return std::abs(Y) <= beyond; }

void World_Place::write(Payload_Writer& out, Vec2 at) {
    out.Put(at.x);
    out.Put(at.y);
}
bool World_Place::read(Payload_Reader& in, Vec2& at) {
    return in.Take(at.x) && in.Take(at.y) && Term__X(at.x) && Term__Y(at.y);
}

void Whole_Place::write(Payload_Writer& out, Vec2 at) {
    out.Put(static_cast<int>(at.x));
    out.Put(static_cast<int>(at.y));
}

bool Me::read(Payload_Reader& in, std::string_view& name) {
    return in.Take(name) && name == Network__Multiplayer__Roomlink::Network_Name();
}

}  // namespace field
