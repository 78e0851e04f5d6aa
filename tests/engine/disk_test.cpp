/*
 * Checks that a failed write keeps the old file and a failed video leaves none. Full_Disk lowers
 * the limit on the size of files while it lives, and On_Disk gives each test a folder that is
 * removed afterwards.
 */
#include <gtest/gtest.h>
#include <signal.h>
#include <sys/resource.h>

#include "engine/file.h"
#include "engine/recorder.h"

namespace {

// No file of this process, or of one that it starts meanwhile, grows beyond this.
struct Full_Disk {
    rlimit before{};
    explicit Full_Disk(rlim_t bytes) {
        getrlimit(RLIMIT_FSIZE, &before);
        // The hard limit stays as it was, since an ordinary process could not raise it again.
        const rlimit less{bytes, before.rlim_max};
        setrlimit(RLIMIT_FSIZE, &less);
    }
    ~Full_Disk() { setrlimit(RLIMIT_FSIZE, &before); }
};

struct On_Disk : testing::Test {
    const std::string folder = testing::TempDir() + "disk-" + std::to_string(getpid()), video = folder + "/video.mp4";
    On_Disk() { folder_make(folder); }
    ~On_Disk() override { folder_remove(folder); }

    Recorder::State record(int pictures) const {
        Recorder recorder(video, 320, 240);
        Picture noise(320, 240);
        for (int i = 0; i < pictures; ++i) {
            // Noise hardly compresses, so even five small pictures exceed the limit set below.
            for (auto& pixel : noise.pixels) pixel = static_cast<std::uint32_t>(std::rand()) | 0xFF000000u;
            recorder.add(noise, 1);
        }
        // The recorder may still be running after this, so the result has to be waited for.
        recorder.end();
        while (recorder.state() == Recorder::running) usleep(10'000);
        return recorder.state();
    }
};

TEST_F(On_Disk, AWriteThatFailsLeavesTheOldText) {
    const std::string path = folder + "/outfit.txt";
    ASSERT_TRUE(file_write(path, "old"));
    // Going beyond the limit would otherwise end the process by this signal. Ignored, it makes the
    // write fail.
    const auto before = signal(SIGXFSZ, SIG_IGN);
    bool written = true;
    {
        // "old" fits into 4 bytes, the new text does not.
        const Full_Disk full(4);
        written = file_write(path, "a longer text");
    }
    signal(SIGXFSZ, before);
    EXPECT_FALSE(written);
    EXPECT_EQ(file_read(path), "old");
}

// One of a few kilobytes would freeze the game.
TEST_F(On_Disk, AHugePictureIsNotRead) {
    const std::string path = folder + "/picture.png";
    for (const int height : {2048, 2049}) {
        ASSERT_TRUE(png_write(path, Picture(2048, height)));
        EXPECT_EQ(png_read(path).has_value(), height == 2048);
    }
}

TEST_F(On_Disk, AVideoHasAllItsPicturesOrIsNone) {
    EXPECT_EQ(record(5), Recorder::saved);
    Child probe(
        {"ffprobe", "-v", "error", "-count_frames", "-show_entries", "stream=nb_read_frames", "-of", "csv=p=0", video});
    EXPECT_TRUE(probe.finish());
    EXPECT_EQ(probe.read(), "5\n");
    // Otherwise the first video could be taken for a remnant of the second.
    file_remove(video);

    const Full_Disk full(20'000);
    EXPECT_EQ(record(5), Recorder::failed);
    EXPECT_FALSE(file_exists(video));
}

}  // namespace
