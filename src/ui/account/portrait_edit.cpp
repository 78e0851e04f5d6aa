// The player puts a portrait together from the wardrobe's heads, and a colour behind it.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/branch.h"
#include "progress/task.h"
#include "progress/unlock.h"
#include "ui/account/my_account.h"
#include "ui/account/pages.h"
#include "ui/account/portrait.h"
#include "ui/account/wait.h"
#include "ui/candy/get_candy.h"
#include "ui/dressing/icon.h"
#include "ui/dressing/shelf.h"
#include "ui/dressing/tabs.h"
#include "ui/kit/button.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/tab_row.h"
#include "ui/kit/wording.h"

namespace {

using _Portrait::_type;

constexpr auto& state = _State.network.account.my_Account.detail.edit_Portrait;
// `none` marks a gap in the tabs. `background` is kept apart from the dressing types: code that
// asks for one rules it out first.
constexpr int background = _type._color.background, none = -1;

// The shapes stand in the middle of the first page, the colours fill the second.
// clang-format off
constexpr int tabs[] = {
    none, none, _type.face, _type.head, _type.hat, none, none,
    _type._color.head, _type._color.hair, _type._color.eyeball, _type._color.eyelid, _type._color.nose,
    _type._color.mouth, background,
};
// clang-format on

// The page opens on the tabs on which it was left.
struct {
    int page = 0;
    int selects[2] = {4, Dressing_Tab::per_Page};  // hats, and the head's colour
    Paged_Grid::Bookmark items;
} bookmark;

// All that was chosen so far. It stays a draft until Portrait__Change writes it to the account.
_Portrait::Ids portrait_Id;
Outfit sitter;  // the same, for the icons

struct Portrait_Studio {
    Obj obj;
    Ref<Portrait_View> portrait;
    Menu_Button ok;
};

// The open page picks one of the two remembered tabs. At first page 0 gives selects[0] = 4, and
// tabs[4] is the hat.
int type() { return tabs[bookmark.selects[bookmark.page]]; }
int dressing_type() { return _Portrait::Type__To__Dressing(type()); }

// Needs the studio to be open. `sitter` is changed in place, because the shelf holds its address.
void Preview() {
    sitter = outfit_of(portrait_Id);
    live<Portrait_Studio>->portrait->Portrait__Refresh(portrait_Id);
}

// Changes the draft alone. The grid is refreshed after Preview, so that its cursor and the icons
// follow the new portrait.
void Put_On(int I) {
    portrait_Id[type()] = I;
    Preview();
    live<Paged_Grid>->Refresh();
}

void Reopen();

// The shelf gets `dressing_type` as a function, not its value, so one shelf serves whichever tab
// is selected.
const Dressing_Shelf shelf{state.edit, state.buy, state.candy_Not_Enough, dressing_type, &sitter, Put_On,
                           Reopen,     stays};

// Colours of the background skip the question of ownership. A head's piece that is not owned leads
// to the purchase instead, and touching what is already worn makes only the sound.
void Item__Choose(int I) {
    mag->sound->Tap();
    if (type() != background && !_Unlock::Term__Owned({dressing_type(), I})) shelf.Buy__Confirm(I);
    else if (I != portrait_Id[type()]) Put_On(I);
}

Paged_Grid::Source Backgrounds() {
    using _Portrait::_color_Backgrounds;
    return {.group = [](int I) { return Dressing_Shelf::Group_Of(I, _color_Backgrounds[I].expand); },
            .draw =
                [](UI__Item_Slot& slot, int I) {
                    Dressing_Icon::Portrait__Color__Background(slot.content, _color_Backgrounds[I].color,
                                                               Dressing_Icon::Style{}.depth);
                }};
}

// The bookmark has to change first, since type() reads it for all that follows. With seven tabs to
// a page, Tab 13 gives page 13 / 7 = 1 and selects[1] = 13, so type() is the background and the
// grid takes the colours.
void Tab__Choose(int Tab) {
    bookmark.page = Tab / Dressing_Tab::per_Page;
    bookmark.selects[bookmark.page] = Tab;
    live<Tab_Row>->Select(Tab);

    Paged_Grid::Source source = type() == background ? Backgrounds() : shelf.Source();
    source.choose = Item__Choose;
    source.cursor = [] { return portrait_Id[type()]; };
    // Keeps the place in the grid up to date, so that Reopen can go back to it.
    source.shown = [] { bookmark.items = live<Paged_Grid>->Shown(); };
    live<Paged_Grid>.obj.destroy();
    Paged_Grid::Build(live<Portrait_Studio>.obj, 5, 25.5f, std::move(source))
        .Show(type() == background ? _Portrait::slot_Type.id : _Dressing::slot_Types[dressing_type()][0].id,
              portrait_Id[type()]);
}

// The slot is emptied before it is drawn, or the new sign would lie over what it held. The
// background has no sign among the dressing tabs and gets an icon with a palette.
void Tab__Draw(UI__Item_Slot& slot, int Tab) {
    const int depth = _Sprite.depth.menu.tile.start;
    prune(slot.content);
    if (tabs[Tab] != background)
        return Dressing_Tab::Sign(slot.content, _Portrait::Type__To__Dressing(tabs[Tab]), 0, depth);
    sprite(slot.content, "UI_Menu_Icon_Portrait_Background", {.depth = depth + 1});
    Dressing_Tab::Palette(slot.content, depth);
}

// The order matters: Preview needs the live studio with its portrait, and Tab__Choose needs the
// tab row. The draft is not loaded here, so Reopen can share this.
void Open() {
    auto& view = page<Portrait_Studio>(UI__Menu::Open(state.edit, {.candy = true}));
    view.portrait = Portrait_View::Build(view.obj, {.x = sided(-62), .scale = {3, 3}}, 4);
    view.ok = Menu_Button::Build(
        view.obj, {.at = {-62, -39.5f}, .width = 57, .height = 15, .text = text_Row.menu.common.bottom_Button.ok});
    Preview();
    // Pages are counted from 1 here but from 0 in the bookmark: turning to page 2 chooses
    // selects[1], the tab last used there.
    Tab_Row::Build(view.obj, {.count = std::size(tabs),
                              .draw = Tab__Draw,
                              .choose = Tab__Choose,
                              .turned = [](int Page) { Tab__Choose(bookmark.selects[Page - 1]); },
                              .gap = [](int Tab) { return tabs[Tab] == none; }});
    Tab__Choose(bookmark.selects[bookmark.page]);
}

// As it was left for the page that gives candy, with all that was chosen so far.
void Reopen() {
    // Copied before Open, because the new grid writes its own place into the bookmark through
    // `shown`.
    const auto left = bookmark.items;
    Open();
    live<Paged_Grid>->Return(left);
}

// Memory and the save are brought up to date before the database call, which is handed no portrait
// of its own.
void Portrait__Change() {
    _Portrait::id = portrait_Id;
    UI__Note::Check__Saved(Global::Save(Global.account.portrait, _Portrait::Id_To_String(portrait_Id)));
    _Cloudnest::Database__User__Portrait__Set();
    mag->account->Security__Common(Network__Account__Manager::portrait);
    _Task::Completed__Check(_Task._id.portrait);
}

// An unchanged portrait goes straight back to the details and is not held up by the limit on
// frequent changes. If the change is refused, the page stays open with the draft as it is.
void Input__Button__Ok() {
    if (portrait_Id != _Portrait::String_To_Id(Global.account.portrait)) {
        constexpr int why = text_Row.network.account.user_Detail.frequently;
        if (Account_Wait::Try_Refuse(Network__Account__Manager::portrait, why)) return;
        Portrait__Change();
    }
    Network__Account__My_Account::Detail();
}

// An open group takes the first touch. With none open, closing does the same as the button and so
// saves the draft.
void Input__Close() {
    if (!live<Paged_Grid>->Group__Close()) Input__Button__Ok();
}

}  // namespace

// Starts from the saved portrait and drops any earlier draft, where Reopen keeps it.
void Network__Account__My_Account__Portrait_Edit::_Start() {
    portrait_Id = _Portrait::String_To_Id(Global.account.portrait);
    Open();
}

// Going back also runs the button's code, so leaving that way saves too.
const Listed_Screen portrait_Edit = menu_screen({
    .state = state.edit,
    .taps = Tab_Row::Taps(Paged_Grid::Taps({candy_tap(Reopen),
                                            {&Portrait_Studio::ok, Input__Button__Ok},
                                            {&UI__Menu__Common__Object::close__Root, Input__Close}})),
    .outside = stays,
    .back = Input__Button__Ok,
});
