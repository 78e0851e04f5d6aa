# Every sound of the game: build/content/Sound/<clip>.ogg. The programs in this folder make them, a family each.
option(SOUNDS "make the sounds; a second build folder may link to those of the first" ON)
if(NOT SOUNDS)
  return()
endif()
pkg_check_modules(SOUND REQUIRED IMPORTED_TARGET sndfile fluidsynth)
find_file(SOUND_FONT FluidR3_GM.sf2 PATHS /usr/share/sounds/sf2 /usr/share/soundfonts REQUIRED)
find_program(SPEECH espeak-ng REQUIRED)
add_library(sound-kit STATIC content/sounds/kit/wave.cpp content/sounds/kit/keep.cpp content/sounds/kit/score.cpp
            content/sounds/kit/notation.cpp)
target_link_libraries(sound-kit PUBLIC PkgConfig::SOUND)
target_compile_definitions(sound-kit PRIVATE SOUND_FONT="${SOUND_FONT}")
target_compile_options(sound-kit PRIVATE -O3)

# sounds(NAME [WORDS...]): content/sounds/NAME.cpp makes a family, or one group of it for each word.
function(sounds NAME)
  add_executable(sound-${NAME} content/sounds/${NAME}.cpp)
  target_link_libraries(sound-${NAME} PRIVATE sound-kit)
  if(NOT ARGN)
    set(ARGN all)
  endif()
  foreach(WORD ${ARGN})
    set(DONE ${CONTENT}/Sound/${NAME}-${WORD}.done)
    add_custom_command(OUTPUT ${DONE}
      COMMAND sound-${NAME} ${WORD}
      COMMAND ${CMAKE_COMMAND} -E touch ${DONE}
      DEPENDS sound-${NAME}
      WORKING_DIRECTORY ${CONTENT})
    list(APPEND ALL_DONE ${DONE})
  endforeach()
  add_custom_target(sounds-${NAME} DEPENDS ${ALL_DONE})
  add_dependencies(content sounds-${NAME})
endfunction()

sounds(gameplay bass cello glockenspiel guitar piano synth violin)
sounds(theme)
sounds(instruments Accordion Agogo Bass Bell Drum_Kit Flute Guitar Harp Hawaii Horn India Koto Music_Box Organ Piano Piano_Glass
  Saxophone Shamisen Taiko Temple_Block Thailand Trumpet Vibraphone)
sounds(interface)
sounds(steps)
sounds(body)
sounds(handheld)
sounds(house)
sounds(vehicles)
sounds(animals)
sounds(weather)
sounds(games)
sounds(spoken)
