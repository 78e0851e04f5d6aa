#pragma once
#include "core/sprite_depth.h"
#include "engine/sprite.h"
#include "objects/herd/poses.h"

namespace herd {

// All that is seen of an animal. It belongs to the animal, whose image comes and goes.
struct Seen {
    Pose pose = Pose::idle;
    int frame = 1;  // from 1 to cycle().frames
    Eyes eyes = Eyes::open;
    int tail = 0;                                          // Swish::frame(); seen only on a horse or cow that stands
    int depth = 0;                                         // the first of its three, while nobody rides it
    const struct _Sprite::Player_Images* rider = nullptr;  // his depths: the animal lies behind and before him

    friend bool operator==(const Seen&, const Seen&) = default;
};

// The sprites of an animal that faces right and has its feet at the parent's origin; mirror `obj` or the parent.
struct Image {
    Obj obj;

    static Image Build(Obj parent, Animal, int coat);
    void Show(const Seen&);  // costs one comparison while nothing changes

    Animal animal{};
    int coat = 0;
    Sprite body, before_Rider, tail;
    Seen shown{.frame = -1};
};

// Open for six seconds, shut for a tenth.
struct Blink {
    float timer = 0;
    void Update(float seconds);
    Eyes eyes(Eyes otherwise = Eyes::open) const;
};

// The tail of a horse or a cow hangs for some seconds, then swishes over the flank. A new one hangs.
struct Swish {
    void Update(Animal, float seconds);
    void Flick();  // short, as when a hoof scrapes
    int frame() const { return *next; }

private:
    static constexpr int hanging = 0;
    const int* next = &hanging;
    float left = 0;
};

}  // namespace herd
