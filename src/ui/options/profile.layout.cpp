/*
 * Draws the profile page and keeps it up to date. Build makes the three rows for name, gender and
 * birthday once, and leaves the name, the gender pictures and the date empty. Refresh fills these
 * from the stored values and can run again after every change, but only once Build has made the
 * labels and sprites it writes to.
 */
#include "ui/options/profile.h"
#include "core/palette.h"
#include "text/date.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

static constexpr auto& text = text_Row.menu._profile;

// A white box that is touched to write in it.
static Obj Field(Obj row, float x, int width, int height, Color paper = {}) {
    // x is passed through sided() here, so callers give it unturned. The touch area is 2 wider
    // than the box and always 23 high.
    const Obj box = object(row, {.x = sided(x), .y = 0.5f});
    collider(box, {width + 2.f, 23});
    sprite(box, look::sized("UI_Fill", width, height), {.depth = 4, .color = paper});
    sprite(box, look::sized("UI_Rim", width, height), {.depth = 5, .color = _Palette._brown.b._3});
    return box;
}

void UI__Menu__Option__Profile::Build() {
    const auto row = [&](float y, int Caption) {
        const Obj strip = sprite(obj, "UI_Fill_178x26", {.y = y, .depth = 3, .color = look::strip}).obj;
        const Label caption = label(strip, "", {.y = 0.5f, .depth = 5, .color = look::ink, .width = 41});
        Language_Set(caption, wording(Caption));
        Label_Language_Pivot(caption, -1, -82);
        return strip;
    };

    const Obj name = row(25, text.name);
    name_Field = Field(name, 11, 98, 19);
    name_Label = label(
        name_Field, "",
        {.x = sided(-6), .y = 0.5f, .font = Font::dynamic, .size = 8, .depth = 6, .color = look::ink, .width = 76});
    Language_Font_(name_Label, current());
    sprite(name_Field, "UI_Menu_Profile_Pen", {.x = sided(40), .y = 0.5f, .scale = {sided(1), 1}, .depth = 6});
    dice = Field(name, 73.5f, 21, 19, _Palette._orange.b._1);
    sprite(dice, "UI_Menu_Icon_Dice", {.y = 0.5f, .depth = 6});

    const Obj gender = row(0, text.gender);
    // The pictures lie at -28.5, -2.5 and 23.5. Their touch areas are 25 wide at a distance of 26,
    // so they don't overlap. Their names stay empty until Refresh.
    for (int i = 0; Sprite & one : genders) {
        one = sprite(gender, "", {.x = sided(-28.5f + 26 * i++), .y = 0.5f, .depth = 5});
        collider(one.obj, {25, 23});
    }
    gender_Cursor = sprite(gender, "UI_Cursor_23x23", {.depth = 7}).obj;

    const Obj birthday = row(-25, text.birthday);
    constexpr struct {
        int caption;
        float x;
        int width;
    } boxes[] = {{text.day, -23, 30}, {text.month, 9, 30}, {text.year, 43, 34}};
    // Where the year comes first, the boxes are mirrored around this: day goes from -23 to 45,
    // month from 9 to 13 and year from 43 to -21. The row still reaches from -38 to 60.
    constexpr float middle = 11;  // of the three
    for (const int part : {day, month, year}) {
        const auto& [caption, x, width] = boxes[part];
        const Obj box = birthday_Objs[part] =
            Field(birthday, _Localization::Term__Year_First() ? 2 * middle - x : x, width, 21);
        Language_Set(
            label(box, "",
                  {.y = 5.5f, .size = look::small, .depth = 6, .color = _Palette._brown.b._3, .width = width - 5.f}),
            wording(caption));
        birthday_Labels[part] = label(box, "", {.y = -2.5f, .depth = 6, .color = look::ink});
    }
}

void UI__Menu__Option__Profile::Refresh() const {
    const Values now = Stored();
    name_Label.text(isolated(shown_name(now.name)));

    // The order of these names has to be that of the gender ids, as i is compared with the stored
    // one.
    for (int i = 0; const std::string kind : {"Male", "Female", "Unknown"}) {
        genders[i].name("UI_Menu_Profile_Gender_" + kind + (i == now.gender ? "_On" : "_Off"));
        ++i;
    }
    gender_Cursor.at(genders[now.gender].obj.at());

    const auto show = [&](Part part, int offset, int limit, const char* unknown) {
        const int value = now.birthday[part];
        // 0 and values out of range show the question marks. The limit applies to the number
        // shown: with an offset of 543, a stored 9456 appears as 9999, and 9457 as unknown.
        birthday_Labels[part].text(value > 0 && value <= limit - offset ? std::to_string(value + offset) : unknown);
    };
    show(day, 0, 31, "??");
    show(month, 0, 12, "??");
    show(year, Year__Offset(), 9999, "????");
}
