#include "objects/insects/insect.h"

// The ladybug's flight: an arc at half its weight, to whatever it meets first.
namespace insects {

static constexpr Range fly_Speed{40, 60}, fly_Up{10, 150}, fly_Down{-10, 0};
static constexpr float wing_Beat = 0.075f;
static constexpr Next walk{Action::walk}, idle_Side{}, idle_Front{.view = View::front};
static constexpr Odds<Next> landed{{2, walk}, {1, idle_Side}, {1, idle_Front}};

// `Facing::reverse`: away from the obstacle that has stopped it.
void Insect::Take_Off(Facing How) {
    const Vec2 ahead = Ahead();
    const bool stopped = How == Facing::reverse;
    if (surface.wall()) phy.direction = static_cast<int>(surface.normal().x);
    else if (How == Facing::keep) phy.direction = static_cast<int>(ahead.x);
    else if (!stopped || surface.id == Surface::floor) Direction__Random();
    Fly(surface.id == Surface::ceiling || (stopped && ahead.y > 0) ? Constants::down : Constants::up);
}

void Insect::Fly(int Way_) {
    Set(Action::fly);
    Speed_X_Direction(fly_Speed.draw());
    phy.speed.y = (Way_ > 0 ? fly_Up : fly_Down).draw();
    seeks_Ceiling = coin();
    frames.Start(3, wing_Beat);
}

void Insect::Fly__Renew() {
    if (seeks_Ceiling && Try_Ceiling__Catch()) {
        surface = {Surface::ceiling};
        phy.refresh = true;
        Begin({coin() ? Action::idle : Action::walk, Facing::reverse});
    } else if (Term__Physics__Grounded()) {
        Begin(landed.draw());
    } else if (Term__Blocked()) {
        surface = {phy.contact.left ? Surface::left_Wall : Surface::right_Wall};
        phy.direction = phy.contact.left ? Constants::left : Constants::right;
        Begin(landed.draw());
    }
}

}  // namespace insects
