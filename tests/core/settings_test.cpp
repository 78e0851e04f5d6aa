/*
 * Checks how settings travel between the fields of Global and the store on disk. Each test has a
 * store file named after its process, and start() plays a new process: it resets Global, opens the
 * store, repairs it and then loads it. A test saves through Global::Save or writes straight into
 * the store, calls start() and reads the fields again, so that a value found there did not just
 * stay behind in Global. As the whole test program shares Global, the fixture puts it back at the
 * end.
 */
#include <gtest/gtest.h>

#include <filesystem>

#include "core/global.h"
#include "core/path.h"
#include "engine/file.h"
#include "engine/store.h"
#include "text/text_ids.h"

// A store of its own, and a new process each time it starts.
struct Settings : testing::Test {
    std::string path = testing::TempDir() + "settings-" + std::to_string(getpid()) + ".db";
    // Initialised before the constructor calls start(), which already needs it.
    struct Global before = Global;

    Settings() { start(); }
    ~Settings() override {
        store_close();
        // The store can leave companion files with these endings. One that is absent does no harm
        // to remove.
        for (const char* part : {"", "-wal", "-shm"}) std::filesystem::remove(path + part);
        Global = before;
    }
    // Tests call this while the store is still open, so store_open has to accept that.
    void start() {
        Global = before;
        ASSERT_TRUE(store_open(path));
        Global::Data__Repair();
        Global::Data__Load();
    }
};

TEST_F(Settings, BeginWithTheirDefaults) {
    const auto& random = Global.setting.weather.random;
    EXPECT_TRUE(random.pollen && random.rain && random.snow);
    EXPECT_FALSE(random.sunny || random.thunderstorm || random.leaf || random.sakura || random.volcano || random.star);
    EXPECT_FALSE(Global.setting.multiplayer.voice_Auto_Play || Global.dressing.random.handheld);
    EXPECT_EQ(Global.account.privacy.email.visible, 1);
    EXPECT_EQ(Global.account.gender, 2);
    EXPECT_EQ(Global.world.terrain, 1);
    // The first start also leaves defaults in the store itself: nobody saved this name, yet it can
    // be read by its key.
    EXPECT_EQ(store_text("Account__User_Name"), "PIMO");
    EXPECT_EQ(store_int("Tutorial_Is_Finished"), 0);
    EXPECT_FALSE(Global.tutorial.is_Finished);
}

TEST_F(Settings, AreThereAfterARestart) {
    // The type of the field decides what is stored, not that of the 7: a whole number under this
    // key would come back as 10, as BearWhatTheyDoNotExpect shows.
    EXPECT_TRUE(Global::Save(Global.setting.sound.volume.music, 7));  // stays a real number
    EXPECT_TRUE(Global::Save(Global.setting.ui.is_Clock, false));
    EXPECT_TRUE(Global::Save(Global.account.introduce, "a¦b\n"));
    EXPECT_TRUE(Global::Save(Global.account.privacy.gender, 2));
    EXPECT_TRUE(Global::Save(Global.setting.language, language_Id.french));
    EXPECT_TRUE(Global::Save(Global.task.completed[3], true));
    // Some values are stored as words, here 2 as "Hide", and completed[3] has a key with a name
    // instead of a number.
    EXPECT_EQ(store_text("Account__Privacy__Gender"), "Hide");
    EXPECT_EQ(store_int("Task_Completed_Sign_Up"), 1);
    start();
    EXPECT_EQ(Global.setting.sound.volume.music, 7);
    EXPECT_FALSE(Global.setting.ui.is_Clock);
    EXPECT_EQ(Global.account.introduce, "a¦b\n");
    EXPECT_EQ(Global.account.privacy.gender, 2);
    EXPECT_EQ(Global.setting.language, language_Id.french);
    EXPECT_TRUE(Global.task.completed[3]);

    Global::Data__Restore();
    start();
    EXPECT_EQ(Global.setting.sound.volume.music, 10);
    EXPECT_TRUE(Global.task.completed[3]);  // belongs to the account
}

TEST_F(Settings, BearWhatTheyDoNotExpect) {
    store_set("Setting__Volume__Music", 7);  // once whole numbers, of another scale
    // Zero is kept even as a whole number, while the 7 above gives way to the default 10.
    store_set("Setting__Volume__Sound", 0);
    store_set("Setting_Is_Guide", 5);
    // Case counts, so this is no language: English is loaded and also written over it.
    store_set("Setting_Language_Name", "french");
    store_set("Account__Privacy__Birthday", "Nobody");
    store_set("Candy", "many");
    start();
    EXPECT_EQ(Global.setting.sound.volume.music, 10);
    EXPECT_EQ(Global.setting.sound.volume.sound, 0);
    EXPECT_TRUE(Global.setting.guide.is_Guide);
    EXPECT_EQ(Global.setting.language, language_Id.english);
    EXPECT_EQ(store_text("Setting_Language_Name"), "English");
    EXPECT_EQ(Global.account.privacy.birthday, 0);
    EXPECT_EQ(Global.currency.candy, 0);
    // Spaces around the name are ignored, unlike its case.
    store_set("Setting_Language_Name", " French ");
    Global::Data__Load__Language();
    EXPECT_EQ(Global.setting.language, language_Id.french);
}

TEST_F(Settings, HaveTheirDefaultsOnAFullDisk) {
    // Nothing can be read or written now. The destructor closes the store once more, which
    // store_close has to bear.
    store_close();
    Global::Data__Repair();
    Global::Data__Load();
    EXPECT_EQ(Global.setting.sound.volume.music, 10);
    EXPECT_EQ(Global._data.slot_Number, 10);
    EXPECT_EQ(Global.account.privacy.email.visible, 1);
    EXPECT_EQ(Global.setting.language, language_Id.english);
}

TEST_F(Settings, WithoutThemAllThatWasSavedIsStillThere) {
    const std::string root = testing::TempDir() + "slots-" + std::to_string(getpid());
    // Hides the fixture's copy of Global, which start() goes on using. All paths not set below are
    // empty meanwhile.
    const struct _Path before = std::exchange(_Path, {});
    auto& at = _Path.local;
    at._creation.world = root + "/World";
    at.dressing = root + "/Dressing";
    at.melody = root + "/Melody";
    for (const char* world : {"2", "20", "Auto_Save", "30.20261226101530", "31.old"})
        folder_make(at._creation.world + "/" + world);
    // The files are empty: their names alone give 12 and 13. Of the worlds only plain numbers
    // count, so the highest is 20, not 30 or 31.
    for (const std::string& file : {at.dressing + "/Dressing__12.txt", at.melody + "/Melody__13.txt"}) {
        folder_make(file.substr(0, file.rfind('/')));
        file_write(file, "", false);
    }
    start();
    EXPECT_EQ(Global._data.slot_Number, 20);
    EXPECT_EQ(Global.dressing.data.slot_Number, 12);
    EXPECT_EQ(Global.__melody.data.slot_Number, 13);
    folder_remove(root);
    // The folders are gone and Global is reset, so the 20 must have been kept by the start before.
    start();
    EXPECT_EQ(Global._data.slot_Number, 20);
    _Path = before;
}

TEST_F(Settings, NeverHoldPasswords) {
    for (std::string* password : {&Global.account.password, &Global.multiplayer.world.create.room.password})
        Global::Save(*password, "secret");
    EXPECT_FALSE(store_has("Account__Password") || store_has("Multiplayer__Create__Room__Password"));
    // This resets Global, so a password found afterwards was held outside both Global and the
    // store.
    start();
    EXPECT_EQ(Global.account.password, "secret");  // as long as the process lives
    Global::Data__Restore();
    EXPECT_EQ(secret_read("Account__Password"), "");
}

TEST_F(Settings, FindTheirServerByName) {
    const std::string servers[] = {"Asia", "Europe"};
    // The line end is ignored, which gives place 1. A name that is not in the list gives 0, the
    // first server.
    store_set("Multiplay_Server_Name", "Europe\n");
    Global::Data__Load__Multiplayer__Server(servers);
    EXPECT_EQ(Global.multiplayer.world.server_Id, 1);
    store_set("Multiplay_Server_Name", "Moon");
    Global::Data__Load__Multiplayer__Server(servers);
    EXPECT_EQ(Global.multiplayer.world.server_Id, 0);
}
