/*
 * Fills a dialog that has already been built: _Start shows it and picks the root for its type,
 * Text sets the words, and Button decides between No with Yes and a single button. Horizontal
 * places go through sided at each call instead of being fixed when the view is built.
 */
#include "ui/kit/dialog.h"

#include "ui/kit/side.h"

void UI__Message__Prefab::_Start(int T) {
    obj.active(true);
    read = 0;
    // T is compared with the index in roots: common is 0 and unlock is 1. The type progress is -1
    // and matches neither, so both roots are hidden.
    for (int i = 0; const Obj root : roots) root.active(i++ == T);
}

void UI__Message__Prefab::Button__Close(bool Enable_) {
    button__Close__Root.active(Enable_);
    PosSetX(button__Close__Root, sided(78.5f));
    ScaleSetX(button__Close__Sprite.obj, sided(1));
}

void UI__Message__Prefab::Text(const Words& words) {
    title__Label.obj.active(!words.title.empty());
    Language_Set(title__Label, words.title, words.title_Type, true);
    Language_Set(content__Label, words.content, words.content_Type);
}

void UI__Message__Prefab::Button(int Btn, std::string_view Button_Text) {
    const bool confirm = Btn == _common.button.confirm;
    auto& bar = *button;
    // Remembers the button that agrees, so a touch can be compared with `yes` whichever kind of
    // dialog is up.
    yes = confirm ? bar.yes__Root : bar.ok__Root;
    bar.obj.active(true);
    bar.no__Root.active(confirm);
    bar.yes__Root.active(confirm);
    bar.ok__Root.active(!confirm);
    // Only the single button shows Button_Text. No and Yes take their words from _text, and
    // Button_Text is ignored for them.
    if (!confirm) return Language_Set(bar.ok__Label, Button_Text);
    PosSetX(bar.no__Root, sided(-32));
    PosSetX(bar.yes__Root, sided(32));
    for (const Sprite icon : {bar.no__Icon__Sprite, bar.yes__Icon__Sprite}) PosSetX(icon.obj, sided(-12));
    for (const Label text : {bar.no__Label, bar.yes__Label}) PosSetX(text.obj, sided(8));
    Language_Set(bar.no__Label, _text.no);
    Language_Set(bar.yes__Label, _text.yes);
}

void UI__Message__Prefab::Check_Box(int I, bool& Check, bool True_) {
    const bool yes = I == _common.button._id.yes;
    button->no__Check_Box__Root.active(!yes);
    button->yes__Check_Box__Root.active(yes);
    PosSetX(yes ? button->yes__Check_Box__Root : button->no__Check_Box__Root, sided(-21));
    // Check belongs to the caller and is set to the starting value here. The refresh gets it by
    // value, so a later change of the variable shows only after Check_Box__Refresh is called
    // again.
    Check = True_;
    Check_Box__Refresh(I, Check);
}

void UI__Message__Prefab::Check_Box__Refresh(int I, bool Check) {
    const Sprite box = I == _common.button._id.yes ? button->yes__Check_Box__Sprite : button->no__Check_Box__Sprite;
    PosSetX(box.obj, sided(-3));
    box.name(Check ? "UI_Message_Check_Box_Tick" : "UI_Message_Check_Box_Empty");
}

void UI__Message__Prefab::Check_Box__Text(int I, std::string_view Text, int T) {
    const Label text = I == _common.button._id.yes ? button->yes__Check_Box__Label : button->no__Check_Box__Label;
    Label_Language_Pivot(text, -1, 6);
    Language_Set(text, Text, T);
}

void UI__Message__Prefab::Confirm(const Words& words) {
    Button__Close(true);
    Text(words);
    Button(_common.button.confirm);
    // Button leaves the check boxes as they are, so those of an earlier dialog would still stand
    // here unless they were hidden.
    button->no__Check_Box__Root.active(false);
    button->yes__Check_Box__Root.active(false);
}
