#pragma once
#include "content/pictures/pictures.h"
#include "data/init_content.h"

// The game's own poses, clothes and pictures, read once in a run.
inline void use_wardrobe() {
    [[maybe_unused]] static const bool read = [] {
        pictures();
        while (!Init__Db__Image::_Update()) {}
        while (!Init__Db__Dressing::_Update()) {}
        return true;
    }();
}
