/*
 * Shows the page with the switch for hints and runs the reset of their counters. The button at the
 * bottom asks first, Yes enters the process state, and the updates of that state clear the
 * counters in batches, with the progress shown. After the last batch the guide state returns with
 * a note on how it went.
 */
#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "progress/player_guide.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/loading/loading.h"
#include "ui/options/pages.h"

namespace {

constexpr auto& state = _State.option.setting.game;
constexpr auto& text = text_Row.menu._setting._game._guide;

// Carried from one update to the next: the first counter not yet reset, and whether any has failed
// so far.
struct {
    int next = 0;
    bool failed = false;
} reset;

std::vector<Row> rows() {
    return {options::toggle("Guide", text.control_Guide, Global.setting.guide.is_Guide, Player__Guide::Reset)};
}

// A reset leaves the switch as it is, so while hints are off it promises none.
std::string Unless__Off(int Row) { return wording(Global.setting.guide.is_Guide ? Row : text.reset.off); }

void Reset__Confirm() {
    UI__Message::Confirm(state._guide.reset.confirm, wording(text.reset.confirm.title),
                         Unless__Off(text.reset.confirm.content));
}

void Reset__Start() {
    // Needed for a second reset, which would otherwise begin at the end and keep an old failure.
    reset = {};
    Main.State__Set(state._guide.reset.process);
    UI__Message::Progress(wording(text.reset.process), false);
    UI__Loading::Progress__New(_Guide.number);
    mag->sound->Tap();
}

void Reset__End() {
    UI__Message::Disable(state.guide, true);
    if (reset.failed) return UI__Note::_Start(wording(text.reset.fail));
    UI__Note::_Start(Unless__Off(text.reset.end), UI__Note::_time._short);
    mag->sound->Save();
}

void Reset__Update() {
    constexpr int per_Frame = 30;
    // With 70 counters the batches would end at 30, 60 and 70. A failure is only noted, and the
    // remaining counters are still reset.
    const int end = std::min(reset.next + per_Frame, _Guide.number);
    while (reset.next < end) reset.failed |= !Player__Guide::Counter__Reset(reset.next++);
    if (end == _Guide.number) return Reset__End();
    UI__Loading::Flower__Run();
    UI__Loading::Progress__Set(end);
}

}  // namespace

const List_Page options::hint_settings{{
    .state = state.guide,
    .title = text.title,
    .rows = rows,
    .parent = back_to<game_settings>,
    .bottom = {text.button, Reset__Confirm},
}};

const Listed_Screen hints_question =
    question_screen(state._guide.reset.confirm, {.yes = Reset__Start, .outside = stays});
const Listed_Screen hints_reset{{.state = state._guide.reset.process, .update = Reset__Update, .outside = stays}};
