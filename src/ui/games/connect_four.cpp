/*
 * Runs a rack that everybody in the room shares. A disc is taken from a pile, carried, and let go
 * over a column, where Release turns it into a falling one, or over nothing, where it just drops.
 * Fall reserves the cell at once, _Update moves the disc down, and Land makes it a piece and looks
 * for lines. What peers do arrives as messages and goes through the same Fall and Try_Clear, so
 * each game keeps the same rack.
 */
#include "ui/games/connect_four.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "progress/explore_manager.h"
#include "ui/games/table_game.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Connect_Four;
using Thing = Loose_Things::Thing;
using Slot = Rack::Slot;

constexpr float flash_Time = 0.5f, clear_Time = 0.5f;

using Disc_Type = Range<0, 1>;
using Slot_Data = List<Range<0, 1>, 2, parted_by::comma>;  // taken or not, and by which colour
using Rack_Data = List<List<Slot_Data, Rack::rows, parted_by::semicolon>, Rack::columns, parted_by::bar>;

constexpr auto& codes = code.common.connect_Four;
constexpr Handover<Rack_Data> ready_Send{codes.ready.send};
constexpr Move<Disc_Type, Whole_Screen_Place> piece_Pick{codes.piece.pick}, piece_Keep{codes.piece.keep};
constexpr Move<> fall_Drop{codes.piece.fall.drop}, rack_Reset{codes.reset};
constexpr Move<Disc_Type, Screen_Place, Range<0, Rack::columns - 1>, Range<0, Rack::rows - 1>> fall_Slot{
    codes.piece.fall.slot};

// Goes up one column after the other. Report relies on this order for its text.
void each_cell(const auto& visit) {
    for (int i = 0; i < Rack::columns; ++i)
        for (int j = 0; j < Rack::rows; ++j) visit(Spot{i, j});
}

}  // namespace

void UI__Gameplay__Table_Game::Connect_Four__Start(Spot Pos, int I) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.connect_Four, Pos);
    game.Build(I);
    game.discs = {
        .look = [&game](int type) { return game.Disc(type, Self::depth.carried); },
        .picked = [](const Thing& disc) { tell(piece_Pick, disc.type, disc.grip.at); },
        .kept = [](const Thing& disc) { tell(piece_Keep, disc.type, disc.grip.at); },
        .released = [&game](Thing& disc) { game.Release(disc); },
    };
    // Joins last: the rack that a peer hands over is shown by Refresh, which needs the cells that
    // Build makes.
    game.Join();
}

const Listed_Screen connect_four =
    game_screen({.state = _State.gameplay.connect_Four, .taps = {{&Self::piles, &Self::Take}}, .outside = stays});

void Self::Release(Thing& disc) {
    // While the game waits for the rack or a reset runs, no column is a target and the disc drops
    // as if let go beside the rack.
    const auto to = Term__Playing() ? rack.Target(disc.grip.at) : std::nullopt;
    if (!to) {
        Loose_Things::Drop(disc);
        return tell(fall_Drop);
    }
    Fall(disc.type, disc.grip.at.y, *to);
    tell(fall_Slot, disc.type, disc.grip.at, to->x, to->y);
    // Comes last, because Fall and the message still read the disc's colour and place.
    Loose_Things::Remove(disc);
}

// The cell is taken from now on, so that the next disc stops above it.
void Self::Fall(int Type, float From_Y, Spot To) {
    // Two who let go at once mean the same cell: one colour stays, the same in every game.
    if (rack[To].state != Slot::empty) {
        // Say colour 1 is falling here and a peer's 0 arrives: the minimum is 0, and the disc
        // under way becomes 0 too. Whichever of them lands last, the cell ends as 0, also in the
        // peer's game, where they came in the other order.
        Type = std::min(Type, rack[To].type);
        for (Falling& other : falling)
            if (other.to == To) other.type = Type;
    }
    falling.push_back({To, Type, Disc(Type, depth.in_Rack)});
    // It starts at the height where it was let go, but in the middle of the column.
    falling.back().disc.obj.at({Rack::Place(To).x, From_Y});
    rack[To] = {Slot::falling, Type};
}

void Self::Land(const Falling& one) {
    // Only the object goes here. _Update is still looping over `falling`, so the entry itself is
    // erased after that loop, known by its dead object.
    one.disc.obj.destroy();
    mag->sound->Connect_Four__Piece__Slot();
    // A reset has emptied its cell meanwhile, or is about to.
    if (clearing > 0 || rack[one.to].state == Slot::empty) return;
    rack[one.to] = {Slot::piece, one.type};
    Refresh(one.to);
    const std::vector<Spot> lines = rack.Lines(one.to);
    if (lines.empty()) return;
    // Lit only after the Refresh above, which puts the flash of the landed cell out.
    for (const Spot at : lines) cells[at.x][at.y].flash.alpha(1);
    mag->sound->Connect_Four__Flash();
    mag->explore->Reach(_Explore._id.tile.shop.table_Game.connect_Four.play);
}

void Self::_Update() {
    Clear__Update();
    discs._Update();
    for (int i = 0; i < Rack::columns; ++i)
        lights[i].active(std::ranges::any_of(discs.things, [i](const Thing& disc) {
            // A disc can be over two columns at once. The left one wins: over 2 and 3, only the
            // light of 2 is on.
            const bool left_One = i > 0 && Rack::Term__Over(i - 1, disc.grip.at);
            return disc.grip.Term__Own() && Rack::Term__Over(i, disc.grip.at) && !left_One;
        }));
    each_cell([&](Spot at) {
        const Sprite flash = cells[at.x][at.y].flash;
        // A full flash fades out in half a second, whatever the frame rate.
        flash.alpha(std::max(flash.alpha() - frame_time() / flash_Time, 0.f));
    });
    for (const Falling& one : falling) {
        one.disc.obj.at(one.disc.obj.at() - Vec2{0, discs.fall_Speed * frame_time()});
        if (one.disc.obj.at().y <= Rack::Place(one.to).y) Land(one);
    }
    std::erase_if(falling, [](const Falling& one) { return !one.disc.obj; });
}

// ---- the reset

void Self::Reset() {
    if (Try_Clear()) tell(rack_Reset);
    tell(rack_Reset);
}

bool Self::Try_Clear() {
    bool any = false;
    // Only landed pieces count. With nothing but falling discs there is nothing to clear.
    each_cell([&](Spot at) { any |= rack[at].state == Slot::piece; });
    if (!any) {
        mag->sound->Tap();
        return false;
    }
    clearing = clear_Time;
    mag->sound->Connect_Four__Reset();
    return true;
}

void Self::Clear__Update() {
    if (clearing <= 0) return;
    clearing -= frame_time();
    // The pieces fade while the rack still holds them: with 0.25 seconds left they are at half
    // strength.
    if (clearing > 0) return each_cell([&](Spot at) { cells[at.x][at.y].disc.alpha(clearing / clear_Time); });
    // This also frees the cells reserved for discs still in the air, which Land then finds empty
    // and leaves so.
    rack = {};
    // Hides the discs and sets them back to full strength for the next round.
    each_cell([&](Spot at) { Refresh(at); });
}

// ---- the room

void Self::Answer(Peer asker) {
    if (!Term__Playing()) return;
    Rack_Data::Value data{};
    each_cell([&](Spot at) {
        // A falling disc is sent as taken too, and the asker shows it as a piece at once, since
        // the fall itself is not handed over.
        if (rack[at].state != Slot::empty) data[at.x][at.y] = {1, rack[at].type};
    });
    hand_over(ready_Send, asker, data);
}

void Connect_Four__Messages() {
    hear<Self>(ready_Send, [](Self& game, const Rack_Data::Value& data) {
        each_cell([&](Spot at) {
            const auto [taken, type] = data[at.x][at.y];
            game.rack[at] = {taken ? Slot::piece : Slot::empty, type};
            game.Refresh(at);
        });
    });
    hear<Self>(piece_Pick, [](Self& game, Peer from, int type, Vec2 at) { game.discs.Receive__Pick(from, type, at); });
    hear<Self>(piece_Keep, [](Self& game, Peer from, int type, Vec2 at) { game.discs.Receive__Keep(from, type, at); });
    hear<Self>(fall_Drop, [](Self& game, Peer from) {
        if (Thing* disc = game.discs.Held_By(from)) Loose_Things::Drop(*disc);
    });
    hear<Self>(fall_Slot, [](Self& game, Peer from, int type, Vec2 at, int i, int j) {
        // The fall below happens even if no disc is known in that peer's hand, so that the rack
        // stays the same as theirs.
        if (Thing* disc = game.discs.Held_By(from)) Loose_Things::Remove(*disc);
        game.Fall(type, at.y, {i, j});
    });
    hear<Self>(rack_Reset, &Self::Try_Clear);
}

// The columns from below, a letter for each disc.
std::string Self::Report() const {
    std::string text = waiting ? "ready" : clearing > 0 ? "reset" : "stay";
    int flashes = 0;
    each_cell([&](Spot at) {
        if (at.y == 0) text += ' ';
        // A falling disc still counts as a dot. A column with colour 0 at the bottom and 1 above
        // it begins with "ab".
        text += rack[at].state == Slot::piece ? "ab"[rack[at].type] : '.';
        flashes += cells[at.x][at.y].flash.alpha() > 0;
    });
    text += " loose " + std::to_string(discs.things.size()) + " flashing " + std::to_string(flashes);
    return text + (reset.Term__Armed() ? " armed" : "");
}
