/*
 * Builds the editor's page and fills it from a draft. Build divides the height among a bar, a
 * middle and a keyboard; the part builders then hang buttons and labels on these and keep them in
 * the view's members. Refresh writes the draft's values into them and dims what cannot act, while
 * Held__Refresh marks what is pressed. Positions given through sided can change sides; the track
 * and the keyboard do not use it.
 */
#include "ui/melodies/editor/view.h"

#include "core/palette.h"
#include "core/screen_fit.h"
#include "engine/camera.h"
#include "ui/kit/look.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/melodies/editor/editor.h"

namespace {

using View = UI__Menu__Melody__Compose__Editor__Object;
using Draft = Melody_Draft;

constexpr auto& text = text_Row.melody.compose.editor;
constexpr float dimmed = 0.25f;  // the alpha of what cannot act
// The track's own sprites go up to depth 31.
constexpr int front = 40;        // the depth of buttons, over the track
constexpr Color paper = _Palette._orange.b._1, pressed = _Palette._orange.a._2;

struct Form {
    Vec2 at;
    int width, height;
    std::string_view sign;
    // With -1 the sign is mirrored, so one picture serves both directions.
    float facing = 1;
};

View::Button button(Obj parent, const Form& form) {
    View::Button made{object(parent, {.x = form.at.x, .y = form.at.y})};
    // One unit more than the plate each way, which closes the gap of one unit between neighbours
    // such as undo and redo.
    collider(made.obj, Vec2(form.width + 1, form.height + 1));
    made.plate = sprite(made.obj, look::sized("UI_Fill", form.width, form.height), {.depth = front, .color = paper});
    sprite(made.obj, look::sized("UI_Rim", form.width, form.height), {.depth = front + 1, .color = look::edge});
    made.sign = sprite(made.obj, "Melody_Editor_Btn_" + std::string(form.sign),
                       {.y = 0.5f, .scale = {form.facing, 1}, .depth = front + 2});
    return made;
}

Label caption(Obj parent, int row, float y, float width, Color color = look::cream) {
    const Label made =
        label(parent, "", {.y = y, .size = look::small, .depth = front + 2, .color = color, .width = width});
    View::Language_Set(made, wording(row));
    return made;
}

// A number in a dark window.
Label read_out(Obj parent, float y, int width) {
    sprite(parent, look::sized("UI_Fill", width, 12), {.y = y, .depth = front, .color = look::edge});
    return label(parent, "", {.y = y + 0.5f, .depth = front + 2, .color = look::cream, .width = width - 5.f});
}

}  // namespace

std::string hundredths_text(int Value, char Mark) {
    // Adding 100 keeps a leading zero: 105 gives 1 in front, then 105 without its first digit, so
    // 1.05. The value must not be negative.
    return std::to_string(Value / 100) + Mark + std::to_string(100 + Value % 100).substr(1);
}

std::string_view note_name(int Key) {
    constexpr std::string_view names[] = {"C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B", "C'"};
    // Key must lie between 0 and 12; 12 is the C that closes the octave.
    return names[Key];
}

void View::Button::Enable(bool On) const {
    // Only the looks change. The collider stays, so a dimmed button can still be touched, and it
    // is the screen's conditions and the draft that turn the touch down.
    sign.alpha(On ? 1 : dimmed);
    words.alpha(On ? 1 : dimmed);
}

// A bar, the track between two columns, and the keyboard. A taller screen gives most to the track.
void View::Build(bool Own) {
    // Stored first, because Top__Build asks it whether to draw the pen.
    own = Own;
    // Extra height is split in four: one part for the keyboard, three for the track. With 40 units
    // above the standard, more is 10, bottom 46 and between 98; with the bar of 16 that makes 160,
    // from 80 down to -80.
    const int more = (_Screen._anchor.height - _Screen._height.standard) / 8 * 2;
    const int top = 16, bottom = 36 + more, between = 68 + 3 * more;
    const float edge = (top + between + bottom) / 2.f;
    const Sprite back =
        sprite(obj, "UI_White",
               {.width = _Screen.width + 2, .height = _Screen.height + 2, .depth = depth, .color = look::edge});
    collider(back.obj, Vec2(back.width(), back.height()));
    Top__Build(object(obj, {.y = edge - top / 2}));
    // Must exist before the next two builders, which hang their parts on it.
    middle = object(obj, {.y = edge - top - between / 2});
    Middle__Build(between);
    Sides__Build(between);
    Bottom__Build(object(obj, {.y = bottom / 2 - edge}), bottom);
}

void View::Top__Build(Obj bar) {
    sprite(bar, "UI_Board_214x17", {.y = -0.5f, .depth = depth + 1});
    edits[backward] = button(bar, {{sided(-97), 0}, 15, 14, "Undo", sided(1)});
    // Redo is the picture of undo, turned round.
    edits[forward] = button(bar, {{sided(-81), 0}, 15, 14, "Undo", sided(-1)});
    save = button(bar, {{sided(-62), 0}, 17, 14, "Save"});
    test = button(bar, {{sided(78), 0}, 17, 14, "Test"});
    close = button(bar, {{sided(97), 0}, 15, 14, "Close"});

    title.obj = object(bar, {.x = sided(8)});
    collider(title.obj, {116, 15});
    sprite(title.obj, "UI_Fill_118x14", {.depth = front, .color = look::edge});
    title.words = label(title.obj, "", {.y = 0.5f, .depth = front + 2, .color = look::cream, .width = 92});
    // The pen says that the title can be changed, so a songbook piece has none.
    if (own) title.sign = sprite(title.obj, "Melody_Editor_Title_Pen", {.x = sided(52), .y = 0.5f, .depth = front + 2});
}

// The track runs to the right in every language, as the keyboard does.
void View::Middle__Build(int Height) {
    const float edge = Height / 2.f;
    // Track__Refresh takes the strip's height from here. The 26 units taken off leave room for the
    // numbers above the strip and for the time and the message below it.
    track_Height = Height - 26;
    sprite(middle, look::sized("UI_Fill", 164, Height + 2), {.y = -0.5f, .depth = depth + 1, .color = look::cream});
    const Obj band = object(middle, {.y = 2});
    sprite(band, "UI_White", {.width = 132, .height = track_Height, .depth = depth + 2, .color = look::strip});
    for (const int side : {0, 1}) {
        const float facing = side ? 1 : -1, x = 73 * facing;
        // The indexes must match move_Steps: 0 and 1 are the single steps, 2 and 3 the leaps. On a
        // strip of 42 the upper button spans -7 to 21 and the lower one -21 to -8.
        moves[side] = button(band, {{x, 7}, 14, track_Height - 14, "Move", facing});
        moves[2 + side] = button(band, {{x, 6.5f - track_Height / 2}, 14, 13, "Skip", facing});
    }
    zoom = button(middle, {{sided(71), edge - 5.5f}, 18, 11, "Zoom"});
    zoom.sign.obj.at({sided(-2.5f), 0.5f});
    zoom.words = label(zoom.obj, "", {.x = sided(4), .y = 0.5f, .depth = front + 2, .color = look::ink});
    message = label(middle, "", {.y = 4 - edge, .size = look::small, .depth = front, .color = look::ink, .width = 154});
}

void View::Sides__Build(int Height) {
    // This is 0 at a height of 68 and 7.5 at 98; it draws the groups apart as the columns grow.
    const float spread = (Height - 68) / 4.f;
    const Obj data = object(middle, {.x = sided(-94)}), column = object(middle, {.x = sided(94)});
    for (const Obj side : {data, column}) sprite(side, look::sized("UI_Board", 26, Height), {.depth = depth + 2});

    const Obj tempo = object(data, {.y = 26 + 1.5f * spread});
    bpm = read_out(tempo, 0, 24);
    edits[slower] = button(tempo, {{sided(-6), -11}, 11, 12, "Slower"});
    edits[faster] = button(tempo, {{sided(6), -11}, 11, 12, "Faster"});
    const Label slow = edits[slower].words = caption(edits[slower].obj, text.bpm.slow, -9, 11, look::edge);
    const Label fast = edits[faster].words = caption(edits[faster].obj, text.bpm.fast, -9, 11, look::edge);
    // Where the words would be too small to read, the signs must do.
    for (const Label words : {slow, fast}) words.obj.active(std::max(slow.extent().x, fast.extent().x) <= 14);
    caption(data, text.length, 0, 22, look::edge);
    length = read_out(data, -8, 24);
    caption(data, text.key, -17 - spread, 22, look::edge);
    key_Count = read_out(data, -25 - spread, 24);

    constexpr const char* signs[] = {"Cut", "Copy", "Paste"};
    constexpr int words[] = {text.tool.cut, text_Row.menu.common.data.copy.content, text.tool.paste};
    for (int i = 0; i < tool_Number; ++i) {
        // At a height of 68 the centres lie at 21.5, 0.5 and -20.5, which leaves one unit between
        // buttons 20 high.
        tools[i] = button(column, {{0, 0.5f + (1 - i) * (21 + spread)}, 24, 20, signs[i]});
        tools[i].sign.obj.at({0, 3.5f});
        tools[i].words = caption(tools[i].obj, words[i], -5, 21, look::ink);
    }
}

// The octave lies under the weak hand.
void View::Bottom__Build(Obj bar, int Height) {
    // With 1 the octave buttons stand on the left and the time buttons on the right; -1 swaps
    // them.
    const float hand = Global.setting.player.strong_Hand ? 1 : -1;
    sprite(bar, look::sized("UI_Board", 214, Height), {.depth = depth + 1});
    const Obj board = object(bar, {.y = 0.5f});
    piano.Build(board, {.height = Height - 3, .depth = front});
    keys = piano.keys;
    for (int key = 0; key < Note::keys; ++key) {
        const bool white = Note::Term__White(key);
        // The name has an object of its own so that Held__Refresh can shift it when the key goes
        // down.
        key_Names[key] = object(keys[key]);
        label(key_Names[key], note_name(key),
              {.y = 8 - Collider{keys[key]}.size().y / 2,
               .size = white ? 7 : look::small,
               .depth = front + (white ? 1 : 3),
               .color = white ? _Palette._grey._60 : _Palette.white});
    }

    const int tall = Height / 2 - 2;
    // Index 0 is lower and 1 upper, matching the bits in which held tones are reported.
    tones[0] = button(bar, {{-85 * hand, -tall / 2.f}, 34, tall, "Tone_Down"});
    tones[1] = button(bar, {{-85 * hand, tall / 2.f + 1}, 34, tall, "Tone_Up"});

    const Obj steppers = object(bar, {.x = 85 * hand, .y = 0.5f});
    time = read_out(steppers, -0.5f, 36);
    const int low = Height / 2 - 7;
    constexpr const char* signs[] = {"Time_Large_Up", "Time_Large_Down", "Time_Small_Up", "Time_Small_Down"};
    for (int i = 0; i < 4; ++i) {
        const bool large = i < 2;
        // i runs through large up, large down, small up and small down, as the enum does from
        // large_Up on; the odd ones go below the number.
        const Vec2 at{(large ? -7.5f : 10.5f) * hand, (i % 2 ? -1 : 1) * (5 + low / 2.f)};
        edits[large_Up + i] = button(steppers, {at, large ? 20 : 14, low, signs[i]});
    }
}

void View::Refresh(const Draft& draft, int Zoom) {
    using Editor = UI__Menu__Melody__Compose__Editor;
    const std::string name = Editor::Title__Shown(draft.content.title);
    Language_Set(title.words, name, Editor::Title__Font(name));
    bpm.text(std::to_string(draft.content.bpm));
    length.text(Melody::Time__Text(draft.Whole().Length()));
    key_Count.text(std::to_string(draft.Keys()));
    zoom.words.text(std::to_string(Zoom));
    Language_Set(message, wording(!own                ? text.message.reference
                                  : draft.Term__End() ? text.message.press_Key
                                  : draft.Term__Key() ? text.message.key_Or_Adjust
                                                      : text.message.adjust_Duration));
    // The start counts in seconds and shows as 0:50, other pieces count in beats and show as 0.50.
    // Behind the last piece there is no time to read, so a dimmed 0 stands in.
    time.text(
        hundredths_text(draft.Term__End() ? 0 : draft.content.pieces[draft.cursor].time, draft.cursor ? '.' : ':'));
    time.alpha(draft.Term__End() ? dimmed : 1);

    save.Enable(draft.Term__Save());
    test.Enable(draft.Keys() > 0);
    edits[backward].Enable(draft.Term__Backward());
    edits[forward].Enable(draft.Term__Forward());
    // Begins after undo and redo, which depend on the records alone.
    for (int i = slower; i < edit_Number; ++i)
        edits[i].Enable(own && (i <= faster ? draft.Term__Bpm(edit_Steps[i]) : draft.Term__Time(edit_Steps[i])));
    for (int i = 0; i < std::ssize(moves); ++i) moves[i].Enable(draft.Term__Move(move_Steps[i]));
    tools[cut].Enable(own && draft.Term__Key());
    tools[copy].Enable(own && draft.Term__Key());
    // own need not be asked: copying is barred in a songbook piece, and the editor's Open empties
    // the clipboard.
    tools[paste].Enable(draft.clipboard.has_value());
    Track__Refresh(draft, Zoom);
}

void View::Held__Refresh(unsigned Keys, unsigned Tones) const {
    piano.Show(Keys);
    for (int key = 0; key < Note::keys; ++key) key_Names[key].at({0, Keys >> key & 1 ? -2.f : 0});
    for (const int i : {0, 1}) tones[i].plate.color(Tones >> i & 1 ? pressed : paper);
}
