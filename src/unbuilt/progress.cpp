#include "progress/tutorial.h"
#include "progress/unlock.h"
#include "unbuilt/unbuilt.h"

void Init__Unlock::Init() { UNBUILT; }
void _Unlock::Check__Update() { UNBUILT; }
void Tutorial::Init() { UNBUILT; }
void Tutorial::_Start() { UNBUILT; }
void Tutorial::_Update() { UNBUILT; }
