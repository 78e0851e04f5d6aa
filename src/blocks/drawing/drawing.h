#pragma once
#include <algorithm>
#include <initializer_list>
#include <span>

#include "blocks/drawing/name.h"
#include "core/palette.h"
#include "render/view/tile_prefab.h"
#include "world/tiles/tile.h"

// One tile being drawn, and the tools of those who draw it. A painter looks around (Check__…), says how many sprites it
// needs and what they are called (Sprite__Setup), adds words to the names (_Strings_Add, Directions_…), chooses the
// step of an animation (_Sprites_Refresh) and colours them. All is fresh for each tile, and shown when the painter is
// done. As an icon in a menu a tile has no neighbours, no state and the first step of each animation, so most painters
// draw icons too.
struct Block__Drawing {
    static constexpr int sprites_Max = Tile__Prefab::numbers[0];  // of one tile

    struct Piece {  // a sprite of it
        Name name;
        int step = 0;
        Vec2 at, scale{1, 1};
        float angle = 0;
        int width = 0, height = 0;  // in units
        Color color;
    };
    struct _Temp : Around {
        int id = 0, x = 0, y = 0, d = 0;
        bool icon = false;
        int number = 0;  // of the sprites in use
        int place = 0;   // in the group that its row speaks of (blocks/paint.h)
        Piece sprites[sprites_Max];
        std::span<const int> depths;  // none: those they have
        Label label;                  // if it is a text
    } t;

    const struct _Tile::Tiles& tile() const { return _Tile.tiles[t.id]; }

    // The world around it. Steps of its own size, to the right and up; or single cells. Nothing there: -1.
    int Id_(int Right, int Up) const { return Cell(Right * tile().size.width, Up * tile().size.height, t.d); }
    int Cell(int Right, int Up, int D) const;  // the tile whose origin lies there
    int Cell(int Right, int Up) const { return Cell(Right, Up, t.d); }
    int Toggle_State(int Icon = 0) const;
    // Files and peers may give a tile any state: the nearest one that its painter knows.
    int State(int Most, int Icon = 0) const { return std::clamp(Toggle_State(Icon), 0, Most); }
    int Toggle_Direction() const;  // to which side a door stands open
    int State_Step() const;
    int Step(int Animation_Type) const;  // which picture it shows now, from 1
    int _Animation_Step__On(int Animation_Type) const { return Toggle_State() == 1 ? Step(Animation_Type) : 0; }

    // Which neighbours continue it: those of the same kind, or those for which Like(id) holds.
    void Check__Top(auto Like) { t.top = Like(Id_(0, 1)); }
    void Check__Bottom(auto Like) { t.bottom = Like(Id_(0, -1)); }
    void Check__Left(auto Like) { t.left = Like(Id_(-1, 0)); }
    void Check__Right(auto Like) { t.right = Like(Id_(1, 0)); }
    void Check__Horizontal(auto Like) {
        Check__Left(Like);
        Check__Right(Like);
    }
    void Check__Vertical(auto Like) {
        Check__Top(Like);
        Check__Bottom(Like);
    }
    void Check__Omni(auto Like) {
        Check__Vertical(Like);
        Check__Horizontal(Like);
    }
    void Check__Ninebox(auto Like) {
        Check__Omni(Like);
        t.top_Left = Like(Id_(-1, 1));
        t.top_Right = Like(Id_(1, 1));
        t.bottom_Left = Like(Id_(-1, -1));
        t.bottom_Right = Like(Id_(1, -1));
    }
    struct Same {
        int id;
        bool operator()(int Id) const { return Id == id; }
    };
    void Check__Top() { Check__Top(Same{t.id}); }
    void Check__Bottom() { Check__Bottom(Same{t.id}); }
    void Check__Right() { Check__Right(Same{t.id}); }
    void Check__Horizontal() { Check__Horizontal(Same{t.id}); }
    void Check__Vertical() { Check__Vertical(Same{t.id}); }
    void Check__Omni() { Check__Omni(Same{t.id}); }
    void Check__Ninebox() { Check__Ninebox(Same{t.id}); }

    // Sprites: places, sizes and colours as the catalogue has them.
    void Sprite__Setup(int Number, Name Spr_Name = {});
    void Sprites__Set__Depth();  // "_Back", "_Front" and so on, by how many there are
    void Sprites__Set(int Number, Name Spr_Name, int Step = 0) {
        Sprite__Setup(Number, Spr_Name);
        Sprites__Set__Depth();
        _Sprites_Refresh(Step);
    }
    void Set__Standard();  // one sprite (or the text), all as the catalogue has it

    // Names, of sprite S or of all from S on.
    void _Set_Sprite_Name(Name Spr_Name, int S = 0) { t.sprites[S].name = Spr_Name; }
    void _String_Add(Word Spr_Name, int S = 0) { t.sprites[S].name += Spr_Name; }
    void _Strings_Add(Word Spr_Name, int S = 0) {
        for (Piece& piece : from(S)) piece.name += Spr_Name;
    }
    void Directions_Horizontal(int S = 0) { _Strings_Add(Direction_Horizontal(t.left, t.right), S); }
    void Directions_Vertical(int S = 0) { _Strings_Add(Direction_Vertical(t.top, t.bottom), S); }
    void Joints(bool Is_Joint, int S = 0) { _Strings_Add(Is_Joint ? Word("_Joint") : Word("_Single"), S); }
    void Nineboxs(Symmetry = Symmetry::none);

    // The step of an animation; 0: the name alone.
    void _Sprite_Refresh(int Step, int S = 0) { t.sprites[S].step = Step; }
    void _Sprites_Refresh(int Step) {
        for (Piece& piece : from(0)) piece.step = Step;
    }

    void _Sprite_Color(std::initializer_list<Color> Colors, int S = 0) {
        for (const Color color : Colors) _Sprite_Color(color, S++);
    }
    void _Sprite_Color(Color Color_, int S = 0) { t.sprites[S].color = Color_; }
    void _Sprite_Color(float Grey, int S = 0) { _Sprite_Color(Color{Grey, Grey, Grey, 1}, S); }
    void _Sprites_Color(Color Color_, int S = 0) {
        for (Piece& piece : from(S)) piece.color = Color_;
    }
    // By kind: a row of colours for each id of a group, in its order. Other ids keep theirs.
    template <class Group, std::size_t Rows, std::size_t Number>
    void _Sprite_Color(const Group& Ids, const Color (&Table)[Rows][Number], int S = 0) {
        static_assert(Rows == count_of<Group>);
        if (!in(Ids, t.id)) return;
        for (const Color color : Table[t.id - first_of(Ids)]) _Sprite_Color(color, S++);
    }
    template <std::size_t Number>
    void _Sprite_Color(const Color (&Row)[Number], int S = 0) {
        for (const Color color : Row) _Sprite_Color(color, S++);
    }
    void _Sprite_Alpha(float Aph, int S = 0) { t.sprites[S].color.a = Aph; }
    void _Sprite_Size(int W, int H, int S = 0) {
        t.sprites[S].width = W;
        t.sprites[S].height = H;
    }
    void _Sprites_Depth(std::span<const int> Ds) { t.depths = t.icon ? t.depths : Ds; }  // menus have their own
    void Mirror(int S) { t.sprites[S].scale.x = -t.sprites[S].scale.x; }
    void Move(Vec2 By, int S) { t.sprites[S].at += By; }

    std::span<Piece> from(int S) { return {t.sprites + S, t.sprites + t.number}; }
};
