# The tables of all kinds of tile, composed from the rules in tiles/ and the tree of ids.
set(TILE_IDS shapes animals held nature home furniture fittings place work festival japanese other color)
list(TRANSFORM TILE_IDS REPLACE ".+" "src/world/tiles/ids_\\0.h")
id_names(src/world/tiles/ids.h Tile_Ids tile_names ${TILE_IDS})

file(GLOB TILE_RULES CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/tables/tiles/*.cpp)
tables(tiles ${TILE_RULES} src/world/tiles/tile.cpp src/data/tile_loader.cpp src/data/row.cpp
       src/data/database.cpp src/data/color_cell.cpp)
target_link_libraries(compose-tiles PRIVATE engine)
