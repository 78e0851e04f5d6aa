#pragma once
#include <functional>
#include <string>

struct User;

// The ways into the account's pages. One that is reached from several others is told its way back.
using Way_Back = std::function<void()>;

struct Network__Account__Main {  // main_page.cpp
    static void _Start();        // or the way to sign in
    static void Return();        // from one of its pages
    static void _Update();       // on any screen
    static void Give_Way();      // the player was signed in or out while a page was open
};
struct Network__Account__Login {  // login.cpp
    static void _Start();
};
struct Network__Account__Sign_Up {  // sign_up.cpp
    static void _Start();
};
struct Network__Account__Reset_Password {  // reset_password.cpp
    static void _Start(const std::string& Email, Way_Back);
};

struct Network__Account__My_Account {  // my_account.cpp, but for the last three
    static void _Start();
    static void Detail();           // the own profile, on the page that was shown last
    static void Manage();           // the page of the next three
    static void Change_Email();     // change_email.cpp
    static void Change_Password();  // change_password.cpp
    static void Delete_Account();   // delete_account.cpp
};

struct Network__Account__Message_List {  // messages.cpp
    static void _Start();
    static void Return();  // to the page that was shown last
};
struct Network__Account__Message_Chat {  // chat.cpp
    static void _Start(const std::string& Uid, Way_Back = Network__Account__Message_List::_Start);
};
struct Network__Account__Friend_List {  // friends.cpp
    static void _Start();
    static bool Try_Refuse();  // another friend, if the list is full
};
struct Network__Account__Friend_Profile {  // friend_profile.cpp
    static void Main(const std::string& Uid, Way_Back);
    static void Detail(const std::string& Uid, Way_Back);
    static void Rename(const std::string& Uid, int S);  // asks for the name; S: the state while it is typed
};
struct Network__Account__Verify {  // requests.cpp
    static void List();            // who asks to be a friend
};
struct Network__Account__Add_Friend {  // add_friend.cpp, request_text.cpp
    static void _Start();
    static void Submit(const User&, std::function<void(bool Submitted)> Back);
    static void Message__Reset();  // the words of a request last while somebody is looked for
    static bool Term__Guest();     // the selected guest could become a friend
    static void Input__Guest();    // asks it, or says why not
};
struct Network__Account__Blacklist {  // blacklist.cpp
    static void _Start();
};

struct Network__Multiplayer__Guest__Detail {  // guest_detail.cpp
    static void _Start();                     // of the selected guest
    // As he is known now, and again when the service has told more.
    static User Guest(std::function<void(const User&)> Arrived);
};
