/*
 * Derives a few yes-or-no traits from each kind's species, fills one nested record with them and
 * has columns write it between the begin and end of a row. Rows follow the kind ids from 0 upward.
 */
#include "content/tables/sheet.h"
#include "objects/kind_columns.h"

// A row for each kind of thing, from what its species is.
int main() {
    using Is = Objects__Term;
    Sheet sheet(kinds_form);
    for (int kind = 0; kind < _Objects::id.number; ++kind) {
        const bool shot = Is::Laser(kind), placed = !shot, mount = Is::Animal__Large(kind), vehicle = Is::Vehicle(kind);
        // Only light things can be picked while standing; squatting takes anything placed, mounts
        // and vehicles included.
        const bool light = placed && !mount && !vehicle, tiny = Is::Insect(kind);
        // Cars are placed, yet neither a slash nor a shot destroys them.
        const bool frail = placed && !in(Is::thing.car, kind);
        _Objects::Objects can{
            .data = placed,
            .eraser = placed,
            .state = {.pick = placed,
                      ._pick = {.stand = light, .squat = placed},
                      .ride = {.up = mount || vehicle, .jump = mount},
                      .press_Down = {.interact = tiny, .destory = tiny},
                      .slash = {.interact = true, .destory = frail, .bounce = shot},
                      .shoot = {.interact = true, .destory = frail, .counteract = shot},
                      .shoe_Hit = {.destory = tiny},
                      .broom_Sweep = {.interact = tiny, .destory = tiny}},
            .interact = {.action = vehicle},  // a hand switches its light
        };
        sheet.begin(std::to_string(kind));
        columns(sheet, can);
        sheet.end();
    }
}
