/*
 * Shows one message at a time over the world and takes it away when its time is up. The public
 * methods choose the words and pass them to Show, which replaces the banner that is there unless
 * that one was given a longer time. The time is thus also the rank of a message: 12 seconds mark a
 * warning, 5 ordinary news. _Update counts the time and makes room for the lines of the chat.
 */
#include "ui/hud/banner.h"

#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "ui/hud/hud.h"
#include "ui/kit/look.h"
#include "ui/kit/wording.h"
#include "ui/rooms/chat.h"

namespace {

constexpr float under_Player = -16;  // where it goes when the chat's lines take its place
constexpr float width = 156;         // up to the flag of the goals
constexpr float time_News = 5, time_Warning = 12;

struct Banner : MyBehaviour {
    // The timer runs in _Update; time is the whole span and does not shrink, as Show and News__End
    // tell a warning from news by it.
    float timer = 0, time = 0;
    bool goal = false;
};

// No news covers a warning.
void Show(std::string_view Text, int T = Constants::setting, float Time = time_News) {
    // News of 5 seconds is dropped while a warning of 12 is there, and it is not made up for
    // later. With equal times the newer message wins.
    if (live<Banner> && live<Banner>->time > Time) return;
    live<Banner>.obj.destroy();
    auto& banner = page<Banner>(UI__Gameplay::main_Root, {.y = _Screen._anchor.height_Half - 31.5f});
    banner.time = Time;
    banner.Language_Set(label(banner.obj, "",
                              {.y = 3.5f,
                               .depth = HUD::depth.over,
                               .pivot = Pivot::top,
                               .color = look::cream,
                               .outline = look::edge,
                               .distance = 0.7f,
                               .width = width,
                               .wrap = Time > time_News ? width : 0}),
                        Text, T);
}

void Show__Named(int Row, std::string_view Name, float Time = time_News) {
    Show(wording(Row, Name), Constants::dynamic, Time);
}

}  // namespace

void UI__Gameplay__Message::_Update() {
    if (!live<Banner>) return;
    if (UI__Chat::Term__Shown()) live<Banner>.obj.at({0, under_Player});
    if (Timers::Term_Timer(live<Banner>->timer, live<Banner>->time, false)) live<Banner>.obj.destroy();
}

void UI__Gameplay__Message::News__End() {
    // The comparison is exact because Show stores the constant unchanged.
    if (live<Banner> && live<Banner>->time == time_News && !live<Banner>->goal) live<Banner>.obj.destroy();
}

void UI__Gameplay__Message::Create_Room_Success() {
    Show(wording(text_Row.network.single.menu._multiplayer.create.message.success));
}
void UI__Gameplay__Message::Is_Arrive(std::string_view Name) { Show__Named(text_Row.gp_Message.is_Arrive, Name); }
void UI__Gameplay__Message::Have_Left(std::string_view Name) { Show__Named(text_Row.gp_Message.have_Left, Name); }
void UI__Gameplay__Message::Copy__Left(std::string_view Name) {
    Show__Named(text_Row.gp_Message.copy.left, Name, time_Warning);
}
void UI__Gameplay__Message::Copy__Arrive(bool Own) {
    constexpr auto& text = text_Row.gp_Message.copy;
    Show(wording(Own ? text.own : text.arrive), Constants::setting, time_Warning);
}
void UI__Gameplay__Message::Copy__Reopened() {
    Show(wording(text_Row.gp_Message.copy.reopened), Constants::setting, time_Warning);
}
void UI__Gameplay__Message::Explore_Complete() {
    Show(wording(text_Row.explore.explore_Complete));
    // If a warning kept its place, the flag lands on the warning. That changes nothing, since
    // News__End spares warnings anyway. A banner exists in either case.
    live<Banner>->goal = true;
}
