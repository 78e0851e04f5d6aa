#include "ui/ads.h"
#include "ui/chat.h"
#include "ui/gameplay.h"
#include "ui/gameplay_parts.h"
#include "ui/loading.h"
#include "ui/message.h"
#include "ui/ui_manager.h"
#include "unbuilt/unbuilt.h"

void Ad_Manager::Init() { UNBUILT; }
void Ads::_Update() { UNBUILT; }
void UI__Message::Animation_Update() { UNBUILT; }
void UI__Chat::_Update() { UNBUILT; }
void UI__Voice::_Update() { UNBUILT; }
void UI__Gameplay__Table_Game__Voice::_Update() { UNBUILT; }
void Network__Multiplayer__Chat::Input__Voice__Update() { UNBUILT; }
void UI__Gameplay__Message::_Update() { UNBUILT; }
void UI__Gameplay__Toolbar::Update__End() { UNBUILT; }
void UI__Gameplay__Free_Candy::_Update() { UNBUILT; }
void UI__Gameplay__Explore::_Update() { UNBUILT; }
void UI__Manager::Init__First() { UNBUILT; }
void UI__Manager::Init__Second() { UNBUILT; }
void UI__Manager::_Update() { UNBUILT; }
void UI__Language::Setup_Init() { UNBUILT; }
void UI__Loading::Init() { UNBUILT; }
void UI__Loading::Text(std::string_view, int) { UNBUILT; }
void UI__Loading::Progress__Refresh() { UNBUILT; }
void UI__Loading::Progress__Value(int) { UNBUILT; }
void UI__Loading::Flower__Run__Init() { UNBUILT; }
void UI__Loading::Out() { UNBUILT; }
std::span<const HUD_Part> UI__Gameplay::Opening_Parts() { UNBUILT; return {}; }
bool UI__Gameplay::Term__Playback__Build() { UNBUILT; return false; }
void UI__Gameplay::Init__Third() { UNBUILT; }
void UI__Gameplay::Network__Prompt__Update() { UNBUILT; }
void UI__Gameplay::Network__Joining__Update() { UNBUILT; }
