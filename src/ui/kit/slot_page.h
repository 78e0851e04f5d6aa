#pragma once
#include "core/global.h"
#include "core/screen.h"

// A page of numbered slots, to save something into, load it from or delete it. Behind the last slot that the player
// owns, one more is for sale. What a slot holds is shown beside them, by whoever keeps such things.
struct Slot_Page {
    enum Mode { save, load, delete_, modes };
    static constexpr int id_Max = 999, add_Price = 1;

    struct Plan {
        struct {
            int main, confirm;
        } states[modes];
        int buy, not_Enough;  // states too
        struct {
            int replace, questions[modes], buy;
        } text;  // rows: the title of the question before saving, what each question says, and the offer of a slot

        int* owned;  // fields of Global
        Global::Page* pages;
        int columns;
        float x;

        bool (*filled)(int Id);
        void (*build)(Obj Page, Mode);
        void (*show)(int Id);       // 0: none is selected
        void (*act)(Mode, int Id);  // the player is sure. It ends with Done or Failed
        void (*parent)();
        Touch_Beside outside_Offer;  // of a slot
        void (*update)() = nullptr;
        std::vector<Tap> taps;

        // None: always open.
        struct {
            bool (*slot)(int Slot) = nullptr;
            Tap::Gate ok = nullptr, back = nullptr, yes = nullptr, no = nullptr;
        } gates;
    } plan;

    explicit Slot_Page(const Plan&);
    void Open(Mode) const;

    static bool Term__Open();
    static Obj First_Slot();  // of the open page
    static void Done();
    static void Failed(int Text);

private:
    Screen screen;
};
