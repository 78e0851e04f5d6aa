/*
 * Handles what the player does on the page of his name, gender and birthday. Profile__Start
 * remembers the stored values, builds the page and fills it in. Each input handler saves to the
 * account in Global, informs the room and lets the live page refresh itself from what is stored.
 * Typed input takes a detour through Ask, which hands the text to a callback. Both ways out go
 * through Try_End, which compares with the remembered values and may keep the page open.
 */
#include "ui/options/profile.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/user_ids.h"
#include "engine/ability.h"
#include "net/account_manager.h"
#include "net/cloudnest.h"
#include "net/passage.h"
#include "net/protocol/codes.h"
#include "player/manager.h"
#include "progress/task.h"
#include "text/date.h"
#include "text/names.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/text_entry.h"
#include "ui/options/options.h"
#include "ui/options/pages.h"

namespace {

using Profile = UI__Menu__Option__Profile;
using Room = Network__Multiplayer__Passage;
using Account = Network__Account__Manager;

constexpr auto& state = _State.option.profile;
constexpr auto& text = text_Row.menu._profile;
constexpr auto& gender = _User.gender._id;
constexpr auto& about = code.common.guest.profile;
auto& account = Global.account;

void Ask(Text_Entry::Question question) {
    mag->sound->Tap();
    // Where typing isn't possible, the tap is heard but no entry opens.
    if (ability().typing) Text_Entry::Open(state.keyboard, std::move(question));
}

// ---- name

void Name__Set(const std::string& Name) {
    // Saved first, because Refresh below reads the name back from the stored values.
    UI__Note::Check__Saved(Global::Save(account.user_Name, Name));
    _Task::Completed__Check(_Task._id.rename);
    Room::Profile__Change(about.name);
    mag->player->Name_Refresh();
    live<Profile>->Refresh();
}

// An empty text or the name he already has changes nothing. A name with a sensitive word brings up
// the note and is dropped.
void Name__Typed(std::string Name) {
    if (Name.empty()) return;
    Account::Name__Check(Name);
    if (Name == account.user_Name) return;
    if (UI__Note::Term__Sensitive_Word__Self(Name, {.name = true})) return UI__Note::Sensitive_Word();
    Name__Set(Name);
}

void Input__Name() { Ask({.title = wording(text.name), .text = account.user_Name, .done = Name__Typed}); }

// Simplified and traditional Chinese and Japanese have their own lists; any other language gets
// the English one.
const _Name::Names& Names() {
    if (Global.setting.language == language_Id.chinese_Simplified) return _Name.chinese_Simplified;
    if (Profile::Term_Language_Chinese_Traditional()) return _Name.chinese_Traditional;
    return Profile::Term_Language_Japanese() ? _Name.japanese : _Name.english;
}

// While the gender is unknown, chance decides which list is used. The name is one of the game's
// own, so it goes to Name__Set without passing Name__Typed.
void Input__Name__Random() {
    const bool male =
        account.gender == gender.unknown ? Profile::Random__Alternative__Bool() : account.gender == gender.male;
    const auto& names = Names()[male ? _Name.gender.male : _Name.gender.female];
    Name__Set(names[random_int(0, std::ssize(names))]);
    mag->sound->Tap();
}

// ---- gender

void Input__Gender(int Gender) {
    // Gender is the index of the touched sprite and is stored as the id, so the sprites must lie
    // in the order of the ids. Touching the present one does nothing, not even a sound.
    if (Gender == account.gender) return;
    UI__Note::Check__Saved(Global::Save(account.gender, Gender));
    if (Gender != gender.unknown) _Task::Completed__Check(_Task._id.gender);
    Room::Profile__Change(about.gender);
    live<Profile>->Refresh();
    mag->sound->Tap();
}

// ---- birthday

// By Profile::Part.
const struct {
    int& field;
    int title, digits;
    int message;
} parts[] = {
    {account.birthday.day, text.day, 2, about.birthday.day},
    {account.birthday.month, text.month, 2, about.birthday.month},
    {account.birthday.year, text.year, 4, about.birthday.year},
};

// One part may rule another out: there is no 30th of February.
void Birthday__Typed(int Part, const std::string& Text) {
    // Works on a copy of the stored date in which only the typed part is replaced; text that isn't
    // a number leaves everything as it was.
    auto date = Profile::Stored().birthday;
    if (!parse(Text, date[Part])) return;
    // The year is stored without the offset. With an offset of 543, a typed 2533 is kept as 1990.
    if (Part == Profile::year) date[Part] -= Profile::Year__Offset();
    Profile::Date_Check(date[Profile::year], date[Profile::month], date[Profile::day]);
    // Looks at all three parts, not just the typed one, so a part that the check has altered is
    // stored and told as well.
    for (const int part : {Profile::year, Profile::month, Profile::day}) {
        if (date[part] == parts[part].field) continue;
        UI__Note::Check__Saved(Global::Save(parts[part].field, date[part]));
        Room::Profile__Change(parts[part].message);
    }
    // A part still 0 is not said yet; the task needs all three.
    if (std::ranges::count(date, 0) == 0) _Task::Completed__Check(_Task._id.birthday);
    live<Profile>->Refresh();
}

void Input__Birthday(int Part) {
    Ask({.title = wording(parts[Part].title),
         .limit = parts[Part].digits,
         .kind = Text_Entry::digits,
         .done = [Part](const std::string& Text) { Birthday__Typed(Part, Text); }});
}

// ---- leaving

bool Try_End() {
    // Compares the values, not the steps: a name changed and then changed back sends nothing.
    if (Profile::Stored() == live<Profile>->before) return true;
    // Only the sending is refused here. The changes are already stored, and he stays on the page
    // until a later try gets through.
    if (account.logined && mag->account->Term__Security(Account::basic)) {
        UI__Note::_Start(wording(text.frequently), UI__Note::_time._short);
        return false;
    }
    _Cloudnest::Database__User__Basic__Set();
    mag->account->Security__Common(Account::basic);
    return true;
}

void Back() {
    if (Try_End()) live<Profile>->back();
}

void Close() {
    if (Try_End()) UI__Menu::Close();
}

}  // namespace

Profile::Values Profile::Stored() {
    return {account.user_Name, account.gender, {account.birthday.day, account.birthday.month, account.birthday.year}};
}

int Profile::Year__Offset() {
    return Global.setting.language == language_Id.thai ? _Localization::dt._year.offset.thai : 0;
}

void UI__Menu__Option::Profile__Start(void (*Back)()) {
    // The layout uses the gender as an index into its three sprites, so an id it doesn't know
    // becomes unknown first.
    if (!in(gender, account.gender)) Global::Save(account.gender, gender.unknown);
    auto& profile = page<Profile>(UI__Menu::Open(state.main, {.title = wording(text.title), .back = true}), {.y = -7});
    profile.back = Back;
    // Taken after the gender has been put right, so that this alone doesn't count as a change when
    // he leaves.
    profile.before = Profile::Stored();
    profile.Build();
    profile.Refresh();
}

const Listed_Screen profile_page = menu_screen({
    .state = state.main,
    .taps = {{&Profile::name_Field, Input__Name},
             {&Profile::dice, Input__Name__Random},
             {&Profile::genders, Input__Gender},
             {&Profile::birthday_Objs, Input__Birthday}},
    .outside = Close,
    .back = Back,
});
