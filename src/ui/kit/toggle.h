#pragma once
#include "ui/kit/rows.h"

// Rows with a switch, a few words and, on the second kind, one more button.
struct UI__Menu__Toggle__Object : UI__Menu__Rows {
    std::vector<Obj> button__Roots;
    std::vector<Sprite> button__Sprites;
    Label message;
    Obj button__Root;
    Label button__Text;

    static void Toggle_Refresh(Sprite Spr, bool V) { Spr.name(V ? "UI_Menu_Toggle_On" : "UI_Menu_Toggle_Off"); }

protected:
    void Switches(float x);
};

// Six in two columns.
struct UI__Menu__Toggle__1__Object : UI__Menu__Toggle__Object {
    void Init();
};
struct UI__Menu__Toggle__1 : Page_Kind<UI__Menu__Toggle__1__Object> {};

// Three in one.
struct UI__Menu__Toggle__2__Object : UI__Menu__Toggle__Object {
    void Init();
};
struct UI__Menu__Toggle__2 : Page_Kind<UI__Menu__Toggle__2__Object> {
    void Column(int V) { c->Column(V); }
    void Toggle__Refresh(int I, std::string_view Spr_Name, std::string_view Text) { c->Set__(I, Spr_Name, Text); }
};
