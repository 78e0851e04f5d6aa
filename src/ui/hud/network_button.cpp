// The globe, the count of what waits behind it, and the notice of somebody who is coming into the room.
#include "core/global.h"
#include "core/manager.h"
#include "core/screen.h"
#include "engine/curve.h"
#include "net/account_manager.h"
#include "net/multiplayer.h"
#include "ui/hud/hud.h"
#include "ui/kit/badge.h"
#include "ui/kit/wording.h"
#include "ui/rooms/menus.h"

namespace {

struct Notices : MyBehaviour {
    Badge badge;
    Label joining;
    float hop_Timer = 0, blink_Timer = 0;
};

constexpr float badge_Y = 6;

}  // namespace

void UI__Gameplay::Network__Build(Obj Bottom_Right) {
    auto& hud = *live<HUD>;
    button_Network_Sprite =
        hud.Button(Bottom_Right, "UI_Gameplay_Network_Single", {.x = -15, .size = {22, 20}, .fades = HUD::always});
    auto& notices = page<Notices>(button_Network_Sprite.obj);
    notices.badge = Badge::Build(notices.obj, {0, badge_Y}, HUD::depth.over);
    hud.Sided(notices.badge.obj, 6);
    notices.joining = HUD::Read_Out(main_Root, Bottom_Right.at().y + 19);  // above the toolbar
    notices.joining.size(6);
    notices.joining.width(90);
    notices.joining.obj.active(false);
}

void UI__Gameplay::Network__Input() {
    if (mag->multi->Term__Status__Single()) UI__Menu__Network::Single__Start();
    else if (mag->multi->Term__Status__Client()) UI__Menu__Network::Client__Start();
    else UI__Menu__Network::Server__Start();
}

void UI__Gameplay::Network__Refresh() {
    auto& room = *mag->multi;
    button_Network_Sprite.name(room.Term__Status__Single()   ? "UI_Gameplay_Network_Single"
                               : room.Term__Status__Client() ? "UI_Gameplay_Network_Client"
                                                             : "UI_Gameplay_Network_Server");
    auto& notices = *live<Notices>;
    notices.badge.Set((Global.account.logined ? mag->account->Prompts() : 0) + (room.Term() ? room.Invites() : 0));
    notices.hop_Timer = notices.blink_Timer = 0;
    notices.joining.alpha(1);
}

// For a host, who should answer the door, it hops twice and rests.
void UI__Gameplay::Network__Prompt__Update() {
    static const Curve hops{{0, 0}, {0.1f, 2}, {0.2f, 0}, {0.3f, 2}, {0.4f, 0}};
    auto& notices = *live<Notices>;
    if (!notices.badge.obj.active() || !mag->multi->Term() || mag->multi->Term__Status__Client()) return;
    notices.PosSetY(notices.badge.obj, badge_Y + hops.at(notices.hop_Timer));
    notices.Term_Timer(notices.hop_Timer, hops.end() + 3, true);
}

void UI__Gameplay::Network__Joining__Enable(std::string_view Id_Name) {
    auto& notices = *live<Notices>;
    const std::string coming = wording(text_Row.network.multiplayer.client.gameplay.joining);
    notices.Language_Set(notices.joining, shown_name(Id_Name) + "\n" + coming, Constants::dynamic);
    notices.joining.obj.active(true);
    notices.joining.alpha(1);
    notices.blink_Timer = 0;
}

void UI__Gameplay::Network__Joining__Disable() { live<Notices>->joining.obj.active(false); }

void UI__Gameplay::Network__Joining__Update() {
    auto& notices = *live<Notices>;
    if (!notices.joining.obj.active()) return;
    notices.Term_Timer(notices.blink_Timer, 0.75f, true);
    notices.joining.alpha(notices.blink_Timer < 0.5f ? 1 : 0);
}
