#include "objects/coat.h"

Picture_Id Coat_Pictures::operator()(int coat, int frame) {
    if (coat >= std::ssize(known)) known.resize(coat + 1);
    auto& frames = known[coat];
    if (frame >= std::ssize(frames)) frames.resize(frame + 1);
    if (!frames[frame])
        frames[frame] =
            picture_id(std::string("Objects_") + species + '_' + std::to_string(coat) + '_' + std::to_string(frame));
    return frames[frame];
}

Sprite coat_sprite(Obj parent, int depth) {
    return sprite(parent, "", {.y = -0.5f, .scale = {0.5f, 0.5f}, .depth = depth, .pivot = Pivot::bottom});
}
