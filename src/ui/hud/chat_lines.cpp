// What the room says while its chat is closed: a few lines over the world, and the button to answer by voice.
#include "core/global.h"
#include "core/main.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_terms.h"
#include "net/guest/profile.h"
#include "ui/chat/talk_button.h"
#include "ui/hud/hud.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"
#include "ui/rooms/chat.h"

namespace {

constexpr std::size_t slots = 3;                        // the oldest of so many only fades
constexpr int line_Height = 8, line_Width = 152;        // between the buttons at both edges
constexpr Vec2 corner{31, 24}, corner_At_Table{5, 34};  // there under the captions of the voice buttons
constexpr float time_Appear = 0.25f, time_Stay = 10, time_Disappear = 0.5f, time_Movement = 0.5f;
// A line begins to fade at an age of 10.25 seconds and is dropped at 10.75.
constexpr float age_Fading = time_Appear + time_Stay;
constexpr int depth_Over_Games = 480;
constexpr auto in_World = any(_State.gameplay.active, _State.gameplay.toggle);

// This exists only while there are lines: Add makes it with the first one and _Update clears it
// after the last. Term__Shown relies on that, and the banner of the news with it.
struct HUD_Lines {
    struct Line {
        Label words;
        Sprite shade;  // keeps them apart from the names and marks over the players
        float age = 0;
    };
    Obj obj;
    std::vector<Line> lines;         // the oldest first, directly under the upper buttons
    // It starts at its end, so the first line appears in its place instead of sliding there.
    float movement = time_Movement;  // since one has gone, and the others follow upwards

    void Drop__Oldest();
    void Show() const;
};

// Needs at least one line. The shade hangs on the label's object, so that one alone is destroyed.
// Setting the movement back lets Show start the remaining lines one step lower and bring them up.
void HUD_Lines::Drop__Oldest() {
    lines[0].words.obj.destroy();
    lines.erase(lines.begin());
    movement = 0;
}

void HUD_Lines::Show() const {
    const bool at_Table = Term__State__UI__Gameplay__Voice(Main.state);
    obj.active(at_Table || in_World(Main.state));
    const Vec2 inset = at_Table ? corner_At_Table : corner;
    obj.at({sided(inset.x - _Screen._anchor.width_Half), _Screen._anchor.height_Half - inset.y});
    const int depth = at_Table ? depth_Over_Games : HUD::depth.back;
    // Right after a drop the first line stands at -8, a quarter of a second later at -4, and from
    // half a second on at 0. The minimum keeps it from rising further.
    float y = -line_Height * (1 - std::min(movement / time_Movement, 1.f));
    for (const auto& [words, shade, age] : lines) {
        words.obj.at({0, y});
        // The smallest of the three counts: at an age of 0.125 the first gives 0.5, at 5 the line
        // is full, and at 10.5 the last gives 0.5. For a young line the last is far above 1 and
        // does not matter.
        const float alpha = std::min({age / time_Appear, 1.f, 1 - (age - age_Fading) / time_Disappear});
        words.alpha(alpha);
        words.depth(depth);
        shade.alpha(0.7f * alpha);
        // Directly behind its own words, whichever depth the state asks for.
        shade.depth(depth - 1);
        y -= line_Height;
    }
}

struct HUD_Talk {
    Obj obj;
    Talk_Button talk;
};

}  // namespace

void UI__Chat::Add(std::string_view Name, int Gender, std::string_view Content) {
    if (!Global.setting.multiplayer.chat_Pop) return;
    auto& hud = live<HUD_Lines> ? *live<HUD_Lines> : page<HUD_Lines>(UI__Gameplay::root);
    const Label words = label(hud.obj, "", {.font = Font::dynamic, .size = 6, .outline = look::edge});
    Language_Layout::Language_Font_(words, Language_Layout::current());
    Language_Layout::Label_Language_Pivot(words, -1);
    const char* color = Gender == Profile::male ? "[00b7ee]" : Gender == Profile::female ? "[ea68a2]" : "[f39800]";
    Typed__Show(words, Content, line_Width, Shown_Part::head, color + isolated(shown_name(Name)) + " :[-] ");
    // Measured only now that the words are set, because the shade and its collider take their size
    // from it. The 4 more leave 2 on each side.
    const int width = std::ceil(words.extent().x);
    const Sprite shade =
        sprite(words.obj, "UI_White",
               {.x = sided(width / 2.f), .width = width + 4, .height = line_Height, .color = look::edge});
    collider(shade.obj, {width + 4.f, 1.f * line_Height});  // who touches it does not mean the world behind it

    hud.lines.push_back({words, shade});
    // A fourth line pushes out the first at once, without a fade.
    if (hud.lines.size() > slots) hud.Drop__Oldest();
    // With three lines the oldest is made old enough to fade, so soon two are left. The maximum
    // keeps one that is already fading, say at 10.5, from starting its fade again.
    if (hud.lines.size() == slots) hud.lines[0].age = std::max(hud.lines[0].age, age_Fading);
    hud.Show();
}

void UI__Chat::_Update() {
    if (!live<HUD_Lines>) return;
    auto& hud = *live<HUD_Lines>;
    hud.movement += frame_time();
    // Lines also age while Show hides them, so after a long stay in a menu the old ones are gone.
    for (auto& line : hud.lines) line.age += frame_time();
    while (!hud.lines.empty() && hud.lines[0].age >= age_Fading + time_Disappear) hud.Drop__Oldest();
    // The page is not used again after this, as its lines went with it.
    if (hud.lines.empty()) Clear();
    else hud.Show();
}

void UI__Chat::Clear() { live<HUD_Lines>.obj.destroy(); }
bool UI__Chat::Term__Shown() { return static_cast<bool>(live<HUD_Lines>); }

void UI__Voice::Input_Began() {
    const Sprite button = UI__Gameplay::button_Voice_Sprite;
    // Made at the first touch and kept for the later ones. It becomes a neighbor of the button, so
    // the button's own position can be used for it below.
    if (!live<HUD_Talk>) {
        auto& made = page<HUD_Talk>(button.obj.parent());
        made.talk = {.button = button,
                     .status = HUD::Read_Out(made.obj, 0),
                     .wanted = [] { return Main.state == _State.gameplay.active; },
                     .deliver = Network__Multiplayer__Chat::Voice__Send};
    }
    // Set at each touch, since a new layout may have moved the button or turned the direction of
    // the language meanwhile.
    live<HUD_Talk>.obj.at(button.obj.at());
    Language_Layout::Label_Language_Pivot(live<HUD_Talk>->talk.status, -1, 10);
    live<HUD_Talk>->talk.Input__Began();
}

void UI__Voice::Input_Stationary() {
    if (live<HUD_Talk>) live<HUD_Talk>->talk.Input__Stationary();
}
void UI__Voice::_Update() {
    if (live<HUD_Talk>) live<HUD_Talk>->talk._Update();
}
// Unlike the lines of the chat, the object stays; only what the talk is doing is cleared.
void UI__Voice::Clear() {
    if (live<HUD_Talk>) live<HUD_Talk>->talk.Clear();
}
