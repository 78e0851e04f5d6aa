/*
 * Shows a remote control and turns its buttons into channels for the television tiles near the
 * player. Tile__Check gathers the sets within reach into televisions; Button__Input acts on that
 * list, and Write changes a tile here and sends the same change out. Channel 0 means off, and prev
 * keeps the one to come back to. _Update runs the slide, the keys and the time left for the
 * digits. Build has to come before Tile__Check, which colours the lamp and may clear the digits,
 * both made by Build.
 */
#include "ui/tools/remote.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "net/protocol/tiles.h"
#include "player/items/items.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

using Self = Remote_Control;
constexpr auto& home = _Tile::id.home._object;

constexpr int last_Channel = 6, no_Digit = -1;
constexpr Spot reach{10, 2};
constexpr struct { float slide, lock, press, wait, end; } lasts{0.2f, 0.1f, 0.5f, 5, 2};
constexpr float pivot_Start = -48, button_Top = 0.5f;
constexpr int depth = 50;

int tv_Layer() { return _Tile.tiles[home.tv_Remote].depth; }

}  // namespace

bool UI__Gameplay__Tool::Term__Tv_Remote() { return static_cast<bool>(live<Self>); }

void UI__Gameplay__Tool::Tv_Remote__Start() {
    live<Self>.obj.destroy();
    Self& remote = page<Self>(UI__Gameplay::main_Root);
    UI__Gameplay::special_Root = remote.obj;
    remote.Build();
    remote.Tile__Check();
    mag->sound->Pick();
}

void UI__Gameplay__Tv_Remote::Close() { live<Self>.obj.destroy(); }

void UI__Gameplay__Tv_Remote::_Update() { live<Self>->_Update(); }
void UI__Gameplay__Tv_Remote::Tile__Check() { live<Self>->Tile__Check(); }

// The remote control lies on its side, between the pad and the two round buttons.
void Self::Build() {
    // -1 leaves a gap. The ids of the numbers run from just after power up to zero, and id % zero
    // turns zero into the digit 0 while 1 to 9 stay as they are.
    constexpr int rows[2][7] = {{power, 1, 2, 3, 4, 5, -1}, {digit, 6, 7, 8, 9, zero, forward}};
    const Obj bottom = object(obj, {.y = 21 - _Screen._anchor.height_Half});
    pivot = object(bottom, {.y = pivot_Start});
    sprite(pivot, "UI_Gameplay_Tv_Remote_Body", {.depth = depth});
    lamp = sprite(pivot, "UI_Gameplay_Tv_Remote_Light", {.x = 43.5f, .y = 9, .depth = depth + 1});
    for (int row = 0; row < 2; ++row)
        for (int column = 0; column < 7; ++column) {
            const int id = rows[row][column];
            if (id < 0) continue;
            const bool number = id > power && id <= zero;
            const char* kind = number ? "_Number" : id == power ? "_Power" : id == digit ? "_Digit" : "_Forward";
            const Look place{.x = 14.5f * (column - 3), .y = 8.f - 15 * row, .depth = depth + 1};
            Key& key = buttons[id];
            key.obj = sprite(pivot, "UI_Gameplay_Tv_Remote_Socket", place).obj;
            collider(key.obj, {14.5f, 15});
            key.top = object(key.obj, {.y = button_Top});
            sprite(key.top, std::string("UI_Gameplay_Tv_Remote_Button") + kind, {.y = 0.5f, .depth = depth + 2});
            const Type type{.y = 0.5f, .size = 28 / 3.f, .depth = depth + 3, .color = _Palette._grey._90};
            if (number) label(key.top, std::to_string(id % zero), type);
        }
    const float y = (_Screen.height - _Screen._height.standard) / 4.f + 30;
    for (Sprite& one : digits) one = sprite(obj, "", {.y = y, .depth = depth, .hidden = true});
}

void Self::_Update() {
    const float passed = frame_time();
    opened += passed;
    lock -= passed;
    // Halfway through the slide of 0.2 seconds the pivot is at -48 * 0.5 = -24; max holds it at 0
    // once it has arrived.
    pivot.at({0, pivot_Start * std::max(1 - opened / lasts.slide, 0.f)});
    // The first test lets Entry__Clear run once as the time runs out, and not again in the frames
    // after.
    if (entry.left > 0 && (entry.left -= passed) <= 0) Entry__Clear();
    for (Key& key : buttons) {
        key.top.at({0, key.down > 0 ? 0 : button_Top});
        key.down -= passed;
    }
}

void Self::Tile__Check() {
    const Spot own = mag->player->phy.position.tile;
    // Looks only the way the player faces: from column 30 that is 30 to 40 when facing right and
    // 20 to 30 otherwise.
    const int first = mag->player->phy.direction == Constants::right ? own.x : own.x - reach.x;
    std::vector<Television> found;
    for (int y = own.y - reach.y; y <= own.y + reach.y; ++y)
        for (int x = first; x <= first + reach.x; ++x) {
            const Spot at{mag->tile->Loop(x), y};
            const int id = mag->tile->Id_(at, tv_Layer());
            if (!in(home.television, id) && !in(home.hide.television, id)) continue;
            const int channel = mag->tile->Toggle_State(at, tv_Layer());
            const auto known = std::ranges::find(televisions, at, &Television::at);
            // A set that is on remembers its channel. One that is off keeps what the old list
            // knew, or 0 if it was not in it, so televisions may be replaced only after the
            // search.
            found.push_back({at, channel, channel || known == televisions.end() ? channel : known->prev});
        }
    televisions = std::move(found);
    lamp.color(televisions.empty() ? _Palette._green.a._5 : _Palette._green.light);
    if (televisions.empty()) Entry__Clear();
}

// ---- the buttons

void Self::Button__Input(int I) {
    // Refuses presses while the remote slides in and for 0.1 seconds after the last one taken.
    // Past this point the key goes down even if no set is near.
    if (opened < lasts.slide || lock > 0) return;
    Item_Use::Tv_Remote__2();
    lock = lasts.lock;
    buttons[I].down = lasts.press;
    if (televisions.empty()) return;
    if (I == power) {
        Power();
    } else if (I == forward) {
        Entry__Clear();
        // Channel 3 goes to 4, and 6 goes round to 1.
        Tune([](int now) { return now % last_Channel + 1; });
    } else if (I == digit) {
        // 3 - places swaps 1 and 2. Entry__Clear leaves places alone, so the choice outlasts the
        // digits shown.
        entry = {.places = 3 - entry.places};
        Entry__Show(lasts.wait);
    } else {
        Number(I % zero);
    }
}

// Writing one has them all looked for again, so these walk a copy.
void Self::Power() {
    Entry__Clear();
    // Each set is switched by itself, so those that are on go off and the others come on. One with
    // no known channel has prev 0, which clamp lifts to 1.
    for (const Television& one : std::vector(televisions))
        Write(one.at, one.channel ? 0 : std::clamp(one.prev, 1, last_Channel));
}

void Self::Tune(const std::function<int(int)>& Next) {
    bool changed = false;
    for (const Television& one : std::vector(televisions)) {
        const int next = Next(one.channel);
        // Sets that are off stay off, and one already on the channel is not written or sent again.
        if (one.channel == 0 || next == one.channel) continue;
        Write(one.at, next);
        changed = true;
    }
    if (changed) mag->explore->Reach(_Explore._id.tile.home.television.change_Channel);
}

void Self::Write(Spot At, int Channel) {
    Tile__Toggle::_State(At.x, At.y, tv_Layer(), Channel, 0, /*Sound=*/false);
    send(messages::tile_Toggle, At, tv_Layer(), Channel, 0, /*Sound=*/false);
}

void Self::Number(int Digit) {
    if (std::ranges::none_of(televisions, &Television::channel)) return;
    auto& [first, second] = entry.typed;
    (first == no_Digit ? first : second) = Digit;
    // With two places the first digit is shown beside a hyphen and waits 5 seconds for the second.
    if (entry.places == 2 && second == no_Digit) return Entry__Show(lasts.wait);
    Entry__Show(lasts.end);
    const int number = entry.places == 1 ? first : first * 10 + second;
    // Emptied after the digits are drawn, so they can still be seen while the next press starts a
    // new number.
    entry.typed = {no_Digit, no_Digit};
    // 0 leads to channel 6, and so does anything above it: 1 and 2 in two places make 12, which
    // becomes 6.
    Tune([=](int) { return number < 1 ? last_Channel : std::min(number, last_Channel); });
}

// ---- the digits over the player

void Self::Entry__Show(float Seconds) {
    entry.left = Seconds;
    for (int i = 0; i < 2; ++i) {
        const Obj place = digits[i].obj;
        place.active(Seconds > 0 && i < entry.places);
        // A single digit stands in the middle; of two, the first goes to -5 and the second to 5.
        place.at({entry.places == 1 ? 0 : i ? 5.f : -5.f, place.at().y});
        const int typed = entry.typed[i];
        digits[i].name("UI_Gameplay_Tv_Remote_Channel_" + (typed == no_Digit ? "Hyphen" : std::to_string(typed)));
    }
}

void Self::Entry__Clear() {
    entry.typed = {no_Digit, no_Digit};
    Entry__Show(0);
}

std::string Self::Report() const {
    std::string text = televisions.empty() ? "dark" : "lit";
    for (const Television& one : televisions) text += " " + std::to_string(one.channel);
    for (const Sprite one : digits)
        if (one.obj.active()) text += " shows " + std::string(one.name().substr(one.name().rfind('_') + 1));
    return text;
}
