#pragma once
#include <span>

// Something that is bought once and then kept. Its kind is a type of dressing (_Dressing::_type), or one of these.
struct Ware {
    static constexpr int tile = 13, melody = 14, kinds = 15;
    int kind, id;
    auto operator<=>(const Ware&) const = default;
};

// What the player owns: all that is free, and all that has a mark, a small file of its name.
struct _Unlock {
    static bool Term__Owned(Ware);
    static int Price(Ware);  // 0: it is owned

    // Writes the marks of these and of what is linked to them, up to the first that cannot be written. Says how many
    // of them are safe on disk. The candy is not touched: players come here through ui/candy/buy.h.
    static int Unlock(std::span<const Ware>);
};

struct Init__Unlock {
    static void Init();  // makes the folders and reads the marks, once the catalogues stand
};
