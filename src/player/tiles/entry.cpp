/*
 * Puts the player into the special state of the tile he stands in. Try_To_Special checks that the
 * key fits his standing or squatting state; Try_To_Special__ then takes the first row of entries
 * that Term__Open accepts, places him, enters the state and tells sound, hints and goals. The
 * order of the rows matters where several share a flag: the stricter sit and tent rows stand
 * before the general ones. Could::Enter reads the same table, but looks at the flags alone.
 */
#include "audio/sound.h"
#include "player/could.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/bath.h"
#include "player/tiles/bed.h"
#include "player/tiles/instrument.h"
#include "player/tiles/other.h"
#include "player/tiles/seat.h"
#include "player/tiles/train.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"
#include "world/tiles/ids.h"

// Onto the tile in which the player stands, by a key or by a touch on it.
using namespace asked;
using Self = Player__Physics__Renew__Interact;

namespace {

using Sit_Front = Player__State__Special__Tile__Sit__Front;
using Sit_Side = Player__State__Special__Tile__Sit__Side;
using Recline = Player__State__Special__Tile__Recline;
using Other = Player__State__Special__Tile__Other;
using Instrument = Player__State__Special__Tile__Instrument;

constexpr auto& flag = _Tile::interact;
constexpr auto& raised = Special::raised;
constexpr auto& hint = _Guide.id.tile;
constexpr auto& tile = _Tile::id;

// Which keys lead there, besides up.
enum class Key { up, down, crawl };
enum class Place { cell, middle };  // across: of the cell he stands in, or of the whole tile

// A row that names just its flag and its function is entered with up, in the cell he stands in, at
// height 0, with the sound, on a tile nobody else uses, and counts no hint.
struct Entry {
    int interact;
    void (*enter)();
    bool (*fits)() = nullptr;  // beyond the flag
    Place place = Place::cell;
    int height = 0;
    Key key = Key::up;
    bool sound = true;
    bool shared = false;  // it may be in use already
    int hint = -1;        // counted for a key, not for a touch
};

// Entry holds a plain function without arguments, so the direction is fixed as a template argument
// and each pairing becomes a function of its own.
template <void (*Enter)(int Dir), int Dir>
void facing() {
    Enter(Dir);
}
template <void (*Enter)(int Dir)>
constexpr auto rightward = facing<Enter, Constants::right>;
template <void (*Enter)(int Dir)>
constexpr auto leftward = facing<Enter, Constants::left>;

// The cell at the middle of his feet.
Spot Own_Cell() {
    // This can differ from Special::Cell on a wide tile, where he may stand in any of its columns.
    // The column is the looped one, so it stays valid across the world's seam.
    const auto& cell = phy().tiles[Physics__Manager::_timeing.prev][Physics__Manager::tile.middle.bottom.upper].list[0];
    return {cell.x_Loop, cell.y};
}

bool Term__Sit__All() { return Tile__Term::Interact__Sit__All(Special::Tile_Id()); }
bool Term__Tent__Small() { return in(tile.village.tent.small, Special::Tile_Id()); }
// Tubs are shared, so Term__Open skips its own lock test for them; what counts is whether the cell
// under his feet is free.
bool Term__Bathtub__Free() { return !mag->tile->Term__Lock(Own_Cell(), _Tile::depth.front); }

void Rocking_Horse() {
    // Two kinds of horse share one flag, and the tile's id decides which way he faces.
    ply().Direction(in(tile.shop.toy.rocking_Horse, Special::Tile_Id()) ? Constants::right : Constants::left);
    Other::Rocking_Horse();
}
void Bathtub() {
    // The cell is taken before he climbs in, and it is the one that Term__Bathtub__Free has just
    // tested.
    Special::Take(Own_Cell());
    Player__State__Special__Tile__Bath__Bathtub::Climb__In();
}

// For wide things with one place for one player: he goes to the middle, wherever along the tile he
// stood.
constexpr Entry Centred(int Interact, void (*Enter)(), int Height, int Hint) {
    return {.interact = Interact, .enter = Enter, .place = Place::middle, .height = Height, .hint = Hint};
}
// No hint is given here, because Tell counts sitting by the tile's id instead.
constexpr Entry Seat(int Interact, void (*Enter)(), bool (*Fits)() = nullptr) {
    return {Interact, Enter, Fits, Place::cell, raised.sit};
}
// He lies down in the column he stands in, unlike in a bed, which goes through Centred.
constexpr Entry Lounger(int Interact, void (*Enter)()) {
    return {.interact = Interact, .enter = Enter, .height = raised.recline, .hint = hint.beach.chair.up};
}
constexpr Entry Bed(int Interact, void (*Enter)()) {
    return Centred(Interact, Enter, raised.bed, hint.home.furniture.large.bed.up);
}
constexpr Entry Toilet(int Interact, void (*Enter)()) {
    return {.interact = Interact, .enter = Enter, .height = raised.defecate, .hint = hint.home.toilet.defecate.up};
}
// All three facings of a shower lead into the same state, so the flag is the one thing that
// differs.
constexpr Entry Shower(int Interact) {
    return {.interact = Interact,
            .enter = Player__State__Special__Tile__Bath__Shower::Standard__Idle__Standard,
            .height = raised.shower,
            .hint = hint.home.toilet.shower.up};
}
// The height is passed in because a lying coffin starts at 0 and raises him after the climb, while
// a standing one has him raised at once. The usual sitting sound is left out.
constexpr Entry Coffin(int Interact, void (*Enter)(), int Height) {
    return {.interact = Interact,
            .enter = Enter,
            .place = Place::middle,
            .height = Height,
            .sound = false,
            .hint = hint.halloween.coffin.in_};
}

// clang-format off
constexpr Entry entries[] = {
    Seat(flag.sit.right, Sit_Front::Idle__Standard, Term__Sit__All),
    Seat(flag.sit.right, rightward<Sit_Side::Idle__Standard>),
    Seat(flag.sit.left, leftward<Sit_Side::Idle__Standard>),
    Seat(flag.sit.front, Sit_Front::Idle__Standard),
    {.interact = flag.kneel, .enter = Player__State__Special__Tile__Kneel::Idle__Standard, .height = raised.kneel,
     .key = Key::down, .hint = hint.japanese._object.cushion_Kneel.single.kneel.up},
    Lounger(flag.recline.right, rightward<Recline::Side__Idle__Standard>),
    Lounger(flag.recline.left, leftward<Recline::Side__Idle__Standard>),
    Lounger(flag.recline.front, Recline::Front__Idle__Standard),
    Bed(flag.sleep.right, rightward<Player__State__Special__Tile__Sleep__Side::Idle__Standard>),
    Bed(flag.sleep.left, leftward<Player__State__Special__Tile__Sleep__Side::Idle__Standard>),
    Bed(flag.sleep.front, Player__State__Special__Tile__Sleep__Front::Front__Idle__Standard),
    Toilet(flag.defecate.right, rightward<Other::Defecate__Side__Idle__Standard>),
    Toilet(flag.defecate.left, leftward<Other::Defecate__Side__Idle__Standard>),
    Toilet(flag.defecate.front, Other::Defecate__Front__Idle__Standard),
    Shower(flag.shower.front), Shower(flag.shower.left), Shower(flag.shower.right),
    {.interact = flag.swing, .enter = Other::Swing, .height = raised.swing, .hint = hint.park.swing.up},
    Centred(flag.rocking_Horse, Rocking_Horse, raised.rocking_Horse, hint.shop.toy.rocking_Horse.up),
    Centred(flag.armoire, Other::Armoire__Climb, 0, hint.home.furniture.large.armoire.hide.up),
    {.interact = flag.tent, .enter = Other::Tent__Small__In, .fits = Term__Tent__Small, .place = Place::middle,
     .key = Key::crawl, .sound = false},
    Coffin(flag.coffin.right, rightward<Other::Coffin__Horizontal__Climb__Up>, 0),
    Coffin(flag.coffin.left, leftward<Other::Coffin__Horizontal__Climb__Up>, 0),
    Coffin(flag.coffin.front, Other::Coffin__Vertical__Ready, raised.coffin),
    Centred(flag.piano.front, Instrument::Piano__Front, raised.piano_Front, hint.stage.piano.open.up),
    Centred(flag.vibraphone, Instrument::Vibraphone, raised.vibraphone, hint.stage.vibraphone.open.up),
    Centred(flag.piano_Glass, Instrument::Piano_Glass, 0, hint.stage.piano_Glass.open.up),
    Centred(flag.drum_Kit, Instrument::Drum_Kit, raised.drum_Kit, hint.stage.drum_Kit.open.up),
    Centred(flag.taiko, Instrument::Taiko, raised.taiko, hint.japanese._object.taiko.open.up),

    {.interact = flag.bathtub.enable, .enter = Bathtub, .fits = Term__Bathtub__Free, .sound = false, .shared = true,
     .hint = hint.home.toilet.bathtub.up},
    {.interact = flag.tent, .enter = Other::Tent__Middle__In, .fits = Other::Term__Tent__Middle__Room,
     .place = Place::middle, .key = Key::crawl, .sound = false, .shared = true},
    {.interact = flag.tourist_Train, .enter = Player__State__Special__Tile__Tourist_Train::_Start, .shared = true,
     .hint = hint.tourist_Train.up},
};
// clang-format on

bool Term__Open(const Entry& entry, Asked_By By) {
    // The flag must be among those he touches now; this cheap test drops most rows before keys and
    // locks are looked at.
    if (!phy().contact.interacts[entry.interact]) return false;
    // A touch or up opens any row, and the other keys add to them. A cushion thus takes up or
    // down, and a tent takes up or the crawl.
    const bool asked = By.touch || keys()._up.start || (entry.key == Key::down && keys()._down.start) ||
                       (entry.key == Key::crawl && Rules::Term__Down__Action());
    // The lock is asked for the tile's own cell, so one user blocks the whole tile. Shared rows
    // pass and leave the matter to their fits test, if they have one.
    const bool free = entry.shared || !mag->tile->Term__Lock(Special::Cell(), _Tile::depth.front);
    return asked && free && (!entry.fits || entry.fits());
}

Vec2 Position(const Entry& entry) {
    const Spot own = Own_Cell();
    // The float division keeps the half cell: a tile 3 wide at column 10 has its middle at 11.5,
    // where whole numbers would give 11.
    const float middle = Special::Cell().x + _Tile.tiles[Special::Tile_Id()].size.width / 2.f;
    // For a tile 2 wide at column 10 the middle is 11, while standing in its column 11 gives 11.5.
    // With cells of 16 pixels that is 176 against 184.
    const float x = entry.place == Place::middle ? middle : own.x + 0.5f;
    // The row comes from his own cell in both cases, and the height is added in pixels, after the
    // scaling.
    return Vec2{x, static_cast<float>(own.y)} * _Tile::pixel_Size + Vec2{0, static_cast<float>(entry.height)};
}

// Hints are about learning the keys, so a touch counts none of them. Goals and the sound follow in
// either case.
void Tell(const Entry& entry, Asked_By By) {
    const bool sits = in(flag.sit, entry.interact);
    if (entry.sound) Player__Sound::Play__Send(_Sound::_id.se.sit);
    if (!By.touch && sits) Player__Guide::Count(Deed::sit, Special::Tile_Id());
    if (!By.touch && entry.hint >= 0) Player__Guide::Count(entry.hint);
    if (sits) mag->explore->Sit();
    if (in(flag.sleep, entry.interact)) mag->explore->Sleep();
    if (in(flag.recline, entry.interact)) mag->explore->Reach(_Explore._id.tile.beach.chair.recline);
}

}  // namespace

bool Could::Enter(int Tile_Id) {
    // Keys, locks and the fits tests are left out, so true means that the tile has an entry, not
    // that he can use it now.
    return std::ranges::any_of(entries, [=](const Entry& one) { return Tile__Term::Has(Tile_Id, one.interact); });
}

bool Self::Try_To_Special() {
    const int S = ply().state;
    // Up works while he looks up or holds an umbrella up. Down needs him squatting already, so the
    // press that begins the squat does not enter a tile as well.
    const bool up = keys()._up.start && (stand.Look_Up__Static(S) || held.Umberlla__Up(S));
    const bool down =
        (keys()._down.start && stand.squat.Idle(S)) || (Rules::Term__Down__Action() && stand.squat.Action(S));
    return (up || down) && Try_To_Special__(phy().position._world.end);
}

// He is in his place before the state begins, so that its look finds him there.
bool Self::Try_To_Special__(Vec2& Position_End, Asked_By By) {
    // Nothing has changed up to here, so a failed search leaves position and state as they were.
    const auto entry = std::ranges::find_if(entries, [By](const Entry& one) { return Term__Open(one, By); });
    if (entry == std::end(entries)) return false;
    Player__Physics::Position__Set(Position(*entry));
    entry->enter();
    // Read back after entering, so a shift made by the new state is in the reported end position
    // too.
    Position_End = phy().position.world;
    Tell(*entry, By);
    return true;
}
