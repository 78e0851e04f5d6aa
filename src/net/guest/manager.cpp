#include "core/manager.h"
#include "net/guest/guest.h"
#include "net/multiplayer.h"
#include "net/protocol/profiles.h"
#include "player/chain/chain.h"
#include "player/part.h"
#include "player/tiles/occupant.h"
#include "ui/hud/banner.h"
#include "ui/hud/gameplay.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

using Self = Guest__Manager;

auto Self::Snapshot::Of(const Actor& Who) -> Snapshot {
    return {.name = Who.name,
            .position = Who.phy.position.world,
            .direction = Who.phy.direction,
            .state = Who.state,
            .kind_Id = Who.objects.kind_Id,
            .object_Id = Who.objects.object_Id,
            .parent_Id = Who.objects.parent_Id,
            .dressing = _Dressing::Id_To_String(Who.dressing_Id)};
}

void Self::Add(const Snapshot& Seen) {
    if (Seen.name.empty() || Seen.name == ply().name) return;
    if (Guest__Main* const before = Find(Seen.name)) Drop(*before);
    if (std::ssize(list) >= most) return;
    int slot = ply()._sprite.depth_Id + 1;
    while (std::ranges::any_of(list, [&](const Actor* other) { return other->_sprite.depth_Id == slot; })) ++slot;

    auto& guest = make<Guest__Main>(obj);
    list.push_back(&guest);
    Guest__Arrive(guest);
    guest.Init(Seen, slot);
    UI__Gameplay::Player__Refresh();
    mag->multi->Update__State__Now();
    Special::Tell();
    Linked::Tell();
    if (mag->multi->Term__Status__Client()) send(messages::profile_Request, guest.name);
}

void Self::Remove(std::string_view User) {
    Guest__Main* const guest = Find(User);
    if (!guest) return;
    UI__Gameplay__Message::Have_Left(guest->account.user_Name);
    Drop(*guest);
}

void Self::Clear() {
    while (!list.empty()) Drop(*list.back());
}

void Self::Drop(Guest__Main& Guest) {
    Guest.Release();
    Guest__Leave(Guest);
    std::erase(list, &Guest);
    Guest.cursor.root.destroy();
    Guest.obj.destroy();
    UI__Gameplay::Player__Refresh();
}

void Self::_Update() {
    lights.clear();
    for (Guest__Main* const guest : list) {
        guest->_Update();
        if (guest->cell)
            mag->tile->Lock(*guest->cell, _Tile::depth.front, true);  // also after something was built there
        const Vec2 middle = guest->phy.position.world + guest->phy.collider.middle;
        if (Dressing__Manager::Term__Light__Middle(guest->dressing_Id)) lights.push_back({middle, _Tile::light.middle});
        else if (Dressing__Manager::Term__Light__Small(guest->dressing_Id))
            lights.push_back({middle, _Tile::light.small});
    }
}

Guest__Main* Self::Find(std::string_view User) const {
    const auto found = std::ranges::find(list, User, &Actor::name);
    return found == list.end() ? nullptr : *found;
}

Profile* Self::Account(std::string_view User) {
    Guest__Main* const guest = Find(User);
    return guest ? &guest->account : nullptr;
}

void Self::Name_Refresh() {
    for (Guest__Main* const guest : list) {
        guest->Name_Refresh();
        guest->Refresh();
    }
}

void Self::Dressing_Set(std::string_view User, int Type, int I) {
    Guest__Main* const guest = Find(User);
    if (!guest) return;
    guest->dressing_Id[Type] = I;
    guest->Dressing__Refresh();
}

// A cell is taken as long as somebody has it, whatever stands there: a swing hangs in the layer behind. A tent may have
// several.
static void Lock__Refresh(Spot At, std::span<Guest__Main* const> Guests) {
    constexpr int front = _Tile::depth.front;
    const bool own = term.Special__Tile(ply().state) && Special::Cell() == At;
    const int users = own + std::ranges::count(Guests, At, &Guest__Main::cell);
    mag->tile->Lock(At, front, users);
    if (in(_Tile::id.village.tent.middle, mag->tile->Id_(At, front)))
        mag->tile->Lock__Number__Edit(At.x, At.y, front) = users;
}

void Self::Tile__Lock(std::string_view User, Spot At, bool Enable_) {
    Guest__Main* const guest = Find(User);
    if (!guest) return;
    const std::optional<Spot> before = guest->cell;
    if (Enable_) guest->cell = At;
    else if (before == At) guest->cell.reset();
    if (before) Lock__Refresh(*before, list);
    Lock__Refresh(At, list);
}

void Self::Handheld_Trilinear_Refresh() {
    for (Guest__Main* const guest : list) guest->Handheld_Trilinear_Refresh();
}
