/*
 * Opens a small window on one tab, where the sky or the camera is set. The table of tabs holds
 * what differs between them: pictures, grid, and the functions that read and change the sky. Open
 * destroys the window and makes a new one, so a Window_View serves a single tab for its whole
 * life, while the page numbers outlive it. A choice goes straight to the background manager, and
 * Refresh reads the result back from there to place the cursor.
 */
#include "ui/hud/window.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "input/second_click.h"
#include "net/multiplayer.h"
#include "render/sky/background_manager.h"
#include "ui/hud/hud.h"
#include "ui/hud/window_view.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/options/options.h"

namespace {

using Window = UI__Gameplay__Window;

// In the order of the sky's own ids.
constexpr const char* sceneries[] = {"Bg_Mountain", "Bg_Forest", "Bg_City", "Bg_Desert", "Bg_Forest_Dead", "Bg_Planet"};
constexpr const char* periods[] = {"Period_Morning", "Period_Twilight", "Period_Night"};
constexpr const char* weathers[] = {"Weather_Sun",          "Weather_Pollen",  "Weather_Rain",
                                    "Weather_Thunderstorm", "Weather_Snow",    "Weather_Leaf",
                                    "Weather_Sakura",       "Weather_Volcano", "Weather_Star"};

// By Window::Tab.
constexpr struct Tab_Plan {
    int title;
    // A picture's place in its list is the id that choose receives and current is compared with,
    // so reordering a list changes what a touch selects.
    std::span<const char* const> pictures;
    int columns = 0, rows = 1, interval = 21;
    int (*current)() = nullptr;
    void (*choose)(int Id) = nullptr;
    // Null where a tab has no settings. Input__Setting calls it unchecked and relies on Build
    // making the button just for tabs that have one.
    void (*settings)() = nullptr;
} tabs[] = {
    {.title = text_Row.window.background,
     .pictures = sceneries,
     .columns = 2,
     .rows = 2,
     .interval = 30,
     .current = [] { return mag->bg->background.id; },
     .choose = [](int Id) { mag->bg->background.Change(Id); }},
    {.title = text_Row.window.period,
     .pictures = periods,
     .columns = 3,
     .current = [] { return mag->bg->period.id; },
     .choose = [](int Id) { mag->bg->period.Change(Id); },
     .settings = UI__Menu__Option::Setting__Period__Start},
    {.title = text_Row.window.weather,
     .pictures = weathers,
     .columns = 3,
     .rows = 2,
     .current = [] { return mag->bg->weather.id; },
     .choose = [](int Id) { mag->bg->weather.Change__Input(Id); },
     .settings = UI__Menu__Option::Setting__Weather__Start},
    {.title = text_Row.window.camera},
};

// Zero until Init fills them with 1, so Init has to come before the first Open.
int pages[std::size(tabs)];  // at which each was left

}  // namespace

void Window::Init() { std::ranges::fill(pages, 1); }

bool Window::Term__Active() { return static_cast<bool>(live<Window_View>); }

void Window::Input(Tab tab) {
    if (UI__Gameplay::Term__Special()) return;
    // The sky's tabs are for the host; the camera tab is open to the other players too.
    if (tab != camera && !mag->multi->Term__Status__Host())
        return UI__Note::_Start(wording(text_Row.network.multiplayer.common._common.host_Can_Use),
                                UI__Note::_time._short);
    // The button of the tab on show closes the window, and that of another tab switches to it, as
    // Open closes the old window itself.
    if (Term__Active() && live<Window_View>->tab == tab) Disable();
    else Open(tab);
    mag->sound->Tap();
}

void Window::Open(Tab tab) {
    Disable();
    if (tab == camera) mag->bg->camera.Init__Device__Check();
    // Beside the figure, who shows what was chosen, and across from the goals' button.
    constexpr float size = 2 / 3.f;
    // With a half width of 100 and strong_Hand set, x is -58: the window stands on the side
    // opposite the strong hand.
    const float hand = Global.setting.player.strong_Hand ? 1 : -1;
    auto& view = page<Window_View>(UI__Gameplay::main_Root, {.x = (42 - _Screen._anchor.width_Half) * hand,
                                                             .y = _Screen._anchor.height_Half - 21.5f,
                                                             .scale = {size, size}});
    // Build looks up its plan by tab, and Refresh needs the sprites that Build makes, so this
    // order has to stay.
    view.tab = tab;
    view.Build();
    view.Refresh();
}

void Window::Disable() { live<Window_View>.obj.destroy(); }

void Window::Input_Disable() {
    Disable();
    Second_Click::Switched();
    mag->sound->Tap();
}

void Window::Refresh() {
    if (Term__Active()) live<Window_View>->Refresh();
}

// The window hangs from its origin, and is no higher than its tab needs.
void Window_View::Build() {
    constexpr int depth = HUD::depth.window, head = 16, row = 19;
    const Tab_Plan& own = tabs[tab];
    // Two rows make 16 + 38 + 8 = 62, and one row makes 43. The collider is centred half of that
    // below the origin, so it starts at the origin and reaches down.
    const int height = head + row * own.rows + 8;
    collider(obj, {118, 1.f * height}, {0, -height / 2.f});
    sprite(obj, look::sized("UI_Panel", 112, height - 9), {.y = -9, .depth = depth, .pivot = Pivot::top});
    const Obj board = sprite(obj, look::sized("UI_Board", 116, head), {.y = -head / 2, .depth = depth + 1}).obj;
    Language_Set(
        label(board, "", {.y = 1, .depth = depth + 2, .color = look::cream, .outline = look::edge, .width = 76}),
        wording(own.title));
    const auto button = [](Obj parent, std::string_view name, float x, float y, Vec2 size) {
        const Sprite made = sprite(parent, name, {.x = sided(x), .y = y, .depth = depth + 2});
        collider(made.obj, size);
        return made;
    };
    close = button(board, "UI_Gameplay_Window_Close", 51, 1, {20, 16}).obj;
    if (own.settings) setting = button(board, "UI_Gameplay_Window_Setting", -48, 1, {20, 16}).obj;

    // The middle of the rows, one unit below the head: with two rows y is -16 - 1 - 19 = -36.
    const Obj paper = object(obj, {.y = -head - 1 - row * own.rows / 2.f});
    // Filled row by row from the top, so a place in choices is also the pager's slot. Three
    // columns 21 apart lie at -21, 0 and 21 before sided, and two rows at 9.5 and -9.5.
    for (int y = 0; y < own.rows; ++y)
        for (int x = 0; x < own.columns; ++x)
            choices.push_back(button(paper, "", own.interval * (x - (own.columns - 1) / 2.f),
                                     row * ((own.rows - 1) / 2.f - y), {1.f * own.interval, row}));
    // The camera tab has no columns, hence no choices, and leaves before the cursor and pager are
    // set up. Refresh has to branch off in the same way.
    if (tab == Window::camera) {
        toggle = button(paper, "", -23, 0, {32, row});
        toggle.obj.scale({sided(1), 1});
        for (const float x : {9.5f, 25.5f}) directions.push_back(button(paper, "", x, 0, {16, row}));
        return;
    }
    cursor = sprite(paper, look::sized("UI_Cursor", own.interval, row + 1), {.depth = depth + 3});
    // Nine weathers on six slots need two pages, as do six sceneries on four. The three periods
    // fit on one, so that tab gets no arrows or page label.
    pager = {static_cast<int>(choices.size()), static_cast<int>(own.pictures.size()), pages[tab]};
    if (pager.Max() == 1) return;
    for (const int arrow : {page_Prev, page_Next}) {
        arrows[arrow] = button(paper, "UI_Menu_Page", 42.5f * page_Step(arrow), 2, {20, 34}).obj;
        // Both arrows share one picture, which is mirrored by the sign of the step.
        arrows[arrow].scale({sided(-page_Step(arrow)), 1});
        UI__Menu__Common__Object::Page__Button(arrow, arrows[arrow]);
    }
    page_Label =
        label(paper, "", {.x = sided(41.5f), .y = -14, .size = look::small, .depth = depth + 2, .color = look::ink});
}

void Window_View::Refresh() const {
    if (tab == Window::camera) {
        const auto& camera = mag->bg->camera;
        toggle.name(camera.active ? "UI_Menu_Toggle_On" : "UI_Menu_Toggle_Off");
        toggle.alpha(camera.Term__WebCam() ? 1 : 0.5f);
        for (int i = 0; const Sprite one : directions) {
            // Has to be worked out before the next line, which raises i while it picks the
            // picture.
            const bool on = camera.Term__Choice() && i == Global.background.camera.direction;
            one.name(std::string(i++ ? "UI_Gameplay_Choice_Back" : "UI_Gameplay_Choice_Front") + (on ? "_On" : "_Off"));
        }
        return;
    }
    page_Label.text(Layout__Page__Text(pager.current, pager.Max()));
    UI__Menu__Common__Object::Page__Button__Check(pager.current, pager.Max(), arrows);
    // Hidden first and shown again only if the current choice is on this page. Weather 7, for
    // example, is in slot 1 of the second page, so the first page has no cursor.
    cursor.obj.active(false);
    for (int slot = 0; slot < pager.per_Page; ++slot) {
        choices[slot].obj.active(pager.Term__Filled(slot));
        // The last page may be short: nine weathers leave three of its slots empty, and their
        // index would run past the pictures.
        if (!pager.Term__Filled(slot)) continue;
        choices[slot].name(std::string("UI_Gameplay_") + tabs[tab].pictures[pager.Index(slot)]);
        if (pager.Index(slot) != tabs[tab].current()) continue;
        cursor.obj.active(true);
        cursor.obj.at(choices[slot].obj.at());
    }
}

void Window_View::Input__Setting() const { tabs[tab].settings(); }

void Window_View::Input__Page(int Arrow) {
    pager.Input(Arrow);
    // Kept outside the view, so that the tab opens on this page again after the window was
    // destroyed.
    pages[tab] = pager.current;
    Refresh();
}

void Window_View::Input__Choice(int Slot) const {
    tabs[tab].choose(pager.Index(Slot));
    // The cursor goes to what the manager now reports as current, not simply to the slot that was
    // touched.
    Refresh();
}
