// Every file that draws tiles beyond nature, in the order of the catalogue.
// clang-format off
#define THEMES(X) \
    X(village_brick) \
    X(village_farm) \
    X(village_camp) \
    \
    X(home_frame) \
    X(home_wallpaper) \
    X(home_door) \
    X(home_window) \
    X(home_glass) \
    X(home_curtain) \
    X(home_platform) \
    \
    X(home_bed) \
    X(home_cabinet) \
    X(home_surround) \
    X(home_fireplace) \
    X(home_dining) \
    X(home_sofa) \
    \
    X(food_restaurant) \
    X(food_plates) \
    X(food_dishes) \
    X(food_drinks) \
    \
    X(home_lamp) \
    X(home_clock) \
    X(home_television) \
    X(home_appliances) \
    X(home_ornaments) \
    X(home_paintings) \
    X(home_kitchen) \
    X(home_bath) \
    X(home_entrance) \
    X(home_garden) \
    X(home_laundry) \
    \
    X(school) \
    X(shop_toys) \
    X(shop_table_games) \
    X(office) \
    X(workshop_ladder) \
    X(workshop_stores) \
    X(factory_signals) \
    X(factory_machines) \
    \
    X(easter) \
    X(halloween_things) \
    X(halloween_tombstone) \
    X(halloween_coffin) \
    X(christmas_snowman) \
    X(christmas_tree) \
    X(christmas_gifts) \
    X(christmas_garland) \
    X(christmas_nutcracker) \
    X(christmas_ornament) \
    \
    X(park_things) \
    X(park_playground) \
    X(street_lights) \
    X(street_furniture) \
    X(stage_keyboards) \
    X(stage_drums) \
    X(stage_trumpets) \
    X(beach_sand) \
    X(beach_shade) \
    X(candy_land) \
    X(fantasy_castle) \
    X(fantasy_emblem) \
    X(digital) \
    X(oddments) \
    X(tourist_train) \
    X(plain_blocks) \
    X(text_signs) \
    \
    X(japanese_wall) \
    X(japanese_roof) \
    X(japanese_bridge) \
    X(japanese_torii) \
    X(japanese_shrine) \
    X(japanese_figures) \
    X(japanese_things) \
    X(japanese_lights) \
    X(japanese_carp)

// clang-format on

#define DECLARE(NAME) void NAME();
#define CALL(NAME) NAME();
THEMES(DECLARE)
void theme_pictures() { THEMES(CALL) }
