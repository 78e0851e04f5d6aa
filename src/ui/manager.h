#pragma once
#include "engine/sprite.h"

// The root of all that lies over the world: it starts the parts, runs them, and has the veils and the fade.
struct UI__Manager {
    Obj obj;
    Obj gameplay_Control;  // the pad

    void Init__First();
    void Init__Second();  // the world is there
    void _Update();

    // The veil behind …
    static constexpr struct { int menu, texture, message; } color_Depth{0, 190, 490};
    static void Color__Menu();
    static void Color__Message();
    static void Color__Texture();
    static void Color__Take_Photo();  // the flash
    static void Color__Chat();

    static constexpr struct { float on, off; } button_Alpha{0.9f, 0.5f};
    static void Button__Alpha(Sprite Spr, bool Term, float Share = 1) {
        Spr.alpha(Share * (Term ? button_Alpha.on : button_Alpha.off));
    }

    // The whole screen grows black or clear, by so much in a second. A new fade replaces the one that runs.
    enum Fade_Way { from_Black = -1, to_Black = 1 };
    void Fade_Set(Fade_Way, float Spd, void (*Then)() = nullptr);

private:
    struct {
        Sprite sprite;
        float speed = 0;  // 0: it stands
        void (*then)() = nullptr;
    } fade;
    void Fade__Update();
};

// Pages look their texts up when they show them; this is the rest that follows from the language.
struct UI__Language {
    static void Setup();  // after each change
};
