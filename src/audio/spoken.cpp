/*
 * Chooses ids for the clock's ticks and the spoken words, starts them, and turns such an id back
 * into a name. The ids are two ticks from 2048, then 41 words for each of four voices.
 */
#include "audio/spoken.h"

#include "audio/sound.h"
#include "core/base_language.h"
#include "core/global.h"

static void sound(int Sound_Id) {
    // At setting 0 nothing is started, so turning the sound up midway doesn't reveal half a word.
    if (Global.setting.sound.volume.sound > 0) _Sound::Restart(Sound_Id);
}

void Tool_Sounds::Tick(int Second) { sound(ticks + Second % 2); }

void Tool_Sounds::Speak(int Word) {
    constexpr auto& voices = _Sound::_voice;
    const int voice = Language_Layout::Term_Voice_Chinese()       ? voices.chinese
                      : Language_Layout::Term_Language_Japanese() ? voices.japanese
                      : Language_Layout::Term_Language_Korean()   ? voices.korean
                                                                  : voices.english;
    // Korean is voice 3, so its month[11] is 2050 + 3 * 41 + 11 = 2184.
    sound(words + voice * count_of<Spoken_Words> + Word);
}

std::string Tool_Sounds::Name(int Sound_Id) {
    if (Sound_Id < words) return "clock_Hand." + std::to_string(Sound_Id - ticks);
    // In the order of the numbers in _Sound::_voice.
    constexpr const char* voices[] = {"chinese", "english", "japanese", "korean"};
    constexpr struct {
        int first;
        const char* name;
    } groups[] = {{spoken.direction[0], "direction"}, {spoken.o_Clock[0], "o_Clock"},
                  {spoken.birthday, "birthday"},      {spoken.today, "today"},
                  {spoken.weekday[0], "weekday"},     {spoken.month[0], "month"}};
    const auto [voice, word] = std::div(Sound_Id - words, count_of<Spoken_Words>);
    // The groups go from the highest start to the lowest, so the first that fits is the right one:
    // word 22 is below 33, but not below 21, and becomes "o_Clock.1".
    const auto& group = *std::ranges::find_if(groups, [word = word](const auto& one) { return one.first <= word; });
    return std::string("spoken.") + voices[voice] + '.' + group.name + '.' + std::to_string(word - group.first);
}
