#pragma once
#include <fstream>
#include <string>

#include "engine/picture.h"
#include "engine/sprite.h"

// A contact sheet: what is put on its stage is photographed, view by view, and pasted on pages with captions. The
// first page is FILE.png, the next FILE-2.png.
class Sheet_Page {
public:
    explicit Sheet_Page(std::string file, int pixels_a_unit = 6, Color sky = rgb(0x7FD4E6));
    ~Sheet_Page() { stage.destroy(); }

    Obj stage;  // in the world's layer, far from the world

    void blind() { names.open(file + ".txt"); }  // numbers for captions, and the captions in FILE.png.txt
    void add(std::string_view caption, Vec2 size, Vec2 center = {});  // this part of the stage, in units
    void finish();                                                    // prints the files' names

private:
    void turn();

    std::string file;
    std::ofstream names;
    int scale, pages = 0, views = 0;
    Picture page;
    int x = 0, y = 0, tall = 0;
};
