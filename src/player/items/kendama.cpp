// Each direction throws the ball for a trick. Pressed while it flies, it chooses the next.
#include "character/looks/items.h"
#include "net/guest/messages.h"
#include "player/hands/posture.h"
#include "player/items/items.h"
#include "progress/explore_manager.h"

namespace {

constexpr auto& id = _id.kendama;
constexpr auto& hint = _Guide.id.handheld.kendama;
constexpr int none = -1;

enum Way { upward, ahead, downward, behind, ways };

// What the ball can do, by the way in which the kendama is held.
struct Tricks {
    int idle, end;
    int thrown[ways];
    int in_Hop[ways];  // these begin at once, under the ball that is up already
};
// clang-format off
constexpr Tricks tricks[] = {
    {id.up.idle,    id.up.end,    {id.up.up,    id.up.to.front,       id.up.to.down._1, id.up.to.down._2},
                                  {none,        id.up.to.front,       id.up.to.down._1, none}},
    {id.front.idle, id.front.end, {id.front.up, id.front.to.front._1, id.front.to.down, id.front.to.up},
                                  {id.front.to.up, none,              id.front.to.down, none}},
    {id.down.idle,  id.down.end,  {id.down.up,  id.down.to.front,     none,             id.down.to.up},
                                  {id.down.to.up, id.down.to.front,   none,             none}},
};
// clang-format on
const Tricks& cup() { return tricks[static_cast<int>(Kendama__Cup(ply().state))]; }

bool flipped = false;   // it is flipped one way and the other by turns
int next_Way = upward;  // of the combo

void Trick(int S) {
    if (S == id.front.to.front._1 && std::exchange(flipped, !flipped)) S = id.front.to.front._2;
    if (S == id.up.to.front || S == id.down.to.front) flipped = false;
    now().combo = false;
    State::_Set(S);
}

void Launch(int Way_) {
    constexpr int hints[ways] = {hint.up, hint.front, hint.down, hint.back};
    const int S = cup().thrown[Way_];
    Kendama__Spring__Up(ply());
    Trick(S);
    if (Way_ != upward) send(messages::kendama_Spring);
    if (S != id.up.to.down._2) Hint(hints[Way_]);
    mag->explore->Reach(_Explore._id.handheld.kendama.play);
}

bool Keys__Kendama() {
    if (Rest__If_Lost(Player__Part::hands.kendama) || Item_Use::Try_Jump()) return true;
    const bool idle = ply().state == cup().idle, hops = ply().state == cup().thrown[upward];
    if (idle && keys().action.start) {
        Stand::Idle__Standard();
        Hint(hint.relieve);
        return true;
    }

    const bool pressed[ways] = {keys()._up.start, Keys::Term__Direction__Same__Start(), keys()._down.start,
                                Keys::Term__Direction__Opposite__Start()};
    for (int way = 0; way < ways; ++way) {
        if (!pressed[way] || cup().thrown[way] == none) continue;
        if (idle) {
            Launch(way);
        } else if (hops && cup().in_Hop[way] != none) {
            Trick(cup().in_Hop[way]);
        } else {
            now().combo = true;
            next_Way = way;
        }
        return true;
    }
    return false;
}

void End__Update() {
    if (!State::Term__Shown()) return;
    if (now().combo) Launch(next_Way);
    else State::_Set(cup().idle);
}

}  // namespace

void Item_Use::Kendama() {
    State::Set__Speed_Zero(id.up.idle);
    now().combo = false;
}

void Kendama__Handlers(Player__Handlers& on) {
    on.input(id, Keys__Kendama);
    for (const Tricks& of : tricks) on(of.end, End__Update);
}
