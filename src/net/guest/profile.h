#pragma once
#include "net/portrait.h"
#include "net/protocol/fields.h"

// Who a player is, as the others in a room know it. It is that player's claim, but for `uid` (net/room/members.h).
struct Profile {
    enum Visible { public_, friend_, hide };
    enum Gender { male, female, unknown };

    bool logined = false;
    std::string uid;
    std::string email;          // empty: only the service knows it. The next version can do without
    std::string date_Register;  // as yyyyMMddHHmmss, or empty
    _Portrait::Ids portrait{};
    std::string intro, user_Name = "PLAYER";
    int gender = male;
    struct {
        int day = 0, month = 0, year = 0;
    } birthday;
    struct {
        int gender = public_, birthday = public_, email = public_, last_Online = public_, register_Time = public_;
    } privacy;

    static Profile Own();  // of what can be hidden, only what is public
};

bool Term__User_Id(std::string_view);  // of the service's own form, and so fit for a file's name

namespace field {

using User_Name = Text<20>;
using Gender = Range<Profile::male, Profile::unknown>;
using Day = Range<0, 31>;
using Month = Range<0, 12>;
using Year = Range<0, 9999>;
using Visible = Range<Profile::public_, Profile::hide>;

struct User_Id : Text<0> {  // or none
    static bool read(Payload_Reader& in, std::string_view& id) {
        return in.Take(id) && (id.empty() || Term__User_Id(id));
    }
};

// All sixteen fields of a profile.
struct Account {
    using Value = Profile;
    static void write(Payload_Writer&, const Profile&);
    static bool read(Payload_Reader&, Profile&);
};

}  // namespace field
