#include "core/palette.h"
#include "progress/task.h"
#include "ui/candy/currency.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/options/options.h"
#include "ui/options/pages.h"

namespace {

using Frame = UI__Menu__Common__Object;

constexpr auto& text = text_Row.menu._task;
constexpr int descriptions[_Task.number] = {text.rename,   text.gender,     text.birthday,   text.sign_Up,
                                            text.portrait, text.add_Friend, text.multiplayer};

struct Tasks : MyBehaviour {
    Pager pager{.per_Page = 3, .count = _Task.number};
    Obj arrows[2], rows;
    std::vector<Obj> rewards;

    void Row__Build(Obj row, int I);
    static Obj Reward__Build(Obj row, int I);
    void Refresh();
    void Input__Page(int Arrow);
    void Input__Reward(int Slot);
};

void Tasks::Row__Build(Obj row, int I) {
    sprite(row, "UI_Fill_142x25", {.depth = 3, .color = look::strip});
    sprite(row, _Task.tasks[I].sprite_Name, {.x = sided(-60), .y = 0.5f, .depth = 5});
    const Label what = label(row, "", {.y = 4, .depth = 5, .color = look::ink, .width = 78});
    Language_Set(what, wording(descriptions[I]));
    const bool done = Global.task.completed[I];
    const Color color = done ? _Palette._green.b._4 : _Palette._brown.b._3;
    const Label status = label(row, "", {.y = -4.5f, .size = look::small, .depth = 5, .color = color, .width = 78});
    Language_Set(status, wording(done ? text.completed : text.incompleted));
    for (const Label words : {what, status}) Label_Language_Pivot(words, -1, -51);
    rewards.push_back(Reward__Build(row, I));
}

Obj Tasks::Reward__Build(Obj row, int I) {
    const bool ready = _Task::Term__Waiting(I), fetched = Global.task.completed[I] && !ready;
    const Obj button = object(row, {.x = sided(49), .y = 0.5f});
    collider(button, {42, 24});
    if (ready) sprite(button, "UI_Menu_Task_Reward_Bg", {.scale = {sided(1), 1}, .depth = 4});
    else sprite(button, "UI_Fill_40x22", {.y = -0.5f, .depth = 4, .color = _Palette._brown.b._4});

    const Color edge = ready ? _Palette._green.b._5 : _Palette._brown.b._5;
    const Label caption = label(button, "",
                                {.y = fetched ? 0 : 5.5f,
                                 .size = look::small,
                                 .depth = 6,
                                 .color = ready ? _Palette._yellow._1 : _Palette._brown.b._1,
                                 .outline = edge,
                                 .width = 34});
    Language_Set(caption, wording(fetched ? text.acquired : ready ? text.get_Reward : text.reward));
    if (fetched) return button;
    sprite(button, "UI_Candy", {.x = sided(-7), .y = -3, .depth = 6});
    label(button, std::to_string(_Task.tasks[I].reward),
          {.x = sided(9), .y = -3.5f, .depth = 6, .color = _Palette._yellow._1, .outline = edge});
    return button;
}

void Tasks::Refresh() {
    rows.destroy();
    rows = object(obj);
    rewards.clear();
    for (int slot = 0; slot < pager.per_Page && pager.Term__Filled(slot); ++slot)
        Row__Build(object(rows, {.y = 25.f - 25 * slot}), pager.Index(slot));
    live<Frame>->Page__Check(pager.current, pager.Max(), arrows);
}

void Tasks::Input__Page(int Arrow) {
    pager.Input(Arrow);
    Refresh();
}

void Tasks::Input__Reward(int Slot) {
    const int id = pager.Index(Slot), reward = _Task.tasks[id].reward;
    if (!_Task::Term__Waiting(id) || !Currency::Change(reward, Global.task.rewarded[id], true)) return;
    Refresh();
    std::string told = wording(text_Row.candys.get);
    String_Replace(told, "[Number]", std::to_string(reward));
    UI__Note::_Start(told);
}

}  // namespace

void options::Task__Start() {
    auto& tasks =
        page<Tasks>(UI__Menu::Open(_State.option.task, {.title = wording(text.title), .back = true}), {.y = -7.5f});
    Obj signs[2];
    Frame::Page__Buttons(tasks.obj, tasks.arrows, signs);
    tasks.Layout_Page_Button(tasks.arrows, signs, 84);
    tasks.Refresh();
}

const Listed_Screen task_page = menu_screen({
    .state = _State.option.task,
    .taps = {{&Tasks::rewards, &Tasks::Input__Reward}, {&Tasks::arrows, &Tasks::Input__Page}},
    .outside = closes,
    .back = UI__Menu__Option::Back,
});
