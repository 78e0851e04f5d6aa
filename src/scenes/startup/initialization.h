#pragma once
#include "core/my_behaviour.h"

// The start-up scene: brings every table and service up, a step in each frame, behind a small loading text.
struct Initialization : MyBehaviour {
    static void Build();  // the scene's objects
    static void Start();
    static void Update();

    void Loading__Setup();                  // lays the loading text out for the language and the screen
    void Loading__Text(int Row, int Step);  // one of text_Row, and a percentage if it is above 0
    void _Update();

private:
    int step = 0;
    struct {
        Obj anchor_Bottom, anchor_Side, loading_Root, dot_Root;
        Sprite cover;
        std::vector<Label> texts;
        std::vector<Sprite> dots;
    } parts;
    struct {
        int step = 0;
        float timer = 0;
        bool live = false;
    } _loading;
    void Cover();
    void Loading__Update();
};
