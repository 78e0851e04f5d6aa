#pragma once
#include <initializer_list>
#include <vector>

#include "ui/account/detail.h"
#include "ui/kit/button.h"

// A page about one other player, and its own screen. It is filled anew whenever the cache changes.
struct User_Card {
    static constexpr int width = 166, column = 120;     // all of it; what is beside the portrait
    static constexpr float top = 38.5f, column_X = 23;  // as read from the left
    using Action = std::function<void()>;

    struct Plan {
        int state, title;  // a row of the texts
        std::function<void(User_Card&)> fill;
        Way_Back back;
        std::function<bool()> stands;  // what it is about still does; else it goes back by itself
        void (*enter)() = nullptr;     // the key
    };
    struct Button {
        std::string_view icon;
        int text;
        Action tap;
        Menu_Button::Tone tone = Menu_Button::plain;
        bool dim = false;
    };

    Obj obj, shown;
    Plan plan;
    std::vector<Obj> touches;
    std::vector<Action> actions;  // by touch
    int changes_Seen = 0;

    static void Open(Plan);
    static void Refresh();
    void Touch(Obj, Action);

    // card.layout.cpp. A portrait, and beside it name and address; what follows is stacked below those.
    struct Head {
        User_Detail::Whose whose;
        Action detail;
        int height = 57;
        float from = top;
    };
    void Show(const User&, const Head&);
    void Beside(const Button&, int Height = 17);
    void Below(std::initializer_list<Button>);  // side by side, at the foot of the page
    void Says(std::string_view Typed, Action edit = {});
    void Tells(int Text);  // good news
    void Pages(int Page, int Page_Max, std::function<void(int Step)> turn);

private:
    float next = top;  // where the stack goes on
    Obj Strip(int Height, Color);
    void Add(const Button&, Vec2 At, int Width, int Height);
};

// For what somebody has typed. It begins at X, as read from the left.
Label typed_words(Obj Parent, float X, Type);
