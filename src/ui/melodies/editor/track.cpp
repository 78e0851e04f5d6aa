// The strip of pieces around the cursor. A tapped key is a mark between two cells; every other piece fills one.
#include "core/palette.h"
#include "ui/kit/look.h"
#include "ui/kit/wording.h"
#include "ui/melodies/editor/view.h"

namespace {

using Draft = Melody_Draft;
using View = UI__Menu__Melody__Compose__Editor__Object;

constexpr auto& text = text_Row.melody.compose.editor.track;
// The reach is half the strip's 132 units: about four cells on either side at zoom 1, eight at
// zoom 2.
constexpr float cell_Width = 16, reach = 66;  // from the cursor to the track's end
constexpr int depth = 24;

bool has_width(const Draft& draft, int i) {
    // The count is tested first because the cursor may stand behind the last piece, where there is
    // nothing to read.
    return i < draft.Count() && (Draft::Type_Of(i) != Draft::key || draft.content.pieces[i].time > 0);
}

// "1", "1.5", "1.05"
std::string short_time(int hundredths) {
    // 1.50 becomes 1.5, and 1.00 becomes 1. The loop stops at the mark, which is why 10.00 keeps
    // its 10.
    std::string made = hundredths_text(hundredths);
    while (made.ends_with('0')) made.pop_back();
    if (made.ends_with('.')) made.pop_back();
    return made;
}

struct Painter {
    const Draft& draft;
    Obj root;
    int zoom, height;

    float cell() const { return cell_Width / zoom; }
    float top() const { return height / 2.f; }

    Sprite Box(Vec2 at, Vec2 size, int layer, Color color) const {
        return sprite(
            root, "UI_White",
            {.x = at.x, .y = at.y, .scale = size, .width = 1, .height = 1, .depth = depth + layer, .color = color});
    }

    void Words(std::string_view words, Vec2 at, float width, int font = Constants::bitmap) const {
        const Label made =
            label(root, "",
                  {.x = at.x, .y = at.y, .size = look::small, .depth = depth + 6, .color = look::ink, .width = width});
        // The text goes in first, as the extent measured next depends on it.
        View::Language_Set(made, words, font);
        // The zoom button stands over the last few units.
        made.obj.active(std::abs(at.x) + std::min(made.extent().x, width) / 2 < reach - 3);
    }

    void Line(float x, Color color) const {
        if (std::abs(x) < reach) Box({x, 0}, Vec2(0.5f, height), 1, color);
    }

    // The two ends of the melody.
    void Post(float x, int row) const {
        if (std::abs(x) < reach) Box({x, 0}, Vec2(1, height), 2, look::ink);
        Words(wording(row), {x, top() + 3.5f}, cell() * 1.4f, Constants::setting);
    }

    void Bar(int i, float left) const {
        // A cell that crosses the rim is cut there: at zoom 1 with left at 56 it would end at 72,
        // so the bar runs from 56 to 66. Its words keep to the middle of the whole cell, 64, where
        // Words hides them.
        const float from = std::max(left, -reach), to = std::min(left + cell(), reach), y = 5 - top();
        if (from >= to) return;
        const bool hold = Draft::Type_Of(i) == Draft::key;
        Box({(from + to) / 2, y}, {to - from, 10}, 0, hold ? _Palette.white : _Palette._brown.a._1);
        std::string words = short_time(draft.content.pieces[i].time);
        if (i == 0) words += wording(text.second);
        Words(words, {left + cell() / 2, y}, cell() - 1.5f, i == 0 ? Constants::setting : Constants::bitmap);
        if (hold) Box({(from + to) / 2, Pitch(i)}, {to - from, 4.f / zoom}, 2, _Palette._blue.a._1_5);
    }

    // Higher notes stand higher, over the two octaves in which most tunes stay.
    float Pitch(int i) const {
        const int step = std::clamp(draft.content.pieces[i].note.Pitch() - Note::g, 0, 24);
        // On a strip 42 high, step 0 lies at -4 and step 24 at 13, clear of the bars along the
        // foot. Notes beyond the two octaves are held at the nearer end.
        return 17 - top() + step * (height - 25) / 24.f;
    }

    void Key(int i, float x) const {
        // Keys have the odd indexes: pieces 1, 3 and 5 are numbered 1, 2 and 3.
        Words(std::to_string(i / 2 + 1), {x, top() + 3.5f}, cell() - 1);
        if (std::abs(x) >= reach) return;
        const Note note = draft.content.pieces[i].note;
        const bool white = Note::Term__White(note.key);
        const float size = zoom == 1 ? 1 : 2 / 3.f;
        const Obj badge = object(root, {.x = x, .y = Pitch(i), .scale = {size, size}});
        sprite(badge, white ? "Melody_Editor_Track_Key_Wht" : "Melody_Editor_Track_Key_Blk", {.depth = depth + 5});
        label(badge, note_name(note.key),
              {.y = 0.25f, .depth = depth + 6, .color = white ? _Palette._grey._80 : _Palette.white, .width = 9});
        if (note.tone == Note::middle) return;
        const bool up = note.tone == Note::upper;
        sprite(badge, up ? "Melody_Editor_Track_Key_Arrow_Up" : "Melody_Editor_Track_Key_Arrow_Down",
               {.y = up ? 6.5f : -6.5f, .depth = depth + 7});
    }

    void Piece(int i, float left) const {
        if (has_width(draft, i)) Bar(i, left);
        if (i == 0) Post(left, text.start);
        else Line(left, _Palette._brown.a._2);
        if (Draft::Type_Of(i) == Draft::key) Key(i, left);
        // With nothing but the start there is no end to name, so a plain line closes its cell.
        // Otherwise the end stands a full cell after the last key's mark, even if that key is
        // tapped and fills no cell; so badge and post stay apart.
        if (i == 0 && draft.Count() == 1) Line(left + cell(), look::ink);
        else if (i == draft.Count() - 1) Post(left + cell(), text.end);
    }

    // A frame around a cell, else a line.
    void Cursor() const {
        constexpr Color color = _Palette._red._2_25;
        // For a piece without width this is 0: both sides fall on one line, the caps become 4
        // wide, and the tint has no area.
        const float half = has_width(draft, draft.cursor) ? cell() / 2 : 0;
        for (const float side : {-1.f, 1.f}) {
            Box({side * half, 0}, Vec2(1, height), 3, color);
            Box({0, side * top()}, {2 * half + (half ? 1 : 4), 1}, 3, color);
        }
        Box({}, Vec2(2 * half, height), 1, color).alpha(0.12f);
        Words(Melody::Time__Text(draft.Cursor__Time()), {0, -top() - 3.5f}, 24);
    }
};

}  // namespace

// Only what is near the cursor is built, so a long melody costs no more than a short one.
void View::Track__Refresh(const Draft& draft, int Zoom) {
    track.destroy();
    track = object(middle, {.y = 2});
    const Painter paint{draft, track, Zoom, track_Height};
    // A cell under the cursor is centred on 0, so it begins half a cell to the left; a mark, or
    // the place behind the last piece, lies on 0 itself.
    const float cell = paint.cell(), origin = has_width(draft, draft.cursor) ? -cell / 2 : 0;
    float x = origin;
    for (int i = draft.cursor; i < draft.Count() && x < reach; ++i) {
        paint.Piece(i, x);
        if (has_width(draft, i)) x += cell;
    }
    x = origin;
    // Leftward the width comes off before painting, because Piece wants the left edge. At zoom 1,
    // with the cursor on interval 2 and key 1 tapped, the key is painted at -8 and the start at
    // -24.
    for (int i = draft.cursor - 1; i >= 0 && x > -reach; --i) {
        if (has_width(draft, i)) x -= cell;
        paint.Piece(i, x);
    }
    paint.Cursor();
}
