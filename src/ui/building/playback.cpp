/*
 * Wipes the tiles on the screen and puts them back in random order. _Start fades to black, Enable
 * prepares everything behind it, and the fade back in hands over to building, which _Update does
 * tile by tile. Stay ends the building, early or not, and offers hiding the buttons, a photo and
 * leaving. Leaving fades to black again, where Disable removes the page before the normal state
 * returns.
 */
#include "ui/building/playback.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "input/second_click.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/view/graphic_manager.h"
#include "ui/building/photo.h"
#include "ui/hud/hud.h"
#include "ui/manager.h"
#include "world/edit/show.h"
#include "world/grid/manager.h"

namespace {

using Gameplay = UI__Gameplay;

constexpr float fade_Speed = 2;
// tile_Max is the longest pause between two tiles, all_Max the time aimed at for all of them,
// sound the pause between two sounds.
constexpr struct { float tile_Max, all_Max, sound; } _time{0.1f, 10, 0.075f};

struct Playback : MyBehaviour {
    // During fade neither _Update nor Input__Skip does anything, so no tile comes back and no
    // button acts before the picture is there.
    enum { fade, build, stay } state = fade;
    struct Missing {
        int d, x, y, o;  // o: the shown cell
    };
    // The tiles still to come back: Take_Apart fills the list, _Update empties it.
    std::vector<Missing> tiles;
    float interval = 0, timer = 0, sound_Timer = 0;
    Sprite skip, hide, photo;

    void Build();
    void Take_Apart();
    void _Update();
    void Stay();
    void Input__Skip();
};

// Skipping becomes leaving, once all stands.
void Playback::Build() {
    auto& hud = make<HUD>(obj);
    const float right = _Screen._anchor.width_Half - 15, top = _Screen._anchor.height_Half - HUD::row_Top;
    skip = hud.Button(hud.obj, "UI_Gameplay_Skip", {.x = right, .y = top, .size = {22, 21}, .points = true});
    hide = hud.Button(hud.obj, "UI_Gameplay_Hide", {.x = right - 21, .y = top, .size = {20, 21}});
    photo = hud.Button(hud.obj, "UI_Gameplay_Photo", {.x = right - 42, .y = top, .size = {21, 21}});
    // Both wait for Stay, as they make sense only with the finished picture.
    hide.obj.active(false);
    photo.obj.active(false);
    hud.Layout();
}

// All that is no tile.
void Others__Enable(bool Enable_) {
    mag->player->image.root.active(Enable_);
    mag->objects->root.active(Enable_);
}

// The window is not drawn anew in this state, so what is wiped stays away. Its rim lies beyond the screen.
void Playback::Take_Apart() {
    Block__Animation::Clear();
    Block__State::Clear();
    Block__Effect::Clear();
    Block__Effect::_Set();
    const auto& tile = *mag->tile;
    const auto& [display, world] = mag->graphic->tiles;
    for (int i = 0; i < display.width; ++i)
        for (int j = 0; j < display.height; ++j) {
            // Columns wrap round the world's seam, rows don't.
            const int x = tile.Loop(world.bottom_Left.x + i), y = world.bottom_Left.y + j;
            const int o = mag->graphic->Object(i, j);
            if (o >= std::ssize(tile.clss)) continue;
            for (const Sprite one : tile.clss[o].all) one.alpha(0);
            tile.clss[o].string_Label.alpha(0);
            // Cells in the rim are wiped but not listed, so that no time goes into tiles out of
            // sight. With a width of 20, columns 2 to 16 are listed.
            if (i < 2 || j < 2 || i > display.width - 4 || j > display.height - 4) continue;
            // Each layer counts by itself: a cell with two visible layers gives two entries, which
            // may come back at different times.
            for (int d = 0; d < _Tile::depth.display; ++d)
                if (const int id = tile.Id_(x, y, d); id > _Tile::empty && !Block__Common::Term__Hidden_Block(id))
                    tiles.push_back({d, x, y, o});
        }
    // 50 tiles would get 0.2 each and are held to 0.1, which makes 5 seconds; 400 get 0.025, which
    // makes 10. As _Update sets at most one per frame, very many take longer. The lower limit of 1
    // avoids a division by zero on an empty screen.
    interval = std::min(_time.all_Max / std::max<float>(tiles.size(), 1), _time.tile_Max);
}

void Playback::_Update() {
    if (state != build) return;
    if (Term_Timer(timer, interval, true)) {
        // Nothing was listed, as over an empty stretch of sky.
        if (tiles.empty()) return Stay();
        // The chosen tile changes places with the last one, so that it can be removed without
        // moving the others.
        std::swap(tiles[random_int(0, tiles.size())], tiles.back());
        const auto [d, x, y, o] = tiles.back();
        tiles.pop_back();
        mag->block->_Set(d, x, y, o);
        Tile_Show::Add(Spot(x, y), mag->tile->Id_(x, y, d));
        if (tiles.empty()) return Stay();
    }
    if (Term_Timer(sound_Timer, _time.sound, true)) mag->sound->Tile__Add();
}

void Playback::Stay() {
    state = stay;
    Second_Click::Switched();
    skip.name("UI_Gameplay_Quit");
    hide.obj.active(true);
    photo.obj.active(true);
    // Drawn anew because skipping leaves tiles in the list, and those of the rim were never on it.
    mag->graphic->Refresh__Now();
    mag->graphic->Refresh__Update();
}

// ---- in and out, each through black

void Enable() {
    auto& playback = page<Playback>(Gameplay::second_Root);
    playback.Build();
    playback.Take_Apart();
    UI__Gameplay__Playback::Resume();
    // Building starts only from the fade's callback; until then the state stays at fade.
    mag->ui->Fade_Set(UI__Manager::from_Black, fade_Speed, [] { live<Playback>->state = Playback::build; });
}

void Disable() {
    live<Playback>.obj.destroy();
    Others__Enable(true);
    // An own state lasts through the fade, and the game becomes active only in the callback.
    Main.State__Set(_State.gameplay.playback_Fade);
    mag->ui->Fade_Set(UI__Manager::from_Black, fade_Speed, [] { Main.State__Set(_State.gameplay.active); });
}

void Playback::Input__Skip() {
    // The first press ends the building, the next one leaves. Setting fade below makes further
    // presses do nothing while the screen darkens.
    if (state == fade) return;
    mag->sound->Tap();
    if (state == build) return Stay();
    state = fade;
    mag->ui->Fade_Set(UI__Manager::to_Black, fade_Speed, Disable);
}

void Buttons__Enable(bool Enable_) {
    // Touches beside the buttons also come here when the buttons are showing; they must cause no
    // sound.
    if (live<Playback>.obj.active() == Enable_) return;
    live<Playback>.obj.active(Enable_);
    Second_Click::Switched();
    mag->sound->Tap();
}

bool staying() { return live<Playback>->state == Playback::stay; }

}  // namespace

void UI__Gameplay__Playback::_Start() {
    Main.State__Set(_State.gameplay.playback_Fade);
    mag->ui->Fade_Set(UI__Manager::to_Black, fade_Speed, Enable);
    mag->sound->Tap();
}

// Used on entering, too: Enable calls it once the tiles are wiped.
void UI__Gameplay__Playback::Resume() {
    Main.State__Set(_State.gameplay.playback);
    Others__Enable(false);
}

bool UI__Gameplay::Term__Playback__Build() { return live<Playback> && live<Playback>->state == Playback::build; }

// With the buttons hidden, a touch anywhere brings them back, while the back key still skips or
// leaves.
const Listed_Screen build_playback{{
    .state = _State.gameplay.playback,
    .pass = Pass::gameplay,
    .update = [] { live<Playback>->_Update(); },
    .taps = {{&Playback::skip, &Playback::Input__Skip},
             {&Playback::hide, [] { Buttons__Enable(false); }, staying},
             {&Playback::photo, UI__Gameplay__Photo::Take_Photo, staying}},
    .outside = [] { Buttons__Enable(true); },
    .back = [] { live<Playback>->Input__Skip(); },
}};
