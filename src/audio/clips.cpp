#include <cctype>
#include <unordered_map>

#include "audio/sound.h"
#include "audio/spoken.h"
#include "engine/ability.h"
#include "engine/file.h"
#include "note_names.h"
#include "sound_names.h"

// A clip is named after the sound's id, whatever the case and the underscores. These sounds share another's: each row
// is tried in turn, so a part of a name stands below the whole.
// clang-format off
static constexpr struct { std::string_view in_id, in_clip; } shared[] = {
    {".self", ""}, {".other", ""}, {"trumpet.play", "trumpet"}, {"trumpet.loop", "trumpet"},
    {"pedal.start", "pedal"}, {"pedal.end", "pedal"}, {"cycle.normal", "cycle.drive"}, {"cycle.turbo", "cycle.drive"},
    {"car.normal", "car.drive"}, {"car.turbo", "car.drive"}, {"rock_Paper_Scissors", "sit"},
    {"horse.stamp", "heavy"}, {"horse.leg", "footstep"}, {"alpaca.sound", "alpaca"}, {"alpaca.stamp", "ball"},
    {"alpaca.run", "umberlla.air_Float"}, {"crocodile_Dentist.tooth", "trigger"}, {"crocodile_Dentist.close", "umberlla.hit"},
    {"crocodile_Dentist.open", "door_Glass"}, {"ludo.hit", "umberlla.hit"}, {"animal_Coin_Box.coin", "coin"},
    {"easter_Egg.clap", "clap.plural"}, {"easter_Egg.chickren", "chickren"}, {"easter_Egg", "egg"},
};
// clang-format on

static std::string letters(std::string_view name) {
    std::string out;
    for (const char c : name)
        if (std::isalnum(static_cast<unsigned char>(c)))
            out += static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
    return out;
}

static std::string name_of(int id) { return id < Tool_Sounds::ticks ? sound_names[id] : Tool_Sounds::Name(id); }

static std::string clip_name(int id) {
    std::string name = name_of(id);
    for (const auto& [in_id, in_clip] : shared)
        if (const auto at = name.find(in_id); at != std::string::npos) name.replace(at, in_id.size(), in_clip);
    constexpr auto& se = _Sound::_id.se;
    if (id >= first_of(se.accordion) && id <= last_of(se.vibraphone))
        name = name.substr(0, name.rfind('.') + 1) +
               note_names[(id - first_of(se.accordion)) % _Sound::_id._melody.number];
    return letters("audio." + name);
}

std::string _Sound::Clip(int Sound_Id) {
    static const std::string folder = ability().content + "Sound/";
    static const auto files = [] {
        std::unordered_map<std::string, std::string> by_name;
        for (const std::string& file : folder_list(folder))
            if (file.ends_with(".ogg")) by_name[letters(file.substr(0, file.size() - 4))] = file;
        return by_name;
    }();
    const auto found = files.find(clip_name(Sound_Id));
    return found == files.end() ? "" : folder + found->second;
}

int _Sound::Id(std::string_view name) {
    for (int id = 0; id < Tool_Sounds::end; ++id)
        if (id != _id.number && name_of(id) == name) return id;
    return -1;
}
