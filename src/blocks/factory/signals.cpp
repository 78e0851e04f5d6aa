/*
 * Paints wires, buttons, switches, bulbs and explosives, and gives bulbs their light. Painters
 * split an id's place in its group into digits, such as plate and cap, and use these as indices
 * into arrays of name endings. The arrays therefore have to keep the order and the length of the
 * id groups. Simple blocks need no painter and are described in paints.
 */
#include "blocks/rule.h"

// What sends signals, the wires that carry them, and what lights up or goes off at their end.
namespace {

using namespace rules;
constexpr auto& factory = id.factory;
constexpr auto& bulb = factory.bulb;
constexpr auto& tnt = factory.tnt;

// Unlike those of boards, its words name the sides that are joined.
void Wire(Block__Drawing& b) {
    b.Check__Omni();
    if (b.t.icon) b.t.left = b.t.right = b.t.bottom = true;  // alone it is only a dot
    b.Sprite__Setup(1, b.t.id == factory.wire.red ? Name("Tile_Wire_Red") : Name("Tile_Wire_Blue"));
    b._Sprite_Alpha(0.75f);
    // None or all four sides have a word of their own. Otherwise the words follow in the fixed
    // order top, bottom, left, right, so top and left give "_Top_Left".
    const int joined = b.t.top + b.t.bottom + b.t.left + b.t.right;
    if (joined == 0) return b._String_Add("_Single");
    if (joined == 4) return b._String_Add("_Middle");
    if (b.t.top) b._String_Add("_Top");
    if (b.t.bottom) b._String_Add("_Bottom");
    if (b.t.left) b._String_Add("_Left");
    if (b.t.right) b._String_Add("_Right");
}

void Bulb(Block__Drawing& b) {
    constexpr Word sides[] = {"_Bottom", "_Top", "_Left"}, colors[] = {"_White", "_Yellow"};
    // Bulbs in the menu have three sides per colour: place 5 gives colour 1, side 2. Hidden ones
    // have one id per colour, so their place is the colour and the side is fixed at 2, the "_Left"
    // picture.
    const auto [color, side] =
        in(bulb, b.t.id) ? digits<3>(place_in(bulb, b.t.id)) : std::array{place_in(factory.hide.bulb, b.t.id), 2};
    b.Sprite__Setup(1, Name("Tile_Bulb") + sides[side] + (b.State(1, 1) ? colors[color] : Word("_Grey")));
}

void Button(Block__Drawing& b) {
    constexpr Word plates[] = {"_White", "_Orange_B"};
    constexpr Word caps[] = {"_Green_B",         "_Red",     "_Add_Green_B", "_Subtract_Green_B", "_Add_Blue_B",
                             "_Subtract_Blue_B", "_Add_Red", "_Subtract_Red"};
    // Eight caps to a plate: place 11 gives plate 1 and cap 3, "_Orange_B" with
    // "_Subtract_Green_B".
    const auto [plate, cap] = digits<8>(place_in(factory.button, b.t.id));
    b.Sprites__Set(2, "Tile_Factory_Button", b.State(1) + 1);
    b._String_Add(plates[plate], 0);
    b._String_Add(caps[cap], 1);
}

void Button_Switch(Block__Drawing& b) {
    b.Sprites__Set(2, "Tile_Button_Switch");
    b._String_Add(b.t.id == factory._switch.button.white_Red ? Word("_White") : Word("_Black"));
    b._Sprite_Color(P::red, 1);
    // One picture serves both states; flipping it upside down shows the switch as on.
    if (b.State(1)) b.t.sprites[1].scale.y *= -1;
}

void Pull_Switch(Block__Drawing& b) {
    constexpr Word plates[] = {"_White", "_Orange_B", "_Brown_A_Light", "_Brown_B_Light"};
    constexpr Word handles[] = {"_Red", "_Green_B", "_Blue_B"};
    // Three handles to a plate: place 7 gives plate 2 and handle 1.
    const auto [plate, handle] = digits<3>(place_in(factory._switch.pull, b.t.id));
    const int on = b.State(1);
    b.Sprites__Set(2, "Tile_Factory_Switch_Pull");
    b._String_Add(plates[plate], 0);
    b._String_Add(handles[handle], 1);
    b._Sprite_Refresh(on + 1);
    // The handle is a separate sprite, shifted 3.5 either way, so the two states lie 7 apart.
    b.Move({0, on ? -3.5f : 3.5f}, 1);
}

constexpr Paint paints[] = {
    {.of = factory.trigger, .name = "Tile_Trigger", .frames = {.states = 2}},
    {.of = tnt.trigger, .name = "Tile_Tnt_Trigger", .frames = {.states = 2}},
    {.of = tnt.explosive.white, .name = "Tile_Tnt_Explosive", .layers = {"_Standard", "_Middle_White"}},
    {.of = tnt.explosive.yellow, .name = "Tile_Tnt_Explosive", .layers = {"_Standard", "_Middle_Yellow"}},
};

// The light of a bulb is put together from several rules: one gives its condition and size, one
// its colour, one its position. A new colour or side needs its entry in each of them.
constexpr Rule table[] = {
    {factory.wire, painter(Wire)},
    {factory.button, painter(Button)},
    {factory._switch.button, painter(Button_Switch)},
    {factory._switch.pull, painter(Pull_Switch)},
    {{bulb, factory.hide.bulb}, painter(Bulb)},
    {{bulb, factory.hide.bulb}, {.light = {.when = Item::on, .size = 24}}},
    {{bulb.white, factory.hide.bulb.white}, {.light = {.color = Glow::white}}},
    {{bulb.yellow, factory.hide.bulb.yellow}, {.light = {.color = Glow::yellow}}},
    {{bulb.white.bottom, bulb.yellow.bottom}, {.light = {.at = {8, -9.5f}}}},
    {{bulb.white.top, bulb.yellow.top}, {.light = {.at = {8, -7.5f}}}},
    {{bulb.white.right, bulb.yellow.right}, {.light = {.at = {9.5f, -8}}}},
    {factory.hide.bulb, {.light = {.at = {7.5f, -8}}}},
};

}  // namespace

Theme Factory_Signals() { return {table, paints}; }
