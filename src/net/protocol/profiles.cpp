#include "net/protocol/profiles.h"

#include "core/global.h"
#include "net/guest_manager.h"
#include "net/passage.h"
#include "net/room/members.h"
#include "player/part.h"
#include "progress/explore_manager.h"

using namespace messages;
using Passage = Network__Multiplayer__Passage;

namespace {

constexpr auto& about = code.common.guest.profile;

constexpr Message<Me, User, Account> profile{code.server.client.guest.profile.main};
constexpr Message<User_Name> name{about.name};

struct Number {
    int code, most;
    int& (*of)(Profile&);
};
// clang-format off
constexpr Number numbers[] = {
    {about.gender, Gender::most, [](Profile& p) -> int& { return p.gender; }},
    {about.birthday.day, Day::most, [](Profile& p) -> int& { return p.birthday.day; }},
    {about.birthday.month, Month::most, [](Profile& p) -> int& { return p.birthday.month; }},
    {about.birthday.year, Year::most, [](Profile& p) -> int& { return p.birthday.year; }},
    {about.privacy.gender, Visible::most, [](Profile& p) -> int& { return p.privacy.gender; }},
    {about.privacy.birthday, Visible::most, [](Profile& p) -> int& { return p.privacy.birthday; }},
    {about.privacy.email.visible, Visible::most, [](Profile& p) -> int& { return p.privacy.email; }},
    {about.privacy.last_Online, Visible::most, [](Profile& p) -> int& { return p.privacy.last_Online; }},
    {about.privacy.register_Time, Visible::most, [](Profile& p) -> int& { return p.privacy.register_Time; }},
};
// clang-format on

void Profile__Answer(Peer From, std::string_view User) {
    if (User == ply().name) {
        send(profile, From, User, Profile::Own());
    } else if (Profile* const known = mag->guest->Account(User)) {
        // It may have been hidden since it was told.
        if (known->privacy.register_Time != Profile::public_) known->date_Register.clear();
        send(profile, From, User, *known);
    }
}

// Of somebody else's outfit one can only take the gift that is held out, and leave an empty hand.
void Dressing__Change(Peer From, std::string_view User, int Type, int I) {
    if (I < 0 || I >= std::ssize(_Dressing::_commons[Type])) return;
    constexpr auto& empty = Held_Item::id.empty;
    const Actor* const giver = actor(User);
    const bool held_Out = giver && term.standard.Give__Action__Common(giver->state);
    const bool taken = held_Out && Type == _Dressing::_type.handheld && (I == empty.standard || I == empty.kiss);
    if (User != From && !taken) return;
    if (User != ply().name) return mag->guest->Dressing_Set(User, Type, I);
    mag->explore->Give(Type);
    ply().Handheld__Change(I);
}

}  // namespace

void Profile__Messages() {
    on(profile_Request, Profile__Answer);
    on(profile, [](Peer, std::string_view user, const Profile& told) {
        if (Profile* const known = mag->guest->Account(user)) {
            *known = told;
            Vouch(user, *known);
        }
        mag->guest->Name_Refresh();
    });
    on(name, [](Peer from, std::string_view told) {
        if (Profile* const known = mag->guest->Account(from)) known->user_Name = told;
        mag->guest->Name_Refresh();
    });
    for (const Number& number : numbers)
        on(Message<Any>{number.code}, [&number](Peer from, int told) {
            Profile* const known = mag->guest->Account(from);
            if (known && 0 <= told && told <= number.most) number.of(*known) = told;
        });
    on(dressing, Dressing__Change);
}

void Passage::Profile__Change(int Code) {
    if (Code == about.name) return send(name, Global.account.user_Name);
    Profile own = Profile::Own();
    for (const Number& number : numbers)
        if (number.code == Code) send(Message<Any>{Code}, number.of(own));
    // The others learn the gender or the birthday now, or lose it.
    if (Code == about.privacy.gender) Profile__Change(about.gender);
    if (Code == about.privacy.birthday)
        for (const int part : {about.birthday.day, about.birthday.month, about.birthday.year}) Profile__Change(part);
}
