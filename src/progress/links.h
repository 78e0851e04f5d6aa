#pragma once
#include <vector>

#include "progress/unlock.h"

// What comes with a ware when it is bought: its other sizes and facings, its tile or its form in the hand. They bring
// nothing in turn. The lines stand in content/tables/links.cpp.
std::vector<Ware> linked_to(Ware);
