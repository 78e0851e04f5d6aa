/*
 * Dresses the face of a figure: eyes, brows, nose, cheeks, beard, mouth and masks. Refresh asks
 * the appearance whether there is a face to see, and _Set then runs the steps of a Face_Dresser,
 * which joins the outfit's choice with the state and the direction of the head. A hat can switch
 * off single features whatever the outfit says. Blink runs only the steps for eyes and brows
 * again. Most depths are set elsewhere, by Depth__Face, and only the eye parts find theirs here.
 */
#include "character/dressing/face.h"

#include "character/dressing/color.h"
#include "character/dressing/hat.h"
#include "character/dressing/head.h"
#include "character/figure/composer.h"
#include "character/poses/layering.h"
#include "core/my_behaviour.h"
#include "core/name.h"
#include "core/palette.h"

using Self = Character__Sprite__Face;
using _Dressing::_color, _Dressing::_face;

namespace {

constexpr int eyes_Open = 1;  // a blink step
constexpr Color blush = _Palette::_pink.b._1;

// Shows the piece, if it is wanted and has a picture.
void Draw(const Rig_Piece& piece, bool wanted, const Face_Sprite& part, Color color) {
    // A piece without a picture is hidden even if wanted, and the rest is then skipped. Position
    // and scale go to the pivot, so a caller may still move the root by itself.
    piece.show(wanted && part.enable);
    if (!piece.shown()) return;
    piece.sprite.picture(part.picture);
    piece.sprite.color(color);
    MyBehaviour::Sprite_Size(piece.sprite.obj, piece.sprite, part.size);
    piece.pivot.scale(part.scale);
    piece.pivot.at(part.position);
}

// One face, while it is dressed.
struct Face_Dresser {
    Player__Image__Head& rig;
    const Outfit& outfit;
    int Dir = _face.direction.standard;
    const Dressing_Face& face = _Dressing::faces[_Dressing::Id__Face(outfit)];
    const Dressing_Hat& hat = _Dressing::hats[_Dressing::Id__Hat(outfit)];
    // Members are initialised in the order of their declaration, so Dir must stay above this line.
    const bool profile = Dir == _face.direction.side;

    // In profile only the right side is drawn, and otherwise both are.
    bool Seen(int Side) const { return Side == side::right || !profile; }
    Color Hair_Color() const { return _color.hairs[_Dressing::Id__Color__Hair(outfit)]._color.front; }

    void Eyes(int State, int Blink_Step) const {
        // Only standard eyes blink: with step 2 they become blink, while sleeping or shy eyes keep
        // their state.
        if (State == _face.eyes.state.standard && Blink_Step != eyes_Open) State = _face.eyes.state.blink;
        const Face_Eyes& eyes = _Dressing::face_Eyess[face.eyes.id];
        for (const int Side : {side::right, side::left}) {
            const bool wanted = Seen(Side) && !hat.face.disable.eyes;
            const auto layer = [&](const Player__Image__Head::Rooted& piece, int Type, Color color) {
                // A copy, since its x is replaced in profile and the shared table must stay as it
                // is.
                Face_Eyes::States part = eyes.states[State][Side][Type];
                if (profile) part.position.x = part.side_X;
                Draw(piece, wanted, part, part.color_.over(color));
                piece.pivot.angle(part.angle);
                // The part's own position went to the pivot in Draw. The root carries the place of
                // this type of part plus the shift that belongs to the face.
                piece.root.at(eyes.position[Side][Type] + face.eyes.position_Offset);
            };
            const auto& eye = rig.eyes[Side];
            layer(eye.eyeball, _face.eyes.type.eyeball, _color.eyeballs[_Dressing::Id__Color__Eyeball(outfit)].color);
            layer(eye.socket, _face.eyes.type.socket, _color.eyelids[_Dressing::Id__Color__Eyelid(outfit)].color);
            const auto& plus = _Dressing::face_Eyes_Pluss[face.eyes_Plus].sprites[Side];
            Draw(eye.plus, wanted, plus, plus.color);
        }
    }

    void Brows(int Blink_Step) const {
        const Face_Brow& brow = _Dressing::face_Brows[face.brow];
        // A hat can fix the colour of the brows, and then neither their own colour nor that of the
        // hair counts.
        const auto& hats_Own = hat.face.brow.color_;
        const Color color = hats_Own.lock_ ? hats_Own.value : brow.color_.over(Hair_Color());
        for (const int Side : {side::right, side::left}) {
            Face_Brow::Sprites part = brow.sprites[Side];
            if (profile) part.position.x = part.side_X;
            // Added to whichever position the view has given, so it works in profile as well. The
            // state of the eyes isn't asked here: brows move with the step even when the eyes
            // don't blink.
            if (Blink_Step != eyes_Open) part.position.y += part.blink_Offset;
            Draw(rig.eyes[Side].brow, Seen(Side) && !hat.face.disable.brow, part, color);
        }
    }

    int Eyes_Part_Depth(std::size_t layer, int Depth_Kind, int Img, const Figure_Depths& depths) const {
        // By head behind the body, face over the hat, and the layer's own depth.
        const std::array rows{&depths->eyes_Part_Back_Back_Backs,  &depths->eyes_Part_Back_Back_Fronts,
                              &depths->eyes_Part_Back_Front_Backs, &depths->eyes_Part_Back_Front_Fronts,
                              &depths->eyes_Part_Middle_Backs,     &depths->eyes_Part_Middle_Fronts,
                              &depths->eyes_Part_Front_Backs,      &depths->eyes_Part_Front_Fronts};
        const bool behind = Character__Image::Term__Head__Back(Img);
        // Depth_Kind must be 0 or 1, since each pair of rows is back and front. A head before the
        // body (4), with the face over the hat (2) and kind 1, gives 7, the
        // eyes_Part_Front_Fronts. A head behind, with the face under the hat and kind 0, gives 0.
        return depths.start + (*rows[(behind ? 0 : 4) + (hat.face.depth ? 2 : 0) + Depth_Kind])[layer];
    }

    void Eyes_Parts(int Img, int Head_State, const Figure_Depths& depths) const {
        constexpr auto name = _face.eyes_Parts.sprite_Name;
        const Face_Eyes_Parts& parts = _Dressing::face_Eyes_Partss[face.eyes_Parts.id];
        for (std::size_t i = 0; i < parts.sprites.size(); ++i) {
            const auto& layer = parts.sprites[i];
            const Rig_Piece& piece = rig.eyes_Parts[i];
            piece.show(face.eyes_Parts.enable && layer.enable && !hat.face.disable.eyes_Parts);
            if (!piece.shown()) continue;
            // The raised head has a picture of its own only if the layer offers one. It takes the
            // place of the standard picture, so it has no effect in the side and front views.
            const bool up = layer.standard_Up && Head_State == Character__State._head.standard_Up;
            // The order must match the numbers of Dir: standard, side, front.
            const int by_Direction[] = {up ? name.standard_Up : name.standard, name.side, name.front};
            piece.sprite.picture(layer.pictures[by_Direction[Dir]]);
            piece.sprite.color(layer.color);
            piece.sprite.depth(Eyes_Part_Depth(i, layer.depth, Img, depths));
            // Each direction has its own x, and of the face's offset only y is used.
            piece.pivot.at({parts.position.x[Dir], parts.position.y + face.eyes_Parts.position_Offset.y});
        }
    }

    void Nose() const {
        const int view = profile ? _face.nose.side : _face.nose.standard;
        const Face_Nose& nose = _Dressing::face_Noses[face.nose.id];
        Draw(rig.nose, face.nose.enable && !hat.face.disable.nose, nose.states[view],
             nose.color_.over(_color.noses[_Dressing::Id__Color__Nose(outfit)].color));
        // A hat that hides the nose gives a place of its own for what sits there. Otherwise the
        // nose gives it, or zero if none is shown. This must follow the Draw above, which settles
        // whether the nose is shown.
        if (hat.face.disable.nose) rig.nose_Plus.pivot.at(hat.pivot.nose_Plus.position[view]);
        else rig.nose_Plus.pivot.at(rig.nose.shown() ? nose.states[view].plus : Vec2{});
    }

    void Handprint(int State) const {
        // Read by Dir, in the same order of standard, side and front as the eye parts.
        constexpr Vec2 by_Direction[] = {{-4.5f, 1.5f}, {-5, 1.5f}, {0, 0}};
        const Face_Sprite mark{true, Name("Player_Face_Plus_Handprint").id, {4, 3}, {-1, 1}, by_Direction[Dir]};
        const bool slapped = State == Character__State._face_Plus.lower.handprint;
        Draw(rig.face_Plus_Lower, slapped && !hat.face.disable.face_Plus, mark, blush);
    }

    void Cheeks(int State) const {
        const Face_Plus& own = _Dressing::face_Face_Pluss[face.face_Plus];
        const bool shy = State == Character__State._face_Plus.upper.shy;
        // The flush of a shy face takes the place of the outfit's own cheeks, in picture and in
        // colour. It sits 1.5 outward on either side, which is -1.5 for the right and 1.5 for the
        // left.
        for (const int Side : {side::right, side::left}) {
            const float outward = Side == side::right ? -1.5f : 1.5f;
            const Face_Sprite flush{true, Name("Player_Face_Plus_Plane").id, {2, 1}, {1, 1}, {outward, -1}};
            Draw(rig.eyes[Side].face_Plus, Seen(Side) && !hat.face.disable.face_Plus, shy ? flush : own.sprites[Side],
                 shy ? blush : own.color);
        }
    }

    void Beard(int State) const {
        const Face_Beard& beard = _Dressing::face_Beards[face.beard.id];
        const int view = profile ? _face.beard.direction.side : _face.beard.direction.standard;
        // The view is chosen first and then the state, so each beard needs pictures for both
        // views.
        Draw(rig.beard, face.beard.enable && !hat.face.disable.beard, beard.states[view][State],
             beard.color_.over(Hair_Color()));
    }

    void Mouth(int State) const {
        // Returns before the table of states is read, so _null needs no entry there. Shapes such
        // as kiss and blow hide the mouth in this way.
        if (State == _face.mouth.state._null) return rig.mouth.show(false);
        const Face_Mouth& mouth = _Dressing::face_Mouths[face.mouth];
        Draw(rig.mouth, !hat.face.disable.mouth, mouth.states[State],
             mouth.color_.over(_color.mouths[_Dressing::Id__Color__Mouth(outfit)].color));
    }

    void Head_Parts(int State) const {
        // Indexed by State, so the order must match the numbers of the head_Parts states.
        static constexpr Word views[] = {"_Standard", "_Standard_Up", "_Side", "_Front", "_Back"};
        const auto& skull = _Dressing::heads[_Dressing::Id__Head(outfit)].sprite.head;
        // The limit is tested first, so that names isn't read past its end. For states beyond it
        // jointed is false, which also keeps layer.names from being read below.
        const bool jointed = State < _face.head_Parts.name.number && skull.names[head_Kinds.name.standard.joint];
        const Face_Head_Parts& parts = _Dressing::face_Head_Partss[face.head_Parts.id];
        // A mask would poke out of a hat that stands for the whole head.
        const bool worn = face.head_Parts.enable && !hat.face.disable.head;
        for (std::size_t i = 0; i < parts.sprites.size(); ++i) {
            const auto& layer = parts.sprites[i];
            const auto piece = [&](Sprite sprite, Name root) {
                sprite.obj.active(worn && layer.enable);
                if (!sprite.obj.active()) return;
                // The name is put together from root, layer and view, so the side view ends in
                // _Side. If both the skull and this layer have a joint, _Joint follows. Lower and
                // upper halves differ only in the root.
                Name name = root.with(layer.sprite_Name) + views[State];
                if (jointed && layer.names[State]) name += "_Joint";
                sprite.picture(name.id);
                sprite.color(layer.color);
            };
            piece(rig.head_Parts_Lower[i], "Player_Head_Parts_Lower_");
            piece(rig.head_Parts_Upper[i], "Player_Head_Parts_Upper_");
        }
    }
};

// Uses S only to find the pose and doesn't ask its appearance: head, direction and the rest of the
// face are the resting ones, with no blink.
void At_Rest(Player__Image& Image, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths, int Eyes_State) {
    Self::_Set(Image.head, Dressing_Id, Character__Sprite::Image(S, Dressing_Id), _face.direction.standard,
               Character__State._head.standard, {.eyes = Eyes_State}, eyes_Open, Depths);
}

}  // namespace

void Self::_Set(Player__Image__Head& Head, const Outfit& Dressing_Id, int Img, int Dir, int Head_State,
                const Face_State& State, int Blink_Step, const Figure_Depths& Depths) {
    const Face_Dresser dresser{Head, Dressing_Id, Dir};
    dresser.Eyes(State.eyes, Blink_Step);
    // The one step that needs the pose, because the depth of the eye parts depends on whether the
    // head is behind the body.
    dresser.Eyes_Parts(Img, Head_State, Depths);
    dresser.Brows(Blink_Step);
    dresser.Nose();
    dresser.Handprint(State.face_Plus.lower);
    dresser.Cheeks(State.face_Plus.upper);
    dresser.Beard(State.beard);
    dresser.Mouth(State.mouth);
    dresser.Head_Parts(State.head_Parts);
}

void Self::Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int Img, const Appearance& look,
                   int Blink_Step, const Figure_Depths& Depths) {
    // Switched both ways, so the face returns when the figure turns round again. While it is off
    // the pieces aren't dressed and keep what they had.
    for (const Obj part :
         {Head.face_Lower_Root, Head.face_Upper_Root, Head.head_Parts_Lower_Root, Head.head_Parts_Upper_Root})
        part.active(look.face.enable);
    if (look.face.enable)
        _Set(Head, Dressing_Id, Img, look.face.direction, look.head.state, look.face.state, Blink_Step, Depths);
}

// Dir and Eyes_State must be those the face was last dressed with: a wrong Dir would show or hide
// the left eye, and a wrong state would replace the look of the eyes.
void Self::Blink(Player__Image__Head& Head, const Outfit& Dressing_Id, int Dir, int Eyes_State, int Blink_Step) {
    const Face_Dresser dresser{Head, Dressing_Id, Dir};
    dresser.Eyes(Eyes_State, Blink_Step);
    dresser.Brows(Blink_Step);
}

// Goes straight to _Set and doesn't switch the roots of the face on, so after a state seen from
// the back they stay off until a Refresh.
void Self::Set__Standard__Standard(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths) {
    At_Rest(Image, worn, S, Depths, _face.eyes.state.standard);
}
void Self::Set__Standard__Sleep(Player__Image& Image, const Outfit& worn, int S, const Figure_Depths& Depths) {
    At_Rest(Image, worn, S, Depths, _face.eyes.state.sleep);
}
