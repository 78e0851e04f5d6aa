#include "world/data_manager.h"
#include "unbuilt/unbuilt.h"

void Data__Manager::Init() { UNBUILT; }
bool Data__Manager::Init__Chart__Set() { UNBUILT; return true; }
bool Data__New::Run() { UNBUILT; return true; }
bool Data__Load::_Update() { UNBUILT; return true; }
void Data__Write::_Update() { UNBUILT; }
void Data__Write::Flush() { UNBUILT; }
