#include "ui/chat/view.h"

#include "core/manager.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "input/input_manager.h"
#include "ui/chat/bar.h"
#include "ui/kit/side.h"

namespace {

constexpr float border_Height = 4, interval = 2;
constexpr int thumb_Min = 4, slider_Width = 3;

int track_height() { return static_cast<int>(_Screen._anchor.height) - 39; }

}  // namespace

Chat_View& Chat_View::Build(Obj Parent, std::vector<Chat_Line>& Lines, const Form& form) {
    auto& view = page<Chat_View>(Parent);
    view.lines = &Lines;
    view.form = form;
    sprite(view.obj, "UI_Chat_Wallpaper",
           {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = 1, .draw = Draw::tiled});
    view.area = object(view.obj, {.y = (Chat_Bar::height - form.top) / 2});
    collider(view.area, {static_cast<float>(_Screen.width), view.Display__Height()});
    view.pivot = object(view.obj);
    view.slider = object(view.obj, {.x = sided(_Screen._anchor.width_Half - 5.5f), .y = -1});
    chat_box(view.slider, {}, slider_Width, track_height(), _Palette._grey._20, chat_Depth.cloud);
    view.Message__Start();
    return view;
}

float Chat_View::Display__Height() const { return _Screen._anchor.height - Chat_Bar::height - form.top; }

float Chat_View::Height() const {
    if (stacked == 0) return 0;
    const Chat_Line& last = (*lines)[stacked - 1];
    return last.y + last.height + border_Height;
}

void Chat_View::Stack() {
    for (; stacked < std::ssize(*lines); ++stacked) {
        Chat_Line& line = (*lines)[stacked];
        line.y = stacked == 0 ? border_Height : Height() - border_Height + interval;
        if (line.height == 0) Chat_Cloud::Measure(obj, line);
    }
    thumb.destroy();
}

void Chat_View::Message__Start() {
    for (const Chat_Cloud& cloud : clouds) cloud.root.destroy();
    clouds.clear();
    stacked = 0;
    dragging = false;
    Stack();
    Scroll(Scroll__Max());
}

bool Chat_View::Added() {
    const bool follows = Height() - border_Height + interval <= scroll + _Screen._anchor.height;
    Stack();
    Scroll(follows ? Scroll__Max() : scroll);
    return follows;
}

void Chat_View::Refresh(int I) {
    Chat_Line& line = lines->at(I);
    Chat_Cloud::Measure(obj, line);
    if (I < first || I >= first + std::ssize(clouds)) return;
    clouds[I - first].root.destroy();
    clouds[I - first] = Chat_Cloud::Build(pivot, line);
}

void Chat_View::Scroll(float To) {
    scroll = std::clamp(To, 0.f, Scroll__Max());
    pivot.at({0, _Screen._anchor.height_Half - form.top + scroll});
    // A screen that is higher than its anchors shows more at the top.
    const float top = scroll - (_Screen.height - _Screen._anchor.height) / 2, bottom = scroll + Display__Height();
    const auto all = std::span(*lines).first(stacked);
    const auto from = std::ranges::partition_point(all, [&](auto& line) { return line.y + line.height < top; });
    const auto to = std::ranges::partition_point(all, [&](auto& line) { return line.y <= bottom; });

    std::vector<Chat_Cloud> seen;
    for (auto line = from; line < to; ++line) {
        const auto old = line - all.begin() - first;
        const bool stands = old >= 0 && old < std::ssize(clouds);
        seen.push_back(stands ? std::exchange(clouds[old], {}) : Chat_Cloud::Build(pivot, *line));
    }
    for (const Chat_Cloud& cloud : clouds) cloud.root.destroy();
    clouds = std::move(seen);
    first = static_cast<int>(from - all.begin());
    Slider__Refresh();
}

void Chat_View::Slider__Refresh() {
    slider.active(form.slider && Scroll__Max() > 0);
    if (!slider.active()) return;
    const int height = std::max(static_cast<int>(Display__Height() / Height() * track_height()), thumb_Min);
    if (!thumb) thumb = chat_box(slider, {}, slider_Width, height, _Palette._grey._60, chat_Depth.words);
    thumb.at({0, (0.5f - scroll / Scroll__Max()) * (track_height() - height)});
}

// The touch goes on to a cloud that may lie there, too.
bool Chat_View::Input__Began() {
    if (mag->input->tap != 0) return false;
    dragging = true;
    drag_From = scroll - mag->input->Tap__Finger().ui.y;
    return false;
}

bool Chat_View::Input__Cloud(int I) {
    const float y = mag->input->Tap__Finger().ui.y, half = _Screen._anchor.height_Half;
    if (y <= Chat_Bar::height + 2 - half || y > half - form.top) return false;  // it lies behind a bar
    Input__Began();
    if (form.touched) form.touched(first + I);
    return true;
}

void Chat_View::Input__Stationary() {
    if (dragging && mag->input->tap == 0) Scroll(drag_From + mag->input->Tap__Finger().ui.y);
}

void Chat_View::Touches__Begin() {
    if (input().touches[0].phase != Touch::held) dragging = false;
}

Screen chat_screen(Screen own) {
    own.taps.emplace_back(&Chat_View::clouds, &Chat_View::Input__Cloud);
    own.taps.emplace_back(&Chat_View::area, &Chat_View::Input__Began);
    own.before_Touches = [] {
        if (live<Chat_View>) live<Chat_View>->Touches__Begin();
    };
    own.held = [] {
        if (live<Chat_View>) live<Chat_View>->Input__Stationary();
    };
    return own;
}
