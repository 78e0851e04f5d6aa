# How often each hint is shown, and the name of its counter's file.
id_names(src/progress/guide_ids.h Guide_Ids guide_names)
tables(hints content/tables/hints.cpp)
