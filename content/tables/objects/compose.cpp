#include "content/tables/sheet.h"
#include "src/objects/kinds.h"

// A row for each kind of thing, from what its species is.
int main() {
    using Is = Objects__Term;
    Sheet sheet("Common/Database__Objects", 3, 28);
    for (int kind = 0; kind < _Objects::id.number; ++kind) {
        const auto flags = [&](std::initializer_list<bool> all) {
            for (const bool flag : all) sheet.cell(flag ? "#" : "_");
        };
        const bool shot = Is::Laser(kind), placed = !shot, mount = Is::Animal__Large(kind), vehicle = Is::Vehicle(kind);
        const bool light = placed && !mount && !vehicle, tiny = Is::Insect(kind);
        const bool frail = placed && !in(Is::thing.car, kind);

        sheet.cell(std::to_string(kind));
        for (int name = 1; name < 8; ++name) sheet.cell("_");
        flags({placed, placed});  // saved, erased
        sheet.cell(shot ? "Middle" : "Bottom");
        flags({placed, light, placed});    // picked up: at all, standing, squatting
        flags({mount || vehicle, mount});  // ridden: from below, from above
        flags({tiny, tiny});               // a stomp meets, destroys
        flags({true, frail, shot});        // a slash meets, destroys, sends back
        flags({true, frail, shot});        // a shot meets, destroys, cancels
        flags({tiny, tiny, tiny});         // a shoe destroys; a broom meets, destroys
        flags({vehicle});                  // a hand switches its light
        sheet.end();
    }
}
