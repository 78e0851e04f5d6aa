/*
 * Decides which controls over the world are shown, and carries out what some of their buttons ask
 * for. Opening takes three steps: Init__First builds the objects and settles the chosen slot,
 * Init__Second fills them once the world is there, and Init__Third brings back the saved build
 * mode. From then on Arrange works out the visibility anew from the game's state, the camera, the
 * tutorial and the open tools. Code elsewhere should therefore change that state and not the roots
 * that Arrange sets, or its choice is overwritten.
 */
#include "ui/hud/gameplay.h"

#include "audio/sound_manager.h"
#include "blocks/drawing/sound.h"
#include "character/states/term.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_terms.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "player/manager.h"
#include "progress/player_guide.h"
#include "progress/tutorial.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "render/view/grid_manager.h"
#include "ui/building/playback.h"
#include "ui/building/tile_edit.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/hud/update_notice.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/menus.h"
#include "world/edit/record.h"

using Storage = UI__Gameplay__Storage;
using Toolbar = UI__Gameplay__Toolbar;

static constexpr auto& refusal = text_Row.network.multiplayer.common._common;

static constexpr int nothing = Toolbar_Slot{}.id._null;

void UI__Gameplay::Init__First() {
    static int at_Home = nothing;  // was chosen there when he went on a visit: it goes along, and is chosen again
    const int chosen = Toolbar::slot.id.select;
    const bool visits = mag->multi->Term__Visitor();
    _shovel.is_Active = true;
    Build();
    // With slot 2 chosen at home, a visit stores 2 and keeps it chosen. Back at home the exchange
    // below returns 2 and empties the store, so a later start without a visit finds nothing and
    // leaves the choice to Init__Second. A chosen eraser is stored as well, though the visit
    // begins with nothing.
    if (visits) at_Home = chosen;
    // Nobody there could undo what its first touch digs up.
    const int along = chosen == Toolbar::slot.id.eraser ? nothing : chosen;
    Toolbar::slot.id.select = visits ? along : std::exchange(at_Home, nothing);
    button_Shovel_Root.active(false);  // until `Arrange` knows better
    live<HUD>->Layout();
}

void UI__Gameplay::Init__Second() {
    const int chosen = Toolbar::slot.id.select;
    // A choice below 0 is no index into the slots, so that test must come before the lookup. A
    // chosen slot without a tile counts as empty too.
    const bool empty = chosen == nothing || (chosen >= 0 && !Toolbar::slots[chosen].tile_id);
    // A visitor may stand there with nothing chosen, which is what Init__First gives him in place
    // of the eraser.
    if (empty && !mag->multi->Term__Visitor()) Toolbar::Select__First();
    Toolbar::Refresh();
    mag->grid->root.active(false);
    Arrange();
    Storage::Refresh();
    Network__Refresh();
}

void UI__Gameplay::Init__Third() {
    // Goes through Shovel__Set and not Shovel, as bringing back a saved choice should neither be
    // heard nor be saved again.
    if (no_tutorial() && Global.setting.toolbar.save_Status) Shovel__Set(Global.toolbar.status);
    if (no_tutorial() && Term__Shovel()) Toolbar::Refresh();
    Arrange();
}

void UI__Gameplay::Layout() {
    live<HUD>->Layout();
    Coord__Refresh();
    Toolbar::Refresh();
}

void UI__Gameplay::_Update() {
    Toolbar::_Update();
    Read_Outs__Update();
    UI__Gameplay__Video::Update_();
    UI__Gameplay__Update::_Update();
    // The alpha moves by at most 2 a second towards what is wanted, so the full 0.5 takes a
    // quarter of a second. In a frame of 0.02 seconds it goes from 0.1 to 0.14; once the goal lies
    // within a step it is met exactly, without swinging past it.
    const float step = 2 * frame_time(), wanted = Special__Shown() ? 0.5f : 0;
    shadow.alpha(std::clamp(wanted, shadow.alpha() - step, shadow.alpha() + step));
    if (UI__Gameplay__Tool::Term__Tv_Remote()) UI__Gameplay__Tv_Remote::_Update();
    UI__Gameplay__Instrument::_Update();
}

std::span<const HUD_Part> UI__Gameplay::Opening_Parts() { return live<HUD>->parts; }

bool UI__Gameplay::Pad__Shown() { return mag->ui->gameplay_Control.shown(); }

// Gives 0 for whatever is not a piece of the pad, and also while there are no controls at all. The
// middle of the cross is not listed either, so it takes the touch but holds no key.
unsigned UI__Gameplay::Pad__Keys(Obj touched) {
    if (live<HUD>)
        for (const auto& [obj, keys] : live<HUD>->pad)
            if (obj == touched) return keys;
    return 0;
}

// ---- what is shown

void UI__Gameplay::Arrange() {
    // Each condition is worked out from the present state and nothing is remembered from the last
    // run, so the order in which states follow each other does not matter. A child is shown only
    // if its parents are too; that is why many lines below do not repeat the tests of the root
    // they hang on.
    constexpr auto& state = _State.gameplay;
    constexpr auto& lesson = tutorial_Id;
    const auto taught = Tutorial::Term__Reached;
    const bool all = taught(lesson.end.face.ui_On), wide = mag->camera->Term__Zoom__Max(), special = Term__Special(),
               strip = Storage::Term__Shown(), single = mag->multi->Term__Status__Single(),
               toggling = Main.state == state.toggle, playback = Main.state == state.playback, pad = !wide && !toggling;

    // A page, a tool or a game takes the place of the controls, or the world is seen alone.
    const bool covered = UI__Menu::Term__Open() || live<Full_Screen> || Main.state == state.hide ||
                         Main.state == state.tile_Edit || Main.state == state.take_Photo;
    // Playback hides the usual controls but not the second root, whose buttons are turned off one
    // by one further down.
    main_Root.active(!covered && !playback && !UI__Gameplay__Instrument::Term__Alone());
    Player__Guide::Show(!covered && !playback && pad);
    second_Root.active(!covered);
    special_Root.active(Special__Shown());
    // The window belongs to ordinary play, so it is closed as soon as the state, the widest view
    // or an open tool ends that.
    if (Main.state != state.active || wide || special) UI__Gameplay__Window::Disable();

    // Toggle mode leaves only the button that ends it.
    const bool usual = all && !toggling;
    button_Zoom_Root.active(usual);
    button_Network_Sprite.obj.active(usual);
    button_Menu_Obj.active(taught(lesson.save.menu.stay) && !toggling);
    Storage::button_Sprite.obj.active(usual && !wide);
    Storage::root.active(strip);
    Storage::Arrange(toggling);
    storage_Bg_Obj.active((strip || wide) && !toggling);
    mag->ui->gameplay_Control.active(pad);
    video_Button_Root.active(UI__Gameplay__Video::Term__Mode() && pad);
    // An open tool takes the place of the lower corners, but in the widest view it is not shown
    // itself, so they come back.
    for (const Obj pivot : bottom_Pivots) pivot.active(wide || !special);
    Read_Outs__Arrange(all && !strip && !wide && !special, usual);

    top_Left_Root.active(taught(lesson.build.backward.stay) && !strip && (wide || !special));
    UI__Gameplay__Instrument::Top_Left__Enable(!strip);
    button_Voice_Sprite.obj.active(mag->multi->Term__Type__World());
    // The root of undo and redo serves as the memory of what was last shown, so the refreshes run
    // only when the player goes from being alone to being in a room or back. Build leaves that
    // root on and the other off, which fits a start alone.
    if (single != build_Record_Root.active()) {
        build_Record_Root.active(single);
        multiplayer__Root.active(!single);
        if (single) Tile__Record::Refresh();
        else Player__Refresh();
    }

    button_Hide.active(wide && !playback);
    for (const Sprite button : {button_Zoom_Playback_Sprite, button_Zoom_Edit_Mode_Sprite}) {
        button.obj.active(wide && !playback);
        // These stay visible when they can't be used and are only dimmed, by the same test that
        // Start__Alone makes before it starts anything.
        UI__Manager::Button__Alpha(button, Storage::Term_Button_Enable());
    }

    // The tutorial brings the toolbar before it lets the player build, and then never takes it away.
    const bool builds = taught(lesson.build._build.stay), free = Term__Build() || mag->Term__Tutorial();
    button_Toolbar_Root.active(free);
    // The shovel button and the toolbar exclude each other: the button needs the lesson reached
    // and the shovel off, the toolbar the shovel on or the lesson not yet reached.
    button_Shovel_Root.active(free && builds && !toggling && !Term__Shovel());
    // The toolbar is built under button_Toolbar_Root, so it needs no test of its own for whether
    // the player is free to build.
    Toolbar::root.active(taught(lesson.build.menu.stay) && !toggling && (Term__Shovel() || !builds));
}

void UI__Gameplay::Hide() {
    Main.State__Set(_State.gameplay.hide);
    mag->sound->Tap();
}
void UI__Gameplay::Show() {
    Main.State__Set(_State.gameplay.active);
    Network__Refresh();
    mag->sound->Tap();
}

void UI__Gameplay::Check__Active() {
    if (mag->Term__Tutorial()) return;
    UI__Gameplay__Explore::Enable__Spring();
    Network__Refresh();
    UI__Voice::Clear();
}

// ---- build mode

void UI__Gameplay::Shovel__Set(bool Enable_) {
    _shovel.is_Active = Enable_;
    if (Enable_) Toolbar::Refresh__Handheld();
    mag->graphic->Refresh__Now();
}

// The player's own choice: besides the switch itself it is saved, for Init__Third to find, and
// heard.
void UI__Gameplay::Shovel(bool Enable_) {
    Shovel__Set(Enable_);
    Toolbar__Status__Save(Enable_);
    mag->sound->Tap();
}

void UI__Gameplay::Toolbar__Status__Save(bool Status) { Global::Save(Global.toolbar.status, Status); }

bool UI__Gameplay::Term__Build() {
    // The widest view is asked first and is enough by itself, so there neither the player's state
    // nor an open instrument stands in the way.
    return mag->camera->Term__Zoom__Max() || (!term.Special(mag->player->state) && !Term__Special());
}

// ---- instruments and the remote control

bool UI__Gameplay::Term__Special() {
    return UI__Gameplay__Tool::Term__Tv_Remote() || UI__Gameplay__Instrument::Term__Open();
}

// Neither in the widest view nor in a picture that the player takes.
bool UI__Gameplay::Special__Shown() {
    constexpr auto& state = _State;
    static constexpr auto picture =
        any(state.gameplay.hide, state.gameplay.take_Photo, state.menu.photo, state.menu.texture);
    // The tool stays open meanwhile and only its picture goes, so it is back when the view or the
    // state changes again.
    return Term__Special() && !mag->camera->Term__Zoom__Max() && !picture(Main.state);
}

void UI__Gameplay::Shadow__Disable() { shadow.alpha(0); }

void UI__Gameplay::Instrument__Sound__Check(bool Is_Sound) {
    if (Is_Sound) mag->sound->Background__Refresh();
    else mag->sound->Background__Stop();
    Block__Sound::_Set();
}

// ---- what buttons lead to

static void Start__Alone(void (*Start)()) {
    // The note does not end the call. Whether the start runs is decided by the next test alone.
    if (mag->multi->Term()) UI__Note::_Start(wording(refusal.single_Mode_Only), UI__Note::_time._short);
    if (Storage::Term_Button_Enable()) Start();
}

void UI__Gameplay::Playback__Start() { Start__Alone(UI__Gameplay__Playback::_Start); }
void UI__Gameplay::Tile_Edit__Start() { Start__Alone(UI__Gameplay__Tile_Edit::_Start); }

void UI__Gameplay::Player__Input() {
    // This relies on guests filling the places from 0 without gaps: none at 0 means nobody is
    // there, none at 1 means a single one, who is opened directly without the list.
    if (!mag->guest->Term__Guest(0)) UI__Note::_Start(wording(refusal.no_Other_Player), UI__Note::_time._short);
    else if (!mag->guest->Term__Guest(1)) Network__Multiplayer__Player_List::Input__Player(0);
    else Network__Multiplayer__Player_List::_Start();
}

void UI__Gameplay::Player__Refresh(float Share) {
    UI__Manager::Button__Alpha(button__Player__Sprite, mag->guest->Term__Guest(0), Share);
}
