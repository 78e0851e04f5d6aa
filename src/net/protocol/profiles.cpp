#include "core/global.h"
#include "net/guest/profile.h"
#include "net/guest_manager.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "net/protocol/removals.h"
#include "net/room/members.h"
#include "player/part.h"
#include "progress/explore_manager.h"

// Who the others are, and what they wear.
using namespace field;
using Passage = Network__Multiplayer__Passage;

namespace {

constexpr auto& about = code.common.guest.profile;

constexpr Message<User> profile_Request{code.client.guest.profile.request};
constexpr Message<Me, User, Account> profile{code.server.client.guest.profile.main};
constexpr Message<User_Name> name{about.name};
constexpr Message<User, Range<0, _Dressing::_type.number - 1>, Any> dressing{code.common.guest.dressing.change};

// One number of a profile.
template <class Field>
struct Number {
    Message<Field> message;
    int& (*of)(Profile&);

    void Send() const {
        Profile own = Profile::Own();
        send(message, of(own));
    }
    void Listen() const {
        on(message, [this](Peer from, int value) {
            if (Profile* const known = mag->guest->Account(from)) of(*known) = value;
        });
    }
};
// clang-format off
constexpr Number<Gender> gender{{about.gender}, [](Profile& p) -> int& { return p.gender; }};
constexpr Number<Day> day{{about.birthday.day}, [](Profile& p) -> int& { return p.birthday.day; }};
constexpr Number<Month> month{{about.birthday.month}, [](Profile& p) -> int& { return p.birthday.month; }};
constexpr Number<Year> year{{about.birthday.year}, [](Profile& p) -> int& { return p.birthday.year; }};
constexpr Number<Visible>
    shows_Gender{{about.privacy.gender}, [](Profile& p) -> int& { return p.privacy.gender; }},
    shows_Birthday{{about.privacy.birthday}, [](Profile& p) -> int& { return p.privacy.birthday; }},
    shows_Email{{about.privacy.email.visible}, [](Profile& p) -> int& { return p.privacy.email; }},
    shows_Last_Online{{about.privacy.last_Online}, [](Profile& p) -> int& { return p.privacy.last_Online; }},
    shows_Register_Time{{about.privacy.register_Time}, [](Profile& p) -> int& { return p.privacy.register_Time; }};
// clang-format on

void Profile__Answer(Peer From, std::string_view User) {
    if (User == ply().name) {
        send(profile, From, User, Profile::Own());
        Removals__Tell();  // each newcomer asks this once
    } else if (Profile* const known = mag->guest->Account(User)) {
        // These may have been hidden since they were told.
        if (known->privacy.email != Profile::public_) known->email.clear();
        if (known->privacy.register_Time != Profile::public_) known->date_Register.clear();
        send(profile, From, User, *known);
    }
}

// Of somebody else's outfit one can only take the gift that is held out, and leave an empty hand.
void Dressing__Change(Peer From, std::string_view User, int Type, int I) {
    if (I < 0 || I >= std::ssize(_Dressing::_commons[Type])) return;
    constexpr auto& empty = Held_Item::id.empty;
    const bool taken = Type == _Dressing::_type.handheld && (I == empty.standard || I == empty.kiss);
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
    gender.Listen();
    day.Listen();
    month.Listen();
    year.Listen();
    for (const auto* shows : {&shows_Gender, &shows_Birthday, &shows_Email, &shows_Last_Online, &shows_Register_Time})
        shows->Listen();
    on(dressing, Dressing__Change);
}

void Passage::Profile__Request(std::string_view User) { send(profile_Request, User); }
void Passage::Profile__Name__Change() { send(name, Global.account.user_Name); }
void Passage::Profile__Gender__Change() { gender.Send(); }
void Passage::Profile__Birthday__Day__Change() { day.Send(); }
void Passage::Profile__Birthday__Month__Change() { month.Send(); }
void Passage::Profile__Birthday__Year__Change() { year.Send(); }
// The others learn the gender or the birthday now, or lose it.
void Passage::Profile__Privacy__Gender__Change() {
    shows_Gender.Send();
    gender.Send();
}
void Passage::Profile__Privacy__Birthday__Change() {
    shows_Birthday.Send();
    day.Send();
    month.Send();
    year.Send();
}
void Passage::Profile__Privacy__Email__Visible__Change() { shows_Email.Send(); }
void Passage::Profile__Privacy__Last_Online__Change() { shows_Last_Online.Send(); }
void Passage::Profile__Privacy__Register_Time__Change() { shows_Register_Time.Send(); }

void Passage::Dressing__Change__Self(int Type, int I) { send(dressing, ply().name, Type, I); }
void Passage::Dressing__Change__Guest(std::string_view User, int Type, int I) { send(dressing, User, Type, I); }
