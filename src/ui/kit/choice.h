#pragma once
#include "ui/kit/rows.h"

// Rows that offer a choice of two, side by side.
struct UI__Menu__Choice__1__Object : UI__Menu__Rows {
    std::vector<std::array<Obj, 2>> slot__Roots;
    std::vector<std::array<Sprite, 2>> slot__Sprites;
    std::vector<std::array<Label, 2>> slot__Text__Labels;
    void Init();
};
struct UI__Menu__Choice__1 : Page_Kind<UI__Menu__Choice__1__Object> {
    void Set__Sprite(int Row, int Select);
};

// A list in pages of three, of which one entry is chosen.
struct UI__Menu__Choice__2__Object : UI__Menu__Rows {
    Obj button__Page__Roots[2], button__Page__Objs[2];
    std::vector<Obj> button__Roots;
    std::vector<Sprite> button__Sprites;
    void Init();
};
struct UI__Menu__Choice__2 : Page_Kind<UI__Menu__Choice__2__Object> {
    static constexpr int button_Number = 3;
    void Set_(int Btn_Id, std::span<const Menu_Entry> Btns, int I, int Select);
    void Set__Sprite(int Btn_Id, int I, int Select);
};
