#pragma once
#include <string>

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
    int Requests();               // only the latter
    void Check__Verify__Update();
    void Last_Online__Update();
    void Online__Update();

    // After one of these was sent, the next must wait a few seconds.
    enum Security { basic, privacy };
    bool Term__Security(Security);  // it still must
    void Security__Common(Security);

    void Privacy__Send();  // now, or as soon as it may be
    void Privacy__Update();

    static constexpr struct {
        int length_Limit;
        const char* standard;
    } _name{20, "PIMO"};
    static void Name__Check(std::string& Name);  // makes what was typed fit to be stored
};
