/*
 * Keeps a pool of paper scraps and lets them fall from the top edge. Once Start has set a parent,
 * _Update adds a scrap each time its timer runs out, then moves those in the air by one frame.
 * Whether a scrap's root is active is the only mark of its being in use: Move hides it once it is
 * off the screen, and Add takes a hidden one before it makes another.
 */
#include "ui/games/confetti.h"

#include "core/my_behaviour.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "engine/frame.h"
#include "engine/random.h"

using P = struct _Palette;

static constexpr float interval = 0.075f, band_Share = 0.075f;
// The outer two come three times each and the middle one once, so scraps are thinner in the
// middle.
static constexpr float bands[] = {-1.5f, -0.5f, 0.5f, -1.5f, 0.5f, -1.5f, 0.5f};  // their left edges, in their widths

const Color Confetti::colors[7][2] = {
    {P::red, P::_red._5},           {P::_orange.b._3, P::_orange.b._5},
    {P::_yellow._3, P::_yellow._5}, {P::_green.a._3, P::_green.a._5},
    {P::_blue.a._3, P::_blue.a._5}, {P::_purple.b._2, P::_purple.b._3},
    {P::_pink.a._1, P::_pink.a._3},
};

void Confetti::Start(Obj Parent) {
    parent = Parent;
    step = random_int(0, std::size(bands));
}

int Confetti::Count() const { return std::ranges::count_if(pieces, &Piece::Term__Falling); }

void Confetti::_Update() {
    if (parent && Timers::Term_Timer(timer, interval, true)) Add();
    for (Piece& piece : pieces)
        if (piece.Term__Falling()) Move(piece, frame_time());
}

void Confetti::Add() {
    auto piece = std::ranges::find_if_not(pieces, &Piece::Term__Falling);
    if (piece == pieces.end()) {
        const Obj root = object(parent);
        // The vector may move when it grows, so `piece` has to be taken anew from insert.
        piece = pieces.insert(piece, {root, sprite(root, "UI_Gameplay_Easter_Egg_Piece")});
    }
    const auto spin = [] { return random_float(45, 180) * (random_int(0, 2) ? 1 : -1); };
    // The upper bound is excluded: 5 to 7 as a rule, and up to 10 for about one in four.
    const int size = random_int(5, random_int(0, 4) == 0 ? 11 : 8), drift = random_int(5, 30);
    // The fall is at least 5, never 0, so that each scrap leaves the screen in the end and can be
    // used again.
    piece->speed = {random_float(-drift, drift), static_cast<float>(random_int(-50, -5))};
    piece->margin = size * 1.5f;
    piece->root_Spin = spin();
    piece->paper_Spin = spin();
    piece->widest = random_float(0.7f, 1);
    piece->flip_Speed = random_float(1, 3);
    piece->flip = random_int(0, 2) * piece->widest;
    piece->color = random_int(0, std::size(colors));
    piece->side = random_int(0, 2);

    step = (step + 1) % std::size(bands);
    const float x = (bands[step] + random_float(0, 1)) * band_Share * _Screen.width;
    piece->root.at({x, _Screen._anchor.height_Half + piece->margin});
    piece->root.angle(random_float(0, 360));
    piece->root.active(true);
    piece->paper.obj.angle(random_float(0, 360));
    piece->paper.size(size, size);
    piece->paper.depth(random_int(0, 5) ? random_int(1, 100) : random_int(130, 180));
}

void Confetti::Move(Piece& piece, float Seconds) {
    const Vec2 at = piece.root.at() + piece.speed * Seconds;
    piece.root.at(at);
    piece.root.active(at.y > -_Screen._anchor.height_Half - piece.margin &&
                      std::abs(at.x) <= _Screen._anchor.width_Half + piece.margin);
    piece.root.angle(piece.root.angle() + piece.root_Spin * Seconds);
    piece.paper.obj.angle(piece.paper.obj.angle() + piece.paper_Spin * Seconds);
    if (Timers::Term_Timer(piece.flip, 2 * piece.widest, piece.flip_Speed * Seconds, true)) piece.side = !piece.side;
    // With a widest of 0.8, a flip of 0.4 gives 0.4, 0.8 gives 0.8 and 1.2 gives 0.4 again. Near 0
    // and 1.6 the scrap is seen edge-on, which hides the change of side.
    piece.root.scale({1, piece.widest - std::abs(piece.flip - piece.widest)});
    piece.paper.color(colors[piece.color][piece.side]);
}
