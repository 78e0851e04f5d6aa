/*
 * Holds the table of the wardrobe's tabs and draws their signs. The wardrobe picks tabs from the
 * table by page and place, while Icon searches it by type and kind, so that other pages can show
 * the same pictures.
 */
#include "ui/dressing/tabs.h"

#include "engine/sprite.h"
#include "ui/kit/side.h"

static constexpr auto& of = _Dressing::_type;
static constexpr auto& body = _Dressing::body_Slot_Type;
static constexpr auto& held = _Dressing::handheld_Slot_Type;

// The rows follow the enumeration Page, and each has exactly per_Page tabs. The wardrobe counts on
// both when it turns an index into a tab, so a moved entry also changes what its saved selections
// mean.
const Dressing_Tab Dressing_Tab::all[pages][per_Page] = {
    {{of.face, 0, "UI_Menu_Icon_Dressing_Face"},
     {of.head, 0, "UI_Menu_Icon_Dressing_Head"},
     {of.hat, 0, "UI_Menu_Icon_Dressing_Hat"},
     {of.body, body.common, "UI_Menu_Icon_Dressing_Body"},
     {of.body, body.male, "UI_Menu_Icon_Dressing_Male"},
     {of.body, body.female, "UI_Menu_Icon_Dressing_Female"},
     {of.foot, 0, "UI_Menu_Icon_Dressing_Foot"}},
    {{of.handheld, held.hand, "UI_Menu_Icon_Dressing_Hand"},
     {of.handheld, held.nature, "UI_Menu_Icon_Dressing_Nature"},
     {of.handheld, held.food, "UI_Menu_Icon_Dressing_Food"},
     {of.handheld, held.drink, "UI_Menu_Icon_Dressing_Drink"},
     {of.handheld, held.daily, "UI_Menu_Icon_Dressing_Daily"},
     {of.handheld, held.weapon, "UI_Menu_Icon_Dressing_Hit"},
     {of.handheld, held.other, "UI_Menu_Icon_Dressing_Other"}},
    {{of._color.head, 0, "UI_Menu_Icon_Dressing_Color_Head"},
     {of._color.body, 0, "UI_Menu_Icon_Dressing_Color_Body"},
     {of._color.hair, 0, "UI_Menu_Icon_Dressing_Color_Hair"},
     {of._color.eyeball, 0, "UI_Menu_Icon_Dressing_Color_Eyeball"},
     {of._color.eyelid, 0, "UI_Menu_Icon_Dressing_Color_Eyelid"},
     {of._color.nose, 0, "UI_Menu_Icon_Dressing_Color_Nose"},
     {of._color.mouth, 0, "UI_Menu_Icon_Dressing_Color_Mouth"}},
};

const char* Dressing_Tab::Icon(int Type, int Kind) {
    for (const auto& page : all)
        for (const Dressing_Tab& tab : page)
            if (tab.type == Type && tab.kind == Kind) return tab.icon;
    // No tab has this type and kind. Callers without a kind pass 0, so bodies and held things are
    // found only if one of their kinds is 0.
    return "";
}

void Dressing_Tab::Sign(Obj Parent, int Type, int Kind, int Depth) {
    sprite(Parent, Icon(Type, Kind), {.depth = Depth + 1});
    // Relies on the colours being numbered after all other types, starting with that of the head.
    if (Type >= of._color.head) Palette(Parent, Depth);
}

void Dressing_Tab::Palette(Obj Parent, int Depth) {
    // One above the icon, which itself lies one above Depth.
    sprite(Parent, "UI_Menu_Color_Badge", {.x = sided(5), .y = -5, .depth = Depth + 2});
}
