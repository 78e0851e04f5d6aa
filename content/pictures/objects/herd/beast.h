#pragma once
#include <array>

#include "content/pictures/objects/inks.h"
#include "core/palette.h"
#include "objects/herd/poses.h"

// The four-legged recipe. A species is grids and measures (`Beast`), a frame is where its parts are (`Stance`,
// gaits.cpp), and beast.cpp draws the one in the other. All measures are pixels: x forward, y up from the ground.
namespace herd {

using P = struct _Palette;

// A grid with a pin, "**": the saddle of a trunk, the eye of a head, the root of a tail. A face has two.
struct Piece {
    Picture drawing;
    Vec2 pin;
    float eyes_Apart = 0;
};
Piece piece(std::string_view rows);
Piece face(std::string_view left_half);

struct Beast {
    Animal animal;
    Piece trunk, head, front;
    Piece lap;   // of wool, which closes over the rider's feet
    float back;  // the height of the saddle; the joints below are measured from there
    Vec2 hip, shoulder, withers, dock;

    struct Legs {
        float thigh, shin;           // widths
        const char *fore, *hind;     // inks of the upper leg, the cannon, the pastern and the hoof
        float stride = 4, lift = 3;  // of the walk
        float fore_Lag = 0.25f;      // behind the hind leg of its side: 0 is a pace, 0.5 a trot
    } legs;
    struct Neck {
        float root = 0, top = 0;  // widths
        Vec2 nape;                // from the eye
        char ink = 'b', crest = 0, throat = 0;
        bool woolly = false;
        bool seamless = false;  // no line between it and the head
    } neck;
    struct Tail {
        Piece stub;                                       // or a strand:
        float length = 0, root = 0, middle = 0, tip = 0;  // and its widths
        float thickest = 0.5f, tuft = 1;                  // where, and how suddenly it gets there
        const char* inks = "";                            // of root and tip
    } tail;

    Vec2 eye, eye_Turned, eye_Grazing;
    float grazing;     // by so many degrees the nose goes down
    float flight = 0;  // the frame of the run in which it is stretched out
    bool doe_Eyed = false;
    struct Icon {
        Vec2 eye;
        float back = 15, length = 19, belly = 3.5f;
        bool facing = true;
    } icon;
};

// One animal of a species.
struct Dress {
    const Beast& beast;
    inks::Coat coat;
    bool dark = false;                                     // in the face, where small eyes would be lost
    bool ruff = false;                                     // a shaggy throat, in the ink r
    const Piece *crown = nullptr, *crown_Front = nullptr;  // antlers, behind the head
    bool sockets = false;                                  // a ring round each eye, in the ink e
};
constexpr bool dark(Color color) { return color.r + color.g + color.b < 1; }
constexpr Color blend(Color a, Color b, float share) {
    return {a.r + (b.r - a.r) * share, a.g + (b.g - a.g) * share, a.b + (b.b - a.b) * share};
}
Dress pig(int coat), sheep(int coat), horse(int coat), cow(int coat), deer(int coat), alpaca(int coat);

// How a grid lies: its pin's place, then degrees against the clock after it is squeezed.
struct Placing {
    Vec2 at;
    float angle = 0;
    Vec2 scale{1, 1};
    Vec2 operator()(Vec2 point) const;
};

struct Stance {
    enum Leg { near_Hind, near_Fore, far_Hind, far_Fore };
    Placing trunk, head;
    bool facing = false;       // the viewer
    bool head_Behind = false;  // the near hind leg, which scratches it
    bool legs_Before = false;  // the trunk, all four
    bool tongue = false;
    std::array<Vec2, 4> joints, feet;
    float reach = 1;                // of the legs
    float tail = 0, tail_Wave = 0;  // degrees: lifted backwards, and bent further along its length
    float wind = 0;                 // in the mane
    Eyes eyes = Eyes::open;
};
Stance stance(const Beast&, Cel);
Stance icon_stance(const Beast&);

}  // namespace herd
