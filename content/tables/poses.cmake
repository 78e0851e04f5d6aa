# The tables of the body: every pose is made from the rules in poses/.
file(GLOB POSE_RULES CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/tables/poses/*.cpp)
tables(poses ${POSE_RULES} src/character/poses/paths.cpp)
