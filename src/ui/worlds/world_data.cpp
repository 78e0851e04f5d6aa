/*
 * Saves, loads and deletes worlds in slots, with a picture and the size of the selected one. The
 * shared Slot_Page calls Build, Show and Act, and Self::slot.id_Select carries the slot from one
 * state to the next. A save passes through the snapshot state into the progress state and ends in
 * Saved. A load leaves the present world, closes the curtain and ends in Loaded. In both progress
 * states Data__Copy::_Update is the update.
 */
#include "ui/worlds/world_data.h"

#include "audio/sound_manager.h"
#include "core/base_language.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "engine/branch.h"
#include "engine/camera.h"
#include "engine/file.h"
#include "engine/passing_picture.h"
#include "progress/tutorial.h"
#include "ui/kit/button.h"
#include "ui/kit/look.h"
#include "ui/kit/message.h"
#include "ui/kit/picture_view.h"
#include "ui/kit/side.h"
#include "ui/kit/slot_page.h"
#include "ui/kit/wording.h"
#include "ui/loading/loading.h"
#include "ui/rooms/copy.h"
#include "ui/worlds/world_menu.h"
#include "world/files/copy.h"
#include "world/files/manager.h"

namespace {

using Self = UI__Menu__World__Data;
using enum Slot_Page::Mode;
constexpr auto& state = _State.option.world;
constexpr auto& text = text_Row.menu._world.worlds;
constexpr auto& lesson = tutorial_Id.save;

// One name serves for whichever slot is selected: the picture behind it is replaced, and the
// sprite finds it by this name.
constexpr const char* shown_As = "World_Snapshot";
constexpr int width = 68, height = 38;

// What the selected slot holds.
struct View {
    Obj obj, content, zoom;
    Picture_Id picture = 0;
    // If another View is live by now, the shared name may already hold its picture, so it is
    // cleared only when none is.
    ~View() {
        if (!live<View>) picture_replace(shown_As, {});
    }
};

// The board stays, while everything about a slot hangs from content, which Show can empty on its
// own.
void Build(Obj Page, Slot_Page::Mode) {
    auto& view = page<View>(Page, {.x = sided(-56), .y = 2.5f});
    sprite(view.obj, look::sized("UI_Board", width + 6, height + 8), {.y = -1, .depth = 3});
    sprite(view.obj, "UI_White", {.width = width, .height = height, .depth = 4, .color = _Palette._brown.a._1});
    view.content = object(view.obj);
}

// It returns false before anything is built if the file cannot be read or holds no picture, so the
// caller can put words in the same place.
bool Snapshot__Show(View& view, int Id) {
    auto read = png_read(Data__Snapshot::Path(Id));
    if (!read || !*read) return false;
    // The measures are taken first, because the picture is moved away in the next step.
    const Vec2 size = UI__Texture::Fit({1.f * read->width, 1.f * read->height}, {width, height});
    view.picture = picture_replace(shown_As, std::move(*read));
    view.zoom = object(view.content);
    collider(view.zoom, {width, height});
    sprite(view.zoom, shown_As, {.width = static_cast<int>(size.x), .height = static_cast<int>(size.y), .depth = 5});
    sprite(view.zoom, "UI_Menu_Data_Zoom", {.x = sided(width / 2 - 5), .y = 3 - height / 2, .depth = 6});
    return true;
}

// Slot 0 asks for a selection, and a slot without a folder says that it is empty. A world without
// a picture still gets its size below the words.
void Show(int Id) {
    Self::slot.id_Select = Id;
    auto& view = *live<View>;
    prune(view.content);
    const auto say = [&](int Text) { menu_words(view.content, wording(Text), {}, width - 6); };
    if (!Self::Slot__Exist__Check(Id)) return say(Id > 0 ? text.snapshot.no_Data : text.snapshot.select_Data);
    if (!Snapshot__Show(view, Id)) say(text.snapshot.no_Snapshot);
    if (const auto size = Data__Manager::World_Size__Find(Id))
        label(
            view.content,
            Strings::String_Combine_Layout_Direction(std::to_string(size->width), " * ", std::to_string(size->height)),
            {.y = -32, .depth = 5, .color = look::ink});
}

// A failure ends the lesson too, so it does not go on waiting for a success.
void Failed() {
    Slot_Page::Failed(text.failure);
    Tutorial::Save__End();
}

void Saved(bool done) {
    if (!done) return Failed();
    Slot_Page::Done();
    Tutorial::Save__End();
    Room_Copy::Saved();
}

// By now Leave has stopped the music and the curtain is closed, so a failure must go through Stay
// to return to the old world.
void Loaded(bool done) {
    if (done) return UI__Loading::traverse();
    Failed();
    UI__Menu__World::Stay();
}

// Declared early because it and Act call each other.
void Load__Anew(int Id);

void Act(Slot_Page::Mode mode, int Id) {
    constexpr auto& shared = text_Row.menu.common.data;
    switch (mode) {
        case save:
            UI__Message::Progress(wording(shared.save.progress), false);
            // Nothing is saved yet. The update of the snapshot state starts the work.
            return Main.State__Set(state.snapshot_Progress);
        case load:
            // If Ask takes over, the load begins again later through Load__Anew, with the slot
            // kept in the lambda.
            if (Room_Copy::Ask([Id] { Load__Anew(Id); })) return;
            // Leave takes a plain function pointer, which a lambda with captures cannot become.
            // The slot therefore travels in Self::slot.id_Select.
            return UI__Menu__World::Leave([] { UI__Loading::In([] { Self::Load(Self::slot.id_Select); }); });
        default:
            mag->sound->Tap();
            if (Data__Copy::Delete(Id)) Slot_Page::Done();
            else Failed();
    }
}

void Zoom(const View& view) { UI__Texture::_Start(view.picture, UI__Texture::snapshot); }

// The lesson ends as if the world had been saved.
bool Try_Refuse() {
    // When the lesson does not allow the tap, false is returned and the lesson goes on.
    if (!Tutorial::Try_Pass(lesson.tap_Yes.stay)) return false;
    Tutorial::Save__End();
    return true;
}

// States and questions are listed in the same order: save, load, delete.
const Slot_Page worlds{{
    .states = {{state.save.main, state.save.confirm},
               {state.load.main, state.load.confirm},
               {state.delete_.main, state.delete_.confirm}},
    .buy = state.slot.buy,
    .not_Enough = state.slot.candy_Not_Enough,
    .text = {.replace = text.save.title,
             .questions = {text.save.content, text.load, text.delete_},
             .buy = text.buy_Slot},
    .owned = &Global._data.slot_Number,
    .pages = &Global._data.page,
    .columns = 5,
    .x = 34.5f,
    .filled = Self::Slot__Exist__Check,
    .build = Build,
    .show = Show,
    .act = Act,
    .parent = UI__Menu__World::_Start,
    .outside_Offer = stays,
    .taps = {{&View::zoom, Zoom, no_tutorial}},
    .gates = {.slot = [](int Slot) { return Tutorial::Try_Pass(lesson.select_Slot.stay, Slot); },
              .ok = Try_Pass_Tutorial<lesson.tap_Ok.stay>,
              .back = Try_Pass_Tutorial<lesson.back_Game.stay_1>,
              .yes = Try_Pass_Tutorial<lesson.tap_Yes.stay>,
              .no = Try_Refuse},
}};

// From another page.
void Load__Anew(int Id) {
    // The page is opened again first, since another may have taken its place. The slot must be set
    // before Act, whose load reads it from there.
    worlds.Open(load);
    Self::slot.id_Select = Id;
    Act(load, Id);
}

}  // namespace

// The number is cast unchecked, so it must be a value of Slot_Page::Mode.
void Self::_Start(int Mode) { worlds.Open(static_cast<Slot_Page::Mode>(Mode)); }

// Zero stands for no slot, and the test stops there without looking for a folder.
bool Self::Slot__Exist__Check(int N) { return N > 0 && folder_exists(Data__Manager::Directory__New(N)); }

void Self::Load(int Slot) {
    UI__Loading::Text(wording(text_Row.menu.common.data.load.progress), UI__Message::setting);
    Main.State__Set(state.load.progress);
    Data__Copy::Load(Slot, Loaded);
}

// The dialog is seen first, because the picture takes a moment.
const Listed_Screen world_Snapshot{{.state = state.snapshot_Progress,
                                    .update =
                                        [] {
                                            // The state changes first, so this update starts the
                                            // save once and the next state carries it on.
                                            Main.State__Set(state.save.progress);
                                            Data__Copy::Save(Self::slot.id_Select, Saved);
                                        },
                                    .outside = stays}};
const Listed_Screen world_Save{{.state = state.save.progress, .update = Data__Copy::_Update, .outside = stays}};
const Listed_Screen world_Load{{.state = state.load.progress, .update = Data__Copy::_Update, .outside = stays}};
