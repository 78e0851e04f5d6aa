#include "core/manager.h"
#include "progress/tutorial.h"
#include "progress/tutorial_ids.h"

using Told = void (Tutorial::*)();
static constexpr auto& step = tutorial_Id;

static Tutorial* running() { return mag->_tutorial ? mag->_tutorial.component : nullptr; }

// Passes without a tutorial, or in the one step that waits for this, which is told so.
static bool gate(int wanted, Told told) {
    Tutorial* tutorial = running();
    if (!tutorial) return true;
    if (tutorial->state != wanted) return false;
    (tutorial->*told)();
    return true;
}

// The same, and free from that step on.
static bool gate_from(int wanted, Told told) {
    const Tutorial* tutorial = running();
    return (tutorial && tutorial->state > wanted) || gate(wanted, told);
}

#define GATE(name, ...) bool Manager::Term__Tutorial__Lock__Input__##name { return __VA_ARGS__; }

GATE(Button__Menu(), gate(step.save.menu.stay, &Tutorial::Input__Save__Menu))
GATE(Toolbar__Dressing(), gate(step.dressing.menu.stay, &Tutorial::Input__Dressing__Menu))
GATE(Toolbar__Slot(int Slot), !running() || (Slot == 0 && gate_from(step.build.menu.stay, &Tutorial::Input__Build__Menu)))
GATE(Toolbar__Eraser(), gate_from(step.build.remove.stay_Eraser, &Tutorial::Input__Build__Remove__Eraser))
GATE(Toolbar__Hide(), !running() || running()->state >= step.dressing.back_Game.stay)
GATE(Menu__Tile(int Item), !running() || (Item == 0 && gate(step.build.select.stay, &Tutorial::Input__Build__Select)))
GATE(Main_Menu__Buttons(int Button), running() && Button > 0)
GATE(Main_Menu__World(), gate(step.save.tap_World.stay, &Tutorial::Input__Save__Tap_World))
GATE(Main_Menu__Close(), gate(step.save.back_Game.stay_3, &Tutorial::Input__Save__Back_Game))
GATE(Menu__World__Close(), gate(step.save.back_Game.stay_2, &Tutorial::Input__Save__Back_Game))
GATE(Menu__World__Save(), gate(step.save.tap_Save.stay, &Tutorial::Input__Save__Tap_Save))
GATE(Menu__World__Save__Close(), gate(step.save.back_Game.stay_1, &Tutorial::Input__Save__Back_Game))
GATE(Menu__World__Save__Slot(int Slot), !running() || (Slot == 0 && gate(step.save.select_Slot.stay, &Tutorial::Input__Save__Select_Slot)))
GATE(Menu__World__Save__Ok(), gate(step.save.tap_Ok.stay, &Tutorial::Input__Save__Tap_Ok))
GATE(Menu__World__Save__Confirm__Yes(), gate(step.save.tap_Yes.stay, &Tutorial::Input__Save__Tap_Yes))

// No ends the lesson as if the world had been saved.
bool Manager::Term__Tutorial__Lock__Input__Menu__World__Save__Confirm__No() {
    if (!gate(step.save.tap_Yes.stay, &Tutorial::Input__Save__Tap_Yes)) return false;
    if (Tutorial* tutorial = running()) tutorial->Save__Success();
    return true;
}

bool Manager::Term__Tutorial__Lock__Input__Menu__Dressing__Close(bool Is_Expanded) {
    if (Tutorial* tutorial = running(); tutorial && !Is_Expanded) tutorial->Input__Dressing__Back_Game();
    return true;
}
