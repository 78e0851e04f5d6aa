/*
 * Lays out one octave of key sprites with a collider on each, then swaps their pictures by a bit
 * mask. Build loads the pictures and fills the faces, so it has to come before Show.
 */
#include "ui/instruments/piano_keys.h"

#include "engine/camera.h"
#include "ui/kit/look.h"

void Piano_Keys::Build(Obj Parent, const Form& form) {
    // Whole-number shares of the white key: 16 by 48 gives black keys of 10 by 28.
    const int narrow = form.width * 5 / 8, short_ = form.height * 7 / 12;
    for (const bool down : {false, true}) {
        const std::string state = down ? "_Down" : "_Up";
        white[down] = picture_id(look::sized("UI_Gameplay_Piano_Key_White" + state, form.width, form.height));
        black[down] = picture_id(look::sized("UI_Gameplay_Piano_Key_Black" + state, narrow, short_));
    }
    for (int key = 0; key < Note::keys; ++key) {
        const bool is_White = Note::Term__White(key);
        const Vec2 size = is_White ? Vec2(form.width, form.height) : Vec2(narrow + 1, short_);
        // A black key moves up by half the difference in height, (48 - 28) / 2 = 10, so that the
        // top edges line up.
        faces[key] = sprite(
            Parent, picture_name((is_White ? white : black)[0]),
            {.x = Note::Lane(key) * form.width, .y = (form.height - size.y) / 2, .depth = form.depth + 2 * !is_White});
        keys[key] = faces[key].obj;
        collider(keys[key], size);
    }
}

void Piano_Keys::Show(unsigned Down) const {
    for (int key = 0; key < Note::keys; ++key)
        faces[key].picture((Note::Term__White(key) ? white : black)[Down >> key & 1]);
}
