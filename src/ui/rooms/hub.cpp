// From the globe to the rooms, for a player who is alone.
#include "core/global.h"
#include "core/manager.h"
#include "core/version.h"
#include "net/account_manager.h"
#include "ui/account/pages.h"
#include "ui/kit/list_view.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/options/pages.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using options::button;

namespace {

constexpr auto& text = text_Row.network.single.menu;

// In a lower corner: -1 where reading starts, 1 the other.
void Version(Obj page, int side) {
    // The label starts empty because the text goes in through Language_Set, and its side is
    // settled last. The sign of side picks both the anchor and the place: -1 gives -76, and 1
    // gives 76.
    const Label words = label(page, "", {.y = -35, .size = look::small, .depth = 5, .color = look::ink, .width = 60});
    Language_Layout::Language_Set(words, wording(lobby_Text.help.version) + " " + _version.binary);
    Language_Layout::Label_Language_Pivot(words, side, 76 * side);
}

void Help__Start() {
    const Obj root = UI__Menu::Open(_State.network.single._multiplayer.help,
                                    {.title = wording(lobby_Text.type.title), .back = true});
    // Everything below hangs on this object, so heights count from it: the heading's 27 is 19 on
    // the page, and the version's -35 is -43.
    const Obj paper = object(root, {.y = -8});
    // Takes the number of a text, not the words, and looks it up in the current wording when the
    // page is built.
    const auto write = [&](int Text, float y, Color color) {
        const Label words = label(paper, "", {.y = y, .depth = 5, .color = color, .width = 164});
        Language_Layout::Language_Set(words, wording(Text));
    };
    write(lobby_Text.help.help, 27, rgb(0xB5651D));
    sprite(paper, "UI_Fill_178x44", {.y = -3, .depth = 3, .color = look::strip});
    write(lobby_Text.help.message, -2.5f, look::ink);
    Version(paper, 1);
}

// Both forms of the first row lead to the same account page; being logged in changes the icon, the
// words and the badge. Without a login the badge is 0 and the prompts are not asked for.
std::vector<Row> hub_rows() {
    Row account = Global.account.logined ? button("Chat", text.communication, Network__Account__Main::_Start)
                                         : button("Pimo_Head", text.user_Id, Network__Account__Main::_Start);
    account.badge = Global.account.logined ? mag->account->Prompts() : 0;
    return {account, button("World", text.multiplayer, UI__Menu__Network::Single__Multiplayer__Start)};
}
// The page is a constant made once, so it is given the function and not finished rows. That way
// the login and the badge are not fixed at the moment the constant is built.
const List_Page hub{{.state = _State.network.single.menu, .title = text.title, .rows = hub_rows}};

std::vector<Row> world_rows() {
    return {button("Portal_Open", lobby_Text.type.create, Create::_Start),
            button("Portal_Join", lobby_Text.type.join, Join::_Start)};
}
// Going back leads to the hub, while the help page returns here through
// Single__Multiplayer__Start, which also puts the version back in its corner.
const List_Page world{{.state = lobby_State.main,
                       .title = lobby_Text.type.title,
                       .rows = world_rows,
                       .parent = UI__Menu__Network::Single__Start,
                       .help = {lobby_Text.help.help, Help__Start}}};

}  // namespace

void UI__Menu__Network::Single__Start() { hub.Open(); }

// The list has to be open before the version is added, since the label is hung on the list view
// that is live then. It takes the corner where reading starts; the help page uses the other.
void UI__Menu__Network::Single__Multiplayer__Start() {
    world.Open();
    Version(live<List_View>.obj, -1);
}

const Listed_Screen rooms_Help = menu_screen({.state = _State.network.single._multiplayer.help,
                                              .outside = closes,
                                              .back = UI__Menu__Network::Single__Multiplayer__Start});
