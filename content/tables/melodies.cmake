# The songbook: the tunes of melodies/tunes.h, turned into the text of a melody.
tables(melodies content/tables/melodies/compose.cpp content/sounds/kit/notation.cpp)
