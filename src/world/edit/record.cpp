#include "world/edit/record.h"

#include "audio/sound_manager.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "progress/tutorial.h"
#include "ui/hud/gameplay.h"
#include "ui/manager.h"
#include "world/edit/change.h"
#include "world/edit/show.h"
#include "world/grid/manager.h"

using Record = Tile__Record;

static void Write(Record::_Commands command) {
    if (!mag->multi->Term__Status__Single()) return;
    Record& record = mag->tile->record;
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

void Record::Set(int S, Spot Pos, int Id, std::string_view Str) {
    const _Command command{Pos, Id, std::string(Str)};
    Write(S == _states.add ? _Commands{S, command, {}} : _Commands{S, {}, command});
}

void Record::Set_Change(Spot Remove_Pos, int Remove_Id, std::string_view Remove_Str, Spot Add_Pos, int Add_Id,
                        std::string_view Add_Str) {
    Write({_states.change, {Add_Pos, Add_Id, std::string(Add_Str)}, {Remove_Pos, Remove_Id, std::string(Remove_Str)}});
}

// Of a change only one half is heard: what the player does now.
static void Apply(const Record::_Command& gone, const Record::_Command& made, bool undo) {
    const bool loud_Add = !gone.id || !undo, loud_Remove = !made.id || undo;
    if (gone.id) {
        const int depth = _Tile.tiles[gone.id].depth;
        Tile_Show::Remove(gone.position, depth);
        if (loud_Remove && Tile_Show::On_Screen(gone.position)) mag->sound->Tile__Remove();
        Tile__Change::Remove(gone.position, depth);
    }
    if (made.id && Tile__Change::Add(made.position, made.id, made._string)) {
        Tile_Show::Add(made.position, made.id);
        if (loud_Add && Tile_Show::On_Screen(made.position)) mag->sound->Tile__Add();
    }
}

void Record::Backward() {
    if (!mag->multi->Term__Status__Single()) return;
    Record& record = mag->tile->record;
    if (record.step > 0) {
        record._control.type = _Control::types.backward;
        const Step& step = record._commands[--record.step];
        for (auto command = step.rbegin(); command != step.rend(); ++command)
            Apply(command->add, command->remove, true);
        Refresh();
    }
    Tutorial::Did(tutorial_Id.build.backward.stay);
}

void Record::Forward() {
    Record& record = mag->tile->record;
    if (!mag->multi->Term__Status__Single() || record.step == static_cast<int>(record._commands.size())) return;
    record._control.type = _Control::types.forward;
    for (const _Commands& command : record._commands[record.step++]) Apply(command.remove, command.add, false);
    Refresh();
}

void Record::Continue_Run() {
    Record& record = mag->tile->record;
    _Control& control = record._control;
    if (!mag->multi->Term__Status__Single() || record._commands.empty()) return;
    if (control.step == control.steps.start)
        Timers::Term_Timer_Step(control.step, control.timer, control.time.to_Continue, true);
    else if (Timers::Term_Timer(control.timer, control.time.interval, true)) {
        if (control.type == control.types.backward) Backward();
        else Forward();
    }
}

void Record::Continue_End() {
    mag->tile->record._control.step = _Control::steps.start;
    mag->tile->record._control.timer = 0;
}

void Record::Refresh() {
    const Record& record = mag->tile->record;
    UI__Manager::Button__Alpha(UI__Gameplay::button_Backward_Sprite, record.step > 0);
    UI__Manager::Button__Alpha(UI__Gameplay::button_Forward_Sprite,
                               record.step < static_cast<int>(record._commands.size()));
}

void Record::Clear() {
    mag->tile->record.step = 0;
    mag->tile->record._commands.clear();
}
