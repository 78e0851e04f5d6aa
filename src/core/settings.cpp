/*
 * Keeps settings and player data between runs through one table, settings(), which ties a key on
 * disk to a field of Global and to a standard value. Save finds a field in it by address and
 * writes it; Data__Repair writes what is missing; Data__Load reads the fields back, puts some
 * numbers into range and looks for slots on disk. Passwords go through the secret calls instead of
 * the store. The chosen server stays outside the table, because its names arrive only with
 * Data__Load__Multiplayer__Server.
 */
#include <cstdio>
#include <variant>

#include "core/global.h"
#include "core/path.h"
#include "core/user_ids.h"
#include "core/version.h"
#include "engine/file.h"
#include "engine/keyring.h"
#include "engine/store.h"
#include "engine/store_batch.h"
#include "engine/text.h"
#include "text/language.h"

namespace {

using Value = std::variant<bool, int, float, std::string>;
using Words = std::span<const std::string>;

// A value that is kept on disk: its key, the field that holds it, and what a new player gets.
struct Setting {
    // The disk knows a value by this alone: after a renaming the old value is no longer found, and
    // the setting starts from its standard.
    const char* key;
    // Null for a key without a field. Such a key is repaired and restored like others, but read
    // passes it over.
    void* field = nullptr;
    // The alternative it holds also tells read and Save which type the field has. Only with
    // `words` do the two differ: a string here, an int in the field.
    Value standard;
    Words words{};         // the field is an id, kept by its name
    bool repaired = true;  // a missing key gets the standard
    bool secret = false;

    // The type is taken from the field alone, as type_identity_t keeps the standard out of the
    // deduction. So "Piano" becomes a std::string, and a plain 10 for a float field is held as a
    // float, which outdated() relies on.
    template <class Field>
    Setting(const char* key, Field& field, std::type_identity_t<Field> standard)
        : key(key), field(&field), standard(std::move(standard)) {}
    // Keeps the word, not the number: `visible` with 1 has the standard "Friend". `words` is only
    // a view, so the array must outlive the table.
    Setting(const char* key, int& field, Words words, int standard)
        : key(key), field(&field), standard(words[standard]), words(words) {}
    explicit Setting(const char* key) : key(key), standard(false) {}
    // A missing key reads as false but is not written by Data__Repair, and Data__Restore leaves an
    // existing one as it is.
    static Setting unrepaired(const char* key, bool& field) {
        Setting made{key, field, false};
        made.repaired = false;
        return made;
    }
    static Setting key_only(const char* key) { return Setting(key); }
    // These are left out by Data__Repair, and Data__Restore overwrites them with an empty text
    // instead of removing the key.
    static Setting password(const char* key, std::string& field) {
        Setting made{key, field, ""};
        made.secret = true;
        return made;
    }

    // The cast is unchecked, so Field must be the type the constructor was given. For a setting
    // with words that is int, whatever `standard` holds.
    template <class Field>
    Field& as() const {
        return *static_cast<Field*>(field);
    }
};

// The field holds the index and the disk the word. A word that is renamed here is therefore not
// found in older data, and read then falls back to index 0.
const std::string visible[] = {"Public", "Friend", "Hide"};
const std::string search[] = {"Searchable", "Not_Searchable"};
constexpr const char* server = "Multiplay_Server_Name";
std::vector<std::string> server_Names;  // once their table is read

const std::vector<Setting>& settings() {
    auto& setting = Global.setting;
    auto& random = setting.weather.random;
    auto& outfit = Global.dressing.random;
    auto& instrument = Global._instrument;
    auto& account = Global.account;
    auto& room = Global.multiplayer.world.create.room;
    // Bound by position, not by name. The fields are flags of one type, so another order in the
    // struct would compile and swap the tasks; a different number of fields does not compile.
    auto& [rename, gender, birthday, sign_Up, portrait, add_Friend, multiplayer] = Global.task.completed;
    auto& [rename_, gender_, birthday_, sign_Up_, portrait_, add_Friend_, multiplayer_] = Global.task.rewarded;
    // Built on the first call and kept. The standards are fixed at that moment, so
    // `Global.user_Name` and the language names must be ready before the first setting is saved,
    // repaired or read.
    static const std::vector<Setting> all{
        {"Version", Global.version, _version.binary},
        {"Candy", Global.currency.candy, 0},
        {"Candy_Not_Enoughed", Global.candy.not_Enoughed, false},
        {"Task_Completed_Rename", rename, false},
        {"Task_Completed_Gender", gender, false},
        {"Task_Completed_Birthday", birthday, false},
        Setting::key_only("Task_Completed_Rate_It"),
        Setting::key_only("Task_Completed_Share_Photo"),
        Setting::key_only("Task_Completed_Share_Replay"),
        Setting::unrepaired("Task_Completed_Sign_Up", sign_Up),
        Setting::unrepaired("Task_Completed_Portrait", portrait),
        Setting::unrepaired("Task_Completed_Add_Friend", add_Friend),
        {"Task_Completed_Multiplay", multiplayer, false},
        {"Task_Rewarded_Rename", rename_, false},
        {"Task_Rewarded_Gender", gender_, false},
        {"Task_Rewarded_Birthday", birthday_, false},
        Setting::key_only("Task_Rewarded_Rate_It"),
        Setting::key_only("Task_Rewarded_Share_Photo"),
        Setting::key_only("Task_Rewarded_Share_Replay"),
        Setting::unrepaired("Task_Rewarded_Sign_Up", sign_Up_),
        Setting::unrepaired("Task_Rewarded_Portrait", portrait_),
        Setting::unrepaired("Task_Rewarded_Add_Friend", add_Friend_),
        {"Task_Rewarded_Multiplay", multiplayer_, false},
        {"Rated", Global.rated, false},
        {"Setting_Language_Name", setting.language, _Language::Type::data_Names, language_Id.english},
        {"Setting__Volume__Music", setting.sound.volume.music, 10},
        {"Setting__Volume__Sound", setting.sound.volume.sound, 10},
        {"Setting__Volume__Noise", setting.sound.volume.noise, 10},
        {"Setting__Period", setting.ui.period, true},
        {"Setting_Is_Coord", setting.ui.is_Coord, true},
        {"Setting_Is_Clock", setting.ui.is_Clock, true},
        {"Setting_Is_Battery", setting.ui.is_Battery, true},
        {"Setting_Is_Display_Name", setting.ui.is_Name, false},
        {"Setting__Touch_Effect", setting.ui.touch_Effect, true},
        {"Setting_Is_Light_Effect", setting.graphic.is_Light, true},
        {"Setting_Is_Tile_Shadow", setting.graphic.is_Shadow, true},
        {"Setting_Is_View_Mask", setting.graphic.is_Mask, true},
        {"Setting__Period__Automatic_Change", setting.period.automatic_Change, true},
        {"Setting__Period__Length", setting.period.length, 5},
        {"Setting__Weather__Automatic_Change", setting.weather.automatic_Change, true},
        {"Setting__Weather__Length", setting.weather.length, 5},
        {"Setting__Weather__Random__Sunny", random.sunny, false},
        {"Setting__Weather__Random__Pollen", random.pollen, true},
        {"Setting__Weather__Random__Rain", random.rain, true},
        {"Setting__Weather__Random__Thunderstorm", random.thunderstorm, false},
        {"Setting__Weather__Random__Snow", random.snow, true},
        {"Setting__Weather__Random__Leaf", random.leaf, false},
        {"Setting__Weather__Random__Sakura", random.sakura, false},
        {"Setting__Weather__Random__Volcano", random.volcano, false},
        {"Setting__Weather__Random__Star", random.star, false},
        {"Setting__Toolbar__Save_Status", setting.toolbar.save_Status, true},
        {"Setting_Is_Guide", setting.guide.is_Guide, true},
        {"Setting_Is_Explore", setting.explore.is_Explore, true},
        {"Setting_Display_Multiplayer", setting.explore.display_Multiplayer, true},
        {"Setting_Menu_Mark_Show", setting.explore.menu_Mark_Show, true},
        {"Setting_Guest_Name", setting.multiplayer.guest_Name, true},
        {"Setting_Chat_Pop", setting.multiplayer.chat_Pop, true},
        {"Setting_Voice_Auto_Play", setting.multiplayer.voice_Auto_Play, false},
        {"Setting_Strong_Hand", setting.player.strong_Hand, 1},
        {"Setting_Show_Message", setting.update.show_Message, true},
        {"Setting_Is_Ad_Pop", setting.advertise.is_Ad_Pop, true},
        {"Data_Slot_Number", Global._data.slot_Number, 10},
        {"Data_Page_Save", Global._data.page.save, 1},
        {"Data_Page_Load", Global._data.page.load, 1},
        {"Data_Page_Delete", Global._data.page.delete_, 1},
        {"World_New_Terrain", Global.world.terrain, 1},
        {"World_New_Geology", Global.world.geology, 0},
        {"Toolbar__Status", Global.toolbar.status, true},
        {"Dressing__Data__Slot__Number", Global.dressing.data.slot_Number, 10},
        {"Dressing__Data__Page__Save", Global.dressing.data.page.save, 1},
        {"Dressing__Data__Page__Load", Global.dressing.data.page.load, 1},
        {"Dressing__Data__Page__Delete", Global.dressing.data.page.delete_, 1},
        {"Dressing__Random__Face", outfit.face, true},
        {"Dressing__Random__Head", outfit.head, true},
        {"Dressing__Random__Hat", outfit.hat, true},
        {"Dressing__Random__Body", outfit.body, true},
        {"Dressing__Random__Foot", outfit.foot, true},
        {"Dressing__Random__Handheld", outfit.handheld, false},
        {"Dressing__Random__Color__Head", outfit._color.head, false},
        {"Dressing__Random__Color__Body", outfit._color.body, false},
        {"Dressing__Random__Color__Hair", outfit._color.hair, true},
        {"Dressing__Random__Color__Eyeball", outfit._color.eyeball, false},
        {"Dressing__Random__Color__Eyelid", outfit._color.eyelid, false},
        {"Dressing__Random__Color__Nose", outfit._color.nose, false},
        {"Dressing__Random__Color__Mouth", outfit._color.mouth, false},
        {"Instrument__Piano__Setting__Instrument", instrument.piano.instrument, "Piano"},
        {"Instrument__Piano__Setting__Mark__Enable", instrument.piano.mark.enable, true},
        {"Instrument__Piano__Setting__Mark__Type", instrument.piano.mark.type, 0},
        {"Instrument__Vibraphone__Setting__Mark__Enable", instrument.vibraphone.mark.enable, true},
        {"Instrument__Vibraphone__Setting__Mark__Type", instrument.vibraphone.mark.type, 0},
        {"Melody__Data__Slot__Number", Global.__melody.data.slot_Number, 10},
        {"Account__User_Id", account.user_Id, ""},
        {"Account__Email", account.email, ""},
        Setting::password("Account__Password", account.password),
        {"Account__Portrait", account.portrait, ""},
        {"Account__Register_Date", account.register_Time, ""},
        {"Account__Introduce", account.introduce, ""},
        {"Account__User_Name", account.user_Name, Global.user_Name},
        {"Account__Gender", account.gender, _User.gender._id.unknown},
        {"Account__Birthday__Day", account.birthday.day, 0},
        {"Account__Birthday__Month", account.birthday.month, 0},
        {"Account__Birthday__Year", account.birthday.year, 0},
        {"Account__Privacy__Gender", account.privacy.gender, visible, 0},
        {"Account__Privacy__Birthday", account.privacy.birthday, visible, 0},
        {"Account__Privacy__Email__Visible", account.privacy.email.visible, visible, 1},
        {"Account__Privacy__Email__Search", account.privacy.email.search, search, 0},
        {"Account__Privacy__Last_Online", account.privacy.last_Online, visible, 0},
        {"Account__Privacy__Register_Time", account.privacy.register_Time, visible, 0},
        {"Multiplay__Allow__Build", Global.multiplayer.setting.allow__Build, true},
        {"Multiplay__Allow__Explosives", Global.multiplayer.setting.allow__Explosives, false},
        {"Multiplayer__Create__Room__Name", room.name, ""},
        {"Multiplayer__Create__Room__Type", room.type, room._type._public},
        Setting::password("Multiplayer__Create__Room__Password", room.password),
        {"Tutorial_Is_Begun", Global.tutorial.is_Begun, false},
        {"Tutorial_Is_Finished", Global.tutorial.is_Finished, false},
        {"Background_Camera_Direction", Global.background.camera.direction, 0},
    };
    return all;
}

// Writes one value under the setting's key and tells whether it was kept. For a secret, true only
// means that it was handed on to secret_write.
bool keep(const Setting& setting, const Value& value) {
    if (setting.secret) {
        secret_write(setting.key, std::get<std::string>(value));
        return true;
    }
    bool kept = std::visit(
        [&](const auto& value) {
            // A flag is stored as 0 or 1, because read fetches it with store_int. The parameter is
            // a const reference, so decltype gives const bool&; a comparison with plain bool would
            // never match.
            if constexpr (std::is_same_v<decltype(value), const bool&>) return store_set(setting.key, int{value});
            else return store_set(setting.key, value);
        },
        value);
    if (!kept) std::fprintf(stderr, "The setting %s could not be saved. Is the disk full?\n", setting.key);
    return kept;
}

// The volumes once were whole numbers, of another scale.
bool outdated(const Setting& setting) {
    // A float setting whose key yields a whole number is of the old kind: a stored 7 is replaced
    // by the standard 10. A whole 0 is not counted, and read makes 0 of it anyway.
    return std::holds_alternative<float>(setting.standard) && store_int(setting.key).value_or(0) != 0;
}

// Compares exactly, letter case and blanks included, and returns the first match. -1 means none,
// and each caller picks its own fallback.
int find(Words words, std::string_view word) {
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == word) return static_cast<int>(i);
    return -1;
}

// What is there in another kind reads as nothing: 0. What isn't there, because the disk was full, has its standard.
void read(const Setting& setting) {
    if (!setting.field) return;
    // The read may be put off until the keyring is ready. Holding `setting` by reference is fine
    // even then, since it is an element of the static table.
    if (setting.secret) return keyring_then([&setting] { setting.as<std::string>() = secret_read(setting.key); });
    const bool kept = store_has(setting.key);
    // Visits the standard only to learn the kind; its value counts just when the key is missing.
    std::visit(
        [&]<class Kind>(const Kind& standard) {
            Kind value = standard;
            if (kept) {
                if constexpr (std::is_same_v<Kind, bool>) value = store_int(setting.key).value_or(0) != 0;
                else if constexpr (std::is_same_v<Kind, int>) value = store_int(setting.key).value_or(0);
                else if constexpr (std::is_same_v<Kind, float>) value = store_float(setting.key).value_or(0);
                else value = store_text(setting.key).value_or("");
            }
            // Must return here, as the last line would write a string into an int field. For the
            // visibility of the email a missing key gives "Friend" and so 1, but a stored word
            // that is not in the list gives 0, "Public".
            if constexpr (std::is_same_v<Kind, std::string>)
                if (!setting.words.empty()) return void(setting.as<int>() = std::max(0, find(setting.words, value)));
            setting.as<Kind>() = std::move(value);
        },
        setting.standard);
}

}

bool Global::Save(const void* field) {
    // `::Global` is the variable; inside a member, plain `Global` means the class. The server is
    // compared by address like the others, but its name comes from a table read later: before
    // that, or with an id outside it, at() throws.
    if (const int& id = ::Global.multiplayer.world.server_Id; field == &id)
        return store_set(server, server_Names.at(id));
    // Found by address, so the caller has to pass the field itself and not a copy of its value.
    for (const Setting& setting : settings()) {
        if (setting.field != field) continue;
        // The id is turned back into its word and must be a valid index into the list.
        if (!setting.words.empty()) return keep(setting, setting.words[setting.as<int>()]);
        return std::visit([&]<class Kind>(const Kind&) { return keep(setting, setting.as<Kind>()); }, setting.standard);
    }
    std::fprintf(stderr, "A field without a key cannot be saved.\n");
    return false;
}

void Global::Data__Restore() {
    store_batch([] {
        // Clears the disk only; the fields keep their values until they are read again. Unrepaired
        // keys stay, which lets the sign-up, portrait and friend tasks outlast a restore.
        for (const Setting& setting : settings()) {
            if (setting.secret) secret_write(setting.key, "");
            else if (setting.repaired) store_remove(setting.key);
        }
        return store_remove(server);
    });
}

// Without the key the next load gives the standard, false. The field in memory and
// "Tutorial_Is_Begun" are not touched.
void Global::Data__Restore__Tutorial() { store_remove("Tutorial_Is_Finished"); }

void Global::Data__Repair() {
    store_batch([] {
        // keep is the last part of the condition, so it runs only for a missing or outdated key,
        // and the first failure ends the loop. Repair belongs before Data__Load, which would read
        // an outdated volume as 0.
        for (const Setting& setting : settings())
            if (setting.repaired && !setting.secret && (!store_has(setting.key) || outdated(setting)) &&
                !keep(setting, setting.standard))
                return false;
        return true;
    });
}

// Whoever has lost his settings still owns the slots that he has filled. They are files or folders with a number.
static void Slots__Recover(int& slots, int most, const std::string& folder, std::string_view head,
                           std::string_view tail) {
    int last = 0;
    // The highest number counts, not how many files there are: with only 1 and 14 on disk the
    // result is 14.
    for (const std::string_view name : folder_list(folder)) {
        int number;
        // The size check leaves at least one character between head and tail and keeps the two
        // from overlapping. "Dressing__12.txt" has 16 characters, less 10 and 4, so "12" is
        // parsed. parse must come before the comparison, as it fills `number`. Numbers above
        // `most` are ignored.
        if (name.starts_with(head) && name.ends_with(tail) && name.size() > head.size() + tail.size() &&
            parse(name.substr(head.size(), name.size() - head.size() - tail.size()), number) && number <= most)
            last = std::max(last, number);
    }
    // Only raises the count, since empty slots at the end are normal: 10 slots and a file 14 give
    // 14, while 20 slots stay 20.
    if (last > slots) Global::Save(slots, last);
}

void Global::Data__Load() {
    for (const Setting& setting : settings()) read(setting);
    // These index tables and name files.
    auto& world = ::Global.world;
    // Corrected in memory only; the stored number stays until the field is saved.
    world.terrain = std::clamp(world.terrain, 0, 1);
    world.geology = std::clamp(world.geology, 0, 5);
    // A damaged 0 becomes 10 here, before the search below compares it with the files.
    for (int* slots : {&::Global._data.slot_Number, &::Global.dressing.data.slot_Number})
        *slots = std::clamp(*slots, 10, 999);
    // The folders must have been named by Init__Path::Init before this, or the search looks in the
    // wrong place.
    const auto& at = _Path.local;
    // Worlds are folders whose whole name is the number, hence the empty head and tail. Auto_Save
    // lies among them and is passed over because it does not parse.
    Slots__Recover(::Global._data.slot_Number, 999, at._creation.world, "", "");
    Slots__Recover(::Global.dressing.data.slot_Number, 999, at.dressing, "Dressing__", ".txt");
    Slots__Recover(::Global.__melody.data.slot_Number, 100, at.melody, "Melody__", ".txt");
    // Comes after the loop, because read has already set the language to index 0 if its name was
    // unknown, and this replaces that choice.
    Data__Load__Language();
}

void Global::Data__Load__Language() {
    // More tolerant than read, as blanks around the name are cut off. If it is still unknown, or
    // missing, English is chosen and also saved, so the next start finds a valid name.
    int language = find(_Language::Type::data_Names, trimmed(store_text("Setting_Language_Name").value_or("")));
    if (language < 0) Save(::Global.setting.language, language_Id.english);
    else ::Global.setting.language = language;
}

void Global::Data__Load__Multiplayer__Server(std::span<const std::string> servers) {
    // Copied, so the caller's list need not live on, and from here Save can turn the id into a
    // name. The server is kept by name, so its choice survives another order of the list. A name
    // that is not in the list gives the first server, without changing what is stored.
    server_Names.assign(servers.begin(), servers.end());
    ::Global.multiplayer.world.server_Id = std::max(0, find(servers, trimmed(store_text(server).value_or(""))));
}
