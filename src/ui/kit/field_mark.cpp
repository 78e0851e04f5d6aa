/*
 * Shows the state of a field with a single sprite. Show sets its name, colour and angle together,
 * and _Update moves the loading sign on by calling Show again, so it has to be called regularly
 * while loading.
 */
#include "ui/kit/field_mark.h"

#include "core/base_timers.h"
#include "core/palette.h"
#include "ui/kit/side.h"

Field_Mark Field_Mark::Build(Obj Parent, float X, int Depth) {
    Field_Mark made;
    made.sign = sprite(Parent, "", {.x = sided(X), .y = 0.5f, .depth = Depth, .hidden = true});
    return made;
}

void Field_Mark::Show(Kind Kind_) {
    kind = Kind_;
    sign.obj.active(kind != none);
    if (kind == loading) {
        sign.name(step % 2 ? "UI_Menu_Account_Input_Field_Loading_2" : "UI_Menu_Account_Input_Field_Loading_1");
        sign.color(_Palette.white);
    } else {
        sign.name(kind == right ? "UI_Menu_Account_Input_Field_True" : "UI_Menu_Account_Input_Field_False");
        sign.color(kind == right ? _Palette._green.b._2 : _Palette._red._2_25);
    }
    // Eight steps make one round: the two pictures alternate, and each pair stands a quarter turn
    // further. Step 5 is the second picture at -180, as step / 2 drops the remainder.
    sign.obj.angle(kind == loading ? -90 * (step / 2) : 0);
}

void Field_Mark::_Update() {
    if (kind != loading || !Timers::Term_Timer(timer, 0.1f, /*Loop_=*/true)) return;
    step = (step + 1) % 8;
    Show(loading);
}
