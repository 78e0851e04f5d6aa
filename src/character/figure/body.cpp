/*
 * Puts the trunk of a figure into a pose and an outfit, and calls the dressing of the limbs along
 * with it. Set__Body makes one Body_Dresser, places the joints, and then gives the pieces of neck,
 * clothes, back, limbs and extras their pictures. For the trunk the path is the same each time:
 * the outfit names a sprite, the pose table gives its record for this image, and show() puts it on
 * the piece. The colour comes from the garment or, where it has none, from the skin.
 */
#include "character/dressing/color.h"
#include "character/dressing/foot.h"
#include "character/figure/dresser.h"
#include "core/base_widgets.h"

// Image, Worn and Depths are kept as references and must outlive the dresser. Clothes and skin are
// looked up here once for all the steps.
Body_Dresser::Body_Dresser(Player__Image& Image, int Img, const Outfit& Worn, const Figure_Depths& Depths)
    : image(Image), img(Img), worn(Worn), depths(Depths), clothes(_Dressing::bodys[_Dressing::Id__Body(Worn)]),
      skin(_Dressing::_color.bodys[_Dressing::Id__Color__Body(Worn)]._color.standard) {}

// A record that isn't enabled only hides the piece, and its old picture and place stay on it
// unseen. A shown piece gets each of these values anew, so nothing is left over from the pose
// before.
void Body_Dresser::show(const Rig_Piece& piece, const _Image::__Sprite& record, int depth, Color color) const {
    piece.show(record.enable);
    if (!record.enable) return;
    place(piece.pivot, {record.position, record.angle});
    piece.pivot.scale(record.scale);
    piece.sprite.picture(record.picture);
    Widgets::Sprite_Size(piece.sprite.obj, piece.sprite, record.size);
    piece.sprite.depth(depths.start + depth);
    piece.sprite.color(color);
}

void Body_Dresser::place(Obj joint, const _Image::Pivot_& pivot) {
    joint.at(pivot.position);
    joint.angle(pivot.angle);
}

void Body_Dresser::joints() const {
    const auto& at = _Image.body_Pivots(img);
    // The pivot of the whole figure comes from the table of the legs, not from that of the body.
    image.pivot.at(_Image.leg_Pivots(img).pivot.position);

    const auto& nod = _Image.head_Sprites(img);
    const auto& head = image.head;
    // The head takes its position from the body's table and its angle from its own, so it follows
    // the trunk and can still nod by itself.
    place(head.head_Root, {at.head.pivot.position, nod.root.angle});
    // The back pivot takes only the y of the nod, the front one takes x and the opposite y: an
    // offset of {1, 2} gives {0, 2} and {1, -2}.
    head.head_Pivots[_Image::_depth.back].at({0, nod.offset.y});
    head.head_Pivots[_Image::_depth.front].at({nod.offset.x, -nod.offset.y});
    head.head_Pivots[_Image::_depth.front].scale(nod.pivot.scale);
    head.head_Angle.angle(nod.pivot.angle);

    // The root gets position and angle, the offset below it a shift of its own.
    const auto bend = [](const Player__Image::Joint& joint, const _Image::_Body_Pivot_Body& to) {
        place(joint.root, to.pivot);
        joint.offset.at(to.offset);
    };
    bend(image.body.upper, at.body.upper);
    bend(image.body.middle, at.body.middle);
    bend(image.body.lower, at.body.lower);
    // Neck, arms and legs get only a position here. The neck's angle depends on the sprite worn
    // there, so neck() sets it.
    image.neck.root.at(at.neck.pivot.position);
    for (const int i : {side::right, side::left}) {
        image.arms[i].upper.root.at(at.arm[i].pivot.position);
        image.legs[i].upper.root.at(at.leg[i].pivot.position);
    }
}

void Body_Dresser::neck() const {
    const auto& posed = _Image.neck_Sprites(clothes.neck.sprite, img);
    image.neck.root.angle(posed.pivot.angle);
    image.neck.offset.at(posed.offset);
    show(image.neck.piece, posed.sprite, depths->neck, tint({clothes.neck.is_Color, clothes.neck._color}));
}

void Body_Dresser::layers() const {
    for (std::size_t i = 0; i < clothes.body.uppers.size(); ++i) {
        const auto& layer = clothes.body.uppers[i];
        const Rig_Piece &upper = image.body.upper.pieces[i], &middle = image.body.middle.pieces[i];
        // The pieces are used again from outfit to outfit, so a layer that isn't worn must be
        // hidden on both joints or the last one would still show.
        if (!layer.enable) {
            upper.show(false);
            middle.show(false);
            continue;
        }
        const auto& posed = _Image.body_Upper_Sprites(layer.sprite, img);
        // One garment layer is split over the upper and the middle joint. The pose chooses the
        // front or back rows, which are then read by joint and by layer.
        const auto& rows = posed.depth == _Image::_depth.front ? depths->body_Upper_Fronts : depths->body_Upper_Backs;
        const Color color = tint(layer.color_);
        // Only a layer without a colour of its own, which therefore shows the skin, can be
        // darkened, and only on its upper piece: skin _3 becomes _4 there while the middle piece
        // keeps _3.
        const bool dark = layer.dark && !layer.color_.enable;
        show(upper, posed.upper, rows[_Image::_body.upper][i],
             dark ? Character__Sprite::Set__Body__Upper__Color__Dark(color) : color);
        show(middle, posed.middle, rows[_Image::_body.middle][i], color);
    }
    for (std::size_t i = 0; i < clothes.body.lowers.size(); ++i) {
        const auto& layer = clothes.body.lowers[i];
        if (!layer.enable) {
            image.body.lower.pieces[i].show(false);
            continue;
        }
        const auto& posed = _Image.body_Lower_Sprites(layer.sprite, img);
        // The order must match the numbers of posed.depth: 0 is the back, 1 and 2 the two middles,
        // 3 the front.
        const int by_kind[] = {depths->body_Lower_Backs[i], depths->body_Lower_Middle_Backs[i],
                               depths->body_Lower_Middle_Fronts[i], depths->body_Lower_Fronts[i]};
        show(image.body.lower.pieces[i], posed.sprite, by_kind[posed.depth], tint(layer.color_));
    }
}

// Needs nothing from the other steps, so Set__Body__Back__Sprite can run it alone to renew the
// back piece and leave the rest as it is.
void Body_Dresser::back() const {
    const auto& layer = clothes.body.back;
    if (!layer.enable) return image.body.back.piece.show(false);
    const auto& posed = _Image.body_Back_Sprites(layer.sprite, img);
    // Five kinds here against four for the lower body, since the front is split in two. The order
    // must again match posed.depth.
    const int by_kind[] = {depths->body_Back_Back, depths->body_Back_Middle_Back, depths->body_Back_Middle_Front,
                           depths->body_Back_Front_Back, depths->body_Back_Front_Front};
    show(image.body.back.piece, posed.sprite, by_kind[posed.depth], tint(layer.color_));
}

// What belongs to the pose, whatever is worn: drumsticks and the like.
void Body_Dresser::extras() const {
    const auto& posed = _Image.plus_Sprites(img);
    place(image.body.plus.root, posed.body.pivot);
    show(image.body.plus.piece, posed.body.sprite, depths->plus_Body, posed.body._color);
    // In the hands only the angle is set, while the piece on the body gets a position too. The
    // colours come from the pose's record and not from the outfit.
    for (const int i : {side::right, side::left}) {
        const auto& held = posed.hand[i];
        const auto& plus = image.arms[i].hand.plus;
        plus.root.angle(held.pivot.angle);
        show(plus.piece, held.sprite, held.depth == _Image::_depth.front ? depths->plus_Front : depths->plus_Back,
             held._color);
    }
}

void Character__Sprite::Set__Body(Player__Image& Image, int Img, const Outfit& Dressing_Id,
                                  const Figure_Depths& Depths) {
    const Body_Dresser dress(Image, Img, Dressing_Id, Depths);
    dress.joints();
    dress.neck();
    dress.layers();
    dress.back();
    for (const int i : {side::right, side::left}) {
        dress.arm(i);
        dress.hand(i);
        dress.leg(i);
        dress.foot(i, _Dressing::_foot._color.type.standard);
    }
    dress.extras();
}

void Character__Sprite::Set__Body__Back__Sprite(Player__Image& Image, int Img, const Outfit& Dressing_Id,
                                                const Figure_Depths& Depths) {
    Body_Dresser(Image, Img, Dressing_Id, Depths).back();
}

// Looks for an exact match, first among the single pairs and then in the families, and returns at
// the first hit. So a colour moves one step only: white becomes _grey._30 and doesn't go on to
// _50.
Color Character__Sprite::Set__Body__Upper__Color__Dark(Color color) {
    using P = struct _Palette;
    // clang-format off
    static constexpr std::pair<Color, Color> single[] = {
        {P::white, P::_grey._30}, {P::_grey._30, P::_grey._50}, {P::_grey._50, P::_grey._70},
        {P::_grey._70, P::_grey._85}, {P::_skin._3, P::_skin._4}, {P::_skin._4, P::_skin._5},
        {P::_green.light, P::_green._light._4}, {P::_blue.light, P::_blue._light._4},
        {P::_purple.light, P::_purple._light._4}};
    static constexpr const Shades* from_1[] = {
        &P::_red, &P::_orange.a, &P::_orange.b, &P::_yellow, &P::_green.a, &P::_green.b, &P::_greenblue, &P::_blue.a,
        &P::_blue.b, &P::_purple.b, &P::_brown.a, &P::_brown.b};
    // clang-format on
    for (const auto& [light, dark] : single)
        if (color == light) return dark;

    // Otherwise the next whole level of its family.
    const auto step = [&](std::initializer_list<Color> levels) {
        // The search leaves out the last level, so at[1] exists whenever something is found: _2
        // gives _3. For _5, or a colour not in the list, it ends at the last place and gives
        // nothing.
        const auto at = std::find(levels.begin(), levels.end() - 1, color);
        return at == levels.end() - 1 ? std::nullopt : std::optional(at[1]);
    };
    for (const Shades* hue : from_1)
        if (const auto dark = step({hue->_1, hue->_2, hue->_3, hue->_4, hue->_5})) return *dark;
    // The pinks run from _0 to _4 and so can't share the loop above.
    for (const Shades* pink : {&P::_pink.a, &P::_pink.b})
        if (const auto dark = step({pink->_0, pink->_1, pink->_2, pink->_3, pink->_4})) return *dark;
    // A colour in none of the lists, or found only as the darkest of its family, stays as it is.
    return color;
}
