#include "ui/chat/bar.h"

#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "engine/ability.h"
#include "engine/input.h"
#include "ui/chat/cloud.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/text_entry.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

constexpr float text_X = -85, icon_Width = 15, text_Width = 160;

std::string invitation() { return wording(text_Row.network.multiplayer.common.chat.input_Message); }

}  // namespace

void chat_strip(Obj Parent, float Y, Pivot Edge) {
    Look back{.y = Y, .width = _Screen.width + 2, .height = _Screen.height / 2, .depth = chat_Depth.bar, .pivot = Edge};
    back.color = look::strip;
    sprite(Parent, "UI_White", back);
    back.height = 1;
    back.color = _Palette._brown.b._1_5;
    sprite(Parent, "UI_White", back);
}

Chat_Bar& Chat_Bar::Build(Obj Parent, std::string& Unsent) {
    auto& bar = page<Chat_Bar>(Parent, {.y = height / 2.f - _Screen._anchor.height_Half});
    chat_strip(bar.obj, height / 2.f, Pivot::top);

    const Obj row = object(bar.obj, {.y = -0.5f});
    chat_box(row, {}, 182, 13, _Palette._brown.b._2_75, chat_Depth.field);
    bar.field = chat_box(row, {}, 180, 11, _Palette.white, chat_Depth.field + 1);
    collider(bar.field, {180, height});
    bar.icon = sprite(row, "", {.x = sided(text_X + 5), .scale = {sided(1), 1}, .depth = chat_Depth.over});
    bar.words = label(row, "", {.depth = chat_Depth.over});
    bar.pen = sprite(row, "UI_Chat_Pen", {.x = sided(83.5f), .scale = {sided(1), 1}, .depth = chat_Depth.over}).obj;
    bar.send = sprite(row, "UI_Menu_Account_Message_Send_Off",
                      {.x = sided(99), .scale = {sided(1), 1}, .depth = chat_Depth.over});
    collider(bar.send.obj, {18, height});
    bar.unsent = &Unsent;
    bar.Text__Set(Unsent);
    return bar;
}

void Chat_Bar::Type(int S, void (*Meanwhile)()) {
    mag->sound->Tap();
    if (!ability().typing) return;
    const auto left = [](const std::string& Text) {
        if (live<Chat_Bar>) live<Chat_Bar>->Text__Set(Text);
    };
    const auto done = [=](const std::string& Text) {
        left(Text);
        if (live<Chat_Bar> && !Text.empty()) screen_touch(live<Chat_Bar>->send.obj);
    };
    Text_Entry::Open(S, {.title = invitation(),
                         .text = text,
                         .limit = character_Limit,
                         .done = done,
                         .left = left,
                         .button = send.obj,
                         .meanwhile = Meanwhile});
}

void Chat_Bar::Enter__Check() {
    if (!live<Chat_Bar> || !input()[Key::enter].start) return;
    screen_touch(live<Chat_Bar>->enter);
}

void Chat_Bar::Text__Set(std::string Text) {
    text = *unsent = std::move(Text);
    icon.obj.active(false);
    pen.active(true);
    Language_Layout::Label_Language_Pivot(words, -1, text_X);
    enter = field;
    Send__Refresh(!text.empty());
    words.color(text.empty() ? _Palette._grey._35 : _Palette.black);
    if (text.empty()) return Language_Layout::Language_Set(words, invitation());
    words.font(Font::dynamic);
    Language_Layout::Language_Font_(words, Language_Layout::current());
    Typed__Show(words, text, text_Width, Shown_Part::tail);
}

void Chat_Bar::Show(std::string_view Icon, Color color, std::string_view Words, bool Sendable) {
    const Picture& sign = picture(picture_id(Icon));
    icon.obj.active(true);
    icon.name(Icon);
    icon.size(sign.width, sign.height);
    icon.color(color);
    pen.active(false);
    words.color(_Palette.black);
    Language_Layout::Label_Language_Pivot(words, -1, text_X + icon_Width);
    Language_Layout::Language_Set(words, Words);
    enter = Sendable ? send.obj : field;
    Send__Refresh(Sendable);
}

void Chat_Bar::Send__Refresh(bool On) {
    send.name(On ? "UI_Menu_Account_Message_Send_On" : "UI_Menu_Account_Message_Send_Off");
}
