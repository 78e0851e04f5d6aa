/*
 * Builds the three struck instruments from tables of places, sizes, sounds and colours. Each
 * builder makes an Instrument_Drums, picks its colours by the tile the player uses, and adds
 * pieces whose movement drums.cpp then runs. A pad with its collider stays still, while the
 * drawing below it is what moves. The order in which pieces are added matters: tuned ones go
 * first, and the index of a pad or the result of piece_at must lead to the right piece.
 */
#include "ui/instruments/drums.h"
#include "audio/sound.h"
#include "blocks/japanese/instruments.h"
#include "engine/camera.h"
#include "player/tiles/instrument.h"
#include "ui/kit/effect.h"
#include "world/grid/manager.h"

namespace {

using P = struct _Palette;
using Player = Player__State__Special__Tile__Instrument;
using Piece = Instrument_Drums::Piece;
using Drum_Sound = int Sound_Ids::Drums_::*;

constexpr auto& se = _Sound::_id.se;
constexpr int depth = Instrument_Body::depth;

// clang-format off
// From light to dark, in the order of the tiles.
constexpr Color shells[][3] = {
    {P::_red._2,      P::_red._3,      P::_red._4},
    {P::_orange.a._2, P::_orange.a._3, P::_orange.a._4},
    {P::_yellow._3,   P::_orange.b._3, P::_orange.b._4},
    {P::_green.b._3,  P::_green.b._4,  P::_green.b._5},
    {P::_blue.b._2,   P::_blue.b._3,   P::_blue.b._4},
    {P::_purple.b._2, P::_purple.b._3, P::_purple.b._4},
    {P::_pink.a._1,   P::_pink.a._2,   P::_pink.a._3},
    {P::_grey._85,    P::_grey._90,    P::_grey._95},
};
// The name completes that of the drawing, and the size is that of the collider, not of the
// picture. All of these stay tuned, so they must be added before the cymbals.
constexpr struct {
    const char* name;
    Drum_Sound sound;
    Vec2 at, size;
    // Added to the common depth: the snare, with 6, is drawn at depth + 6.
    int front;
    int shell;  // in the kit of many colours
} drums[] = {
    {"Tom_Snare",  &Sound_Ids::Drums_::snare,      {-36, 20},    {32, 24}, 6, 0},
    {"Bass",       &Sound_Ids::Drums_::kick,       {0, 19},      {38, 36}, 4, 7},
    {"Tom_Small",  &Sound_Ids::Drums_::tom_Small,  {-14, 44.5f}, {26, 21}, 5, 4},
    {"Tom_Medium", &Sound_Ids::Drums_::tom_Medium, {14, 44.5f},  {28, 23}, 5, 2},
    {"Tom_Floor",  &Sound_Ids::Drums_::tom_Floor,  {38, 20},     {34, 34}, 6, 3},
};
constexpr struct {
    const char* name;
    Drum_Sound sound;
    Vec2 at, size;
    // The first angle of the swing. Its sign is opposite on the two sides of the kit, so the left
    // cymbals first tip the other way from the right one.
    float angle;
} cymbals[] = {
    {"Hi_Hats",      &Sound_Ids::Drums_::hi_Hats, {-53, 37}, {24, 14}, -15},
    {"Cymbal_Crash", &Sound_Ids::Drums_::crash,   {-43, 52}, {32, 16}, -15},
    {"Cymbal_Ride",  &Sound_Ids::Drums_::ride,    {47, 48},  {36, 20}, 15},
};

// By Taiko::Side: light and dark. By Taiko::Surface: the hide, light and dark; its ring; what is in its middle.
constexpr Color taiko_Sides[][2] = {
    {P::_red._2_5, P::_red._4}, {P::_brown.b._2, P::_brown.b._4}, {P::_grey._80, P::_grey._90}, {P::_grey._85, P::_grey._95},
};
constexpr Color taiko_Surfaces[][4] = {
    {P::_orange.b._1, P::_orange.b._1_75, P::_orange.a._3, P::_orange.b._2},
    {P::white,        P::_grey._15,       P::_grey._85,    P::_grey._15},
    {P::white,        P::_grey._15,       P::_grey._85,    P::_grey._85},
    {P::_red._2_5,    P::_red._3_5,       P::_red._3_5,    P::_red._5_5},
};

// From light to dark; of a base, first its trimming.
constexpr Color brass[] = {P::_yellow._3, P::_orange.b._2_5, P::_orange.b._4};
constexpr Color gold[] = {P::_yellow._0_5, P::_yellow._3, P::_orange.b._3};
constexpr Color rose[] = {P::_pink.a._0_5, P::_pink.a._1_25, P::_pink.a._2_25};
constexpr Color base_Red[] = {P::_yellow._3, P::_orange.b._3, P::_red._3, P::_red._4};
constexpr Color base_Black[] = {P::_yellow._3, P::_orange.b._3, P::_grey._85, P::_grey._90};
constexpr Color base_Red_Light[] = {P::_yellow._1, P::_orange.b._3, P::_red._3, P::_red._4};
constexpr Color base_Pink[] = {P::white, P::_grey._30, P::_pink.a._1, P::_pink.a._2};
// Block and bell take as many colours as their drawings have layers, four and three here. The
// spans point into the arrays above, which therefore have to outlive every use of the table.
constexpr struct { Color block[4]; std::span<const Color> base, bell; } temple_Blocks[] = {
    {{P::_brown.b._1,  P::_brown.b._1_5, P::_brown.b._2,    P::_brown.b._3},    base_Red,       brass},
    {{P::_brown.b._2,  P::_brown.b._2_5, P::_brown.b._3,    P::_brown.b._4},    base_Red,       brass},
    {{P::_brown.b._3,  P::_brown.b._3_5, P::_brown.b._4,    P::_brown.b._5},    base_Red,       brass},
    {{P::_grey._80,    P::_grey._85,     P::_grey._90,      P::_grey._95},      base_Red,       brass},
    {{P::_red._2,      P::_red._2_25,    P::_red._2_5,      P::_red._3_5},      base_Black,     brass},
    {{P::_yellow._1,   P::_yellow._3,    P::_orange.b._2_5, P::_orange.b._3_5}, base_Red_Light, gold},
    {{P::_pink.a._0_5, P::_pink.a._1,    P::_pink.a._1_5,   P::_pink.a._2_5},   base_Pink,      rose},
};
// clang-format on

Obj pad_at(Obj Parent, Vec2 At, Vec2 Size, Vec2 Center = {}) {
    // The origin is where the drawing rests and, for a hanging piece, the point it turns about.
    // Center shifts only the collider away from it.
    const Obj pad = object(Parent, {.x = At.x, .y = At.y});
    collider(pad, Size, Center);
    return pad;
}

}  // namespace

Instrument_Body& Drum_Kit__Build(Obj Parent) {
    auto& kit = make<Instrument_Drums>(Parent);
    constexpr auto& tiles = _Tile::id.stage.drum_Kit;
    const int tile = Player__State__Special::Tile_Id();
    // A tile that isn't a drum kit's gets the wooden look too. That also keeps place_in, further
    // down, from being asked about a tile that isn't in the list.
    const bool wood = !in(tiles, tile) || tile == tiles.forest;
    const std::string stem = "UI_Gameplay_Drum_Kit_";
    // One member pointer picks the same drum from both sets of sounds, the player's own and the
    // one for the room.
    const auto piece = [](Obj moving, Drum_Sound sound) {
        return Piece{moving, se._drum_Kit.self.*sound, se._drum_Kit.other.*sound, Player::Drum_Kit__Hit,
                     UI__Effect::_ring.drum_Kit};
    };
    sprite(kit.obj, stem + (wood ? "Stands_Wood" : "Stands"), {.depth = depth, .pivot = Pivot::bottom});
    for (const auto& drum : drums) {
        const Obj pad = pad_at(kit.obj, drum.at, drum.size);
        const std::string name = stem + drum.name + "_Front";
        const Look how{.depth = depth + drum.front};
        Piece made = piece(
            wood ? sprite(pad, name + "_Wood", how).obj
                 : tinted_drawing(pad, name, how, shells[tile == tiles.color ? drum.shell : place_in(tiles, tile)]),
            drum.sound);
        // The other drums drop by 1 unit when struck; this one rises by 1.
        if (drum.sound == &Sound_Ids::Drums_::kick) made.amount = 1;
        kit.Add(pad, made);
    }
    for (const auto& cymbal : cymbals) {
        const Obj pad = pad_at(kit.obj, cymbal.at, cymbal.size);
        Piece made = piece(sprite(pad, stem + cymbal.name, {.depth = depth + 8}).obj, cymbal.sound);
        made.motion = Piece::swing;
        made.amount = cymbal.angle;
        // As long as the swing's curves in drums.cpp, which come to rest at 1.5. A shorter time
        // would cut the movement off with a jump.
        made.time = 1.5f;
        // Stays playable during a melody, and is left out when Demo__Down picks a piece.
        made.tuned = false;
        kit.Add(pad, made);
    }
    return kit;
}

// Only the top of it rises over the edge of the screen.
Instrument_Body& Taiko__Build(Obj Parent) {
    static constexpr float dong = 50, ka = 74;
    auto& taiko = make<Instrument_Drums>(Parent);
    const int tile = Player__State__Special::Tile_Id();
    // Any other tile is shown as the first taiko.
    const auto [side, surface] = Taiko::Of(in(Taiko::id, tile) ? tile : first_of(Taiko::id));
    // The collider is 148 wide and 74 high and stands on the pad's origin, so it encloses the
    // upper half of a circle with radius ka. Its corners lie outside that circle, and piece_at
    // turns them down. Both pieces move the one face.
    const Obj pad = pad_at(taiko.obj, {0, -16}, {2 * ka, ka}, {0, ka / 2}), face = object(pad);
    const Look how{.depth = depth, .pivot = Pivot::bottom};
    tinted_drawing(face, "UI_Gameplay_Taiko_Side", how, taiko_Sides[static_cast<int>(side)]);
    // This comparison relies on the order of Taiko::Surface: what comes before soul shares one
    // drawing.
    tinted_drawing(face, surface < Taiko::Surface::soul ? "UI_Gameplay_Taiko_Surface" : "UI_Gameplay_Taiko_Soul", how,
                   taiko_Surfaces[static_cast<int>(surface)]);
    constexpr auto& rings = UI__Effect::_ring.taiko;
    taiko.Add(pad, {face, se._taiko.dong, se._taiko.dong, Player::Taiko__Dong, rings.dong, Piece::dip, -3, 0.05f});
    // No pad of its own: it is reached through the first one, when piece_at returns 1.
    taiko.Add({}, {face, se._taiko.ka, se._taiko.ka, Player::Taiko__Ka, rings.ka, Piece::dip, -1, 0.05f});
    taiko.pieces.back().tuned = false;
    taiko.piece_at = [](Vec2 Off) {
        // Measured from the pad's origin, the middle of the drum. An offset of (30, 30) is about
        // 42 away and gives 0, (50, 40) is about 64 away and gives 1, and (70, 70) is about 99
        // away and gives -1.
        const float far = std::hypot(Off.x, Off.y);
        return far <= dong ? 0 : far <= ka ? 1 : -1;
    };
    return taiko;
}

Instrument_Body& Temple_Block__Build(Obj Parent) {
    auto& made = make<Instrument_Drums>(Parent);
    // The colours come from the block that stands beside the player, in the direction he faces.
    const int tile =
        mag->tile->Origin_Id(Player__State__Special::Beside(mag->player->phy.direction), _Tile::depth.front);
    // Both facings list their tiles in the same order of colours, so either index fits the table.
    // Anything else takes the first row.
    const auto& colors = temple_Blocks[in(Temple_Block::right, tile)  ? place_in(Temple_Block::right, tile)
                                       : in(Temple_Block::left, tile) ? place_in(Temple_Block::left, tile)
                                                                      : 0];
    const auto piece = [](Obj moving, int sound) {
        return Piece{moving, sound, sound, Player::Temple_Block__Hit__1, UI__Effect::_ring.temple_Block};
    };
    tinted_drawing(made.obj, "UI_Gameplay_Temple_Block_Base", {.depth = depth, .pivot = Pivot::bottom}, colors.base);

    const Obj block = pad_at(made.obj, {24, 33}, {66, 46});
    made.Add(block, piece(tinted_drawing(block, "UI_Gameplay_Temple_Block_Block", {.depth = depth + 1}, colors.block),
                          se.temple_Block_));

    // The pad's origin is the point the bell hangs from, and the collider's middle lies 19 below
    // it. With its pivot at the top, the bell turns about that point.
    const Obj hook = pad_at(made.obj, {-38, 49}, {40, 50}, {0, -19});
    const Look hanging{.depth = depth + 2, .pivot = Pivot::top};
    Piece bell = piece(tinted_drawing(hook, "UI_Gameplay_Temple_Block_Bell", hanging, colors.bell), se.temple_Bell);
    // A child of the bell, so its own angle adds to the bell's.
    bell.lower = tinted_drawing(bell.moving, "UI_Gameplay_Temple_Block_Bell_Bottom",
                                {.y = -22, .depth = depth + 1, .pivot = Pivot::top}, colors.bell);
    bell.motion = Piece::bell;
    // Four throws of 0.1 and then a sway of 1, as Bell__Show divides it. The pose at rest is read
    // from this time as well, so the two must be changed together.
    bell.time = 1.4f;
    bell.tuned = false;
    made.Add(hook, bell);
    return made;
}
