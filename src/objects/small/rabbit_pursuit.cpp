// A rabbit goes for one radish, in the player's hand or on the ground. Every distance is the short way round the world.
#include "audio/sound.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "net/protocol/objects.h"
#include "objects/small/rabbit.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "world/edit/change.h"
#include "world/edit/radish.h"
#include "world/edit/record.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

namespace {

using Solid = Collider_Terms;
constexpr int reach_X = 6, reach_Y = 3;  // in cells
constexpr float cell_Size = _Tile::pixel_Size, hand_Ahead = 10, slack = 2, bite_Low = 6, bite_High = 3;
constexpr Range find_Time{15, 30}, lose_Time{5, 15}, chew_Time{0.5f, 0.5f};

// The meals as peers number them.
constexpr int sent_Offset = 3;
static_assert(Rabbit::eat + sent_Offset == 8 && Rabbit::crouch_Eat + sent_Offset == 11 &&
              Rabbit::stand_Eat + sent_Offset == 16);

const Physics_Body& feeder() { return mag->player->phy; }
Vec2 hand() { return feeder().position.world + Vec2{hand_Ahead * feeder().direction, 0}; }
bool held_out() {
    return Held_Item::Radish(mag->player->Handheld__Id()) && asked::held.Radish__Feed(mag->player->state);
}
bool held_low() { return asked::held.Radish__Feed__Down(mag->player->state); }
// What is held low is eaten on all fours, what is held high upright.
bool out_of_reach(bool Upright) { return held_low() == Upright; }

bool offered(const Thing& rabbit, float Slack) {
    const Vec2 way = rabbit.Way(feeder().position.world);
    return held_out() && std::abs(way.x) <= reach_X * cell_Size + Slack && std::abs(way.y) <= reach_Y * cell_Size;
}

int radish_Depth() { return _Tile.tiles[_Tile::id.village.carrot.small.place.right].depth; }
Colliders colliders(int X, int Y) { return mag->tile->colliders(mag->tile->Loop(X), Y); }
bool solid(int X, int Y) { return !mag->tile->Inside__Y(Y) || Solid::Term__Collider__Border__Solid(colliders(X, Y)); }
bool bears(int X, int Y) { return !mag->tile->Inside__Y(Y) || Solid::Term__Collider__Border__Top(colliders(X, Y)); }
bool flooded(int X, int Y) {
    const int depth = _Tile.tiles[_Tile::id.nature.element.water.blue_A.standard].depth;
    return Tile__Term::Interact__Liquid(mag->tile->Id_(mag->tile->Loop(X), Y, depth));
}

bool edible(int X, int Y) {
    if (!Term__Radish__Place(mag->tile->Id_(X, Y, radish_Depth()))) return false;
    const bool shut_In = solid(X - 1, Y) && solid(X + 1, Y) && solid(X, Y - 1) && solid(X, Y + 1);
    return bears(X, Y - 1) && !solid(X, Y) && !flooded(X, Y) && !shut_In;
}

}  // namespace

// ---- the target

void Rabbit::Target__State(Pursuit S) {
    target.state = S;
    target.patience.Init(S == Pursuit::find ? find_Time : lose_Time);
}

void Rabbit::Target__Update() {
    if ((Term__Finding() || target.state == Pursuit::lose) && target.patience.Term__Due())
        Target__State(Term__Finding() ? Pursuit::lose : Pursuit::none);
}

std::optional<Spot> Rabbit::Term__Target__Search__Tile() const {
    const Spot own = phy.position.tile;
    std::optional<Spot> found;
    int nearest = 0;
    for (int dx = -reach_X; dx <= reach_X; ++dx)
        for (int dy = reach_Y; dy >= -reach_Y; --dy) {
            const Spot cell(mag->tile->Loop(own.x + dx), own.y + dy);
            const int distance = dx * dx + dy * dy;
            if ((found && distance >= nearest) || !edible(cell.x, cell.y)) continue;
            nearest = distance;
            found = cell;
        }
    return found;
}

bool Rabbit::Term__Target__Lost() const {
    if (target.type == Target::player) return !offered(*this, slack);
    return mag->tile->Id_(target.cell, radish_Depth()) != target.id;
}

bool Rabbit::Try_Target__Keep() {
    if (!Term__Target__Lost()) return true;
    Target__State(Pursuit::lose);
    return false;
}

int Rabbit::Target__Columns() const {
    const int column = target.type == Target::player ? feeder().position.tile.x : target.cell.x;
    return static_cast<int>(std::remainder(column - phy.position.tile.x, mag->tile->_world_Size.width));
}

bool Rabbit::Term__Target__Arrived() const {
    if (target.type == Target::tile) return Target__Columns() == 0 && phy.position.tile.y == target.cell.y;
    const Vec2 way = Way(hand());
    return way.y == 0 && std::abs(way.x) <= (held_low() ? bite_Low : bite_High) + slack;
}

bool Rabbit::Term__Target__Same_Column() const {
    return Target__Columns() == 0 && (target.type == Target::tile || Position().y != hand().y);
}

bool Rabbit::Term__Target__Above() const {
    return target.type == Target::player ? hand().y > Position().y : target.cell.y > phy.position.tile.y;
}

bool Rabbit::Term__Target__Level() const {
    if (Position().y != hand().y) return false;
    const Spot own = phy.position.tile;
    const int columns = Target__Columns();
    for (int dx = std::min(columns, 0); dx <= std::max(columns, 0); ++dx)
        if (flooded(own.x + dx, own.y - 1) || !bears(own.x + dx, own.y - 1)) return false;
    return true;
}

// Straight above or below a radish on the ground it goes to and fro.
int Rabbit::Target__Direction() const {
    if (target.type == Target::player) return Way(hand()).x >= 0 ? Constants::right : Constants::left;
    const int columns = Target__Columns();
    return columns == 0 ? -phy.direction : columns > 0 ? Constants::right : Constants::left;
}

// ---- getting there

void Rabbit::Target__Face() { phy.direction = Target__Direction(); }

void Rabbit::Target__Approach() {
    Target__Face();
    if (target.type == Target::player && !Term__Standing() && Term__Target__Level()) Enter(to_Stand);
    else Either(walk, run);
}

bool Rabbit::Try_Target__Climb() {
    if (Term__Target__Above()) State__Jump__High();
    else if (Term__State__Jump__Down()) State__Jump__Down();
    else return false;
    return true;
}

// Every other time it is too shy.
void Rabbit::Target__Arrive() {
    if (coin()) return Target__Eat();
    Target__State(Pursuit::none);
    if (target.type == Target::player && !held_low()) Enter(Term__Standing() ? stand : to_Stand);
    else if (Term__Standing()) Enter(to_Idle);
    else Either(idle, crouch);
}

void Rabbit::Target__Eat() {
    Target__State(Pursuit::arrive);
    if (target.type == Target::tile) {
        if (Way({(target.cell.x + 0.5f) * cell_Size, 0}).x * phy.direction < 0) Direction__Change();
        return State__Eat(Term__Radish__Place__Small(target.id) ? crouch_Eat : eat);
    }
    Target__Face();
    if (!Try_Rise_Or_Stoop()) State__Eat(Term__Standing() ? stand_Eat : eat);
}

bool Rabbit::Try_Rise_Or_Stoop() {
    if (!out_of_reach(Term__Standing())) return false;
    Enter(Term__Standing() ? to_Idle : to_Stand);
    return true;
}

bool Rabbit::Try_Search(int One_In) {
    if (target.state != Pursuit::none || random_int(0, One_In) != 0) return false;
    if (const auto radish = Term__Target__Search__Tile()) {
        target.type = Target::tile;
        target.cell = *radish;
        target.id = mag->tile->Id_(*radish, radish_Depth());
    } else if (offered(*this, 0)) target.type = Target::player;
    else return false;

    Target__State(Pursuit::find);
    if (Term__Target__Arrived()) Target__Eat();
    else if (!Term__Target__Same_Column()) Target__Approach();
    else if (!Try_Target__Climb()) Enter(idle);
    return true;
}

bool Rabbit::Try_Arrive() {
    if (!Term__Finding() || !Term__Target__Arrived() || !Try_Target__Keep()) return false;
    Target__Arrive();
    return true;
}

bool Rabbit::Try_Pursue__Hops() {
    if (!Term__Finding() || !Try_Target__Keep()) return false;
    if (Try_Arrive()) return true;
    Target__Face();
    Enter(state == walk ? run : walk);
    return true;
}

bool Rabbit::Try_Pursue__Halt() {
    if (!Term__Finding() || !Try_Target__Keep()) return false;
    if (Try_Arrive()) return true;
    if (Term__Target__Same_Column()) return Try_Target__Climb();
    if (wall.front && phy.direction == Target__Direction()) {
        const bool above = Term__Target__Above();
        if (!(above && wall.heading) && Try_Target__Climb()) return true;
        if (!above && target.type == Target::tile) {
            if (coin()) State__Jump__High();
            else {
                Direction__Change();
                Either(walk, run);
            }
            return true;
        }
    }
    Target__Approach();
    return true;
}

bool Rabbit::Try_Pursue__Rise() {
    const bool hungry = Term__Finding() || target.state == Pursuit::arrive;
    if (!hungry || target.type != Target::player || !Try_Target__Keep()) return false;
    const bool up = state == to_Stand;
    if (!Term__Finding()) State__Eat(up ? stand_Eat : eat);
    else if (out_of_reach(up) || coin()) Enter(up ? stand : idle);
    else {
        Target__Face();
        if (up) Enter(stand_Walk);
        else Either(walk, run);
    }
    return true;
}

bool Rabbit::Try_Pursue__Stand() {
    if (!Term__Finding() || target.type != Target::player || !Try_Target__Keep() || held_low()) return false;
    Target__Face();
    Enter(stand_Walk);
    return true;
}

bool Rabbit::Try_Pursue__Stand_Walk() {
    if (!Term__Finding() || target.type != Target::player) return false;
    const bool astray = phy.direction != Target__Direction();
    if (!Try_Target__Keep()) {
        if (coin()) Enter(stand);
    } else if (held_low() && (astray || Term__Timer())) Either(stand, to_Idle);  // it tires twice as fast
    else if (astray) {
        Target__Face();
        Enter(stand_Walk);
    } else return Try_Arrive();
    return true;
}

void Rabbit::Interact__Feed() {
    if (!shown || !Term__Free() || Term__Eating() || Term__Begging()) return;
    Target__State(Pursuit::none);
    if (Term__On_Ground()) Try_Search();
}

// ---- eating

void Rabbit::Sound__Eat() const { Sound_Play(_Sound::_id.se.rabbit.eat._1 + random_int(0, 4)); }

void Rabbit::State__Eat(State Meal_) {
    Enter(Meal_);
    initiative = true;
    send(messages::rabbit_Eat, kind_Id, object_Id, Position(), phy.direction, state + sent_Offset, target.type, time);
    chewing.Init(chew_Time);
    Sound__Eat();
}

void Rabbit::Receive__Eat(Vec2 Pos, int Dir, int S, int T, float Time_) {
    if (S != eat + sent_Offset && S != crouch_Eat + sent_Offset && S != stand_Eat + sent_Offset) return;
    Enter(S - sent_Offset);
    Target__State(Pursuit::arrive);
    target.type = static_cast<Target::Type>(T);
    Timer_Set(std::min(Time_, meal_Time.max));
    Position__Set(Pos);
    phy.direction = Dir;
    chewing.Init(chew_Time);
    Sound__Eat();
}

void Rabbit::State__Eat__Update() {
    if (Term__Timer() || (initiative && Term__Target__Lost())) return State__Eat__End();
    if (initiative && target.type == Target::player) {
        if (!Term__Target__Arrived()) {
            Target__State(Pursuit::find);
            Target__Face();
            return Enter(Term__Standing() ? stand_Walk : walk);
        }
        if (Try_Rise_Or_Stoop()) return;
    }
    frames.Run();
    if (chewing.Term__Due(chew_Time)) Sound__Eat();
}

void Rabbit::State__Eat__End() {
    if (initiative && target.type == Target::tile) {
        constexpr int unseen = Tile__Change::_remove.effect_Type._null;
        if (!Term__Target__Lost())
            Tile__Record::By_Itself([&] { Tile__Change::Change_Check_Remove(target.cell, radish_Depth(), unseen); });
        mag->explore->Rabbit__Feed();
    } else if (initiative && held_out()) {
        mag->player->Handheld__Standard();
        mag->explore->Rabbit__Feed();
    }
    Target__State(Pursuit::lose);
    if (Term__Standing()) Either(stand, to_Idle);
    else State__Rest();
}
