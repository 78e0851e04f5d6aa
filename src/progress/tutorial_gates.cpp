#include "core/manager.h"
#include "progress/tutorial.h"
#include "progress/tutorial_ids.h"

static constexpr auto& step = tutorial_Id;

static Tutorial* running() { return mag->_tutorial ? mag->_tutorial.component : nullptr; }

// A touch passes without a tutorial, or in the one step that waits for it, which is then done.
static bool gate(int wanted) {
    const Tutorial* tutorial = running();
    if (!tutorial) return true;
    if (tutorial->state != wanted) return false;
    Tutorial::Did(wanted);
    return true;
}

// The same, and free from that step on.
static bool gate_from(int wanted) {
    const Tutorial* tutorial = running();
    return (tutorial && tutorial->state > wanted) || gate(wanted);
}

bool no_tutorial() { return !running(); }

bool Manager::Term__Tutorial__Lock__Input__Button__Menu() { return gate(step.save.menu.stay); }
bool Manager::Term__Tutorial__Lock__Input__Toolbar__Dressing() { return gate(step.dressing.menu.stay); }
bool Manager::Term__Tutorial__Lock__Input__Toolbar__Slot(int Slot) {
    return !running() || (Slot == 0 && gate_from(step.build.menu.stay));
}
bool Manager::Term__Tutorial__Lock__Input__Toolbar__Eraser() { return gate_from(step.build.remove.stay_Eraser); }
bool Manager::Term__Tutorial__Lock__Input__Toolbar__Hide() {
    return !running() || running()->state >= step.dressing.back_Game.stay;
}
bool Manager::Term__Tutorial__Lock__Input__Menu__Tile(int Item) {
    return !running() || (Item == 0 && gate(step.build.select.stay));
}
bool Manager::Term__Tutorial__Lock__Input__Main_Menu__Buttons(int Button) { return running() && Button > 0; }
bool Manager::Term__Tutorial__Lock__Input__Main_Menu__World() { return gate(step.save.tap_World.stay); }
bool Manager::Term__Tutorial__Lock__Input__Main_Menu__Close() { return gate(step.save.back_Game.stay_3); }
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Close() { return gate(step.save.back_Game.stay_2); }
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save() { return gate(step.save.tap_Save.stay); }
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save__Close() { return gate(step.save.back_Game.stay_1); }
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save__Slot(int Slot) {
    return !running() || (Slot == 0 && gate(step.save.select_Slot.stay));
}
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save__Ok() { return gate(step.save.tap_Ok.stay); }
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save__Confirm__Yes() { return gate(step.save.tap_Yes.stay); }

// "No" ends the lesson as if the world had been saved.
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save__Confirm__No() {
    if (!gate(step.save.tap_Yes.stay)) return false;
    Tutorial::Save__End();
    return true;
}

bool Manager::Term__Tutorial__Lock__Input__Menu__Dressing__Close(bool Is_Expanded) {
    if (!Is_Expanded) Tutorial::Wardrobe__Closed();
    return true;
}
