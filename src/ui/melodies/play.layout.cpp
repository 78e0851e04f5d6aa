/*
 * Draws the melody that play.cpp runs. Build makes the fixed parts once, after the type and the
 * sheet are set, and Show places whatever moves from the clock and the timer, without steps of its
 * own, so a pause or restart needs no extra care here. The counters and the rank are written by
 * their own refresh methods when they change. Within middle, height 0 is the line where keys are
 * due, and the lanes rise from it to Lane_Length.
 */
#include "core/palette.h"
#include "core/screen_fit.h"
#include "engine/curve.h"
#include "ui/hud/hud.h"
#include "ui/instruments/kinds.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"
#include "ui/melodies/play_view.h"

namespace {

using P = struct _Palette;
using Play = UI__Gameplay__Melody;

constexpr auto& text = text_Row.melody.play;
constexpr struct { int lane, key, line, words; } depth{2, 44, 50, 60};
constexpr float line_Height = 55.5f;  // over the lower edge of the screen
constexpr float timeline_Half = 62.5f;

std::string picture_name(std::string_view Ending) { return std::string("UI_Gameplay_Piano_Melody_").append(Ending); }

// By the octave, lower first.
constexpr Color key_Colors[] = {P::_orange.b._1, P::white, P::_green._light._0_5};
constexpr Color arrow_Colors[] = {P::_orange.b._3, P::white, P::_green.light};
// Each lane glows like its bar of the vibraphone.
constexpr Color lane_Colors[] = {P::red,        P::_orange.b._3, P::_yellow._3,      P::_green.a._3,
                                 P::_blue.a._2, P::_blue.b._3,   P::_purple.b._2_25, P::_pink.a._2};
constexpr Color night = rgb(0x1C1638), lilac = rgb(0x6C5CB4);

float lane_x(int Key) { return Note::Lane(Key) * Instrument_Kind::Open().lane; }
// Sharps are narrower: for a lane of 20 a white key is 18.5 wide and a sharp 14.
float key_width(int Key) {
    const int lane = Instrument_Kind::Open().lane;
    return Note::Term__White(Key) ? lane - 1.5f : lane - 6;
}

// The picture is set to 1 by 1, so its scale is its size. Bar::Place and the timeline rely on this
// when they resize a box through scale alone.
Sprite box(Obj Parent, Vec2 At, Vec2 Size, int Depth, Color color, float Alpha = 1) {
    return sprite(
        Parent, "UI_White",
        {.x = At.x, .y = At.y, .scale = Size, .width = 1, .height = 1, .depth = Depth, .color = color, .alpha = Alpha});
}

void panel(Obj Parent, Vec2 At, int Width, int Height) {
    Look how{.x = At.x, .y = At.y, .depth = depth.lane - 1, .color = night};
    sprite(Parent, look::sized("UI_Fill", Width, Height), how);
    how.color = lilac;
    sprite(Parent, look::sized("UI_Rim", Width, Height), how);
}

Obj button(Obj Parent, std::string_view Name, Vec2 At, Vec2 Size = {22, 21}) {
    const Obj made = sprite(Parent, Name, {.x = At.x, .y = At.y, .depth = depth.words}).obj;
    collider(made, Size);
    return made;
}
std::string button_name(std::string_view Which) { return picture_name("Button_").append(Which); }

Label words(Obj Parent, int Text, float Y, float Size, Color color) {
    const Label made = label(Parent, "", {.y = Y, .size = Size, .depth = depth.words, .color = color, .width = 27});
    Language_Layout::Language_Set(made, wording(Text));
    return made;
}

}  // namespace

// Ends the lane 16 below the upper anchor edge: middle lies line_Height above the lower edge of
// the screen, and adding this length gives height_Half - 16. Play__Start divides the fall time by
// it, so speed and picture agree on any screen.
float Melody_View::Lane_Length() { return _Screen.height / 2.f + _Screen._anchor.height_Half - 16 - line_Height; }

Melody_View::Bar Melody_View::Bar::Build(Obj Parent, int Depth, Color color) {
    return {{box(Parent, {}, {1, 1}, Depth, color), box(Parent, {}, {1, 1}, Depth, color)}};
}

// Two boxes about one centre make a bar with its corners nicked. From 0 to 3 at width 10 they are
// 10 by 2 and 9 by 3. The max keeps the first from turning negative when a key is cut to less than
// 1 at the end of its lane.
void Melody_View::Bar::Place(float X, float Width, float Bottom, float Top) const {
    for (const Sprite piece : pieces) piece.obj.at({X, (Bottom + Top) / 2});
    pieces[0].obj.scale({Width, std::max(Top - Bottom - 1, 0.f)});
    pieces[1].obj.scale({Width - 1, Top - Bottom});
}

void Melody_View::Build() {
    auto& buttons = Play::buttons;
    const float side = _Screen._anchor.width_Half, top = _Screen._anchor.height_Half, height = Lane_Length();
    shown = object(obj);
    box(shown, {}, Vec2(_Screen.width + 2, _Screen.height + 2), UI__Manager::color_Depth.menu, P::black, 0.8f);
    middle = object(shown, {.y = line_Height - _Screen.height / 2.f});
    Lanes__Build();
    Timeline__Build();
    Counters__Build();

    // Hangs from obj and not from shown, which Show switches off with the overlay; otherwise
    // nothing could be touched to bring it back.
    if (type != Play::play) buttons[Play::ui] = button(obj, "UI_Gameplay_Hide", {sided(15 - side), top - HUD::row_Top});
    // Has no picture yet: Show picks one by whether the melody is paused.
    buttons[Play::pause] = button(shown, "", {sided(side - 12), top - HUD::row_Top});
    buttons[Play::skip] = button(shown, button_name("Skip"), {sided(side - 12), HUD::row_Bottom - top});
    buttons[Play::skip].scale({sided(1), 1});
    number = sprite(middle, "", {.y = height / 2 + 3, .depth = depth.words});

    // These buttons stay when the overlay is hidden: they are the way out.
    end_Buttons = object(obj, {.y = middle.at().y + 0.3f * height});
    // A test has no menu button, so the other two move by half a step to stay centred. With a lane
    // of 20 they stand at -20 and 20, against -40, 0 and 40 for three.
    const float apart = sided(2.f * Instrument_Kind::Open().lane), shift = type == Play::test ? apart / 2 : 0;
    buttons[Play::stop] = button(end_Buttons, button_name("Stop"), {shift - apart, 0}, {25, 25});
    buttons[Play::again] = button(end_Buttons, button_name("Again"), {shift, 0}, {25, 25});
    if (type != Play::test) buttons[Play::menu] = button(end_Buttons, button_name("Menu"), {apart, 0}, {25, 25});
    rank_Label =
        label(middle, "", {.size = 14, .depth = depth.words, .outline = P::_grey._95, .distance = 1, .width = 84});
    // Rays and stars are children of the label, so they appear, hop and vanish with it.
    sprite(rank_Label.obj, "UI_Rays",
           {.scale = {0.5f, 0.25f}, .depth = depth.key, .color = P::_yellow._1, .alpha = 0.5f});
    for (const float x : {-51, 51}) sprite(rank_Label.obj, picture_name("Star"), {.x = x, .depth = depth.words});
}

void Melody_View::Lanes__Build() {
    const Instrument_Kind& host = Instrument_Kind::Open();
    const float height = Lane_Length(), width = 8 * host.lane;
    // One unit larger on each side than the dark ground that follows, which leaves a rim.
    box(middle, {0, height / 2}, {width + 2, height + 2}, depth.lane - 1, lilac);
    box(middle, {0, height / 2}, {width, height}, depth.lane - 1, night);
    // Eight lanes centred on 0: with a lane of 20 their middles run from -70 to 70.
    for (int i = 0; i < 8; ++i)
        sprite(middle, picture_name("Lane"),
               {.x = (i - 3.5f) * host.lane,
                .scale = {host.lane - 1.f, height},
                .width = 1,
                .height = 1,
                .depth = depth.lane,
                .pivot = Pivot::bottom,
                .color = lane_Colors[i],
                .alpha = 0.75f});
    Bar::Build(middle, depth.line, P::_blue.a._5).Place(0, width + 1, -1.25f, 1.25f);
    box(middle, {}, {width - 1, 1}, depth.line, P::_blue.a._1);
    for (int key = 0; key < Note::keys; ++key) {
        // An instrument without sharps gets no light or effect for them.
        if (!host.sharps && !Note::Term__White(key)) continue;
        Lane& lane = lanes[key];
        const float wide = key_width(key) + 1;
        lane.light = sprite(middle, picture_name("Lane"),
                            {.x = lane_x(key),
                             .scale = {wide, height},
                             .width = 1,
                             .height = 1,
                             .depth = depth.lane,
                             .pivot = Pivot::bottom,
                             .color = P::_blue.a._1,
                             .hidden = true})
                         .obj;
        // Stays in its place, 4 high across the line; a hit merely switches it on in Show.
        const Bar effect = Bar::Build(middle, depth.line + 1);
        effect.Place(lane_x(key), wide, -2, 2);
        lane.effect = effect.pieces;
    }
}

void Melody_View::Timeline__Build() {
    const Obj line = object(shown, {.y = _Screen._anchor.height_Half - HUD::row_Top + 1});
    Bar::Build(line, depth.line, P::_grey._80).Place(0, 2 * timeline_Half + 2, -1.5f, 1.5f);
    // Made without a size; Show stretches it as the melody goes on.
    progress = box(line, {}, {}, depth.line, P::_orange.b._2);
    marker = sprite(line, picture_name("Marker"), {.depth = depth.words}).obj;
    time_Label =
        label(line, "", {.size = look::small, .depth = depth.words, .width = _Screen._anchor.width_Half - 88.5f});
    Language_Layout::Label_Language_Pivot(time_Label, -1, 66.5f);
}

// Under the strong hand; the octave's arrows are on the other side.
void Melody_View::Counters__Build() {
    const float hand = Global.setting.player.strong_Hand ? 1 : -1;
    const Obj block = object(shown, {.x = (_Screen._anchor.width_Half - 17) * hand, .y = 30});
    // Makes two labels in the same spot: the value, and the pop that swells over it after a hit.
    const auto add = [&](Counter& counter, int Text, float Y, Color color) {
        words(block, Text, Y, look::small, P::_grey._15);
        const Type how{.y = Y - 8, .size = look::large, .depth = depth.words, .color = color};
        counter = {label(block, "", how), label(block, "", how)};
    };
    if (type == Play::play) {
        panel(block, {0, -23}, 32, 62);
        add(counters[0], text.counter.combo, 0, P::_blue.light);
        add(counters[1], text.counter.top, -19, P::_yellow._2);
        add(counters[2], text.counter.total, -38, P::white);
        return;
    }
    words(block, type == Play::demo ? text.demo : text.test, -4, 7, P::_orange.b._2);
    // A test shows the number of keys played so far, in the slot that holds the total while the
    // player plays.
    if (type == Play::test) add(counters[2], text.key, -19, P::white);
}

void Melody_View::Counters__Refresh() const {
    // In the order in which Counters__Build fills the counters. Index 0 and 1 must stay combo and
    // top, since Show picks the pop by a bool.
    const int values[] = {counter.combo, counter.top, type == Play::play ? counter.total : counter.played};
    for (int i = 0; i < 3; ++i) {
        counters[i].value.text(std::to_string(values[i]));
        if (i < 2) counters[i].pop.text(counters[i].value.text());
    }
}

// The rank must be set, as it is the index here. This order has to match the Rank values, and so
// does that of the colours in End__Show.
void Melody_View::Rank__Refresh() {
    constexpr int rows[] = {text.rank.perfect, text.rank.excellent, text.rank.enjoy};
    Language_Layout::Language_Set(rank_Label, wording(rows[*rank]), Constants::setting, true);
}

// Called each frame and after a button. It may run in any state, so each part decides for itself
// whether it is to be seen.
void Melody_View::Show() {
    static const Picture_Id pause_Icons[] = {picture_id(button_name("Pause")), picture_id(button_name("Play"))};
    shown.active(overlay);
    Play::buttons[Play::pause].active(state == play);
    Sprite{Play::buttons[Play::pause]}.picture(pause_Icons[paused]);
    Play::buttons[Play::skip].active(state != end);

    // The bar is centred on its own middle, so it moves by half of what it grows. With 2.1 of 5.25
    // seconds gone, way is 50: the marker stands at -12.5, and the bar lies around -37.5 and
    // reaches from -62.5 to -12.5.
    const float way = 2 * timeline_Half * clock / length;
    marker.at({sided(way - timeline_Half), 0});
    progress.obj.at({sided(way / 2 - timeline_Half), 0});
    progress.obj.scale({way, 1.5f});
    // The text is built anew only when the whole second changes; exchange remembers the new one in
    // the same step.
    if (const auto now = static_cast<long long>(clock); std::exchange(second, now) != now) {
        const std::string played = "[c9c9c9]" + Melody::Time__Text(clock) + "[-]", whole = Melody::Time__Text(length);
        time_Label.text(sided(1) > 0 ? played + _BBCode._grey._60 + "/" + whole + "[-]"
                                     : _BBCode._grey._60 + whole + "\\[-]" + played);
    }

    for (const Lane& lane : lanes)
        for (const Sprite piece : lane.effect) {
            // A held key flickers, changing every 0.05 seconds: at 0.07 it is pale, at 0.12 blue
            // again. A tapped one keeps one colour.
            const bool pale = lane.hit && lane.hit->hold > 0 && static_cast<int>(lane.timer / 0.05f) % 2;
            piece.obj.active(lane.hit);
            piece.color(pale ? P::_blue._light._1 : P::_blue.light);
        }

    static const Curve grow = Curve::line(0.2f, 1, 1.75f), fade{{0.1f, 1}, {0.2f, 0}};
    // The bool doubles as the index: false is the combo, which pops on each hit, true the top,
    // which pops only when the hit set a new record.
    for (const bool top : {false, true}) {
        const Label one = counters[top].pop;
        one.obj.active(pop.timer < grow.end() && (!top || pop.top));
        one.obj.scale(Vec2{1, 1} * grow.at(pop.timer));
        one.alpha(fade.at(pop.timer));
    }
    Keys__Show();
    Countdown__Show();
    End__Show();
}

// Each is placed by the clock alone, and cut off at both ends of its lane.
void Melody_View::Keys__Show() {
    static const Picture_Id arrows[] = {picture_id(picture_name("Key_Arrow_Low")), 0,
                                        picture_id(picture_name("Key_Arrow_High"))};
    const float height = Lane_Length();
    std::size_t used = 0;
    // Outside of play the span is empty, so the loop at the end hides the whole pool.
    for (const Entry& entry : state == play ? Live() : std::span<Entry>{}) {
        // The key is 3 high plus its hold and starts 1 below the line at its due time. With a rate
        // of 0.02 and a second to go its head is at 49, and a hold of 0.25 puts its top at 64.5.
        const float head = (entry.time - clock) / rate - 1;
        const float bottom = std::max(head, 0.f), top = std::min<float>(head + entry.hold / rate + 3, height);
        // A key below the line can still be live while its late time runs, with nothing left to
        // draw.
        if (top <= bottom) continue;
        // The pool grows to the largest number of keys seen at once and is then used again, so a
        // key has no bar of its own from frame to frame. Colour, alpha and arrow must therefore be
        // set anew each time.
        if (used == pool.size()) {
            const Obj one = object(middle);
            pool.push_back({one, Bar::Build(one, depth.key), sprite(one, "", {.depth = depth.key + 1})});
        }
        const Falling& key = pool[used++];
        const auto [id, tone] = entry.note;
        key.obj.active(true);
        key.bar.Place(lane_x(id), key_width(id), bottom, top);
        for (const Sprite piece : key.bar.pieces) {
            piece.color(key_Colors[tone]);
            // Hit keys fade only for the player; in a demo or test they would all be hit and stay
            // solid.
            piece.alpha(entry.hit && type == Play::play ? 0.45f : 1);
        }
        // The arrow cannot be cut like the bar, so it is dropped near either end of the lane. The
        // middle octave has none.
        key.arrow.picture(head > -1.5f && head < height - 3 ? arrows[tone] : 0);
        key.arrow.color(arrow_Colors[tone]);
        key.arrow.obj.at({lane_x(id), head + 1.5f});
    }
    for (; used < pool.size(); ++used) pool[used].obj.active(false);
}

// Three fades in and one fades out; between them each number shrinks away.
void Melody_View::Countdown__Show() const {
    number.obj.active(state == ready && timer >= fade_Time);
    if (!number.obj.active()) return;
    // Each number ends on a half second: 3 at 1.5, 2 at 2.5, 1 at 3.5, which is the 4.5 - count
    // below.
    const int count = timer < 1.5f ? 3 : timer < 2.5f ? 2 : 1;
    // Stays at 1 until fade_Time before the number ends, then falls to 0. It is the size of 3 and
    // 2, but the opacity of 1, which keeps its size.
    const float left = std::min((4.5f - count - timer) / fade_Time, 1.f);
    number.name(picture_name("Start_Number_") + std::to_string(count));
    number.obj.scale(Vec2{1, 1} * (count > 1 ? left : 1));
    // The fade-in starts once the timer has passed fade_Time, the moment at which the number is
    // first shown.
    number.alpha(count > 1 ? std::min(timer / fade_Time - 1, 1.f) : left);
}

void Melody_View::End__Show() const {
    static const std::vector<Color> colors[] = {{P::_red._2_5, P::_orange.b._3, P::_green.light, P::_blue.a._2},
                                                {P::_orange.b._3, P::_orange.b._2_25},
                                                {P::_blue.a._3, P::_blue.a._2}};
    static const Curve hop{{0, 0}, {0.125f, 1}, {0.25f, 0}};
    end_Buttons.active(state == end);
    // There is no rank after a skip, nor in a demo or test, so the end then shows just its
    // buttons.
    rank_Label.obj.active(rank.has_value());
    if (state != end) return;
    for (const int one : {Play::stop, Play::again, Play::menu})
        Sprite{Play::buttons[one]}.alpha(std::min(timer / fade_Time, 1.f));
    if (!rank) return;
    // One colour for each tenth of a second, round and round: perfect has four, so at 0.75 seconds
    // it is number 7 % 4 = 3, the blue.
    rank_Label.color(colors[*rank][static_cast<std::size_t>(timer / 0.1f) % colors[*rank].size()]);
    // One short hop for enjoy; the better ranks hop again every 3.25 seconds, as fmod starts the
    // curve over.
    rank_Label.obj.at({0, 0.3f * Lane_Length() + 23 + hop.at(rank == enjoy ? timer : std::fmod(timer, 3.25f))});
}
