#pragma once
#include <optional>
#include <vector>

#include "net/protocol/fields.h"

// A few spoken words.
struct Recording {
    static constexpr int frequency = 8000, time_Limit = 3;
    static constexpr std::size_t sample_Limit = frequency * time_Limit;

    std::vector<float> samples;  // from -1 to 1
    int seconds = 0;             // whole ones

    static std::string Second__Text(int Seconds);  // "03"
    static std::string Time__Text(int Seconds);    // "00:03"
};

// A button's hold on the one microphone. It lasts while it is kept in every frame, up to the limit, and the music is
// silent meanwhile.
class Voice_Recorder {
public:
    ~Voice_Recorder();

    bool Start();  // false: another button has the microphone, or there is none
    void Keep() { keep = true; }
    // After the touches. In the frame in which it ends, a moment after the last kept one: what was said, if anything.
    std::optional<Recording> _Update();
    std::optional<Recording> Finish();  // at once, for whoever has let go already
    void Cancel();

    bool Term() const;
    bool Ending() const { return rest > 0; }
    // For its counter, which ends before the limit: then the recording is over.
    int Seconds() const { return std::min(static_cast<int>(timer), Recording::time_Limit - 1); }

private:
    bool keep = false;
    float timer = 0, rest = 0;  // held, and since then
};

// One voice is heard at a time.
struct Voice_Player {
    static void Play(const Recording&);
    static void Stop();
    static bool Term();
};

namespace field {

// The last field of its message: the seconds, then the samples as they lie in memory.
struct Voice {
    using Value = Recording;
    static void write(Payload_Writer&, const Recording&);
    static bool read(Payload_Reader&, Recording&);
};

}  // namespace field
