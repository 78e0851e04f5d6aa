#pragma once
#include "net/protocol/message.h"
#include "render/sky/background_manager.h"
#include "world/edit/explode.h"

// Landscape, day, weather and explosions are the host's.
namespace messages {

using Landscape = Range<0, Background__Bg::_id.number - 1>;
using Period = Range<0, Background__Period::_id.number - 1>;
using Weather = Range<0, Background__Weather::_id.number - 1>;
using Blast_Size = Range<0, Tile__Explode::step.number - 1>;

inline constexpr auto& host = code.server.client;

inline constexpr Message<Landscape> landscape{host.background.change};
inline constexpr Message<Period> period{host.period.change};
inline constexpr Message<Period, Real<0, 2>, Real<0, 10>> period_Elapse{host.period.elapse};  // how far, and how slowly
inline constexpr Message<Weather> weather{host.weather.change};
inline constexpr Message<Whole_Place> shake{host.explosion.camera_Shake};
inline constexpr Message<Cell, Blast_Size> blast{host.explosion.player},
    blast_Request{code.client.explosion.range.request};

}  // namespace messages
