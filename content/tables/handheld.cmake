# The names of all that can be held: its tree of ids borrows shapes from the tiles'.
set(HELD_IDS shapes animals nature fittings place work festival japanese)
list(TRANSFORM HELD_IDS PREPEND ${CMAKE_SOURCE_DIR}/src/world/tiles/ids_)
list(TRANSFORM HELD_IDS APPEND .h)
list(APPEND HELD_IDS ${CMAKE_SOURCE_DIR}/src/character/dressing/handheld_ids.h)
add_custom_command(OUTPUT ${MADE}/handheld_names.h
  COMMAND ${CMAKE_COMMAND} -E cat ${HELD_IDS} > ${MADE}/handheld_ids.txt
  COMMAND names ${MADE}/handheld_ids.txt Handheld_Ids handheld_names ${MADE}/handheld_names.h
  DEPENDS names ${HELD_IDS})
add_custom_target(made-handheld_names DEPENDS ${MADE}/handheld_names.h)
add_dependencies(made made-handheld_names)
