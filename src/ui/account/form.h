#pragma once
#include <vector>

#include "core/state_ids.h"
#include "ui/account/pages.h"

// The page on which e-mails and passwords are typed: up to two rows, and a button that is on when all of them will do.
// What was typed, and what the plan's functions have captured, lives in the page and goes with it, however it is left.
struct Account_Form {
    // What a row says against a text, as a row of the texts; or `fine`.
    using Objection = std::function<int(const std::string&)>;
    static constexpr int fine = -1;

    struct Row {
        enum Kind { email, password, new_Password, repeat } kind;  // the last must equal the row above
        int title, placeholder;                                    // rows of the texts, like all that follow
        std::string text;
        Objection objection;  // beyond length and format
    };
    struct Plan {
        State_Ids::Entry state;
        int title, button;
        std::vector<Row> rows;
        int hint = -1;                                      // below the rows, or in their place
        std::function<void(const std::string& Text)> next;  // the button, or Enter; it is given the first row
        Way_Back back;
        std::function<void()> forgot;  // a second button, if there is one
    };
    static void Open(Plan);  // it gives way to the first page if the player is signed in or out meanwhile

    static Row Email(const std::string& Text = {});
    static Row Password();
    static Row Repeat();

    // The first page of what only the owner may do. `next` is called for the account's password alone.
    static void Password__Ask(Plan);
};
