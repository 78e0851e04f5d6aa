/*
 * Converts a melody between its stored text and a list of keys, and turns that list into times in
 * seconds. Read cuts the text at ever finer separators and drops what it cannot parse; Text writes
 * the same form back, with the tempo rounded to a whole number. Sheet adds up intervals and holds
 * after the lead-in, and Length takes its end from Sheet.
 */
#include "ui/melodies/melody.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <optional>

namespace {

constexpr std::string_view separator = "¤", byte_Order_Mark = "\xEF\xBB\xBF", octaves = "LMH";
constexpr std::string_view key_Names[Note::keys] = {"C", "CS", "D", "DS", "E", "F", "FS",
                                                    "G", "GS", "A", "AS", "B", "CH"};

// Gives at least one field, an empty one for empty text, so callers may read element 0 without
// asking. The fields are views: the string behind them must outlive them, which in Read is joined.
std::vector<std::string_view> fields(std::string_view text, std::string_view between) {
    std::vector<std::string_view> found;
    for (std::size_t end; (end = text.find(between)) != text.npos; text.remove_prefix(end + between.size()))
        found.push_back(text.substr(0, end));
    found.push_back(text);
    return found;
}

// 0, unless the text is a number and nothing more.
template <class Number>
Number number(std::string_view text) {
    constexpr std::string_view blank = " \t\r";
    // For blanks alone the search gives npos, which min turns into the full length. The text is
    // then empty, from_chars reports an error and the result is 0.
    text.remove_prefix(std::min(text.find_first_not_of(blank), text.size()));
    text = text.substr(0, text.find_last_not_of(blank) + 1);
    // from_chars accepts a minus but no plus.
    if (text.starts_with('+')) text.remove_prefix(1);
    Number value = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    return error == std::errc{} && end == text.data() + text.size() ? value : 0;
}

// "HCS" gives tone 2, the place of H in octaves, and key 1, the place of CS in key_Names.
std::optional<Note> note_of(std::string_view code) {
    const std::size_t tone = code.empty() ? code.npos : octaves.find(code[0]);
    if (tone == code.npos) return {};
    const auto name = std::ranges::find(key_Names, code.substr(1));
    if (name == std::end(key_Names)) return {};
    return Note{static_cast<int>(name - key_Names), static_cast<int>(tone)};
}

}  // namespace

Melody Melody::Read(std::string_view Text, int Start_If_Missing) {
    if (Text.starts_with(byte_Order_Mark)) Text.remove_prefix(byte_Order_Mark.size());
    std::string joined(Text);
    std::erase(joined, '\n');
    const auto parts = fields(joined, separator);
    Melody read{.start = Start_If_Missing};
    if (parts.size() > 1) read.title = parts[0];
    if (parts.size() < 3) return read;

    const auto header = fields(parts[1], ",");
    // Below one beat in a minute nothing would ever fall.
    if (const float tempo = number<float>(header[0]); std::isfinite(tempo) && tempo >= 1) read.tempo = tempo;
    // Start_If_Missing survives only if the field is absent; an unreadable or negative one becomes
    // 0.
    if (header.size() > 1) read.start = std::max(number<int>(header[1]), 0);

    const auto entries = fields(parts[2], "|");
    for (std::size_t i = 0; i < entries.size(); ++i) {
        const auto entry = fields(entries[i], ":");
        const int interval = number<int>(entry[0]);
        // An unreadable interval arrives here as 0, which only the first entry may have.
        if (entry.size() < 2 || interval < (i == 0 ? 0 : 1)) continue;
        const auto key = fields(entry[1], ",");
        if (const auto note = note_of(key[0]))
            read.keys.push_back({interval, *note, key.size() > 1 ? std::max(number<int>(key[1]), 0) : 0});
    }
    return read;
}

std::string Melody::Text() const {
    const std::string end = std::string(separator) + "\n";
    std::string text = title + end + std::to_string(std::lround(tempo)) + "," + std::to_string(start) + end;
    for (const Key& key : keys) {
        text += &key == &keys.front() ? "0" : "|" + std::to_string(key.interval);
        text.append(":").append(1, octaves[key.note.tone]).append(key_Names[key.note.key]);
        if (key.length) text += "," + std::to_string(key.length);
    }
    return text;
}

// Slow melodies fall a little more slowly, fast ones much faster.
float Melody::Fall_Time() const {
    // At 60 beats the difference is 0.5 and a fall takes 3.5 seconds; at 240 it is -0.25, counted
    // twice, and a fall takes 2.5.
    const float slower = 60 / tempo - 60 / bpm_Standard;
    return 3 + slower * (slower < 0 ? 2 : 1);
}

// For the example in the header a hundredth of a beat is 0.6 / 120 = 0.005 s and the first key is
// due at 0.5 + 3 = 3.5. The second follows at 3.875 and is held for 0.25, the third comes at 4.25,
// and Length gives 5.25.
std::vector<Melody::Timed> Melody::Sheet() const {
    const double hundredth = 0.6 / tempo;
    std::vector<Timed> sheet;
    double time = start / 100.0 + Fall_Time();
    for (const Key& key : keys) {
        sheet.push_back({key.note, time + key.interval * hundredth, key.length * hundredth});
        time = sheet.back().time + sheet.back().hold;
    }
    return sheet;
}

double Melody::Length() const {
    const auto sheet = Sheet();
    return (sheet.empty() ? start / 100.0 + Fall_Time() : sheet.back().time + sheet.back().hold) + time_End;
}

std::string Melody::Time__Text(double Time) {
    // A sum of hundredths that should be whole may fall short of it by a hair.
    const auto whole = static_cast<long long>(Time + 1e-4);
    return std::to_string(whole / 60) + (whole % 60 < 10 ? ":0" : ":") + std::to_string(whole % 60);
}
