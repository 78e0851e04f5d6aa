#pragma once
#include <string>

#include "core/user_ids.h"
#include "net/account/fields.h"
#include "net/account/times.h"
#include "net/guest/profile.h"

// Somebody's account as the pages show it, from the service, the cache or a room.
// Texts are cleaned and cut where they enter; a label still needs them `plain`.
struct User {
    static constexpr int email_Limit = 100, intro_Limit = 120, message_Limit = 200;

    std::string uid, email, register_Time, last_Online;
    _Portrait::Ids portrait = _Portrait::String_To_Id("");
    std::string user_Name, custom_Name;  // the second is the one shown: the player may rename a friend
    int gender = _User.gender._id.unknown;
    struct {
        int year = 0, month = 0, day = 0;
    } birthday;
    std::string intro;
    struct {
        int gender = Profile::public_, birthday = Profile::public_, email = Profile::friend_,
            last_Online = Profile::public_, register_Time = Profile::public_;
        int search = 0;  // 1: the e-mail does not lead to him
    } privacy;
    bool reject = false;  // a friend whom the player has muted

    static User Own();
    static User Of_Guest(const Profile&);            // without e-mail, which only the service knows
    bool Term__Privacy__Visible(int Privacy) const;  // to this player

    // The documents of a profile, and the file of the cache.
    static User Of_Documents(std::string_view Uid, const Documents&);
    static User Of_File(std::string_view Uid, std::string_view Record);
    void Take(const Documents&);  // what they lack stays as it is
    Fields Document(std::string_view Id) const;
    std::string File() const;
    void Become_Own() const;  // into `Global.account` and the settings
};

bool Term__Email__Format(std::string_view Email);
