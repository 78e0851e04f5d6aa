// sheet PREFIX FILE.png [NAME…]: the pictures whose names begin with PREFIX. Names that only a recipe knows are added behind.
#include <iostream>

#include "content/pictures/pictures.h"
#include "drive/sheet.h"
#include "engine/picture.h"

int main(int count, char** words) {
    if (count < 3) { std::cerr << "usage: sheet PREFIX FILE.png [NAME…]\n"; return 1; }
    pictures();
    for (int i = 3; i < count; ++i) picture_id(words[i]);
    if (sheet(words[1], words[2])) return 0;
    std::cerr << "sheet: no picture begins with " << words[1] << "\n";
    return 1;
}
