/*
 * Shows, hides and places the parts of the menu's frame. Clear comes first for each page: it sets
 * the corner button, the title or the slots, and hides the page number, the bar below and the item
 * pager. The page then switches on what it uses, so anything set before Clear is lost.
 */
#include "ui/kit/menu_frame.h"

#include "core/palette.h"
#include "ui/kit/side.h"

void UI__Menu__Common__Object::Clear(std::string_view Title_, int Close) {
    Button__Close(Close);
    if (Title_.empty()) Top_Slot_Set();
    else Title(Title_);
    Page__Layout();
    Page__Disable();
    Bottom__Disable();
    Item__Page__Disable();
}

void UI__Menu__Common__Object::Button__Close(int S) {
    Button__Close__Refresh(S);
    Button__Close__Layout();
}

void UI__Menu__Common__Object::Button__Close__Layout() {
    PosSetX(close__Root, sided(_layout.button__Close));
    ScaleSetX(close__Sprite.obj, sided(1));
    // The touch area lies 5 further out than the sprite: 32 wide around 91.5 + 5, it spans 80.5 to
    // 112.5, past the frame's edge at 103.
    close__Collider.center({sided(5), close__Collider.center().y});
}

void UI__Menu__Common__Object::Title(std::string_view Text, int T) {
    top__Slot__Root.active(false);
    title__Label.obj.active(true);
    Language_Set(title__Label, Text, T, true);
}

void UI__Menu__Common__Object::Top_Slot_Set() {
    Title__Disable();
    Page__Disable();
    top__Slot__Root.active(true);
}

void UI__Menu__Common__Object::Page__Layout() { PosSetX(menu__Page__Root, sided(_layout.menu_Page)); }

void UI__Menu__Common__Object::Page__Set(int P) {
    menu__Page__Root.active(true);
    menu__Page__Label.text(std::to_string(P));
}

// A list with a single page shows neither number nor arrows. On page 1 of 3 the number and the
// next arrow show, on page 3 the number and the previous one.
void UI__Menu__Common__Object::Page__Check(int P, int P_Max, const Obj (&Btns)[2]) {
    if (P_Max > 1) Page__Set(P);
    else Page__Disable();
    Page__Button__Check(P, P_Max, Btns);
}

void UI__Menu__Common__Object::Page__Button__Check(int P, int P_Max, const Obj (&Btns)[2]) {
    Btns[page_Prev].active(P >= 2);
    Btns[page_Next].active(P < P_Max);
}

void UI__Menu__Common__Object::Bottom(float Pos, std::string_view Text) {
    bottom__Root.active(true);
    PosSetX(button__Bottom__Root, sided(Pos));
    Language_Set(button__Bottom__Label, Text);
}

void UI__Menu__Common__Object::Bottom__Button(bool Enable_) {
    button__Bottom__Label.color(Enable_ ? _Palette._orange.b._1 : _Palette._brown.b._1);
    button__Bottom__1__Sprite.color(_Palette._brown.b._1);
    button__Bottom__2__Sprite.color(Enable_ ? _Palette._brown.b._4 : _Palette._brown.b._2);
}

void UI__Menu__Common__Object::Item_Page_Setup(float Pos, bool Is_Page_Double) {
    item__Page__Root.active(true);
    PosSetX(item__Page__Root, sided(Pos));
    Actives(item__Page__Button__Double__Roots, Is_Page_Double);
    Layout_Page_Button(item__Page__Button__Double__Roots, item__Page__Button__Double__Objs, _layout.item__Double);
}

// It compares for equality, so Page_Select has to lie between 1 and Page_Number. Double arrows
// follow the same test as single ones: on page 3 of 4 the double one forward still shows, though
// one page is left.
void UI__Menu__Common__Object::Item__Page__Refresh(int Page_Select, int Page_Number, const Obj (&Pages)[2],
                                                   const Obj (&Pages_Double)[2]) {
    for (const auto* buttons : {&Pages, &Pages_Double}) {
        (*buttons)[page_Prev].active(Page_Select != 1);
        (*buttons)[page_Next].active(Page_Select != Page_Number);
    }
}
