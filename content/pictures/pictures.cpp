/*
 * Keeps one list of picture families and expands it twice, first into declarations and then into
 * the body of `pictures()`, which calls the families one after another in list order. To join, a
 * family needs a line in the list and a global function of exactly that name, taking nothing and
 * returning nothing.
 */
#include "content/pictures/pictures.h"

// Each family stands in a file of its own and registers its grids and recipes.
// clang-format off
#define FAMILIES(X) \
    X(letter_colors) \
    X(font) \
    X(title_letters) \
    X(title_loading) \
    X(title_cover) \
    X(title_sky) \
    X(title_text) \
    X(ui_panels) \
    X(ui_menu) \
    X(ui_icons) \
    X(ui_options) \
    X(ui_gameplay) \
    X(ui_chat) \
    X(ui_hints) \
    X(ui_tutorial) \
    X(ui_slots) \
    X(ui_dressing) \
    X(ui_hands) \
    X(ui_worlds) \
    X(ui_melody_menus) \
    X(ui_keyboards) \
    X(ui_drums) \
    X(ui_trumpet) \
    X(ui_instrument_signs) \
    X(ui_rooms) \
    X(ui_account_friends) \
    X(ui_account_forms) \
    X(ui_flags) \
    X(ui_account_profile) \
    X(ui_candy) \
    X(ui_goals) \
    X(ui_candy_truck) \
    X(ui_ludo) \
    X(ui_useless_box) \
    X(ui_coin_box) \
    X(ui_table_games) \
    X(ui_connect_four) \
    X(ui_skies) \
    X(ui_crocodile) \
    X(ui_gadgets) \
    X(ui_dials) \
    X(ui_pirate) \
    X(ui_penguin_trap) \
    X(ui_egg) \
    X(ui_papers) \
    X(ui_building) \
    X(nature) \
    X(stick_pictures) \
    X(clothes) \
    X(hat_pictures) \
    X(held_pictures) \
    X(skull_pictures) \
    X(hair_pictures) \
    X(face_pictures) \
    X(theme_pictures) \
    X(toy_pictures) \
    X(vehicle_pictures) \
    X(player_arrow) \
    X(bird_pictures) \
    X(rabbit_pictures) \
    X(fish_pictures) \
    X(crab_pictures) \
    X(turtle_pictures) \
    X(bat_pictures) \
    X(herd_pictures) \
    X(insect_pictures) \
    X(effect_pictures)
// clang-format on

#define DECLARE(NAME) void NAME();
// The semicolon has to be in the macro, since the list puts nothing between its entries. A listed
// name without a definition still compiles and fails only at linking.
#define CALL(NAME) NAME();
FAMILIES(DECLARE)
void pictures() { FAMILIES(CALL) }
