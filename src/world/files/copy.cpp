#include "world/files/copy.h"

#include <future>

#include "character/dressing/manager.h"
#include "core/base_files.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/path.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "engine/picture.h"
#include "player/manager.h"
#include "ui/loading/loading.h"
#include "ui/worlds/world_data.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/files/new.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

const Listed_Screen world_Save{
    {.state = _State.option.world.save.progress, .update = Data__Copy::_Update, .outside = stays}};
const Listed_Screen world_Load{
    {.state = _State.option.world.load.progress, .update = Data__Copy::_Update, .outside = stays}};
const Listed_Screen world_Snapshot{
    {.state = _State.option.world.snapshot_Progress, .update = Data__Snapshot::_Update, .outside = stays}};

static std::future<bool> copying;
static int copy_State, snapshot_Id;

// A world without one of its common files gets the standard one. False: it has no size.
static bool repair(int id) {
    using Hub = Data__Manager;
    const auto size = Hub::World_Size__Find(id);
    if (!size) return false;
    if (!Hub::Term__Player_Position(Hub::File__Path__Player_Position(id)))
        Hub::File__Save__Player_Position(size->width / 2, Tile__Manager::_World_Size::Horizon(size->height),
                                         Hub::File__Path__Player_Position(id));
    for (const std::string& path :
         {Hub::File__Path__Background(id), Hub::File__Path__Period(id), Hub::File__Path__Weather(id)})
        if (!Hub::Term__Int(path)) Hub::File__Save__Int(0, path);
    if (!file_exists(Hub::File__Path__Block_Slot(id)))
        Hub::File__Save__Block_Slot__New(Hub::File__Path__Block_Slot(id));
    const std::string outfit = Hub::File__Path__Dressing(id);
    if (!file_exists(outfit))
        Hub::File__Save(outfit, Global.world.dressing.empty() ? Hub::Dressing__New() : Global.world.dressing);
    return true;
}

void Data__Copy::_Start(int S, int Id_1, int Id_2) {
    copy_State = S;
    // A guest's world 0 is the room's, but what is loaded is to be played at home.
    const std::string from = Data__Manager::Directory__New(Id_1),
                      to = S == load ? _Path.local._creation._world.auto_Save : Data__Manager::Directory__New(Id_2),
                      beside = World_Folder::Beside(to);
    ::Main.State__Set(S == save ? _State.option.world.save.progress : _State.option.world.load.progress);
    // A snapshot may lie in the new folder already.
    if (!folder_make(from) || !repair(Id_1) || !Data__Write::Flush() || (S == load && !folder_remove(beside)) ||
        !folder_make(beside))
        return UI__Menu__World__Data::Failure();
    if (S == load) Data__Write::Close();
    UI__Loading::Progress__New(1);
    const bool taught = S == save && mag->Term__Tutorial();  // who is new says Yes, whatever the slot holds
    const auto old = taught ? World_Folder::stays : World_Folder::waits;
    copying = std::async(std::launch::async, World_Folder::Copy, from, to, old, World_Folder::apart);
}

bool Data__Copy::Term__Running() {
    return copying.valid() && copying.wait_for(std::chrono::seconds(0)) != std::future_status::ready;
}

void Data__Copy::Wait() {
    if (copying.valid()) copying.wait();
}

void Data__Copy::_Update() {
    UI__Loading::Flower__Run();
    if (!copying.valid() || Term__Running()) return;
    const bool done = copying.get();
    UI__Loading::Progress__Set(done);
    if (done && copy_State == load) return Global::Application_Load_Level(::Global._application_Level.main);
    if (done) return UI__Menu__World__Data::Save__Success();
    const auto& size = mag->tile->_world_Size;
    if (copy_State == load)
        Data__Write::Open(Data__Manager::Directory__New(Data__Delete::auto_Save), size.width, size.height);
    UI__Menu__World__Data::Failure();
}

// A new world is written when the old scene is gone, and then there is no page to go back to.
static bool room_for_a_world() {
    const std::string beside = World_Folder::Beside(_Path.local._creation._world.auto_Save);
    const bool room =
        folder_remove(beside) && folder_make(beside) && file_write(beside + "/room", std::string(1 << 20, ' '), false);
    return folder_remove(beside) && room;
}

void Data__Delete::_Start(int I, int S) {
    ::Main.State__Set(_State.option.world.delete_.progress);
    if ((S == _new || S == load) && !Data__Write::Flush()) return UI__Menu__World__Data::Failure();
    if (S == _new && !room_for_a_world()) return UI__Menu__World__Data::Failure();
    if (S == _new || S == load) {  // the clothes come along
        Global.world.dressing = Files::File_Read_Text(Data__Manager::File__Path__Dressing(I));
        if (Global.world.dressing.empty()) Global.world.dressing = _Dressing::Id_To_String(mag->player->dressing_Id);
    }
    const int slot = UI__Menu__World__Data::slot.id_Select;
    const auto reload = [] { Global::Application_Load_Level(::Global._application_Level.main); };
    switch (S) {
        case _new: Data__New::is_Wanted = true; return reload();
        case save: return Data__Snapshot::_Start(slot);
        case load: return Data__Copy::_Start(Data__Copy::load, slot, auto_Save);
        default: break;
    }
    const std::string folder = Data__Manager::Directory__New(I);
    if (S != delete_ && folder == Data__Manager::Directory__New(auto_Save)) Data__Write::Close();
    const bool done = World_Folder::Remove(folder);
    if (S == delete_) return done ? UI__Menu__World__Data::Delete__Success() : UI__Menu__World__Data::Failure();
    reload();
}

void Data__Snapshot::_Start(int I) {
    ::Main.State__Set(_State.option.world.snapshot_Progress);
    snapshot_Id = I;
}

void Data__Snapshot::_Update() {
    const std::string beside = World_Folder::Beside(Data__Manager::Directory__New(snapshot_Id));
    const Picture picture = Texture2D_Get(width);
    if (!folder_remove(beside) || !folder_make(beside) || !png_write(beside + file, picture))
        return UI__Menu__World__Data::Failure();
    Data__Copy::_Start(Data__Copy::save, Data__Delete::auto_Save, snapshot_Id);
}

Picture Data__Snapshot::Texture2D_Get(int W) {
    return photo(Layer::world, W, static_cast<int>(std::lround(W / _Screen.ratio)));
}
std::string Data__Snapshot::Path(int I) { return Data__Manager::Directory__New(I) + file; }
