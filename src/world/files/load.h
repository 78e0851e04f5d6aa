#pragma once
#include <string_view>

// Fills the world from its files. A common file that cannot be read gets its standard, any other one is put aside as
// ".bad".
struct Data__Load {
    static bool _Update();  // a part of it in each frame; true: done
    static int
    Data_Name__To__Id(std::string_view Str);  // the kind of tile that has this name in files; none: the empty one
};
