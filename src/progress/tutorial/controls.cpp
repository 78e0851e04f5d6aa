#include "progress/tutorial/controls.h"

#include "core/global.h"
#include "core/screen.h"
#include "engine/frame.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/hand.h"
#include "world/edit/record.h"
#include "world/files/manager.h"

using Self = Tutorial_Controls;
using Gameplay = UI__Gameplay;
using Bar = UI__Gameplay__Toolbar;

void Self::Clear() {
    Gameplay::_shovel.is_Active = false;
    Gameplay::Toolbar__Status__Save(true);
    Global._data.page.save = 1;
}

// Empty, so that its first slot leads to the catalogue.
void Self::Toolbar() {
    Bar::slot = {};
    Bar::slots = {};
    Data__Manager::Save__Block_Slot(Data__Manager::_key.id.auto_Save);
    Bar::Refresh();
    live<Self>->Appear();
}

void Self::Build_Mode() {
    Gameplay::_shovel.is_Active = true;
    Bar::Refresh();
}

void Self::All() {
    Build_Mode();
    Bar::Select__First();  // or the first stray click would dig
}

void Self::Appear() {
    Settle();
    for (const HUD_Part& part : Gameplay::Opening_Parts()) {
        for (const Sprite one : part.sprites)
            if (!one.obj.shown()) fading.push_back({.sprite = one, .alpha = part.alpha});
        for (const Label one : part.labels)
            if (!one.obj.shown()) fading.push_back({.label = one, .alpha = part.alpha});
    }
    Gameplay::Arrange();
    std::erase_if(fading, [](const Fading& one) { return !one.sprite.obj.shown() && !one.label.obj.shown(); });
    // A button that has nothing to do stays dim.
    for (Fading& one : fading)
        if (one.sprite) one.alpha = std::min(one.alpha, one.sprite.alpha());
    Fade(0);
}

void Self::Fade(float Share) {
    share = Share;
    for (const auto& [sprite, label, alpha] : fading) {
        sprite.alpha(share * alpha);
        label.alpha(share * alpha);
    }
}

void Self::Settle() {
    Fade(1);
    fading.clear();
    Tile__Record::Refresh();
}

void Self::_Update() {
    if (fading.empty()) return;
    Fade(share + frame_time() / Pointing_Hand::time_Fade);
    if (share >= 1) Settle();
}
