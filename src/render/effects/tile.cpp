// Puffs over tiles that come and go, the clouds of a blast, and debris.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "render/effects/effect.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/body.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& id = Effect__Manager::_id;
constexpr float side = _Tile::pixel_Size;

// ---- a piece of debris has a small physics of its own: it knows borders, but no slopes

enum Piece_Size { small, middle, large };
// A resting piece is tested in each frame and falls again when its ground is gone; a stuck one has
// left the world at the bottom and isn't moved again.
enum Piece_Step { moving, resting, stuck };

// Rounds down, not towards zero: a place just below 0 is in cell -1, outside the world, and not in
// cell 0.
int Cell(float At) { return static_cast<int>(std::floor(At / side)); }
// The column loops round the world but the row doesn't, so callers test Inside__Y first.
Colliders Borders(int X, int Y) { return mag->tile->colliders(mag->tile->Loop(X), Y); }

// What fills a cell on the layer of this liquid; 0: no liquid does.
int Liquid(int X, int Y, int Like = _Tile::id.nature.element.water.blue_A.standard) {
    // Like only chooses the layer to look on; the liquid found there may be another one, such as
    // lava.
    const int found = mag->tile->Origin_Id(mag->tile->Loop(X), Y, _Tile.tiles[Like].depth);
    return Tile__Term::Interact__Liquid(found) ? found : 0;
}

void Splash(Vec2 At, int Liquid_Id) {
    constexpr auto& type = Physics_Ids::_interact.liquid.type;
    constexpr auto& se = _Sound::_id.se;
    mag->effect->Set__Type(id.liquid.splash_Small, At, Tile__Term::Interact__Lava(Liquid_Id) ? type.lava : type.water,
                           0);
    mag->sound->Play(Arithmetic::Random__Alternative__Bool() ? se.water_Ripple_1 : se.water_Ripple_2, At);
}

void Stop(Effect& E, Piece_Step Step) {
    E.step = Step;
    E.speed = {};
    // Nothing turns while the piece lies still. The halved rate counts when it falls again.
    E.rotate /= 2;
}

void Contact__Horizontal(Effect& E, Vec2 Prev) {
    const bool right = E.speed.x > 0;
    // The side that leads, before and after this frame's move. Only a border that lies between the
    // two is a wall, so a piece that starts within a solid tile can get out.
    const float edge = Debris__Radius(E).x * (right ? 1 : -1), prev = Prev.x + edge, now = E.position.x + edge;
    const int x = Cell(now), y = Cell(E.position.y);
    // Above or below the world there is no cell to ask, and the piece turns back as at a wall.
    if (mag->tile->Inside__Y(y)) {
        const Colliders cell = Borders(x, y);
        const bool wall = right ? Collider_Terms::Term__Collider__Border__Left__Solid(cell) && prev <= x * side
                                : Collider_Terms::Term__Collider__Border__Right__Solid(cell) && prev >= (x + 1) * side;
        if (!wall) return;
    }
    // It bounces back with three quarters of its speed: 40 becomes -30. The spin is halved and
    // reversed.
    E.speed.x *= -0.75f;
    E.rotate /= -2;
}

void Contact__Top(Effect& E, Vec2 Prev, int Inside) {
    const float half = Debris__Radius(E).y;
    const int x = Cell(E.position.x), y = Cell(E.position.y + half);
    // The lower edge of the cell that the piece's top is in now. Having been under it a frame ago
    // means that the top has just crossed it.
    const float border = y * side;
    const bool across = Prev.y + half < border;
    if (!mag->tile->Inside__Y(y)) {
        // Over the top of the world there are no borders, so this one stops the piece wherever it
        // came from.
        E.position.y = border - 1;
    } else if (across && Collider_Terms::Term__Collider__Border__Bottom__Solid(Borders(x, y))) {
        E.position.y = std::min(E.position.y, border);
    } else {
        // What remains is a piece passing out of a liquid into a cell without one. It splashes,
        // loses a quarter of its speed and rises on, so the bounce below is skipped.
        if (!across || !Inside || Liquid(x, y)) return;
        Splash({E.position.x, border}, Inside);
        E.speed = E.speed * 0.75f;
        return;
    }
    E.speed.y *= -0.25f;
    E.rotate /= 2;
}

void Contact__Bottom(Effect& E, Vec2 Prev, int Inside) {
    constexpr int waterfall = _Tile::id.nature.element.water.blue_A.waterfall.left;
    const float half = Debris__Radius(E).y;
    const int x = Cell(E.position.x), y = Cell(E.position.y - half);
    const float border = (y + 1) * side;
    if (!mag->tile->Inside__Y(y)) {
        // With the foot in row -1 the border is 0: the piece stays at the world's lower edge.
        E.position.y = border;
        return Stop(E, stuck);
    }
    // The foot was already below this border a frame ago, so nothing is entered now. This also
    // lets a piece that starts inside a tile drop through the rest of it.
    if (Prev.y - half < border) return;
    if (Collider_Terms::Term__Collider__Border__Top(Borders(x, y))) {
        // The middle is lifted to the border at most, so the foot stays in the cell below it.
        // Term__Ground looks for the ground there; with the foot set on the border itself it might
        // look into the cell above.
        E.position.y = std::max(E.position.y, border);
        return Stop(E, resting);
    }
    if (Inside) return;
    // Standing liquid and a waterfall are looked up each on the layer of its own tile, and each
    // one found makes a splash.
    for (const int entered : {Liquid(x, y), Liquid(x, y, waterfall)})
        if (entered) Splash({E.position.x, border}, entered);
}

bool Term__Ground(const Effect& E) {
    const int y = Cell(E.position.y - Debris__Radius(E).y);
    return !mag->tile->Inside__Y(y) || Collider_Terms::Term__Collider__Border__Top(Borders(Cell(E.position.x), y));
}

void Debris__Update(Effect& E) {
    constexpr float gravity = 200, fall_Limit = -300;
    constexpr auto& slowed = Physics_Ids::_interact.liquid.speed_Ratio;
    // Comes before the return, or a piece whose tile was removed would hang in the air.
    if (E.step == resting && !Term__Ground(E)) E.step = moving;
    if (E.step != moving) return;
    const Vec2 prev = E.position;
    // Outside the rows there are no tiles to look up, so the piece halts before Liquid asks for
    // one.
    if (!mag->tile->Inside__Y(Cell(prev.y))) return Stop(E, resting);

    const int inside = Liquid(Cell(prev.x), Cell(prev.y));
    // A liquid slows only what sinks or drifts level; a piece shooting upwards keeps its full
    // speed until it comes out.
    E.position += E.speed * (inside && E.speed.y <= 0 ? Vec2{slowed.x, slowed.y} : Vec2{1, 1}) * frame_time();
    E.angle += E.rotate * frame_time();
    // In a liquid there is no gravity, so a piece sinks evenly. In the air it goes from 0 to the
    // limit of -300 in 1.5 seconds.
    if (!inside) E.speed.y = std::max(E.speed.y - gravity * frame_time(), fall_Limit);

    if (E.speed.x != 0) Contact__Horizontal(E, prev);
    if (E.speed.y > 0) Contact__Top(E, prev, inside);
    else Contact__Bottom(E, prev, inside);
}

// A piece of each size has four shapes.
void Debris(Effect& E) {
    // random_int leaves out its upper end, so small pieces use frames 1 to 4, middle ones 5 to 8
    // and large ones 9 to 12. The kind has no period, so the frame stays.
    E.frame = 4 * std::clamp<int>(E.type, small, large) + random_int(1, 5);
    E.rotate = random_float(-720, 720);
    Any_Angle(E);
    if (Arithmetic::Random__Alternative__Bool()) E.scale.x = -1;
    E.depth = Arithmetic::Random__Alternative__Bool() ? _Sprite.depth.effect_Back : _Sprite.depth.effect_Front.back;
}

}  // namespace

// Half the side of a piece: 1 for small, 1.5 for middle and 2 for large.
Vec2 Debris__Radius(const Effect& E) { return Vec2{0.5f, 0.5f} * (2 + E.type); }

// A blast's debris comes over several frames.
void Debris__Tile__Update() {
    // 16 waiting pieces take two frames, ten in the first and six in the second.
    constexpr int spawn_Per_Frame = 10;
    Effect_Pool& pool = effect_pool();
    for (int i = 0; i < spawn_Per_Frame && !pool.debris.empty(); ++i) {
        pool.Start(pool.debris.front());
        pool.debris.pop_front();
    }
}

void Effect__Type__Tile::Debris__Tile(Spot Pos_Tile, int I) {
    constexpr auto& quantity = _Tile::debris;
    const auto& kind = _Tile.tiles[I];
    const auto [amount, colors] = kind.debris;
    if (colors.empty()) return;
    const int number = amount == quantity.small    ? random_int(3, 6)
                       : amount == quantity.middle ? random_int(7, 11)
                       : amount == quantity.large  ? random_int(12, 17)
                                                   : 0;
    const int last_Large = amount == quantity.large ? number / 3.5f : 0;
    const int last_Middle = number / (amount == quantity.large ? 5 : 2.5f);
    // A tile reaches right and down from its cell, so one of 2 by 3 cells has its middle one cell
    // to the right and one down.
    const Vec2 at = Pos_Tile.place() + Vec2{kind.size.width / 2.f, 0.5f - kind.size.height / 2.f} * side;
    for (int k = 0; k < number; ++k)
        effect_pool().debris.push_back({.effect_Id = id.debris,
                                        .position = at,
                                        .type = k <= last_Large    ? large
                                                : k <= last_Middle ? middle
                                                                   : small,
                                        .color = colors[random_int(0, colors.size())]});
}

// One puff on each cell of the box around all that comes or goes. Columns are counted from that of Pos_Tile.
void Effect__Type__Tile::Tile(int Ed, Spot Pos_Tile, int D, int I) {
    int left = 0, right = -1, top = 0, bottom = 1;  // no cell yet
    const auto cover = [&](int kind, int from_Left, int from_Top) {
        const auto& size = _Tile.tiles[kind].size;
        // Left and top are widened by how far the cell is from the tile's own corner. For a tile 3
        // wide and 2 high, touched at 1 from the left and 1 from the top, the columns are -1 to 1
        // and the rows 1 to 0.
        left = std::min(left, -from_Left);
        right = std::max(right, size.width - 1 - from_Left);
        top = std::max(top, from_Top);
        bottom = std::min(bottom, from_Top - size.height + 1);
    };
    // What comes is measured from its kind alone. What goes is read from the grid, so this has to
    // be called while it still lies there.
    if (Ed == id.tile.add) cover(I, 0, 0);
    else
        // The layer of letters has the number of depth_All: with a letter, all that shares its cell puffs, too.
        for (int d = 0; d < _Tile::depth.number; ++d) {
            if ((d != D && D != Constants::depth_All) || mag->tile->Origin_Id(Pos_Tile, d) <= _Tile::empty) continue;
            const auto& cell = mag->tile->tiles(Pos_Tile.x, Pos_Tile.y, d);
            cover(cell.kind, cell.right, cell.down);
        }
    for (int x = left; x <= right; ++x)
        for (int y = top; y >= bottom; --y)
            mag->effect->_Set(id.tile.add, Spot(mag->tile->Loop(Pos_Tile.x + x), Pos_Tile.y + y).middle(), 0);
}

void Tile__Effects(Effect_Kinds& on) {
    for (const int Ed : {id.tile.add, id.tile.remove}) on(Ed, {.picture = "Effect_Tile", .frames = 4});
    // After 5 to 10 seconds a piece fades for one more, whether it lies still or not.
    on(id.debris, {.picture = "Effect_Debris",
                   .frames = 12,
                   .period = 0,
                   .time = {5, 10},
                   .fade = 1,
                   .speed_X = {-75, 75},
                   .speed_Y = {50, 150},
                   .start = Debris,
                   .update = Debris__Update});
    on(id.explode,
       {.picture = "Effect_Explode_Small", .frames = 5, .period = 0.1f, .scale = {0.5f, 1.5f}, .start = Any_Angle});
    on(id.explode, Effect__Type__Tile::_explode.type.large,
       {.picture = "Effect_Explode_Large", .frames = 5, .period = 0.1f, .offset = 2, .start = Any_Angle});
}
