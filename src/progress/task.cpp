#include "progress/task.h"

#include <ranges>

#include "core/global.h"

static_assert(std::size(decltype(Global.task.completed){}) == _Task::number);

void _Task::Completed__Check(int I) {
    if (!Global.task.completed[I]) Global::Save(Global.task.completed[I], true);
}

bool _Task::Term__Waiting(int I) { return Global.task.completed[I] && !Global.task.rewarded[I]; }
int _Task::Waiting() { return std::ranges::count_if(std::views::iota(0, number), Term__Waiting); }

void _Task::Multiplayer__Update() {
    constexpr float target = 300;
    static float timer = 0;  // of all rooms in this run
    timer += frame_time();
    if (timer >= target) Completed__Check(_id.multiplayer);
}

void _Task::Kept(Keepsake What) {
    store_set(What == photo ? "Task_Completed_Share_Photo" : "Task_Completed_Share_Replay", 1);
}
