#pragma once
#include <array>
#include <functional>
#include <string>
#include <vector>

#include "engine/sprite.h"
#include "world/grid/spot.h"

// The remote control in hand, over the running world. It works all televisions in front of the player.
struct Remote_Control {
    Obj obj;

    enum Button_Id { power, zero = 10, digit, forward, button_Number };  // 1 to 9 lie between the first two
    struct Key {
        Obj obj, top;
        float down = 0;  // for so long yet
    };
    std::array<Key, button_Number> buttons;

    void Build();
    void _Update();
    void Button__Input(int I);
    void Tile__Check();
    std::string Report() const;

private:
    struct Television {
        Spot at;
        int channel;  // 0: off
        int prev;     // to which it comes back
    };
    std::vector<Television> televisions;

    float opened = 0, lock = 0;
    struct {
        int places = 1;
        std::array<int, 2> typed{-1, -1};
        float left = 0;  // seconds for which it is still shown
    } entry;

    Obj pivot;
    Sprite lamp;
    std::array<Sprite, 2> digits;

    void Power();
    void Number(int Digit);
    void Tune(const std::function<int(int Channel)>& Next);  // those that are on
    void Write(Spot At, int Channel);
    void Entry__Show(float Seconds);
    void Entry__Clear();
};
