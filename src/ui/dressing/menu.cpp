// The wardrobe's menu and that of the saved outfits: the figure, and three buttons beside it.
#include "ui/kit/menu.h"

#include "core/state_ids.h"
#include "ui/dressing/preview.h"
#include "ui/dressing/wardrobe.h"
#include "ui/kit/button.h"
#include "ui/kit/wording.h"

namespace {

using Self = UI__Menu__Dressing;
using Wardrobe = UI__Menu__Dressing__Main;
constexpr auto& state = _State.menu.dressing;

// What a page of either menu keeps while it is live: the figure for Update, and the buttons for
// the taps.
struct View {
    Obj obj;
    Outfit_Preview preview;
    std::vector<Menu_Button> buttons;
};

struct Entry {
    const char* icon;
    int text;
};

// Builds both menus. The place of an entry in the list becomes the index that its button passes on
// when tapped, so the order of the entries carries meaning.
void Open(int S, int Title, std::initializer_list<Entry> Entries) {
    auto& view = page<View>(UI__Menu::Open(S, {.title = wording(Title), .back = true}), {.y = -8});
    view.preview = Outfit_Preview::Build(view.obj, {-57.5f, 0}, {60, 68});
    // Shows the outfit being edited, which the player wears only after the wardrobe's Apply.
    view.preview.Show(Wardrobe::_dressing_Id.standard);
    // Buttons run down from 24 in steps of 24, so three of them stand at 24, 0 and -24.
    for (float y = 24; const auto [icon, text] : Entries) {
        view.buttons.push_back(Menu_Button::Build(view.obj, {.at = {34, y}, .width = 104, .icon = icon, .text = text}));
        y -= 24;
    }
}

void Update() { Outfit_Preview::_Update({&live<View>->preview}); }

void Input__Button(int I) {
    // Must keep the order of the entries in Menu__Start: button 0 opens the fitting room, 1 the
    // saved outfits, 2 the page of chance.
    constexpr void (*pages[])() = {Wardrobe::Fitting_Room, Self::Manage__Start, Self::Random__Start};
    pages[I]();
}

}  // namespace

void Self::Menu__Start() {
    constexpr auto& text = text_Row.dressing._menu;
    Open(state.menu, text.title,
         {{"UI_Menu_Icon_Fitting_Room", text.fitting_Room},
          {"UI_Menu_Icon_Folder", text.manage},
          {"UI_Menu_Icon_Dice", text.random}});
}

void Self::Manage__Start() {
    constexpr auto& text = text_Row.menu.common.data;
    // The index of the button goes to Data__Start, which casts it to a Slot_Page::Mode. Save, load
    // and delete must therefore stand in the order of that enumeration.
    Open(state.manage.main, text_Row.dressing.manage.title,
         {{"UI_Menu_Icon_Data_Down", text.save.content},
          {"UI_Menu_Icon_Data_Up", text.load.content},
          {"UI_Menu_Icon_Trash_Can", text.delete_.content}});
}

// Going back leads to the wardrobe through Return, which also ends any fitting.
const Listed_Screen dressing_Menu = menu_screen({.state = state.menu,
                                                 .update = Update,
                                                 .taps = {{&View::buttons, Input__Button}},
                                                 .outside = closes,
                                                 .back = Wardrobe::Return});

// Here the way back is one step only, to the menu with the three buttons.
const Listed_Screen outfit_Menu = menu_screen({.state = state.manage.main,
                                               .update = Update,
                                               .taps = {{&View::buttons, Self::Data__Start}},
                                               .outside = closes,
                                               .back = Self::Menu__Start});
