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

static void Write(Record::_Commands command) {
    if (!mag->multi->Term__Status__Single()) return;
    Record& record = mag->edits->record;
    auto& steps = record._commands;
    steps.resize(record.step);  // what was undone is lost
    if (!record.together || steps.empty()) {
        if (record.step == Record::record_Number_Limit) steps.erase(steps.begin());
        steps.emplace_back();
        record.step = static_cast<int>(steps.size());
    }
    steps.back().push_back(std::move(command));
    Record::Refresh();
}

Record::_Command Record::Standing(Spot Cell, int D) {
    const auto& tile = *mag->tile;
    const auto [x, y, origin, id] = tile.Origin(Cell, D);
    return {origin, id, tile._string(x, y, D), tile.Toggle_State(x, y, D), tile.Toggle_Direction(x, y, D)};
}

bool Record::Put(const _Command& Tile) {
    const auto& kind = _Tile.tiles[Tile.id];
    const auto [x, y] = Tile.position;
    if (!Tile__Change::Add(Tile.position, Tile.id, Tile._string)) return false;
    const bool keeps = kind.toggle.save && !Tile__Toggle::Term__Button(Tile.id);
    if (!keeps || Tile.state == kind.toggle.state.init) return true;
    auto& cell = mag->tile->tiles(x, y, kind.depth);
    cell.state = Tile.state;
    cell.direction = Tile.direction;
    mag->tile->Refresh(x, y, Tile.id);
    Data__Write::Tile_State__Save(Tile.id, x, y, Tile.state, Tile.direction);
    return true;
}

void Record::Set(_states S, _Command Tile) {
    Write(S == _states::add ? _Commands{std::move(Tile), {}} : _Commands{{}, std::move(Tile)});
}

void Record::Set_Change(_Command Removed, _Command Added) { Write({std::move(Added), std::move(Removed)}); }

// Of a change only one half is heard: what the player does now.
static void Apply(Record::_Command& gone, const Record::_Command& made, bool undo) {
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
        Step& step = record._commands[--record.step];
        for (auto command = step.rbegin(); command != step.rend(); ++command)
            Apply(command->add, command->remove, true);
        Refresh();
    }
    Tutorial::Did(tutorial_Id.build.backward.stay);
}

void Record::Forward() {
    Record& record = mag->edits->record;
    if (!mag->multi->Term__Status__Single() || record.step == static_cast<int>(record._commands.size())) return;
    record._control.type = _Control::types::forward;
    for (_Commands& command : record._commands[record.step++]) Apply(command.remove, command.add, false);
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
