#pragma once
#include "core/my_behaviour.h"
#include "ui/kit/badge.h"
#include "ui/kit/list_page.h"
#include "ui/kit/pager.h"
#include "ui/kit/slider.h"

// The list page that is open: its rows, and what a finger does to them. The title shows one, too, so this asks nothing
// of the main scene.
struct List_View : MyBehaviour {
    struct Line {
        Obj obj;
        Slider_Bar slider;
    };
    const List_Page* list = nullptr;
    void (*sound)() = nullptr;  // of a touch, in this scene
    std::vector<Row> rows;
    Pager pager;
    Obj lines_Root, arrows[2], help;
    std::vector<Line> lines;

    static List_View& Open(const List_Page&, Obj Parent, int Page, void (*Sound)());
    void Refresh();  // what its rows say has changed
    void Act(Row);   // what it does may open another page, and then this one is gone
    void Input__Line(int Slot, int Finger);
    void Input__Page(int Arrow);
    void _Update();

private:
    struct {
        int slot = -1, finger = 0, value = 0;
    } drag;  // of a slider
    // ---- list_view.layout.cpp
    void Build();
    void Fill();  // the lines of this page
    Line Line__Build(const Row&, Vec2 At) const;
};
