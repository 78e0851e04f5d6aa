/*
 * Checks the text services: translations, the choice of a language at first start, dates and
 * times, the word filter and the lists of names. They work on shared tables that follow the
 * current language, so a test first speaks a language or fills the lists it needs and then
 * compares results. Only Global is put back afterwards; the tables keep what the last test loaded,
 * which is why no test here relies on another's setup.
 */
#include <gtest/gtest.h>

#include "core/global.h"
#include "core/my_behaviour.h"
#include "text/date.h"
#include "text/language.h"
#include "text/names.h"
#include "text/sensitive_word.h"

// The same ids that Global.setting.language holds.
constexpr const auto& id = _Language::type.id;

struct Texts : testing::Test {
    struct Global before = Global;
    ~Texts() override { Global = before; }
    // Sets language and country together, because dates and times depend on both. Without a second
    // argument the country is unknown, which is a case of its own.
    static void speak(int language, const char* country = "") {
        Global.setting.language = language;
        Global.device.country = country;
        _Language::Set(language);
    }
};

TEST_F(Texts, AreFoundByTheirRow) {
    speak(id.german);
    // A row stands for one text in every language, and Set decides which translation it gives. A
    // row too many or too few in the table would show up as a wrong word here.
    EXPECT_EQ(_Language.texts[text_Row.init.initialize.image], "Bilder");
    EXPECT_EQ(_Language.texts[text_Row.menu._setting._sound.music], "Musik");
    speak(id.vietnamese);
    EXPECT_EQ(_Language.texts[text_Row.datetime._time.pm], "CH");  // the last row and column
}

TEST_F(Texts, SpeakTheSystemsLanguageAtFirst) {
    // The country matters for pt, es and zh: BR and AO part the two kinds of Portuguese, and MX
    // gets Latin American Spanish. For fr it changes nothing, as CA still gives French. A language
    // that is not offered, such as eu, falls back to English even in Spain, and so do empty
    // strings.
    const struct {
        const char *language, *country;
        int expected;
    } cases[] = {{"pt", "BR", id.portuguese__Brazil},
                 {"pt", "AO", id.portuguese__Portugal},
                 {"es", "MX", id.spanish__Latin_America},
                 {"es", "ES", id.spanish__Spain},
                 {"fr", "CA", id.french},
                 {"zh", "CN", id.chinese_Simplified},
                 {"zh", "TW", id.chinese_Traditional},
                 {"ja", "JP", id.japanese__Kanji},
                 {"uk", "UA", id.ukranian},
                 {"nb", "NO", id.norwegian},
                 {"bg", "BG", id.bulgarian},
                 {"eu", "ES", id.english},
                 {"", "", id.english}};
    for (const auto& [language, country, expected] : cases)
        EXPECT_EQ(Init__Language::System(language, country), expected) << language << country;
}

TEST_F(Texts, WriteDatesAsTheCountryDoes) {
    // The words come from the language, the order and the clock mostly from the country: English
    // has 1:07 PM in the US and 13:07 in GB. The times with and without seconds are chosen
    // separately, as Spanish in FR shows. The Thai year counts 543 more, so 2024 becomes 2567. The
    // blank after the Bengali date belongs to the format.
    const struct {
        int language;
        const char *country, *date, *time, *time_With_Seconds;
    } cases[] = {{id.english, "US", "Mar 05, 2024", "1:07 PM", "1:07:09 PM"},
                 {id.english, "GB", "05 Mar 2024", "13:07", "13:07:09"},
                 {id.english, "AU", "5 Mar 2024", "1:07 PM", "1:07:09 PM"},
                 {id.english, "", "5 Mar 2024", "1:07 PM", "1:07:09 PM"},
                 {id.spanish__Latin_America, "MX", "5 mar 2024", "1:07 p.m.", "1:07:09 p.m."},
                 {id.spanish__Spain, "FR", "5 mar 2024", "13:07", "1:07:09 p.m."},
                 {id.spanish__Spain, "ES", "5 mar 2024", "13:07", "13:07:09"},
                 {id.bengali, "BD", "05 মার্চ 2024 ", "13.07", "13.07.09"},
                 {id.bulgarian, "BG", "05 март 2024 г.", "13:07 ч.", "13:07:09 ч."},
                 {id.thai, "TH", "5 มี.ค. 2567", "13:07", "13:07:09"},
                 {id.lithuanian, "LT", "2024 m. kovo 5 d.", "13:07", "13:07:09"},
                 {id.korean, "KR", "2024년 3월 5일", "오후 1:07", "오후 1:07:09"}};
    // The day, minute and second have one digit, so that a missing or needless zero shows, and 13
    // is an hour that the two clocks write differently.
    for (const auto& one : cases) {
        speak(one.language, one.country);
        EXPECT_EQ(_Localization::Datetime__Year(2024, 3, 5), one.date);
        EXPECT_EQ(_Localization::Datetime__Time_Hour_Minute(13, 7), one.time);
        EXPECT_EQ(_Localization::Datetime__Time(13, 7, 9), one.time_With_Seconds);
    }
    speak(id.english);
    // A part that cannot be is replaced by question marks on its own: month 13 is unknown below,
    // while day 123 and year 1 are written as they come.
    EXPECT_EQ(_Localization::Datetime__Year(0, 0, 0), "?? ??? ????");
    EXPECT_EQ(_Localization::Datetime__Year(1, 13, 123), "123 ??? 1");
    // On the clock of twelve hours midnight is written as 0, not as 12.
    EXPECT_EQ(_Localization::Datetime__Time_Hour_Minute(0, 0), "0:00 AM");
    speak(id.arabic, "EG");
    const std::string both = _Localization::Datetime__Year__Time_Hour_Minute(2024, 3, 5, 9, 30);
    // The joined text carries marks for its direction, and they have to be taken off before it can
    // be compared with plain letters.
    EXPECT_EQ(MyBehaviour::String_Language_Bare(both), "ص 9:30  2024 ,مارس 05");
    // Fixing a text that is already fixed must change nothing, so it does no harm to do it twice.
    EXPECT_EQ(MyBehaviour::String_Language_Fix(both), both);
}

TEST_F(Texts, AreFilteredByWords) {
    // Blanks in an entry part its letters. In the text a blank, dash, dot, underscore or nothing
    // at all may stand there, in capitals or not.
    const std::vector<std::string> list{"a b c", "ж", "a s s", "d i c k"};
    for (const char* text : {"xABCx", "a_b_c", "A-B-C", "a.b.c", "a b c", "Ж"})
        EXPECT_TRUE(_Sensitive_Word::Term__Check(text, list, false)) << text;
    // The letters of "a s s" inside "class" are no match, and neither is a text that stops short
    // of the whole entry.
    for (const char* text : {"", "ab", "class"}) EXPECT_FALSE(_Sensitive_Word::Term__Check(text, list, true)) << text;
    // The last argument alone turns the verdict on the same word and the same list.
    EXPECT_TRUE(_Sensitive_Word::Term__Check("Dick", list, true));
    EXPECT_FALSE(_Sensitive_Word::Term__Check("Dick", list, false));

    // Language and server have to be set before Init, as the checks below depend on both: "merde"
    // passes for oneself in English but not for others on the Canadian server.
    Global.setting.language = id.english;
    Global.multiplayer.world.server_Id = server_Id.canada;
    Init__Sensitive_Word::Init();
    EXPECT_FALSE(_Sensitive_Word::Check__Self("merde", false));
    EXPECT_TRUE(_Sensitive_Word::Check__Other("MERDE", false));
    for (const char* harmless : {"", "Hello!", "PIMO's World", "Scott", "Siriporn", "Yoshito", "class", "computer"})
        EXPECT_FALSE(_Sensitive_Word::Check__Self(harmless, true)) << harmless;
    // Changing the server replaces the list for others, so the word that was just refused passes.
    _Sensitive_Word::Set__Other(server_Id.ghana);
    EXPECT_FALSE(_Sensitive_Word::Check__Other("merde", false));

    // Capitals outside ASCII, with and without accents, must match as well as Latin ones.
    for (const auto& [language, capitals] :
         {std::pair{id.vietnamese, "LỒN"}, {id.greek, "ΣΚΑΤΆ"}, {id.kazakh, "ЖӘЛЕП"}}) {
        _Sensitive_Word::Set__Self(language);
        EXPECT_TRUE(_Sensitive_Word::Check__Self(capitals, false)) << capitals;
    }

    // A text as it is drawn, with marks for its direction, is searched without them.
    speak(id.hebrew);
    // The language that is spoken and the list that is searched are set separately, and both are
    // needed here: one for the marks, the other for the words.
    _Sensitive_Word::Set__Self(id.hebrew);
    EXPECT_TRUE(_Sensitive_Word::Check__Self(MyBehaviour::String_Language_Fix("מטומטם"), false));
}

// What only the blanks between words keep from being rude is harmless, unless somebody spells it so.
TEST_F(Texts, ReadNamesAsTheyAreWritten) {
    Init__Sensitive_Word::Init();
    // In "Anna S Smith" the letters a, s, s follow each other only across the blanks between
    // words, so it is fine, while "a s s" spells them out. "mer de" is refused as a whole name,
    // yet "La mer de lave" is not.
    const struct {
        int language;
        std::vector<const char*> fine, refused;
    } cases[] = {
        {id.english,
         {"Nordic King", "Medic Kim", "Anna S Smith", "Pen Island", "Lass Is", "Scott", "A S Sullivan"},
         {"f u c k", "F.u_c-k you", "f uck", "fu ck", "Fu Cking", "a s s", "A_S_S", "d i c k", "Moby d ick",
          "b i t c h"}},
        {id.korean, {"다시 발레", "도시 발명가"}, {"시발", "시 발", "나 시 발"}},
        {id.arabic, {"باسط يزن", "أمسك سمكة"}, {"طيز", "ط ي ز", "طي ز"}},
        {id.french, {"La mer de lave", "Trop bas tard le soir"}, {"merde", "m e r d e", "mer de"}},
        {id.lithuanian, {"Kitos pastatyk"}, {}},
        {id.russian, {"Ох уйти"}, {"х у й", "ху й"}},
        {id.chinese_Simplified, {"我去 死海"}, {"去死", "去 死"}},
        {id.hindi, {"राम कुमार"}, {"रंडी", "madar chod"}},
    };
    for (const auto& [language, fine, refused] : cases) {
        // Each group is judged by its own language's list alone, so the list is replaced before
        // its names are checked.
        _Sensitive_Word::Set__Self(language);
        for (const char* name : fine) EXPECT_FALSE(_Sensitive_Word::Check__Self(name, /*Name=*/true)) << name;
        for (const char* name : refused) EXPECT_TRUE(_Sensitive_Word::Check__Self(name, /*Name=*/true)) << name;
    }
}

TEST_F(Texts, HaveNamesToDrawFrom) {
    Init__Db__Other::Name();
    // Each language has several lists, and each must be long enough by itself; a short one is not
    // made up for by the others.
    for (const auto* names : {&_Name.chinese_Simplified, &_Name.chinese_Traditional, &_Name.english, &_Name.japanese})
        for (const auto& list : *names) EXPECT_GE(list.size(), 60u);
    // Shows that the index for a gender leads to the right list and that its first entry was not
    // lost in reading.
    EXPECT_EQ(_Name.english[_Name.gender.female].front(), "Abby");
}
