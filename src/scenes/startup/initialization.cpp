#include "scenes/startup/initialization.h"

#include <unistd.h>

#include <cerrno>
#include <filesystem>

#include "audio/sound.h"
#include "core/global.h"
#include "core/path.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "data/init_content.h"
#include "net/account/take_over.h"
#include "net/cloudnest.h"
#include "progress/hints/counters.h"
#include "progress/unlock.h"
#include "scenes/startup/init_database.h"
#include "text/language.h"
#include "text/sensitive_word.h"

namespace {

// The world of an older version moves to its new place. Each step says whether it is done.
bool Update__Init() {
    const std::string old = _Path.local._creation.world + "/0", &now = _Path.local._creation._world.auto_Save;
    if (!folder_exists(old) || folder_exists(now)) return true;
    if (!file_rename(old, now)) fatal("Your world could not be moved to its new folder.\nIt is still here: " + old);
    return true;
}

template <void (*work)()>
bool once() {
    work();
    return true;
}

// Such as what root has copied there.
bool forbidden(const std::string& path) { return ::access(path.c_str(), W_OK) != 0 && errno != ENOENT; }

// For commands that follow no link, such as the player's own to a larger disk.
std::string real_folders() {
    std::string last, all;
    for (const std::string& path : {ability().data, _Path.local.save, _Path.local._creation.world}) {
        std::error_code closed;
        const std::string real = std::filesystem::weakly_canonical(path, closed);
        if (real.empty() || (!last.empty() && real.starts_with(last + "/"))) continue;
        all += " '" + real + "'";
        last = real;
    }
    return all;
}

void refuse(const std::string& what, const std::string& where) {
    const std::string folders = real_folders();
    fatal("Your " + what + " belong to somebody else, or are read-only, so nothing could be kept: " + where +
          "\nNothing was changed. In a terminal, this makes all of it yours again:\nsudo chown -R $USER" + folders +
          "\nchmod -R u+rwX" + folders);
}

void open_settings() {
    const std::string &folder = ability().data, path = folder + "/settings.db";
    if (store_open(path)) return;
    if (forbidden(folder) || forbidden(path) || forbidden(path + "-wal") || forbidden(path + "-shm"))
        refuse("settings", path);
    fatal("Your settings cannot be opened: " + path +
          "\nNothing was changed. Is the disk full? If it is not, the file is damaged: "
          "move it away to start with new settings. Your worlds stay.");
}

// The played one alone may be somebody else's: he gets a copy beside it.
void find_worlds() {
    const auto& at = _Path.local._creation;
    if (forbidden(at.world) && ::access(at._world.auto_Save.c_str(), W_OK) != 0) refuse("worlds", at.world);
}

void settings() {
    if (Global.is_Restore) Global::Data__Restore();
    if (Global.is_Restore_Guide) Global::Data__Restore__Tutorial();
    Global::Data__Repair();
    Global::Data__Load();
}

constexpr bool (*steps[])() = {
    once<[] {
        Global.device.language = ability().language;
        Global.device.country = ability().country;
    }>,
    once<Init__Path::Init>,
    once<open_settings>,
    once<find_worlds>,
    once<Init__Language::Init>,
    once<settings>,
    Init__Database::_Update,
    once<Init__Sensitive_Word::Init>,
    once<[] {
        Init__Unlock::Init();
        live<Initialization>->Loading__Text(text_Row.init.initialize.other, 0);
    }>,
    once<Hint_Counters::Init>,
    once<Init__Explore::Init>,
    once<_Sound::Init>,
    once<Account_Take_Over::Begin>,
    _Cloudnest::Init,
    Update__Init,
    once<[] {
        Global.is_Inited = true;
        load(Global._application_Level.title);
    }>,
};

}  // namespace

void Initialization::Start() { frame_haste(true); }
void Initialization::Update() { live<Initialization>->_Update(); }

void Initialization::_Update() {
    if (_loading.live) Loading__Update();
    if (step < std::ssize(steps) && steps[step]()) ++step;
}

// One more dot every half second, then none again.
void Initialization::Loading__Update() {
    if (!Term_Timer_Step_Loop(_loading.step, 0, parts.dots.size(), _loading.timer, 0.5f, true)) return;
    for (int i = 0; const Sprite dot : parts.dots) dot.obj.active(i++ < _loading.step);
}

void Initialization::Loading__Text(int Row, int Step) {
    std::string text = String_Language_Fix(_Language.texts[Row]);
    if (Step > 0)
        text = Global.layout.direction == right ? std::to_string(Step) + "% " + text
                                                : text + " " + std::to_string(Step) + "%";
    for (const Label label : parts.texts) Language_Text(label, text, setting, false);
}
