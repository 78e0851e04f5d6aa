#include "world/files/copy.h"

#include "character/dressing/manager.h"
#include "core/base_files.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/path.h"
#include "core/screen_fit.h"
#include "engine/picture.h"
#include "player/manager.h"
#include "ui/loading/loading.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/files/new.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

namespace {

constexpr int played = Data__Manager::_key.id.auto_Save;

// The clothes come along into the next world.
void pack_clothes() {
    Global.world.dressing = Files::File_Read_Text(Data__Manager::File__Path__Dressing(played));
    if (Global.world.dressing.empty()) Global.world.dressing = _Dressing::Id_To_String(mag->player->dressing_Id);
}

bool copied;
Data__Copy::Outcome tell;

void copy(const std::string& from, const std::string& to, const Picture& picture, World_Folder::Old old,
          Data__Copy::Outcome told) {
    UI__Loading::Progress__New(1);
    tell = told;
    Data__Write::Read([=] { copied = World_Folder::Copy(from, to, picture, old); });
}

}  // namespace

// All of the old world is on the disk, and stays there until the next scene has made the new one. Then there is no page
// to go back to, so whether there is room for it is tried now.
bool Data__Copy::New() {
    const std::string beside = World_Folder::Beside(_Path.local._creation._world.auto_Save);
    const std::string much(1 << 20, ' ');
    const bool room = Data__Write::Flush() && folder_remove(beside) && folder_make(beside) &&
                      file_write(beside + "/room", much, false);
    if (!folder_remove(beside) || !room) return false;
    pack_clothes();
    Data__New::is_Wanted = true;
    return true;
}

bool Data__Copy::Delete(int World) {
    const std::string folder = Data__Manager::Directory__New(World);
    if (folder == Data__Manager::Directory__New(played)) Data__Write::Close();  // a guest goes home
    return World_Folder::Remove(folder);
}

// All of the world is on the disk, then a copy beside the slot. What the slot held makes way for that, and waits.
void Data__Copy::Save(int Slot, Outcome Told) {
    if (!Data__Manager::Repair(played) || !Data__Write::Flush()) return Told(false);
    // Who is new says Yes, whatever the slot holds.
    const auto old = mag->Term__Tutorial() ? World_Folder::stays : World_Folder::waits;
    copy(Data__Manager::Directory__New(played), Data__Manager::Directory__New(Slot),
         Data__Snapshot::Texture2D_Get(Data__Snapshot::width), old, Told);
}

// The same the other way round: the played world waits once the slot's copy takes its place. The slot stays.
void Data__Copy::Load(int Slot, Outcome Told) {
    if (!Data__Write::Flush()) return Told(false);
    pack_clothes();
    if (!Data__Manager::Repair(Slot)) return Told(false);
    Data__Write::Close();  // nothing of the old world may reach the new one's files
    // A guest's world 0 is the room's, but what is loaded is to be played at home.
    copy(Data__Manager::Directory__New(Slot), _Path.local._creation._world.auto_Save, {}, World_Folder::waits, Told);
}

void Data__Copy::_Update() {
    constexpr int patience = 5;  // a game without a window would run far ahead of the disk
    UI__Loading::Flower__Run();
    if (Data__Write::Term__Reading(patience)) return;
    UI__Loading::Progress__Set(copied);
    const auto& size = mag->tile->_world_Size;
    if (!copied && !Data__Write::Term__Open())  // the old world is played on after all
        Data__Write::Open(Data__Manager::Directory__New(played), size.width, size.height);
    tell(copied);
}

Picture Data__Snapshot::Texture2D_Get(int W) {
    return photo(Layer::world, W, static_cast<int>(std::lround(W / _Screen.ratio)));
}
std::string Data__Snapshot::Path(int I) { return Data__Manager::Directory__New(I) + World_Folder::picture; }
