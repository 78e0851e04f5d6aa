#include "net/guest/profile.h"

#include "core/global.h"

Profile Profile::Own() {
    const auto& own = Global.account;
    Profile told{.logined = own.logined,
                 .portrait = _Portrait::String_To_Id(own.portrait),
                 .user_Name = own.user_Name,
                 .gender = own.privacy.gender == public_ ? own.gender : unknown,
                 .privacy = {own.privacy.gender, own.privacy.birthday, own.privacy.email.visible,
                             own.privacy.last_Online, own.privacy.register_Time}};
    if (own.privacy.birthday == public_) told.birthday = {own.birthday.day, own.birthday.month, own.birthday.year};
    if (!own.logined) return told;
    told.uid = own.user_Id;
    told.intro = own.introduce;
    if (own.privacy.register_Time == public_) told.date_Register = own.register_Time;
    return told;
}

bool Term__User_Id(std::string_view Id) {
    const auto fits = [](char c) { return ('0' <= c && c <= '9') || ('a' <= c && c <= 'z') || ('A' <= c && c <= 'Z'); };
    return Id.size() == 32 && std::ranges::all_of(Id, fits);
}

namespace field {

// In the order in which they travel.
static bool each(auto& who, auto& portrait, auto visit) {
    return visit(Flag{}, who.logined) && visit(User_Id{}, who.uid) && visit(Text<100>{}, who.email) &&
           visit(Text<14>{}, who.date_Register) && visit(Text<2000>{}, portrait) && visit(Text<120>{}, who.intro) &&
           visit(User_Name{}, who.user_Name) && visit(Gender{}, who.gender) && visit(Day{}, who.birthday.day) &&
           visit(Month{}, who.birthday.month) && visit(Year{}, who.birthday.year) &&
           visit(Visible{}, who.privacy.gender) && visit(Visible{}, who.privacy.birthday) &&
           visit(Visible{}, who.privacy.email) && visit(Visible{}, who.privacy.last_Online) &&
           visit(Visible{}, who.privacy.register_Time);
}

void Account::write(Payload_Writer& out, const Profile& who) {
    const std::string portrait = _Portrait::Id_To_String(who.portrait);
    each(who, portrait, [&]<class Field>(Field, const auto& value) {
        Field::write(out, value);
        return true;
    });
}

bool Account::read(Payload_Reader& in, Profile& who) {
    std::string portrait;
    const bool whole = each(who, portrait, [&]<class Field>(Field, auto& kept) {
        typename Field::Value value{};
        if (!Field::read(in, value)) return false;
        kept = value;
        return true;
    });
    if (whole) who.portrait = _Portrait::String_To_Id(portrait);
    return whole;
}

}  // namespace field
