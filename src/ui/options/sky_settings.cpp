// How time of day and weather change on their own. The window over the world opens these pages, too.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "render/sky/background_manager.h"
#include "ui/hud/window.h"
#include "ui/kit/list_view.h"
#include "ui/kit/note.h"
#include "ui/options/options.h"
#include "ui/options/pages.h"

namespace options {
namespace {

using Window = UI__Gameplay__Window;

constexpr auto& state = _State.option.setting.game;
constexpr auto& text = text_Row.menu._setting._game;
auto& period = Global.setting.period;
auto& weather = Global.setting.weather;

// The same page, with the window's tab in place of a page before it.
template <Window::Tab tab>
List_Page::Plan from_window(List_Page::Plan plan) {
    plan.parent = nullptr;
    plan.closed = [] { Window::Open(tab); };
    return plan;
}

std::vector<Row> period_rows() {
    const auto stretch = [before = period.length] {
        if (period.length != before) mag->bg->period.Elapse__Setting__Length();
    };
    return {
        toggle("Cycle", text._period.automatic_Change, period.automatic_Change,
               [] { mag->bg->period.Elapse__Setting__Automatic_Change(); }),
        slider("Hourglass", text._period.length, period.length, stretch),
    };
}
constexpr List_Page::Plan period_Plan{state.period, text._period.title, period_rows, List_Page::three,
                                      back_to<game_settings>};
const List_Page period_From_Window{from_window<Window::period>(period_Plan)};

// ---- weather

const List_Page* weather_Page;  // from which the two pages behind it were opened

void Weather__Back() { weather_Page->Return(); }
void Weather__Closed() {
    if (weather_Page->plan.closed) weather_Page->plan.closed();
}

std::vector<Row> change_rows() {
    const auto restart = [] { mag->bg->weather.Elapse__Reset(); };
    return {
        toggle("Cycle", text._weather.automatic_Change, weather.automatic_Change, restart),
        slider("Hourglass", text._weather.length, weather.length, restart),
    };
}
const List_Page change{{.state = state._weather.setting,
                        .title = text._weather.setting,
                        .rows = change_rows,
                        .parent = Weather__Back,
                        .closed = Weather__Closed}};

const struct {
    const char* picture;
    bool& allowed;
    bool standard = false;
} kinds[] = {
    {"Sun", weather.random.sunny},       {"Pollen", weather.random.pollen, true},
    {"Rain", weather.random.rain, true}, {"Thunderstorm", weather.random.thunderstorm},
    {"Snow", weather.random.snow, true}, {"Leaf", weather.random.leaf},
    {"Sakura", weather.random.sakura},   {"Volcano", weather.random.volcano},
    {"Star", weather.random.star},
};

std::vector<Row> kind_rows() {
    std::vector<Row> rows;
    for (const auto& kind : kinds)
        rows.push_back({.icon = std::string("UI_Gameplay_Weather_") + kind.picture, .toggle = &kind.allowed});
    return rows;
}
const List_Page random{{.state = state._weather.random,
                        .title = text._weather.random_Attributes,
                        .rows = kind_rows,
                        .shape = List_Page::nine,
                        .parent = Weather__Back,
                        .closed = Weather__Closed}};

void Input__Default() {
    bool stored = true;
    for (const auto& kind : kinds) stored &= Global::Save(kind.allowed, kind.standard);
    if (UI__Note::Check__Saved(stored)) UI__Note::_Start(wording(text._weather.default_), UI__Note::_time._short);
    mag->sound->Tap();
}

template <const List_Page& behind>
void enter_from_weather() {
    weather_Page = live<List_View>->list;
    behind.Open();
}

std::vector<Row> weather_rows() {
    return {
        button("Gear", text._weather.setting, enter_from_weather<change>),
        button("Random", text._weather.random_Attributes, enter_from_weather<random>),
    };
}
constexpr List_Page::Plan weather_Plan{
    .state = state._weather.main,
    .title = text._weather.title,
    .rows = weather_rows,
    .parent = back_to<game_settings>,
    .bottom = {text._weather.reset_Attributes, Input__Default},
};
const List_Page weather_From_Window{from_window<Window::weather>(weather_Plan)};

}  // namespace

const List_Page period_settings{period_Plan};
const List_Page weather_settings{weather_Plan};

}  // namespace options

void UI__Menu__Option::Setting__Period__Start() { options::period_From_Window.Open(); }
void UI__Menu__Option::Setting__Weather__Start() { options::weather_From_Window.Open(); }
