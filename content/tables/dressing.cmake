# The tables of all that is worn or held, composed by the files in dressing/ from the trees of ids.
set(DRESSING src/character/dressing)
id_names(${DRESSING}/color_ids.h Skin_Color_Ids skin_color_names)
id_names(${DRESSING}/color_ids.h Hair_Color_Ids hair_color_names)
id_names(${DRESSING}/color_ids.h Eye_Color_Ids eye_color_names)
id_names(${DRESSING}/color_ids.h Mouth_Color_Ids mouth_color_names)
# Faces and heads
id_names(${DRESSING}/face_ids.h Face_Ids face_names)
id_names(${DRESSING}/face_ids.h Face_Eyes_Ids face_eyes_names)
id_names(${DRESSING}/face_ids.h Face_Eyes_Parts_Ids face_eyes_parts_names)
id_names(${DRESSING}/face_ids.h Face_Brow_Ids face_brow_names)
id_names(${DRESSING}/face_ids.h Face_Nose_Ids face_nose_names)
id_names(${DRESSING}/face_ids.h Face_Plus_Ids face_plus_names)
id_names(${DRESSING}/face_ids.h Face_Beard_Ids face_beard_names)
id_names(${DRESSING}/face_ids.h Face_Mouth_Ids face_mouth_names)
id_names(${DRESSING}/face_ids.h Face_Head_Parts_Ids face_head_parts_names)
id_names(${DRESSING}/head_ids.h Head_Ids head_names)
# Hats
id_names(${DRESSING}/hat_ids.h Hat_Ids hat_names)
# Bodies and shoes
id_names(${DRESSING}/body_ids.h Body_Ids body_names)
id_names(${DRESSING}/foot_ids.h Foot_Ids foot_names)
# Held items
id_names(${DRESSING}/handheld_ids.h Handheld_Ids handheld_names src/world/tiles/ids_held.h)
# The program
file(GLOB DRESSING_RULES CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/tables/dressing/*.cpp)
tables(dressing ${DRESSING_RULES} content/tables/tiles/shades.cpp ${DRESSING}/handheld.cpp
       content/pictures/character/head/grid.cpp content/pictures/character/head/hair_shapes.cpp
       src/data/color_cell.cpp src/data/database.cpp)
target_link_libraries(compose-dressing PRIVATE engine)
target_precompile_headers(compose-dressing REUSE_FROM engine)
