// Writes the tables of everything that is worn or held. Each type has a file of its own.
#include "engine/frame.h"

const Game game{.title = "Dressing"};  // the engine reads tables, and asks for a game

void color_tables();
void face_part_tables();
void face_table();
void head_table();
void hat_table();
void body_table();
void foot_table();
void handheld_table();
void handheld_place_tables();

int main() {
    color_tables();
    face_part_tables();
    face_table();
    head_table();
    hat_table();
    body_table();
    foot_table();
    handheld_table();
    handheld_place_tables();
}
