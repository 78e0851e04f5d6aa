/*
 * Turns a tap or a melody's note into a struck piece that moves, poses the player and spreads a
 * ring. Both ways meet in Strike, which sets the piece's timer to 0; _Update then counts it up to
 * the piece's time and puts it back to -1, which stands for rest. At each step Show works out the
 * position or angle from that timer.
 */
#include "ui/instruments/drums.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen.h"
#include "engine/curve.h"
#include "input/input_manager.h"
#include "player/manager.h"
#include "progress/explore_manager.h"
#include "ui/instruments/kinds.h"
#include "ui/kit/effect.h"
#include "ui/kit/ripple.h"
#include "ui/melodies/play.h"

using Self = Instrument_Drums;

namespace {

Vec2 place_of(Obj one) { return one.in(camera(Layer::ui).obj); }

// A bell is thrown to and fro four times; then what hangs from it sways out.
void Bell__Show(const Self::Piece& piece) {
    static const Curve sway{{0, 15}, {2 / 3.f, -15}, {1, 0}};
    constexpr float swing = 0.1f, swings = 4 * swing;
    // At rest the end of the movement is shown: with a time of 1.4, way is 0 and the sway is read
    // at 1.4 - 0.4 = 1, where it is 0.
    const float time = piece.timer < 0 ? piece.time : piece.timer;
    const float way = time >= swings ? 0 : static_cast<int>(time / swing) % 2 ? 1 : -1;
    piece.moving.angle(5 * way);
    // The fourth throw leaves it at -15 and the sway begins at 15, so the to and fro goes on
    // without a break.
    piece.lower.angle(way ? -15 * way : sway.at(time - swings));
}

void Show(const Self::Piece& piece) {
    static const Curve angle{{0, 1}, {0.5f, -2 / 3.f}, {1, 1 / 3.f}, {1.5f, 0}};
    static const Curve height{{0, 1.2f}, {0.5f, 0.85f}, {1, 1.1f}, {1.5f, 1}};
    const bool still = piece.timer < 0;
    switch (piece.motion) {
        case Self::Piece::dip: return piece.moving.at({0, still ? 0 : piece.amount});
        case Self::Piece::bell: return Bell__Show(piece);
        case Self::Piece::swing:
            piece.moving.angle(still ? 0 : piece.amount * angle.at(piece.timer));
            piece.moving.scale({1, still ? 1 : height.at(piece.timer)});
    }
}

}  // namespace

void Self::Add(Obj Pad, const Piece& piece) {
    // Without piece_at, a pad's index is also its piece's, so both lists must then grow together.
    if (Pad) UI__Gameplay__Instrument::pads.push_back(Pad);
    pieces.push_back(piece);
}

void Self::Strike(Piece& piece, Vec2 At) {
    // Pieces may share what moves, as the two of the taiko do. An older timer left running would
    // let _Update show two movements on one object.
    for (Piece& other : pieces)
        if (other.moving == piece.moving) other.timer = -1;
    piece.timer = 0;
    Show(piece);
    piece.pose();
    live<UI__Effect>->_Set(UI__Effect::_id.ring, At, piece.ring);
}

bool Self::Input__Began(int Pad) {
    const Vec2 at = mag->input->Tap__Finger().ui;
    const int index = piece_at ? piece_at(at - place_of(UI__Gameplay__Instrument::pads[Pad])) : Pad;
    if (index < 0) return false;
    Piece& piece = pieces[index];
    // The tap still counts as taken, though nothing sounds.
    if (piece.tuned && UI__Gameplay__Melody::Term__Play()) return true;
    Strike(piece, at);
    mag->sound->Play(piece.self);
    Surroundings::Send(piece.other, mag->player->phy.position.world, Sound__Manager::display_Offset);
    live<UI__Input__Effect__Prefab>->Disable();
    mag->explore->Reach(Instrument_Kind::Open().goal_Play);
    return true;
}

// Any of the tuned pieces, which come first.
void Self::Demo__Down(Note) {
    Piece& piece = pieces[random_int(0, std::ranges::count(pieces, true, &Piece::tuned))];
    Strike(piece, place_of(piece.moving));
}

void Self::_Update() {
    for (Piece& piece : pieces) {
        if (piece.timer < 0) continue;
        piece.timer += frame_time();
        // Reset before Show, so that the last call puts the piece back to rest.
        if (piece.timer >= piece.time) piece.timer = -1;
        Show(piece);
    }
}
