#include "net/account/user.h"

#include <regex>

#include "core/base_strings.h"
#include "core/global.h"
#include "core/manager.h"
#include "engine/store_batch.h"
#include "net/account/cache.h"
#include "net/account_manager.h"
#include "player/manager.h"

namespace {

// How a value is written, and what is made of any text that comes back.
struct Typed {
    int limit;
    std::string Read(std::string_view text) const { return Text__Clean(text, limit); }
    std::string Write(const std::string& value) const { return Read(value); }
};
struct Timed {
    std::string Read(std::string_view text) const { return Time__Clean(text); }
    std::string Write(const std::string& value) const { return Read(value); }
};
struct Counted {
    int most;
    int Read(std::string_view text) const {
        const int value = Strings::String__To__Int(text);
        return value < 0 || value > most ? 0 : value;
    }
    std::string Write(int value) const { return std::to_string(value); }
};
struct Worded {
    std::vector<std::string_view> words;
    int otherwise;
    int Read(std::string_view text) const {
        const auto found = std::ranges::find(words, text);
        return found == words.end() ? otherwise : found - words.begin();
    }
    std::string Write(int id) const { return std::string(words[id >= 0 && id < std::ssize(words) ? id : otherwise]); }
};
struct Portrayed {
    _Portrait::Ids Read(std::string_view text) const { return _Portrait::String_To_Id(text.substr(0, 2000)); }
    std::string Write(const _Portrait::Ids& ids) const { return _Portrait::Id_To_String(ids); }
};

const Typed name{Network__Account__Manager::_name.length_Limit};
const Worded letter{{"M", "F", "U"}, Profile::unknown}, word{{"Male", "Female", "Unknown"}, Profile::unknown};
const Worded visible{{"Public", "Friend", "Hide"}, Profile::public_}, search{{"Searchable", "Not_Searchable"}, 0};

struct Filed {
    std::string_view document, field, key;  // the last in the file
};

// All that a profile holds, in the order of its file.
void each(auto& user, auto visit) {
    // clang-format off
    visit(user.email,                 Typed{User::email_Limit}, Filed{"account", "email", "Email"});
    visit(user.register_Time,         Timed{},       Filed{"account", "register_time", "Register_Time"});
    visit(user.last_Online,           Timed{},       Filed{"last_online", "time", "Last_Online"});
    visit(user.portrait,              Portrayed{},   Filed{"portrait", "portrait", "Portrait"});
    visit(user.user_Name,             name,          Filed{"basic", "name", "User_Name"});
    visit(user.custom_Name,           name,          Filed{.key = "Custom_Name"});
    visit(user.gender,                letter,        Filed{"basic", "gender"});
    visit(user.gender,                word,          Filed{.key = "Gender"});
    visit(user.birthday.year,         Counted{9999}, Filed{"basic", "birthday_year", "Birthday_Year"});
    visit(user.birthday.month,        Counted{12},   Filed{"basic", "birthday_month", "Birthday_Month"});
    visit(user.birthday.day,          Counted{31},   Filed{"basic", "birthday_day", "Birthday_Day"});
    visit(user.intro,                 Typed{User::intro_Limit}, Filed{"intro", "intro", "Intro"});
    visit(user.privacy.gender,        visible,       Filed{"privacy", "gender", "Privacy_Gender"});
    visit(user.privacy.birthday,      visible,       Filed{"privacy", "birthday", "Privacy_Birthday"});
    visit(user.privacy.email,         visible,       Filed{"privacy", "email_visible", "Privacy_Email_Visible"});
    visit(user.privacy.last_Online,   visible,       Filed{"privacy", "last_online", "Privacy_Last_Online"});
    visit(user.privacy.register_Time, visible,       Filed{"privacy", "register_time", "Privacy_Register_Time"});
    visit(user.privacy.search,        search,        Filed{"privacy", "email_search"});
    // clang-format on
}

// And where the player's own stands in the settings.
void each_own(auto& user, auto visit) {
    auto& own = Global.account;
    visit(user.register_Time, own.register_Time);
    visit(user.user_Name, own.user_Name);
    visit(user.gender, own.gender);
    visit(user.birthday.year, own.birthday.year);
    visit(user.birthday.month, own.birthday.month);
    visit(user.birthday.day, own.birthday.day);
    visit(user.intro, own.introduce);
    visit(user.privacy.gender, own.privacy.gender);
    visit(user.privacy.birthday, own.privacy.birthday);
    visit(user.privacy.email, own.privacy.email.visible);
    visit(user.privacy.search, own.privacy.email.search);
    visit(user.privacy.last_Online, own.privacy.last_Online);
    visit(user.privacy.register_Time, own.privacy.register_Time);
}

void Name(User& user) {
    if (user.user_Name.empty()) user.user_Name = Network__Account__Manager::_name.standard;
    if (user.custom_Name.empty()) user.custom_Name = user.user_Name;
}

}  // namespace

User User::Own() {
    const auto& own = Global.account;
    User user{.uid = own.user_Id,
              .email = own.email,
              .last_Online = Time__Now(),
              .portrait = _Portrait::String_To_Id(own.portrait)};
    each_own(user, [](auto& value, const auto& setting) { value = setting; });
    Name(user);
    return user;
}

void User::Become_Own() const {
    _Portrait::id = portrait;
    store_batch([&] {
        each_own(*this, [](const auto& value, auto& setting) { Global::Save(setting, value); });
        return Global::Save(Global.account.portrait, _Portrait::Id_To_String(portrait));
    });
    if (mag) mag->player->Name_Refresh();
}

User User::Of_Guest(const Profile& told) {
    User user{.uid = Term__User_Id(told.uid) ? told.uid : "",
              .register_Time = told.date_Register,
              .portrait = told.portrait,
              .user_Name = told.user_Name,
              .gender = told.gender,
              .birthday = {told.birthday.year, told.birthday.month, told.birthday.day},
              .intro = told.intro,
              .privacy = {told.privacy.gender, told.privacy.birthday, told.privacy.email, told.privacy.last_Online,
                          told.privacy.register_Time}};
    each(user, [](auto& value, const auto& form, Filed) { value = form.Read(form.Write(value)); });
    Name(user);
    return user;
}

User User::Of_Documents(std::string_view Uid, const Documents& Docs) {
    User user{.uid = std::string(Uid)};
    user.Take(Docs);
    return user;
}

void User::Take(const Documents& Docs) {
    each(*this, [&](auto& value, const auto& form, Filed at) {
        const auto document = Docs.find(at.document);
        if (!at.document.empty() && document != Docs.end() && document->second.contains(at.field))
            value = form.Read(document->second(at.field));
    });
    Name(*this);
}

Fields User::Document(std::string_view Id) const {
    Fields fields;
    each(*this, [&](const auto& value, const auto& form, Filed at) {
        if (at.document == Id) fields.emplace(at.field, form.Write(value));
    });
    return fields;
}

User User::Of_File(std::string_view Uid, std::string_view Record) {
    const Fields fields = Fields__Read(Record);
    User user{.uid = std::string(Uid)};
    each(user, [&](auto& value, const auto& form, Filed at) {
        if (!at.key.empty() && fields.contains(at.key)) value = form.Read(fields(at.key));
    });
    Name(user);
    return user;
}

std::string User::File() const {
    std::string record;
    Fields__Append(record, "Uid", uid);
    each(*this, [&](const auto& value, const auto& form, Filed at) {
        if (!at.key.empty()) Fields__Append(record, at.key, form.Write(value));
    });
    Fields__Append(record, "Time_Update", Time__Now());
    return record;
}

bool User::Term__Privacy__Visible(int Privacy) const {
    if (Privacy != Profile::friend_) return Privacy == Profile::public_;
    return Global.account.logined && Account_Cache::Term__User__Is__Friend(uid);
}

// The rule of the service's account library, which lets nobody sign in with any other.
bool Term__Email__Format(std::string_view Email) {
    static const std::regex form(R"(([\w+'-]+\.)*[\w+'-]*[\w+-]@([a-zA-Z\d][a-zA-Z\d-]*\.)+[a-zA-Z]{2,})");
    return std::regex_match(Email.begin(), Email.end(), form);
}
