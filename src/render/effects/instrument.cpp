// Notes, the marks of strikes, and the ring of a taiko.
#include "core/palette.h"
#include "engine/frame.h"
#include "render/effects/effect.h"

namespace {

// Half of all notes have the first shape.
void Musical_Note(Effect& E) {
    E.frame = std::max(random_int(0, 4), 1);
    E.angle = random_float(-20, 20);
    E.limit = E.scale.x;
}

void Musical_Note__Update(Effect& E) {
    constexpr float appear = 0.1f;
    Drift(E);
    E.scale = Vec2{E.limit, E.limit} * std::min(E.timer / appear, 1.f);
}

}  // namespace

Color Effect__Type__Instrument::Musical_Note__Color() {
    using P = struct _Palette;
    static constexpr Color colors[] = {P::_red._2_5,    P::_orange.a._3, P::_orange.b._3, P::_yellow._3,
                                       P::_green.light, P::_blue.light,  P::_pink.a._1_5};
    return colors[random_int(0, std::size(colors))];
}

void Instrument__Effects(Effect_Kinds& on) {
    using Self = Effect__Type__Instrument;
    constexpr auto& id = Effect__Manager::_id.instrument;
    constexpr float strike = 0.1f;
    on(id.musical_Note, {.picture = "Effect_Musical_Note",
                         .frames = 3,
                         .period = 0,
                         .time = 1.1f,
                         .fade = 0.5f,
                         .scale = {0.4f, 0.5f},
                         .start = Musical_Note,
                         .update = Musical_Note__Update});
    on(id.drum_Kit, {.picture = "Effect_Drum_Kit_1", .time = strike});
    on(id.drum_Kit, Self::_drum_Kit.type.side, {.picture = "Effect_Drum_Kit_2", .time = strike, .mirrored = true});
    on(id.temple_Block, {.picture = "Effect_Temple_Block", .time = strike, .mirrored = true});
    on(id.taiko.hit, {.picture = "Effect_Taiko_Dong", .time = strike});
    on(id.taiko.hit, Self::_taiko__Hit.type.ka, {.picture = "Effect_Taiko_Ka", .time = strike, .mirrored = true});
    on(id.taiko.sound_Wave, {.picture = "Effect_Ring",
                             .size = 24,
                             .time = strike,
                             .fade = 0.125f,
                             .scale = 0,
                             .alpha = 0.5f,
                             .update = [](Effect& E) {
                                 E.scale += Vec2{8, 8} * frame_time();
                             }});
}
