# What can be done with each kind of ball, vehicle and animal.
tables(objects content/tables/objects/compose.cpp)
