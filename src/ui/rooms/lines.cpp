/*
 * Builds the form on which a room is made or looked for: a panel with a title and a bottom button,
 * and strips that each carry a caption, a value and a button to change it. A page opens the panel
 * first and then adds its lines, which hang on the panel's object. Each line added to the panel
 * also records its button and its action, and a tap finds the action by the button's position.
 */
#include "ui/rooms/lines.h"

#include "core/palette.h"
#include "net/servers.h"
#include "text/sensitive_word.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/rooms/pages.h"

using namespace rooms;

// The caption starts at -83 and may be 41 wide, so it ends at -42, short of the -38 where values
// start.
Room_Line Room_Line::Build(Obj Page, float Y, int Height, int Caption) {
    const Room_Line line{object(Page, {.y = Y})};
    sprite(line.obj, look::sized("UI_Fill", 178, Height), {.depth = 3, .color = look::strip});
    line.Words(wording(Caption), 41, -83).color(_Palette._brown.b._3);
    return line;
}

// The text is set before the pivot, and the label is returned so that a caller can go on with it,
// as Build does to color the caption.
Label Room_Line::Words(std::string_view Text, float Width, float X) const {
    const Label words = label(obj, "", {.y = 0.5f, .depth = 6, .color = look::ink, .width = Width});
    Language_Layout::Language_Set(words, Text);
    Language_Layout::Label_Language_Pivot(words, -1, X);
    return words;
}

// Words is called with an empty text for the place and look alone; the real text then goes in
// marked as dynamic, as names typed by players are elsewhere.
Label Room_Line::Name(std::string_view Text, float Width) const {
    const Label words = Words("", Width);
    Language_Layout::Language_Set(words, Text, Constants::dynamic);
    return words;
}

std::string room_type_line(std::string_view Password) {
    constexpr auto& text = lobby_Text._world._create._type;
    const std::string whom =
        Password.empty() ? wording(text.anyone) : wording(text.password) + wording(text.colon) + plain(Password);
    // The color opens before the bracket and ends with [-] after it, so the type itself keeps the
    // label's own color.
    return wording(Password.empty() ? text._public : text._private) + " [a5672c]" + wording(text.bracket.start) + whom +
           wording(text.bracket.end) + "[-]";
}

Room_Panel& Room_Panel::Open(int S, int Title, int Bottom_Button) {
    // Comes before the page is built, and so also before the create page tests the room's name,
    // which it does after Open.
    _Sensitive_Word::Set__Other(Global.multiplayer.world.server_Id);
    auto& panel = page<Room_Panel>(UI__Menu::Open(S, {.title = wording(Title), .back = true}), {.y = 1.5f});
    live<UI__Menu__Common__Object>->Bottom(0, wording(Bottom_Button));
    live<UI__Menu__Common__Object>->Bottom__Button(true);
    return panel;
}

// The two lists must grow together, because Input__Change uses the button's index to find the
// action. On the create page, index 0 is the name, 1 the type, 2 the server and 3 the settings.
Room_Line Room_Panel::Line(float Y, int Caption, void (*Change)()) {
    const Room_Line line = Room_Line::Build(obj, Y, 14, Caption);
    const Obj button = object(line.obj, {.x = sided(70)});
    // A little larger than the picture of 38 by 14, to be easier to hit.
    collider(button, {44, 15});
    sprite(button, "UI_Board_38x14", {.depth = 5});
    // Scripts of many strokes cannot be read at the size of the small pixel letters.
    const float size = Language_Layout::current() == language_Id.english ? look::small : 6.5f;
    const Type letters{.y = 1, .size = size, .depth = 6, .color = look::cream, .outline = look::edge, .width = 32};
    Language_Layout::Language_Set(label(button, "", letters), wording(lobby_Text.main.change));
    changes.push_back(button);
    actions.push_back(Change);
    return line;
}

// The flag sits at -38 + 8.5 = -29.5 and the words start at -38 + 20 = -18. With a width of 66
// they end at 48, like other values that start at -38 with 86, and that is where the button's
// touch area begins (70 - 22).
void Room_Panel::Server(float Y, void (*Change)()) {
    const auto& server = _Network::servers[Global.multiplayer.world.server_Id];
    const Room_Line line = Line(Y, lobby_Text.main.server, Change);
    sprite(line.obj, server.sprite_Name,
           {.x = sided(line.start + 8.5f), .y = 0.5f, .scale = {2 / 3.f, 2 / 3.f}, .depth = 5});
    line.Words(server.text, 66, line.start + 20);
}
