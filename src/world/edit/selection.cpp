#include "world/edit/selection.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"
#include "world/edit/show.h"
#include "world/grid/manager.h"

namespace {

using Piece = Edit_Plan::Piece;
using Pieces = std::vector<Piece>;

// From the selection's corner to the piece's: columns to the right, and rows down.
Spot Offset(const Selection& in, const Piece& piece) {
    return {mag->tile->Loop(piece.position.x - in.corner.x), in.corner.y - piece.position.y};
}

bool Begins__In(const Selection& in, const Piece& piece) {
    const Spot offset = Offset(in, piece);
    return offset.x < in.width && offset.y >= 0 && offset.y < in.height;
}

bool Lies__In(const Selection& in, const Piece& piece) {
    const Spot offset = Offset(in, piece);
    const auto size = _Tile.tiles[piece.id].size;
    return offset.x + size.width <= in.width && offset.y >= 0 && offset.y + size.height <= in.height;
}

// Every tile that covers a selected cell, once, in reading order.
Pieces Touched(const Selection& by) {
    const auto& tile = *mag->tile;
    Pieces found;
    for (int row = 0; row < by.height; ++row)
        for (int column = 0; column < by.width; ++column)
            for (int d = 0; d < _Tile::depth.number; ++d) {
                const int x = tile.Loop(by.corner.x + column), y = by.corner.y - row;
                const auto& cell = tile.tiles(x, y, d);
                if (!cell.kind || (cell.right && column) || (cell.down && row)) continue;
                found.push_back(Tile__Record::Standing({x, y}, d));
            }
    return found;
}

enum Source { stays, goes };

Edit_Plan Carry(const Selection& from, Spot to, Source source) {
    Edit_Plan plan;
    if (to.y == from.corner.y && mag->tile->Loop(to.x - from.corner.x) == 0) return plan;
    for (Piece& piece : Touched(from)) {
        if (!Lies__In(from, piece)) continue;
        if (source == goes) plan.remove.push_back(piece);
        const Spot offset = Offset(from, piece);
        piece.position = {mag->tile->Loop(to.x + offset.x), to.y - offset.y};
        plan.add.push_back(piece);
    }
    if (plan.add.empty()) return plan;
    for (const Piece& piece : Touched(from.At(to))) {
        if (source == goes && Lies__In(from, piece)) continue;
        plan.remove.push_back(piece);
        plan.blocked = true;
    }
    return plan;
}

void Puffs(std::vector<Spot> cells) {
    std::ranges::sort(cells, {}, [](Spot cell) { return std::pair(cell.x, cell.y); });
    cells.erase(std::unique(cells.begin(), cells.end()), cells.end());
    for (const Spot cell : cells)
        if (Tile_Show::On_Screen(cell)) mag->effect->_Set(Effect__Manager::_id.tile.add, cell.middle(), 0);
}

}  // namespace

Selection Selection::Between(Spot A, Spot B) {
    return {{std::min(A.x, B.x), std::max(A.y, B.y)}, std::abs(A.x - B.x) + 1, std::abs(A.y - B.y) + 1};
}

Edit_Plan Edit_Plan::Move(const Selection& from, Spot To) { return Carry(from, To, goes); }
Edit_Plan Edit_Plan::Copy(const Selection& from, Spot To) { return Carry(from, To, stays); }

Edit_Plan Edit_Plan::Cut(const Selection& from) {
    Edit_Plan plan{.remove = Touched(from)};
    std::erase_if(plan.remove, [&](const Piece& piece) { return !Begins__In(from, piece); });
    return plan;
}

void Edit_Plan::Apply() const {
    if (Term__Empty()) return;
    std::vector<Spot> cells;
    const auto note = [&](Tile__Record::_states What, const Piece& piece) {
        Tile__Record::Set(What, piece);
        mag->edits->record.together = true;  // undo takes all of it back at once
        cells.push_back(piece.position);
    };
    for (const Piece& piece : remove) {
        note(Tile__Record::_states::remove, piece);
        Tile__Change::Remove(piece.position, _Tile.tiles[piece.id].depth);
    }
    for (const Piece& piece : add) {
        note(Tile__Record::_states::add, piece);
        Tile__Record::Put(piece);
    }
    mag->edits->record.together = false;
    Puffs(std::move(cells));
    if (add.empty()) mag->sound->Tile__Remove();
    else mag->sound->Tile__Add();
}
