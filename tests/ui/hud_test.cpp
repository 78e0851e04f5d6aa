/*
 * Plays the heads-up display with simulated taps, drags and raw SDL events, and reads the result
 * from the toolbar slots, the tile map, the page state and the places of the buttons. Input goes
 * in through the fixture's helpers, which also run the frames, so an expectation that needs time
 * to pass comes after a wait. Tile definitions and settings are globals that outlive a single
 * step, which is why some tests put back what they changed.
 */
#include "input/input_manager.h"
#include "player/manager.h"
#include "render/view/camera_manager.h"
#include "tests/ui/fixture.h"
#include "text/language.h"
#include "ui/catalogue/catalogue.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/hud/toolbar_view.h"
#include "ui/kit/menu.h"
#include "ui/manager.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

using Controls = In_World;
using Toolbar = UI__Gameplay__Toolbar;
using Storage = UI__Gameplay__Storage;

constexpr auto& id = _Tile::id;
constexpr int stone = id.nature.element.land.plane.stone,
              sign = id.text.string_.common.rotate.left.standard.black.size_1;
// The point on the screen over cell (52, 51). A cell is 16 units wide and high: {-32, 18} further
// down is four cells to the left, at x 48, and {32, 50} is two cells up, at y 53.
constexpr Vec2 cell_52_51{32, 18};

TEST_F(Controls, TheDropperTakesWhatIsInFront) {
    // The button is tapped first and the cell after it, so the dropper must not be selected
    // already when this runs.
    const auto pick = [] {
        tap(Toolbar::button_Dropper_Obj);
        tap(cell_52_51);
    };
    ASSERT_TRUE(Tile__Change::Add(52, 51, first_of(id.factory.wire)));
    pick();
    // A wire is not taken, and the dropper stays selected. The next tap on its button comes before
    // pick, which taps that button itself.
    EXPECT_EQ(Toolbar::slot.id.select, Toolbar::slot.id.dropper);
    tap(Toolbar::button_Dropper_Obj);

    ASSERT_TRUE(Tile__Change::Add(52, 51, stone));
    for (int i = 0; i < 3; ++i) pick();
    ASSERT_TRUE(Tile__Change::Add(52, 51, sign, "ß"));
    // While the sign is locked the dropper refuses it, and slot 2 keeps its stone.
    _Tile.tiles[sign].unlock = {.unlocked = false};
    pick();
    EXPECT_EQ(Toolbar::slots[2].tile_id, stone);
    _Tile.tiles[sign].unlock.unlocked = true;
    // Only the cell is tapped here, because the refused pick left the dropper selected. The sign
    // goes into slot 2 and leaves the stone in slot 1 alone.
    tap(cell_52_51);
    EXPECT_EQ(Toolbar::slots[1].tile_id, stone);
    EXPECT_EQ(Toolbar::slots[2].tile_id, sign);

    // Its icon shows its own letter; in a menu, a sample. A tile after it shows none.
    const Tile_Icon& icon = live<Toolbar_View>->icons[2];
    EXPECT_EQ(icon.view.string_Label.text(), "ß");
    EXPECT_EQ(icon.view.string_Label.obj.at(), (Vec2{9, -8}));
    icon.Show(id.text.string_.chinese.reversal.horizontal.standard.black.size_1);
    EXPECT_EQ(icon.view.string_Label.text(), "反");
    icon.Show(stone);
    EXPECT_FALSE(icon.view.string_Label.obj.shown());
}

TEST_F(Controls, ADragThatIsCutOffLosesNothing) {
    Toolbar::Set(0, {stone, ""});
    // Losing the window and the back key both cut the drag off before the finger is lifted, so the
    // release that follows has nothing left to drop.
    for (const auto cut : {lose_Window, escape}) {
        press(place(Toolbar::slot_Objs[0]));
        move(cell_52_51);
        cut();
        release();
        // A cut may leave another page open. Going back from it lets both rounds be judged in the
        // running game.
        if (Main.state != _State.gameplay.active) escape();
        wait(0.1f);
        EXPECT_EQ(Toolbar::slots[0].tile_id, stone);
        // An icon's place is relative to its slot, so the zero vector means that it has gone home.
        EXPECT_EQ(live<Toolbar_View>->icons[0].obj.at(), Vec2{});
        EXPECT_FALSE(mag->tile->Term__Exist(52, 51, _Tile.tiles[stone].depth));
    }

    // Nor does the touch that closes a dialog go on with the stroke before it.
    tap(cell_52_51);
    escape();
    // This touch lands outside the dialog and closes it, then moves to cell (48, 51) while still
    // down. If the old stroke went on, stone would lie there.
    press({-100, 20});
    move({-32, 18});
    release();
    EXPECT_EQ(Main.state, _State.gameplay.active);
    EXPECT_FALSE(mag->tile->Term__Exist(48, 51, _Tile.tiles[stone].depth));
}

TEST_F(Controls, AClickOnAPageDoesNotGoOnToThePadBehindIt) {
    constexpr Vec2 right_Arm{-68, -18};
    UI__Gameplay::Hide();
    frame();
    // With the display hidden, this press only brings it back. The finger stays down over the
    // right arm for a tenth of a second, and still no input may count.
    press(right_Arm);
    wait(0.1f);
    ASSERT_EQ(Main.state, _State.gameplay.active);
    EXPECT_FALSE(mag->input->is_Input);
    release();
    wait(0.5f);
    // The same point pressed anew does reach the arm, which shows that the first press was
    // swallowed and did not simply miss.
    press(right_Arm);
    EXPECT_TRUE(mag->input->_right.keep);
}

// On its way to the jump button the mouse crosses the hand, and from the left arrow the right one. Some mice are heard
// of only 40 times a second.
TEST_F(Controls, TheMouseAloneJumpsToBothSides) {
    // Finds a piece of the pad by its key bits. The result of find is used unchecked, so the bits
    // must be those of a piece that is on the pad.
    const auto piece = [](unsigned keys) {
        return place(std::ranges::find(live<HUD>->pad, keys, &HUD::Key::keys)->obj);
    };
    const Input__Manager& keys = *mag->input;
    for (const auto& [from, side] : {std::pair{pad_Left, -1}, {pad_Right, 1}})
        for (const int reports : {40, 60})
            for (const int frames : {6, 30, 180}) {
                const Vec2 start = piece(from), way = piece(pad_Jump) - start;
                press(start);
                int jumps = 0, heard = 0;
                for (int i = 1; i <= frames + 10; ++i) {
                    // Spreads the mouse reports over frames of a sixtieth of a second. At 40
                    // reports, i = 1 gives 40 / 60 = 0, which equals heard, so the frame passes
                    // without a report; i = 2 and i = 3 give 1 and 2, and each brings a move.
                    if (i * reports / 60 == heard) frame();
                    else move(start + way * std::min(1.f, 60.f * ++heard / reports / frames));
                    jumps += keys.jump.start;
                    // The direction has to hold in every frame of the way, and the hand that is
                    // crossed must not be pressed.
                    ASSERT_TRUE(keys.direction.hor == side && !keys.action.keep) << reports << " " << frames;
                }
                // Ten frames are added after the mouse has arrived, so a second jump from a button
                // that is merely held would be counted too.
                EXPECT_TRUE(jumps == 1 && keys.jump.keep) << reports << " " << frames;
                release();
                wait(1);
            }
}

TEST_F(Controls, AStrokeBeginsWhereTheButtonWentDownAndEndsAtTheWindow) {
    Toolbar::Set(0, {stone, ""});
    const auto built = [](int x) { return mag->tile->Term__Exist(x, 51, _Tile.tiles[stone].depth); };
    // SDL gives mouse places in window pixels, so the point is converted before it goes into a raw
    // event.
    const Vec2 pixel = to_pixel(Layer::ui, cell_52_51);
    SDL_Event down{.button = {.type = SDL_MOUSEBUTTONDOWN,
                              .button = SDL_BUTTON_LEFT,
                              .x = static_cast<int>(pixel.x),
                              .y = static_cast<int>(pixel.y)}};
    // The event only waits in SDL's queue. No frame runs before the move, so press and motion are
    // handled together, and the stroke must still begin at the press.
    SDL_PushEvent(&down);
    move({300, 18});  // in the same frame
    wait(0.1f);
    EXPECT_LE(_Sound::Playing(_Sound::_id.se.tile_Add), 2);  // one for each frame, not for each tile
    // The move ends 268 units to the right, more than 16 cells, but the stroke stops at x 57, the
    // last cell in the window. 51 and 58 are tested to show that nothing was built on either side.
    for (int x = 51; x <= 58; ++x) EXPECT_EQ(built(x), 52 <= x && x <= 57) << x;
}

TEST_F(Controls, ALockedTileStaysInTheCatalogue) {
    auto& grass = _Tile.tiles[id.nature.element.land.plane.grass.light];
    // Tile definitions are shared, so the old values are kept and put back below. The check
    // between is an EXPECT, which goes on after a failure, so they are put back in that case too.
    const auto before = std::exchange(grass.unlock, {.unlocked = false});
    const auto price = std::exchange(grass.price, 120);
    UI__Menu__Tile::_Start(0);
    tap(Vec2{-68, 12});
    EXPECT_EQ(Toolbar::slots[0].tile_id, id.empty);
    grass.unlock = before;
    grass.price = price;
}

TEST_F(Controls, ToggleModeSwitches) {
    constexpr int lamp = first_of(id.park.lamp);
    ASSERT_TRUE(Tile__Change::Add(52, 53, lamp));
    const auto state = [] { return mag->tile->Toggle_State(52, 53, _Tile.tiles[lamp].depth); };
    const int was = state();
    tap(Storage::button_Sprite.obj);
    tap(Storage::button_Toggle_Mode_Sprite.obj);
    tap(Vec2{32, 50});
    EXPECT_NE(state(), was);
    // A second tap leaves the mode and must bring back what it had hidden.
    tap(Storage::button_Toggle_Mode_Sprite.obj);
    EXPECT_TRUE(Toolbar::root.shown() && UI__Gameplay::Pad__Shown() && Storage::button_Hide_Sprite.obj.shown());
}

TEST_F(Controls, TheWidestViewOutlastsAMenu) {
    tap(Storage::button_Sprite.obj);
    UI__Gameplay__Tool::Tv_Remote__Start();  // who holds it can't build
    const auto zoom = [] {
        tap(UI__Gameplay::button_Zoom_Root);
        wait(0.3f);
    };
    while (!mag->camera->Term__Zoom__Max()) zoom();
    UI__Menu::Open(_State.option.main, {});
    // Closing a menu normally shows the display again. In the widest view the storage and the pad
    // have to stay hidden, with only the buttons for hiding and going back on show.
    UI__Menu::Close();
    EXPECT_TRUE(UI__Gameplay::button_Hide.shown() && UI__Gameplay::button_Backward_Sprite.obj.shown());
    EXPECT_FALSE(Storage::root.shown() || UI__Gameplay::Pad__Shown());
    // One more tap leaves the widest view, and the storage that was open before returns. Building
    // stays off, since the remote is still held.
    zoom();
    EXPECT_TRUE(Storage::root.shown() && UI__Gameplay::Pad__Shown());
    EXPECT_FALSE(UI__Gameplay::button_Backward_Sprite.obj.shown() || UI__Gameplay::Term__Build());
}

TEST_F(Controls, AllButThePadIsMirrored) {
    const auto speak = [](int language) {
        Global.setting.language = language;
        _Language::Set(language);
        UI__Language::Setup();
    };
    tap(Toolbar::button_Eraser_Obj);
    // Taken before the language changes, as the pad has to stand in the same place afterwards.
    const Vec2 jump = place(UI__Gameplay::button_Jump);
    speak(language_Id.arabic);
    EXPECT_EQ(place(Toolbar::button_Eraser_Obj).x, -52.5f);
    // The eraser was tapped above, so the cursor lies on it and has to move from 52.5 to -52.5
    // along with it.
    EXPECT_EQ(place(live<Toolbar_View>->cursor).x, -52.5f);
    EXPECT_EQ(place(UI__Gameplay::button_Backward_Sprite.obj).x, 94);
    EXPECT_EQ(place(UI__Gameplay::button_Jump), jump);
    speak(language_Id.english);
    EXPECT_EQ(place(Toolbar::button_Eraser_Obj).x, 52.5f);
}

}  // namespace
