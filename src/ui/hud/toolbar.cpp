#include "ui/hud/toolbar.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "input/input_manager.h"
#include "net/multiplayer.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "progress/goals/goals.h"
#include "progress/tutorial.h"
#include "progress/unlock.h"
#include "render/view/converter_position.h"
#include "render/view/graphic_manager.h"
#include "ui/catalogue/catalogue.h"
#include "ui/dressing/icon.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar_view.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "world/edit/converter.h"
#include "world/files/manager.h"
#include "world/grid/manager.h"

using Self = UI__Gameplay__Toolbar;

static constexpr int none = -1;
static Toolbar_View& view() { return *live<Toolbar_View>; }

// The tiles as they would be built now: many turn with the player.
static void Icons__Show() {
    view().facing = mag->player->phy.direction;
    for (int i = 0; i < Self::number; ++i)
        if (const auto& [tile, letter] = Self::slots[i]; tile != _Tile::empty)
            view().icons[i].Show(Converter__Tile__Direction::Change(tile), {.letter = letter});
}

void Self::Refresh() {
    view().press = {};
    Refresh__Handheld();
    for (int i = 0; i < number; ++i) {
        const Tile_Icon& icon = view().icons[i];
        const bool filled = slots[i].tile_id != _Tile::empty;
        icon.obj.at({});
        icon.obj.active(filled);
        view().plus[i].active(!filled);
    }
    Icons__Show();
    const auto& id = slot.id;
    const Obj selected = id.select == id.dropper  ? button_Dropper_Obj
                         : id.select == id.eraser ? button_Eraser_Obj
                         : id.select >= 0         ? slot_Objs[id.select]
                                                  : Obj{};
    view().cursor.active(static_cast<bool>(selected));
    view().cursor.at(selected.at());
    // Wires and clear blocks are seen only while they can be laid or erased.
    mag->graphic->Refresh__Now();
}

void Self::Refresh__Handheld() {
    if (!live<Toolbar_View>) return;
    view().empty_Hand.active(mag->player->Term__Handheld__Standard());
    view().handheld.active(!view().empty_Hand.active());
    if (view().handheld.active())
        Dressing_Icon::Show(view().handheld, _Dressing::_type.handheld, mag->player->Handheld__Id(), {.room = 11});
}

void Self::Select__First() {
    const auto first = std::ranges::find_if(slots, &Slots::tile_id);
    if (first != slots.end()) slot.id.select = first - slots.begin();
    Refresh();
}

void Self::Set(int Slot, Slots Content) {
    slots[Slot] = std::move(Content);
    slot.id.select = Slot;
    _slot_Disable.let_Go = false;
    Data__Manager::Save__Block_Slot(0);
    Refresh();
}

static void Select(int What) {
    Second_Click::Switched();
    Self::slot.id.select = What;
    Self::_slot_Disable.let_Go = false;
    Self::Refresh();
    mag->sound->Tap();
}

// ---- a finger on a slot

bool Self::Input__Slot(int Slot) {
    if (!Tutorial::Try_Pass(tutorial_Id.build.menu.stay, Slot)) return false;
    if (slots[Slot].tile_id == _Tile::empty) UI__Menu__Tile::_Start(Slot);
    else if (mag->Term__Tutorial()) Select(Slot);
    else if (view().press.slot == none)
        view().press = {.slot = Slot, .finger = mag->input->tap, .start = mag->input->Tap__Finger().ui};
    return true;
}

bool Self::Term__Input(int Touch_Id) {
    return live<Toolbar_View> && view().press.slot != none && view().press.finger == Touch_Id;
}

void Self::Input__Stationary() {
    constexpr float time = 0.2f, range = 5;
    auto& press = view().press;
    const Vec2 at = mag->input->Tap__Finger().ui;
    press.held = true;
    press.moved |= Arithmetic::Distance(press.start, at) >= range;
    if (Timers::Term_Timer(press.timer, time, false) || press.moved)
        view().icons[press.slot].obj.at(camera(Layer::ui).obj.in(slot_Objs[press.slot], at));
}

void Self::Input__End() {
    if (!Term__Input(mag->input->tap)) return;
    const auto press = view().press;
    const auto under = std::ranges::find_first_of(slot_Objs, mag->input->touched);
    // A click that slips over the slot's edge throws nothing away.
    const int target = !press.moved ? press.slot : under == std::end(slot_Objs) ? none : under - slot_Objs;
    if (target == none) {
        slots[press.slot] = {};
        if (slot.id.select == press.slot) slot.id.select = slot.id._null;
        Data__Manager::Save__Block_Slot(0);
    } else if (target != press.slot) {
        Set(target, std::exchange(slots[press.slot], slots[target]));
        mag->sound->Tap();
    } else if (!press.moved) {
        if (slot.id.select == target) UI__Menu__Tile::_Start(target);
        else Select(target);
    }
    Refresh();
}

// ---- dropper and eraser

void Self::Dropper() { Select(slot.id.select == slot.id.dropper ? slot.id._null : slot.id.dropper); }
// The tutorial may have taken it for him just before: as long as it is asked for, no touch puts it away.
void Self::Eraser() {
    const bool away = slot.id.select == slot.id.eraser && Tutorial::Term__Reached(tutorial_Id.build.remove.interval_2);
    Select(away ? slot.id._null : slot.id.eraser);
}

// What is seen in front; never a wire.
static Self::Slots Picked(Vec2 Pos_World) {
    if (const auto item = mag->objects->Check_Dropper(Pos_World)) return {*item, ""};
    const Spot cell = Converter__Position::World__To__Tile_World(Pos_World);
    if (!mag->tile->Inside__Y(cell.y)) return {};
    for (int d = _Tile::depth.text; d >= 0; --d)
        if (mag->tile->Term__Exist(cell, d)) {
            const auto origin = mag->tile->Origin(cell, d);
            return {origin.id, mag->tile->_string(origin.x, origin.y, d)};
        }
    return {};
}

void Self::Input_Dropper(Vec2 Pos_World) {
    Slots picked = Picked(Pos_World);
    if (picked.tile_id == _Tile::empty) return;
    picked.tile_id = Converter__Tile__Direction::Dropper(picked.tile_id);
    if (!_Unlock::Term__Owned({Ware::tile, picked.tile_id}))
        return UI__Note::_Start(wording(text_Row.trade.not_Owned), UI__Note::_time._short);
    const int first_Empty = std::ranges::find(slots, _Tile::empty, &Slots::tile_id) - slots.begin();
    Set(std::min(first_Empty, number - 1), picked);
    Second_Click::Switched();
    mag->sound->Tap();
}

// ---- in a room

void Self::Slot__Disable__Update() {
    if (!mag->multi->Term()) return;
    _slot_Disable.keep = true;
    if (Timers::Term_Timer(_slot_Disable.timer, 1.5f, true)) Slot__Disable__Check();
}

void Self::Slot__Disable__Check() {
    if (!mag->multi->Term() || slot.id.select != slot.id.eraser || mag->input->Term__Builds()) return;
    slot.id.select = slot.id._null;
    _slot_Disable.let_Go = true;
    Refresh();
}

void Self::Slot__Enable() {
    if (!std::exchange(_slot_Disable.let_Go, false)) return;
    slot.id.select = slot.id.eraser;
    Refresh();
}

void Self::Update__End() {
    if (!std::exchange(_slot_Disable.keep, false)) _slot_Disable.timer = 0;
}

// ---- the hand

// For sitting down, at a slot with a seat or else at the first; for what takes a free hand, at what fills it.
static Obj Hand__Target() {
    constexpr auto& goal = _Explore._id.startup;
    if (Main.state != _State.gameplay.active || !UI__Gameplay::Term__Shovel()) return {};
    if (Goals::Term__Hand_Full() ||
        (Goals::Term__Asked(goal.doll.teddy_Bear.kiss) && !mag->player->Term__Handheld__Standard()))
        return Self::button__Handheld__Root;
    if (!Goals::Term__Asked(goal.chair.sit_)) return {};
    constexpr auto& sit = _Tile::interact.sit;
    for (int i = 0; i < Self::number; ++i)
        if (const auto& uses = _Tile.tiles[Self::slots[i].tile_id].interacts;
            uses[sit.left] || uses[sit.right] || uses[sit.front])
            return i == Self::slot.id.select ? Obj{} : Self::slot_Objs[i];
    return Self::slot_Objs[0];
}

static void Hand__Update() {
    auto& hand = view().hand;
    const Obj target = Hand__Target();
    if (!target) return hand.Disable();
    if (hand.hand.obj.parent() != target) hand.Point(target, {-1, 17}, Pointing_Hand::up);
    hand._Update();
}

void Self::_Update() {
    // The finger is gone but was not lifted: the window was lost, or a page has taken it over.
    if (view().press.slot != none && !std::exchange(view().press.held, false)) Refresh();
    if (view().facing != mag->player->phy.direction) Icons__Show();
    Hand__Update();
}
