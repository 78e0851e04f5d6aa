#pragma once
#include "core/my_behaviour.h"

// A dialog's buttons. Whoever asks compares what was touched with them.
struct UI__Message__Button__Prefab : MyBehaviour {
    Obj no__Root, yes__Root, ok__Root, no__Check_Box__Root, yes__Check_Box__Root;
    Sprite no__Icon__Sprite, yes__Icon__Sprite, no__Check_Box__Sprite, yes__Check_Box__Sprite;
    Label no__Label, yes__Label, ok__Label, no__Check_Box__Label, yes__Check_Box__Label;
};

// The view of every dialog: a title, what there is to say, and what can be answered. Its root is `obj`.
struct UI__Message__Prefab : MyBehaviour {
    static constexpr struct { int progress, common, unlock; } _type{-1, 0, 1};
    static constexpr struct {
        struct {
            int confirm, ok;
            struct {
                int no, yes;
            } _id;
        } button;
    } _common{{0, 1, {0, 1}}};
    struct {
        std::string yes, no, ok;
    } _text;  // in the player's language; its owner fills them

    Ref<UI__Message__Button__Prefab> button;
    Obj yes;         // the button that agrees
    float read = 0;  // seconds since it has opened
    Obj roots[2];    // what the types common and unlock show
    Obj button__Close__Root;
    Sprite button__Close__Sprite;
    Label title__Label, content__Label;

    static UI__Message__Prefab& Build(Obj parent);  // stands hidden

    void _Start(int T);
    void Button__Close(bool Enable_);
    struct Words {
        std::string_view title, content;  // no title: its line goes
        int title_Type = setting, content_Type = setting;
    };
    void Text(const Words&);
    void Button(int Btn, std::string_view Button_Text = {});  // No and Yes, or one button
    void Check_Box(int I, bool& Check, bool True_);           // beside No or Yes; the other one's goes
    void Check_Box__Refresh(int I, bool Check);
    void Check_Box__Text(int I, std::string_view Text, int T = setting);
    void Confirm(const Words&);
};
