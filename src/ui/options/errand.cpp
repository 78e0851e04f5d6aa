/*
 * Asks before the player leaves for an address or another scene, then carries it out. Ask copies
 * the errand into a fresh Asked object, from which Yes, Fade and Faded read it, being callbacks
 * without arguments. A scene errand saves, closes what is running, leaves the room if there is
 * one, fades to black and loads.
 */
#include "ui/options/errand.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "player/rides/ride.h"
#include "render/sky/background_manager.h"
#include "ui/hud/video.h"
#include "ui/kit/link.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"
#include "ui/rooms/copy.h"
#include "world/files/write.h"

namespace {

struct Asked {
    Obj obj;
    Errand errand;
};

void Faded() {
    const auto& fade = live<Asked>->errand.fade;
    Global.tutorial.is_Review = fade.tutorial;
    Swim__Keep();
    Global::Application_Load_Level(fade.scene);
}

void Fade() {
    const auto& fade = live<Asked>->errand.fade;
    UI__Message::Info_Content(fade.state, wording(fade.text), false);
    mag->ui->Fade_Set(UI__Manager::to_Black, 2, Faded);
}

void Yes() {
    const Errand& errand = live<Asked>->errand;
    if (!errand.fade.scene) {
        UI__Message::Back();
        return Link::Open(errand.address);
    }
    // A scene errand goes no further unless this check passes; the message is taken back before
    // anything is closed.
    if (!UI__Note::Check__Saved(Data__Write::Flush())) return UI__Message::Back();
    mag->sound->Tap();
    // Room_Copy gets Yes itself as its callback, so the steps above can run again for the same
    // errand.
    if (Room_Copy::Ask(Yes)) return;
    UI__Gameplay__Video::Check__Record__Close();
    mag->bg->camera.Check__Camera__Close();
    mag->sound->Bgm__Gameplay__Stop();
    if (mag->multi->Term__Status__Single()) Fade();
    else mag->multi->Leave(Fade);
}

const Screen question = question_screen(-1, {.yes = Yes, .outside = closes});

}  // namespace

void Errand::Ask() const {
    if (!fade.scene && address.empty()) {
        Link::Open(address);  // which says that there is none
        return mag->sound->Tap();
    }
    live<Asked>.obj.destroy();
    auto& asked = page<Asked>(mag->prefab);
    asked.errand = *this;
    screen_lend(state, question, asked.obj);
    UI__Message::Confirm(state, wording(title), wording(content));
}
