# The tables of all that is worn or held, composed by the files in dressing/ from the trees of ids.
set(DRESSING src/character/dressing)
id_names(${DRESSING}/color_ids.h Skin_Color_Ids skin_color_names)
id_names(${DRESSING}/color_ids.h Hair_Color_Ids hair_color_names)
id_names(${DRESSING}/color_ids.h Eye_Color_Ids eye_color_names)
id_names(${DRESSING}/color_ids.h Mouth_Color_Ids mouth_color_names)
# Faces and heads
# Hats
# Bodies and shoes
id_names(${DRESSING}/foot_ids.h Foot_Ids foot_names)
# Held items
# The program

file(GLOB DRESSING_RULES CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/tables/dressing/*.cpp)
tables(dressing ${DRESSING_RULES} content/tables/tiles/shades.cpp src/data/color_cell.cpp src/data/database.cpp)
target_link_libraries(compose-dressing PRIVATE engine)
target_precompile_headers(compose-dressing REUSE_FROM engine)
