#include "net/protocol/scenery.h"

#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/protocol/handiwork.h"
#include "player/moves/air.h"
#include "world/edit/explode.h"

using namespace messages;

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
        if (!Network__Multiplayer__Setting::Term__Allow__Explosives()) return;
        if (handiwork::Term__Build()) Tile__Explode::Receive__Range(at, size);
        else if (handiwork::Explodes(at))
            Tile__Explode::Receive__Range(at, std::min(size, Tile__Explode::Single_Step(at)));
    });
}
