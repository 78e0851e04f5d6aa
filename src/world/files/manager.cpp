#include "world/files/manager.h"

#include "core/global.h"
#include "core/loading_steps.h"
#include "core/manager.h"
#include "core/path.h"
#include "text/language.h"
#include "ui/loading/loading.h"
#include "world/files/folder.h"
#include "world/files/new.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

static std::string played;  // the folder of world 0

// The tutorial begins in a new world. Who has one already, which it didn't make, is no beginner and keeps that.
static void Tutorial__Check() {
    auto& tutorial = Global.tutorial;
    if (tutorial.is_Finished || tutorial.is_Begun || Global.is_Restore_Guide) return;
    if (folder_exists(played)) Global::Save(tutorial.is_Finished, true);
    else Global::Save(tutorial.is_Begun, true);
}

bool Data__Manager::Term__Own() {
    const auto& traverse = Global.multiplayer.traverse;
    return traverse.state == traverse.__state.single;
}

void Data__Manager::Init() {
    played = Term__Own() ? _Path.local._creation._world.auto_Save : _Path.local._temporary.world;
    Data__Write::Close();
    World_Folder::Finish(_Path.local._creation.world);
    Data__Write::Finish(played);
    World_Folder::Own(played);
    World_Folder::Part(played);

    Tutorial__Check();
    const bool waits = Term__Init__Chart__Load();
    const auto found = waits ? World_Size__Find(_key.id.auto_Save) : std::nullopt;
    if (waits && !found) UI__Loading::Tell(text_Row.menu._world.worlds.unreadable);
    init_Is_Data = found.has_value();
    const auto [width, height] = found ? *found : Init__Chart__World_New();
    mag->tile->_world_Size.width = width;
    mag->tile->_world_Size.height = height;

    UI__Loading::progress = 0;
    UI__Loading::progress_Max = Init__Steps::end + mag->tile->_display_Size.width + 3 * width;
    if (!init_Is_Data && Global.world.terrain == Data__New::terrain.nature)
        UI__Loading::progress_Max += Data__New::Progress(width);
}

bool Data__Manager::Term__Init__Chart__Load() {
    const bool is_New = Global.world.is_Repair || Data__New::is_Wanted || Global.tutorial.is_Review;
    return !is_New && folder_exists(played);
}

// As the player chose. If nobody chose, it is a standard one: flat, but natural for beginners, for the first world of
// all and for a repair. What it takes the place of stays aside, unless the player wanted it so.
Data__Manager::Size Data__Manager::Init__Chart__World_New() {
    auto& world = Global.world;
    Data__New::is_Keep = !std::exchange(Data__New::is_Wanted, false) && !Global.tutorial.is_Review;
    if (!world.size.is_Select) {
        const bool natural =
            world.is_Repair || !Global.tutorial.is_Finished || Global.tutorial.is_Review || !folder_exists(played);
        world.terrain = natural ? Data__New::terrain.nature : Data__New::terrain.plane;
        world.geology = Data__New::geology.grass.light;
        world.size.width = Tile__Manager::_World_Size::standard.width;
        world.size.height = Tile__Manager::_World_Size::standard.height;
    }
    world.size.is_Select = world.is_Repair = false;
    return {world.size.width, world.size.height};
}

bool Data__Manager::Init__Chart__Set() {
    if (!init_Is_Data) UI__Loading::Stage(text_Row.init_Gameplay.data_New);
    step = 0;
    return init_Is_Data;
}

// However the scene is left, nothing stays behind.
Data__Manager::~Data__Manager() { Data__Write::Close(); }

std::string Data__Manager::Directory__New(int I) {
    if (I == _key.id.auto_Save) return played;
    return I == _key.id.temp ? _Path.local._temporary.world : _Path.local._creation.world + "/" + std::to_string(I);
}
std::string Data__Manager::File__Name(std::string_view Head, std::string_view Name) {
    return std::string(Head).append(Name).append(".txt");
}
std::string Data__Manager::File__Path_(int I, std::string_view Name) {
    return Directory__New(I) + "/" + File__Name(Name);
}

bool Data__Manager::Term__Filename(std::string_view Filename, std::string_view Head) {
    return Filename.starts_with(Head) && Filename.ends_with(".txt") && Filename.size() > Head.size() + 4 &&
           Filename.find('/') == Filename.npos;
}

std::string Data__Dressing::File__Path(int I) {
    return _Path.local.dressing + "/Dressing__" + std::to_string(I) + ".txt";
}
