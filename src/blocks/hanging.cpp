#include "blocks/hanging.h"

#include "core/manager.h"
#include "world/grid/manager.h"

Colliders Colliders_At(const Block__Drawing& b, int right, int up) {
    if (b.t.icon || !mag->tile->Inside__Y(b.t.y + up)) return {};
    return mag->tile->colliders(mag->tile->Loop(b.t.x + right), b.t.y + up);
}

bool Hangs(const Block__Drawing& b) {
    if (b.Id_(0, 1) == b.t.id) return true;
    const Colliders above = Colliders_At(b, 0, 1);
    return mag->tile->Term__Collider__Border__Bottom__Solid(above) ||
           (above[mag->tile->_collider.border.bottom.enable] && mag->tile->Term__Collider__Border__Top__Through(above));
}

bool Clings(const Block__Drawing& b, int right) {
    const auto& border = mag->tile->_collider.border;
    if (right) {
        const Colliders beside = mag->tile->colliders(mag->tile->Loop(b.t.x + right), b.t.y);
        return beside[border.top.enable] && beside[right < 0 ? border.right.enable : border.left.enable];
    }
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (d != b.t.d && mag->tile->colliders(b.t.x, b.t.y, d)[border.top.enable]) return true;
    return false;
}
