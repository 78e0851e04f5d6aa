#pragma once
#include "net/account_manager.h"
#include "net/cloudnest.h"

// A page's wait for the service: it shows that something goes on, and gives up after ten seconds.
//
//     _Cloudnest::Auth__Login(email, password, Account_Wait::Begin({.state = …, .progress = …, .done = Logged_In}));
struct Account_Wait {
    struct Plan {
        int state;          // while it lasts; it needs no screen of its own
        int progress = -1;  // the row of the text in its dialog; none: the page shows it by itself
        int failed;         // the state of the message that says why not; it needs no screen either
        // Back in the state before. False: the page has nothing to say to this outcome, and the usual message comes.
        std::function<bool(Outcome)> done;
        struct {
            int title = -1, content = -1;
        } fail;  // the usual message, unless the connection was at fault
        // Only for a wait without a dialog:
        std::function<void()> update;  // in each frame
        std::function<void()> back;    // it can be given up, and this is the way back
    };
    static _Cloudnest::Done Begin(Plan);  // the completion does nothing once the wait is over
    static bool Term__Waiting();

    static int Why(Outcome);  // the row of the text, if the reason is none of the page's own; else -1
    // What was asked for a moment ago, with this note.
    static bool Try_Refuse(Network__Account__Manager::Security, int Note);
};
