#pragma once
#include "core/my_behaviour.h"
#include "core/screen.h"
#include "input/second_click.h"
#include "ui/options/language_page.h"

// The parts of the title scene. Each is made once with the scene and reached as live<Title__Main>.

// Its texts, in the player's language.
struct Title__Language {
    // ---- title.cpp
    static void Setup();  // after each change of language
};

struct Title__Sound {
    // ---- title.cpp
    static void _Start();  // the theme
    static void Tap();
    static void Fade(float Vol, bool End_Stop);  // of the theme
    static void _Update();                       // the sky changes with every turn of the theme
};

// The view, the fade from the start, and the buttons.
struct Title__Common : MyBehaviour {
    // ---- common.cpp and title.layout.cpp
    Sprite fade__Sprite;
    Obj anchor__Right, anchor__Left;
    std::array<Obj, 3> button__Roots;  // repair, language, sound
    std::array<Sprite, 3> button__Sprites;
    std::array<Label, 3> button__Labels;
    Obj hide__Root;
    Sprite hide__Sprite;
    std::array<std::string, 3> _text;
    struct {
        bool active = false, animated = false;
        float timer = 0;
        Curve alpha;
    } _button;
    struct {
        bool active = false;
    } _hide;

    void Build();
    void _Update();
    void Camera__Set(float Time, float Size);
    void Fade__Start() { fade.active = true; }
    void Button__Layout();
    void Button__Text__Refresh();
    void Button__Enable(bool Enable);
    void Button__Start() { Button__Animation(0.8f); }
    void Button__End();
    void Hide();  // the buttons and the text, or shows them again

private:
    struct {
        bool active = false;
        float timer = 0, time = 0;
        Curve size;
    } zoom;
    struct {
        bool active = false;
        float timer = 0;
    } fade;
    void Camera__Update();
    void Fade__Update();
    void Button__Update();
    void Button__Animation(float Aph);
    void Button__Alpha(float Aph);
    static bool Term__Button__Layout__First__Startup();
};

// The logo, the blinking text, and the sky behind them.
struct Title__Main : MyBehaviour {
    // ---- main.cpp, sky.cpp and title.layout.cpp
    enum { ready, startup, stay, start } state = ready;

    Obj logo__Root, logo__Pivot;
    Sprite logo__Sprite, text__Sprite;
    Obj text__Root;
    Obj cloud__Root, cloud__Loop__Root, cloud__Loop__Pivot, cloud__Bottom;
    Obj star__Root;
    std::array<Sprite, 4> backgrounds;  // sky, its deeper part above, town, sky behind the lower clouds

    void Build();
    void _Update();
    void State__Start();  // leaves for the world
    void Logo__Show() { _logo.active = true; }
    void Logo__Refresh();
    void Text__Refresh();
    void Text__Start();
    void Cloud__Direction();
    void Background__Change();

private:
    struct Star {
        Sprite sprite;
        bool active = false;
        float speed = 0, turn = 0;
    };

    float timer = 0;
    struct Logo {
        enum { ready, start, stay, end, gone } step = ready;
        bool active = false;
        float timer = 0;
        Curve position_Y;
    } _logo;
    struct Text {
        enum { start, stay, disappear, end, gone } step = start;
        bool active = false;
        float timer = 0, alpha = 0;
    } _text;
    struct {
        int step = 0;
        std::array<int, 4> steps{0, 2, 1, 3};
        float timer = 0;
    } _star;
    struct {
        int step = 0;
        std::array<int, 7> steps{};
        bool active = false;
        float timer = 0;
    } _bg;
    std::vector<Star> stars;

    void Logo__Update();
    void Text__Update();
    void Cloud__Update();
    void Star__Init();
    void Star__Active(Star& star);
    void Star__Update();
    void Background__Init();
    void Background__Update();
};

// The pages, and the one dialog.
struct Title__Menu : MyBehaviour {
    // ---- menu.cpp and title.layout.cpp
    Label repair__Text;
    struct {
        UI__Menu__Common__Object::_Text::Title title;
        std::string content, bottom_Button, confirm_Title, confirm_Content;
    } _repair;
    UI__Menu__Language language;
    struct {
        bool language = false, direction = false;
    } _change;

    void Build();
    void Close();

    void Repair();
    void Repair__Confirm();
    void Repair__Confirm__Yes();
    void Repair__Confirm__No();

    void Language();
    void Language__Page(int Dir);
    void Language__Button(int I);
    void Language__Close();

    void Sound();
    void Sound__Close();

private:
    void Enable(int S, std::string_view Title_);
    void Message__Disable(int S, bool Menu);
};

// Touches and keys, by the state of the title.
struct Title__Input {
    // ---- input.cpp
    inline static bool active = false;
    inline static int finger = 0;  // the one that is looked at
    inline static Second_Click second_Click;

    static void _Update();

private:
    static void Began(Vec2 pixel);
};
