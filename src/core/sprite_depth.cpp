/*
 * Builds the whole table of draw depths at compile time by walking the sprites from back to front
 * and giving each the next number. Filled starts from an empty table, and Gameplay and Menu pass
 * its members to a Count, which remembers nothing but the next number. The order of the calls is
 * therefore the drawing order, and moving one shifts what comes after it. The world runs on a
 * single Count, while the menu pages, the message, the tutorial and the note each have their own.
 */
#include "core/sprite_depth.h"

namespace {

using Sprites = struct _Sprite;
using Images = Sprites::Player_Images;

// Hands out numbers: to an int, to each of a row, and to the members of a record as they stand.
struct Count {
    int next = 0;
    constexpr void one(int& depth) { depth = next++; }
    template <std::size_t N>
    constexpr void one(std::array<int, N>& row) {
        for (int& depth : row) depth = next++;
    }
    // Taken for what is neither an int nor a row of ints. The record is overwritten whole, so it
    // may hold nothing but ints, gets its numbers in order of declaration and loses any default
    // values.
    template <class Record>
    constexpr void one(Record& record) {
        std::array<int, count_of<Record>> row;
        one(row);
        record = std::bit_cast<Record>(row);
    }
    // A fold over the comma runs from left to right, so the order of the arguments is the order of
    // the depths.
    constexpr void operator()(auto&... depths) { (one(depths), ...); }
    // Interleaves two rows, so that each upper part lies just in front of its own lower one: from
    // 40, rows of four get 40, 42, 44, 46 and 41, 43, 45, 47. The upper row must be at least as
    // long as the lower.
    constexpr void turns(auto& lower, auto& upper) {
        for (std::size_t i = 0; i < lower.size(); ++i) (*this)(lower[i], upper[i]);
    }
    // Numbers just as many sprites as the layer has: for layer 3 that is row[0], and row[1] to
    // row[3] keep their 0.
    constexpr void tiles(Sprites::Tile_Row& row, int layer) {
        for (int i = 0; i < Tile_Number::numbers[layer]; ++i) one(row[i]);
    }
};

constexpr void Player__Tile_(Count& I, Images& R) {
    I(R.foot_Tile_Backs, R.leg_Tiles, R.foot_Tile_Fronts, R.arm_Tiles, R.handheld_Tiles);
}

// A member of Images passed neither here nor in Player__Tile_ keeps depth 0. Faces are passed
// member by member because parts of the eyes and head come in between.
constexpr void Player__Standard_(Count& I, Images& R) {
    I(R.handheld_Back_Backs, R.plus_Back, R.hat_Trilinear_Back, R.objects_Backs, R.body_Back_Back,
      R.handheld_Back_Middles, R.hair_Back_Backs, R.arm_Back_Backs, R.handheld_Back_Fronts, R.foot_Back_Backs,
      R.leg_Backs, R.foot_Back_Fronts);
    I.turns(R.hat_Lower_Back_Backs, R.hat_Upper_Back_Backs);
    I(R.neck, R.plus_Body, R.head_Backs, R.face_Back_Back.mouth, R.face_Back_Back.nose, R.head_Part_Back_Back_Backs,
      R.head_Part_Back_Back_Fronts, R.eyes_Part_Back_Back_Backs, R.face_Back_Back.eyes_Plus,
      R.face_Back_Back.eye_Socket, R.face_Back_Back.eyeball, R.face_Back_Back.beard, R.eyes_Part_Back_Back_Fronts,
      R.face_Plus_Lower_Back_Back, R.face_Plus_Upper_Back_Back, R.hair_Backs);
    I.turns(R.hat_Lower_Back_Fronts, R.hat_Upper_Back_Fronts);
    I(R.head_Part_Back_Front_Backs, R.head_Part_Back_Front_Fronts, R.face_Back_Front.mouth, R.face_Back_Front.nose,
      R.eyes_Part_Back_Front_Backs, R.face_Back_Front.eyes_Plus, R.face_Back_Front.eye_Socket,
      R.face_Back_Front.eyeball, R.face_Back_Front.beard, R.eyes_Part_Back_Front_Fronts, R.face_Plus_Lower_Back_Front,
      R.face_Plus_Upper_Back_Front, R.brow_Back, R.arm_Back_Fronts, R.body_Back_Middle_Back);
    I.turns(R.body_Upper_Backs[1], R.body_Upper_Backs[0]);
    I(R.body_Lower_Backs, R.foot_Middle_Backs, R.leg_Middles[0], R.body_Lower_Middle_Backs, R.leg_Middles[1],
      R.body_Lower_Middle_Fronts, R.body_Back_Middle_Front, R.foot_Middle_Fronts, R.objects_Middle_Backs,
      R.body_Back_Front_Back, R.body_Lower_Fronts);
    I.turns(R.body_Upper_Fronts[1], R.body_Upper_Fronts[0]);
    I(R.handheld_Middle_Backs, R.arm_Middles, R.handheld_Middle_Middles, R.foot_Front_Backs, R.leg_Fronts,
      R.foot_Front_Fronts, R.body_Back_Front_Front, R.head_Fronts, R.face_Middle_1.mouth, R.face_Middle_1.nose,
      R.eyes_Part_Middle_Backs, R.face_Middle_1.eyes_Plus, R.face_Middle_1.eye_Socket, R.face_Middle_1.eyeball,
      R.head_Part_Middle_Back_Backs, R.head_Part_Middle_Back_Fronts, R.eyes_Part_Middle_Fronts);
    // The first eight middle hairs lie behind the middle hats, the last two in front of them.
    for (std::size_t i = 0; i < 8; ++i) I(R.hair_Middles[i]);
    I.turns(R.hat_Lower_Middles, R.hat_Upper_Middles);
    I(R.hair_Middles[8], R.hair_Middles[9], R.head_Part_Middle_Front_Backs, R.head_Part_Middle_Front_Fronts,
      R.handheld_Middle_Fronts, R.objects_Middle_Fronts, R.arm_Front_Backs, R.face_Middle_2.beard);
    I.turns(R.hat_Lower_Fronts, R.hat_Upper_Fronts);
    I(R.face_Plus_Lower_Front_Back, R.face_Plus_Upper_Front_Back, R.hair_Fronts, R.face_Front.mouth, R.face_Front.nose,
      R.eyes_Part_Front_Backs, R.face_Front.eyes_Plus, R.face_Front.eye_Socket, R.face_Front.eyeball,
      R.face_Front.beard, R.head_Part_Front_Back_Backs, R.head_Part_Front_Back_Fronts, R.head_Part_Front_Front_Backs,
      R.head_Part_Front_Front_Fronts, R.eyes_Part_Front_Fronts, R.face_Plus_Lower_Front_Front,
      R.face_Plus_Upper_Front_Front, R.brow_Front, R.handheld_Front_Backs, R.arm_Front_Fronts, R.hat_Trilinear_Front,
      R.handheld_Front_Fronts, R.plus_Front, R.objects_Fronts, R.arm_Objects);
}

// The player, who is 0, comes last and so stands in front of all guests.
constexpr void Player__Tile(Count& I, Sprites::Player_Image_& P) {
    // The test reads i before lowering it, so the body sees 21 down to 0 and the unsigned index
    // ends the loop correctly.
    for (std::size_t i = P.images.size(); i--;) Player__Tile_(I, P.images[i]);
}
constexpr void Player__Standard(Count& I, Sprites::Player_Image_& P) {
    I(P.handheld_Backs);
    for (std::size_t i = P.images.size(); i--;) Player__Standard_(I, P.images[i]);
    I(P.handheld_Fronts);
}

constexpr void Gameplay(Sprites::_Depth& D) {
    Count I;
    auto& player = D.player;
    I(D.bg, D.weather_Back, D.soil, D.weather_Middle);
    I.tiles(D.tiles[0], 0);
    I.tiles(D.tiles__Middle__Back, 1);
    I.tiles(D.tiles[1], 1);
    I.tiles(D.tiles__Front__Back, 2);
    // The count stands at 36 here. Each character takes 22 numbers, so images[21] gets 36 to 57
    // and images[0] gets 498 to 519. All three groups must be numbered before tiles[2] for these
    // parts to stay behind it.
    Player__Tile(I, player.front.back);
    Player__Tile(I, player.front.front);
    Player__Tile(I, player.standard);
    Player__Standard(I, player.front.back);
    I.tiles(D.tiles[2], 2);
    I.tiles(D.tiles__Front__Front, 2);
    I.tiles(D.tiles__Transparent, 2);
    Player__Standard(I, player.front.front);
    I(D.tile_String, D.tile_Effect_Back, D.toggle_Mode);
    // Layer 4 goes first, so the sprite of layer 3 lies in front of it; Menu numbers the two the
    // other way round.
    I.tiles(D.tiles[4], 4);
    I.tiles(D.tiles[3], 3);
    I(D.grid, D.effect_Back, D.objects_Plus);
    for (auto& row : D.objects_Back) I(row);
    Player__Standard(I, player.standard);
    I(D.tile_Effect_Front);
    for (auto& row : D.objects_Front) I(row);
    I(D.earth_Crust, D.cloud, D.weather_Front, D.player_Name, D.effect_Front, D.view_Mask, D.guide);
}

constexpr void Menu(Sprites::_Depth& D) {
    // Both pages begin at 0, so each needs its own count. Their members are passed singly, which
    // leaves start and the other defaults as declared.
    Count tile, dressing;
    auto& menu = D.menu;
    tile(menu.tile.border, menu.tile.bg);
    for (int i = 0; i < Tile_Number::layers; ++i) tile.tiles(menu.tile.tiles[i], i);
    tile(menu.tile.tile_String, menu.tile.mark, menu.tile.cursor);
    dressing(menu.dressing.slot.border, menu.dressing.slot.bg);
    Player__Standard_(dressing, menu.player_Images);
}

constexpr struct _Sprite Filled() {
    // The empty braces set members without a default to 0 and keep the others, such as start at
    // 10.
    struct _Sprite made {};
    auto& D = made.depth;
    Gameplay(D);
    Menu(D);
    Count{500}(D.message);
    Count{600}(D.tutorial.text.bg, D.tutorial.text.texts);
    Count{700}(D.note);
    return made;
}

}  // namespace

// With constinit the build fails if the table can't be computed at compile time, so other static
// objects can read it during their own start-up.
constinit const struct _Sprite _Sprite = Filled();
