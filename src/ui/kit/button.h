#pragma once
#include "engine/label.h"

// A button that stands by itself on a menu page, and looks like those of a list.
struct Menu_Button {
    enum Tone { plain, leading, grave };  // green: what the page is for; red letters: what can't be undone
    struct Form {
        Vec2 at;  // as read from the left
        int width, height = 20;
        std::string_view icon;
        int text;  // a row of the texts
        Tone tone = plain;
    };
    Obj obj;

    static Menu_Button Build(Obj Parent, const Form&);
    void Dim(bool) const;  // it can still be touched

private:
    Sprite fill, rim, icon;
    Label words;
    Tone tone = plain;
};

// Words on the paper of a page, at a place as read from the left.
Label menu_words(Obj Parent, std::string_view Text, Vec2 At, float Width);
