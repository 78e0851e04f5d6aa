#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "player/moves/air.h"
#include "render/sky/background_manager.h"
#include "world/edit/explode.h"

// Landscape, day, weather and explosions are the host's.
using namespace field;
using Passage = Network__Multiplayer__Passage;

namespace {

using Landscape = Range<0, Background__Bg::_id.number - 1>;
using Period = Range<0, Background__Period::_id.number - 1>;
using Weather = Range<0, Background__Weather::_id.number - 1>;
using Size = Range<0, Tile__Explode::step.number - 1>;

constexpr auto& told = code.server.client;

constexpr Message<Landscape> landscape{told.background.change};
constexpr Message<Period> period{told.period.change};
constexpr Message<Period, Real<0, 2>, Real<0, 10>> period_Elapse{told.period.elapse};
constexpr Message<Weather> weather{told.weather.change};
constexpr Message<Whole_Place> shake{told.explosion.camera_Shake};
constexpr Message<Cell, Size> blast{told.explosion.player}, blast_Request{code.client.explosion.range.request};

}  // namespace

void Scenery__Messages() {
    static constexpr bool at_Start = false;
    on(landscape, [](Peer, int id) { mag->bg->background._Set(id, at_Start); });
    on(period, [](Peer, int id) { mag->bg->period._Set(id); });
    on(period_Elapse,
       [](Peer, int id, float timer, float length) { mag->bg->period.Elapse__Receive(id, timer, length); });
    on(weather, [](Peer, int id) { mag->bg->weather._Set(id, at_Start); });
    on(shake, [](Peer, Vec2 at) { Tile__Explode::Receive_Camera_Shake_(at); });
    on(blast, [](Peer, Spot at, int size) { Player__State__Standard__Air::Tumble__Explode(at, size); });
    on(blast_Request, [](Peer, Spot at, int size) {
        if (Network__Multiplayer__Setting::Term__Allow__Explosives()) Tile__Explode::Receive__Range(at, size);
    });
}

void Passage::Background__Change() { send(landscape, mag->bg->background.id); }
void Passage::Period__Change() { send(period, mag->bg->period.id); }
void Passage::Period__Elapse(int I, float Timer, float Length) { send(period_Elapse, I, Timer, Length); }
void Passage::Weather__Change() { send(weather, mag->bg->weather.id); }
void Passage::Explosion_Camera_Shake(Vec2 Pos) { send(shake, Pos); }
void Passage::Explosion_Player(Vec2 Pos, int Step) { send(blast, Pos, Step); }
void Passage::Explosion_Range(Vec2 Pos, int Step) { send(blast_Request, Pos, Step); }
