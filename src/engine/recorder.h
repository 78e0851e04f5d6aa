#pragma once
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

#include "engine/child.h"
#include "engine/picture.h"

// Makes a video file of pictures. The work is ffmpeg's, and no frame of the game waits for it.
class Recorder {
public:
    static constexpr int rate = 30;  // pictures in a second
    const std::string path;
    const int width, height;  // even

    Recorder(std::string path, int width, int height);
    ~Recorder();  // waits until the file is whole

    void add(Picture, int times);
    void end();
    enum State { running, saved, failed };  // it runs a little longer after its end; what failed leaves no file
    State state();

private:
    struct Shot {
        Picture picture;
        int times;
    };
    Child encoder;
    std::mutex lock;
    std::condition_variable news;
    std::deque<Shot> shots;
    bool ending = false;
    State now = running;
    std::thread feeder;

    std::optional<Shot> next();
    void feed();
};
