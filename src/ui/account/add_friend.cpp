// Looking for somebody by his address.
#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "engine/letter_case.h"
#include "net/account/cache.h"
#include "ui/account/card.h"
#include "ui/account/wait.h"
#include "ui/kit/field_mark.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/text_entry.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

using Add_Friend = Network__Account__Add_Friend;
using Account = Network__Account__Manager;

constexpr auto& state = _State.network.account.add_Friend;
constexpr auto& text = text_Row.network.account.add_Friend;
constexpr auto& common = text_Row.network.account.common;

struct Search {
    std::string email;
    bool allow = false;
    Field_Mark::Kind mark = Field_Mark::none;
    int message = -1;  // a row of the texts
    std::optional<User> found;
} search;
Field_Mark mark;

void Open();

void Input_Field__Set(const std::string& Typed) {
    std::string email = Strings::String_Special_Character_Remove(Typed, /*is_Spacebar=*/true);
    if (length16(email) > User::email_Limit) email.clear();
    if (email == search.email) return;
    search = {email};
    if (!Term__Email__Format(email)) search.message = common.email_Format_Incorrect;
    else if (case_folded(email) == case_folded(User::Own().email)) search.message = text.search.same_Your_Email;
    search.allow = search.message < 0;
    if (!search.allow) search.mark = Field_Mark::wrong;
    User_Card::Refresh();
}

bool Searched(Outcome outcome, const User& user) {
    search.mark = Field_Mark::none;
    if (outcome == Outcome::friends && Account_Cache::Term__User__Is__Friend(user.uid)) {
        Network__Account__Friend_Profile::Main(user.uid, Network__Account__Friend_List::_Start);
        return true;
    }
    if (outcome == Outcome::success) {
        search.found = user;
        search.found->email = search.email;
        search.found->privacy.email = Profile::public_;  // no secret to who found him by it
        mag->account->Security__Common(Account::user__Search);
    } else if (outcome == Outcome::no_User || outcome == Outcome::friends) {
        search.message = text.search.no_User;
    } else {
        const int why = Account_Wait::Why(outcome);
        search.message = why >= 0 ? why : text_Row.network.common.connect.fail.content;
        search.allow = true;  // it says to try again
    }
    User_Card::Refresh();
    return true;
}

void Input__Search() {
    if (!search.allow || Account_Wait::Try_Refuse(Account::user__Search, text.search.frequently)) return;
    search = {.email = search.email, .mark = Field_Mark::loading};
    User_Card::Refresh();
    const auto user = std::make_shared<User>();
    const auto done = Account_Wait::Begin({.state = state.search.search,
                                           .done = [=](Outcome outcome) { return Searched(outcome, *user); },
                                           .update = [] { mark._Update(); },
                                           .back = Network__Account__Main::Return});
    _Cloudnest::Database__Add_Friend__Search(search.email, [=](Outcome outcome, const User& found) {
        *user = found;
        done(outcome);
    });
}

// There is room to type too much, so that it is refused and not cut.
void Input__Input_Field() {
    mag->sound->Tap();
    Text_Entry::Open(state.search.keyboard, {.title = wording(text.search.whose),
                                             .text = search.email,
                                             .limit = 2 * User::email_Limit,
                                             .done = [](const std::string& Typed) {
                                                 Input_Field__Set(Typed);
                                                 Input__Search();
                                             }});
}

void Input__Add_Friend() {
    Add_Friend::Submit(*search.found, [](bool Submitted) {
        if (Submitted) search = {};
        Open();
    });
}

void Field(User_Card& card) {
    constexpr float y = 27, start = -66, room = 120;
    const Obj field = object(card.shown, {.x = sided(-10), .y = y});
    collider(field, {144, 22});
    card.Touch(field, Input__Input_Field);
    sprite(field, "UI_Fill_144x20", {.depth = 3});
    sprite(field, "UI_Rim_144x20", {.depth = 4, .color = _Palette._brown.b._3});
    const Label words = typed_words(field, start, {.y = 0.5f, .color = look::ink, .width = room});
    if (search.email.empty()) {
        Language_Layout::Language_Set(words, wording(text.search.whose));
        words.color(_Palette._grey._50);
    } else {
        Typed__Show(words, search.email, room * 1.3f, Shown_Part::tail);
    }
    mark = Field_Mark::Build(field, 62.5f, 5);
    mark.Show(search.mark);

    const char* const sign = search.allow ? "UI_Network_Button_Search_On" : "UI_Network_Button_Search_Off";
    const Obj button = sprite(card.shown, sign, {.x = sided(73.5f), .y = y + 0.5f, .depth = 5}).obj;
    collider(button, {23, 22});
    card.Touch(button, Input__Search);
}

void Fill(User_Card& card) {
    Field(card);
    if (search.message >= 0)
        menu_words(card.shown, wording(search.message), {0, -8}, User_Card::width)
            .color(search.mark == Field_Mark::wrong ? _Palette.red : _Palette._brown.b._3);
    else if (!search.found)
        sprite(card.shown, "UI_Menu_Icon_Add_Friend", {.y = -14, .scale = {2, 2}, .depth = 5, .alpha = 0.6f});
    if (!search.found) return;
    const auto detail = [] { User_Detail::Open(state.detail, User_Detail::found, *search.found, Open); };
    card.Show(*search.found, {.whose = User_Detail::found, .detail = detail, .height = 45, .from = 11.5f});
    card.Beside({"UI_Menu_Icon_Add_Friend", text.search.add_Friend, Input__Add_Friend, Menu_Button::leading}, 20);
}

void Enter() {
    if (search.found) Input__Add_Friend();
    else if (search.allow) Input__Search();
    else Input__Input_Field();
}

void Open() {
    User_Card::Open({.state = state.search.main,
                     .title = text.title,
                     .fill = Fill,
                     .back = Network__Account__Main::Return,
                     .enter = Enter});
}

}  // namespace

void Add_Friend::_Start() {
    search = {};
    Message__Reset();
    Open();
    Input__Input_Field();  // there is nothing else to do here yet
}
