#include "character/looks/sleep.h"

namespace {

struct Breath_Step {
    std::string_view bubble;
    int pose;
    float lying, upright;  // how long it lasts
};
constexpr Breath_Step breath[] = {
    {"Player_Plus_Sleep_Bubble_1", 0, 1, 0.5f},      {"Player_Plus_Sleep_Bubble_2", 0, 0.075f, 0.1f},
    {"Player_Plus_Sleep_Bubble_3", 1, 0.075f, 0.1f}, {"Player_Plus_Sleep_Bubble_4", 2, 1, 0.5f},
    {"Player_Plus_Sleep_Bubble_3", 1, 0.1f, 0.1f},   {"Player_Plus_Sleep_Bubble_2", 0, 0.1f, 0.1f},
};
constexpr int steps = std::size(breath);
constexpr float first_Step = 0.1f;

const Breath_Step& step_of(const Actor& actor) { return breath[actor._sprite.step - 1]; }

template <float Breath_Step::*Time>
void Hold(Actor& actor) {
    actor._sprite.time = step_of(actor).*Time;
}

}  // namespace

void Sleep__Bubble(Actor& actor) {
    const Rig_Piece& bubble = actor.image.head.nose_Plus;
    bubble.sprite.name(step_of(actor).bubble);
    bubble.sprite.size(16, 16);
    bubble.show(true);
}

int Sleep__Pose(const Actor& actor) { return step_of(actor).pose; }

const State_Look sleeping_Side{
    .steps = steps, .period = first_Step, .step = Hold<&Breath_Step::lying>, .show = Sleep__Bubble};

State_Look Dozing__Look(State_Look::Run Show) {
    return {.steps = steps, .period = first_Step, .step = Hold<&Breath_Step::upright>, .show = Show};
}
