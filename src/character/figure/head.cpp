/*
 * Dresses one head: it places the pivots, then picks pictures and colours for skull, hair and hat,
 * and depths for the hat and the back hair. Refresh builds a short-lived Head_Dresser that holds
 * references to the rig, outfit, look and depths and runs its four steps on them. Picture names
 * are put together from a stem, the item's sprite name and an Ending; the Endings functions choose
 * the last from the look's state and from the variants the item says it has.
 */
#include "character/figure/head.h"

#include "character/dressing/color.h"
#include "character/dressing/face.h"
#include "character/dressing/hat.h"
#include "character/dressing/head.h"
#include "character/poses/layering.h"
#include "character/states/term.h"
#include "core/name.h"

using Self = Character__Sprite__Head;
using _Dressing::_face, _Dressing::_hair, _Dressing::_head;

namespace {

constexpr float mouth_Offset = -2;  // of the head's own mouth, from the front of the face

// What follows a stem: a view, and a variant of it if the item has one.
struct Ending {
    Word view, variant = "", last = "";
    friend Name operator+(Name stem, Ending ending) { return stem + ending.view + ending.variant + ending.last; }
};
struct Endings {
    // The third ending is for back hair. A return with two endings copies the lower one into it,
    // so {"_Side"}, {"_Side"} gives "_Side" for all three.
    Ending upper, lower, back = lower;
};
constexpr Word If(bool has, Word variant) { return has ? variant : Word(""); }

// One head, while it is dressed.
struct Head_Dresser {
    Player__Image__Head& rig;
    const Outfit& outfit;
    const Appearance& look;
    const Figure_Depths& depths;
    // Members are initialised in the order of declaration: covered reads head and hat, and
    // hair_Set reads covered, so these four must stay in this order. The cover hair is used only
    // when the hat asks for it and the head has it.
    const Dressing_Head& head = _Dressing::heads[_Dressing::Id__Head(outfit)];
    const Dressing_Hat& hat = _Dressing::hats[_Dressing::Id__Hat(outfit)];
    const bool covered = hat.hair.cover.change && head.sprite.hair.cover.change;
    const Dressing_Head::Hair_Set& hair_Set = covered ? head.sprite.hair.cover : head.sprite.hair.standard;

    void Pivot(int S) const {
        // A locking hat brings a full set of pivots that replaces the head's. It leaves before the
        // checks below, so the state's stretch applies even while sliding or pressing down.
        if (hat.pivot._lock) return Place(hat.pivot, look.head.upper_Position_Y_Offset);

        Head_Pivot at = head.pivot;
        // Only the heights that a covering hat shifts are replaced. The lower face, the face's x
        // and the spacing of the eyes stay the head's own.
        if (_Dressing::Term__Head__Cover__Pivot__Change(_Dressing::Id__Head(outfit), _Dressing::Id__Hat(outfit))) {
            const auto& cover = head.sprite.hair.cover.pivot;
            at.upper = cover.upper;
            at.hair = cover.hair;
            at.hat = cover.hat;
            at.eyes.y = cover.eyes.y;
            at.nose = cover.nose;
        }
        const auto& refuses = hat.pivot.offset_Disables;
        constexpr auto in = hat_Kinds.pivot.offset_Disable;
        // This drops only the stretch of the skull. Offsets that the look gives to hair and hat
        // still reach them through the max in Place.
        const bool still = (refuses[in.slide_Head] && asked::go.Slide(S)) ||
                           (refuses[in.press_Down__Ready__Head] && asked::fly.Press_Down__Ready(S));
        Place(at, still ? 0 : look.head.upper_Position_Y_Offset);
    }

    void Place(const Head_Pivot& at, float stretch) const {
        // Hair and hat never stay behind when the top of the skull rises.
        rig.head_Upper_Root.at({0, at.upper.y + stretch});
        // The larger of the two offsets wins; they are not added. With a stretch of 1 and a hair
        // offset of 3 the hair rises by 3, and with 1 and 0 it rises by 1. With no stretch, a
        // negative offset has no effect.
        rig.hair_Pivot.at({0, at.hair.y + std::max(stretch, look.hair.position_Y_Offset)});
        rig.hat_Pivot.at({0, at.hat.y + std::max(stretch, look.hat.position_Y_Offset)});
        rig.head_Mouth.pivot.at({at.face.x.side + mouth_Offset, 0});
        rig.face_Upper_Root.at({0, look.face.upper_Position_Y_Offset});

        const int Dir = look.face.direction;
        const bool profile = Dir == _face.direction.side;
        const float x = profile ? at.face.x.side : Dir == _face.direction.front ? at.face.x.front : at.face.x.standard;
        rig.face_Lower_Root.at({x, at.lower.y + look.face.lower_Position_Y_Offset});
        rig.eyes_Root.at({profile ? at.eyes.x.side : x, at.eyes.y});
        // From the side the right eye sits at 0 and eyes_Root alone carries its x. Otherwise an
        // interval of 3 puts the eyes at -3 and 3.
        rig.eyes[side::right].root.at({profile ? 0 : -at.eyes.x.standard_Interval, 0});
        rig.eyes[side::left].root.at({at.eyes.x.standard_Interval, 0});
        rig.eyes_Parts_Root.at({x, at.eyes.y});
        rig.nose_Root.at({x, at.nose.y});
    }

    // A variant is named only if the head's flags say it has one; otherwise If gives an empty word
    // and the plain view is used. For standard_Plump with a joint, the upper part ends in
    // "_Standard" and the lower in "_Standard_Joint_Plump". Plump, down and up are added here
    // without asking a flag, except for back_Up.
    Endings Skull_Endings() const {
        const auto& has = head.sprite.head.names;
        constexpr auto name = _head.name;
        constexpr auto is = Character__State._head;
        const Word joint = If(has[name.standard.joint], "_Joint");
        const Word bald_Back = If(has[name.back.bald], "_Bald");
        const Word slim = If(has[covered ? name.side.slim.cover : name.side.slim.standard], "_Slim");
        switch (look.head.state) {
            case is.standard_Plump: return {{"_Standard"}, {"_Standard", joint, "_Plump"}};
            case is.standard_Down: return {{"_Standard", "_Down"}, {"_Standard", joint}};
            case is.standard_Up: return {{"_Standard"}, {"_Standard", "_Up"}};
            case is.side: return {{"_Side", slim}, {"_Side", slim}};
            case is.front: return {{"_Front"}, {"_Front"}};
            case is.front_Down: return {{"_Front", "_Down"}, {"_Front"}};
            case is.back: return {{"_Back", bald_Back}, {"_Back", bald_Back}};
            // A bald back has no separate raised picture: it gives "_Back_Bald", any other head
            // "_Back_Up".
            case is.back_Up: return {{"_Back", bald_Back, If(!has[name.back.bald], "_Up")}, {"_Back", bald_Back}};
            default: return {{"_Standard", If(has[name.standard.bald], "_Bald")}, {"_Standard", joint}};
        }
    }

    void Skull() const {
        const bool shown = !hat.face.disable.head;
        // A hat can hide the back and middle of the upper skull while the front piece stays, since
        // that one depends on shown alone.
        const bool top = shown && Self::Term__Head__Refresh__Upper(_Dressing::Id__Hat(outfit));
        const auto& color = _Dressing::_color.heads[_Dressing::Id__Color__Head(outfit)]._color;
        constexpr int face = hat_Kinds.head.name.face;
        // This goes before the ending, as in "_Face_Side", and is left out for heads that list it
        // among their skips.
        const Word variant = If(hat.head.names[face] && !head.sprite.head.skips[face], "_Face");
        const auto piece = [&](Sprite sprite, bool active, Name root, Ending ending, Color tint) {
            sprite.obj.active(active);
            sprite.picture((root.with(head.sprite.head.sprite_Name) + variant + ending).id);
            sprite.color(tint);
        };
        const Endings endings = Skull_Endings();
        piece(rig.head_Upper[0], top, "Player_Head_Upper_Back_", endings.upper, color.back);
        piece(rig.head_Upper[1], top, "Player_Head_Upper_Middle_", endings.upper, color.front);
        piece(rig.head_Upper[2], shown, "Player_Head_Upper_Front_", endings.upper, color.back);
        piece(rig.head_Lower[0], shown, "Player_Head_Lower_Back_", endings.lower, color.back);
        piece(rig.head_Lower[1], shown, "Player_Head_Lower_Middle_", endings.lower, color.front);

        // Indexed directly by look.mouth.state, so the order must match those states and the state
        // must lie between 0 and 3.
        static constexpr Word mouths[] = {"_Full", "_Eat", "_Open_2", "_Open_3"};
        const Name mouth = Name("Player_Head_Mouth_").with(head.sprite.mouth.sprite_Name);
        rig.head_Mouth.show(shown && look.face.direction == _face.direction.side);
        rig.head_Mouth.sprite.picture((mouth + mouths[look.mouth.state]).id);
        rig.head_Mouth.sprite.color(color.front);
    }

    // Upper and lower hair ask the flags of hair_Set, which may be the cover set, but the standard
    // poses ask the back hair's own flags for its ending. The two can differ: in standard_Slide
    // the upper hair may slide while the back hair keeps "_Standard".
    Endings Hair_Endings() const {
        const auto& has = hair_Set.names;
        const auto& back_Has = head.sprite.hair.back.names;
        constexpr auto name = _hair.name;
        constexpr auto is = Character__State._hair;
        const Ending standard{"_Standard"}, back_Up{"_Back", If(has[name.common.back.up], "_Up")};
        switch (look.hair.state) {
            case is.standard_Up:
                return {{"_Standard", "_Up"}, standard, {"_Standard", If(back_Has[name.back.standard.up], "_Up")}};
            case is.standard_Slide:
                return {{"_Standard", If(has[name.common.standard.slide], "_Slide")},
                        standard,
                        {"_Standard", If(back_Has[name.back.standard.slide], "_Slide")}};
            case is.side: return {{"_Side"}, {"_Side"}};
            case is.front: return {{"_Front"}, {"_Front"}};
            case is.front_Down: return {{"_Front", If(has[name.common.front.down], "_Down")}, {"_Front"}};
            case is.back: return {{"_Back"}, {"_Back"}};
            case is.back_Up: return {back_Up, back_Up, {"_Back"}};
            default: return {standard, standard};
        }
    }

    void Hair_Piece(const Player__Image__Head::Pair& pair, const Dressing_Head::Hairs& hair, Word piece,
                    Ending ending) const {
        const auto& color = _Dressing::_color.hairs[_Dressing::Id__Color__Hair(outfit)]._color;
        const Name stem = Name("Player_Hair_").with(hair.sprite_Name) + piece;
        // A set that is not enabled gets picture id 0 for both halves, so no name is looked up for
        // it.
        pair[0].picture(hair.enable ? (stem + "_Back" + ending).id : 0);
        pair[1].picture(hair.enable ? (stem + "_Front" + ending).id : 0);
        pair[0].color(color.back);
        pair[1].color(color.front);
    }

    void Hair() const {
        const auto& hair = head.sprite.hair;
        constexpr auto is = Character__State._hair;
        const bool from_Behind = look.hair.state == is.back || look.hair.state == is.back_Up;
        const Endings endings = Hair_Endings();

        // The standard set decides whether this hair shows at all, even when the pictures come
        // from the cover set. The same goes for the lower hair.
        rig.hair_Upper_Root.active(hat.hair.common && hair.standard.upper.enable);
        if (rig.hair_Upper_Root.active()) {
            // Seen from behind, upper and lower hair both take their pictures from the back set.
            const auto& upper = from_Behind ? hair_Set.back : hair_Set.upper;
            Hair_Piece(rig.hair_Upper_Back, upper, "_Upper_Back", endings.upper);
            Hair_Piece(rig.hair_Upper_Front, upper, "_Upper_Front", endings.upper);
            Hair_Piece(rig.hair_Upper_Forehead, upper, "_Upper_Forehead", endings.upper);
        }
        rig.hair_Lower_Root.active(hat.hair.common && hair.standard.lower.enable);
        if (rig.hair_Lower_Root.active()) {
            const auto& lower = from_Behind ? hair_Set.back : hair_Set.lower;
            Hair_Piece(rig.hair_Lower_Back, lower, "_Lower_Back", endings.lower);
            Hair_Piece(rig.hair_Lower_Front, lower, "_Lower_Front", endings.lower);
        }
        rig.hair_Back_Root.active(hat.hair.back && look.hair.back.enable && hair.back.enable);
        // The back hair comes from the head itself and not from hair_Set, so a covering hat leaves
        // its pictures alone.
        if (rig.hair_Back_Root.active()) Hair_Piece(rig.hair_Back, hair.back, "_Back", endings.back);

        // The look's back depth, 0 to 2, chooses behind, middle or front. The sprites then take
        // consecutive depths: a start of 100 and an entry of 7 give 107, then 108.
        const int by_Kind[] = {depths->hair_Back_Backs[0], depths->hair_Middles[8], depths->hair_Fronts[0]};
        int depth = depths.start + by_Kind[look.hair.back.depth];
        for (const Sprite sprite : rig.hair_Back) sprite.depth(depth++);
    }

    // An open or sneezing mouth changes only the upper part, and only if the layer has a picture
    // for it. When looking down or sliding, the layer's own picture for that pose comes first and
    // the mouth variant is the fallback.
    Endings Hat_Endings(const Dressing_Hat::Layer& layer) const {
        const auto& has = layer.names;
        constexpr auto name = hat_Kinds.name;
        constexpr auto is = Character__State._hat;
        constexpr auto mouths = _face.mouth.state;
        const int mouth = look.face.state.mouth;
        const bool gapes = mouth == mouths.horizontal || mouth == mouths.vertical || mouth == mouths.sneeze;
        const Word plain = If(gapes && has[name.standard.mouth], "_Mouth");
        switch (look.hat.state) {
            case is.standard_Down: return {{"_Standard", has[name.standard.down] ? "_Down" : plain}, {"_Standard"}};
            case is.standard_Up: return {{"_Standard", "_Up"}, {"_Standard", "_Up"}};
            case is.standard_Slide: return {{"_Standard", has[name.standard.slide] ? "_Slide" : plain}, {"_Standard"}};
            case is.side: return {{"_Side"}, {"_Side"}};
            case is.front: return {{"_Front", If(gapes && has[name.front.mouth], "_Mouth")}, {"_Front"}};
            case is.front_Down:
                return {{"_Front", If(has[name.front.down.upper], "_Down")},
                        {"_Front", If(has[name.front.down.lower], "_Down")}};
            case is.back: return {{"_Back"}, {"_Back"}};
            case is.back_Up: return {{"_Back", If(has[name.back.up], "_Up")}, {"_Back"}};
            default: return {{"_Standard", plain}, {"_Standard"}};
        }
    }

    // A layer of back depth is behind in every view. Others go behind only from the side or from
    // the back, by a separate flag for each.
    bool Behind_Head(const Dressing_Hat::Layer& layer) const {
        constexpr auto is = Character__State._head;
        if (layer.depth == hat_Kinds.depth.back) return true;
        if (look.head.state == is.side) return layer.depths[hat_Kinds._depth._side.back];
        return (look.head.state == is.back || look.head.state == is.back_Up) &&
               layer.depths[hat_Kinds._depth._back.back];
    }

    void Hat() const {
        // Behind the head, then by the pose's rank for hats.
        const std::array uppers{&depths->hat_Upper_Back_Backs, &depths->hat_Upper_Back_Fronts,
                                &depths->hat_Upper_Middles, &depths->hat_Upper_Fronts};
        const std::array lowers{&depths->hat_Lower_Back_Backs, &depths->hat_Lower_Back_Fronts,
                                &depths->hat_Lower_Middles, &depths->hat_Lower_Fronts};
        for (std::size_t i = 0; i < hat.hat.size(); ++i) {
            const Dressing_Hat::Layer& layer = hat.hat[i];
            rig.hat_Upper[i].obj.active(layer.enable);
            rig.hat_Lower[i].obj.active(layer.enable);
            if (!layer.enable) continue;

            const auto piece = [&](Sprite sprite, Name root, Ending ending, int depth) {
                sprite.picture((root.with(layer.sprite_Name) + ending).id);
                sprite.color(layer.color);
                sprite.depth(depths.start + depth);
            };
            const Endings endings = Hat_Endings(layer);
            // Group 0 is behind the head; the image's hat rank, 0 to 2, is moved up by one to skip
            // it. A rank of 1 gives group 2, the middles, and i then picks the layer's own slot
            // there.
            const int group = Behind_Head(layer) ? 0 : 1 + Character__Image::_images[look.image_State].depth.hat;
            piece(rig.hat_Upper[i], "Player_Hat_", endings.upper, (*uppers[group])[i]);
            piece(rig.hat_Lower[i], "Player_Hat_Lower_", endings.lower, (*lowers[group])[i]);
        }
    }
};

}  // namespace

bool _Dressing::Term__Head__Cover__Pivot__Change(int Head_Id, int Hat_Id) {
    return hats[Hat_Id].hair.cover.change && heads[Head_Id].sprite.hair.cover.pivot.change;
}

// False if the hat hides the common hair or changes it to the cover set.
bool Self::Term__Head__Refresh__Upper(int Hat_Id) {
    const auto& hair = _Dressing::hats[Hat_Id].hair;
    return hair.common && !hair.cover.change;
}

void Self::Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths) {
    Refresh(Head, Dressing_Id, S, appearance(S), Depths);
}

void Self::Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, const Appearance& look,
                   const Figure_Depths& Depths) {
    const Head_Dresser dresser{Head, Dressing_Id, look, Depths};
    dresser.Pivot(S);
    dresser.Skull();
    dresser.Hair();
    dresser.Hat();
}
