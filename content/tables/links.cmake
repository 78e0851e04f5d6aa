# What is unlocked together, from the lines of links.cpp and the trees of ids.
tables(links content/tables/links.cpp content/tables/tiles/shades.cpp)
