/*
 * Turns a figure's head to one of six fixed facings, whatever the state itself shows. Each public
 * method hands a constant Facing to Turn, which copies the state's appearance, puts the facing's
 * values into the copy, mirrors the figure and has head and face redrawn from it. What a facing
 * doesn't replace, such as the image state that ranks the hat, still comes from S.
 */
#include "character/dressing/face.h"
#include "character/figure/composer.h"
#include "character/figure/head.h"

using Self = Character__Sprite__Head__Set;
using _Dressing::_face;

namespace {

constexpr auto head = Character__State._head;
constexpr auto hair = Character__State._hair;
constexpr auto hat = Character__State._hat;
constexpr auto parts = _face.head_Parts.state;
constexpr auto direction = _face.direction;
constexpr auto back_Hair = hair._back._depth;

// The constants below fill these by position, and all are plain ints, so a changed order would
// still compile but mix up the states.
struct Facing {
    int head, hair, hat, head_Parts, direction, back_Hair;
};
constexpr Facing standard{head.standard,  hair.standard,      hat.standard,
                          parts.standard, direction.standard, back_Hair.back};
constexpr Facing profile{head.side, hair.side, hat.side, parts.side, direction.side, back_Hair.middle};
constexpr Facing front{head.front, hair.front, hat.front, parts.front, direction.front, back_Hair.back};
constexpr Facing front_Down{head.front_Down, hair.front, hat.front_Down, parts.front, direction.front, back_Hair.back};
// The direction is front although the head is turned away: it centres the pivots as from the front
// and keeps the profile mouth hidden. The face itself is switched off in Turn through parts.back.
constexpr Facing back{head.back, hair.back, hat.back, parts.back, direction.front, back_Hair.middle};
constexpr Facing back_Up{head.back_Up, hair.back_Up, hat.back_Up, parts.back, direction.front, back_Hair.middle};

// The state's own appearance with another head on it.
void Turn(Player__Image& Image, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths, const Facing& facing,
          int Dir, int Eyes_State = _face.eyes.state.standard) {
    Appearance look = appearance(S);
    look.head.state = facing.head;
    look.hair.state = facing.hair;
    look.hair.back.depth = facing.back_Hair;
    look.hat.state = facing.hat;
    look.mouth.state = Character__State._mouth.full;
    look.face.enable = facing.head_Parts != parts.back;
    look.face.direction = facing.direction;
    look.face.state = {.eyes = Eyes_State,
                       .mouth =
                           facing.direction == direction.side ? _face.mouth.state.side : _face.mouth.state.standard,
                       .head_Parts = facing.head_Parts};
    // Only the standard facing clears these; the others keep the offsets of the state.
    if (facing.head == head.standard) {  // it neither rises nor sinks with the state
        look.head.upper_Position_Y_Offset = look.hair.position_Y_Offset = look.hat.position_Y_Offset = 0;
        look.face.lower_Position_Y_Offset = look.face.upper_Position_Y_Offset = 0;
    }

    // Only x is replaced, so a vertical scale already set on the root survives.
    Image.root.scale({static_cast<float>(Dir), Image.root.scale().y});
    Character__Sprite__Head::Refresh(Image.head, Dressing_Id, S, look, Depths);
    Character__Sprite__Face::Refresh(Image.head, Dressing_Id, Character__Sprite::Image(S, Dressing_Id), look, 1,
                                     Depths);
}

}  // namespace

void Self::Standard(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths, int Dir) {
    Turn(Image, worn, S, Depths, standard, Dir);
}
void Self::Side(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths, int Dir_Standard,
                int Dir_Offset, int Eyes_State) {
    // Two signs multiply into one: -1 and -1 give 1, so an opposite offset turns the profile
    // against the standard direction.
    Turn(Image, worn, S, Depths, profile, Dir_Standard * Dir_Offset, Eyes_State);
}
void Self::Front(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths, int Dir, int Eyes) {
    Turn(Image, worn, S, Depths, front, Dir, Eyes);
}
void Self::Front__Down(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths, int Dir,
                       int Eyes) {
    Turn(Image, worn, S, Depths, front_Down, Dir, Eyes);
}
void Self::Back(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths, int Dir) {
    Turn(Image, worn, S, Depths, back, Dir);
}
void Self::Back__Up(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths, int Dir) {
    Turn(Image, worn, S, Depths, back_Up, Dir);
}
