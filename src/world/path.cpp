/*
 * Builds the folder names from the data folder that the platform layer reports, each from its
 * parent's name, so a parent has to be set before its children.
 */
#include "world/path.h"

#include "engine/ability.h"
#include "engine/file.h"

struct _Path _Path;

void Init__Path::Init() {
    auto& local = _Path.local;
    local.root = ability().data;
    local.save = local.root + "/Save";
    local.dressing = local.save + "/Dressing";
    local.melody = local.save + "/Melody";
    local.creation = local.save + "/Creation";
    local._creation.world = local.creation + "/World";
    local._creation._world.auto_Save = local._creation.world + "/Auto_Save";
    local.unlock = local.creation + "/Unlock";
    local.guide = local.creation + "/Guide";
    local.explore = local.creation + "/Explore";
    local.account = local.root + "/Account";
    local.temporary = local.root + "/Temporary";
    local._temporary = {local.temporary + "/Photo", local.temporary + "/World", local.temporary + "/Melody"};
    // Whatever an earlier run left there is deleted, so nothing in it lasts beyond the next start.
    folder_remove(local.temporary);
}
