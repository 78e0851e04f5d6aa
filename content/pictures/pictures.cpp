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
void ui_gameplay();

void nature();
void blocks();
void signs();
void parcels();
void theme_pictures();
void player();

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
    ui_gameplay();
    nature();
    blocks();
    signs();
    parcels();
    theme_pictures();
    player();
}
