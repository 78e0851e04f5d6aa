#include "engine/webcam.h"

#include <fcntl.h>
#include <linux/videodev2.h>
#include <sys/ioctl.h>
#include <sys/mman.h>
#include <unistd.h>

#include "engine/drawing.h"
#include "engine/window.h"

namespace {

constexpr int width = 640, height = 360;  // of the picture that is shown

struct Buffer {
    void* data = MAP_FAILED;
    std::size_t size = 0;
};
struct {
    int file = -1, width = 0, height = 0, line = 0;
    Buffer buffers[3];
} source;

bool ask(int file, unsigned long request, void* what) {
    int answer;
    do answer = ioctl(file, request, what);
    while (answer < 0 && errno == EINTR);
    return answer >= 0;
}

v4l2_buffer buffer(unsigned index) {
    v4l2_buffer made{};
    made.index = index;
    made.type = V4L2_BUF_TYPE_VIDEO_CAPTURE;
    made.memory = V4L2_MEMORY_MMAP;
    return made;
}

// Two pixels share their colour: Y U Y V. The middle of the camera's picture fills ours.
void show(const std::uint8_t* pixels) {
    static Picture picture(width, height);
    const float scale = std::min(static_cast<float>(source.width) / width, static_cast<float>(source.height) / height);
    const float left = (static_cast<float>(source.width) - width * scale) / 2,
                top = (static_cast<float>(source.height) - height * scale) / 2;
    for (int y = 0; y < height; ++y) {
        const std::uint8_t* row = pixels + static_cast<int>(top + static_cast<float>(y) * scale) * source.line;
        for (int x = 0; x < width; ++x) {
            const int at = static_cast<int>(left + static_cast<float>(x) * scale);
            const std::uint8_t* pair = row + at / 2 * 4;
            const int light = (pair[at % 2 * 2] - 16) * 298, u = pair[1] - 128, v = pair[3] - 128;
            const auto part = [](int value) {
                return static_cast<std::uint32_t>(std::clamp((value + 128) >> 8, 0, 255));
            };
            picture.pixels[static_cast<std::size_t>(y * width + x)] = 0xFF000000u | part(light + 409 * v) << 16 |
                                                                      part(light - 100 * u - 208 * v) << 8 |
                                                                      part(light + 516 * u);
        }
    }
    const Placed at = placed(picture_id("Webcam"));
    const SDL_Rect area{at.x, at.y, width, height};
    if (SDL_Texture* texture = texture_sdl(at.texture))
        SDL_UpdateTexture(texture, &area, picture.pixels.data(), width * 4);
}

}  // namespace

std::vector<Webcam> webcams() {
    std::vector<Webcam> found;
    for (int i = 0; i < 16; ++i) {
        const std::string path = "/dev/video" + std::to_string(i);
        const int file = open(path.c_str(), O_RDWR | O_NONBLOCK | O_CLOEXEC);
        if (file < 0) continue;
        v4l2_capability can{};
        constexpr unsigned needed = V4L2_CAP_VIDEO_CAPTURE | V4L2_CAP_STREAMING;
        if (ask(file, VIDIOC_QUERYCAP, &can) && (can.device_caps & needed) == needed) {
            const std::string name(reinterpret_cast<const char*>(can.card),
                                   strnlen(reinterpret_cast<const char*>(can.card), sizeof can.card));
            const bool back = name.find("Rear") != std::string::npos || name.find("Back") != std::string::npos;
            found.push_back({path, name, !back});
        }
        close(file);
    }
    return found;
}

bool webcam_open(const Webcam& webcam) {
    webcam_close();
    recipe("Webcam", [](std::string_view) { return Picture(width, height); });
    source.file = open(webcam.path.c_str(), O_RDWR | O_NONBLOCK | O_CLOEXEC);
    v4l2_format format{};
    format.type = V4L2_BUF_TYPE_VIDEO_CAPTURE;
    format.fmt.pix.width = width;
    format.fmt.pix.height = height;
    format.fmt.pix.pixelformat = V4L2_PIX_FMT_YUYV;
    v4l2_requestbuffers wanted{};
    wanted.count = std::size(source.buffers);
    wanted.type = V4L2_BUF_TYPE_VIDEO_CAPTURE;
    wanted.memory = V4L2_MEMORY_MMAP;
    bool fine = source.file >= 0 && ask(source.file, VIDIOC_S_FMT, &format) &&
                format.fmt.pix.pixelformat == V4L2_PIX_FMT_YUYV && ask(source.file, VIDIOC_REQBUFS, &wanted);
    source.width = static_cast<int>(format.fmt.pix.width);
    source.height = static_cast<int>(format.fmt.pix.height);
    source.line = static_cast<int>(format.fmt.pix.bytesperline);
    for (unsigned i = 0; fine && i < std::min<unsigned>(wanted.count, std::size(source.buffers)); ++i) {
        v4l2_buffer one = buffer(i);
        fine = ask(source.file, VIDIOC_QUERYBUF, &one);
        if (!fine) break;
        source.buffers[i] = {mmap(nullptr, one.length, PROT_READ, MAP_SHARED, source.file, one.m.offset), one.length};
        fine = source.buffers[i].data != MAP_FAILED && ask(source.file, VIDIOC_QBUF, &one);
    }
    int type = V4L2_BUF_TYPE_VIDEO_CAPTURE;
    fine = fine && ask(source.file, VIDIOC_STREAMON, &type);
    if (!fine) webcam_close();
    return fine;
}

void webcam_update() {
    v4l2_buffer next = buffer(0);
    if (source.file < 0 || !ask(source.file, VIDIOC_DQBUF, &next) || next.index >= std::size(source.buffers)) return;
    const Buffer& from = source.buffers[next.index];
    if (from.size >= static_cast<std::size_t>(source.line) * static_cast<std::size_t>(source.height))
        show(static_cast<const std::uint8_t*>(from.data));
    ask(source.file, VIDIOC_QBUF, &next);
}

void webcam_close() {
    for (Buffer& one : source.buffers) {
        if (one.data != MAP_FAILED) munmap(one.data, one.size);
        one = {};
    }
    if (source.file >= 0) close(source.file);
    source.file = -1;
}
