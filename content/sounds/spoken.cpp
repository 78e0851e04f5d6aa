// What calendar, clock and compass say, in four languages, and the ticks of the clock.
#include <sstream>

#include "kit/speech.h"
#include "kit/things.h"

// Speaks the phrases of each speaker into separate clips and adds two ticks of wood. The loop in
// main splits a speaker's texts at their commas, has each piece spoken by said, and keeps it at
// once under a name built from language, group and number; the ticks go through family afterwards.
// A phrase's number is its place in the text, from 0: January is 0, north west is 7. So the order
// has to be the same in every language, and a phrase put in the middle renumbers those behind it.
struct Speaker {
    const char *language, *voice;
    const char *month, *weekday, *today, *birthday, *o_Clock, *direction;  // parted by commas
};

// The speech program can't read Chinese characters: Japanese is given in kana, Chinese in pinyin.
// clang-format off
static constexpr Speaker speakers[] = {
    {"Chinese", "cmn-latn-pinyin",
     "yi1 yue4,er4 yue4,san1 yue4,si4 yue4,wu3 yue4,liu4 yue4,qi1 yue4,ba1 yue4,jiu3 yue4,shi2 yue4,shi2 yi1 yue4,"
     "shi2 er4 yue4",
     "xing1 qi1 ri4,xing1 qi1 yi1,xing1 qi1 er4,xing1 qi1 san1,xing1 qi1 si4,xing1 qi1 wu3,xing1 qi1 liu4",
     "jin1 tian1", "sheng1 ri4 kuai4 le4",
     "yi4 dian3,liang2 dian3,san1 dian3,si4 dian3,wu2 dian3,liu4 dian3,qi1 dian3,ba1 dian3,jiu2 dian3,shi2 dian3,"
     "shi2 yi1 dian3,shi2 er4 dian3",
     "bei3,dong1 bei3,dong1,dong1 nan2,nan2,xi1 nan2,xi1,xi1 bei3"},
    {"English", "en",
     "January,February,March,April,May,June,July,August,September,October,November,December",
     "Sunday,Monday,Tuesday,Wednesday,Thursday,Friday,Saturday",
     "Today", "Happy birthday",
     "one o'clock,two o'clock,three o'clock,four o'clock,five o'clock,six o'clock,seven o'clock,eight o'clock,"
     "nine o'clock,ten o'clock,eleven o'clock,twelve o'clock",
     "north,north east,east,south east,south,south west,west,north west"},
    {"Japanese", "ja",
     "いちがつ,にがつ,さんがつ,しがつ,ごがつ,ろくがつ,しちがつ,はちがつ,くがつ,じゅうがつ,"
     "じゅういちがつ,じゅうにがつ",
     "にちようび,げつようび,かようび,すいようび,もくようび,きんようび,どようび",
     "きょう", "おたんじょうび おめでとう",
     "いちじ,にじ,さんじ,よじ,ごじ,ろくじ,しちじ,はちじ,くじ,じゅうじ,じゅういちじ,じゅうにじ",
     "きた,ほくとう,ひがし,なんとう,みなみ,なんせい,にし,ほくせい"},
    {"Korean", "ko",
     "일월,이월,삼월,사월,오월,유월,칠월,팔월,구월,시월,십일월,십이월",
     "일요일,월요일,화요일,수요일,목요일,금요일,토요일",
     "오늘", "생일 축하해요",
     "한 시,두 시,세 시,네 시,다섯 시,여섯 시,일곱 시,여덟 시,아홉 시,열 시,열한 시,열두 시",
     "북쪽,북동쪽,동쪽,남동쪽,남쪽,남서쪽,서쪽,북서쪽"},
};
// clang-format on

// Slowly and in a light voice, as to a child.
static Wave said(const std::string& voice, const std::string& words) {
    // The variant is joined to the voice with a plus, so "en" is asked for as "en+f3". The words
    // are dulled before the room is added.
    return room(low(speech("-s 135 -p 60 -v " + voice + "+f3", words), 7000), 0.25f, 0.05f);
}

int main() {
    // The first pair below is spelled out because the list takes its type from it; the bare braces
    // after it could not give one.
    for (const Speaker& one : speakers)
        for (const auto& [group, all] : {std::pair{"Month", one.month},
                                         {"Weekday", one.weekday},
                                         {"Today", one.today},
                                         {"Birthday", one.birthday},
                                         {"O_Clock", one.o_Clock},
                                         {"Direction", one.direction}}) {
            // Spaces stay inside a phrase, only commas part it. A text without commas, such as
            // "Happy birthday", gives one clip with the number 0.
            std::istringstream list(all);
            int number = 0;
            for (std::string words; std::getline(list, words, ',');) {
                const std::string name = std::string("Spoken_") + one.language + '_' + group;
                // The number goes up after it is used, and starts again with the next group.
                keep(name + '_' + std::to_string(number++), {said(one.voice, words)}, loud, 1, false);
            }
        }
    return family({
        {"Clock_Hand_0", once, soft - 4, 0.6f, [] { return wood(1900, 0.025f) + click(5200) * 0.5f; }},
        {"Clock_Hand_1", once, soft - 4, 0.6f, [] { return wood(1450, 0.03f) + click(4200) * 0.5f; }},
    });
}
