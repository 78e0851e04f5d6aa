/*
 * Moves the curtain and counts the progress shown on it. In and Out only set a step; UpDate then
 * moves the boards for a quarter of a second, and at the end calls `then` when closing, or hides
 * the page and shows the notice when opening. The percentage, the wheel and the flowers are
 * separate signs of progress, and the methods reach them through the live page, so Build has to
 * come first.
 */
#include "ui/loading/loading.h"

#include "core/global.h"
#include "core/loading_steps.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "net/multiplayer.h"
#include "text/language.h"
#include "ui/hud/update_notice.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"
#include "world/files/copy.h"
#include "world/files/manager.h"

static constexpr float time_Board = 0.25f;
static std::optional<Text_Ids::Message> notice;
static constexpr auto& words = text_Row.init_Gameplay;

void UI__Loading::Init() {
    notice.reset();
    Build();
    Style(wood);
    Progress__Clear();
    Flower__New();
    live<UI__Loading>->Boards(1);
    Stage(words.resolution);
}

// Their inner edges, 17 units from the middle when closed, come from the edges of the screen.
void UI__Loading::Boards(float closed) {
    // On a screen 180 high the way is 73 when open, which puts the inner edges at 17 + 73 = 90,
    // just at the rim.
    const float way = (_Screen.height / 2.f - 17) * (1 - closed);
    PosSetY(top, way);
    PosSetY(bottom, -way);
    background.alpha(closed);
    for (const Sprite shadow : shadows) shadow.alpha(0.3f * closed);
}

void UI__Loading::Style(int Style) {
    auto& view = *live<UI__Loading>;
    view.obj.active(true);
    for (const Obj part : {view.top, view.bottom, view.background.obj}) part.active(Style == wood);
    view.count.active(true);
    view.wheel.Show(Style == wood ? Field_Mark::none : Field_Mark::loading);
    view.circle.obj.active(true);
    view.circle.name(Style == wood ? "Loading_Circle_Light" : "Loading_Circle_Dark");
    constexpr Color light = rgb(0xFFF9D5), dark = rgb(0x5B3210);
    view.percentage.color(Style == wood ? dark : light);  // on the circle,
    view.text.color(Style == wood ? light : dark);        // and on the dark background or a dialog's paper
}

void UI__Loading::In(void (*Then)()) {
    auto& view = *live<UI__Loading>;
    ::Main.State__Set(_State.loading_Animation);
    Style(wood);
    view.Boards(0);
    // Style has just turned the circle on; it waits here until the boards have met.
    view.circle.obj.active(false);
    view.text.obj.active(false);
    Progress__Clear();
    view.then = Then;
    view.step = _in;
    view.timer = 0;
}

void UI__Loading::Out() {
    auto& view = *live<UI__Loading>;
    view.count.active(false);
    view.step = _out;
    view.timer = 0;
}

void UI__Loading::UpDate() {
    auto& view = *live<UI__Loading>;
    if (view.step == stay) return;
    const bool closing = view.step == _in, done = Term_Timer(view.timer, time_Board, false);
    // Exactly 1 at the end, so that the boards don't stop short; 0.1 seconds into the way give 0.1
    // / 0.25 = 0.4.
    const float share = done ? 1 : view.timer / time_Board;
    view.Boards(closing ? share : 1 - share);
    if (!done) return;
    // Before `then`, which may call In or Out and so set a new step.
    view.step = stay;
    if (closing) {
        view.circle.obj.active(true);
        return view.then();
    }
    view.obj.active(false);
    if (!notice) UI__Gameplay__Update::Check__Update();
    else UI__Message::OK(_State._update.updated, wording(notice->title), wording(notice->content));
    notice.reset();
    mag->multi->Check__Host();
}

// Init clears the notice, so this has to be called after it; UpDate shows it once, in place of the
// update check.
void UI__Loading::Tell(const Text_Ids::Message& Notice) { notice = Notice; }

void UI__Loading::traverse() { Global::Application_Load_Level(::Global._application_Level.main); }

void UI__Loading::back() {
    Data__Copy::Delete(Data__Manager::_key.id.temp);
    traverse();
}

void UI__Loading::Text(std::string_view Text, int Type) {
    const Label label = live<UI__Loading>->text;
    label.obj.active(true);
    Language_Set(label, Text, Type);
}

void UI__Loading::Stage(int Row) { Text(_Language.texts[Row], setting); }

void UI__Loading::Progress__New(int Max) {
    progress = 0;
    progress_Max = Max;
    Flower__New();
}
void UI__Loading::Progress__Set(int Progress) {
    progress = Progress;
    Progress__Refresh();
}
void UI__Loading::Progress__Refresh() {
    // Whole numbers, rounded down: 3 of 7 gives 42. Without a maximum nothing is shown and nothing
    // is divided.
    if (progress_Max > 0) Progress__Value(std::min(100 * progress / progress_Max, 100));
}
void UI__Loading::Progress__Value(int V) {
    live<UI__Loading>->wheel.Show(Field_Mark::none);
    const Label label = live<UI__Loading>->percentage;
    label.obj.active(true);
    label.text(std::to_string(V));
}
void UI__Loading::Progress__Clear() {
    auto& view = *live<UI__Loading>;
    view.percentage.obj.active(false);
    for (const Sprite one : view.flowers) one.obj.active(false);
}

// Resets the numbers alone; flowers already shown stay until Progress__Clear or the next round
// hides them.
void UI__Loading::Flower__New() {
    auto& view = *live<UI__Loading>;
    view.flower = 0;
    view.flower_Timer = 0;
}

// The flowers grow from left to right, each through four stages, and begin again when all are full.
void UI__Loading::Flower__Refresh() {
    if (flower > 100) {
        flower -= 100;
        for (const Sprite one : flowers) one.obj.active(false);
    }
    const float share = 100.f / (flowers.size() + 1);
    for (int i = 0; const Sprite one : flowers) {
        // With five flowers a share is 100 / 6, about 16.7. At 40 that gives 2.4: the first two
        // are full, the third is at stage 1 (0.4 * 4, rounded down), the others wait. One share
        // more than flowers leaves all five full from about 84 to 100.
        const int stage = std::min(static_cast<int>((flower / share - i++) * 4), 4);
        if (stage < 1) continue;
        one.obj.active(true);
        Sprite_Refresh(one, "Loading_Flower", stage);
    }
}

void UI__Loading::Flower__Full() {
    live<UI__Loading>->flower = 100;
    live<UI__Loading>->Flower__Refresh();
}

void UI__Loading::Flower__Run() {
    auto& view = *live<UI__Loading>;
    view.flower += Term_Timer(view.flower_Timer, 1, 400 * time_Delta, true);
    view.wheel._Update();
    view.Flower__Refresh();
}

void UI__Loading::Flower__Run__Init() {
    if (Init__Steps::step == Init__Steps::data_New) return Flower__Run();
    // Holds for 0 of 0, too, so the flowers stand full when no progress was set.
    if (progress >= progress_Max) return Flower__Full();
    live<UI__Loading>->flower += 5;
    live<UI__Loading>->Flower__Refresh();
}
