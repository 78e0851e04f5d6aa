#pragma once
#include "engine/label.h"

// A button that stands by itself on a menu page, and looks like those of a list.
struct Menu_Button {
    struct Form {
        Vec2 at;  // as read from the left
        int width, height = 20;
        std::string_view icon;
        int text;  // a row of the texts
    };
    Obj obj;

    static Menu_Button Build(Obj Parent, const Form&);
    void Dim(bool) const;  // it can still be touched

private:
    Sprite fill, rim, icon;
    Label words;
};

// Words on the paper of a page, at a place as read from the left.
Label menu_words(Obj Parent, std::string_view Text, Vec2 At, float Width);
