# The songbook: the tunes of melodies/tunes.h, turned into the text of a melody.
file(GLOB TEXTS CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/texts/*.txt)
tables(melodies content/tables/melodies/compose.cpp content/sounds/kit/notation.cpp READS ${TEXTS})
