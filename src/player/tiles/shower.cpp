// Under the shower, sideways or with the face to the wall.
#include "audio/sound.h"
#include "net/multiplayer.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "player/tiles/bath.h"
#include "progress/explore_manager.h"
#include "world/grid/term.h"

using Self = Player__State__Special__Tile__Bath__Shower;

namespace {

constexpr auto& shower = _id.shower;
constexpr auto& is = seat.bath.shower;
constexpr auto& hint = _Guide.id.tile.home.toilet.shower;

bool turned_Away() { return in(shower.back, ply().state); }

void Idle_(int S) {
    State::Set__Speed_Zero(S);
    if (Term__Showered(ply())) mag->explore->Reach(_Explore._id.tile.home.shower.bath);
}
bool Idle__If(bool Asked, int S, int Guide = -1) {
    if (!Asked) return false;
    Idle_(S);
    Hint(Guide);
    return true;
}

void Wash() {
    Hint(turned_Away() ? hint.back.action : hint.standard.action);
    State::_Set(turned_Away() ? shower.back.action : shower.standard.action);
    mag->multi->Update__State__Now();
    if (Term__Showered(ply())) Player__Sound::Play__Send(_Sound::_id.se.water_Out);
}
bool Try_Wash() {
    if (keys().action.start) Wash();
    return keys().action.start;
}

// The tap is on the wall that the shower is fixed to.
bool Try_Switch(int Side) {
    if (!keys().action.start || !Special::Term__Offers(Side)) return false;
    const auto& tap = turned_Away() ? shower.back.switch_ : shower.standard.switch_;
    const bool running = Special::Term__Open();
    Hint(turned_Away() ? hint.back.switch_ : hint.standard.switch_);
    Special::Tile__State(running ? Constants::off : Constants::on);
    State::_Set(running ? tap.off : tap.on);
    mag->multi->Update__State__Now();
    return true;
}

Actor* Next_Door(int Dir) {
    return Fellow_Bather(Dir, [](const Actor& guest) { return in(shower, guest.state); });
}
std::optional<Place_> Turn_To_Kiss(int Dir) {
    const bool can = ply().Term__Handheld__Id(handheld_id.empty.kiss) && !is.Slap__Bear(ply().state);
    if (!can || !Try_Turn_To(Next_Door(Dir), Dir)) return {};
    return Posture::shower;
}

bool Try_Reach_Beside() {
    constexpr auto& flag = _Tile::interact.shower;
    if (!keys().action.start || !hor()) return false;
    if (Turn_To_Kiss(hor())) Kiss::Start(Posture::shower);
    else if (ply().Term__Handheld__Id(handheld_id.empty.slap) && Try_Turn_To(Next_Door(hor()), hor()))
        Slap::Exert__Ready(Posture::shower);
    else return Try_Switch(hor() == Constants::left ? flag.left : flag.right);
    return true;
}

bool Try_Leave_Or_Turn(int Guide = -1) {
    return Special::Try_Leave(Special::raised.shower) || Idle__If(keys()._up.start, shower.back.idle, Guide);
}

bool Keys__Standard__Idle__Common() {
    return Try_Leave_Or_Turn(hint.standard.to_Back) || Try_Reach_Beside() || Try_Wash();
}

bool Keys__Back__Idle__Common() {
    if (Idle__If(keys()._down.start, shower.standard.idle.standard, hint.back.to_Standard)) return true;
    if (hor()) ply().Direction(hor());
    return Idle__If(hor(), shower.standard.idle.standard) ||
           (keys()._up.keep && Try_Switch(_Tile::interact.shower.front)) || Try_Wash();
}

void Hand__Update() {
    Idle__If(State::Term__Shown() && !keys().action.keep,
             turned_Away() ? shower.back.idle : shower.standard.idle.standard);
}

}  // namespace

bool Could::Meet_In_Shower(int Dir) { return Next_Door(Dir); }

void Self::Standard__Idle__Standard() {
    Idle_(shower.standard.idle.standard);
    Special::Idle();
}

void Shower__Handlers(Player__Handlers& on) {
    Posture_Rules::Of(Posture::shower) = {.rest = Self::Standard__Idle__Standard,
                                          .turn_To_Kiss = Turn_To_Kiss,
                                          .slapped = [] { return Next_Door(phy().direction); }};

    on.renew(shower, [] { return Special::Fall__Unless(Tile__Term::Interact__Shower(Special::Tile_Id())); });
    on.input(shower, Special::Try_Jump);
    on.input(under(_id.shower.standard.idle, _id.shower.standard.slap.bear), Keys__Standard__Idle__Common);
    on.input(under(_id.shower.back.idle, _id.shower.back.slap.bear), Keys__Back__Idle__Common);
    on.input(_id.shower.standard.slap.bear,
             [] { return Idle__If(Keys::Term__Direction__Start(), shower.standard.idle.standard); });
    on.input(_id.shower.back.slap.bear, [] {
        return Idle__If(keys()._up.start, shower.back.idle) || Idle__If(keys().is_Input, shower.standard.idle.standard);
    });
    on.input(is.Action, Try_Wash);
    on(under(is.Action, is.Switch), Hand__Update);
    on.input(is.Slap__Exert__Ready, [] { return keys().action.keep && Try_Leave_Or_Turn(); });
    on.input(is.Slap__Exert__End, [] { return !keys().action.start && Try_Leave_Or_Turn(); });
}
