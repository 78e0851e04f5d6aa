#include "content/pictures/pictures.h"

void letter_colors();
void font();
void title_letters();
void title_loading();
void title_cover();
void title_sky();
void title_text();
void ui_panels();
void ui_menu();
void ui_icons();
void ui_options();
void ui_gameplay();
void ui_slots();
void ui_dressing();
void ui_hands();
void ui_worlds();
void ui_candy();
void ui_candy_truck();
void ui_skies();
void ui_building();

void nature();
void stick_pictures();
void clothes();
void hat_pictures();
void held_pictures();
void skull_pictures();
void hair_pictures();
void face_pictures();
void theme_pictures();
void toy_pictures();
void player_arrow();
void bird_pictures();
void bat_pictures();
void herd_pictures();
void insect_pictures();
void effect_pictures();

// Each family stands in a file of its own and registers its grids and recipes.
void pictures() {
    letter_colors();
    font();
    title_letters();
    title_loading();
    title_cover();
    title_sky();
    title_text();
    ui_panels();
    ui_menu();
    ui_icons();
    ui_options();
    ui_gameplay();
    ui_slots();
    ui_dressing();
    ui_hands();
    ui_worlds();
    ui_candy();
    ui_candy_truck();
    ui_skies();
    ui_building();
    nature();
    stick_pictures();
    clothes();
    hat_pictures();
    held_pictures();
    skull_pictures();
    hair_pictures();
    face_pictures();
    theme_pictures();
    toy_pictures();
    player_arrow();
    bird_pictures();
    bat_pictures();
    herd_pictures();
    insect_pictures();
    effect_pictures();
}
