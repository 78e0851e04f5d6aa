/*
 * Takes a picture of the world, shows it as a print and lets the player keep a copy. Take_Photo
 * puts up a fresh page and switches the state; _Update then waits, captures, lets the flash fade
 * and opens the menu. The empty or filled path tells the stages before and after the capture
 * apart. Close ends every way out: it removes the temporary file and the registered picture, and
 * returns to playback if the photo was asked for there.
 */
#include "ui/building/photo.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/path.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "engine/outside.h"
#include "engine/passing_picture.h"
#include "progress/task.h"
#include "ui/building/keepsake.h"
#include "ui/building/playback.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/picture_view.h"
#include "ui/kit/ripple.h"
#include "ui/kit/side.h"
#include "ui/kit/tint.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"
#include "world/files/copy.h"

namespace {

constexpr int width = 2048;
// In order: the wait before the capture, the fading of the flash, and a rest before the menu
// opens.
constexpr struct { float ready, flash, end; } _time{0.5f, 1, 0.5f};
// The print is drawn by this name, so Capture must register the picture before Menu runs; Close
// replaces it with an empty one.
constexpr std::string_view shown_As = "Photo";

struct Photo : MyBehaviour {
    int state_Before = 0;
    float timer = 0;
    std::string path;  // none until it is taken
    std::string kept;  // the copy among the player's pictures
    Picture_Id picture = 0;
    Obj finder, print, save;

    void _Update();
    bool Capture();
    void Menu();
    bool Keep();
    void Input__Save();
    void Close();
};

bool Photo::Capture() {
    const std::string& folder = _Path.local._temporary.photo;
    path = folder + "/" + Keepsake::Name() + ".png";
    // The picture is taken before the flash and the finder are made, so that neither is on it.
    Picture taken = Data__Snapshot::Texture2D_Get(width);
    // The file has to be written first, as the next step moves the pixels away.
    if (!taken || !folder_make(folder) || !png_write(path, taken)) return false;
    picture = picture_replace(shown_As, std::move(taken));

    UI__Manager::Color__Take_Photo();
    finder = sprite(obj, look::sized("UI_Cursor", _Screen._width.standard - 16, _Screen._anchor.height - 16)).obj;
    mag->sound->Take_Photo();
    return true;
}

void Photo::_Update() {
    if (path.empty()) {
        // Goes on to the failure below only if the wait is over and Capture returned false.
        if (!Term_Timer(timer, _time.ready, true) || Capture()) return;
        Close();
        return UI__Note::_Start(wording(text_Row.photo.fail));
    }
    if (Term_Timer(timer, _time.flash + _time.end, false)) return Menu();
    // At 0.25 the flash still has an alpha of 0.75, from 1 on it is 0; the limit keeps it there
    // during the rest of 0.5.
    live<UI__Color__Prefab>->sprite.alpha(std::max(1 - timer / _time.flash, 0.f));
}

// The print lies askew on one side, the offer to keep it on the other.
void Photo::Menu() {
    finder.destroy();
    const Obj root = UI__Menu::Open(_State.menu.photo, {.title = wording(text_Row.photo.title), .silent = true});
    const Picture& taken = ::picture(picture);
    const Vec2 size = UI__Texture::Fit({1.f * taken.width, 1.f * taken.height}, {90, 54});
    const int wide = size.x, high = size.y;
    print = object(root, {.x = sided(-41), .y = -7, .angle = sided(5)});
    collider(print, size + Vec2{8, 14});
    // A print of 80 by 40 gets a sheet of 86 by 50 whose centre lies 2 lower: a rim of 3 at the
    // top and the sides, and 7 at the bottom.
    const auto paper = [&](Vec2 at, int depth, Color color) {
        sprite(print, "UI_White",
               {.x = at.x, .y = at.y - 2, .width = wide + 6, .height = high + 10, .depth = depth, .color = color});
    };
    // A translucent sheet, shifted right and down and one depth behind the paper, serves as its
    // shadow.
    paper({1, -1.5f}, 3, {0.3f, 0.15f, 0, 0.3f});
    paper({}, 4, {});
    sprite(print, shown_As, {.width = wide, .height = high, .depth = 5});
    sprite(print, "UI_Menu_Photo_Zoom", {.x = sided(size.x / 2 - 2), .y = -size.y / 2 - 1, .depth = 6});

    const Obj offer = object(root, {.x = sided(54), .y = -7});
    Language_Set(label(offer, "", {.y = 14, .depth = 5, .color = look::ink, .wrap = 70}),
                 wording(text_Row.photo.share));
    save = sprite(offer, "UI_Board_72x21", {.y = -13, .depth = 5}).obj;
    collider(save, {76, 26});
    sprite(save, "UI_Menu_Photo_Save", {.x = sided(-24), .y = 1, .depth = 6});
    Language_Set(
        label(save, "",
              {.x = sided(7.5f), .y = 1, .depth = 6, .color = look::cream, .outline = look::edge, .width = 46}),
        wording(text_Row.photo.gallery));
    mag->sound->Film();
    // From here the menu's update counts how long the page has been up, which Back compares with
    // its minimum.
    timer = 0;
}

void Photo::Close() {
    obj.destroy();
    // Only the temporary file goes; a copy made by Keep lies in another folder and stays.
    folder_remove(_Path.local._temporary.photo);
    UI__Menu::Close();
    picture_replace(shown_As, {});
    live<UI__Input__Effect__Prefab>->Disable();
    // Playback has to set its state again and hide the player and the objects once more.
    if (state_Before == _State.gameplay.playback) UI__Gameplay__Playback::Resume();
}

// The page comes up by itself: a click or a key that was meant for the world must not throw the photo away.
void Back() {
    constexpr float at_Least = 0.4f;
    if (live<Photo>->timer > at_Least) live<Photo>->Close();
}

// One copy, however often it is asked for.
bool Photo::Keep() {
    // The disk is asked, not a flag: a copy that has been removed meanwhile is written again,
    // under a new name.
    if (file_exists(kept)) return true;
    kept = Keepsake::Path(User_Folder::pictures, ".png");
    const auto bytes = file_read(path);
    // False if the temporary file can't be read, no folder could be made or the writing fails.
    return bytes && !kept.empty() && file_write(kept, *bytes);
}

void Photo::Input__Save() {
    if (confined()) return;
    if (!Keep()) {
        mag->sound->Tap();
        return UI__Note::_Start(wording(text_Row.photo.fail));
    }
    _Task::Kept(_Task::photo);
    Keepsake::Tell(kept);
    mag->sound->Save();
}

}  // namespace

void UI__Gameplay__Photo::Take_Photo() {
    live<Photo>.obj.destroy();
    // The state that is left goes into the new page, where Close looks it up.
    page<Photo>(UI__Gameplay::root).state_Before = std::exchange(Main.state, _State.gameplay.take_Photo);
    UI__Gameplay::Shadow__Disable();
    live<UI__Input__Effect__Prefab>->Disable();
}

void UI__Gameplay__Photo::Keep() {
    // Before the capture there is no file to copy. The result is dropped, so a failure here shows
    // no note, unlike in Input__Save.
    if (live<Photo> && !live<Photo>->path.empty() && !confined()) live<Photo>->Keep();
}

const Listed_Screen take_photo{{
    .state = _State.gameplay.take_Photo,
    .pass = Pass::gameplay,
    .update = [] { live<Photo>->_Update(); },
    .outside = stays,
}};

const Listed_Screen photo_menu = menu_screen({
    .state = _State.menu.photo,
    .update = [] { live<Photo>->timer += frame_time(); },
    .taps = {{&Photo::print, [](const Photo& photo) { UI__Texture::_Start(photo.picture, UI__Texture::photo); }},
             {&Photo::save, &Photo::Input__Save}},
    .outside = stays,
    .back = Back,
});
