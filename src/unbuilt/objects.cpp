#include "objects/species.h"
#include "objects/thing.h"
#include "unbuilt/unbuilt.h"
// clang-format off

// A bare thing keeps its place in the lists and in the world's files. It is not seen, and nothing meets it.
Species::Made New_Bicycle() { UNBUILT; return std::make_unique<Thing>(); }
Species::Made New_Motorcycle() { UNBUILT; return std::make_unique<Thing>(); }
Species::Made New_Car() { UNBUILT; return std::make_unique<Thing>(); }



Species::Made New_Rabbit() { UNBUILT; return std::make_unique<Thing>(); }
Species::Made New_Fish() { UNBUILT; return std::make_unique<Thing>(); }
Species::Made New_Turtle() { UNBUILT; return std::make_unique<Thing>(); }
Species::Made New_Crab() { UNBUILT; return std::make_unique<Thing>(); }

