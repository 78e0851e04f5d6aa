#pragma once
#include "audio/sound.h"
#include "net/protocol/message.h"

// What one player causes, the others see and hear, if they are near enough.
namespace messages {

using Noise = Range<0, _Sound::_id.number - 1>;
using Margin = Range<0, 20>;  // in cells beside the screen: instruments carry furthest

struct Tint {
    using Value = Color;
    using Share = Real<0, 1>;
    static void write(Payload_Writer& out, Color color) {
        for (const float share : {color.r, color.g, color.b}) Share::write(out, share);
    }
    static bool read(Payload_Reader& in, Color& color) {
        return Share::read(in, color.r) && Share::read(in, color.g) && Share::read(in, color.b);
    }
};

// An effect's id, its place, and then its facing and type, or its colour and number.
inline constexpr Message<Any, Whole_Place, Range<-1, 1>, Any> effect{code.common.effect.standard};
inline constexpr Message<Any, Whole_Place, Tint, Range<0, 100>> effect_Color{code.common.effect.color_};

inline constexpr Message<Noise> sound{code.common.sound.play}, sound_Stop{code.common.sound.stop};
inline constexpr Message<Noise, Whole_Place, Margin> sound_At{code.common.sound.play_Position};
inline constexpr Message<> trumpet_Stop{code.common.sound._stop.trumpet.loop};

}  // namespace messages
