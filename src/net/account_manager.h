#pragma once
#include "engine/object.h"

struct Network__Account__Manager {
    Obj obj;
    void Init();
    void Init__End();
    void Security__Update();
    void User__Update__Update();
    void Connect__Timer__Update();
    void Check__Message__Update();
    void Check__Message__Slow();  // no chat is open any more
    int Prompts();                // unread messages and requests to be friends
    void Check__Verify__Update();
    void Last_Online__Update();
    void Online__Update();
};
