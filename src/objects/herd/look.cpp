/*
 * Turns a Seen into the pictures and depths of up to three sprites, and runs the clocks for
 * blinking and for the tail. Blink and Swish only keep time: their results reach the screen once
 * they are put into a Seen and handed to Image::Show. Show remembers the last Seen and does
 * nothing while it stays equal.
 */
#include "objects/herd/look.h"

#include "engine/random.h"
#include "objects/coat.h"

namespace herd {

namespace {

constexpr float eyes_Open = 6, eyes_Shut = 0.1f, swish_Time = 0.1f;

// Frames of the tail, up to the one in which it hangs again.
constexpr int horse_Swish[] = {1, 2, 1, 3, 4, 5, 3, 6, 7, 0};
// The closing 0 is both the hanging picture and the end mark by which Swish::Update stops, so 0
// can't stand earlier in a list.
constexpr int cow_Swish[] = {1, 2, 3, 4, 5, 3, 6, 8, 1, 7, 0};
constexpr int flick[] = {1, 2, 0};

Picture_Id picture_of(Animal animal, int coat, Cel cel) {
    static std::vector<Coat_Pictures> pictures(std::begin(names), std::end(names));
    return pictures[static_cast<int>(animal)](coat, cel.number());
}

// A rider sits behind the deer's head and in the sheep's wool. A head that is turned to the viewer is between his arms.
int depth_before(const struct _Sprite::Player_Images& rider, Animal animal) {
    if (animal == Animal::deer) return rider.objects_Fronts[0];
    return animal == Animal::sheep ? rider.objects_Middle_Fronts[0] : rider.objects_Middle_Backs[0];
}

}  // namespace

// `shown` keeps its frame of -1, so the first Show with a frame from 1 up always draws.
Image Image::Build(Obj parent, Animal animal, int coat) {
    const Obj obj = object(parent);
    return {obj, animal, coat, coat_sprite(obj, 0), coat_sprite(obj, 0), coat_sprite(obj, 0)};
}

void Image::Show(const Seen& look) {
    if (look == shown) return;
    shown = look;
    // Counts from 0 and wraps: with 10 frames, 11 becomes 0, and so does 0 itself.
    const int frame = std::max(look.frame - 1, 0) % cycle(animal, look.pose).frames;
    const int back = look.rider ? look.rider->objects_Backs[0] : look.depth;
    body.picture(picture_of(animal, coat, {Cel::body, look.eyes, look.pose, frame}));
    body.depth(back + 1);

    tail.obj.active(swishes(animal, look.pose));
    if (tail.obj.active()) {
        // Pose and eyes stay at their defaults, so one set of tail pictures serves all standing
        // poses.
        tail.picture(picture_of(animal, coat, {.part = Cel::tail, .frame = look.tail}));
        tail.depth(over_flank(look.tail) ? back + 2 : back);
    }

    before_Rider.obj.active(look.rider && (turned(look.pose) || animal == Animal::deer || animal == Animal::sheep));
    if (before_Rider.obj.active()) {
        before_Rider.picture(picture_of(animal, coat, {Cel::before_Rider, look.eyes, look.pose, frame}));
        before_Rider.depth(depth_before(*look.rider, animal));
    }
}

void Blink::Update(float seconds) { timer = std::fmod(timer + seconds, eyes_Open + eyes_Shut); }
Eyes Blink::eyes(Eyes otherwise) const { return timer < eyes_Open ? otherwise : Eyes::shut; }

void Swish::Update(Animal animal, float seconds) {
    if (left == 0 && !*next) left = random_float(1, 5);
    left -= seconds;
    if (left > 0) return;
    if (*next) ++next;
    else next = animal == Animal::cow ? cow_Swish : horse_Swish;
    // `left` is zero or below here, so the overshoot is carried on: -0.02 gives 0.08. At the end
    // mark it becomes exactly 0, which makes the next call draw a new wait.
    left = *next ? left + swish_Time : 0;
}

void Swish::Flick() {
    next = flick;
    left = swish_Time;
}

}  // namespace herd
