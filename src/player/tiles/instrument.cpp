/*
 * Lets the player play an instrument and leave it again. The starting methods go through Play,
 * which sets the state and then opens the panel belonging to it. The table ties states, panel,
 * flag and height together, and played finds the row from his present state, so that leaving and
 * renewal need no record of their own. The hit methods change his sprite, and do so just while he
 * is at their instrument. For the drum kit, a stroke is also drawn on the tile and sent out.
 */
#include "player/tiles/instrument.h"

#include "blocks/drawing/state.h"
#include "net/protocol/tiles.h"
#include "player/names.h"
#include "player/tiles/seat.h"
#include "render/view/graphic_manager.h"
#include "ui/instruments/instruments.h"
#include "ui/melodies/play.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

using Self = Player__State__Special__Tile__Instrument;

namespace {

using Panel = UI__Gameplay__Instrument;

constexpr auto& flag = _Tile::interact;
constexpr auto& raised = Special::raised;
constexpr int front = _Tile::depth.front;

// At the side of a piano he is on a seat, not on the instrument, hence the interact of -1 there;
// Stop__If_Gone asks for the seat instead.
struct Instrument {
    States states;
    Panel::Kind panel;
    int interact;  // of the tile that he is on
    int height;
    bool melodic;  // a melody keeps him there, and its screen open
};
// clang-format off
constexpr Instrument instruments[] = {
    {under(_id.piano.front),  Panel::piano,        flag.piano.front, raised.piano_Front, true},
    {under(_id.piano.side),   Panel::piano,        -1,               raised.sit,         true},
    {under(_id.vibraphone),   Panel::vibraphone,   flag.vibraphone,  raised.vibraphone,  true},
    {under(_id.piano_Glass),  Panel::piano_Glass,  flag.piano_Glass, 0,                  true},
    {under(_id.drum_Kit),     Panel::drum_Kit,     flag.drum_Kit,    raised.drum_Kit,    false},
    {under(_id.temple_Block), Panel::temple_Block, flag.kneel,       raised.kneel,       false},
    {under(_id.taiko),        Panel::taiko,        flag.taiko,       raised.taiko,       false},
};
// clang-format on

const Instrument& played() {
    // His state must belong to one of the rows, as there is no result for any other.
    return *std::ranges::find_if(instruments, [](const Instrument& one) { return one.states(ply().state); });
}
bool Term__Melody() { return played().melodic && UI__Gameplay__Melody::Term__Play(); }

void Play(int S, int Dir) {
    ply().Direction(Dir);
    // The state has to be set before the panel is started, because played looks it up.
    State::_Set(S);
    Special::Idle();
    Panel::_Start(played().panel);
}

bool Try_Leave() {
    // A playing melody holds him at the instrument, but never at the drums, the temple block or
    // the taiko, which are not melodic.
    if (Term__Melody()) return false;
    // At the temple block he kneels, so up gets him to his feet, as on a bare cushion. All else
    // goes by the general way out.
    if (!in(_id.temple_Block, ply().state) || !keys()._up.start) return Special::Try_Leave(played().height);
    Special::To__Stand(played().height);
    return true;
}

// Who sits or kneels before an instrument that has gone just stays where he is.
bool Stop__If_Gone() {
    const int S = ply().state, facing = phy().direction;
    const bool seated = in(_id.piano.side, S);
    // What he is on is checked first, and its loss makes him fall. If that remains but the piano
    // or temple block beside him has gone, he goes on sitting or kneeling.
    if (seated ? !Tile__Term::Interact__Sit(Special::Tile_Id()) : !Special::Term__Offers(played().interact)) {
        // The glass piano has height 0, so he is on the floor already and just stands.
        if (in(_id.piano_Glass, S)) Stand::Idle__Standard();
        else Air::Tumble();
    } else if (seated && !Self::Term__Piano__Side(facing)) {
        Player__State__Special__Tile__Sit__Side::Idle__Standard(facing);
    } else if (in(_id.temple_Block, S) && !Self::Term__Temple_Block(facing)) {
        Player__State__Special__Tile__Kneel::Idle__Standard();
    } else {
        return false;
    }
    return true;
}

void Leave() {
    // The panel stays open for a melody that still plays.
    if (!Term__Melody()) Panel::Close();
}

// Right, left, right.
void Mallet(const auto& S) {
    // Anything but right leads to right, so the first hit from idle is a right one.
    if (in(S, ply().state)) State::_Set(ply().state == S.right ? S.left : S.right);
}

void Taiko__Hit(const Character__State__Id::Two_& Hands) {
    const int S = ply().state;
    // The hands alternate across both sounds: after dong with the first hand, ka uses the second,
    // and the next dong the first again.
    if (in(_id.taiko, S)) State::_Set(S == _id.taiko.dong._1 || S == _id.taiko.ka._1 ? Hands._2 : Hands._1);
}

// Whatever is tapped, the drummer plays his own pattern.
constexpr auto& drum = _id.drum_Kit;
constexpr auto& shaken = Block__State::_id.drum_Kit;
constexpr struct {
    int state, block_State;
} pattern[] = {{drum.floor, shaken.floor}, {drum.crash, shaken.crash}, {drum.floor, shaken.floor},
               {drum.snare, shaken.snare}, {drum.ride, shaken.ride},   {drum.hi_Hats, shaken.hi_Hats}};
// Where he is in the pattern, and whether the present stroke has already shaken its drum.
struct {
    int at = 0;
    bool landed = false;
} beat;

void Drum__Update() {
    // The order of the two tests matters: landed is set from step 2 on and not before, so each
    // stroke is drawn and sent once, however many frames it lasts.
    if (State::Sprite__Step() < 2 || std::exchange(beat.landed, true)) return;
    const auto [x, y] = Special::Cell();
    mag->tile->State__Edit(x, y, front) = {.id = pattern[beat.at].block_State};
    mag->graphic->Change__Now(x, y);
    send(messages::drum_Kit, Spot(x, y), front, pattern[beat.at].block_State);
}

}  // namespace

void Self::Piano__Front() { Play(_id.piano.front.idle, phy().direction); }
void Self::Piano__Side(int Dir) { Play(_id.piano.side.idle, Dir); }
void Self::Vibraphone() { Play(_id.vibraphone.idle, right); }
void Self::Piano_Glass() { Play(_id.piano_Glass.idle, right); }
void Self::Drum_Kit() { Play(drum.idle, right); }
void Self::Temple_Block(int Dir) { Play(_id.temple_Block.idle, Dir); }
void Self::Taiko() { Play(_id.taiko.idle, phy().direction); }

// The piano's keys face him, and it stands on his floor.
bool Self::Term__Piano__Side(int Dir) {
    const Spot beside = Special::Beside(Dir);
    const auto piano = mag->tile->Origin(beside, front);
    // Facing right, he needs a piano with its keys on the left, and the reverse.
    if (!Tile__Term::Has(piano.id, Dir == right ? flag.piano.left : flag.piano.right)) return false;
    // The keys are in the first or the last column of the piano. One 3 wide at column 98 of a
    // world of 100 has its last at 98 + 2 = 100, which loops to 0.
    const int keys_X = Dir == right ? piano.x : mag->tile->Loop(piano.x + _Tile.tiles[piano.id].size.width - 1);
    return beside.x == keys_X && piano.y == beside.y + 1;
}

bool Self::Term__Temple_Block(int Dir) {
    // The flag here goes by his own facing, the opposite of the piano's.
    return Tile__Term::Has(mag->tile->Origin_Id(Special::Beside(Dir), front),
                           Dir == right ? flag.temple_Block.right : flag.temple_Block.left);
}

void Self::Piano__Sprite() {
    const auto& S = in(_id.piano.side, ply().state) ? _id.piano.side : _id.piano.front;
    if (in(S, ply().state)) State::_Set(ply().state == S._2 ? S._1 : S._2);
}
void Self::Vibraphone__Hit() { Mallet(_id.vibraphone); }
void Self::Piano_Glass__Hit() { Mallet(_id.piano_Glass); }
void Self::Drum_Kit__Hit() {
    if (!in(drum, ply().state)) return;
    // From idle the pattern begins at 0, otherwise it moves on and starts over after the sixth
    // stroke: (5 + 1) % 6 is 0. Assigning the whole struct also resets landed, so the new stroke
    // can be sent.
    beat = {.at = ply().state == drum.idle ? 0 : (beat.at + 1) % static_cast<int>(std::size(pattern))};
    State::_Set(pattern[beat.at].state);
}
void Self::Temple_Block__Hit__1() {
    if (in(_id.temple_Block, ply().state)) State::_Set(_id.temple_Block.hit._1);
}
void Self::Taiko__Dong() { Taiko__Hit(_id.taiko.dong); }
void Self::Taiko__Ka() { Taiko__Hit(_id.taiko.ka); }

void Self::Handlers(Player__Handlers& on) {
    // The range must cover the rows of the table and nothing else, because Try_Leave and Leave
    // both rely on played.
    const States all = from_to(_id.piano, _id.taiko);
    // Idle is left out, as it has no stroke that could land.
    on(under(drum) - drum.idle, Drum__Update);
    on.input(all, Try_Leave);
    on.renew(all, Stop__If_Gone);
    on.leave(all, Leave);
}
