# What is made while building. Rules and texts are committed, their results are not.
#   made/      headers (names of ids)                    id_names
#   content/   tables and sounds, read by the game       tables, and sounds.cmake
set(MADE ${CMAKE_BINARY_DIR}/made)
set(CONTENT ${CMAKE_BINARY_DIR}/content)
file(MAKE_DIRECTORY ${MADE} ${CONTENT})
add_custom_target(made)
add_custom_target(content ALL)

add_executable(names tools/names.cpp)

# id_names(src/core/state_ids.h State_Ids state_names): made/state_names.h holds the array state_names, a path for each id.
# A tree that is made of other headers' structs names these behind, in the order in which they need each other.
function(id_names HEADER ROOT ARRAY)
  set(HEADERS ${ARGN} ${HEADER})
  list(TRANSFORM HEADERS PREPEND ${CMAKE_SOURCE_DIR}/)
  add_custom_command(OUTPUT ${MADE}/${ARRAY}.h
    COMMAND ${CMAKE_COMMAND} -E cat ${HEADERS} > ${MADE}/${ARRAY}.txt
    COMMAND names ${MADE}/${ARRAY}.txt ${ROOT} ${ARRAY} ${MADE}/${ARRAY}.h
    DEPENDS names ${HEADERS} VERBATIM)
  add_custom_target(made-${ARRAY} DEPENDS ${MADE}/${ARRAY}.h)
  add_dependencies(made made-${ARRAY})
endfunction()

# tables(NAME SOURCES... [READS texts...]): builds a program from the sources and runs it in content/, where it writes its tables.
function(tables NAME)
  cmake_parse_arguments(ARG "" "" "READS" ${ARGN})
  add_executable(compose-${NAME} ${ARG_UNPARSED_ARGUMENTS})
  target_include_directories(compose-${NAME} PRIVATE ${CMAKE_SOURCE_DIR})
  add_dependencies(compose-${NAME} made)
  add_custom_command(OUTPUT ${CONTENT}/${NAME}.done
    COMMAND compose-${NAME} ${CMAKE_SOURCE_DIR}
    COMMAND ${CMAKE_COMMAND} -E touch ${CONTENT}/${NAME}.done
    DEPENDS compose-${NAME} ${ARG_READS}
    WORKING_DIRECTORY ${CONTENT} VERBATIM)
  add_custom_target(tables-${NAME} ALL DEPENDS ${CONTENT}/${NAME}.done)
  add_dependencies(content tables-${NAME})
endfunction()

# Each family adds its own lines in a file of its own.
file(GLOB FAMILIES CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/content/*/*.cmake)
foreach(FAMILY ${FAMILIES})
  include(${FAMILY})
endforeach()
