/*
 * Draws one item of dressing as a small icon, built either from pieces of the real figure or from
 * flat layers of sprites. Show clears the parent and makes an Easel with its own copy of an
 * outfit. It puts the item into that copy, lets Draw pick the method for the type, and has Fit
 * scale and centre the result. The methods share the copied outfit and a running depth: what they
 * change in the outfit stays in the icon, and each flat layer lies in front of the one before it.
 */
#include "ui/dressing/icon.h"

#include "character/dressing/color.h"
#include "character/dressing/face.h"
#include "character/dressing/foot.h"
#include "character/dressing/hat_ids.h"
#include "character/dressing/head.h"
#include "character/figure/composer.h"
#include "character/figure/held/held.h"
#include "core/manager.h"
#include "engine/branch.h"
#include "player/manager.h"

namespace {

using _Dressing::_type, _Dressing::_color;

// One icon while it is drawn, at the figure's own size.
struct Easel {
    Obj obj;
    Outfit worn;  // with the item on
    // The next free depth. Layer uses it and moves it on, so the order of the calls is the order
    // from back to front.
    int depth;
    // Set by Handheld for a light saber alone, and switched on again by Show once Fit has measured
    // the rest.
    Obj glow;  // hidden while the icon is measured

    // Drawn pictures have the figure's two pixels in a unit.
    void Layer(const std::string& Name, Color Tint = {}) {
        sprite(obj, Name, {.scale = {0.5f, 0.5f}, .depth = depth++, .color = Tint});
    }
    void Swatch(const char* Part, Color Tint) { Layer(std::string("UI_Dressing_Slot_Color_") + Part, Tint); }
    // The colour comes from the outfit in worn, so an icon that bares skin matches its wearer, and
    // the icon of a body colour shows the colour that Show put there.
    Color Skin() const { return _color.bodys[_Dressing::Id__Color__Body(worn)]._color.standard; }

    // Reads face, head and hat out of worn, so the caller must have set those first. It leaves
    // depth as it was.
    Player__Image__Head Head() const {
        Player__Image__Head head = Image_Head(obj);
        Character__Sprite::Menu__Head__Refresh(head, worn, 1, Figure_Depths::Menu(depth));
        return head;
    }

    // A face lies on a bare skull of its own shape and colour.
    void Face() {
        // The face's slot names the picture of the skull that it belongs to, and two colours for
        // it.
        const auto& own = _Dressing::faces[_Dressing::Id__Face(worn)].slot.head;
        const auto skull = std::ranges::find_if(_Dressing::heads, [&](const Dressing_Head& head) {
            return head.sprite.head.sprite_Name == own.sprite_Name;
        });
        // The head is sought by the name of its picture, and its place in the table is its id. If
        // no head has that picture, head 0 serves.
        worn[_type.head] = skull == _Dressing::heads.end() ? 0 : skull - _Dressing::heads.begin();
        worn[_type.hat] = _Dressing::_id::hat.empty;
        const Player__Image__Head head = Head();
        // The head that was found brings its hair along, which would cover the skull, so both
        // roots of it are hidden.
        for (const Obj hair : {head.hair_Pivot, head.hair_Lower_Root}) hair.active(false);
        // Three upper layers share two colours: layers 0, 1 and 2 take colours 0, 1 and 0. The two
        // lower layers take 0 and 1.
        for (int layer = 0; layer < 3; ++layer) head.head_Upper[layer].color(own.colors[layer % 2]);
        for (int layer = 0; layer < 2; ++layer) head.head_Lower[layer].color(own.colors[layer]);
    }

    // Hair and hats are shown on a dummy.
    void Dummy(int Head_Id, int Hat_Id) {
        // Overwrites face, head and hat alike, which is why Draw must hand over the item's id and
        // can't leave it to worn. A head comes with the empty hat, a hat with head 0, and the face
        // is then hidden.
        worn[_type.face] = 0;
        worn[_type.head] = Head_Id;
        worn[_type.hat] = Hat_Id;
        const Player__Image__Head head = Head();
        for (const Obj face : {head.face_Lower_Root, head.face_Upper_Root}) face.active(false);
    }

    void Body() {
        // Head and held thing go back to 0 before the pose is looked up, because Image is given
        // the whole outfit and not the body alone.
        worn[_type.head] = worn[_type.handheld] = 0;
        Player__Image figure = Image_Body(obj);
        figure.head.head_Root.active(false);
        const int standing = Character__Sprite::Image(_id.idle.standard.standard, worn);
        Character__Sprite::Set__Body(figure, standing, worn, Figure_Depths::Menu(depth));
    }

    void Foot() {
        const auto& foot = _Dressing::foots[_Dressing::Id__Foot(worn)];
        // The pictures are numbered from 1, so a depth of 2 draws "_1" and then "_2" in front of
        // it. A foot without colours of its own is drawn in the colour of the skin.
        for (int layer = 0; layer < foot.slot.depth; ++layer)
            Layer("UI_Dressing_Slot_Foot_" + foot.slot.sprite_Name + "_" + std::to_string(layer + 1),
                  foot.color_.enable ? foot.slot.colors[layer] : Skin());
    }

    void Handheld() {
        const int I = _Dressing::Id__Handheld(worn);
        const auto& slot = _Dressing::handhelds[I].slot;
        // An empty hand has no object to build, so a flat picture stands for it.
        if (Held_Item::Empty(I)) return Layer("Dressing_Slot_" + slot.sprite_Name);
        Player__Image figure;
        // The built object is stored in the figure before the setup runs, since the setup is given
        // the figure; the reference then reaches the same parts.
        const auto& held = figure.handheld = Image_Handheld(obj);
        Character__Sprite__Handheld__Setup::_Set(figure, worn, _id.idle.standard.standard, {.Reset = true});
        held.root.scale(slot.scale);
        held.angle.angle(slot.angle);
        // Hidden by default, and for a light saber switched on again after measuring, so that its
        // glow doesn't make the icon smaller.
        held.trilinear.pivot.active(false);
        if (Held_Item::Light_Saber(I)) {
            glow = held.trilinear.pivot;
            // Takes a depth before the other sprites do, which puts the glow behind them.
            held.trilinear.sprite.depth(depth++);
        }
        for (const Sprite part : held.sprites) part.depth(depth++);
    }

    void Swatch__Head(Color Back, Color Front) {
        Swatch("Head_Back", Back);
        Swatch("Head_Front", Front);
    }

    void Swatch__Hair() {
        // Only one of these two is the item itself: the head's colour is lent by the outfit, while
        // the hair's was put into worn by Show.
        const auto& head = _color.heads[_Dressing::Id__Color__Head(worn)]._color;
        const auto& hair = _color.hairs[_Dressing::Id__Color__Hair(worn)]._color;
        Swatch__Head(head.back, head.front);
        Swatch("Hair_Back", hair.back);
        Swatch("Hair_Front", hair.front);
    }

    void Swatch__Face(const char* Part, const _Dressing::Types::Color_Common& Dye) {
        // A dye for the face carries head colours of its own, and these are used instead of the
        // outfit's.
        Swatch__Head(Dye.slot.head.colors[0], Dye.slot.head.colors[1]);
        Swatch(Part, Dye.color);
    }

    void Draw(int Type, int I) {
        switch (Type) {
            case _type.face: return Face();
            case _type.head: return Dummy(I, _Dressing::_id::hat.empty);
            case _type.hat: return Dummy(0, I);
            case _type.body: return Body();
            case _type.foot: return Foot();
            case _type.handheld: return Handheld();
            case _type._color.head: return Swatch__Head(_color.heads[I]._color.back, _color.heads[I]._color.front);
            case _type._color.body: return Swatch("Body", Skin());
            case _type._color.hair: return Swatch__Hair();
            case _type._color.eyeball: return Swatch__Face("Eyeball", _color.eyeballs[I]);
            case _type._color.eyelid:
                Swatch__Face("Eyelid", _color.eyelids[I]);
                // The pupil goes on top in the outfit's own eyeball colour, as a dye for the
                // eyelid has none.
                return Swatch("Pupil", _color.eyeballs[_Dressing::Id__Color__Eyeball(worn)].color);
            case _type._color.nose: return Swatch__Face("Nose", _color.noses[I]);
            default: return Swatch__Face("Mouth", _color.mouths[I]);
        }
    }
};

// The icons of a type keep to one size if they can.
float Largest(int Type) {
    // Each limit is a whole number of sixths (6, 7, 12 and 8), so taking the smaller of limit and
    // fit in Fit stays on that grid.
    switch (Type) {
        case _type.head:
        case _type.hat: return 1;
        case _type.body: return 7 / 6.f;
        case _type.handheld: return 2;
        default: return 4 / 3.f;
    }
}

// In sixths, at which a unit is whole pixels.
void Fit(Obj Icon, int Type, float Room) {
    const Extent extent = painted(Icon);
    // The floor of 1 keeps an icon with nothing painted from dividing by zero, and one smaller
    // than a unit from growing beyond the room.
    const float fits = Room / std::max({extent.size().x, extent.size().y, 1.f});
    // A room of 14 and a longer side of 12 give 7 sixths: a body is drawn at 7/6, a hat at its
    // limit of 1. The 0.15 forgives a near miss: a side of 14.2 gives 5.92 sixths and still counts
    // as 6.
    const float scale = std::min(std::floor(fits * 6 + 0.15f) / 6, Largest(Type));
    Icon.scale({scale, scale});
    // The origin of a piece of the figure needn't be its middle, so the scaled middle is moved
    // back onto the parent's origin.
    Icon.at({-extent.middle().x * scale, -extent.middle().y * scale});
}

}  // namespace

void Dressing_Icon::Show(Obj Content, int Type, int I, const Style& style) {
    prune(Content);
    Easel easel{object(Content), style.worn ? *style.worn : mag->player->dressing_Id, style.depth};
    // Must come before Draw, which finds most items through worn.
    easel.worn[Type] = I;
    easel.Draw(Type, I);
    Fit(easel.obj, Type, style.room);
    // Only after Fit, or the glow would count towards the size.
    easel.glow.active(true);
}

// A plain tinted square of 14 units, the same as the default room of an icon.
void Dressing_Icon::Portrait__Color__Background(Obj Content, Color Tint, int Depth) {
    prune(Content);
    sprite(Content, "UI_White", {.width = 14, .height = 14, .depth = Depth, .color = Tint});
}
