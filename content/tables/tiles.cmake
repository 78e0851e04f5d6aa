# The tables of all kinds of tile, composed from the rules in tiles/ and the tree of ids.
set(TILE_IDS shapes animals nature home furniture fittings place work festival japanese other color)
list(TRANSFORM TILE_IDS PREPEND ${CMAKE_SOURCE_DIR}/src/world/tiles/ids_)
list(TRANSFORM TILE_IDS APPEND .h)
list(APPEND TILE_IDS ${CMAKE_SOURCE_DIR}/src/world/tiles/ids.h)
add_custom_command(OUTPUT ${MADE}/tile_names.h
  COMMAND ${CMAKE_COMMAND} -E cat ${TILE_IDS} > ${MADE}/tile_ids.txt
  COMMAND names ${MADE}/tile_ids.txt Tile_Ids tile_names ${MADE}/tile_names.h
  DEPENDS names ${TILE_IDS})
add_custom_target(made-tile_names DEPENDS ${MADE}/tile_names.h)
add_dependencies(made made-tile_names)

file(GLOB TILE_RULES CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/tables/tiles/*.cpp)
tables(tiles ${TILE_RULES} src/world/tiles/tile.cpp src/data/tile_loader.cpp src/data/database.cpp
       src/data/color_cell.cpp)
target_link_libraries(compose-tiles PRIVATE engine)
