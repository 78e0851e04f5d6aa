// Outfits that are put away in numbered slots, a file each.
#include "core/base_files.h"
#include "core/path.h"
#include "core/state_ids.h"
#include "progress/unlock.h"
#include "ui/dressing/preview.h"
#include "ui/dressing/wardrobe.h"
#include "ui/kit/menu.h"
#include "ui/kit/slot_page.h"
#include "ui/kit/wording.h"
#include "world/files/manager.h"

namespace {

using enum Slot_Page::Mode;
constexpr auto& state = _State.menu.dressing.manage.data;
constexpr auto& text = text_Row.dressing.manage.data;
// The wardrobe's own outfit and not a copy: saving writes it and loading replaces it, but the
// player isn't touched until the wardrobe's Apply.
Outfit& edited = UI__Menu__Dressing__Main::_dressing_Id.standard;

struct View {
    Obj obj;
    // When deleting, only the saved one is built, as there is nothing to compare it with.
    Outfit_Preview current, saved;
};

// Ids of real slots start at 1; anything lower means that none is selected.
bool Filled(int Id) { return Id > 0 && file_exists(Data__Dressing::File__Path(Id)); }

// A file can name anything; what is neither owned nor already worn gives way to the standard item.
Outfit Read(int Id) {
    Outfit kept;
    _Dressing::String_To_Id(kept, Files::File_Read_Text(Data__Dressing::File__Path(Id)));
    // Each type is judged by itself. If a file names a hat that isn't owned and a body that is,
    // the hat becomes the default and the body stays. An unowned item passes if the edited outfit
    // has it already, as a held thing may.
    for (int type = 0; type < _Dressing::_type.number; ++type)
        if (kept[type] != edited[type] && !_Unlock::Term__Owned({type, kept[type]}))
            kept[type] = _Dressing::Defaults()[type];
    return kept;
}

bool Write(int Id) {
    // The folder must exist before the file can be written; if it can't be made, nothing is
    // written and the save counts as failed.
    return folder_make(_Path.local.dressing) &&
           Files::File_Write_Text(Data__Dressing::File__Path(Id), _Dressing::Id_To_String(edited));
}

void Build(Obj Page, Slot_Page::Mode mode) {
    auto& view = page<View>(Page);
    // Alone, the stage stands at -52. Otherwise it moves to -31 and leaves -73 to the current
    // outfit.
    view.saved = Outfit_Preview::Build__Small(Page, mode == delete_ ? -52 : -31, text_Row.dressing.image.data);
    if (mode == delete_) return;
    view.current = Outfit_Preview::Build__Small(Page, -73, text_Row.dressing.image.current);
    view.current.Show(edited);
}

void Show(int Id) {
    Outfit_Preview& saved = live<View>->saved;
    if (Filled(Id)) saved.Show(Read(Id));
    else saved.Empty(Id > 0 ? text.no_Data : text.select_Data);
}

void Act(Slot_Page::Mode mode, int Id) {
    // Saving comes first, so that the check below finds the new file. A failed write has its own
    // message.
    if (mode == save && !Write(Id)) return Slot_Page::Failed(text_Row.trade.not_Saved);
    // Deleting succeeds if the file could be removed. For the other modes the file must be there,
    // so a load of an empty slot ends here and leaves the edited outfit alone.
    const bool failed = mode == delete_ ? !file_remove(Data__Dressing::File__Path(Id)) : !Filled(Id);
    if (failed) return Slot_Page::Failed(text_Row.menu._world.worlds.failure);
    if (mode == load) {
        // Read compares with edited as it was before the load, and only then is it replaced.
        edited = Read(Id);
        live<View>->current.Show(edited);
    }
    Slot_Page::Done();
}

// The page for all three modes; it calls the functions above for whatever concerns the files and
// the stages.
const Slot_Page outfits{{
    .states = {{state.save.main, state.save.confirm},
               {state.load.main, state.load.confirm},
               {state.delete_.main, state.delete_.confirm}},
    .buy = state.slot.buy,
    .not_Enough = state.slot.candy_Not_Enough,
    .text = {.replace = text.save.title,
             .questions = {text.save.content, text.load, text.delete_},
             .buy = text.buy_Slot},
    .owned = &Global.dressing.data.slot_Number,
    .pages = &Global.dressing.data.page,
    .columns = 4,
    .x = 41.5f,
    .filled = Filled,
    .build = Build,
    .show = Show,
    .act = Act,
    .parent = UI__Menu__Dressing::Manage__Start,
    .outside_Offer = closes,
    .update =
        [] {
            Outfit_Preview::_Update({&live<View>->current, &live<View>->saved});
        },
}};

}  // namespace

// Mode is the index of the tapped button in Manage__Start.
void UI__Menu__Dressing::Data__Start(int Mode) { outfits.Open(static_cast<Slot_Page::Mode>(Mode)); }
