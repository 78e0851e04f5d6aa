#pragma once
#include <string_view>

// A ware's entry in its catalogue, as far as its mark is concerned.
struct Listing {
    std::string_view data_Name;
    int price;
    bool* unlocked;
};

struct Melody_Listings {
    static int Number();
    static Listing Of(int Id);
};
