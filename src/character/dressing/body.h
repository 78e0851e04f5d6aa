#pragma once
#include <array>
#include <string_view>
#include <vector>

#include "character/sides.h"
#include "core/sprite_depth.h"
#include "engine/vec.h"
// clang-format off

namespace _Dressing {

struct _Body {
    struct Idle { int standard; struct { int standard, close; } droop; int pocket, slim, kimono; };

    Idle idle = numbered<Idle>();  // how one stands in these clothes
    struct { struct { int upper = _Sprite::number.uppers, lower = _Sprite::number.lowers; } number; } sprite;
};
inline constexpr _Body _body;
inline constexpr std::string_view idle_Words[] = {
    "Standard", "Droop_Standard", "Droop_Close", "Pocket", "Slim", "Kimono"};

// What has no colour of its own is bare: it takes the outfit's body colour.
struct Part_Color { bool enable = false; Color value; };

// A `sprite` is one of the kinds of that part in _Image.
struct _Bodys { bool enable = false; int sprite = 0; Part_Color color_; };
struct _Bodys_Upper : _Bodys { bool dark = false; };  // if bare, a shade darker
struct _Arms_ { bool enable = true; Part_Color color_; };
struct _Arms { std::array<_Arms_, 2> uppers, lowers; _Arms_ sleeve; };  // back, front
struct _Hands { int sprite = 0; struct { Part_Color color_; } skin, clothe; };
struct _Legs { struct { Part_Color color_; } upper, lower; };

namespace Types {
struct Bodys {
    struct { int sprite = 0; bool is_Color = false; Color _color; } neck;
    struct {
        int idle = 0;
        std::array<_Bodys_Upper, _body.sprite.number.upper> uppers;
        std::array<_Bodys, _body.sprite.number.lower> lowers;
        _Bodys back;
    } body;
    Right_Left<_Arms> arm;
    Right_Left<_Hands> hand;
    struct Leg : Right_Left<_Legs> { int sprite = 0; } leg;
    bool foot = false;  // shows the shoes that are worn
};
}  // namespace Types
inline std::vector<Types::Bodys> bodys;

}  // namespace _Dressing
