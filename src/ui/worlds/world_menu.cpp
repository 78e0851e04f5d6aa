/*
 * Lists the ways to a new world and to the save, load and delete pages, and holds the two steps
 * around a change of world. Each row passes a check of the tutorial before it opens its page.
 * Leave quiets the present world and then goes on with the given function; Stay is its counterpart
 * when no other world could be had.
 */
#include "ui/worlds/world_menu.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "net/multiplayer.h"
#include "progress/tutorial.h"
#include "render/sky/background_manager.h"
#include "ui/hud/video.h"
#include "ui/kit/list_page.h"
#include "ui/kit/note.h"
#include "ui/kit/slot_page.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"
#include "ui/options/options.h"
#include "ui/worlds/world_data.h"

namespace {

// A guest may not take a copy of somebody else's world.
bool Term__Save() { return !mag->multi->Term__Visitor() || mag->multi->Term__Creator__Self(); }

void To__New() {
    if (no_tutorial()) UI__Menu__World::New__Start();
}

// The lesson is asked before the right to save. The row is merely dimmed for a guest, so a tap
// still arrives and is answered with a note.
void To__Save() {
    if (!Tutorial::Try_Pass(tutorial_Id.save.tap_Save.stay)) return;
    if (Term__Save()) UI__Menu__World__Data::_Start(Slot_Page::save);
    else UI__Note::_Start(wording(text_Row.menu._world.visiting));
}

// The mode is a template argument because a row takes a function without parameters.
template <Slot_Page::Mode mode>
void To__Data() {
    if (no_tutorial()) UI__Menu__World__Data::_Start(mode);
}

std::vector<Row> Rows() {
    constexpr auto& text = text_Row.menu.common.data;
    return {
        {.icon = "UI_Menu_Icon_World", .text = wording(text_Row.menu._world._new), .tap = To__New},
        {.icon = "UI_Menu_Icon_Data_Down", .text = wording(text.save.content), .tap = To__Save, .dim = !Term__Save()},
        {.icon = "UI_Menu_Icon_Data_Up", .text = wording(text.load.content), .tap = To__Data<Slot_Page::load>},
        {.icon = "UI_Menu_Icon_Trash_Can", .text = wording(text.delete_.content), .tap = To__Data<Slot_Page::delete_>},
    };
}

const List_Page worlds{{.state = _State.option.world.main,
                        .title = text_Row.menu._world.title,
                        .rows = Rows,
                        .shape = List_Page::four,
                        .parent = UI__Menu__Option::Back,
                        .leave = Try_Pass_Tutorial<tutorial_Id.save.back_Game.stay_2>,
                        .free = no_tutorial}};

}  // namespace

void UI__Menu__World::_Start() { worlds.Open(); }

// Alone, Then runs at once. In a room it is handed to the multiplayer's own Leave.
void UI__Menu__World::Leave(void (*Then)()) {
    UI__Gameplay__Video::Check__Record__Close();
    mag->bg->camera.Check__Camera__Close();
    mag->sound->Tap();
    mag->sound->Bgm__Gameplay__Stop();
    mag->bg->Sound__Disable();
    if (mag->multi->Term__Status__Single()) Then();
    else mag->multi->Leave(Then);
}

// is_Select is cleared, so a size chosen for the failed world does not remain marked as selected.
// The sound starts again before the curtain opens.
void UI__Menu__World::Stay() {
    Global.world.size.is_Select = false;
    mag->sound->Bgm__Gameplay__Start();
    mag->sound->Background__Refresh();
    UI__Loading::Style(UI__Loading::wood);
    UI__Loading::Out();
}
