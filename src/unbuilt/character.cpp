#include "character/character_manager.h"
#include "character/dressing_manager.h"
#include "unbuilt/unbuilt.h"

void Character__Manager::Init() { UNBUILT; }
bool Dressing__Manager::Term__Light__Middle(const Outfit&) { UNBUILT; return false; }
bool Dressing__Manager::Term__Light__Small(const Outfit&) { UNBUILT; return false; }
Outfit _Dressing::Defaults() { UNBUILT; return {}; }
std::string _Dressing::Id_To_String(const Outfit&) { UNBUILT; return {}; }
void _Dressing::String_To_Id(Outfit&, std::string_view) { UNBUILT; }
