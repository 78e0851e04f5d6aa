#include "ui/chat/talk_button.h"

#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/base_timers.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/ability.h"
#include "engine/microphone.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/tint.h"
#include "ui/kit/wording.h"

namespace {

constexpr float time_Sending = 0.5f, time_Finish = 2, time_Check = 0.5f;
constexpr auto& permissions = _State.gameplay.voice.permissions;
constexpr auto& text = text_Row.voice;

void Counter__Refresh(const Talk_Button& talk) {
    const auto time = talk.counter == Talk_Button::clock ? Recording::Time__Text : Recording::Second__Text;
    const std::string now = time(talk.recorder.Seconds()), limit = time(Recording::time_Limit);
    talk.status.font(Font::bitmap);
    if (Global.layout.direction == Constants::right) talk.status.text(now + "[a0a0a0]/" + limit + "[-]");
    else talk.status.text("[a0a0a0]" + limit + "\\[-]" + now);
}

// ---- without a microphone

// What the dialog has taken the place of.
struct {
    int state = 0;
    bool frame = false, veiled = false;
    Color veil;
    int veil_Depth = 0;
} before;
float check_Timer = 0;

void Permissions__Confirm() {
    before = {.state = Main.state, .frame = live<UI__Menu__Common__Object>.obj.active()};
    if (const auto& veil = live<UI__Color__Prefab>; veil.obj.active()) {
        before.veiled = true;
        before.veil = veil->sprite.color();
        before.veil_Depth = veil->sprite.depth();
    }
    UI__Message::OK(permissions.confirm, wording(text.confirm.title), wording(text.confirm.content));
    mag->sound->Tap();
}

void Permissions__End() {
    UI__Message::Disable(before.state, /*Menu=*/before.veiled);
    if (!before.veiled) return;
    live<UI__Menu__Common__Object>.obj.active(before.frame);
    live<UI__Color__Prefab>->_Set(before.veil_Depth, before.veil, before.veil.a);
}

void Input__Permissions__Close() {
    Permissions__End();
    mag->sound->Tap();
}

void Input__Permissions__Confirm__Ok() {
    check_Timer = 0;
    Main.State__Set(permissions.check);
}

// Nobody else has to be asked here: a microphone that opens may be used.
void Permissions__Check__Update() {
    if (!Timers::Term_Timer(check_Timer, time_Check, true)) return;
    ability().microphone = microphone_start(Recording::frequency);
    microphone_stop();
    if (ability().microphone) return Permissions__End();
    UI__Message::Info(permissions.deny, wording(text.deny.title), wording(text.deny.content), /*Close=*/true);
}

}  // namespace

const Listed_Screen voice_Confirm = [] {
    Screen made = message_screen(permissions.confirm, Input__Permissions__Confirm__Ok, stays);
    made.taps.emplace(made.taps.begin(), &UI__Message__Prefab::button__Close__Root, Input__Permissions__Close);
    made.back = Input__Permissions__Close;
    return made;
}();
const Listed_Screen voice_Check{{.state = permissions.check, .update = Permissions__Check__Update, .outside = stays}};
const Listed_Screen voice_Deny = message_screen(permissions.deny, Input__Permissions__Close, Input__Permissions__Close);

bool Talk_Button::Try_Record(Voice_Recorder& recorder) {
    if (recorder.Start()) return true;
    if (!ability().microphone) Permissions__Confirm();
    return false;
}

void Talk_Button::Input__Began() {
    if (recorder.Term()) return;
    Clear();
    if (!Try_Record(recorder)) return;
    button.name("UI_Gameplay_Voice_Recording");
    status.obj.active(true);
    Counter__Refresh(*this);
}

void Talk_Button::_Update() {
    if (recorder.Term()) {
        if (!recorder.Ending() && !wanted()) return Clear();
        const auto said = recorder._Update();
        if (recorder.Term()) return Counter__Refresh(*this);
        Clear();
        if (!said) return;
        deliver(*said);
        step = sending;
        status.obj.active(true);
        Language_Layout::Language_Set(status, wording(text.sending));
    } else if (step != idle && Timers::Term_Timer(timer, step == sending ? time_Sending : time_Finish, true)) {
        if (step == finish) return Clear();
        step = finish;
        Language_Layout::Language_Set(status, wording(text.finish));
    }
}

void Talk_Button::Clear() {
    recorder.Cancel();
    step = idle;
    timer = 0;
    button.name("UI_Gameplay_Voice_Standard");
    status.obj.active(false);
}
