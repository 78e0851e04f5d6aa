#include "render/background_manager.h"
#include "render/block_manager.h"
#include "render/camera_manager.h"
#include "render/graphic_manager.h"
#include "unbuilt/unbuilt.h"

void Block__Manager::Init() { UNBUILT; }
void Block__Manager::Scale_Offset__Reset() { UNBUILT; }
Vec2 Graphic__Manager::Display__Bottom_Left() { UNBUILT; return {}; }
void Block__Animation::_Update() { UNBUILT; }
void Block__State::_Update() { UNBUILT; }
void Block__Effect::_Update() { UNBUILT; }
void Block__Cant_Add::_Update() { UNBUILT; }
void Graphic__Manager::Init() { UNBUILT; }
void Graphic__Manager::Refresh__Update() { UNBUILT; }
void Graphic__Manager::Refresh__Now() { UNBUILT; }
void Graphic__Disable::_Update() { UNBUILT; }
void Camera__Manager::Init__1() { UNBUILT; }
void Camera__Manager::Init__2() { UNBUILT; }
void Camera__Manager::_Update() { UNBUILT; }
bool Camera__Manager::Term__Zoom__Max() { UNBUILT; return false; }
bool Camera__Manager::Term__Zoom__In() { UNBUILT; return false; }
void Camera__Manager::Size__Refresh(float) { UNBUILT; }
void Camera__View_Mask::_Update() { UNBUILT; }
void Background__Manager::Init__First() { UNBUILT; }
void Background__Manager::Init__Second() { UNBUILT; }
void Background__Manager::Background__Update() { UNBUILT; }
