/*
 * Finds the tool or game on a tile by a table and opens its screen. Find does the search for
 * looking up, touching, reaching up and acting sideways; the callers differ in their conditions
 * and in the hints they count. Wardrobe, post and portal door are not in the table and are tried
 * when looking up finds no tool that he touches. The tutorial is ruled out in Find and in
 * Try_Open__Menu, and every way to a screen passes one of them.
 */
#include "player/tiles/tools.h"

#include "core/global.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "net/account_manager.h"
#include "net/multiplayer.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/occupant.h"
#include "progress/player_guide.h"
#include "ui/account/pages.h"
#include "ui/dressing/wardrobe.h"
#include "ui/games/table_game.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/rooms/menus.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

// Tiles that open a screen: for who looks up at them, touches them, reaches up to them or sits beside them. None
// does during the tutorial, which opens menus of its own.
namespace {

using Tools = UI__Gameplay__Tool;
using Games = UI__Gameplay__Table_Game;
using Origin = Tile__Manager::_Origin;

constexpr auto& flag = _Tile::interact;
constexpr auto& hint = _Guide.id.tile;
constexpr auto& game = hint.shop.table_Game;

struct Tool_Tile {
    int interact;
    // A plain function pointer, so the entries can't capture anything and must take what they need
    // from the tile.
    void (*open)(const Origin&);
    int hint_Up;
    // -1 means that opening it with a raised hand counts no hint.
    int hint_Reach = -1;
    bool overhead = true;  // a raised hand opens it
};
// clang-format off
constexpr Tool_Tile tools[] = {
    {flag.clock, [](const Origin& tile) { Tools::Clock__Start(tile.id); },
     hint.home._object.clock.standard.open.up, hint.home._object.clock.standard.open.action_Up},
    {flag.calendar, [](const Origin& tile) { Tools::Calendar__Start(tile.id); },
     hint.home._object.calendar.month.open.up, hint.home._object.calendar.month.open.action_Up},
    {flag.compass, [](const Origin& tile) { Tools::Compass__Start(tile.id); },
     hint.school.compass.open.up, hint.school.compass.open.action_Up},
    {flag.calculator, [](const Origin& tile) { Tools::Calculator__Start(tile.id); },
     hint.office.calculator.open.up, hint.office.calculator.open.action_Up},
    {.interact = flag.eye_Test_Paper, .open = [](const Origin&) { Tools::Eye_Test_Paper__Start(); },
     .hint_Up = hint.school.eye_Test_Paper.open.up, .overhead = false},
    {flag.crocodile_Dentist, [](const Origin& tile) { Games::Crocodile_Dentist__Start(tile.position); },
     game.crocodile_Dentist.open.up},
    {flag.pop_Up_Pirate, [](const Origin& tile) { Games::Pop_Up_Pirate__Start(tile.position, tile.id); },
     game.pop_Up_Pirate.open.up},
    {flag.penguin_Trap, [](const Origin& tile) { Games::Penguin_Trap__Start(tile.position); },
     game.penguin_Trap.open.up},
    {flag.connect_Four, [](const Origin& tile) { Games::Connect_Four__Start(tile.position, tile.id); },
     game.connect_Four.open.up},
    {flag.ludo, [](const Origin& tile) { Games::Ludo__Start(tile.position); }, game.ludo.open.up},
    {.interact = flag.useless_Box, .open = [](const Origin& tile) { Games::Useless_Box__Start(tile.position); },
     .hint_Up = game.useless_Box.open.up, .overhead = false},
    {.interact = flag.animal_Coin_Box,
     .open = [](const Origin& tile) { Games::Animal_Coin_Box__Start(tile.position, tile.id); },
     .hint_Up = game.animal_Coin_Box.open.up, .overhead = false},
    {flag.easter_Egg, [](const Origin& tile) { Games::Easter_Egg__Start(tile.position, tile.id); },
     hint.easter.egg.open.up},
};
// clang-format on

struct Found {
    // Points into the constant table, so nothing has to be freed; null means that nothing was
    // found.
    const Tool_Tile* tool = nullptr;
    Origin tile{};
    explicit operator bool() const { return tool; }
    // Test the result first: without a tool this would go through a null pointer.
    void Open() const { tool->open(tile); }
};

Found Find(Spot At) {
    // A row outside the world has no tiles to ask for.
    if (!mag->tile->Inside__Y(At.y) || mag->Term__Tutorial()) return {};
    // The table's order goes before depth: if a cell holds a clock and a calendar, the clock is
    // found, whichever lies deeper. The depths run from middle up to, but not including, collider.
    for (const Tool_Tile& tool : tools)
        for (int d = _Tile::depth.middle; d < _Tile::depth.collider; ++d)
            if (const Origin tile = mag->tile->Origin(At, d); Tile__Term::Has(tile.id, tool.interact))
                return {&tool, tile};
    return {};
}

bool Try_Open(Spot At) {
    const Found found = Find(At);
    if (found) found.Open();
    return static_cast<bool>(found);
}

bool touches(int Interact) { return phy().contact.interacts[Interact]; }

// The wardrobe, the post and the door to other worlds.
bool Try_Open__Menu() {
    if (mag->Term__Tutorial()) return false;
    if (touches(flag.menu.dressing)) {
        // The first match wins, so where he touches both wardrobe and post, the wardrobe opens.
        UI__Menu__Dressing__Main::Dressing();
        Player__Guide::Count(hint.home.furniture.large.armoire.dressing.up);
    } else if (touches(flag.network.message) && Global.account.logined) {
        // Open requests go before the list of messages.
        if (mag->account->Requests() > 0) Network__Account__Verify::List();
        else Network__Account__Message_List::_Start();
        Player__Guide::Count(Deed::open_Post);
    } else if (touches(flag.network.multiplayer) && mag->multi->Term__Status__Single()) {
        UI__Menu__Network::Single__Multiplayer__Start();
        Player__Guide::Count(hint.special.portal_Door.up);
    } else {
        return false;
    }
    return true;
}

}  // namespace

bool Player__Physics__Renew__Interact::Try_To_UI() {
    if (!keys()._up.start || !stand.Look_Up(ply().state)) return false;
    const Found found = Find(Special::Cell());
    // A tool in his cell is not enough, he must touch it as well; otherwise the menus get their
    // turn.
    if (!found || !touches(found.tool->interact)) return Try_Open__Menu();
    // He goes back to standing before the screen opens, and keeps what he carries.
    if (term.standard.Carry__Objects(ply().state)) Stand::Idle__Carry();
    else Stand::Idle__Standard();
    found.Open();
    Player__Guide::Count(found.tool->hint_Up, found.tile.id);
    return true;
}

bool Player__State__Special__Tile::Term__Tool__Near(Spot Ply_Pos, Spot Touch_Pos) {
    // Rows from one above him to two below are within reach.
    const int rows = Touch_Pos.y - Ply_Pos.y;
    // Adding 2 turns columns -2 to 2 into 0 to 4, so that one comparison covers both sides. This
    // relies on Loop bringing negative numbers round to large ones, or column -3 would pass as -1.
    const bool near = -1 <= rows && rows <= 2 && mag->tile->Loop(Touch_Pos.x - Ply_Pos.x + 2) <= 4;
    // The search comes last, after the cheaper tests.
    return ::Main.state == _State.gameplay.active && near && Find(Touch_Pos);
}

bool Keys::Try_Touch__UI_Gameplay__Look(Spot Ply_Pos, Spot Touch_Pos) {
    // The first call merely looks; Try_Open searches again and opens.
    return Player__State__Special__Tile::Term__Tool__Near(Ply_Pos, Touch_Pos) && Try_Open(Touch_Pos);
}

bool Act::Try_Action__Up__Interact(Spot Pos_Tile) {
    const Found found = Find(Pos_Tile);
    // Tools with overhead off stay shut for a raised hand but can still be looked up at or
    // touched.
    if (!found || !found.tool->overhead) return false;
    found.Open();
    const bool upright = in(_Tile::id.home._object.clock.old.upright, found.tile.id);
    // The upright old clock shares the table entry of the other clocks but has a hint of its own.
    const int counted = upright ? hint.home._object.clock.old_Upright.open.action_Up : found.tool->hint_Reach;
    // Ludo, for one, has no hint_Reach: a raised hand opens it and nothing is counted.
    if (counted >= 0) Player__Guide::Count(counted, found.tile.id);
    return true;
}

bool Player__State__Special__Tile::Try_Action__Interact(Spot Pos_Tile) {
    // He must hold the direction he faces. The overhead setting isn't asked here, and no hint is
    // counted.
    return Keys::Term__Direction__Same__Keep() && Try_Open(Pos_Tile);
}
