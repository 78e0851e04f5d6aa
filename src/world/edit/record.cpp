#include "world/edit/record.h"

#include "audio/sound_manager.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "progress/tutorial.h"
#include "ui/hud/gameplay.h"
#include "ui/manager.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"
#include "world/edit/show.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

using Record = Tile__Record;

static void Write(Record::Change change) {
    if (!mag->multi->Term__Status__Single()) return;
    Record& record = mag->edits->record;
    auto& commands = record._commands;
    if (record.by_Itself && record.step < std::ssize(commands)) return;
    commands.resize(record.step);  // what was undone is lost
    if (!record.together || commands.empty()) {
        if (record.step == Record::record_Number_Limit) commands.erase(commands.begin());
        commands.emplace_back();
        record.step = static_cast<int>(commands.size());
    }
    commands.back().push_back(std::move(change));
    Record::Refresh();
}

Record::Tile Record::Standing(Spot Cell, int D) {
    const auto& tile = *mag->tile;
    const auto [x, y, origin, id] = tile.Origin(Cell, D);
    return {origin, id, tile._string(x, y, D), tile.Toggle_State(x, y, D), tile.Toggle_Direction(x, y, D)};
}

bool Record::Put(const Tile& Old) {
    const auto& kind = _Tile.tiles[Old.id];
    const auto [x, y] = Old.position;
    if (!Tile__Change::Add(Old.position, Old.id, Old._string)) return false;
    const bool keeps = kind.toggle.save && !Tile__Toggle::Term__Button(Old.id);
    if (!keeps || Old.state == kind.toggle.state.init) return true;
    auto& cell = mag->tile->tiles(x, y, kind.depth);
    cell.state = Old.state;
    cell.direction = Old.direction;
    mag->tile->Refresh(x, y, Old.id);
    Data__Write::Tile_State__Save(Old.id, x, y, Old.state, Old.direction);
    return true;
}

void Record::Set(_states S, Tile One) {
    Write(S == _states::add ? Change{.add = std::move(One)} : Change{.remove = std::move(One)});
}

void Record::Set_Change(Tile Removed, Tile Added) { Write({.add = std::move(Added), .remove = std::move(Removed)}); }

void Record::By_Itself(const std::function<void()>& Act) {
    mag->edits->record.by_Itself = true;
    Act();
    mag->edits->record.by_Itself = false;
}

// Where one tile takes another's place, only one half is heard: what the player does now.
static void Apply(Record::Tile& gone, const Record::Tile& made, bool undo) {
    const bool loud_Add = !gone.id || !undo, loud_Remove = !made.id || undo;
    if (gone.id) {
        const int depth = _Tile.tiles[gone.id].depth;
        // It may have been switched since, and is to come back like that.
        if (auto now = Record::Standing(gone.position, depth); now.id) gone = std::move(now);
        Tile_Show::Remove(gone.position, depth);
        if (loud_Remove && Tile_Show::On_Screen(gone.position)) mag->sound->Tile__Remove();
        Tile__Change::Remove(gone.position, depth);
    }
    if (made.id && Record::Put(made)) {
        Tile_Show::Add(made.position, made.id);
        if (loud_Add && Tile_Show::On_Screen(made.position)) mag->sound->Tile__Add();
    }
}

void Record::Backward() {
    if (!mag->multi->Term__Status__Single()) return;
    Record& record = mag->edits->record;
    if (record.step > 0) {
        record._control.type = _Control::types::backward;
        _Command& command = record._commands[--record.step];
        for (auto change = command.rbegin(); change != command.rend(); ++change)
            Apply(change->add, change->remove, true);
        Refresh();
    }
    Tutorial::Did(tutorial_Id.build.backward.stay);
}

bool Record::Term__Erased() {
    const Record& record = mag->edits->record;
    if (record.step == 0) return false;
    const Change& last = record._commands[record.step - 1].back();
    return last.remove.id && !last.add.id;
}

void Record::Forward() {
    Record& record = mag->edits->record;
    if (!mag->multi->Term__Status__Single() || record.step == static_cast<int>(record._commands.size())) return;
    record._control.type = _Control::types::forward;
    for (Change& change : record._commands[record.step++]) Apply(change.remove, change.add, false);
    Refresh();
}

void Record::Continue_Run() {
    Record& record = mag->edits->record;
    _Control& control = record._control;
    if (!mag->multi->Term__Status__Single() || record._commands.empty()) return;
    constexpr float to_Continue = 0.5f, interval = 0.05f;
    if (!Timers::Term_Timer(control.timer, control.repeats ? interval : to_Continue, true)) return;
    if (!std::exchange(control.repeats, true)) return;  // the long wait is over
    if (control.type == _Control::types::backward) Backward();
    else Forward();
}

void Record::Continue_End() {
    mag->edits->record._control.repeats = false;
    mag->edits->record._control.timer = 0;
}

void Record::Refresh(float Share) {
    const Record& record = mag->edits->record;
    UI__Manager::Button__Alpha(UI__Gameplay::button_Backward_Sprite, record.step > 0, Share);
    UI__Manager::Button__Alpha(UI__Gameplay::button_Forward_Sprite,
                               record.step < static_cast<int>(record._commands.size()), Share);
}

void Record::Clear() {
    mag->edits->record.step = 0;
    mag->edits->record._commands.clear();
}
