#pragma once
#include <string_view>

// Fills the world from its files. A common file that cannot be read gets its standard. Of any other one as much is read
// as can be, all of it is kept as ".bad", and the player is told. A kind that this version doesn't know stays as it is.
struct Data__Load {
    static bool _Update();                                // a part of it in each frame; true: done
    static int Data_Name__To__Id(std::string_view Str);   // the kind of tile that has this name in files; none: empty
    static bool Term__Things(std::string_view Filename);  // animals, vehicles … of a kind, not tiles
};
