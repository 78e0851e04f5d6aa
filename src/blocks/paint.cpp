/*
 * Draws a tile from a Paint row: it sets up and names the sprites, adds what the joining
 * neighbours call for, then the frame and the tints, and last calls the row's own painter. The
 * order matters: join and frame build on names already set, and b.t.place must be known before the
 * tints and the painter use it.
 */
#include "blocks/paint.h"

namespace {

void Join(Block__Drawing& b, const Paint& paint) {
    const int own = b.t.id;
    const auto like = [&](int other) { return other == own || (paint.joins && paint.joins(own, other)); };
    switch (paint.join) {
        case Paint::Join::none: return;
        case Paint::Join::row: b.Check__Horizontal(like); return b.Directions_Horizontal();
        case Paint::Join::column: b.Check__Vertical(like); return b.Directions_Vertical();
        case Paint::Join::nine: b.Check__Ninebox(like); return b.Nineboxs();
        case Paint::Join::sides:
            b.Check__Omni(like);
            for (auto& piece : b.from(0)) piece.name = piece.name.join(Omni(b.t));
    }
}

int Frame(const Block__Drawing& b, const Paint::Frames& frames) {
    // Four states ask for State(3) and add one, since frame 0 means the bare name.
    if (frames.states) return b.State(frames.states - 1) + 1;
    if (frames.animation < 0 || (frames.on && b.State(1) == 0)) return 0;
    return b.Step(frames.animation);
}

}  // namespace

void Painted(Block__Drawing& b, const Paint& paint) {
    const Paint::Layers& layers = paint.layers;
    b.Sprite__Setup(layers.number, paint.name);
    if (!layers.words[0]) b.Sprites__Set__Depth();
    for (int i = 0; i < layers.number && layers.words[i]; ++i)
        b._Set_Sprite_Name(Name(paint.name).join(layers.words[i]), i);
    Join(b, paint);

    const int frame = Frame(b, paint.frames);
    for (int i = paint.frames.first; i <= paint.frames.last; ++i) b._Sprite_Refresh(frame, i);

    b.t.place = paint.of.place(b.t.id);
    for (const Paint::Tints& tints : paint.tints) {
        if (!tints.table) break;
        // With each = 2, places 0 and 1 take row 0, and places 2 and 3 take row 1.
        const Color* row = tints.row(tints.table, b.t.place / tints.each);
        for (int i = 0; i < tints.number; ++i) b._Sprite_Color(row[i], tints.at + i);
    }
    if (paint.then) paint.then(b);
}

void Painted(Block__Drawing& b) { Painted(b, *Item_Of(b.t.id).paint); }
