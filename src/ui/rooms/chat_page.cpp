// The room's chat: its log as clouds, and a bar that holds either a text or a voice.
#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "net/multiplayer.h"
#include "ui/chat/bar.h"
#include "ui/chat/talk_button.h"
#include "ui/chat/view.h"
#include "ui/kit/menu.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/chat_log.h"

using Chat = Network__Multiplayer__Chat;

namespace {

constexpr auto& states = _State.network.multiplayer.common;
constexpr auto& text = text_Row.network.multiplayer.common.chat;

struct Chat_Page {
    Obj obj, close, no_Message;
    Sprite voice;
    Voice_Recorder recorder;
    float rest = 0;  // since something was said, or the page has opened

    void Build();
    void Bottom__Refresh() const;
    void Input_Field__Clear();
    void End();

    void Input__Voice__Began();
    void Input__Voice__Stationary() { recorder.Keep(); }
    void Input__Input_Field();
    void Input__Send();
};

std::optional<Recording>& said = Chat_Log::unsent.voice;
Chat_Bar& bar() { return *live<Chat_Bar>; }

void Chat_Page::Build() {
    Chat_View::Build(obj, Chat_Log::messages, {.slider = true, .touched = Chat_Log::Message__Voice__Input__Began});
    Chat_Bar::Build(obj, Chat_Log::unsent.text);
    const Vec2 corner{sided(_Screen._anchor.width_Half - 7), _Screen._anchor.height_Half - 7};
    close = sprite(obj, "UI_Chat_Close", {.x = corner.x, .y = corner.y, .depth = chat_Depth.over}).obj;
    collider(close, {18, 20});
    voice = sprite(bar().obj, "UI_Chat_Voice_Button_Standard", {.x = sided(-99), .y = -0.5f, .depth = chat_Depth.over});
    collider(voice.obj, {18, Chat_Bar::height});
    voice.obj.active(mag->multi->Term__Type__World());

    no_Message = object(obj, {.y = Chat_Bar::height / 2.f, .hidden = !Chat_Log::messages.empty()});
    sprite(no_Message, "UI_Chat_Empty", {.y = 9, .depth = chat_Depth.cloud});
    Language_Layout::Language_Set(
        label(no_Message, "", {.y = -9, .depth = chat_Depth.words, .color = _Palette._grey._50}),
        wording(text.no_Message));
    Bottom__Refresh();
}

void Chat_Page::Bottom__Refresh() const {
    voice.name(said              ? "UI_Chat_Voice_Button_Close"
               : recorder.Term() ? "UI_Chat_Voice_Button_Recording"
                                 : "UI_Chat_Voice_Button_Standard");
    if (said) {
        bar().Show("UI_Chat_Voice_Message_Playing", _Palette.black, Chat_Log::Voice__Text(said->seconds),
                   /*Sendable=*/true);
    } else if (recorder.Term()) {
        const std::string now = wording(text.recording) + "  " + Recording::Time__Text(recorder.Seconds());
        const std::string limit = (sided(1) > 0 ? " / " : " \\ ") + Recording::Time__Text(Recording::time_Limit);
        bar().Show("UI_Chat_Recording", _Palette.white, "[ff0000]" + now + "[-][a0a0a0]" + limit + "[-]",
                   /*Sendable=*/recorder.Ending());
    } else {
        bar().Text__Set(bar().text);
    }
}

void Chat_Page::Input_Field__Clear() {
    if (said) said.reset();
    else bar().text.clear();
    Bottom__Refresh();
}

void Chat_Page::End() {
    if (auto just_Said = recorder.Finish()) said = std::move(just_Said);
    recorder.Cancel();
    Chat_Log::Message__Voice__Stop();
    obj.destroy();
}

// Who lets go for a moment and speaks on does not mean to throw away what he has said.
void Chat_Page::Input__Voice__Began() {
    constexpr float at_Least = 0.4f;
    if (said && rest < at_Least) return;
    Chat_Log::Message__Voice__Stop();
    if (said) Input_Field__Clear();
    else if (Talk_Button::Try_Record(recorder)) Bottom__Refresh();
}

void Chat_Page::Input__Input_Field() {
    if (recorder.Term()) return;
    if (!said) return bar().Type(states.chat_Keyboard);
    Chat_Log::Message__Voice__Stop();
    Voice_Player::Play(*said);
    mag->sound->Tap();
}

void Chat_Page::Input__Send() {
    if (recorder.Ending()) {  // the button is let go, and he doesn't wait for the last words
        said = recorder.Finish();
        Bottom__Refresh();
        if (!said) return;  // the microphone is gone: he didn't mean the text that waits there
    }
    if (said) {
        Chat_Log::Message__Voice__Stop();
        Chat::Voice__Send(*said);
    } else {
        if (recorder.Term() || bar().text.empty()) return;
        if (mag->multi->Term__Type__World() && UI__Note::Term__Sensitive_Word(bar().text, {}))
            return UI__Note::Sensitive_Word();
        Chat_Log::Text__Send(bar().text);
    }
    Input_Field__Clear();
    mag->sound->Tap();
}

}  // namespace

const Listed_Screen room_Chat = chat_screen({
    .state = states.chat,
    .pass = Pass::network,
    .update = Chat_Bar::Enter__Check,
    .taps = {{&Chat_Page::close, Chat::Close},
             {&Chat_Page::voice, &Chat_Page::Input__Voice__Began},
             {&Chat_Bar::field, [] { live<Chat_Page>->Input__Input_Field(); }},
             // Twice, what he has said would go, and then the text that waited under it.
             Once{&Chat_Bar::send, [] { live<Chat_Page>->Input__Send(); }}},
    .outside = stays,
    .back = Chat::Close,
    .holds = {{&Chat_Page::voice, &Chat_Page::Input__Voice__Stationary}},
});

bool Chat::Term__Open() { return static_cast<bool>(live<Chat_Page>); }

void Chat::_Start() {
    UI__Chat::Clear();
    UI__Menu::Open(states.chat, {.frameless = true});
    UI__Manager::Color__Chat();
    page<Chat_Page>(camera(Layer::ui).obj).Build();
}

void Chat::Close() {
    if (!Term__Open()) return;
    if (Main.state == states.chat_Keyboard) screen_of(Main.state)->back();
    live<Chat_Page>->End();
    if (Main.state == states.chat || in(_State.gameplay.voice, Main.state)) UI__Menu::Close();
}

void Chat::Input__Voice__Update() {
    if (!Term__Open()) return;
    auto& chat = *live<Chat_Page>;
    const bool covered = Main.state == states.chat_Keyboard || in(_State.gameplay.voice, Main.state);
    if (Main.state != states.chat && !covered) return chat.End();  // something else has taken the screen
    chat.no_Message.active(Chat_Log::messages.empty());
    Chat_Log::Message__Voice__Input__Update();
    chat.rest += frame_time();
    if (!chat.recorder.Term()) return;
    said = chat.recorder._Update();
    chat.rest = 0;
    chat.Bottom__Refresh();
}
