// Writes the tables of everything that is worn or held. Each type has a file of its own.
#include "engine/frame.h"

const Game game{.title = "Dressing"};  // the engine reads tables, and asks for a game

void color_tables();
// Faces and heads
void face_part_tables();
void face_table();
void head_table();
// Hats
void hat_table();
// Bodies and shoes
void body_table();
void foot_table();
// Held items
void handheld_table();
void handheld_place_tables();

int main() {
    color_tables();
    // Faces and heads
    face_part_tables();
    face_table();
    head_table();
    // Hats
    hat_table();
    // Bodies and shoes
    body_table();
    foot_table();
    // Held items
    handheld_table();
    handheld_place_tables();
}
