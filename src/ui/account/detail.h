#pragma once
#include "engine/sprite.h"
#include "net/account/user.h"
#include "ui/account/pages.h"

// Somebody's profile, on three pages.
struct User_Detail {
    enum Whose { own, requester, found, blocked, friend_, guest };
    static void Open(int S, Whose, const User&, Way_Back, int Page = 1);  // S needs no screen of its own
    static int Page();                                                    // to come back to
    static void Show(const User&);                                        // it has changed
};

void Gender__Icon(Sprite, int Gender);                 // hidden, if that is unknown
std::string shown_date(int Year, int Month, int Day);  // question marks, if there is none
