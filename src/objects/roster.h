#pragma once
#include <memory>
#include <span>
#include <string_view>

#include "objects/kinds.h"

// Kinds that differ only in their coats.
struct Species {
    using Made = std::unique_ptr<struct Objects__Main>;

    std::string_view name;
    Kind_Run kinds;
    Made (*make)();  // one that knows neither its kind nor its place yet
};

std::span<const Species> all_species();  // in the order of their kinds
const Species& species_of(int Kd);

// Each stands in its species' file.
Species::Made New_Ball(), New_Square(), New_Shot();
Species::Made New_Bicycle(), New_Motorcycle(), New_Car();
Species::Made New_Hen(), New_Chick(), New_Duck(), New_Duckling(), New_Sparrow(), New_Bat();
Species::Made New_Pig(), New_Sheep(), New_Horse(), New_Cow(), New_Deer(), New_Alpaca();
Species::Made New_Rabbit(), New_Fish(), New_Turtle(), New_Crab();
Species::Made New_Ladybug(), New_Spider(), New_Cockroach();
