#pragma once
#include "core/my_behaviour.h"
#include "ui/kit/badge.h"
#include "ui/kit/list_page.h"
#include "ui/kit/pager.h"
#include "ui/kit/slider.h"

// The list page that is open: list_page.layout.cpp.
struct List_View : MyBehaviour {
    struct Line {
        Obj obj;
        Slider_Bar slider;
    };
    const List_Page* list = nullptr;
    std::vector<Row> rows;
    Pager pager;
    Obj lines_Root, arrows[2], help;
    std::vector<Line> lines;
    Slider_Drag drag;
    int finger = 0;  // that drags

    void Build();
    void Fill();  // the lines of this page

private:
    Line Line__Build(const Row&, Vec2 At) const;
};
