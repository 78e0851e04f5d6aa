#pragma once
#include "core/my_behaviour.h"
#include "core/screen.h"
#include "ui/kit/side.h"

// An entry of a list: its icon and what it is called.
struct Menu_Entry {
    std::string sprite_Name, text;
};

// What most pages are made of: rows with an icon and a text.
struct UI__Menu__Rows : MyBehaviour {
    static constexpr Color ink = rgb(0x5B3210), row_Color = rgb(0xF3DFAE);
    struct Place_ {
        float x = 0, y = 0, icon = 0, text = 0;
        int row = 0;
        float text_Width = 0;
    };  // `row`: width of the strip behind it

    std::vector<Obj> roots;
    std::vector<Sprite> icon__Sprites;
    std::vector<Label> text__Labels;

    void Row(Place_ place);
    void Rows(Place_ place, int number, float interval);  // one below the other, around the middle of the page
    void Set__(int I, std::string_view Spr_Name, std::string_view Text);
    void Column(int V);                                 // shows so many
    void Entries(std::span<const Menu_Entry> entries);  // and fills them, from the first on
};

// A kind of page. Its view is made when a menu opens it and goes when that closes.
template <class View>
struct Page_Kind {
    Ref<View> c;
    void Instantiate(Obj Parent) {
        if (c) return;
        c = page<View>(Parent, {.y = -8});  // the middle of the paper below the title
        c->Init();
    }
    void End() { c.obj.destroy(); }
};
