/*
 * Tests what the game takes in from outside or keeps in its store: version numbers, the offer of
 * an update, video recording, the server list and portraits. Files in the fixture's folder stand
 * in for the network, and stored values are read back to see what was really kept.
 */
#include <fstream>

#include "core/path.h"
#include "data/init_content.h"
#include "net/portrait.h"
#include "net/servers.h"
#include "tests/comes.h"
#include "tests/environment.h"
#include "tests/ui/fixture.h"
#include "ui/hud/update_notice.h"
#include "ui/hud/video.h"
#include "ui/kit/dialog.h"

using Options = In_World;

TEST(Version, OnlyNumbersAndDotsCanBeNewer) {
    for (const char* newer : {"1.0.191", "1.1.0", "1.0.190.1", "2\r\n"})
        EXPECT_TRUE(UI__Gameplay__Update::Term__Newer(newer, "1.0.190")) << newer;
    for (const char* other : {"1.0.190", "1.0", "1.0.189", "0.9.999", "", "2..1", "<p>Error.404.</p>", "99999999999"})
        EXPECT_FALSE(UI__Gameplay__Update::Term__Newer(other, "1.0.190")) << other;
}

TEST_F(Options, ANewerVersionIsOfferedUntilTheBoxIsTicked) {
    // The stream is a temporary, so the file is written and closed by the end of this line, before
    // the check reads it.
    std::ofstream(folder + "/Version_Android.txt") << "9.0\n";
    _Path.url.server.version = "file://" + folder + "/";
    Global.is_Checked_Update = false;
    UI__Gameplay__Update::Check__Update();
    _Path.url.server.version.clear();
    // The answer doesn't come at once, so frames are run until the page changes.
    comes([] { return Main.state != _State.gameplay.active; }, frame);
    ASSERT_EQ(Main.state, _State._update.new_Version);
    tap(live<UI__Message__Button__Prefab>->no__Check_Box__Root);
    tap(live<UI__Message__Button__Prefab>->no__Root);
    EXPECT_EQ(Main.state, _State.gameplay.active);
    EXPECT_EQ(store_int("Setting_Show_Message"), 0);
}

TEST_F(Options, WithoutAnEncoderNothingCountsAsRecorded) {
    // Programs are now looked for only in the test's own folder, where there is no encoder.
    // Recording can't start, and the task for sharing a replay must not be completed.
    const Environment bare("PATH", folder);
    UI__Gameplay__Video::Button__On();
    UI__Gameplay__Video::Record__Input();
    EXPECT_FALSE(UI__Gameplay__Video::Term__Recording());
    wait(0.1f);
    EXPECT_NE(store_int("Task_Completed_Share_Replay"), 1);
}

TEST_F(Options, ServersComeInRegionsAndTheChoiceIsKeptByName) {
    Init__Db__Multiplayer__Server::_Update();  // a start reads them once, and other tests bring servers of their own
    EXPECT_EQ(_Network::regions[_Network::region.europe].start, 9);
    EXPECT_EQ(_Network::regions[_Network::region.europe].end, 44);
    EXPECT_EQ(_Network::regions[_Network::region.africa].end, 116);
    for (const auto& server : _Network::servers) EXPECT_FALSE(server.region_Code.empty()) << server.data_Name;
    EXPECT_EQ(_Network::Server__Nearest("zh", "TW"), server_Id.taiwan);
    Global::Save(Global.multiplayer.world.server_Id, _Network::Server__Nearest("ja", "JP"));
    // What is stored is the name and not the number in server_Id.
    EXPECT_EQ(store_text("Multiplay_Server_Name"), "Japan");
    EXPECT_EQ(_Network::servers[server_Id.japan].text, "Japan");
}

TEST_F(Options, ADamagedPortraitIsMended) {
    using namespace _Portrait;
    EXPECT_EQ(slot_Type.id.size(), 16u);
    // Text without a usable colour still gives a whole portrait, with the default background.
    EXPECT_EQ(String_To_Id("Hat")[_type._color.background], background.blue.a._2);
    // Plaid is no known colour, so the Red_3 after it counts, and the empty Face does no harm.
    // Written out and read again, the portrait is the same.
    const Ids read = String_To_Id("Color__Background:Plaid,Color__Background:Red_3,Face:");
    EXPECT_EQ(read[_type._color.background], background.red._3);
    EXPECT_EQ(String_To_Id(Id_To_String(read)), read);
}
