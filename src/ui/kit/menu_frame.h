#pragma once
#include "core/my_behaviour.h"

// The frame in which every menu page stands: title, close button, page number, and a bar with one wide button below.
// What a page does not use it hides. Its root is `obj`.
struct UI__Menu__Common__Object : MyBehaviour {
    struct _Text {
        struct Title {
            std::string title;
        };
    };  // pages keep their title in one of these
    static constexpr struct {
        struct {
            int close, back;
        } type;
    } _close{{0, 1}};
    static constexpr struct {
        float button__Close, menu_Page, bottom__Side, page__Button, item__Double;
    } _layout{91.5f, -80.5f, 45, 79, 24};

    Obj close__Root;
    Sprite close__Sprite;
    Collider close__Collider;
    Label title__Label;
    Obj menu__Page__Root;
    Label menu__Page__Label;
    Obj top__Slot__Root;  // in place of the title, where a page has slots there

    Obj bottom__Root, button__Bottom__Root;
    Label button__Bottom__Label;
    Sprite button__Bottom__1__Sprite, button__Bottom__2__Sprite;  // its rim and its wood

    Obj item__Page__Root;
    Label item__Page__Label;
    Obj item__Page__Button__Double__Roots[2], item__Page__Button__Double__Objs[2];

    static UI__Menu__Common__Object& Build(Obj parent);
    // For the next page, which adds what else it uses. No title: it has slots up there.
    void Clear(std::string_view Title_, int Close);

    void Button__Close(int S);  // _close.type.close or back
    void Button__Close__Refresh(int T) {
        close__Sprite.name(T == _close.type.close ? "UI_Menu_Close" : "UI_Menu_Back");
    }
    void Button__Close__Layout();

    void Title(std::string_view Text, int T = setting);
    void Title__Disable() { title__Label.obj.active(false); }
    void Top_Slot_Set();

    // The pages of a list. Its own two buttons show only where there is another page.
    void Page__Layout();
    void Page__Set(int P);
    void Page__Disable() { menu__Page__Root.active(false); }
    void Page__Check(int P, int P_Max, const Obj (&Btns)[2]);
    static void Page__Button__Check(int P, int P_Max, const Obj (&Btns)[2]);
    static void Page__Buttons(Obj page, Obj (&Roots)[2], Obj (&Objs)[2]);  // makes them, at both sides of a page
    static void Page__Button(int Which, Obj Button);                       // the mouse's wheel turns it, too
    // By the wheel, in this frame: of all that are shown, the nearest to the pointer's height.
    static Obj Page__Button__Turned();

    void Bottom(float Pos, std::string_view Text);
    void Bottom__Side(std::string_view Text) { Bottom(_layout.bottom__Side, Text); }
    void Bottom__Disable() { bottom__Root.active(false); }
    void Bottom__Button(bool Enable_);  // its colours; it can be touched either way

    void Item_Page_Setup(float Pos, bool Is_Page_Double);
    void Item_Page_Set(int Page, int Page_Max) { item__Page__Label.text(Layout__Page__Text(Page, Page_Max)); }
    static void Item__Page__Refresh(int Page_Select, int Page_Number, const Obj (&Pages)[2],
                                    const Obj (&Pages_Double)[2]);
    void Item__Page__Disable() { item__Page__Root.active(false); }
};
