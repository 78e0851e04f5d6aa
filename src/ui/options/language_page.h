#pragma once
#include "ui/kit/menu_frame.h"

// The view: four names on a page, and a mark at the language in use.
struct UI__Menu__Option__Setting__Language__Object : MyBehaviour {
    Obj page__Button__Roots[2], page__Button__Objs[2];
    std::vector<Obj> button__Roots;
    std::vector<Label> text__Labels;
    Obj cursor__Root;
};

// The page on which the player chooses among the 52 languages. The options and the title each have one.
struct UI__Menu__Language {
    Ref<UI__Menu__Option__Setting__Language__Object> c;
    static constexpr int number = 52, button_Number = 4;
    struct {
        int current = 1, max = (number - 1) / button_Number + 1;
    } _page;
    UI__Menu__Common__Object::_Text::Title _text;  // filled by the owner

    void Instantiate(Obj Parent);
    void End() { c.obj.destroy(); }
    void Setup();  // at the page of the language in use
    void Layout();
    void Refresh();
    void Input__Page(int Dir);
    bool Try_Input__Button(int I);  // true if this is another language: the game speaks it from now on
    void Input__Button_();          // then, once the owner has its texts again

    // The list is sorted by English names; elsewhere English comes first.
    static int Language__Global__To__Setting();
    static int Language__Setting__To__Global(int I);
};
