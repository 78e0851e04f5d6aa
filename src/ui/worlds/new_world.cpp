// What the next world is to be like: a glimpse of it, and the pages for its landscape, its ground and its size.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "render/sky/background_manager.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"
#include "ui/rooms/copy.h"
#include "ui/worlds/world_menu.h"
#include "world/files/copy.h"
#include "world/files/new.h"
#include "world/grid/manager.h"

namespace {

using Frame = UI__Menu__Common__Object;
using Size = Tile__Manager::_World_Size;
// Both names are shortcuts into nested tables: state gives the screen ids of these pages, text the
// ids of their words.
constexpr auto& state = _State.option.world._new;
constexpr auto& text = text_Row.menu._world.__new;

constexpr const char* terrains[] = {"_Plane", "_Nature"};
constexpr const char* geologies[] = {"_Grass_Light", "_Grass_Dark", "_Stone", "_Desert", "_Snow", "_Volcano"};
// The tables are indexed with the ids kept in Global.world, so their order must follow those ids.
// The assertion compares the counts alone and would let two swapped names pass.
static_assert(std::size(terrains) == Data__New::terrain.number && std::size(geologies) == Data__New::geology.number);

// One tap changes a side by unit. limits is indexed by axis like wanted: 0 is the width, 1 the
// height.
constexpr int unit = 100, limits[] = {Size::max.width, Size::max.height};
// It outlives the pages, so a size picked on one page is still there on the next.
// Global.world.size receives it when the question is answered with yes.
std::array<int, 2> wanted;  // width and height

// The menu has to be opened before the button is set, because the button is reached through the
// live Frame. Button_X moves the ok button aside for a page that needs the middle.
Obj Page__Open(int S, float Button_X = 0) {
    const Obj root = UI__Menu::Open(S, {.title = wording(text.title), .back = true});
    live<Frame>->Bottom(Button_X, wording(text_Row.menu.common.bottom_Button.ok));
    live<Frame>->Bottom__Button(true);
    return root;
}

// A piece of land before its sky, in a frame.
constexpr int glimpse_Size = 48;
Obj Glimpse(Obj Parent, Vec2 At, const std::string& Name, int Geology, int Width = glimpse_Size) {
    constexpr auto& period = Background__Period::_id;
    // Volcanic ground is shown at twilight and any other ground in the morning.
    const auto sky = Background__Period::Type_(Geology == Data__New::geology.volcano ? period.twilight : period.morning,
                                               Background__Bg::_id.mountain, Background__Weather::_id.pollen);
    const Obj made = object(Parent, {.x = sided(At.x), .y = At.y});
    // The edge is two larger than the picture each way, so a rim of one shows on every side: 50 by
    // 50 behind 48 by 48. The rising depths then stack sky, shader and land upon it.
    sprite(made, "UI_White", {.width = Width + 2, .height = glimpse_Size + 2, .depth = 3, .color = look::edge});
    sprite(made, "UI_White", {.width = Width, .height = glimpse_Size, .depth = 4, .color = sky.color});
    sprite(made, "Bg_Sky_Shader", {.y = 8, .width = Width, .height = 32, .depth = 5, .color = sky.shader});
    sprite(made, Name, {.width = Width, .height = glimpse_Size, .depth = 6});
    return made;
}

// The ground comes from Global and not from a parameter, so the landscapes are shown on the ground
// chosen last. Ground 2 with landscape 1 gives the sprite name
// UI_Menu_World_New_Preview_Stone_Nature.
Obj Preview(Obj Parent, Vec2 At, int Terrain) {
    const int geology = Global.world.geology;
    return Glimpse(Parent, At, std::string("UI_Menu_World_New_Preview") + geologies[geology] + terrains[Terrain],
                   geology);
}

// A name at the start of a strip and its number further on.
void Measure(Obj Strip, int Width, int Text, int Value, float Value_X) {
    sprite(Strip, look::sized("UI_Fill", Width, 20), {.depth = 3, .color = look::strip});
    // The name begins 5 inside the left end of the strip: at -85 for a width of 180, at -27 for
    // 64.
    Language_Layout::Label_Language_Pivot(menu_words(Strip, wording(Text), {0, 0.5f}, 32), -1, 5 - Width / 2.f);
    const Label value = label(Strip, std::to_string(Value), {.y = 0.5f, .depth = 5, .color = look::ink});
    Language_Layout::Label_Language_Pivot(value, 1, Value_X);
}

// ---- landscape and ground

struct Choice {
    Obj obj, cursor;
    std::vector<Obj> pictures;
    // Input saves through this pointer and Finish reads the current choice from it, so the field
    // must outlive the page.
    int* chosen;  // a field of Global

    // The first of three steps. The caller then fills pictures in the order of the ids and calls
    // Finish last.
    static Choice& Open(int S, int Hint, int& Chosen) {
        auto& view = page<Choice>(Page__Open(S), {.y = -3});
        view.chosen = &Chosen;
        menu_words(view.obj, wording(Hint), {0, 31}, 180);
        return view;
    }
    // Pictures must be complete by now, and *chosen must be a valid index, because the cursor is
    // put on that picture. The tap areas are 4 wider than the pictures: 28 for a ground of 24,
    // which still leaves 2 free at the spacing of 30.
    void Finish(int Width) {
        for (const Obj one : pictures) collider(one, {Width + 4.f, glimpse_Size + 2.f});
        cursor = sprite(obj, look::sized("UI_Cursor", Width + 6, glimpse_Size + 6), {.depth = 8}).obj;
        cursor.at(pictures[*chosen].at());
    }
    void Input(int I) {
        if (I != *chosen) UI__Note::Check__Saved(Global::Save(*chosen, I));
        cursor.at(pictures[I].at());
        mag->sound->Tap();
    }
};

void Terrain__Open() {
    auto& view = Choice::Open(state.terrain, text.select_Terrain, Global.world.terrain);
    // Two pictures stand evenly about the middle, at -29 and 29.
    for (int terrain = 0; terrain < std::ssize(terrains); ++terrain)
        view.pictures.push_back(Preview(view.obj, {58.f * terrain - 29, 0}, terrain));
    view.Finish(glimpse_Size);
}

// Six grounds must fit side by side, so each is shown at half the width.
void Geology__Open() {
    constexpr int width = glimpse_Size / 2;
    auto& view = Choice::Open(state.geology, text.select_Geology, Global.world.geology);
    // The middles run from -75 in steps of 30 to 75, and so the row is centred.
    for (int geology = 0; geology < std::ssize(geologies); ++geology)
        view.pictures.push_back(Glimpse(view.obj, {30.f * geology - 75, 0},
                                        std::string("UI_Menu_World_New_Geology") + geologies[geology], geology, width));
    view.Finish(width);
}

// ---- size

struct Sizes {
    Obj obj, strips;
    // Half the index, rounded down, is the axis, and an odd index means more. Next, Term__Change
    // and Refresh all count on this order.
    Obj buttons[4];  // less and more, of width and then of height

    // Button 3, for example, gives wanted[1] + 100, and button 0 gives wanted[0] - 100.
    static int Next(int Button) { return wanted[Button / 2] + (Button % 2 ? unit : -unit); }
    // Both ends are tested for either direction, so a step that would pass the minimum or the
    // limit of its axis is refused as a whole and not cut short.
    static bool Term__Change(int Button) { return Size::min <= Next(Button) && Next(Button) <= limits[Button / 2]; }
    static void Open();
    void Refresh();
    // A refused tap leaves the size alone. The strips are rebuilt in either case, since a step can
    // also switch the neighbouring button on or off.
    void Input__Change(int Button) {
        if (Term__Change(Button)) wanted[Button / 2] = Next(Button);
        Refresh();
        mag->sound->Tap();
    }
};

void Sizes::Open() {
    constexpr auto& own = text_Row.menu._world.size;
    // The ok button moves to 45 here, away from the middle.
    auto& view = page<Sizes>(Page__Open(state.size, 45));
    const char* times = Global.setting.language == language_Id.english ? " * " : " × ";
    const std::string most =
        wording(own.max) + " " + std::to_string(Size::max.width) + times + std::to_string(Size::max.height);
    Language_Layout::Label_Language_Pivot(menu_words(view.obj, wording(own.set_World_Size), {0, 25}, 70), -1, -85);
    Language_Layout::Label_Language_Pivot(menu_words(view.obj, most, {0, 25}, 90), 1, 85);
    view.Refresh();
}

// Everything that depends on wanted is made anew, and buttons is overwritten with the new sprites,
// so taps go to those and not to the destroyed ones.
void Sizes::Refresh() {
    constexpr int names[] = {text_Row.menu._world.size.width, text_Row.menu._world.size.height};
    strips.destroy();
    strips = object(obj);
    for (const int axis : {0, 1}) {
        const Obj strip = object(strips, {.y = 8 - 23.f * axis});
        Measure(strip, 180, names[axis], wanted[axis], -32);
        // One square stands for each unit up to the limit, and those below the wanted size are
        // green. At 300 the squares 0, 1 and 2 are lit; the division drops a remainder, so 350
        // lights three as well.
        for (int step = 0; step < limits[axis] / unit; ++step)
            sprite(strip, "UI_Fill_12x12",
                   {.x = sided(11 * step - 17),
                    .depth = 4,
                    .color = step < wanted[axis] / unit ? rgb(0x7CC242) : rgb(0xDCC48C)});
        for (const int more : {0, 1}) {
            const std::string name = more ? "UI_Menu_Button_Increase" : "UI_Menu_Button_Decrease";
            // This is the numbering that Next takes apart again: axis 1 with more 0 is button 2,
            // less height.
            const int button = 2 * axis + more;
            // At a limit the button changes its picture but keeps its tap area. Term__Change
            // refuses the tap later.
            buttons[button] = sprite(strip, name + (Term__Change(button) ? "_On" : "_Off"),
                                     {.x = sided(60 + 18 * more), .y = 0.5f, .depth = 5})
                                  .obj;
            collider(buttons[button], {18, 22});
        }
    }
}

// ---- the page from which these are reached

struct Plan {
    Obj obj;
    std::vector<Menu_Button> buttons;
    Menu_Button standard;
};

// It is also where ok and back of the other pages lead, so it is built afresh each time and shows
// the latest landscape, ground and size.
void Open() {
    auto& view = page<Plan>(Page__Open(state.main), {.y = 1.5f});
    // The buttons stand at 19, 0 and -19. Their order must match the table of pages in
    // Input__Button.
    for (float y = 19; const int words : {text.terrain, text.geology, text.size}) {
        view.buttons.push_back(
            Menu_Button::Build(view.obj, {.at = {-61.5f, y}, .width = 62, .height = 18, .text = words}));
        y -= 19;
    }
    Preview(view.obj, {}, Global.world.terrain);
    Measure(object(view.obj, {.x = sided(61.5f), .y = 19}), 64, text.width, wanted[0], 27);
    Measure(object(view.obj, {.x = sided(61.5f)}), 64, text.height, wanted[1], 27);
    view.standard =
        Menu_Button::Build(view.obj, {.at = {61.5f, -19}, .width = 62, .height = 18, .text = text._default});
}

void Input__Button(int I) {
    constexpr void (*pages[])() = {Terrain__Open, Geology__Open, Sizes::Open};
    pages[I]();
}

// The defaults are stored and shown at once, without a question.
void Input__Default() {
    bool stored = Global::Save(Global.world.terrain, Data__New::terrain.nature);
    // With &= the second save runs even if the first has failed, which && would not do. One note
    // then covers both.
    stored &= Global::Save(Global.world.geology, Data__New::geology.grass.light);
    UI__Note::Check__Saved(stored);
    wanted = {Size::standard.width, Size::standard.height};
    Open();
}

void Input__Confirm() {
    UI__Message::Confirm(state.confirm, wording(text.confirm.title), wording(text.confirm.content));
}

// Behind the curtain.
void Make() {
    // Leave has already silenced the old world when this runs. On success the way leads on through
    // traverse; on failure a note is started and Stay brings back the sound and opens the curtain.
    UI__Loading::Text(wording(text.confirm.progress), UI__Message::setting);
    if (Data__Copy::New()) return UI__Loading::traverse();
    UI__Message::Disable(state.main, true);
    UI__Note::_Start(wording(text_Row.menu._world.worlds.failure));
    UI__Menu__World::Stay();
}

void Input__Confirm__Yes() {
    // Ask is handed this very function, so that the answer can be carried out later from the
    // beginning. Until then nothing has been changed.
    if (Room_Copy::Ask(Input__Confirm__Yes)) return;
    // The size has to be in Global before Make runs, because Data__Copy::New is called without
    // arguments. Stay takes is_Select back if no world comes of it.
    Global.world.size = {.is_Select = true, .width = wanted[0], .height = wanted[1]};
    UI__Menu__World::Leave([] { UI__Loading::In(Make); });
}

// Back and ok do the same here: the choices were taken over at the tap, so back does not undo
// them.
Screen Sub_Page(int S, Tap Own) {
    return menu_screen(
        {.state = S, .taps = {Own, {&Frame::button__Bottom__Root, Open}}, .outside = closes, .back = Open});
}

}  // namespace

// The choice starts from the size of the present world, with each side cut to its maximum.
void UI__Menu__World::New__Start() {
    const auto& size = mag->tile->_world_Size;
    wanted = {std::min(size.width, Size::max.width), std::min(size.height, Size::max.height)};
    Open();
}

const Listed_Screen new_World = menu_screen({
    .state = state.main,
    .taps = {{&Plan::buttons, Input__Button},
             {&Plan::standard, Input__Default},
             {&Frame::button__Bottom__Root, Input__Confirm}},
    .outside = closes,
    .back = UI__Menu__World::_Start,
});
const Listed_Screen new_World_Question =
    question_screen(state.confirm, {.yes = Input__Confirm__Yes, .outside = closes});
// Both pages share Choice and its Input; the pointer set in Choice::Open tells which field a tap
// changes.
const Listed_Screen new_World_Terrain = Sub_Page(state.terrain, {&Choice::pictures, &Choice::Input});
const Listed_Screen new_World_Geology = Sub_Page(state.geology, {&Choice::pictures, &Choice::Input});
const Listed_Screen new_World_Size = Sub_Page(state.size, {&Sizes::buttons, &Sizes::Input__Change});
