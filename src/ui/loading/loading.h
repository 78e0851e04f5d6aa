#pragma once
#include <string_view>

#include "core/my_behaviour.h"
#include "text/text_ids.h"
#include "ui/kit/field_mark.h"

// The curtain: two wooden boards that close over the screen while a world is loaded or made, with a percentage, growing
// flowers and a line of text. Long tasks show the same counter in a dialog.
struct UI__Loading : MyBehaviour {
    enum Look { wood, message };

    inline static int progress = 0, progress_Max = 0;

    static void Build();  // once for each main scene; it stands closed
    static void Init();
    static void In(void (*Then)());  // closes, and then goes on with one of these, or another
    static void traverse();          // to the next world
    static void back();              // home from a room, whose world isn't kept
    static void Out();               // opens
    static void UpDate();            // each frame

    static void Style(int Style);
    static void Text(std::string_view Text, int Type);
    static void Stage(int Id);  // what is being done: one of text_Row.init_Gameplay
    static void Progress__New(int Max);
    static void Progress__Set(int Progress);
    static void Progress__Refresh();     // the percentage
    static void Progress__Value(int V);  // any number in its place
    static void Progress__Clear();
    static void Tell(const Text_Ids::Message& Notice);  // once it has opened
    static void Flower__New();
    static void Flower__Full();
    static void Flower__Run();        // while a task runs
    static void Flower__Run__Init();  // while the main scene loads

    Obj top, bottom, count;
    std::vector<Sprite> shadows, flowers;
    Sprite background, circle;
    Label text, percentage;
    Field_Mark wheel;  // turns in the circle while a task has no percentage

private:
    enum { stay, _in, _out } step = stay;
    void (*then)() = nullptr;
    int flower = 0;
    float timer = 0, flower_Timer = 0;
    void Boards(float closed);  // 0 open, 1 closed
    void Flower__Refresh();
};
