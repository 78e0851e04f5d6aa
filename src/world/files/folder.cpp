#include "world/files/folder.h"

#include "core/base_files.h"

static constexpr const char *fresh = ".new", *ready = ".ready", *old = ".old", *untouched = "/Untouched";

std::string World_Folder::Beside(const std::string& Folder) { return Folder + fresh; }

static std::string free_name(const std::string& wanted) {
    std::string name = wanted;
    for (int i = 2; file_exists(name) || folder_exists(name); ++i) name = wanted + std::to_string(i);
    return name;
}

// From the moment it is called ready a start finishes the rest.
static bool place(const std::string& folder, bool keep) {
    keep = keep && !file_exists(folder + untouched);
    const std::string before = keep ? free_name(folder + "." + Files::Date_Time()) : folder + old;
    if (folder_exists(folder) && !(folder_remove(folder + old) && file_rename(folder, before))) return false;
    return file_rename(folder + ready, folder);
}

bool World_Folder::Replace(const std::string& Folder, bool Keep) {
    const std::string made = Beside(Folder), whole = Folder + ready;
    for (const std::string& name : folder_list(made))
        if (!file_sync(made + "/" + name)) return false;
    if (!file_sync(made) || !folder_remove(whole) || !file_rename(made, whole) || !place(Folder, Keep)) return false;
    folder_remove(Folder + old);
    return file_sync(Folder.substr(0, Folder.rfind('/')));
}

bool World_Folder::Remove(const std::string& Folder) {
    const std::string gone = Folder + old;
    if (!folder_exists(Folder)) return true;
    return folder_remove(gone) && file_rename(Folder, gone) && folder_remove(gone);
}

void World_Folder::Finish(const std::string& Worlds) {
    for (const std::string& name : folder_list(Worlds))
        if (name.ends_with(ready)) place(Worlds + "/" + name.substr(0, name.rfind(ready)), true);
    for (const std::string& name : folder_list(Worlds))
        if (name.ends_with(fresh) || name.ends_with(old)) folder_remove(Worlds + "/" + name);
}

void World_Folder::Put_Aside(const std::string& File) { file_rename(File, free_name(File + ".bad")); }

void World_Folder::Mark_Untouched(const std::string& Folder) { file_write(Folder + untouched, "", false); }
void World_Folder::Touch(const std::string& Folder) { file_remove(Folder + untouched); }
