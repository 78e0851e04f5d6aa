#include "audio/sound.h"
#include "character/looks/looks.h"

// The engine leaves the station with its driver.
static void Board(Actor& actor) {
    Sprite& engine = actor._sprite.engine;
    if (!engine.obj) engine = sprite(actor.image.root, "Player_Train", {.x = 4, .y = 10});
    engine.depth(actor.Depths().all->handheld_Fronts.back());
    engine.obj.active(true);
}
static void Alight(Actor& actor) { actor._sprite.engine.obj.active(false); }

void Train__Looks(Looks& on) {
    on(_id.tourist_Train.standard, {.enter = Board, .leave = Alight});

    State_Look lever = on.of[_id.action.standard];
    lever.sound = _Sound::_id.se.tourist_Train;
    lever.enter = Board;
    lever.leave = Alight;
    on(_id.tourist_Train.action, lever);
}
