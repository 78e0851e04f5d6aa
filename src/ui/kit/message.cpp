/*
 * Runs the one dialog of the main scene. Confirm, OK and the two Info calls go through common,
 * which notes the state underneath, sets the new one and starts the dialog; they then fill in
 * texts and buttons. Disable puts the dialog away and restores menu or game, and Back does so for
 * the noted state. The two functions at the end make the screens that tie the buttons to their
 * handlers.
 */
#include "ui/kit/message.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/frame.h"
#include "engine/input.h"
#include "progress/tutorial.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/tint.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"
#include "ui/manager.h"

// Made when the first one asks.
template <class View>
static View& view() {
    if (!live<View>) View::Build(::camera(Layer::ui).obj);
    return *live<View>;
}
static UI__Message__Prefab& dialog() { return view<UI__Message__Prefab>(); }

static int below;  // the state over which the dialog has opened

static void curtain_Hide() {
    if (live<UI__Loading>) live<UI__Loading>->obj.active(false);
}

void UI__Message::_Start(int T) {
    curtain_Hide();
    // The words are fetched at each start, before the dialog lays itself out with them.
    dialog()._text = {wording(text_Row.message.yes), wording(text_Row.message.no), wording(text_Row.message.ok)};
    dialog()._Start(T);
    UI__Manager::Color__Message();
}

// A key that was meant for the world is no answer to a question that comes up just then. It has to rest first.
void UI__Message::Enter__Check(bool (*Touch)(Obj button)) {
    constexpr float at_Least = 0.4f;
    const auto& shown = live<UI__Message__Prefab>;
    if (!shown || !shown->yes.shown()) return;
    shown->read += frame_time();
    // Each press sets the count back to 0, even one that came too early. Enter at 0.3 seconds is
    // refused, and so is another 0.3 seconds later; it counts after a rest of more than 0.4. As
    // the frame's time is added above, a second call in one frame would shorten the rest.
    if (input()[Key::enter].start && std::exchange(shown->read, 0) > at_Least) Touch(shown->yes);
}

static UI__Message__Prefab& common(int S) {
    // Read before State__Set overwrites it, and left alone while a dialog is up. If a question
    // over the game leads to a second one, below still names the game, and Back returns there
    // rather than to the first question.
    if (!live<UI__Message__Prefab>.obj.active()) below = Main.state;
    Main.State__Set(S);
    UI__Message::_Start(UI__Message__Prefab::_type.common);
    return dialog();
}

void UI__Message::Confirm(int S, std::string_view Title, std::string_view Content, int Content_Type) {
    common(S).Confirm({Title, Content, setting, Content_Type});
    mag->sound->Tap();
}

void UI__Message::Candy_Not_Enough(int S, std::string_view Title, std::string_view Content) {
    Confirm(S, Title, Content);
    UI__Gameplay__Free_Candy::Unlock__Check();
}

void UI__Message::OK(int S, std::string_view Title, std::string_view Content, std::string_view Button_) {
    auto& shown = common(S);
    shown.Button__Close(true);
    shown.Text({Title, Content});
    shown.Button(shown._common.button.ok, Button_.empty() ? shown._text.ok : Button_);
}

static UI__Message__Prefab& info(int S, bool Close) {
    auto& shown = common(S);
    shown.Button__Close(Close);
    shown.button->obj.active(false);
    return shown;
}
void UI__Message::Info(int S, std::string_view Title, std::string_view Content, bool Close) {
    info(S, Close).Text({Title, Content});
}
void UI__Message::Info_Content(int S, std::string_view Content, bool Close) {
    info(S, Close).Text({.content = Content});
}

// This does not pass through common: Main.state and below stay as they were, so the caller has to
// see to the state. _Start hides the loading view, so what sets that view up comes after it.
void UI__Message::Progress(std::string_view Text, bool Close, int T) {
    _Start(UI__Message__Prefab::_type.progress);
    dialog().Button__Close(Close);
    UI__Loading::Style(UI__Loading::message);
    UI__Loading::Progress__Clear();
    UI__Loading::Text(Text, T);
}

void UI__Message::Check_Box__Toggle(int I, bool& Check) {
    Check = !Check;
    dialog().Check_Box__Refresh(I, Check);
    mag->sound->Tap();
}

void UI__Message::Disable(int S, bool Menu) {
    Main.State__Set(S);
    dialog().obj.active(false);
    curtain_Hide();
    if (Menu) {
        // The frame comes back on for every menu state; a page that stands without it must hide it
        // again afterwards, as UI__Menu::Open does.
        view<UI__Menu__Common__Object>().obj.active(true);
        return view<UI__Color__Prefab>().sprite.depth(UI__Manager::color_Depth.menu);
    }
    view<UI__Color__Prefab>().obj.active(false);
    UI__Gameplay__Explore::Enable__Spring();
}

void UI__Message::Back() {
    // Any state but the game's counts as a menu page, so the frame returns with it. The tutorial
    // is told just when the question stood over the game.
    const bool world = below == _State.gameplay.active;
    Disable(below, !world);
    if (world && mag->Term__Tutorial()) mag->_tutorial->Message__Off();
    mag->sound->Tap();
}

using Buttons = UI__Message__Button__Prefab;

Screen question_screen(int S, const Answers& answers) {
    Screen made{.state = S,
                .taps = {{&Buttons::yes__Root, answers.yes},
                         {&Buttons::no__Root, answers.no ? answers.no : answers.back},
                         {&UI__Message__Prefab::button__Close__Root, answers.back}},
                .outside = answers.outside,
                .back = answers.back};
    // The box may stand by either button, so both places get the same handler.
    if (answers.check_Box)
        for (const auto box : {&Buttons::no__Check_Box__Root, &Buttons::yes__Check_Box__Root})
            made.taps.push_back(Once{box, answers.check_Box});
    return made;
}

Screen message_screen(int S, void (*ok)(), Touch_Beside outside) {
    return {.state = S,
            .taps = {{&Buttons::ok__Root, ok}, {&UI__Message__Prefab::button__Close__Root, ok}},
            .outside = outside,
            .back = ok};
}
