/*
 * Turns a sound's id into the path of its clip, and a name back into an id. For Clip, clip_name
 * settles loans, special names and notes; the result is stripped to letters and digits and looked
 * up in a map of the folder's .ogg files, which is built on the first call. Beside_Clip gives the
 * volume that goes with a loan.
 */
#include <cctype>
#include <unordered_map>

#include "audio/sound.h"
#include "audio/spoken.h"
#include "engine/ability.h"
#include "engine/file.h"
#include "note_names.h"
#include "sound_names.h"

static constexpr auto& se = _Sound::_id.se;

// Sounds that borrow another's clip, take by take, and how loud they are beside it.
static constexpr struct Loan {
    // Both ends belong to the range, while lender is only the first id of its group. The
    // constructor wants both groups to be of one type, so their takes match: with first 40, last
    // 42 and lender 10, id 41 borrows from 11.
    int first, last, lender;
    float volume;

    template <class Ids>
    constexpr Loan(const Ids& ids, const Ids& lender, float volume = 1)
        : first(first_of(ids)), last(last_of(ids)), lender(first_of(lender)), volume(volume) {}
} loans[] = {
    {se.rock_Paper_Scissors, se.sit},
    {se.bicycle.pedal.end, se.bicycle.pedal.start, 0.7f},
    {se.motorcycle.turbo, se.motorcycle.normal, 1.33f},
    {se.car.turbo, se.car.normal, 1.43f},
    {se.horse.stamp, se.heavy, 0.4f},
    {se.horse.leg.grass, se.footstep.grass, 1.5f},
    {se.horse.leg.leaf, se.footstep.leaf, 1.5f},
    {se.horse.leg.stone, se.footstep.stone, 1.33f},
    {se.horse.leg.beach, se.footstep.beach, 1.5f},
    {se.horse.leg.sand, se.footstep.sand},
    {se.horse.leg.snow, se.footstep.snow, 1.5f},
    {se.horse.leg.iron, se.footstep.iron, 1.5f},
    {se.alpaca.run, se.umberlla.air_Float},
    {se.alpaca.stamp, se.ball, 0.5f},
    {se.trumpet.loop, se.trumpet.play},
    {se.crocodile_Dentist.tooth, se.trigger},
    {se.crocodile_Dentist.close, se.umberlla.hit},
    {se.crocodile_Dentist.open, se.door_Glass},
    {se.ludo.hit, se.umberlla.hit, 0.3f},
    {se.easter_Egg.chickren, se.chickren},
};

// Clips that are not called as their sound is.
static constexpr struct {
    int id;
    std::string_view clip;
} other_names[] = {
    {se.bicycle.pedal.start, "Se_Bicycle_Pedal"},
    {se.motorcycle.normal, "Se_Motorcycle_Drive"},
    {se.car.normal, "Se_Car_Drive"},
    {se.alpaca.sound._1, "Se_Alpaca_1"},
    {se.alpaca.sound._2, "Se_Alpaca_2"},
    {se.alpaca.sound._3, "Se_Alpaca_3"},
    {se.animal_Coin_Box.coin.place, "Se_Coin_Place"},
    {se.animal_Coin_Box.coin.box, "Se_Coin_Box"},
    {se.easter_Egg.hit, "Se_Egg_Hit"},
    {se.easter_Egg.open, "Se_Egg_Open"},
    {se.easter_Egg.clap, "Se_Clap_Plural"},
};

static const Loan* loan(int id) {
    const auto found = std::ranges::find_if(loans, [id](const Loan& one) { return id >= one.first && id <= one.last; });
    return found == std::end(loans) ? nullptr : found;
}

static std::string name_of(int id) { return id < Tool_Sounds::ticks ? sound_names[id] : Tool_Sounds::Name(id); }

// Otherwise a clip is called as its sound is. What others play sounds as if this player did.
static std::string clip_name(int id) {
    // Starts again with the lender's id, so a loan can lead on to another name: bicycle.pedal.end
    // becomes bicycle.pedal.start and then "Se_Bicycle_Pedal". Loans must not run in a circle, or
    // this would never end.
    if (const Loan* borrowed = loan(id)) return clip_name(id - borrowed->first + borrowed->lender);
    for (const auto& [named, clip] : other_names)
        if (id == named) return std::string(clip);
    std::string name = name_of(id);
    for (const std::string_view maker : {".self", ".other"})
        if (const auto at = name.find(maker); at != name.npos) name.erase(at, maker.size());
    // Counts on the instruments lying in a row from accordion to vibraphone, each with exactly
    // _melody.number ids. If that were 12, the id 16 past the first would be in the second
    // instrument and take note_names[4].
    if (id >= first_of(se.accordion) && id <= last_of(se.vibraphone))
        name = name.substr(0, name.rfind('.') + 1) +
               note_names[(id - first_of(se.accordion)) % _Sound::_id._melody.number];
    return name;
}

// Case, points and underscores don't count.
static std::string letters(std::string_view name) {
    std::string out;
    for (const char c : name)
        if (std::isalnum(static_cast<unsigned char>(c)))
            out += static_cast<char>(std::tolower(static_cast<unsigned char>(c)));
    return out;
}

std::string _Sound::Clip(int Sound_Id) {
    static const std::string folder = ability().content + "Sound/";
    static const auto files = [] {
        std::unordered_map<std::string, std::string> by_name;
        // Files whose names differ only in case or punctuation share a key, and the last one
        // listed stays.
        for (const std::string& file : folder_list(folder))
            if (file.ends_with(".ogg")) by_name[letters(file.substr(0, file.size() - 4))] = file;
        return by_name;
    }();
    // The clip "Se_Coin_Place" is looked up as "audiosecoinplace", which a file
    // Audio_Se_Coin_Place.ogg would match. Without a match the path is empty.
    const auto found = files.find("audio" + letters(clip_name(Sound_Id)));
    return found == files.end() ? "" : folder + found->second;
}

// Takes the volume of the sound's own loan only, even if its lender borrows in turn.
float _Sound::Beside_Clip(int Sound_Id) {
    const Loan* const borrowed = loan(Sound_Id);
    return borrowed ? borrowed->volume : 1;
}

// Goes through the ids in order and compares names exactly, case and points included, unlike Clip.
// Gives -1 if none fits.
int _Sound::Id(std::string_view name) {
    for (int id = 0; id < Tool_Sounds::end; ++id)
        if (id != _id.number && name_of(id) == name) return id;
    return -1;
}
