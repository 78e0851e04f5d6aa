// Where the tutorial waits for the player: what it points at, for how long, and what it does if nobody comes.
#include "core/manager.h"
#include "core/screen.h"
#include "progress/tutorial.h"
#include "progress/tutorial/controls.h"
#include "progress/tutorial/script.h"
#include "render/view/camera_manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/dialog.h"
#include "ui/kit/list_view.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/paged_grid.h"
#include "ui/kit/slot_page.h"
#include "world/grid/manager.h"
#include "world/physics/across.h"
#include "world/tiles/ids.h"

namespace lessons {
namespace {

using Controls = Tutorial_Controls;
using Gameplay = UI__Gameplay;
using Toolbar = UI__Gameplay__Toolbar;
using enum Pointing_Hand::Side;
using enum Pointing_Hand::Pattern;
using enum Stay::Ending;
constexpr auto& id = tutorial_Id;

template <const Obj& one>
Obj the() {
    return one;
}
template <int Line>
Obj line() {
    return live<List_View>->lines[Line].obj;
}
Obj first_Slot() { return Toolbar::slot_Objs[0]; }
Obj first_Item() { return live<Paged_Grid>->slots[0].obj; }
Obj items() { return live<Paged_Grid>->obj; }
Obj undo() { return Gameplay::button_Backward_Sprite.obj; }
Obj way_Out() { return live<UI__Menu__Common__Object>->close__Root; }
Obj ok() { return live<UI__Menu__Common__Object>->button__Bottom__Root; }
Obj no() { return live<UI__Message__Button__Prefab>->no__Root; }

void appear() { live<Controls>->Appear(); }

void press() { screen_touch(stay_of(live<Tutorial>->state).target()); }
void leave_Wardrobe() {
    Tutorial::Wardrobe__Closed();
    UI__Menu::Close();
}

// What a touch there falls on. A flower stands before the block, and water gives way to one.
enum Met { air, block, other };
Met met(Spot Cell) {
    if (!mag->tile->Inside__Y(Cell.y)) return other;
    const int depth = _Tile.tiles[Toolbar::slots[0].tile_id].depth, back = mag->tile->Origin_Id(Cell, depth);
    for (int front = depth + 1; front <= _Tile::depth.text; ++front)
        if (mag->tile->Term__Exist(Cell, front)) return other;
    return back == _Tile::empty || in(_Tile::id.nature.element.water, back) ? air : block;
}

// In a hill a touch would dig and not build, and in the air there is nothing to erase: the hand goes to the nearest
// cell that is right, rather beside it than above, where the sentence stands. Its tip rests in the middle.
template <Met wanted>
Vec2 way_To(Vec2 Tip) {
    constexpr Vec2 press{0, 6};  // so far up it comes to touch
    const Vec2 center = Converter__Position::Center();
    const Spot here = Converter__Position::World__To__Tile_World(center);
    Vec2 way;
    float least = 1000;
    for (int x = -5; x <= 5; ++x)
        for (int y = -2; y <= 2; ++y) {
            const Spot cell{mag->tile->Loop(here.x + x), here.y + y};
            const Vec2 place = (Nearest(cell.middle(), center) - center) * (1 / Camera__Manager::Size());
            const Vec2 gap = place + press - Tip;
            const float far = std::hypot(gap.x, 2 * gap.y);
            const bool on_Him = x == 0 && (y == 0 || y == 1);
            if (far >= least || on_Him || met(cell) != wanted) continue;
            if (!hits(Layer::ui, to_pixel(Layer::ui, place)).empty()) continue;  // a control lies there
            least = far;
            way = gap;
        }
    return way;
}

constexpr auto pad = the<Gameplay::control_Pivot>, jump = the<Gameplay::button_Jump>;

// clang-format off
const Stay stays[] = {
    {.id = id.control.move.stay_Right, .target = pad, .frame = {45, 45}, .hand = {{right, {15, 0}, hold}},
     .ending = cheer_On},
    {.id = id.control.move.stay_Left, .target = pad, .hand = {{up, {-13, 2}, hold}}},
    {.id = id.control.jump.stay, .target = jump, .frame = {27, 27}, .hand = {{up, {0, 5}, hold}}, .time = 60},
    {.id = id.control.fly.stay, .target = jump, .frame = {27, 27}, .hand = {{up, {0, 5}, tap_Hold}}, .time = 20},
    {.id = id.control.action.stay, .target = the<Gameplay::button_Action>, .frame = {27, 27}, .hand = {{up, {0, 5}}}},

    {.id = id.build.menu.stay, .prepare = Controls::Toolbar, .target = first_Slot, .frame = {22, 20},
     .hand = {{up, {0, 3}}}, .ending = vanish, .time_Out = press, .stays_Free = true},
    {.id = id.build.select.stay, .prepare = Controls::Build_Mode, .target = first_Item, .frame = {24, 24},
     .hand = {{down, {0, -3}}}, .ending = vanish, .time_Out = press},
    {.id = id.build._build.stay, .hand = {{down, {44, 8}, two_Places, way_To<air>}}},
    {.id = id.build.remove.stay_Eraser, .target = the<Toolbar::button_Eraser_Obj>, .frame = {22, 20},
     .hand = {{up, {0, 3}}}, .ending = nod, .time_Out = press, .stays_Free = true},
    {.id = id.build.remove.stay_Remove, .hand = {{down, {44, -8}, two_Places, way_To<block>}}},
    {.id = id.build.backward.stay, .prepare = appear, .target = undo, .frame = {22, 20},
     .hand = {{down, {0, -3}}}},

    // The eraser goes: one click too many on the wardrobe's way out would fall on the world.
    {.id = id.dressing.menu.stay, .prepare = Toolbar::Select__First, .target = the<Toolbar::button_Dressing_Obj>,
     .frame = {22, 20}, .hand = {{up, {0, 3}}}, .ending = vanish, .time_Out = press},
    {.id = id.dressing.select.stay, .target = items, .frame = {94, 54}, .ending = nod},
    {.id = id.dressing.back_Game.stay, .target = way_Out, .frame = {23, 23}, .hand = {{down, {0, -3}}},
     .ending = vanish, .time = 300, .time_Out = leave_Wardrobe},

    {.id = id.save.menu.stay, .prepare = appear, .target = the<Gameplay::button_Menu_Obj>,
     .frame = {22, 20}, .hand = {{up, {0, 3}}}, .ending = vanish, .time_Out = press},
    {.id = id.save.tap_World.stay, .target = line<0>, .frame = {74, 26}, .hand = {{up, {0, 5}}}, .ending = vanish,
     .time_Out = press},
    {.id = id.save.tap_Save.stay, .target = line<1>, .frame = {82, 26}, .hand = {{up, {0, 5}}}, .ending = vanish,
     .time_Out = press},
    {.id = id.save.select_Slot.stay, .target = Slot_Page::First_Slot, .frame = {19, 22}, .hand = {{up, {0, 4}}},
     .ending = vanish, .time_Out = press},
    {.id = id.save.tap_Ok.stay, .target = ok, .frame = {102, 24}, .hand = {{up, {0, 5}}}, .ending = vanish,
     .time_Out = press},
    // A world stands there already, and who follows the hand must not lose it.
    {.id = id.save.tap_Yes.stay, .target = no, .frame = {66, 24}, .hand = {{up, {0, 5}}}, .ending = vanish,
     .time_Out = press},
    {.id = id.save.back_Game.stay_1, .target = way_Out, .frame = {23, 23}, .hand = {{down, {0, -3}}},
     .ending = goes_On, .time_Out = press},
    {.id = id.save.back_Game.stay_2, .target = way_Out, .ending = goes_On, .time_Out = press},
    {.id = id.save.back_Game.stay_3, .target = way_Out, .ending = vanish, .time_Out = press},
};
// clang-format on

}  // namespace

const Stay& stay_of(int Id) { return *std::ranges::find(stays, Id, &Stay::id); }

}  // namespace lessons
