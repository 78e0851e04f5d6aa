#include "character/states/ids.h"
#include "core/global.h"
#include "engine/input.h"
#include "engine/microphone.h"
#include "engine/rooms.h"
#include "net/guest/profile.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/protocol/message.h"
#include "player/manager.h"
#include "tests/ui/fixture.h"
#include "ui/chat/bar.h"
#include "ui/chat/view.h"
#include "ui/hud/gameplay.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/chat_log.h"

namespace {

using Voice = Chat_Line::Voice;
auto& messages = Chat_Log::messages;

// The host of a room with one guest, whose network name is 7.
struct Room_Chat : In_World {
    // Rehearsal has to be on before the room is created, or the calls would go to the real
    // service. The guest is a copy of the player under another name.
    Room_Chat() {
        rooms_rehearse(true);
        microphone_pretend(true);
        mag->multi->Created();
        auto guest = Guest__Manager::Snapshot::Of(*mag->player);
        guest.name = "7";
        mag->guest->Add(guest);
        frame();
    }
    // Runs before the base destructor closes the game, so the chat is cleared while the world
    // still exists.
    ~Room_Chat() override {
        Network__Multiplayer__Chat::Clear();
        microphone_pretend(false);
        rooms_rehearse(false);
    }

    static void hear(int Code, const std::string& payload) {
        protocol::Receive("7", false, static_cast<char>(Code) + payload);
    }
    // The samples follow the text head as raw floats, four bytes each, with no length field; their
    // number follows from the size of the payload.
    static std::string voice(const char* head, const std::vector<float>& samples) {
        return head + std::string(reinterpret_cast<const char*>(samples.data()), samples.size() * sizeof(float));
    }
    static void hear_Voice() { hear(code.voice.all, voice("7¦01¦", std::vector(8000, 0.5f))); }
    // The first character of a call is its message code and is cut off here. Tests that ask twice
    // count on getting only what was sent since the last time.
    static std::vector<std::string> sent(int Code) {
        std::vector<std::string> payloads;
        for (const Room_Call& call : rooms_called())
            if (call.text.starts_with(static_cast<char>(Code))) payloads.push_back(call.text.substr(1));
        return payloads;
    }
    static void hold(Vec2 at, float seconds) {
        press(at);
        wait(seconds);
        release();
    }
};

TEST_F(Room_Chat, OnlySoundVoicesAreTaken) {
    // At 8000 samples a second, three seconds allow 24000 samples and not one more. The other
    // refusals are four seconds, a one-digit length, a sample that is not finite, a stray byte
    // that breaks the row of floats, and a sender who is no guest.
    const std::pair<std::string, bool> cases[] = {
        {voice("7¦03¦", std::vector(24000, 0.f)), true},
        {voice("7¦03¦", std::vector(24001, 0.f)), false},
        {voice("7¦04¦", {0}), false},
        {voice("7¦1¦", {0}), false},
        {voice("7¦01¦", {0, NAN}), false},
        {voice("7¦01¦", {INFINITY}), false},
        {voice("7¦01¦", {0}) + "x", false},
        {voice("8¦01¦", {0}), false},
    };
    for (const auto& [payload, taken] : cases) {
        Network__Multiplayer__Chat::Clear();
        hear(code.voice.all, payload);
        EXPECT_EQ(messages.size(), taken) << payload.substr(0, 7) << payload.size();
    }
    // Finite samples beyond the range are clamped to -1 and 1 rather than refused. The sender is
    // left out because the field begins after it.
    const std::string loud = voice("00¦", {1e30f, -2, 0.25f});
    Payload_Reader in{loud};
    Recording said;
    ASSERT_TRUE(field::Voice::read(in, said));
    EXPECT_EQ(said.samples, (std::vector{1.f, -1.f, 0.25f}));
}

TEST_F(Room_Chat, TheTalkButtonSendsEachRecordingOnceAndNoneFromBehindAMenu) {
    const Vec2 button = place(UI__Gameplay::button_Voice_Sprite.obj);
    // Held for five seconds, yet the recording ends at three.
    hold(button, 5);
    auto payloads = sent(code.voice.all);
    ASSERT_EQ(payloads.size(), 1u);
    Payload_Reader in{payloads[0]};
    std::string_view sender;
    Recording said;
    ASSERT_TRUE(in.Take(sender) && field::Voice::read(in, said));
    EXPECT_EQ(said.seconds, 3);
    EXPECT_NEAR(said.samples.size(), 24000, 300);

    // A menu opens in the middle of this recording, and the next attempt finds no microphone.
    // Neither may send anything or add to the one message already in the log.
    press(button);
    wait(1);
    escape();
    release();
    escape();
    microphone_pretend(false);
    hold(button, 1);
    EXPECT_EQ(Main.state, _State.gameplay.voice.permissions.confirm);
    EXPECT_TRUE(sent(code.voice.all).empty());
    EXPECT_EQ(messages.size(), 1u);
}

TEST_F(Room_Chat, AVoiceKeepsItsEndWhateverComesNext) {
    hold(place(UI__Gameplay::button_Voice_Sprite.obj), 1);
    escape();  // the last words are still on their way from the microphone
    wait(0.2f);
    const auto payloads = sent(code.voice.all);
    ASSERT_EQ(payloads.size(), 1u);
    // The button was held for one second, so more than 1.05 seconds of sound proves that samples
    // arriving after the release were kept.
    EXPECT_GT(payloads[0].size(), 1.05f * Recording::frequency * sizeof(float));

    escape();
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    // The point 99 units left of the bar's own place is where it records.
    hold(place(live<Chat_Bar>->obj) - Vec2{99, 0}, 1);
    escape();
    EXPECT_TRUE(Chat_Log::unsent.voice);
}

TEST_F(Room_Chat, WhatWasSaidCanBeSentAsSoonAsTheButtonIsLetGo) {
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    // Sending is tried from zero to seven frames after the release, as the last samples may still
    // be coming in; each try must yield exactly one voice.
    for (int frames = 0; frames < 8; ++frames) {
        hold(place(live<Chat_Bar>->obj) - Vec2{99, 0}, 1);
        for (int i = 0; i < frames; ++i) frame();
        tap(live<Chat_Bar>->send.obj);
        EXPECT_EQ(sent(code.voice.all).size(), 1u) << frames;
    }
}

TEST_F(Room_Chat, ADoubleClickSendsWhatWasSaidAndNotTheTextUnderIt) {
    Chat_Log::unsent.text = "not yet";
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    hold(place(live<Chat_Bar>->obj) - Vec2{99, 0}, 1);
    // The first click sends the voice, the second follows at once and must do nothing, and the
    // third, half a second later, sends the text. Plain press and release are used because tap
    // would wait until a second click no longer counts.
    for (const bool later : {false, false, true}) {
        if (later) wait(0.5f);
        EXPECT_EQ(Chat_Log::unsent.text, "not yet");
        press(place(live<Chat_Bar>->send.obj));
        release();
    }
    EXPECT_EQ(Chat_Log::unsent.text, "");
    EXPECT_EQ(sent(code.voice.all).size(), 1u);
}

TEST_F(Room_Chat, ACloudPlaysUntilItsVoiceEndsOrIsDropped) {
    hear_Voice();
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    tap(live<Chat_View>->clouds[0].obj);
    EXPECT_TRUE(messages[0].voice == Voice::playing && Voice_Player::Term());
    wait(1.1f);
    EXPECT_EQ(messages[0].voice, Voice::idle);
    tap(live<Chat_View>->clouds[0].obj);
    // With these there are six voices. The oldest loses its sound, while the second can still be
    // played, so five are kept.
    for (int i = 0; i < 5; ++i) hear_Voice();
    wait(1.1f);
    EXPECT_EQ(messages[0].voice, Voice::obsolete);
    EXPECT_EQ(messages[1].voice, Voice::idle);
}

TEST_F(Room_Chat, AVoicePlaysByItselfOnlyForWhoWantsToHearIt) {
    const auto plays = [] {
        // Silences the voice before, so that the result speaks for the new one alone.
        Voice_Player::Stop();
        hear_Voice();
        return Voice_Player::Term();
    };
    Global.setting.multiplayer.voice_Auto_Play = false;
    EXPECT_FALSE(plays());
    Global.setting.multiplayer.voice_Auto_Play = true;
    EXPECT_TRUE(plays());
    // Playing by itself does not mark the cloud as playing.
    EXPECT_EQ(messages.back().voice, Voice::idle);
    mag->player->state = first_of(_id.cover.ears);
    EXPECT_FALSE(plays());
}

TEST_F(Room_Chat, RudeWordsNeitherComeNorGo) {
    // Upper case here and lower case below: the filter has to catch both. The refused text stays
    // in the bar.
    hear(code.common.chat.message.text, "oh BULLSHIT");
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    live<Chat_Bar>->Text__Set("oh bullshit");
    tap(live<Chat_Bar>->send.obj);
    EXPECT_TRUE(messages.empty() && sent(code.common.chat.message.text).empty());
    EXPECT_EQ(live<Chat_Bar>->text, "oh bullshit");
}

TEST_F(Room_Chat, TheViewFollowsOnlyAReaderAtTheEnd) {
    // The separator is part of the text here and must not cut it short.
    for (int i = 0; i < 100; ++i) hear(code.common.chat.message.text, "a¦b");
    EXPECT_EQ(messages.at(99).content, "a¦b");
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    const Chat_View& view = *live<Chat_View>;
    hear(code.common.chat.message.text, "one more");
    // The first shown index plus the number of clouds gives 101, so the newest message is in view
    // though at most six clouds exist.
    EXPECT_EQ(view.first + view.clouds.size(), 101u);
    EXPECT_LE(view.clouds.size(), 6u);

    const float end = view.scroll;
    // Dragging past the end leaves the scroll as it is. The drag the other way, from 50 to -30,
    // moves it by 80, and from then on a new message must not pull the view back.
    press({0, -30});
    move({0, 50});
    EXPECT_EQ(view.scroll, end);
    move({0, -30});
    release();
    press({0, 50});
    move({0, -30});
    release();
    hear(code.common.chat.message.text, "unseen");
    EXPECT_NEAR(view.scroll, end - 80, 1);
}

TEST_F(Room_Chat, AFloodEndsAndTalkGoesOn) {
    // The flood is cut by its rate and not by the length of the log: after two quiet seconds both
    // new messages are added to those kept.
    for (int i = 0; i < 1000; ++i) hear(code.common.chat.message.text, "flood");
    const auto kept = messages.size();
    EXPECT_LT(kept, 200u);
    wait(2);
    hear(code.common.chat.message.text, "talk");
    hear_Voice();
    EXPECT_EQ(messages.size(), kept + 2);
}

TEST_F(Room_Chat, WhatIsNotYetSentOutlivesThePage) {
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    tap(live<Chat_Bar>->field);
    type("hel");
    // The first escape ends the typing, the second leaves the page.
    escape();
    escape();
    ASSERT_EQ(Main.state, _State.gameplay.active);
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    EXPECT_EQ(live<Chat_Bar>->text, "hel");
    enter();
    type("lo");
    tap(live<Chat_Bar>->send.obj);
    EXPECT_EQ(sent(code.common.chat.message.text), std::vector<std::string>{"hello"});
    EXPECT_EQ(live<Chat_Bar>->text, "");
}

TEST_F(Room_Chat, ARoomThatEndsTakesThePageAndItsTypingAlong) {
    hear_Voice();
    tap(UI__Gameplay::button_Chat_Sprite.obj);
    tap(live<Chat_Bar>->field);
    type("hi");
    enter();
    tap(live<Chat_Bar>->send.obj);
    EXPECT_EQ(sent(code.common.chat.message.text), std::vector<std::string>{"hi"});
    tap(live<Chat_Bar>->field);
    // The room has to be lost while the keyboard is open, or the check that typing ends would
    // prove nothing.
    ASSERT_EQ(Main.state, _State.network.multiplayer.common.chat_Keyboard);
    rooms_inject({.kind = Room_Event::Kind::lost});
    wait(0.1f);
    EXPECT_EQ(Main.state, _State.network.multiplayer.client.disconnect.message);
    EXPECT_TRUE(messages.empty() && !live<Chat_View> && typing().state == Typing::off);
}

}  // namespace
