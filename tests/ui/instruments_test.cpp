/*
 * Tests the keys of an instrument, the text form of a melody, and the playing of one in the world.
 * The first tests need no world: they call the key tracker and the parser directly. The others
 * open an instrument, since a melody can't be started without one, and compare the sounds that are
 * heard with the times worked out from the text.
 */
#include "audio/surroundings.h"
#include "net/multiplayer.h"
#include "tests/ui/fixture.h"
#include "ui/hud/gameplay.h"
#include "ui/instruments/held.h"
#include "ui/instruments/kinds.h"
#include "ui/melodies/play_view.h"

namespace {

using Instrument = UI__Gameplay__Instrument;
using Play = UI__Gameplay__Melody;

// Begin opens a new round. Hold is true when a key goes down and false while it stays down, so a
// second finger on the same key has to be reported by Strike.
TEST(Held_Keys, ASecondFingerStrikesAnew) {
    Held_Keys keys;
    keys.Begin();
    EXPECT_TRUE(keys.Hold(3));
    keys.Begin();
    EXPECT_FALSE(keys.Hold(3));
    keys.Strike(3);
    EXPECT_TRUE(keys.Term__Change());
    EXPECT_FALSE(keys.Hold(3));
}

TEST(Melody_Text, IsWrittenAsItIsRead) {
    const std::string text = "Lullaby¤\n120,50¤\n0:MC|75:ME,50|25:HCS|500:LCH";
    // The three bytes in front are the UTF-8 byte order mark. They must not become part of the
    // title, and Text doesn't write them back.
    const Melody read = Melody::Read("\xEF\xBB\xBF" + text);
    EXPECT_EQ(read.Text(), text);
    EXPECT_EQ(read.keys[2].note, (Note{Note::c_Sharp, Note::upper}));
    EXPECT_DOUBLE_EQ(read.Length(), 0.5 + 3 + 3.25 + 1);
}

TEST(Melody_Text, WhatCannotBeReadIsLeftOut) {
    const struct {
        const char *text, *read;
    } cases[] = {
        {"", "¤\n120,0¤\n"},
        {"Short¤90,10", "Short¤\n120,0¤\n"},
        {"a¤0,50¤0:MC", "a¤\n120,50¤\n0:MC"},
        {"a¤nan,-5¤0:MC,-7", "a¤\n120,0¤\n0:MC"},
        {"a¤1e-40¤0:MC,99999999999", "a¤\n120,0¤\n0:MC"},
        {"a¤\r\n +90 ,20\r¤\r\n0:MC|\n30:MD", "a¤\n90,20¤\n0:MC|30:MD"},
        {"a¤60¤0:MC|0:MD|-5:MD|50:mc|50:MES|50|50:|25:HCH", "a¤\n60,0¤\n0:MC|25:HCH"},
    };
    // A bad key takes its wait with it: in the last case five entries are dropped, and 25:HCH
    // still waits 25. A bad number falls back alone, so -5 becomes 0 while the title stays.
    for (const auto& [text, read] : cases) EXPECT_EQ(Melody::Read(text).Text(), read) << text;
}

using Instruments = In_World;

TEST_F(Instruments, ADemoKeepsTheTimesOfItsText) {
    EXPECT_FALSE(Play::Play__Start({}, Play::demo, {}));  // nothing to play on
    Instrument::_Start(Instrument::piano);
    const Melody melody = Melody::Read("¤240,30¤0:LC|25:LCS|25:MB,130|33:HCH|25:MG|40:LA");
    ASSERT_TRUE(Play::Play__Start(melody, Play::demo, {}));
    const auto& view = *live<Melody_View>;
    for (const auto& [note, time, hold] : melody.Sheet()) {
        const int id = _Sound::_id.se.piano.self[Instrument_Notes::Place(note)];
        while (!_Sound::Playing(id) && view.state == Melody_View::play) frame();
        // The sound may start up to one frame late. The middle of that span is 1/120 after the
        // written time, and the tolerance of 1/119 is just wide enough for rounding at both ends.
        EXPECT_NEAR(view.clock - view.rate, time + 1 / 120., 1 / 119.) << note.Pitch();
    }
    EXPECT_TRUE(Surroundings::Instrument());
    // The instrument is closed with the demo's page still there, and that has to end the playing
    // as well.
    Instrument::Close();
    frame();
    EXPECT_FALSE(Play::Term__Play() || Surroundings::Instrument());
    EXPECT_TRUE(UI__Gameplay::main_Root.shown());
}

TEST_F(Instruments, KeepTheirCornerWhenARoomEnds) {
    Instrument::_Start(Instrument::piano);
    static bool alone;
    // A static is initialised only once, so it is set again here in case the test is repeated in
    // one process.
    alone = false;
    mag->multi->Leave([] { alone = true; });
    wait(3);
    ASSERT_TRUE(alone);
    // The room has ended, but the instrument is still open, so the corner must wait until it
    // closes.
    EXPECT_FALSE(UI__Gameplay::top_Left_Root.active());
    Instrument::Close();
    frame();
    EXPECT_TRUE(UI__Gameplay::build_Record_Root.active() && UI__Gameplay::top_Left_Root.active());
}

}  // namespace
