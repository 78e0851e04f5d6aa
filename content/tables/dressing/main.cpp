// Writes the tables of everything that is worn or held. Each type has a file of its own.
#include "engine/frame.h"

const Game game{.title = "Tiles"};  // the engine reads tables, and asks for a game

void color_tables();
// Faces and heads
// Hats
// Bodies and shoes
void foot_table();
// Held items

int main() {
    color_tables();
    // Faces and heads
    // Hats
    // Bodies and shoes
    foot_table();
    // Held items
}
